/*
 * These builders work on a Mixdown directly instead of through a Sketch, so each layer states its
 * own start, length and place, and must ask the dice itself wherever a pitch should stray. Each
 * opens a mixdown, adds its layers and returns the finished clip. Sounds binds them to their paths
 * with a loudness and, where given, a number of takes. Coins serves several recipes with different
 * counts, also outside this class.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>What one touches: buttons, pages, coins, doors, bottles, spells.</summary>
internal static class Things
{
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        // Buttons play it at less than half of its volume.
        ["sounds/start/click"] = new(Click, 2, Takes: 4),
        ["sounds/misc/flip_page"] = new(Page, Loud.Button, Takes: 3),
        ["sounds/misc/sale"] = new(dice => Coins(14, dice), Loud.Coin, Takes: 3),
        ["sounds/misc/flip_coin"] = new(dice => Coins(1, dice), Loud.Coin, Takes: 3),
        ["sounds/misc/drink"] = new(Drink, Loud.Coin, Takes: 2),
        ["sounds/misc/dungeon_gate"] = new(Door, -2),
    };

    /// <summary>A finger on a wooden button with brass corners.</summary>
    public static Clip Click(Dice dice)
    {
        var mixdown = new Mixdown(0.3f, Space.Room);
        // The with expression makes a changed copy, so other sounds of oak keep their own loss and
        // tick.
        var button = Material.Oak with { Loss = 0.04f, Tick = 0.1f };
        mixdown.Add(0, 0.14f, new Place(0, 0, 0), sound => Struck.Add(sound, button, dice.Around(390, 0.03f), 1100, 0.7f, dice));
        // The second tap, 0.04 s later, is higher and 3 dB softer, which makes press and release
        // out of two knocks.
        mixdown.Add(0.04f, 0.14f, new Place(-3, 0, 0), sound => Struck.Add(sound, button, dice.Around(520, 0.03f), 1500, 0.7f, dice));
        return mixdown.Finish(Finish.Effect with { Loudness = -18 });
    }

    /// <summary>Parchment: lifted, turned over, laid down.</summary>
    public static Clip Page(Dice dice)
    {
        var mixdown = new Mixdown(0.9f, Space.Room);
        // Drawn once and used for the swell, the path and the landing, so they stay together. At
        // 0.4 s the page is highest at 0.2 s and touches down at 0.288 s, while it still rustles.
        float length = dice.Around(0.4f, 0.1f);
        mixdown.Add(0, 0.6f, new Place(0, -0.2f, 0.1f), sound =>
            Soft.AddRustle(sound, Shapes.Swell(length, 0.35f * length, 0.4f), Shapes.Path((0, 800), (0.5f * length, 1700), (length, 900)), 85, dice));
        mixdown.Add(0.72f * length, 0.3f, new Place(-2, 0.2f, 0.1f), sound => Soft.AddSlap(sound, 420, 0.09f, 0.45f, dice));
        return mixdown.Finish(Finish.Effect with { Loudness = -18 });
    }

    /// <summary>Coins fall, bounce and lean against each other. Their pitches belong to one scale, so that money always sounds welcome.</summary>
    public static Clip Coins(int count, Dice dice)
    {
        var mixdown = new Mixdown(2.2f, Space.Room);
        // More coins take longer, but ever less so: one gives 0.07 s, fourteen give 0.6 s, and no
        // count reaches 1.56 s. That keeps large sums inside the clip.
        float spread = 0.07f * count / (1 + 0.045f * count);
        for (int i = 0; i < count; i++)
        {
            // The first coin gets no wobble, so the sound starts at once. Later ones may be drawn
            // below zero and are therefore clamped when added.
            float time = spread * MathF.Pow((float)i / count, 0.85f) + (i == 0 ? 0 : dice.Wobble(0.02f)), force = dice.Between(0.5f, 1);
            // Drawn once per coin, outside the bounces, because a coin keeps its pitch while it
            // bounces.
            float pitch = Audio.Frequency(dice.Pick<int>([91, 93, 95, 98, 100, 103])) * dice.Around(1, 0.006f);
            float pan = dice.Wobble(0.35f), gap = dice.Between(0.05f, 0.085f);
            // Gap and force shrink with each bounce. The paint captures the variable force, not
            // its value, so it gets the right blow only if it runs before the loop moves on.
            for (int bounce = 0; bounce < 3; bounce++, time += gap, gap *= 0.62f, force *= 0.45f)
                mixdown.Add(MathF.Max(0, time), 0.26f, new Place(0, pan, 0.12f), sound => Struck.Add(sound, Material.Coin, pitch, 9000, force, dice));
            // What they fall on: a palm, a purse, a table.
            if (i % 3 == 0)
            {
                // By now time has moved on by about two gaps, 0.1 to 0.17 s. Taking off 0.12 puts
                // this dull blow back near the coin's first contact.
                mixdown.Add(MathF.Max(0, time - 0.12f), 0.12f, new Place(-4, pan, 0.1f), sound =>
                    Struck.Add(sound, Material.Hide, dice.Between(300, 460), 1400, 0.5f, dice));
            }
        }
        return mixdown.Finish(Finish.Effect with { Loudness = -18 });
    }

    public static Clip Door(Dice dice)
    {
        var mixdown = new Mixdown(2.2f, Space.Room);
        mixdown.Add(0, 0.3f, new Place(-2, 0.3f), sound => Struck.Add(sound, Material.Plate, dice.Around(640, 0.05f), 2600, 0.6f, dice));
        mixdown.Add(0.07f, 0.2f, new Place(-4, 0.3f), sound => Struck.Add(sound, Material.Oak, 380, 1500, 0.6f, dice));
        float slow = dice.Between(34, 46), quick = dice.Between(74, 96);
        // Slips and weight both peak at 0.3 s, so the door groans fastest when it is pressed
        // hardest. With slow at 40 it ends at 28, nearly at rest.
        var slips = Shapes.Path((0, slow), (0.3f, quick), (0.7f, 0.7f * slow));
        var weight = Shapes.Path((0, 0.25f), (0.3f, 0.7f), (0.68f, 0.1f));
        mixdown.Add(0.16f, 0.75f, new Place(3, 0.1f), sound => Soft.AddCreak(sound, slips, weight, dice.Around(390, 0.08f), dice));
        // The door falls shut after the creak's slot has ended at 0.91 s. Thump and oak share one
        // paint, and so one place.
        mixdown.Add(0.98f, 0.6f, new Place(-5), sound =>
        {
            Struck.AddThump(sound, 82, 0.5f, 0.16f);
            Struck.Add(sound, Material.Oak, dice.Around(128, 0.05f), 1600, 1.2f, dice);
        });
        mixdown.Add(1.0f, 0.3f, new Place(-5, 0.3f), sound => Struck.Add(sound, Material.Plate, dice.Around(540, 0.05f), 2200, 0.6f, dice));
        return mixdown.Finish(Finish.Effect);
    }

    /// <summary>A cork, three swallows, and the mug back on the table.</summary>
    public static Clip Drink(Dice dice)
    {
        var mixdown = new Mixdown(2.3f, Space.Room);
        mixdown.Add(0, 0.2f, new Place(2), sound => Liquid.AddPop(sound, dice.Around(560, 0.06f), 0.9f, dice));
        // Swallows come at about 0.4, 0.66 and 0.92 s, each lower and 1 dB quieter: 215, 201, 187.
        // The wobble is too small to make them overlap.
        for (int i = 0; i < 3; i++)
            mixdown.Add(0.4f + 0.26f * i + dice.Wobble(0.015f), 0.25f, new Place(-6 - i), sound => Liquid.AddGulp(sound, 215 - 14 * i, 0.8f, dice));
        // Table and mug are struck in the same paint, so they sound as one contact: oak low and
        // strong, clay high and faint.
        mixdown.Add(1.3f, 0.4f, new Place(-3), sound =>
        {
            Struck.Add(sound, Material.Oak, dice.Around(165, 0.06f), 1100, 0.8f, dice);
            Struck.Add(sound, Material.Clay, dice.Around(760, 0.06f), 2200, 0.3f, dice);
        });
        return mixdown.Finish(Finish.Effect);
    }
}
