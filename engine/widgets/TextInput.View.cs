/*
 * Builds the nodes of the text input, scrolls the text and draws the caret and the choice.
 * ShowValue makes the shown string from _value and the composed text, gives it to Label and then
 * calls ShowCaret, which measures Label and so has to come after it. ShowCaret brings the caret
 * into view through ScrollTo, sets the marks and restarts the blinking. ScrollTo is where _scroll
 * is written, clamped and passed on to the content and the bar.
 */
namespace VantorGames.Engine.Widgets;

public partial class TextInput : IPointerScroll
{
    private const char Dot = '•';
    private const float LinesForNotch = 3;

    private readonly InputMarks _marks = new() { Color = new SKColor(0x4A, 0x62, 0x80) };
    private readonly Node _view, _content;
    private Routine? _blink;
    private Vector2 _scroll;

    public TextInput()
    {
        _content = new Node(_marks.Node, Label) { Name = "content" };
        // The placeholder sits beside the content, not in it, so it does not move when the text
        // scrolls.
        _view = new Node(Placeholder.Node, _content) { Name = "view" };
        _view.Add<Mask>();
        Node.AddChild(_view);
        foreach (var node in (Node[])[_view, _content, Placeholder, Label, _marks]) node.Rect.Stretch();
        ShowValue();
    }

    public TextBlock Label { get; } = new() { IsEdited = true };
    /// <summary>Shown while nothing is written.</summary>
    public TextBlock Placeholder { get; } = new() { EndsInDots = true };

    /// <summary>Room between the rectangle and the text.</summary>
    public Edges Margins
    {
        get;
        set
        {
            field = value;
            _view.Rect.Stretch(value.Left, value.Top, value.Right, value.Bottom);
        }
    }

    public float CaretWidth { get; set; } = 3;
    /// <summary>Times a second; 0 lets the caret stand.</summary>
    public float CaretBlinkRate { get; set; } = 0.85f;
    public SKColorF CaretColor { get => _marks.CaretColor; set => _marks.CaretColor = value; }
    /// <summary>Behind what is chosen.</summary>
    public SKColorF ChoiceColor { get => _marks.Color; set => _marks.Color = value; }

    /// <summary>Shows which lines are in view.</summary>
    public ScrollBar? VerticalBar
    {
        get;
        set
        {
            field = value;
            // The bar counts from 1 at the top to 0 at the bottom, _scroll.Y the other way: with
            // 200 to scroll, a place of 0.75 means 50.
            value?.Changed.Bind(place => ScrollTo(new(_scroll.X, (1 - place) * MostScroll.Y)));
            ScrollTo(_scroll);
        }
    }

    /// <summary>Shows the text from its start.</summary>
    public void ResetScroll() => ScrollTo(Vector2.Zero);

    public virtual void OnScroll(PointerEvent pointer) => ScrollTo(_scroll - pointer.Wheel * LinesForNotch * Label.EdgeOf(0).Height);

    /// <summary>
    /// ShowCaret does nothing while hidden, so changes made meanwhile are caught up here.
    /// </summary>
    protected override void OnShown()
    {
        base.OnShown();
        ShowCaret();
    }

    protected override void OnResized() => ShowCaret();

    /// <summary>
    /// At least 1, so that the page keys still move in a view lower than one line.
    /// </summary>
    private int LinesInView => Math.Max(1, (int)(_view.Rect.Height / Label.EdgeOf(0).Height));

    private Vector2 MostScroll
    {
        get
        {
            var (text, view) = (Label.Box, _view.Rect.Size);
            // Wrapped text only scrolls down, a single line only sideways. There the caret needs
            // room behind the last letter: 300 of text and a caret of 3 in a view of 200 leave
            // 103.
            return Vector2.Max(Vector2.Zero, IsMultiLine ? new(0, text.Bottom - view.Y) : new(text.Right + CaretWidth - view.X, 0));
        }
    }

