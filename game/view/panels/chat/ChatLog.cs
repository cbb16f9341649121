namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// The lines of the chat. What somebody has said stands in a bubble of its own, and so does bad news, whose red is as dark as the ground. Other news
/// and help do not.
/// </summary>
internal sealed class ChatLog : Label
{
    private const float Beside = 16, Above = 5, Corner = 16;

    private static readonly SKColor Said = new(0xFF4E372B), Whispered = new(0xFF4A2B49), BadNews = new(0xFFF0E2C4);
    private static readonly SKPaint Ground = new() { IsAntialias = true };

    private readonly List<(SKRect Box, SKColor Color)> _bubbles = [];
    private string _measured = "";
    private float _width;

    public ChatLog() : base("", ScreenManager.IsPortrait ? Sizes.Body : Sizes.Note)
    {
        (MinSize, Wraps, VerticalAlign, ParagraphSpacing) = (0, true, VerticalAlign.Top, 0.5f);
        Margins = new(Beside, Above + 2, Beside, Above + 2);
        Node.Add(new LinkText(this));
    }

    /// <summary>The bubbles are larger than their letters.</summary>
    public override SKRect DrawnArea => base.DrawnArea is { IsEmpty: false } letters
        ? new(0, letters.Top - Above, Rect.Width, letters.Bottom + Above)
        : SKRect.Empty;

    /// <summary>With the gap below it.</summary>
    public float FirstLineHeight => EdgeOf(Letters.IndexOf('\n') + 1).Top - EdgeOf(0).Top;

    public override void Draw(in Painter painter)
    {
        if (_measured != Value || _width != Rect.Width) Measure();
        foreach (var (box, color) in _bubbles)
        {
            Ground.ColorF = ((SKColorF)color).WithAlpha(painter.Alpha);
            painter.Canvas.DrawRoundRect(box, Corner, Corner, Ground);
        }
        base.Draw(painter);
    }

    private void Measure()
    {
        (_measured, _width) = (Value, Rect.Width);
        _bubbles.Clear();
        int first = 0;
        foreach (var (line, letters) in Value.Replace("<br>", "\n", StringComparison.Ordinal).Split('\n').Zip(Letters.Split('\n')))
        {
            if (ChatPanel.IsSaid(line)) AddBubble(first, letters.Length, ChatPanel.IsWhisper(line) ? Whispered : Said);
            else if (line.IndexOf(SpecialLine.Bad, StringComparison.Ordinal) is >= 0 and var begin)
            {
                int before = line[..begin].RemoveTags().Length;
                AddBubble(first + before, letters.Length - before, BadNews, isWhole: before == 0);
            }
            first += letters.Length + 1;
        }
    }

    /// <param name="isWhole">It may stand beside all lines that the text runs over.</param>
    private void AddBubble(int first, int count, SKColor color, bool isWhole = true)
    {
        var boxes = BoxesOf(first, count);
        if (isWhole && boxes is [var whole, .. var others])
        {
            foreach (var other in others) whole.Union(other);
            boxes = [whole];
        }
        foreach (var letters in boxes)
        {
            var box = SKRect.Inflate(letters, isWhole ? Beside : Above, Above);
            // The blank at the end of a full line hangs over the edge.
            box.Right = Math.Min(box.Right, Rect.Width);
            _bubbles.Add((box, color));
        }
    }
}
