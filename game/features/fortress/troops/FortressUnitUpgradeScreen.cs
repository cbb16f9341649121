/*
 * Builds the dialog in which soldiers, archers and mages are taught, with one UnitLesson for each.
 * The lessons are made once and refilled by ShowLessons when the screen opens, regains focus or
 * changes its asking state. A press on a lesson's button comes back through UpgradeUnit, which
 * sends the command with Ask.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The smith teaches one kind of troops something new.</summary>
public sealed class FortressUnitUpgradeScreen : AHZScreen<NullScreenProperties>
{
    private readonly UnitLesson[] _lessons;

    public FortressUnitUpgradeScreen() =>
        _lessons = [.. ((UnitType[])[UnitType.Soldier, UnitType.Archer, UnitType.Mage]).Select(unit => new UnitLesson(unit, UpgradeUnit))];

    public override ScreenType Type => ScreenType.FortressUnitUpgradeDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<Core.Content.ContentIdentifier> PreloadList => [FortressContentHelper.Meadow];

    protected override Node BuildLayout() => Dialog.Large("fort_open_smithy", [new Columns([.. _lessons]) { Narrowest = 480 }]).OfScene();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() => ShowLessons();
    public override void OnRefocusScreen() => ShowLessons();

    /// <summary>
    /// The lessons get IsAsking only as an argument, so without this call their buttons would keep
    /// the state from before the request.
    /// </summary>
    protected override void OnAskingChanged() => ShowLessons();

    private void ShowLessons()
    {
        foreach (var lesson in _lessons) lesson.Show(GameModel.Fortresses.Own, canAsk: !IsAsking);
    }

    private void UpgradeUnit(UnitType unit) => Ask(new FortressUpgradeUnitCommand(unit));
}
