using HarfBuzz = HarfBuzzSharp;

namespace VantorGames.Engine.Text;

/// <summary>The fonts that are installed on this machine. They stand in where the game's own have no letter.</summary>
internal static class SystemFonts
{
    // A letter that every font for the language has, and how families for several of these languages call the right one.
    private static readonly Dictionary<string, (int Letter, string Region)> Languages = new()
    {
        ["ja"] = ('あ', "JP"), ["zh"] = ('们', "SC"), ["ko"] = ('한', "KR")
    };

    private static readonly SKFontManager Manager = SKFontManager.Default;
    // Not every platform can be asked for a letter; where it cannot, the families are gone through, plain ones first.
    private static readonly bool CanMatch = Manager.MatchCharacter('a') != null;
    private static readonly string[] Families = [.. Manager.GetFontFamilies().OrderBy(Rank).ThenBy(name => name, StringComparer.Ordinal)];

    private static readonly Dictionary<string, Font> Opened = [];
    private static readonly Dictionary<(int Letter, int Weight), Font?> Found = [];
    private static readonly HashSet<HarfBuzz.Script> Missing = [];

    public static Font? For(string language, int weight)
    {
        lock (Opened) return Languages.TryGetValue(language, out var sample) ? Search(sample.Letter, weight, language, sample.Region) : null;
    }

    public static Font? Find(int letter, int weight)
    {
        lock (Opened)
        {
            if (Found.TryGetValue((letter, weight), out var font)) return font;
            font = Search(letter, weight, "zh", "SC");
            if (font == null && Missing.Add(ScriptOf(letter)))
                Log.Warning($"No installed font has letters like {char.ConvertFromUtf32(letter)} (U+{letter:X4}); they are shown as boxes.");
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

    /// <summary>The scripts of East Asia count as one, since they are mixed in texts and come in the same fonts.</summary>
    private static HarfBuzz.Script ScriptOf(int letter) =>
        letter is (>= 0x2E80 and < 0xD800) or (>= 0xF900 and <= 0xFFFF) ? HarfBuzz.Script.Han : HarfBuzz.UnicodeFunctions.Default.GetScript(letter);

    private static int Rank(string family) => family switch
    {
        _ when family.Contains("Mono") || family.Contains("Serif") || family.Contains("Math") => 3,
        _ when family.Contains("CJK") => 0,
        _ when family.Contains("Sans") => 1,
        _ => 2
    };
}
