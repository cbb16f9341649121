using System.Globalization;

namespace VantorGames.Engine.Text;

/// <summary>Where a line may end. Chinese and Japanese have no spaces and break between almost any two letters.</summary>
internal static class LineBreaks
{
    // Marks that no line may begin with, and marks that no line may end with.
    private const string NeverFirst = "、。，．・：；？！ー々〻ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ）］｝〉》」』】〕〗〙〟’”…‥％‰℃°)]}!?,.:;%»›";
    private const string NeverLast = "（［｛〈《「『【〔〖〘〝‘“([{«‹$£¥￥";

    // Spaces and hyphens that hold their neighbours together.
    private const string Glue = "\u00A0\u2007\u202F\u2011\u2060\uFEFF\u200D";

    public static bool IsSpace(char letter) => letter is ' ' or '\u3000' or '\u200B' or (>= '\u2000' and <= '\u200A' and not '\u2007');

    /// <summary>Whether a line may end before the letter at a place.</summary>
    public static bool Before(ReadOnlySpan<char> letters, int at)
    {
        if (at == 0) return false;
        char before = letters[at - 1], after = letters[at];
        if (IsSpace(after) || Glue.Contains(after)) return false;
        if (IsSpace(before) || before == '\t') return true;
        if (Glue.Contains(before) || char.IsLowSurrogate(after)) return false;
        // One letter alone, as in "e-mail", stays with the rest.
        if (before is '-' or '\u2010' or '–')
            return at > 2 && char.IsLetterOrDigit(letters[at - 2]) && char.IsLetterOrDigit(letters[at - 3]) && char.IsLetter(after);
        if (!StandsAlone(before) && !StandsAlone(after)) return false;
        return !NeverFirst.Contains(after) && !NeverLast.Contains(before)
            && char.GetUnicodeCategory(after) is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format);
    }

    /// <summary>Ideographs, kana, full-width forms, and pairs, which are rare ideographs or pictures. Korean words stay whole, like ours.</summary>
    private static bool StandsAlone(char letter) => letter
        is (>= '\u2E80' and < '\u3130') or (>= '\u3190' and < '\uA4D0') or (>= '\uF900' and < '\uFB00') or (>= '\uFE30' and < '\uFE50')
        or (>= '\uFF00' and < '\uFFA0') || char.IsSurrogate(letter);
}
