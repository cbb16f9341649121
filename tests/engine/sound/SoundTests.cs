/*
 * Checks the mixing of sources by calling the mixer directly, without a device. Time passes only
 * when Mix is called, so Loudness both plays on and measures, and its calls cannot be reordered or
 * left out. Tones of constant level make the expected loudness a plain product. Sources fade in
 * and out briefly, which is why some tests play a few milliseconds before they measure.
 */
using VantorGames.Engine.Sound;

namespace VantorGames.Engine.Tests.Sound;

public sealed class SoundTests
{
    /// <summary>
    /// Samples of one channel. Buffers need twice as many, since left and right alternate.
    /// </summary>
    private const int Millisecond = SoundClip.Rate / 1000;

    private readonly SoundMixer _mixer = new();

    [Fact]
    public void Clips_overlap_at_their_own_volume_and_end_by_themselves()
    {
        var source = new SoundSource(_mixer) { Volume = 0.5f };
        source.PlayOnce(Tone(0.5f, milliseconds: 30), 0.8f);
        // Clip, source and call multiply: 0.5 * 0.5 * 0.8 = 0.2. The second one adds 0.5 * 0.5 =
        // 0.25 while the first still sounds.
        Assert.Equal(0.2f, Loudness(10), 0.01f);
        source.PlayOnce(Tone(0.5f, milliseconds: 30));
        Assert.Equal(0.45f, Loudness(10), 0.01f);
        Loudness(50);
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(0.5f, 60)]
    public void Pitch_is_speed(float pitch, int milliseconds)
    {
        var source = new SoundSource(_mixer) { Clip = Tone(0.5f, 30), Pitch = pitch };
        source.Play();
        // Stops one millisecond before the expected end and then goes one beyond it, so the length
        // is met from both sides.
        Loudness(milliseconds - 1);
        Assert.True(source.IsPlaying);
        Loudness(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_packed_loop_plays_from_any_place_and_over_its_end()
    {
        const int length = 10_000, start = SoundClip.Rate / 8;
        // Turns of 100 on the left and 250 on the right both fit into 10,000 evenly, so the loop
        // closes without a jump, and swapped channels would show.
        short[] wave = [.. Enumerable.Range(0, 2 * length).Select(i => (short)(8000 * Math.Sin(Math.Tau * (i / 2) / (i % 2 == 0 ? 100 : 250))))];
        var source = new SoundSource(_mixer) { Clip = new SoundClip("loop", [PackedSound.Pack(wave)]), Loop = true };
        source.Play();
        source.Time = 1 / 8f;
        float[] heard = new float[2 * wave.Length];
        _mixer.Mix(heard);
        // Leaves out the first 10 ms, where the sound fades in. The index wraps around, as two
        // full lengths are heard from a start an eighth of a second in. The tolerance covers what
        // packing loses.
        for (int i = 20 * Millisecond; i < heard.Length; i++) Assert.Equal(wave[(2 * start + i) % wave.Length] / 32768f, heard[i], 0.002f);
    }

    [Fact]
    public void A_loop_goes_on_where_it_was_paused_until_it_is_stopped()
    {
        var source = new SoundSource(_mixer) { Clip = Tone(0.5f, 30), Loop = true };
        source.Play();
        Loudness(40);
        source.Pause();
        Loudness(100);
        Assert.True(source is { IsPaused: true, IsPlaying: false });
        // After 40 ms a loop of 30 is 10 ms into its second turn. The range allows for a little
        // more that plays while it fades out, but not for the 100 ms of the pause.
        Assert.Equal(0.0125f, source.Time, 0.003f);
        source.Resume();
        Assert.Equal(0.5f, Loudness(100), 0.01f);
        source.Stop();
        Loudness(5);
        Assert.Equal(0, Loudness(10));
    }

    [Fact]
    public void Switching_a_source_off_ends_all_that_plays_there()
    {
        var source = new SoundSource(_mixer);
        source.PlayOnce(Tone(0.5f, 1000));
        source.Enabled = false;
        // Played while the source is off, so it must not be heard once it is on again.
        source.PlayOnce(Tone(0.5f, 1000));
        Loudness(5);
        source.Enabled = true;
        Assert.Equal(0, Loudness(10));
    }

    [Fact]
    public void Nothing_clicks_and_nothing_is_allocated()
    {
        var source = new SoundSource(_mixer) { Clip = Tone(0.9f, 1000), Loop = true };
        float[] buffer = new float[2 * 20 * Millisecond];
        float last = 0, step = 0;
        long before = 0, allocated = 0;
        Action[] changes = [source.Play, () => source.Volume = 0.2f, source.Pause, source.Resume, () => source.Time = 0.5f, source.Play, source.Stop];
        foreach (var change in changes)
        {
            change();
            // Measured around Mix alone; what the change itself allocates does not count.
            before = GC.GetAllocatedBytesForCurrentThread();
            _mixer.Mix(buffer);
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            for (int i = 0; i < buffer.Length; i += 2)
            {
                // Compares neighbours on the left channel, also from one buffer to the next,
                // because last is kept. The tone is constant, so a large step can only come from a
                // change without a fade.
                step = Math.Max(step, Math.Abs(buffer[i] - last));
                last = buffer[i];
            }
        }
        // The lower limit makes sure that something was heard at all.
        Assert.InRange(step, 0.0001f, 0.01f);
        Assert.Equal(0, allocated);
    }

    [Fact]
    public void However_much_plays_the_sum_never_leaves_the_range()
    {
        var source = new SoundSource(_mixer);
        for (int i = 0; i < 20; i++) source.PlayOnce(Tone(0.9f, 30));
        // The plain sum would be 20 * 0.9 = 18. It has to stay loud and yet not pass 1.
        Assert.InRange(Loudness(20), 0.9f, 1f);
    }

    /// <summary>A clip that is as loud everywhere, so that each step in loudness shows.</summary>
    private static SoundClip Tone(float level, int milliseconds)
    {
        short[] samples = new short[2 * milliseconds * Millisecond];
        // The level must stay below 1, since 32768 does not fit into a short.
        Array.Fill(samples, (short)(level * 32768));
        return new SoundClip("tone", samples);
    }

    /// <summary>Plays on, and tells the last sample.</summary>
    private float Loudness(int milliseconds)
    {
        float[] buffer = new float[2 * milliseconds * Millisecond];
        _mixer.Mix(buffer);
        return buffer[^1];
    }
}
