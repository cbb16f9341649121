namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A count that wiggles now and then. All that are shown share one timeline: those of the lowest <see cref="WiggleOrder"/> begin, and
/// the others follow one after another.
/// </summary>
public sealed class NumberedNotificationHint : Component
{
    private const float Wiggle = MathF.PI, Rest = 1.5f;
    private const float RotationAmount = 20, RotationSpeed = 10;

    private static readonly List<NumberedNotificationHint> ActiveInstances = [];
    private static double _start, _cycle;

    private readonly Badge _badge = new();

    public NumberedNotificationHint()
    {
        Rect.SizeDelta = default;
        this.With(_badge);
        Node.SetActive(false);
    }

    public int WiggleOrder { get; set; }
    /// <summary>Seconds from the beginning of a cycle to its own turn.</summary>
    public double StartTimeOffset { get; private set; }

    public void UpdateStartTimeOffset(int offsetStep) => StartTimeOffset = offsetStep * Wiggle;

    /// <summary>A count of nothing is not shown.</summary>
    public void UpdateAmount(int amount)
    {
        _badge.Count = amount;
        Node.SetActive(amount > 0);
    }

    protected override void OnShown()
    {
        _badge.Rect.Turn = 0;
        if (ActiveInstances.Count == 0) _start = Clock.GameTime;
        ActiveInstances.Add(this);
        TakeTurns();
        Run(WiggleInTurn());
    }

    protected override void OnHidden()
    {
        ActiveInstances.Remove(this);
        TakeTurns();
    }

    private static void TakeTurns()
    {
        int[] orders = [.. ActiveInstances.Select(hint => hint.WiggleOrder).Distinct().Order()];
        foreach (var hint in ActiveInstances) hint.UpdateStartTimeOffset(Array.IndexOf(orders, hint.WiggleOrder));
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
            yield return this.Move(Wiggle, Ease.Linear, Swing).End;
        }
    }

    private void Swing(float passed) => _badge.Rect.Turn = passed < 1 ? RotationAmount * TweenExtension.Swing(passed, RotationSpeed) : 0;

    /// <summary>The first one that does not begin before a time.</summary>
    private double NextTurn(double time) =>
        _start + StartTimeOffset + Math.Max(0, Math.Ceiling((time - _start - StartTimeOffset) / _cycle)) * _cycle;
}
