/*
 * Hashes seed plus position into numbers that look random, so a sample can be computed without
 * those before it. Fill does this for many lanes at once and leaves the tail to At, so both must
 * hash alike. Drift takes one value of At per cell and eases between neighbours.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>Noise that is a pure function of seed and position.</summary>
internal static class Noise
{
    /// <summary>
    /// The hash is cut to 24 bits, which this scales to 0 up to just under 2; taking off 1 centres
    /// it.
    /// </summary>
    private const float Unit = 1f / (1 << 23);

    /// <summary>White noise from -1 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Fill(Span<float> target, uint seed)
    {
        // Seed and position are simply added, so seed 105 begins where seed 100 stands at position
        // 5. Hiss relies on this to fill one unbroken noise block by block.
        var position = Vector.CreateSequence(seed, 1u);
        var stride = Vector.Create((uint)Lanes.Width);
        int at = 0;
        for (; at <= target.Length - Lanes.Width; at += Lanes.Width, position += stride)
            Lanes.Store(Vector.ConvertToSingle(Vector.AsVectorInt32(Scramble(position) >> 8)) * Unit - Vector<float>.One, target, at);
        for (; at < target.Length; at++)
            target[at] = At(seed, at);
    }

    public static float At(uint seed, int position)
    {
        uint x = seed + (uint)position;
        x = (x ^ (x >> 16)) * 0x7FEB352D;
        x = (x ^ (x >> 15)) * 0x846CA68B;
        return (int)((x ^ (x >> 16)) >> 8) * Unit - 1;
    }

    /// <summary>
    /// Must stay step for step the same as At, or the tail of a buffer would depend on the vector
    /// width.
    /// </summary>
    private static Vector<uint> Scramble(Vector<uint> x)
    {
        x = (x ^ (x >> 16)) * 0x7FEB352D;
        x = (x ^ (x >> 15)) * 0x846CA68B;
        return x ^ (x >> 16);
    }
}

/// <summary>A slow random wander between -1 and 1. With a period it comes back to where it began, as loops need.</summary>
internal sealed class Drift(uint seed, float turnsPerSecond, float period = 0)
{
    private readonly int _cells = period > 0 ? Math.Max(2, (int)MathF.Round(period * turnsPerSecond)) : int.MaxValue;
    /// <summary>
    /// The rate is bent so that a whole number of cells fits the period: 10 seconds at 0.33 gives 3
    /// cells and a rate of 0.3. It must round just as _cells does.
    /// </summary>
    private readonly float _rate = period > 0 ? MathF.Max(2, MathF.Round(period * turnsPerSecond)) / period : turnsPerSecond;

    public float At(float seconds)
    {
        float place = seconds * _rate;
        int cell = (int)MathF.Floor(place);
        float x = place - cell;
        // The curve is flat at both ends, so the slope does not jump between cells.
        float ease = x * x * (3 - 2 * x);
        float before = Value(cell), after = Value(cell + 1);
        return before + (after - before) * ease;
    }

    /// <summary>
    /// The second remainder brings negative cells into range: of 3 cells, -1 becomes 2.
    /// </summary>
    private float Value(int cell) => Noise.At(seed, _cells == int.MaxValue ? cell : ((cell % _cells) + _cells) % _cells);
}
