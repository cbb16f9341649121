using VantorGames.Engine.Storage;

namespace VantorGames.Art.Assets;

/// <summary>Pictures on the disk: opaque ones as photographs, others without loss.</summary>
internal sealed class PictureFiles(string folder)
{
    private const long LimitBytes = 256 << 20;

    private static readonly SKJpegEncoderOptions Photograph = new(96, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore);
    private static readonly SKPngEncoderOptions Exact = new(SKPngEncoderFilterFlags.Sub, 1);

    private readonly CacheFolder _cache = new(folder, typeof(PictureFiles).Module, LimitBytes);

    public SKImage? Read(string name, SKSizeI size)
    {
        using var file = _cache.Open(name);
        using var data = file == null ? null : SKData.Create(file);
        using var codec = data == null ? null : SKCodec.Create(data);
        if (codec?.Info.Size != size)
            return null;
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Encoding takes longer than painting, so nobody waits for it. It works on a copy, as the image may be gone by then.</summary>
    public void Write(string name, SKImage image, bool isOpaque) => ThreadPool.QueueUserWorkItem(copy =>
    {
        using (copy)
        {
            using var pixels = copy.PeekPixels();
            using var data = isOpaque ? pixels.Encode(Photograph) : pixels.Encode(Exact);
            if (data != null)
                _cache.Write(name, data.AsSpan());
        }
    }, SKBitmap.FromImage(image), preferLocal: false);
}
