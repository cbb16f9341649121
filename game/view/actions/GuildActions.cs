/*
 * Leads to the guild screens and to the guild tournament. The command for the own guild passes on
 * to the one for a given guild, or to the finder when the player has none. The finder may first
 * have to ask the server, so its screen can open after Execute has returned. The tournament
 * command turns away whoever may not enter, then picks a screen by progress and orientation.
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
    /// The constructor accepts a null guild, which turns the command off here; DoExecute does not
    /// test for it again.
    /// </summary>
    public override bool CanExecute => base.CanExecute && guild != null;

    protected override void DoExecute()
    {
        var properties = new GuildScreenProperties(guild, showMembers) { SuggestedCOA = SuggestedCOA, SourceScreenInfo = sourceScreenInfo, Tab = Tab };
        // Only portrait uses a separate screen for the members; elsewhere showMembers reaches
        // GuildInfo through the properties.
        if (ScreenManager.IsPortrait && showMembers) Open(ScreenType.GuildMemberList, properties);
        else Open(ScreenType.GuildInfo, properties);
    }
}

/// <summary>Guilds that take new members.</summary>
public sealed class OpenGuildFinderCommand(string language) : AUIAction
{
    private const double RequestRateSeconds = 3;

    protected override void DoExecute()
    {
        // A list that is less than 3 seconds old is shown without a request: at an age of 2 it
        // opens at once, at 3 it is fetched anew. After a request the screen opens whatever the
        // response says. An empty language asks for "en".
        if (GameModel.Server.EstimatedServerTime - GameModel.Guilds.JoinableGuildsLastUpdate < RequestRateSeconds) Open(ScreenType.GuildFound);
        else new GroupJoinListRequest(language.Length > 0 ? language : "en") { ResponseAction = _ => Open(ScreenType.GuildFound) }.Execute();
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
        // A positive id decides, otherwise the name does; the short constructors fill the other
        // one with 0 or "". Show also goes along as a callback, so it must not rely on running
        // inside DoExecute.
        if (guildID > 0 ? guilds.TryGetGuild(guildID, Show, out var guild) : guilds.TryGetGuild(guildName, Show, out guild)) Show(guild!);
    }

    private void Show(Guild guild) =>
        OpenPane(ScreenType.GuildInfo, new GuildScreenProperties(guild, showMemberList: false) { SourceScreenInfo = sourceScreenInfo });
}

/// <param name="reachedNewLevel">A fight has just been won.</param>
/// <param name="showGuild">The ranking begins at this guild; it may be empty.</param>
public sealed class StartGuildTournamentCommand(bool reachedNewLevel = false, string showGuild = "") : AUIAction
{
    protected override void DoExecute()
    {
        var tournament = GameModel.GuildTournament;
        if (OpenClientUpdateDialog.IsNeeded(GameModel)) return;
        bool isRunning = tournament.CurrentTournamentType != GuildTournamentType.None;
        // In the claim phase none of these three checks applies, so a player of any level, joined
        // or not, reaches the last branch. The level counts only while a tournament is running.
        if (isRunning && !tournament.IsInClaimPhase && GameModel.Players.Own.Character.Level < GuildTournament.LevelRequierement)
            Refuse("dot_min_level", $"{GuildTournament.LevelRequierement}");
        else if (!tournament.IsActive && !tournament.IsInClaimPhase) Refuse("dot_enter_locked");
        else if (!tournament.Joined && !tournament.IsInClaimPhase) Open(ScreenType.GuildTournamentIntro);
        else
        {
            var properties = new GuildTournamentScreenProperties(reachedNewLevel, showGuild);
            if (!ScreenManager.IsPortrait) Open(ScreenType.GuildTournamentRanking, properties, ScreenPosition.Left);
            else Open(showGuild.Length > 0 ? ScreenType.GuildTournamentRanking : ScreenType.GuildTournamentInteractionFrame, properties);
        }
    }
}
