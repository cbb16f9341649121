/*
 * Builds the proportions of a head from race and sex, and bends points of a standard head to fit
 * them. Of picks the values of a race and softens them for women, Varied multiplies some of them
 * for a single face, and Bend then maps each point through Widths, Crown and Chin. The remaining
 * sizes and colours are only carried along for whoever draws the figure. Nothing is changed in
 * place: each step returns a new record, and Widths must keep one entry for each entry of Levels.
 */
namespace VantorGames.Art.Heroes;

/// <summary>
/// What a race is made of. Faces, hair and beards are drawn once, on a standard head of about 240 x 290 units
/// with the eyes at y = 0; the skull bends all of it at once.
/// </summary>
internal sealed record HeroSkull
{
    /// <summary>Skin colours to choose from; all of them belong to the race.</summary>
    public required SKColor[] Skins { get; init; }
    /// <summary>Width of the head at crown, brow, cheek, jaw and chin.</summary>
    public required float[] Widths { get; init; }
    /// <summary>Height above and below the eyes.</summary>
    public float Crown { get; init; } = 1;
    /// <summary>
    /// Stretches what lies between the eyes and y = 150; Bend moves anything lower without
    /// stretching it further.
    /// </summary>
    public float Chin { get; init; } = 1;
    /// <summary>Size of the whole head and where it sits: small folk sit low in the picture.</summary>
    public float Scale { get; init; } = 1;
    /// <summary>
    /// Bend applies neither Scale nor Drop, so points that come from it still need both. Zero
    /// leaves the head where it is, and the goblin sits lowest with 56.
    /// </summary>
    public float Drop { get; init; }
    public float Neck { get; init; } = 1;
    public float Shoulders { get; init; } = 1;
    public float EyeSize { get; init; } = 1;
    public float NoseSize { get; init; } = 1;
    public SKColor EyeWhite { get; init; } = Palette.Hex(0xF8EED6);
    public SKColor[] Irises { get; init; } = [Palette.Denim, Palette.Leaf, Palette.Walnut, Palette.Ochre, Palette.Hex(0x9AA8B0)];
    public EarKind Ears { get; init; } = EarKind.Round;

    /// <summary>
    /// Heights on the standard head at which the five Widths hold, in the same order from crown to
    /// chin. They must rise, because Bend searches them upwards and divides by the gap between
    /// neighbours.
    /// </summary>
    private static readonly float[] Levels = [-150, -55, 10, 85, 145];

    /// <summary>
    /// Gives the plain skull of a race; Varied comes afterwards, since it multiplies what is set
    /// here.
    /// </summary>
    public static HeroSkull Of(HeroRace race, bool female)
    {
        // A race without an arm of its own gets the last one, which is how Demon finds its skull.
        var skull = race switch
        {
            HeroRace.Human => new HeroSkull
            {
                Skins = [Palette.Hex(0xEDBE92), Palette.Hex(0xD99F70), Palette.Hex(0xA86C45), Palette.Hex(0x7C4B35)], Widths = [1, 1, 1,
                1, 1]
            },
            HeroRace.Elf => new HeroSkull
            {
                Skins = [Palette.Hex(0xF2D1A6), Palette.Hex(0xE3B98A), Palette.Hex(0xD6C59A)], Widths = [0.95f, 0.95f, 0.92f, 0.8f, 0.62f],
                Crown = 1.03f, Chin = 1.07f, Neck = 0.82f, Shoulders = 0.88f, EyeSize = 1.1f, NoseSize = 0.9f, Ears = EarKind.Leaf,
                Irises = [Palette.Leaf, Palette.Teal, Palette.Ochre,
                    Palette.Denim]
            },
            HeroRace.Dwarf => new HeroSkull
            {
                Skins = [Palette.Hex(0xE0A079), Palette.Hex(0xC98460), Palette.Hex(0xAF7150)], Widths = [1.05f, 1.12f, 1.18f, 1.2f, 1.25f],
                Crown = 0.86f, Chin = 0.92f,
                Scale = 1.02f, Drop = 34, Neck = 1.35f, Shoulders = 1.12f, EyeSize = 0.92f, NoseSize = 1.32f
            },
            HeroRace.Gnome => new HeroSkull
            {
                Skins = [Palette.Hex(0xF0B68C), Palette.Hex(0xDB9C74), Palette.Hex(0xC78B63)], Widths = [1.14f, 1.12f, 1.04f, 0.9f, 0.74f],
                Crown = 1.04f, Chin = 0.78f,
                Scale = 0.98f, Drop = 44, Neck = 0.68f, Shoulders = 0.72f, EyeSize = 1.26f, NoseSize = 1.42f, Ears = EarKind.Bat
            },
            HeroRace.Orc => new HeroSkull
            {
                Skins = [Palette.Hex(0x8B9A55), Palette.Hex(0x6E8050), Palette.Hex(0x9C8F5C)], Widths = [0.86f, 0.98f, 1.06f, 1.26f, 1.5f],
                Crown = 0.88f, Chin = 1.06f,
                Scale = 1.02f, Drop = 26, Neck = 1.6f, Shoulders = 1.2f, EyeSize = 0.84f, NoseSize = 1.12f, Ears = EarKind.Notched,
                EyeWhite = Palette.Hex(0xF1E2AE), Irises = [Palette.Brick, Palette.Ochre, Palette.Pumpkin]
            },
            HeroRace.DarkElf => new HeroSkull
            {
                Skins = [Palette.Hex(0x8B7E9F), Palette.Hex(0x6C6A92), Palette.Hex(0x5E5273)],
                Widths = [0.95f, 0.95f, 0.92f, 0.78f, 0.58f], Crown = 1.03f,
                Chin = 1.08f,
                Neck = 0.82f, Shoulders = 0.88f, EyeSize = 1.08f, NoseSize = 0.92f, Ears = EarKind.Leaf, EyeWhite = Palette.Hex(0xE8E2F0),
                Irises = [Palette.Witch,
                    Palette.Hex(0xE86A6A), Palette.Arcane]
            },
            HeroRace.Goblin => new HeroSkull
            {
                Skins = [Palette.Hex(0xA9AC4C), Palette.Hex(0x759150), Palette.Hex(0xC9A04B)], Widths = [1.04f, 1.2f, 1.2f, 0.98f, 0.66f],
                Crown = 0.76f, Chin = 0.86f,
                Scale = 0.96f, Drop = 56, Neck = 0.66f, Shoulders = 0.76f, EyeSize = 1.3f, NoseSize = 1.36f, Ears = EarKind.Wing,
                EyeWhite = Palette.Hex(0xF6E48E),
                Irises = [Palette.Brick, Palette.Fir, Palette.Wine]
            },
            _ => new HeroSkull
            {
                Skins = [Palette.Hex(0xB9503D), Palette.Hex(0x943B42), Palette.Hex(0x7A4163)],
                Widths = [0.98f, 1.02f, 1.02f, 0.94f, 0.72f], Crown = 0.94f,
                Chin = 1.04f, Scale = 0.95f, Drop = 26,
                Neck = 1.08f, Shoulders = 1.04f, Ears = EarKind.Leaf, EyeWhite = Palette.Hex(0xF5D668),
                Irises = [Palette.Ink, Palette.Wine, Palette.Hex(0xD9412C)]
            }
        };
        // Jaw, chin, neck and nose are pulled towards 1 before a fixed amount comes off, so broad
        // races lose more than narrow ones. The orc's chin goes from 1.5 to 1 + 0.5 * 0.6 - 0.2 =
        // 1.1, the human's from 1 to 0.8. Widths is a new array, as a with expression would
        // otherwise share the old one.
        return !female ? skull : skull with
        {
            Widths = [skull.Widths[0], skull.Widths[1] * 0.97f, skull.Widths[2] * 0.96f, 1 + (skull.Widths[3] - 1) * 0.6f - 0.1f,
                1 + (skull.Widths[4] - 1) * 0.6f - 0.2f],
            Neck = 1 + (skull.Neck - 1) * 0.5f - 0.2f,
            Shoulders = skull.Shoulders * 0.88f,
            EyeSize = skull.EyeSize * 1.12f,
            NoseSize = 1 + (skull.NoseSize - 1) * 0.55f - 0.24f
        };
    }

