using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace VantorGames.Engine.Sound;

/// <summary>Reads sounds from Ogg Vorbis and WAV files of any rate and number of channels.</summary>
public static class SoundFile
{
    /// <exception cref="InvalidDataException">It is no sound, or a damaged one.</exception>
    public static SoundClip Read(string name, byte[] file)
    {
        if (file.AsSpan().StartsWith("OggS"u8)) return ReadOgg(name, file);
        if (file.Length > 12 && file.AsSpan().StartsWith("RIFF"u8) && file.AsSpan(8).StartsWith("WAVE"u8)) return ReadWave(name, file);
        throw new InvalidDataException($"{name} is neither an Ogg nor a WAV file.");
    }

    private static SoundClip ReadOgg(string name, byte[] file)
    {
        try
        {
            using var reader = new VorbisReader(new MemoryStream(file), true);
            var samples = new List<float>();
            float[] buffer = new float[reader.Channels * 4096];
            while (reader.ReadSamples(buffer, 0, buffer.Length) is > 0 and var count) samples.AddRange(buffer.AsSpan(0, count));
            return MakeClip(name, CollectionsMarshal.AsSpan(samples), reader.Channels, reader.SampleRate);
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException($"{name} is damaged.", error);
        }
    }

    private static SoundClip ReadWave(string name, ReadOnlySpan<byte> file)
    {
        ReadOnlySpan<byte> format = default;
        for (var rest = file[12..]; rest.Length >= 8;)
        {
            var chunk = rest.Slice(8, (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), rest.Length - 8));
            if (rest.StartsWith("fmt "u8) && chunk.Length >= 16) format = chunk;
            if (rest.StartsWith("data"u8) && !format.IsEmpty)
            {
                int channels = BinaryPrimitives.ReadInt16LittleEndian(format[2..]), rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
                return MakeClip(name, Samples(name, format, chunk), channels, rate);
            }
            // Chunks begin at even places.
            rest = rest[Math.Min(rest.Length, 8 + chunk.Length + (chunk.Length & 1))..];
        }
        throw new InvalidDataException($"{name} holds no sound.");
    }

    private static float[] Samples(string name, ReadOnlySpan<byte> format, ReadOnlySpan<byte> data)
    {
        const int numbers = 1, floats = 3, extended = 0xFFFE;
        int kind = BinaryPrimitives.ReadUInt16LittleEndian(format), bits = BinaryPrimitives.ReadInt16LittleEndian(format[14..]);
        if (kind == extended && format.Length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(format[24..]);
        if ((kind, bits) is not ((numbers, 8 or 16 or 24 or 32) or (floats, 32)))
            throw new InvalidDataException($"{name} has samples of an unknown kind.");
        int size = bits / 8;
        float[] samples = new float[data.Length / size];
        for (int i = 0; i < samples.Length; i++)
        {
            var sample = data.Slice(i * size, size);
            samples[i] = (kind, bits) switch
            {
                (floats, _) => BinaryPrimitives.ReadSingleLittleEndian(sample),
                (_, 8) => (sample[0] - 128) / 128f,
                (_, 16) => BinaryPrimitives.ReadInt16LittleEndian(sample) / 32768f,
                (_, 24) => (sample[0] << 8 | sample[1] << 16 | sample[2] << 24) / 2147483648f,
                _ => BinaryPrimitives.ReadInt32LittleEndian(sample) / 2147483648f
            };
        }
        return samples;
    }

    private static SoundClip MakeClip(string name, ReadOnlySpan<float> samples, int channels, int rate)
    {
        if (channels < 1 || rate is < 1000 or > 1_000_000) throw new InvalidDataException($"{name} is damaged.");
        int length = samples.Length / channels;
        short[] clip = new short[2 * (int)((long)length * SoundClip.Rate / rate)];
        for (int i = 0; i < clip.Length; i++)
        {
            // One channel is for both sides; of more than two, the first two are left and right.
            int side = channels == 1 ? 0 : i & 1;
            double at = (double)(i / 2) * rate / SoundClip.Rate;
            int here = (int)at, next = Math.Min(here + 1, length - 1);
            float sample = float.Lerp(samples[here * channels + side], samples[next * channels + side], (float)(at - here));
            clip[i] = (short)Math.Clamp(sample * 32768, short.MinValue, short.MaxValue);
        }
        return new SoundClip(name, clip);
    }
}
