/*
 * Shows one character, whether the own hero, a companion, the doll or another player, and follows
 * the models behind it. Refresh is the centre: model changes, opening and refocusing all lead to
 * it, and it sets the common buttons before handing over to ShowCompanion, ShowDoll or ShowPlayer.
 * Which one is chosen depends on the mode and on CurrentCompanion, which both live in the screen's
 * properties. Stepping sideways sets the companion and raises an event; this screen hears that
 * event too and refreshes through Show.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The picture side of somebody: who he is, what he wears, and who fights beside him. His numbers are a pane of their own.</summary>
public sealed partial class CharacterPortraitScreen : AInventoryScreen<CharacterScreenProperties>
{
    // What is told here, and not where it was found.
    private static readonly UnlockType[] News =
    [
        UnlockType.MirrorShards, UnlockType.MirrorCompleted, UnlockType.Album, UnlockType.HolyGrail, UnlockType.Doll
    ];

    /// <summary>
    /// The player whose changes are being listened to. Player is worked out anew at each call and
    /// may give another by the time of unregistering, so the one registered is kept here.
    /// </summary>
    private Player? _shown;

    public override ScreenType Type => ScreenType.CharacterPortrait;
    protected override IReadOnlyList<Core.Content.ContentIdentifier> PreloadList =>
    [
        Core.Content.ContentManager.IdentifierHelper(typeof(CompanionSprites))
    ];

    /// <summary>The own screen comes back on the one that it showed last.</summary>
    public CompanionType CurrentCompanion
    {
        get => Properties.Companion;
        // Looking at somebody else leaves the remembered companion as it was.
        set
        {
            Properties.Companion = value;
            if (IsOwn) CharacterScreenProperties.LastCompanion = value;
        }
    }

    private OwnPlayer Own => GameModel.Players.Own;
    /// <summary>
    /// Null while the pets show, and also in any mode but the own one when no player was given.
    /// Refresh hides the pane then.
    /// </summary>
    private Player? Player => ShowsPet ? null : Properties.Player ?? (IsOwn ? Own : null);
    private bool IsOwn => Properties.Mode == CharacterScreenMode.Own;

    protected override void RegisterEvents()
    {
        _shown = Player;
        _shown?.Register(Refresh);
        _shown?.Inventory.Register(Refresh);
        if (ShowsPet)
        {
            GameModel.Ressources.Register(SetPets);
            Own.OwnInventory.Register(SetPets);
        }
        GameModel.Towers.Own.Register(Refresh);
        GameModel.Guilds.Own?.Register(Refresh);
        EventBus.Instance?.OnActiveItemChangedEvent += LookAt;
        EventBus.Instance?.OnCompanionChangedEvent += Show;
        // A fight or a brew may have held back what it brought.
        foreach (string message in new[] { "ownplayersave", "resources" })
            GameModel.PostponedResponses.RemovePostponedMessageType(message, handlePostponedMessages: true);
    }

    protected override void UnregisterEvents()
    {
        _shard = null;
        _shown?.Unregister(Refresh);
        _shown?.Inventory.Unregister(Refresh);
        // These two were registered only if the pets were showing, but they are removed in either
        // case, because that may have changed since.
        GameModel.Ressources.Unregister(SetPets);
        Own.OwnInventory.Unregister(SetPets);
        GameModel.Towers.Own.Unregister(Refresh);
        GameModel.Guilds.Own?.Unregister(Refresh);
        EventBus.Instance?.OnActiveItemChangedEvent -= LookAt;
        EventBus.Instance?.OnCompanionChangedEvent -= Show;
    }

    public override void OnOpenScreen()
    {
        Refresh();
        // The album is asked for only when neither the hero's own screen nor the hall of fame is
        // open.
        if (!ShowsPet && GameModel.Album is { HasAlbumHelper: true, NeedsUpdate: true } && !ScreenManager.IsOpen(ScreenType.Character)
            && !ScreenManager.IsOpen(ScreenType.HallOfFame))
            new PlayerPollScrapbookRequest().Execute();
    }

    public override void OnRefocusScreen()
    {
        Refresh();
        TryUnlockNewMirrorShard();
    }

    public override void OnAfterOpenedScreen()
    {
        // The tests here also act: each TryExecute may start a tutorial. The first that does ends
        // the method, so celebrations and mirror shards do not run over it.
        if (!IsOwn || !OpenCharacterCommand.IsInCharacterScreen() || new OpenCharacterTutorialAction().TryExecute()
            || (Restrictions.HasDoll(GameModel) && new ShowTutorialAction(TutorialCategory.Doll).TryExecute())) return;
        // Only the unlocks listed in News are celebrated here. A new shard gets its turn when none
        // of them is waiting.
        if (OpenFeatureUnlockedCommand.TryCreate(Own.FeatureUnlocks, GameModel, out var celebration, News)) celebration.Execute();
        else TryUnlockNewMirrorShard();
    }

    protected override void HandleKeyInput()
    {
        // Left wins if both keys go down in the same frame.
        int step = Keys.WentDown(Key.Left) ? -1 : Keys.WentDown(Key.Right) ? 1 : 0;
        if (step == 0) return;
        // The visible arrow button stands for having somebody to step to, so the keys obey the
        // same rule as the buttons.
        if (ShowsPet) _petContainer?.GoTo(step);
        else if (_previous.Shown) GoTo(step);
    }

    private void Refresh()
    {
        bool hasOthers = IsOwn && (Restrictions.HasCompanions(GameModel) || Restrictions.HasDoll(GameModel));
        _previous.Shown = hasOthers;
        _next.Shown = hasOthers;
        _chest.Shown = IsOwn && Own.OwnInventory.ChestSize > 0;
        // The "or" belongs to the pattern: the swap shows for the hero or his doll, and in both
        // cases only in own mode with a doll.
        _swap.Shown = IsOwn && Restrictions.HasDoll(GameModel) && CurrentCompanion is CompanionType.None or CompanionType.Doll;
        _pane.Shown = Player != null;
        // Done before the early return, since with the pets showing there is no player and the
        // rest is skipped.
        SetPets();
        if (Player is not { } player) return;
        // A companion or doll that the player does not have falls through to the hero himself.
        if (IsOwn && PlayerHelper.GetCompanion(GameModel, CurrentCompanion) is { } companion) ShowCompanion(companion);
        else if (IsOwn && CurrentCompanion == CompanionType.Doll && PlayerHelper.GetDoll(GameModel) is { } doll) ShowDoll(doll);
        else ShowPlayer(player);
    }

    private void ShowPlayer(Player player)
    {
        // Not the same as IsOwn, which is the mode: the own hero can also be looked at from a
        // guild list. Dragging and wearing need both.
        bool isSelf = player == Own;
        _portrait.SetPlayer(player, Type);
        _about.Text = TagStripper.StripBadTags(player.Description);
        // A piece still on its way is masked out: pieces 0111 without 0100 leave 0011. Other
        // players' mirrors stay empty.
        _mirror.CurrentTiles = isSelf ? player.MirrorPieces & ~TileOnItsWay : MirrorTiles.None;
        ShowFace(isPortrait: true);
        ShowTitle(player.Name, isSelf ? GameModel.Guilds.Own?.Name ?? "" : player.GuildName, player.Character.Class, player.Character.Level);
        ShowExperience(player.XP, player.XPNext);
        _wear.Area = IsOwn && isSelf ? DragDropArea.Inventory : DragDropArea.None;
        _editFace.Interactable = isSelf && ScreenManager.ScreenPool.Has(ScreenType.CharacterEdit);
        _train.Shown = false;
        _attack.Shown = !isSelf;
        _lure.Shown = !isSelf && Properties.Mode == CharacterScreenMode.Underworld && Restrictions.HasUnderworld(GameModel);
        // In guild mode the own hero has a menu too.
        _more.Shown = !isSelf || Properties.Mode == CharacterScreenMode.Guild;
        _inventory.SetInventory(player.Inventory, player.Character.Class, DragDropArea.Inventory, canDrag: IsOwn && isSelf,
            hasTwoHands: true, player);
    }

    private void ShowCompanion(Companion companion)
    {
        var type = companion.CompanionType;
        ShowOther(type, Core.Content.ContentManager.GetContent<CompanionSprites>()?.GetCompanion(companion.Class), companion.Class, companion.Level);
        ShowExperience(companion.XP, companion.XPNext);
        // A companion can be trained only while below the hero's level; at level 50 beside a hero
        // of 50 the button is gone.
        _train.Shown = companion.Level < Own.Character.Level;
        // A warrior holds his weapon with both hands when he fights for somebody else.
        _inventory.SetInventory(companion.Inventory, companion.Class, type.GetDragDropArea(), canDrag: true, hasTwoHands: type != CompanionType.Vida);
    }

    private void ShowDoll(Doll doll)
    {
        var hero = Own.Character.Class;
        // The doll has no class or level of its own and borrows the hero's, which is why its
        // experience bar is hidden.
        ShowOther(CompanionType.Doll, Core.Content.ContentManager.GetContent<CompanionSprites>()?.Doll, hero, Own.Character.Level);
        _experience.Shown = false;
        _train.Shown = false;
        _inventory.SetInventory(doll.Inventory, hero, DragDropArea.Doll, canDrag: true, hasTwoHands: InventoryHelper.HasDollSecondarySlot(hero));
    }

    /// <summary>
    /// Sets what companions and the doll have in common and turns off what belongs to players.
    /// Experience, training and inventory are left to the caller.
    /// </summary>
    private void ShowOther(CompanionType type, Sprite? face, Class calling, int level)
    {
        ShowFace(isPortrait: false);
        _companionFace.Sprite = face;
        _wear.Area = type.GetDragDropArea();
        _editFace.Interactable = false;
        _attack.Shown = false;
        _more.Shown = false;
        // The number of the enum value is part of the text id, so renumbering the enum would
        // change the names shown.
        ShowTitle(LocaProvider.Localize($"tower_goto_{(int)type}"), "", calling, level);
    }

    private void ShowExperience(long experience, long next)
    {
        _experience.Shown = next > 0;
        // With nothing left to reach, next is 0. The bar is hidden then, and its maximum stays at
        // 1 so that its range is not empty.
        _experience.Max = Math.Max(1, next);
        _experience.Value = experience;
        _experience.Text.Text = $"{Artwork.InText(Sign.Experience)} {experience.ToNumberString()} / {next.ToNumberString()}";
    }

    private void LookAt(Item? item, DragDropArea area, int slot)
    {
        // An item from the fortress chest marks its places only on the own hero's screen.
        if (item == null || (area == DragDropArea.FortressChest && !IsOwn)) _inventory.HidePlaces();
        else _inventory.ShowPlaces(item);
    }

    /// <summary>Through the player, his companions and the doll, as far as he has them.</summary>
    private void GoTo(int step)
    {
        // GetValues repeats a value that has two names, and Distinct keeps such a one from being
        // visited twice.
        var all = Enum.GetValues<CompanionType>().Distinct().Where(type => type switch
        {
            CompanionType.None => true,
            CompanionType.Doll => Restrictions.HasDoll(GameModel),
            _ => PlayerHelper.GetCompanion(GameModel, type) != null
        }).ToList();
        // Adding the count keeps the index from going negative: with four entries, a step of -1
        // from 0 gives 3. None is always in the list, so the count is at least 1.
        var next = all[(all.IndexOf(CurrentCompanion) + step + all.Count) % all.Count];
        CurrentCompanion = next;
        // There is no refresh here; it comes through Show, which listens to this event.
        EventBus.Instance?.OnCompanionChanged(next);
    }

    private void Show(CompanionType companion)
    {
        if (!IsOwn) return;
        CurrentCompanion = companion;
        Refresh();
    }

    private void EditFace() => new OpenScreenAction<CharacterScreenProperties>(ScreenType.CharacterEdit, Properties).Execute();

    private void GoToRank()
    {
        // For a companion or the doll the ribbon bears another name, so a click on it leads
        // nowhere.
        if (Player is { Name.Length: > 0 } player && CurrentCompanion == CompanionType.None)
            new OpenRankingForPlayerCommand(player.Name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();
    }

    private void GoToGuild()
    {
        // The name itself, since a guild may be called anything.
        string guild = Player == Own ? GameModel.Guilds.Own?.Name ?? "" : Player?.GuildName ?? "";
        if (guild.Length > 0) new OpenRankingForGuildCommand(guild, RankingType.Guilds, openIfGuildNotFound: false).Execute();
    }

    private void Attack() => new AttackPlayerCommand(Player, FightOrigin.HallOfFameHeroes).Execute();
    /// <summary>
    /// Player can be null only while the whole pane is hidden, and this button with it.
    /// </summary>
    private void Lure() => new UnderworldLureHeroCommand(Player!).Execute();
    private void ShowActions() => new OpenPlayerContextMenuAction(Player!, Refresh).Execute();

    private void TrainCompanion() => new OpenCompanionLevelUpCommand(CurrentCompanion).Execute();
    private void SwapWithDoll() => Ask(new SwapItemsAction(DragDropArea.Doll));
}
