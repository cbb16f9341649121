namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>How heroes may be called, and how much they may write: about themselves, about their guilds, in a letter and in the chat.</summary>
public static class Writing
{
    public const int ShortestName = 3, LongestName = 20;
    public const int LongestSubject = 200, LongestLine = 400;
    public const int LongestText = 1500;

    public static bool IsOfName(char letter) => char.IsLetterOrDigit(letter) || letter is ' ' or '-' or '\'';
}
