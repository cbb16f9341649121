namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Runs a motion that is costly to draw in a few steps a second, and not at all while a dialog covers it.
/// The motion must follow the clock, not count frames.
/// </summary>
public sealed class Pace(int stepsPerSecond, IFrameStep motion) : Component, IFrameStep
{
    private long _step = -1;

    /// <summary>What lies under a dialog is kept as one picture, which the least movement would have drawn anew.</summary>
    public static bool IsCovered(Component part) => ScreenManager.Instance?.CurrentDialog is { } dialog && part.Node.GetAbove<AScreen>() != dialog;

    /// <summary>Puts a motion on an object, with this pace in place of a step in every frame.</summary>
    public static void Add<T>(Node node, int stepsPerSecond, T motion) where T : Component, IFrameStep
    {
        motion.Enabled = false;
        node.Add(motion);
        node.Add(new Pace(stepsPerSecond, motion));
    }

    public void Frame()
    {
        long step = (long)(Clock.GameTime * stepsPerSecond);
        if (step == _step || _step >= 0 && IsCovered(this)) return;
        _step = step;
        motion.Frame();
    }
}
