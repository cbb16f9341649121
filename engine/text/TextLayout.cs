using System.Runtime.InteropServices;

namespace VantorGames.Engine.Text;

/// <summary>A text set into a frame: its lines, and where each piece stands on them.</summary>
internal sealed partial class TextLayout
{
    /// <summary>Height of a picture among letters, and the room behind it, as shares of the size.</summary>
    public const float PictureHeight = 1.28f, PictureGap = 0.12f;

    // Shares of the size.
    private const float TabWidth = 4, ColumnGap = 0.25f, NarrowLetter = 0.3f, WidestLetterRoom = 0.3f, Overhang = 0.25f;
    private const float Tolerance = 0.01f, LargestSize = 1000;

    private readonly List<TextLine> _lines = [];
    private readonly List<PlacedPiece> _placed = [];
    private TextFrame _frame;

    public TextFlow Flow { get; private set; } = new();
    public Span<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);
    public Span<PlacedPiece> Placed => CollectionsMarshal.AsSpan(_placed);
    public float FontSize => _frame.Size;
    public Vector2 Size { get; private set; }
    /// <summary>All lines.</summary>
    public SKRect Box { get; private set; }
    /// <summary>Where there may be ink: the lines with their edges and raised letters.</summary>
    public SKRect Area { get; private set; }
    /// <summary>Something was left out.</summary>
    public bool IsCut { get; private set; }
    /// <summary>A word is longer than a line and had to be taken apart.</summary>
    public bool BreaksWords { get; private set; }

    public void Set(TextFlow flow, in TextFrame frame)
    {
        (Flow, _frame, IsCut, BreaksWords, Size, Box) = (flow, frame, false, false, default, default);
        _lines.Clear();
        _placed.Clear();
        for (int piece = 0, letter = 0; piece < flow.Pieces.Length;) FillLine(ref piece, ref letter);
        if (frame.HasOpenEnd && (flow.Pieces.IsEmpty || flow.Pieces[^1].Kind == PieceKind.LineFeed))
            EndLine(flow.Letters.Length, _placed.Count, false, flow.Formats[^1], frame.Size);
        Cut();
        foreach (ref var line in Lines)
        {
            Align(ref line);
            Size = new(Math.Max(Size.X, line.Width), line.Base + line.Descent);
            var box = new SKRect(line.X, line.Base - line.Ascent, line.X + line.Width, line.Base + line.Descent);
            Box = Box.IsEmpty ? box : SKRect.Union(Box, box);
        }
        float reach = Overhang * frame.Size;
        foreach (ref readonly var format in flow.Formats) reach = Math.Max(reach, Math.Abs(format.Raise.Of(frame.Size, frame.Size)));
        Area = SKRect.Inflate(Box, reach, reach);
    }

    /// <summary>Sets one line, from a piece or from a letter of a long word, and finds where the next one begins.</summary>
    private void FillLine(ref int next, ref int letter)
    {
        var pieces = Flow.Pieces;
        var format = Flow.Formats[pieces[next].Format];
        int first = _placed.Count, firstLetter = pieces[next].LetterAt(letter);
        float pen = Math.Max(0, format.Indent.Of(_frame.Size, WholeWidth));
        (int Piece, int Placed)? lastBreak = null;
        bool isBroken = false;
        while (!isBroken && next < pieces.Length && pieces[next].Kind != PieceKind.LineFeed)
        {
            ref readonly var piece = ref pieces[next];
            if (piece.MayBreak && letter == 0 && _placed.Count > first) lastBreak = (next, _placed.Count);
            float size = SizeOf(piece);
            int end = Fit(piece, letter, pen, size, out float width);
            if (piece.Kind == PieceKind.ColumnEnd) width = Math.Max(width - CellWidth(next + 1), ColumnGap * size);
            isBroken = end < piece.Count;
            if (isBroken && lastBreak is { } place)
            {
                _placed.RemoveRange(place.Placed, _placed.Count - place.Placed);
                (next, letter) = (place.Piece, 0);
                break;
            }
            BreaksWords |= isBroken;
            // Each line takes one letter at least, however narrow the frame.
            if (end == letter && _placed.Count == first) width = WidthOf(piece, end++, pen, size);
            if (end > letter) _placed.Add(new(next, letter, end, pen, width, size));
            pen += width;
            (next, letter) = end < piece.Count ? (next, end) : (next + 1, 0);
        }
        bool isFed = !isBroken && next < pieces.Length;
        EndLine(firstLetter, first, isBroken, format, isFed ? SizeOf(pieces[next]) : _frame.Size);
        if (isFed) next++;
    }

    /// <summary>The words and pictures that follow each other from this piece on.</summary>
    private float CellWidth(int first)
    {
        float width = 0;
        foreach (ref readonly var piece in Flow.Pieces[first..])
        {
            if (piece.Kind is not (PieceKind.Word or PieceKind.Picture)) break;
            width += WidthOf(piece, 0, SizeOf(piece));
        }
        return width;
    }

    /// <summary>How far a piece fits on the line, letter by letter, and how wide that part is.</summary>
    private int Fit(in Piece piece, int letter, float pen, float size, out float width)
    {
        bool canOverflow = !_frame.Wraps || piece.Kind is not (PieceKind.Word or PieceKind.Picture);
        float room = canOverflow ? float.MaxValue : _frame.Width + Tolerance - pen;
        if (letter == 0 && (width = WidthOf(piece, pen, size)) <= room) return piece.Count;
        for (width = 0; letter < piece.Count; letter++)
        {
            float next = WidthOf(piece, letter, pen, size);
            if (width + next > room) break;
            width += next;
        }
        return letter;
    }

    private void EndLine(int letter, int first, bool isBroken, in Format format, float size)
    {
        if (_placed.Count > first) size = 0;
        for (int i = first; i < _placed.Count; i++) size = Math.Max(size, _placed[i].Size);
        float ascent = Flow.Font.Ascent * size, descent = Flow.Font.Descent * size, top = 0;
        if (_lines.Count > 0)
        {
            var above = _lines[^1];
            float height = format.LineHeight?.Of(size, ascent + descent) ?? (ascent + descent) * _frame.LineSpacing;
            top = above.Base + above.Descent + height - ascent - descent + (above.IsBroken ? 0 : _frame.ParagraphSpacing * _frame.Size);
        }
        _lines.Add(new(letter, first, _placed.Count, top + ascent, ascent, descent) { IsBroken = isBroken });
    }

    // Shares of an endless line are nothing.
    private float WholeWidth => float.IsFinite(_frame.Width) ? _frame.Width : 0;

    private float SizeOf(in Piece piece) => Math.Clamp(Flow.Formats[piece.Format].Size.Of(_frame.Size, _frame.Size), 1, LargestSize);

    private float WidthOf(in Piece piece, float pen, float size) => piece.Kind switch
    {
        PieceKind.Word or PieceKind.Space => WidthOf(piece, size),
        PieceKind.Picture => (PictureHeight * (piece.Picture is { } picture ? picture.Size.X / picture.Size.Y : 1) + PictureGap) * size,
        PieceKind.Gap => piece.Amount.Of(size, size),
        PieceKind.Tab => (MathF.Floor(pen / (TabWidth * size)) + 1) * TabWidth * size - pen,
        _ => ToColumn(piece.Amount.Of(size, WholeWidth), pen, size)
    };

    private float WidthOf(in Piece word, float size)
    {
        ref readonly var format = ref Flow.Formats[word.Format];
        if (format.Pitch == null) return (word.Advance + _frame.LetterSpacing * word.Glyphs.Length) * size;
        float width = 0;
        foreach (ref readonly var glyph in word.Glyphs.AsSpan()) width += WidthOf(glyph, format, size);
        return width;
    }

    private float WidthOf(in Piece piece, int letter, float pen, float size) =>
        piece.Glyphs.Length > 0 ? WidthOf(piece.Glyphs[letter], Flow.Formats[piece.Format], size) : WidthOf(piece, pen, size);

    /// <summary>Where letters are to be equally wide, points and colons stay narrow, or clocks would fall apart.</summary>
    private float WidthOf(in Glyph glyph, in Format format, float size) => format.Pitch is { } pitch && glyph.Advance > NarrowLetter
        ? pitch.Of(size, size)
        : (glyph.Advance + _frame.LetterSpacing) * size;

    /// <summary>A column that the text before it has already passed keeps at least a small distance.</summary>
    private static float ToColumn(float column, float pen, float size) => column >= pen ? column - pen : column > 0 ? ColumnGap * size : 0;
}
