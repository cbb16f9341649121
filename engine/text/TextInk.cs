/*
 * Turns a layout once into strokes and pictures, which Draw then paints with whatever colour, tint
 * and link brightness it is given, so a change of these needs no new ink. Letters of a plain style
 * become text blobs in AddLetters; other styles leave them to CutLetters. AddSigns adds underlines
 * and pictures. Positions are those of the layout, so the caller moves the canvas first. The paint
 * and the working lists are static and shared by all inks, so neither building nor drawing may
 * overlap with another. Whoever makes an ink must dispose of it.
 */
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Text;

/// <summary>A text that has been set, ready to be drawn as often as needed: its letters by colour, the lines below them, its pictures.</summary>
internal sealed class TextInk : IDisposable
{
    /// <summary>Letters, or a bar, or with a line the box of a missing letter.</summary>
    private readonly record struct Stroke(SKTextBlob? Letters, SKColorF? Color, int? Link, SKRect Bar = default, float Line = 0);

    // Shares of the size.
    private const float BarTop = 0.1f, BarHeight = 0.06f, PictureMiddle = 0.36f;

    /// <summary>
    /// Gets its colour anew for each stroke; between strokes its style is Fill.
    /// </summary>
    private static readonly SKPaint Paint = new() { IsAntialias = true };
    /// <summary>
    /// Holds the glyphs of the text being built, and only until the next one is.
    /// </summary>
    private static readonly List<InkedGlyph> Glyphs = [];
    private static readonly List<ushort> Ids = [];
    private static readonly List<SKPoint> Points = [];

    private readonly List<Stroke> _strokes = [];
    private readonly List<(Sprite Picture, SKRect Area)> _pictures = [];
    /// <summary>
    /// Null for a plain style, whose letters are among the strokes.
    /// </summary>
    private readonly CutLetters? _cut;

    public TextInk(TextLayout layout, TextStyle style)
    {
        Glyphs.Clear();
        layout.CollectGlyphs(Glyphs);
        // CutLetters gets a copy of the list, because the next ink clears it.
        if (style.IsPlain) AddLetters(layout.Flow);
        else _cut = new CutLetters([.. Glyphs], layout.Flow, style);
        // Comes after the letters, so underlines are painted over them.
        foreach (ref readonly var line in layout.Lines)
            foreach (ref readonly var placed in layout.Placed[line.First..line.End]) AddSigns(layout.Flow, line, placed);
    }

    /// <param name="color">For the letters without a colour of their own.</param>
    /// <param name="tint">Over everything.</param>
    /// <param name="lights">How bright each link is.</param>
    public void Draw(in Painter painter, SKColorF color, SKColorF tint, ReadOnlySpan<float> lights)
    {
        _cut?.Draw(painter, color, tint);
        foreach (ref readonly var stroke in CollectionsMarshal.AsSpan(_strokes))
        {
            // Strokes keep only the index of their link, so lights needs an entry for each link of
            // the text.
            float light = stroke.Link is { } link ? lights[link] : 1;
            Paint.ColorF = (stroke.Color ?? color).Times(tint).Times(new(light, light, light));
            if (stroke.Letters != null) painter.Canvas.DrawText(stroke.Letters, 0, 0, Paint);
            else DrawBar(painter.Canvas, stroke);
        }
        // Pictures take the tint but neither the text colour nor the brightness of a link.
        foreach (var (picture, area) in _pictures) painter.Draw(picture, area, tint);
    }

    public void Dispose()
    {
        // Bars have no blob. The pictures are not disposed of, as they are only referred to here.
        foreach (var stroke in _strokes) stroke.Letters?.Dispose();
        _cut?.Dispose();
    }

    private static void DrawBar(SKCanvas canvas, in Stroke stroke)
    {
        (Paint.Style, Paint.StrokeWidth) = (stroke.Line > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill, stroke.Line);
        // With a line width the box is only outlined, without one it is filled.
        canvas.DrawRect(stroke.Bar, Paint);
        // The paint is shared, and letters drawn next would otherwise come out as outlines.
        Paint.Style = SKPaintStyle.Fill;
    }

    private void AddLetters(TextFlow flow)
    {
        foreach (var (glyph, point, size, index) in Glyphs)
        {
            if (!glyph.IsMissing) continue;
            // The box is measured from the glyph's own origin and then moved to where the glyph
            // stands.
            var box = glyph.Box(size);
            box.Offset(point.X, point.Y);
            _strokes.Add(new(null, flow.Formats[index].Color, flow.Formats[index].Link, box, BarHeight * size));
        }
        using var builder = new SKTextBlobBuilder();
        // A run has one font, size and format; a blob gathers runs until the colour or link
        // changes. In "a<b>b</b><color=red>c" the first two letters are two runs in one blob, and
        // c gets a blob of its own. The loop goes one step past the last glyph to close what is
        // still open.
        for (int start = 0, i = 1; i <= Glyphs.Count; i++)
        {
            var (last, next) = (Glyphs[i - 1], i < Glyphs.Count ? Glyphs[i] : default);
            if (next.Format == last.Format && next.Size == last.Size && next.Glyph.Font == last.Glyph.Font) continue;
            ref readonly var format = ref flow.Formats[last.Format];
            AddRun(builder, start, i, format.IsSlanted);
            start = i;
            // On the last step next is empty and its format is 0, which exists because a flow
            // begins with one.
            ref readonly var other = ref flow.Formats[next.Format];
            // Build hands over the gathered runs and leaves the builder empty for the next colour.
            if (i == Glyphs.Count || other.Color != format.Color || other.Link != format.Link)
                _strokes.Add(new(builder.Build(), format.Color, format.Link));
        }
    }

    private static void AddRun(SKTextBlobBuilder builder, int start, int end, bool slants)
    {
        Ids.Clear();
        Points.Clear();
        for (int i = start; i < end; i++)
        {
            Ids.Add(Glyphs[i].Glyph.Id);
            Points.Add(new(Glyphs[i].Point.X, Glyphs[i].Point.Y));
        }
        // The first glyph can speak for the whole run, since font and size are the same
        // throughout.
        var pen = Glyphs[start].Glyph.Font.Pen(Glyphs[start].Size, slants);
        builder.AddPositionedRun(CollectionsMarshal.AsSpan(Ids), pen, CollectionsMarshal.AsSpan(Points));
    }

    private void AddSigns(TextFlow flow, in TextLine line, in PlacedPiece placed)
    {
        ref readonly var piece = ref flow.Pieces[placed.Piece];
        ref readonly var format = ref flow.Formats[piece.Format];
        // Y grows downwards, so a raised piece has its height taken off the base line.
        float x = line.X + placed.X, y = line.Base - format.Raise.Of(placed.Size, placed.Size);
        // At size 50 the bar starts 5 below the base line and is 3 high.
        var bar = SKRect.Create(x, y + BarTop * placed.Size, placed.Width, BarHeight * placed.Size);
        if (format.IsUnderlined) _strokes.Add(new(null, format.Color, format.Link, bar));
        // A picture that was not found is null and leaves its place empty.
        if (piece.Picture is not { } picture) return;
        float height = TextLayout.PictureHeight * placed.Size;
        // The height follows from the size and the width from the picture's proportions: one of 64
        // by 32 is twice as wide as high. At size 50 its middle lies 18 above the base line.
        _pictures.Add((picture, SKRect.Create(x, y - PictureMiddle * placed.Size - height / 2, height * picture.Size.X / picture.Size.Y, height)));
    }
}
