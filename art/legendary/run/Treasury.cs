/*
 * Supplies the pictures for the rooms where something is handed over: two full scenes, two
 * overlays to lie in front, a scrap and a chest in two states. The public members only describe a
 * picture; the painting sits in lambdas that Scene, Layer and Regalia.Figure pass on. Both scenes
 * call Chamber first, because it fills wall and floor and would cover whatever came before, and
 * then add their own things from back to front. Scenes and layers share the same coordinates,
 * centred on x = 1280.
 */
using static VantorGames.Art.Legendary.Entrance;
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The rooms in which the legendary dungeon hands something over: a gem of fate, and at the very end its chest.</summary>
internal static class Treasury
{
    /// <summary>
    /// The height at which wall and floor meet. Niches, passage, floor and shadow are placed from
    /// it, but some heights nearby, such as the pillar bases and the steps, are plain numbers and
    /// would not follow a change.
    /// </summary>
    private const float Sill = 950;

    /// <summary>Three niches, one for each gem.</summary>
    public static Picture Shrine => Scene(Palette.Hex(0x4A4E6C), (ink, light) =>
    {
        Tone wall = Palette.Hex(0x5E7A90);
        Chamber(ink, light, wall);
        foreach (float x in new[] { 760f, 1280, 1800 })
        {
            // Only the niche itself is measured from the sill. The pose is closed before the sign
            // and the gold, which take scene coordinates.
            using (ink.Posed(x, Sill))
            {
                ink.Paint(Opening(186, 640), Palette.Mix(Gloom, wall.Base, 0.25f), Large);
                Arch(ink, 186, 640, 52, wall.Lighter(0.9f));
                ink.Rune(0, -668, 34, (int)x, Palette.Cream, Palette.Arcane);
            }
            // Low enough to hide behind a gem on its cushion.
            GameIcon.On(ink, x < 1280 ? Sign.HallOfFame : Sign.Chest, x, Sill - 176, 220);
            // Painted after the sign, so the gold lies in front where the two overlap.
            GoldHeap(ink, x, Sill - 8, 330);
            light.Lamp(x, 560, 420, Palette.Hex(0x6878A0), 0.5f, 1.3f);
        }
        foreach (int side in Sides)
            Cluster(ink, light, 1280 + side * 940, 1130, 200, -side * 14, Palette.Witch);
    });

    /// <summary>The first daylight for a hundred rooms falls on three steps.</summary>
    public static Picture Hall => Scene(Palette.Hex(0x584C66), (ink, light) =>
    {
        Tone wall = Palette.Hex(0x8A6E78);
        Chamber(ink, light, wall);
        foreach (int side in Sides)
        {
            Banner(ink, 1280 + side * 620, 150, 170, 520, Palette.Wine);
            // Below the garland of the season.
            GameIcon.On(ink, Sign.HallOfFame, 1280 + side * 620, 490, 140);
        }
        using (ink.Posed(1280, Sill))
        {
            // The passage is painted before the steps, which then cover its threshold.
            Passage(ink, Opening(340, 780), new(0, -470), Palette.Candle);
            Arch(ink, 340, 780, 80, wall.Lighter(0.9f), 19);
        }
        // Listed from back to front: the two heaps at 990 stand near the wall, those at 1060 and
        // 1070 are nearer and must overlap them.
        foreach (var (x, y, width) in new[] { (720f, 990f, 620f), (1840, 990, 660), (480, 1060, 420), (2110, 1070, 440) })
            GoldHeap(ink, x, y, width);
        foreach (var (i, x) in new[] { 640f, 830, 1760, 1960 }.Index())
            ink.Gem(x, 900 + i % 2 * 30, 24, i % 2 == 0 ? Palette.Hex(0xD8404A) : Palette.Arcane);
        // Counts down because the lowest step is the widest and must lie beneath the others. Step
        // 2 has its top at 1058 and is 540 to either side, step 0 lies at 950 with 400.
        for (int step = 2; step >= 0; step--)
        {
            float half = 400 + step * 70, top = 950 + step * 54;
            // A step is two ovals: the dark one, 40 lower, shows as its front edge below the
            // lighter tread. Only the top tread is red.
            ink.Paint(Form.Oval(1280, top + 40, half, 76), wall.Darker(0.3f), Large);
            ink.Paint(Form.Oval(1280, top, half, 72), step == 0 ? Palette.Hex(0xA03444) : wall.Lighter(0.7f), Large);
        }
        light.Lamp(1280, 820, 900, Palette.Hex(0xD8A060), 0.6f);
        // The beam starts at a point above the picture's upper edge and widens to 840 at y = 1000,
        // where the steps are.
        light.Shaft(Form.Poly(1280, -555, 1700, 1000, 860, 1000), Palette.Candle, 0.22f, 40, inAir: true);
    });

