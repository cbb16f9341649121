/*
 * Writes a clip as a PCM WAV file: the 44-byte header first, then left and right samples in turn
 * as 16-bit numbers. The header's sizes are computed from the clip's length, so nothing has to be
 * patched afterwards.
 */
namespace VantorGames.Art.Sound.Checks;

/// <summary>16-bit stereo WAV files.</summary>
internal static class WavFile
{
    public static void Write(string path, Clip clip)
    {
        using var file = new BinaryWriter(File.Create(path));
        int bytes = clip.Length * 4;
        file.Write("RIFF"u8);
        // This size counts what follows it: 36 bytes of header and the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        // The casts choose the two-byte overload; a plain int would write four bytes and shift
        // every later field.
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Audio.Rate);
        file.Write(Audio.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        var samples = new short[clip.Length * 2];
        for (int i = 0; i < clip.Length; i++)
        {
            // Each side passes its own place, so the two draw their noise from different places.
            samples[2 * i] = Round(clip.Left[i], 2 * i);
            samples[2 * i + 1] = Round(clip.Right[i], 2 * i + 1);
        }
        file.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes<short>(samples));
    }

    /// <summary>A grain of noise below the last bit keeps quiet endings smooth.</summary>
    private static short Round(float sample, int place) =>
        (short)Math.Clamp(MathF.Round(sample * 32767 + 0.5f * (Noise.At(1, place) + Noise.At(2, place))), -32768, 32767);
}
