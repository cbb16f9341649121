namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The floors of the guild tournament, from the top of the shaft downwards.</summary>
public static class TournamentFloors
{
    public const int PerArea = 50;

    private const int Areas = 6;

    /// <summary>The area of a floor: from 6 at the top to 1, and again from the top.</summary>
    public static int GetArea(long floor) => Areas - (int)(Math.Max(0, floor - 1) / PerArea % Areas);
}
