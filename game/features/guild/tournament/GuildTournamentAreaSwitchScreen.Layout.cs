/*
 * Sets the stage for the story of a new tournament area: a large host figure on one side and a
 * parchment with the text and the continue button on the other. BuildLayout creates the nodes
 * once. In portrait mode LayOutUpright gives them fixed places; in a wide window PlaceHost does so
 * on each opening, since the side depends on the area.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentAreaSwitchScreen
{
    private const float StorySize = 36, RibbonWidth = 820, StoryTop = 330, HostSize = 1060, UprightHostSize = 980;

    private readonly Backdrop _scene = new() { Shade = 0.12f };
    private readonly Group _hostPlace = new();
    private readonly Image _host = new();
    private readonly Signboard _floor = new(Sign.Tournament);
    private readonly Column _story = new() { Along = Align.End };
    private readonly Ribbon _title = new();
    private readonly Paragraph _descriptionText = new Paragraph("", StorySize).Centered();
    private readonly MainButton _continueButton = new("continue");

    protected override Node BuildLayout() => new Stage(
        new HZScreenScroller(_scene),
        _hostPlace.With(Shadow(), _host.Fill()),
        _floor,
        _story.With(new Parchment().Holding(new Edges(66, 90, 66, 60),
            new Scroller(_descriptionText), new SideBySide(_continueButton.OnClick(OnContinueClicked)), _title.AtUpperEdge(44, RibbonWidth, 104))),
        new ExitButton());

    protected override void LayOutUpright(Node stage)
    {
        _story.AboveBar(StoryTop);
        _hostPlace.At(StageGrid.Middle - UprightHostSize / 2, 90, UprightHostSize, UprightHostSize).Node.Add(new FollowsBottomBar());
    }

    private static Image Shadow()
    {
        // Anchored to shares of the host's box with no extra size, so it scales with the host: 5%
        // to 95% of the width, around the lower edge. It is added before the host and so lies
        // behind him.
        var shadow = new Image(Artwork.Particle("glow")) { Color = Veil.Color(1) };
        (shadow.Rect.AnchorMin, shadow.Rect.AnchorMax, shadow.Rect.SizeDelta) = (new(0.05f, -0.04f), new(0.95f, 0.13f), default);
        return shadow;
    }

    /// <summary>The host stands before the passage of the area, and leaves the rest of the room in sight.</summary>
    private void PlaceHost(int area)
    {
        // Upright, LayOutUpright has already placed both parts.
        if (ScreenManager.IsPortrait) return;
        bool isLeft = (GuildTournamentArea)area is GuildTournamentArea.AreaLust or GuildTournamentArea.AreaGluttony;
        _hostPlace.At(isLeft ? StageGrid.Left : StageGrid.Right - HostSize, StageGrid.Bottom - HostSize, HostSize, HostSize);
        // The story takes the six columns on the side opposite the host.
        _story.OnColumns(isLeft ? 6 : 0, 6, StoryTop);
    }
}
