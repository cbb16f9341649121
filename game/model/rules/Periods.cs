namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Lengths of time in seconds.</summary>
public static class Periods
{
    public const int Minute = 60;
    public const int Hour = 60 * Minute;
    public const int Day = 24 * Hour;
}
