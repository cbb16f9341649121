/*
 * Works out an item's tier and colours from an index and a dye, as one record that painters read.
 * Of splits the index into legends from 100, epics from 50 and, below that, a tier for Plain,
 * where the dye picks cloth, gem and metal finish. The tables are read by remainder, so a large
 * number wraps round instead of running off the end. The flags, RuneColor, Bulk and Glow are
 * computed on reading, so a copy made with another Tier or Magic changes them too.
 */
namespace VantorGames.Art.Items;

/// <summary>What a thing is made of. Ten tiers from rubbish to legend; dye and theme set those of one tier apart.</summary>
internal sealed record Grade(int Tier, Tone Metal, Tone Fitting, Tone Cloth, SKColor Gem, SKColor Magic)
{
    /// <summary>
    /// Of gives tiers 0 to 5 and these two; the flags below compare with &gt;=, so they hold for
    /// the tiers in between as well.
    /// </summary>
    public const int Epic = 7, Legend = 9;

    public bool Shabby => Tier <= 1;
    public bool Jewelled => Tier >= 5;
    public bool Runic => Tier >= 6;
    /// <summary>Dark letters on the bright metal of epics and legends.</summary>
    public SKColor RuneColor => Tier >= Epic ? Palette.Mix(Magic, Palette.Ink, 0.5f) : Palette.Mix(Magic, Palette.Cream, 0.55f);
    /// <summary>Legends are drawn larger and broader than rubbish.</summary>
    public float Bulk => 0.86f + 0.032f * Tier;

    /// <summary>The arrow has left the bow.</summary>
    public bool HasShot { get; init; }

    /// <summary>The glow round magic things; better ones shine further.</summary>
    public Aura? Glow =>
        Tier switch { 6 => new(Magic, 14, 0.45f), 7 => new(Magic, 20, 0.75f), 8 => new(Magic, 26, 0.9f), 9 => new(Magic, 34, 1f), _ => null };

    /// <summary>
    /// Plain uses one index for this table and for Finishes, so the two must keep the same length
    /// and order.
    /// </summary>
    private static readonly (Tone Cloth, SKColor Gem)[] Dyes =
        [(Palette.Leather, Palette.Pumpkin), (Palette.Hex(0x8E3434), Palette.Leaf), (Palette.Hex(0x3F6B52), Palette.Brick), (Palette.Hex(0x44589A),
            Palette.Ochre), (Palette.Hex(0x7A4A84), Palette.Teal)];

    /// <summary>
    /// The first entry is mixed in with weight 0, so the first dye keeps the bare metal of its
    /// tier.
    /// </summary>
    private static readonly SKColor[] Finishes =
    [
        Palette.Steel, Palette.Hex(0xC87A50), Palette.Hex(0x7FA883), Palette.Hex(0x6C8CC4), Palette.Hex(0xA884B8)
    ];

    private static readonly (SKColor Metal, SKColor Cloth, SKColor Magic)[] EpicThemes =
    [
        (Palette.Hex(0xB79AD8), Palette.Plum, Palette.Witch), (Palette.Hex(0x8CBCE0), Palette.Denim, Palette.Arcane),
        (Palette.Hex(0xE8A064), Palette.Rust, Palette.Ember), (Palette.Hex(0xA2C672), Palette.Leaf, Palette.Fel),
        (Palette.Hex(0xECD084), Palette.Ochre, Palette.Candle), (Palette.Hex(0xE07C6C), Palette.Brick, Palette.Hex(0xFF6E5A))
    ];

