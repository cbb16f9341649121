namespace VantorGames.Art.Sound.Materials;

/// <summary>Cloth, leather, paper and air: things that rub, flap and rush.</summary>
internal static class Soft
{
    /// <summary>Adds a flat blow on something that gives way.</summary>
    public static void AddSlap(Span<float> output, float centre, float length, float force, Dice dice)
    {
        Hiss.Add(output, dice.Seed(), Shapes.Strike(0.003f, length, force), Shapes.Path((0, 1.5f * centre), (0.5f * length, 0.7f * centre)), 0.7f);
    }

    /// <summary>Adds rubbing: noise made of many small catches. <paramref name="grain"/> is how many there are per second.</summary>
    public static void AddRustle(Span<float> output, Shape level, Shape centre, float grain, Dice dice)
    {
        Drift fine = new(dice.Seed(), grain), coarse = new(dice.Seed(), 0.17f * grain);
        Shape catching = t =>
        {
            float amount = level(t);
            if (amount == 0)
                return 0;
            float small = 0.5f + 0.5f * fine.At(t), large = 0.5f + 0.5f * coarse.At(t);
            return amount * (0.15f + 2.2f * small * small * large);
        };
        Hiss.Add(output, dice.Seed(), catching, centre, 0.8f);
    }

    /// <summary>
    /// Adds something rushing through the air. What the ear hears is speed over thickness, so a thin blade whistles
    /// where a club only breathes. <paramref name="thickness"/> is in millimetres.
    /// </summary>
    public static void AddSwing(Span<float> output, float thickness, float length, float force, Dice dice)
    {
        float speed = 14 + 22 * force, peakAt = dice.Around(0.62f, 0.08f) * length;
        float whistle = 0.2f * speed / (0.001f * thickness);
        Shape travel = Shapes.Swell(length, peakAt);
        Shape loud = t =>
        {
            float v = travel(t);
            return v * v;
        };
        Shape pitch = t => whistle * (0.25f + 0.75f * travel(t));
        Hiss.Add(output, dice.Seed(), loud.Times(0.6f * force), pitch, 3.2f);
        Hiss.Add(output, dice.Seed(), loud.Times(0.35f * force), t => 0.4f * pitch(t), 0.8f);
    }

    /// <summary>Adds the complaint of wood or leather under load: it sticks, slips, and every slip is a small knock.</summary>
    public static void AddCreak(Span<float> output, Shape slipsPerSecond, Shape level, float pitch, Dice dice)
    {
        float time = 0, end = (float)output.Length / Audio.Rate - 0.03f;
        while (time < end)
        {
            float force = level(time) * dice.Between(0.55f, 1);
            var slip = output[Audio.Samples(time)..];
            slip = slip[..Math.Min(slip.Length, Audio.Samples(0.03f))];
            for (int mode = 0; mode < CreakModes.Length; mode++)
                Partial.Add(slip, pitch * CreakModes[mode] * (1 + dice.Wobble(0.01f)), force * 0.3f / (1 + 0.6f * mode), 0.024f / (1 + 0.3f * mode));
            time += dice.Around(1 / slipsPerSecond(time), 0.1f);
        }
    }

    private static readonly float[] CreakModes = [1, 1.72f, 2.9f, 4.3f];
}
