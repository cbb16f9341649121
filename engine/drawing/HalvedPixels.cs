namespace VantorGames.Engine.Drawing;

/// <summary>
/// The pixels of one image that keeps moving while it is drawn too small for the <see cref="Blitter"/>, halved until that takes them.
/// Skia would draw from the same halving, but several times as slowly.
/// </summary>
internal sealed class HalvedPixels
{
    // What only changes its place once, or its picture with every step, is not worth a copy.
    private const int PayingMoves = 6;

    private (SKImage Pixels, int Halvings) _madeOf;
    private SKMatrix _place;
    private int _moves;
    private SKImage? _copy;

    /// <summary>Nothing, until it has moved often enough.</summary>
    /// <param name="scale">Pixels of the picture for one of these.</param>
    public SKImage? Of(SKImage pixels, float scale, in SKMatrix place)
    {
        int halvings = 0;
        for (int side = Math.Min(pixels.Width, pixels.Height); scale < Blitter.SmallestScale; scale *= 2, halvings++)
            if ((side /= 2) < Blitter.SmallestSide) return null;
        if ((pixels, halvings) != _madeOf) Forget();
        if (place != _place && _moves < PayingMoves) _moves++;
        (_madeOf, _place) = ((pixels, halvings), place);
        return halvings == 0 || _moves < PayingMoves ? null : _copy ??= Halve(pixels, halvings);
    }

    public void Forget()
    {
        _copy?.Dispose();
        (_copy, _madeOf, _moves) = (null, default, 0);
    }

    private static SKImage Halve(SKImage pixels, int times)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(pixels.Width / 2, pixels.Height / 2, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var target = bitmap.PeekPixels();
        pixels.ScalePixels(target, new SKSamplingOptions(SKFilterMode.Linear));
        bitmap.SetImmutable();
        var half = SKImage.FromBitmap(bitmap);
        if (times == 1) return half;
        using (half) return Halve(half, times - 1);
    }
}
