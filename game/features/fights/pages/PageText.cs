/*
 * Turns simple HTML into the rich text of the game, line by line. FromHtml first rewrites the
 * anchors in the whole text and then passes each line to Add, which takes the title, hands lists
 * to ParseList, or appends the line to _body with its tags replaced. Add and ParseList return how
 * many further lines they have used up, and their callers skip these.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How the items of a list are marked. The value is the depth of the list.</summary>
public enum ListStyleType { Bullet = 0, Roman = 1, Number = 2, Latin = 3 }

/// <summary>
/// Turns the simple pages of the operator, which have one heading, paragraph or list item a line, into texts of the game.
/// </summary>
/// <param name="boldColor">What is bold has a colour of its own.</param>
public sealed class PageText(string boldColor)
{
    // Of the marker, and of the text that hangs beside it.
    private const string ItemEnd = "</indent></indent>";
    private const string CloudflareMailProtection = "/cdn-cgi/l/email-protection";

    private static readonly string LinkColor = $"#{Roles.OnParchment.Link:X6}";
    private static readonly string[] Roman = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

    private readonly StringBuilder _body = new();

    public string Title { get; private set; } = "";
    public string Body => _body.ToString();

    public static PageText FromHtml(string html, string boldColor)
    {
        var page = new PageText(boldColor);
        // Links are replaced before the split, so that an anchor running over two lines is still
        // found whole.
        string[] lines = ReplaceHTMLLinks(html).Split('\n');
        for (int i = 0; i < lines.Length; i++) i += page.Add(lines, i);
        return page;
    }

    /// <summary>What leads from a text to an address.</summary>
    public static string ToLink(string id, string label) => $"<link=\"{id}\"><color={LinkColor}>{label}</color></link>";

    /// <summary>How many more lines belonged to this one.</summary>
    private int Add(string[] lines, int at)
    {
        string line = lines[at], lower = line.ToLowerInvariant();
        // The first h1 becomes the title and is left out of the body. Later ones pass through
        // ReplaceTags as headings.
        if (Title.Length == 0 && lower.Contains("<h1>"))
        {
            int end = lower.IndexOf("</h1", StringComparison.Ordinal);
            Title = (end < 0 ? line : line[..end]).RemoveTags();
            return 0;
        }
        if (lower.Contains("<ol") || lower.Contains("<ul>"))
        {
            _body.Append('\n');
            return lower.Contains("<ol")
                ? ParseList(lines, at, "</ol>", (int)ListStyleType.Roman)
                : ParseList(lines, at, "</ul>", (int)ListStyleType.Bullet);
        }
        _body.Append(line.Contains('<') ? ReplaceTags(line) : line).Append('\n');
        return 0;
    }

    /// <summary>
    /// The depth chooses both marker and indent, and an ordered list inside goes one deeper: Roman,
    /// then numbers, then letters. The end tag is looked for from the line after the start, and the
    /// result is its distance from there.
    /// </summary>
    private int ParseList(string[] lines, int start, string endTag, int depth)
    {
        var style = (ListStyleType)depth;
        // Depth 1 puts the marker at 2% and the text at 7%, depth 3 at 6% and 11%. Bullets have
        // depth 0 and would start at 0%, so 2% is the least.
        int place = Math.Max(2, 2 * depth);
        // As wide as the marker, which takes more of an upright page.
        int marker = style != ListStyleType.Bullet ? 5 : ScreenManager.IsPortrait ? 3 : 2;
        string indent = $"<indent={place}%>", hanging = $"<indent={place + marker}%>";
        int item = 1;
        for (int at = start + 1; at < lines.Length; at++)
        {
            string line = lines[at].TrimStart(' '), lower = line.ToLowerInvariant();
            // An inner list has already used up its own end tag, so the one found here belongs to
            // this list.
            if (lower.Contains(endTag)) return at - start;
            // A closing tag alone on its line has 5 characters. It ends an item that had a list
            // inside, and both of its indents are closed.
            if (line.Contains("</li>") && line.Length < 6) _body.Append(ItemEnd);
            else if (line.Contains("<ol")) at += ParseList(lines, at, "</ol>", depth + 1);
            else
            {
                if (style <= ListStyleType.Latin) line = line.Replace("<li>", indent + GetMarker(style, item++) + hanging).Replace("</li>", ItemEnd);
                _body.Append(line).Append('\n');
            }
        }
        // Without an end tag the rest of the page belongs to the list: starting at 4 of 10 lines
        // gives 5, which takes the caller past the end.
        return lines.Length - 1 - start;
    }

    /// <summary>
    /// Items count from 1. Letters start again after z, so item 26 is "z" and item 27 is "a".
    /// </summary>
    private static string GetMarker(ListStyleType style, int item) => style switch
    {
        ListStyleType.Roman => $"{Roman.ElementAtOrDefault(item - 1)}. ",
        ListStyleType.Number => $"{item}. ",
        ListStyleType.Latin => $"{(char)('a' + (item - 1) % 26)}. ",
        _ => "• "
    };

    private string ReplaceTags(string line)
    {
        line = line.Replace("<br>", "\n");
        foreach (var (tag, size) in new[] { ("h1", 150), ("h2", 135), ("h3", 120), ("h4", 105) })
            line = line.Replace($"<{tag}>", $"<br><size={size}%><b>").Replace($"</{tag}>", "</b><size=100%>\n");
        // Comes after the headings, whose bold tags were only just added and get the colour here
        // as well.
        return line.Replace("<b>", $"<b><color={boldColor}>").Replace("</b>", "</color></b>").Replace("<!--email_off-->", "")
            .Replace("<!--/email_off-->", "");
    }

    private static string ReplaceHTMLLinks(string text)
    {
        const string End = "</a>";
        for (int from = 0; ;)
        {
            int start = text.IndexOf("<a ", from, StringComparison.Ordinal),
                end = start < 0 ? -1 : text.IndexOf(End, start, StringComparison.Ordinal);
            if (end < 0) return text;
            string anchor = text[start..(end + End.Length)];
            // Replaces identical anchors all at once. The search goes on from the same place,
            // where the new text no longer begins like an anchor.
            text = text.Replace(anchor, ToLink(anchor));
            from = start;
        }
    }

    private static string ToLink(string anchor)
    {
        string label = anchor.GetAfter(">").CutOffAt("<"), target = GetValue(anchor, "href=\"");
        // A data attribute wins over the address and becomes the link's ID in lower case, without
        // "url:" in front.
        if (GetValue(anchor, "data=\"") is { Length: > 0 } data) return ToLink(data.ToLowerInvariant(), label);
        if (!target.StartsWith(CloudflareMailProtection, StringComparison.Ordinal)) return ToLink("url:" + target, label);
        string address = label.Trim();
        // For a protected mail address the label has to serve as the target. With an @ after its
        // first character it becomes a mailto link; otherwise only the label remains, without a
        // link.
        return address.IndexOf('@') > 0 ? ToLink("url:mailto:" + address, address) : label;
    }

    private static string GetValue(string anchor, string name) => anchor.Contains(name) ? anchor.GetAfter(name).CutOffAt("\"") : "";
}
