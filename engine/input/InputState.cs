namespace VantorGames.Engine.Input;

/// <summary>A finger on the screen, in pixels of the window.</summary>
public readonly record struct Touch(long Finger, Vector2 Point, Vector2 Delta);

/// <summary>The keys, the pointer and the fingers as they are in this frame.</summary>
public sealed class InputState
{
    private readonly List<RawInput> _arriving = [], _frame = [];
    private readonly List<Touch> _touches = [];
    private readonly Switches<Key> _keys = new();
    private readonly Switches<PointerButton> _buttons = new();
    private readonly MouseFinger _mouse = new();
    private long? _pointerFinger;

    /// <summary>All that happened since the last frame, in order.</summary>
    public IReadOnlyList<RawInput> Frame => _frame;
    /// <summary>Pixels of the window, y downwards.</summary>
    public Vector2 Pointer { get; private set; }
    public IReadOnlyList<Touch> Touches => _touches;
    /// <summary>Real time of the last key, press, touch, wheel step or movement of the pointer.</summary>
    public double LastInteraction { get; private set; }

    /// <summary>The mouse touches as a finger does: nothing is pointed at without being pressed.</summary>
    public bool MouseIsFinger { get; set; }

    /// <summary>A key, a button or a finger is down.</summary>
    public bool IsAnyHeld => _keys.Held.Count + _buttons.Held.Count + _touches.Count > 0;

    public void Add(RawInput input)
    {
        if (MouseIsFinger) _mouse.Translate(input, _arriving);
        else _arriving.Add(input);
    }

    public bool IsHeld(Key key) => _keys.Held.Contains(key);
    /// <summary>Went down since the last frame.</summary>
    public bool WentDown(Key key) => _keys.Down.Contains(key);
    public bool WentUp(Key key) => _keys.Up.Contains(key);

    /// <summary>This press of the key is used up: from now on it has not gone down, and it will not go up.</summary>
    public void Take(Key key) => _keys.Take(key);

    /// <summary>The finger that came first counts as the left button.</summary>
    public bool IsHeld(PointerButton button) => _buttons.Held.Contains(button);
    public bool WentDown(PointerButton button) => _buttons.Down.Contains(button);
    public bool WentUp(PointerButton button) => _buttons.Up.Contains(button);

    internal void NextFrame(double realTime)
    {
        _frame.Clear();
        _keys.NextFrame();
        _buttons.NextFrame();
        for (int i = 0; i < _touches.Count; i++) _touches[i] = _touches[i] with { Delta = Vector2.Zero };
        if (_arriving.Count == 0) return;
        for (int i = 0; i < _arriving.Count; i++) Note(_arriving[i]);
        _arriving.Clear();
        LastInteraction = realTime;
    }

    private void Note(RawInput input)
    {
        if (input is RawInput.Touch touch) input = Note(touch);
        _frame.Add(input);
        switch (input)
        {
            case RawInput.Moved moved: Pointer = moved.Point; break;
            case RawInput.Pressed pressed:
                Pointer = pressed.Point;
                _buttons.Press(pressed.Button);
                break;
            case RawInput.Released released:
                Pointer = released.Point;
                _buttons.Release(released.Button);
                break;
            case RawInput.KeyDown { IsRepeat: false } key:
                _keys.Press(key.Key);
                // With these the letters copy, paste or switch windows. Return has a meaning of its own with Alt.
                if ((key.Modifiers & ~KeyModifiers.Shift) != 0 && key.Key != Key.Return) _keys.Take(key.Key);
                break;
            case RawInput.KeyUp key: _keys.Release(key.Key); break;
            // What is released while another window has the focus is never reported; the system lets go of all that is held just before.
            case RawInput.FocusChanged { HasFocus: false }:
                _keys.Clear();
                _buttons.Clear();
                _touches.Clear();
                break;
        }
    }

    /// <summary>The first finger moves the pointer; the others only count as touches.</summary>
    private RawInput Note(RawInput.Touch touch)
    {
        int at = _touches.FindIndex(other => other.Finger == touch.Finger);
        bool isNew = at < 0;
        if (isNew && !touch.IsDown) return touch;
        if (isNew && _touches.Count == 0) _pointerFinger = touch.Finger;
        if (isNew) _touches.Add(new(touch.Finger, touch.Point, Vector2.Zero));
        else if (touch.IsDown) _touches[at] = new(touch.Finger, touch.Point, _touches[at].Delta + touch.Point - _touches[at].Point);
        else _touches.RemoveAt(at);
        if (touch.Finger != _pointerFinger) return touch;
        if (touch.IsDown) return isNew ? new RawInput.Pressed(touch.Point, IsTouch: true) { Time = touch.Time } : new RawInput.Moved(touch.Point);
        // Systems use the number again for the next finger, which may join a pinch that is still going on.
        _pointerFinger = null;
        return new RawInput.Released(touch.Point, IsTouch: true, IsCancelled: touch.IsCancelled);
    }

    private sealed class Switches<T>
    {
        private readonly HashSet<T> _taken = [];

        public HashSet<T> Held { get; } = [];
        public HashSet<T> Down { get; } = [];
        public HashSet<T> Up { get; } = [];

        public void NextFrame()
        {
            Down.Clear();
            Up.Clear();
        }

        public void Clear()
        {
            NextFrame();
            Held.Clear();
            _taken.Clear();
        }

        public void Press(T item)
        {
            _taken.Remove(item);
            Held.Add(item);
            Down.Add(item);
        }

        public void Release(T item)
        {
            // Some were pressed in another window.
            if (Held.Remove(item) && !_taken.Remove(item)) Up.Add(item);
        }

        public void Take(T item)
        {
            Down.Remove(item);
            Up.Remove(item);
            if (Held.Contains(item)) _taken.Add(item);
        }
    }
}
