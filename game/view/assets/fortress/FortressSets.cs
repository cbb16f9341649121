namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the fortress and the underworld lie.</summary>
internal static class FortressSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(FortressSprites)] = new("fortresssprites") { HasOneQuality = true },
        [typeof(ToolSprites)] = new("toolsprites") { HasOneQuality = true },
    };
}