    /// <summary>Gold close before the eyes.</summary>
    public static Picture Heaps => Layer(new(0, 980, Width, Height + 70), ink =>
    {
        foreach (int side in Sides)
        {
            // The heaps stand at x = 270 and 2290, which leaves the middle open for what lies
            // behind this layer. The skulls come second, to rest on the gold.
            GoldHeap(ink, 1280 + side * 1010, 1470, 1000);
            using (ink.Posed(1280 + side * 900, 1250, side * 16))
                Regalia.Skull(ink, 0.7f, Palette.Bone, side < 0 ? Palette.Hex(0xD8404A) : Palette.Arcane);
        }
    });

    /// <summary>What the theme is full of, on two strings.</summary>
    public static Picture Garland(Entrance theme) => Layer(new(0, -50, Width, 520), ink =>
    {
        // The ropes mirror one another around 1280 and leave the space from 1060 to 1500 free.
        // Both are listed from left to right, so the keepsakes run in the same order on both and
        // are not mirrored.
        foreach (var rope in new[] { Form.Line(-20, 200, 360, 300, 760, 200, 1060, -20), Form.Line(1500, -20, 1800, 200, 2200, 300, 2580, 200) })
        {
            ink.Stroke(rope, 9, Palette.Pine, 1, 1);
            for (int i = 0; i < 6; i++)
            {
                // Half a step is added so that the six hang in the middle of equal sections, from
                // 1/12 to 11/12 of the rope, and none at its ends.
                var at = rope.Along((i + 0.5f) / 6).Point;
                ink.Stroke(Form.Line(at.X, at.Y, at.X, at.Y + 70), 5, Palette.Pine, 1, 1);
                // The remainder gives an irregular but repeatable tilt: -15, -2, 11, -6, 7, -10
                // degrees.
                using (ink.Posed(at.X, at.Y + 100, i * 13 % 30 - 15, 0.8f))
                    theme.Keepsake(ink, i);
            }
        }
        // The rivets come last and cover the ropes' inner ends.
        foreach (float x in new[] { 1060f, 1500 })
            ink.Rivet(x, -24, 15, Palette.Iron);
    });

    /// <summary>White, to be tinted.</summary>
    public static Picture Scrap(bool isCurled) => Regalia.Figure(64, 64, ink =>
    {
        if (isCurled)
            ink.Stroke(Form.Line(10, 8, 44, 14, 18, 32, 50, 38, 28, 58), 11, SKColors.White, 0.7f, 0.7f);
        else
            ink.Fill(Form.Poly(12, 20, 50, 14, 54, 42, 14, 48), SKColors.White);
    }, outline: 0);

    /// <summary>Its lock is a skull, which sleeps until it is opened.</summary>
    public static Picture Chest(bool isOpen) => Regalia.Figure(720, 680, ink =>
    {
        Tone wood = Palette.Hex(0x5A3470);
        // Puts 0, 0 at the middle of the chest's foot until the lambda ends. The body below is the
        // same code for both states, so it stays in place when one picture replaces the other.
        using var _ = ink.Posed(360, 660);
        if (isOpen)
        {
            // The raised lid stands behind the body, so it, its lining and the gold are painted
            // first and the boards then hide their lower parts.
            ink.Paint(Form.Blob(-270, -300, -270, -300, -300, -540, -240, -620, 0, -640, 240, -620, 300, -540, 270, -300, 270, -300),
                Palette.Gold, Large);
            var lining = Form.Blob(-232, -310, -232, -310, -256, -530, -214, -584, 0, -600, 214, -584, 256, -530, 232, -310, 232, -310);
            ink.Paint(lining, Palette.Hex(0xA03444), Large);
            // The glow is wider than the lining and has to be clipped, or it would spill over the
            // golden frame.
            using (ink.Within(lining))
                ink.Glow(0, -310, 330, Palette.Candle);
            ink.Paint(Form.Poly(-270, -320, 270, -320, 310, -260, -310, -260), Palette.Candle, Medium);
            GoldHeap(ink, 0, -256, 480);
        }
        else
        {
            var lid = Form.Blob(-310, -270, -310, -270, -300, -400, -220, -470, 0, -484, 220, -470, 300, -400, 310, -270, 310, -270);
            ink.Paint(lid, wood, new(7, 26, 8, 0.4f));
            foreach (float y in new[] { -420f, -350 })
                ink.Stroke(Form.Line(-290, y + 16, 0, y - 4, 290, y + 16), 5, wood.Dark);
            foreach (int s in Sides)
                ink.Metal(Form.Poly(s * 150, -482, s * 214, -474, s * 250, -390, s * 256, -270, s * 186, -270, s * 182, -396), Palette.Gold, Large);
            ink.Metal(Form.Box(-322, -310, 322, -264, 12), Palette.Gold, Large);
        }
        for (int i = 0; i < 3; i++)
        {
            // The boards taper without a step: half widths are 304, 296 and 288 at the top, and a
            // board's lower edge is 8 narrower, which equals the top of the next.
            float top = -262 + i * 72, half = 304 - i * 8;
            ink.Board(new(new(-half, top), new(half, top), new(half - 8, top + 72), new(8 - half, top + 72)), wood, Large, 4, 2, 1);
        }
        foreach (int s in Sides)
        {
            ink.Metal(Form.Poly(s * 186, -250, s * 256, -250, s * 244, -50, s * 178, -50), Palette.Gold, Large);
            ink.Gem(s * 217, -146, 22, Palette.Arcane, 1.3f);
            ink.Paw(s * 240, -16, 62, Palette.Gold, Palette.Bone);
        }
        // The bands follow the boards to cover their edges: this one the upper edge at -262, the
        // next one the lower edge at -46.
        ink.Metal(Form.Box(-322, -266, 322, -226, 12), Palette.Gold, Large);
        ink.Metal(Form.Box(-296, -74, 296, -38, 10), Palette.Gold, Large);
        // The lock sits 70 lower on the open chest, because the lid that it otherwise overlaps is
        // gone.
        using (ink.Posed(0, isOpen ? -166 : -236))
        {
            foreach (int s in Sides)
                ink.Horn(Form.Line(s * 50, -30, s * 120, -40, s * 136, -110), 24, Palette.Gold, 3);
            Regalia.Skull(ink, 0.9f, Palette.Bone, isOpen ? Palette.Candle : Palette.Hex(0xFF5A3C));
        }
    }, outline: 7);

