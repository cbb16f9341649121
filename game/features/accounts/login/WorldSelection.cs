namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class WorldSelection
{
    /// <summary>Some installations know only one world.</summary>
    public static bool IsAllowed(GameModel model) =>
        model.Config is { allow_world_selection: true } && AppParameters.GetInt("allow_world_selection", 1) == 1;

    /// <summary>Passwords are proved to it, so it must be one of those that the configuration knows.</summary>
    public static bool IsWorld(GameModel model, string domain) => model.Config?.GameWorldIDs.ContainsKey(domain) == true;
}
