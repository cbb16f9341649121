using System.Text;

namespace VantorGames.Core.Loca;

/// <summary>The numbered places of a text: %1 is filled with the first value.</summary>
public static class Wildcards
{
    /// <summary>A number that has no value stays in the text and is reported.</summary>
    public static string ReplaceWildcards(string input, string[] values, string debugKey = "UNKNOWN")
    {
        if (!input.Contains('%')) return input;
        StringBuilder? filled = null;
        // The highest first, so that %12 is not taken for %1 and a 2.
        foreach (int number in Find(input).Distinct().OrderDescending())
        {
            if (number < 1 || number > values.Length)
            {
                Log.Error($"Key: {debugKey} | No matching value for wildcard %{number} found! | Text: {input}");
                continue;
            }
            filled ??= new StringBuilder(input, input.Length + 16);
            filled.Replace($"%{number}", values[number - 1]);
        }
        return filled?.ToString() ?? input;
    }

    /// <summary>The numbers of all wildcards, in the order in which they stand.</summary>
    public static IEnumerable<int> Find(string input)
    {
        for (int at = input.IndexOf('%'); at >= 0; at = input.IndexOf('%', at + 1))
        {
            int end = at + 1;
            while (end < input.Length && char.IsAsciiDigit(input[end])) end++;
            if (int.TryParse(input.AsSpan(at + 1, end - at - 1), NumberStyles.None, CultureInfo.InvariantCulture, out int number))
                yield return number;
        }
    }
}
