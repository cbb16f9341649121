/*
 * Shows the next upgrade for one kind of troops, with its price and a button to order it. The
 * owner calls Show with the current model; each call works out anew whether the training is
 * complete, the smithy too low or the price too high, and picks text and button to match. A click
 * only passes the unit to the callback from the constructor.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What one kind of troops could learn next.</summary>
internal sealed class UnitLesson : Column
{
    /// <summary>
    /// A smithy gives as many lessons as it has levels: at level 7 the seventh is allowed after 6,
    /// but no eighth. From level 20 on the limit is 25.
    /// </summary>
    private const int TopSmithy = 20, MostLessons = 25;

    private readonly UnitType _unit;
    private readonly Showcase _figure = new();
    private readonly Paragraph _text = new();
    private readonly WoodButton _learn = new("fort_teach");

    public UnitLesson(UnitType unit, Action<UnitType> learn)
    {
        _unit = unit;
        var offer = new Column(_text.Grows(), new Foot(_learn.OnClick(() => learn(unit))));
        this.With(new Tray().Holding(new Line(_figure.Sized(190, 190), offer.Apart(0).Grows()).Apart(Gap.Group)));
    }

    public void Show(GameModel model, bool canAsk)
    {
        var fortress = model.Fortresses.Own;
        var price = fortress.GetUpgradePrices(_unit);
        var cost = Price.Wood(price.Wood) + Price.Stone(price.Stone);
        // An upgrade price of nothing at all is taken to mean that no further level exists, and
        // the button is then hidden.
        bool isDone = cost.IsFree, canPay = !cost.IsTooDear;
        bool canTeach = CanTeach(fortress.GetBuildingLevel(BuildingType.Smithy), fortress.GetUnitUpgrade(_unit));
        // The first reason that applies wins, so a smithy that is too low is named before a lack
        // of material.
        string textID = isDone ? "improve_units_label_maxed_out" : !canTeach ? "improve_units_label_blacksmith_too_low"
            : canPay ? "improve_units_label_can_improve" : "improve_units_label_too_expensive";
        // The last value is the smithy's next level, for the text that asks for a better smithy.
        _text.Text = LocaProvider.Localize(textID,
            LocaProvider.Localize($"unit_name_{(int)_unit}"), fortress.GetUnitLevel(_unit).ToNumberString(), price.NextLevel.ToNumberString(),
            (fortress.GetBuildingLevel(BuildingType.Smithy) + 1).ToNumberString());
        (_learn.Shown, _learn.Interactable, _learn.Price) = (!isDone, canTeach && canAsk, cost);
        MonsterSprites.Load(_figure.Thing, UnitPictures.Of(_unit, fortress.GetUnitLevel(_unit)));
    }

    /// <summary>A smith of the highest level knows a few tricks more than he has levels.</summary>
    private static bool CanTeach(int smithy, long lessons) => lessons < smithy || smithy >= TopSmithy && lessons < MostLessons;
}
