namespace VantorGames.HarnockAndZindle.Features;

internal static class WorldSelection
{
    /// <summary>Some installations know only one world.</summary>
    public static bool IsAllowed(GameModel model) => model.Config is { allow_world_selection: true } && AppParameters.GetInt("allow_world_selection", 1) == 1;
}
