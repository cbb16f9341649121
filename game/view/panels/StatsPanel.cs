/*
 * Brings the player and his purse onto the labels. Changes of the own player lead to ShowPlayer,
 * changes of the purse to ShowPurse, which sets two running numbers; these write the amounts
 * through ShowCoins and ShowMushrooms. Both handlers ask IsConnected first, which turns the stats
 * off when there is no connection. GameModel must be set before events are registered or
 * StatsVisible becomes true.
 */
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Who plays, and what he owns. Without a player the name of the game stands here.</summary>
public sealed partial class StatsPanel : APanel
{
    private const long MostWithRoom = 999_999_999;

    /// <summary>A player is there.</summary>
    public bool StatsVisible
    {
        get => _stats.Node.ActiveSelf;
        set
        {
            _stats.Shown = value;
            _title.Shown = !value && !RegistrationPanelMode;
            if (!value)
            {
                // Whoever comes next has not gained what he brings along.
                _coins.Value = _mushrooms.Value = null;
                _face.SetPlayer(null);
                _unsaved.Shown = false;
                return;
            }
            var server = GameModel!.Server;
            SetMushroomDisplay(true);
            UnsavedCharacterButtonInteractable = true;
            _hero.Interactable = !server.IsPreLaunch;
            // Only a speed world that is not active closes the dealer.
            _dealer.Interactable = !server.IsSpeed || server.IsSpeedServerActive;
        }
    }

    /// <summary>The steps of a new hero take the room.</summary>
    public bool RegistrationPanelMode
    {
        get;
        set
        {
            field = value;
            // Stats and title go together with the node, and which of the two is chosen beneath it
            // stays as it was.
            Node.SetActive(!value);
        }
    }

    public bool UnsavedCharacterButtonInteractable { set => _unsaved.Interactable = value; }

    /// <summary>Some would rather not see what they have to spend.</summary>
    public void SetMushroomDisplay(bool isActive)
    {
        // The setting wins over the caller: with HideMushrooms even true hides both amounts.
        bool isShown = isActive && !GameModel!.Settings.HideMushrooms;
        _mushroomPurse.Shown = isShown;
        _foldedMushrooms.Shown = isShown;
    }

    /// <summary>
    /// The actions are assigned and not added, so opening twice still leaves one of each.
    /// ClosePanel takes them away.
    /// </summary>
    public override void OpenPanel()
    {
        _dealer.OnEnterAction = () => new NavigationButtonHighlightCommand(NavigationSection.Dealer, InteractionMode.Enter).Execute();
        _dealer.OnExitAction = () => new NavigationButtonHighlightCommand(NavigationSection.Dealer, InteractionMode.Exit).Execute();
    }

    public override void ClosePanel() => _dealer.OnEnterAction = _dealer.OnExitAction = null;

    /// <summary>Each language writes its numbers in its own way.</summary>
    public override void Localize()
    {
        // Unlike IsConnected, this leaves the stats as they are when there is no model or
        // connection.
        if (GameModel is not { Server.IsConnected: true, Ressources: var purse }) return;
        ShowPlayer();
        // Written directly and not through the running numbers, because the amounts are the same
        // and only their spelling changes.
        ShowCoins(purse.Coins);
        ShowMushrooms(purse.Mushrooms);
    }

    protected override void RegisterEvents()
    {
        GameModel!.Players.Own.Register(ShowPlayer);
        GameModel.Ressources.Register(ShowPurse);
        EventBus.Instance?.OnFeatureUnlocksChangedEvent += CountShards;
        EventBus.Instance?.OnPreLogoutEvent += ClearMarks;
    }

    /// <summary>
    /// Mirrors RegisterEvents handler for handler. One that is added there and forgotten here would
    /// go on writing into this panel. A missing model is tolerated here, but not there.
    /// </summary>
    public override void UnregisterEvents()
    {
        GameModel?.Players.Own.Unregister(ShowPlayer);
        GameModel?.Ressources.Unregister(ShowPurse);
        EventBus.Instance?.OnFeatureUnlocksChangedEvent -= CountShards;
        EventBus.Instance?.OnPreLogoutEvent -= ClearMarks;
    }

    private void ShowPlayer()
    {
        if (!IsConnected()) return;
        var own = GameModel!.Players.Own;
        _face.SetPlayer(own);
        _name.Text = own.Name;
        _guild.Text = own.GuildName;
        _calling.Sign = Signs.Of(own.Character.Class);
        _level.Text = own.Character.Level.ToNumberString();
        // If XPNext is 0, the bar still gets a maximum of 1, while the text below shows the real
        // 0.
        _experience.Max = Math.Max(1, own.XPNext);
        _experience.Value = own.XP;
        _experience.Text.Text = $"{Artwork.InText(Sign.Experience)} {own.XP.ToNumberString()} / {own.XPNext.ToNumberString()}";
        _creator.Shown = own.SpecialFlags.HasFlag(PlayerSpecialFlags.OfficalCreator);
        _unsaved.Shown = IsUnsaved || NeedsValidation;
        PlaceExperience();
        // If both reasons hold, the unsaved character comes first, as it does in SaveNow.
        _unsaved.Tip(IsUnsaved ? "character_not_saved_yet" : "validation_resend_popup_title");
    }

