/*
 * MakeLinksClickable cleans a text, splits it into lines and has each word of a promising line
 * tried by ToLink, which gives a link tag, or null to keep the word. The start of the tag records
 * whether to ask before opening and whether it holds the address or a number. Numbers point into
 * the static Links list, which GetIndexedLink reads; entries must keep their place, since texts
 * already made refer to them.
 */
using VantorGames.Engine.Text;

namespace VantorGames.Core.Tools;

/// <summary>Makes the web and mail addresses in a text clickable. Those that a player wrote ask before they open.</summary>
public static class LinkCreator
{
    private const int LongestAddressInText = 50, ShortestWord = 6;
    private const string StartTagConfirm = "<link=\"urlc:", StartTagTrusted = "<link=\"url:";
    private const string StartTagIndexConfirm = "<link=\"idc:", StartTagIndexTrusted = "<link=\"id:";
    private const string StartTagServer = "<link=\"server\"><u>", InbetweenTag = "\"><u>", ClosingTag = "</u></link>";
    private const string Break = "<br>";
    // The server's marks, as they look when the outer brackets are trimmed from the word.
    private const string StartTagGameWorld = "linkworld>", ClosingTagGameWorld = "</linkworld";
    private const string StartTagInternal = "linkvantor>", ClosingTagInternal = "</linkvantor";
    private const string StartTagExternal = "linkextern>", ClosingTagExternal = "</linkextern";

    private static readonly List<string> Links = [];
    private static readonly Dictionary<string, int> LinkIndexLookup = [];

    /// <param name="trustSource">The text comes from the game's server, whose own marks count. Any other comes back as plain text with links.</param>
    public static string MakeLinksClickable(string t, bool trustSource)
    {
        t = TagStripper.StripBadTags(t).Replace('\v', '\n');
        // Whatever PlainText.From makes of a break is turned back into one, so the line breaks in
        // a player's text survive.
        t = trustSource ? PlainText.Original(t) : PlainText.From(t).Replace(PlainText.From(Break), Break);
        string lineBreak = Break;
        // One newline makes newlines the separator for the whole text. Dropping "\r" lets "\r\n"
        // count as one break.
        if (t.Contains('\n')) (t, lineBreak) = (t.Replace("\r", ""), "\n");
        return string.Join(lineBreak, t.Split(lineBreak).Select(line => MakeLinksClickableLine(line, trustSource)));
    }

    public static string MakeLinksClickableLine(string t, bool trustSource)
    {
        bool hasWorld = ContainsGameWorldLink(t);
        // A line that already has a finished link is left alone, so a second pass does not wrap it
        // again.
        if (t.Contains(ClosingTag) || !hasWorld && !ContainsLink(t)) return t;
        // Null splits at any white space. Double spaces survive as empty words, but a tab comes
        // back as a space.
        return string.Join(' ', t.Split((char[]?)null)
            .Select(word => word.Length >= ShortestWord && (hasWorld || ContainsLink(word)) ? ToLink(word, trustSource) ?? word : word));
    }

    /// <summary>
    /// A cheap first test that lets too much through; ToAddress decides.
    /// </summary>
    public static bool ContainsLink(string text) => text.Contains('@') || text.Contains("http") || text.Contains("www.");

    public static bool ContainsGameWorldLink(string text) => text.Contains('<' + StartTagGameWorld) && text.Contains(ClosingTagGameWorld + '>');

    public static string GetLinkTagText(string url, string linkText, bool isTrusted)
    {
        // An address of 50 characters still stands in the tag, one of 51 is replaced by its
        // number.
        string start = url.Length > LongestAddressInText
            ? (isTrusted ? StartTagIndexTrusted : StartTagIndexConfirm) + AddIndexedLink(url).ToString(CultureInfo.InvariantCulture)
            : (isTrusted ? StartTagTrusted : StartTagConfirm) + url;
        return start + InbetweenTag + ToLinkText(linkText) + ClosingTag;
    }

    /// <summary>Shows "&lt;" as such.</summary>
    public static string ToLinkText(string text) => text.Replace("<", "<lt>");

    /// <summary>Long addresses stay outside the text, which has their number.</summary>
    public static int AddIndexedLink(string url)
    {
        // A repeated address keeps its first number, so the list grows just with new ones.
        if (LinkIndexLookup.TryGetValue(url, out int index)) return index;
        Links.Add(url);
        return LinkIndexLookup[url] = Links.Count - 1;
    }

    /// <summary>Empty when there is no such number.</summary>
    public static string GetIndexedLink(string index) =>
        int.TryParse(index, NumberStyles.None, CultureInfo.InvariantCulture, out int at) && at < Links.Count ? Links[at] : "";

    /// <summary>Nothing when the word is no address.</summary>
    private static string? ToLink(string word, bool trustSource)
    {
        string inner = word.TrimStart('"', '(', '<', PlainText.Bracket).TrimEnd('!', '"', ')', ',', '.', ':', ';', '>', '?');
        if (trustSource)
        {
            // The tag's target is the fixed "server"; the address is just the text shown. A mark
            // around something that is no address gives null and is not tried further.
            if (Between(inner, StartTagGameWorld, ClosingTagGameWorld) is { } world)
                return ToAddress(world) is { } address ? StartTagServer + address + ClosingTag : null;
            if (Between(inner, StartTagInternal, ClosingTagInternal) is { } own)
                return ToAddress(own) is { } address ? GetLinkTagText(address, address, true) : null;
            if (Between(inner, StartTagExternal, ClosingTagExternal) is { } external)
                return ToAddress(external) is { } address ? GetLinkTagText(address, address, false) : null;
        }
        return ToAddress(inner) is { } found ? GetLinkTagText(found, word, false) : null;
    }

    private static string? Between(string word, string start, string end) => word.HasPrefix(start) ? word[start.Length..].CutOffAt(end) : null;

    private static string? ToAddress(string text)
    {
        // It will stand between quotes in a tag.
        if (PlainText.InTag(text) != text) return null;
        if (text.IndexOf('@') > 0 && text.AsSpan().IndexOfAny("/:") < 0) return MailValidator.IsValidMail(text) ? "mailto:" + text : null;
        string address = text.HasPrefix("www.") ? "https://" + text : text;
        bool isWeb = address.HasPrefix("http://") || address.HasPrefix("https://");
        return isWeb && Uri.IsWellFormedUriString(address, UriKind.Absolute) ? address : null;
    }
}
