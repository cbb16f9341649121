/*
 * Tests SoundPlayer by the samples that the game's mixer gives out. Clips are either a constant
 * full tone, whose mixed level shows the volume directly, or a ramp, whose level shows the
 * position. Pass lets loads finish and time go by, PlayOn only lets time go by, and Loudness mixes
 * ten milliseconds and reads the end. The player is static, so the constructor switches it on and
 * Dispose switches it off and puts the volumes back.
 */
using VantorGames.Core.Sounds;
using VantorGames.Engine.Sound;

namespace VantorGames.Core.Tests.Sounds;

public sealed class SoundPlayerTests : IDisposable
{
    private readonly TestBundles _bundles = new();

    public SoundPlayerTests() =>
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsEffectEnabled = SoundPlayer.IsAmbientEnabled = SoundPlayer.IsVoiceEnabled = true;

    public void Dispose()
    {
        SoundPlayer.StopAmbient();
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsEffectEnabled = SoundPlayer.IsAmbientEnabled = SoundPlayer.IsVoiceEnabled = false;
        SoundPlayer.MainVolume = SoundPlayer.EffectVolume = SoundPlayer.AmbientVolume = 1;
        _bundles.Dispose();
    }

    /// <summary>
    /// The main volume multiplies that of the group: 0.5 * 0.8 = 0.4 for effects and 0.5 * 0.5 =
    /// 0.25 for ambient. The group None is silent.
    /// </summary>
    [Theory]
    [InlineData(SoundType.Effect, 0.4f)]
    [InlineData(SoundType.Ambient, 0.25f)]
    [InlineData(SoundType.None, 0f)]
    public void Each_group_has_its_volume(SoundType group, float loudness)
    {
        (SoundPlayer.MainVolume, SoundPlayer.EffectVolume, SoundPlayer.AmbientVolume) = (0.5f, 0.8f, 0.5f);
        SoundPlayer.Play(Tone(), group);
        Assert.Equal(loudness, Loudness(), 0.01f);
        SoundPlayer.ForceStopOneShotSounds();
        // This buffer may still hold the end of the stopped sound; only the next has to be silent.
        Loudness();
        Assert.Equal(0, Loudness());
    }

    [Fact]
    public void A_single_sound_goes_on_or_starts_again_but_never_doubles()
    {
        var clip = Tone();
        SoundPlayer.PlaySingleInstance(clip, SoundType.Effect, 0.5f);
        Loudness();
        // Without a restart the playing sound only takes the new volume. Two sounds at once would
        // give 0.8.
        SoundPlayer.PlaySingleInstance(clip, SoundType.Effect, 0.3f, restartExisting: false);
        Assert.Equal(0.3f, Loudness(), 0.01f);
        SoundPlayer.PlaySingleInstance(clip, SoundType.Effect, 0.3f);
        Assert.Equal(0.3f, Loudness(), 0.01f);
        // Stops by the name of the clip, which Tone sets.
        SoundPlayer.Stop("tone");
        Loudness();
        Assert.Equal(0, Loudness());
    }

    [Fact]
    public void A_new_voice_cuts_the_last()
    {
        SoundPlayer.PlayVoice(Tone(), 0.5f);
        Loudness();
        SoundPlayer.PlayVoice(Tone(), 0.4f);
        // The old voice has to be gone by the end of these ten milliseconds, or 0.9 would be
        // heard.
        Assert.Equal(0.4f, Loudness(), 0.01f);
        Assert.True(SoundPlayer.IsVoicePlaying);
        SoundPlayer.StopVoice();
        Assert.False(SoundPlayer.IsVoicePlaying);
    }

