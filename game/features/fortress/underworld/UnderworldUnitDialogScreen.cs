/*
 * Shows level, lessons, attribute and luck of one guard kind and sells its next lesson. The kind
 * comes from the screen properties and stays fixed while the dialog is open, whereas SetContent
 * reads everything else afresh from the model. It runs on opening, on changes of the underworld or
 * the resources, and when a request starts or ends, so the click handler only sends the command
 * and updates nothing itself.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One kind of guards with its numbers, and its next lesson.</summary>
public sealed class UnderworldUnitDialogScreen : AHZScreen<UnderworldUnitDialogScreenProperties>
{
    private readonly BuildingSheet _sheet = new();
    private readonly Amount _level = new(Sign.Level, "underworld_unit_level"), _lessons = new(Sign.Hammer, "underworld_unit_lessons"),
        _attribute = new(Sign.Strength, "underworld_unit_attribute"), _luck = new(Sign.Luck, "underworld_unit_luck");
    private readonly MainButton _upgradeButton = new("fort_teach");

    public override ScreenType Type => ScreenType.UnderworldUnitDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [UnderworldContentHelper.Ledge, Figure];

    private Underworld Underworld => GameModel.Underworld;
    private UnderworldUnitType Unit => Properties.UnderworldUnitType;
    /// <summary>
    /// The picture depends on the level of the guards' building, so it is worked out on each read,
    /// and SetContent can show a new one after an upgrade.
    /// </summary>
    private ContentIdentifier Figure => MonsterSprites.GetIdentifier(UnderworldGuards.GetPicture(Unit, Underworld.GetBuildingLevel(Unit)));

    protected override Node BuildLayout() =>
        _sheet.Build(new Columns(_level, _lessons, _attribute, _luck) { Narrowest = 300 }, null, _upgradeButton.OnClick(OnUpgradeClicked));

    protected override void RegisterEvents()
    {
        Listen(Underworld, SetContent);
        Listen(GameModel.Ressources, SetContent);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Set once, since the kind does not change while the dialog is open; SetContent leaves the
        // title alone.
        _sheet.Title.Text.TextID = UnderworldLocaHelper.GetUnitNameTextID(Unit);
        SetContent();
    }

    /// <summary>
    /// SetContent derives the button's lock from IsAsking, so it has to run again when that flips.
    /// </summary>
    protected override void OnAskingChanged() => SetContent();

    private void SetContent()
    {
        var unit = Underworld.GetUnit(Unit);
        var lesson = Underworld.GetUnderworldUnitUpgradePrice(Unit);
        var price = Price.Coins(lesson.Gold) + Price.Souls(lesson.Souls);
        // Both parts of the price must be above zero and affordable. This gives three outcomes: a
        // free price means fully trained, with neither button nor hindrance; a price that is too
        // dear shows the hindrance and hides the button; an affordable one shows the button.
        bool canImprove = lesson is { Gold: > 0, Souls: > 0 } && !price.IsTooDear;
        _sheet.Picture.Show(UnderworldContentHelper.Ledge, Figure);
        _sheet.Description.Text = LocaProvider.Localize(
            price.IsFree ? "underworld_improve_units_label_maxed_out" : "underworld_improve_units_label_can_improve",
            LocaProvider.Localize($"underworld_unit_description_{(int)Unit}"));
        (_level.Value, _lessons.Value) = (unit.Level.ToNumberString(), unit.UpgradeLevel.ToNumberString());
        (_attribute.Value, _luck.Value) = (unit.Attribute.ToNumberString(), unit.Luck.ToNumberString());
        _sheet.ShowBill(LocaProvider.Localize("underworld_lesson_costs"), price);
        _sheet.Hindrance.Text = canImprove || price.IsFree ? "" : LocaProvider.Localize("underworld_improve_units_label_too_expensive");
        (_upgradeButton.Shown, _upgradeButton.Interactable, _upgradeButton.Promise) = (canImprove, !IsAsking, string.Join(' ', price.Costs));
    }

    private void OnUpgradeClicked() => Ask(new UnderworldUpgradeUnitCommand(Unit));
}
