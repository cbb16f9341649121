namespace VantorGames.HarnockAndZindle.UnderworldModel;

/// <summary>How many guards live in a building of a level, and what they look like.</summary>
public static class UnderworldGuards
{
    private const int MostGoblins = 5, FirstGoblin = 900, BeforeTrolls = 919, BeforeKeepers = 939;
    private const int FirstMixedLevel = 10;

    // From level 10 to 15 the trolls of a block differ: the first, the second, the third, and any further one.
    private static readonly int[][] MixedTrolls =
        [[929, 928, 928, 928], [930, 931, 931, 931], [931, 933, 933, 933], [931, 933, 932, 932], [933, 934, 935, 935], [933, 934, 935, 924]];

    public static int GetCount(UnderworldUnitType unit, int buildingLevel) => buildingLevel < 1 ? 0 : unit switch
    {
        UnderworldUnitType.Goblin => Math.Min(buildingLevel, MostGoblins),
        UnderworldUnitType.Troll => buildingLevel switch { < 9 => 1, < 13 => 2, < 15 => 3, _ => 4 },
        _ => 1
    };

    /// <summary>The number of the monster whose picture it has.</summary>
    /// <param name="index">Which one of them, from 1.</param>
    public static int GetPicture(UnderworldUnitType unit, int buildingLevel, int index = 1) => unit switch
    {
        UnderworldUnitType.Goblin => FirstGoblin + Math.Max(0, buildingLevel - MostGoblins),
        UnderworldUnitType.Troll when MixedTrolls.ElementAtOrDefault(buildingLevel - FirstMixedLevel) is { } trolls =>
            index is >= 1 and <= 3 ? trolls[index - 1] : trolls[^1],
        UnderworldUnitType.Troll => BeforeTrolls + buildingLevel,
        _ => BeforeKeepers + buildingLevel
    };
}
