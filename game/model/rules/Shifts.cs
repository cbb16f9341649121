namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The city guard works by the hour.</summary>
public static class Shifts
{
    public const int LongestHours = 10;
}
