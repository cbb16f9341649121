using static VantorGames.HarnockAndZindle.DungeonModel.DungeonType;

namespace VantorGames.World.Features;

/// <summary>What each classic dungeon needs, who lives in it and how strong they are.</summary>
internal static class DungeonMap
{
    public const int Count = 30;
    public const int Closed = -1;

    // The level of the hero, or the dungeon that comes before and how much of it.
    private static readonly Dictionary<DungeonType, (int Level, DungeonType Before, int Floors)> Light = new()
    {
        [DesecratedCatacombs] = (10, None, 0), [MinesOfGloria] = (20, None, 0), [RuinsOfGnark] = (30, None, 0), [CutthroatGrotto] = (40, None, 0),
        [EmeraldScaleAltar] = (50, None, 0), [ToxicTree] = (70, None, 0), [MagmaStream] = (80, None, 0), [FrostBloodTemple] = (95, None, 0),
        [PyramidsOfMadness] = (110, None, 0), [BlackSkullFortress] = (120, PyramidsOfMadness, 10), [CircusOfTerror] = (0, BlackSkullFortress, 10),
        [Hell] = (0, CircusOfTerror, 10), [_13thFloor] = (0, Hell, 10), [Easteros] = (0, CircusOfTerror, 10),
        [DungeonType.Tower] = (125, PyramidsOfMadness, 10),
        [Academy] = (200, None, 0), [Ring] = (0, CircusOfTerror, 5), [Nordic] = (180, None, 0), [Greek] = (200, None, 0), [Birthday] = (270, None, 0),
        [Dragons] = (210, None, 0), [Horror] = (240, None, 0), [Superheroes] = (280, None, 0), [Anime] = (340, None, 0),
        [GiantMonsters] = (480, None, 0),
        [Easteros_B] = (0, Easteros, 10), [Academy_B] = (0, Academy, 10), [Ring_B] = (0, Ring, 10), [_13thFloor_B] = (0, _13thFloor, 10),
    };

    private static readonly Dictionary<DungeonType, (int Level, DungeonType Before, int Floors)> Shadow = new()
    {
        [DesecratedCatacombs] = (140, None, 0), [Twister] = (130, None, 0), [YTDungeon] = (222, None, 0), [Academy] = (350, None, 0),
        [Ring] = (0, Hell, 5),
        [Nordic] = (280, None, 0), [Greek] = (300, None, 0), [Birthday] = (350, None, 0), [Dragons] = (320, None, 0), [Horror] = (350, None, 0),
        [Superheroes] = (370, None, 0), [Anime] = (500, None, 0), [GiantMonsters] = (600, None, 0),
        [Easteros_B] = (0, Easteros, 10), [Academy_B] = (0, Academy, 10), [Ring_B] = (0, Ring, 10), [_13thFloor_B] = (0, _13thFloor, 10),
    };

    // The first monster of the dungeons that have some of their own.
    private static readonly Dictionary<DungeonType, int> FirstMonsters = new()
    {
        [CircusOfTerror] = 243, [_13thFloor] = 253, [_13thFloor_B] = 253, [Easteros] = 600, [Easteros_B] = 610, [DungeonType.Tower] = 400,
        [Academy] = 1100, [Academy_B] = 1110,
        [Birthday] = 1120, [Dragons] = 1130, [Horror] = 1140, [Superheroes] = 1150, [Anime] = 1160, [GiantMonsters] = 1170,
        [Ring] = 1200, [Ring_B] = 1210,
        [YTDungeon] = 1320, [Nordic] = 1400, [Greek] = 1410,
    };

    // The first dungeons borrow their dwellers: who fits the place, floor by floor, with a boss at the bottom.
    private static readonly Dictionary<DungeonType, int[]> Dwellers = new()
    {
        [DesecratedCatacombs] = [5, 17, 57, 114, 10, 126, 183, 21, 119, 45],
        [MinesOfGloria] = [41, 61, 63, 68, 20, 37, 7, 179, 77, 205],
        [RuinsOfGnark] = [144, 85, 7, 146, 111, 69, 11, 187, 88, 215],
        [CutthroatGrotto] = [179, 104, 76, 56, 152, 83, 27, 22, 183, 236],
        [EmeraldScaleAltar] = [18, 96, 157, 58, 165, 71, 127, 91, 160, 214],
        [ToxicTree] = [24, 29, 128, 43, 67, 13, 8, 118, 129, 221],
        [MagmaStream] = [33, 146, 55, 142, 124, 102, 80, 52, 46, 198],
        [FrostBloodTemple] = [162, 192, 73, 101, 93, 108, 74, 34, 170, 209],
        [PyramidsOfMadness] = [86, 134, 89, 65, 107, 154, 172, 155, 176, 25],
        [BlackSkullFortress] = [100, 140, 95, 75, 35, 114, 123, 10, 163, 200],
        [Hell] = [570, 560, 503, 512, 516, 517, 550, 524, 585, 599],
    };

    /// <summary>How strong its first monster is.</summary>
    public static int GetLevel(DungeonType type, bool isShadow)
    {
        var (level, before, _) = (isShadow ? Shadow : Light).GetValueOrDefault(type, (0, type - 1, 0));
        return level > 0 ? level + 5 : before >= DesecratedCatacombs ? GetLevel(before, isShadow) + 25 : 150;
    }

    public static int GetMonster(DungeonType type, int floor) =>
        Dwellers.TryGetValue(type, out int[]? dwellers) ? dwellers[floor % dwellers.Length]
        : FirstMonsters[type] + floor % (type == DungeonType.Tower ? 100 : 10);

    /// <summary>The closed dungeon that a hero is ready for next.</summary>
    public static DungeonType? FindReady(Hero hero, bool isShadow)
    {
        for (var type = DesecratedCatacombs; (int)type < Count; type++)
            if (hero.GetProgress(isShadow)[(int)type] == Closed && IsReady(hero, type, isShadow)) return type;
        return null;
    }

    /// <summary>Whether its key can be found now.</summary>
    private static bool IsReady(Hero hero, DungeonType type, bool isShadow)
    {
        // In the shadow each of the first dungeons leads to the next.
        if (isShadow && !Shadow.ContainsKey(type))
            return type is > DesecratedCatacombs and <= Easteros && hero.GetProgress(isShadow)[(int)type - 1] >= 5;
        return (isShadow ? Shadow : Light).TryGetValue(type, out var needs)
            && hero.Level >= needs.Level && (needs.Before == None || hero.GetProgress(isShadow)[(int)needs.Before] >= needs.Floors)
            && (!isShadow || hero.GetProgress(isShadow: false)[(int)DungeonType.Tower] >= 0);
    }
}
