namespace VantorGames.Engine.Text;

/// <summary>How the letters of a text look. All lengths are shares of its size.</summary>
public sealed record TextStyle(Font Font)
{
    /// <summary>Running text.</summary>
    public static readonly TextStyle Plain = new(Fonts.Text);
    /// <summary>Headings in plain ink.</summary>
    public static readonly TextStyle Heading = new(Fonts.Title);
    /// <summary>Names of things and words on buttons: cut by hand, with an ink edge, a small shadow and a light upper half.</summary>
    public static readonly TextStyle Caption = new(Fonts.Title)
    {
        Edge = 0.13f, Shadow = new(0.025f, 0.055f), IsShaded = true, Tremble = 1, Spacing = 0.035f
    };

    /// <summary>Width of the line around each letter.</summary>
    public float Edge { get; init; }
    public SKColor EdgeColor { get; init; } = new(0x2B, 0x1A, 0x16);
    /// <summary>How far the edge is repeated to the right and below.</summary>
    public Vector2 Shadow { get; init; }
    /// <summary>Each letter runs from light at its top to dark at its foot.</summary>
    public bool IsShaded { get; init; }
    /// <summary>How far the letters lean and step out of line.</summary>
    public float Tremble { get; init; }
    /// <summary>Width of a pen that writes in loops, in place of letters. Nobody can read it.</summary>
    public float Scrawl { get; init; }
    /// <summary>Room between letters.</summary>
    public float Spacing { get; init; }

    internal bool IsPlain => Edge == 0 && !IsShaded && Tremble == 0 && Scrawl == 0;
}
