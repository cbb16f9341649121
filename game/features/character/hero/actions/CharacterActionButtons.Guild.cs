namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the ranks of the own guild can do with him.</summary>
internal sealed partial class CharacterActionButtons
{
    private static GuildRankType OwnRank => Model.Guilds.Own?.GetMember(Model.Players.Own.ID)?.Rank ?? GuildRankType.None;
    private GuildMember? Member => Player == null ? null : Model.Guilds.Own?.GetMember(Player.ID);
    private bool AcceptsInvite => !Player!.NoGroupInvite;

    private bool CanInvite =>
        OwnRank is GuildRankType.Leader or GuildRankType.Officier && Member == null && Player!.GuildName != Model.Guilds.Own!.Name;

    private void SetGuildButtons(GuildRankType ownRank, GuildRankType rankInOwnGuild, bool canRevolt)
    {
        _promote.Shown = _demote.Shown = false;
        if (ownRank == GuildRankType.Leader && rankInOwnGuild == GuildRankType.Officier)
        {
            _promote.Show(Sign.Honour, "action_promote", "other_player_button_setleader");
            _demote.Show(Sign.Minus, "action_demote", "other_player_button_setmember");
        }
        if (ownRank == GuildRankType.Leader && rankInOwnGuild == GuildRankType.Member)
            _promote.Show(Sign.Level, "action_promote", "other_player_button_setofficer");
        if (ownRank is GuildRankType.Leader or GuildRankType.Officier && rankInOwnGuild is GuildRankType.Member or GuildRankType.Invited)
            _demote.Show(Sign.Leave, "action_kick", "other_player_button_kick");
        if (canRevolt) _demote.Show(Sign.Flag, "action_revolt", "other_player_button_revolt");

        if (AcceptsInvite) _invite.Show(Sign.Guild, "action_invite", "other_player_button_invite");
        else _invite.Show(Sign.Lock, "action_invite", "other_player_error_player_not_interested_title");
        (_invite.Shown, _invite.Interactable) = (!_promote.Shown, CanInvite);
        LayRows();
    }

    private static void OnLeaveGuildClicked() => new LeaveGuildCommand().Execute();
    private static void OnFindGuildClicked() => new OpenGuildFinderCommand(Model.Players.Own.GuildLanguage).Execute();

    private void OnInviteClicked()
    {
        if (AcceptsInvite) Confirm("invite_player", Sign.Guild, new InviteToGuildCommand(Player!.ID));
        else new OpenDialogAction("other_player_error_player_not_interested_title", "other_player_error_player_not_interested_text").Execute();
        OnCollapseClicked();
    }

    private void OnPromoteClicked()
    {
        if (Member?.Rank == GuildRankType.Member) Confirm("guild_setofficer", Sign.Level, new SetGuildOfficerCommand(Player!.ID));
        else if (Member?.Rank == GuildRankType.Officier) Confirm("guild_setleader", Sign.Honour, new SetGuildLeaderCommand(Player!.ID));
        OnCollapseClicked();
    }

    private void OnDemoteClicked()
    {
        switch (Member?.Rank)
        {
            case GuildRankType.Member or GuildRankType.Invited:
                OnRemoveMemberClicked(Player!);
                break;
            // The request that makes an officer also makes a member of one.
            case GuildRankType.Officier:
                Confirm("guild_setmember", Sign.Guild, new SetGuildOfficerCommand(Player!.ID));
                break;
            case GuildRankType.Leader:
                new SetGuildLeaderCommand(Model.Players.Own.ID).Execute();
                break;
        }
        OnCollapseClicked();
    }

    /// <summary>During a tournament his points leave with him, so they are fetched for the question.</summary>
    private void OnRemoveMemberClicked(Player player)
    {
        var question = Question("guild_kick", Sign.Leave, new RemoveGuildMemberCommand(player.ID, response => OnKick(player, response)));
        question.Destroys = true;
        if (!Model.GuildTournament.IsActive || Member!.Rank == GuildRankType.Invited) new OpenDialogAction(question).Execute();
        else new GroupTournamentRankingOwnGroupRequest { ResponseAction = ShowConfirmKickGroupTournamentDialog }.Execute();

        void ShowConfirmKickGroupTournamentDialog(Response response)
        {
            if (!response.Success || Player != player || !IsShown) return;
            long points = Model.GuildTournament.GetMember(player.ID)?.Points ?? 0;
            question.ContentTextID = "gt_kick_dialog_text";
            question.ContentTextValues = [.. NameAndLevel, points.ToNumberString(), GuildTournament.NoContributionTimeKick.ToNumberString()];
            new OpenDialogAction(question).Execute();
        }
    }

    /// <summary>The reply tells only of the guild, and his page would go on naming it.</summary>
    private static void OnKick(Player player, Response response)
    {
        if (!response.Success || player.GuildName != Model.Guilds.Own?.Name) return;
        player.GuildName = "";
        player.Changed();
    }
}
