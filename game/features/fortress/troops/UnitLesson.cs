/*
 * Shows the figure, the state and the price of the next upgrade for one kind of troops. The
 * constructor fixes the arrangement and passes the button's click on to the given callback; Show
 * then fills in everything that depends on the fortress and can be called again after each change.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What one kind of troops could learn next: a card in a wide window, a row in an upright one.</summary>
internal sealed class UnitLesson : Column
{
    private readonly UnitType _unit;
    private readonly BuildingView _figure = new();
    private readonly Caption _name = new("", Sizes.Ribbon);
    private readonly Caption _price = new();
    private readonly Paragraph _text = new();
    private readonly WoodButton _upgradeButton = new("fort_teach");

    public UnitLesson(UnitType unit, Action<UnitType> upgrade)
    {
        _unit = unit;
        var offer = new Column(_name, _text.Grows(), _price.High(56), _upgradeButton.OnClick(() => upgrade(unit))).Apart(Gap.Sign).Grows();
        // The orientation is read only here, so a lesson keeps its arrangement for as long as it
        // lives.
        Node card = ScreenManager.IsPortrait
            ? new Line(_figure.Wide(230).High(280), offer) { Stretch = true }
            : new Column(_figure.High(400), offer).Grows();
        _text.Centered();
        this.With(new Tray().Holding(card).Grows());
    }

    public void Show(OwnFortress fortress, bool canAsk)
    {
        var price = fortress.GetUpgradePrices(_unit);
        // A price of nothing is the mark for the highest level: it selects the maxed-out text and
        // hides the button.
        var cost = Price.Wood(price.Wood) + Price.Stone(price.Stone);
        int smithy = fortress.GetBuildingLevel(BuildingType.Smithy);
        long level = fortress.GetUnitLevel(_unit);
        bool canTeach = FortressWorks.CanTeach(smithy, fortress.GetUnitUpgrade(_unit));
        // The first reason that applies wins. A smithy that is too low is named before a lack of
        // wood or stone, since saving up would not help yet.
        string textID = cost.IsFree ? "improve_units_label_maxed_out" : !canTeach ? "improve_units_label_blacksmith_too_low"
            : cost.IsTooDear ? "improve_units_label_too_expensive" : "improve_units_label_can_improve";
        _name.TextID = $"unit_name_{(int)_unit}";
        // Each text is given the same three values in this order: present level, next level, and
        // the smithy's level plus one, so a smithy at 4 passes 5.
        _text.Text = LocaProvider.Localize(textID, level.ToNumberString(), price.NextLevel.ToNumberString(), (smithy + 1).ToNumberString());
        _price.Text = cost.ToString();
        (_upgradeButton.Shown, _upgradeButton.Interactable, _upgradeButton.Hindrance) = (!cost.IsFree, canTeach && canAsk, cost.Shortfall);
        _upgradeButton.Promise = string.Join(' ', cost.Costs);
        _figure.Show(FortressContentHelper.Meadow, MonsterSprites.GetIdentifier(UnitPictures.Of(_unit, level)));
    }
}
