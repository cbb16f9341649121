using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>
/// A steady tone as a sum of harmonics whose strengths may change every tick: strings under a bow, reeds, pipes, throats.
/// Fill <see cref="Strengths"/>, then call <see cref="Add"/>.
/// </summary>
internal sealed class HarmonicTone(int harmonics)
{
    private readonly float[] _next = new float[harmonics], _from = new float[harmonics], _change = new float[harmonics];
    private double _phase;
    private float _turn;

    public Span<float> Strengths => _next;

    /// <summary>Adds the next stretch, gliding from the last frequency and strengths to the new ones.</summary>
    public void Add(Span<float> output, float frequency)
    {
        float turn = frequency / Audio.Rate;
        if (_turn == 0)
            _turn = turn;
        int used = Math.Min(harmonics, (int)(0.4f / turn));
        float share = 1f / output.Length;
        int loudest = 0;
        for (int k = 0; k < harmonics; k++)
        {
            if (k >= used)
                _next[k] = 0;
            _change[k] = (_next[k] - _from[k]) * share;
            if (_next[k] != 0 || _from[k] != 0)
                loudest = k + 1;
        }
        if (loudest > 0)
            Sum(output, loudest, turn);
        _phase += output.Length * 0.5 * (_turn + turn);
        _phase -= Math.Floor(_phase);
        _turn = turn;
        _next.CopyTo(_from, 0);
    }

    /// <summary>Clenshaw's sum of sines, on two runs of samples at a time to keep the processor busy.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Sum(Span<float> output, int count, float turn)
    {
        int width = Lanes.Width;
        var bend = Vector.Create((turn - _turn) * 0.5f / output.Length);
        var start = Vector.Create((float)_phase);
        var speed = Vector.Create(_turn);
        for (int at = 0; at <= output.Length - 2 * width; at += 2 * width)
        {
            var t = Lanes.Steps + Vector.Create((float)at);
            var u = t + Vector.Create((float)width);
            var phaseT = start + t * (speed + bend * t);
            var phaseU = start + u * (speed + bend * u);
            var quarter = Vector.Create(0.25f);
            Vector<float> doubleT = 2 * Lanes.Sine(phaseT + quarter), doubleU = 2 * Lanes.Sine(phaseU + quarter);
            Vector<float> t1 = default, t2 = default, u1 = default, u2 = default;
            for (int k = count - 1; k >= 0; k--)
            {
                var strength = Vector.Create(_from[k]);
                var change = Vector.Create(_change[k]);
                var nextT = Vector.MultiplyAddEstimate(doubleT, t1, Vector.MultiplyAddEstimate(change, t, strength) - t2);
                var nextU = Vector.MultiplyAddEstimate(doubleU, u1, Vector.MultiplyAddEstimate(change, u, strength) - u2);
                (t2, t1, u2, u1) = (t1, nextT, u1, nextU);
            }
            Lanes.Store(Vector.MultiplyAddEstimate(t1, Lanes.Sine(phaseT), Lanes.Load(output, at)), output, at);
            Lanes.Store(Vector.MultiplyAddEstimate(u1, Lanes.Sine(phaseU), Lanes.Load(output, at + width)), output, at + width);
        }
    }
}
