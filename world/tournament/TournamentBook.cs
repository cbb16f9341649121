namespace VantorGames.World.Tournament;

/// <summary>Keeps what is settled. Each day and each tournament is closed by the first request after it, before that can change anything.</summary>
internal sealed class TournamentBook(StoredTournaments? stored)
{
    // Older ones are there for a clock that was ahead and comes back.
    private const int Most = 3;

    private readonly List<TournamentResult> _results = [.. stored?.Results ?? []];
    private readonly List<TournamentDay> _days = [.. stored?.Days ?? []];

    public StoredTournaments Store() => new([.. _results], [.. _days]);

    public void CloseEnded(Realm realm) => _ = (GetResult(realm), GetYesterday(realm));

    /// <summary>Of the last tournament, until the next one begins.</summary>
    public TournamentResult? GetResult(Realm realm)
    {
        long now = realm.Now;
        var calendar = TournamentCalendar.At(now);
        if (!calendar.IsOpen(now)) return Find(_results, result => result.Start == calendar.Start, () => TournamentResult.Of(realm, calendar));
        // The clock was set back, and it goes on.
        _results.RemoveAll(result => result.Start == calendar.Start);
        return null;
    }

    public TournamentDay GetYesterday(Realm realm)
    {
        long today = realm.Now / Day;
        _days.RemoveAll(day => day.Day == today);
        return Find(_days, day => day.Day == today - 1, () => TournamentRules.CloseDay(realm, today - 1));
    }

    private static T Find<T>(List<T> kept, Predicate<T> isMeant, Func<T> make) where T : class
    {
        if (kept.Find(isMeant) is { } known) return known;
        kept.Add(make());
        if (kept.Count > Most) kept.RemoveAt(0);
        return kept[^1];
    }
}

internal sealed record StoredTournaments(List<TournamentResult> Results, List<TournamentDay> Days);
