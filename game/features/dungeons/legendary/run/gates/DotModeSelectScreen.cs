/*
 * Lets the player choose between the standard and the ultimate run, and starts the chosen one.
 * OnOpenScreen fills the layout with pictures, price and button states. A click on either button
 * ends in EnterDungeon, which sends the request and opens the overview once the run exists.
 * Upright, the chosen tab is kept in _ultimateModeWasLastSelected and taken up again at the next
 * opening.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Before each run: the usual gate, or the dear one.</summary>
public sealed partial class DotModeSelectScreen : AHZScreen<DotModeSelectScreenProperties>
{
    /// <summary>
    /// Null means that no tab has been chosen since the start or the last logout;
    /// IsUltimateSelected then falls back on the mode in Dungeons.
    /// </summary>
    private bool? _ultimateModeWasLastSelected;

    public override ScreenType Type => ScreenType.DotModeSelect;
    protected override NavigationSection NavigationSection => NavigationSection.Town;
    /// <summary>
    /// SetSprites counts on the gate picture and DotModeSelectSprites being loaded, so whatever it
    /// reads has to be listed here.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [GetBackgroundIdentifier(), .. DotEntrance.Preloads(Dungeons.DungeonType, typeof(DotModeSelectSprites), typeof(DotModeSprites))];

    private Dungeons Dungeons => GameModel.Dungeons;
    private bool IsUltimateSelected => _ultimateModeWasLastSelected ?? Dungeons.IsUltimate;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        SetSprites();
        _subTitle.Text.TextID = DotTools.GetSubtitleTextID(GameModel);
        _videoButton.Shown = DotVideo.HasVideo(Dungeons.DungeonType);
        _ultimateMode.Button.Price = Price.Mushrooms(DungeonRuns.UltimateMushrooms);
        ShowStats(false);
        // Called by hand, so that the buttons match the present state even if no request begins or
        // ends after the opening.
        OnAskingChanged();
        // The wide layout shows both modes at once and has no tab to restore.
        if (ScreenManager.IsPortrait) ChangeTab(IsUltimateSelected);
    }

    public override void OnPlayerLogout() => _ultimateModeWasLastSelected = null;

    /// <summary>
    /// Both buttons are locked while a request is under way, so a second click cannot start another
    /// run.
    /// </summary>
    protected override void OnAskingChanged() => _standardMode.Button.Interactable = _ultimateMode.Button.Interactable = !IsAsking;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        // The upright head holds no tools for the video and the statistics; these buttons lead to
        // the same handlers.
        if (DotVideo.HasVideo(Dungeons.DungeonType)) framePanel.AddBottomButton(IconProvider.Video, OnPlayVideoClicked);
        framePanel.AddBottomButton(IconProvider.Statistics, ToggleStats);
    }

    /// <summary>
    /// Return never spends mushrooms; the dear button is reached by Tab. It also empties the chest, so after that one too many chooses nothing.
    /// </summary>
    protected override void HandleKeyInput()
    {
        // Upright, ChangeTab hides the standard option while the dear tab is chosen, and Return
        // then does nothing.
        if (IsConfirmed && _standardMode.IsShown && !Properties.OpenedFromEndScreen) _standardMode.Button.Click();
    }

    private static ContentIdentifier GetBackgroundIdentifier() =>
        new(typeof(Sprite), "dot/dotmodeselectbg" + ContentIdentifierHelper.Suffix, "dot_modi_portal" + ContentIdentifierHelper.Suffix);

    private void SetSprites()
    {
        var sprites = ContentManager.GetContent<DotModeSelectSprites>()!;
        EventIntroBackground.SetupDotBackground(Dungeons.DungeonType, _background.Picture);
        _dearGate.Sprite = ContentManager.GetContent<Sprite>(GetBackgroundIdentifier());
        _dearGate.AsPainted();
        _standardMode.Show(sprites.StandardModeBG, ultimate: false);
        _ultimateMode.Show(sprites.UltimateModeBG, ultimate: true);
        _eyes.Show(sprites);
    }

    /// <summary>
    /// The lure sits on the tab of the dear mode, so it goes out once that tab is chosen.
    /// </summary>
    private void ChangeTab(bool ultimate)
    {
        _ultimateModeWasLastSelected = ultimate;
        _tabs.SetSelectionOption(ultimate ? 1 : 0);
        (_standardMode.Shown, _ultimateMode.Shown, _lure.Shown) = (!ultimate, ultimate, !ultimate);
        MoveBackground(ultimate);
    }

    private void OnStandardModeClicked() => EnterDungeon(ultimate: false);
    private void OnUltimateModeClicked() => EnterDungeon(ultimate: true);

    private void EnterDungeon(bool ultimate) => Ask(new DungeonStartRequest(Dungeons.DungeonType, ultimate), response =>
    {
        // After a lost answer the second try is refused, because the first one has started the run.
        if (!response.Success && Dungeons.Status != DungeonStatus.Decision) return;
        // Reached after a success, or after a refusal while the run already stands at Decision.
        // The refusal counts as dealt with, and the player goes in just as after a success.
        response.ErrorHandled = true;
        string when = Properties.OpenedFromEndScreen ? GAConstants.new_run_immediately : GAConstants.new_run_delayed;
        HZAnalytics.NewDesignEvent(when + (ultimate ? GAConstants.ultimate : GAConstants.standard), Dungeons.CompleteRuns);
        StartDungeonCommand.PlayGateSound();
        new OpenDotOverview(DotOverviewMode.Default).Execute();
    });

    private void ToggleStats() => ShowStats(!_statsBox.Shown);

    /// <summary>
    /// Statistics and mode buttons share the same space, so one goes when the other comes. The
    /// totals are read anew each time they are shown, which keeps them right without updates in
    /// between.
    /// </summary>
    private void ShowStats(bool show)
    {
        (_statsBox.Shown, _contentBox.Shown) = (show, !show);
        if (show) _stats.ShowStats(Dungeons);
    }

    private static void OnPlayVideoClicked() => DotVideo.Play(new OpenDotModeSelectCommand(openedFromEndScreen: false));
}
