/*
 * Lays out the intro with the entrance behind it and a panel that holds subtitle, story, event
 * details and the button to enter. The texts start empty and are filled by OnOpenScreen, which
 * also decides whether the video tool is shown.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonIntroScreen
{
    private readonly DotEntrance _background = new(uprightZoom: 1.18f);
    private readonly DotModeBanner _banner = new();
    private readonly Caption _subTitleText = new("", 64);
    private readonly Paragraph _introText = new Paragraph("", 34).Centered(), _infoText = new();
    private readonly Tool _playVideo = new Tool(Sign.Video).Tip("dot_video");

    protected override Node BuildLayout()
    {
        // Read once while the layout is built. It picks the gaps in the panel and whether the pane
        // sits above the bar or on the right-hand columns.
        bool isUpright = ScreenManager.IsPortrait;
        var panel = new Panel().Holding(new Edges(50, 96, 50, 56), new Column(
            _subTitleText, new Card().Holding(_introText), new Column(_infoText) { Padding = new(Gap.Group, 0, Gap.Group, 0) },
            new MainButton(DotLocaConstants.DOT_ENTER).OnClick(OnStartClicked))
            .Apart(isUpright ? Gap.Sign : Gap.Group)).With(_banner.AtUpperEdge(24, 860, DotModeBanner.Height));
        var pane = new Column(panel) { Along = Align.End };
        return new Stage(
            _background,
            isUpright ? pane.AboveBar(StageGrid.Top) : pane.OnColumns(6, 6),
            RunHead.Of(_playVideo.OnClick(OnPlayVideoClicked)),
            new ExitButton());
    }
}
