using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// The pixels of one image after an effect that only mixes their colours, see <see cref="Effect.Recolor"/>. Without a graphics card
/// this copy is made many times faster than the effect's program runs, and is drawn like any other picture.
/// </summary>
internal sealed class RecoloredPixels
{
    // A larger picture is not worth its memory a second time.
    private const int MostPixels = 512 * 512;

    private (SKImage Pixels, Matrix4x4 Mixing) _madeOf;
    private SKImage? _copy;

    public static bool Suits(SKImage pixels, Material material) =>
        material is { Effect.Recolor: not null, ChangesNothing: false } && pixels.Width * pixels.Height <= MostPixels;

    public SKImage Of(SKImage pixels, Material material)
    {
        var wanted = (pixels, Mixing: material.Effect!.Recolor!(material));
        if (_copy != null && wanted == _madeOf) return _copy;
        Forget();
        _madeOf = wanted;
        using var bitmap = new SKBitmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        pixels.ReadPixels(bitmap.Info, bitmap.GetPixels());
        Mix(MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()), wanted.Mixing);
        bitmap.SetImmutable();
        return _copy = SKImage.FromBitmap(bitmap);
    }

    public void Forget()
    {
        _copy?.Dispose();
        (_copy, _madeOf) = (null, default);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Mix(Span<uint> pixels, Matrix4x4 mixing)
    {
        float opacity = Math.Clamp(mixing.M44, 0, 1);
        mixing.M44 = 1;
        foreach (ref uint pixel in pixels)
        {
            if (pixel == 0) continue;
            var color = Vector128.ConvertToSingle(Vector128.Create(pixel >> 16, pixel >> 8, pixel, pixel >> 24).AsInt32() & Vector128.Create(255));
            // The colours are multiplied by their alpha, so none can be greater than that.
            var mixed = Vector4.ClampNative(Vector4.Transform(color.AsVector4(), mixing), Vector4.Zero, new(color[3]));
            var whole = Vector128.ConvertToInt32Native((mixed * opacity + new Vector4(0.5f)).AsVector128());
            pixel = (uint)(whole[3] << 24 | whole[0] << 16 | whole[1] << 8 | whole[2]);
        }
    }
}
