/*
 * Paints a market town in layers, from the sky down to the near corners. Render hands Paint to
 * Studio.Background as a callback, and Paint calls one method per layer; each layer covers what
 * lies under it, so the order of calls is the depth of the picture. The layers share one ink and
 * its Dice, and many outlines run on below the top edge of Ground, which then hides their feet.
 * Air comes last and works on the light map instead of the ink.
 */
namespace VantorGames.Art.Places;

/// <summary>The hub: a crooked market town in the afternoon or at night, 2560 x 1440. What matters stands between x 300 and 2260.</summary>
internal static partial class TownScene
{
    /// <summary>
    /// The first three numbers fall together from Large to Fine, so big shapes such as the temple
    /// gable get higher values than its small steps and doors.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// The night flag picks the base light here and is also passed on to Paint. Width and height go
    /// only to Studio.Background; the layers in this class are placed with numbers written for 2560
    /// x 1440.
    /// </summary>
    public static SKImage Render(int seed = 1, bool night = false, int width = 2560, int height = 1440) =>
        Studio.Background(width, height, seed, night ? Palette.Hex(0x4E4E86) : Palette.Hex(0x8A8276), (ink, light) => Paint(ink, light, night));

    private static void Paint(Ink ink, LightMap light, bool night)
    {
        Sky(ink, night);
        Hills(ink, night);
        Castle(ink, 640, 452, night);
        Mountain(ink, night);
        Wall(ink, night);
        Temple(ink, 1296, 566, night);
        Ground(ink);
        // The guards flank the road to the temple, which is 1236 to 1360 wide at its top, and face
        // each other through the last flag. They must follow Ground, or the grass would cover
        // them.
        foreach (var (seed, x, y, right) in new[] { (6, 1150f, 690f, true), (13, 1440f, 692f, false) }) Person(ink, Guard(seed), x, y, 112, right,
            WeaponKind.Axe, 24);
        MiddleRow(ink, night);
        FrontRow(ink, night);
        Foreground(ink);
        Corners(ink);
        Air(light, night);
    }

    private static void Sky(Ink ink, bool night)
    {
        // The box runs down to 760, well past the top of Ground near 640 to 660, so no bare strip
        // can show between the hills.
        ink.Fill(Form.Box(-10, -10, 2570, 760), night ? Palette.Hex(0x2E3468) : Palette.Hex(0x86BCC4), night ? Palette.Hex(0x8A78AC) : Palette.Hex(0xF6E2B0),
            new(0, 0), new(0, 620));
        // Only night makes these 180 Range calls on Dice, before Hills and Ground ask it for their
        // own positions.
        if (night) for (int i = 0; i < 60; i++) ink.Spark(ink.Dice.Range(0, 2560), ink.Dice.Range(10, 330), ink.Dice.Range(4, 11), Palette.Cream);
        ink.Fill(Form.Oval(1010, 170, 66, 66), night ? Palette.Hex(0xF5ECC8) : Palette.Hex(0xFFF0BE));
        foreach (var (x, y, s) in new[] { (1240f, 130f, 1f), (1660f, 96f, 1.25f), (420f, 250f, 0.9f), (2330f, 210f, 1.1f), (60f, 120f, 1.2f), (1480f, 250f,
            0.7f) })
        {
            // The centre is x, y and s scales the outline: s = 1.25 at x 1660 spans 1472.5 to
            // 1860. The where test limits the tufts to points above y + 20, so the underside stays
            // smooth.
            var cloud = Form.Blob(x - 150 * s, y + 24 * s, x - 90 * s, y - 20 * s, x - 20 * s, y - 46 * s, x + 60 * s, y - 30 * s, x + 150 * s, y + 10 * s,
                x + 160 * s, y + 30 * s, x, y + 38 * s).Tufts((int)x, 44 * s, 12 * s, round: true, where: p => p.Y < y + 20);
            // The darker copy goes first and sits 8 right and 12 down, so it shows as shade along
            // the lower right edge of the cloud.
            ink.Fill(cloud.Move(8, 12), Palette.Fade(night ? Palette.Hex(0x5E5890) : Palette.Hex(0xC9C2B0), 0.7f));
            ink.Fill(cloud, Palette.Fade(night ? Palette.Hex(0x9A90C4) : Palette.Hex(0xFFF8E4), night ? 0.5f : 0.92f));
        }
    }

