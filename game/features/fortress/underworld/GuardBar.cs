/*
 * Draws one kind of underworld guards as a bar with figure, count and level, and opens their
 * training dialog. Nothing is stored about the guards: the properties read the current game model
 * whenever Show or a tooltip asks. StandUpright swaps the plus button for a click area over the
 * whole bar, and both lead to TrainUnits.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The guards of one kind: how many there are, their level, and the way to their training.</summary>
internal sealed class GuardBar : Component, IGround
{
    private readonly UnderworldUnitType _unit;
    private readonly Image _figure = new() { PreserveAspect = true };
    private readonly Caption _count = new Caption("", 34).ToLeft();
    private readonly Note _level = new();
    private readonly Tool _button = new(Sign.Plus, 72);

    public GuardBar(UnderworldUnitType unit)
    {
        _unit = unit;
        this.With(new DyedWood("tray").Fill(), _figure.At(2, -36, 140, 140), _count.At(148, 10, 170, 46), _level.At(148, 54, 170, 40),
            _button.OnClick(TrainUnits).At(322, 16)).Sized(406, 104);
        // Handed over as a method, not as text, so that count and level are taken from the model
        // when the tooltip asks.
        Node.GetOrAdd<ToolTip>().GetText = Describe;
        _button.Node.GetOrAdd<ToolTip>().GetText = () => LocaProvider.Localize("underworld_train_unit", UnitName);
    }

    public Roles Roles => Roles.OnWood;

    private static Underworld Underworld => GameModelManager.CurrentGameModel.Underworld;
    /// <summary>
    /// The number follows from the level of the guards' building, so it changes with an upgrade
    /// there, not with training.
    /// </summary>
    private int Count => UnderworldGuards.GetCount(_unit, Underworld.GetBuildingLevel(_unit));
    private string UnitName => LocaProvider.Localize(UnderworldLocaHelper.GetUnitNameTextID(_unit));
    private string LevelText => LocaProvider.Localize("level", Underworld.GetUnit(_unit).Level.ToNumberString());

    /// <summary>Narrow enough for three in a row; the whole of it is the button.</summary>
    public void StandUpright()
    {
        _button.Hidden();
        _figure.At(-4, -24, 128, 128);
        _count.At(122, 10, 168, 46);
        _level.At(122, 54, 168, 40);
        this.Sized(294, 104).With(new Hotspot().Fill().OnClick(TrainUnits));
    }

    public void Show()
    {
        Shown = Count > 0;
        // Without guards the bar is hidden and neither picture nor texts are touched; they are set
        // by the next Show that finds some.
        if (!Shown) return;
        MonsterSprites.Load(_figure, UnderworldGuards.GetPicture(_unit, Underworld.GetBuildingLevel(_unit)));
        _count.Text = UnderworldLocaHelper.CountUnits(_unit, Count);
        _level.Text = LevelText;
    }

    private string Describe() => $"{UnitName.MakeWhite()}\n{Count.ToNumberString()}, {LevelText}";
    private void TrainUnits() => new OpenUnderworldUnitDialogCommand(_unit).Execute();
}
