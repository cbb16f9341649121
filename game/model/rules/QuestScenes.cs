namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Where quests lead, and whom one meets there. Places and foes are numbered from 1.</summary>
public static class QuestScenes
{
    /// <summary>So many quests are on offer at a time.</summary>
    public const int Offers = 3;
    public const int Places = 21;
    public const int Foes = 172;
}
