namespace VantorGames.Engine.Input;

/// <summary>
/// Lets the mouse stand in for fingers: it touches while its left button is held, and is nowhere otherwise.
/// With the right button it is two fingers, which part as it moves up or to the right, and close as it moves back.
/// </summary>
internal sealed class MouseFinger
{
    private const long First = -1, Second = -2;
    // Pixels between each finger of a pinch and its middle when it begins, and how far they move for each pixel of the mouse.
    private const float Spread = 60, SpreadRate = 0.1f;

    private PointerButton? _held;
    private Vector2 _pressed;

    /// <summary>Adds what the fingers do in its place; all that is not the mouse stays as it is.</summary>
    public void Translate(RawInput input, List<RawInput> into)
    {
        switch (input)
        {
            case RawInput.Pressed { IsTouch: false } pressed:
                if (_held != null || pressed.Button == PointerButton.Middle) break;
                (_held, _pressed) = (pressed.Button, pressed.Point);
                Touch(pressed.Point, isDown: true, into, pressed.Time);
                break;
            case RawInput.Moved moved when _held != null:
                Touch(moved.Point, isDown: true, into);
                break;
            case RawInput.Moved:
                break;
            case RawInput.Released { IsTouch: false } released:
                if (_held != released.Button) break;
                Touch(released.Point, isDown: false, into);
                _held = null;
                break;
            default:
                if (input is RawInput.FocusChanged) _held = null;
                into.Add(input);
                break;
        }
    }

    private void Touch(Vector2 mouse, bool isDown, List<RawInput> into, double? time = null)
    {
        if (_held == PointerButton.Left)
        {
            into.Add(new RawInput.Touch(First, mouse, isDown) { Time = time });
            return;
        }
        var moved = mouse - _pressed;
        var aside = new Vector2(Math.Max(1, Spread + SpreadRate * (moved.X - moved.Y)), 0);
        into.Add(new RawInput.Touch(First, _pressed - aside, isDown));
        into.Add(new RawInput.Touch(Second, _pressed + aside, isDown));
    }
}
