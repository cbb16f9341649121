/*
 * A shown component waits in a list until StartNew, once a frame, gives it its step entries and
 * starts it; one already started gets them at once. Frame walks each step list up to a count taken
 * beforehand, so additions wait for the next walk, and Close drops the gaps that removals leave.
 */
namespace VantorGames.Engine.Scene;

/// <summary>The components that are shown, with their steps and routines.</summary>
public sealed partial class GameLoop
{
    private readonly List<Component> _unstarted = [];
    private readonly StepList<IFrameStep> _steps = new();
    private readonly StepList<ILateStep> _lateSteps = new();
    private readonly StepList<Routine> _routines = new();

    internal void Enter(Component component)
    {
        if (component.IsStarted) AddSteps(component);
        else _unstarted.Add(component);
    }

    /// <summary>
    /// An entry in _unstarted stays; StartNew passes over it if the component is still hidden.
    /// </summary>
    internal void Leave(Component component)
    {
        if (component is IFrameStep step) _steps.Remove(step);
        if (component is ILateStep late) _lateSteps.Remove(late);
    }

    internal void Add(Routine routine) => _routines.Add(routine);

    private void StartNew()
    {
        // Count is read anew each round, so components that enter during a Start still start this
        // frame.
        for (int i = 0; i < _unstarted.Count; i++)
        {
            var component = _unstarted[i];
            if (component.IsStarted || !component.IsShown) continue;
            // Before the hook, which may hide the component again.
            AddSteps(component);
            component.Start();
        }
        _unstarted.Clear();
    }

    private void AddSteps(Component component)
    {
        if (component is IFrameStep step) _steps.Add(step);
        if (component is ILateStep late) _lateSteps.Add(late);
    }

    private void AdvanceRoutines(bool atEndOfFrame)
    {
        for (int i = 0, count = _routines.Count; i < count; i++)
        {
            if (_routines[i] is not { } routine) continue;
            if (routine.IsRunning) routine.Advance(atEndOfFrame);
            // Checked again because Advance may have ended it; a routine stopped elsewhere is
            // dropped without advancing.
            if (routine.IsRunning) continue;
            _routines.RemoveAt(i);
            routine.Forget();
        }
        _routines.Close();
    }

    /// <summary>
    /// Steps that are no components, such as posted actions, give no node, and their errors are
    /// logged under "main loop".
    /// </summary>
    private static void Guarded<T>(T step, Action<T> run) => Faults.Guard(step, run, (step as Component)?.Node);
}
