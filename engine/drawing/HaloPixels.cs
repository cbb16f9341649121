using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// The pixels of one image with <see cref="Effects.Halo"/> in them. A program would read the picture thirteen times for each pixel that is
/// drawn; this copy is made once, and then moves and fades like any other picture.
/// </summary>
internal sealed class HaloPixels
{
    private const int Directions = 12;

    private (SKImage Pixels, Material Material, int Version, float Width) _madeOf;
    private SKImage? _lit;

    /// <param name="pixelsPerUnit">Of these pixels, for one unit of the image.</param>
    public SKImage Of(SKImage pixels, Material material, float pixelsPerUnit)
    {
        // Half pixels are fine enough, so a picture that grows a little keeps its copy.
        var wanted = (pixels, material, material.Version, Width: MathF.Round(2 * material.GetFloat("_Width") * pixelsPerUnit) / 2);
        if (_lit != null && wanted == _madeOf) return _lit;
        Forget();
        _madeOf = wanted;
        using var bitmap = new SKBitmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        pixels.ReadPixels(bitmap.Info, bitmap.GetPixels());
        Light(MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()), pixels.Width, wanted.Width, material.GetFloat("_Val"),
            material.GetColor("_Color"));
        bitmap.SetImmutable();
        return _lit = SKImage.FromBitmap(bitmap);
    }

    public void Forget()
    {
        _lit?.Dispose();
        (_lit, _madeOf) = (null, default);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Light(Span<uint> pixels, int width, float reach, float brightness, SKColorF color)
    {
        int height = pixels.Length / width, margin = (int)MathF.Ceiling(reach), stride = width + 2 * margin + Vector<byte>.Count;
        byte[] opacity = GC.AllocateUninitializedArray<byte>(stride * height), near = new byte[stride];
        for (int y = 0; y < height; y++) CopyOpacity(pixels.Slice(y * width, width), opacity.AsSpan(y * stride, stride), margin);
        var (red, green, blue) = (Share(color.Red), Share(color.Green), Share(color.Blue));
        var (strength, bright) = (Share(color.Alpha), Share(brightness));
        for (int y = 0; y < height; y++)
        {
            Array.Clear(near);
            for (int turn = 0; turn < Directions; turn++)
            {
                var (down, across) = MathF.SinCos(MathF.Tau * turn / Directions);
                int from = Math.Clamp(y + (int)MathF.Round(down * reach), 0, height - 1) * stride + margin + (int)MathF.Round(across * reach);
                for (int x = 0; x < width; x += Vector<byte>.Count)
                    Vector.Max(new Vector<byte>(near, x), new Vector<byte>(opacity, from + x)).CopyTo(near, x);
            }
            var row = pixels.Slice(y * width, width);
            for (int x = 0; x < row.Length; x++)
            {
                uint pixel = row[x];
                if ((pixel | near[x]) == 0) continue;
                uint line = near[x] * strength * (255 - (pixel >> 24)) / (255 * 256), alpha = (pixel >> 24) + line;
                row[x] = alpha << 24 | Math.Min(alpha, (pixel >> 16 & 255) * bright + line * red >> 8) << 16
                    | Math.Min(alpha, (pixel >> 8 & 255) * bright + line * green >> 8) << 8
                    | Math.Min(alpha, (pixel & 255) * bright + line * blue >> 8);
            }
        }
    }

    /// <summary>The first and the last pixel go on into the margins.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void CopyOpacity(ReadOnlySpan<uint> row, Span<byte> opacity, int margin)
    {
        opacity[..margin].Fill((byte)(row[0] >> 24));
        for (int x = 0; x < row.Length; x++) opacity[margin + x] = (byte)(row[x] >> 24);
        opacity[(margin + row.Length)..].Fill((byte)(row[^1] >> 24));
    }

    // Shares are counted in 256ths.
    private static uint Share(float share) => (uint)MathF.Round(Math.Max(0, share) * 256);
}
