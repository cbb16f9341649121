/*
 * Turns a finished layout into a flat list of glyphs with their drawing points. One method walks
 * the lines and their pieces; the other moves a pen over the glyphs of a word or of a line's
 * closing dots. Both read what Set left in Lines, Placed and Flow.
 */
namespace VantorGames.Engine.Text;

/// <summary>One letter where it is drawn; the point is on its base line.</summary>
internal readonly record struct InkedGlyph(Glyph Glyph, Vector2 Point, float Size, int Format);

internal sealed partial class TextLayout
{
    /// <summary>All letters with their places, in reading order.</summary>
    public void CollectGlyphs(List<InkedGlyph> into)
    {
        foreach (ref readonly var line in Lines)
        {
            int format = 0;
            foreach (ref readonly var placed in Placed[line.First..line.End])
            {
                ref readonly var piece = ref Flow.Pieces[placed.Piece];
                // Noted before the kind is tested, because the dots take the format of the line's
                // last piece, of whatever kind, or format 0 on an empty line.
                format = piece.Format;
                if (piece.Kind != PieceKind.Word) continue;
                Collect(piece.Glyphs.AsSpan(placed.First, placed.Letters), line, line.X + placed.X, placed.Size, format, into);
            }
            if (line.Dots is { } x) Collect(Flow.Dots.Glyphs, line, line.X + x, line.Ascent / Flow.Font.Ascent, format, into);
        }
    }

    private void Collect(ReadOnlySpan<Glyph> glyphs, in TextLine line, float pen, float size, int index, List<InkedGlyph> into)
    {
        ref readonly var format = ref Flow.Formats[index];
        float y = line.Base - format.Raise.Of(size, size);
        foreach (ref readonly var glyph in glyphs)
        {
            // With a pitch, the letter stands in the middle of its cell: advance 0.4, size 20 and
            // a pitch of 12 give inset 2.
            float step = WidthOf(glyph, format, size), inset = format.Pitch == null ? 0 : (step - glyph.Advance * size) / 2;
            into.Add(new(glyph, new Vector2(pen + inset, y) + glyph.Offset * size, size, index));
            pen += step + line.LetterRoom;
        }
    }
}
