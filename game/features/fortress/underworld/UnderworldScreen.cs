/*
 * Runs the cave screen, showing the state of the Underworld model and starting the search for a
 * hero to lure. Opening the screen and each change of the model end in OnUnderworldChanged, which
 * redraws buildings, guards, souls and building info together, while the tavern and the resources
 * have narrower handlers of their own. Frame keeps the building info and the coin current between
 * those events. Searches go through OnFindHeroClicked, which clears NextHeroToLure, and
 * OfferNextHero later reads that same property to choose between a known hero and a new search.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The cave below the fortress: ten buildings, the guards who live in them, and the lure for heroes.</summary>
public sealed partial class UnderworldScreen : ABuildingScreen
{
    public override ScreenType Type => ScreenType.Underworld;
    /// <summary>
    /// With no previous screen the comparison is false, so the screen then opens without a
    /// transition.
    /// </summary>
    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.Fortress ? ScreenTransition.FadeOverBlack : ScreenTransition.None;
    public int HeroesLured => (int)Underworld.BattlesToday;

    protected override string AmbientSound => "underworld";
    protected override int CoinIdleFrame => LastCoinFrame;
    /// <summary>
    /// Put together anew on each read, because the picture of a building depends on its present
    /// level. The event overlay is requested only while the tavern has its underworld event;
    /// otherwise the empty array adds nothing.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(ToolSprites)), ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites)), Background,
        .. UnderworldPlan.Places.Select(site =>
            UnderworldContentHelper.GetBuildingIdentifier(Underworld.GetBuildingLevel(site.Building), site.Building)),
        .. GameModel.Tavern.IsUnderworldEvent ? [EventOverlay] : Array.Empty<ContentIdentifier>()
    ];

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.UnderworldBuildings, 0);
    private static ContentIdentifier EventOverlay => ContentIdentifierHelper.GetEventOverlay(ScreenType.Underworld);
    private Underworld Underworld => GameModel.Underworld;

    protected override void RegisterEvents()
    {
        Listen(Underworld, OnUnderworldChanged);
        Listen(GameModel.Tavern, ShowEventOverlay);
        Listen(GameModel.Ressources, SetResources);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        ShowEventOverlay();
        base.OnOpenScreen();
        OnUnderworldChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // The offer needs both the opener's wish and a lure left for today: with 5 of 5 heroes
        // lured it is skipped. The tip is requested either way.
        if (Properties.OpenAttack && HeroesLured < Underworld.HeroesLuredMax) AfterDialogs(OfferNextHero);
        AfterDialogs(ShowTip);
    }

    private void OfferNextHero()
    {
        // A hero kept from an earlier search goes straight to the prefight dialog. Without one,
        // the search starts under the same conditions as a click.
        if (Underworld.NextHeroToLure != null) new OpenUnderworldPrefightDialogCommand().Execute();
        else OnFindHeroClicked();
    }

    private void ShowTip()
    {
        // A tutorial that starts here ends the method, so one call never starts both tips.
        if (!Restrictions.HasUnderworld(GameModel) || new ShowTutorialAction(TutorialCategory.Underworld).TryExecute()) return;
        if (!GameModel.Tutorial.HasTutorial(TutorialCategory.Underworld)) new ShowTutorialAction(TutorialCategory.TimeMachine).TryExecute();
    }

    public override void OnCloseScreen()
    {
        // Closes only the dialogs named here; any other open dialog is left as it is.
        if (ScreenManager.CurrentDialogType is ScreenType.UnderworldBuildingInfoDialog or ScreenType.UnderworldFindHero
            or ScreenType.UnderworldUnitDialog or ScreenType.PvPPrefightDialog or ScreenType.Dialog)
            ScreenManager.CloseCurrentDialog();
    }

    public override void Frame()
    {
        SetBuildingInfo();
        UpdateCoin();
        base.Frame();
    }

    public override void SetBuildings()
    {
        // Zip pairs by position, so both collections must keep the same order. It also stops at
        // the shorter one: ten buildings with nine plots would leave the tenth without an update.
        foreach (var (building, plot) in _buildings.Zip(_plots))
        {
            building.Show(GetShownLevel(Underworld.GetBuildingLevel(building.BuildingType)));
            ShowPlot(plot, building);
        }
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnFindHeroClicked();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomSwitch(IconProvider.CoinIcon, IconProvider.CoinShadowIcon, DualButton.Side.Right,
            new OpenFortressCommand(forceFortress: true).Execute, null);
        // The count and the lock are handed over as plain values, so a later change reaches the
        // button only when this method runs again.
        framePanel.AddBottomButton(IconProvider.LureIcon, OnFindHeroClicked, $"{HeroesLured}/{Underworld.HeroesLuredMax}",
            interactable: Underworld.CanLure);
    }

    private void ShowEventOverlay()
    {
        _eventOverlay.Shown = GameModel.Tavern.IsUnderworldEvent;
        if (!_eventOverlay.Shown) return;
        // Kept in a local so that the callback fetches exactly the content that was loaded, even
        // if the property gives another identifier by then.
        var place = EventOverlay;
        ContentManager.LoadContent(place, () =>
        {
            if (ContentManager.GetContent<BackgroundOverlay>(place) is { } garlands) _eventOverlay.Show(garlands.Overlay);
        });
    }

    private void OnUnderworldChanged()
    {
        SetBuildings();
        SetUnits();
        SetResources();
        SetBuildingInfo();
        if (ScreenManager.IsPortrait) UpdateNavigation();
    }

    private void SetUnits()
    {
        foreach (var guard in _guards) guard.Show();
        // Depends on the Shown state of the guards, so it must follow the loop that refreshes
        // them.
        _noGuards.Shown = !Array.Exists(_guards, guard => guard.Shown);
        _lured.Text = LocaProvider.Localize("underworld_lured", HeroesLured.ToNumberString(), Underworld.HeroesLuredMax.ToNumberString());
        // No hindrance ID means that luring is possible, and the empty text then clears a reason
        // left from before.
        _lureButton.Hindrance = UnderworldViewHelper.LureHindranceID is { } hindrance ? LocaProvider.Localize(hindrance) : "";
    }

    /// <summary>
    /// Both values are read first, then Max is assigned before Amount.
    /// </summary>
    private void SetResources() => (_soulsBar.Max, _soulsBar.Amount) = (Underworld.SoulsMax, GameModel.Ressources.Souls);

    private string DescribeLure() => LocaProvider.Localize("underworld_resources_label",
        Underworld.EnemyLevel.ToNumberString(), HeroesLured.ToNumberString(), Underworld.HeroesLuredMax.ToNumberString());

    private void OnFindHeroClicked()
    {
        // The click, the confirm key and the automatic offer all arrive here, so this one test
        // keeps each of them from searching without a lure left or during a running request.
        if (!Underworld.CanLure || IsAsking) return;
        // Forgets the hero of the last search. While this is null, OfferNextHero searches again
        // instead of opening the prefight dialog for him.
        Underworld.NextHeroToLure = null;
        Ask(new ExecuteActionAction(UnderworldViewHelper.OpenSaveFindHero));
    }

    private void OnOpenFortressClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.FlipCoin, SoundType.Effect);
        new OpenFortressCommand().Execute();
    }
}
