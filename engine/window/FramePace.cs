namespace VantorGames.Engine.Window;

/// <summary>While this is shown, the game keeps its full frame rate also when nobody touches anything.</summary>
public sealed class FullFrameRate : Component, IFrameStep
{
    public void Frame() => GameLoop.Current.Pace.KeepSmooth(Clock.RealTime);
}

/// <summary>How many frames a second are worth their cost. People leave the game open all day.</summary>
public sealed class FramePace
{
    // Nobody sees a minimised game, but it still has to hear its server.
    private const float Minimized = 4, Unfocused = 10, Calm = 30;
    // Long enough for what a click sets moving.
    private const double LivelySeconds = 1.5, SmoothSeconds = 0.5;

    private double _livelyUntil = LivelySeconds, _smoothUntil;

    /// <summary>The player has done something.</summary>
    public void Stir(double now) => _livelyUntil = now + LivelySeconds;

    /// <summary>Something fast is to be watched.</summary>
    public void KeepSmooth(double now) => _smoothUntil = now + SmoothSeconds;

    /// <summary>How long nothing has been done and nothing fast has been watched.</summary>
    public double IdleSeconds(double now) => now - Math.Max(_livelyUntil, _smoothUntil);

    /// <param name="full">The rate of the display, or what the game has chosen.</param>
    /// <param name="isLoading">Loading goes on frame by frame, so it would take longer with fewer of them.</param>
    public float RateAt(double now, float full, bool hasFocus, bool isMinimized, bool isLoading)
    {
        if (isMinimized) return Math.Min(full, Minimized);
        if (isLoading || now < _livelyUntil) return full;
        if (now < _smoothUntil) return hasFocus ? full : Math.Min(full, Calm);
        return Math.Min(full, hasFocus ? Calm : Unfocused);
    }
}
