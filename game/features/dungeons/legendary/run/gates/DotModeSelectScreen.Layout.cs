/*
 * Builds the nodes of the mode selection and slides its painting. The gates belong to the
 * painting, while their names and buttons lie in _contentBox, which takes turns with _statsBox.
 * Upright, one mode is seen at a time: a swipe or a tab calls ChangeTab, which swaps the options
 * and has MoveBackground turn the painting to the gate. In the wide layout both modes stand side
 * by side, and the painting is not moved.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Each mode is a gate, the entrance of the dungeon or the dear one beside it, with its name and its button at its foot. Upright, the painting
/// slides from gate to gate.
/// </summary>
public sealed partial class DotModeSelectScreen
{
    private const float BoardWidth = 680, BoardTop = 1180, AimAtStandard = -1.71f, AimAtUltimate = 1.74f;

    private readonly DotModeOption _standardMode = new(), _ultimateMode = new();
    private readonly WatchingEyes _eyes = new();
    private readonly Backdrop _background = new();
    private readonly Image _dearGate = new();
    private readonly Signboard _subTitle = new(Sign.Dungeons);
    private readonly Tool _videoButton = new Tool(Sign.Video).Tip("dot_video");
    private readonly Choice _tabs = new("dot_mode_standard", "dot_mode_ultimate");
    private readonly Image _lure = Artwork.Frame("focus");
    private readonly DungeonStats _stats = new();
    private readonly Column _statsBox = new() { Along = Align.End };
    private readonly Stage _contentBox = new();
    private Sequence? _moveBackground;

    protected override Node BuildLayout()
    {
        _background.Picture.With(
            [_standardMode.Gate, _dearGate, _ultimateMode.Gate, _eyes, .. DotEntrance.Lights(), new Firelight(620, 0.3f).At(1766, 880)]);
        _standardMode.Button.OnClick(OnStandardModeClicked);
        // This is the button that is given a price in mushrooms, so a single click must not be
        // enough.
        _ultimateMode.Button.OnClick(OnUltimateModeClicked).NeedsConfirmation = true;
        _statsBox.With(new Panel().Holding(new Heading("dot_stats_title"), _stats));
        _contentBox.With(_standardMode, _ultimateMode);
        var story = new NarratorStrip(DotLocaConstants.DOT_MODE_SELECTION_TEXT);
        var stage = new Stage(_background, story, _contentBox, _statsBox);
        if (ScreenManager.IsPortrait)
        {
            // The direction names the mode instead of toggling it, so a second swipe the same way
            // stays at the same gate.
            _background.Node.Add(new Swipe(way => ChangeTab(way > 0)));
            _standardMode.AboveBar(BoardTop);
            _ultimateMode.AboveBar(BoardTop);
            _statsBox.AboveBar(StageGrid.Top);
            story.OnPage(146, 266);
            _tabs.Buttons[1].With(_lure.Fill(-6));
            // The glow works on this material, so it gets a copy; otherwise other users of the
            // shared one would pulse too. The copy must be in place before GlowHSV is handed it.
            _lure.Material = MaterialProvider.HsvMaterial.Copy();
            var pulse = new GlowHSV(_lure.Material, GlowCurve.Pulse);
            pulse.ResetFactor(0.8f);
            _lure.Node.Add(pulse);
            return stage.With(RunHead.Of(_tabs.OnChange(tab => ChangeTab(tab == 1)).Grows().High(RunHead.Height), new DotTimeLeft()));
        }
        // The free gate stands where the buttons of the screens before were; the picture is mirrored with it.
        _background.Rect.Scale = new(-1, 1);
        // Each board is centred in its half of six columns: a half 1000 wide would leave 160 on
        // either side of the 680.
        foreach (var (pane, mode) in new[] { (0, _ultimateMode), (6, _standardMode) })
            mode.At(StageGrid.X(pane) + (StageGrid.Span(6) - BoardWidth) / 2, BoardTop, BoardWidth, StageGrid.Bottom - BoardTop);
        _statsBox.OnColumns(0, 12);
        story.OnColumns(0, 5, 164, 284);
        return stage.With(_subTitle, new ExitButton(),
            RunHead.Of(new DotTimeLeft(), _videoButton.OnClick(OnPlayVideoClicked),
                new Tool(Sign.Statistics).Tip("dot_stats_title").OnClick(ToggleStats)));
    }

    private void MoveBackground(bool ultimate)
    {
        // Starting from the present aim lets a slide that is interrupted turn round where it is,
        // without a jump.
        float from = _background.Aim, to = ultimate ? AimAtUltimate : AimAtStandard;
        // Two slides at once would both write Aim and pull the painting to and fro.
        _moveBackground?.Stop();
        _moveBackground = this.Move(0.3f, Ease.InOutSine, passed => _background.Aim = float.Lerp(from, to, passed));
    }
}
