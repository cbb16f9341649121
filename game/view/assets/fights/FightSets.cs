namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of fights, the arena, the halls of fame and the mail lie.</summary>
internal static class FightSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = [];
}
