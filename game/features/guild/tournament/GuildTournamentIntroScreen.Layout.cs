/*
 * Lays out the invitation to the guild tournament: a scrolling scene with a signboard and a panel
 * that holds title, text, event details and the enter button. The panel takes the four columns
 * from the eighth in a wide window, and stands above the bar when upright.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentIntroScreen
{
    private readonly Backdrop _scene = new();
    private readonly Column _notice = new() { Along = Align.End };
    private readonly Paragraph _infoText = new("", Sizes.Note);
    private readonly MainButton _enterButton = new("dot_enter", Sign.Ticket);

    protected override Node BuildLayout() => new Stage(
        new HZScreenScroller(_scene) { OnEnableScrollPercent = 0.38f },
        new Signboard(Sign.Tournament, "event_name_gt"),
        _notice.With(new Panel().Holding(new Edges(72, 60, 72, 64),
            new Caption("gt_intro_title", Sizes.Ribbon), new Paragraph("gt_intro_text"), _infoText, _enterButton.OnClick(OnStartClicked)))
            .OnColumns(8, 4),
        new ExitButton());

    protected override void LayOutUpright(Node stage) => _notice.AboveBar(StageGrid.Top);
}
