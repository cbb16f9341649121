/*
 * Shows one person with equipment, title and progress, be it the own hero, another player, a
 * companion or the doll. Properties hold mode, player and chosen companion; nearly every change
 * ends in Refresh, which finds the sitter, switches the parts and then fills them through
 * SetCompanion, SetDoll or SetPlayer. Opening and refocusing go through SetScreenMode, which first
 * clears what was left of a dragged item. Switching companions takes the way over the event bus,
 * so that other listeners such as the chest follow. News and tutorials are tried after opening,
 * one at a time.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The picture side of somebody: who he is, what he wears, and who fights beside him. His numbers are a pane of their own.</summary>
public sealed partial class CharacterPortraitScreen : AInventoryScreen<CharacterScreenProperties>
{
    // What is told here, and not where it was found.
    private static readonly UnlockType[] UnlocksToTestFor =
    [
        UnlockType.MirrorShards, UnlockType.MirrorCompleted, UnlockType.Album, UnlockType.HolyGrail, UnlockType.Doll
    ];

    public override ScreenType Type => ScreenType.CharacterPortrait;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [CompanionPortrait.Sprites];

    protected override string? AmbientSound =>
        ScreenManager.IsLandscape && ScreenManager.CurrentScreenType is ScreenType.HallOfFame or ScreenType.GlobalHallOfFame ? "halloffame" : null;

    /// <summary>The own screen comes back on the one that it showed last.</summary>
    public CompanionType CurrentCompanion
    {
        get => Properties.Companion;
        // The last choice is remembered for the own mode alone, so looking at somebody else does
        // not change it.
        set
        {
            Properties.Companion = value;
            if (IsOwn) CharacterScreenProperties.LastCompanion = value;
        }
    }

    private OwnPlayer Own => GameModel.Players.Own;
    /// <summary>
    /// Null for pets, and in other modes when no player was handed over. Refresh then stops after
    /// setting up the containers, pets and buttons.
    /// </summary>
    private Player? Player => ShowsPet ? null : Properties.Player ?? (IsOwn ? Own : null);
    private bool IsOwn => Properties.Mode == CharacterScreenMode.Own;
    /// <summary>
    /// The own guild is read from the model and not from the player. No guild gives an empty name,
    /// which hides the guild button.
    /// </summary>
    private string GuildName => Player == Own ? GameModel.Guilds.Own?.Name ?? "" : Player?.GuildName ?? "";

    /// <summary>
    /// Besides the person shown, the own inventory, tower and guild are listened to, because
    /// companions, doll and title depend on them.
    /// </summary>
    protected override void RegisterEvents()
    {
        Listen(Player, Refresh);
        Listen(Player?.Inventory, Refresh);
        if (ShowsPet) Listen(GameModel.Ressources, SetPets);
        Listen(Own.OwnInventory, Refresh);
        Listen(GameModel.Towers.Own, Refresh);
        Listen(GameModel.Guilds.Own, Refresh);
        EventBus.Instance?.OnActiveItemChangedEvent += OnActiveItemChanged;
        EventBus.Instance?.OnCompanionChangedEvent += OnCompanionChanged;
        // A fight or a brew may have held back what it brought.
        GameModel.PostponedResponses.Release(PostponedResponses.Numbers);
    }

    protected override void UnregisterEvents()
    {
        // The callbacks of a shard in flight compare it with this field, so clearing it turns them
        // into no-ops and hides the flying image.
        _shard = null;
        EventBus.Instance?.OnActiveItemChangedEvent -= OnActiveItemChanged;
        EventBus.Instance?.OnCompanionChangedEvent -= OnCompanionChanged;
    }

    public override void OnOpenScreen()
    {
        SetScreenMode();
        // In landscape these screens can stand beside this one, and then the album is not polled
        // from here.
        bool isAskedElsewhere = ScreenManager.IsLandscape && ScreenManager.CurrentScreenType is ScreenType.Character or ScreenType.HallOfFame;
        if (!ShowsPet && !isAskedElsewhere && GameModel.Album is { HasAlbumHelper: true, NeedsUpdate: true })
            new PlayerPollScrapbookRequest().Execute();
    }

    public override void OnRefocusScreen()
    {
        SetScreenMode();
        TryUnlockNewMirrorShard();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Handed to AfterDialogs instead of being called here, so that news does not compete with
        // an open dialog.
        if (IsOwn && OpenCharacterCommand.IsInCharacterScreen()) AfterDialogs(TryShowSpecial);
    }

    /// <summary>
    /// The board of action buttons can open and close at any time, so what it covers is checked on
    /// every frame.
    /// </summary>
    public override void Frame()
    {
        _guildButton.Interactable = !_actionButtons.CoversGuild;
        // Only the ends of the bar would look out behind the board.
        _progress.Shown = !_actionButtons.CoversGuild;
        _inventory.HoldsHandsUp = _actionButtons.CoversGuild;
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        _actionButtons.HandleKeyInput();
        // Left wins if both keys went down in the same frame.
        int step = Keys.WentDown(Key.Left) ? -1 : Keys.WentDown(Key.Right) ? 1 : 0;
        if (step == 0) return;
        // The keys follow the same rule as the arrow buttons: where those are hidden, there is
        // nobody to step to.
        if (ShowsPet) _petContainer?.GoTo(step);
        else if (_previous.Shown) GoTo(step);
    }

    /// <summary>
    /// Shows one thing per call: the first that can be shown ends the search, and the mirror shard
    /// has its turn last.
    /// </summary>
    private void TryShowSpecial()
    {
        if (new OpenCharacterTutorialAction().TryExecute()) return;
        if (Restrictions.HasDoll(GameModel) && new ShowTutorialAction(TutorialCategory.Doll).TryExecute()) return;
        if (OpenFeatureUnlockedCommand.TryCreate(Own.FeatureUnlocks, GameModel, out var celebration, UnlocksToTestFor)) celebration.Execute();
        else TryUnlockNewMirrorShard();
    }

    private void SetScreenMode()
    {
        // Both must happen before Refresh: upright, it picks the lower part by _hasActiveItem and
        // may show the tooltip of a waiting item, which hiding afterwards would take away again.
        _hasActiveItem = _editToolTip.ForceHide = false;
        _inventory.HideToolTips();
        Refresh();
        _actionButtons.SetAttackButton(lureHero: Properties.Mode == CharacterScreenMode.Underworld);
    }

    private void Refresh()
    {
        // Goes first, since it sets the sitter that the steps below rely on.
        SetContainers();
        SetPets();
        _actionButtons.SetPlayer(Player, Properties.Mode, SourceScreenInfo);
        if (Player is not { } player) return;
        if (Companion is { } companion) SetCompanion(companion);
        else if (Doll is { } doll) SetDoll(doll);
        else SetPlayer(player);
        if (ScreenManager.IsPortrait) RefreshPage(player);
    }

    private void SetPlayer(Player player)
    {
        // The own hero may also be shown in another mode; his items can be dragged only in the own
        // one.
        bool isOwn = IsOwn && _sitter == Sitter.Hero;
        _portrait.SetPlayer(player, Type);
        // Takes the shard in flight out of the set, so that its tile stays empty until it lands.
        // With pieces 0111 and the shard 0100, the mirror shows 0011.
        _mirror.CurrentTiles = _sitter == Sitter.Hero ? player.MirrorPieces & ~TileOnItsWay : MirrorTiles.None;
        // While a shard is on its way even a complete mirror stays fully visible, so that the
        // landing can be seen.
        _glass.Alpha = Own.Mirror && _shard == null ? WholeMirrorAlpha : 1;
        ShowTitle(player.Name, GuildName, player.Character.Class, player.Character.Level);
        ShowExperience(player.XP, player.XPNext);
        _levelToolTip.GetValues = () =>
            [player.XP.ToNumberString(), player.XPNext.ToNumberString(), CharacterLocaHelper.LocalizeCalling(player.Character)];
        _wear.Area = isOwn ? DragDropArea.Inventory : DragDropArea.None;
        _inventory.SetInventory(player, canDrag: isOwn);
    }

    private void SetCompanion(Companion companion)
    {
        SetCompanionPortrait(companion.CompanionType, companion.Class, companion.Level);
        // XPNext of 0 marks a companion without experience; the bar then counts levels towards the
        // hero's, such as 40 of 55.
        if (companion.XPNext > 0) ShowExperience(companion.XP, companion.XPNext);
        else ShowTraining(companion.Level, Own.Character.Level);
        _inventory.SetInventory(companion.Inventory, companion.CompanionType);
    }

    private void SetDoll(Doll doll)
    {
        // The doll has no class or level of its own here and borrows the hero's.
        SetCompanionPortrait(CompanionType.Doll, Own.Character.Class, Own.Character.Level);
        // Makes room for the doll's hint, which lies in the same place. ShowProgress brings the
        // bar back for the next sitter.
        _experience.Shown = false;
        _inventory.SetInventory(doll.Inventory, CompanionType.Doll);
    }

    private void SetCompanionPortrait(CompanionType type, Class calling, int level)
    {
        _companion.CurrentCompanion = type;
        // The drop area follows the one shown, so that an item let go on the portrait is meant for
        // this companion.
        _wear.Area = type.GetDragDropArea();
        ShowTitle(CompanionPortrait.NameOf(type), "", calling, level);
    }

    private void OnActiveItemChanged(Item? item, DragDropArea origin, int slotNumber)
    {
        if (Player == null) return;
        // Whoever carries a thing to the portrait does not want to hear about faces.
        _editToolTip.ForceHide = item != null;
        // Null means the item was let go. An item from the own chest is not explained beside
        // somebody else's equipment.
        if (item == null || (origin == DragDropArea.FortressChest && !IsOwn)) _inventory.HideToolTips();
        else _inventory.ShowToolTip(item);
        if (ScreenManager.IsPortrait) OfferPlacesFor(item);
    }

    /// <summary>
    /// Answers GoTo as well as switches made elsewhere, so Refresh has its place here and not in
    /// GoTo.
    /// </summary>
    private void OnCompanionChanged(CompanionType companion)
    {
        if (!IsOwn) return;
        CurrentCompanion = companion;
        Refresh();
    }

    private void OnFriendChanged()
    {
        // The answer may come after the screen has been left.
        if (Visible) SetScreenMode();
    }

    /// <summary>In the own guild's hall, whoever is shown can be dealt with as a member.</summary>
    private void OnExpandAction()
    {
        // The mode is Guild afterwards, so a second click changes nothing.
        if (Properties.Mode != CharacterScreenMode.Other) return;
        (Properties.Mode, Properties.Guild) = (CharacterScreenMode.Guild, GameModel.Guilds.Own);
        Refresh();
    }

    /// <summary>Through the player, his companions and the doll, as far as he has them.</summary>
    private void GoTo(int step)
    {
        // Enum.GetValues repeats a value that has several names. Without Distinct, IndexOf would
        // find the first of the twins each time and stepping forward would stick there. None is
        // always in the list, so it is never empty.
        var all = Enum.GetValues<CompanionType>().Distinct().Where(type => type switch
        {
            CompanionType.None => true,
            CompanionType.Doll => Restrictions.HasDoll(GameModel),
            _ => PlayerHelper.GetCompanion(GameModel, type) != null
        }).ToList();
        // Adding the count keeps the sum from going negative: with 4 entries, from index 0 one
        // step back gives (0 - 1 + 4) % 4 = 3. A companion no longer in the list has index -1, and
        // a step forward then lands on the player.
        CurrentCompanion = all[(all.IndexOf(CurrentCompanion) + step + all.Count) % all.Count];
        PlayerSoundHelper.PlayCompanionSound(CurrentCompanion);
        EventBus.Instance?.OnCompanionChanged(CurrentCompanion);
    }

    /// <summary>
    /// Gives the two values for the chest's tooltip, used places and all places: 12 places with 7
    /// filled give "7" and "12".
    /// </summary>
    private string[] CountChest()
    {
        var inventory = Own.OwnInventory;
        // The chest takes up the end of the extension, so the entries before it are left out.
        // Empty places hold an item of type None and are not counted.
        int used = inventory.BackpackExtension.TakeLast(inventory.ChestSize).Count(item => item.Type != ItemType.None);
        return [used.ToNumberString(), inventory.ChestSize.ToNumberString()];
    }

    private void OnPlayerNameClicked()
    {
        // Without a player or with an empty name the click does nothing.
        if (Player is { Name.Length: > 0 } player)
            new OpenRankingForPlayerCommand(player.Name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();
    }

    /// <summary>
    /// Needs no test for an empty name, since SetContainers hides the button in that case.
    /// </summary>
    private void OnGuildNameClicked() => new OpenRankingForGuildCommand(GuildName, RankingType.Guilds, openIfGuildNotFound: false).Execute();
    private void OnPortraitClicked() => new OpenScreenAction<CharacterScreenProperties>(ScreenType.CharacterEdit, Properties).Execute();
    private void OnLevelUpClicked() => new OpenCompanionLevelUpCommand(CurrentCompanion).Execute();
    private void OnSwapItemsWithDollClicked() => Ask(new SwapItemsAction(DragDropArea.Doll));
    private static void OnTreasureChestClicked() => EventBus.Instance?.OnChestClicked();
}