    private void ShowValue()
    {
        var align = IsMultiLine ? VerticalAlign.Top : VerticalAlign.Middle;
        (Label.HasMarkup, Label.Wraps, Label.VerticalAlign, Placeholder.VerticalAlign) = (IsReadOnly || Paint != null, IsMultiLine, align, align);
        // Composed text is only shown at the caret; it does not enter _value.
        string shown = _composed.Length == 0 ? _value : _value.Insert(_editor.Caret, _composed);
        // Label reads tags when there is a Paint, so the written text goes through PlainText first
        // and Paint adds its tags afterwards.
        if (!IsReadOnly && Paint != null) shown = PlainText.From(shown);
        // One dot for each character keeps the indices of _editor valid in Label.
        Label.Value = Mode == InputMode.Password ? new string(Dot, shown.Length) : Paint?.Invoke(shown) ?? shown;
        Placeholder.Node.SetActive(shown.Length == 0);
        // Tags take no place among the letters of a read-only text, so its indices must count
        // Label.Letters, which follow from the value set above.
        _editor.SetText(IsReadOnly ? Label.Letters : _value);
        ShowCaret();
    }

    /// <summary>Marks what is chosen, and keeps the caret in view and lit.</summary>
    private void ShowCaret()
    {
        if (!IsShown) return;
        var (edge, view) = (Label.EdgeOf(_editor.Caret + _composedCaret), _view.Rect.Size);
        // Spaces at the end of a broken line reach beyond it.
        var caret = SKRect.Create(IsMultiLine ? Math.Min(edge.Left, view.X - CaretWidth) : edge.Left, edge.Top, CaretWidth, edge.Height);
        var scroll = new Vector2(InView(_scroll.X, caret.Left, caret.Right, view.X), InView(_scroll.Y, caret.Top, caret.Bottom, view.Y));
        // A text that is not active stays where it was scrolled, but is still clamped, as its size
        // may have changed.
        ScrollTo(_isActive ? scroll : _scroll);
        _marks.Show(Label.BoxesOf(_editor.First, _editor.Last - _editor.First), Label.BoxesOf(_editor.Caret, _composed.Length), caret);
        // The old routine stops first, or two would switch the caret against each other.
        _blink?.Stop();
        _marks.ShowsCaret = IsEditing;
        if (!IsEditing) return;
        if (CaretBlinkRate > 0) _blink = Run(Blink());
        GameLoop.Current.Window.StartTextInput(InWindow(caret));
    }

    private void ScrollTo(Vector2 place)
    {
        var (most, view) = (MostScroll, _view.Rect.Height);
        _scroll = Vector2.Clamp(place, Vector2.Zero, most);
        // Positions count upwards here, so a growing _scroll.Y lifts the content.
        _content.Rect.Position = new(-_scroll.X, _scroll.Y);
        if (VerticalBar.Alive() is not { } bar) return;
        bar.Size = view > 0 ? view / (view + most.Y) : 1;
        // Set silently, since Changed would call ScrollTo again.
        bar.SetSilently(most.Y > 0 ? 1 - _scroll.Y / most.Y : 1);
    }

    /// <summary>
    /// Scrolls no further than needed: a caret from 250 to 253 in a room of 200 moves a scroll of 0
    /// to 53. If it does not fit, its far end wins.
    /// </summary>
    private static float InView(float scroll, float from, float to, float room) => Math.Max(Math.Min(scroll, from), to - room);

    private IEnumerator<Wait> Blink()
    {
        while (true)
        {
            // Half a period for each switch: a rate of 0.85 gives about 0.59 seconds.
            yield return Wait.RealSeconds(0.5 / CaretBlinkRate);
            _marks.ShowsCaret = !_marks.ShowsCaret;
        }
    }

    /// <summary>From the coordinates of the text to pixels of the window.</summary>
    private SKRectI InWindow(SKRect box)
    {
        var (rect, half, scale) = (Label.Rect, GameLoop.Current.Scene.Root.Rect.Size / 2, GameLoop.Current.PixelsPerUnit);
        var corner = rect.LocalToWorld(new(rect.Min.X + box.Left, rect.Max.Y - box.Top));
        // The scene has its origin in the middle and counts upwards, the window from its top left
        // downwards. In a scene of 800 by 600 at a scale of 2, the corner (-100, 50) becomes (600,
        // 500).
        var (x, y) = ((corner.X + half.X) * scale, (half.Y - corner.Y) * scale);
        return SKRectI.Create((int)x, (int)y, (int)(box.Width * scale) + 1, (int)(box.Height * scale) + 1);
    }
}
