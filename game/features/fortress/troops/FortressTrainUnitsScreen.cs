/*
 * Lets the player choose how many units of one kind to train, on a sheet with picture, free places
 * and bill. OnOpenScreen sets up title, picture and slider once; ShowOffer refreshes what depends
 * on event and stock, and also runs when the tavern changes; UpdateCostText does the part that
 * depends on the chosen amount and runs at each move of the slider. Either button closes the sheet
 * and sends the order through Train.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asks how many of one kind are to be trained.</summary>
public sealed class FortressTrainUnitsScreen : AHZScreen<FortressTrainUnitsScreenProperties>
{
    private readonly BuildingSheet _sheet = new();
    private readonly EffectsTray _room = new();
    private readonly AmountSlider _unitSlider = new();
    private readonly Stepper _stepper;
    private readonly WoodButton _skipButton = new();
    private readonly MainButton _trainButton = new("fort_train");

    /// <summary>
    /// The slider reports to UpdateCostText, and the stepper is built around that same slider.
    /// </summary>
    public FortressTrainUnitsScreen() => _stepper = new Stepper(_unitSlider.OnChange(_ => UpdateCostText()));

    public override ScreenType Type => ScreenType.FortressTrainUnitsDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    /// <summary>
    /// The figure depends on the unit's present level, so the list can only be read once Properties
    /// are set.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [FortressContentHelper.Meadow, Figure];

    private OwnFortress Fortress => GameModel.Fortresses.Own;
    private Ressources Own => GameModel.Ressources;
    private UnitType Unit => Properties.UnitType;
    private ContentIdentifier Figure => MonsterSprites.GetIdentifier(UnitPictures.Of(Unit, Fortress.GetUnitLevel(Unit)));
    /// <summary>
    /// The kinds count from 1 and the price list from 0.
    /// </summary>
    private FortressPrice Each => Fortress.UnitPrices.ElementAtOrDefault((int)Unit - 1);
    private int Amount => (int)_unitSlider.Value;
    /// <summary>
    /// Held at 0 or above, so that the texts and comparisons never see a negative number of places.
    /// </summary>
    private int Trainable => Math.Max(0, Fortress.TrainableUnits(Unit));

    protected override Node BuildLayout() => _sheet.Build(new Column(_room, _stepper).Apart(Gap.Group), null,
        _skipButton.OnClick(OnSkipTrainingClicked), _trainButton.OnClick(OnTrainUnitsClicked));

    /// <summary>
    /// A tavern change refreshes the offer but leaves the slider's range and value as OnOpenScreen
    /// set them.
    /// </summary>
    protected override void RegisterEvents() => Listen(GameModel.Tavern, ShowOffer);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _sheet.Title.Text.TextID = $"unit_name_{(int)Unit}";
        _sheet.Picture.Show(FortressContentHelper.Meadow, Figure);
        // Reads the localized name back from the title, which therefore has to be set first.
        string name = _sheet.Title.Text.Text, level = Fortress.GetUnitLevel(Unit).ToNumberString();
        _sheet.Description.Text = Trainable > 0
            ? LocaProvider.Localize("create_unit_dialog_text_can_create", name, level)
            : LocaProvider.Localize("create_unit_dialog_text_can_not_create", name, level,
                LocaProvider.Localize($"unit_building_upgrade_hint_{(int)Unit}"));
        (_unitSlider.Min, _unitSlider.Max) = (1, Math.Max(1, Trainable));
        // Only the number is wanted here; whether it is enough is asked again in ShowOffer.
        CanTrainUnits(out long affordableUnits);
        // With 3 free places and material for 8 the slider starts at 3. With material for none it
        // starts at 1, its lowest value, and ShowOffer hides the stepper.
        _unitSlider.SetValueSilently(Math.Clamp(affordableUnits, 1, Math.Max(1, Trainable)));
        ShowOffer();
    }

    /// <summary>On some days they learn faster.</summary>
    private void ShowOffer()
    {
        _room.Show(UnitWords.SignOf(Unit),
            LocaProvider.Localize("create_unit_room", Trainable.ToNumberString(), UnitWords.Count(Unit, Fortress.MaxUnits(Unit))),
            GameModel.Tavern.IsFortressEvent ? LocaProvider.Localize("fort_event_units") : "");
        bool canPay = CanTrainUnits(out _);
        // With a single place, or without the means for even one unit, there is nothing to choose.
        _stepper.Shown = canPay && Trainable > 1;
        _sheet.Hindrance.Text = canPay ? "" : LocaProvider.Localize("create_units_insufficient_resources");
        // States the price and time of one unit, whatever the slider says; the bill has the total.
        _trainButton.Promise = string.Join(' ', (Price.Of(Each) + Price.Time(Each.Time)).Costs);
        // The slider was set silently, so the bill has to be brought up to date from here.
        UpdateCostText();
    }

    private bool CanTrainUnits(out long affordableUnits)
    {
        // Each material is divided by its price per unit and the smaller result counts: 300 wood
        // at 100 and 80 stone at 40 give 3 and 2, so 2. Prices of 0 are treated as 1 to avoid a
        // division by zero.
        affordableUnits = Math.Min(Own.Wood / Math.Max(1, Each.Wood), Own.Stone / Math.Max(1, Each.Stone));
        return affordableUnits > 0;
    }

    private void UpdateCostText()
    {
        var price = Price.Wood(Amount * Each.Wood) + Price.Stone(Amount * Each.Stone) + Price.Time(Amount * Each.Time);
        _sheet.ShowBill(LocaProvider.Localize("create_unit_cost_label", UnitWords.Count(Unit, Amount)), price);
        // Without a free place the hint about the building to upgrade takes precedence over
        // missing material, since paying would not help.
        _trainButton.Hindrance = _skipButton.Hindrance =
            Trainable > 0 ? price.Shortfall : LocaProvider.Localize($"unit_building_upgrade_hint_{(int)Unit}");
        // One hourglass for each.
        (_skipButton.TextID, _skipButton.Price) = (Own.HourGlassCount > 0 ? "finish_hourglass" : "finish_paid", Price.Hourglasses(Amount));
    }

    private void OnTrainUnitsClicked() => Train(SkipFlag.None);
    /// <summary>
    /// One hourglass in stock is enough to choose that way of skipping; with none the paid one is
    /// used, in step with the button's text.
    /// </summary>
    private void OnSkipTrainingClicked() => Train(Own.HourGlassCount > 0 ? SkipFlag.HourGlass : SkipFlag.Paid);

    private void Train(SkipFlag skip)
    {
        // Unit and Amount are read only after closing, so they must survive it.
        Close();
        new FortressTrainUnitCommand(Unit, Amount, skip).Execute();
    }
}
