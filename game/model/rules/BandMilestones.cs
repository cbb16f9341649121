namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The levels from which on a musician of the goblin band earns twice as much.</summary>
public static class BandMilestones
{
    public const int Musicians = 10;

    private static readonly int[] Levels = [25, 50, 100, 250, 500, 1000, 2500, 5000, 10_000, 25_000, 50_000];

    /// <summary>So many are a feat each.</summary>
    public static IReadOnlyList<double> Runes { get; } = [1e6, 1e12, 1e18, 1e24, 1e33];

    /// <summary>How many somebody has reached.</summary>
    public static int Count(long level)
    {
        int reached = 0;
        while (reached < Levels.Length && level >= Levels[reached]) reached++;
        return reached;
    }

    /// <summary>The last that he has reached and the next; 1 and 1 when there is none.</summary>
    public static (int Last, int Next) Around(long level) =>
        Count(level) is var count && count == Levels.Length ? (1, 1) : (count == 0 ? 0 : Levels[count - 1], Levels[count]);
}
