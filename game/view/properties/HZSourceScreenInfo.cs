namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where a screen was opened from. It is passed on from screen to screen, and so knows a short way back.</summary>
public sealed class HZSourceScreenInfo
{
    public RankingType Ranking { get; set; }
    public int? Rank { get; set; }
    /// <summary>Its list of members was shown.</summary>
    public Guild? Guild { get; set; }
    public InboxScreenMode InboxScreenMode { get; set; }
    public long MessageID { get; set; }
    /// <summary>The search for a guild.</summary>
    public bool GuildFound { get; set; }
    public ScreenType SourceScreenType { get; set; }
}
