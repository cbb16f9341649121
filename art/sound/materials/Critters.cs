/*
 * Synthesises birdsong, owl calls and cricket chirps from gliding partials and lays them onto a
 * Mixdown. A song is read from a table of whistled notes and sung once as a single sound, while a
 * cricket is a long series of short sounds added until the stage's seconds are used up. Pitch,
 * timing and strength vary through the caller's Dice, so changing the order of its draws changes
 * the result.
 */
namespace VantorGames.Art.Sound.Materials;

/// <summary>Birds, crickets and an owl. A song is a few glides; the same bird sings it slightly differently each time.</summary>
internal static class Critters
{
    /// <summary>One whistled note: frequencies at its start, middle and end, its length and the pause after it.</summary>
    public readonly record struct Whistle(float From, float Through, float To, float Length, float Pause);

    public static readonly Whistle[] Sparrow = [new(3300, 4100, 3000, 0.06f, 0.1f), new(3500, 4200, 3200, 0.05f, 0.13f),
        new(3200, 4000, 2900, 0.07f, 0.1f)];

    public static readonly Whistle[] Blackbird =
    [
        new(1900, 2150, 2100, 0.17f, 0.04f), new(2500, 2450, 1950, 0.13f, 0.03f), new(1700, 1750, 2300, 0.2f, 0.06f),
        new(2300, 2700, 2600, 0.09f, 0.02f), new(2900, 3300, 2700, 0.06f, 0.1f),
    ];

    public static readonly Whistle[] Titmouse =
    [
        new(4000, 4050, 3900, 0.09f, 0.05f), new(3050, 3100, 3000, 0.13f, 0.08f),
        new(4000, 4050, 3900, 0.09f, 0.05f), new(3050, 3100, 3000, 0.13f, 0.1f),
    ];

    public static readonly Whistle[] Owl = [new(360, 395, 380, 0.42f, 0.5f), new(365, 390, 385, 0.11f, 0.09f), new(370, 400, 375, 0.62f, 0.1f)];

    public static void AddSong(Mixdown mixdown, float time, Place place, Whistle[] song, Dice dice)
    {
        // One key shifts the whole song, so its intervals stay as written. The extra tenth and 0.1
        // s leave room for notes and pauses that the dice stretch, because Slice throws past the
        // end: the owl's 1.84 s get about 2.12 s.
        float key = dice.Around(1, 0.02f), length = song.Sum(note => note.Length + note.Pause) * 1.1f + 0.1f;
        mixdown.Add(time, length, place, sound =>
        {
            float at = 0;
            foreach (var note in song)
            {
                float seconds = dice.Around(note.Length, 0.08f), level = 0.34f * dice.Between(0.7f, 1);
                var part = sound.Slice(Audio.Samples(at), Audio.WholeTicks(Audio.Samples(seconds)));
                // The middle frequency falls at 45% of the varied length, so the glide stretches
                // with the note.
                var pitch = Shapes.Path((0, note.From * key), (0.45f * seconds, note.Through * key), (seconds, note.To * key));
                Partial.AddGliding(part, pitch, Shapes.Swell(seconds, 0.35f * seconds, level, 0.8f));
                Partial.AddGliding(part, t => 2 * pitch(t), Shapes.Swell(seconds, 0.4f * seconds, 0.06f * level));
                at += seconds + dice.Around(note.Pause, 0.15f);
            }
        });
    }

    /// <summary>Fills a stage with one cricket: three or four quick pulses, a pause, and now and then a long silence.</summary>
    public static void AddCricket(Mixdown mixdown, Place place, float pitch, Dice dice)
    {
        // Drawn once, so one cricket keeps its own tempo throughout.
        float beat = dice.Between(0.42f, 0.58f), pulse = dice.Between(0.021f, 0.026f);
        float time = dice.Between(0, 2);
        while (time < mixdown.Seconds)
        {
            for (int chirps = 6 + dice.Pick(18); chirps > 0; chirps--, time += dice.Around(beat, 0.03f))
            {
                int pulses = dice.Chance(0.8f) ? 3 : 4;
                float strength = 0.45f * dice.Between(0.75f, 1);
                mixdown.Add(time, pulses * pulse + 0.01f, place, sound =>
                {
                    for (int i = 0; i < pulses; i++)
                    {
                        // A pulse fills 0.8 of its slot, which leaves a gap before the next. The
                        // strength factors climb 0.6, 0.8, 1 and, with a fourth pulse, 1.2.
                        var level = Shapes.Swell(0.8f * pulse, 0.45f * pulse, strength * (0.6f + 0.2f * i));
                        Partial.AddGliding(sound[Audio.Samples(i * pulse)..], t => pitch * (1 - 0.6f * t), level);
                    }
                });
            }
            time += dice.Between(1.5f, 7);
        }
    }
}