    private static void Hills(Ink ink, bool night)
    {
        // Farthest ridge first. Each ridge gets its trees before the next one is painted, so
        // nearer hills can cover the feet of farther trees.
        foreach (var (y, color, seed) in new[] { (400f, 0xA9BFAAu, 3), (470f, 0x93AE82u, 5), (540f, 0x87A268u, 8) })
        {
            var xy = new List<float> { -20, 900, -20, 900 };
            // The 13 points run from x -20 to 2584, past both edges. Height comes from two sines
            // with the local seed as phase, not from Dice, so the ridges keep their shape in each
            // render; the ridge at 400 stays between 334 and 466.
            for (int i = 0; i <= 12; i++) { xy.Add(-20 + i * 217); xy.Add(y + 46 * MathF.Sin(i * 1.3f + seed) + 20 * MathF.Sin(i * 2.9f + seed)); }
            xy.AddRange([2580, 900, 2580, 900]);
            ink.Paint(Form.Blob([.. xy]), Palette.Hex(color), new(3, 0, 4, 0));
            for (int i = 0; i < 16; i++) House.Tree(ink, ink.Dice.Range(0, 2560), y + ink.Dice.Range(50, 90), ink.Dice.Range(40, 62), Palette.Hex(0x5E8250),
                ink.Dice.Chance(0.6f), y < 450 ? 0.5f : 0.3f);
        }
    }

    /// <summary>The player's fortress on its crag.</summary>
    private static void Castle(Ink ink, float x, float y, bool lit)
    {
        Tone rock = Palette.Hex(0xA89C90);
        // With x 640 and y 452 the crag ends at y 662, just under the edge of Ground. Lifting the
        // castle much higher would bare its flat bottom.
        ink.Paint(Form.Blob(x - 250, y + 210, x - 250, y + 210, x - 210, y + 70, x - 170, y + 50, x - 150, y, x - 110, y - 16, x + 130, y - 10, x + 160,
            y + 20, x + 200, y + 60, x + 260, y + 210, x + 260, y + 210), rock, new(5, 30, 5, 0.5f));
        // The remainders stagger the cracks. For i = 4 the line runs from x - 42, y + 40 through x
        // - 44, y + 70 to x - 46, y + 136.
        for (int i = 0; i < 12; i++) ink.AddStroke(Form.Line(x - 170 + i * 32, y + 20 + i % 3 * 20, x - 176 + i * 33, y + 70 + i % 4 * 20, x - 190 + i * 36,
            y + 120 + i % 3 * 16), 7);
        ink.FlushStrokes(Palette.Fade(rock.Dark, 0.7f));
        // Towers come before the wall between them: the middle one stands at y - 46, and the
        // masonry from y - 78 to y + 12 hides its foot.
        House.Tower(ink, x + 14, y - 46, 92, 150, Palette.Hex(0xB9AC9C), Palette.Hex(0x4F6F9A), 0.1f, lit, 0.12f);
        House.Tower(ink, x - 96, y, 62, 104, Palette.Hex(0xB9AC9C), Palette.Hex(0x4F6F9A), -0.3f, lit, 0.12f);
        House.Tower(ink, x + 116, y + 4, 66, 118, Palette.Hex(0xB9AC9C), Palette.Hex(0x4F6F9A), 0.4f, lit, 0.12f);
        ink.Masonry(new(new(x - 90, y - 78), new(x + 104, y - 78), new(x + 108, y + 12), new(x - 94, y + 12)), Palette.Hex(0xB3A695), 4, 36, Fine);
        // Six merlons, 20 wide with gaps of 13, end at x + 97. They reach 4 below the top of the
        // wall so that no sky shows between.
        for (int i = 0; i < 6; i++) ink.Paint(Form.Box(x - 88 + i * 33, y - 98, x - 68 + i * 33, y - 74, 2), Palette.Hex(0xBFB2A2), Fine);
        ink.Paint(Form.Blob(x - 22, y + 14, x - 22, y + 14, x - 22, y - 30, x, y - 46, x + 22, y - 30, x + 22, y + 14, x + 22, y + 14), Palette.Hex(0x4A3024),
            Fine);
        // The flags repeat the offsets x + 14 and x - 96 of two towers. If a tower moves or
        // changes height, its flag has to be moved by hand.
        House.Flag(ink, x + 14, y - 308, 46, Palette.Brick);
        House.Flag(ink, x - 96, y - 178, 32, Palette.Ochre);
    }

