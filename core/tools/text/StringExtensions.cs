/*
 * Small string helpers that test, cut, count and rewrite, sharing no state. Searches compare
 * ordinally, so neither case folding nor culture plays a part; the capital letter alone follows
 * the current culture. The cutting methods hand back the whole input when their marker is missing.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace VantorGames.Core.Tools;

public static partial class StringExtensions
{
    public const char NonbreakingSpace = '\u00A0';
    public const char NonbreakingHyphen = '\u2011';

    /// <summary>
    /// Null on either side gives false; an empty value matches any input that is not null.
    /// </summary>
    public static bool HasPrefix([NotNullWhen(true)] this string? input, string? value) =>
        input != null && value != null && input.StartsWith(value, StringComparison.Ordinal);

    public static bool HasSuffix([NotNullWhen(true)] this string? input, string? value) =>
        input != null && value != null && input.EndsWith(value, StringComparison.Ordinal);

    /// <summary>The text before the first <paramref name="cutAt"/>, or all of it.</summary>
    public static string CutOffAt(this string input, string cutAt)
    {
        int at = input.IndexOf(cutAt, StringComparison.Ordinal);
        return at < 0 ? input : input[..at];
    }

    public static string CutOffAtSpecialChar(this string input)
    {
        // Whichever of the four comes first ends the text: "a<b>c" gives "a".
        int at = input.AsSpan().IndexOfAny("\t\r\n<");
        return at < 0 ? input : input[..at];
    }

    /// <summary>The text after the first <paramref name="substring"/>, or all of it.</summary>
    public static string GetAfter(this string input, string substring)
    {
        int at = input.IndexOf(substring, StringComparison.Ordinal);
        return at < 0 ? input : input[(at + substring.Length)..];
    }

    /// <summary>The shortest text between the two on one line.</summary>
    public static string? GetStringBetween(this string input, string start, string end)
    {
        // Escaping makes both markers literal. Nothing between them gives an empty text, not null.
        var match = Regex.Match(input, $"{Regex.Escape(start)}(.*?){Regex.Escape(end)}");
        return match.Success ? match.Groups[1].Value : null;
    }

    /// <summary>
    /// The pattern needs two characters, so a lone quote stays. One pair goes at most.
    /// </summary>
    public static string RemoveQuotes(this string str) => str is ['"', .. var inner, '"'] ? inner : str;

    /// <summary>Counts occurrences that do not overlap and start at <paramref name="inclusiveEnd"/> at the latest.</summary>
    public static int CountOccurrences(this string text, string pattern, int inclusiveEnd = -1)
    {
        // With an end of 2 and the pattern "ab", 4 characters are searched, so a match starting at
        // 2 still fits.
        int length = inclusiveEnd < 0 ? text.Length : Math.Min(text.Length, inclusiveEnd + pattern.Length);
        return text.AsSpan(0, length).Count(pattern);
    }

    public static string ReplaceFirst(this string text, string find, string replace)
    {
        int at = text.IndexOf(find, StringComparison.Ordinal);
        return at < 0 ? text : string.Concat(text.AsSpan(0, at), replace, text.AsSpan(at + find.Length));
    }

    /// <summary>
    /// The input needs at least one character; an empty one throws.
    /// </summary>
    public static string FirstCharToUpper(this string input) => char.ToUpper(input[0], CultureInfo.CurrentCulture) + input[1..];

    /// <summary>
    /// The characters themselves change, so a later search for a plain space or hyphen misses them.
    /// </summary>
    public static string DontBreak(this string text) => text.Replace(' ', NonbreakingSpace).Replace('-', NonbreakingHyphen);

    public static string NoBreak(this string text) => $"<nobr>{text}</nobr>";
}
