namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Rankings are long and come in windows. Nothing is asked for twice at a time, and no rank again right after the answer.</summary>
public abstract partial class ARanking<T, TRequest>
{
    private const int Reach = 15;
    private const int RepeatSeconds = 10;
    private const int MaxRequests = 5;

    private readonly List<LookUp> _lookUps = [];
    // What the reply that is being read has brought.
    private readonly List<T> _answer = [];

    /// <summary>A window has the same size everywhere, so at the top it reaches further down.</summary>
    private static int GetHigherRanks(long rank, string name) => name.Length == 0 ? (int)Math.Min(rank - 1, Reach) : Reach;

    private static int GetLowerRanks(long rank, string name) => 2 * Reach - GetHigherRanks(rank, name);

    /// <summary>
    /// The server may write the name in another way. Among neighbours the entry cannot be told then, so it is asked for once more, alone.
    /// </summary>
    private void LookUpName(string name, Action<T?>? onReceivedData, bool onlySelf) => SendRankRequest(0, name, () =>
    {
        var found = GetRank(name) ?? (_answer is [var only] ? only : null);
        if (found == null && _answer.Count > 0 && !onlySelf) LookUpName(name, onReceivedData, onlySelf: true);
        else onReceivedData?.Invoke(found);
    }, onlySelf);

    private void SendRankRequest(long rank, string name, Action onAnswered, bool onlySelf, bool isUrgent = false)
    {
        var (higher, lower) = onlySelf ? (0, 0) : (GetHigherRanks(rank, name), GetLowerRanks(rank, name));
        double now = GameLoop.Current.Clock.RealTime;
        _lookUps.RemoveAll(lookUp => lookUp.IsAnswered && now - lookUp.SentAt >= RepeatSeconds);
        if (_lookUps.FindLast(lookUp => lookUp.Covers(rank, name)) is { } earlier)
        {
            if (!earlier.IsAnswered) earlier.Answered += onAnswered;
            return;
        }
        if (ARequest.RequestCount > MaxRequests && !isUrgent) return;

        var lookUp = new LookUp(rank - higher, rank + lower, name, now);
        lookUp.Answered += onAnswered;
        _lookUps.Add(lookUp);
        new TRequest
        {
            Rank = rank,
            Name = name,
            HigherRanks = higher,
            LowerRanks = lower,
            ResponseAction = response =>
            {
                IsAnswerLost = response.IsLost;
                lookUp.Answer();
                _answer.Clear();
            },
        }.Execute();
    }

    /// <summary>A name, or a window of ranks, that the server was asked for.</summary>
    private sealed class LookUp(long first, long last, string name, double sentAt)
    {
        public double SentAt => sentAt;
        public bool IsAnswered { get; private set; }
        public event Action? Answered;

        public bool Covers(long rank, string otherName) => otherName.Length > 0
            ? !IsAnswered && name.Equals(otherName, StringComparison.OrdinalIgnoreCase)
            : name.Length == 0 && first <= rank && rank <= last;

        public void Answer()
        {
            IsAnswered = true;
            Answered?.Invoke();
        }
    }
}
