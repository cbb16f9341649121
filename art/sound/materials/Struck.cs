namespace VantorGames.Art.Sound.Materials;

/// <summary>
/// What a thing is made of, as the ear tells it: how fast it swallows its own sound (<see cref="Loss"/>: the time a partial rings
/// is inversely proportional to loss and frequency), and how its partials are spaced.
/// </summary>
internal sealed record Material(float Loss, float LongestRing, float Tick, float[] Modes)
{
    /// <summary>Metal is never quite symmetrical: its partials come in pairs this far apart, and shimmer.</summary>
    public float Split { get; init; }

    private static readonly float[] Bar = [1, 2.756f, 3.61f, 5.404f, 7.3f, 8.933f, 11.1f, 13.34f];
    private static readonly float[] Sheet = [1, 1.46f, 1.93f, 2.38f, 2.71f, 3.22f, 3.64f, 4.2f, 4.71f, 5.4f, 6.1f, 6.9f, 7.9f, 9.1f];
    private static readonly float[] Board = [1, 1.58f, 2.24f, 2.92f, 3.46f, 4.3f, 5.2f, 6.5f];
    private static readonly float[] Edge = [1, 1.38f, 1.79f, 2.31f, 2.76f, 3.42f, 4.2f];
    private static readonly float[] Disc = [1, 1.73f, 2.33f, 3.91f, 4.11f, 5.6f, 6.3f];
    private static readonly float[] Lump = [1, 1.37f, 1.81f, 2.2f, 2.67f, 3.3f];
    private static readonly float[] Cup = [1, 2.32f, 2.71f, 4.25f, 5.1f];

    public static readonly Material Blade = new(0.0022f, 0.6f, 0.25f, Edge) { Split = 0.0035f };
    public static readonly Material AxeHead = new(0.006f, 0.3f, 0.35f, Edge) { Split = 0.004f };
    public static readonly Material Anvil = new(0.0016f, 0.6f, 0.2f, Bar) { Split = 0.0015f };
    public static readonly Material Plate = new(0.011f, 0.35f, 0.4f, Sheet) { Split = 0.006f };
    public static readonly Material Pot = new(0.005f, 0.5f, 0.25f, Sheet) { Split = 0.004f };
    public static readonly Material Coin = new(0.0028f, 0.3f, 0.15f, Disc) { Split = 0.003f };
    public static readonly Material Oak = new(0.03f, 0.28f, 0.4f, Board);
    public static readonly Material Stick = new(0.018f, 0.16f, 0.3f, Bar);
    public static readonly Material Stone = new(0.02f, 0.08f, 0.6f, Lump);
    public static readonly Material Clay = new(0.009f, 0.16f, 0.3f, Cup);
    public static readonly Material Glass = new(0.0035f, 0.7f, 0.15f, Cup);
    public static readonly Material Hide = new(0.12f, 0.12f, 0.5f, Lump);
}

/// <summary>Blows on solid things.</summary>
internal static class Struck
{
    /// <summary>
    /// Adds one blow. <paramref name="pitch"/> is the lowest partial: large things are low. <paramref name="hardness"/> is
    /// the frequency up to which the blow can wake partials: 800 for a fist, 3000 for wood, 8000 for steel.
    /// </summary>
    public static void Add(Span<float> output, Material material, float pitch, float hardness, float force, Dice dice)
    {
        float edge = hardness * (0.5f + 0.7f * force);
        int count = material.Modes.Length;
        Span<float> frequencies = stackalloc float[count], strengths = stackalloc float[count];
        float sum = 0;
        for (int i = 0; i < count; i++)
        {
            frequencies[i] = pitch * material.Modes[i] * (1 + dice.Wobble(0.02f));
            float high = frequencies[i] / edge;
            strengths[i] = dice.Between(0.4f, 1) / (1 + high * high * high);
            sum += strengths[i];
        }
        for (int i = 0; i < count; i++)
        {
            float ring = MathF.Min(material.LongestRing, 2.2f / (material.Loss * frequencies[i]));
            float strength = force * strengths[i] / sum;
            Partial.Add(output, frequencies[i], material.Split > 0 ? 0.65f * strength : strength, ring);
            if (material.Split > 0)
                Partial.Add(output, frequencies[i] * (1 + dice.Around(material.Split, 0.5f)), 0.45f * strength, 0.9f * ring);
        }
        if (material.Tick > 0)
            Hiss.AddBurst(output, dice.Seed(), 0.0006f, 0.012f, 0.3f * force * material.Tick, MathF.Min(0.5f * edge, 4500), 0.8f);
    }

    /// <summary>Adds the soft push of something heavy arriving: more felt than heard.</summary>
    public static void AddThump(Span<float> output, float pitch, float force, float length) =>
        Partial.AddSliding(output, pitch * (1.6f + 0.6f * force), pitch, 0.022f, Shapes.Strike(0.004f, length, force));
}
