/*
 * Splits a square of 288 into thirteen shards of glass and offers each as a picture of its own.
 * For each index All sets up a picture whose callback is Paint; Paint asks Break for the outline,
 * fills it, lays streaks of light over it and draws the edge. A shard keeps its place in the full
 * square, so pictures laid over each other at the same spot fit together.
 */
namespace VantorGames.Art.Frames;

/// <summary>The pieces of the magic mirror, each where it belongs in the whole square.</summary>
internal static class MirrorShards
{
    private const int Size = 288;

    /// <summary>Every shard is what lies nearest to one of these.</summary>
    private static readonly SKPoint[] Middles =
    [
        new(49, 245), new(112, 206), new(144, 236), new(204, 210), new(261, 229), new(265, 163), new(245, 93),
        new(255, 33), new(167, 45), new(73, 45), new(119, 117), new(46, 184), new(40, 104)
    ];

    /// <summary>
    /// Has to stand below Middles, because static fields are set from top to bottom and this one
    /// reads its length. The order of Middles gives the names: the first point becomes mirror_1.
    /// </summary>
    public static readonly Dictionary<string, Picture> All = Enumerable.Range(0, Middles.Length)
        .ToDictionary(i => $"mirror_{i + 1}",
            i => Picture.Square(Size, size => Studio.Figure(size, size, i, ink => Paint(ink, i), Size, 0, grain: false)));

    private static void Paint(Ink ink, int index)
    {
        var outline = Break(index);
        var form = Form.Of(outline, closed: true);
        ink.Fill(form, SKColors.White.WithAlpha(110), SKColors.White.WithAlpha(20), new(0, 0), new(Size, Size));
        using (ink.Within(form))
            for (int i = 0; i < 3; i++)
            {
                // Three slanted streaks, 90 apart. They run over the whole height of the square,
                // so they need the surrounding Within to stay on the shard.
                float x = Middles[index].X + 90 * i - 60;
                ink.Fill(Form.Poly(x, 0, x + 26, 0, x + 26 - Size * 0.7f, Size, x - Size * 0.7f, Size), SKColors.White.WithAlpha(90));
            }
        using var sides = new SKPathBuilder();
        sides.AddPoly(outline);
        using var path = sides.Detach();
        using var edge = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1.6f, Color = SKColors.White.WithAlpha(170), IsAntialias = true };
        ink.Canvas.DrawPath(path, edge);
    }

    /// <summary>Cuts away, for every other shard, whatever lies nearer to that one.</summary>
    private static SKPoint[] Break(int index)
    {
        var own = Middles[index];
        // Starts with the whole square and clips it once per other point; what remains is convex
        // after each cut.
        List<SKPoint> shard = [new(0, 0), new(Size, 0), new(Size, Size), new(0, Size)];
        foreach (var other in Middles)
        {
            // Compares coordinates, not positions in the list.
            if (other == own)
                continue;
            var (across, middle) = (other - own, new SKPoint((own.X + other.X) / 2, (own.Y + other.Y) / 2));
            // Projects the point on the direction to the other middle, measured from halfway:
            // negative is the own side, zero the border, positive the side to cut away.
            float Beyond(SKPoint point) => (point.X - middle.X) * across.X + (point.Y - middle.Y) * across.Y;
            List<SKPoint> rest = [];
            for (int i = 0; i < shard.Count; i++)
            {
                var (from, to) = (shard[i], shard[(i + 1) % shard.Count]);
                float before = Beyond(from), after = Beyond(to);
                if (before <= 0)
                    rest.Add(from);
                // Both ends on the same side: the edge does not cross the border and adds no new
                // corner.
                if (before <= 0 == after <= 0)
                    continue;
                // The signs differ here, so the divisor is not zero. With before -30 and after 10
                // the share is 0.75, three quarters of the way to the second end.
                float share = before / (before - after);
                rest.Add(new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share));
            }
            shard = rest;
        }
        return [.. shard];
    }
}
