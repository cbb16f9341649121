/*
 * Lays out the 24 doors on the painting of the inn and plays the glow around today's door.
 * BuildLayout places everything for a wide window and LayOutUpright then adjusts it for an upright
 * one; PlaceOf gives the doors a different order in each. ShowGlowOn marks the door that can be
 * claimed, and PlayClaim lets that glow spread and fade while the shutters open. Both share
 * _isClaimPlaying with OnCalendarChanged in the other half of the class.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CalendarScreen
{
    private const int Columns = 8, Floors = 3;
    // Measured on the painting of the inn.
    private const float Left = 400, Top = 352, FloorHeight = 296;
    private const float HalfWidth = Columns / 2 * CalendarDoor.Width;
    private const float GlowSize = 480, ClaimSeconds = 1, FootWidth = 1272;

    /// <summary>
    /// Stays at 0 for the first 40% of the time and reaches 1 at 80%, so the check mark pops up
    /// only when the shutters are nearly open.
    /// </summary>
    private static readonly GlowCurve ScaleEffectCurve = new(static time => Ease.OutBack(Math.Clamp(2.5f * time - 1, 0, 1)));

    private readonly Backdrop _scene = new();
    private readonly HZScreenScroller _scroller;
    /// <summary>
    /// The index is the number of the door less one.
    /// </summary>
    private readonly CalendarDoor[] _doors = [.. Enumerable.Range(0, Columns * Floors).Select(_ => new CalendarDoor())];
    /// <summary>
    /// Empty groups over the left and right half of the inn; they serve as targets for the
    /// scroller.
    /// </summary>
    private readonly Group[] _halves = [new(), new()];
    private readonly Image[] _stars = [.. Enumerable.Range(0, Columns + 1).Select(_ => new Image())];
    private readonly Image _glowFx = new();
    private readonly Switch _showRewards = new("calendar_show_rewards");
    private readonly MainButton _claimButton = new();
    private readonly WoodButton _wheel = new("calendar_to_wheel", Sign.Wheel);
    private readonly Board _foot = new();
    /// <summary>
    /// While true, OnCalendarChanged leaves the glow alone, although nothing can be claimed any
    /// more.
    /// </summary>
    private bool _isClaimPlaying;

    public CalendarScreen() => _scroller = new HZScreenScroller(_scene);

    protected override Node BuildLayout()
    {
        // One star more than there are columns, each centred on a column's edge: 28 is half of its
        // size.
        foreach (var (i, star) in _stars.Index()) _scene.Picture.With(star.At(Left + i * CalendarDoor.Width - 28, Top - 24, 56, 56));
        foreach (var (i, door) in _doors.Index())
        {
            var (column, floor) = PlaceOf(i);
            _scene.Picture.With(door.At(Left + column * CalendarDoor.Width, Top + floor * FloorHeight).OnClick(() => OnDoorClicked(door)));
        }
        foreach (var (i, half) in _halves.Index()) _scene.Picture.With(half.At(Left + i * HalfWidth, Top, HalfWidth, Floors * FloorHeight));
        _scene.Picture.With(_glowFx.At(0, 0, GlowSize, GlowSize));
        // It grows to the left with its words.
        _showRewards.Rect.Pivot = new(1, 0.5f);
        return new Stage(
            _scene, new Signboard(Sign.Calendar, "calendar_name"), _wheel.At(2120, 38, 280, 96).OnClick(OpenWheel),
            new ExitButton(),
            // Where the door is opened the wheel has nothing to click, for it comes next.
            _foot.AtFoot(2, 8, top: 1252).With(
                _claimButton.At(36, 18, 480, 116).OnClick(OnClaimClicked), _showRewards.At(FootWidth - 48 - _showRewards.Rect.Width, 44)));
    }

    /// <summary>An upright window shows one half of the inn. The first half of the month is there, and the rest in the other.</summary>
    private static (int Column, int Floor) PlaceOf(int door)
    {
        // Integer division does the work, so the order of the operations matters. Door index 14 is
        // in column 6 either way, but upright on floor 0 (14 % 12 / 4) and wide on floor 1 (14 /
        // 8). Index 5 goes to column 1, floor 1 upright, and to column 5, floor 0 wide.
        const int half = Columns / 2, doorsOfHalf = half * Floors;
        return ScreenManager.IsPortrait
            ? (door / doorsOfHalf * half + door % half, door % doorsOfHalf / half)
            : (door % Columns, door / Columns);
    }

    /// <summary>
    /// Columns 0 to 3 give the first half, 4 to 7 the second. The index must be that of an existing
    /// door; the caller clamps it.
    /// </summary>
    private void Focus(int door) => _scroller.FocusChild(_halves[PlaceOf(door).Column * 2 / Columns], immediately: true);

    /// <summary>The inn is pushed sideways, and the switch in the bar leads to the wheel.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _wheel.Hidden();
        stage.AddChild(new SwipeIndicator("calendar").At(StageGrid.Middle - 170, 176));
        _foot.AboveBar(1260);
        _showRewards.At(Upright.Pane - 60 - _showRewards.Rect.Width, 44);
        _claimButton.Text!.Size = Sizes.Button;
        _claimButton.At(30, 18, 420, 116);
    }

    protected override void SetBottomContent(FramePanel framePanel) =>
        framePanel.AddBottomSwitch(IconProvider.WheelIcon, IconProvider.CalendarIcon, DualButton.Side.Right, OpenWheel, null);

    /// <summary>Today's door is larger than its place, so it comes before its neighbours, and the glow between them.</summary>
    private void ShowGlowOn(CalendarDoor? door)
    {
        (_glowFx.Shown, _isClaimPlaying) = (door != null, false);
        if (door == null) return;
        (_glowFx.Rect.Position, _glowFx.Rect.Scale, _glowFx.Color) = (door.Rect.Position, new(1), SKColors.White);
        // The glow has to move first: whichever goes to the front last covers the other.
        _glowFx.Node.ToFront();
        door.Node.ToFront();
    }

    private void PlayClaim(CalendarDoor? door)
    {
        ShowGlowOn(door);
        // Only after ShowGlowOn, which clears the flag.
        _isClaimPlaying = true;
        this.Move(ClaimSeconds, Ease.Linear, passed =>
        {
            _glowFx.SetAlpha(1 - passed);
            _glowFx.Rect.Scale = new(1 + passed);
            _isClaimPlaying = passed < 1;
            _glowFx.Shown = _isClaimPlaying && door != null;
            door?.CheckTransform.Scale = new(ScaleEffectCurve.Curve(passed));
            // Takes half the time of the glow. After a quarter of it the ease gives 0.875, and the
            // shutters are already past their edge at -0.225.
            door?.Swing(Ease.OutCubic(Math.Min(1, 2 * passed)));
        });
    }

    /// <summary>
    /// If the last step of a claim never comes, the flag would otherwise keep OnCalendarChanged
    /// from hiding the glow.
    /// </summary>
    protected override void OnHidden() => _isClaimPlaying = false;
}
