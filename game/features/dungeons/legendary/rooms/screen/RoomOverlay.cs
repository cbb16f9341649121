/*
 * Lays a painted picture over a room and moves small sprites on it, whose names say how and where.
 * Show first clears what was there, then gives each moving sprite to a MovingPart from a pool that
 * grows when needed. A part works out its own place, size, turn and alpha at StepsPerSecond, and
 * LateFrame multiplies that alpha into the colour of the overlay, which is how the parts fade
 * along with it.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A picture that lies over a room where it was painted, with the parts that move on it. They take its colour, and fade with it.</summary>
public sealed class RoomOverlay : Image, ILateStep
{
    public const int StepsPerSecond = 20;

    private readonly Node _origin = new();
    private readonly List<MovingPart> _parts = [];

    public RoomOverlay() => Node.AddChild(_origin);

    /// <summary>Shows one of the three layers of a special room.</summary>
    public void Show(DotSpecialRoomSprites? sprites, int layer)
    {
        // Has to come before the loop, since it clears the overlay and hides the parts of the last
        // picture. A layer other than 0 or 1 means the third.
        Show(layer switch { 0 => sprites?.Overlay, 1 => sprites?.Overlay2, _ => sprites?.Overlay3 });
        int count = 0;
        foreach (var sprite in sprites?.MovingOn(layer) ?? [])
        {
            // With two parts in the pool and three sprites to show, two are used again and one is
            // made.
            if (count == _parts.Count) _parts.Add(new(_origin));
            _parts[count++].Show(sprite);
        }
    }

    /// <summary>Shows a picture on which nothing moves.</summary>
    public void Show(Sprite? sprite)
    {
        Clear();
        (Sprite, Shown) = (sprite, true);
        this.AsPainted();
        // The joints of the parts are counted from here, so the origin follows the pivot of the
        // new picture.
        _origin.Rect.SetAnchors(Rect.Pivot, Rect.Pivot);
    }

    /// <summary>Has it ready for a cross-fade.</summary>
    public void Conceal() => (Color, Shown) = (Color.WithAlpha(0), false);

    /// <summary>Takes the place of another at once.</summary>
    public void Replace(Image other) => (Color, Shown, other.Shown) = (other.Color.WithAlpha(1), true, false);

    public void Clear()
    {
        (Sprite, Kind, IsPlate, Color, Shown) = (null, ImageKind.Plain, false, SKColors.White, false);
        Rect.SetAnchors(new(0.5f), new(0.5f));
        (Rect.Position, Rect.Scale, Rect.Turn) = (Vector2.Zero, Vector2.One, 0);
        foreach (var part in _parts) part.Hide();
    }

    /// <summary>From now on it turns and grows round this point of the painting.</summary>
    public void PivotAt(float x, float y) => PivotAt(this, Marker.FromMiddle(x, y));

    public void LateFrame()
    {
        // Done late, so that the parts get the colour the overlay has ended up with in this frame.
        foreach (var part in _parts) part.Tint(Color);
    }

    /// <summary>
    /// Pivot and position move together, so the picture stays where it was. At a width of 200 and a
    /// pivot of 0.5, a joint at 50 gives a pivot of 0.75, and the middle is still at 50 - 0.25 *
    /// 200 = 0.
    /// </summary>
    private static void PivotAt(Image image, Vector2 joint) =>
        (image.Rect.Pivot, image.Rect.Position) = (image.Sprite is { } sprite ? sprite.Pivot + joint / sprite.Size : new(0.5f), joint);

    /// <summary>The name of its picture tells how it moves, and round which point: "0_2_Sway_844_914".</summary>
    private sealed class MovingPart : Component, IFrameStep
    {
        private readonly Image _image = new();
        private Stir _stir;
        private Vector2 _joint;
        private float _phase, _alpha;

        public MovingPart(Node origin) => Pace.Add(origin.AddChild(_image), StepsPerSecond, this);

        private enum Stir { Still, Sway, Wag, Beat, Breathe, Bob, Drift, Flicker, Twinkle, Blink, Fall, Rise, Peek }

        public void Show(Sprite sprite)
        {
            // A name with fewer than five pieces is passed over. An unknown movement or a place
            // that is not a number throws.
            if (sprite.Name.Split('_') is not [_, _, var stir, var x, var y, ..]) return;
            (_stir, _joint) = (Enum.Parse<Stir>(stir), Marker.FromMiddle(int.Parse(x, provider: null), int.Parse(y, provider: null)));
            // Taken from the place, so that parts move out of step with each other, yet alike on
            // each visit: (100, 50) gives 67.5, which leaves about 4.67 after whole turns.
            _phase = Math.Abs(_joint.X * 0.37f + _joint.Y * 0.61f) % MathF.Tau;
            (_image.Sprite, _image.Shown) = (sprite, true);
            PivotAt(_image.AsPainted(), _joint);
            // Sets the pose and _alpha at once, or the part would keep its old ones until its next
            // step.
            Frame();
        }

        public void Hide() => (_image.Sprite, _image.Shown) = (null, false);
        public void Tint(SKColorF colour) => _image.Color = colour.WithAlpha(colour.Alpha * _alpha);

        public void Frame()
        {
            var (shift, scale, turn) = (Vector2.Zero, Vector2.One, 0f);
            _alpha = 1;
            switch (_stir)
            {
                case Stir.Sway:
                    turn = 3 * Wave.Sine(1.6f, _phase);
                    break;
                case Stir.Wag:
                    turn = 9 * Wave.Sine(3.6f, _phase);
                    break;
                case Stir.Beat:
                    // The sixth power makes a short thump: a hop of 0.5 adds less than 0.002 to
                    // the size, a hop of 1 adds 0.1.
                    scale = new(1 + 0.1f * MathF.Pow(Wave.Hop(3.4f), 6));
                    break;
                case Stir.Breathe:
                    scale = new(1, 1 + 0.07f * Wave.Sine(2.6f, _phase));
                    break;
                case Stir.Bob:
                    shift.Y = 9 * Wave.Sine(2.2f, _phase);
                    break;
                case Stir.Drift:
                    shift = new(60 * Wave.Sine(0.6f, _phase), 5 * Wave.Sine(2.4f, _phase));
                    break;
                case Stir.Flicker:
                    scale = new(1 + 0.07f * Wave.Sine(11, _phase), 1 + 0.1f * Wave.Sine(17, _phase) + 0.06f * Wave.Sine(7, _phase));
                    break;
                case Stir.Twinkle:
                    _alpha = Wave.Between(0, 1, 3.1f, _phase);
                    scale = new(0.6f + 0.5f * _alpha);
                    break;
                case Stir.Blink:
                    // A sine is above 0.97 for about 8% of its round, so the part only flashes up.
                    _alpha = Wave.Sine(2, _phase) > 0.97f ? 1 : 0;
                    break;
                case Stir.Fall or Stir.Rise:
                    float passed = (float)((Clock.GameTime * (_stir == Stir.Fall ? 1.1 : 0.45) + _phase) % 1);
                    // Fall gathers speed, with -42.5 at half way and -170 at the end, while Rise
                    // moves evenly.
                    shift.Y = _stir == Stir.Fall ? -170 * passed * passed : 130 * passed;
                    // Full between about 0.13 and 0.87 of the way and 0 at both ends, which hides
                    // the jump back to the start.
                    _alpha = Math.Min(1, 2.5f * MathF.Sin(passed * MathF.PI));
                    break;
                case Stir.Peek:
                    // Rests at 0 while the sine is above about -0.36, then dips as far as -70.
                    shift.Y = Math.Min(0, 110 * Wave.Sine(1.2f, _phase) + 40);
                    break;
            }
            (Rect.Position, Rect.Scale, Rect.Turn) = (_joint + shift, scale, turn);
        }
    }
}
