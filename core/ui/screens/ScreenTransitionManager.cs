/*
 * Runs the fade between two full screens and closes the old one when it is covered. Setup stores
 * the new screen's group and the old screen, Update moves the fade on by the time passed, and
 * Finish ends it, either at its end or early when ScreenHelper opens something else. In a fade
 * over black, _previousScreen also tells the halves apart: the black rises while it is set and
 * falls once it is null.
 */
namespace VantorGames.Core.UI.Screens;

/// <summary>Fades from one full screen to the next.</summary>
public sealed class ScreenTransitionManager(Group fadeOverBlackCanvas)
{
    private Group? _canvas;
    private float _duration;
    private AScreen? _previousScreen;

    public ScreenTransition Current { get; private set; }

    /// <summary>From 0 to 1; the screens change places at a half when the picture goes over black.</summary>
    public float Progress => Current switch
    {
        ScreenTransition.Crossfade => _canvas!.Alpha,
        ScreenTransition.FadeOverBlack => _previousScreen != null ? fadeOverBlackCanvas.Alpha / 2 : 1 - fadeOverBlackCanvas.Alpha / 2,
        _ => 1
    };

    internal void Setup(ScreenTransition transition, AScreen screen, AScreen? previousScreen, float initialAlpha, float duration)
    {
        Current = transition;
        if (transition == ScreenTransition.None) return;
        _canvas = screen.Node.GetOrAdd<Group>();
        _canvas.Alpha = initialAlpha;
        _duration = duration;
        // A screen that follows itself must not be closed as its own predecessor.
        _previousScreen = previousScreen == screen ? null : previousScreen;
        screen.Node.ToFront();
    }

    /// <summary>A fade that is cut short ends with its screen fully shown and the old one gone.</summary>
    internal void Finish()
    {
        if (Current == ScreenTransition.None) return;
        // Reset before the old screen is closed, since that runs the screen's own code; a Finish
        // called from there returns at once.
        Current = ScreenTransition.None;
        _canvas!.Alpha = 1;
        fadeOverBlackCanvas.Alpha = 0;
        fadeOverBlackCanvas.Shown = false;
        ClosePrevious();
    }

    internal void Update(float seconds)
    {
        // Each half gets half the duration: with 0.5 seconds in all, an update of 0.1 seconds
        // moves the black by 0.4.
        if (Current == ScreenTransition.FadeOverBlack) FadeOverBlack(seconds * 2 / _duration);
        else if (Current == ScreenTransition.Crossfade) Crossfade(seconds / _duration);
    }

    private void Crossfade(float step)
    {
        _canvas!.Alpha = Math.Min(1, _canvas.Alpha + step);
        if (_canvas.Alpha == 1) Finish();
    }

    private void FadeOverBlack(float step)
    {
        fadeOverBlackCanvas.Shown = true;
        if (_previousScreen != null)
        {
            fadeOverBlackCanvas.Alpha = Math.Min(1, fadeOverBlackCanvas.Alpha + step);
            if (fadeOverBlackCanvas.Alpha < 1) return;
            // Closing at full black hides the change, and it clears _previousScreen, so the next
            // update begins the falling half.
            ClosePrevious();
            _canvas!.Alpha = 1;
            return;
        }
        _canvas!.Alpha = 1;
        fadeOverBlackCanvas.Alpha = Math.Max(0, fadeOverBlackCanvas.Alpha - step);
        if (fadeOverBlackCanvas.Alpha == 0) Finish();
    }

    private void ClosePrevious()
    {
        var previous = _previousScreen;
        _previousScreen = null;
        if (previous is { Visible: true }) ScreenHelper.CloseScreen(previous);
    }
}
