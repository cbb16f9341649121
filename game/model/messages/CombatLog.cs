namespace VantorGames.HarnockAndZindle.Models;

public sealed class CombatLog(GameModel root) : AModel<GameModel>(root)
{
    private readonly List<CombatLogEntry> _entries = [];
    private readonly List<CombatLogEntry> _pinned = [];

    public int Count => _pinned.Count + _entries.Count;

    /// <summary>Appends entries in the given order, the pinned ones to their own list.</summary>
    public void SetCombatLogs(IEnumerable<CombatLogEntry> logs)
    {
        foreach (var log in logs) (log.IsMarked ? _pinned : _entries).Add(log);
    }

    public override void ResetModel()
    {
        _entries.Clear();
        _pinned.Clear();
    }
}
