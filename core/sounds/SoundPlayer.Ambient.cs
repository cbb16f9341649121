using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.Core.Sounds;

/// <summary>The loop of a place fades in while that of the last place fades out.</summary>
public static partial class SoundPlayer
{
    private const float AmbientFadeSpeed = 5;
    private const float AmbientVolumeFactor = 0.1f;
    private const float Silence = 0.0001f;

    // A place that one comes back to goes on where it stopped: the first bars are not all that is ever heard.
    private static readonly Dictionary<string, float> SecondsHeard = [];

    private static float _currentVolumeFactor = 1, _nextVolumeFactor = 1;
    private static SoundSource? _activeAmbientSource;
    private static bool _isAmbientHeld;

    /// <summary>The path of the loop that belongs to the place; nothing where it is quiet.</summary>
    public static string? CurrentAmbientSound { get; private set; }

    public static void LoadAndStartAmbient(string path, float volumeFactor = 1)
    {
        (CurrentAmbientSound, _nextVolumeFactor) = (path, volumeFactor);
        if (!CanPlaySoundGroup(SoundType.Ambient)) return;
        AssetBundleManager.LoadAsset<SoundClip>(path, clip =>
        {
            // The player may be elsewhere by now.
            if (clip == null || path != CurrentAmbientSound) return;
            // Quiet loops are played louder. The last one, which was heard until now, must not swell with them.
            _currentVolumeFactor = _nextVolumeFactor;
            StartAmbient(clip);
        });
    }

    public static void StartAmbient(SoundClip? clip)
    {
        if (clip == null || !CanPlaySoundGroup(SoundType.Ambient)) return;
        var (first, second) = (Sources.Ambients[0], Sources.Ambients[1]);
        _activeAmbientSource = Array.Find(Sources.Ambients, source => source.Clip == clip);
        if (_activeAmbientSource == null)
        {
            _activeAmbientSource = !second.IsPlaying || second.Volume < first.Volume ? second : first;
            if (_activeAmbientSource.Clip is { } last) SecondsHeard[last.Name] = _activeAmbientSource.Time;
            _activeAmbientSource.Clip = clip;
            _activeAmbientSource.Volume = 0;
            _activeAmbientSource.Loop = true;
        }
        if (_activeAmbientSource.IsPaused) _activeAmbientSource.Resume();
        else if (!_activeAmbientSource.IsPlaying)
        {
            _activeAmbientSource.Play();
            _activeAmbientSource.Time = SecondsHeard.GetValueOrDefault(clip.Name);
        }
    }

    public static void StopAmbient() => (CurrentAmbientSound, _activeAmbientSource) = (null, null);

    private static void UpdateAmbientSounds()
    {
        if (!CanPlaySoundGroup(SoundType.Ambient))
        {
            foreach (var source in Sources.Ambients) source.Pause();
            _isAmbientHeld = true;
            return;
        }
        if (_isAmbientHeld && CurrentAmbientSound != null) LoadAndStartAmbient(CurrentAmbientSound, _nextVolumeFactor);
        _isAmbientHeld = false;

        float goal = MainVolume * AmbientVolumeFactor * _currentVolumeFactor * AmbientVolume, step = GameLoop.Current.Clock.Delta / AmbientFadeSpeed;
        foreach (var source in Sources.Ambients)
        {
            source.Volume = Math.Clamp(source.Volume + (source == _activeAmbientSource ? step : -step), 0, goal);
            if (source != _activeAmbientSource && source.Volume <= Silence) source.Pause();
        }
    }
}
