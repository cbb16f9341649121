using VantorGames.HarnockAndZindle.UnderworldModel;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the buildings of the underworld need, and what their levels do.</summary>
public static class UnderworldWorks
{
    public const int Buildings = 10;
    public const int TopLevel = 15;
    /// <summary>Of the thirst that the time machine can take in a day, it makes so much by itself each night.</summary>
    public const int NightlyPart = 4;

    /// <summary>Asked for in the hall of fame in place of a rank: somebody who would come.</summary>
    public const int AnyGuest = -4;

    private const int MostLures = 5;
    private const int CriticalPercentPerLevel = 11;

    // The level of the heart that each building needs at first, from HeartOfDarkness to Keeper.
    private static readonly int[] FirstNeeds = [0, 2, 4, 1, 1, 2, 3, 3, 5, 5];

    /// <summary>The level of the heart that the next level of a building needs.</summary>
    public static int GetNeededLevel(UnderworldBuildingType building, long level) =>
        level > 0 ? (int)Math.Min(level + 1, TopLevel) : FirstNeeds.ElementAtOrDefault((int)building - 1);

    /// <summary>How many heroes come in a day.</summary>
    public static int GetLures(long gate) => (int)Math.Clamp(gate, 0, MostLures);

    /// <summary>How much harder critical hits are, in percent.</summary>
    /// <param name="trainer">The level of the gladiators' trainer.</param>
    public static int GetCriticalBonus(long trainer) => (int)(CriticalPercentPerLevel * trainer);
}
