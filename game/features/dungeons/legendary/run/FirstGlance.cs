using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Shows a button only when there has been time to see what it chooses for a whole run. It lies where those lay that have led to it, and a click
/// or a Return too many must not choose, let alone pay. Whoever goes on clicking has not looked up, and the time begins anew.
/// </summary>
internal sealed class FirstGlance : Component, IFrameStep
{
    private const float Seconds = 1.3f, FadeSeconds = 0.2f;

    private readonly Group _button = new();
    private double _since;

    private bool IsPressed => GameLoop.Current is { Input: var input, Pointer: var pointer }
        && (input.WentDown(Key.Return) || input.WentDown(PointerButton.Left) && Rect.Contains(pointer.Position));

    public void Begin()
    {
        _since = Clock.RealTime;
        Frame();
    }

    public void Frame()
    {
        if (!_button.Interactable && IsPressed) _since = Clock.RealTime;
        float seen = (float)(Clock.RealTime - _since) - Seconds;
        (_button.Alpha, _button.Interactable) = (Math.Clamp(seen / FadeSeconds, 0, 1), seen >= FadeSeconds);
    }

    protected override void OnCreated() => Node.Add(_button);
}
