namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The entries of an album travel in one number with the news that there is one.</summary>
public static class AlbumCounts
{
    /// <summary>The number of an empty album.</summary>
    public const int None = 10_000;
    /// <summary>So many lead to the holy grail.</summary>
    public const int OfGrail = 1000;
}
