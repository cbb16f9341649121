/*
 * Builds the clips for a weapon being swung, landing on armour and being blocked, each by layering
 * short synthesised sounds in a Mixdown and finishing it as an effect. Swing and Hit look the
 * weapon up by name in a shared read-only table. Hit also turns the strength word into a force
 * that scales nearly all its layers, and passes it to AddArmour for the surface struck. Block
 * takes no weapon and works from fixed numbers. The caller's Dice supplies the variation, and an
 * optional Magic adds its layers last, before the mix is finished.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Swings, blows, blocks and misses, from what a weapon is and what it meets.</summary>
internal static class Weapons
{
    /// <summary>
    /// Thickness (mm) and length (s) shape the swing; the head's material, pitch and hardness shape the blow; weight from 0 to 1 is
    /// how much of it goes into the body; voice is how much of the weapon itself is heard.
    /// </summary>
    private sealed record Weapon(float Thickness, float Swing, Material Head, float Pitch, float Hardness, float Weight, float Voice);

    /// <summary>
    /// A name missing here makes Swing and Hit throw KeyNotFoundException, so a new weapon needs a
    /// row before anything asks for it.
    /// </summary>
    private static readonly Dictionary<string, Weapon> Kinds = new()
    {
        ["sword"] = new(8, 0.26f, Material.Blade, 1080, 5600, 0.45f, 0.4f),
        ["axe"] = new(15, 0.34f, Material.AxeHead, 560, 3800, 0.75f, 0.5f),
        ["mace"] = new(34, 0.4f, Material.Stone, 310, 2300, 1, 0.6f),
        ["staff"] = new(27, 0.32f, Material.Stick, 310, 2600, 0.6f, 0.55f),
        ["bow"] = new(11, 0.2f, Material.Stick, 560, 3400, 0.3f, 0.4f),
        ["crossbow"] = new(13, 0.18f, Material.Plate, 480, 3800, 0.45f, 0.4f),
        ["claw"] = new(12, 0.2f, Material.Hide, 420, 4200, 0.35f, 0.5f),
        ["fist"] = new(40, 0.22f, Material.Hide, 190, 1300, 0.6f, 0.6f),
        ["stone"] = new(33, 0.36f, Material.Stone, 230, 2200, 1, 0.8f),
        ["splat"] = new(33, 0.3f, Material.Hide, 240, 900, 0.4f, 0.5f),
    };

    /// <summary>
    /// Weakest first: Hit uses the index as its step, so both the order and the count of four are
    /// built into its formulas.
    /// </summary>
    private static readonly string[] Forces = ["weak", "normal", "strong", "critical"];

    public static Clip Swing(string name, Dice dice, Magic? magic = null)
    {
        var weapon = Kinds[name];
        var mixdown = new Mixdown(0.9f, Space.Room);
        // These two release a string instead of cutting the air, so AddShot replaces the swing and
        // takes nothing from the weapon's row.
        if (name is "bow" or "crossbow")
            AddShot(mixdown, dice);
        else
            mixdown.Add(0, weapon.Swing, new Place(0, 0, 0.15f), sound => Soft.AddSwing(sound, weapon.Thickness, weapon.Swing, 0.7f, dice));
        mixdown.Add(0.05f, 0.25f, new Place(-17), sound => Soft.AddRustle(sound, Shapes.Swell(0.22f, 0.12f, 0.3f), Shapes.Steady(750), 90, dice));
        magic?.Fly(mixdown, dice);
        return mixdown.Finish(Finish.Effect);
    }

    /// <summary>
    /// A harder blow is not only louder: it starts brighter, pushes lower and longer, fills more of the room and leaves more behind.
    /// </summary>
    public static Clip Hit(string name, string armour, string strength, Dice dice, Magic? magic = null)
    {
        var weapon = Kinds[name];
        int step = Array.IndexOf(Forces, strength);
        // Spreads the four steps evenly: weak 0.28, normal 0.52, strong 0.76, critical 1. The
        // floor keeps a weak blow audible, since the levels below are multiplied by force.
        float force = 0.28f + 0.72f * step / 3f;
        var mixdown = new Mixdown(1.8f, Space.Room);
        // Squaring holds the room back until the blow is hard: about 0.05 for weak, 0.11 for
        // normal, 0.33 for critical.
        var here = new Place(0, 0, 0.03f + 0.3f * force * force);

        // Weight and force both lower the thump: a critical mace centres on 155 - 45 - 32 = 78, a
        // weak fist on about 119, before the 5% spread.
        float low = dice.Around(155 - 45 * weapon.Weight - 32 * force, 0.05f);
        mixdown.Add(0, 0.5f, here,
            sound => Struck.AddThump(sound, low, force * (0.15f + 0.33f * weapon.Weight * force), 0.04f + 0.18f * force * force));
        AddArmour(mixdown, armour, weapon, force, here, dice);

        // AddArmour has already thrown for an unknown armour, so the last branch means cloth. A
        // critical sword gets a voice of 0.4 on plate, 0.2 on leather and 0.14 on cloth.
        float voice = weapon.Voice * force * (armour == "plate" ? 1 : armour == "leather" ? 0.5f : 0.35f);
        mixdown.Add(0.001f, 0.9f, here, sound => Struck.Add(sound, weapon.Head, dice.Around(weapon.Pitch, 0.04f), weapon.Hardness, voice, dice));
        if (name == "bow")
            mixdown.Add(0.004f, 0.3f, here, sound => AddQuiver(sound, force, dice));
        if (step >= 2) // a second, lower knock a moment later is what the ear takes for weight
            mixdown.Add(0.026f, 0.5f, here with { Decibels = -3 },
                sound => Soft.AddSlap(sound, 270 - 70 * weapon.Weight, 0.13f * force, 0.5f * force, dice));
        if (step == 3)
            AddTriumph(mixdown, dice);
        magic?.Burst(mixdown, 0.01f, force, dice);
        // Each step adds 0.35, from -18 for weak to -16.95 for critical. The random easing skips a
        // critical blow, so its target stays fixed.
        return mixdown.Finish(Finish.Effect with { Loudness = -18 + 0.35f * step - (step < 3 ? Loud.Ease(dice) : 0) });
    }

    public static Clip Block(Dice dice)
    {
        var mixdown = new Mixdown(1.2f, Space.Room);
        mixdown.Add(0, 0.3f, new Place(), sound => Struck.AddThump(sound, dice.Around(92, 0.05f), 0.4f, 0.13f));
        mixdown.Add(0, 0.5f, new Place(), sound => Struck.Add(sound, Material.Oak, dice.Around(175, 0.05f), 2200, 0.9f, dice));
        mixdown.Add(0.002f, 0.7f, new Place(), sound => Struck.Add(sound, Material.Pot, dice.Around(520, 0.05f), 4200, 0.35f, dice));
        // Comes 50 ms after the other layers and quieter, so it is heard as a rattle following the
        // impact and not as part of it.
        mixdown.Add(0.05f, 0.3f, new Place(-10), sound => Struck.Add(sound, Material.Plate, dice.Around(610, 0.08f), 2500, 0.35f, dice));
        return mixdown.Finish(Finish.Effect);
    }

    private static void AddArmour(Mixdown mixdown, string armour, Weapon weapon, float force, Place here, Dice dice)
    {
        // Hardness and force together set how bright the slap is: a critical sword reaches 1.12 *
        // 1.1 = 1.23, a weak fist about 0.15, which puts the cloth slap near 707 and 348.
        float sharp = weapon.Hardness / 5000 * (0.35f + 0.75f * force), lasting = force * force;
        switch (armour)
        {
            case "cloth":
                mixdown.Add(0, 0.4f, here, sound => Soft.AddSlap(sound, 300 + 330 * sharp, 0.045f + 0.11f * lasting, 0.6f * force, dice));
                mixdown.Add(0.012f, 0.5f, here, sound =>
                    Soft.AddRustle(sound, Shapes.Strike(0.012f, 0.05f + 0.4f * lasting, 0.16f * force), Shapes.Steady(1300), 110, dice));
                break;
            case "leather":
                mixdown.Add(0, 0.3f, here, sound => Soft.AddSlap(sound, 520 + 560 * sharp, 0.05f + 0.05f * lasting, 0.6f * force, dice));
                mixdown.Add(0, 0.3f, here, sound => Struck.Add(sound, Material.Hide, dice.Around(215, 0.06f), 1900, 0.85f * force, dice));
                mixdown.Add(0.045f, 0.4f, here with { Decibels = -7 }, sound =>
                    Soft.AddCreak(sound, Shapes.Path((0, 120), (0.2f, 70)), Shapes.Swell(0.04f + 0.26f * lasting, 0.04f, 0.4f * force), 480, dice));
                break;
            // Truncating 4.2 * force gives 1, 2, 3 or 4 loose pieces from weak to critical. Each
            // starts about 55 ms after the one before and 4 dB lower, from -7 down to -19.
            case "plate":
                float size = dice.Around(440 - 140 * force, 0.05f);
                // The with expression makes a copy, so the shared Material.Plate stays as it is.
                // Its loss is multiplied by about 1.45 for a weak blow and 0.8 for a critical one.
                var steel = Material.Plate with { Loss = Material.Plate.Loss * (1.7f - 0.9f * force) };
                mixdown.Add(0, 0.7f, here, sound => Struck.Add(sound, steel, size, weapon.Hardness, 1.2f * force, dice));
                mixdown.Add(0, 0.3f, here, sound => Soft.AddSlap(sound, 700, 0.05f, 0.22f * force, dice));
                // Loose pieces knock against each other afterwards.
                for (int i = 0; i < (int)(4.2f * force); i++)
                    mixdown.Add(0.05f + 0.055f * i + dice.Wobble(0.018f), 0.3f, here with { Decibels = -7 - 4 * i, Pan = dice.Wobble(0.3f) },
                        sound => Struck.Add(sound, steel, dice.Between(480, 820), 2900, 0.8f * force, dice));
                break;
            default:
                throw new ArgumentException($"Unknown armour \"{armour}\".");
        }
    }

    /// <summary>A critical blow earns a low push and a small bright ring in the key of the town.</summary>
    private static void AddTriumph(Mixdown mixdown, Dice dice)
    {
        mixdown.Add(0.03f, 0.6f, new Place(-12), sound => Struck.AddThump(sound, 82, 0.8f, 0.24f));
        // The second tone follows 75 ms later, higher and with more force, which Bell.Play also
        // turns into stronger upper partials.
        mixdown.Add(0.04f, 1.5f, new Place(-9, 0, 0.4f), sound =>
            Bell.Chime.Play(sound, [new Tone(0, 1, 81, 0.6f), new Tone(0.075f, 1, 86, 0.75f)], dice));
    }

    /// <summary>The string, the limbs it stops against, and the arrow leaving.</summary>
    private static void AddShot(Mixdown mixdown, Dice dice)
    {
        // Course stays zero, so PluckedString.Add models a single string. At a pitch of 132 its
        // main pass loses 60 dB in 0.22 * sqrt(220 / 132), about 0.28 s, which fits the 0.35 s
        // given below.
        var gut = new PluckedString { Ring = 0.22f, Shine = 0.05f, PluckPoint = 0.45f, Softness = 0.0008f };
        mixdown.Add(0, 0.35f, new Place(), sound => gut.Add(sound, dice.Around(132, 0.05f), 0.8f, dice));
        mixdown.Add(0.002f, 0.25f, new Place(), sound => Struck.Add(sound, Material.Stick, dice.Around(290, 0.05f), 2200, 0.55f, dice));
        mixdown.Add(0.01f, 0.3f, new Place(-2), sound => Soft.AddSwing(sound, 9, 0.26f, 0.6f, dice));
    }

    /// <summary>An arrow that has arrived trembles.</summary>
    private static void AddQuiver(Span<float> sound, float force, Dice dice)
    {
        // Drawn once, so both partials below tremble in step as one shaft.
        float rate = dice.Around(54, 0.08f);
        // The cosine factor swings between 0.2 and 1, so the tone pulses without falling silent.
        // The decay leaves about 0.1% after the 0.3 s that Hit allows, and the 4 ms ease avoids a
        // jump at the start.
        Shape tremble = t => force * 0.3f * MathF.Exp(-22 * t) * Shapes.Ease(t / 0.004f) * (0.6f + 0.4f * MathF.Cos(2 * MathF.PI * rate * t));
        Partial.AddGliding(sound, t => 235 - 60 * t, tremble);
        Partial.AddGliding(sound, t => 540 - 90 * t, tremble.Times(0.4f));
    }
}
