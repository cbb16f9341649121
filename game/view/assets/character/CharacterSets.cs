namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the hero, the backpack and the item shops lie.</summary>
internal static class CharacterSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(WitchSprites)] = new("witchsprites"),
        [typeof(BlacksmithSprites)] = new("blacksmithsprites"),
        [typeof(ShopSprites)] = new("shopsprites"),
        [typeof(RuneSprites)] = new("runesprites") { HasOneQuality = true },
        [typeof(PlayerIconSprites)] = new("playericonsprites") { HasOneQuality = true },
    };
}
