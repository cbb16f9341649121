namespace VantorGames.Engine.Input;

/// <summary>Brings what the pointer does to the objects below it.</summary>
public sealed class PointerEvents
{
    internal const double DoubleClickSeconds = 0.4;

    private const float DoubleClickDistance = 8, DoubleTapDistance = 40;

    private readonly PointerEvent[] _buttons = [new(PointerButton.Left), new(PointerButton.Right), new(PointerButton.Middle)];
    private readonly HitTest _hitTest = new();
    private readonly List<Node> _hits = [];
    private List<Node> _entered = [], _leaving = [];
    private int _pictureVersion;
    private bool _hasMoved, _isAway = true;
    private double _lastPress = double.MinValue;

    /// <summary>Where the pointer is, in layout units of the window, y upwards from its middle.</summary>
    public Vector2 Position { get; private set; }
    /// <summary>All objects under the pointer, the uppermost first.</summary>
    public IReadOnlyList<Node> Hits => _hits;
    /// <summary>Pixels that a pressed pointer may tremble before it drags.</summary>
    public float DragThreshold { get; set; } = 5;
    /// <summary>The object that is being dragged.</summary>
    public Node? Dragged => Main.Dragged;
    /// <summary>The object that the left button or a finger holds down.</summary>
    public Node? Pressed => Main.Pressed;

    /// <summary>What the last press was on. Who makes it anew names the new one, so that the next press counts as one on the same thing.</summary>
    public Node? Clicked { get => Main.ClickTarget; set => Main.ClickTarget = value; }

    /// <summary>
    /// What is being clicked hears of the second half of a double click, by a key as well. A button that asks whether the player is sure takes
    /// no answer from it.
    /// </summary>
    public bool IsDoubleClick { get; internal set; }

    private PointerEvent Main => _buttons[0];
    private Node? Top => _hits.Count > 0 ? _hits[0] : null;

    /// <summary>What a press at this point would meet first, wherever the pointer is.</summary>
    public Node? TopAt(Vector2 point) => AllAt(point) is [var top, ..] ? top : null;

    /// <summary>What lies under a point, wherever the pointer is; the uppermost comes first.</summary>
    public IReadOnlyList<Node> AllAt(Vector2 point)
    {
        List<Node> hits = [];
        _hitTest.Find(GameLoop.Current.Scene.Root, point, hits);
        return hits;
    }

    /// <summary>Whatever is being dragged goes back to where it was.</summary>
    public void CancelDrag()
    {
        if (Dragged != null) Release(Main, isDropped: false);
    }

    /// <summary>Letting go of what is pressed will not click it.</summary>
    public void CancelClick() => Main.CanClick = false;

    internal void Dispatch(GameLoop loop)
    {
        var inputs = loop.Input.Frame;
        for (int i = 0; i < inputs.Count; i++)
        {
            switch (inputs[i])
            {
                // A fast mouse reports many places a frame; only where it rests or presses counts.
                case RawInput.Moved moved:
                    Locate(loop, moved.Point);
                    break;
                case RawInput.Pressed pressed:
                    Locate(loop, pressed.Point);
                    Main.IsTouch = pressed.IsTouch;
                    Follow(loop);
                    Press(loop, _buttons[(int)pressed.Button], pressed);
                    break;
                case RawInput.Released released:
                    Locate(loop, released.Point);
                    Follow(loop);
                    Release(_buttons[(int)released.Button], isDropped: !released.IsCancelled);
                    if (released.IsTouch) Leave();
                    break;
                // A second finger makes a pinch of it, and that presses nothing.
                case RawInput.Touch { IsDown: true }:
                    CancelClick();
                    break;
                case RawInput.Wheel wheel:
                    Follow(loop);
                    Main.Wheel = wheel.Notches;
                    Send<IPointerScroll>(Nearest<IPointerScroll>(Top), Main, static (handler, pointer) => handler.OnScroll(pointer));
                    Main.Wheel = Vector2.Zero;
                    break;
                case RawInput.FocusChanged { HasFocus: false }:
                    foreach (var button in _buttons) Release(button, isDropped: false);
                    break;
            }
        }
        Follow(loop);
    }

    /// <summary>The scene has been replaced.</summary>
    internal void Reset()
    {
        foreach (var button in _buttons) Release(button, isDropped: false);
        _hits.Clear();
        _pictureVersion = -1;
    }

    private void Locate(GameLoop loop, Vector2 pixels)
    {
        var point = loop.InScene(pixels);
        _hasMoved |= _isAway || point != Position;
        (Position, _isAway) = (point, false);
    }

    /// <summary>Enters and leaves what came or went under the pointer, whether it moved or the scene did, and drags.</summary>
    private void Follow(GameLoop loop)
    {
        if (!_hasMoved && _pictureVersion == loop.Scene.Root.DrawingVersion) return;
        _pictureVersion = loop.Scene.Root.DrawingVersion;
        if (!_isAway) _hitTest.Find(loop.Scene.Root, Position, _hits);
        foreach (var button in _buttons) (button.Delta, button.Position, button.Under) = (Position - button.Position, Position, Top);
        // Whatever is left behind hears first that it is being dragged.
        if (_hasMoved) Drag(Main, DragThreshold / loop.PixelsPerUnit);
        _hasMoved = false;
        EnterAndLeave(Top);
    }

