namespace VantorGames.Engine.Widgets;

/// <summary>Shows in a text input what is chosen, what the input method still works on, and the caret.</summary>
internal sealed class InputMarks : Graphic
{
    private const float LineHeight = 2;

    private List<SKRect> _chosen = [], _composed = [];
    private SKRect _caret, _area;

    public SKColorF CaretColor { get; set => Change(ref field, value); } = SKColors.White;
    public bool ShowsCaret { get; set => Change(ref field, value); }

    public override SKRect DrawnArea => _area;

    public void Show(List<SKRect> chosen, List<SKRect> composed, SKRect caret)
    {
        (_chosen, _composed, _caret, _area) = (chosen, composed, caret, caret);
        foreach (var box in chosen) _area.Union(box);
        foreach (var box in composed) _area.Union(box);
        Redraw();
    }

    public override void Draw(in Painter painter)
    {
        // Rows overlap a little, or the ground would shine through between them.
        var ground = painter.Brush.ForColor(DrawnColor(painter), SKBlendMode.SrcOver);
        foreach (var box in _chosen) painter.Canvas.DrawRect(box.Left, box.Top, box.Width, box.Height + 1, ground);
        var ink = painter.Brush.ForColor(CaretColor.WithAlpha(CaretColor.Alpha * painter.Alpha), SKBlendMode.SrcOver);
        foreach (var box in _composed) painter.Canvas.DrawRect(box.Left, box.Bottom - LineHeight, box.Width, LineHeight, ink);
        if (ShowsCaret) painter.Canvas.DrawRect(_caret, ink);
    }
}
