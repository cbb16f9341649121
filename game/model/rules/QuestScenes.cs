namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Where quests lead, and whom one meets there. Places and foes are numbered from 1.</summary>
public static class QuestScenes
{
    public const int Places = 21;
    public const int Foes = 163;
}
