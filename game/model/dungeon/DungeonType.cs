namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>The classic dungeons. The light and the shadow world share the numbers, and two of them have a name in each world.</summary>
public enum DungeonType
{
    None = -1, DesecratedCatacombs = 0, MinesOfGloria = 1, RuinsOfGnark = 2, CutthroatGrotto = 3,
    EmeraldScaleAltar = 4, ToxicTree = 5, MagmaStream = 6, FrostBloodTemple = 7, PyramidsOfMadness = 8,
    BlackSkullFortress = 9, CircusOfTerror = 10, Hell = 11, _13thFloor = 12, Easteros = 13,
    Tower = 14, Twister = Tower, Academy = 15, Ring = 16, SinglePortal = 17, YTDungeon = SinglePortal,
    Nordic = 18, Greek = 19, Birthday = 20, Dragons = 21, Horror = 22, Superheroes = 23, Anime = 24,
    GiantMonsters = 25, Easteros_B = 26, Academy_B = 27, Ring_B = 28, _13thFloor_B = 29,
}

/// <summary>The cards of the dungeon overview.</summary>
public enum DungeonCardType { None = -1, Light = 0, Shadow = 1, SinglePortal = 2, Tower = 3, Twister = 4, YTDungeon = 5 }
