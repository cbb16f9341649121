namespace VantorGames.World;

/// <summary>Lengths of time in seconds, in which the world counts.</summary>
internal static class Periods
{
    public const int Day = 86_400;
}
