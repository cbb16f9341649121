/*
 * Turns the sparse coordinates given to the factories of Form into dense point arrays. Smooth lays
 * cubic curves through knots and Subdivide splits straight sides; both end in Clean, which drops
 * points that almost coincide. A closed array does not repeat its first point at the end, so the
 * loops here wrap round with a remainder.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>How the few points that a form is written with become a fine outline.</summary>
internal sealed partial class Form
{
    private static SKPoint[] Smooth(ReadOnlySpan<float> xy, bool closed)
    {
        // Collect the knots; a doubled one is a corner.
        Span<SKPoint> knot = stackalloc SKPoint[xy.Length / 2];
        Span<bool> corner = stackalloc bool[xy.Length / 2];
        int n = 0;
        for (int i = 0; i + 1 < xy.Length; i += 2)
        {
            SKPoint p = new(xy[i], xy[i + 1]);
            if (n > 0 && knot[n - 1] == p)
                corner[n - 1] = true;
            else
            {
                corner[n] = false;
                knot[n++] = p;
            }
        }
        // A corner can also be doubled across the seam, the first point being given again as the
        // last.
        if (closed && n > 1 && knot[n - 1] == knot[0])
        {
            corner[0] = true;
            n--;
        }

        var result = new List<SKPoint>(n * 8);
        int segments = closed ? n : n - 1;
        for (int i = 0; i < segments; i++)
        {
            int next = (i + 1) % n;
            SKPoint a = knot[i], b = knot[next];
            float length = SKPoint.Distance(a, b);
            // A free end has no direction to share with a neighbouring segment: it is a corner or
            // the end of an open line.
            bool freeA = corner[i] || (!closed && i == 0), freeB = corner[next] || (!closed && next == n - 1);
            SKPoint handleA = a, handleB = b;
            if (!freeA)
                handleA = a + Scaled(Tangent(knot[(i + n - 1) % n], a, b), length * 0.37f);
            if (!freeB)
                handleB = b - Scaled(Tangent(a, b, knot[(next + 1) % n]), length * 0.37f);
            // Comes after both tangents, because a free handle aims at the other one. When both
            // ends are free the handles lie on the line from a to b and the segment is straight.
            if (freeA)
                handleA = Between(a, freeB ? b : handleB, 0.35f);
            if (freeB)
                handleB = Between(b, freeA ? a : handleA, 0.35f);

            // As many points as keep the chords within an eighth of a unit of the curve.
            float turn = Bend(handleA - a, handleB - handleA) + Bend(handleB - handleA, b - handleB);
            // A straight segment of 100 units has no turn and gets 1 + 3 = 4 steps; with a turn of
            // 1 radian it gets sqrt(100) = 10.
            int steps = Math.Max((int)MathF.Ceiling(MathF.Sqrt(length * turn)), 1 + (int)(length / 26));
            // Leaves b out, since the next segment begins with it; only an open line has to add
            // its last knot.
            for (int s = 0; s < steps; s++)
                result.Add(Cubic(a, handleA, handleB, b, s / (float)steps));
        }
        if (!closed)
            result.Add(knot[n - 1]);
        return Clean(result.ToArray(), closed);
    }

    /// <summary>
    /// Each side's direction is weighted with the length of the other, so the nearer neighbour
    /// counts more: at distances 10 and 40 its weight is 40 against 10. If the two cancel out the
    /// result is zero and the handle stays on the knot.
    /// </summary>
    private static SKPoint Tangent(SKPoint before, SKPoint here, SKPoint after)
    {
        float a = MathF.Max(1e-3f, SKPoint.Distance(before, here)), b = MathF.Max(1e-3f, SKPoint.Distance(here, after));
        float x = (here.X - before.X) / a * b + (after.X - here.X) / b * a;
        float y = (here.Y - before.Y) / a * b + (after.Y - here.Y) / b * a;
        float length = MathF.Max(1e-4f, MathF.Sqrt(x * x + y * y));
        return new(x / length, y / length);
    }

    private static float Bend(SKPoint a, SKPoint b) =>
        MathF.Abs(MathF.Atan2(a.X * b.Y - a.Y * b.X, a.X * b.X + a.Y * b.Y));

    private static SKPoint Scaled(SKPoint p, float f) => new(p.X * f, p.Y * f);
    private static SKPoint Between(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);

    private static SKPoint Cubic(SKPoint a, SKPoint b, SKPoint c, SKPoint d, float t)
    {
        float u = 1 - t, w0 = u * u * u, w1 = 3 * u * u * t, w2 = 3 * u * t * t, w3 = t * t * t;
        return new(w0 * a.X + w1 * b.X + w2 * c.X + w3 * d.X, w0 * a.Y + w1 * b.Y + w2 * c.Y + w3 * d.Y);
    }

    /// <summary>Long straight sides get points between, so that line width and wobble can vary along them.</summary>
    private static SKPoint[] Subdivide(SKPoint[] corners)
    {
        var result = new List<SKPoint>(corners.Length * 6);
        for (int i = 0; i < corners.Length; i++)
        {
            SKPoint a = corners[i], b = corners[(i + 1) % corners.Length];
            // A side of 100 units gets 3 pieces of about 33; one under 52 stays whole.
            int steps = Math.Clamp((int)(SKPoint.Distance(a, b) / 26), 1, 28);
            for (int s = 0; s < steps; s++)
                result.Add(Between(a, b, s / (float)steps));
        }
        return Clean(result.ToArray(), true);
    }

    /// <summary>
    /// Works in place, so the array passed in is overwritten; the callers in this class give it
    /// fresh ones. Coinciding points would leave Normal without a direction.
    /// </summary>
    private static SKPoint[] Clean(SKPoint[] points, bool closed)
    {
        int n = 0;
        for (int i = 0; i < points.Length; i++)
            if (n == 0 || SKPoint.Distance(points[n - 1], points[i]) > 0.02f)
                points[n++] = points[i];
        if (closed && n > 1 && SKPoint.Distance(points[0], points[n - 1]) <= 0.02f)
            n--;
        return n == points.Length ? points : points[..n];
    }
}
