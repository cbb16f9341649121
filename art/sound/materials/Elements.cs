namespace VantorGames.Art.Sound.Materials;

/// <summary>Fire and wind: beds that never repeat and yet close.</summary>
internal static class Elements
{
    /// <summary>Adds a fire: a breathing flame, a hiss, and wood that snaps. <paramref name="snaps"/> is how many a second.</summary>
    public static void AddFire(Mixdown mixdown, Place place, float snaps, Dice dice)
    {
        float period = mixdown.Seconds;
        Drift lick = new(dice.Seed(), 5.5f, period), breath = new(dice.Seed(), 0.6f, period), draught = new(dice.Seed(), 1.7f, period);
        mixdown.AddBed(place, sound =>
        {
            Hiss.Add(sound, dice.Seed(), t => 0.12f * (1 + 0.5f * lick.At(t)) * (1 + 0.4f * breath.At(t)), t => 150 + 50 * draught.At(t), 0.7f);
            Hiss.Add(sound, dice.Seed(), t => 0.03f * (1 + 0.6f * draught.At(t)) * (1 + 0.4f * breath.At(t)), t => 900 + 250 * lick.At(t), 0.6f);
        });
        for (float time = 0; time < period; time += -MathF.Log(1 - 0.999f * dice.Next()) / snaps)
        {
            // Most snaps are tiny; a few are worth looking up for, and those come in little runs.
            float size = MathF.Pow(dice.Next(), 3.5f);
            int run = dice.Chance(0.25f) ? 2 + dice.Pick(4) : 1;
            for (int i = 0; i < run; i++)
                AddSnap(mixdown, time + i * dice.Between(0.015f, 0.07f), place, size * dice.Between(0.4f, 1), dice);
        }
    }

    private static void AddSnap(Mixdown mixdown, float time, Place place, float size, Dice dice)
    {
        float pitch = dice.Between(700, 2600) * (1.2f - 0.6f * size);
        mixdown.Add(time, 0.045f, place with { Pan = place.Pan + dice.Wobble(0.2f) }, sound =>
        {
            Partial.Add(sound, pitch, 0.1f + 0.7f * size, 0.012f + 0.02f * size);
            Partial.Add(sound, pitch * 1.83f, 0.07f + 0.36f * size, 0.01f + 0.01f * size);
            Hiss.AddBurst(sound, dice.Seed(), 0.0007f, 0.014f, 0.07f + 0.32f * size, 1.5f * pitch, 0.8f);
        });
    }

    /// <summary>Adds wind that wanders between dark and hollow. <paramref name="force"/> from 0 (a breath) to 1 (a storm).</summary>
    public static void AddWind(Mixdown mixdown, float decibels, float force, Dice dice)
    {
        float period = mixdown.Seconds;
        for (int side = -1; side <= 1; side += 2)
        {
            Drift gust = new(dice.Seed(), 0.12f + 0.15f * force, period), whirl = new(dice.Seed(), 0.7f, period),
                hollow = new(dice.Seed(), 0.2f, period);
            mixdown.AddBed(new Place(decibels, 0.6f * side, 0.15f), sound =>
            {
                Shape level = t => 0.18f * MathF.Pow(0.62f + 0.34f * gust.At(t), 1.4f) * (1 + 0.2f * whirl.At(t));
                Hiss.Add(sound, dice.Seed(), level, t => 260 + 420 * force + 130 * gust.At(t) + 40 * whirl.At(t), 0.9f);
                Hiss.Add(sound, dice.Seed(), level.Times(0.3f), t => 620 + 500 * force + 220 * hollow.At(t) + 60 * whirl.At(t), 5);
            });
        }
    }
}
