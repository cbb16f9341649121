using HarfBuzz = HarfBuzzSharp;

namespace VantorGames.Engine.Text;

/// <summary>The fonts that are installed on this machine. They stand in where the game's own have no letter.</summary>
public static class SystemFonts
{
    // A letter that every font for the language has, and how families for several of these languages call the right one.
    private static readonly Dictionary<string, (int Letter, string Region)> Languages = new()
    {
        ["ja"] = ('あ', "JP"), ["zh"] = ('们', "SC"), ["ko"] = ('한', "KR"), ["el"] = ('ω', ""), ["ru"] = ('я', "")
    };

    private static readonly SKFontManager Manager = SKFontManager.Default;
    // Not every platform can be asked for a letter; where it cannot, the families are gone through, plain ones first.
    private static readonly bool CanMatch = Manager.MatchCharacter('a') != null;
    private static readonly string[] Families = [.. Manager.GetFontFamilies().OrderBy(Rank).ThenBy(name => name, StringComparer.Ordinal)];

    private static readonly Dictionary<string, Font> Opened = [];
    private static readonly Dictionary<(int Letter, int Weight), Font?> Found = [];
    private static readonly HashSet<HarfBuzz.Script> Missing = [];

    /// <summary>The best installed font for the script of a language, if there is one. May be asked from any thread.</summary>
    public static Font? For(string language, int weight = 600)
    {
        lock (Opened) return Languages.TryGetValue(language, out var sample) ? Search(sample.Letter, weight, language, sample.Region) : null;
    }

    internal static Font? Find(int letter, int weight)
    {
        lock (Opened)
        {
            if (Found.TryGetValue((letter, weight), out var font)) return font;
            font = Search(letter, weight, "zh", "SC");
            if (font == null && Missing.Add(HarfBuzz.UnicodeFunctions.Default.GetScript(letter)))
                Log.Warning($"No installed font has letters like U+{letter:X4}; they are shown as boxes.");
            return Found[(letter, weight)] = font;
        }
    }

    private static Font? Search(int letter, int weight, string language, string region)
    {
        var style = new SKFontStyle(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        if (CanMatch) return Manager.MatchCharacter(null, style, [language], letter) is { } match ? Open(match) : null;
        SKTypeface? any = null;
        foreach (string family in Families)
        {
            if (Manager.MatchFamily(family, style) is not { } typeface) continue;
            using var letters = new SKFont(typeface);
            if (!letters.ContainsGlyph(letter)) continue;
            if (family.EndsWith(region, StringComparison.Ordinal)) return Open(typeface);
            any ??= typeface;
        }
        return any == null ? null : Open(any);
    }

    private static Font Open(SKTypeface typeface)
    {
        string name = $"{typeface.FamilyName} {typeface.FontWeight}";
        return Opened.TryGetValue(name, out var font) ? font : Opened[name] = new Font(typeface);
    }

    private static int Rank(string family) => family switch
    {
        _ when family.Contains("Mono") || family.Contains("Serif") || family.Contains("Math") => 3,
        _ when family.Contains("CJK") => 0,
        _ when family.Contains("Sans") => 1,
        _ => 2
    };
}
