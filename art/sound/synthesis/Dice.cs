namespace VantorGames.Art.Sound.Synthesis;

/// <summary>All chance in the kit: the same name and take always throw the same numbers.</summary>
internal sealed class Dice(ulong seed)
{
    private ulong _state = seed;

    /// <summary>Which telling of a sound they are for, from 0: what is heard often may differ by more than chance.</summary>
    public int Take { get; private init; }

    public static Dice For(string name, int take = 0)
    {
        ulong hash = 14695981039346656037;
        foreach (char letter in name)
            hash = (hash ^ letter) * 1099511628211;
        return new Dice(hash ^ ((ulong)take * 0xD1B54A32D192ED03)) { Take = take };
    }

    /// <summary>Dice of their own for one layer, so that adding a layer leaves the others as they were.</summary>
    public Dice Fork(int label) => new(Mix(_state ^ ((ulong)(label + 1) * 0x9FB21C651E98DF25)));

    public ulong NextBits() => Mix(_state += 0x9E3779B97F4A7C15);

    public uint Seed() => (uint)(NextBits() >> 32);

    /// <summary>Evenly from 0 to 1.</summary>
    public float Next() => (NextBits() >> 40) * (1f / (1 << 24));

    public float Between(float low, float high) => low + (high - low) * Next();

    /// <summary>Mostly near zero, never further than <paramref name="amount"/>.</summary>
    public float Wobble(float amount) => amount * (Next() - Next());

    /// <summary>A value near <paramref name="centre"/>, off by at most the given share of it.</summary>
    public float Around(float centre, float share) => centre * (1 + Wobble(share));

    public bool Chance(float probability) => Next() < probability;

    public int Pick(int count) => (int)(Next() * count);

    public T Pick<T>(ReadOnlySpan<T> choices) => choices[Pick(choices.Length)];

    private static ulong Mix(ulong z)
    {
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
