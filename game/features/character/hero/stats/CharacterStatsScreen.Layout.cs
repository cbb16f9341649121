namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Wide, it lies on the lower part of the portrait's pane. Upright it is a page with a pane and a sign of its own.</summary>
public sealed partial class CharacterStatsScreen
{
    private const float Top = 906;

    private readonly StatsView _statsView = new(ScreenManager.IsPortrait ? StatsShape.Page : StatsShape.Block);
    private readonly PlayerIconBar _buttonBar = new();
    private readonly DescriptionView _descriptionText = new();
    private readonly Card _description = new();
    private readonly HeroHead _head = new(isNarrow: false);
    private readonly Signboard _sign = new(Sign.Strength, "attributes");
    private readonly Group _pane = new();
    private ChestComponent? _chest;

    protected override StagePage UprightPage => StagePage.Left;

    /// <summary>Built when it is first opened.</summary>
    private ChestComponent Chest => _chest ??= _pane.Node.AddChild(new ChestComponent().At(46, -4, 856, 446)).Get<ChestComponent>()!;

    protected override Node BuildLayout() => new Stage(_pane.At(StageGrid.X(0), Top, StageGrid.Span(6), 470).With(
        _statsView.At(46, 0), _description.At(46, 0, 856, 320).With(_descriptionText.Fill(8, 22, 20, 16)), _buttonBar.At(46, 330, 856, 112)));

    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        stage.AddChild(_sign);
        _pane.OnColumns(0, 6).With(new Panel(_head.At(56, 52, 846, 140), _statsView.At(46, 204), _buttonBar.At(46, 1080)).Fill());
    }
}
