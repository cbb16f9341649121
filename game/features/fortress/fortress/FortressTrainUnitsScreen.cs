namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks how many of one kind are to be trained.</summary>
public sealed class FortressTrainUnitsScreen : AHZScreen<FortressTrainUnitsScreenProperties>
{
    private readonly Ribbon _title = new();
    private readonly Image _unit = new() { PreserveAspect = true };
    private readonly Paragraph _description = new(), _costs = new();
    private readonly Label _event = new("fort_event_units") { Role = Role.Good };
    private readonly AmountSlider _slider = new() { WholeNumbers = true };
    private readonly Tool _fewer = new(Sign.Minus, 72), _more = new(Sign.Plus, 72);
    private readonly WoodButton _skip = new();
    private readonly MainButton _train = new("fort_train");

    public override ScreenType Type => ScreenType.FortressTrainUnitsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private Ressources Own => GameModel.Ressources;
    private UnitType Unit => Properties.UnitType;
    private FortressPrice Price => Fortress.UnitPrices.ElementAtOrDefault((int)Unit - 1);
    private int Amount => (int)_slider.Value;
    private bool HasRoom => Fortress.TrainableUnits(Unit) > 0;

    protected override Node BuildLayout() => Dialog.Middle(new Panel(
        _title.At(205, -44, 700, 104), new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        new Tray(_unit.Fill(16)).At(50, 84, 380, 480),
        new Scroller(_description).At(464, 88, 580, 150),
        _fewer.OnClick(() => _slider.Value--).At(460, 250), _slider.OnChange(_ => OnUnitSliderChanged()).At(548, 256, 424, 60),
        _more.OnClick(() => _slider.Value++).At(988, 250),
        new Tray(_costs.Fill(28, 14, 28, 10)).At(460, 342, 600, 222), _event.At(480, 568, 580, 36),
        _skip.OnClick(OnSkipTrainingClicked).At(50, 614, 470, 100), _train.OnClick(OnTrainUnitsClicked).At(560, 604, 500, 120))).OfScene();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _title.Text.TextID = $"unit_name_{(int)Unit}";
        _event.Shown = GameModel.Tavern.IsFortressEvent;
        MonsterSprites.Load(_unit, UnitPictures.Of(Unit, Fortress.GetUnitLevel(Unit)));
        string[] values = [_title.Text.Text, Fortress.GetUnitLevel(Unit).ToNumberString(), UnitPictures.Count(Unit, Fortress.MaxUnits(Unit))];
        _description.Text = HasRoom ? LocaProvider.Localize("create_unit_dialog_text_can_create", values)
            : LocaProvider.Localize("create_unit_dialog_text_can_not_create",
                [.. values, LocaProvider.Localize($"unit_building_upgrade_hint_{(int)Unit}")]);
        int most = Math.Max(1, Fortress.TrainableUnits(Unit));
        (_slider.Min, _slider.Max) = (1, most);
        _slider.SetSilently(Math.Clamp(Affordable, 1, most));
        foreach (var part in (ReadOnlySpan<Component>)[_slider, _fewer, _more]) part.Shown = most > 1 && Affordable > 0;
        OnUnitSliderChanged();
    }

    private long Affordable => Math.Min(Own.Wood / Math.Max(1, Price.Wood), Own.Stone / Math.Max(1, Price.Stone));

    private void OnUnitSliderChanged()
    {
        long wood = Amount * Price.Wood, stone = Amount * Price.Stone;
        bool canPay = Own.Wood >= wood && Own.Stone >= stone;
        string text = LocaProvider.Localize("create_unit_cost_label", UnitPictures.Count(Unit, Amount),
            ResourceLocaHelper.ToCostNumberString(wood, Own.Wood >= wood),
            ResourceLocaHelper.ToCostNumberString(stone, Own.Stone >= stone), TimeLocaHelper.LocalizeDuration(Amount * Price.Time));
        _costs.Text = Affordable > 0 ? text : $"{text}\n{LocaProvider.Localize("create_units_insufficient_resources").MakeRed()}";
        _train.Interactable = canPay && HasRoom;
        // One hourglass for each.
        bool canSkip = Own.HourGlassCount >= Amount;
        _skip.Show(Own.HourGlassCount > 0 ? "finish_hourglass" : "finish_paid", ResourceLocaHelper.ToCostNumberString(Amount, canSkip));
        _skip.Interactable = canPay && HasRoom && canSkip;
        (_fewer.Interactable, _more.Interactable) = (_slider.Value > _slider.Min, _slider.Value < _slider.Max);
    }

    private void OnTrainUnitsClicked() => Train(SkipFlag.None);
    private void OnSkipTrainingClicked() => Train(Own.HourGlassCount > 0 ? SkipFlag.HourGlass : SkipFlag.Paid);

    private void Train(SkipFlag skip)
    {
        OnCloseClicked();
        new FortressTrainUnitCommand(Unit, Amount, skip).Execute();
    }
}
