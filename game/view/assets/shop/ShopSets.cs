namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the premium shop lie.</summary>
internal static class ShopSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = new() { [typeof(TVSprites)] = new("dealer/tv") };
}
