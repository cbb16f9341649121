namespace VantorGames.Engine.Scene;

/// <summary>
/// Work of a component that waits across frames. It runs at once up to its first wait, keeps its cadence
/// (a late frame makes up for the steps it missed), and ends without clean-up when its object is hidden or destroyed.
/// </summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> _steps;
    private readonly Func<bool> _next;
    private readonly Component _owner;
    private readonly GameClock _clock;
    private Wait _wait;
    private double _due;
    private long _frame;

    internal Routine(Component owner, IEnumerator<Wait> steps, GameClock clock) =>
        (_owner, _steps, _next, _clock) = (owner, steps, steps.MoveNext, clock);

    public bool IsRunning { get; private set; } = true;

    public void Stop() => IsRunning = false;

    internal void Begin() => Step(keepsCadence: false);

    /// <summary>Runs every step that is due by now; after the drawing, one step of those that waited for it.</summary>
    internal void Advance(bool atEndOfFrame)
    {
        if (atEndOfFrame && _wait.For == Wait.Kind.EndOfFrame) Step(keepsCadence: false);
        while (!atEndOfFrame && IsRunning && IsDue()) Step(_wait.For is Wait.Kind.Seconds or Wait.Kind.RealSeconds);
    }

    internal void Forget() => _owner.Forget(this);

    private double Now => _wait.For == Wait.Kind.RealSeconds ? _clock.RealTime : _clock.GameTime;

    private bool IsDue() => _wait.For switch
    {
        Wait.Kind.Frame => _clock.Frame > _frame,
        Wait.Kind.EndOfFrame => false,
        Wait.Kind.Until => _clock.Frame > _frame && Guarded(_wait.Test!),
        _ => Now >= _due
    };

    private void Step(bool keepsCadence)
    {
        var before = _wait.For;
        if (!Guarded(_next))
        {
            IsRunning = false;
            return;
        }
        _wait = _steps.Current;
        _frame = _clock.Frame;
        // After a long pause (the computer slept) the missed steps of real time are not made up for.
        double last = keepsCadence && before == _wait.For ? Math.Max(_due, Now - GameClock.LongestFrameSeconds) : Now;
        _due = last + _wait.Delay;
        // A wait of no length would never let the frame end.
        if (_wait.Delay <= 0 && _wait.For is Wait.Kind.Seconds or Wait.Kind.RealSeconds) _wait = Wait.Frame;
    }

    private bool Guarded(Func<bool> work)
    {
        try
        {
            return work();
        }
        catch (Exception error)
        {
            Faults.Report(error, _owner.Node);
            IsRunning = false;
            return false;
        }
    }
}
