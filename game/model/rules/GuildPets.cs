namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The pet that fights for a guild.</summary>
public static class GuildPets
{
    private const int LeaderLevel = 150, Members = 10;

    /// <param name="members">Without those who are only invited.</param>
    public static bool CanHaveOne(long leaderLevel, long members) => leaderLevel >= LeaderLevel && members >= Members;
}
