/*
 * Builds the node tree of the lift screen: the counters in a row at the top, and the cage with its
 * doors, needle, banner, rope and info boxes. BuildLayout binds the rope and places the counters,
 * and Cage stacks the painting, the inner content and the doors in one mask. PointNeedleAt and
 * Jolt move nodes of this tree later, while the rest of the class fills the same fields with
 * sprites and texts.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentInteractionFrameScreen
{
    private const float CageWidth = 948, CounterTop = 42, CounterHeight = 88, ViewLeft = 94, ViewTop = 222;
    // The painting of an area, as large as it is seen through the doors, and the height of its middle there.
    private const float PlaceScale = 0.56f, PlaceMiddle = 290, PlaceDrop = 26;

    private readonly Backdrop _scene = new() { Shade = 0.5f };
    private readonly Group _place = new();
    private readonly Image _background = new(), _elevator = new(), _needle = new();
    private readonly Node _contentRect = new() { Name = "content" };
    private readonly GuildTournamentElevatorDoors _elevatorDoors = new();
    private readonly GuildTournamentContentSwitchRope _rope = new();
    private readonly Caption _bannerText = new("", Sizes.Ribbon);
    private readonly Tray _pointsRect = new(), _ticketsRect = new();
    private readonly Caption _pointsAmountText = new Caption().ToRight(), _ticketsAmountText = new Caption().ToLeft();
    private readonly Note _freeTicketTimerText = new Note("gt_ticket_timer").ToRight(), _ticketsFullText = new Note("gt_tickets_full").ToRight();
    private readonly Image _delevelTimerRect = Artwork.Frame("plate");
    private readonly Label _delevelTimerText = new Label("gt_delevel_timer", Sizes.Note).After(Sign.Clock).Centered();
    private readonly Tool _tutorialButton = new(Sign.Help);
    private readonly Column _infoBox = new() { Along = Align.End };
    private readonly Caption _infoBoxTitle = new("gt_enter_no_guild", Sizes.Ribbon);
    private readonly Paragraph _infoBoxText = new Paragraph().Centered();
    private readonly MainButton _infoBoxButton = new("gt_find_guild");
    private readonly GuildTournamentRewardsComponent _finalRewards;

    /// <summary>
    /// Set here and not at the field, because a field initialiser may not read another instance
    /// field such as the doors.
    /// </summary>
    public GuildTournamentInteractionFrameScreen() => _finalRewards = new(_elevatorDoors);

    protected override StagePage UprightPage => StagePage.Left;

    protected override Node BuildLayout()
    {
        float left = StageGrid.X(0);
        // In a wide window the ranking has the scene.
        _scene.Shown = ScreenManager.IsPortrait;
        // A pull goes straight to the switch, since the hand has moved the rope already; a click
        // takes the way that makes the rope dip first.
        _rope.RopePulledEvent.Bind(SwitchScreens);
        _rope.IconClickedEvent.Bind(OnSwitchButtonClicked);
        // The row keeps gaps of 16: the points end at 250, the tickets start at 266, and the help
        // button stands at 282 + 458 = 740 in a wide window, or 282 + 578 = 860 in an upright one.
        float ticketsWidth = ScreenManager.IsPortrait ? 578 : 458;
        return new Stage(
            _scene,
            Cage().OnColumns(0, 6),
            _pointsRect.With(new Icon(Sign.Tournament, 60).At(16, 14), _pointsAmountText.Fill(80, 0, 24, 0))
                .At(left, CounterTop, 250, CounterHeight).Tip("gt_points"),
            _ticketsRect.With(new Icon(Sign.Ticket, 64).At(18, 12), _ticketsAmountText.At(94, 0, 130, CounterHeight),
                _freeTicketTimerText.Fill(220, 0, 24, 0), _ticketsFullText.Fill(220, 0, 24, 0))
                .At(left + 266, CounterTop, ticketsWidth, CounterHeight).Tip("gt_tickets"),
            _tutorialButton.At(left + 282 + ticketsWidth, CounterTop).Tip("gt_rules").OnClick(OnShowTutorialDialog));
    }

    private Stage Cage()
    {
        _contentRect.Rect.Stretch();
        // The group has no size, so its scale shrinks the painting towards this one point. Offsets
        // from SetBackgroundPosition are set on the child and shrink with it: 370 moves the
        // painting by about 207.
        _place.At(ALiftView.Width / 2, PlaceMiddle, 0, 0).With(_background.Sized(StageGrid.Right, StageGrid.Height)).Rect.Scale = new(PlaceScale);
        // The pivot lies near one end, so the needle swings like the hand of a clock and does not
        // spin about its middle.
        _needle.Rect.Pivot = new(0.5f, 0.16f);
        return new Stage(
            Artwork.Frame("shadow").Fill(-30, 130, -30, -30),
            new Mask().At(ViewLeft, ViewTop, ALiftView.Width, ALiftView.Height).With(
                new Image { Color = Veil.Color(1) }.Fill(), _place, _contentRect, _finalRewards.Fill().Hidden(), _elevatorDoors),
            _elevator.Fill(),
            _needle.At(CageWidth / 2 - 24, 30, 48, 128),
            _bannerText.At(270, 154, 408, 74),
            _delevelTimerRect.At(184, 1160, 580, 66).With(_delevelTimerText.Fill(20, 0, 20, 0)).Tip("gt_delevel_tooltip"),
            _infoBox.With(new Card().Holding(_infoBoxTitle, _infoBoxText, _infoBoxButton.OnClick(OnShowFindGuildClicked))).At(174, 600, 600, 510),
            _finalRewards.InfoBox.At(ViewLeft + 30, 400, ALiftView.Width - 60, 730),
            _rope.At(824, 164));
    }

    /// <summary>
    /// Both notes fill the same place in the tickets box, so just one of them may be shown.
    /// </summary>
    private void ShowTicketTimer(bool isRunning) => (_freeTicketTimerText.Shown, _ticketsFullText.Shown) = (isRunning, !isRunning);

    /// <summary>
    /// The needle sweeps half a circle, from 90 degrees at floor 0 over 0 at the middle floor to
    /// -90 at the last. The floor is a float so that Jolt can pass values between floors.
    /// </summary>
    private void PointNeedleAt(float floor) => _needle.Rect.Turn = 90 - 180 * floor / GuildTournament.MaxLevels;

    /// <summary>The cage stops with a jerk: the needle quivers, and the floor outside settles.</summary>
    private void Jolt(long floor) => this.Move(1.1f, Ease.Linear, passed =>
    {
        // About three and a half swings that die away. The first peak, near 0.93, moves the needle
        // by 28 floors and the painting by 24 units; at the end the factor is 0, so both rest
        // exactly where they belong.
        float swing = MathF.Sin(passed * 22) * (1 - passed);
        PointNeedleAt(floor + 30 * swing);
        _place.At(ALiftView.Width / 2, PlaceMiddle + PlaceDrop * swing, 0, 0);
    });
}