    /// <summary>
    /// For overlays: only the given area is rendered, though paint keeps using scene coordinates.
    /// The layer's last callback is left empty.
    /// </summary>
    private static Picture Layer(SKRectI area, Action<Ink> paint) =>
        Picture.Part(area, Width, Height, () => Studio.Layer(area, 4, Palette.Hex(0x746A74), paint, _ => { }));

    /// <summary>
    /// For whole rooms: Picture supplies the area to render, and paint receives a light map besides
    /// the ink.
    /// </summary>
    private static Picture Scene(SKColor ambient, Action<Ink, LightMap> paint) =>
        Picture.Scene(new(0, 0, Width, Height), area => Studio.Background(area, 11, ambient, paint));

    /// <summary>A wall between two pillars with fire baskets, and the floor before it.</summary>
    private static void Chamber(Ink ink, LightMap light, Tone wall)
    {
        const float course = 0.475f, row = 0.66f;
        // The darker ground has to come first, since it shows in the joints between the blocks. It
        // extends above and below the picture by Picture.Beyond.
        ink.Fill(Form.Box(0, -Picture.Beyond, Width, Height + Picture.Beyond), wall.Darker(1.4f).Base);
        // 12.8 by 4.75 units of 200 cover x up to 2560 and y up to 950, the sill. That is exactly
        // ten courses of 95.
        Blocks(ink, (u, v) => new(u * 200, v * 200), new(12.8f, 4.75f), new(0.86f, course), _ => wall);
        // Continues the wall upwards. The shift is a whole number of courses, so the joints stay
        // in line with the wall below.
        ink.Above(() => Blocks(ink, (u, v) => new(u * 200, (v - 13 * course) * 200), new(12.8f, 13 * course - 0.1f), new(0.86f, course), _ => wall));
        Blocks(ink, Floor, new(14, 4.6f), new(1, row), _ => wall.Darker(0.2f));
        // Continues the floor from row 7, which is v = 4.62, just where the 4.6 of the call above
        // ends. A shift by a fraction of a row would break the pattern.
        ink.Below(() => Blocks(ink, (u, v) => Floor(u, v + 7 * row), new(14, 8 * row), new(1, row), _ => wall.Darker(0.2f)));
        light.Shadow(Form.Box(0, Sill - 30, Width, Sill + 50), 0.4f, 26);
        foreach (float x in new[] { 420f, 2140 })
        {
            // The part of the pillar above the picture: nine drums of 134, ending at 0 where the
            // visible seven begin.
            ink.Above(() => Drums(-9, 0));
            Drums(0, 7);
            // Hides the end of the last drum at 938 and the line where the wall meets the floor.
            ink.Paint(Form.Box(x - 84, 910, x + 84, 994, 7), wall.Lighter(0.7f), Medium);
            Sconce(ink, x, 560);
            light.Lamp(x, 520, 520, Palette.Hex(0xD88840), 0.6f);

            void Drums(int from, int to)
            {
                for (int drum = from; drum < to; drum++)
                    ink.Paint(Form.Box(x - 62, drum * 134, x + 62, drum * 134 + 134, 9), wall.Lighter(0.5f), Medium);
            }
        }
        light.Gloom(1280, 1520, 1400, 0.5f, 0.28f);
        light.Gloom(1280, -40, 1500, 0.55f, 0.24f);
        light.Dim(0.5f, 0.4f);

        // Gives the floor its perspective: both the spacing across and the depth of the rows grow
        // with v. At v = 0 tiles are 190 wide at y = 950, at v = 1 they are 240 wide at 1017. u =
        // 7 stays on the centre line.
        static SKPoint Floor(float u, float v) => new(1280 + (u - 7) * (190 + v * 50), Sill + v * (54 + v * 13));
    }
}
