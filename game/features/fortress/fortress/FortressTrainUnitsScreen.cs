/*
 * Asks for a number of units of one kind, shows what they cost, and sends the training order.
 * OnOpenScreen fills the texts and sets the slider's range and start, then calls
 * OnUnitSliderChanged, which works out the bill and the buttons and runs again at each move of the
 * slider. Both buttons end in Train and differ only in how the waiting time is skipped.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks how many of one kind are to be trained.</summary>
public sealed class FortressTrainUnitsScreen : AHZScreen<FortressTrainUnitsScreenProperties>
{
    private readonly Ribbon _title = new();
    private readonly Showcase _unit = new();
    private readonly Paragraph _description = new();
    private readonly Label _event = new("fort_event_units") { Role = Role.Good };
    private readonly AmountSlider _slider = new();
    private readonly Stepper _stepper;
    private readonly CostTrays _costs = new();
    private readonly Section _bill;
    private readonly Hindrance _hindrance = new();
    private readonly WoodButton _skip = new();
    private readonly MainButton _train = new("fort_train");

    /// <summary>
    /// The stepper wraps the slider, so the handler is attached to the slider here and serves both.
    /// </summary>
    public FortressTrainUnitsScreen() => (_stepper, _bill) = (new Stepper(_slider.OnChange(_ => OnUnitSliderChanged())), new Section("", _costs));

    public override ScreenType Type => ScreenType.FortressTrainUnitsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;

    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private Ressources Own => GameModel.Ressources;
    private UnitType Unit => Properties.UnitType;
    /// <summary>
    /// Prices are stored from index 0 while the kinds are counted from 1, hence the minus one.
    /// </summary>
    private FortressPrice Each => Fortress.UnitPrices.ElementAtOrDefault((int)Unit - 1);
    private int Amount => (int)_slider.Value;
    private bool HasRoom => Fortress.TrainableUnits(Unit) > 0;

    protected override Node BuildLayout() => Dialog.Middle(_title,
        [new Column(_description, _event), _stepper, _bill, _hindrance],
        _skip.OnClick(OnSkipTrainingClicked), _train.OnClick(OnTrainUnitsClicked)).About(_unit).OfScene();

    /// <summary>
    /// Nothing is listened to here: the bill is worked out on opening and when the slider moves.
    /// </summary>
    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _title.Text.TextID = $"unit_name_{(int)Unit}";
        _event.Shown = GameModel.Tavern.IsFortressEvent;
        MonsterSprites.Load(_unit.Thing, UnitPictures.Of(Unit, Fortress.GetUnitLevel(Unit)));
        // The name is read back from the title, so the title's text must be set before this.
        string[] values = [_title.Text.Text, Fortress.GetUnitLevel(Unit).ToNumberString(), UnitPictures.Count(Unit, Fortress.MaxUnits(Unit))];
        _description.Text = HasRoom ? LocaProvider.Localize("create_unit_dialog_text_can_create", values)
            : LocaProvider.Localize("create_unit_dialog_text_can_not_create",
                [.. values, LocaProvider.Localize($"unit_building_upgrade_hint_{(int)Unit}")]);
        // At least 1 even without room, so that the slider has a valid range and Math.Clamp
        // doesn't get a maximum below its minimum.
        int most = Math.Max(1, Fortress.TrainableUnits(Unit));
        (_slider.Min, _slider.Max) = (1, most);
        // Starts at as many as can be paid for. As the value is set silently, OnUnitSliderChanged
        // is called by hand below.
        _slider.SetSilently(Math.Clamp(Affordable, 1, most));
        _stepper.Shown = most > 1 && Affordable > 0;
        OnUnitSliderChanged();
    }

    /// <summary>
    /// The scarcer material decides: 500 wood at 50 each pays for 10, 90 stone at 20 each for 4, so
    /// the result is 4. A price of 0 is divided as 1 to avoid a division by zero.
    /// </summary>
    private long Affordable => Math.Min(Own.Wood / Math.Max(1, Each.Wood), Own.Stone / Math.Max(1, Each.Stone));

    private void OnUnitSliderChanged()
    {
        _bill.Heading.Text = LocaProvider.Localize("create_unit_cost_label", UnitPictures.Count(Unit, Amount));
        _costs.Price = Price.Wood(Amount * Each.Wood) + Price.Stone(Amount * Each.Stone) + Price.Time(Amount * Each.Time);
        _hindrance.Text = Affordable > 0 ? "" : LocaProvider.Localize("create_units_insufficient_resources");
        // Reads the shortfall from the price assigned above, so the costs must be set first.
        _train.Hindrance = _skip.Hindrance = _costs.Price.Shortfall;
        // Only missing room disables the buttons; missing material is reported through their
        // hindrance.
        _train.Interactable = _skip.Interactable = HasRoom;
        // One hourglass for each.
        (_skip.TextID, _skip.Price) = (Own.HourGlassCount > 0 ? "finish_hourglass" : "finish_paid", Price.Hourglasses(Amount));
    }

    private void OnTrainUnitsClicked() => Train(SkipFlag.None);
    private void OnSkipTrainingClicked() => Train(Own.HourGlassCount > 0 ? SkipFlag.HourGlass : SkipFlag.Paid);

    private void Train(SkipFlag skip)
    {
        // Closes first and reads Unit and Amount afterwards, so closing must leave the properties
        // and the slider as they are.
        OnCloseClicked();
        new FortressTrainUnitCommand(Unit, Amount, skip).Execute();
    }
}
