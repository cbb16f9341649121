/*
 * Leads to the own guild, to any other guild, or to the list of guilds that take members.
 * OpenOwnGuildCommand passes the own guild on to OpenGuildCommand, or goes to the finder if there
 * is none. ShowGuildCommand looks a guild up by id or name and shows it in a pane. The guild pages
 * receive their state in a GuildScreenProperties.
 */
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The own guild, or the search for one.</summary>
public sealed class OpenOwnGuildCommand : AUIAction
{
    /// <summary>A coat of arms that somebody has proposed.</summary>
    public COA? SuggestedCOA { get; init; }
    public GuildScreenTab Tab { get; init; }

    protected override void DoExecute()
    {
        // In portrait the member list is a screen of its own, so the own guild opens on its info
        // page there. In landscape the members are asked for as well.
        if (GameModel.Guilds.Own is { } guild)
            new OpenGuildCommand(guild, showMembers: !ScreenManager.IsPortrait) { SuggestedCOA = SuggestedCOA, Tab = Tab }.Execute();
        else new OpenGuildFinderCommand(GameModel.Players.Own.GuildLanguage).Execute();
    }
}

public sealed class OpenGuildCommand(Guild? guild, bool showMembers, HZSourceScreenInfo? sourceScreenInfo = null) : AUIAction
{
    public COA? SuggestedCOA { get; init; }
    public GuildScreenTab Tab { get; init; }

    /// <summary>
    /// The guild may be null when the command is made. It then cannot run, and DoExecute can count
    /// on a guild.
    /// </summary>
    public override bool CanExecute => base.CanExecute && guild != null;

    protected override void DoExecute()
    {
        var properties = new GuildScreenProperties(guild, showMembers)
        {
            SuggestedCOA = SuggestedCOA, SourceScreenInfo = sourceScreenInfo, Tab = Tab
        };
        if (ScreenManager.IsPortrait && showMembers) Open(ScreenType.GuildMemberList, properties);
        else Open(ScreenType.GuildInfo, properties);
    }
}

/// <summary>Guilds that take new members.</summary>
public sealed class OpenGuildFinderCommand(string language) : AUIAction
{
    /// <summary>
    /// How old the list may be, in seconds, before it is requested again.
    /// </summary>
    private const double RequestRateSeconds = 3;

    protected override void DoExecute()
    {
        double age = GameModel.Server.EstimatedServerTime - GameModel.Guilds.JoinableGuildsLastUpdate;
        // The absolute value matters because the server time is an estimate and may lie behind the
        // last update. With an update at 1000, an estimate of 999 gives -1 and keeps the list,
        // while 1004 or 900 fetches a new one. Without a language, English is asked for.
        if (Math.Abs(age) < RequestRateSeconds) Open(ScreenType.GuildFound);
        else Fetch(new GroupJoinListRequest(language.Length > 0 ? language : "en"), _ => Open(ScreenType.GuildFound));
    }
}

/// <summary>The page of any guild, by its id or by its name.</summary>
public sealed class ShowGuildCommand(string guildName, long guildID, HZSourceScreenInfo? sourceScreenInfo) : AUIAction
{
    public ShowGuildCommand(string guildName, HZSourceScreenInfo? sourceScreenInfo = null) : this(guildName, 0, sourceScreenInfo) { }
    public ShowGuildCommand(long guildID, HZSourceScreenInfo? sourceScreenInfo = null) : this("", guildID, sourceScreenInfo) { }

    protected override void DoExecute()
    {
        var guilds = GameModel.Guilds;
        var show = WhileChosen<Guild>((ScreenType.GuildInfo, guildName, guildID), Show, ScreenPosition.Right);
        // An id above 0 decides, and otherwise the name does, which is why the short constructors
        // fill the other value with 0 or an empty name. True means that the guild is here already;
        // if not, the callback shows it.
        if (guildID > 0 ? guilds.TryGetGuild(guildID, show, out var guild) : guilds.TryGetGuild(guildName, show, out guild)) Show(guild!);
    }

    private void Show(Guild guild) =>
        OpenPane(ScreenType.GuildInfo, new GuildScreenProperties(guild, showMemberList: false) { SourceScreenInfo = sourceScreenInfo });
}

public enum GuildScreenTab { None = 0, Description = 1, Skills = 2, Hydra = 3 }

/// <summary>
/// Unlike the records of the other screens, this one can be changed after it is made, so whoever
/// holds the same instance sees the changes.
/// </summary>
public sealed class GuildScreenProperties(Guild? guild, bool showMemberList) : IScreenProperties
{
    public GuildScreenTab Tab { get; set; }
    public Guild? Guild { get; set; } = guild;
    public bool ShowMemberList { get; set; } = showMemberList;
    /// <summary>A coat of arms that somebody has proposed.</summary>
    public COA? SuggestedCOA { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
}
