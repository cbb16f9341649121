/*
 * Builds the look of a dungeon's button and fits it to its contents. BuildLayout places the parts
 * once, all measured from the middle of the isle. FitPlate sizes the plate again for its title and
 * progress, so the title must be set before it runs. Pose moves and scales only the sign of the
 * state.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonButton
{
    public const float Width = 400, Height = 460;
    /// <summary>From its upper edge to the middle of its isle.</summary>
    public const float Ground = 250;

    private const float Middle = Width / 2, LandmarkSide = 310, SelectedScale = 1.15f, NarrowestPlate = 360, WidestPlate = 484, PlateInset = 22;
    private static readonly System.Numerics.Vector2 SignPlace = new(Middle + 124, Ground + 14);
    private static readonly SKColorF Locked = new(0.56f, 0.55f, 0.66f), Resting = new(0.5f, 0.5f, 0.5f);

    private readonly Image _buttonImage = new(), _rayImage = new(Artwork.Particle("rays")), _landmark = new(), _stateImage = new(),
        _swordAnimation = new(), _focus = Artwork.Frame("focus");
    private readonly Group _plate = new();
    private readonly Caption _title = new("", Sizes.Number) { Wraps = true };
    private readonly SmallBar _floorText = new(Dye.Leaf) { FollowsAtOnce = true };
    private readonly Badge _levelText = new(Dye.Denim);

    public Sprite Landmark { set => _landmark.Sprite = value; }

    private static DungeonSprites? DungeonSprites => ContentManager.GetContent<DungeonSprites>();
    private static float SignScale => ScreenManager.IsPortrait ? 1.25f : 1;

    /// <summary>The landmark in its light, the sign of its state at its foot, and a plate below the isle.</summary>
    private void BuildLayout()
    {
        // The pivot lies 0.07 above the lower edge, and the landmark is placed so that this point
        // falls on Ground + 44: its top is at 5.7, and 0.93 of 310 below that is 294. Scaling
        // therefore makes it grow from its foot.
        _landmark.Rect.Pivot = new(0.5f, 0.07f);
        _stateImage.Rect.Pivot = _swordAnimation.Rect.Pivot = new(0.5f);
        this.With(
            _buttonImage.Around(Middle, Ground - 90, 560), _rayImage.Around(Middle, Ground - 90, 560).Hidden(),
            _landmark.At(Middle - LandmarkSide / 2, Ground + 44 - 0.93f * LandmarkSide, LandmarkSide, LandmarkSide),
            _plate.With(Artwork.Frame("plate").Fill(), _title, _floorText, _levelText, _focus.Fill(-8)),
            _stateImage.Around(SignPlace.X, SignPlace.Y, 0), _swordAnimation.Around(SignPlace.X, SignPlace.Y, 0).Hidden()).Sized(Width, Height);
    }

    /// <summary>The plate is as wide as the name, and gives a long one a second line.</summary>
    private void FitPlate(bool hasProgress)
    {
        // Measured without wrapping. The 2 to spare keep the caption's box a little wider than its
        // text, so that a name that just fits stays on one line.
        float needed = _title.Measure(_title.Text, float.MaxValue).X + 2 * PlateInset + 2;
        // A name 300 wide needs 346 and gets the narrowest plate, 360. One of 500 needs 546, so
        // the plate stops at 484 and the head grows from 44 to 80 for a second line.
        float width = Math.Clamp(needed, NarrowestPlate, WidestPlate), head = needed > WidestPlate ? 80 : 44;
        _plate.At(Middle - width / 2, Ground + (hasProgress ? 88 : 108), width, head + (hasProgress ? 74 : 16));
        _title.At(PlateInset, 7, width - 2 * PlateInset, head);
        // The bar ends 20 before the badge, however wide the plate is. Both are hidden without
        // progress, and the plate is then 58 lower in height.
        _floorText.At(20, head + 12, width - 128, 46).Shown = hasProgress;
        _levelText.At(width - 88, head + 9, 52, 52).Shown = hasProgress;
    }

    /// <summary>
    /// The layout counts downwards but Rect.Position counts upwards, hence the minus. A height of
    /// 10 gives -254 and lifts the sign 10 above its place at 264.
    /// </summary>
    private void Pose(float scale, float height) =>
        (_stateImage.Rect.Scale, _stateImage.Rect.Position) = (new(scale), new(SignPlace.X, height - SignPlace.Y));
}
