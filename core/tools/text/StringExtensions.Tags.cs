using System.Text;

namespace VantorGames.Core.Tools;

public static partial class StringExtensions
{
    /// <summary>Removes all tags, and every ">" that closes none. A tag without an end takes the rest of the text with it.</summary>
    public static string RemoveTags(this string? input)
    {
        if (string.IsNullOrEmpty(input)) return "";
        return input.Contains('<') ? WithoutTags(input, "").Replace(">", "") : input;
    }

    /// <summary>Removes the opening tags of one kind, named in lower case.</summary>
    public static string RemoveTags(this string? input, string tagType) => string.IsNullOrEmpty(input) ? "" : WithoutTags(input, tagType);

    public static string RemoveTabs(this string? input) => input.RemoveTags("tab");

    public static string RemoveColor(this string? input) => input.RemoveTags("color");

    public static string RemoveBreaks(this string text) => text.Replace("<br>", " ").Replace('\n', ' ').Replace('\r', ' ');

    private static string WithoutTags(string input, string tagType)
    {
        var kept = new StringBuilder(input.Length);
        for (int i = 0; i < input.Length; i++)
        {
            if (input[i] != '<' || !input.AsSpan(i + 1).StartsWith(tagType, StringComparison.OrdinalIgnoreCase))
            {
                kept.Append(input[i]);
                continue;
            }
            i = input.IndexOf('>', i);
            if (i < 0) break;
        }
        return kept.ToString();
    }
}
