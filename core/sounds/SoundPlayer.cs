/*
 * Plays effects and holds the switches, volumes and sources that the voice and ambient code share.
 * LoadAndPlay loads a clip and then goes one of two ways: Play lays it over other effects on one
 * common source, PlaySingleInstance uses a source kept for that clip. Both ask CanPlaySoundGroup
 * again, as settings may change during loading. The sources belong to the mixer of the current
 * game loop and are made on first use. Update has to run each frame, or the ambient loops neither
 * fade nor pause.
 */
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.Core.Sounds;

/// <summary>
/// None stands for no group: GetVolume gives it 0 and CanPlaySoundGroup refuses it.
/// </summary>
public enum SoundType { None, Effect, Ambient, Voice }

/// <summary>All sound of the game: effects, the one voice, and the loop of the place where the player is.</summary>
public static partial class SoundPlayer
{
    private static SoundSources? _sources;

    public static float MainVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;
    public static float AmbientVolume { get; set; } = 1;
    public static float VoiceVolume { get; set; } = 1;

    /// <summary>
    /// The switches start off, so a sound is refused until both this one and that of its group are
    /// set.
    /// </summary>
    public static bool IsSoundEnabled { get; set; }
    public static bool IsEffectEnabled { get; set; }
    public static bool IsAmbientEnabled { get; set; }
    public static bool IsVoiceEnabled { get; set; }

    /// <summary>
    /// When the game loop has another mixer, the whole set is replaced, and with it the single
    /// sources gathered so far.
    /// </summary>
    private static SoundSources Sources =>
        _sources?.Mixer == GameLoop.Current.Sound ? _sources : _sources = new SoundSources(GameLoop.Current.Sound);

    public static float GetVolume(SoundType soundtype) => soundtype switch
    {
        SoundType.Effect => EffectVolume,
        SoundType.Ambient => AmbientVolume,
        SoundType.Voice => VoiceVolume,
        _ => 0
    };

    public static bool CanPlaySoundGroup(SoundType soundtype) => IsSoundEnabled && soundtype switch
    {
        SoundType.Effect => IsEffectEnabled,
        SoundType.Ambient => IsAmbientEnabled,
        SoundType.Voice => IsVoiceEnabled,
        _ => false
    };

    /// <param name="path">The bundle, a slash and the name of the sound.</param>
    /// <param name="singleInstance">It never plays over itself.</param>
    /// <param name="restartExisting">A single one that still plays starts again; otherwise it goes on.</param>
    public static void LoadAndPlay(
        string? path, SoundType soundtype, float volume = 1, bool singleInstance = false, bool restartExisting = true, float pitch = 1)
    {
        if (!CanPlaySoundGroup(soundtype) || volume <= 0 || string.IsNullOrEmpty(path)) return;
        AssetBundleManager.LoadAsset<SoundClip>(path, clip =>
        {
            if (singleInstance) PlaySingleInstance(clip, soundtype, volume, restartExisting, pitch);
            else Play(clip, soundtype, volume, pitch);
        });
    }

    public static void Play(SoundClip? clip, SoundType soundtype, float volume = 1, float pitch = 1) =>
        Play(Sources.Effects, clip, soundtype, volume, pitch);

    /// <summary>Plays a sound once over whatever plays there. All that a source plays shares one pitch, so a busy one takes no other.</summary>
    public static void Play(SoundSource? source, SoundClip? clip, SoundType soundtype, float volume = 1, float pitch = 1)
    {
        if (!CanPlaySoundGroup(soundtype)) return;
        if (source == null || clip == null)
        {
            Log.Warning("trying to play NULL AudioClip or to use NULL AudioSource");
            return;
        }
        source.Pitch = source.IsPlaying ? 1 : pitch;
        // The factors multiply: main 0.5, sound 0.8 and group 0.5 give 0.2.
        source.PlayOnce(clip, MainVolume * volume * GetVolume(soundtype));
    }

    public static void PlaySingleInstance(SoundClip? clip, SoundType soundtype, float volume = 1, bool restartExisting = true, float pitch = 1)
    {
        if (!CanPlaySoundGroup(soundtype)) return;
        if (clip == null)
        {
            Log.Warning("trying to play NULL AudioClip");
            return;
        }
        var source = Sources.Of(clip);
        // Pitch and volume are set even if the sound then just goes on, so a running one takes the
        // new values.
        source.Pitch = pitch;
        source.Volume = MainVolume * volume * GetVolume(soundtype);
        if (restartExisting || !source.IsPlaying) source.Play();
    }

    public static void Stop(SoundClip clip) => Sources.Singles.GetValueOrDefault(clip)?.Stop();

    /// <summary>
    /// Goes by name, so several clips that share one are all stopped. Effects started through Play
    /// are not among the singles and go on.
    /// </summary>
    public static void Stop(string? clipName)
    {
        foreach (var (clip, source) in Sources.Singles)
            if (clip.Name == clipName) source.Stop();
    }

    /// <summary>Cuts all effects, except those that play as single ones.</summary>
    public static void ForceStopOneShotSounds()
    {
        Sources.Effects.Enabled = false;
        Sources.Effects.Enabled = true;
    }

    /// <summary>Once a frame.</summary>
    public static void Update() => UpdateAmbientSounds();

    /// <summary>
    /// Forgets the single sources, so a clip gets a new one next time, and stops the ambient loops;
    /// the voice and the common effects source are left alone.
    /// </summary>
    public static void Reset()
    {
        Sources.Singles.Clear();
        foreach (var source in Sources.Ambients) source.Stop();
    }

    private sealed class SoundSources(SoundMixer mixer)
    {
        public SoundMixer Mixer => mixer;
        public SoundSource Effects { get; } = new(mixer);
        public SoundSource Voice { get; } = new(mixer);
        public SoundSource[] Ambients { get; } = [new(mixer), new(mixer)];
        public Dictionary<SoundClip, SoundSource> Singles { get; } = [];

        public SoundSource Of(SoundClip clip)
        {
            // Made at the first request and kept under the clip: the same clip gets the same
            // source again, which is what keeps it from playing over itself.
            if (!Singles.TryGetValue(clip, out var source)) Singles[clip] = source = new SoundSource(mixer) { Clip = clip };
            return source;
        }
    }
}
