/*
 * Synthesises wordless speech and laughter, and fills a room with it. The crowd gives each person
 * a voice, a place and a forked Dice, then schedules sentences whose callbacks make the talker
 * speak. A sentence or laugh is a chain of syllables, each a glide between two mouth positions.
 * For every step of a syllable the harmonic strengths in the talker's one shared tone are set
 * first and then added to the output, so that order must stay.
 */
namespace VantorGames.Art.Sound.Materials;

/// <summary>People who talk without words: a voice with moving vowels, in sentences with pauses.</summary>
internal sealed class Talker(float pitch, float throat, Dice dice)
{
    /// <summary>
    /// Samples per update of pitch and vowel. Syllables start on this grid and are written in whole
    /// steps.
    /// </summary>
    private const int Step = 256;
    private static readonly Vowel[] Vowels =
        [new(700, 1150, 2450), new(520, 1650, 2450), new(500, 900, 2350), new(360, 950, 2250), new(480, 1400, 2450), new(620, 1250, 2400),
            new(330, 2000, 2600)];

    private readonly HarmonicTone _tone = new(30);

    /// <summary>Where the mouth answers.</summary>
    private readonly record struct Vowel(float First, float Second, float Third);

    /// <summary>What a mouth does at one moment: semitones above the voice's own pitch, how far it is open, and its vowel.</summary>
    private readonly record struct Mouth(float Melody, float Open, Vowel Vowel);

    /// <summary>Says something for about the given time.</summary>
    public void Speak(Span<float> output, float seconds, float force)
    {
        float time = 0.02f, mood = dice.Wobble(2);
        // The mouth starts closed, so the first syllable gets a consonant.
        var mouth = new Mouth(mood + 1, 0, dice.Pick(Vowels.AsSpan()));
        while (time < seconds)
        {
            // The last syllable takes at least 0.24 s and its pause at least 0.1 s, more than the
            // 0.3 s left, so the loop ends after it.
            bool last = time > seconds - 0.3f, pause = last || dice.Chance(0.1f);
            float length = last ? dice.Between(0.24f, 0.36f) : dice.Between(0.11f, 0.24f);
            // Between most syllables the voice only dips; a hard consonant stops it.
            float closed = pause ? 0 : dice.Chance(0.3f) ? 0.05f : dice.Between(0.25f, 0.6f);
            // The melody sinks from 1.5 semitones above the mood to 1.5 below it over the
            // sentence, and the last syllable drops 4 more.
            var next = new Mouth(mood + 3 * (0.5f - time / seconds) + dice.Wobble(3) - (last ? 4 : 0), closed, dice.Pick(Vowels.AsSpan()));
            time = AddSyllable(output, time, length, mouth, next, force * dice.Between(0.55f, 1));
            mouth = next;
            time += pause ? dice.Between(0.1f, 0.35f) : 0;
        }
    }

    /// <summary>Laughs: short open syllables that sink and run out of breath.</summary>
    public void Laugh(Span<float> output, int count, float force)
    {
        float time = 0.02f;
        for (int i = 0; i < count; i++)
        {
            // The second syllable jumps up before the laugh sinks: five syllables start near 4, 6,
            // 5, 4 and 3 semitones, while the force fades from 1 to 0.52.
            float melody = (i == 0 ? 4 : 7) - 5f * i / count + dice.Wobble(1.2f), fading = 1 - 0.6f * i / count,
                length = dice.Between(0.085f, 0.11f) + 0.006f * i;
            var breath = output[Audio.Samples(time)..Math.Min(output.Length, Audio.Samples(time + 0.1f))];
            Hiss.Add(breath, dice.Seed(), Shapes.Swell(0.09f, 0.03f, 0.035f * force * fading), Shapes.Steady(1250), 0.8f);
            AddSyllable(output, time + 0.015f, length, new Mouth(melody + 1, 0, Vowels[0]), new Mouth(melody - 2, 0, Vowels[5]), force * fading);
            time += length + dice.Between(0.065f, 0.09f);
        }
    }

