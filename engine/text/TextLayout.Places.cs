namespace VantorGames.Engine.Text;

internal sealed partial class TextLayout
{
    /// <summary>The line that a letter stands on. A line feed belongs to the line that it ends.</summary>
    public int LineOf(int letter)
    {
        int line = _lines.Count - 1;
        while (line > 0 && _lines[line].Letter > letter) line--;
        return line;
    }

    /// <summary>The left edge of a letter, or the right end of its line when the letter is not drawn there.</summary>
    public float LeftOf(int letter, int lineIndex)
    {
        ref readonly var line = ref Lines[lineIndex];
        float end = line.X;
        foreach (ref readonly var placed in Placed[line.First..line.End])
        {
            ref readonly var piece = ref Flow.Pieces[placed.Piece];
            end = line.X + placed.X;
            for (int i = placed.First; i < placed.End; i++)
            {
                if (piece.LetterAt(i) >= letter) return end;
                end += StepOf(piece, line, placed, i);
            }
            end = line.X + placed.X + placed.Width;
        }
        return end;
    }

    /// <summary>The letter whose left edge is nearest to a point.</summary>
    public int NearestLetter(Vector2 point)
    {
        int index = 0;
        while (index < _lines.Count - 1 && point.Y >= _lines[index].Base + _lines[index].Descent) index++;
        ref readonly var line = ref Lines[index];
        foreach (ref readonly var placed in Placed[line.First..line.End])
        {
            ref readonly var piece = ref Flow.Pieces[placed.Piece];
            float x = line.X + placed.X;
            for (int i = placed.First; i < placed.End; i++)
            {
                float step = StepOf(piece, line, placed, i);
                if (point.X < x + step / 2) return piece.LetterAt(i);
                x += step;
            }
        }
        return index < _lines.Count - 1 ? _lines[index + 1].Letter - 1 : Flow.Letters.Length;
    }

    public int? LinkAt(Vector2 point)
    {
        foreach (ref readonly var line in Lines)
        {
            if (point.Y < line.Base - line.Ascent || point.Y >= line.Base + line.Descent) continue;
            float x = point.X - line.X;
            foreach (ref readonly var placed in Placed[line.First..line.End])
                if (x >= placed.X && x < placed.X + placed.Width) return Flow.Formats[Flow.Pieces[placed.Piece].Format].Link;
        }
        return null;
    }

    /// <summary>Where the letters from one place up to another stand, one box for each line.</summary>
    public List<SKRect> BoxesOf(int first, int end)
    {
        List<SKRect> boxes = [];
        for (int i = Math.Max(0, LineOf(first)); i < _lines.Count && _lines[i].Letter < end; i++)
        {
            var line = _lines[i];
            float left = LeftOf(first, i), right = LeftOf(end, i);
            if (right > left) boxes.Add(new SKRect(left, line.Base - line.Ascent, right, line.Base + line.Descent));
        }
        return boxes;
    }

    private float StepOf(in Piece piece, in TextLine line, in PlacedPiece placed, int letter) =>
        piece.Kind == PieceKind.Word ? WidthOf(piece, letter, placed.X, placed.Size) + line.LetterRoom : placed.Width;
}