    /// <summary>
    /// The position is part of the item number: index 100 is the first row, 107 the last. Moving a
    /// row recolours existing legends.
    /// </summary>
    private static readonly (Tone Metal, SKColor Fitting, SKColor Cloth, SKColor Magic)[] Legends =
    [
        (new(Palette.Hex(0xF5C542), Palette.Hex(0xFFF3B8), Palette.Hex(0xB5642B)), Palette.Hex(0xF3E7C4), Palette.Wine, Palette.Candle), // sun
        (new(Palette.Hex(0x9FE0EA), Palette.Hex(0xF2FFFF), Palette.Hex(0x4A7FB0)), Palette.Silver, Palette.Royal, Palette.Arcane), // ice
        (new(Palette.Hex(0xE2623A), Palette.Hex(0xFFD27A), Palette.Hex(0x7A2430)), Palette.Hex(0x4A3A42), Palette.Soot, Palette.Ember), // ember
        (new(Palette.Hex(0x8CD06A), Palette.Hex(0xF0FFC0), Palette.Hex(0x2F7058)), Palette.Gold, Palette.Fir, Palette.Fel), // jade
        (new(Palette.Hex(0xB48AE8), Palette.Hex(0xF8E4FF), Palette.Hex(0x54408E)), Palette.Silver, Palette.Plum, Palette.Witch), // dream
        (new(Palette.Hex(0xE8ECEE), Palette.Hex(0xFFFFFF), Palette.Hex(0x7C86A4)), Palette.Gold, Palette.Denim, Palette.Moon), // moon
        (new(Palette.Hex(0xE8697C), Palette.Hex(0xFFD8D0), Palette.Hex(0x842A4E)), Palette.Gold, Palette.Wine, Palette.Hex(0xFF7A8A)), // blood
        (new(Palette.Hex(0x5A5478), Palette.Hex(0xB8B0E8), Palette.Hex(0x241E3E)), Palette.Gold, Palette.Night, Palette.Hex(0x9AA8FF)) // night
    ];

    /// <summary>Everyday things: tier 0 to 5, in five dyes.</summary>
    public static Grade Plain(int tier, int dye)
    {
        // Dyes count from 1, and 0 or less falls back to the first: dye 1 gives 0, dye 5 gives 4,
        // dye 6 gives 0 again.
        int colour = Math.Max(0, dye - 1) % Dyes.Length;
        var (cloth, gem) = Dyes[colour];
        return tier switch
        {
            0 => new(0, Finished(Palette.Hex(0xA88862)), Palette.Walnut, Palette.Mix(Palette.ParchmentDark, cloth.Base, 0.35f), gem, gem),
            1 => new(1, Finished(Palette.Mix(Palette.Hex(0x9A938E), Palette.Rust, 0.28f)), Palette.Mix(Palette.Iron, Palette.Rust, 0.2f),
                cloth.Toward(Palette.Linen, 0.3f), gem, gem),
            2 => new(2, Finished(Palette.Hex(0x8B8E92)), Palette.Iron, cloth, gem, gem),
            3 => new(3, Finished(Palette.Steel), Palette.Bronze, cloth, gem, gem),
            4 => new(4, Finished(Palette.Hex(0xB9C3C4)), Palette.Brass, cloth, gem, gem),
            _ => new(5, Finished(Palette.Silver), Palette.Gold, cloth, gem, gem)
        };

        // Bright, coppered, patinated, blued or tempered: so that the colours of one thing differ at a glance.
        SKColor Finished(SKColor metal) => Palette.Mix(metal, Finishes[colour], colour == 0 ? 0 : 0.42f);
    }

    /// <summary>
    /// The dye and count matter below index 50 alone; count is how many plain things share the six
    /// tiers.
    /// </summary>
    public static Grade Of(int index, int dye, int count)
    {
        if (index >= 100)
        {
            var (metal, fitting, cloth, magic) = Legends[(index - 100) % Legends.Length];
            return new(Legend, metal, fitting, cloth, magic, magic);
        }
        if (index >= 50)
        {
            var (metal, cloth, magic) = EpicThemes[(index - 50) % EpicThemes.Length];
            return new(Epic, metal, Palette.Gold, cloth, magic, magic);
        }
        // Spreads 1 to count over tiers 0 to 5 by whole-number division. With count 10, index 3
        // gives 12 / 10 = 1 and index 10 gives 54 / 10 = 5. With count 5 the last gives 24 / 5 =
        // 4, so tier 5 needs a count of at least 6. Max keeps a count of 0 from dividing by zero.
        return Plain(Math.Clamp((index - 1) * 6 / Math.Max(1, count), 0, 5), dye);
    }
}
