/*
 * Rewrites a stored text step by step: CorrectRichText picks a part, resolves escapes and breaks,
 * and then has ReplaceTags and ReplaceLinks handle what stands in angle brackets. ReplaceTags asks
 * Meaning for each tag, and a null answer leaves the tag as it is, so tags the renderer already
 * understands pass through. The remaining methods wrap a text in size or bullet tags. The only
 * state that changes is Scale, which is read at the moment a column or indent is written, so texts
 * made earlier keep their old columns.
 */
using System.Text;

namespace VantorGames.Core.Loca;

/// <summary>Turns the markup of the game's texts into the tags of the text renderer.</summary>
public static partial class HZRichTextHelper
{
    /// <summary>
    /// The colours down to InfoColor have no "#", so whoever builds a tag must add it; those from
    /// EpicColor on include it.
    /// </summary>
    public const string ChatSysMessageColor = "77BFCF";
    public const string GreenColor = "2DDC03FF";
    public const string RedColor = "CD1116FF";
    public const string GreyColor = "AAAAAAFF";
    public const string InfoColor = "F0C042FF";
    public const string EpicColor = "#8888FFFF";
    public const string LegendaryColor = "#FF7600FF";
    public const string ItemUpgradeColor = "#DDAAFFFF";
    public const string ToiletHintColor = "#D9A866FF";
    public const string EnchantmentColor = "#E2A6FFFF";
    public const string UltimateColor = "#D50EC1";
    public const string BulletPointTagStart = "•<indent=0.85em>";
    public const string BulletPointTagEnd = "</indent>\n";

    /// <summary>
    /// Not in the tag table, so it survives ReplaceTags and can be found afterwards.
    /// </summary>
    private const string OtherWorld = "<select_other_world>";

    /// <summary>Multiplies the columns of a text; upright screens have twice the room.</summary>
    public static float Scale { get; set; } = 1;

    public static string CorrectRichText(string text, LocaSettings? settings = null)
    {
        settings ??= LocaSettings.None;
        // A negative index keeps the whole text; one beyond the last part gives an empty text
        // instead of an exception.
        if (settings.PartIndex >= 0) text = text.Split(LocaSettings.Separator).ElementAtOrDefault(settings.PartIndex) ?? "";
        // Comes before the tags are read, so that "<\/red>" is recognised as "</red>".
        if (text.Contains('\\')) text = text.Replace("\\/", "/", StringComparison.Ordinal);
        // With IgnoreBreaks the bar disappears without a trace, whereas "<br>" leaves a space.
        if (text.Contains('|')) text = text.Replace("|", settings.IgnoreBreaks ? "" : "\n", StringComparison.Ordinal);
        if (!text.Contains('<')) return text;

        // Runs before the links, so a label may hold markup of its own. The link openings are
        // unknown to the table and come through untouched.
        text = ReplaceTags(text, settings.IgnoreBreaks);
        text = ReplaceLinks(text, "<goto screen ", "</goto");
        text = ReplaceLinks(text, "<link:", "</link>");
        // Drops the marker and all that follows it.
        int end = text.IndexOf(OtherWorld, StringComparison.Ordinal);
        return end < 0 ? text : text[..end];
    }

    public static string ToSize(string text, int sizePercent) => $"<size={sizePercent}%>{text}</size>";

    public static string ToBulletPoint(string text) => BulletPointTagStart + text + BulletPointTagEnd;

    public static string ToAdjustedSize(string text, (int Min, int Max) lengthRange, (int Long, int Short) sizeRange, bool doAdjust) =>
        doAdjust ? ToSize(text, GetAdjustedSize(text.Length, lengthRange, sizeRange)) : text;

