/*
 * Keeps the rooms of the legendary dungeon in one table, keyed by bundle name; an entry joins a
 * number, a Chamber built by Room, two colours and a method that draws the furnishings. Those
 * methods share one form: they take the ink, a centre x and a number n, and derive from n which
 * variant to draw, so that repeats of one motif differ. Some rooms also set Middle to a drawing
 * that takes only the ink and chooses its own places across the picture. Whatever is painted later
 * covers what came earlier, so the order of statements decides what stands in front.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// The floors of the four legends, by the names of their bundles: sweets, the mine, the wizard's tower and the party that never ends.
/// </summary>
internal static class Storeys
{
    /// <summary>
    /// These must stay above All: static fields are initialised in the order they are written, and
    /// All takes the colours over into its rooms. Below it, they would still be transparent black
    /// at that moment.
    /// </summary>
    private static readonly SKColor Fire = Palette.Hex(0xD88848), Pink = Palette.Hex(0xE898A8), Blue = Palette.Hex(0x88A8D8),
        Green = Palette.Hex(0x98C080), Violet = Palette.Hex(0xB090D8);

    /// <summary>
    /// Beams come only with plank walls and posts not at all, so an entry just picks surfaces and
    /// colours. Wood and panels keep their defaults unless named, as the plaster rooms do with
    /// panels of 1 or 0.8.
    /// </summary>
    private static Chamber Room(Walls wall, uint colour, Floors floor, uint ground, uint wood = 0x6E4529, float panels = 0) =>
        new(wall, Palette.Hex(colour), floor, Palette.Hex(ground))
        {
            Posts = [], Beams = wall == Walls.Planks, Wood = Palette.Hex(wood), Panels = panels
        };

    /// <summary>
    /// Keys are matched exactly, and asking for an absent one throws. A key written twice would not
    /// throw: the indexer form lets the later entry silently replace the earlier. The numbers
    /// differ from room to room, and their tens digit moves on with the legend.
    /// </summary>
    public static readonly Dictionary<string, LegendRoom> All = new()
    {
        ["treat_rooms01"] = new(301, Room(Walls.Planks, 0xB8854E, Rooms.Floors.Boards, 0x9A6A44), Palette.Hex(0x7A6A62), Fire, Biscuits),
        ["treat_rooms02"] = new(302, Room(Walls.Stone, 0x5A4860, Rooms.Floors.Tiles, 0x6E5A70), Palette.Hex(0x66587A), Pink, Canes),
        ["treat_rooms03"] = new(303, Room(Walls.Cave, 0xB47A3C, Rooms.Floors.Earth, 0x9A6634), Palette.Hex(0x7A6658), Fire, Drops),
        ["treat_rooms04"] = new(304, Room(Walls.Brick, 0xA85840, Rooms.Floors.Flags, 0x7A5048), Palette.Hex(0x70545C), Palette.Hex(0xF07038), Ovens),
        ["gloria_rooms01"] = new(311, Room(Walls.Cave, 0x8A7468, Rooms.Floors.Earth, 0x8A6C58), Palette.Hex(0x66607A), Fire, Shafts),
        ["gloria_rooms02"] = new(312, Room(Walls.Stone, 0x6E8A94, Rooms.Floors.Flags, 0x4E7A8A), Palette.Hex(0x5C708A), Blue, Flood),
        ["gloria_rooms03"] = new(313, Room(Walls.Cave, 0x6A5E84, Rooms.Floors.Earth, 0x5E5474), Palette.Hex(0x5A5680), Violet,
            (ink, x, n) => Setting.Crystal(ink, x, 1060, 240 + n % 3 * 40, n % 2 == 0 ? Palette.Witch : Palette.Arcane)),
        ["gloria_rooms04"] = new(314, Room(Walls.Cave, 0x7E4448, Rooms.Floors.Earth, 0x6E4448), Palette.Hex(0x6A4C5C), Palette.Hex(0xF06048), Heart),
        ["wizard_rooms01"] = new(321, Room(Walls.Plaster, 0xA898B8, Rooms.Floors.Tiles, 0x8E809C, 0x5E4668, 1), Palette.Hex(0x70688A), Violet, Hats),
        ["wizard_rooms02"] = new(322, Room(Walls.Planks, 0x8E6644, Rooms.Floors.Boards, 0x7A5038), Palette.Hex(0x6C6070), Fire, Shelves),
        ["wizard_rooms03"] = new(323, Room(Walls.Brick, 0x8AA080, Rooms.Floors.Flags, 0x7A8A70), Palette.Hex(0x6E7C74), Green, Pots),
        ["wizard_rooms04"] = new(324, Room(Walls.Stone, 0x7A7A9C, Rooms.Floors.Boards, 0x6A5468), Palette.Hex(0x605C84), Blue, Study),
        ["birthday_rooms01"] = new(331, Room(Walls.Plaster, 0xB8909C, Rooms.Floors.Boards, 0x94644C, 0x7E4658, 1), Palette.Hex(0x7A6878), Fire,
            Coats)
        { Middle = Garlands }, ["birthday_rooms02"] = new(332, Room(Walls.Cloth, 0x6A5A9C, Rooms.Floors.Tiles, 0x9A88B8, 0x4A4478),
                Palette.Hex(0x6A6490), Pink, Dancers)
        { Middle = Ball },
        ["birthday_rooms03"] = new(333, Room(Walls.Plaster, 0xD0A878, Rooms.Floors.Tiles, 0xC09A78, 0x8A5638, 1), Palette.Hex(0x80706C), Fire,
            Buffet)
        { Middle = Garlands },
        ["birthday_rooms04a"] = new(334, Room(Walls.Brick, 0x80605C, Rooms.Floors.Earth, 0x7A5C4C), Palette.Hex(0x645870), Fire, (ink, x, n) =>
        {
            // The big cask goes first and the smaller one, 190 higher and a little to the right,
            // is painted over it.
            Props.Cask(ink, x, 960, 110, Palette.Oak);
            Props.Cask(ink, x + 40, 770, 86, Palette.Oak);
            Props.Bottle(ink, x - 130, 1060, 130, Palette.Fir, n % 3);
        }),
        ["birthday_rooms04b"] = new(335, Room(Walls.Plaster, 0xF0C8C4, Rooms.Floors.Tiles, 0xE8C8A0, 0xC87A84, 0.8f), Palette.Hex(0x8A7A82), Pink,
            Cakes)
        { Middle = Garlands }
    };

    private static void Biscuits(Ink ink, float x, int n)
    {
        // Built from the floor up, at y 1050, 988, 926 and 864. The step of 62 is less than the 76
        // a biscuit is high, so each one overlaps the biscuit below and the stack has no gaps.
        // Half widths shrink from 120 to 93.
        for (int i = 0; i < 4; i++)
        {
            float y = 1050 - i * 62;
            ink.Paint(Form.Oval(x + i % 2 * 12, y, 120 - i * 9, 38).Wobble(i + n, 5, 18), Palette.Hex(0xC8904C), Large);
            for (int k = 0; k < 4; k++)
                ink.Fill(Form.Oval(x - 70 + k * 46, y - 8 + k % 2 * 12, 13, 7), Palette.Hex(0x5A3424));
        }
    }

    private static void Canes(Ink ink, float x, int n)
    {
        // The few points of the crook are resampled so that the ribbon bends smoothly and Along
        // can find places at even steps.
        var line = Form.Line(x, 1080, x, 700, x + 10, 600, x + 90, 580, x + 130, 660).Resample(60);
        ink.Paint(Form.Ribbon(line, _ => 25), Palette.Cream, Large);
        for (int i = 0; i < 14; i++)
        {
            // The fractions run from 0.02 to about 0.95, so the last stripe still lies on the
            // cane. Along gives both place and angle.
            var (p, a) = line.Along(i / 14f + 0.02f);
            // Each stripe is drawn about 0, 0 and turned with the cane. The using puts the pose
            // back, or the turns would pile up from stripe to stripe.
            using (ink.Posed(p.X, p.Y, a))
                ink.Fill(Form.Poly(-10, -24, 12, -24, 22, 24, 0, 24), n % 2 == 0 ? Palette.Brick : Palette.Hex(0x3E3044));
        }
    }

    private static void Drops(Ink ink, float x, int n)
    {
        Tone toffee = Palette.Hex(0xD8923C);
        // The strand starts at -20, above the picture, so its upper end is never seen. Its tip
        // hangs 30 lower for each step of n, without a limit: 420 at n = 0, 510 at n = 3, and it
        // would reach the pool's top at 960 when n is 18.
        ink.Paint(Form.Blob(x - 80, -20, x - 80, -20, x - 40, 300, x - 14, 420 + n * 30, x + 14, 420 + n * 30, x + 50, 280, x + 90, -20, x + 90, -20),
            toffee, Large);
        ink.Paint(Form.Blob(x - 160, 1080, x - 110, 1010, x, 960, x + 120, 1000, x + 170, 1080, x, 1110), toffee, Large);
        ink.Fill(Form.Oval(x - 40, 1010, 40, 13), Palette.Fade(Palette.Cream, 0.6f));
    }

    private static void Ovens(Ink ink, float x, int n)
    {
        // Corners run clockwise from the top left; the foot is 20 wider than the top. The dark
        // mouth must cover the bricks and the flames the mouth, so these three steps keep their
        // order.
        ink.Masonry(new(new(x - 150, 620), new(x + 150, 620), new(x + 160, 1060), new(x - 160, 1060)), Palette.Hex(0x8A4A3C), 5, 80, Medium);
        Setting.Arch(ink, x, 1040, 190, 230, Palette.Hex(0x2E1218));
        ink.Flames(x, 1036, 150, 170 + n % 2 * 30);
    }

    private static void Shafts(Ink ink, float x, int n)
    {
        ink.Board(new Patch(new(x - 36, 160), new(x + 36, 160), new(x + 42, 1040), new(x - 42, 1040)).Turned, Palette.Hex(0x8A5C38), Large, 4);
        // Even places get a lamp and a hammer, odd ones a barrel, so neighbouring props are not
        // alike.
        if (n % 2 == 0)
        {
            HangingLamp(ink, x + 100, 360, 44, 190);
            GameIcon.On(ink, Sign.Hammer, x + 110, 980, 150);
        }
        else
            Props.Barrel(ink, x + 120, 1080, 140, 160, Palette.Oak);
    }

    private static void Flood(Ink ink, float x, int n)
    {
        Halls.Column(ink, x, 1000, 900, Palette.Hex(0x8AA4AC));
        // Half transparent and painted after the column, so that the column's foot shows through
        // the water.
        ink.Fill(Form.Oval(x, 1060, 260, 50), Palette.Fade(Palette.Hex(0x9AD0DC), 0.5f));
        ink.Stroke(Form.Line(x - 170, 1060, x, 1052, x + 170, 1064), 7, Palette.Fade(Palette.Cream, 0.6f));
        if (n % 2 == 1)
            Props.Barrel(ink, x + 120, 1090, 120, 100, Palette.Oak, shadow: false);
    }

    private static void Heart(Ink ink, float x, int n)
    {
        // AddStroke only gathers the five cracks; FlushStrokes then paints them together in one
        // colour, so it has to follow the loop. The rock comes later and hides what lies behind
        // it.
        for (int i = 0; i < 5; i++)
            ink.AddStroke(Form.Line(x - 130 + i * 60, 180 + i * 37, x - 90 + i * 50, 520, x - 130 + i * 64, 960), 20, 0.2f, 0.1f);
        ink.FlushStrokes(Palette.Ember);
        Land.Rock(ink, x, 1080, 190 + n * 10, Palette.Hex(0x6A4048));
        ink.Flames(x + 20, 1010, 90, 110);
    }

    private static void Hats(Ink ink, float x, int n)
    {
        ink.Paint(Form.Box(x - 10, 620, x + 10, 1060, 4), Palette.Walnut, Medium);
        // Adding n turns the order of the three signs: n = 1 gives Wizard, Guard, Witch from left
        // to right. Math.Abs(i - 1) is 0 only for the middle one, which therefore sits 70 higher
        // than its neighbours.
        for (int i = 0; i < 3; i++)
            GameIcon.On(ink, (i + n) % 3 == 0 ? Sign.Witch : (i + n) % 3 == 1 ? Sign.Wizard : Sign.Guard, x + (i - 1) * 96,
                620 + Math.Abs(i - 1) * 70, 150);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Ribbon(Form.Line(x, 1030, x + s * 90, 1074), _ => 10), Palette.Walnut, Medium);
    }

    private static void Shelves(Ink ink, float x, int n)
    {
        // Rows lie 175 apart, from 420 down to 945. The books of a row go before its board, so
        // that the board is painted over their feet.
        for (int row = 0; row < 4; row++)
        {
            Books(ink, x - 150, x + 150, 420 + row * 175, 140);
            Shelf(ink, x - 170, x + 170, 420 + row * 175, Palette.Hex(0x6E4A30));
        }
        if (n % 2 == 0)
            Props.Candle(ink, x + 190, 1080, 150);
    }

    private static void Pots(Ink ink, float x, int n)
    {
        // The leaves reach down to at least 970, past the pot's rim at 950, so the pot has to be
        // painted last to hold them.
        ink.Foliage(Form.Oval(x, 800, 150, 170 + n % 3 * 30), n % 2 == 0 ? Palette.Leaf : Palette.Moss, 46, Large);
        // Here i * 61 % 160 scatters the blooms without dice: they fall at 720, 781, 842, 743 and
        // 804, the same each time.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Oval(x - 90 + i * 46, 720 + i * 61 % 160, 26, 24),
                new[] { Palette.Rose, Palette.Candle, Palette.Witch }[(i + n) % 3], Medium);
        ink.Paint(Form.Poly(x - 110, 950, x + 110, 950, x + 80, 1080, x - 80, 1080), Palette.Clay, Large);
    }

    private static void Study(Ink ink, float x, int n)
    {
        // The counter is 190 high on a floor at 1080, which puts its top at 890. The things on it
        // are placed to suit, so a new height means moving them too.
        Counter(ink, x - 160, x + 160, 1080, 190, Palette.Hex(0x6A4A5E), 2);
        if (n % 2 == 0)
        {
            ink.Paint(Form.Oval(x, 800, 84, 84), Palette.Hex(0x8A78D0), Large);
            ink.Fill(Form.Oval(x - 26, 770, 20, 15), SKColors.White);
        }
        else
        {
            Setting.Skull(ink, x - 60, 892, 100);
            Props.Candle(ink, x + 60, 892, 130);
        }
        for (int i = 0; i < 4; i++)
            ink.Rune(x - 110 + i * 74, 420 + i % 2 * 60, 66, i + n, Palette.Cream, Palette.Arcane);
    }

    private static void Coats(Ink ink, float x, int n)
    {
        ink.Paint(Form.Box(x - 190, 480, x + 190, 500, 5), Palette.Walnut, Medium);
        // Coats hang 94 apart but are 112 wide, so each covers the edge of the one before. Four
        // coats draw on five cloths, which leaves one out on each rail: n = 1 starts at Denim and
        // omits Wine.
        for (int i = 0; i < 4; i++)
        {
            float cx = x - 140 + i * 94;
            Tone cloth = new[] { Palette.Wine, Palette.Denim, Palette.Moss, Palette.Plum, Palette.Ochre }[(i + n) % 5];
            ink.Paint(Form.Blob(cx - 16, 500, cx + 16, 500, cx + 50, 560, cx + 56, 860, cx + 56, 860, cx - 56, 860, cx - 56, 860, cx - 50, 560),
                cloth, Large);
            ink.Stroke(Form.Line(cx, 530, cx + 4, 850), 5);
        }
    }

    /// <summary>
    /// The figure goes straight onto the canvas beneath the ink. Pose and last argument both change
    /// with the parity of n, so neighbours do not mirror one another's stance.
    /// </summary>
    private static void Dancers(Ink ink, float x, int n) =>
        HeroFigure.Place(ink.Canvas, Cast.Roll(n + 3), HeroPose.Of(n % 2 == 0 ? "cheer" : "dodge"), x, 1070, 470, n % 2 == 0);

    private static void Buffet(Ink ink, float x, int n)
    {
        Counter(ink, x - 190, x + 190, 1080, 180, Palette.Cream, 0);
        // Four signs for four places: the whole set is on the table whatever n is, only starting
        // elsewhere.
        for (int i = 0; i < 4; i++)
            GameIcon.On(ink, new[] { Sign.Constitution, Sign.Fruit, Sign.Tavern, Sign.Mushroom }[(i + n) % 4], x - 130 + i * 88,
                850 - i % 2 * 14, 120);
    }

    private static void Cakes(Ink ink, float x, int n)
    {
        for (int i = 0; i < 3; i++)
        {
            // Tiers stand at 1080, 960 and 840, each 120 high, with half widths of 170, 124 and
            // 78. The top of the cake is thus 720, where the candle is set.
            float w = 170 - i * 46, y = 1080 - i * 120;
            ink.Paint(Form.Box(x - w, y - 120, x + w, y, 14), (i + n) % 2 == 0 ? Palette.Cream : Palette.Rose, Large);
            // Tiers carry 7, 5 and 3 cherries, and the spacing divides by one less, so the first
            // and last sit 26 in from the sides. A fourth tier would have a single cherry and
            // divide by zero, giving it no valid place.
            for (int k = 0; k < 7 - i * 2; k++)
                ink.Paint(Form.Oval(x - w + 26 + k * (2 * w - 52) / (6 - i * 2), y - 118, 25, 17), Palette.Brick, Fine);
        }
        Props.Candle(ink, x, 722, 110);
    }

    private static void Garlands(Ink ink)
    {
        for (int i = 0; i < 15; i++)
        {
            // Fifteen pennants from x 60 to 2524, with gaps of 76 between them; the sine lets the
            // row sag and rise between 150 and 230.
            float x = 60 + i * 176, y = 190 + 40 * MathF.Sin(i * 1.3f);
            ink.Paint(Form.Poly(x - 50, y, x + 50, y, x, y + 92), new[] { Palette.Brick, Palette.Ochre, Palette.Teal, Palette.Plum }[i % 4], Medium);
        }
    }

    private static void Ball(Ink ink)
    {
        // The cord ends at 240, a little below the ball's top at 222, and the ball painted over it
        // hides the end.
        ink.Stroke(Form.Line(1280, -10, 1280, 240), 8, null, 1, 1);
        var ball = Form.Oval(1280, 330, 110, 108);
        ink.Paint(ball, Palette.Silver, Large);
        // Sixty tiles in ten columns and six rows, clipped to the ball because the grid's corners
        // lie outside it. Since 70 % 4 is 2, a row starts two colours on from the one above, so no
        // tile matches the tile over it.
        using (ink.Within(ball))
            for (int i = 0; i < 60; i++)
                ink.Fill(Form.Box(1176 + i % 10 * 22, 226 + i / 10 * 36, 1192 + i % 10 * 22, 252 + i / 10 * 36, 2),
                    Palette.Fade(new[] { Palette.Rose, Palette.Arcane, Palette.Candle, SKColors.White }[i * 7 % 4], 0.7f));
        // Drawn once the clip is lifted, so that the line keeps its full width and covers the cut
        // edges of the tiles.
        ink.Contour(ball, 7);
        for (int i = 0; i < 18; i++)
            ink.Spark(380 + i * 107, 420 + i * 97 % 420, 30, Palette.Cream);
    }
}
