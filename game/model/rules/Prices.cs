namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What costs the same for everybody.</summary>
public static class Prices
{
    /// <summary>In mushrooms.</summary>
    public const int GoldFrame = 1000;
    /// <summary>In lucky coins.</summary>
    public const int WheelTurn = 10;

    private const int SecondsOfMushroom = 10 * Periods.Minute;

    /// <summary>Mushrooms to finish at once: one for every ten minutes begun. What is done already costs nothing.</summary>
    public static long GetSkip(long secondsLeft) => (Math.Max(0, secondsLeft) + SecondsOfMushroom - 1) / SecondsOfMushroom;
}
