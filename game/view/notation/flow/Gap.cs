namespace VantorGames.HarnockAndZindle.View;

/// <summary>The distances between things. There are no others.</summary>
public static class Gap
{
    /// <summary>From a sign to its text, or from a label to what it names.</summary>
    public const float Sign = 8;
    /// <summary>Between the rows of one group.</summary>
    public const float Row = 16;
    public const float Group = 24, Section = 40, Celebration = 64;
}
