/*
 * Spells are built by laying wind, blows, sparks and bells onto a Mixdown at fixed times. Fly and
 * Burst only add to the mixdown they are given, so a caller can combine them with other sounds and
 * must finish it itself; Cast and Strike open their own and return a finished clip. The record's
 * values shape both halves: Air and Sharpness tune the wind, Notes give the flight its root and
 * the burst its bells, and Crackle is called by Burst.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Fire, frost and whatever else a staff or a blessed sword throws. Each has air, a scale and a way to crackle.</summary>
/// <param name="Air">Where its wind blows, in Hz.</param>
/// <param name="Sharpness">Of the wind: 0.8 roars, 2.5 whistles.</param>
/// <param name="Notes">They ring after it has burst.</param>
internal sealed record Magic(float Air, float Sharpness, int[] Notes, Action<Mixdown, float, float, Dice> Crackle)
{
    public static readonly Magic Fire = new(480, 0.8f, [74, 76, 79, 81],
        (mixdown, at, force, dice) => AddSparks(mixdown, at, force, Material.Stick, 700, 1700, dice));
    public static readonly Magic Frost = new(1500, 2.5f, [81, 83, 88, 90],
        (mixdown, at, force, dice) => AddSparks(mixdown, at, force, Material.Glass, 1100, 2500, dice));
    /// <summary>
    /// Two layers instead of sparks: a short crack whose centre drops from 1900 to 800, then, 0.05
    /// s later, a longer and more distant rumble that stays at 190.
    /// </summary>
    public static readonly Magic Thunder = new(900, 1.4f, [78, 81, 85], (mixdown, at, force, dice) =>
    {
        mixdown.Add(at, 0.3f, new Place(-3),
            sound => Soft.AddRustle(sound, Shapes.Strike(0.002f, 0.25f, 0.7f * force), Shapes.Path((0, 1900), (0.2f, 800)), 240, dice));
        mixdown.Add(at + 0.05f, 0.9f, new Place(-5, 0, 0.6f),
            sound => Soft.AddRustle(sound, Shapes.Strike(0.03f, 0.8f, force), Shapes.Steady(190), 22, dice));
    });
    public static readonly Magic Arcane = new(700, 2, [74, 78, 81, 86],
        (mixdown, at, force, dice) => AddSparks(mixdown, at, force, Material.Coin, 1400, 2400, dice));

    /// <summary>It gathers and leaves the hand.</summary>
    public void Fly(Mixdown mixdown, Dice dice, float decibels = -9)
    {
        // The swell peaks at 0.3 s, just when the wind is highest. For Fire that path runs 240,
        // 912, 480 Hz.
        mixdown.Add(0, 0.5f, new Place(decibels, 0, 0.15f), sound =>
            Hiss.Add(sound, dice.Seed(), Shapes.Swell(0.42f, 0.3f, 0.35f), Shapes.Path((0, 0.5f * Air), (0.3f, 1.9f * Air), (0.45f, Air)),
                1.2f * Sharpness));
        float root = Audio.Frequency(Notes[0] - 12);
        foreach (float ratio in (float[])[1, 1.5f, 2.005f])
        {
            // The glide passes its nominal pitch at a third of a second, because 0.6 + 1.2t is 1
            // there. The sine adds a tremor of 1.2 percent, about eight times a second.
            mixdown.Add(0, 0.45f, new Place(decibels - 5, 0.4f * (ratio - 1.5f)), sound =>
                Partial.AddGliding(sound, t => root * ratio * (0.6f + 1.2f * t) * (1 + 0.012f * MathF.Sin(50 * t)),
                    Shapes.Swell(0.4f, 0.32f, 0.35f)));
        }
    }

    /// <summary>It arrives.</summary>
    public void Burst(Mixdown mixdown, float at, float force, Dice dice)
    {
        mixdown.Add(at, 0.7f, new Place(-5, 0, 0.3f), sound => Soft.AddSlap(sound, 1.1f * Air, 0.2f + 0.25f * force, 0.7f * force, dice));
        Crackle(mixdown, at + 0.01f, force, dice);
        // Force sets the number of bells: 1 gives four, 0.8 gives three, and anything below 0.25
        // gives none.
        for (int i = 0; i < (int)(4 * force); i++)
        {
            // The index wraps for short scales. Thunder has three notes, so its fourth bell takes
            // 78 again, raised by 12 to 90.
            int note = Notes[i % Notes.Length] + (i < 3 ? 0 : 12);
            mixdown.Add(at + 0.04f + 0.06f * i, 1.2f, new Place(-11 - 1.3f * i, dice.Wobble(0.8f), 0.45f),
                sound => Bell.Chime.Play(sound, [new Tone(0, 1, note, 0.6f)], dice));
        }
    }

    /// <summary>Nothing but the spell.</summary>
    public Clip Cast(Dice dice)
    {
        var mixdown = new Mixdown(1.2f, Space.Hall);
        Fly(mixdown, dice, 0);
        return mixdown.Finish(Finish.Effect);
    }

    public Clip Strike(float force, Dice dice)
    {
        var mixdown = new Mixdown(2.2f, Space.Hall);
        mixdown.Add(0, 0.6f, new Place(-1), sound => Struck.AddThump(sound, 105 - 20 * force, 0.8f * force, 0.1f + 0.18f * force));
        Burst(mixdown, 0, force, dice);
        return mixdown.Finish(Finish.Effect with { Loudness = Finish.Effect.Loudness - (force < 1 ? Loud.Ease(dice) : 0) });
    }

    /// <summary>
    /// Force sets the count, the loudness and the time over which sparks are strewn: at 1 there are
    /// nine within 0.4 s. Each is one decibel quieter than the one before it in the loop, not in
    /// time, since the moments are random.
    /// </summary>
    private static void AddSparks(Mixdown mixdown, float at, float force, Material material, float low, float high, Dice dice)
    {
        for (int i = 0; i < (int)(9 * force); i++)
        {
            mixdown.Add(at + 0.4f * dice.Next() * force, 0.4f, new Place(-7 - i, dice.Wobble(0.7f), 0.3f), sound =>
                Struck.Add(sound, material, dice.Between(low, high), 4200, 0.6f * force, dice));
        }
    }
}