    /// <summary>The mountain has a mouth. People go in for the treasure.</summary>
    private static void Mountain(Ink ink, bool night)
    {
        Tone rock = Palette.Hex(0x8B8292);
        var mass = Form.Blob(1690, 760, 1690, 760, 1760, 560, 1800, 500, 1850, 360, 1900, 330, 1950, 210, 1980, 200, 2030, 250, 2080, 170, 2110, 168, 2170,
            260, 2230, 290, 2290, 400, 2400, 480, 2580, 560, 2580, 760, 2580, 760);
        ink.Paint(mass, rock, new(6, 40, 7, 0.8f));
        // Planes, snow and cracks overshoot the outline, and this clip trims them. The snow starts
        // about 5 above the ridge so that no line of rock is left over it.
        using (ink.Within(mass))
        {
            // Planes that turn away from the sun, snow on the tops, cracks.
            foreach (float[] plane in new float[][] { [1980, 200, 2030, 250, 2010, 330, 2040, 420, 1950, 470, 1990, 330], [2110, 168, 2170, 260, 2230, 290,
                2290, 400, 2400, 480, 2580, 560, 2580, 800, 2300, 800, 2260, 560, 2180, 420, 2150, 290],
                [1900, 330, 1950, 210, 1940, 330, 1880, 430, 1850, 560, 1790, 640, 1850, 440] })
                ink.Fill(Form.Poly(plane), Palette.Fade(rock.Dark, 0.42f));
            foreach (float[] snow in new float[][] { [1926, 260, 1950, 205, 1980, 192, 2034, 246, 2014, 262, 1996, 246, 1976, 280, 1956, 250], [2040, 226,
                2080, 165, 2112, 160, 2164, 246, 2140, 262, 2116, 232, 2096, 268, 2070, 232] })
                ink.Paint(Form.Poly(snow), Palette.Hex(0xF2EBDD), new(0, 8, 0, 0));
            for (int i = 0; i < 26; i++)
            {
                float x = ink.Dice.Range(1780, 2500), y = ink.Dice.Range(280, 640);
                ink.AddStroke(Form.Line(x, y, x - 12, y + 26, x - 4, y + 40, x - 20, y + 78), 6);
            }
            // The flush must stay inside the using block, because it is what draws the collected
            // cracks and some of them start outside the mountain.
            ink.FlushStrokes(Palette.Fade(rock.Dark, 0.7f));
        }
        // The middle of the cave floor; rim, mouth, teeth, eyes and torches hang on it. The road
        // arm in Ground ends at x 1960 to 2100, around the same 2030, but with its own numbers, so
        // both must move together.
        const float X = 2030, Y = 640;
        ink.Paint(Form.Blob(X - 130, Y + 10, X - 130, Y + 10, X - 140, Y - 120, X - 70, Y - 214, X + 10, Y - 232, X + 96, Y - 196, X + 146, Y - 100, X + 140,
            Y + 10, X + 140, Y + 10), rock.Lighter(0.25f), Large);
        ink.Paint(Form.Blob(X - 92, Y + 10, X - 92, Y + 10, X - 96, Y - 90, X - 40, Y - 150, X + 20, Y - 158, X + 76, Y - 124, X + 104, Y - 70, X + 102,
            Y + 10, X + 102, Y + 10), Palette.Hex(0x2A1B30), Medium);
        // The sine lifts the roots along the arch while the tips stay level at Y - 82. For i = 0
        // the roots are at Y - 128 and Y - 132, for i = 2 about 22 higher.
        for (int i = 0; i < 5; i++) ink.Paint(Form.Poly(X - 74 + i * 34, Y - 128 - MathF.Sin(i * 0.8f) * 22, X - 46 + i * 34, Y - 132 - MathF.Sin(i * 0.8f)
            * 22, X - 60 + i * 34, Y - 82), Palette.Bone, Fine);
        for (int i = 0; i < 4; i++) ink.Paint(Form.Poly(X - 66 + i * 42, Y + 12, X - 36 + i * 42, Y + 12, X - 50 + i * 42, Y - 24), Palette.Bone, Fine);
        foreach (int side in new[] { -1, 1 }) ink.Eye(X + 4 + side * 62, Y - 186, 24, Palette.Ochre, rock, 0.36f, side * -14, 0, 0.2f, true);
        // The torches stand 172 to either side of X + 4, the same axis as the eyes. Each flame
        // starts 4 below the top of its post, so the two join.
        foreach (float x in new[] { X - 168, X + 176 })
        {
            ink.Paint(Form.Box(x - 7, Y - 70, x + 7, Y + 24, 3), Palette.Leather, Fine);
            ink.Flames(x, Y - 66, 44, 58);
        }
    }

