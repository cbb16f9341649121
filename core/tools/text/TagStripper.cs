using System.Text.RegularExpressions;

namespace VantorGames.Core.Tools;

/// <summary>Keeps players from formatting what others read.</summary>
public static partial class TagStripper
{
    /// <summary>
    /// Removes every tag that the text renderer knows, and what the game itself turns into tags. Other words in angle brackets stay.
    /// The tags in a <see cref="Engine.Text.PlainText"/> go as well: they do no harm there, but nobody wants to read them.
    /// </summary>
    public static string StripBadTags(string t)
    {
        // What a removed tag stood in may become a tag itself: "<lin<b>k=...>".
        while (KnownTag().Replace(t, "") is var stripped && stripped != t) t = stripped;
        return t;
    }

    [GeneratedRegex("""
        [<\uFDD0]/?(?:\#|link:|select_other_world
        |(?:align|alpha|color|b|i|cspace|font|goto|indent|line-height|line-indent|link|lowercase|uppercase|smallcaps|margin|mark|mspace
        |noparse|nobr|page|pos|size|space|sprite|s|u|style|sub|sup|voffset|width)(?=/*>|[=\ ]))[^>]*>
        """, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex KnownTag();
}
