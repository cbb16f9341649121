/*
 * Turns an item number into a tier from 0 to 9 with a matching set of tones and colours. Of works
 * out the tier, draws three colours from the dice and fills the record from a table. The
 * properties are then computed from Tier and Magic, so their thresholds can change without
 * touching that table.
 */
namespace VantorGames.Art.Items;

/// <summary>What a weapon is made of. Ten grades, from rubbish to legend; ten items share a grade.</summary>
public sealed record WeaponGrade(int Tier, Tone Metal, Tone Fitting, Tone Grip, SKColor Gem, SKColor Magic)
{
    public bool Shabby => Tier <= 1;
    public bool Jewelled => Tier >= 5;
    /// <summary>
    /// Begins at the same tier as Glow, so the two thresholds should move together.
    /// </summary>
    public bool Runic => Tier >= 6;
    /// <summary>Light letters on dark metal, dark letters on gold.</summary>
    public SKColor RuneColor => Tier == 9 ? Palette.Mix(Magic, Palette.Ink, 0.55f) : Palette.Mix(Magic, Palette.Cream, 0.55f);
    /// <summary>Grows with the grade: legends are drawn larger and broader than rubbish.</summary>
    public float Bulk => 0.86f + 0.032f * Tier;

    /// <summary>The glow round magic things; better ones shine further.</summary>
    public Aura? Glow => Tier switch
    {
        6 => new(Magic, 14, 0.45f),
        7 => new(Magic, 20, 0.7f),
        8 => new(Magic, 26, 0.9f),
        9 => new(Palette.Mix(Magic, Palette.Candle, 0.4f), 34, 1f),
        _ => null
    };

    public static WeaponGrade Of(int index, Dice dice)
    {
        // Numbers 1 to 10 give tier 0, 11 gives 1, and 91 and above give 9. Zero and negative
        // numbers also end at 0.
        int tier = Math.Clamp((index - 1) / 10, 0, 9);
        // The three picks are made before the table is read, even for tiers that ignore some of
        // them, so the number of picks does not depend on the tier. Tiers 7 to 9 drop the gem and
        // use magic in its place.
        var magic = dice.Pick(Palette.Arcane, Palette.Ember, Palette.Fel, Palette.Witch, Palette.Hex(0xFF6E5A), Palette.Hex(0x7FB4FF));
        var gem = dice.Pick(Palette.Brick, Palette.Teal, Palette.Plum, Palette.Denim, Palette.Leaf, Palette.Pumpkin);
        Tone leather = dice.Pick(Palette.Leather, Palette.Wine, Palette.Fir, Palette.Royal, Palette.Plum);
        return tier switch
        {
            0 => new(0, Palette.Hex(0xA88862), Palette.Walnut, Palette.ParchmentDark, gem, magic),
            1 => new(1, Palette.Mix(Palette.Hex(0x9A938E), Palette.Rust, 0.28f), Palette.Mix(Palette.Iron, Palette.Rust, 0.2f), Palette.Linen, gem, magic),
            2 => new(2, Palette.Hex(0x8B8E92), Palette.Iron, Palette.Leather, gem, magic),
            3 => new(3, Palette.Steel, Palette.Bronze, Palette.Leather, gem, magic),
            4 => new(4, Palette.Hex(0xB9C3C4), Palette.Brass, leather, gem, magic),
            5 => new(5, Palette.Silver, Palette.Gold, leather, gem, magic),
            6 => new(6, Palette.Mix(Palette.Hex(0x86A6BE), gem, 0.18f), Palette.Gold, leather, gem, magic),
            7 => new(7, Palette.Mix(Palette.Hex(0x4C4862), magic, 0.10f), Palette.Silver, leather, magic, magic),
            8 => new(8, Palette.Mix(Palette.Silver, magic, 0.62f), Palette.Gold, Palette.Soot, magic, magic),
            _ => new(9, new Tone(Palette.Hex(0xF5C542), Palette.Hex(0xFFF3B8), Palette.Hex(0xB5642B)), Palette.Hex(0xF3E7C4), leather, magic, magic)
        };
    }
}
