using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The golden arrow that grows out of a notice and nods at what the notice is about. It floats on the notice.</summary>
public sealed class PointingArrow : Component, IFrameStep
{
    private const float Size = 130, Nod = 14, Out = 40;

    private readonly Image _picture = new();
    private Vector2 _direction;

    public PointingArrow() => this.Sized(Size, Size).With(_picture.Sized(Size, Size));

    public Sprite? Sprite { set => _picture.Sprite = value; }

    /// <param name="at">Where it stands on the edge, from 0 to 1.</param>
    public void PointUp(float at) => Point(Vector2.UnitY, new(at, 1), new(0, Out));

    /// <param name="at">Where it stands on the edge, from 0 to 1.</param>
    public void PointDown(float at) => Point(-Vector2.UnitY, new(at, 0), new(0, -Out));

    public void PointRight() => Point(Vector2.UnitX, new(1, 0.5f), new(Out, 0));

    /// <summary>From beside a thing on a painting, where it is placed by hand.</summary>
    public PointingArrow PointLeft()
    {
        (_direction, _picture.IsMirrored) = (-Vector2.UnitX, true);
        return this;
    }

    public void Frame()
    {
        if (!Pace.IsCovered(this)) _picture.Rect.Position = _direction * MathF.Round(Nod * Wave.Hop(3.5f));
    }

    private void Point(Vector2 direction, Vector2 anchor, Vector2 place)
    {
        _direction = direction;
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Position) = (anchor, anchor, place);
        _picture.Rect.Turn = 90 * direction.Y;
    }
}
