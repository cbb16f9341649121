namespace VantorGames.HarnockAndZindle.DungeonModel;

public static class DungeonTypeExtension
{
    private const int NotListed = -1;

    // By the number of the dungeon. Tower and portal have places of their own.
    private static readonly int[] OrderNumbers =
    [
        1, 2, 3, 4, 5, 6, 7, 8, 9, 10,
        11, 12, 15, 19, NotListed, 17, 18, NotListed, 24, 27,
        21, 13, 14, 16, 20, 28, 22, 23, 25, 26,
    ];

    /// <summary>The place in the list of dungeons, from 1.</summary>
    public static int ToOrderNumber(this DungeonType type) =>
        (int)type >= 0 && (int)type < OrderNumbers.Length ? OrderNumbers[(int)type] : NotListed;

    public static bool IsOnMap(this DungeonType type) => type is not (DungeonType.None or DungeonType.Tower or DungeonType.SinglePortal);

    /// <summary>Some dungeons go on in a second one.</summary>
    public static DungeonType MapToAVariantsOnly(this DungeonType type) => type switch
    {
        DungeonType.Easteros_B => DungeonType.Easteros,
        DungeonType.Academy_B => DungeonType.Academy,
        DungeonType.Ring_B => DungeonType.Ring,
        DungeonType._13thFloor_B => DungeonType._13thFloor,
        _ => type,
    };

    public static DungeonCardType ToCardType(this DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower => isShadow ? DungeonCardType.Twister : DungeonCardType.Tower,
        DungeonType.SinglePortal => isShadow ? DungeonCardType.YTDungeon : DungeonCardType.SinglePortal,
        _ => isShadow ? DungeonCardType.Shadow : DungeonCardType.Light,
    };
}

public static class DungeonCardTypeExtension
{
    /// <summary>Companions fight along.</summary>
    public static bool IsCompanionSupported(this DungeonCardType card) =>
        card is DungeonCardType.Shadow or DungeonCardType.Tower or DungeonCardType.YTDungeon;
}
