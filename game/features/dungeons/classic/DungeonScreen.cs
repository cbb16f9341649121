using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A dungeon and whoever stands in the way there. It also brings the news of the map beside it.</summary>
public sealed partial class DungeonScreen : AHZScreen<DungeonScreenProperties>
{
    private const int BonusTexts = 4;

    private DungeonCurrentEnemyData _lastEnemy;
    private long _shownRest;

    public override ScreenType Type => ScreenType.Dungeon;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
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
    private bool IsShadow => Properties.IsShadow;
    private bool HasMonster => Properties.ScreenMode >= DungeonScreenMode.NextDungeon;
    private bool IsPortal => Dungeon == DungeonType.SinglePortal && !IsShadow;
    private bool IsTower => Dungeon == DungeonType.Tower && !IsShadow;
    private ContentIdentifier Place => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, Dungeon, IsShadow);
    private int Level => IsPortal ? Math.Max(0, GameModel.Dungeons.PortalLevel) : DungeonHelper.GetDungeonLevel(GameModel, Dungeon, IsShadow);
    /// <summary>The portal asks for no mushrooms, only for patience.</summary>
    private bool CurrentlyFree => GameModel.Dungeons.HasFreeTry || IsPortal;
    private bool CanFight => !DungeonGameActionHelper.IsUnderWay && (CurrentlyFree || GameModel.Ressources.Mushrooms > 0);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _shownRest = -1;
        foreach (var part in (Component[])[_fight, _message, _previews, _coolDownText, _beaten]) part.Shown = false;
        var sprites = ContentManager.GetContent<DungeonSprites>();
        switch (Properties.ScreenMode)
        {
            case DungeonScreenMode.NewKeyDungeon:
                Tell(sprites?.HarnockAndZindleNewKey, "new_dungeon_key_found_title", "new_dungeon_key_found_info_text");
                break;
            case DungeonScreenMode.RequireNewKeys:
                Tell(sprites?.HarnockAndZindleAllClosed, "all_dungeons_are_locked_title", "all_dungeons_are_locked_text");
                break;
            case DungeonScreenMode.Default when DungeonHelper.HasCurrentMonsters(GameModel, Dungeon, IsShadow):
                ShowNextFight();
                break;
            case DungeonScreenMode.NextEnemy or DungeonScreenMode.NextDungeon:
                ShowVictory();
                break;
        }
    }

    public override void Frame()
    {
        if (Properties.ScreenMode == DungeonScreenMode.Default && _fight.Node.ActiveSelf) UpdateFightButton();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnOkButtonClicked();
    }

    private void Tell(Sprite? keepers, string titleID, string textID)
    {
        _message.Shown = true;
        (_keepers.Sprite, _messageTitle.TextID, _messageText.TextID) = (keepers, titleID, textID);
    }

    private void ShowNextFight()
    {
        _fight.Shown = true;
        _previews.Shown = true;
        GiveRoom(hasNeighbours: true);
        SetTitle(Level + 1);
        _lastEnemy = DungeonHelper.GetCurrentMonster(GameModel, Dungeon, IsShadow);
        SetCurrentMonster(isBeaten: false);
        _descriptionText.TextID = "";
        _descriptionText.Text = Describe();
        SetMonsterPreviews();
        UpdateFightButton();
    }

    /// <summary>The one who has just been beaten, and what comes now.</summary>
    private void ShowVictory()
    {
        _fight.Shown = true;
        GiveRoom(hasNeighbours: false);
        SetTitle(Level);
        SetCurrentMonster(isBeaten: true);
        _okButton.Interactable = true;
        _okButton.Price = Price.Free;
        _okButton.TextID = Properties.ScreenMode == DungeonScreenMode.NextDungeon ? "next_dungeon" : "continue";
        bool isLast = Properties.ScreenMode == DungeonScreenMode.NextDungeon && Dungeon.IsOnMap()
            && !DungeonHelper.MapTypes.Any(type => DungeonHelper.GetDungeonState(GameModel, type, IsShadow) == DungeonState.Open)
            && DungeonHelper.GetMapKeys(GameModel, IsShadow).Count == 0;
        _descriptionText.TextID = Properties.ScreenMode == DungeonScreenMode.NextEnemy ? "enemy_defeated_info_text"
            : isLast ? "no_dungeon_open_info_text" : "dungeon_cleared_info_text";
        _coolDownText.Shown = isLast;
        if (!isLast) return;
        _coolDownText.TextID = "";
        _coolDownText.Text = LocaProvider.Localize("no_dungeon_open_warning").MakeRed();
    }

    private void SetTitle(int level)
    {
        int last = DungeonHelper.GetMaxLevel(Dungeon, IsShadow);
        level = Math.Min(level, last);
        string name = Dungeon switch
        {
            DungeonType.Tower when !IsShadow => LocaProvider.Localize("tower_name"),
            DungeonType.SinglePortal when !IsShadow => LocaProvider.Localize("dungeon_enemy_title_portal_single",
                GameModel.Dungeons.PlayerPortalAct.ToNumberString(), $"{GameModel.Dungeons.PlayerPortalFloor.ToNumberString()}/10"),
            _ => LocaProvider.Localize(DungeonLocaHelper.DungeonNameTextID((int)Dungeon + 1), LocaSettings.FirstPart)
        };
        _titleText.Text.Text = Dungeon.IsOnMap() ? DungeonLocaHelper.PrependWithDungeonNumber(name, Dungeon) : name;
        (_progress.Max, _progress.Value) = (last, Math.Min(Level, last));
        _progress.Text.Text = $"{level.ToNumberString()}/{last.ToNumberString()}";
    }

    private void SetCurrentMonster(bool isBeaten)
    {
        var enemy = _lastEnemy;
        _monster.Show(enemy.FaceId, Place, GameModel);
        _monster.IsBeaten = isBeaten;
        _beaten.Shown = isBeaten;
        _monsterNameText.Text = enemy.FaceId < 0
            ? GameModel.Players.Own.Name
            : LocaProvider.Localize(QuestLocaHelper.MonsterTextID(enemy.FaceId), LocaSettings.FirstPart);
        _level.Text = Math.Max(1, enemy.Level).ToNumberString();
        _class.Sign = Signs.Of(enemy.Class);
        _class.Tip(CharacterLocaHelper.GetClassNameTextID(enemy.Class));
        _element.Shown = enemy.Element != ElementalType.None;
        if (enemy.Element == ElementalType.None
            || ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier()) is not { } elements) return;
        elements.SetElementalInfos(enemy.Element, _element, [], _element.Node);
        var tip = _element.Node.GetOrAdd<ToolTip>();
        (tip.UseText, tip.ToolTipTextID) = (true, DungeonLocaHelper.GetMonsterElementalTooltip(enemy.Element));
    }

    private string Describe()
    {
        var (model, color) = (GameModel, Roles.OnParchment[Role.Link]);
        string textID = DungeonLocaHelper.DungeonDescriptionTextID(Dungeon, Level + 1, IsShadow);
        if (IsPortal)
        {
            string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(_lastEnemy.FaceId), LocaSettings.FirstPart);
            var own = model.Players.Own;
            int bonus = own.Stats.PlayerPortalBonus;
            string[] values = [Life(bonus), bonus.ToNumberString(), Life(bonus + 1), (bonus + 1).ToNumberString()];
            return LocaProvider.Localize(textID, name.Colorize(color), ((int)model.Dungeons.PlayerPortalEnemyLife).ToNumberString().Colorize(color))
                + "\n\n"
                + LocaProvider.Localize("portal_single_bonus_info", [.. values.Take(BonusTexts).Select(value => value.Colorize(color))]);

            string Life(int portalBonus) => (own.GetHealthWithPortalBonus(portalBonus) - own.GetHealthWithPortalBonus(0)).ToNumberString();
        }
        string story = IsTower
            ? LocaProvider.Localize(textID, LocaProvider.Localize(QuestLocaHelper.MonsterTextID(_lastEnemy.FaceId), LocaSettings.SecondPart))
            : LocaProvider.Localize(textID);
        bool hasFriends = IsShadow && Dungeon.IsOnMap();
        return LocaProvider.Localize(hasFriends ? "dungeon_enemy_text_shadow" : "dungeon_enemy_text_regular", story);
    }

    /// <summary>The middle one is fought next; those before him are beaten.</summary>
    private void SetMonsterPreviews()
    {
        var monsters = DungeonHelper.GetDungeonPreviewData(GameModel, Dungeon, IsShadow);
        int max = DungeonHelper.GetMaxLevel(Dungeon, IsShadow), used = 0, aside = 0;
        for (int i = 0; i < PreviewCount; i++)
        {
            int level = Level + i - PreviewCount / 2;
            bool isFilled = level >= 0 && level < max && used < monsters.Count;
            _monsterPreviews[i].Shown = isFilled;
            if (!isFilled) aside += Math.Sign(i - PreviewCount / 2);
            if (!isFilled) continue;
            var monster = monsters[used++];
            _monsterPreviews[i].Show(monster, isBeaten: i < PreviewCount / 2, GameModel);
            _monsterPreviews[i].UpdateData(GameModel, monster.RewardType.HasFlag(DungeonRewardType.Epic),
                monster.RewardType.HasFlag(DungeonRewardType.Key) ? DungeonHelper.GetDungeonKeyRewardFaceID(Dungeon, IsShadow) : 0);
        }
        PlacePreviews(aside);
    }

    private void UpdateFightButton()
    {
        bool isFree = CurrentlyFree;
        _okButton.Interactable = CanFight;
        if (_okButton.TextID != "fight_free") _okButton.TextID = "fight_free";
        _okButton.Price = isFree ? Price.Free : Price.OneMushroom;
        if (_coolDownText.Node.ActiveSelf == isFree) _coolDownText.Shown = !isFree;
        if (isFree) return;
        long rest = Math.Max(0, (long)GameModel.Dungeons.SecondsLeft);
        if (rest == _shownRest) return;
        _shownRest = rest;
        _coolDownText.Values = [[TimeLocaHelper.LocalizeDuration(rest)]];
        _coolDownText.TextID = "dungeon_cooldown_notice";
    }

    protected override void OnAskingChanged() => UpdateFightButton();

    private void OnOkButtonClicked()
    {
        if (!_fight.Node.ActiveSelf || !_okButton.Interactable) return;
        switch (Properties.ScreenMode)
        {
            case DungeonScreenMode.Default when !Restrictions.CanAttackPlayer(GameModel):
                new OpenDialogAction("dungeon_error_cannot_do_this_right_now_title", "dungeon_error_cannot_do_this_right_now_text",
                    PopupType.Automatic).Execute();
                break;
            case DungeonScreenMode.Default when CanFight:
                Ask(DungeonGameActionHelper.EnterDungeon(GameModel, Dungeon, IsShadow));
                break;
            case DungeonScreenMode.NextEnemy when IsTower && !ScreenManager.IsPortrait:
                new OpenPreDungeonScreenCommand(Dungeon, isShadow: false, DungeonScreenMode.Default).Execute();
                break;
            case DungeonScreenMode.NextEnemy:
                new OpenDungeonCommand(Dungeon, IsShadow, DungeonScreenMode.Default).Execute();
                break;
            case DungeonScreenMode.NextDungeon:
                new OpenDungeonsCommand(IsShadow, DungeonType.None, DungeonScreenMode.Default).Execute();
                break;
        }
    }
}
