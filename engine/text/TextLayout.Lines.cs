/*
 * Finishes the lines that Set has filled: Cut drops those without room and shortens those too
 * wide, then Align moves a line sideways or has Justify stretch it. Cut must come first, since
 * Align reads the Width and Dots that it leaves. Pieces taken off a line stay in _placed; only the
 * line's End moves back.
 */
namespace VantorGames.Engine.Text;

internal sealed partial class TextLayout
{
    /// <summary>Leaves out the lines for which there is no room, and lets those that are too long end in dots.</summary>
    private void Cut()
    {
        // Zero or less means no limit on lines. The height counts only with EndsInDots, and the
        // first line stays however low the frame is.
        int shown = _frame.MaxLines > 0 ? Math.Min(_frame.MaxLines, _lines.Count) : _lines.Count;
        while (_frame.EndsInDots && shown > 1 && _lines[shown - 1].Base + _lines[shown - 1].Descent > _frame.Height + Tolerance) shown--;
        IsCut = shown < _lines.Count;
        _lines.RemoveRange(shown, _lines.Count - shown);
        foreach (ref var line in Lines)
        {
            line.Width = InkWidth(line);
            if (_frame.EndsInDots && line.Width > _frame.Width + Tolerance) EndInDots(ref line);
        }
        if (_frame.EndsInDots && IsCut) EndInDots(ref Lines[^1]);
    }

    /// <summary>
    /// Takes letters, then whole pieces, off the end until the dots fit behind a word or picture;
    /// spaces at the end go too. Frame 100 and dots 12 leave room 88: a word at 60 with four
    /// letters of 10 loses two, the dots stand at 80 and Width becomes 92.
    /// </summary>
    private void EndInDots(ref TextLine line)
    {
        if (line.Dots != null) return;
        float size = line.Ascent / Flow.Font.Ascent, room = _frame.Width - Flow.Dots.Advance * size;
        IsCut = true;
        while (line.End > line.First)
        {
            ref var last = ref Placed[line.End - 1];
            ref readonly var piece = ref Flow.Pieces[last.Piece];
            if (piece.Kind == PieceKind.Word && last.X < room)
                while (last.End > last.First && last.X + last.Width > room) last.Width -= WidthOf(piece, --last.End, last.X, last.Size);
            if (last.X + last.Width <= room && last.End > last.First && piece.Kind is PieceKind.Word or PieceKind.Picture) break;
            line.End--;
        }
        line.Dots = InkWidth(line);
        line.Width = line.Dots.Value + Flow.Dots.Advance * size;
    }

    private float InkWidth(in TextLine line)
    {
        for (int i = line.End - 1; i >= line.First; i--)
            if (KindOf(i) != PieceKind.Space || _frame.HasOpenEnd) return _placed[i].X + _placed[i].Width;
        return 0;
    }

    private void Align(ref TextLine line)
    {
        if (!float.IsFinite(_frame.Width)) return;
        float room = _frame.Width - line.Width;
        // What is written is read from its start, also when it is too long.
        if (_frame.HasOpenEnd) room = Math.Max(0, room);
        // The first piece decides for the whole line; an empty line follows the frame.
        var own = line.First == line.End ? null : Flow.Formats[Flow.Pieces[_placed[line.First].Piece].Format].Align;
        switch (own ?? _frame.Align)
        {
            case TextAlign.Center: line.X = room / 2; break;
            case TextAlign.Right: line.X = room; break;
            case TextAlign.Justified when line.IsBroken && line.Dots == null && room > 0: Justify(ref line, room); break;
        }
    }

    /// <summary>Spreads the pieces of a line over its whole width.</summary>
    private void Justify(ref TextLine line, float room)
    {
        // Starts at -1 because n letters have only n - 1 gaps between them.
        int letters = -1, spaces = 0, end = line.End;
        while (end > line.First && KindOf(end - 1) == PieceKind.Space) end--;
        for (int i = line.First; i < end; i++)
        {
            // Stretching would push what follows off its column or tab stop, so such a line stays
            // as it was set.
            if (KindOf(i) is PieceKind.Column or PieceKind.ColumnEnd or PieceKind.Tab) return;
            if (KindOf(i) == PieceKind.Space) spaces++;
            letters += _placed[i].Letters;
        }
        // With room 30, share 0.2, 11 letters and 2 spaces, each of the 10 gaps gets 0.6 and each
        // space 12 more. Without spaces, the letters take it all.
        float share = spaces == 0 ? 1 : _frame.LetterShare, wordRoom = spaces == 0 ? 0 : room * (1 - share) / spaces, shift = 0;
        line.LetterRoom = letters == 0 ? 0 : room * share / letters;
        // One long word in a wide line would fall apart.
        if (line.LetterRoom > _frame.Size * WidestLetterRoom) line.LetterRoom = 0;
        foreach (ref var placed in Placed[line.First..end])
        {
            float growth = line.LetterRoom * placed.Letters + (Flow.Pieces[placed.Piece].Kind == PieceKind.Space ? wordRoom : 0);
            placed.X += shift;
            placed.Width += growth;
            shift += growth;
        }
        line.Width = InkWidth(line);
    }

    private PieceKind KindOf(int placed) => Flow.Pieces[_placed[placed].Piece].Kind;
}
