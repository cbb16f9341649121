/*
 * Runs the fortress screen: it mirrors the own fortress, the tavern event and the stores of wood
 * and stone, and follows day and night. Model changes arrive through OnFortressChanged, which ends
 * in OnRessourcesChanged, so the second also covers what depends on both. Frame repeats the checks
 * that depend on time, such as daylight, finished work, the shield and training. _daytime
 * remembers the light last applied, and _lastPoll spaces out the questions to the server.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player's own fortress: twelve buildings, what they make, and the troops.</summary>
public sealed partial class FortressScreen : ABuildingScreen
{
    private const int SecondsBetweenPolls = 2;

    /// <summary>
    /// Clock time of the last poll, shared by the units, so that several overdue ones don't each
    /// send their own.
    /// </summary>
    private double _lastPoll;
    /// <summary>
    /// True once the current finished gem search has been dealt with; FinishSearch sets and clears
    /// it.
    /// </summary>
    private bool _triedHarvestingGems;
    /// <summary>
    /// The light the scene was last dressed for. Null means not dressed yet, which forces
    /// FollowTheSun to do its full work.
    /// </summary>
    private Daytime? _daytime;

    public override ScreenType Type => ScreenType.Fortress;
    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.Underworld ? ScreenTransition.FadeOverBlack : ScreenTransition.None;
    /// <summary>
    /// Reads the remembered _daytime and not the server, so FollowTheSun has to store the new value
    /// before it starts the sound. While it is null, the day sound is chosen.
    /// </summary>
    protected override string AmbientSound => _daytime == Daytime.Night ? "town_night" : "town_day";
    /// <summary>
    /// Takes the buildings at their present level and in the day or night version that holds when
    /// the list is read.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(ToolSprites)), ContentManager.IdentifierHelper(typeof(FortressSprites)),
        ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites)), Background, FortressContentHelper.Garrison,
        .. FortressPlan.Places.Select(site =>
            FortressContentHelper.GetBuildingIdentifier(Fortress.GetBuildingLevel(site.Building), site.Building, IsNight))
    ];

    /// <summary>The buildings have their lamps lit.</summary>
    public bool IsNight => GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night;

    private ContentIdentifier Background =>
        IsNight ? FortressContentHelper.YardAtNight : ContentIdentifierHelper.GetIdentifier(BackgroundType.FortressDay, 0);
    private static bool HasDialog => ScreenManager.CurrentDialogType != ScreenType.None;
    private OwnFortress Fortress => GameModel.Fortresses.Own;

    protected override void RegisterEvents()
    {
        // A tavern change takes the same path as a fortress change, because the event sky and the
        // fog depend on the tavern.
        Listen(Fortress, OnFortressChanged);
        Listen(GameModel.Tavern, OnFortressChanged);
        Listen(GameModel.Ressources, OnRessourcesChanged);
        EventBus.Instance?.OnGemFoundEvent += OnGemFound;
        EventBus.Instance?.OnUnlockFoundInGemMineEvent += OnUnlockItemFound;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnGemFoundEvent -= OnGemFound;
        EventBus.Instance?.OnUnlockFoundInGemMineEvent -= OnUnlockItemFound;
    }

    public override void OnOpenScreen()
    {
        // Clearing both memories makes a reopened screen try again to finish a waiting gem search
        // and dress the scene afresh, even if the time of day is the same as on the last visit.
        _triedHarvestingGems = false;
        _daytime = null;
        base.OnOpenScreen();
        _garrison.Sprite = ContentManager.GetContent<Sprite>(FortressContentHelper.Garrison);
        OnFortressChanged();
    }

    public override void OnRefocusScreen()
    {
        // OnUnfocusScreen cleared the sky, and OnFortressChanged restarts it only when its
        // visibility or the daylight is out of step. That is why the effects are started
        // explicitly afterwards.
        OnFortressChanged();
        StartEventEffects();
    }

    public override void OnUnfocusScreen() => _sky.Clear();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        AfterDialogs(ShowTipOrUnlock);
    }

    private void ShowTipOrUnlock()
    {
        // At most one of these appears per opening: the first tutorial that executes ends the
        // method, and the underworld unlock gets its turn only when none did. A tutorial with a
        // condition is not even tried unless the condition holds.
        if (Restrictions.CanBuildFortress(GameModel) && new ShowTutorialAction(TutorialCategory.CanBuildFortress).TryExecute()) return;
        if (new ShowTutorialAction(TutorialCategory.Fortress).TryExecute()) return;
        if (Restrictions.CanFindHolyGrail(GameModel) && !GameModel.Album.HasAlbumHelper
            && new ShowTutorialAction(TutorialCategory.HolyGrail).TryExecute()) return;
        if (GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Underworld) is { } underworld)
            new OpenFeatureUnlockedCommand(underworld.Type, underworld.ID).Execute();
    }

    public override void OnCloseScreen()
    {
        _sky.Clear();
        // Only the dialogs named here are closed along with the screen; another kind of dialog is
        // left open.
        if (ScreenManager.CurrentDialogType is ScreenType.FortressAttack or ScreenType.FortressBuildingInfoDialog
            or ScreenType.FortressTrainUnitsDialog or ScreenType.FortressUnitUpgradeDialog or ScreenType.SecretResourceDepotDialog
            or ScreenType.MineSearchDialog or ScreenType.Dialog)
            ScreenManager.CloseCurrentDialog();
    }

    public override void Frame()
    {
        // Daylight comes first, so that the steps after it work on a scene already dressed for the
        // current time.
        FollowTheSun();
        SetBuildingInfo();
        ShowShield();
        FollowTraining();
        UpdateCoin();
        // The sign should be up exactly when no dialog is open. Equal values mean the two are out
        // of step, so the stores are rehung only on a change and not on each frame.
        if (ScreenManager.IsPortrait && _sign.Node.ActiveSelf == HasDialog) HangStores(HasDialog);
        base.Frame();
    }

    public override void SetBuildings()
    {
        // Buildings and plots are paired by position, so both arrays must keep the same order. Zip
        // stops at the end of the shorter one.
        foreach (var (building, plot) in _buildings.Zip(_plots))
        {
            building.Show(GetShownLevel(Fortress.GetBuildingLevel(building.BuildingType)), IsNight);
            // The plot borrows the garrison's tint, which FollowTheSun has to set before it calls
            // this method.
            plot.Color = _garrison.Color;
            ShowPlot(plot, building);
        }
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
        // While the mine is closed for works its button stays in place but can't be pressed.
        if (Fortress.HasBuilding(BuildingType.GemMine))
            framePanel.AddBottomButton(IconProvider.SearchGemIcon, OnMineSearchClicked, interactable: !Fortress.IsMineClosedForWorks);
    }

    private void FollowTheSun()
    {
        var now = GameModel.Server.GetDaytime(eventOverride: true);
        // Called on each frame, so it returns early unless the time of day differs from the one
        // last applied.
        if (now == _daytime) return;
        _daytime = now;
        StartAmbientSound();
        // Kept in a local so that the callback fetches the very picture that was loaded, even if
        // night falls in the meantime.
        var background = Background;
        ContentManager.LoadContent(background, () => _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(background));
        (_garrison.Color, _fogOverlay.Color) = IsNight ? (Moonlight.OnThings, Moonlight.OnFog) : (SKColors.White, SKColors.White);
        _labourers.Color = _garrison.Color;
        StartEventEffects();
        SetBuildings();
    }

    private void StartEventEffects()
    {
        if (GameModel.Tavern.IsFortressEvent) _sky.Start(isNight: _daytime == Daytime.Night);
        else _sky.Clear();
    }

    private void OnFortressChanged()
    {
        // Daylight is settled before the buildings are drawn, since their tint comes from it.
        FollowTheSun();
        SetBuildings();
        _attack.Shown = ScreenManager.IsLandscape && Fortress.HasBuilding(BuildingType.Barracks);
        Coin.Shown = ScreenManager.IsLandscape && Restrictions.HasUnderworld(GameModel);
        _hall.Shown = Fortress.HasBuilding(BuildingType.Fortress);
        _smithy.Shown = Fortress.HasBuilding(BuildingType.Smithy);
        _gems.Shown = ScreenManager.IsLandscape && Fortress.HasBuilding(BuildingType.GemMine);
        _gems.Interactable = !Fortress.IsMineClosedForWorks;
        // Flips the sky only when it disagrees with the event, so a running sky is not restarted
        // by each unrelated change.
        if (_sky.Shown != GameModel.Tavern.IsFortressEvent)
        {
            _sky.Shown = !_sky.Shown;
            StartEventEffects();
        }
        ShowFog();
        // Has to run even if wood and stone are unchanged, because unit bars, hill, foot and
        // labourers also depend on the buildings.
        OnRessourcesChanged();
        if (ScreenManager.IsPortrait) UpdateNavigation();
    }

    private void ShowFog()
    {
        _fogOverlay.Shown = GameModel.Tavern.SpecialEvent == SpecialEvent.Halloween;
        LoadOnce(_fogOverlay, FortressContentHelper.Fog);
    }

    /// <summary>They are in the yard until they have quarters. Cart and sheep leave when something else stands at the foot of the screen.</summary>
    private void ShowLabourers()
    {
        _labourers.Shown = !Fortress.HasBuilding(BuildingType.LaborersQuarters);
        // The last measure of the yard shrinks from 610 to 330 while the foot is shown, so
        // _foot.Shown must be up to date before this runs.
        _yard.At(660, 820, 900, _foot.Shown ? 330 : 610);
        LoadOnce(_labourers, FortressContentHelper.Labourers);
    }

    private void OnRessourcesChanged()
    {
        (WoodResourceBar.Max, WoodResourceBar.Amount) = (Fortress.WoodMax, GameModel.Ressources.Wood);
        (StoneResourceBar.Max, StoneResourceBar.Amount) = (Fortress.StoneMax, GameModel.Ressources.Stone);
        foreach (var unit in _units) unit.Show();
        // The hill is empty only until the first build begins. During that build, with no building
        // standing yet, both hill and garrison are hidden.
        _emptyHill.Shown = !Fortress.HasBuildings && Fortress.BuildIndex == BuildingType.None;
        _garrison.Shown = Fortress.HasBuildings;
        _emptyHill.TextID = Restrictions.CanBuildFortress(GameModel) ? "fort_empty_hill" : "fort_closed_hill";
        // Uses the hill's state from just above and is itself read by ShowLabourers below, so
        // these steps can't change places.
        _foot.Shown = _emptyHill.Shown || Array.Exists(_units, unit => unit.Shown);
        ShowLabourers();
        SetBuildingInfo();
    }

    /// <summary>The server reports a trained unit only when it is asked.</summary>
    private void FollowTraining()
    {
        foreach (var unit in _units)
        {
            unit.Follow();
            // Skips only the poll, as the unit has already been followed. After a poll at 10.0 the
            // next can go out only after 12.0, and a second overdue unit in the same pass finds
            // _lastPoll fresh and waits.
            if (!unit.IsOverdue || Clock.RealTime - _lastPoll <= SecondsBetweenPolls) continue;
            _lastPoll = Clock.RealTime;
            new PollRequest().Execute();
        }
    }

    private void ShowShield()
    {
        // Full protection outranks half: with any full time left the shield is opaque, with only
        // half time left it is drawn at 0.8, and with neither it is hidden.
        bool isFull = Fortress.ProtectionTimeFullLeft > 0, isProtected = isFull || Fortress.ProtectionTimeHalfLeft > 0;
        if (_shield.Node.ActiveSelf != isProtected) _shield.Shown = isProtected;
        if (isProtected) _shield.Tint = new SKColorF(1, 1, 1, isFull ? 1 : 0.8f);
    }

    private string DescribeShield()
    {
        string full = TimeLocaHelper.LocalizeDuration(Fortress.ProtectionTimeFullLeft),
            half = TimeLocaHelper.LocalizeDuration(Fortress.ProtectionTimeHalfLeft);
        // While full protection lasts, the text names both durations; afterwards only the half
        // one.
        return Fortress.ProtectionTimeFullLeft > 0
            ? LocaProvider.Localize("fort_shield_full", full, half)
            : LocaProvider.Localize("fort_shield_half", half);
    }
}
