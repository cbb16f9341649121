/*
 * Turns the bytes of a sound file into a clip of 16-bit stereo at the rate of SoundClip. Read
 * picks the decoder by the first four bytes, and whatever is not Ogg is tried as WAV. Both
 * decoders hand their raw samples and format to MakeClip, where SDL converts them.
 */
using System.Runtime.InteropServices;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Sound;

/// <summary>Reads sounds from Ogg Vorbis and WAV files of any rate, with up to eight channels.</summary>
public static unsafe class SoundFile
{
    /// <exception cref="InvalidDataException">It is no sound, or a damaged one.</exception>
    public static SoundClip Read(string name, byte[] file) => file.AsSpan().StartsWith("OggS"u8) ? ReadOgg(name, file) : ReadWave(name, file);

    private static SoundClip ReadOgg(string name, byte[] file)
    {
        try
        {
            using var reader = new VorbisReader(new MemoryStream(file), true);
            var samples = new List<float>();
            // Room for 4096 samples of each channel; the reader counts single floats over all
            // channels, and zero ends the loop.
            float[] buffer = new float[reader.Channels * 4096];
            while (reader.ReadSamples(buffer, 0, buffer.Length) is > 0 and var count) samples.AddRange(buffer.AsSpan(0, count));
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = reader.Channels, freq = reader.SampleRate };
            return MakeClip(name, format, MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(samples)));
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            // Whatever the decoder throws reaches the caller as the one promised exception type.
            throw new InvalidDataException($"{name} is damaged.", error);
        }
    }

    private static SoundClip ReadWave(string name, byte[] file)
    {
        SDL_AudioSpec format;
        byte* samples;
        uint length;
        // SDL reads straight from the array, so it stays pinned during the call; the true lets SDL
        // close its reader, even on failure.
        fixed (byte* bytes = file)
            if (!SDL_LoadWAV_IO(SDL_IOFromConstMem((nint)bytes, (nuint)file.Length), true, &format, &samples, &length))
                throw new InvalidDataException($"{name} is neither an Ogg nor a WAV file: {SDL_GetError()}.");
        try
        {
            return MakeClip(name, format, new(samples, (int)length));
        }
        finally
        {
            // SDL allocated these samples, and MakeClip has made its own by now, or thrown.
            SDL_free((nint)samples);
        }
    }

    private static SoundClip MakeClip(string name, SDL_AudioSpec format, ReadOnlySpan<byte> samples)
    {
        // SDL takes no samples at all for a mistake.
        if (samples.IsEmpty) return new SoundClip(name, (short[])[]);
        var ours = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = 2, freq = SoundClip.Rate };
        byte* converted;
        int length;
        // Rates below 1000 are refused before SDL sees them.
        fixed (byte* bytes = samples)
            if (format.freq < 1000 || !SDL_ConvertAudioSamples(&format, bytes, samples.Length, &ours, &converted, &length))
                throw new InvalidDataException($"{name} is damaged.");
        try
        {
            // The length is in bytes: one second gives 192000, thus 96000 shorts. They are copied,
            // since SDL's buffer is freed below.
            return new SoundClip(name, new ReadOnlySpan<short>(converted, length / sizeof(short)).ToArray());
        }
        finally
        {
            SDL_free((nint)converted);
        }
    }
}
