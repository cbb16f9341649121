namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What one kind of troops could learn next.</summary>
internal sealed class UnitLesson : Component
{
    private const int TopSmithy = 20, MostLessons = 25;

    private readonly UnitType _unit;
    private readonly Image _figure = new() { PreserveAspect = true };
    private readonly Paragraph _text = new();
    private readonly SmallButton _learn = new("fort_teach", Sign.Hammer);

    public UnitLesson(UnitType unit, Action<UnitType> learn)
    {
        _unit = unit;
        this.With(new Tray(_figure.At(16, 8, 150, 178), _text.At(190, 22, 520, 156), _learn.OnClick(() => learn(unit)).At(730, 60, 250, 80)).Fill())
            .Sized(1010, 196);
    }

    public void Close() => _learn.Interactable = false;

    public void Show(GameModel model)
    {
        var (fortress, own) = (model.Fortresses.Own, model.Ressources);
        var price = fortress.GetUpgradePrices(_unit);
        bool isDone = price is { Wood: 0, Stone: 0 }, canPay = own.Wood >= price.Wood && own.Stone >= price.Stone;
        bool canTeach = CanTeach(fortress.GetBuildingLevel(BuildingType.Smithy), fortress.GetUnitUpgrade(_unit));
        string textID = isDone ? "improve_units_label_maxed_out" : !canTeach ? "improve_units_label_blacksmith_too_low"
            : canPay ? "improve_units_label_can_improve" : "improve_units_label_too_expensive";
        _text.Text = LocaProvider.Localize(textID,
            LocaProvider.Localize($"unit_name_{(int)_unit}"), fortress.GetUnitLevel(_unit).ToNumberString(), price.NextLevel.ToNumberString(),
            ResourceLocaHelper.ToCostNumberString(price.Wood, own.Wood >= price.Wood),
            ResourceLocaHelper.ToCostNumberString(price.Stone, own.Stone >= price.Stone),
            (fortress.GetBuildingLevel(BuildingType.Smithy) + 1).ToNumberString());
        _learn.Interactable = !isDone && canTeach && canPay;
        MonsterSprites.Load(_figure, UnitPictures.Of(_unit, fortress.GetUnitLevel(_unit)));
    }

    /// <summary>A smith of the highest level knows a few tricks more than he has levels.</summary>
    private static bool CanTeach(int smithy, long lessons) => lessons < smithy || smithy >= TopSmithy && lessons < MostLessons;
}
