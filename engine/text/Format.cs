namespace VantorGames.Engine.Text;

/// <summary>What the tags around a letter say about it.</summary>
internal readonly record struct Format
{
    public Format() { }

    public SKColorF? Color { get; init; }
    public Length Size { get; init; } = Length.Whole;
    public bool IsBold { get; init; }
    public bool IsSlanted { get; init; }
    public bool IsUnderlined { get; init; }
    public bool IsUpper { get; init; }
    /// <summary>No line ends within.</summary>
    public bool IsUnbroken { get; init; }
    /// <summary>Above the base line.</summary>
    public Length Raise { get; init; }
    /// <summary>One width for every letter.</summary>
    public Length? Pitch { get; init; }
    /// <summary>Where lines begin.</summary>
    public Length Indent { get; init; }
    public Length? LineHeight { get; init; }
    public TextAlign? Align { get; init; }
    /// <summary>Index of the link that it belongs to.</summary>
    public int? Link { get; init; }
}
