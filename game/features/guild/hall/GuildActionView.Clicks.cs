/*
 * Turns a press on one of the guild's buttons into a command, chosen by whose guild is shown and
 * what that guild is already doing. Commands that go through Send are handed to the visible guild
 * screen together with the pressed button; the others are executed on the spot.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildActionView
{
    /// <summary>
    /// Current is null unless a guild screen is visible; the press then does nothing and the
    /// command is dropped.
    /// </summary>
    private static void Send(Button button, ACommand command) => GuildInfoScreen.Current?.Ask(button, command);

    private void OnJoinGuildClicked() => Send(_join, new GuildJoinCommand(_guild, new OpenOwnGuildCommand().UnlessLate()));

    private void OnAttackClicked()
    {
        // Another guild is attacked, an own attack under way is joined, and otherwise the ranking
        // opens at the own guild's rank.
        if (!_guild.IsOwnGuild) new DeclareAttackCommand(_guild.ID).Execute();
        else if (_guild.IsAttacking) Send(_attack, new GuildJoinAttackCommand());
        else new OpenRankingCommand(RankingType.Guilds, (int)GameModel.Players.Own.GuildRank).Execute();
    }

    private void OnDefenseClicked() => Send(_defense, new GuildJoinDefenseCommand());

    private void OnRaidClicked()
    {
        // For any other guild the press is ignored.
        if (!_guild.IsOwnGuild) return;
        if (_guild.IsOnRaid) Send(_raid, new GuildJoinAttackCommand());
        else new DeclareRaidCommand().Execute();
    }

    /// <summary>It costs a mushroom, so it asks once.</summary>
    private void OnCatapultClicked()
    {
        // The button's text ID is the only memory of the first press, so any other text shown in
        // between makes it ask again.
        if (_catapult.Label.TextID != CatapultQuestion) _catapult.Show(CatapultQuestion);
        else Send(_catapult, new GuildLoadCatapultCommand(followCommand: null));
    }

    private void OnGuildDetailClicked()
    {
        var screens = ScreenManager.Instance!;
        // In landscape the order of the checks matters: an open member list is closed only if no
        // guild page is open, and a guild page leads to the ranking instead of opening the list.
        if (ScreenManager.IsPortrait) new OpenGuildCommand(_guild, showMembers: true, _source).Execute();
        else if (screens.CurrentScreen?.HasSubscreen(ScreenType.GuildMemberList) == true && !screens.IsOpen(ScreenType.GuildInfo))
            new CloseSubscreenAction(ScreenType.GuildMemberList).Execute();
        else if (screens.IsOpen(ScreenType.GuildInfo)) new OpenRankingCommand(RankingType.Guilds, (int)_guild.Rank).Execute();
        else new OpenSubscreenAction<GuildScreenProperties>(ScreenType.GuildMemberList,
            new GuildScreenProperties(_guild, showMemberList: true) { SourceScreenInfo = _source }, ScreenPosition.Left).Execute();
    }
}
