using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sends somebody down the mine, and calls him back.</summary>
public sealed class FortressMineSearchScreen : AHZScreen<NullScreenProperties>
{
    private readonly BuildingView _picture = new();
    private readonly Paragraph _text = new();
    private readonly CostTrays _costs = new();
    private readonly Section _bill;
    private readonly WoodButton _mine = new("fort_about_mine", Sign.Info), _cancel = new("fort_stop_search") { Destroys = true };
    private readonly MainButton _start = new("fort_start_search", Sign.Gem), _finish = new("finish_paid");

    public FortressMineSearchScreen() => _bill = new Section("fort_search_costs", _costs);

    public override ScreenType Type => ScreenType.MineSearchDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Picture];

    private ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(MineLevel, BuildingType.GemMine);
    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private int MineLevel => Fortress.GetBuildingLevel(BuildingType.GemMine);
    private int SkipCost => Costs.GemSearchSkipCost(GameModel);

    protected override Node BuildLayout() => Dialog.Middle("fort_building_name_05", [_text, _bill],
        _mine.OnClick(OnInfoDialogClicked), _cancel.OnClick(OnStopMiningClicked),
        _start.OnClick(OnStartMiningClicked), _finish.OnClick(OnFinishMiningClicked)).About(_picture).OfScene();

    protected override void RegisterEvents() => Fortress.Register(OnOpenScreen);
    protected override void UnregisterEvents() => Fortress.Unregister(OnOpenScreen);

    public override void OnOpenScreen()
    {
        _picture.Show(Picture);
        bool searches = Fortress.IsHarvestingGems, isIdle = !searches && Fortress is { GemstoneStartTime: 0, GemstoneFinishTime: 0 };
        _start.Shown = isIdle;
        _cancel.Shown = searches;
        _finish.Shown = searches;
        _mine.Shown = searches && Fortress.CanImproveMineWhileSearching;
        string description = LocaProvider.Localize(FortressLocaHelper.GetBuildingDescriptionTextID(isIdle
            ? BuildingType.GemSearch
            : BuildingType.GemMine));
        _text.Text = searches ? LocaProvider.Localize("fort_building_dialog_text_harvesting_gems", description,
            FortressLocaHelper.GetFinishText(GameModel, Fortress.GemstoneFinishTime))
            : LocaProvider.Localize(isIdle ? "fort_building_dialog_text_can_harvest" : "fort_building_dialog_text_can_not_harvest", description);
        var price = Fortress.GetFortressPrices(BuildingType.GemSearch);
        (_bill.Shown, _costs.Price) = (!searches, Price.Of(price) + Price.Time(price.Time));
        _start.Hindrance = _costs.Price.Shortfall;
        _finish.Price = Price.Mushrooms(SkipCost);
    }

    public override void OnRefocusScreen() => OnOpenScreen();

    private void OnStartMiningClicked()
    {
        OnCloseClicked();
        SoundPlayer.LoadAndPlay(SoundPaths.GemSearchStart, SoundType.Effect);
        new FortressStartMiningCommand().Execute();
    }

    private void OnStopMiningClicked()
    {
        OnCloseClicked();
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "harvest_gems_cancel_confirmation_title", ContentTextID = "harvest_gems_cancel_confirmation_text",
            Sign = Sign.Gem,
            ForceShowCancelButton = true, Destroys = true,
            OKAction = () => new FortressStopMiningCommand().Execute()
        }).Execute();
    }

    private void OnFinishMiningClicked()
    {
        OnCloseClicked();
        new FortressFinishMiningCommand().Execute();
    }

    private void OnInfoDialogClicked() => new OpenFortressBuildingInfoDialog(ScreenManager.CurrentScreen!, BuildingType.GemMine, MineLevel).Execute();
}
