using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player's own fortress: twelve buildings, what they make, and the troops.</summary>
public sealed partial class FortressScreen : ABuildingScreen
{
    private const int SecondsBetweenFinishes = 5;

    private double _lastFinishRequest;
    private bool _triedHarvestingGems;
    private Daytime? _daytime;

    public override ScreenType Type => ScreenType.Fortress;
    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.Underworld ? ScreenTransition.FadeOverBlack : ScreenTransition.None;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override string AmbientSound => _daytime == Daytime.Night ? "town_night" : "town_day";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(ToolSprites)), ContentManager.IdentifierHelper(typeof(FortressSprites)),
        ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites)), Background,
        .. FortressPlan.Places.Select(place => FortressContentHelper.GetBuildingIdentifier(Fortress.GetBuildingLevel(place.Building), place.Building))
    ];

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.FortressDay, 0);
    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override void RegisterEvents()
    {
        Fortress.Register(OnFortressChanged);
        GameModel.Ressources.Register(OnRessourcesChanged);
        EventBus.Instance?.OnGemFoundEvent += OnGemFound;
        EventBus.Instance?.OnUnlockFoundInGemMineEvent += OnUnlockItemFound;
    }

    protected override void UnregisterEvents()
    {
        Fortress.Unregister(OnFortressChanged);
        GameModel.Ressources.Unregister(OnRessourcesChanged);
        EventBus.Instance?.OnGemFoundEvent -= OnGemFound;
        EventBus.Instance?.OnUnlockFoundInGemMineEvent -= OnUnlockItemFound;
    }

    public override void OnOpenScreen()
    {
        _triedHarvestingGems = false;
        _daytime = null;
        base.OnOpenScreen();
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        OnFortressChanged();
    }

    public override void OnRefocusScreen()
    {
        OnFortressChanged();
        StartEventEffects();
    }

    public override void OnUnfocusScreen() => _sky.Clear();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Restrictions.CanBuildFortress(GameModel) && new ShowTutorialAction(TutorialCategory.CanBuildFortress).TryExecute()) return;
        if (new ShowTutorialAction(TutorialCategory.Fortress).TryExecute()) return;
        if (Restrictions.CanFindHolyGrail(GameModel) && new ShowTutorialAction(TutorialCategory.HolyGrail).TryExecute()) return;
        if (GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Underworld) is { } underworld)
            new OpenFeatureUnlockedCommand(underworld.Type, underworld.ID).Execute();
    }

    public override void OnCloseScreen()
    {
        _sky.Clear();
        if (ScreenManager.CurrentDialogType is ScreenType.FortressAttack or ScreenType.FortressBuildingInfoDialog
            or ScreenType.FortressTrainUnitsDialog
            or ScreenType.FortressUnitUpgradeDialog or ScreenType.SecretResourceDepotDialog or ScreenType.MineSearchDialog or ScreenType.Dialog)
            ScreenManager.CloseCurrentDialog();
    }

    public override void Frame()
    {
        FollowTheSun();
        SetBuildingInfo();
        ShowShield();
        foreach (var unit in _units) unit.Follow();
        UpdateCoin();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnAttackClicked();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (Restrictions.HasUnderworld(GameModel))
            framePanel.AddBottomSwitch(IconProvider.CoinIcon, IconProvider.CoinShadowIcon, DualButton.Side.Left,
                null, new OpenUnderworldCommand(forceUnderworld: true).Execute);
        if (Fortress.HasBuilding(BuildingType.Barracks)) framePanel.AddBottomButton(IconProvider.FortressAttackIcon, OnAttackClicked);
        if (!Fortress.HasBuilding(BuildingType.GemMine)) return;
        bool isClosed = Fortress.IsMineClosedForWorks;
        framePanel.AddBottomButton(IconProvider.SearchGemIcon, isClosed ? null : OnMineSearchClicked);
    }

    private void FollowTheSun()
    {
        var now = GameModel.Server.GetDaytime(eventOverride: true);
        if (now == _daytime) return;
        _daytime = now;
        StartAmbientSound();
        _scene.Picture.Color = now == Daytime.Night ? NightTint : SKColors.White;
        _festival.Show(GameModel.Tavern.IsFortressEvent, now == Daytime.Night);
        StartEventEffects();
        ShowBuildings();
    }

    private void StartEventEffects()
    {
        if (GameModel.Tavern.IsFortressEvent) _sky.Start(isNight: _daytime == Daytime.Night);
        else _sky.Clear();
    }

    private void OnFortressChanged()
    {
        FollowTheSun();
        ShowBuildings();
        _attack.Shown = ScreenManager.IsLandscape && Fortress.HasBuilding(BuildingType.Barracks);
        _foot.Shown = Array.Exists(Units, unit => Fortress.MaxUnits(unit) > 0);
        Coin.Shown = ScreenManager.IsLandscape && Restrictions.HasUnderworld(GameModel) && ScreenManager.ScreenPool.Has(ScreenType.Underworld);
        _hall.Shown = Fortress.HasBuilding(BuildingType.Fortress);
        _smithy.Shown = Fortress.HasBuilding(BuildingType.Smithy);
        _gems.Shown = ScreenManager.IsLandscape && Fortress.HasBuilding(BuildingType.GemMine);
        OnRessourcesChanged();
    }

    private void ShowBuildings()
    {
        foreach (var building in _buildings) building.Show(_daytime ?? Daytime.Day);
    }

    private void OnRessourcesChanged()
    {
        _wood.Show(GameModel.Ressources.Wood, Fortress.WoodMax);
        _stone.Show(GameModel.Ressources.Stone, Fortress.StoneMax);
        foreach (var unit in _units) unit.Show();
        SetBuildingInfo();
    }

    private void ShowShield()
    {
        bool isFull = Fortress.ProtectionTimeFullLeft > 0, isProtected = isFull || Fortress.ProtectionTimeHalfLeft > 0;
        if (_shield.Node.ActiveSelf != isProtected) _shield.Shown = isProtected;
        if (isProtected) _shield.Icon!.Tint = new SKColorF(1, 1, 1, isFull ? 1 : 0.8f);
    }

    private string DescribeShield()
    {
        string full = TimeLocaHelper.LocalizeDuration(Fortress.ProtectionTimeFullLeft),
            half = TimeLocaHelper.LocalizeDuration(Fortress.ProtectionTimeHalfLeft);
        return Fortress.ProtectionTimeFullLeft > 0
            ? LocaProvider.Localize("fort_shield_full", full, half)
            : LocaProvider.Localize("fort_shield_half", half);
    }
}
