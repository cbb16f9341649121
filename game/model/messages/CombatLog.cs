/*
 * Keeps fights in two lists, split by IsMarked, and presents them as one index range with the
 * pinned ones in front. Lookups by ID go through that index. SetCombatLogs adds to what is there
 * and does not sort; ChangeMark sorts both lists.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The fights of the last days. Those that the player has pinned come first.</summary>
public sealed class CombatLog(GameModel root) : AModel<GameModel>(root)
{
    private readonly List<CombatLogEntry> _entries = [];
    private readonly List<CombatLogEntry> _pinned = [];

    public int Count => _pinned.Count + _entries.Count;

    /// <summary>Appends entries in the given order.</summary>
    public void SetCombatLogs(IEnumerable<CombatLogEntry> logs)
    {
        foreach (var log in logs) ListOf(log).Add(log);
    }

    public int GetIndexFromID(long id)
    {
        for (int i = 0; i < Count; i++)
            if (GetCombatLogFromIndex(i)?.ID == id) return i;
        return -1;
    }

    public CombatLogEntry? GetCombatLogFromID(long id) => GetCombatLogFromIndex(GetIndexFromID(id));
    /// <summary>
    /// With 2 pinned entries, index 3 reads _entries[1]. The -1 of an unknown ID lands in the first
    /// branch and gives null.
    /// </summary>
    public CombatLogEntry? GetCombatLogFromIndex(int index) =>
        index < _pinned.Count ? _pinned.ElementAtOrDefault(index) : _entries.ElementAtOrDefault(index - _pinned.Count);

    /// <summary>Pins an entry, or lets it go again.</summary>
    public void ChangeMark(long id)
    {
        if (GetCombatLogFromID(id) is not { } log) return;
        // Removal must precede the flip, because ListOf picks the list by the current IsMarked.
        ListOf(log).Remove(log);
        log.IsMarked = !log.IsMarked;
        ListOf(log).Add(log);
        _pinned.Sort(ByDate);
        _entries.Sort(ByDate);
    }

    public override void ResetModel()
    {
        _entries.Clear();
        _pinned.Clear();
    }

    private List<CombatLogEntry> ListOf(CombatLogEntry log) => log.IsMarked ? _pinned : _entries;

    /// <summary>
    /// Swapped operands put the newest first.
    /// </summary>
    private static int ByDate(CombatLogEntry one, CombatLogEntry other) => other.Date.CompareTo(one.Date);
}
