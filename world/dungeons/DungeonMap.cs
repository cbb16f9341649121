using static VantorGames.HarnockAndZindle.DungeonModel.DungeonType;

namespace VantorGames.World.Features;

/// <summary>Who lives in each classic dungeon, and how strong they are.</summary>
internal static class DungeonMap
{
    public const int Count = 30;

    // The levels of the first foes.
    private static readonly int[] Light =
    [
        10, 20, 30, 40, 50, 70, 80, 95, 110, 125, 150, 175, 200, 175, 130, 205, 175, OpensAt.Portal, 185, 205, 275, 215, 245, 285, 345, 485,
        200, 230, 200, 225,
    ];
    private static readonly int[] Shadow =
    [
        145, 170, 195, 220, 245, 270, 295, 320, 345, 370, 395, 420, 445, 470, OpensAt.Whirlwind, 355, 445, 227, 285, 305, 355, 325, 355, 375,
        505, 605, 495, 380, 470, 470,
    ];

    private const int Step = 3, StepOfTower = 2, Span = 15;
    /// <summary>1 if every foe of a dungeon were harder than the one before by as much as the next.</summary>
    private const double Steepness = 1.7;
    /// <summary>The whirlwind has a thousand floors, and a hero climbs it alone. So many have the same level.</summary>
    private const int FloorsOfWhirlwind = 2;
    private const int FirstOnStage = 1320;

    // Who fits the story of each floor, with a boss at the bottom.
    private static readonly Dictionary<DungeonType, int[]> Dwellers = new()
    {
        [DesecratedCatacombs] = [5, 17, 57, 114, 10, 126, 183, 21, 119, 45],
        [MinesOfGloria] = [41, 61, 63, 68, 20, 37, 7, 125, 77, 205],
        [RuinsOfGnark] = [144, 85, 7, 146, 111, 69, 11, 187, 88, 235],
        [CutthroatGrotto] = [110, 104, 76, 56, 152, 83, 191, 22, 183, 236],
        [EmeraldScaleAltar] = [18, 96, 157, 58, 165, 71, 127, 91, 160, 214],
        [ToxicTree] = [182, 29, 128, 43, 178, 13, 8, 179, 129, 231],
        [MagmaStream] = [33, 146, 55, 142, 124, 102, 184, 52, 46, 198],
        [FrostBloodTemple] = [162, 192, 73, 101, 93, 108, 74, 34, 170, 209],
        [PyramidsOfMadness] = [86, 134, MonsterPictures.OwnHero, 65, 107, 181, 172, 540, 176, 25],
        [BlackSkullFortress] = [100, 140, 95, 75, 35, 114, 565, 10, 163, 200],
        [Hell] = [570, 560, 503, 512, 516, 517, 550, 524, 585, 599],
        [CircusOfTerror] = [245, 243, 247, 249, 250, 252, 244, 246, 251, 248],
        [_13thFloor] = [256, 253, 258, 255, 254, 259, 260, 257, 406, 262],
        [_13thFloor_B] = [458, 409, 416, 460, 594, 573, 261, 413, 478, 215],
        [Easteros] = [600, 608, 605, 603, 607, 602, 606, 604, 601, 615],
        [Easteros_B] = [610, 609, 613, 617, 614, 616, 611, 612, 619, 618],
        [Academy] = [1106, 1102, 1107, 1103, 1101, 1104, 1109, 1105, 1108, 1100],
        [Academy_B] = [1119, 1111, 1116, 1110, 1114, 1115, 1118, 1113, 1112, 1117],
        [Ring] = [1214, 1200, 1204, 1205, 1203, 1209, 1211, 1208, 1212, 1218],
        [Ring_B] = [1202, 1207, 1215, 1213, 1210, 1206, 1201, 1217, 1216, 1219],
        [Nordic] = [1400, 1403, 1402, 1401, 1404, 1405, 1406, 1407, 1408, 1409],
        [Greek] = [1410, 1412, 1411, 1415, 1414, 1413, 1416, 1417, 1418, 1419],
        [Birthday] = [1126, 1128, 1123, 1122, 1124, 1125, 1120, 1127, 1121, 1129],
        [Dragons] = [1130, 1132, 1134, 1135, 1133, 1131, 1136, 1137, 1138, 1139],
        [Horror] = [1142, 1147, 1145, 1143, 1140, 1148, 1144, 1141, 1146, 1149],
        [Superheroes] = [1157, 1151, 1150, 1155, 1152, 1158, 1154, 1153, 1156, 1159],
        [Anime] = [1164, 1163, 1160, 1168, 1161, 1166, 1167, 1162, 1165, 1169],
        [GiantMonsters] = [1176, 1172, 1177, 1179, 1171, 1175, 1174, 1170, 1173, 1178],
    };

    /// <summary>How strong the monster on a floor is. In the light the first ones are easy, and the last is a goal for later.</summary>
    public static int GetLevel(DungeonType type, bool isShadow, int floor)
    {
        int first = (isShadow ? Shadow : Light)[(int)type];
        if (type == Twister) return first + (isShadow ? floor / FloorsOfWhirlwind : floor * StepOfTower);
        if (isShadow || !type.IsOnMap()) return first + floor * Step;
        // Whoever stands before the tower has had time for all dungeons on the way there.
        int last = Math.Min(2 * first, Math.Max(OpensAt.Tower, first + Span));
        return first + (int)((last - first) * Math.Pow(floor / (DungeonKeys.Foes - 1.0), Steepness));
    }

    public static int GetMonster(DungeonType type, int floor) => type switch
    {
        DungeonType.Tower => MonsterPictures.FirstInTower + floor % 100,
        YTDungeon => FirstOnStage + floor % 21,
        _ => Dwellers[type][floor % Dwellers[type].Length]
    };
}
