using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sends somebody down the mine, and calls him back.</summary>
public sealed class FortressMineSearchScreen : AHZScreen<NullScreenProperties>
{
    private readonly Paragraph _text = new("", 34);
    private readonly SmallButton _mine = new("fort_about_mine", Sign.Info);
    private readonly WoodButton _cancel = new("fort_stop_search");
    private readonly MainButton _start = new("fort_start_search", Sign.Gem), _finish = new();
    private readonly Image _picture = new() { PreserveAspect = true };

    public override ScreenType Type => ScreenType.MineSearchDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Picture];

    private ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(MineLevel, BuildingType.GemMine);
    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private int MineLevel => Fortress.GetBuildingLevel(BuildingType.GemMine);
    private int SkipCost => Costs.GemSearchSkipCost(GameModel);

    protected override Node BuildLayout() => Dialog.Middle(new Panel(
        new Ribbon("fort_building_name_05", Dye.Plum).At(205, -44, 700, 104), new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        new Tray(_picture.Fill(20, 20, 20, 92), _mine.OnClick(OnInfoDialogClicked).At(20, 396, 360, 72)).At(50, 84, 400, 488),
        new Scroller(_text).At(490, 96, 550, 470),
        _cancel.OnClick(OnStopMiningClicked).At(50, 604, 400, 100), _start.OnClick(OnStartMiningClicked).At(560, 594, 500, 120),
        _finish.OnClick(OnFinishMiningClicked).At(560, 594, 500, 120))).OfScene();

    protected override void RegisterEvents() => Fortress.Register(OnOpenScreen);
    protected override void UnregisterEvents() => Fortress.Unregister(OnOpenScreen);

    public override void OnOpenScreen()
    {
        _picture.Sprite = ContentManager.GetContent<Sprite>(Picture);
        bool searches = Fortress.IsHarvestingGems, isIdle = !searches && Fortress is { GemstoneStartTime: 0, GemstoneFinishTime: 0 };
        _start.Shown = isIdle;
        _cancel.Shown = searches;
        _finish.Shown = searches;
        _mine.Shown = searches && Fortress.CanImproveMineWhileSearching;
        string description = LocaProvider.Localize(FortressLocaHelper.GetBuildingDescriptionTextID(isIdle
            ? BuildingType.GemSearch
            : BuildingType.GemMine));
        string costs = FortressLocaHelper.GetBuildCostText(Fortress, BuildingType.GemSearch),
            time = FortressLocaHelper.GetBuildTimeText(Fortress, BuildingType.GemSearch);
        _text.Text = searches ? LocaProvider.Localize("fort_building_dialog_text_harvesting_gems", description,
            FortressLocaHelper.GetFinishText(GameModel, Fortress.GemstoneFinishTime))
            : isIdle ? LocaProvider.Localize("fort_building_dialog_text_can_harvest", description, costs, time)
            : LocaProvider.Localize("fort_building_dialog_text_can_not_harvest", costs, time, "");
        var price = Fortress.GetFortressPrices(BuildingType.GemSearch);
        _start.Interactable = GameModel.Ressources.Wood >= price.Wood && GameModel.Ressources.Stone >= price.Stone;
        bool canSkip = GameModel.Ressources.Mushrooms >= SkipCost;
        _finish.Show("finish_paid", ResourceLocaHelper.ToCostNumberString(SkipCost, canSkip));
        _finish.Interactable = canSkip;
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
            ForceShowCancelButton = true,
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
