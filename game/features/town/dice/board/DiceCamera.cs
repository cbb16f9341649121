using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The player's view of the board, from above and a little from the front. The picture of the board is painted for it.</summary>
public static class DiceCamera
{
    public const float Width = 1150, Height = 656;

    private const float Sight = 75.4f * MathF.PI / 180, Distance = 2.1f, FocalLength = 1900;

    /// <summary>Where the middle of the board is seen, from the upper left corner of the view.</summary>
    private static readonly Vector2 Origin = new(Width / 2, 398);
    private static readonly Vector3 Up = new(0, MathF.Cos(Sight), MathF.Sin(Sight)), Ahead = new(0, -MathF.Sin(Sight), MathF.Cos(Sight));

    public static Vector3 Eye { get; } = -Ahead * Distance;

    public static Vector2 See(Vector3 point)
    {
        var seen = Turn(point - Eye);
        return Origin + new Vector2(seen.X, seen.Y) / seen.Z;
    }

    /// <summary>Units of the layout for a metre at this place.</summary>
    public static float ScaleAt(Vector3 point) => FocalLength / Turn(point - Eye).Z;

    /// <summary>Draws what is flat, with its two directions, in perspective.</summary>
    public static SKMatrix OnPlane(Vector3 middle, Vector3 across, Vector3 along)
    {
        var (x, y, at) = (Turn(across), Turn(along), Turn(middle - Eye));
        return new SKMatrix(x.X, y.X, at.X, x.Y, y.Y, at.Y, x.Z, y.Z, at.Z).PostConcat(SKMatrix.CreateTranslation(Origin.X, Origin.Y));
    }

    /// <summary>The direction from the eye through a point of the view, which runs from 0 to 1, rightwards and upwards.</summary>
    public static Vector3 RayThrough(Vector2 viewportPoint)
    {
        var seen = (new Vector2(viewportPoint.X * Width, (1 - viewportPoint.Y) * Height) - Origin) / FocalLength;
        return Ahead + Vector3.UnitX * seen.X - Up * seen.Y;
    }

    private static Vector3 Turn(Vector3 way) => new(way.X * FocalLength, -Vector3.Dot(way, Up) * FocalLength, Vector3.Dot(way, Ahead));
}
