/*
 * Rolls repeatable numbers from a seed, which can itself be made from a name or from several
 * integers. Unit moves the state on and the other rolls are built on it, so the number and order
 * of calls decide the result: an extra roll changes those after it. Tremble keeps no state and
 * depends only on its arguments.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>Small deterministic random source: the same seed always rolls the same picture.</summary>
internal sealed class Dice(int seed)
{
    private ulong _state = Mix((ulong)(uint)seed + 0x9E3779B97F4A7C15UL);

    public static int Seed(string identifier)
    {
        // A hash of its own, because string.GetHashCode can differ from one run of the program to
        // the next.
        uint hash = 2166136261;
        foreach (char c in identifier)
            hash = (hash ^ c) * 16777619;
        return (int)(hash & 0x7FFFFFFF);
    }

    public static int Seed(params ReadOnlySpan<int> parts)
    {
        ulong hash = 0x243F6A8885A308D3UL;
        foreach (int part in parts)
            hash = Mix(hash ^ (uint)part);
        return (int)(hash & 0x7FFFFFFF);
    }

    /// <summary>0 (inclusive) to 1 (exclusive).</summary>
    public float Unit()
    {
        _state += 0x9E3779B97F4A7C15UL;
        // Keeps the top 24 bits, as many as a float holds exactly, so the largest result, 16777215
        // / 16777216, stays below 1.
        return (Mix(_state) >> 40) / 16777216f;
    }

    public float Range(float low, float high) => low + (high - low) * Unit();
    public int Whole(int low, int highExclusive) => low + (int)(Unit() * (highExclusive - low));
    public bool Chance(float probability) => Unit() < probability;
    /// <summary>
    /// Two rolls added make values near the centre likelier than those at the ends of the spread.
    /// </summary>
    public float Around(float centre, float spread) => centre + spread * (Unit() + Unit() - 1f);
    /// <summary>
    /// An empty list throws, since Whole(0, 0) gives 0 and there is no element there.
    /// </summary>
    public T Pick<T>(params ReadOnlySpan<T> options) => options[Whole(0, options.Length)];

    private static ulong Mix(ulong z)
    {
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9UL;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EBUL;
        return z ^ (z >> 31);
    }

    /// <summary>Smooth one-dimensional noise in -1..1: the tremble of the hand.</summary>
    public static float Tremble(int seed, float t)
    {
        // Floor and not a cast, which would turn -0.5 into 0 and make f negative.
        int cell = (int)MathF.Floor(t);
        float f = t - cell;
        // Flattens the slope at whole t, so neighbouring cells join without a kink.
        f = f * f * (3 - 2 * f);
        return Lattice(seed, cell) * (1 - f) + Lattice(seed, cell + 1) * f;
    }

    private static float Lattice(int seed, int cell)
    {
        uint h = (uint)cell * 374761393u + (uint)seed * 668265263u;
        h = (h ^ (h >> 13)) * 1274126177u;
        h ^= h >> 16;
        return (h & 0xFFFF) / 32767.5f - 1f;
    }
}
