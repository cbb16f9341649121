/*
 * Builds the subject of a reply by stripping and counting leading prefixes, or else by raising a
 * number that already stands before one.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Counts the answers to a letter, so that its subject does not grow: "Re: ", "2xRe: ", "3xRe: ".</summary>
public static class ReplySubject
{
    private const int LongestNumber = 4;

    public static string AddReplyPrefix(string title)
    {
        string bare = LocaProvider.Localize("reply_prefix").TrimEnd(' '), prefix = bare + " ";
        int count = 0;
        // "Re: Re: Hi" counts 2 and becomes "3xRe: Hi". An empty prefix would match forever, hence
        // the check of its length.
        while (bare.Length > 0 && title.StartsWith(bare, StringComparison.Ordinal))
        {
            title = title[(title.StartsWith(prefix, StringComparison.Ordinal) ? prefix : bare).Length..];
            count++;
        }
        return count > 0 ? $"{count + 1}x{prefix}{title}" : Count(title, "x" + prefix) ?? Count(title, "x" + bare) ?? prefix + title;

        string? Count(string counted, string sign)
        {
            int at = counted.IndexOf(sign, StringComparison.Ordinal);
            // "2xRe: Hi" has its sign at 1 and becomes "3xRe: Hi". Without a number of one to four
            // characters in front, the title just gets the prefix.
            return at is >= 1 and <= LongestNumber
                && int.TryParse(counted.AsSpan(0, at), NumberStyles.Integer, CultureInfo.InvariantCulture, out int times)
                ? $"{times + 1}x{prefix}{counted[(at + sign.Length)..]}"
                : null;
        }
    }
}
