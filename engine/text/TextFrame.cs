namespace VantorGames.Engine.Text;

/// <summary>The room for a text and how it is set there. Lengths are layout units.</summary>
internal readonly record struct TextFrame(float Width, float Height, float Size)
{
    public TextAlign Align { get; init; }
    public bool Wraps { get; init; } = true;
    /// <summary>0 for any number.</summary>
    public int MaxLines { get; init; }
    public bool EndsInDots { get; init; }
    public float LineSpacing { get; init; } = 1;
    public float ParagraphSpacing { get; init; }
    /// <summary>Room behind each letter, as a share of the size.</summary>
    public float LetterSpacing { get; init; }
    /// <summary>How much of the room that justified lines have over goes between letters; the rest goes between words.</summary>
    public float LetterShare { get; init; }
    /// <summary>There is a line for whatever is written next, also in an empty text and after a line feed at its end.</summary>
    public bool HasOpenEnd { get; init; }
}

/// <summary>A piece on its line, or the part of a long word that has room there.</summary>
internal record struct PlacedPiece(int Piece, int First, int End, float X, float Width, float Size)
{
    public readonly int Letters => End - First;
}

/// <summary>One line. Its pieces are those from First up to End; its height is measured from the base line.</summary>
/// <param name="Letter">Its first letter.</param>
internal record struct TextLine(int Letter, int First, int End, float Base, float Ascent, float Descent)
{
    public float X { get; set; }
    /// <summary>Without the spaces at its end.</summary>
    public float Width { get; set; }
    /// <summary>Further room behind each letter.</summary>
    public float LetterRoom { get; set; }
    /// <summary>Where three dots stand for what was left out.</summary>
    public float? Dots { get; set; }
    /// <summary>The paragraph goes on in the next line.</summary>
    public bool IsBroken { get; init; }
}
