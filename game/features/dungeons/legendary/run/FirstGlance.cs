using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Shows a button only when there has been time to see what it chooses for a whole run. It lies where those lay that have led to it, and a click
/// or a Return too many must not choose, let alone pay.
/// </summary>
internal sealed class FirstGlance : Component, IFrameStep
{
    private const float FadeSeconds = 0.2f;

    private readonly Group _button = new();
    private Glance _glance = new(seconds: 1.3);

    private bool IsPressed => GameLoop.Current is { Input: var input, Pointer: var pointer }
        && (input.WentDown(Key.Return) || input.WentDown(PointerButton.Left) && Rect.Contains(pointer.Position));

    public void Begin()
    {
        _glance.Begin();
        Frame();
    }

    public void Frame()
    {
        if (!_button.Interactable && IsPressed) _glance.Begin();
        float shown = (float)_glance.SecondsOver / FadeSeconds;
        (_button.Alpha, _button.Interactable) = (Math.Clamp(shown, 0, 1), shown >= 1);
    }

    protected override void OnCreated() => Node.Add(_button);
}
