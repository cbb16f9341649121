/*
 * Holds what an event changes about the dealer's booth: the awning's colour, the things on and
 * above the counter, snow and fireworks. Of finds the season by name, and the booth then calls its
 * Trim in a pose whose origin is the counter's edge, so negative heights are above it. The methods
 * below are these trimmings, and several seasons share one.
 */
namespace VantorGames.Art.Market;

/// <summary>What the dealer hangs up for an event.</summary>
/// <param name="Awning">The stripes between the cream ones.</param>
/// <param name="Trim">What lies on his counter and hangs from his roof; 0, 0 of the present pose is the middle of the counter's edge.</param>
internal sealed record Season(SKColor Awning, Action<Ink> Trim)
{
    public bool Snow { get; init; }
    public bool Fireworks { get; init; }

    private static readonly Finish Large = new(6, 16, 5, 0), Medium = new(5, 9, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Names are matched exactly, capitals included. The trimmings are only stored here and run
    /// when a booth is painted.
    /// </summary>
    private static readonly Dictionary<string, Season> All = new()
    {
        ["default"] = new(Palette.Brick, _ => { }), ["crazy"] = new(Palette.Plum, Plenty), ["anniversary"] = new(Palette.Teal, Birthday),
        ["xmas"] = new(Palette.Fir, Christmas) { Snow = true }, ["easter"] = new(Palette.Hex(0x9AB858), Easter),
        ["halloween"] = new(Palette.Pumpkin, Halloween), ["october"] = new(Palette.Hex(0x5E90C4), Beer), ["blackfriday"] = new(Palette.Hex(0x3C3440),
            Sale), ["sale"] = new(Palette.Ochre, Sale), ["newyear"] = new(Palette.Royal, Birthday) { Fireworks = true, Snow = true }
    };

    /// <summary>"defaultwinter" and "salewinter" are the same with snow.</summary>
    public static Season Of(string name)
    {
        // "salewinter" loses its ending and finds "sale"; an unknown name falls back to "default".
        // The with expression makes a copy, so the entry in All keeps its own weather.
        bool winter = name.EndsWith("winter", StringComparison.Ordinal);
        var season = All.GetValueOrDefault(winter ? name[..^"winter".Length] : name) ?? All["default"];
        return winter ? season with { Snow = true } : season;
    }

    /// <summary>
    /// Needs at least one colour, because the flags take theirs by the remainder of colours.Length.
    /// </summary>
    private static void Bunting(Ink ink, float y, params ReadOnlySpan<SKColor> colours)
    {
        ink.Stroke(Form.Line(-440, y, 0, y + 60, 440, y), 5, null, 1, 1);
        for (int i = 0; i < 11; i++)
        {
            // Follows the sag of the cord: 193600 is 440 squared, half the cord's width, and must
            // change with it. The flag at x = 0 hangs 60 below y, those at -400 and 400 only about
            // 10.
            float x = -400 + i * 80, top = y + 60 * (1 - x * x / 193600);
            ink.Paint(Form.Poly(x - 28, top, x + 28, top, x, top + 56), colours[i % colours.Length], Fine);
        }
    }

    private static void Plenty(Ink ink)
    {
        foreach (var (x, y, s) in new[] { (-330f, -70f, 190f), (-230f, -40f, 130f), (330f, -80f, 200f), (230f, -36f, 120f) })
            GameIcon.On(ink, Sign.Mushroom, x, y, s);
        Bunting(ink, -690, Palette.Brick, Palette.Candle, Palette.Teal);
    }

    private static void Birthday(Ink ink)
    {
        Bunting(ink, -690, Palette.Brick, Palette.Ochre, Palette.Teal, Palette.Plum);
        for (int i = 0; i < 2; i++)
            ink.Paint(Form.Box(-390 + i * 36, -70 - i * 62, -190 - i * 36, -4 - i * 62, 12), i == 0 ? Palette.Rose : Palette.Cream, Large);
        for (int i = 0; i < 3; i++)
            Props.Candle(ink, -330 + i * 40, -130, 54);
        foreach (var (x, y, tone) in new[] { (350f, -330f, Palette.Brick), (410f, -400f, Palette.Ochre), (300f, -420f, Palette.Denim) })
        {
            // The three strings meet at 350, -60. Each begins inside its balloon, which is painted
            // afterwards and hides the end.
            ink.Stroke(Form.Line(x, y + 50, 350, -60), 4);
            ink.Paint(Form.Oval(x, y, 46, 56), tone, Medium);
            ink.Fill(Form.Oval(x - 15, y - 20, 10, 14), Palette.Fade(Palette.Cream, 0.7f));
        }
    }

    private static void Christmas(Ink ink)
    {
        Plants.Tree(ink, -330, 0, 330, Palette.Hex(0x4E7A50), TreeKind.Fir, 0, true);
        // The remainder sends the balls left, middle and right in turn while they climb by 26:
        // number 5 hangs at -275, -200.
        for (int i = 0; i < 8; i++)
            ink.Paint(Form.Oval(-330 + (i % 3 - 1) * (20 + i * 7), -70 - i * 26, 12, 12), i % 2 == 0 ? Palette.Brick : Palette.Gold, Fine);
        foreach (var (x, s, tone) in new[] { (250f, 90f, Palette.Brick), (350f, 120f, Palette.Leaf) })
        {
            // Stands on the edge, because its bottom is at 0; both ribbons are measured from x and
            // s and follow the parcel's size.
            ink.Paint(Form.Box(x - s / 2, -s, x + s / 2, 0, 4), tone, Large);
            ink.Fill(Form.Box(x - 9, -s, x + 9, 0), Palette.Candle);
            ink.Fill(Form.Box(x - s / 2, -s * 0.6f, x + s / 2, -s * 0.42f), Palette.Candle);
        }
    }

    private static void Easter(Ink ink)
    {
        // The eggs come before the basket, whose front hides their lower halves. Every second one
        // lies 20 higher.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(-400 + i * 32, -70 - i % 2 * 20, 30, 40),
                new[] { Palette.Rose, Palette.Sky, Palette.Candle, Palette.Leaf }[i % 4], Medium);
        ink.Paint(Form.Blob(-430, -64, -430, -64, -180, -64, -180, -64, -210, 0, -210, 0, -400, 0, -400, 0), Palette.Pine, Large);
        // The lines are 48 apart at the top and 44 at the bottom, because the basket narrows
        // downwards.
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(-416 + i * 48, -58, -392 + i * 44, -4), 5, Palette.Walnut, 1, 1);
        for (int i = 0; i < 5; i++)
        {
            float x = 230 + i * 44;
            ink.Stroke(Form.Line(x, 0, x + 4, -100), 7, Palette.Leaf, 1, 1);
            ink.Paint(Form.Blob(x - 18, -140, x - 18, -140, x, -120, x + 20, -142, x + 20, -142, x + 18, -96, x + 2, -84, x - 16, -98),
                i % 2 == 0 ? Palette.Brick : Palette.Candle, Fine);
        }
    }

    private static void Halloween(Ink ink)
    {
        // All measures are parts of r, so one drawing serves three sizes. The middle lies 0.84 r
        // above the edge, the same as half the height, so each pumpkin rests on the counter.
        foreach (var (x, r) in new[] { (-340f, 88f), (-210f, 56f), (340f, 100f) })
        {
            ink.Paint(Form.Oval(x, -r * 0.84f, r, r * 0.84f), Palette.Hex(0xDD8430), Large);
            foreach (float k in new[] { -0.5f, 0, 0.5f })
                ink.Stroke(Form.Line(x + k * r * 0.6f, -r * 1.6f, x + k * r * 1.2f, -r * 0.8f, x + k * r * 0.6f, -r * 0.06f), r * 0.06f,
                    Palette.Fade(Palette.Rust, 0.8f));
            foreach (int s in Sides)
                ink.Paint(Form.Poly(x + s * r * 0.14f, -r * 0.8f, x + s * r * 0.56f, -r * 0.84f, x + s * r * 0.36f, -r * 1.2f), Palette.Candle, Fine);
            ink.Paint(Form.Blob(x - r * 0.6f, -r * 0.6f, x - r * 0.6f, -r * 0.6f, x - r * 0.2f, -r * 0.46f, x, -r * 0.56f, x + r * 0.2f, -r * 0.46f,
                x + r * 0.6f, -r * 0.62f, x + r * 0.6f, -r * 0.62f, x, -r * 0.16f), Palette.Candle, Fine);
            ink.Paint(Form.Ribbon(Form.Line(x, -r * 1.6f, x + r * 0.1f, -r * 1.8f, x + r * 0.34f, -r * 1.9f), _ => r * 0.09f), Palette.Moss, Fine);
        }
        Setting.Web(ink, -440, -700, 260, 1);
    }

    private static void Beer(Ink ink)
    {
        Bunting(ink, -690, Palette.Hex(0x5E90C4), Palette.Cream);
        foreach (float x in new[] { -370f, -270f, 260f })
            Props.Mug(ink, x, 0, 130, Palette.Pine);
        // The pretzel is one line drawn twice: the dark stroke of 26 shows 4.5 on each side of the
        // brown one of 17 and becomes its outline. The order must stay.
        foreach (var (width, tone) in new[] { (26f, Palette.Ink), (17f, Palette.Hex(0xB8703A)) })
            ink.Stroke(Form.Line(320, -20, 400, -100, 440, -40, 380, -20, 330, -100, 290, -50, 370, -16), width, tone, 1, 1);
    }

    private static void Sale(Ink ink)
    {
        foreach (var (x, y, s, turn) in new[]
        {
            (-340f, -110f, 1.7f, -8f), (350f, -140f, 2f, 12f), (-390f, -560f, 1.3f, 6f), (400f, -560f, 1.3f, -10f)
        })
            using (ink.Posed(x, y, turn, s))
            using (ink.Posed(-64, -66))
                EventIcons.Tag(ink, Palette.Brick);
    }
}
