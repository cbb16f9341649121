namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One hall of fame, as far as the player has turned its pages.</summary>
public abstract partial class ARanking<T, TRequest>(GameModel root) : AModel<GameModel>(root), IRanking<T>
    where T : class, IRankItem where TRequest : AHallOfFameRequest, new()
{
    private const int FreshSeconds = 15;

    private readonly Dictionary<long, T> _ranks = [];
    private readonly Dictionary<string, T> _ranksByName = [];
    private readonly HashSet<string> _attackedThisSession = [];
    private double _expiredAt;

    public long MaxRank { get; set; }
    public bool HasForeignSize { get; set; }
    public bool IsAnswerLost { get; private set; }
    public long LastKnownRank => _ranks.Keys.DefaultIfEmpty().Max();

    public T? GetRank(long rank) => _ranks.GetValueOrDefault(rank);
    public T? GetRank(string name) => _ranksByName.GetValueOrDefault(name.ToLowerInvariant());

    public void AddRank(T entry)
    {
        _ranks[entry.Rank] = entry;
        _ranksByName[entry.Name.ToLowerInvariant()] = entry;
        _answer.Add(entry);
        MaxRank = Math.Max(MaxRank, entry.Rank);
    }

    /// <summary>
    /// True when a fresh entry is at hand. Otherwise <paramref name="entry"/> is what was known before, and the callback gets what
    /// the server says, or nothing. It is not called when the rank was asked for a moment ago, or when too much else is on its way.
    /// </summary>
    public bool TryGetRank(long rank, Action<T?>? onReceivedData, out T? entry)
    {
        entry = GetRank(rank);
        if (rank < 1) return false;
        if (IsFresh(entry)) return true;
        SendRankRequest(rank, "", () => onReceivedData?.Invoke(GetRank(rank)), onlySelf: false);
        return false;
    }

    /// <inheritdoc cref="TryGetRank(long, Action{T}, out T)"/>
    public bool TryGetRank(string name, Action<T?>? onReceivedData, out T? entry)
    {
        entry = GetRank(name);
        if (name.Length == 0) return false;
        if (IsFresh(entry)) return true;
        LookUpName(name, onReceivedData, onlySelf: false);
        return false;
    }

    /// <summary>Asks for the ranks around this one, and with them for their number, whatever is known. The callback is always called.</summary>
    public void Renew(long rank, Action<T?> onReceivedData)
    {
        _lookUps.RemoveAll(static lookUp => lookUp.IsAnswered);
        SendRankRequest(Math.Max(1, rank), "", () => onReceivedData(GetRank(rank)), onlySelf: false, isUrgent: true);
    }

    /// <summary>Asks for one entry alone, whatever is known.</summary>
    public void UpdatePlayerRank(string name, Action<T?>? onReceivedData)
    {
        if (name.Length > 0) LookUpName(name, onReceivedData, onlySelf: true);
    }

    /// <summary>Remembers until the logout whom the player has attacked.</summary>
    public void Attack(string name) => _attackedThisSession.Add(name);
    public bool HasAttacked(string name) => _attackedThisSession.Contains(name);

    /// <summary>Places have changed, so whatever is known is old and may be asked for again.</summary>
    public void Expire()
    {
        _expiredAt = Root.Server.EstimatedServerTime;
        _lookUps.RemoveAll(static lookUp => lookUp.IsAnswered);
    }

    public override void ResetModel()
    {
        _ranks.Clear();
        _ranksByName.Clear();
        _attackedThisSession.Clear();
        _lookUps.Clear();
        _answer.Clear();
        _expiredAt = 0;
    }

    // The entries carry the server's time, and the clock of the device may be far from it.
    private bool IsFresh(T? entry) => entry?.TimeStamp > _expiredAt && Math.Abs(Root.Server.EstimatedServerTime - entry.TimeStamp) < FreshSeconds;
}
