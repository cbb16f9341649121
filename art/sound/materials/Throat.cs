namespace VantorGames.Art.Sound.Materials;

/// <summary>Animals and monsters. They sing, growl or breathe, as their throats are.</summary>
/// <param name="Pitch">In Hz.</param>
/// <param name="Size">1 is a man's; larger throats are darker.</param>
/// <param name="Rough">From 0, a clear tone, to 1, where the voice breaks into a growl.</param>
/// <param name="Breath">How much air is heard.</param>
internal sealed record Throat(float Pitch, float Size = 1, float Rough = 0.3f, float Breath = 0.15f)
{
    private const int Harmonics = 36, Step = 2 * Audio.Tick;

    /// <summary>How many times a second the voice flutters, as a goat's or a horse's does.</summary>
    public float Flutter { get; init; }

    public void Cry(Span<float> output, float seconds, Shape melody, float force, Dice dice)
    {
        var tone = new HarmonicTone(Harmonics);
        Drift rasp = new(dice.Seed(), 55), shake = new(dice.Seed(), 17), mood = new(dice.Seed(), 4);
        float width = dice.Around(1, 0.05f) / Size;
        Shape loud = t => Shapes.Ease(t / MathF.Min(0.05f, 0.2f * seconds)) * Shapes.Ease((seconds - t) / (0.35f * seconds));
        // A mouth opens and closes again, and the sound follows it from "oo" to "ah".
        Shape open = Shapes.Path((0, 0.25f), (0.3f * seconds, 1), (0.7f * seconds, 0.8f), (seconds, 0.1f));
        for (int at = 0; at + Step <= output.Length; at += Step)
        {
            float time = (float)at / Audio.Rate;
            if (time > seconds)
                break;
            float cents = 0.6f * Rough * shake.At(time) + 0.3f * mood.At(time);
            float frequency = Pitch * float.Exp2((melody(time) + 2 * cents) / 12);
            float growl = 1 - Rough * (0.45f + 0.45f * rasp.At(time)) - (Flutter > 0 ? 0.35f + 0.35f * MathF.Cos(2 * MathF.PI * Flutter * time) : 0);
            Colour(tone.Strengths, frequency, 0.25f * force * loud(time) * MathF.Max(0.04f, growl), open(time), width);
            tone.Add(output.Slice(at, Step), frequency);
        }
        Hiss.Add(output, dice.Seed(), loud.Times(0.13f * Breath * force), t => width * (600 + 900 * open(t)), 1.1f);
        Hiss.Add(output, dice.Seed(), loud.Times(0.06f * Breath * force), Shapes.Steady(2300 * width), 1.6f);
    }

    private static void Colour(Span<float> strengths, float frequency, float level, float open, float width)
    {
        float first = width * (330 + 420 * open), second = width * (850 + 450 * open), third = 2500 * width;
        for (int k = 0; k < strengths.Length; k++)
        {
            float here = frequency * (k + 1);
            strengths[k] = level / (1 + 0.12f * k) * (0.05f + Answer(here, first, 130) + 0.5f * Answer(here, second, 170) + 0.22f * Answer(here,
                third, 300));
        }
    }

    private static float Answer(float frequency, float formant, float width)
    {
        float away = (frequency - formant) / width;
        return 1 / (1 + away * away);
    }
}
