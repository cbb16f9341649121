/*
 * Places the numbers, the description, the icon bar and the chest in one group, where the
 * description shares its corner with the numbers and the chest lies over them all, so Refresh must
 * decide which of them are shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterStatsScreen
{
    // The lower part of the pane that the portrait lies on.
    private const float Top = 906;

    private readonly StatsView _numbers = new();
    private readonly PlayerIconBar _icons = new();
    private readonly Paragraph _descriptionText = new();
    private readonly ChestComponent _chest = new();
    private readonly Component _description;
    private readonly Group _pane = new();

    public CharacterStatsScreen() => _description = new Card(new Scroller(_descriptionText).Fill(28, 24, 44, 24));

    /// <summary>
    /// The chest ends at -4 + 446 = 442, level with the foot of the icons at 330 + 112, so it
    /// covers them as well as the text.
    /// </summary>
    protected override Node BuildLayout() => new Stage(_pane.At(StageGrid.X(0), Top, StageGrid.Span(6), 470).With(
        _numbers.At(46, 0), _description.At(46, 0, 856, 320), _icons.At(46, 330, 856, 112), _chest.At(46, -4, 856, 446)));
}
