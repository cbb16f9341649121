/*
 * Fills the lists of letters, fights and friends and carries out what their rows and buttons ask
 * for. Each list has a Show method that redraws rows, counters and buttons, and a chosen handler
 * that calls it before opening the selected entry. Letters and fights are remembered by ID, so the
 * change handlers can find the row again after the model has moved it. When the remembered entry
 * is gone and its tab is open, Reselect is called. Deletions pass through Confirm or Ask first,
 * and their callbacks check that the screen and tab are still the right ones.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the three lists hold, and what can be done with it.</summary>
public sealed partial class InboxScreen
{
    // What stands beside the list. The lists themselves only know a row, and rows move.
    private long _chosenMailID, _chosenCombatID;

    private Message? SelectedMail => GameModel.Messages.GetMessageFromIndex(_mails.SelectedIndex);
    /// <summary>
    /// Without a selection the log is not asked at all, and the result is null.
    /// </summary>
    private CombatLogEntry? SelectedCombat => _fights.SelectedIndex < 0 ? null : GameModel.CombatLog.GetCombatLogFromIndex(_fights.SelectedIndex);
    private Friend? SelectedFriend => GameModel.Friends.GetFriendByIndex(_friends.SelectedIndex);

    private void ShowMails()
    {
        var messages = GameModel.Messages;
        _mails.Show(messages.StoredMessages, (row, i) =>
        {
            if (messages.GetMessageFromIndex(i) is { } message) row.Show(message);
        });
        _mailCount.Text = $"{messages.MessageCount.ToNumberString()} / {messages.Capacity.ToNumberString()}";
        // The counter turns to the warning colour from the NearlyFull share upwards; a capacity of
        // zero keeps the normal one.
        _mailCount.Color = messages.Capacity > 0 && messages.MessageCount >= NearlyFull * messages.Capacity ? Roles.OnWood[Role.Bad] : Caption.Cream;
        _write.Interactable = Restrictions.CanSendMail(GameModel);
        _write.Tip(_write.Interactable ? "compose" : "mail_too_young");
        _burnAll.Interactable = messages.MessageCount > 0;
        // The pattern fails for null as well as for news, so the button is also off when nothing
        // is selected.
        _burn.Interactable = SelectedMail is { IsAdminNews: false };
        ShowEmpty(MailTab, messages.StoredMessages);
    }

    private void ShowFights()
    {
        var log = GameModel.CombatLog;
        // Counted before the rows are drawn, because each row is told whether there is room for
        // another pin. Empty lookups do not count.
        int pinned = Enumerable.Range(0, log.Count).Count(i => log.GetCombatLogFromIndex(i) is { IsMarked: true });
        _fights.Show(log.Count, (row, i) =>
        {
            // The list may fill the same row many times. Taking the handler off first, which does
            // nothing when it is absent, keeps it attached once; otherwise one click would switch
            // the mark several times.
            row.Marked -= OnMarkCombatLogClicked;
            row.Marked += OnMarkCombatLogClicked;
            if (log.GetCombatLogFromIndex(i) is { } entry) row.Show(entry, GameModel, canPin: pinned < MaxPinBattles);
        });
        _pinCount.Text = $"{pinned} / {MaxPinBattles}";
        _pinCount.Color = pinned >= MaxPinBattles ? Roles.OnWood[Role.Bad] : Caption.Cream;
        _watch.Interactable = _forgetFight.Interactable = SelectedCombat != null;
        _revenge.Shown = SelectedCombat is { FightType: FightType.FortDefend };
        ShowEmpty(BattlesTab, log.Count);
    }

    private void ShowFriends()
    {
        _friends.Show(GameModel.Friends.Count, (row, i) =>
        {
            if (GameModel.Friends.GetFriendByIndex(i) is { } friend) row.Show(friend);
        });
        _writeToFriend.Shown = SelectedFriend is { FriendStatus: FriendStatus.Friend };
        _writeToFriend.Interactable = Restrictions.CanSendMail(GameModel);
        _removeFriend.Shown = SelectedFriend != null;
        // Off while a question is pending. OnAskingChanged calls this method again, so the button
        // follows that state.
        _removeFriend.Interactable = !IsAsking;
        ShowEmpty(FriendsTab, GameModel.Friends.Count);
    }

    /// <summary>The selection follows its letter. When that is gone, the one that has moved into its row is shown.</summary>
    private void OnMessagesChanged()
    {
        // The row is looked up by ID and selected before ShowMails, since the buttons there depend
        // on SelectedMail. If the letter moved from row 2 to row 3, the selection goes to 3
        // without the letter being opened again.
        int row = GameModel.Messages.GetIndexFromID(_chosenMailID);
        if (row >= 0) _mails.SelectIndexSilently(row);
        ShowMails();
        if (ScreenManager.IsPortrait) UpdateNavigation();
        if (row < 0 && _tabs.Tab == MailTab) Reselect();
    }

    private void OnCombatLogChanged()
    {
        // The same order as for letters: first the selection follows the fight, then ShowFights
        // sets the buttons by it.
        int row = GameModel.CombatLog.GetIndexFromID(_chosenCombatID);
        if (row >= 0) _fights.SelectIndexSilently(row);
        ShowFights();
        if (row < 0 && _tabs.Tab == BattlesTab) Reselect();
    }

    /// <summary>As if its row had been clicked.</summary>
    public void SelectMail(Message message)
    {
        _mails.SelectedIndex = GameModel.Messages.GetIndexFromID(message.ID);
        _mails.ScrollToSelection();
    }

    private void OnMailChosen()
    {
        // Comes before the early return, so the buttons are also brought up to date when the
        // selection has become empty. The ID of the last letter is kept in that case.
        ShowMails();
        if (SelectedMail is not { } message) return;
        _chosenMailID = message.ID;
        new ShowMessageCommand(message.ID).Execute();
    }

    private void OnFightChosen()
    {
        ShowFights();
        if (SelectedCombat is not { } entry) return;
        _chosenCombatID = entry.ID;
        // Upright, a menu offers what can be done with the fight; in a wide window the opponent is
        // shown beside the list.
        if (ScreenManager.IsPortrait) new OpenCombatLogContextMenuAction(entry, OnViewCombatLogClicked).Execute();
        else ShowBeside(CombatItem.ShowOpponent(entry));
    }

    private void OnFriendChosen()
    {
        ShowFriends();
        if (_friends.SelectedIndex < 0) return;
        // The wide window hands the row index to a command. Upright, the player's data is needed
        // for the menu: when TryGetPlayer has it, the menu opens at once, otherwise ShowMenu is
        // left with it as the callback.
        if (ScreenManager.IsLandscape) ShowBeside(new ShowFriendCommand(_friends.SelectedIndex));
        else if (SelectedFriend is { } friend
            && GameModel.Players.TryGetPlayer(friend.PlayerID, ShowMenu, out var player, useUpToDatePlayerData: true)) ShowMenu(player);
    }

    /// <summary>Whoever was shown before does not stay beside another row while the next one is looked up.</summary>
    private void ShowBeside(ACommand? show)
    {
        // Both sides are emptied first, so a null command simply leaves nothing beside the list.
        ClosePanesAt(ScreenPosition.Left);
        ClosePanesAt(ScreenPosition.Right);
        show?.Execute();
    }

    private void ShowMenu(Player? friend)
    {
        // The answer can come late. Without a player, with the screen hidden or with another
        // friend selected by then, no menu opens.
        if (friend != null && Visible && friend.ID == SelectedFriend?.PlayerID) new OpenFriendContextMenuAction(friend, ShowFriends).Execute();
    }

    private static void OnNewMessageClicked() => new OpenMailCommand(MailScreenMode.Create).Execute();

    private void OnNewMailToFriendClicked()
    {
        if (SelectedFriend is { } friend) new OpenMailCommand(MailScreenMode.Create, friend.Name).Execute();
    }

    /// <summary>News stay until the game takes them away.</summary>
    private void OnDeleteMessage()
    {
        if (_tabs.Tab != MailTab || SelectedMail is not { IsAdminNews: false } message) return;
        // The message is captured here, so the letter named in the question is the one deleted,
        // even if the selection moves before the player agrees.
        Confirm("delete_message_confirmation_title", "delete_message_confirmation_text",
            [MailLocaHelper.LocalizeSender(message.Sender), MailLocaHelper.LocalizeSubject(message.Subject)],
            () => new DeleteMessageCommand(message.ID, _ => AfterDeletion()).Execute());
    }

    private void OnDeleteAllMessagesClicked()
    {
        // Stands in place of a message ID and means all of them.
        const long All = -1;
        if (GameModel.Messages.MessageCount < 1) return;
        Confirm("purge_inbox_confirmation_title", "purge_inbox_confirmation_text", [GameModel.Messages.MessageCount.ToNumberString()],
            () => new DeleteMessageCommand(All, _ => AfterDeletion()).Execute());
    }

    private void AfterDeletion()
    {
        // By the time the answer arrives the player may have left the letters. The callers drop
        // the response, so the list is redrawn whatever it says.
        if (!Visible || _tabs.Tab != MailTab) return;
        ShowMails();
        Reselect();
    }

    private void OnViewCombatLogClicked()
    {
        if (SelectedCombat is { } entry)
            Ask(new FightViewCombatLogCommand(entry.ID, entry.FightType,
                new OpenFightScreenCommand(entry.FightType, isReplay: true, level: 0) { UserTriggered = true }.UnlessLate()));
    }

    private void OnRevengeAttackFortressClicked()
    {
        if (SelectedCombat is { } entry) new OpenFortressAttackScreen(entry.ID).Execute();
    }

    private void OnDeleteCombatLogClicked()
    {
        if (SelectedCombat is { } entry) Ask(new DeleteCombatLogCommand(entry.ID));
    }

    /// <summary>The pin moves at once, and back again when the server does not want it.</summary>
    private void OnMarkCombatLogClicked(long id)
    {
        if (GameModel.CombatLog.GetCombatLogFromID(id) is not { } entry) return;
        // ChangeMark is a toggle, so a second Move undoes the first: an unpinned fight is pinned
        // at once, and unpinned again when the response reports no success.
        Move();
        new MarkCombatLogCommand(id, entry.IsMarked, response =>
        {
            if (!response.Success) Move();
        }).Execute();

        void Move()
        {
            // The model is changed even when the screen is hidden; just the work on the list is
            // skipped then.
            GameModel.CombatLog.ChangeMark(id);
            if (!Visible) return;
            // The changed mark can put the fight in another row, so its row is looked up anew. The
            // selection goes to the fight that was pinned, which need not be the one chosen
            // before; in that case the last step shows its opponent too.
            _fights.SelectIndexSilently(GameModel.CombatLog.GetIndexFromID(id));
            ShowFights();
            if (ScreenManager.IsLandscape && _tabs.Tab == BattlesTab && id != _chosenCombatID) OnFightChosen();
        }
    }

    private void OnRemoveFriend()
    {
        if (SelectedFriend is not { } friend) return;
        Ask(new SetFriendStatusCommand(FriendStatus.Neutral, friend.PlayerID, _ =>
        {
            // The answer may come after the player has left the friends, and Reselect would then
            // act on another tab.
            if (!Visible || _tabs.Tab != FriendsTab) return;
            ShowFriends();
            Reselect();
        }));
    }

    /// <summary>
    /// Redraws the friends because their remove button depends on IsAsking.
    /// </summary>
    protected override void OnAskingChanged() => ShowFriends();
}
