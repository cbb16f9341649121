/*
 * Mixes a track with the ringing of several band-pass filters tuned by Modes. Run scales the track
 * by Direct, then AddGroup adds the modes one vector's worth at a time with factors from Prepare.
 * The filters start from rest on each call, so a track should come whole and not in pieces.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>The wooden box behind a string: a handful of resonances that colour whatever is played into them.</summary>
internal sealed record Resonances(float Direct, params (float Frequency, float Sharpness, float Decibels)[] Modes)
{
    /// <summary>Colours a track in place.</summary>
    public void Run(Span<float> track)
    {
        // AddGroup writes into the track, so each group needs this untouched copy to hear the
        // input alone.
        using var copy = new Scratch(track.Length);
        var input = copy.Span[..track.Length];
        track.CopyTo(input);
        Lanes.Scale(track, Direct);
        // Ten modes on 8 lanes make two groups, starting at 0 and 8. With no modes the track is
        // merely scaled.
        for (int first = 0; first < Modes.Length; first += Lanes.Width)
            AddGroup(input, track, first);
    }

    /// <summary>One resonance per lane, all fed by the same sample.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddGroup(ReadOnlySpan<float> input, Span<float> output, int first)
    {
        var (gain, near, far) = Prepare(first);
        Vector<float> last = default, older = default;
        var trickle = Vector.Create(1e-18f); // keeps silence out of the slow denormal range
        float before = 0, earlier = 0;
        for (int i = 0; i < input.Length; i++)
        {
            float x = input[i];
            // Taking off the sample from two steps back silences a constant offset: equal samples
            // give a drive of nothing but the trickle.
            var drive = Vector.MultiplyAddEstimate(gain, Vector.Create(x - earlier), trickle);
            var y = Vector.MultiplyAddEstimate(last, near, Vector.MultiplyAddEstimate(older, far, drive));
            (older, last, earlier, before) = (last, y, before, x);
            output[i] += Vector.Sum(y);
        }
    }

    private (Vector<float> Gain, Vector<float> Near, Vector<float> Far) Prepare(int first)
    {
        Span<float> gain = stackalloc float[Lanes.Width], near = stackalloc float[Lanes.Width], far = stackalloc float[Lanes.Width];
        // Lanes left without a mode keep zero factors, so they add no more than the trickle.
        gain.Clear();
        near.Clear();
        far.Clear();
        for (int lane = 0; lane < Lanes.Width && first + lane < Modes.Length; lane++)
        {
            var (frequency, sharpness, decibels) = Modes[first + lane];
            // Sharpness sets the width of the band: 400 Hz at 20 is about 20 Hz wide. It must be
            // positive, and the frequency below half the sample rate, for the ringing to die away.
            double angle = 2 * Math.PI * frequency / Audio.Rate, alpha = Math.Sin(angle) / (2 * sharpness);
            // With this factor the peak, at the mode's own frequency, comes out at the given
            // decibels whatever the sharpness.
            gain[lane] = (float)(Audio.Gain(decibels) * alpha / (1 + alpha));
            near[lane] = (float)(2 * Math.Cos(angle) / (1 + alpha));
            far[lane] = (float)((alpha - 1) / (1 + alpha));
        }
        return (Lanes.Load(gain, 0), Lanes.Load(near, 0), Lanes.Load(far, 0));
    }
}
