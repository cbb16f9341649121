/*
 * Shows the next foe of a dungeon, the one just beaten, or news about keys, depending on the mode
 * in the properties. OnOpenScreen decides which parts are visible, fills them through
 * ShowNextFight, ShowVictory or Tell, and has Arrange place them last. Frame keeps the fight
 * button up to date, and OnOkButtonClicked turns a click or key into the command that fits the
 * mode. When the model changes, OnDungeonsChanged compares the foe with the one on show and
 * refills the screen or leaves it.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A dungeon and whoever stands in the way there. It also brings the news of the map beside it.</summary>
public sealed partial class DungeonScreen : AHZScreen<DungeonScreenProperties>
{
    /// <summary>
    /// Written by ShowNextFight only. ShowVictory shows it again without asking the model, where
    /// somebody else may stand by then, so the fight has to be shown on this screen before its
    /// victory.
    /// </summary>
    private DungeonCurrentEnemyData _lastEnemyData;
    /// <summary>
    /// What the model said when the fight was last shown, to be compared with Foe. The life counts
    /// in the portal only and is 0 elsewhere.
    /// </summary>
    private (DungeonCurrentEnemyData Data, int Level, short Life) _foe;
    // How many more previews are missing at the right than at the left.
    private int _previewsAside;

    public override ScreenType Type => ScreenType.Dungeon;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    /// <summary>
    /// The news show neither place nor element, so only the dungeon sprites are loaded for them.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => HasMonster
        ? [ContentManager.IdentifierHelper(typeof(DungeonSprites)), ElementalSprites.GetContentIdentifier(), Place]
        : [ContentManager.IdentifierHelper(typeof(DungeonSprites))];

    public override ACommand? AfterCloseClickedAction => Dungeon switch
    {
        DungeonType.None => null,
        _ when Dungeon.IsOnMap() => new OpenDungeonsCommand(IsShadow, Dungeon, DungeonScreenMode.Default),
        _ => new OpenPreDungeonScreenCommand(Dungeon, IsShadow, DungeonScreenMode.Default)
    };

    private DungeonType Dungeon => Properties.DungeonType;
    private DungeonScreenMode Mode => Properties.ScreenMode;
    private bool IsShadow => Properties.IsShadow;
    /// <summary>
    /// Compares by the order of the enum, so the place of a new mode there decides whether it shows
    /// a monster.
    /// </summary>
    private bool HasMonster => Mode >= DungeonScreenMode.NextDungeon;
    private bool IsPortal => Dungeon == DungeonType.SinglePortal && !IsShadow;
    private bool IsTower => Dungeon == DungeonType.Tower && !IsShadow;
    private ContentIdentifier Place => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, Dungeon, IsShadow);
    /// <summary>
    /// Counts the levels already beaten, so the one to fight is Level + 1; a negative portal level
    /// is taken as 0.
    /// </summary>
    private int Level => IsPortal ? Math.Max(0, GameModel.Dungeons.PortalLevel) : DungeonHelper.GetDungeonLevel(GameModel, Dungeon, IsShadow);
    private (DungeonCurrentEnemyData Data, int Level, short Life) Foe =>
        (DungeonHelper.GetCurrentMonster(GameModel, Dungeon, IsShadow), Level, IsPortal ? GameModel.Dungeons.PlayerPortalEnemyLife : (short)0);
    /// <summary>The portal asks for no mushrooms, only for patience.</summary>
    private bool CurrentlyFree => GameModel.Dungeons.HasFreeTry || IsPortal;
    /// <summary>
    /// A fight that is not free needs at least one mushroom, and while a request is under way there
    /// is no second one.
    /// </summary>
    private bool OkButtonInteractable => !DungeonGameActionHelper.IsUnderWay && (CurrentlyFree || GameModel.Ressources.Mushrooms > 0);

    protected override void RegisterEvents()
    {
        Listen(GameModel.Dungeons, OnDungeonsChanged);
        Listen(GameModel.Towers.Own, OnDungeonsChanged);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Beside the map the map's own music goes on.
        AutoStartAmbientSound = !IsSubscreen;
        // Only the default mode asks whether a monster is left. After a victory the dungeon may be
        // empty, and the beaten one is still to be shown.
        bool hasFoe = HasMonster && (Mode != DungeonScreenMode.Default || DungeonHelper.HasCurrentMonsters(GameModel, Dungeon, IsShadow));
        bool hasNews = Mode is DungeonScreenMode.NewKeyDungeon or DungeonScreenMode.RequireNewKeys;
        foreach (var part in (Component[])[_titleText, _monsterContent, _monsterNameText, _level, _classIcon, _offer, _frameElementalIcons[1]])
            part.Shown = hasFoe;
        // The sign beside this pane says the same.
        if (ScreenManager.IsLandscape && Dungeon == DungeonType.Tower) _titleText.Hidden();
        (_content.Shown, _keepers.Shown, _nameBand.Text.Shown) = (hasFoe || hasNews, hasNews, hasNews);
        _monsterPreviewContainer.Shown = hasFoe && Mode == DungeonScreenMode.Default;
        // Holds for the victory modes; in the default mode SetFightButton puts its own answer over
        // it.
        _offer.OkButton.Interactable = hasFoe;
        if (ScreenManager.IsPortrait && HasMonster) _place.Show(Place, IsShadow && Dungeon.IsOnMap());

        var sprites = ContentManager.GetContent<DungeonSprites>();
        // News come before foes, and the default mode before the victories, so that ShowVictory is
        // left with NextEnemy and NextDungeon.
        if (Mode == DungeonScreenMode.NewKeyDungeon)
            Tell(sprites?.HarnockAndZindleNewKey, "new_dungeon_key_found_title", "new_dungeon_key_found_info_text");
        else if (hasNews) Tell(sprites?.HarnockAndZindleAllClosed, "all_dungeons_are_locked_title", "all_dungeons_are_locked_text");
        else if (hasFoe && Mode == DungeonScreenMode.Default) ShowNextFight();
        else if (hasFoe) ShowVictory();
        // Has to come last, because it measures the description and leaves out what is hidden.
        Arrange();
    }

    public override void OnCloseScreen() => _place.Clear();

    public override void Frame()
    {
        // Asked anew in every frame, so that countdown, mushrooms and a request under way reach
        // the button without an event of their own.
        SetFightButton();
        base.Frame();
    }

    /// <summary>Return fights. Only in the whirlwind, with its thousand foes, does it also lead on to the next.</summary>
    protected override void HandleKeyInput()
    {
        if (!IsConfirmed) return;
        if (Mode == DungeonScreenMode.Default ? _offer.OkButton.TakesKey() : Dungeon == DungeonType.Twister && IsShadow) OnOkButtonClicked();
    }

    private void Tell(Sprite? keepers, string titleID, string textID) =>
        (_keepers.Sprite, _nameBand.Text.TextID, _descriptionText.Text) = (keepers, titleID, LocaProvider.Localize(textID));

    /// <summary>A fight whose answer was lost may have been won: then somebody else stands there, or nobody.</summary>
    private void OnDungeonsChanged()
    {
        // Many changes of the model do not concern this fight. Only a different foe, level or
        // portal life goes further, and a victory on show is left alone.
        if (Mode != DungeonScreenMode.Default || IsBeingLeft || _foe == Foe) return;
        // If the dungeon is still open, the screen is filled again, which also renews the snapshot
        // in _foe. Otherwise the player goes to the map, or to the overview for a dungeon that is
        // not on it.
        if (DungeonHelper.GetDungeonState(GameModel, Dungeon, IsShadow) == DungeonState.Open) OnOpenScreen();
        else if (Dungeon.IsOnMap()) new OpenDungeonsCommand(IsShadow, Dungeon, DungeonScreenMode.Default).Execute();
        else new OpenDungeonsOverviewCommand(Dungeon.ToCardType(IsShadow)).Execute();
    }

    private void ShowNextFight()
    {
        // The snapshot is taken along with the display; an old one would make the next change of
        // the model refill the screen for nothing.
        _foe = Foe;
        // Must precede SetCurrentMonster and the description, which both read this field.
        _lastEnemyData = DungeonHelper.GetCurrentMonster(GameModel, Dungeon, IsShadow);
        SetTitle(Level + 1);
        SetCurrentMonster(isBeaten: false);
        _descriptionText.Text = GetDungeonDescription();
        SetMonsterPreviews();
        _offer.OkButton.TextID = "fight_free";
        SetFightButton();
    }

    /// <summary>The one who has just been beaten, and what comes now.</summary>
    private void ShowVictory()
    {
        // Relies on the win being counted already: with 3 beaten the fight was announced as 4, and
        // now Level itself is 4.
        SetTitle(Level);
        SetCurrentMonster(isBeaten: true);
        bool isCleared = Mode == DungeonScreenMode.NextDungeon;
        // Nothing is left to do on this map: the dungeon is cleared, no key is waiting and no
        // other dungeon stands open.
        bool isLast = isCleared && Dungeon.IsOnMap() && DungeonHelper.GetMapKeys(GameModel, IsShadow).Count == 0
            && !DungeonHelper.MapTypes.Any(type => DungeonHelper.GetDungeonState(GameModel, type, IsShadow) == DungeonState.Open);
        // Set before the button can lead to the map. In landscape the warning and the text below
        // have to do.
        if (isLast && ScreenManager.IsPortrait) DungeonsScreen.IsShowingDialogDungeonLocked = true;
        _offer.OkButton.TextID = isCleared && ScreenManager.IsLandscape ? "next_dungeon" : "continue";
        _offer.ShowWarning(isLast ? LocaProvider.Localize("no_dungeon_open_warning") : "");
        _descriptionText.Text =
            LocaProvider.Localize(!isCleared ? "enemy_defeated_info_text" : isLast ? "no_dungeon_open_info_text" : "dungeon_cleared_info_text");
    }

    /// <param name="level">The one that is shown, from 1.</param>
    private void SetTitle(int level)
    {
        var dungeons = GameModel.Dungeons;
        // Outside the portal both numbers are held to the last level: with 10 levels, all beaten,
        // a wish for 11 is shown as 10 of 10.
        int last = DungeonHelper.GetMaxLevel(Dungeon, IsShadow);
        string name = IsTower ? LocaProvider.Localize("tower_name")
            : IsPortal ? LocaProvider.Localize("dungeon_enemy_title_portal_single", $"{dungeons.PlayerPortalAct}", $"{dungeons.PlayerPortalFloor}")
            : LocaProvider.Localize(DungeonLocaHelper.DungeonNameTextID((int)Dungeon + 1), LocaSettings.FirstPart);
        _titleText.Text.Text = Dungeon.IsOnMap() ? DungeonLocaHelper.PrependWithDungeonNumber(name, Dungeon) : name;
        // The portal counts the floors of its act.
        (int beaten, level, last) = IsPortal
            ? (dungeons.PlayerPortalFloor - 1, dungeons.PlayerPortalFloor, Portals.LevelsOfAct)
            : (Math.Min(Level, last), Math.Min(level, last), last);
        string textID = IsTower ? "dungeon_floor_of" : "dungeon_level_hint_regular";
        _offer.ShowProgress(beaten, last, LocaProvider.Localize(textID, level.ToNumberString(), last.ToNumberString()));
    }

    private void SetCurrentMonster(bool isBeaten)
    {
        var enemy = _lastEnemyData;
        // The hero's double comes out of a mirror, and so does his name.
        bool isHero = enemy.FaceId == MonsterPictures.OwnHero;
        (_monster.IsMirrored, _monster.IsBeaten, _beaten.Shown) = (isHero && Dungeon == DungeonType.PyramidsOfMadness, isBeaten, isBeaten);
        _monster.Show(enemy.FaceId, GameModel);
        // Set for ordinary monsters too, or the name after a hero's double would stay mirrored.
        _monsterNameText.Rect.Scale = new(isHero ? -1 : 1, 1);
        _monsterNameText.Text = isHero
            ? GameModel.Players.Own.Name
            : LocaProvider.Localize(QuestLocaHelper.MonsterTextID(enemy.FaceId), LocaSettings.FirstPart);
        _level.Text = Math.Max(1, enemy.Level).ToNumberString();
        _classIcon.Tip(CharacterLocaHelper.GetClassNameTextID(enemy.Class)).Sign = Signs.Of(enemy.Class);
        // A beaten foe is passed on with no element. If the sprites are not loaded, the icons are
        // left as they are.
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier())
            ?.SetElementalInfos(isBeaten ? ElementalType.None : enemy.Element, _elementalIcon, _frameElementalIcons, _elementalIcon.Node);
        // The method runs for one foe after another on the same node, so an existing tip is taken
        // up again and not joined by a second.
        var tip = _elementalIcon.Node.GetOrAdd<ToolTip>();
        (tip.UseText, tip.ToolTipTextID) = (true, DungeonLocaHelper.GetMonsterElementalTooltip(enemy.Element));
    }

    private string GetDungeonDescription()
    {
        var (model, color) = (GameModel, Roles.OnWood[Role.Link]);
        string textID = DungeonLocaHelper.DungeonDescriptionTextID(Dungeon, Level + 1, IsShadow);
        if (IsPortal)
        {
            string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(_lastEnemyData.FaceId), LocaSettings.FirstPart);
            var own = model.Players.Own;
            int bonus = own.Stats.PlayerPortalBonus;
            // Two pairs, for the present bonus and for the next: the life gained and the bonus
            // itself. If health is 1000 without a bonus and 1050 with one of 5, the first pair is
            // 50 and 5.
            string[] values = [Life(bonus), bonus.ToNumberString(), Life(bonus + 1), (bonus + 1).ToNumberString()];
            return LocaProvider.Localize(textID, name.Colorize(color), ((int)model.Dungeons.PlayerPortalEnemyLife).ToNumberString().Colorize(color))
                + "\n" + LocaProvider.Localize("portal_single_bonus_info", [.. values.Select(value => value.Colorize(color))]);

            string Life(int portalBonus) => (own.GetHealthWithPortalBonus(portalBonus) - own.GetHealthWithPortalBonus(0)).ToNumberString();
        }
        // Each floor has its tenant, whoever stands in for him.
        string tenant = QuestLocaHelper.MonsterTextID(MonsterPictures.FirstInTower + Level);
        string story = IsTower
            ? LocaProvider.Localize(textID, LocaProvider.Localize(tenant, LocaSettings.SecondPart))
            : LocaProvider.Localize(textID);
        bool hasFriends = IsShadow && Dungeon.IsOnMap();
        return LocaProvider.Localize(hasFriends ? "dungeon_enemy_text_shadow" : "dungeon_enemy_text_regular", story);
    }

    /// <summary>The middle one is fought next; those before him are beaten.</summary>
    private void SetMonsterPreviews()
    {
        var monsters = DungeonHelper.GetDungeonPreviewData(GameModel, Dungeon, IsShadow);
        // The next foe sits in slot 2. With nothing beaten, first is 2 and slots 0 and 1 stay
        // empty; from level 2 on, first is 0.
        int middle = PreviewCount / 2, first = Math.Max(0, middle - Level);
        // Cuts the row off at the last level. At level 9 of 10 it is min(5, 10 - 9 + 2) - 0 = 3,
        // so slots 0 to 2 are filled; a shorter list cuts it further.
        int count = Math.Min(monsters.Count, Math.Min(PreviewCount, DungeonHelper.GetMaxLevel(Dungeon, IsShadow) - Level + middle) - first);
        for (int i = 0; i < PreviewCount; i++)
        {
            _monsterPreviews[i].Shown = i >= first && i < first + count;
            if (!_monsterPreviews[i].Shown) continue;
            // The list begins with the first foe that is shown, not with slot 0, hence the shift
            // by first.
            var monster = monsters[i - first];
            _monsterPreviews[i].Show(monster.FaceId, isBeaten: i < middle, Place, GameModel);
            _monsterPreviews[i].UpdateData(GameModel, monster.RewardType.HasFlag(DungeonRewardType.Epic),
                monster.RewardType.HasFlag(DungeonRewardType.Key) ? DungeonHelper.GetDungeonKeyRewardFaceID(Dungeon, IsShadow) : 0);
        }
        // Missing at the right, PreviewCount - count - first, less the first ones missing at the
        // left. Level 9 of 10 gives 5 - 3 - 0 = 2, level 0 gives 5 - 3 - 4 = -2; Arrange centres
        // the row with it.
        _previewsAside = PreviewCount - count - 2 * first;
        PlaceChain(first, first + count - 1);
    }

    private void SetFightButton()
    {
        // In the other modes the button only leads on, so neither price nor mushrooms may lock it.
        if (Mode != DungeonScreenMode.Default || !_offer.Shown) return;
        _offer.OkButton.Interactable = OkButtonInteractable;
        _offer.ShowPrice(CurrentlyFree, GameModel.Dungeons.SecondsLeft);
    }

    private void OnOkButtonClicked()
    {
        // The return key ends up here as well, without passing through the button, so its state is
        // checked again.
        if (!_offer.Shown || !_offer.OkButton.Interactable) return;
        switch (Mode)
        {
            // Stands before the fight, so a player who may not attack gets the dialog and no
            // request is sent.
            case DungeonScreenMode.Default when !Restrictions.CanAttackPlayer(GameModel):
                new OpenDialogAction("dungeon_error_cannot_do_this_right_now_title", "dungeon_error_cannot_do_this_right_now_text",
                    PopupType.Automatic).Execute();
                break;
            // Worked out afresh, since a request may have started after the button was last
            // updated; if so, nothing happens.
            case DungeonScreenMode.Default when OkButtonInteractable:
                Ask(DungeonGameActionHelper.EnterDungeon(GameModel, Dungeon, IsShadow));
                break;
            // In landscape the tower goes back to its own screen before the fight; other dungeons,
            // and the tower in portrait, open this screen again with the next foe.
            case DungeonScreenMode.NextEnemy when IsTower && !ScreenManager.IsPortrait:
                new OpenPreDungeonScreenCommand(Dungeon, isShadow: false, DungeonScreenMode.Default).Execute();
                break;
            case DungeonScreenMode.NextEnemy:
                new OpenDungeonCommand(Dungeon, IsShadow, DungeonScreenMode.Default).Execute();
                break;
            case DungeonScreenMode.NextDungeon:
                // Opens the map with no dungeon chosen, as this one is cleared.
                new OpenDungeonsCommand(IsShadow, DungeonType.None, DungeonScreenMode.Default).Execute();
                break;
        }
    }
}
