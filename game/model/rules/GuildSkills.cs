namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Treasure and instructor of a guild, which make the quests of its members worth more.</summary>
public static class GuildSkills
{
    public const int Highest = 500;

    private const int RaidsThatCount = 50, PointsOfRaid = 10;
    private const double PercentOfPoint = 0.2;

    public static long CountRaids(long won) => Math.Min(won, RaidsThatCount);

    /// <param name="skill">What all members have given.</param>
    public static long GetPoints(long raids, long skill) => CountRaids(raids) * PointsOfRaid + skill;

    public static double GetPercent(long points) => points * PercentOfPoint;
}
