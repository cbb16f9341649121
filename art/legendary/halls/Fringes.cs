/*
 * Frames a view with rock, icing, curtains or leaves. Each decoration is, or is returned as, an
 * action on an Ink and a Vault, so they can stand in for one another. Rock, icing and leaves share
 * Edge, which says how far down the roof reaches at a given x. Lengths and gaps come from the dice
 * of the Ink.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What hangs into every view from above, close before the eyes.</summary>
internal static class Fringes
{
    private const int Width = Vault.Width;

    public static void Stalactites(Ink ink, Vault floor)
    {
        // The outline runs along the top to the right and comes back leftwards tooth by tooth, so
        // it closes without crossing itself. Steps of at least 70 exceed a tooth's 56, and the
        // last x is at most 10, so the teeth run out past the left edge.
        List<float> roof = [-20, -20, Width + 20, -20];
        for (float x = Width + 20; x > -120; x -= ink.Dice.Range(70, 130))
            roof.AddRange([x, Edge(x) + ink.Dice.Range(-20, 10), x - 26, Edge(x) + ink.Dice.Range(20, 110), x - 56, Edge(x)]);
        Tone dark = Palette.Mix(floor.Wall, Gloom, 0.62f);
        Rock(ink, Form.Poly([.. roof]), dark);
        var rock = Form.Poly(-20, 760, 120, 820, 200, 1010, 330, 1110, 430, 1130, 520, 1250, 680, 1330, 740, 1460, -20, 1460);
        Rock(ink, rock, dark);
        Rock(ink, rock.Mirror(1280), dark);
    }

    /// <summary>Icing, syrup or cream that has begun to run.</summary>
    public static Action<Ink, Vault> Drips(SKColor colour) => (ink, _) =>
    {
        List<float> roof = [-60, -60, -60, -60, Width + 60, -60, Width + 60, -60];
        // Steps of at least 120 leave gaps between drips 78 wide. The tip of a drip lies 26 below
        // its end, which is 20 to 130 below the edge.
        for (float x = Width + 60; x > -160; x -= ink.Dice.Range(120, 190))
        {
            float end = Edge(x) + ink.Dice.Range(20, 130);
            roof.AddRange([x, Edge(x), x - 26, Edge(x) + 16, x - 30, end, x - 52, end + 26, x - 74, end, x - 78, Edge(x) + 16]);
        }
        ink.Paint(Form.Blob([.. roof]), colour, new(7, 20, 7, 0));
        for (int i = 0; i < 70; i++)
        {
            float x = ink.Dice.Range(0, Width);
            using (ink.Posed(x, ink.Dice.Unit() * (Edge(x) - 30), ink.Dice.Range(0, 180)))
                ink.Paint(Form.Box(-16, -6, 16, 6, 6), ink.Dice.Pick(Palette.Rose, Palette.Teal, Palette.Ochre, Palette.Plum), Fine);
        }
    };

    public static Action<Ink, Vault> Curtains(SKColor colour, bool hasBunting = false) => (ink, _) =>
    {
        Tone cloth = colour;
        // Bunting goes first, so that the side curtains cover the ends of its line.
        if (hasBunting)
            Bunting(ink);
        foreach (int side in Sides)
            using (ink.Posed(1280, 0, 0, side, 1))
            {
                ink.Drape(Form.Blob(780, -40, 780, -40, 900, 300, 1000, 760, 1000, 760, 950, 1100, 940, 1480, 940, 1480, 1320, 1480, 1320, 1480,
                    1320, -40, 1320, -40),
                    cloth.Darker(0.3f), Form.Line(830, 0, 940, 330, 1030, 760, 980, 1440), Form.Line(1270, 0, 1260, 760, 1280, 1440), 7, Large);
                ink.Paint(Form.Ribbon(Form.Line(986, 750, 1120, 790, 1300, 770), _ => 15), Palette.Brass, Medium);
            }
        // Swags are 536 wide but start 496 apart, so neighbours overlap by 40. The tassel at x
        // hangs over the middle of that overlap.
        for (float x = 40; x < Width; x += 496)
        {
            var hem = Form.Line(x - 20, 50, x + 110, 134, x + 248, 158, x + 386, 134, x + 516, 50);
            ink.Drape(Form.Of([new(x - 20, -20), .. hem.Points, new(x + 516, -20)], true), cloth, hem.Scale(1, 0.2f, 0, 0),
                hem.Move(0, -24), 4, Large);
            ink.Paint(Form.Ribbon(hem, _ => 8), Palette.Brass, Fine);
            ink.Paint(Form.Poly(x, 50, x + 18, 150, x - 18, 150), Palette.Brass, Medium);
        }
    };

    public static void Creepers(Ink ink, Vault floor)
    {
        Tone leaf = Palette.Mix(Palette.Leaf, Gloom, 0.3f);
        for (float x = 260; x < Width - 200; x += ink.Dice.Range(110, 220))
        {
            float end = Edge(x) + ink.Dice.Range(60, 150);
            ink.Paint(Form.Ribbon(Form.Line(x, 0, x + 20, end * 0.6f, x - 10, end), t => 8 - 4 * t), leaf, Fine);
            ink.Paint(Form.Oval(x - 10, end, 15, 22), floor.Glow, Fine);
        }
        // Leaves go over the tops of the vines. They reach about 20 past Edge and the vines 60 to
        // 150, so the buds stay in view.
        for (float x = -40; x < Width + 100; x += 240)
            ink.Foliage(Form.Oval(x, 0, 190, Edge(x) + 20), leaf, 56, Large);
        foreach (float x in new[] { 120f, Width - 120 })
            ink.Foliage(Form.Oval(x, 1330, 380, 330), leaf.Darker(0.5f), 70, Large);
    }

    private static void Bunting(Ink ink)
    {
        var line = Form.Line(300, 150, 800, 230, 1280, 170, 1760, 230, 2260, 150);
        ink.Stroke(line, 5, null, 1, 1);
        for (int i = 0; i < 24; i++)
        {
            // Adding 0.5 centres each pennant in its own 24th of the line.
            var (point, angle) = line.Along((i + 0.5f) / 24);
            using (ink.Posed(point.X, point.Y, angle))
                ink.Paint(Form.Poly(-32, 0, 32, 0, 0, 62), (i % 4) switch
                {
                    0 => Palette.Brick,
                    1 => Palette.Ochre,
                    2 => Palette.Teal,
                    _ => Palette.Linen
                }, Fine);
        }
    }

    /// <summary>
    /// Cubing keeps the middle nearly flat and drops steeply at the sides: 96 at x = 1280, 137 at
    /// 640, 426 at 0 or 2560. Abs makes both halves alike.
    /// </summary>
    private static float Edge(float x) => 96 + 330 * MathF.Pow(MathF.Abs(x - 1280) / 1280, 3);
}
