using System.Globalization;
using System.IO.Compression;

namespace VantorGames.Engine.Video;

/// <summary>
/// A sequence of pictures with its sound, out of one archive. A picture is named for the millisecond from which it is shown,
/// like "0.jpg" and "80.jpg"; the sound is "sound.ogg" or "sound.wav".
/// </summary>
public sealed class VideoClip
{
    private readonly (double At, byte[] Content)[] _pictures;

    private VideoClip((double At, byte[] Content)[] pictures, SoundClip? sound)
    {
        (_pictures, Sound) = (pictures, sound);
        double last = pictures[^1].At, before = pictures.Length > 1 ? pictures[^2].At : last;
        // The last picture stays as long as the one before it.
        Seconds = Math.Max(last + (last - before), sound?.Seconds ?? 0);
    }

    public SoundClip? Sound { get; }
    public double Seconds { get; }

    /// <exception cref="InvalidDataException">It is not such an archive.</exception>
    public static VideoClip Read(byte[] file)
    {
        using var archive = new ZipArchive(new MemoryStream(file));
        List<(double At, byte[] Content)> pictures = [];
        SoundClip? sound = null;
        foreach (var entry in archive.Entries)
        {
            string name = Path.GetFileNameWithoutExtension(entry.Name);
            if (name == "sound") sound = SoundFile.Read(entry.Name, ContentOf(entry));
            else if (int.TryParse(name, NumberStyles.None, CultureInfo.InvariantCulture, out int milliseconds))
                pictures.Add((milliseconds / 1000.0, ContentOf(entry)));
        }
        if (pictures.Count == 0) throw new InvalidDataException("There are no pictures in it.");
        return new VideoClip([.. pictures.OrderBy(picture => picture.At)], sound);
    }

    internal int PictureAt(double seconds) => Math.Max(0, Array.FindLastIndex(_pictures, picture => picture.At <= seconds));

    /// <summary>Nothing when the picture is damaged.</summary>
    internal SKImage? Decode(int picture)
    {
        using var encoded = SKImage.FromEncodedData(_pictures[picture].Content);
        // Without this, it would be decoded when it is drawn, on the game's thread.
        return encoded?.ToRasterImage(true);
    }

    private static byte[] ContentOf(ZipArchiveEntry entry)
    {
        using var stream = entry.Open();
        using var content = new MemoryStream();
        stream.CopyTo(content);
        return content.ToArray();
    }
}
