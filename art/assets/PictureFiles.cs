using System.Buffers.Binary;
using System.Runtime.InteropServices;
using VantorGames.Engine.Storage;

namespace VantorGames.Art.Assets;

/// <summary>
/// Pictures on the disk: small ones without loss, large ones as photographs. A file holds the length of the colours, the colours, and the
/// opacity of a photograph that is not opaque.
/// </summary>
internal sealed class PictureFiles(string folder, double quickMilliseconds)
{
    private const long LimitBytes = 256 << 20;
    private const int Header = sizeof(int), ExactPixels = 150 * 150;

    private static readonly SKJpegEncoderOptions Photograph = new(84, SKJpegEncoderDownsample.Downsample420, SKJpegEncoderAlphaOption.BlendOnBlack);
    private static readonly SKPngEncoderOptions Exact = new(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up | SKPngEncoderFilterFlags.Paeth,
        5);

    private readonly CacheFolder _cache = new(folder, typeof(PictureFiles).Module, LimitBytes);

    public bool IsWorthKeeping(double paintingMilliseconds) => paintingMilliseconds >= quickMilliseconds;

    public SKImage? Read(string name, SKSizeI size)
    {
        using var file = _cache.Open(name);
        // Skia has one empty SKData for all threads: when one of them disposes it, another crashes. So none may be made here.
        using var data = file is { Length: > Header } ? SKData.Create(file) : null;
        if (data == null)
            return null;
        ulong colours = BinaryPrimitives.ReadUInt32LittleEndian(data.AsSpan()), rest = (ulong)data.Size - Header;
        using var bitmap = colours == 0 || colours > rest ? null : Decode(data, Header, colours, new(size.Width, size.Height, SKColorType.Bgra8888));
        if (bitmap == null)
            return null;
        if (colours < rest)
        {
            using var opacity = Decode(data, Header + colours, rest - colours, new(size.Width, size.Height, SKColorType.Gray8, SKAlphaType.Opaque));
            if (opacity == null)
                return null;
            Join(bitmap.GetPixelSpan(), opacity.GetPixelSpan());
        }
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Encoding takes longer than painting, so nobody waits for it. It works on a copy, as the image may be gone by then.</summary>
    /// <param name="isStretched">The noise of a photograph would be stretched as well.</param>
    public void Write(string name, SKImage image, bool isOpaque, bool isStretched) => ThreadPool.QueueUserWorkItem(copy =>
    {
        using (copy)
        {
            using var pixels = copy.PeekPixels();
            bool isExact = !isOpaque && (isStretched || pixels.Width * pixels.Height <= ExactPixels);
            using var colours = isExact ? pixels.Encode(Exact) : pixels.Encode(Photograph);
            using var opacity = isExact || isOpaque ? null : EncodeOpacity(pixels);
            if (colours != null)
                _cache.Write(name, [.. BitConverter.GetBytes((int)colours.Size), .. colours.AsSpan(), .. opacity == null ? [] : opacity.AsSpan()]);
        }
    }, SKBitmap.FromImage(image), preferLocal: false);

    private static SKBitmap? Decode(SKData file, ulong start, ulong length, SKImageInfo wanted)
    {
        using var part = file.Subset(start, length);
        using var codec = part == null ? null : SKCodec.Create(part);
        if (codec?.Info.Size != wanted.Size)
            return null;
        var bitmap = new SKBitmap(wanted);
        if (codec.GetPixels(wanted, bitmap.GetPixels()) == SKCodecResult.Success)
            return bitmap;
        bitmap.Dispose();
        return null;
    }

    private static SKData? EncodeOpacity(SKPixmap pixels)
    {
        using var grey = new SKBitmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Gray8, SKAlphaType.Opaque));
        pixels.ReadPixels(grey.Info.WithColorType(SKColorType.Alpha8).WithAlphaType(SKAlphaType.Premul), grey.GetPixels(), grey.RowBytes);
        using var plane = grey.PeekPixels();
        return plane.Encode(Exact);
    }

    /// <summary>The colours are premultiplied, so none may exceed the opacity; that also wipes the photograph's noise from empty places.</summary>
    private static void Join(Span<byte> pixels, ReadOnlySpan<byte> opacity)
    {
        var whole = MemoryMarshal.Cast<byte, uint>(pixels);
        for (int i = 0; i < opacity.Length; i++)
            if (opacity[i] == 0)
                whole[i] = 0;
            else if (opacity[i] < byte.MaxValue)
                foreach (ref byte channel in pixels.Slice(4 * i, 4))
                    channel = Math.Min(channel, opacity[i]);
    }
}