    /// <summary>Within a race too there are square jaws, round cheeks, long and pinched faces.</summary>
    public HeroSkull Varied(int number)
    {
        // The remainder picks the face, so 7 gives the long, narrow one of case 2. Remainder 4
        // keeps the race as it is, and so does a negative remainder.
        var (cheek, jaw, chin, length) = (number % 5) switch
        {
            0 => (0.94f, 1.12f, 1.25f, 1f),
            1 => (1.12f, 1.1f, 1f, 0.95f),
            2 => (0.93f, 0.9f, 0.92f, 1.09f),
            3 => (1.04f, 0.88f, 0.72f, 1.02f),
            _ => (1f, 1f, 1f, 1f)
        };
        // The factors go on top of the present values, so a second call would bend the face twice.
        // Crown and brow stay, which leaves the upper head to the race alone.
        return this with { Widths = [Widths[0], Widths[1], Widths[2] * cheek, Widths[3] * jaw, Widths[4] * chin], Chin = Chin * length };
    }

    /// <summary>From the standard head to the head of this race.</summary>
    public SKPoint Bend(SKPoint p)
    {
        // Finds the band between two levels in which the point lies. The search stops at the last
        // band, so i + 1 stays a valid index even for points far below the chin.
        int i = 0;
        while (i < Levels.Length - 2 && p.Y > Levels[i + 1])
            i++;
        // Clamping gives points above the crown the first width and points below the last level
        // the chin's.
        float t = Math.Clamp((p.Y - Levels[i]) / (Levels[i + 1] - Levels[i]), 0, 1);
        // Eases in and out, so the outline has no corner where two bands meet. Halfway stays
        // halfway: at y = 47.5, between cheek and jaw, a dwarf gets (1.18 + 1.2) / 2 = 1.19.
        t = t * t * (3 - 2 * t);
        float width = Widths[i] + (Widths[i + 1] - Widths[i]) * t;
        // Past the chin (long beards, hair on the shoulders) the bend fades out.
        float tail = Math.Clamp((p.Y - 150) / 60, 0, 1);
        // At y = 180 half of the bend is left, so an orc's chin width of 1.5 becomes 1.25; from
        // 210 on the width is 1.
        width += (1 - width) * tail;
        // Both halves meet at the eyes, which stay at 0. Beyond 150 each unit counts once, so
        // there is no jump: for a dwarf y = 200 becomes 150 * 0.92 + 50 = 188.
        float y = p.Y < 0 ? p.Y * Crown : Math.Min(p.Y, 150) * Chin + Math.Max(0, p.Y - 150);
        return new(p.X * width, y);
    }
}

/// <summary>
/// Round is what a skull has unless its race sets another kind, as for humans and dwarfs.
/// </summary>
internal enum EarKind { Round, Leaf, Bat, Notched, Wing }
