using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Bench.Road;

/// <summary>How somebody plays.</summary>
/// <param name="Visits">The hours of the day at which he comes.</param>
/// <param name="Minutes">How long he stays, unless he can drink and quest no more.</param>
/// <param name="IsCareful">
/// He chooses his quests well, spends all his gold on the best that it buys, and his mushrooms on dungeons. Others take any quest, and spend a
/// third of their gold at random.
/// </param>
internal sealed record Habits(string Name, int[] Visits, int Minutes, bool IsCareful)
{
    private const int Evening = 11 * 60;

    public static readonly Habits[] All =
    [
        new("careful", [12], Evening, IsCareful: true),
        new("careless", [12], Evening, IsCareful: false),
        new("thrice a day for ten minutes", [8, 13, 20], 10, IsCareful: true),
    ];

    /// <summary>In seconds since the midnight before the first.</summary>
    public IEnumerable<(double Begin, double End, bool IsLastOfDay)> GetVisits()
    {
        for (double day = 0; ; day += Periods.Day)
            foreach (int hour in Visits)
                yield return (day + hour * Periods.Hour, day + hour * Periods.Hour + Minutes * Periods.Minute, hour == Visits[^1]);
    }
}
