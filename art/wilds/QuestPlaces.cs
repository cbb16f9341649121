/*
 * Paints quest backdrops in code on a canvas 2560 by 1440. Render turns a number into a row of the
 * table All, which pairs a palette of land colours with a painting method, and hands
 * Studio.Background a callback that runs that method with its palette. A painter works from far to
 * near: sky or country first, then ground, buildings and props, and last the verge and the light.
 * Nothing sorts the shapes by depth, so the order of calls decides what covers what. Places share
 * the palettes and finishes here, and small helpers such as Post, Ship, Skull and Snowman draw
 * single props at a given point.
 */
using static VantorGames.Art.Places.TreeKind;

namespace VantorGames.Art.Wilds;

/// <summary>Where jobs lead: 21 places, each with a stage in front on which people can stand and fight.</summary>
internal static partial class QuestPlaces
{
    /// <summary>
    /// Shared finishes for big, middling and small shapes, with the first three numbers falling
    /// from one to the next. A shape that suits none of them builds its own in the call.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Green and Dawn set no Ambient, Light or Leaf and so keep what Land gives by itself; the
    /// others override only what they name. Several places share one palette, so a colour changed
    /// here changes all of them.
    /// </summary>
    private static readonly Land Green = new(Sky.Noon, Palette.Hex(0xA9BCAC), Palette.Hex(0x8FA350), Palette.Hex(0xD9BE88)),
        Dawn = new(Sky.Morning, Palette.Hex(0xC4AEA4), Palette.Hex(0x9AA250), Palette.Hex(0xE0C08A)),
        Dusk = new(Sky.Evening, Palette.Hex(0x8E7A9E), Palette.Hex(0x6E7A4C), Palette.Hex(0xC49A78))
        {
            Ambient = Palette.Hex(0x766C7C), Leaf = Palette.Hex(0x56704A)
        },
        Dark = new(Sky.Night, Palette.Hex(0x5E6A94), Palette.Hex(0x5A6A58), Palette.Hex(0x9A9088))
        {
            Ambient = Palette.Hex(0x5C5C8E), Light = Palette.Hex(0x7C84B4), Leaf = Palette.Hex(0x4E6A58)
        },
        Frost = new(Sky.Winter, Palette.Hex(0xB8C8D8), Palette.Hex(0xE6EAEE), Palette.Hex(0xD2D8E2))
        {
            Ambient = Palette.Hex(0x888C98), Light = Palette.Hex(0xA0A09C), Leaf = Palette.Hex(0x6A8A80), Snow = true
        },
        Sand = new(Sky.Noon, Palette.Hex(0xDCC4A0), Palette.Hex(0xE0BC7C), Palette.Hex(0xEBCF96)) { Leaf = Palette.Hex(0x7C9A4A) },
        Mist = new(Sky.Storm, Palette.Hex(0x8A9490), Palette.Hex(0x6A7650), Palette.Hex(0x9A8C6C))
        {
            Ambient = Palette.Hex(0x7A7C7C), Light = Palette.Hex(0x8C8C7C), Leaf = Palette.Hex(0x5C6E4A)
        };

    /// <summary>
    /// A place's number is its position plus one, so a row put in the middle renumbers those after
    /// it; add new ones at the end. Static fields are set in the order they are written, so this
    /// table must stay below the palettes it reads. Volcano's "with" makes a changed copy and
    /// leaves Dusk as it is for the other places.
    /// </summary>
    private static readonly (Land Land, Action<Ink, LightMap, Land> Paint)[] All =
    [
        (Green, Mill), (Dark, DeepWood), (Dawn, Pass), (Mist, Swamp), (Green, Coast), (Sand, Desert), (Frost, IceCave), (Dark, Graveyard),
        (Dusk, Ruin), (Dawn, Village), (Dusk, Mine),
        (Green, Waterfall), (Dusk, Fields),
        (Dusk with { Near = Palette.Hex(0x6A5650), Far = Palette.Hex(0x7A5E6A), Path = Palette.Hex(0x8E7468) }, Volcano), (Dawn, MushroomWood),
        (Dawn, Harbour), (Green, TrollBridge),
        (Mist, Battlefield), (Frost, Hermit), (Dusk, StoneCircle), (Green, TreeTown)
    ];

    public static int Count => All.Length;

