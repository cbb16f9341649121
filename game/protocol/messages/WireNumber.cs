/*
 * Parses single numbers and lists of them independently of the language of the system, so that a
 * decimal point stays one.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>Numbers as the server writes them. What is no number reads as 0.</summary>
internal static class WireNumber
{
    public delegate T Reader<out T>(ReadOnlySpan<char> text);

    public static long Whole(ReadOnlySpan<char> text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : 0;

    public static double Decimal(ReadOnlySpan<char> text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) ? value : 0;

    /// <summary>
    /// One separator more or less changes the length: "3//5" read with Whole gives 3, 0 and 5.
    /// </summary>
    public static T[] List<T>(ReadOnlySpan<char> text, Reader<T> read)
    {
        var values = new T[text.Count('/') + 1];
        int next = 0;
        foreach (var part in text.Split('/')) values[next++] = read(text[part]);
        return values;
    }
}
