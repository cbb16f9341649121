namespace VantorGames.Art.Sound.Materials;

/// <summary>Water and ale: liquids sound through the bubbles they swallow.</summary>
internal static class Liquid
{
    /// <summary>Adds one bubble. It sings higher as it nears the surface.</summary>
    public static void AddBubble(Span<float> output, float frequency, float rise, float length, float force)
    {
        float rate = Audio.DecayRate(length);
        Partial.AddGliding(output[..Math.Min(output.Length, Audio.WholeTicks(Audio.Samples(1.2f * length)))],
            t => frequency * (1 + rise * t / length), t => force * Shapes.Ease(t / 0.004f) * MathF.Exp(-rate * t));
    }

    /// <summary>Adds a pour or a splash: bubbles of many sizes, as dense as the level is high.</summary>
    public static void AddPour(Span<float> output, float seconds, Shape level, float centre, Dice dice)
    {
        for (float time = 0; time < seconds; time += dice.Between(0.004f, 0.024f))
        {
            float size = float.Exp2(dice.Wobble(1.4f));
            AddBubble(output[Audio.Samples(time)..], centre * size, 0.25f, 0.03f / size + 0.012f, level(time) * dice.Between(0.1f, 0.5f));
        }
        Hiss.Add(output, dice.Seed(), level.Times(0.05f), Shapes.Steady(2.4f * centre), 0.7f);
    }

    /// <summary>Adds one swallow: the throat closes, a bubble passes, the throat opens.</summary>
    public static void AddGulp(Span<float> output, float pitch, float force, Dice dice)
    {
        pitch = dice.Around(pitch, 0.06f);
        Partial.AddGliding(output[..Math.Min(output.Length, Audio.WholeTicks(Audio.Samples(0.16f)))],
            Shapes.Path((0, 0.8f * pitch), (0.05f, 0.62f * pitch), (0.12f, 1.7f * pitch)),
            Shapes.Path((0, 0), (0.015f, force), (0.06f, 0.45f * force), (0.1f, 0.8f * force), (0.15f, 0)));
        AddBubble(output[Audio.Samples(0.085f)..], 2.3f * pitch, 0.5f, 0.045f, 0.35f * force);
        Hiss.AddBurst(output, dice.Seed(), 0.004f, 0.05f, 0.08f * force, 900, 1.5f);
    }

    /// <summary>Adds a cork leaving a bottle whose neck answers at the given pitch.</summary>
    public static void AddPop(Span<float> output, float pitch, float force, Dice dice)
    {
        Partial.AddSliding(output, 0.6f * pitch, pitch, 0.008f, Shapes.Strike(0.0015f, 0.085f, force));
        Partial.AddSliding(output, 1.3f * pitch, 2.1f * pitch, 0.008f, Shapes.Strike(0.001f, 0.045f, 0.35f * force));
        Hiss.AddBurst(output, dice.Seed(), 0.0008f, 0.02f, 0.35f * force, 1.8f * pitch, 0.8f);
    }
}
