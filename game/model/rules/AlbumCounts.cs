namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>One number tells whether somebody has an album, and how many entries it holds.</summary>
public static class AlbumCounts
{
    /// <summary>So many lead to the holy grail.</summary>
    public const int OfGrail = 1000;

    private const int None = 10_000;

    public static bool HasAlbum(long number) => number >= None;
    public static long Write(long entries) => None + entries;
    /// <summary>Negative without an album.</summary>
    public static int Read(long number) => (int)number - None;

    /// <summary>It is also how much more quests teach.</summary>
    public static float GetPercent(int entries, int all) => Math.Min((float)entries / all * 100, 100);
}
