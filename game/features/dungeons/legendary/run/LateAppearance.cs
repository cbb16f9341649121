using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Shows a button only when there has been time to see what it chooses for a whole run. It lies where those lay that have led to it, and a click
/// or a Return too many must not choose, let alone pay.
/// </summary>
internal sealed class LateAppearance : Component, IFrameStep
{
    private const float FadeSeconds = 0.2f;

    private readonly Group _button = new();
    private Glance _glance = new(seconds: 1.3);
    // Since the last press. Clicks may go on to pay a price, and Return never does.
    private Glance _sinceKey = new(Glance.AtScene), _sinceClick = new(seconds: 1.2);

    public void Begin()
    {
        _glance.Begin();
        _sinceKey.Begin();
        _sinceClick.Begin();
        Frame();
    }

    public void Frame()
    {
        if (!_button.Interactable && IsHammered()) _glance.Begin();
        float shown = (float)_glance.SecondsOver / FadeSeconds;
        (_button.Alpha, _button.Interactable) = (Math.Clamp(shown, 0, 1), shown >= 1);
    }

    protected override void OnCreated() => Node.Add(_button);

    /// <summary>Whoever presses only now and then is waiting for the button, and it would never come if each time it began anew.</summary>
    private bool IsHammered()
    {
        var (input, pointer) = (GameLoop.Current.Input, GameLoop.Current.Pointer);
        return input.WentDown(Key.Return) && IsSoonAgain(ref _sinceKey)
            || input.WentDown(PointerButton.Left) && Rect.Contains(pointer.Position) && IsSoonAgain(ref _sinceClick);
    }

    private static bool IsSoonAgain(ref Glance sinceLast)
    {
        bool isSoon = !sinceLast.IsOver;
        sinceLast.Begin();
        return isSoon;
    }
}