    [Fact]
    public void The_loop_of_a_place_fades_to_the_next_and_comes_back_when_sound_is_switched_on()
    {
        (_bundles.Assets["town/day"], _bundles.Assets["tavern/day"]) = (Tone(), Tone());
        foreach (string place in new[] { "town", "tavern", "town" })
        {
            // There is no such clip in this test, and the next call overtakes it at once. It must
            // not disturb the place that follows.
            SoundPlayer.LoadAndStartAmbient("stable/day");
            SoundPlayer.LoadAndStartAmbient($"{place}/day");
            Pass(1);
            Assert.Equal(0.1f, Loudness(), 0.01f);
        }

        SoundPlayer.IsSoundEnabled = false;
        Pass(0.1);
        Assert.Equal(0, Loudness());
        // The loop returns without another call to LoadAndStartAmbient, so the player has to
        // remember it.
        SoundPlayer.IsSoundEnabled = true;
        Pass(1);
        Assert.Equal(0.1f, Loudness(), 0.01f);

        SoundPlayer.StopAmbient();
        Pass(1);
        Assert.Equal(0, Loudness());
    }

    [Fact]
    public void The_music_of_a_place_goes_on_where_one_left_it()
    {
        foreach (string place in (string[])["town", "tavern", "stable"]) _bundles.Assets[$"{place}/day"] = Rising(place);
        // Two seconds into town the ramp has reached the level called left. One second into stable
        // it is half of that, as stable starts from its beginning.
        Visit("town", 2);
        float left = Loudness();
        Visit("tavern", 1);
        Visit("stable", 1);
        Assert.Equal(left / 2, Loudness(), 0.01f);
        // Town goes on from two seconds or a little more, so a further second gives about 1.5
        // times left. Starting anew would give only half of it.
        Visit("town", 1);
        // It played on while it faded.
        Assert.InRange(Loudness(), 1.4f * left, 2 * left);

        void Visit(string place, double seconds)
        {
            SoundPlayer.LoadAndStartAmbient($"{place}/day");
            Pass(seconds);
        }
    }

    [Fact]
    public void The_loop_of_the_last_place_does_not_swell_while_that_of_a_louder_one_loads()
    {
        var loaded = new TaskCompletionSource<object>();
        (_bundles.Assets["town/day"], _bundles.Assets["tavern/day"]) = (Tone(), loaded.Task);
        SoundPlayer.LoadAndStartAmbient("town/day");
        Pass(1);
        SoundPlayer.LoadAndStartAmbient("tavern/day", 5);
        // PlayOn and not Pass, since the load cannot end before SetResult.
        PlayOn(1);
        // The volume of 5 belongs to tavern, so town has to stay at 0.1 until tavern is there and
        // brings 0.5.
        Assert.Equal(0.1f, Loudness(), 0.01f);
        loaded.SetResult(Tone());
        Pass(4);
        Assert.Equal(0.5f, Loudness(), 0.01f);
    }

    /// <summary>It tells by its loudness how far it has got.</summary>
    private static SoundClip Rising(string name)
    {
        short[] samples = new short[2 * 10 * SoundClip.Rate];
        // The product is taken as a long because it would exceed an int from i = 65539 on.
        for (int i = 0; i < samples.Length; i++) samples[i] = (short)((long)i * short.MaxValue / samples.Length);
        return new SoundClip(name, samples) { Gain = 5 };
    }

    private static SoundClip Tone()
    {
        short[] samples = new short[2 * 10 * SoundClip.Rate];
        Array.Fill(samples, short.MaxValue);
        return new SoundClip("tone", samples);
    }

    /// <summary>Waits for what is loading, and then so many seconds of the game.</summary>
    private void Pass(double seconds)
    {
        // Update runs first, so that a load it starts is among those Settle waits for.
        SoundPlayer.Update();
        _bundles.Game.Settle();
        PlayOn(seconds);
    }

    private void PlayOn(double seconds)
    {
        // Update has to follow each frame, so time goes in steps of 0.05 seconds. Rounding can add
        // a step, so the length is near rather than exact.
        for (; seconds > 0; seconds -= 0.05)
        {
            _bundles.Game.Frame(0.05);
            SoundPlayer.Update();
        }
    }

    /// <summary>Plays on for ten milliseconds, and tells the last sample.</summary>
    private float Loudness()
    {
        // Two channels of a hundredth of a second. Mixing moves the sounds on, so each call hears
        // a later moment, and those who ignore the result call it for that alone.
        float[] buffer = new float[2 * SoundClip.Rate / 100];
        _bundles.Game.Loop.Sound.Mix(buffer);
        return buffer[^1];
    }
}
