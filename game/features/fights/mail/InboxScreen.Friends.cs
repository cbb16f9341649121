/*
 * Runs the friends of the inbox: it fills the list, sets the buttons for the selected friend, and
 * shows him beside the list or, upright, in a menu. _shownFriendID keeps who was chosen last, and
 * InitFriends compares it with whoever stands in the selected row after a change. The buttons also
 * follow OnAskingChanged, which locks the removal while a request is under way.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InboxScreen
{
    private long _shownFriendID;

    private Friend? SelectedFriend => GameModel.Friends.GetFriendByIndex(_friendList.SelectedIndex);

    protected override void OnAskingChanged() => UpdateFriendButtons();

    /// <summary>The list has changed, and somebody else may stand in the selected row.</summary>
    private void InitFriends()
    {
        if (!Visible) return;
        UpdateFriends();
        if (_tabs.Tab == FriendsTab && SelectedFriend?.PlayerID != _shownFriendID) Refresh();
    }

    private void UpdateFriends()
    {
        _friendList.Show(GameModel.Friends.Count, (row, i) => row.UpdateItem(GameModel.Friends.GetFriendByIndex(i)));
        _emptyFriends.Shown = GameModel.Friends.Count == 0;
        UpdateFriendButtons();
    }

    private void UpdateFriendButtons()
    {
        // Writing needs the status Friend, while any selected entry can be removed.
        _friendMailWrite.Shown = SelectedFriend is { FriendStatus: FriendStatus.Friend };
        _friendMailWrite.Hindrance = WritingHindrance;
        _friendRemoveButton.Shown = SelectedFriend != null;
        _friendRemoveButton.Interactable = !IsAsking;
    }

    private void OnFriendSelectionChanged()
    {
        UpdateFriendButtons();
        if (SelectedFriend is not { } friend) return;
        _shownFriendID = friend.PlayerID;
        if (ScreenManager.IsLandscape) ShowBeside(new ShowFriendCommand(_friendList.SelectedIndex));
        else if (GameModel.Players.TryGetPlayer(friend.PlayerID, OpenFriendMenu, out var player, useUpToDatePlayerData: true)) OpenFriendMenu(player);
    }

    private void OpenFriendMenu(Player? friend)
    {
        // The player may arrive late. No menu opens if he is missing, the screen is hidden, or
        // another friend is selected by then.
        if (friend != null && Visible && friend.ID == SelectedFriend?.PlayerID) new OpenFriendContextMenuAction(friend, InitFriends).Execute();
    }

    private void OnNewMailToFriendClicked()
    {
        if (SelectedFriend is { } friend) new OpenMailCommand(MailScreenMode.Create, friend.Name).Execute();
    }

    private void OnRemoveFriend()
    {
        // The response is not looked at; the list is filled again from the model, unless the
        // screen is hidden.
        if (SelectedFriend is { } friend) Ask(new SetFriendStatusCommand(FriendStatus.Neutral, friend.PlayerID, _ => InitFriends()));
    }
}
