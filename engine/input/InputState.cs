namespace VantorGames.Engine.Input;

/// <summary>The keys, the pointer and the fingers as they are in this frame.</summary>
public sealed class InputState
{
    private readonly List<RawInput> _arriving = [], _frame = [];
    private readonly HashSet<Key> _held = [], _down = [], _up = [];

    /// <summary>All that happened since the last frame, in order.</summary>
    public IReadOnlyList<RawInput> Frame => _frame;
    /// <summary>Pixels of the window, y downwards.</summary>
    public Vector2 Pointer { get; private set; }

    public void Add(RawInput input) => _arriving.Add(input);

    public bool IsHeld(Key key) => _held.Contains(key);
    /// <summary>Went down since the last frame.</summary>
    public bool WentDown(Key key) => _down.Contains(key);
    public bool WentUp(Key key) => _up.Contains(key);

    internal void NextFrame()
    {
        _frame.Clear();
        _down.Clear();
        _up.Clear();
        if (_arriving.Count == 0) return;
        _frame.AddRange(_arriving);
        _arriving.Clear();
        foreach (var input in _frame) Note(input);
    }

    private void Note(RawInput input)
    {
        switch (input)
        {
            case RawInput.Moved moved: Pointer = moved.Point; break;
            case RawInput.KeyDown { IsRepeat: false } key:
                _held.Add(key.Key);
                _down.Add(key.Key);
                break;
            case RawInput.KeyUp key:
                _held.Remove(key.Key);
                _up.Add(key.Key);
                break;
            case RawInput.FocusChanged { HasFocus: false }: _held.Clear(); break;
        }
    }
}
