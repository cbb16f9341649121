using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What can be done with the player who is shown.</summary>
internal sealed partial class CharacterActionButtons : Component, IFrameStep
{
    private long _shownSeconds;

    public event Action? FriendChangeEvent;
    /// <summary>The board unfolds in the own guild's hall.</summary>
    public event Action? ExpandActionsEvent;

    public Player? Player { get; private set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; private set; }
    public bool IsOtherPlayer => Player is not (null or OwnPlayer);
    public bool Expanded => _board.Shown;
    /// <summary>In a wide window the unfolded board lies on the guild's name and on its own tools.</summary>
    public bool CoversGuild => Expanded && ScreenManager.IsLandscape;

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static AScreen? CurrentScreen => ScreenManager.Instance?.CurrentScreen;
    private bool CanFriend => Player!.FriendStatus != FriendStatus.Friend;
    private bool CanIgnore => Player!.FriendStatus != FriendStatus.Ignore;
    private string[] NameAndLevel => [Player!.Name, Player.Character.Level.ToString(LocaProvider.CurrentCultureInfo)];
    private CharacterStatsScreen? StatsPane => CurrentScreen?.Subscreens.OfType<CharacterStatsScreen>().LastOrDefault(pane => pane.Player == Player);

    public void SetPlayer(Player? player, CharacterScreenMode mode, HZSourceScreenInfo? source)
    {
        (Player, SourceScreenInfo) = (player, source);
        ShowTools();
        _leaveGuild.Shown = _findGuild.Shown = player is OwnPlayer && mode == CharacterScreenMode.Guild;
        if (!IsOtherPlayer) return;
        _message.Interactable = Restrictions.CanSendMail(Model);
        _message.Show(Sign.Write, "action_write", _message.Interactable ? "compose" : "mail_too_young");
        if (CanFriend) _friend.Show(Sign.Friend, "action_friend", "other_player_button_friend");
        else _friend.Show(Sign.Minus, "action_unfriend", "other_player_button_unfriend");
        if (CanIgnore) _ignore.Show(Sign.Ignore, "action_ignore", "other_player_button_ignore");
        else _ignore.Show(Sign.Chat, "action_unignore", "other_player_button_unignore");
        var member = mode == CharacterScreenMode.Guild ? Member : null;
        SetGuildButtons(member == null ? GuildRankType.None : OwnRank, member?.Rank ?? GuildRankType.None,
            member?.CanBeRevoltedAgainst(OwnRank) == true);
    }

    /// <param name="lureHero">He is looked at in order to be lured, so the board starts unfolded.</param>
    public void SetAttackButton(bool lureHero)
    {
        _lure.Interactable = UnderworldViewHelper.LureHindranceID == null;
        _lure.Show(Sign.Lure, "underworld_lure", UnderworldViewHelper.LureHindranceID ?? "lure_hero_button");
        _lure.Shown = Restrictions.HasUnderworld(Model);
        _board.Shown = lureHero && _lure.Shown && IsOtherPlayer;
        LayRows();
    }

    public void HandleKeyInput()
    {
        if (!IsOtherPlayer) return;
        var keys = GameLoop.Current.Input;
        foreach (var (key, tile) in _keypad)
        {
            if (!keys.WentDown(key) || !tile.Shown || !tile.Interactable) continue;
            GameLoop.Current.Focus.Select(null);
            if (key == Key.Keypad7) Toggle();
            else tile.Clicked.Raise();
            return;
        }
    }

    /// <summary>Counts down to the next free fight.</summary>
    public void Frame()
    {
        ShowTools();
        _attackTime.Shown = _attack.Shown && !Model.Arena.HasFreeTry;
        long seconds = (long)Model.Arena.SecondsLeft;
        if (_attackTime.Shown && seconds != _shownSeconds) _attackTime.Text = TimeLocaHelper.LocalizeDuration(_shownSeconds = seconds);
    }

    private void ShowTools() => _attack.Shown = _expand.Shown = IsOtherPlayer && !CoversGuild;

    private void Toggle()
    {
        if (Expanded) OnCollapseClicked();
        else OnExpandClicked();
    }

    private void OnExpandClicked()
    {
        if (CurrentScreen?.Type == ScreenType.GuildInfo) ExpandActionsEvent?.Invoke();
        _board.Shown = true;
    }

    private void OnCollapseClicked() => _board.Shown = false;
    private void OnFightClicked() => new AttackPlayerCommand(Player, FightOrigin.HallOfFameHeroes).Execute();
    private void OnLureClicked() => new UnderworldLureHeroCommand(Player!).Execute();
    private void OnMessageClicked() => new OpenMailCommand(MailScreenMode.Create, Player!.Name).Execute();

    /// <summary>A wide window puts the own hero beside him, and takes him away again at the second click.</summary>
    private void OnCompareClicked()
    {
        var own = Model.Players.Own;
        if (ScreenManager.IsPortrait)
            new OpenScreenAction<CharacterCompareScreenProperties>(ScreenType.CharacterCompare,
                new() { PlayerLeft = own, PlayerRight = Player, SourceScreenInfo = SourceScreenInfo }).Execute();
        else if (CurrentScreen?.CloseSubScreensAtPos(ScreenPosition.Left) == false)
        {
            StatsPane?.SetDescriptionVisible(false);
            new ShowPlayerCommand(own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
        }
    }

    /// <summary>Changes between his words and his numbers.</summary>
    private void OnDescriptionClicked()
    {
        if (ScreenManager.IsLandscape) StatsPane?.ToggleDescription();
        else
            new ShowPlayerCommand(Player!.Name, ScreenPosition.Default, CharacterScreenMode.Other, sourceScreenInfo: SourceScreenInfo)
            {
                Section = CharacterScreenSection.Stats
            }.Execute();
    }

    private void OnFriendClicked() =>
        Confirm(CanFriend ? "friend_player" : "unfriend_player", Sign.Friend,
            SetFriendStatus(CanFriend ? FriendStatus.Friend : FriendStatus.Neutral));

    private void OnIgnoreClicked() =>
        Confirm(CanIgnore ? "ignore_player" : "unignore_player", Sign.Ignore,
            SetFriendStatus(CanIgnore ? FriendStatus.Ignore : FriendStatus.Neutral));

    private SetFriendStatusCommand SetFriendStatus(FriendStatus status) => new(status, Player!.ID, _ => FriendChangeEvent?.Invoke());

    private void Confirm(string subject, Sign sign, ACommand then) => new OpenDialogAction(Question(subject, sign, then)).Execute();

    private DialogScreenProperties Question(string subject, Sign sign, ACommand then) => new()
    {
        TitelTextID = subject + "_confirmation_title", ContentTextID = subject + "_confirmation_text", ContentTextValues = NameAndLevel,
        ForceShowCancelButton = true, OKAction = then.Execute, Sign = sign
    };
}