    private static void Wall(Ink ink, bool night)
    {
        Tone stone = Palette.Hex(0xB8A890);
        ink.Masonry(new(new(820, 552), new(1760, 560), new(1760, 660), new(820, 660)), stone, 4, 62, Fine);
        // Box 14 spans 1724 to 1760 and so ends exactly with the wall. The lower edge at 560
        // matches the right end of the sloping wall top, which leaves no gap anywhere along it.
        for (int i = 0; i < 15; i++) ink.Paint(Form.Box(828 + i * 64, 524, 864 + i * 64, 560, 3), stone.Lighter(0.15f), Fine);
        foreach (float x in new[] { 902f, 1700f }) House.Tower(ink, x, 668, 96, 190, Palette.Hex(0xB3A38C), Palette.Hex(0xA2503C), x > 1000 ? 0.2f : -0.2f,
            night, 0.06f);
    }

    /// <summary>The hall of fame: more columns than heroes.</summary>
    private static void Temple(Ink ink, float x, float y, bool night)
    {
        Tone marble = Palette.Hex(0xD9CDB2), gold = Palette.Gold;
        // Each step is 18 narrower per side and 22 higher than the one below. At 26 tall they
        // overlap by 4.
        for (int i = 0; i < 3; i++) ink.Paint(Form.Box(x - 220 + i * 18, y + 40 - i * 22, x + 220 - i * 18, y + 66 - i * 22, 3), marble.Darker(0.1f), Fine);
        ink.Paint(Form.Box(x - 172, y - 150, x + 172, y, 2), Palette.Hex(0x7A6470), Medium);
        ink.Paint(Form.Blob(x - 34, y, x - 34, y, x - 34, y - 84, x, y - 110, x + 34, y - 84, x + 34, y, x + 34, y), Palette.Hex(0x3A2430), Fine);
        // The wide gap between -94 and 94 keeps the door, 34 to each side of x, clear of the
        // columns.
        foreach (float cx in new[] { -154f, -94, 94, 154 })
        {
            ink.Paint(Form.Blob(x + cx - 20, y, x + cx - 20, y, x + cx - 16, y - 70, x + cx - 17, y - 146, x + cx - 17, y - 146, x + cx + 17, y - 146,
                x + cx + 17, y - 146, x + cx + 16, y - 70, x + cx + 20, y, x + cx + 20, y), marble, new(4.6f, 14, 3, 0));
            foreach (float gy in new[] { -150f, -6 }) ink.Paint(Form.Box(x + cx - 26, y + gy - 8, x + cx + 26, y + gy + 8, 3), marble.Lighter(0.3f), Fine);
        }
        // The dome is painted before the gable, whose peak at y - 240 covers the middle of the
        // dome's foot at y - 226.
        ink.Paint(Form.Blob(x - 92, y - 226, x - 92, y - 226, x - 80, y - 300, x, y - 344, x + 80, y - 300, x + 92, y - 226, x + 92, y - 226),
            new Tone(Palette.Hex(0xE2B24A), Palette.Hex(0xFFE9A0), Palette.Hex(0xA86A34)), Large);
        for (int i = -1; i <= 1; i++) ink.Stroke(Form.Line(x + i * 60, y - 228, x + i * 42, y - 300, x, y - 344), 4.6f, Palette.Fade(Palette.Hex(0x9A5E2C),
            0.9f), 0.9f, 0.4f);
        ink.Paint(Form.Poly(x - 214, y - 158, x + 214, y - 158, x + 150, y - 206, x, y - 240, x - 150, y - 206), marble, Large);
        GameIcon.On(ink, Sign.HallOfFame, x, y - 190, 62);
        ink.Paint(Form.Box(x - 10, y - 376, x + 10, y - 340, 3), gold, Fine);
    }

