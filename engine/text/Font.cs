namespace VantorGames.Engine.Text;

#pragma warning disable CA1001 // Texts hold on to their font, so it goes when the last of them has gone.
/// <summary>One face, and the fonts that stand in for the letters it lacks.</summary>
public sealed class Font(SKTypeface typeface)
{
    private readonly List<Font> _fallbacks = [];
    private readonly SKFont _letters = new(typeface);

    public string Name => typeface.FamilyName;
    /// <summary>The face for text marked as bold; without one it is drawn as it is.</summary>
    public Font? Bold { get; init; }
    public IReadOnlyList<Font> Fallbacks => _fallbacks;

    internal SKTypeface Typeface => typeface;

    /// <summary>Whether the face itself has a letter, whatever its fallbacks have.</summary>
    public bool Has(int letter) => _letters.ContainsGlyph(letter);

    /// <summary>Adds a font behind those that are there; once is enough.</summary>
    public void AddFallback(Font font)
    {
        if (!_fallbacks.Contains(font)) _fallbacks.Add(font);
    }

    public void ClearFallbacks() => _fallbacks.Clear();
}
