using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A point on the painting of a <see cref="DotView"/>: where the camera looks, or something rises from.</summary>
public sealed class Marker : Component
{
    /// <summary>Measured from the upper left corner of the painting.</summary>
    public Marker(float x, float y) => Rect.Position = FromMiddle(x, y);

    public static implicit operator LayoutRect(Marker marker) => marker.Rect;

    /// <summary>The same point as the camera measures it: from the middle, upwards.</summary>
    public static Vector2 FromMiddle(float x, float y) => new(x - DotView.Width / 2, DotView.Height / 2 - y);
}
