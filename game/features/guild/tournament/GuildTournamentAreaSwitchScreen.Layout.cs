using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentAreaSwitchScreen
{
    private const float StorySize = 36, RibbonWidth = 820, HostSize = 1120, UprightHostSize = 980;

    private readonly Backdrop _scene = new();
    private readonly Image _host = new();
    private readonly Signboard _floor = new(Sign.Tournament);
    private readonly Column _story = new() { Along = Align.End };
    private readonly Ribbon _title = new();
    private readonly Paragraph _descriptionText = new Paragraph("", StorySize).Centered();
    private readonly MainButton _continueButton = new("continue");

    protected override Node BuildLayout() => new Stage(
        new HZScreenScroller(_scene),
        _host.At(StageGrid.Left, StageGrid.Bottom - HostSize, HostSize, HostSize),
        _floor,
        _story.With(new Parchment().Holding(new Edges(66, 90, 66, 60),
            new Scroller(_descriptionText), new SideBySide(_continueButton.OnClick(OnContinueClicked)), _title.AtUpperEdge(44, RibbonWidth, 104)))
            .OnColumns(6, 6, top: 330),
        new CloseButton());

    protected override void LayOutUpright(Node stage)
    {
        _story.AboveBar(330);
        _host.At(StageGrid.Middle - UprightHostSize / 2, 90, UprightHostSize, UprightHostSize).Node.Add(new FollowsBottomBar());
    }
}
