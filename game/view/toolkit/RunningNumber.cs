namespace VantorGames.HarnockAndZindle.View;

/// <summary>An amount that runs to its new value.</summary>
public sealed class RunningNumber(Action<long> show) : Component
{
    private const float Seconds = 0.25f;

    private long? _shown;

    /// <summary>Nothing is not known yet: the next amount is there at once.</summary>
    public long? Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            StopRoutines();
            if (value is not { } to) _shown = null;
            else if (_shown is { } from) this.Move(Seconds, Ease.OutCubic, passed => Show(from + (long)((to - from) * (double)passed)));
            else Show(to);
        }
    }

    protected override void OnHidden()
    {
        if (Value is { } amount && _shown != amount) Show(amount);
    }

    private void Show(long amount)
    {
        _shown = amount;
        show(amount);
    }
}
