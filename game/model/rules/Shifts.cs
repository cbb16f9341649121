namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The work of the city guard.</summary>
public static class Shifts
{
    public const int LongestHours = 10;
}