    private void EnterAndLeave(Node? top)
    {
        (_entered, _leaving) = (_leaving, _entered);
        _entered.Clear();
        for (var node = top; node != null; node = node.Parent) _entered.Add(node);
        for (int i = 0; i < _leaving.Count; i++)
            if (!_entered.Contains(_leaving[i])) Send<IPointerOver>(_leaving[i], Main, static (handler, pointer) => handler.OnPointerExit(pointer));
        for (int i = _entered.Count - 1; i >= 0; i--)
            if (!_leaving.Contains(_entered[i])) Send<IPointerOver>(_entered[i], Main, static (handler, pointer) => handler.OnPointerEnter(pointer));
    }

    /// <summary>A lifted finger is over nothing.</summary>
    private void Leave()
    {
        _isAway = true;
        _hits.Clear();
        Main.Under = null;
        EnterAndLeave(null);
    }

    private void Press(GameLoop loop, PointerEvent pointer, RawInput.Pressed pressed)
    {
        Release(pointer, isDropped: false);
        double now = pressed.Time ?? loop.Clock.RealTime;
        var target = Nearest<IPointerClick>(Top);
        bool isSoon = now - _lastPress < DoubleClickSeconds;
        bool isRepeated = isSoon && target != null && target == pointer.ClickTarget;
        float near = pressed.IsTouch ? DoubleTapDistance : DoubleClickDistance;
        pointer.IsStray = isSoon && (pointer.IsStray || !isRepeated && pointer.ClickTarget != null)
            && Vector2.Distance(Position, pointer.PressPosition) < near;
        _lastPress = now;
        pointer.ClickCount = isRepeated ? pointer.ClickCount + 1 : 1;
        (pointer.IsTouch, pointer.PressPosition, pointer.CanClick, pointer.IsCancelled) = (pressed.IsTouch, Position, !pointer.IsStray, false);
        (pointer.Pressed, pointer.ClickTarget) = (Nearest<IPointerPress>(Top), target);
        pointer.DragTarget = pointer.Button == PointerButton.Left ? Nearest<IPointerDrag>(Top) : null;
        // The second half of a double click must not take the caret from the form that the first half has opened.
        if (!pointer.IsStray) loop.Focus.SelectPressed(Top);
        Send<IPointerPress>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
        Send<IPointerDrag>(pointer.DragTarget, pointer, static (handler, pointer) => handler.OnInitializePotentialDrag(pointer));
    }

    private static void Drag(PointerEvent pointer, float threshold)
    {
        if (pointer.DragTarget == null) return;
        if (pointer.Dragged == null)
        {
            if (Vector2.Distance(pointer.Position, pointer.PressPosition) < threshold) return;
            if (pointer.IsTouch) pointer.DragTarget = TargetOf(pointer.Position - pointer.PressPosition, pointer.DragTarget);
            pointer.CanClick = false;
            (pointer.Dragged, pointer.ClickCount) = (pointer.DragTarget, 0);
            // A button in a list lets go when the list is pulled.
            if (pointer.Pressed != pointer.Dragged) ReleasePressed(pointer);
            Send<IPointerDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
        }
        Send<IPointerDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    /// <summary>The nearest one that moves in this direction; the touched one keeps the drag when there is none.</summary>
    private static Node TargetOf(Vector2 way, Node touched)
    {
        var axis = Math.Abs(way.X) > Math.Abs(way.Y) ? Axis.Horizontal : Axis.Vertical;
        for (var node = touched; node != null; node = Nearest<IPointerDrag>(node.Parent))
            if (node.Get<IPointerDrag>()!.TakesDrag(axis)) return node;
        return touched;
    }

    private void Release(PointerEvent pointer, bool isDropped)
    {
        pointer.IsCancelled = !isDropped;
        ReleasePressed(pointer);
        if (isDropped && pointer.Dragged != null)
            Send<IPointerDrop>(Nearest<IPointerDrop>(Top), pointer, static (handler, pointer) => handler.OnDrop(pointer));
        else if (isDropped && pointer.CanClick && pointer.ClickTarget != null && pointer.ClickTarget == Nearest<IPointerClick>(Top))
        {
            IsDoubleClick = pointer.ClickCount > 1;
            Send<IPointerClick>(pointer.ClickTarget, pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
            IsDoubleClick = false;
        }
        if (pointer.Dragged != null) Send<IPointerDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
        (pointer.Dragged, pointer.DragTarget, pointer.CanClick) = (null, null, false);
    }

    private static void ReleasePressed(PointerEvent pointer)
    {
        var pressed = pointer.Pressed;
        pointer.Pressed = null;
        Send<IPointerPress>(pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
    }

    private static Node? Nearest<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
        {
            var components = node.Components;
            for (int i = 0; i < components.Count; i++)
                if (components[i] is T && components[i].IsShown) return node;
        }
        return null;
    }

    private static void Send<T>(Node? node, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (node == null) return;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T handler && components[i].IsShown) Faults.Guard(handler, pointer, call, node);
    }
}
