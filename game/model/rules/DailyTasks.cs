namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The task of the day. Some kinds of it are quests at one place.</summary>
public static class DailyTasks
{
    /// <summary>What each step of the guild's pet adds to the reward.</summary>
    public const int PercentOfStep = 25;

    /// <summary>The kinds of the places follow one another.</summary>
    private const int FirstPlace = 25;

    public static long At(long place) => FirstPlace + place - 1;

    /// <summary>0 for what can be done anywhere.</summary>
    public static long PlaceOf(long task) => task - FirstPlace is >= 0 and < QuestScenes.Places and var place ? place + 1 : 0;
}
