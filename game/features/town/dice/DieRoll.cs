using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a die is on its way and how it is turned. Lengths are edges of a die, y goes up and z away from the player.</summary>
public readonly record struct DiePose(Vector3 Centre, Quaternion Rotation, float Size = 1)
{
    public static DiePose Between(DiePose one, DiePose other, float share) =>
        new(Vector3.Lerp(one.Centre, other.Centre, share), Quaternion.Slerp(one.Rotation, other.Rotation, share),
            float.Lerp(one.Size, other.Size, share));
}

/// <summary>
/// How a die rolls over the table. It is worked out backwards from where it comes to rest, so it always ends on the side that the world
/// has decided.
/// </summary>
/// <param name="From">Where it leaves the cup, on the table.</param>
public readonly record struct DieRoll(Vector2 From, Vector2 To, int Side, float Aslant)
{
    private const float Hops = 3.5f, HighestHop = 1.9f;

    /// <summary>The sides 1 to 6; opposite ones make seven.</summary>
    public static readonly Vector3[] Sides = [Vector3.UnitY, Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitY];

    private Vector3 Way => new(To.X - From.X, 0, To.Y - From.Y);

    /// <summary>Lying still with a side on top.</summary>
    public static Quaternion Lying(int side, float turn = 0)
    {
        var up = Sides[side - 1];
        var tilt = side switch
        {
            1 => Quaternion.Identity,
            DiceDataUtils.Sides => Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI),
            _ => Quaternion.CreateFromAxisAngle(Vector3.Cross(up, Vector3.UnitY), MathF.PI / 2)
        };
        return Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn) * tilt;
    }

    /// <param name="passed">From 0 to 1.</param>
    public DiePose At(float passed)
    {
        float left = 1 - Math.Clamp(passed, 0, 1), distance = MathF.Pow(left, 1.6f);
        var way = Way;
        // It rolls a quarter round for each edge of the way, over edges that lie nearly across.
        var axis = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
        var rotation = Quaternion.CreateFromAxisAngle(axis, -distance * way.Length() * MathF.PI / 2)
            * Lying(Side, MathF.Atan2(way.X, way.Z) + Aslant);
        float hop = HighestHop * MathF.Pow(left, 1.5f) * MathF.Abs(MathF.Cos(Hops * MathF.PI * (1 - left)));
        return new(new(To.X - way.X * distance, hop + Support(rotation), To.Y - way.Z * distance), rotation);
    }

    /// <summary>How often it has touched the table.</summary>
    public static int HitsAt(float passed) => (int)(Hops * Math.Clamp(passed, 0, 1) + 0.5f);

    /// <summary>How high the middle is while the lowest corner touches the table.</summary>
    private static float Support(Quaternion rotation) =>
        (MathF.Abs(Vector3.Transform(Vector3.UnitX, rotation).Y) + MathF.Abs(Vector3.Transform(Vector3.UnitY, rotation).Y)
            + MathF.Abs(Vector3.Transform(Vector3.UnitZ, rotation).Y)) / 2;
}
