namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildActionView
{
    /// <summary>The page of an enemy may lie on that of the own guild, so it asks for itself.</summary>
    private void Send(Button button, ACommand command) => Node.GetAbove<GuildInfoScreen>()?.Ask(button, command);

    private void OnJoinGuildClicked() => Send(_join, new GuildJoinCommand(_guild, new OpenOwnGuildCommand().UnlessLate()));

    private void OnAttackClicked()
    {
        if (!_guild.IsOwnGuild) new DeclareAttackCommand(_guild.ID).Execute();
        else if (_guild.IsAttacking) Send(_attack, new GuildJoinAttackCommand());
        else new OpenRankingCommand(RankingType.Guilds, (int)GameModel.Players.Own.GuildRank).Execute();
    }

    private void OnDefenseClicked() => Send(_defense, new GuildJoinDefenseCommand());

    private void OnRaidClicked()
    {
        if (!_guild.IsOwnGuild) return;
        if (_guild.IsOnRaid) Send(_raid, new GuildJoinAttackCommand());
        else new DeclareRaidCommand { Foe = _raid.Picture.Sprite }.Execute();
    }

    /// <summary>It costs a mushroom, so it asks once.</summary>
    private void OnCatapultClicked()
    {
        if (_catapult.Text.TextID != CatapultQuestion) _catapult.Show(CatapultQuestion);
        else if (!GameLoop.Current.Pointer.IsDoubleClick) Send(_catapult, new GuildLoadCatapultCommand(followCommand: null));
    }

    /// <summary>To the members. Where they are shown already, back to the list that they cover, or else to the guild's place among all.</summary>
    private void OnGuildDetailClicked()
    {
        var screens = ScreenManager.Instance!;
        bool showsMembers = screens.IsOpen(ScreenType.GuildInfo) || screens.CurrentScreen?.HasSubscreen(ScreenType.GuildMemberList) == true;
        var members = new GuildScreenProperties(_guild, showMemberList: true) { SourceScreenInfo = _source };
        ACommand way = ScreenManager.IsPortrait ? new OpenGuildCommand(_guild, showMembers: true, _source)
            : !showsMembers ? new OpenSubscreenAction<GuildScreenProperties>(ScreenType.GuildMemberList, members, ScreenPosition.Left)
            : screens.IsOpen(ScreenType.HallOfFame) || screens.IsOpen(ScreenType.Inbox) ? new CloseSubscreenAction(ScreenType.GuildMemberList)
            : new OpenRankingCommand(RankingType.Guilds, (int)_guild.Rank);
        way.Execute();
    }
}
