/*
 * Draws pictures into the target's memory with AVX2, mixing four neighbouring source pixels for
 * each target pixel. Aim comes first and sets _target and HasTarget. Each TryDraw then asks Takes,
 * which also fills _source, finds the matrix from target back to source, cuts the area to clip and
 * target, and hands it to DrawUpright or DrawTurned. Colours stay multiplied by alpha, and
 * channels are computed in 16 bits with shares from 0 to 256. Both pixmaps are shared by all
 * calls, so one instance cannot serve two threads at once.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// Draws a turned, scaled or tinted picture straight into pixels, eight at a time. Without a graphics card this is most of what moves,
/// and Skia's general way takes ten times as long. Whatever it declines is left to Skia.
/// </summary>
internal sealed unsafe partial class Blitter : IDisposable
{
    /// <summary>
    /// FindColumns loads sixteen pixels in one piece and would begin before the row if a picture
    /// were narrower than that.
    /// </summary>
    public const int SmallestSide = 24;
    // Smaller than this, a picture needs the mean of more than four pixels.
    public const float SmallestScale = 0.49f;

    private const int Lanes = 8;

    /// <summary>
    /// Borders so distant that Within gives 1 for every pixel, which makes edges hard.
    /// </summary>
    private static readonly SKRect Everywhere = new(-1e6f, -1e6f, 1e6f, 1e6f);

    private readonly SKPixmap _target = new(), _source = new();

    /// <summary>The canvas has pixels that can be drawn into.</summary>
    public bool HasTarget { get; private set; }

    /// <summary>The canvas that is drawn on next. It must have been drawn on since its last snapshot, or the two still share their pixels.</summary>
    public void Aim(SKCanvas canvas) =>
        HasTarget = Avx2.IsSupported && canvas.Context == null && canvas.Surface?.PeekPixels(_target) == true && IsUsual(_target);

    /// <summary>False, when nothing was drawn. The canvas must not be inside a layer.</summary>
    /// <param name="repeats">The piece reaches beyond the picture, which repeats there.</param>
    public bool TryDraw(SKCanvas canvas, SKImage image, in Piece piece, SKColorF color, SKBlendMode blend, bool repeats = false)
    {
        // Neighbours wraps a repeated picture with a bit mask of size - 1, which works only for
        // powers of two.
        if (!Takes(canvas, image, blend) || repeats && !(BitOperations.IsPow2(image.Width) && BitOperations.IsPow2(image.Height))) return false;
        var (from, toTarget) = (piece.From, ToTarget(piece, canvas.TotalMatrix));
        var scale = new Vector2(toTarget.X.Length(), toTarget.Y.Length());
        // The negated comparison also declines NaN, which a piece without width gives as 0 / 0.
        if (!(Math.Min(scale.X, scale.Y) >= SmallestScale) || !Matrix3x2.Invert(toTarget, out var toSource)) return false;

        if (blend == SKBlendMode.SrcOver && color == SKColors.White && !repeats && IsPlainCopy(toTarget, from))
        {
            Copy(canvas, image, toTarget);
            return true;
        }
        // Rounding outwards keeps edge pixels that are covered only in part. The draw methods do
        // not check bounds themselves, so both intersections must come before them.
        var area = SKRectI.Intersect(SKRectI.Ceiling(toTarget.Bounds(from), outwards: true), canvas.DeviceClipBounds);
        area = SKRectI.Intersect(area, _target.Rect);
        if (toSource is { M12: 0, M21: 0 }) DrawUpright(area, from, toSource, scale, color.Clamp(), blend == SKBlendMode.Plus, repeats);
        else DrawTurned(area, from, toSource, scale, color.Clamp(), blend == SKBlendMode.Plus, repeats);
        return true;
    }

    /// <summary>The pieces of a frame or of tiles, all or none. Their edges are hard, so that nothing shows between two of them.</summary>
    public bool TryDraw(SKCanvas canvas, SKImage image, ReadOnlySpan<Piece> pieces, SKColorF color, SKBlendMode blend)
    {
        var view = canvas.TotalMatrix;
        if (!Takes(canvas, image, blend) || view.SkewX != 0 || view.SkewY != 0) return false;
        // All pieces are checked before the first is drawn, so that a refusal leaves the target
        // untouched. Mirrored ones have negative scales, hence Math.Abs.
        foreach (var piece in pieces)
            if (ToTarget(piece, view) is var scale && !(Math.Min(Math.Abs(scale.M11), Math.Abs(scale.M22)) >= SmallestScale)) return false;
        var clip = SKRectI.Intersect(canvas.DeviceClipBounds, _target.Rect);
        foreach (var piece in pieces)
        {
            var area = view.MapRect(piece.To);
            var whole = SKRectI.Intersect(new(Nearest(area.Left), Nearest(area.Top), Nearest(area.Right), Nearest(area.Bottom)), clip);
            if (Matrix3x2.Invert(ToTarget(piece, view), out var toSource))
                DrawUpright(whole, Everywhere, toSource, Vector2.One, color.Clamp(), blend == SKBlendMode.Plus, repeats: false);
        }
        return true;

        // Halves always go up, so two pieces that share an edge at 10.5 both get 11, and no column
        // is drawn twice or left out.
        static int Nearest(float edge) => (int)MathF.Floor(edge + 0.5f);
    }

    public void Dispose()
    {
        _target.Dispose();
        _source.Dispose();
    }

    /// <summary>
    /// PeekPixels points _source at this image, so nothing may call Takes for another between this
    /// and the drawing. HasTarget already implies that AVX2 is supported.
    /// </summary>
    private bool Takes(SKCanvas canvas, SKImage image, SKBlendMode blend) =>
        HasTarget && blend is SKBlendMode.SrcOver or SKBlendMode.Plus && canvas.IsClipRect
        && image.PeekPixels(_source) && IsUsual(_source) && Math.Min(image.Width, image.Height) >= SmallestSide;

    private static Matrix3x2 ToTarget(in Piece piece, in SKMatrix view)
    {
        var (from, to) = (piece.From, piece.To);
        // Matrix3x2 applies its factors from left to right and takes rows as vectors, so SkewY
        // stands before SkewX. A piece from 10, 20 wide, drawn at 100, 40 wide, takes x = 15 to
        // (15 - 10) * 2 + 100 = 110 before the view.
        return Matrix3x2.CreateTranslation(-from.Left, -from.Top) * Matrix3x2.CreateScale(to.Width / from.Width, to.Height / from.Height)
            * Matrix3x2.CreateTranslation(to.Left, to.Top)
            * new Matrix3x2(view.ScaleX, view.SkewY, view.SkewX, view.ScaleY, view.TransX, view.TransY);
    }

    /// <summary>
    /// A scale that is off by 1e-5 shifts the far edge of a picture of 2000 pixels by 0.02, as much
    /// as the place itself may be off.
    /// </summary>
    private bool IsPlainCopy(in Matrix3x2 toTarget, SKRect from) => from == _source.Rect && toTarget is { M12: 0, M21: 0 }
        && Math.Abs(toTarget.M11 - 1) + Math.Abs(toTarget.M22 - 1) < 1e-5f
        && Vector2.Distance(toTarget.Translation, Vector2.Round(toTarget.Translation)) < 0.02f;

    /// <summary>Pixel onto pixel, Skia is the quicker.</summary>
    private static void Copy(SKCanvas canvas, SKImage image, in Matrix3x2 toTarget)
    {
        // The matrix already contains the view of the canvas, which would otherwise count twice.
        // The clip is kept in device pixels and still holds.
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, MathF.Round(toTarget.M31), MathF.Round(toTarget.M32), SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>
    /// The strides in pixels and the places of the channels in Even and Odd rely on four bytes in
    /// this order. Blending relies on colours multiplied by alpha.
    /// </summary>
    private static bool IsUsual(SKPixmap pixels) => pixels is { ColorType: SKColorType.Bgra8888, AlphaType: not SKAlphaType.Unpremul };

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void DrawTurned(SKRectI area, SKRect from, in Matrix3x2 toSource, Vector2 scale, SKColorF color, bool adds, bool repeats)
    {
        int* source = (int*)_source.GetPixels(), target = (int*)_target.GetPixels();
        int targetStride = _target.RowBytes / 4;
        var stride = Vector256.Create(_source.RowBytes / 4);
        var (lastColumn, lastRow) = (Vector256.Create(_source.Width - 1), Vector256.Create(_source.Height - 1));
        // Pixels carry their alpha in their colours, so the tint must too: red 1 at alpha 0.5
        // becomes 128, as does alpha. Callers clamp the colour, since shares above 256 would
        // overflow.
        var (tintEven, tintOdd) = TintOf(color);
        var half = Vector256.Create(0.5f);

        for (int y = area.Top; y < area.Bottom; y++)
        {
            // The source place for column 0 of this row; each column further adds M11 to u and M12
            // to v.
            var start = Vector2.Transform(new(0.5f, y + 0.5f), toSource);
            var (left, right) = (area.Left, area.Right);
            // The margin is one target pixel, measured in the source, and leaves room for the
            // smooth edges.
            Narrow(ref left, ref right, start.X, toSource.M11, from.Left - 1 / scale.X, from.Right + 1 / scale.X);
            Narrow(ref left, ref right, start.Y, toSource.M12, from.Top - 1 / scale.Y, from.Bottom + 1 / scale.Y);
            for (int x = left; x < right; x += Lanes)
            {
                var columns = Vector256<int>.Indices + Vector256.Create(x);
                var u = Vector256.ConvertToSingle(columns) * toSource.M11 + Vector256.Create(start.X);
                var v = Vector256.ConvertToSingle(columns) * toSource.M12 + Vector256.Create(start.Y);
                var (x0, x1, across) = Neighbours(u - half, lastColumn, repeats);
                var (y0, y1, down) = Neighbours(v - half, lastRow, repeats);
                (y0, y1) = (y0 * stride, y1 * stride);
                // In a turned picture the eight pixels may lie on different rows, so each is
                // fetched by its own index.
                var (a, b) = (Avx2.GatherVector256(source, y0 + x0, 4), Avx2.GatherVector256(source, y0 + x1, 4));
                var (c, d) = (Avx2.GatherVector256(source, y1 + x0, 4), Avx2.GatherVector256(source, y1 + x1, 4));
                if ((a | b | c | d) == Vector256<int>.Zero) continue;

                var cover = Both(Within(u, from.Left, from.Right, scale.X) * Within(v, from.Top, from.Bottom, scale.Y));
                var even = Times(Times(Mix(Mix(Even(a), Even(b), across), Mix(Even(c), Even(d), across), down), tintEven), cover);
                var odd = Times(Times(Mix(Mix(Odd(a), Odd(b), across), Mix(Odd(c), Odd(d), across), down), tintOdd), cover);

                int* at = target + (long)y * targetStride + x;
                // Lanes from the right end on are neither read nor written, so a block may hang
                // over the end of the target's memory.
                var wanted = Vector256.LessThan(columns, Vector256.Create(right));
                Avx2.MaskStore(at, wanted, Over(Avx2.MaskLoad(at, wanted), even, odd, adds));
            }
        }
    }

    /// <summary>Two channels share each 32 bits: blue with red, green with alpha.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static (Vector256<ushort> Even, Vector256<ushort> Odd) TintOf(SKColorF color) => (
        Vector256.Create(Share(color.Blue * color.Alpha) | Share(color.Red * color.Alpha) << 16).AsUInt16(),
        Vector256.Create(Share(color.Green * color.Alpha) | Share(color.Alpha) << 16).AsUInt16());

    /// <summary>For smooth edges: how much of each pixel lies between two borders of the piece.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<float> Within(Vector256<float> place, float least, float most, float scale)
    {
        // The distance to the nearer border in target pixels, plus a half: a centre on the border
        // is covered by 0.5, one 0.25 inside by 0.75, one half a pixel outside not at all.
        var inside = Avx.Min(place - Vector256.Create(least), Vector256.Create(most) - place) * scale + Vector256.Create(0.5f);
        return Avx.Min(Avx.Max(inside, default), Vector256<float>.One);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<int> Over(Vector256<int> behind, Vector256<ushort> even, Vector256<ushort> odd, bool adds)
    {
        if (!adds)
        {
            var alpha = odd.AsInt32() >>> 16;
            // Adding the top bit stretches 255 to 256, so alpha 255 lets nothing through, 0 leaves
            // what lies behind exactly as it is, and 128 lets 127 through.
            var through = Vector256.Create(256) - alpha - (alpha >>> 7);
            var both = (through | through << 16).AsUInt16();
            behind = (Times(Even(behind), both) | Times(Odd(behind), both) << 8).AsInt32();
        }
        return Avx2.AddSaturate(behind.AsByte(), (even | odd << 8).AsByte()).AsInt32();
    }

    /// <summary>Keeps those pixels of a row for which start + x * step lies between two values.</summary>
    private static void Narrow(ref int left, ref int right, float start, float step, float least, float most)
    {
        // The place hardly changes along such a row, so all of it is kept or none, and the
        // division below is avoided.
        if (Math.Abs(step) < 1e-6f)
        {
            if (start < least || start > most) right = left;
            return;
        }
        // With a negative step the borders are met in reverse. Start 10, step -0.5 and the range 0
        // to 8 give 20 and 4, so columns 4 up to but not including 21 remain.
        float one = (least - start) / step, other = (most - start) / step;
        (left, right) = ((int)Math.Max(left, Math.Min(one, other)), (int)Math.Min(right, Math.Max(one, other) + 1));
    }

    /// <summary>The two pixels that a place lies between, always within the picture, and how near it is to the second.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static (Vector256<int>, Vector256<int>, Vector256<ushort>) Neighbours(Vector256<float> place, Vector256<int> last, bool repeats)
    {
        var whole = Vector256.Floor(place);
        var first = Avx.ConvertToVector256Int32(whole);
        var second = first + Vector256<int>.One;
        // The share is taken before the limits apply. At -0.3 the pixels are -1 and 0: clamping
        // makes both 0, so the edge pixel is mixed with itself, while a repeated width of 64 gives
        // 63 and 0.
        return repeats
            ? (first & last, second & last, Both(place - whole))
            : (Avx2.Min(Avx2.Max(first, default), last), Avx2.Min(Avx2.Max(second, default), last), Both(place - whole));
    }

    // Shares are counted in 256ths.
    private static int Share(float share) => (int)MathF.Round(share * 256);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<ushort> Both(Vector256<float> share)
    {
        // The count stands in both halves of the 32 bits, since two channels are multiplied by it:
        // 0.75 becomes 192 twice.
        var counted = Avx.ConvertToVector256Int32(share * 256);
        return (counted | counted << 16).AsUInt16();
    }

    /// <summary>
    /// Blue and red, each with a free byte above it as room for products; Odd does the same for
    /// green and alpha. Even | Odd &lt;&lt; 8 joins them again.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<ushort> Even(Vector256<int> pixels) => pixels.AsUInt16() & Vector256.Create((ushort)255);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<ushort> Odd(Vector256<int> pixels) => pixels.AsUInt16() >>> 8;

    /// <summary>
    /// The largest sum, 255 * 256 + 128 = 65408, still fits in 16 bits; 128 rounds to the nearest.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<ushort> Times(Vector256<ushort> channels, Vector256<ushort> share) =>
        channels * share + Vector256.Create((ushort)128) >>> 8;

    /// <summary>
    /// second - first may wrap below zero, but the whole sum lies between 128 and 65408, so the
    /// wrapping cancels out.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<ushort> Mix(Vector256<ushort> first, Vector256<ushort> second, Vector256<ushort> share) =>
        (first << 8) + (second - first) * share + Vector256.Create((ushort)128) >>> 8;
}
