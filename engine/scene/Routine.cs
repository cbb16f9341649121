namespace VantorGames.Engine.Scene;

/// <summary>
/// Work of a component that waits across frames. It runs at once up to its first wait, keeps its cadence
/// (a late frame makes up for the steps it missed), and ends without clean-up when its object is hidden or destroyed.
/// </summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> _steps;
    private readonly Component _owner;
    private readonly GameClock _clock;
    private Wait _wait;
    private double _due;
    private long _frame;

    internal Routine(Component owner, IEnumerator<Wait> steps, GameClock clock)
    {
        (_owner, _steps, _clock) = (owner, steps, clock);
        IsRunning = true;
        Step(false);
    }

    public bool IsRunning { get; private set; }

    public void Stop() => IsRunning = false;

    internal bool WaitsForEndOfFrame => _wait.For == Wait.Kind.EndOfFrame;

    /// <summary>Runs every step that is due by now.</summary>
    internal void Advance()
    {
        while (IsRunning && IsDue()) Step(_wait.For is Wait.Kind.Seconds or Wait.Kind.RealSeconds);
    }

    private double Now => _wait.For == Wait.Kind.RealSeconds ? _clock.RealTime : _clock.GameTime;

    private bool IsDue() => _wait.For switch
    {
        Wait.Kind.Frame => _clock.Frame > _frame,
        Wait.Kind.EndOfFrame => true,
        Wait.Kind.Until => _clock.Frame > _frame && _wait.Test!(),
        _ => Now >= _due
    };

    private void Step(bool keepsCadence)
    {
        var before = _wait.For;
        bool goesOn = false;
        try
        {
            goesOn = _steps.MoveNext();
        }
        catch (Exception error)
        {
            Faults.Report(error, _owner.Node);
        }
        if (!goesOn)
        {
            IsRunning = false;
            return;
        }
        _wait = _steps.Current;
        _frame = _clock.Frame;
        _due = (keepsCadence && before == _wait.For ? _due : Now) + _wait.Delay;
        // A wait of no length would never let the frame end.
        if (_wait.Delay <= 0 && _wait.For is Wait.Kind.Seconds or Wait.Kind.RealSeconds) _wait = Wait.Frame;
    }
}
