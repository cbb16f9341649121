/*
 * Shows the stats of a player or companion, or the page of a pet, depending on the mode in the
 * properties. Model changes and event bus messages mostly end in Refresh, which derives from the
 * mode, the chest and _isDescribed what is visible and fills it again. Handlers therefore change
 * their state first and call Refresh last. Apart from that, changes to the own player lead to a
 * delayed album request, whose answer may raise a message over the album icon.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The numbers of whoever is shown beside it, and in their place, on request, his chest or his own words.</summary>
public sealed partial class CharacterStatsScreen : AInventoryScreen<CharacterScreenProperties>
{
    private const double AlbumDelaySeconds = 1.5;

    /// <summary>
    /// Holds for this opening of the screen, while the static ShowDescription outlives it and is
    /// consulted at the next one.
    /// </summary>
    private bool _isDescribed;
    private Routine? _albumQuestion;
    /// <summary>
    /// Clock reading of the last album answer. AskForAlbumSoon ignores a change that comes at the
    /// very same reading, or question and answer could set each other off without end.
    /// </summary>
    private double _albumAnsweredAt;

    protected override NavigationSection NavigationSection => ShowsPet ? NavigationSection.Stable : NavigationSection.None;
    public override ScreenType Type => ScreenType.CharacterStats;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(PlayerIconSprites)), CompanionPortrait.Sprites];

    /// <summary>Who reads about one player of a list wants to read about the next one too.</summary>
    public static bool ShowDescription { get; set; }

    /// <summary>
    /// Null in pet mode, and also when another player's page has no player set. In own mode a
    /// missing player falls back to the own one.
    /// </summary>
    public Player? Player => ShowsPet ? null : Properties.Player ?? (IsOwn ? Own : null);
    public CompanionType CurrentCompanion => IsOwn ? Properties.Companion : CompanionType.None;

    private OwnPlayer Own => GameModel.Players.Own;
    private bool IsOwn => Properties.Mode == CharacterScreenMode.Own;

    protected override bool StandsWith(ScreenType other) => other == ScreenType.CharacterPortrait;

    protected override void RegisterEvents()
    {
        Listen(Player, Refresh);
        Listen(Player?.Stats, Refresh);
        Listen(GameModel.Towers.Own, Refresh);
        // Album, achievements and resources belong to the own player, so the page of somebody else
        // need not follow them.
        if (Player == Own)
        {
            Listen(Own, AskForAlbumSoon);
            Listen(GameModel.Achievements, Refresh);
            Listen(GameModel.Album, Refresh);
            Listen(GameModel.Ressources, Refresh);
        }
        // Beside the screen of the pets, that tells which pet to show and when.
        if (ShowsPet && !IsSubscreen)
        {
            Listen(GameModel.Pets.Own, OnPetsChanged);
            Listen(GameModel.Ressources, OnPetsChanged);
        }
        // Without an event bus only the model listeners above are in place. Each handler added
        // here needs its counterpart in UnregisterEvents, or it would be called twice after the
        // next registration.
        if (EventBus.Instance is not { } events) return;
        events.OnItemStartDragEvent += ShowWhoEats;
        events.OnItemDroppedEvent += OnItemDropped;
        events.OnCompanionChangedEvent += OnCompanionChanged;
        events.ChestClickedEvent += OnChestClicked;
    }

    protected override void UnregisterEvents()
    {
        if (EventBus.Instance is not { } events) return;
        events.OnItemStartDragEvent -= ShowWhoEats;
        events.OnItemDroppedEvent -= OnItemDropped;
        events.OnCompanionChangedEvent -= OnCompanionChanged;
        events.ChestClickedEvent -= OnChestClicked;
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (ShowsPet) SetPetsBottomContent(framePanel);
        else base.SetBottomContent(framePanel);
    }

    public override void OnOpenScreen()
    {
        // Goes through the field, not the Chest property, which would build a chest just to close
        // it.
        _chest?.CloseChest();
        // The description stays open only for other players, and only when the current screen is
        // one of these three lists.
        _isDescribed = ShowDescription && Player != Own
            && ScreenManager.CurrentScreenType is ScreenType.GuildInfo or ScreenType.GuildMemberList or ScreenType.HallOfFame;
        Refresh();
        // The own album is asked for at once, without the delay used for changes. For another
        // player the request goes out only if he has an album and the own album has its helper and
        // needs an update.
        if (Player == Own) AskForAlbum();
        else if (Player is { HasAlbum: true } && GameModel.Album is { HasAlbumHelper: true, NeedsUpdate: true })
            new PlayerPollScrapbookRequest().Execute();
    }

    public override void OnCloseScreen() => _chest?.CloseChest();

    // The place that it belongs to has its own sounds.
    public override void OnAfterOpenedScreen() { }

    public void ToggleDescription() => SetDescriptionVisible(!_isDescribed);

    /// <summary>What he says about himself instead of what he can do.</summary>
    public void SetDescriptionVisible(bool visible)
    {
        // Sets both flags, so the choice holds now and for the next player opened from a list.
        ShowDescription = _isDescribed = visible;
        Refresh();
    }

    private void Refresh()
    {
        _pane.Shown = _sign.Shown = Player != null;
        // Has to come before the return below: in pet mode Player is null, and the pet page would
        // otherwise never be updated.
        OnPetsChanged();
        if (Player is not { } player) return;
        // An open chest wins over description and stats, and hides the icon bar as well. A chest
        // that was never built counts as closed.
        bool showsChest = _chest is { ChestIsOpen: true };
        (_statsView.Shown, _description.Shown, _buttonBar.Shown) = (!showsChest && !_isDescribed, !showsChest && _isDescribed, !showsChest);
        if (_isDescribed) _descriptionText.Show(player);
        SetPlayerButtons(player);
        _statsView.Mode = Properties.Mode;
        _statsView.SetStats(player, CurrentCompanion);
        if (ScreenManager.IsPortrait) ShowHead(player);
    }

    private void SetPlayerButtons(Player player)
    {
        _buttonBar.UpdateRank(player);
        _buttonBar.UpdateAlbum(player);
        _buttonBar.UpdateMountIcon(player);
        _buttonBar.UpdatePotions(player);
        // The last fixed icon has two uses: the creator mark for another player who carries the
        // flag, the hourglass for everybody else.
        if (player != Own && player.SpecialFlags.HasFlag(PlayerSpecialFlags.OfficalCreator)) _buttonBar.UpdateCreator();
        else _buttonBar.UpdateHourglass(player);
    }

    private void ShowHead(Player player)
    {
        // A companion with data of its own shows its class and level. The doll without such data
        // borrows those of the player, and any other case shows the player himself.
        if (PlayerHelper.GetCompanion(GameModel, CurrentCompanion) is { } companion) _head.Show(CurrentCompanion, companion.Class, companion.Level);
        else if (CurrentCompanion == CompanionType.Doll) _head.Show(CurrentCompanion, player.Character.Class, player.Character.Level);
        else _head.Show(player, Type);
    }

    private void OnCompanionChanged(CompanionType companion)
    {
        if (!IsOwn) return;
        // CurrentCompanion reads this property, so it must be written before Refresh.
        Properties.Companion = companion;
        Refresh();
    }

    private void OnChestClicked()
    {
        if (!IsOwn) return;
        // The first click builds the chest through the property. Refresh follows the switch
        // because it reads ChestIsOpen.
        if (Chest.ChestIsOpen) Chest.CloseChest();
        else Chest.OpenChest();
        Refresh();
    }

    /// <summary>Several changes in a row lead to one question, after the last of them.</summary>
    private void AskForAlbumSoon()
    {
        // Every answer may change the hero, also this one.
        if (_albumAnsweredAt == Clock.RealTime) return;
        // Stopping the waiting routine starts the delay anew: changes at 0 and 1 seconds lead to a
        // question at 2.5 seconds at the earliest.
        _albumQuestion?.Stop();
        _albumQuestion = Run(Ask());

        IEnumerator<Wait> Ask()
        {
            yield return Wait.RealSeconds(AlbumDelaySeconds);
            // An answer that is on its way may know nothing of the last change yet.
            yield return Wait.Until(() => !ARequest.IsRequestInProgress(RequestNames.PlayerPollScrapbook));
            AskForAlbum();
        }
    }

    private void AskForAlbum()
    {
        if (!Own.HasAlbum) return;
        new PlayerPollScrapbookRequest
        {
            ResponseAction = response =>
            {
                _albumAnsweredAt = Clock.RealTime;
                int found = Album.FoundNewItems;
                // By the time of the answer the screen may be hidden or show somebody else. The
                // count is then left without a reset, as no message has told of the new items.
                if (!response.Success || found < 1 || !Visible || Player != Own) return;
                FloatingTextManager.Create(_buttonBar.AlbumTransform, $"+{found.ToNumberString()}");
                Album.ResetFoundNewItems();
            }
        }.Execute();
    }

    private void OnItemDropped(Item item, DragDropArea area)
    {
        // An hourglass is announced wherever it is dropped. A potion needs the inventory area and
        // an icon with its attribute, so one that is not among the player's potions raises no
        // message.
        if (Player != Own) return;
        if (item.Type == ItemType.Hourglass)
            FloatingTextManager.Create(_buttonBar.HourGlassTransform,
                "+" + ResourceLocaHelper.LocalizeHourglass(ItemPictures.HourglassesIn(item.Index)));
        else if (item.IsPotion && area == DragDropArea.Inventory
            && _buttonBar.GetPotionTransform(Own, ModelEnumExtensions.ToPotionAttributeType(item.Index)) is { } place)
            FloatingTextManager.CreateLocalized(place,
                item.Index == ItemPictures.LifePotion ? "floating_text_life_potion_prolonged" : "floating_text_potion_prolonged");
    }
}