    private static void Ground(Ink ink)
    {
        Tone grass = Palette.Hex(0x93A556), path = Palette.Hex(0xDCC08C);
        ink.Paint(Form.Blob(-20, 1460, -20, 1460, -20, 660, -20, 660, 500, 640, 1290, 636, 2000, 642, 2580, 656, 2580, 656, 2580, 1460, 2580, 1460), grass,
            Finish.Bare);
        ink.Cuts(new(20, 700, 2540, 1430), 70, 40, Palette.Fade(grass.Dark, 0.5f));
        // The square, with roads to the gate, the temple and the cave.
        var square = Form.Blob(240, 1460, 240, 1460, 320, 1180, 520, 960, 840, 880, 1130, 800, 1236, 640, 1236, 640, 1360, 640, 1360, 640, 1420, 780, 1700,
            860, 1900, 760, 1960, 660, 1960, 660, 2100, 660, 2100, 660, 2110, 800, 2080, 900,
            2230, 1040, 2350, 1240, 2420, 1460, 2420, 1460);
        // The upper arms lead to the temple, centred near 1296, and to the cave at 2030. Moving
        // either building means changing this outline too.
        ink.Paint(square, path, new(4, 0, 0, 0));
        using (ink.Within(square))
        {
            // Cobbles lie in patches; between them the ground is trodden flat.
            for (int patch = 0; patch < 54; patch++)
            {
                // The power 0.8 pushes patches towards the viewer: a draw of 0.5 gives py near
                // 1109 instead of 1055. The scale follows depth, from about 0.44 at y 690 to 1.4
                // at y 1420, and governs both the spread and the size of the stones.
                float py = 690 + 730 * MathF.Pow(ink.Dice.Unit(), 0.8f), px = ink.Dice.Range(260, 2380), scale = 0.4f + (py - 660) / 760;
                for (int i = 0; i < 11; i++)
                {
                    float x = px + ink.Dice.Around(0, 110) * scale, y = py + ink.Dice.Around(0, 26) * scale, r = ink.Dice.Range(11, 19) * scale;
                    var stone = Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f);
                    ink.Fill(stone.Move(1.5f, 3 * scale), Palette.Fade(path.Dark, 0.5f));
                    ink.Fill(stone, Palette.Mix(path.Base, ink.Dice.Chance(0.5f) ? path.Light : Palette.Stone, ink.Dice.Range(0.15f, 0.5f)));
                }
            }
            // The gap between the two ruts grows from 60 at y 700 to 130 at y 1440, which gives
            // the road its perspective.
            for (int track = 0; track < 2; track++) ink.Stroke(Form.Line(1180 + track * 60, 700, 1120 + track * 76, 900, 1000 + track * 96, 1100,
                1040 + track * 130, 1440), 9, Palette.Fade(path.Dark, 0.3f), 0.3f, 1);
        }
        for (int i = 0; i < 60; i++) // flowers and tufts of grass beside the road
        {
            // Either side of the road is drawn with its own range, so no tuft is rooted between x
            // 560 and 2060.
            float x = ink.Dice.Pick(-1, 1) > 0 ? ink.Dice.Range(2060, 2540) : ink.Dice.Range(20, 560), y = ink.Dice.Range(700, 1420);
            for (int k = -1; k <= 1; k++) ink.AddStroke(Form.Line(x + k * 5, y, x + k * 10, y - 16), 4, 0.9f, 0.1f);
            // Flushing once per tuft puts the blades down before the flower, which would otherwise
            // end up under them.
            ink.FlushStrokes(Palette.Fade(grass.Dark, 0.8f));
            if (i % 3 == 0) ink.Fill(Form.Oval(x, y - 18, 6, 5), ink.Dice.Pick(Palette.Cream, Palette.Ochre, Palette.Rose));
        }
    }

    private static void Air(LightMap light, bool night)
    {
        // Night has its own small lamps, one of them at the cave mouth, and returns early; the
        // broad sunlight, the shaft and the shadows below are for the day only.
        if (night)
        {
            foreach (var (x, y, r) in new[] { (770f, 730f, 420f), (1130f, 760f, 330f), (1460f, 700f, 320f), (1840f, 760f, 400f), (2030f, 600f, 300f), (700f,
                1080f, 300f), (1640f, 1080f, 340f), (470f, 740f, 300f) })
                light.Lamp(x, y, r, Palette.Hex(0xD08848), 0.7f);
            light.Gloom(0, 1440, 900, 0.5f); light.Gloom(2560, 1440, 900, 0.5f);
            return;
        }
        light.Lamp(760, 60, 1700, Palette.Hex(0xB89A68), 0.5f);
        light.Lamp(1300, 980, 900, Palette.Hex(0x9C8058), 0.34f, 0.5f);
        light.Shaft(Form.Poly(900, 0, 1180, 0, 1760, 1440, 1180, 1440), Palette.Hex(0xFFE6B0), 0.1f, 30, true);
        foreach (var (x, y, r) in new[] { (620f, 860f, 110f), (1010f, 870f, 120f), (1400f, 830f, 100f), (2090f, 880f, 120f), (960f, 1170f, 110f), (2160f,
            1190f, 90f) }) light.Gloom(x, y, r, 0.35f, 0.4f);
        // These centres lie below the lower edge at 1440, so only the upper part of each dark
        // patch falls on the picture.
        light.Gloom(200, 1500, 760, 0.6f);
        light.Gloom(2400, 1500, 760, 0.6f);
        light.Gloom(1280, 1560, 1500, 0.34f, 0.3f);
    }
}
