/*
 * Builds the menu for a player from who he is and from the ranks in the own guild. Entries joins
 * WithOthers and InGuild for somebody else and takes WithOneself for the own player; the lists are
 * worked out anew whenever they are read. Changes of friend status and guild rank pass through
 * Ask, which opens a dialog and leaves the command to its OKAction; only the revolt asks by
 * NeedsConfirmation instead. onChanged is handed on with the friend status alone, not with the
 * guild commands.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What can be done with the player who is shown; most of it for the own guild.</summary>
/// <param name="onChanged">Something about him is different.</param>
public sealed class OpenPlayerContextMenuAction(Player player, Action onChanged) : AContextMenuAction
{
    private const int TournamentMembers = 12;

    protected override string Title => player.Name;

    private Guild? Guild => GameModel.Guilds.Own;
    private bool IsOther => player != GameModel.Players.Own;
    /// <summary>
    /// Null without an own guild or when he is not listed in it. Someone merely invited is listed
    /// as well, with the rank Invited.
    /// </summary>
    private GuildMember? Member => Guild?.GetMember(player.ID);
    private GuildRankType OwnRank => Guild?.GetMember(GameModel.Players.Own.ID)?.Rank ?? GuildRankType.None;
    private string[] NameAndLevel => [player.Name, player.Character.Level.ToString(LocaProvider.CurrentCultureInfo)];

    protected override IEnumerable<ContextEntry> Entries => IsOther ? [.. WithOthers, .. InGuild] : WithOneself;

    private IEnumerable<ContextEntry> WithOneself =>
    [
        Entry("guild_leave", new LeaveGuildCommand()),
        Entry("guild_find_other", new OpenGuildFinderCommand(GameModel.Players.Own.GuildLanguage))
    ];

    private IEnumerable<ContextEntry> WithOthers
    {
        get
        {
            if (Restrictions.HasUnderworld(GameModel)) yield return Entry("lure_hero_button", new UnderworldLureHeroCommand(player));
            // The entry is listed either way; when mail cannot be sent it has no action.
            yield return Entry("compose", Restrictions.CanSendMail(GameModel)
                ? new OpenMailCommand(MailScreenMode.Create, player.Name).Execute
                : null);
            yield return Entry("character_compare", Compare);
            yield return Entry("character_about", ToggleDescription);
            // Both are read from one status, so at most one is true and setting one ends the
            // other. For someone ignored, the first entry sets Friend and the second goes back to
            // Neutral.
            bool isFriend = player.FriendStatus == FriendStatus.Friend, isIgnored = player.FriendStatus == FriendStatus.Ignore;
            yield return Entry(isFriend ? "other_player_button_unfriend" : "other_player_button_friend",
                () => Ask(isFriend ? "unfriend_player" : "friend_player", () => Set(isFriend ? FriendStatus.Neutral : FriendStatus.Friend)));
            yield return Entry(isIgnored ? "other_player_button_unignore" : "other_player_button_ignore",
                () => Ask(isIgnored ? "unignore_player" : "ignore_player", () => Set(isIgnored ? FriendStatus.Neutral : FriendStatus.Ignore)));
        }
    }

    private IEnumerable<ContextEntry> InGuild
    {
        get
        {
            var (own, rank) = (OwnRank, Member?.Rank ?? GuildRankType.None);
            bool leads = own is GuildRankType.Leader or GuildRankType.Officier;
            // Guild is not null here because leads needs a rank that came from it. Someone already
            // invited has a Member and so gets no second invitation.
            if (leads && Member == null && player.GuildName != Guild!.Name) yield return Entry("other_player_button_invite", Invite);
            switch (own, rank)
            {
                case (GuildRankType.Leader, GuildRankType.Officier):
                    yield return Entry("other_player_button_setleader", () => Ask("guild_setleader", new SetGuildLeaderCommand(player.ID).Execute));
                    yield return Entry("other_player_button_setmember", () => Ask("guild_setmember", new SetGuildOfficerCommand(player.ID).Execute));
                    break;
                case (GuildRankType.Leader, GuildRankType.Member):
                    yield return Entry("other_player_button_setofficer",
                        () => Ask("guild_setofficer", new SetGuildOfficerCommand(player.ID).Execute));
                    break;
                // Member is not null here, since the rank Leader was read from it. The command
                // gets the own ID, because whoever revolts wants to lead himself.
                case (GuildRankType.Officier or GuildRankType.Member, GuildRankType.Leader) when Member!.CanBeRevoltedAgainst(own):
                    yield return Entry("other_player_button_revolt",
                        new SetGuildLeaderCommand(GameModel.Players.Own.ID)) with
                    { NeedsConfirmation = true };
                    break;
            }
            // Comes on top of the switch: a leader sees setofficer and kick for a member, but only
            // kick for someone invited. An officer gets no such entry until he has been made a
            // member.
            if (leads && rank is GuildRankType.Member or GuildRankType.Invited)
                yield return Entry("other_player_button_kick", Kick) with { ButtonColor = ColorProvider.FontColors.Red };
        }
    }

    /// <summary>The own hero beside him; once more, and he is gone.</summary>
    private void Compare()
    {
        if (ScreenManager.CurrentScreen?.CloseSubScreensAtPos(ScreenPosition.Left) == true) return;
        new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
    }

    /// <summary>
    /// Passes over panes in Own mode, since Compare puts the own hero beside him. Without another
    /// pane nothing happens.
    /// </summary>
    private static void ToggleDescription() =>
        ScreenManager.CurrentScreen?.Subscreens.OfType<CharacterStatsScreen>()
            .FirstOrDefault(pane => pane.Properties.Mode != CharacterScreenMode.Own)?.ToggleDescription();

    private void Set(FriendStatus status) => new SetFriendStatusCommand(status, player.ID, _ => onChanged()).Execute();

    private void Invite()
    {
        if (player.NoGroupInvite) Say("other_player_error_player_not_interested_title", "other_player_error_player_not_interested_text");
        else Ask("invite_player", new InviteToGuildCommand(player.ID).Execute);
    }

    /// <summary>During a tournament his points leave with him.</summary>
    private void Kick()
    {
        var kick = new RemoveGuildMemberCommand(player.ID);
        if (!GameModel.GuildTournament.IsActive || Member?.Rank == GuildRankType.Invited)
        {
            Ask("guild_kick", kick.Execute);
            return;
        }
        // The points are read only after the ranking has arrived. If the request fails, no
        // question is asked and so nobody is kicked.
        Fetch(new GroupTournamentRankingOwnGroupRequest(), response =>
        {
            long points = GameModel.GuildTournament.GetMember(player.ID)?.Points ?? 0;
            if (response.Success)
                Ask("guild_kick_confirmation_title", "gt_kick_dialog_text",
                    [.. NameAndLevel, points.ToNumberString(), TournamentMembers.ToNumberString()], kick.Execute);
        });
    }

    /// <summary>
    /// Turns a subject into two text IDs: guild_kick gives guild_kick_confirmation_title and
    /// guild_kick_confirmation_text.
    /// </summary>
    private void Ask(string subject, Action then) => Ask(subject + "_confirmation_title", subject + "_confirmation_text", NameAndLevel, then);

    /// <summary>
    /// Destroys hangs on the title ID alone, so both ways through Kick have to use this very title;
    /// with another one the flag would be false.
    /// </summary>
    private static void Ask(string titleTextID, string contentTextID, string[] values, Action then) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = titleTextID, ContentTextID = contentTextID, ContentTextValues = values, ForceShowCancelButton = true, OKAction = then,
        Destroys = titleTextID == "guild_kick_confirmation_title", Sign = Sign.Hero
    }).Execute();
}
