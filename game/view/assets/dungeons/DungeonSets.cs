/*
 * Ties each sprite-set record type of the dungeons to its SetLocation in one static table, so that
 * a set can be found by its type alone.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the classic dungeons and the legendary one lie.</summary>
internal static class DungeonSets
{
    /// <summary>
    /// Index initialisers overwrite instead of throwing, so a type entered twice would keep just
    /// the later location. Reading a type without an entry through the indexer throws
    /// KeyNotFoundException.
    /// </summary>
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(DungeonSprites)] = new("dungeonsprites"),
        [typeof(CompanionSprites)] = new("companionsprites"),
        [typeof(TowerSprites)] = new("towersprites"),
        [typeof(DungeonsOverviewSprites)] = new("dungeonsoverviewsprites"),
        [typeof(DotDoorSprites)] = new("dot/doors"),
        [typeof(DotDoorSpritesSpecial)] = new("dot/doorsspecial"),
        [typeof(DotDoorTraps)] = new("dot/traps"),
        [typeof(DotBuffSprites)] = new("dot/buffs"),
        [typeof(DotGemOfFateSprites)] = new("dot/gemsoffate"),
        [typeof(DotUISprites)] = new("dot/ui", "dotui") { HasOneQuality = true },
        [typeof(DotWinSprites)] = new("dot/win"),
        [typeof(DotModeSelectSprites)] = new("dot/modeselectsprites", nameof(DotModeSelectSprites)),
        [typeof(DotModeSprites)] = new("dot/modesprites", nameof(DotModeSprites)),
        [typeof(DotDeathSprites)] = new("dot/deathsprites"),
        [typeof(DotOverviewAssets)] = new("dot/overviewassets", "dotoverviewassets"),
    };
}
