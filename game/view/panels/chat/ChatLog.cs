namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The lines of the chat. What somebody has said stands in a bubble of its own; news and help do not.</summary>
internal sealed class ChatLog : Label
{
    private const float Beside = 16, Above = 5, Corner = 16;

    private static readonly SKColor Said = new(0xFF4E372B), Whispered = new(0xFF4A2B49);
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
            if (ChatPanel.IsSaid(line) && BoxesOf(first, letters.Length) is [var box, .. var others])
            {
                foreach (var other in others) box.Union(other);
                box.Inflate(Beside, Above);
                // The blank at the end of a full line hangs over the edge.
                box.Right = Math.Min(box.Right, Rect.Width);
                _bubbles.Add((box, ChatPanel.IsWhisper(line) ? Whispered : Said));
            }
            first += letters.Length + 1;
        }
    }
}
