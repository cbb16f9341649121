namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>How far pets grow.</summary>
public static class PetLevels
{
    /// <summary>From here on a pet can fight for the guild.</summary>
    public const int Grown = 100;
    public const int Highest = 200;
    public const int HighestOfGuild = 600;

    /// <summary>Pets outgrow themselves once each habitat has been searched to its end.</summary>
    public static int GetHighest(bool hasSearchedAll) => hasSearchedAll ? Highest : Grown;
}
