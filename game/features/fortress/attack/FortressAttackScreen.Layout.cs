/*
 * Holds the parts of the attack screen and puts them in place, for a wide or an upright screen.
 * BuildLayout first ties slider, advice and buttons to the screen's handlers, then picks one of
 * two arrangements. Both take in the same instances from the fields and share Troop for the
 * slider, so one screen uses just one of them.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressAttackScreen
{
    /// <summary>
    /// On a wide screen my side ends at 50 + 890 = 940 and theirs runs from 980 to 1870, which is
    /// also the right edge of the field: 50 + 1820.
    /// </summary>
    private const float Inset = 50, Side = 890, Theirs = 980, UprightWidth = Upright.Pane - 2 * Inset;

    /// <summary>
    /// The field works out its scale from this size in its constructor, so it has to equal the size
    /// given to At in the arrangement.
    /// </summary>
    private readonly Battlefield _field = ScreenManager.IsPortrait ? new(UprightWidth, 408) : new(1820, 640);
    private readonly SergeantView _sergeant = new(faceSize: ScreenManager.IsPortrait ? 228 : 216);
    private readonly OpponentView _opponent = new(faceSize: ScreenManager.IsPortrait ? 150 : 250);
    private readonly Caption _attackWithText = new Caption("", Sizes.Ribbon).ToRight();
    private readonly AmountSlider _soldierSlider = new();
    private readonly AdviceTrack _advice = new();
    private readonly MainButton _attackButton = new("fort_attack", Sign.Attack);

    protected override Node BuildLayout()
    {
        // Over the liquid of the slider and under its knob.
        _soldierSlider.OnChange(_ => OnSoldierSliderChanged()).Node.AddChild(_advice.Fill(12, 25, 12, 25)).SiblingIndex = 2;
        _soldierSlider.GradientImage = _advice;
        _opponent.Next.Tip("fort_other_neighbour").OnClick(OnChangeOpponentClicked);
        _attackButton.OnClick(OnAttackClicked);
        var title = new Ribbon("fort_attack_title");
        return new Stage(new Veil { SparesCabinet = true }, ScreenManager.IsPortrait ? BelowEachOther(title) : SideBySide(title));
    }

    /// <summary>Mine at the left, theirs at the right: above on the field, below in numbers.</summary>
    private Panel SideBySide(Ribbon title)
    {
        // Defeat left and victory right, because the colours of AdviceTrack run from the worst
        // grade to the best as soldiers are added.
        var ends = new Line(new Note("fort_attack_defeat") { Role = Role.Bad }, Flow.Spring(), new Note("fort_attack_victory") { Role = Role.Good });
        return new Panel(
            _field.At(Inset, Inset, 1820, 640),
            _sergeant.At(Inset, 714, Side, 216),
            Troop(top: 12, headHeight: 72).With(ends.At(136, 172, Side - 272, 40)).At(Inset, 954, Side, 232),
            _opponent.At(Theirs, 714, Side, 320),
            _attackButton.At(Theirs, 1062, Side, 120),
            title.At(610, -22, 700, 104), new Tool(Sign.Close).OnCorner().OnClick(OnCloseClicked)).OnColumns(0, 12);
    }

    /// <summary>The button that attacks is in the bottom bar.</summary>
    private Panel BelowEachOther(Ribbon title) => new Panel(
        _field.At(Inset, Inset, UprightWidth, 408),
        _opponent.At(Inset, 478, UprightWidth, 246),
        _sergeant.At(Inset, 744, UprightWidth, 228),
        Troop(top: 16, headHeight: 72).At(Inset, 992, UprightWidth, 204),
        _attackButton.Hidden(), title.At(124, -22, 700, 104)).OnPage(162, 1408);

    private Tray Troop(float top, float headHeight) => new(new Column(
        new Line(new Label("fort_attack_send").Grows(), _attackWithText) { Padding = new(8, 0, 8, 0) }.High(headHeight),
        new Stepper(_soldierSlider)).Apart(4).Fill(24, top, 24, 0));
}