    /// <summary>Numbers count from 1; higher ones begin anew.</summary>
    public static SKImage Render(int number)
    {
        // Max comes before the remainder because C# keeps the sign of a negative number, which
        // would give an index below 0. So 0 and -5 both show place 1, 21 gives index 20, and 22
        // gives 21 % 21 = 0, the first again.
        var (land, paint) = All[(Math.Max(1, number) - 1) % All.Length];
        // The number goes in before it is wrapped: 1 and 22 share a painter, but Background gets
        // 41 for one and 62 for the other.
        return Studio.Background(2560, 1440, number + 40, land.Ambient, (ink, light) => paint(ink, light, land));
    }

    private static void Mill(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 2);
        land.Ground(ink, 780);
        land.Road(ink, 1700, 740);
        land.Trees(ink, 800,
            [(140, 230, Oak), (330, 160, Fir), (480, 190, Apple), (960, 120, Fir), (1080, 140, Poplar), (1150, 120, Poplar), (2180, 200, Oak), (2420,
                290, Apple), (2300, 150, Fir)]);
        ink.CastShadow(1720, 800, 150, 24, 0.45f);
        House.Tower(ink, 1700, 800, 190, 250, Palette.Hex(0xC9B292), Palette.Hex(0x8A5A48), -0.12f, true);
        // The sails stand at 24, 114, 204 and 294 degrees. Posed puts the origin on the hub, so
        // each sail is drawn as if upright, from 0 up to -176, and the end of the using block
        // takes the pose off before the next turn.
        for (int i = 0; i < 4; i++)
            using (ink.Posed(1682, 522, i * 90 + 24, 1.25f))
            {
                ink.Paint(Form.Box(-6, -176, 6, 0, 2), Palette.Leather, Fine);
                ink.Paint(Form.Poly(6, -172, 46, -168, 42, -40, 6, -36), Palette.Linen, Medium);
                for (int k = 0; k < 4; k++)
                    ink.Stroke(Form.Line(6, -62 - k * 28, 44, -62 - k * 28), 4, Palette.Leather, 1, 1);
            }
        // The hub has the same centre as the sails' pose and comes after them, to cover the spot
        // where the four arms meet. Move both together.
        ink.Rivet(1682, 522, 17, Palette.Iron);
        House.Doorway(ink, 1696, 804, 28, 84, Palette.Hex(0x6A4428), Palette.Hex(0xA3937F), true);
        // The third sack stands 26 to 32 higher than the other two and is painted last, so it
        // overlaps their tops and seems to lie on them.
        foreach (var (x, y) in new[] { (1850f, 816f), (1894f, 822f), (1870f, 790f) })
            ink.Paint(Form.Blob(x - 26, y, x - 24, y - 30, x, y - 44, x + 24, y - 30, x + 26, y), Palette.Linen, Fine); // flour, one hopes
        Land.Fence(ink, 250, 900, 900, 70, Palette.Oak);
        Post(ink, 1040, 1010);
        land.Verge(ink);
        land.Air(light);
    }

    /// <summary>
    /// Draws a signpost whose foot is at x, y.
    /// </summary>
    private static void Post(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 14, 0.5f);
        ink.Paint(Form.Box(x - 11, y - 230, x + 11, y, 4), Palette.Leather, Medium);
        // Side mirrors the board by turning its x offsets round: with 1 it runs from x - 62 to a
        // tip at x + 140, with -1 from x + 62 to x - 140. The icon sits 26 towards the tip, about
        // the middle of the straight part, which ends at 110.
        foreach (var (dy, side, sign) in new[] { (-206f, 1, Sign.Tavern), (-142f, -1, Sign.Raid) })
        {
            ink.Paint(Form.Poly(x - side * 62, y + dy - 26, x + side * 110, y + dy - 26, x + side * 140, y + dy, x + side * 110, y + dy + 26,
                x - side * 62, y + dy + 26), Palette.Pine, Medium);
            GameIcon.On(ink, sign, x + side * 26, y + dy, 44);
        }
    }

    private static void DeepWood(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 5);
        land.Ground(ink, 760);
        // Rows go from back to front: the feet drop from 770 to 822 while the size grows from 420
        // to 660, so nearer trees cover farther ones. Each row shifts by 110 so that trunks don't
        // line up, and trees 0, 3, 6 of a row are oaks.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 9; i++)
                Plants.Tree(ink, i * 320 + row * 110 - 60, 770 + row * 26, 420 + row * 120, land.Leaf, i % 3 == 0 ? Oak : Fir, 0.3f - row * 0.13f);
        land.Stage(ink);
        // Pairs of eyes among the trees. They come after the trees, which would otherwise hide
        // them.
        foreach (var (x, y, r) in new[]
        {
            (620f, 700f, 13f), (660f, 702f, 13f), (1900f, 640f, 10f), (1930f, 641f, 10f), (1330f, 720f, 8f), (1354f, 720f, 8f)
        })
        {
            ink.Fill(Form.Oval(x, y, r, r * 0.8f), Palette.Candle);
            ink.Fill(Form.Oval(x, y, r * 0.25f, r * 0.7f), Palette.Ink);
        }
        foreach (int side in new[] { -1, 1 }) // two trunks close the view
        {
            float x = 1280 + side * 1060;
            // The trunk runs from -40 to 1470, past the top and bottom of the picture, so its ends
            // stay out of sight.
            ink.Paint(Form.Blob(x - 160, 1470, x - 160, 1470, x - 90, 1240, x - 80, 700, x - 100, -40, x - 100, -40, x + 100, -40, x + 100, -40,
                x + 84, 700, x + 96, 1240, x + 180, 1470, x + 180, 1470), Palette.Hex(0x5A4238), new(8, 40, 8, 0.8f));
            // i % 4 * 200 spreads the bark lines over four heights, starting at 100, 300, 500 and
            // 700. AddStroke only gathers them; FlushStrokes then gives the lot one colour, and
            // must come before strokes of another colour are gathered.
            for (int i = 0; i < 9; i++)
                ink.AddStroke(Form.Line(x - 60 + i * 15, 100 + i % 4 * 200, x - 64 + i * 16, 260 + i % 4 * 200, x - 56 + i * 15, 420 + i % 4 * 200),
                    8);
            ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.5f));
        }
        foreach (var (x, y, s) in new[] { (420f, 1120f, 70f), (470f, 1140f, 46f), (2070f, 1100f, 64f) })
            GameIcon.On(ink, Sign.Mushroom, x, y, s);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1280, 1050, 760, Palette.Hex(0x9098C8), 0.6f, 0.5f);
        for (int i = 0; i < 7; i++)
            light.Haze(300 + i * 320, 560 + i % 3 * 120, 50, Palette.Candle, 0.5f);
    }

    private static void Pass(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 9, rocky: true);
        Tone rock = Palette.Hex(0xA8968A);
        // Each cliff reaches from x - w to about x + 0.86 w, so the left one spans -230 to 812 and
        // the right one 1610 to 2763. Both run off the picture and leave the middle open for the
        // bridge.
        foreach (var (x, w, top) in new[] { (330f, 560f, 210f), (2230f, 620f, 150f) })
        {
            var cliff = Form.Poly(x - w, 1000, x - w * 0.8f, top + 220, x - w * 0.5f, top + 150, x - w * 0.36f, top + 60, x - w * 0.1f, top + 90,
                x + w * 0.16f, top, x + w * 0.3f, top + 130, x + w * 0.42f, top + 150, x + w * 0.6f, top + 420, x + w * 0.66f, top + 460,
                x + w * 0.86f, 1000).Wobble((int)x, 14, 60);
            Land.Crag(ink, cliff, rock, land.Between(0.9f));
            Land.SnowOn(ink, cliff, 74);
        }
        // a bridge of ropes and good faith
        ink.Paint(Form.Ribbon(Form.Line(660, 640, 1000, 720, 1300, 738, 1600, 712, 1900, 620).Resample(30), _ => 13), Palette.Oak, Medium);
        for (int i = 0; i <= 24; i++)
        {
            // Works out the deck's height again so that the hangers meet it: 640 at the left end,
            // 640 + 98 - 10 = 728 in the middle, 620 at the right. The deck and the upper rope
            // have their own fixed points, so whoever moves one must adjust the other two.
            float t = i / 24f, x = 660 + 1240 * t, y = 640 + 98 * MathF.Sin(t * MathF.PI) - 20 * t;
            ink.Stroke(Form.Line(x, y - 84 + 10 * MathF.Sin(t * MathF.PI), x, y), 4, Palette.ParchmentDark, 1, 1);
        }
        ink.Stroke(Form.Line(650, 550, 1000, 640, 1300, 662, 1600, 634, 1910, 530), 9, Palette.ParchmentDark, 1, 1);
        // The cliffs reach down to 1000, below where this ground begins at 860, so it has to come
        // after them to bury their feet.
        land.Ground(ink, 860, false);
        land.Stage(ink);
        foreach (var (x, y, s) in new[] { (300f, 980f, 170f), (430f, 1010f, 110f), (2150f, 990f, 190f), (2000f, 960f, 90f) })
            Land.Rock(ink, x, y, s, rock);
        land.Trees(ink, 900, [(560, 170, Fir), (700, 130, Fir), (1830, 160, Fir)]);
        land.Verge(ink, false);
        land.Air(light);
    }

    private static void Swamp(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 4);
        land.Ground(ink, 760);
        Tone water = Palette.Hex(0x6E7E5E);
        // A pond's height is only 0.13 of its width, 55 for 420, which makes it lie flat to the
        // eye. The glints run from -0.6 w to 0.6 w and so stay within the water.
        foreach (var (x, y, w) in new[] { (500f, 880f, 420f), (1500f, 850f, 520f), (2200f, 940f, 380f) })
        {
            ink.Paint(Form.Oval(x, y, w, w * 0.13f).Wobble((int)x, 12, 90), water, new(4, 0, 5, 0));
            for (int i = 0; i < 5; i++)
                ink.Stroke(Form.Line(x - w * 0.6f + i * w * 0.25f, y + i % 3 * 12 - 10, x - w * 0.4f + i * w * 0.25f, y + i % 3 * 12 - 12), 5,
                    Palette.Fade(Palette.Cream, 0.4f));
            foreach (float k in new[] { -0.5f, 0.1f, 0.6f })
            { ink.Paint(Form.Oval(x + w * k, y + 8, 34, 11), Palette.Moss, Fine); }
        }
        land.Trees(ink, 860, [(120, 480, Dead), (420, 340, Willow), (900, 300, Dead), (2060, 420, Willow), (2400, 520, Dead), (1800, 260, Dead)]);
        // The stilts stand in the middle pond, and the house comes after them: its base at 790
        // hides their tops at 760.
        foreach (int side in new[] { -1, 0, 1 })
            ink.Paint(Form.Box(1330 + side * 74, 760, 1342 + side * 74, 880, 2), Palette.Walnut, Fine); // a house that keeps its feet dry
        House.Paint(ink, 1336, 790, new(180, 110, Palette.Hex(0x8A7A62), Palette.Hex(0x6A6E46))
        {
            Depth = 80, Lit = true, Stone = 0.1f, Lean = 0.5f, Chimney = true
        });
        land.Stage(ink, 1150, 940, 170);
        for (int i = 0; i < 12; i++)
        {
            // Stalk and head must use the same i % 4 * 14, or the heads come off. For i = 3 the
            // stalk ends at y - 132, inside the head from y - 158 to y - 116.
            float x = 240 + i * 186, y = 1000 + i % 3 * 14;
            ink.Stroke(Form.Line(x, y, x + 4, y - 90 - i % 4 * 14), 5, Palette.Moss, 1, 0.8f);
            ink.Paint(Form.Box(x - 3, y - 116 - i % 4 * 14, x + 11, y - 74 - i % 4 * 14, 7), Palette.Walnut, Fine);
        }
        land.Verge(ink);
        land.Air(light, 0.6f);
        // Lies over the lit house, so that its glow follows the windows; move it along with the
        // house.
        light.Lamp(1336, 720, 300, Palette.Hex(0xC08848), 0.7f);
        for (int i = 0; i < 6; i++)
        {
            light.Haze(280 + i * 400, 900 + i % 2 * 60, 260, Palette.Hex(0x9AA89A), 0.22f, 0.3f);
            if (i % 2 == 0)
                light.Haze(500 + i * 330, 800, 50, Palette.Fel, 0.6f);
        }
    }

    private static void Coast(Ink ink, LightMap light, Land land)
    {
        // Sky, water and ridge are painted one by one here in place of Country, as the sea has to
        // lie behind the ships. The second ship is half the size and sits higher, which sets it
        // farther off.
        land.Sky.Paint(ink, 700, 6);
        Land.Water(ink, 640, 900, Palette.Hex(0x4E8C9A));
        Sky.Ridge(ink, 640, 20, land.Between(0.2f), 4, 690, 900);
        Ship(ink, 900, 700, 1);
        Ship(ink, 420, 670, 0.5f);
        Tone rock = Palette.Hex(0x9C9088);
        ink.Paint(Form.Blob(1600, 900, 1600, 900, 1640, 760, 1720, 690, 1830, 640, 1960, 620, 2180, 640, 2400, 600, 2600, 620, 2600, 900, 2600, 900),
            rock, new(7, 40, 8, 0.7f));
        ink.Paint(Form.Blob(1700, 706, 1830, 636, 1960, 616, 2180, 636, 2400, 596, 2600, 616, 2600, 676, 2300, 660, 2000, 668),
            land.Between(0.9f), Medium);
        ink.CastShadow(1930, 640, 90, 14, 0.4f);
        var tower = Form.Blob(1862, 640, 1862, 640, 1886, 300, 1886, 300, 1954, 300, 1954, 300, 1978, 640, 1978, 640);
        ink.Paint(tower, Palette.Linen, new(6, 30, 6, 0));
        // The stripes are wider than the tower, 1840 to 2000 against 1862 to 1978, and the clip
        // trims them to its sloping sides. They also cover the inner part of the outline, so
        // Contour draws it again once the clip has ended.
        using (ink.Within(tower))
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Poly(1840, 360 + i * 110, 2000, 340 + i * 110, 2000, 396 + i * 110, 1840, 416 + i * 110),
                    Palette.Brick, new(0, 16, 0, 0));
        ink.Contour(tower, 6);
        ink.Paint(Form.Box(1870, 280, 1970, 302, 4), Palette.Iron, Medium);
        ink.Paint(Form.Box(1888, 222, 1952, 282, 4), Palette.Candle, Medium);
        ink.Paint(Form.Poly(1876, 224, 1920, 168, 1964, 224), Palette.Brick, Medium);
        // the beach
        ink.Paint(Form.Blob(-30, 1470, -30, 1470, -30, 880, 500, 900, 1100, 880, 1700, 896, 2590, 870, 2590, 1470, 2590, 1470),
            Palette.Hex(0xE6CB92), new(5, 0, 8, 0));
        ink.Stroke(Form.Line(-30, 884, 500, 906, 1100, 886, 1700, 902, 2590, 876), 15, Palette.Fade(SKColors.White, 0.8f), 1, 1);
        for (int i = 0; i < 60; i++)
        {
            // Every grain takes two throws of ink.Dice, y before x. A throw added or left out here
            // shifts those that all later users of the same dice get.
            float y = ink.Dice.Range(930, 1420);
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), y, 14, 5), Palette.Fade(Palette.Hex(0xB08E5C), 0.35f));
        }
        foreach (var (x, y, s) in new[] { (240f, 1010f, 1f), (2060f, 980f, 0.8f), (1300f, 960f, 0.6f) })
        {
            ink.Paint(Form.Blob(x - 34 * s, y, x - 20 * s, y - 34 * s, x + 20 * s, y - 36 * s, x + 36 * s, y), Palette.Rose, Fine);
            for (int i = -1; i <= 1; i++)
                ink.Stroke(Form.Line(x, y, x + i * 16 * s, y - 32 * s), 3.4f, Palette.Fade(Palette.Wine, 0.7f));
        }
        Props.Barrel(ink, 480, 1040, 100, 120, Palette.Oak);
        ink.Paint(Form.Ribbon(Form.Line(2200, 1090, 2300, 1060, 2420, 1100), t => 18 - 8 * t), Palette.Pine, Medium);
        land.Verge(ink, false);
        land.Air(light, 0.4f);
        light.Haze(1920, 250, 240, Palette.Candle, 0.5f);
    }

    /// <summary>
    /// Draws a ship around a point on its hull, tilted by -2 and scaled by s. The pose lasts until
    /// the method returns, so all numbers below are in the ship's own measure, with up being
    /// negative.
    /// </summary>
    internal static void Ship(Ink ink, float x, float y, float s)
    {
        using var _ = ink.Posed(x, y, -2, s);
        // Masts and sails come before the hull, which then covers the masts' feet. Each mast has
        // two sails, the second 0.42 h lower: at h = 200 they span -180 to -108 and -96 to -24 at
        // their edges.
        foreach (var (mx, h) in new[] { (-60f, 200f), (40f, 240f) })
        {
            ink.Paint(Form.Box(mx - 5, -h, mx + 5, 0, 2), Palette.Leather, Fine);
            for (int i = 0; i < 2; i++)
                ink.Paint(Form.Blob(mx - 56 + i * 10, -h * 0.9f + i * h * 0.42f, mx - 56 + i * 10, -h * 0.9f + i * h * 0.42f,
                    mx + 56 - i * 4, -h * 0.9f + i * h * 0.42f, mx + 56 - i * 4, -h * 0.9f + i * h * 0.42f, mx + 74, -h * 0.7f + i * h * 0.42f,
                    mx + 60, -h * 0.54f + i * h * 0.42f, mx + 60, -h * 0.54f + i * h * 0.42f, mx - 60, -h * 0.54f + i * h * 0.42f,
                    mx - 60, -h * 0.54f + i * h * 0.42f, mx - 44, -h * 0.7f + i * h * 0.42f), Palette.Linen, Medium);
        }
        House.Flag(ink, 40, -236, 30, Palette.Brick);
        // The upper ends, -60 and 40, are the x of the two masts, so the ropes must be changed
        // along with them.
        foreach (var (from, to) in new[] { (-146f, -60f), (-20f, -60f), (-20f, 40f), (172f, 40f) })
            ink.AddStroke(Form.Line(from, -50, to, -190), 3, 1, 1);
        ink.FlushStrokes(Palette.Leather);
        // The bowsprit is drawn twice: first 10 wide without a colour of its own, then 6 wide in
        // oak, which leaves a rim of about 2 on either side.
        ink.Stroke(Form.Line(140, -44, 214, -84), 10, null, 1, 0.5f);
        ink.Stroke(Form.Line(140, -44, 212, -83), 6, Palette.Oak, 1, 0.5f);
        Tone wood = Palette.Hex(0x8A5632);
        ink.Paint(Form.Blob(-152, -86, -152, -86, -74, -78, -74, -78, -78, -14, -78, -14, -134, 0, -134, 0), wood.Lighter(0.12f), Medium);
        foreach (float pane in new[] { -130f, -100f })
            ink.Paint(Form.Box(pane - 9, -68, pane + 9, -48, 3), Palette.Candle, Fine);
        var hull = Form.Blob(-130, -26, -130, -26, 130, -20, 130, -20, 170, -52, 170, -52, 130, 34, -100, 34, -146, -14);
        ink.Paint(hull, wood, Medium);
        // The planks overshoot the hull and rely on the clip, so they must be flushed before this
        // block ends.
        using (ink.Within(hull))
        {
            for (int i = 0; i < 3; i++)
                ink.AddStroke(Form.Line(-150, -8 + i * 15, 0, -4 + i * 15, 170, -26 + i * 17), 3, 1, 1);
            ink.FlushStrokes(Palette.Fade(wood.Dark, 0.9f));
            ink.Stroke(Form.Line(-150, -22, 0, -16, 130, -16, 172, -46), 9, Palette.Ochre, 1, 1);
        }
        for (int i = 0; i < 4; i++)
            ink.Fill(Form.Oval(-70 + i * 46, 4, 8, 8), Palette.Ink);
    }

    private static void Desert(Ink ink, LightMap light, Land land)
    {
        land.Sky.Paint(ink, 680, 3);
        // Three dunes from far to near, each lower than the last. The crests at 400 and 1500 move
        // towards each other by 130 and 140 a step, so the outlines don't simply repeat.
        for (int i = 0; i < 3; i++)
        {
            Tone dune = land.Between(0.2f + i * 0.3f);
            ink.Paint(Form.Blob(-30, 1100, -30, 1100, -30, 680 + i * 50, 400 + i * 130, 610 + i * 62, 900 + i * 90, 700 + i * 40,
                1500 - i * 140, 620 + i * 60, 2100, 690 + i * 44, 2590, 640 + i * 56, 2590, 1100, 2590, 1100), dune, new(3.4f, 0, 6, 0));
        }
        Tone stone = Palette.Hex(0xD2A868);
        foreach (var (x, y, s) in new[] { (1720f, 760f, 1f), (2060f, 740f, 0.6f) })
        {
            ink.Paint(Form.Poly(x - 330 * s, y, x, y - 420 * s, x + 330 * s, y), stone, new(6, 0, 7, 0));
            ink.Fill(Form.Poly(x, y - 416 * s, x + 326 * s, y - 2, x + 90 * s, y - 2), Palette.Fade(stone.Dark, 0.45f));
            // Courses of stone whose ends lie on the slopes: for i = 3 and s = 1 the line is 110
            // to each side, 280 above the foot. The i / 9 on the x side works only because the
            // product before it is already a float; i / 9 alone would be 0 in whole numbers.
            for (int i = 1; i < 9; i++)
                ink.AddStroke(Form.Line(x - 330 * s * i / 9, y - 420 * s * (1 - i / 9f), x + 330 * s * i / 9, y - 420 * s * (1 - i / 9f)), 4, 0.8f,
                    0.8f);
            ink.FlushStrokes(Palette.Fade(stone.Dark, 0.5f));
            ink.Paint(Form.Box(x - 30 * s, y - 70 * s, x + 30 * s, y, 2), Palette.Hex(0x4A3024), Fine);
        }
        foreach (var (x, y, h) in new[] { (330f, 900f, 380f), (470f, 880f, 300f) }) // palms
        {
            ink.Paint(Form.Ribbon(Form.Line(x, y, x + 20, y - h * 0.5f, x + 70, y - h), t => 19 - 7 * t), Palette.Hex(0x9A7048), Medium);
            for (int i = 0; i < 7; i++)
            {
                // Fans seven leaves from -200 to 22 degrees. As y grows downwards, -90 is straight
                // up, so the middle leaf stands nearly upright and the outer ones hang.
                var (s, c) = MathF.SinCos((-200 + i * 37) * MathF.PI / 180);
                // The leaf's width follows a sine from about 8 at the crown through 26 near the
                // middle to about 1 at the tip. Its argument ends at 3.1, just under pi, so the
                // width never turns negative. The extra h * 0.2 lets the tip droop.
                ink.Paint(Form.Ribbon(Form.Line(x + 70, y - h, x + 70 + c * h * 0.3f, y - h + s * h * 0.24f, x + 70 + c * h * 0.5f,
                    y - h + s * h * 0.2f + h * 0.2f).Resample(12), t => 26 * MathF.Sin(0.3f + t * 2.8f)), land.Leaf, Fine);
            }
        }
        // Comes after the palms, whose feet at 900 and 880 sink into it, and before the pool and
        // bones that lie on it.
        land.Ground(ink, 850, false);
        ink.Paint(Form.Oval(400, 930, 240, 34), Palette.Hex(0x6EA6AC), Medium);
        Skull(ink, 2120, 1030, 1.6f);
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(1860 + i * 40, 1010, 1850 + i * 40, 940 - i % 3 * 10, 1880 + i * 42, 890), t => 11 - 7 * t),
                Palette.Bone, Fine);
        foreach (var (x, y, s) in new[] { (860f, 930f, 1f), (1180f, 890f, 0.7f) })
        {
            ink.Paint(Form.Box(x - 20 * s, y - 170 * s, x + 20 * s, y, 20 * s), Palette.Hex(0x6E9A50), Medium);
            foreach (int k in new[] { -1, 1 })
                ink.Paint(Form.Ribbon(Form.Line(x, y - 70 * s, x + k * 60 * s, y - 74 * s, x + k * 60 * s, y - 130 * s), _ => 14 * s),
                    Palette.Hex(0x6E9A50), Medium);
        }
        land.Verge(ink, false);
        land.Air(light, 0.4f);
    }

    /// <summary>
    /// Draws a horned skull with its lower edge near x, y, tilted by 8 and scaled by s; the pose
    /// holds until the method returns.
    /// </summary>
    private static void Skull(Ink ink, float x, float y, float s)
    {
        using var _ = ink.Posed(x, y, 8, s);
        ink.Paint(Form.Blob(-60, 0, -66, -40, -30, -76, 30, -76, 62, -40, 50, 0, 50, 0, 20, 10, -30, 10), Palette.Bone, Medium);
        foreach (float ex in new[] { -26f, 18 })
            ink.Fill(Form.Oval(ex, -34, 15, 17), Palette.Ink);
        ink.Fill(Form.Poly(-6, -18, 2, -2, -14, -2), Palette.Ink);
        foreach (int side in new[] { -1, 1 })
            ink.Horn(Form.Line(side * 50, -56, side * 96, -70, side * 104, -116), 13, Palette.Bone, 3);
    }

    private static void IceCave(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3, rocky: true);
        land.Ground(ink, 780, false);
        Tone ice = Palette.Hex(0x9CC4DC);
        ink.Paint(Form.Blob(960, 860, 960, 860, 980, 600, 1060, 430, 1160, 390, 1260, 260, 1330, 250, 1420, 340, 1560, 360, 1690, 520, 1740, 700,
            1780, 860, 1780, 860), ice, new(7, 60, 9, 0.4f));
        // Pale facets, each a flat list of x, y pairs. Several corners repeat points of the ice
        // outline 2 lower, so reshaping the outline means moving these too. The dark mouth follows
        // and covers whatever of them reaches into it.
        foreach (float[] plane in new float[][]
        {
            [1330, 252, 1420, 340, 1400, 560, 1300, 500], [1560, 362, 1690, 520, 1700, 840, 1560, 840, 1520, 560],
            [1060, 432, 1160, 392, 1140, 560, 1040, 640]
        })
            ink.Fill(Form.Poly(plane), Palette.Fade(SKColors.White, 0.35f));
        ink.Paint(Form.Blob(1190, 862, 1190, 862, 1190, 700, 1270, 590, 1380, 570, 1490, 620, 1560, 740, 1560, 862, 1560, 862),
            Palette.Hex(0x2E4468), Medium);
        // The icicles' roots follow the arch of the mouth: about 660 at both ends and 621 near the
        // middle, as i * 0.45 runs from 0 to about pi. Their x, 1206 to 1544, stays between the
        // mouth's sides at 1190 and 1560.
        for (int i = 0; i < 8; i++)
            ink.Paint(Form.Poly(1206 + i * 44, 640 - 40 * MathF.Sin(i * 0.45f) + 20, 1236 + i * 44, 636 - 40 * MathF.Sin(i * 0.45f) + 20,
                1221 + i * 44, 720 + i % 3 * 20), ice.Lighter(0.5f), Fine);
        // No tree stands between 760 and 1900, which keeps the view to the cave free.
        land.Trees(ink, 840,
            [(140, 330, Fir), (330, 260, Fir), (520, 300, Fir), (760, 190, Fir), (1900, 210, Fir), (2120, 310, Fir), (2330, 260, Fir),
                (2500, 360, Fir)], 0.08f);
        foreach (var (x, y, s) in new[] { (880f, 900f, 120f), (1860f, 900f, 150f) })
            Land.Rock(ink, x, y, s, Palette.Hex(0x98A0B0), true);
        land.Stage(ink);
        Snowman(ink, 2080, 1050);
        land.Verge(ink);
        land.Air(light, 0.35f);
        light.Lamp(1380, 760, 300, Palette.Hex(0x7FB4FF), 0.7f);
    }

    private static void Snowman(Ink ink, float x, float y)
    {
        // Offset and radius of each ball, from the ground up. The centres are closer than the
        // radii together, 110 against 74 + 54, so the balls overlap and the upper one covers the
        // top of the one below.
        foreach (var (dy, r) in new[] { (-60f, 74f), (-170f, 54f), (-254f, 38f) })
            ink.Paint(Form.Oval(x, y + dy, r, r * 0.94f), House.Snowy, new(5, 18, 4, 0));
        ink.Paint(Form.Poly(x - 4, y - 258, x - 70, y - 244, x - 2, y - 240), Palette.Pumpkin, Fine);
        foreach (float ex in new[] { -16f, 8 })
            ink.Fill(Form.Oval(x + ex, y - 268, 5, 6), Palette.Ink);
        foreach (float by in new[] { -190f, -160, -90 })
            ink.Fill(Form.Oval(x - 6, y + by, 6, 6), Palette.Ink);
        // The scarf lies where head and middle ball meet, around y - 220, and hides the joint, so
        // it must follow both.
        ink.Paint(Form.Ribbon(Form.Line(x - 40, y - 222, x, y - 210, x + 42, y - 224), _ => 11), Palette.Brick, Fine);
        ink.Stroke(Form.Line(x + 48, y - 176, x + 110, y - 216, x + 130, y - 250), 8, Palette.Walnut, 1, 0.5f);
        ink.Paint(Form.Box(x - 30, y - 340, x + 30, y - 286, 4), Palette.Soot, Fine);
        // The brim comes after the crown and covers its lower edge.
        ink.Paint(Form.Box(x - 48, y - 294, x + 48, y - 282, 4), Palette.Soot, Fine);
    }
}
