/*
 * Holds the fixed colours of the pictures and the arithmetic that derives further colours from
 * them. The constants are built once by Hex, and shadows and lights are both blends made by Mix,
 * so a change to Mix shifts them all. Tone bundles a colour with its lit and shaded versions, and
 * a plain colour turns into one by implicit conversion. Nothing here changes after it is set up,
 * so calls may come in any order.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>The named colours. Nothing in the game is painted with a colour that does not come from here.</summary>
internal static class Palette
{
    // Line work
    public static readonly SKColor Ink = Hex(0x2B1A16);
    public static readonly SKColor InkSoft = Hex(0x553628);
    public static readonly SKColor InkNight = Hex(0x1A1530);

    // Paper and light
    public static readonly SKColor Cream = Hex(0xFBEBC6);
    public static readonly SKColor Parchment = Hex(0xE9D3A6);
    public static readonly SKColor ParchmentDark = Hex(0xC7A56F);
    public static readonly SKColor Candle = Hex(0xFFD37A);
    public static readonly SKColor Ember = Hex(0xF08A34);

    // Wood
    public static readonly SKColor Oak = Hex(0x9A6A3D);
    public static readonly SKColor Walnut = Hex(0x6F4629);
    public static readonly SKColor Bog = Hex(0x452B20);
    public static readonly SKColor Pine = Hex(0xC29355);

    // Metal
    public static readonly SKColor Brass = Hex(0xC8983F);
    public static readonly SKColor Gold = Hex(0xE9B93E);
    public static readonly SKColor Steel = Hex(0xA9B2B3);
    public static readonly SKColor Iron = Hex(0x6E6E73);
    public static readonly SKColor Rust = Hex(0x9B5632);
    public static readonly SKColor Silver = Hex(0xD3D8D2);
    public static readonly SKColor Bronze = Hex(0xA8703A);

    // Stone, earth
    public static readonly SKColor Stone = Hex(0x9A8F82);
    public static readonly SKColor Slate = Hex(0x5F6068);
    public static readonly SKColor Plaster = Hex(0xC9A877);
    public static readonly SKColor Clay = Hex(0xB0653F);

    // Cloth and dyes
    public static readonly SKColor Brick = Hex(0xB4452F);
    public static readonly SKColor Wine = Hex(0x7E2B33);
    public static readonly SKColor Pumpkin = Hex(0xD77C33);
    public static readonly SKColor Ochre = Hex(0xD7A23F);
    public static readonly SKColor Moss = Hex(0x7B8440);
    public static readonly SKColor Leaf = Hex(0x557A45);
    public static readonly SKColor Fir = Hex(0x2F5244);
    public static readonly SKColor Teal = Hex(0x3B7C79);
    public static readonly SKColor Sky = Hex(0x93B9B7);
    public static readonly SKColor Denim = Hex(0x44658A);
    public static readonly SKColor Royal = Hex(0x38457F);
    public static readonly SKColor Plum = Hex(0x6C4673);
    public static readonly SKColor Rose = Hex(0xC9777A);
    public static readonly SKColor Linen = Hex(0xE4D6B8);
    public static readonly SKColor Leather = Hex(0x8A5530);
    public static readonly SKColor Bone = Hex(0xE6DABB);
    public static readonly SKColor Soot = Hex(0x3A3232);

    // Night
    public static readonly SKColor Dusk = Hex(0x4B4A7C);
    public static readonly SKColor Night = Hex(0x2A2A52);
    public static readonly SKColor Moon = Hex(0xC9D6E6);

    // Magic
    public static readonly SKColor Arcane = Hex(0x6FD0E0);
    public static readonly SKColor Fel = Hex(0xA6DB55);
    public static readonly SKColor Witch = Hex(0xB77BE0);

    /// <summary>
    /// The top byte is forced to 255, so the result is opaque whatever the argument holds there:
    /// 0x2B1A16 becomes 0xFF2B1A16. Transparency has to be added afterwards, as Fade does.
    /// </summary>
    public static SKColor Hex(uint rgb) => new(0xFF000000u | rgb);

    /// <summary>
    /// Blends each channel in a straight line, alpha included, and cuts off fractions: red 43 and
    /// red 251 at 0.5 give 147.
    /// </summary>
    public static SKColor Mix(SKColor a, SKColor b, float t)
    {
        // Without this bound a channel could leave 0..255 and wrap in the byte casts. It also
        // means that Shade goes no further for amounts above 1.
        t = Math.Clamp(t, 0, 1);
        return new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
    }

    /// <summary>
    /// Replaces the alpha instead of scaling it, so a colour that is already translucent loses its
    /// old value. 0.5 gives 127, as the fraction is dropped.
    /// </summary>
    public static SKColor Fade(SKColor c, float alpha) => c.WithAlpha((byte)Math.Clamp(alpha * 255f, 0, 255));

    /// <summary>Darker and cooler: shadows lean to violet, never to black.</summary>
    public static SKColor Shade(SKColor c, float amount = 1) =>
        Mix(c, new((byte)(c.Red * 0.55f + 8), (byte)(c.Green * 0.46f + 4), (byte)(c.Blue * 0.58f + 16), c.Alpha), amount);

    /// <summary>Lighter and warmer: lights lean to candle yellow, never to white.</summary>
    public static SKColor Lit(SKColor c, float amount = 1) => Mix(c, Hex(0xFFEBBE).WithAlpha(c.Alpha), 0.42f * amount);
}

/// <summary>One paint pot: the flat colour with its light and its shadow.</summary>
internal readonly record struct Tone(SKColor Base, SKColor Light, SKColor Dark)
{
    /// <summary>
    /// Stone (154, 143, 130) gets the light (196, 181, 155) and the dark (92, 69, 91).
    /// </summary>
    public static implicit operator Tone(SKColor c) => new(c, Palette.Lit(c), Palette.Shade(c));
    /// <summary>
    /// Only Base is carried on; the returned colour converts back to a Tone, which works out light
    /// and shadow afresh.
    /// </summary>
    public Tone Darker(float amount) => Palette.Shade(Base, amount);
    /// <summary>
    /// An amount of 1 goes 42 percent of the way to the light colour, and larger amounts still have
    /// effect up to about 2.38.
    /// </summary>
    public Tone Lighter(float amount) => Palette.Lit(Base, amount);
    /// <summary>
    /// The alpha of the other colour is blended in too.
    /// </summary>
    public Tone Toward(SKColor other, float amount) => Palette.Mix(Base, other, amount);
}
