/*
 * Holds an outline as an array of points, closed or open, and offers ways to make, reshape and
 * measure it. The factories build dense outlines from a few numbers, mostly through Smooth,
 * Subdivide and Clean; the reshaping methods return a new form and leave this one as it was.
 * Wobble, Grow and Tufts push points along Normal, whose side depends on the direction in which
 * the points run, so Grow and Tufts multiply by Outward.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>
/// A hand-drawn outline. It is written with few points; a smooth curve is laid through them.
/// A point given twice in a row is a sharp corner.
/// </summary>
internal sealed partial class Form
{
    /// <summary>
    /// The last point of a closed form is joined to the first without repeating it. The array is
    /// not copied on the way in or out, so writing to it changes the form.
    /// </summary>
    public SKPoint[] Points { get; }
    public bool Closed { get; }

    private Form(SKPoint[] points, bool closed) => (Points, Closed) = (points, closed);

    /// <summary>Closed smooth shape through x,y pairs.</summary>
    public static Form Blob(params ReadOnlySpan<float> xy) => new(Smooth(xy, true), true);

    /// <summary>Open smooth line through x,y pairs.</summary>
    public static Form Line(params ReadOnlySpan<float> xy) => new(Smooth(xy, false), false);

    /// <summary>Closed shape with straight sides.</summary>
    public static Form Poly(params ReadOnlySpan<float> xy)
    {
        var points = new SKPoint[xy.Length / 2];
        for (int i = 0; i < points.Length; i++)
            points[i] = new(xy[2 * i], xy[2 * i + 1]);
        return new(Subdivide(points), true);
    }

    public static Form Of(SKPoint[] points, bool closed) => new(points, closed);

    /// <summary>An oval; square above 0 makes it boxier, as stones and heads are.</summary>
    public static Form Oval(float cx, float cy, float rx, float ry, float square = 0)
    {
        int count = Math.Clamp((int)((rx + ry) * 0.45f) + 10, 14, 72);
        var points = new SKPoint[count];
        float power = 1 / (1 + square);
        for (int i = 0; i < count; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / count);
            // Sign and Abs are kept apart from the power because a negative base with a fractional
            // exponent gives NaN.
            points[i] = new(cx + rx * MathF.Sign(c) * MathF.Pow(MathF.Abs(c), power),
                cy + ry * MathF.Sign(s) * MathF.Pow(MathF.Abs(s), power));
        }
        return new(points, true);
    }

    /// <summary>A box with soft corners.</summary>
    public static Form Box(float left, float top, float right, float bottom, float radius = 0)
    {
        if (radius <= 0)
            return Poly(left, top, right, top, right, bottom, left, bottom);
        // More than half the shorter side would make the corner arcs overlap; at exactly half the
        // box gets round ends.
        radius = Math.Min(radius, Math.Min(right - left, bottom - top) / 2);
        const int Steps = 5;
        var points = new List<SKPoint>(4 * (Steps + 1));
        ReadOnlySpan<(float X, float Y, float Angle)> corners =
        [
            (right - radius, top + radius, -90), (right - radius, bottom - radius, 0),
            (left + radius, bottom - radius, 90), (left + radius, top + radius, 180)
        ];
        foreach (var (x, y, angle) in corners)
            for (int i = 0; i <= Steps; i++)
            {
                var (s, c) = MathF.SinCos((angle + 90f * i / Steps) * MathF.PI / 180);
                points.Add(new(x + c * radius, y + s * radius));
            }
        return new(Subdivide(points.ToArray()), true);
    }

    /// <summary>A limb, horn, tail or blade: a ribbon along an open line whose half-width is given from 0 to 1.</summary>
    public static Form Ribbon(Form spine, Func<float, float> halfWidth)
    {
        var p = spine.Points;
        int n = p.Length;
        // Runs out along one side and back along the other, so with three points on the spine
        // index 1 pairs with 4.
        var ring = new SKPoint[2 * n];
        for (int i = 0; i < n; i++)
        {
            var a = p[Math.Max(0, i - 1)];
            var b = p[Math.Min(n - 1, i + 1)];
            float dx = b.X - a.X, dy = b.Y - a.Y, length = MathF.Max(1e-4f, MathF.Sqrt(dx * dx + dy * dy));
            // Dividing here makes up for dx and dy not having unit length. The spine needs at
            // least two points, since with one the position is 0 / 0.
            float w = halfWidth(i / (float)(n - 1)) / length;
            ring[i] = new(p[i].X + dy * w, p[i].Y - dx * w);
            ring[2 * n - 1 - i] = new(p[i].X - dy * w, p[i].Y + dx * w);
        }
        // Where the half-width is 0 at an end of the spine both sides meet, and Clean merges them
        // into one tip.
        return new(Clean(ring, true), true);
    }

    /// <summary>The same line with evenly spaced points.</summary>
    public Form Resample(int count)
    {
        float total = 0;
        int n = Points.Length, segments = Closed ? n : n - 1;
        for (int i = 0; i < segments; i++)
            total += SKPoint.Distance(Points[i], Points[(i + 1) % n]);
        var result = new SKPoint[count];
        // A closed line of 100 units with 5 points has a pitch of 20, an open one 25, because its
        // last point must fall on the end.
        float pitch = total / (Closed ? count : count - 1), walked = 0;
        int made = 0;
        for (int i = 0; i < segments && made < count; i++)
        {
            SKPoint a = Points[i], b = Points[(i + 1) % n];
            float step = SKPoint.Distance(a, b);
            while (made < count && made * pitch <= walked + step + 1e-3f)
            {
                float t = step > 0 ? (made * pitch - walked) / step : 0;
                result[made++] = Between(a, b, t);
            }
            walked += step;
        }
        // Makes up for points lost to rounding, so the result has count points in any case.
        while (made < count)
            result[made++] = Points[^1];
        return new(result, Closed);
    }

    /// <summary>
    /// Breaks the contour into tufts: hair, fur, feathers, foliage, smoke. Each tuft bulges out by depth and its
    /// tip is drawn towards the pull. Round tufts make leaves and clouds.
    /// </summary>
    public Form Tufts(int seed, float size, float depth, float pullX = 0, float pullY = 0, Func<SKPoint, bool>? where = null, bool round = false)
    {
        // Points lie about a sixth of a tuft apart: size 24 gives a spacing of about 4. Below size
        // 18 the divisor stays at 3.
        var even = Resample(Math.Max(6, (int)(Length / Math.Max(3, size / 6))));
        var p = even.Points;
        float outward = even.Outward;
        var dice = new Dice(seed);
        var result = new List<SKPoint>(p.Length * 2);
        for (int i = 0; i < p.Length;)
        {
            // Tested only where a tuft would begin; a tuft once begun can reach past the chosen
            // area.
            if (where != null && !where(p[i]))
            {
                result.Add(p[i++]);
                continue;
            }
            int width = Math.Max(3, (int)(6 * dice.Range(0.7f, 1.35f))), end = Math.Min(i + width, p.Length);
            if (p.Length - end < 4)
                end = p.Length; // no sliver at the seam
            // b is the point where the next tuft begins, or the first of all at the seam; it is
            // left out of this tuft's points so that it is not doubled.
            SKPoint a = p[i], b = p[end % p.Length], m = p[(i + (end - i) / 2) % p.Length];
            var (nx, ny) = even.Normal((i + (end - i) / 2) % p.Length);
            // Narrow tufts stay shorter: 4 points reach 0.67 of the depth before the random
            // factor, and 8 or more are held at 1.3.
            float d = depth * dice.Range(0.7f, 1.3f) * outward * Math.Min(1.3f, (end - i) / 6f);
            SKPoint tip = new(m.X + nx * d + pullX * depth, m.Y + ny * d + pullY * depth);
            // Both handles stand 1.3 d out, and such a cubic reaches three quarters of that, so
            // the bulge is about d high. The tip and its pull play no part.
            if (round)
                for (int s = 0; s < 6; s++)
                    result.Add(Cubic(a, new(a.X + nx * d * 1.3f, a.Y + ny * d * 1.3f), new(b.X + nx * d * 1.3f, b.Y + ny * d * 1.3f), b, s / 6f));
            else
            {
                // A lock of hair: a long full side, a tip that leans with the pull, a short hollow side.
                float w = MathF.Max(1, SKPoint.Distance(a, b)), tx = (b.X - a.X) / w, ty = (b.Y - a.Y) / w;
                float lean = Math.Clamp((tx * pullX + ty * pullY) * 1.4f, -1, 1);
                // An almost upright tuft would be a symmetrical spike, so it gets a fixed lean.
                if (MathF.Abs(lean) < 0.15f)
                    lean = 0.3f;
                tip = new(tip.X + tx * lean * w * 0.42f, tip.Y + ty * lean * w * 0.42f);
                for (int half = 0; half < 2; half++)
                {
                    SKPoint from = half == 0 ? a : tip, to = half == 0 ? tip : b;
                    // The side that the tip leans away from bulges and the other is hollow: with a
                    // positive lean the first half, from a to the tip, gets 0.34.
                    float belly = (half == 0) == (lean > 0) ? 0.34f : -0.2f;
                    SKPoint bow = new((from.X + to.X) / 2 + nx * d * belly, (from.Y + to.Y) / 2 + ny * d * belly);
                    for (int s = 0; s < 5; s++)
                        result.Add(Between(Between(from, bow, s / 5f), Between(bow, to, s / 5f), s / 5f));
                }
            }
            i = end;
        }
        return new(Clean(result.ToArray(), true), true);
    }

    public float Length
    {
        get
        {
            float total = Closed ? SKPoint.Distance(Points[^1], Points[0]) : 0;
            for (int i = 1; i < Points.Length; i++)
                total += SKPoint.Distance(Points[i], Points[i - 1]);
            return total;
        }
    }

    public SKRect Bounds
    {
        get
        {
            float l = float.MaxValue, t = float.MaxValue, r = float.MinValue, b = float.MinValue;
            foreach (var p in Points)
            {
                if (p.X < l)
                    l = p.X;
                if (p.X > r)
                    r = p.X;
                if (p.Y < t)
                    t = p.Y;
                if (p.Y > b)
                    b = p.Y;
            }
            return new(l, t, r, b);
        }
    }

    public Form Warp(Func<SKPoint, SKPoint> map) => new(Array.ConvertAll(Points, p => map(p)), Closed);
    public Form Move(float dx, float dy) => Warp(p => new(p.X + dx, p.Y + dy));
    /// <summary>
    /// Reverses the direction in which the points run; Outward is worked out afresh for the new
    /// form and allows for that.
    /// </summary>
    public Form Mirror(float axisX) => Warp(p => new(2 * axisX - p.X, p.Y));
    public Form Scale(float sx, float sy, float ox, float oy) => Warp(p => new(ox + (p.X - ox) * sx, oy + (p.Y - oy) * sy));

    public Form Map(in SKMatrix m)
    {
        var result = new SKPoint[Points.Length];
        for (int i = 0; i < result.Length; i++)
        {
            var p = Points[i];
            result[i] = new(m.ScaleX * p.X + m.SkewX * p.Y + m.TransX, m.SkewY * p.X + m.ScaleY * p.Y + m.TransY);
        }
        return new(result, Closed);
    }

    public Form Turn(float degrees, float ox, float oy)
    {
        var (s, c) = MathF.SinCos(degrees * MathF.PI / 180);
        // y grows downwards, so positive degrees turn clockwise: at 90 the point to the right of
        // the centre goes below it.
        return Warp(p => new(ox + (p.X - ox) * c - (p.Y - oy) * s, oy + (p.X - ox) * s + (p.Y - oy) * c));
    }

    /// <summary>The tremble of a hand: moves each point along its normal.</summary>
    public Form Wobble(int seed, float amount, float wavelength = 34)
    {
        var result = new SKPoint[Points.Length];
        float walked = 0;
        for (int i = 0; i < result.Length; i++)
        {
            var (nx, ny) = Normal(i);
            if (i > 0)
                walked += SKPoint.Distance(Points[i], Points[i - 1]);
            // The noise follows the distance walked and not the index, so the tremble keeps its
            // wavelength however densely the points lie.
            float d = amount * Dice.Tremble(seed, walked / wavelength);
            result[i] = new(Points[i].X + nx * d, Points[i].Y + ny * d);
        }
        return new(result, Closed);
    }

    /// <summary>Grows (or with a negative distance shrinks) the shape along its normals.</summary>
    public Form Grow(float distance)
    {
        // A mitred normal is longer at corners, 1.41 at a right angle, which makes both sides
        // there move by the full distance.
        float outward = Outward * distance;
        var result = new SKPoint[Points.Length];
        for (int i = 0; i < result.Length; i++)
        {
            var (nx, ny) = Normal(i);
            result[i] = new(Points[i].X + nx * outward, Points[i].Y + ny * outward);
        }
        return new(result, Closed);
    }

    /// <summary>Point and direction (degrees) at 0..1 of the length.</summary>
    public (SKPoint Point, float Angle) Along(float t)
    {
        // Unlike Length this leaves out the closing side, so on a closed form 1 means the last
        // point and not the first.
        float total = 0;
        for (int i = 1; i < Points.Length; i++)
            total += SKPoint.Distance(Points[i], Points[i - 1]);
        float goal = Math.Clamp(t, 0, 1) * total;
        for (int i = 1; i < Points.Length; i++)
        {
            float step = SKPoint.Distance(Points[i], Points[i - 1]);
            if (goal <= step || i == Points.Length - 1)
            {
                float f = step > 0 ? Math.Clamp(goal / step, 0, 1) : 0;
                SKPoint a = Points[i - 1], b = Points[i];
                return (new(a.X + (b.X - a.X) * f, a.Y + (b.Y - a.Y) * f),
                    MathF.Atan2(b.Y - a.Y, b.X - a.X) * 180 / MathF.PI);
            }
            goal -= step;
        }
        return (Points[0], 0);
    }

    /// <summary>Height of the upper or lower edge of a closed form at x.</summary>
    public float Edge(float x, bool upper)
    {
        float best = upper ? float.MaxValue : float.MinValue;
        for (int i = 0, j = Points.Length - 1; i < Points.Length; j = i++)
        {
            SKPoint a = Points[j], b = Points[i];
            // A side counts only if its ends lie on different sides of x. This skips upright
            // sides, which would divide by zero below, and counts a point exactly on x once where
            // the outline passes through it.
            if (a.X > x == b.X > x)
                continue;
            float y = a.Y + (b.Y - a.Y) * (x - a.X) / (b.X - a.X);
            best = upper ? MathF.Min(best, y) : MathF.Max(best, y);
        }
        return MathF.Abs(best) > 1e30f ? Bounds.MidY : best;
    }

    /// <summary>+1 or -1: the sign that turns <see cref="Normal"/> to the outside of a closed shape.</summary>
    internal float Outward
    {
        get
        {
            if (!Closed)
                return 1;
            // Twice the signed area. With y growing downwards it is positive for points that run
            // clockwise, where Normal already points outside.
            double area = 0;
            for (int i = 0, j = Points.Length - 1; i < Points.Length; j = i++)
                area += (double)Points[j].X * Points[i].Y - (double)Points[i].X * Points[j].Y;
            return area > 0 ? 1 : -1;
        }
    }

    /// <summary>Mitred normal at a point (length above 1 at corners, never above 1.9).</summary>
    internal (float X, float Y) Normal(int i)
    {
        var p = Points;
        int n = p.Length;
        // The end of an open line has no second neighbour and takes itself, which gives a side of
        // length 0. The tests below then borrow the direction of the other side.
        SKPoint before = p[i > 0 ? i - 1 : Closed ? n - 1 : 0], after = p[i < n - 1 ? i + 1 : Closed ? 0 : n - 1], here = p[i];
        float ax = here.X - before.X, ay = here.Y - before.Y, bx = after.X - here.X, by = after.Y - here.Y;
        float al = MathF.Sqrt(ax * ax + ay * ay), bl = MathF.Sqrt(bx * bx + by * by);
        if (al < 1e-5f)
            (ax, ay, al) = (bx, by, bl);
        if (bl < 1e-5f)
            (bx, by, bl) = (ax, ay, al);
        if (al < 1e-5f)
            return (0, 0);
        ax /= al;
        ay /= al;
        bx /= bl;
        by /= bl;
        // The sum of both unit normals: square is 4 on a straight run, 2 at a right angle and 0
        // where the line turns back on itself.
        float nx = ay + by, ny = -(ax + bx), square = nx * nx + ny * ny;
        if (square < 0.3f)
        {
            // A needle point: let the ink run out over the tip.
            float tx = ax - bx, ty = ay - by, tl = MathF.Max(1e-4f, MathF.Sqrt(tx * tx + ty * ty));
            // Flips the direction at points that turn the other way, so that multiplying by
            // Outward still leads outside.
            float side = ax * by - ay * bx > 0 ? 1 : -1;
            return (tx / tl * 1.7f * side, ty / tl * 1.7f * side);
        }
        // 2 / square makes the length 2 / sqrt(square): 1 when straight, 1.41 at a right angle.
        // The second term holds sharper corners at 1.9.
        float scale = MathF.Min(2 / square, 1.9f / MathF.Sqrt(square));
        return (nx * scale, ny * scale);
    }
}
