/*
 * Builds the card's tree of parts and fits the picture to whatever size the map gives the card.
 * BuildLayout runs once from the constructor and fixes what lies over what. Frame then measures
 * the window again at each call, because HangCards changes the card's size as the row moves, and
 * lets the boss breathe while the front glow is shown.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The card has any size; the picture of the boss takes what the rest leaves.</summary>
public sealed partial class DotOverviewCard
{
    private const float PictureSize = 420, Rim = 26, NameHeight = 80, BelowPicture = 244, Darkest = 0.3f;
    private const int BreathSteps = 10;

    private static readonly SKColorF GlowColor = new SKColor(8, 240, 246), GlowColorUltimate = new SKColor(152, 100, 224);
    private static readonly SKColorF Greyed = new(0.5f, 0.47f, 0.56f), Dimmed = new(0.7f, 0.68f, 0.76f);

    private readonly Image _glowFront = Artwork.Frame("focus"), _shade = new() { IsPlate = true };
    private readonly Image _bossBack = new(), _boss = new() { PreserveAspect = true }, _door = new(), _barSkull = new();
    private readonly Group _window = new(), _picture = new();
    private readonly Icon _checkMark = new(Sign.Check, 150);
    private readonly Ribbon _ribbon = new();
    private readonly Caption _areaName = new("", 32);
    private readonly Label _roomRange = new("dot_rooms") { Values = [["", ""]] };
    private readonly SmallBar _bar = new(Dye.Ochre) { FollowsAtOnce = true };
    private readonly AreaInfo _info;

    /// <summary>The light behind the hero's floor. The map hangs it behind all cards.</summary>
    public Image GlowBack { get; } = new(Artwork.Particle("glow"));

    /// <summary>The boss who is next breathes.</summary>
    public void Frame()
    {
        // The square picture covers the longer side and the mask cuts off the rest. In a window of
        // 500 by 300 it is scaled by 500 / 420; the boss is scaled by a further 300 / 500, so that
        // his 400 become about 286 and fit the height. The lower limit of 1 prevents a division by
        // zero while the window has no size.
        float side = Math.Max(1, Math.Max(_window.Rect.Width, _window.Rect.Height));
        _picture.Rect.Scale = new(side / PictureSize);
        // Only the active floor shows the front glow, so only its boss moves. The sine advances in
        // ten steps a second, and one breath takes about 2.6 seconds.
        float breath = _glowFront.Shown && !Pace.IsCovered(this)
            ? MathF.Sin(MathF.Floor((float)Clock.GameTime * BreathSteps) * 2.4f / BreathSteps)
            : 0;
        // A low window cuts off the niche, but not the head of its boss.
        _boss.Rect.Scale = _window.Rect.Height / side * new System.Numerics.Vector2(1 - 0.008f * breath, 1 + 0.02f * breath);
    }

    private void BuildLayout()
    {
        // The door is added last and so hides the boss until it is lifted. The tick lies outside
        // the picture and keeps its size when the picture is scaled.
        _window.With(_picture.Sized(PictureSize, PictureSize).With(_bossBack.Fill(), _boss.Sized(400, 400), _door.Fill()),
            _checkMark).Node.Add(new Mask());
        (_checkMark.Rect.AnchorMin, _checkMark.Rect.AnchorMax, _checkMark.Rect.Position) = (new(1, 0), new(1, 0), new(-84, 80));
        var progress = new Group().With(_roomRange.Fill(4, 0, 80, 50), _bar.Fill(0, 48, 30, 0), _barSkull.Sized(84, 84));
        (_barSkull.Rect.AnchorMin, _barSkull.Rect.AnchorMax, _barSkull.Rect.Position) = (new(1, 0), new(1, 0), new(-40, 30));
        var foot = new Column(progress.High(94), _info.High(96)) { Along = Align.End };
        // The hotspot covers the board but lies under the foot, so that the gem there can take its
        // own clicks.
        var board = new Board(
            _window.Fill(Rim, NameHeight, Rim, BelowPicture), new Hotspot().OnClick(OnCardClicked).Fill(), foot.Fill(36, 0, 36, 32),
            Top(_areaName, 28, 24, NameHeight - 28));
        // The shade darkens the board only; the glow and the ribbon lie over it and stay bright.
        this.With(board.Fill(), _shade.Fill(6), _glowFront.Fill(-8), Top(_ribbon, -18, -18, 108));
    }

    /// <summary>
    /// Hangs a part from the top edge across the whole width. A negative inset makes it jut out:
    /// the ribbon's -18 adds 36 to its width.
    /// </summary>
    private static T Top<T>(T part, float inset, float top, float height) where T : Component
    {
        var rect = part.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        (rect.SizeDelta, rect.Position) = (new(-2 * inset, height), new(0, -top));
        return part;
    }
}