    private string Describe()
    {
        var own = GameModel!.Players.Own;
        // A player without a guild gets no empty brackets.
        string guild = own.GuildName.Length > 0 ? $" ({own.GuildName})" : "";
        return $"{own.Name.MakeWhite()}{guild}\n" + LocaProvider.Localize(
            "exp_bar_popup", own.XP.ToNumberString(), own.XPNext.ToNumberString(), CharacterLocaHelper.LocalizeCalling(own.Character));
    }

    private void ShowPurse()
    {
        if (!IsConnected()) return;
        var purse = GameModel!.Ressources;
        // Must be read before the new values are set below. A Value of null, as for a player who
        // has just come, counts as no gain. From 10 to 13 gives 3 and a floating text; a gain of 1
        // or a loss gives none.
        long gained = purse.Mushrooms - (_mushrooms.Value ?? purse.Mushrooms);
        if (gained >= 2 && !GameModel.Settings.HideMushrooms)
            FloatingTextManager.Create(_mushroomPurse, "+" + ResourceLocaHelper.LocalizeMushrooms(gained));
        (_coins.Value, _mushrooms.Value) = (purse.Coins, purse.Mushrooms);
    }

    /// <summary>
    /// The folded purse shows silver just below ten gold. From exactly ten on, integer division
    /// leaves whole gold only.
    /// </summary>
    private void ShowCoins(long coins)
    {
        // The limit counts in silver, as coins does. At 999,999,999 the amount is still written in
        // full; one more, and it is cut to whole gold and shortened.
        _goldPurse.Amount = coins > MostWithRoom
            ? ResourceLocaHelper.LocalizeAndShorten(coins / Money.SilverOfGold)
            : ResourceLocaHelper.LocalizeCoinsNoIcon(coins, showSilver: true);
        // A beginner pays in silver, and there is room for it as long as there is little gold.
        _foldedGold.Text = coins < 10 * Money.SilverOfGold
            ? ResourceLocaHelper.LocalizeCoinsNoIcon(coins, showSilver: true)
            : Shorten(coins / Money.SilverOfGold);
    }

    private void ShowMushrooms(long mushrooms)
    {
        _mushroomPurse.Amount = mushrooms.ToNumberString();
        // 9,999 is still written out, and 10,000 becomes "10k".
        _foldedMushrooms.Text = Shorten(mushrooms);
    }

    /// <summary>At most four letters: "12k", "1.9M".</summary>
    private static string Shorten(long amount) => amount switch
    {
        < 10_000 => amount.ToString(LocaProvider.CurrentCultureInfo),
        < 1_000_000 => $"{amount / 1000}k",
        < 10_000_000 => $"{Tenths(amount / 100_000)}M",
        < 1_000_000_000 => $"{amount / 1_000_000}M",
        < 10_000_000_000 => $"{Tenths(amount / 100_000_000)}G",
        _ => $"{amount / 1_000_000_000}G"
    };

    /// <summary>
    /// Takes a number of tenths. For 1,950,000 Shorten passes 19, which gives "1.9": amounts are
    /// cut, not rounded up. 2,000,000 passes 20 and gives "2", and the decimal sign follows the
    /// language.
    /// </summary>
    private static string Tenths(long count) => (count / 10.0).ToString("0.#", LocaProvider.CurrentCultureInfo);

    /// <summary>
    /// More than a question: without a connection it also turns StatsVisible off, which clears
    /// numbers, face and save button. Callers have to return on false before they write anything.
    /// </summary>
    private bool IsConnected()
    {
        if (GameModel!.Server.IsConnected) return true;
        StatsVisible = false;
        return false;
    }

    private bool IsUnsaved => PlayerPrefHandling.IsUnsaved(GameModel!);

    /// <summary>
    /// All three must hold: no SSO account, a mail that is not validated, and an SSO state that is
    /// neither of the two named. One that fails is enough to drop the demand.
    /// </summary>
    private bool NeedsValidation => !PlayerPrefHandling.HasSso(GameModel!) && GameModel!.Server is
    {
        EmailValid: not EmailValidationState.Validated, SSOValidated: not (ValidationState.Validated or ValidationState.ConnectedNoMail)
    };

    private void CountShards() => _shards.UpdateAmount(SectionNews.MirrorShards(GameModel!));

    /// <summary>
    /// StatsVisible does not reset these two. Without this the shards would stay until the unlocks
    /// change again.
    /// </summary>
    private void ClearMarks(Player player)
    {
        _shards.UpdateAmount(0);
        _creator.Shown = false;
    }

    private void OnSaveCharacterClicked()
    {
        // Where the screen allows no such dialogs, the town opens first and SaveNow follows as its
        // after-action. Without a ScreenManager the comparison with true fails, and SaveNow runs
        // at once.
        if (ScreenManager.Instance?.CurrentScreenType.DoesNotAllowAccountManagementDialogs() == true)
            new OpenTownCommand(afterOpenAction: SaveNow).Execute();
        else SaveNow();
    }

    /// <summary>
    /// The state is asked anew, as it may have changed since the button was shown. If the character
    /// is saved and the mail validated, nothing happens.
    /// </summary>
    private void SaveNow()
    {
        if (IsUnsaved) new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
        else if (GameModel!.Server.EmailValid != EmailValidationState.Validated) new ResendValidationMailCommand().Execute();
    }

    private static void OpenDealer() => new OpenDealerCommand().Execute();
    private static void OpenCharacter() => new OpenCharacterCommand().Execute();
}