    /// <summary>A size in percent that shrinks as the text grows.</summary>
    public static int GetAdjustedSize(int length, (int Min, int Max) lengthRange, (int Long, int Short) sizeRange)
    {
        // Runs from 0 at the shortest length to 1 at the longest and stays within that. Equal ends
        // would divide by zero, so they give 0, which means the Short size for every length.
        float t = lengthRange.Min == lengthRange.Max ? 0 : Math.Clamp((length - lengthRange.Min) / (float)(lengthRange.Max - lengthRange.Min), 0, 1);
        // With lengths (10, 30) and sizes (Long 60, Short 100), 20 characters give t = 0.5 and 60
        // + 40 * 0.5 = 80 percent; up to 10 characters get 100, from 30 on 60.
        return (int)MathF.Round(sizeRange.Long + (sizeRange.Short - sizeRange.Long) * (1 - t));
    }

    private static string ReplaceTags(string text, bool ignoreBreaks)
    {
        var result = new StringBuilder(text.Length + 64);
        int done = 0;
        for (int open = text.IndexOf('<'); open >= 0; open = text.IndexOf('<', open + 1))
        {
            int close = text.IndexOf('>', open);
            if (close < 0) break;
            // Goes on from the next "<", not behind the ">". In "a < b <red>" the first bracket
            // yields " b <red", which is unknown, and the real tag is still found.
            if (Meaning(text.AsSpan(open + 1, close - open - 1), ignoreBreaks) is not { } meaning) continue;
            result.Append(text, done, open - done).Append(meaning);
            done = close + 1;
            // Skips the tag just replaced; its meaning is in the result and is not read again.
            open = close;
        }
        return done == 0 ? text : result.Append(text, done, text.Length - done).ToString();
    }

    /// <summary>
    /// Null means "leave it as written", an empty string means "remove it".
    /// </summary>
    private static string? Meaning(ReadOnlySpan<char> tag, bool ignoreBreaks)
    {
        // Whatever begins with "br" is decided here, so a word with that beginning in the tag
        // table would not be reached.
        if (tag.StartsWith("br")) return Break(tag) is { } lines ? ignoreBreaks ? " " : lines : null;
        if (tag.StartsWith("tab:")) return Column(tag[4..]);
        if (tag is "mtab:-50") return Tag("indent", -100);
        return TagsBySpan.TryGetValue(tag, out string? meaning) ? meaning : null;
    }

    private static string? Break(ReadOnlySpan<char> tag) => tag switch { "br" => "\n", "br:9" => "\n\n", "br:13" => "\n\n\n", _ => null };

    private static string? Column(ReadOnlySpan<char> number)
    {
        // A number that cannot be read, or has no entry in Columns, leaves the tag in the text. At
        // Scale 1 "<tab:100>" becomes "<pos=220>", at 0.5 "<pos=110>".
        if (!int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int tab)) return null;
        return tab switch
        {
            -50 => Tag("indent", -100),
            -133 => Tag("indent", -266),
            _ => Columns.TryGetValue(tab, out int position) ? Tag("pos", position) : null
        };
    }

    /// <summary>
    /// The cast cuts decimals off towards zero: 235 at a Scale of 0.75 is 176.25 and becomes 176.
    /// </summary>
    private static string Tag(string name, int units) => string.Create(CultureInfo.InvariantCulture, $"<{name}={(int)(Scale * units)}>");

    /// <summary>"[opening]target&gt;label[closing]" becomes an underlined link. What is incomplete stays as it is written.</summary>
    private static string ReplaceLinks(string text, string opening, string closing)
    {
        int start;
        while ((start = text.IndexOf(opening, StringComparison.Ordinal)) >= 0)
        {
            int end = text.IndexOf(closing, start, StringComparison.Ordinal), middle = text.IndexOf('>', start);
            // Has to leave the loop, because the search would find this same opening for ever.
            // Links of this kind further on stay as written too.
            if (end < 0 || middle < 0 || middle > end) break;
            int after = text.IndexOf('>', end) + 1;
            if (after == 0) break;
            string target = text[(start + opening.Length)..middle], label = text[(middle + 1)..end];
            // "<goto screen shop>Open</goto>" becomes "<link=\"shop\"><u>Open</u></link>". Equal
            // links are replaced in one go, and the new form no longer contains the opening, so
            // the loop comes to an end.
            text = text.Replace(text[start..after], $"<link=\"{target}\"><u>{label}</u></link>", StringComparison.Ordinal);
        }
        return text;
    }
}
