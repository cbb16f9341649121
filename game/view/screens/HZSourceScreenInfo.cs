namespace VantorGames.HarnockAndZindle.View.Screens;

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

    /// <summary>Leads back there. Nothing, when the screen's own way back counts.</summary>
    public static ACommand? GetAfterCloseAction(HZSourceScreenInfo? info) => info switch
    {
        null => null,
        { GuildFound: true } => new OpenOwnGuildCommand(),
        { MessageID: > 0 and var id } => new ShowMessageCommand(id),
        { InboxScreenMode: not InboxScreenMode.None and var mode } => new OpenInboxCommand(mode) { ForceInbox = true },
        { Guild: { } guild } => new OpenGuildCommand(guild, showMembers: true, info),
        { Ranking: not RankingType.None and var ranking } => new OpenRankingCommand(ranking, info.Rank),
        { SourceScreenType: ScreenType.DotMultiReward or ScreenType.DungeonEnd } => new EnterDungeonAction(openedFromInteraction: true),
        _ => null,
    };
}
