namespace VantorGames.HarnockAndZindle.View;

/// <summary>Writing that nobody can read, for what has not been found yet. The same seed writes the same.</summary>
public static class RandomStringGenerator
{
    private const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";

    /// <param name="length">With the line breaks.</param>
    /// <param name="maxCharsInLine">0 for lines of any length.</param>
    public static string GetRandomString(int seed, int length, int maxCharsInLine = 0, int maxLineBreaks = 0)
    {
        var chance = new Random(seed);
        var text = new StringBuilder(length);
        for (int inLine = 0; text.Length < length; inLine++)
        {
            if (maxCharsInLine == 0 || inLine < maxCharsInLine) text.Append(Letters[chance.Next(Letters.Length)]);
            else if (maxLineBreaks-- > 0)
            {
                text.Append('\n');
                inLine = -1;
            }
            else break;
        }
        return text.ToString();
    }
}
