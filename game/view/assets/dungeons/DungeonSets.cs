namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the classic dungeons and the legendary one lie.</summary>
internal static class DungeonSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(DungeonSprites)] = new("dungeonsprites"),
        [typeof(CompanionSprites)] = new("companionsprites"),
        [typeof(TowerSprites)] = new("towersprites"),
        [typeof(DungeonsOverviewSprites)] = new("dungeonsoverviewsprites"),
        [typeof(DotDoorSprites)] = new("dot/doors"),
        [typeof(DotDoorSpritesSpecial)] = new("dot/doorsspecial"),
        [typeof(DotDoorTraps)] = new("dot/traps"),
    };
}
