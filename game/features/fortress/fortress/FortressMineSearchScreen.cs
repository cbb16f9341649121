/*
 * Starts, follows, cancels or finishes a gem search in the mine. OnOpenScreen draws the whole
 * dialog from the state of the fortress and serves as the refresh too, on each fortress change and
 * on refocus. While a search runs, Frame calls FollowSearch for what changes with time: progress,
 * the cancel button and the price of finishing at once. Start, cancel and finish close the dialog
 * before they act.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sends somebody down the mine, and calls him back.</summary>
public sealed class FortressMineSearchScreen : AHZScreen<NullScreenProperties>
{
    private readonly BuildingSheet _sheet = new();
    private readonly EffectsTray _state = new();
    private readonly WoodButton _infoDialogButton = new("fort_about_mine", Sign.Info),
        _cancelMiningButton = new("fort_stop_search") { Destroys = true };
    private readonly MainButton _startMiningButton = new("fort_start_search"), _finishMiningButton = new("finish_paid");
    /// <summary>
    /// The cost last put on the finish button. It starts at -1 so that the first cost is set even
    /// if it is 0.
    /// </summary>
    private int _skipCost = -1;

    public override ScreenType Type => ScreenType.MineSearchDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [FortressContentHelper.Meadow, Picture];

    private ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(MineLevel, BuildingType.GemMine);
    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private int MineLevel => Fortress.GetBuildingLevel(BuildingType.GemMine);

    protected override Node BuildLayout() => _sheet.Build(_state, _infoDialogButton.OnClick(OnInfoDialogClicked),
        _cancelMiningButton.OnClick(OnStopMiningClicked), _startMiningButton.OnClick(OnStartMiningClicked),
        _finishMiningButton.OnClick(OnFinishMiningClicked));

    /// <summary>
    /// OnOpenScreen is used as the listener, so it must stay repeatable and may not hold anything
    /// that should happen only once per visit.
    /// </summary>
    protected override void RegisterEvents() => Listen(Fortress, OnOpenScreen);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // There are three states, not two: searching, idle with both times at 0, and neither. In
        // the third, for instance with a finish time still set, the start, cancel and finish
        // buttons are all hidden.
        bool searches = Fortress.IsHarvestingGems, isIdle = !searches && Fortress is { GemstoneStartTime: 0, GemstoneFinishTime: 0 };
        _sheet.Title.Text.TextID = "fort_open_mine";
        _sheet.Picture.Show(FortressContentHelper.Meadow, Picture);
        _sheet.Description.TextID = FortressLocaHelper.GetBuildingDescriptionTextID(isIdle ? BuildingType.GemSearch : BuildingType.GemMine);
        _state.Show(Sign.Gem, LocaProvider.Localize(searches ? "fort_building_dialog_text_harvesting_gems"
                : isIdle ? "fort_building_dialog_text_can_harvest" : "fort_building_dialog_text_can_not_harvest"),
            BuildingCapabilities.DescribeEvent(GameModel, BuildingType.GemMine));
        _cancelMiningButton.Shown = _finishMiningButton.Shown = _sheet.Picture.ShowsProgress = searches;
        _infoDialogButton.Shown = searches && Fortress.CanImproveMineWhileSearching;
        var price = Fortress.GetFortressPrices(BuildingType.GemSearch);
        _sheet.ShowBill(LocaProvider.Localize(searches ? "fort_search_paid" : "fort_search_costs"),
            searches ? Price.Of(price).NotOwed : Price.Of(price));
        (_startMiningButton.Shown, _startMiningButton.Price) = (isIdle, Price.Time(price.Time));
        // Only wood and stone can be lacking; the time is shown as the button's price but does not
        // hinder the start.
        _startMiningButton.Hindrance = (Price.Wood(price.Wood) + Price.Stone(price.Stone)).Shortfall;
        if (!searches) return;
        _sheet.Picture.ShowWork(Sign.Gem,
            LocaProvider.Localize("fort_ready_at", FortressLocaHelper.GetFinishText(GameModel, Fortress.GemstoneFinishTime)));
        // Called at once so that progress and price are right before the next frame.
        FollowSearch();
    }

    public override void OnRefocusScreen() => OnOpenScreen();

    public override void Frame()
    {
        // The search can end while the dialog is open, so the state is asked again each frame.
        if (Fortress.IsHarvestingGems) FollowSearch();
        base.Frame();
    }

    private void FollowSearch()
    {
        _sheet.Picture.SetProgress(Fortress.HarvestingTimePassed, Fortress.HarvestingDuration);
        // A search whose time has run out can no longer be cancelled, even while the fortress
        // still counts it as running.
        _cancelMiningButton.Interactable = Fortress.HarvestingTimeLeft > 0;
        int cost = Costs.GemSearchSkipCost(GameModel);
        // This runs every frame, so the button is touched only when the cost has changed.
        if (cost != _skipCost) (_skipCost, _finishMiningButton.Price) = (cost, Price.Mushrooms(cost));
    }

    private void OnStartMiningClicked()
    {
        Close();
        SoundPlayer.LoadAndPlay(SoundPaths.GemSearchStart, SoundType.Effect);
        new FortressStartMiningCommand().Execute();
    }

    private void OnStopMiningClicked()
    {
        // The dialog makes way for a confirmation, and the stop command runs only if the player
        // agrees there.
        Close();
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "harvest_gems_cancel_confirmation_title", ContentTextID = "harvest_gems_cancel_confirmation_text", Sign = Sign.Gem,
            ForceShowCancelButton = true, OkTextID = "yes", CancelTextID = "no", Destroys = true,
            OKAction = new FortressStopMiningCommand().Execute
        }).Execute();
    }

    private void OnFinishMiningClicked()
    {
        Close();
        new FortressFinishMiningCommand().Execute();
    }

    private void OnInfoDialogClicked() => new OpenFortressBuildingInfoDialog(ScreenManager.CurrentScreen!, BuildingType.GemMine, MineLevel).Execute();
}
