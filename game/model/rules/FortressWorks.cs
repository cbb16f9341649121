using VantorGames.HarnockAndZindle.FortressModel;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the buildings of a fortress need, and what their levels do.</summary>
public static class FortressWorks
{
    public const int Buildings = 12;
    public const int TopLevel = 20;

    private const int TopTreasury = 15;
    private const int PercentFasterPerLevel = 5;
    private const int MostLessons = 25;
    // From the first of these levels on the mine can be improved and searched at the same time.
    private const int FirstOpenMineLevel = 25, LastOpenMineLevel = 99;

    // The level of the fortress that each building needs at first, from Fortress to Fortifications.
    private static readonly int[] FirstNeeds = [0, 1, 1, 1, 3, 6, 5, 4, 7, 2, 1, 4];

    /// <summary>Only the gem mine grows on. A larger treasury would have no room for more shelves.</summary>
    public static int GetTopLevel(BuildingType building) => building == BuildingType.Treasury ? TopTreasury : TopLevel;

    /// <summary>The level of the fortress that the next level of a building needs.</summary>
    public static int GetNeededLevel(BuildingType building, long level) => level > 0 ? (int)Math.Min(level + 1, TopLevel)
        : building is >= BuildingType.Fortress and <= BuildingType.Fortifications ? FirstNeeds[(int)building - 1] : 1;

    /// <summary>How much faster the builders work, in percent.</summary>
    /// <param name="quarters">The level of their hut.</param>
    public static int GetHaste(long quarters) => (int)(PercentFasterPerLevel * quarters);

    /// <summary>How many of a unit live in its building.</summary>
    public static int GetBeds(UnitType unit, long level) =>
        (int)level * unit switch { UnitType.Soldier => 3, UnitType.Mage => 1, UnitType.Archer => 2, _ => 0 };

    public static bool CanSearchDuringWorks(long mine) => mine >= FirstOpenMineLevel;
    public static bool CanImproveDuringSearch(long mine) => mine is >= FirstOpenMineLevel and <= LastOpenMineLevel;

    /// <summary>A smithy of the highest level gives five lessons more than it has levels.</summary>
    public static bool CanTeach(long smithy, long lessons) => lessons < smithy || smithy >= TopLevel && lessons < MostLessons;
}