    /// <summary>Adds one syllable and returns when it is over.</summary>
    private float AddSyllable(Span<float> output, float start, float length, Mouth from, Mouth to, float force)
    {
        // The start is rounded to the nearest step and the length is at least one step: sample
        // 1000 becomes 1024, and 5000 samples become 20 steps.
        int begin = (Audio.Samples(start) + Step / 2) / Step * Step, count = Audio.Samples(length) / Step + 1;
        for (int i = 0; i < count && begin + (i + 1) * Step <= output.Length; i++)
        {
            float through = (i + 1f) / count, travel = Shapes.Ease(through);
            // The mouth opens over the first quarter and closes over the last 40%, ending at the
            // openness from which the next syllable starts.
            float opening = from.Open + (1 - from.Open) * Shapes.Ease(through * 4),
                closing = to.Open + (1 - to.Open) * Shapes.Ease((1 - through) * 2.5f);
            float frequency = pitch * float.Exp2((from.Melody + (to.Melody - from.Melody) * travel + dice.Wobble(0.2f)) / 12);
            FillVowel(frequency, 0.19f * force * opening * closing, from.Vowel, to.Vowel, travel);
            _tone.Add(output.Slice(begin + i * Step, Step), frequency);
        }
        // Only a nearly shut mouth, 0 or 0.05 in a sentence, makes a consonant; a mere dip starts
        // at 0.25 or more.
        if (from.Open < 0.1f)
        {
            var consonant = output[Math.Max(0, begin - 960)..Math.Min(output.Length, begin + 1920)];
            Hiss.Add(consonant, dice.Seed(), Shapes.Swell(0.05f, 0.02f, 0.018f * force), Shapes.Steady(dice.Between(1800, 4200)), 1.5f);
        }
        // The end is counted on the grid, even when the output ran out earlier, so the caller's
        // clock still advances.
        return (float)(begin + count * Step) / Audio.Rate;
    }

    /// <summary>
    /// Overwrites all strengths of the shared tone with three resonances whose centres move between
    /// the vowels.
    /// </summary>
    private void FillVowel(float frequency, float level, Vowel from, Vowel to, float travel)
    {
        float first = throat * (from.First + (to.First - from.First) * travel);
        float second = throat * (from.Second + (to.Second - from.Second) * travel);
        float third = throat * (from.Third + (to.Third - from.Third) * travel);
        var strengths = _tone.Strengths;
        for (int k = 0; k < strengths.Length; k++)
        {
            float here = frequency * (k + 1), fading = 1 - (float)k / strengths.Length;
            // The small constant keeps harmonics between the resonances audible, and the fading
            // falls to 1/30 at the thirtieth.
            strengths[k] = level * fading * (0.012f + Answer(here, first, 110) + 0.45f * Answer(here, second, 130) + 0.2f * Answer(here, third, 190));
        }
    }

    /// <summary>
    /// Gives 1 at the formant, 0.5 one width away and 0.2 two widths away.
    /// </summary>
    private static float Answer(float frequency, float formant, float width)
    {
        float away = (frequency - formant) / width;
        return 1 / (1 + away * away);
    }
}

/// <summary>A room full of them.</summary>
internal static class Crowd
{
    /// <summary>Fills a stage with murmur. <paramref name="lively"/> from 0 to 1 is how much of the time each of them talks.</summary>
    public static void AddTo(Mixdown mixdown, int people, float lively, float decibels, Dice dice)
    {
        for (int i = 0; i < people; i++)
        {
            // Every third person gets a higher voice and a shorter throat, which raises the
            // formants by 13%.
            bool high = i % 3 == 2;
            var talker = new Talker(high ? dice.Between(165, 215) : dice.Between(88, 140), high ? 1.13f : dice.Between(0.94f, 1.04f), dice.Fork(i));
            var place = new Place(decibels + dice.Wobble(4), dice.Between(-0.85f, 0.85f), dice.Between(0.55f, 0.95f));
            for (float time = dice.Between(0, 4); time < mixdown.Seconds;)
            {
                float length = dice.Between(0.8f, 3.6f);
                // The extra 0.7 s hold a last syllable that begins just before the length is up.
                mixdown.Add(time, length + 0.7f, place, sound => talker.Speak(sound, length, dice.Between(0.5f, 1)));
                // At lively 1 only the fixed 0.6 s separate sentences; at 0 the full random
                // silence is added.
                time += length + 0.6f + dice.Between(0.3f, 7) * (1 - lively);
            }
        }
    }
}
