/*
 * Opens the default playback device as a stream whose callback pulls sound from the mixer. Open
 * passes SDL a handle to the mixer, and SDL then calls Feed whenever the stream wants data. While
 * IsHeard is set, the mixer's NextFrame does nothing, so the device sets the pace until Dispose
 * gives it back to the frames.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Sound;

/// <summary>The speakers of the computer, fed by a mixer.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private readonly SoundMixer _mixer;
    private readonly GCHandle _handle;
    private SDL_AudioStream* _stream;

    private SoundDevice(SoundMixer mixer)
    {
        _mixer = mixer;
        _handle = GCHandle.Alloc(mixer);
    }

    /// <summary>Nothing, and a line in the log, when there is no device: the game goes on in silence.</summary>
    public static SoundDevice? Open(SoundMixer mixer)
    {
        var device = new SoundDevice(mixer);
        if (device.Open()) return device;
        Log.Warning($"No sound: {SDL_GetError()}.");
        device.Dispose();
        return null;
    }

    public void Dispose()
    {
        // The handle also marks a live device, so a second call does nothing.
        if (!_handle.IsAllocated) return;
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _mixer.IsHeard = false;
        // Freed only once the stream is gone, because Feed finds the mixer through it.
        _handle.Free();
    }

    private bool Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundClip.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(_handle));
        // The stream opens paused; IsHeard turns true only if it really starts.
        return _stream != null && (_mixer.IsHeard = SDL_ResumeAudioStreamDevice(_stream));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint mixer, SDL_AudioStream* stream, int missing, int total)
    {
        const int size = 2048;
        float* buffer = stackalloc float[size];
        try
        {
            // SDL counts in bytes: 20000 missing are 5000 floats, mixed as 2048, 2048 and 904.
            for (int floats = missing / sizeof(float); floats > 0; floats -= size)
            {
                int count = Math.Min(floats, size) & ~1;
                ((SoundMixer)GCHandle.FromIntPtr(mixer).Target!).Mix(new Span<float>(buffer, count));
                SDL_PutAudioStreamData(stream, (nint)buffer, count * sizeof(float));
            }
        }
        catch (Exception error)
        {
            // An exception that left this method for native code would end the program.
            Faults.Report(error);
        }
    }
}
