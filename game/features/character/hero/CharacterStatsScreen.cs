/*
 * Shows the figures of one player, or in own mode those of a companion or the doll. RegisterEvents
 * ties the screen to the model and the event bus, and nearly all that arrives there ends in
 * Refresh, which works out anew what is visible and fills it. Three things steer Refresh: the
 * player found by Player, whether the chest is open, and the static ShowDescription, which
 * outlives a single screen. When a pet is shown there is no player, so the pane is hidden and only
 * OnPetsChanged has work to do.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The numbers of whoever is shown beside it, and in their place, on request, his chest or his own words.</summary>
public sealed partial class CharacterStatsScreen : AInventoryScreen<CharacterScreenProperties>
{
    /// <summary>
    /// These are indices of hourglass items, not amounts: CelebrateItem turns index 2 into 10
    /// hourglasses and index 5 into 100.
    /// </summary>
    private const int Hundred = 5, Ten = 2;

    /// <summary>
    /// The player whose events are being listened to. Player is computed afresh from Properties at
    /// each call, so without this copy UnregisterEvents could address somebody else and leave the
    /// handlers on the first one.
    /// </summary>
    private Player? _shown;

    protected override NavigationSection NavigationSection => ShowsPet ? NavigationSection.Stable : NavigationSection.None;
    protected override StagePage UprightPage => StagePage.Left;
    public override ScreenType Type => ScreenType.CharacterStats;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(PlayerIconSprites))];

    /// <summary>Who reads about one player wants to read about the next one too.</summary>
    public static bool ShowDescription { get; set; }

    private OwnPlayer Own => GameModel.Players.Own;
    /// <summary>
    /// A pet rules out any player, then the one named in Properties wins, then the own player in
    /// own mode. In another mode without a named player the result is null, and Refresh hides the
    /// pane.
    /// </summary>
    private Player? Player => ShowsPet ? null : Properties.Player ?? (IsOwn ? Own : null);
    private bool IsOwn => Properties.Mode == CharacterScreenMode.Own;

    protected override bool StandsWith(ScreenType other) => other == ScreenType.CharacterPortrait;

    protected override void RegisterEvents()
    {
        _shown = Player;
        _shown?.Register(Refresh);
        _shown?.Stats.Register(Refresh);
        GameModel.Towers.Own.Register(Refresh);
        if (_shown == Own)
        {
            GameModel.Achievements.Register(Refresh);
            GameModel.Album.Register(Refresh);
            GameModel.Ressources.Register(Refresh);
        }
        // Beside the screen of the pets, that tells which pet to show and when.
        if (ShowsPet && !IsSubscreen)
        {
            GameModel.Pets.Own.Register(OnPetsChanged);
            GameModel.Ressources.Register(OnPetsChanged);
        }
        if (EventBus.Instance is not { } events) return;
        events.OnItemStartDragEvent += ShowWhoEats;
        events.OnItemDroppedEvent += CelebrateItem;
        events.OnCompanionChangedEvent += Show;
        events.ChestClickedEvent += ToggleChest;
    }

    /// <summary>
    /// Takes off whatever any branch of RegisterEvents may have put on, without asking the
    /// conditions again, as their answers can differ by now. A handler added there needs its
    /// counterpart here.
    /// </summary>
    protected override void UnregisterEvents()
    {
        _shown?.Unregister(Refresh);
        _shown?.Stats.Unregister(Refresh);
        GameModel.Towers.Own.Unregister(Refresh);
        GameModel.Achievements.Unregister(Refresh);
        GameModel.Album.Unregister(Refresh);
        GameModel.Ressources.Unregister(Refresh);
        GameModel.Pets.Own.Unregister(OnPetsChanged);
        GameModel.Ressources.Unregister(OnPetsChanged);
        if (EventBus.Instance is not { } events) return;
        events.OnItemStartDragEvent -= ShowWhoEats;
        events.OnItemDroppedEvent -= CelebrateItem;
        events.OnCompanionChangedEvent -= Show;
        events.ChestClickedEvent -= ToggleChest;
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (ShowsPet) SetPetsBottomContent(framePanel);
        else base.SetBottomContent(framePanel);
    }

    public override void OnOpenScreen()
    {
        // Refresh reads whether the chest is open, so the chest has to be closed first for the
        // numbers and icons to appear.
        _chest.Close();
        Refresh();
        if (Player == Own && Own.HasAlbum) AskForAlbum();
    }

    /// <summary>
    /// Closing does more than hide the chest: it also ends its listening to the inventory and the
    /// event bus.
    /// </summary>
    public override void OnCloseScreen() => _chest.Close();

    public override void OnRefocusScreen() => Refresh();

    // The place that it belongs to has its own sounds.
    public override void OnAfterOpenedScreen() { }

    /// <summary>What he says about himself instead of what he can do.</summary>
    public void ToggleDescription()
    {
        ShowDescription = !ShowDescription;
        Refresh();
    }

    private void Refresh()
    {
        _pane.Shown = Player != null;
        // Stands before the early return because a pet leaves Player null and its view would
        // otherwise not be brought up to date.
        OnPetsChanged();
        if (Player is not { } player) return;
        // The flag may still be set from a look at another player; for the own player the numbers
        // are shown all the same.
        bool isDescribed = ShowDescription && player != Own;
        _numbers.Shown = !_chest.IsOpen && !isDescribed;
        _description.Shown = !_chest.IsOpen && isDescribed;
        _icons.Shown = !_chest.IsOpen;
        _descriptionText.Text = player.Description.Trim().Length > 0
            ? TagStripper.StripBadTags(player.Description)
            : LocaProvider.Localize("description_placeholder_view");
        _icons.Show(player);
        // The companion is tried first, then the doll, and the player's own numbers are what
        // remains. So a choice of Doll without a doll in the model, or any look at a foreign
        // player, ends in the last branch, where canBuy is true in own mode alone.
        if (IsOwn && PlayerHelper.GetCompanion(GameModel, Properties.Companion) is { } companion) _numbers.SetStats(companion);
        else if (IsOwn && Properties.Companion == CompanionType.Doll && PlayerHelper.GetDoll(GameModel) is { } doll)
            _numbers.SetStatsDoll(doll, player);
        else _numbers.SetStats(player, canBuy: IsOwn);
    }

    /// <summary>
    /// Stores the choice in Properties, from where Refresh reads whose numbers to set. Outside own
    /// mode the event is ignored, since the player shown there has no companions to choose from
    /// here.
    /// </summary>
    private void Show(CompanionType companion)
    {
        if (!IsOwn) return;
        Properties.Companion = companion;
        Refresh();
    }

    private void ToggleChest()
    {
        if (!IsOwn) return;
        if (_chest.IsOpen) _chest.Close();
        else _chest.Open();
        // The chest switches only itself on and off; the numbers, description and icons that it
        // covers follow in Refresh.
        Refresh();
    }

    /// <summary>One question at a time, and not every moment: the answer changes the very things that lead here.</summary>
    private void AskForAlbum()
    {
        // Nothing is sent while the album is up to date or while the same request is still on its
        // way, so repeated drops don't pile up requests.
        if (!GameModel.Album.NeedsUpdate || ARequest.IsRequestInProgress(RequestNames.PlayerPollScrapbook)) return;
        new PlayerPollScrapbookRequest
        {
            ResponseAction = response =>
            {
                // The count is static and is reset only after it has been shown. After a failed
                // answer it stays as it is, and a later successful one can still announce it.
                int found = Album.FoundNewItems;
                if (!response.Success || found < 1) return;
                FloatingTextManager.Create(_icons.Album, $"+{found.ToNumberString()}");
                Album.ResetFoundNewItems();
            }
        }.Execute();
    }

    private void CelebrateItem(Item item, DragDropArea area)
    {
        // The messages rise from icons that describe the shown player, so a drop counts only while
        // that is the own one.
        if (Player != Own) return;
        // An hourglass is announced wherever it lands. A potion needs the inventory as its target
        // and a potion of the same attribute in the icon bar, for GetPotion gives null otherwise
        // and there is no place for the message.
        if (item.Type == ItemType.Hourglass)
        {
            int count = item.Index switch { Ten => 10, Hundred => 100, _ => 1 };
            FloatingTextManager.Create(_icons.Hourglass, "+" + ResourceLocaHelper.LocalizeHourglass(count));
        }
        else if (item.IsPotion && area == DragDropArea.Inventory
            && _icons.GetPotion(Own, ModelEnumExtensions.ToPotionAttributeType(item.Index)) is { } place)
            FloatingTextManager.CreateLocalized(place, item.Index > 15 ? "floating_text_life_potion_prolonged" : "floating_text_potion_prolonged");
        // Reached after a drop of any kind of item, not just those with a message.
        if (Own.HasAlbum) AskForAlbum();
    }
}
