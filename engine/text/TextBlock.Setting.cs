/*
 * Reads, sets and draws the text of a block, each step only when its result is needed. Value is
 * read into _flow, set in _layout and made into _ink, and each result is kept until something it
 * rests on changes. SetAgain marks the first two as stale; SetText also sets anew when the room
 * has changed, and drops the ink so that Draw makes another. Measuring uses OtherLayout, so the
 * block's own layout stays as it is. The static reader, flow and layout are shared by all blocks,
 * so their uses must not overlap.
 */
namespace VantorGames.Engine.Text;

public partial class TextBlock
{
    // A text is tried in sizes that lie this far apart.
    private const float SizeStep = 0.5f;
    /// <summary>
    /// Keeps small rounding differences in the sums from making a fitting text count as too large.
    /// </summary>
    private const float Tolerance = 0.01f;

    private static readonly HashSet<TextBlock> OnScreen = [];
    private static readonly Markup Markup = new();
    private static readonly TextFlow OtherFlow = new();
    private static readonly TextLayout OtherLayout = new();

    private readonly TextFlow _flow = new();
    private readonly TextLayout _layout = new();
    private TextInk? _ink;
    /// <summary>
    /// The room that _layout was last set for; Origin reckons with it too.
    /// </summary>
    private Vector2 _room;
    /// <summary>
    /// Brightness of each link, by its index in Links.
    /// </summary>
    private float[] _lights = [];
    private bool _isRead, _isSet;

    /// <summary>Long lines and raised letters reach beyond the rectangle.</summary>
    public override SKRect DrawnArea => Placed(SetText().Area);

    public override void Draw(in Painter painter)
    {
        var layout = SetText();
        _ink ??= new TextInk(layout, Style);
        var origin = Origin(layout);
        painter.Canvas.Save();
        painter.Canvas.Translate(origin.X, origin.Y);
        // The alpha of Color goes into the tint rather than the colour, so that pictures and
        // letters with a colour of their own fade along with the rest.
        _ink.Draw(painter, Color.WithAlpha(1), Tint.WithAlpha(Color.Alpha * Tint.Alpha * painter.Alpha), _lights);
        painter.Canvas.Restore();
    }

    /// <summary>After a change of the fonts or pictures that texts are made of.</summary>
    public static void SetAllAgain()
    {
        foreach (var text in OnScreen) text.SetAgain();
    }

    protected override void OnShown() => OnScreen.Add(this);

    protected override void OnHidden()
    {
        OnScreen.Remove(this);
        // Only the ink is given up while hidden; flow and layout are kept, and the next Draw makes
        // new ink from them.
        DropInk();
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetAgain();
    }

    private void SetAgain()
    {
        // The old ink may stay for now: SetText drops it before it sets the layout again.
        _isRead = _isSet = false;
        MarkLayout();
        Redraw();
    }

    private void DropInk()
    {
        _ink?.Dispose();
        _ink = null;
    }

    private TextFlow Read()
    {
        if (_isRead) return _flow;
        _isRead = true;
        Read(Value, _flow);
        // A new reading puts every link back to its own brightness, 1.
        _lights = _flow.Links.Count == 0 ? [] : [.. Enumerable.Repeat(1f, _flow.Links.Count)];
        return _flow;
    }

    private TextFlow Read(string text, TextFlow flow)
    {
        // Empties the flow and gives it the first format, without which no text can be added.
        flow.Begin(Style.Font);
        if (HasMarkup) Markup.Read(text, flow);
        else flow.AddText(text);
        return flow;
    }

    /// <summary>The text in its rectangle, as large as it may be.</summary>
    private TextLayout SetText()
    {
        // Margins wider than the rectangle leave no room, rather than a negative one.
        var room = Vector2.Max(Rect.Size - MarginSize, Vector2.Zero);
        if (_isSet && room == _room) return _layout;
        (_isSet, _room) = (true, room);
        DropInk();
        var frame = Frame(room.X, room.Y, Size);
        // FindSize tries its sizes in _layout itself, so this last Set is needed even after a try
        // that fitted.
        _layout.Set(Read(), MinSize > 0 && MinSize < Size ? frame with { Size = FindSize(frame) } : frame);
        return _layout;
    }

    private float FindSize(TextFrame frame)
    {
        // The tries are judged without dots; only the final setting may have them.
        frame = frame with { EndsInDots = false };
        float low = MinSize, high = Size;
        if (Fits(frame)) return Size;
        // Halves the range until it is no wider than the step: from 16 to 32 that takes five
        // tries.
        while (high - low > SizeStep)
        {
            float middle = (low + high) / 2;
            if (Fits(frame with { Size = middle })) low = middle;
            else high = middle;
        }
        // The largest size found to fit, or MinSize, which is not tried itself and may still be
        // too large.
        return low;
    }

    private bool Fits(in TextFrame frame)
    {
        _layout.Set(Read(), frame);
        // A single line may be taller than its rectangle; its letters are not.
        return _layout is { IsCut: false, BreaksWords: false } && _layout.Size.X <= frame.Width + Tolerance
            && (_layout.Lines.Length < 2 || _layout.Size.Y <= frame.Height + Tolerance);
    }

    private TextFrame Frame(float width, float height, float size) => new(width, height, size)
    {
        Align = Align, Wraps = Wraps, MaxLines = MaxLines, EndsInDots = EndsInDots, LineSpacing = LineSpacing, ParagraphSpacing = ParagraphSpacing,
        LetterSpacing = Style.Spacing, LetterShare = LetterShare, HasOpenEnd = IsEdited
    };

    private Vector2 Measure(TextFlow flow, float width)
    {
        // The margins are taken off the width and added to the result again. Height is unlimited
        // and Size is not shrunk, so this is what the text would like to have.
        OtherLayout.Set(flow, Frame(Math.Max(0, width - MarginSize.X), float.PositiveInfinity, Size));
        return OtherLayout.Size + MarginSize;
    }

    private Vector2 MarginSize => new(Margins.Left + Margins.Right, Margins.Top + Margins.Bottom);

    private Vector2 Origin(TextLayout layout)
    {
        // Negative when the text is taller than its room; in the middle it then sticks out equally
        // above and below.
        float free = _room.Y - layout.Size.Y;
        return new(Margins.Left, Margins.Top + VerticalAlign switch { VerticalAlign.Middle => free / 2, VerticalAlign.Bottom => free, _ => 0 });
    }

    private SKRect Placed(SKRect box)
    {
        // Only right after SetText, since it uses the current layout and room.
        var origin = Origin(_layout);
        box.Offset(origin.X, origin.Y);
        return box;
    }
}
