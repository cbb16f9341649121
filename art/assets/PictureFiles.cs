using System.Security.Cryptography;
using System.Text;

namespace VantorGames.Art.Assets;

/// <summary>Pictures on the disk: opaque ones as photographs, others without loss.</summary>
internal static class PictureFiles
{
    private static readonly SKJpegEncoderOptions Photograph = new(94, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore);
    private static readonly SKPngEncoderOptions Exact = new(SKPngEncoderFilterFlags.Sub, 1);

    public static SKImage? Read(string? folder, PaintedTexture texture)
    {
        if (folder == null)
            return null;
        using var codec = SKCodec.Create(PathOf(folder, texture));
        if (codec == null || codec.Info.Width != texture.Width || codec.Info.Height != texture.Height)
            return null;
        using var bitmap = new SKBitmap(new SKImageInfo(texture.Width, texture.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Encoding takes longer than painting, so nobody waits for it.</summary>
    public static void Write(string folder, PaintedTexture texture, SKImage image) => ThreadPool.QueueUserWorkItem(_ =>
    {
        string path = PathOf(folder, texture), unfinished = path + "~";
        try
        {
            using var pixels = image.PeekPixels();
            using var data = texture.Picture.IsOpaque ? pixels?.Encode(Photograph) : pixels?.Encode(Exact);
            if (data == null)
                return;
            // Another version of the game may have tidied up in the meantime.
            Directory.CreateDirectory(folder);
            using (var file = File.Create(unfinished))
                data.SaveTo(file);
            File.Move(unfinished, path, true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{texture.Path} was painted but not kept: {fault.Message}");
        }
    });

    private static string PathOf(string folder, PaintedTexture texture) =>
        Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(texture.Path)).AsSpan(0, 16)));
}
