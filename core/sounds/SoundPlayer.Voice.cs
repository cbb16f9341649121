/*
 * Speaks lines through one source: LoadAndPlayVoice fetches a clip and hands it to PlayVoice,
 * which replaces the one before. The volume is worked out when a line starts, so a changed setting
 * is heard with the next line.
 */
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.Core.Sounds;

/// <summary>One voice speaks at a time: a new line cuts the last.</summary>
public static partial class SoundPlayer
{
    public static SoundSource VoiceAudioSource => Sources.Voice;
    public static bool IsVoicePlaying => IsVoiceEnabled && Sources.Voice.IsPlaying;

    public static bool CanPlayVoice(float volume = 1) => CanPlaySoundGroup(SoundType.Voice) && volume > 0;

    public static void LoadAndPlayVoice(string path, float volume = 1)
    {
        if (CanPlayVoice(volume)) AssetBundleManager.LoadAsset<SoundClip>(path, clip => PlayVoice(clip, volume));
    }

    public static void PlayVoice(SoundClip? clip, float volume = 1)
    {
        // Asked again because voices may have been switched off during loading; a null clip leaves
        // the last line speaking.
        if (clip == null || !CanPlayVoice(volume)) return;
        Sources.Voice.Clip = clip;
        Sources.Voice.Volume = MainVolume * volume * VoiceVolume;
        Sources.Voice.Play();
    }

    public static void StopVoice() => Sources.Voice.Stop();
}
