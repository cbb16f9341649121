/*
 * Turns the text of a server reply into a Response. Parse splits it into parts, AddPart takes the
 * header of each apart, and Read picks the data type that holds the content. An "error" or
 * "success" part sets the outcome, and other readable parts are stored under their lower-case
 * name. TakeCount and NameOf do the work on the header, and WithoutSecrets uses NameOf as well, so
 * that the log recognises names just as the parser does.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Responses;

public sealed partial class Response
{
    /// <summary>
    /// Their content is kept in its original form as one text, whatever type the header names, and
    /// it is not entered among the raw messages.
    /// </summary>
    private static readonly HashSet<string> PlainTexts = ["sessionid", "cryptoid", "cryptokey", "webshopid", "helpshiftauthtoken"];
    /// <summary>
    /// WithoutSecrets cuts the content of these after the colon, so only the header reaches the
    /// log.
    /// </summary>
    private static readonly HashSet<string> Secrets = ["sessionid", "cryptokey", "helpshiftauthtoken"];

    /// <summary>
    /// Reads "name.type(count):content" parts, joined by "&amp;". A "#" before the name marks a message that carries only
    /// what has changed. A part that makes no sense is left out.
    /// </summary>
    public static Response Parse(string text, string group)
    {
        // Players choose many of the texts in a reply. Here all of them become harmless, wherever they will be shown.
        text = PlainText.From(text);
        var response = new Response(group);
        if (Log.Enabled) Log.Info($"Response: {PlainText.Original(WithoutSecrets(text))}");
        // A part without a colon, or with nothing before it, is skipped.
        foreach (string part in text.Split('&'))
            if (part.IndexOf(':') is > 0 and var colon) response.AddPart(part, colon);
        response.IsOfWorld = string.IsNullOrWhiteSpace(text) || response._hasOutcome || response._messages.Keys.Any(ResponseHandling.Knows);
        return response;
    }

    /// <summary>A reply as the log may have it.</summary>
    internal static string WithoutSecrets(string text) => string.Join('&', text.Split('&').Select(part =>
        part.IndexOf(':') is > 0 and var colon && Secrets.Contains(NameOf(part.AsSpan(0, colon))) ? part[..(colon + 1)] : part));

    private void AddPart(string part, int colon)
    {
        var header = part.AsSpan(0, colon);
        string content = part[(colon + 1)..];
        // For "names.s(12):a/b" the head is "names" and the kind "s(12)", which TakeCount below
        // shortens to "s" with a count of 12. Anything after a second dot is ignored.
        int dot = header.IndexOf('.');
        var head = dot < 0 ? header : header[..dot];
        var kind = dot < 0 ? default : header[(dot + 1)..];
        if (kind.IndexOf('.') is >= 0 and var second) kind = kind[..second];
        int? count = null;
        // The kind is read last, so its count wins over one in the head. A bad count in either
        // drops the whole part.
        if (!TakeCount(ref head, ref count) || !TakeCount(ref kind, ref count)) return;
        bool isDelta = head.StartsWith('#');
        string name = NameOf(head), type = kind.ToString().ToLowerInvariant();
        switch (name)
        {
            case "": break;
            case "error":
                _hasOutcome = true;
                Success = false;
                ErrorMessage = content;
                break;
            case "success":
                _hasOutcome = true;
                Success = true;
                break;
            default:
                // A later part of the same name replaces the earlier one.
                if (Read(name, type, content, count, isDelta) is { } message) Add(name, message, PlainTexts.Contains(name) ? null : part);
                break;
        }
    }

    private static ADataType? Read(string name, string type, string content, int? count, bool isDelta)
    {
        if (PlainTexts.Contains(name)) return new StringDataType(PlainText.Original(content));
        // Without a count, "5/7" is a list in a full message but is read as a single value in a
        // delta.
        bool isList = count > 0 || !isDelta && content.Contains('/');
        // The order matters: the two names must be caught before the general types, and what no
        // case takes is left to ComplexDataTypeHelper.
        return (name, type) switch
        {
            ("tempitems", _) => ComplexDataTypeHelper.Create(ComplexDataTypeHelper.PendingItems, content, content.Length == 0 ? 0 : count, isDelta),
            ("ownplayersave", "") when isDelta => ComplexDataTypeHelper.Create("playersave", content, count, isDelta),
            (_, "s" or "r") => count == null ? new StringDataType(content) : new StringArrayDataType(content),
            (_, "d") => isList ? new DoubleArrayDataType(content) : new DoubleDataType(content),
            (_, "") => isList ? new LongArrayDataType(content) : new LongDataType(content),
            _ => ComplexDataTypeHelper.Create(type, content, count, isDelta),
        };
    }

    private static string NameOf(ReadOnlySpan<char> head)
    {
        // Stops at the bracket or the dot, whichever comes first, so a whole header works as well
        // as a bare head.
        int end = head.IndexOfAny('(', '.');
        return head[..(end < 0 ? head.Length : end)].ToString().Replace("#", "").ToLowerInvariant();
    }

    /// <summary>Cuts "(12)" off a word. A message of no elements, or of a number that is none, is not worth reading.</summary>
    private static bool TakeCount(ref ReadOnlySpan<char> word, ref int? count)
    {
        int open = word.LastIndexOf('('), close = word.LastIndexOf(')');
        // No brackets is no failure. The count stays as it was, so one from the head survives a
        // kind without any.
        if (open < 0 || close < open) return true;
        if (!int.TryParse(word[(open + 1)..close], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) || number == 0) return false;
        word = word[..open];
        count = number;
        return true;
    }
}
