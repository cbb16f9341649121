namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A count that wiggles now and then. All that are shown share one timeline: those of the lowest <see cref="WiggleOrder"/> begin, and
/// the others follow one after another.
/// </summary>
public sealed class NumberedNotificationHint : Component
{
    private const double Wiggle = Math.PI, Rest = 1.5;
    private const float Degrees = 20, Speed = 10;

    private static readonly List<NumberedNotificationHint> OnScreen = [];
    private static double _start, _cycle;

    private readonly Badge _badge = new();
    private double _turn;

    public NumberedNotificationHint()
    {
        Rect.SizeDelta = default;
        this.With(_badge);
        Node.SetActive(false);
    }

    public int WiggleOrder { get; set; }

    /// <summary>A count of nothing is not shown.</summary>
    public void UpdateAmount(int amount)
    {
        _badge.Count = amount;
        Node.SetActive(amount > 0);
    }

    protected override void OnShown()
    {
        _badge.Rect.Turn = 0;
        if (OnScreen.Count == 0) _start = Clock.GameTime;
        OnScreen.Add(this);
        TakeTurns();
        Run(WiggleInTurn());
    }

    protected override void OnHidden()
    {
        OnScreen.Remove(this);
        TakeTurns();
    }

    private static void TakeTurns()
    {
        int[] orders = [.. OnScreen.Select(hint => hint.WiggleOrder).Distinct().Order()];
        foreach (var hint in OnScreen) hint._turn = Array.IndexOf(orders, hint.WiggleOrder) * Wiggle;
        _cycle = Math.Max(orders.Length, 2) * Wiggle + Rest;
    }

    private IEnumerator<Wait> WiggleInTurn()
    {
        for (double last = Clock.GameTime; ; last = Clock.GameTime)
        {
            // The others may come and go meanwhile, and the next turn with them.
            while (NextTurn(last) > Clock.GameTime)
            {
                last = Clock.GameTime;
                yield return Wait.Frame;
            }
            double begin = Clock.GameTime;
            for (double passed = 0; passed < Wiggle; passed = Clock.GameTime - begin)
            {
                _badge.Rect.Turn = (float)(-Degrees * Math.Sin(passed) * Math.Cos(Speed * passed));
                yield return Wait.Frame;
            }
            _badge.Rect.Turn = 0;
        }
    }

    /// <summary>The first one that does not begin before a time.</summary>
    private double NextTurn(double time) => _start + _turn + Math.Max(0, Math.Ceiling((time - _start - _turn) / _cycle)) * _cycle;
}
