using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace VantorGames.Core.Tools;

/// <summary>What players write travels without the characters that separate the parts of a message.</summary>
public static partial class StringExtensions
{
    // Each character has the code below it; the server uses the same pairs.
    private const string Escaped = "$%:,;|/&\"#\n";
    private const string Codes = "dPcCSps+qrb";

    private static readonly SearchValues<char> ToEscape = SearchValues.Create(Escaped + "\r");

    [return: NotNullIfNotNull(nameof(sourceStr))]
    public static string? EscapeString(this string? sourceStr)
    {
        if (sourceStr.AsSpan().IndexOfAny(ToEscape) < 0) return sourceStr;
        var text = new StringBuilder(sourceStr!.Length + 16);
        foreach (char c in sourceStr.Replace("\r\n", "\n").Replace('\r', '\n'))
        {
            int code = Escaped.IndexOf(c);
            if (code < 0) text.Append(c);
            else text.Append('$').Append(Codes[code]);
        }
        return text.ToString();
    }

    /// <summary>A "$" before anything that is no code stays as it is.</summary>
    [return: NotNullIfNotNull(nameof(sourceStr))]
    public static string? UnescapeString(this string? sourceStr)
    {
        if (sourceStr == null || !sourceStr.Contains('$')) return sourceStr;
        var text = new StringBuilder(sourceStr.Length);
        for (int i = 0; i < sourceStr.Length; i++)
        {
            int code = sourceStr[i] == '$' && i + 1 < sourceStr.Length ? Codes.IndexOf(sourceStr[i + 1]) : -1;
            text.Append(code < 0 ? sourceStr[i] : Escaped[code]);
            if (code >= 0) i++;
        }
        return text.ToString();
    }
}
