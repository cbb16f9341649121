namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What guilds fight for: raids, each other, and the hydra.</summary>
public static class GuildFights
{
    /// <summary>Stands for a raid in the place of an enemy.</summary>
    public const int RaidTarget = 1_000_000;
    /// <summary>Each round has the same raids, with stronger monsters.</summary>
    public const int RaidsOfRound = 50;
    public const int Raids = 3 * RaidsOfRound;
    /// <summary>Of the hero who calls for a raid.</summary>
    public const int RaidLevel = 50;
    /// <summary>Mushrooms that the catapult holds.</summary>
    public const int CatapultSize = 3;
    /// <summary>The pictures of the hydras follow one another.</summary>
    public const int FirstHydra = 1300;
    public const int Hydras = 20;

    private const int FirstRaidMonster = 193;
    private const int DaysForOfficers = 21, DaysForMembers = 356;

    /// <summary>The monster of the next raid.</summary>
    public static int GetRaidMonster(long raidsWon) => (int)raidsWon % RaidsOfRound + FirstRaidMonster;

    /// <summary>Whether somebody may take over from a leader who has been away for so long.</summary>
    public static bool CanRevolt(bool isOfficer, long daysAway) => daysAway >= (isOfficer ? DaysForOfficers : DaysForMembers);
}
