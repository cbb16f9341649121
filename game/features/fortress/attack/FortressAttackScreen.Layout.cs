namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressAttackScreen
{
    private const float Inset = 50, Side = 890, Theirs = 980, UprightWidth = Upright.Pane - 2 * Inset;

    private readonly Battlefield _field = ScreenManager.IsPortrait ? new(UprightWidth, 226) : new(1820, 540);
    private readonly SergeantView _sergeant = new(faceSize: ScreenManager.IsPortrait ? 222 : 300);
    private readonly OpponentView _opponent = new(faceSize: ScreenManager.IsPortrait ? 240 : 300);
    private readonly Caption _attackWithText = new Caption("", Sizes.Ribbon).ToRight();
    private readonly AmountSlider _soldierSlider = new();
    private readonly AdviceTrack _advice = new();
    private readonly Note _rerollText = new();
    private readonly WoodButton _changeOpponentButton = new("fort_other_neighbour") { WorksWhenTooDear = true };
    private readonly MainButton _attackButton = new("fort_attack", Sign.Attack);

    protected override Node BuildLayout()
    {
        // Over the liquid of the slider and under its knob.
        _soldierSlider.OnChange(_ => OnSoldierSliderChanged()).Node.AddChild(_advice.Fill(12, 25, 12, 25)).SiblingIndex = 2;
        _soldierSlider.GradientImage = _advice;
        _changeOpponentButton.OnClick(OnChangeOpponentClicked);
        _attackButton.OnClick(OnAttackClicked).IgnoresStrayClicks = true;
        var title = new Ribbon("fort_attack_title");
        return new Stage(new Veil { SparesCabinet = true }, ScreenManager.IsPortrait ? BelowEachOther(title) : SideBySide(title));
    }

    /// <summary>Mine at the left, theirs at the right: above on the field, below in numbers.</summary>
    private Panel SideBySide(Ribbon title)
    {
        var ends = new Line(new Note("fort_attack_defeat") { Role = Role.Bad }, Flow.Spring(), new Note("fort_attack_victory") { Role = Role.Good });
        return new Panel(
            _field.At(Inset, Inset, 1820, 540),
            _sergeant.At(Inset, 614, Side, 300),
            Troop(top: 24, headHeight: 72).With(ends.At(136, 184, Side - 272, 40)).At(Inset, 938, Side, 248),
            _opponent.At(Theirs, 614, Side, 416),
            _changeOpponentButton.At(Theirs, 1056, 490, 100), _rerollText.Centered().At(Theirs, 1154, 490, 36),
            _attackButton.At(1490, 1046, 380, 120),
            title.At(610, -22, 700, 104), new Tool(Sign.Close).At(1846, -14).OnClick(OnCloseClicked)).OnColumns(0, 12);
    }

    /// <summary>The button that attacks is in the bottom bar.</summary>
    private Panel BelowEachOther(Ribbon title) => new Panel(
        _field.At(Inset, 84, UprightWidth, 226),
        _opponent.At(Inset, 342, UprightWidth, 336),
        _changeOpponentButton.At(Inset, 686, 520, 100), _rerollText.Centered().At(Inset + 530, 686, UprightWidth - 530, 100),
        _sergeant.At(Inset, 794, UprightWidth, 222),
        Troop(top: 8, headHeight: 58).At(Inset, 1026, UprightWidth, 170),
        _attackButton.Hidden(), title.At(124, -22, 700, 104)).OnPage(162, 1408);

    private Tray Troop(float top, float headHeight) => new(new Column(
        new Line(new Label("fort_attack_send").Grows(), _attackWithText) { Padding = new(8, 0, 8, 0) }.High(headHeight),
        new Stepper(_soldierSlider)).Apart(4).Fill(24, top, 24, 0));
}
