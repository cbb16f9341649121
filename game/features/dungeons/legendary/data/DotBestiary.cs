using static VantorGames.HarnockAndZindle.DungeonModel.DungeonEnemyType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who may be met in the legendary dungeon, how he sounds and how large he is.</summary>
internal static class DotBestiary
{
    private const int FirstNewcomer = 81;
    // The soles are at this share of a picture's height.
    private const float Soles = 0.93f, Ground = 1092, Commoner = 1240, Risen = 1120, Great = 1060, InFlight = 70;
    // A boss stands so close that the narrator covers his feet.
    private const float Close = 1250, Towering = 1240;
    // How high the camera looks.
    private const float Chest = 620, HighFace = 520, LowFace = 690;

    /// <summary>The families in the order in which the numbers from 1 go through them.</summary>
    private static readonly DungeonEnemyType[] Families =
    [
        Pixie, Beast, Generic, Pig, Skeleton, Generic, Beast, Generic, Rat, Ghost, Spider, Witch, Snake, Beast, Deamon, Spider, Undead, Snake,
        Crow, Beast, Rat, Generic, Beast, Generic, Undead, Magician, Crow, BlackWarrior, Golem, Generic, Magician, Beast, Deamon, Beast,
        BlackWarrior, Generic, Golem, Generic, Snake, Deamon
    ];

    private static readonly DungeonEnemyType[] Newcomers =
    [
        Crow, Beast, BlackWarrior, Pixie, Golem, Spider, Rat, Magician, Generic, Generic, Witch, Beast, Golem, Pixie, Generic, Beast, Crow,
        Ghost, Rat, Pixie, Crow, Crow, Spider, Generic, Undead, Crow, Magician, Beast, Beast
    ];

    // Ghosts, bats, books, eyes, bees and spirits of the lamp.
    private static readonly int[] Flying = [10, 21, 26, 31, 50, 61, 66, 71, 94, 102, 107];

    // Bosses whose faces are on their bellies.
    private static readonly int[] Squat = [5072, 5073, 5146, 5147, 5197, 5214, 5226, 5227, 5228, 5229, 5236, 5239];

    public static DotMonsterMapping MappingOf(IADungeonType theme) => new(
    [
        .. Enumerable.Range(1, FirstNewcomer - 1).Select(id => InGallery(id, Families[(id - 1) % Families.Length], Commoner, Flying.Contains(id))),
        .. Newcomers.Select((type, i) => InGallery(FirstNewcomer + i, type, Commoner, Flying.Contains(FirstNewcomer + i))),
        InGallery(DotMonsters.RisenKnight, Skeleton, Risen), InGallery(DotMonsters.RisenMiner, Undead, Risen),
        InGallery(DotMonsters.Mimic, Beast, Risen), InGallery(DotMonsters.Lantern, Ghost, 900, isFlying: true),
        InGallery(DotMonsters.Giant, Deamon, Great), InGallery(DotMonsters.Prototype, Golem, 940),
        InGallery(DotMonsters.TV, DungeonEnemyType.TV, 940),
        InGallery(DotMonsters.Pigs, Pig, 1000), InGallery(DotMonsters.Face, Golem, 980),
        .. DotMonsters.Bosses(theme, isUltimate: false).Concat(DotMonsters.Bosses(theme, isUltimate: true))
            .Select(id => Standing(id, Boss, DotView.Width / 2, Close, 1.5f * Towering, Towering, isFlying: false))
    ]);

    /// <summary>A little to the left, so that the way past it is seen.</summary>
    private static DotMonsterInfo InGallery(int id, DungeonEnemyType type, float size, bool isFlying = false) =>
        Standing(id, type, 1210, Ground, size, size, isFlying);

    private static DotMonsterInfo Standing(int id, DungeonEnemyType type, float middle, float ground, float width, float height, bool isFlying)
    {
        var picture = DotAnchors.Of(middle, ground + (1 - Soles) * height - (isFlying ? InFlight : 0), width, height);
        var shadow = DotAnchors.Of(middle + 30, ground + 90, width * (isFlying ? 0.6f : 0.9f), 200);
        return new(id, type, Marker.FromMiddle(middle, type != Boss ? Chest : Squat.Contains(id) ? LowFace : HighFace), picture, shadow, isFlying);
    }
}
