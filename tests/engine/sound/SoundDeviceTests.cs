/*
 * Plays a tone through a real SDL device that writes to a file, and waits until the tone is found
 * there.
 */
using System.Runtime.InteropServices;
using SDL;
using VantorGames.Engine.Sound;
using static SDL.SDL3;

namespace VantorGames.Engine.Tests.Sound;

public sealed class SoundDeviceTests
{
    /// <summary>One of the devices of SDL writes what it plays into a file.</summary>
    [Fact]
    public void What_plays_reaches_the_speakers()
    {
        string file = Path.GetTempFileName();
        // Both hints have to be set before the device is opened, because SDL reads them then.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        var mixer = new SoundMixer();
        using (SoundDevice.Open(mixer) ?? throw new InvalidOperationException(SDL_GetError()))
        {
            short[] samples = new short[2 * SoundClip.Rate];
            // One second for two channels at 16384 of 32768, or 0.5, just above the 0.49 that is
            // waited for.
            Array.Fill(samples, (short)16384);
            new SoundSource(mixer).PlayOnce(new SoundClip("tone", samples));
            Assert.True(SpinWait.SpinUntil(() => Loudest(file) >= 0.49f, TimeSpan.FromMinutes(5)), $"The loudest was {Loudest(file)}.");
        }
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        File.Delete(file);
    }

    private static float Loudest(string file)
    {
        // SDL still has the file open for writing, so sharing must allow that.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        // Cuts off a sample that is only half written: 10 bytes become 8, two whole floats.
        byte[] played = new byte[stream.Length & ~3];
        stream.ReadExactly(played);
        return played.Length == 0 ? 0 : MemoryMarshal.Cast<byte, float>(played).ToArray().Max();
    }
}
