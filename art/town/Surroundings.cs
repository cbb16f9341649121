/*
 * Paints the scenery in which the town stands, in coordinates about 2560 wide. Paint lays down
 * sky, country, ground and geode from far to near, while Fortress and Dungeon draw the castle and
 * the mountain on their own and finish by cutting along the ground. The Earth outline ties these
 * together: Ground fills it, Foreground extends it, and both cuts use it. Much of the scatter
 * comes from ink.Dice, so the order of rolls is part of the picture, and an added roll moves what
 * is rolled after it.
 */
namespace VantorGames.Art.Town;

/// <summary>
/// What lies round the town: sky, hills and the ground, and between them the fortress on its crag and the mountain that eats people.
/// </summary>
internal static class Surroundings
{
    /// <summary>
    /// These repeat the numbers of the finishes in Street, but are a separate copy, so a change
    /// there does not reach the scenery.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Night is tested before Winter, so a winter night gets the night sky, while the fields,
    /// ground and trees still turn pale through their own tests of Winter.
    /// </summary>
    public static void Paint(Ink ink, Hour hour)
    {
        (hour.Night ? Sky.Night : hour.Winter ? Sky.Winter : Sky.Noon).Paint(ink, 620, 7);
        Country(ink, hour);
        Ground(ink, hour);
        Geode(ink, 784, 1404);
    }

    /// <summary>The square comes up to the viewer's feet.</summary>
    private static void Foreground(Ink ink, Hour hour, Form square, Tone grass, Tone path)
    {
        // Everything overlaps the upper picture a little, to leave no seam: the grass starts at
        // 1536, 4 above the lower edge of Earth, and the path at 1500, 40 above that of the
        // square. The lower end runs 20 past the area.
        const float from = 1500, to = 1440 + Picture.Beyond + 20;
        ink.Extend(Earth, Form.Box(-20, from + 36, 2580, to), grass);
        var near = Form.Blob(250, from, 250, from, 200, 1800, 60, 2200, -300, to, -300, to, 2860, to, 2860, to, 2600, 2200, 2460, 1800,
            2412, from, 2412, from);
        ink.Extend(square, near, path);
        using (ink.Within(near))
            for (int patch = 0; patch < 60; patch++)
                Cobbles(ink, ink.Dice.Range(0, 2560), ink.Dice.Range(from, to), path);
        // Just the two sides are outlined, along the points of the shape above. A contour round
        // the whole of it would draw a line across the square where the two parts join.
        foreach (int side in Sides)
            ink.Stroke(side < 0 ? Form.Line(243, 1536, 200, 1800, 60, 2200) : Form.Line(2419, 1536, 2460, 1800, 2600, 2200), 4, null, 1, 1);
        // These carry on the two tracks of Ground, which end at the same x (1060 and 1202) at
        // 1540. The width fits as well: 14 * 0.64 is about 9, the width used there.
        for (int track = 0; track < 2; track++)
            ink.Stroke(Form.Line(1060 + track * 142, 1536, 1130 + track * 180, 1740, 1330 + track * 260, 2060, 1700 + track * 380, 2500), 14,
                Palette.Fade(path.Dark, 0.3f), 0.64f, 1);
        // Chickens are out by day, in winter too. The lower one stands in the picture, the nearer
        // it is and the larger its scale.
        if (!hour.Night)
            foreach (var (x, y, size) in new[] { (1640f, 1750f, 0.78f), (1330f, 1800f, 0.84f), (1540f, 1890f, 0.96f) })
                using (ink.Posed(x, y, 0, size))
                    WheelTent.Chicken(ink, 0, 0);
        Props.Barrel(ink, 2190, 2050, 330, 380, Palette.Hex(0x7A4E30), lid: 0.24f);
        // The remainders by 2 and 3 heap the fruit unevenly above the barrel: i = 5 lies at (2255,
        // 1650), i = 0 at (2090, 1664).
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(2090 + i * 33, 1664 - i % 2 * 26 + i % 3 * 6, 34, 32), Palette.Brick, Medium);
    }

    /// <summary>
    /// Strews twelve stones round a point. Their size and spread grow with py, as things nearer the
    /// viewer do: the scale is 0.4 at 660 and 1.4 at 1420. Stones can fall beyond the path, so both
    /// callers clip first.
    /// </summary>
    private static void Cobbles(Ink ink, float px, float py, Tone path)
    {
        float scale = 0.4f + (py - 660) / 760;
        for (int i = 0; i < 12; i++)
        {
            // The spread is far wider than high, and the stones are half as high as wide, since
            // the ground is seen at a slant.
            float x = px + ink.Dice.Around(0, 120) * scale, y = py + ink.Dice.Around(0, 26) * scale, r = ink.Dice.Range(11, 20) * scale;
            var stone = Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f);
            // The same stone in a darker tone, moved a little down, goes first and is left as a
            // rim of shade below the stone.
            ink.Fill(stone.Move(1.5f, 3 * scale), Palette.Fade(path.Dark, 0.5f));
            ink.Fill(stone, Palette.Mix(path.Base, ink.Dice.Chance(0.5f) ? path.Light : Palette.Stone, ink.Dice.Range(0.15f, 0.5f)));
        }
    }

    /// <summary>
    /// Castle sets its crag down to y = 452 + 240 = 692, below the upper edge of the ground, and
    /// the cut along Earth then ends it there. The cut must come last, or what is drawn after it
    /// would hang over the ground.
    /// </summary>
    public static void Fortress(Ink ink, Hour hour)
    {
        Castle(ink, 640, 452, hour);
        ink.Cut(Earth);
    }

    public static void Dungeon(Ink ink, Hour hour)
    {
        Mountain(ink, hour);
        ink.Cut(Earth);
    }

    /// <summary>
    /// Builds the outline anew at each use. It goes 20 past the picture's sides, its upper edge
    /// wanders between 636 and 660, and its lower edge at 1540 is where Foreground takes over.
    /// </summary>
    private static Form Earth =>
        Form.Blob(-20, 1540, -20, 1540, -20, 660, -20, 660, 500, 640, 1290, 636, 2000, 642, 2580, 656, 2580, 656, 2580, 1540, 2580, 1540);

    /// <summary>
    /// Winter keeps a little of the summer colour, so the three ridges and the grass still differ
    /// under snow.
    /// </summary>
    private static Tone Green(uint summer, Hour hour) =>
        hour.Winter ? Palette.Mix(Palette.Hex(summer), Palette.Hex(0xEEF0F2), 0.78f) : Palette.Hex(summer);

    private static void Country(Ink ink, Hour hour)
    {
        Sky.Ridge(ink, 350, 60, hour.Winter ? Palette.Hex(0xD8DEE8) : Palette.Hex(0xA9BCC0), 4, 900, rocky: true, line: 2.4f);
        // The ridges go from the farthest to the nearest, so a nearer one covers the foot of the
        // one behind. Haze falls from 0.5 to 0.16 on the way, which draws far crops closer to the
        // colour of their hill.
        foreach (var (y, color, seed, haze) in new[] { (420f, 0xA9BFAAu, 3, 0.5f), (478f, 0x9CB486u, 5, 0.34f), (540f, 0x8CA668u, 8, 0.16f) })
        {
            Tone ground = Green(color, hour);
            Sky.Ridge(ink, y, 40, ground, seed, 900);
            // Fields lie across the hills like patches on trousers.
            for (int i = 0; i < 5; i++)
            {
                // The field lies 66 to 92 below the ridge's height and is a skewed strip: with w =
                // 100 it runs from x - 100 to x + 100 and from fy - 14 to fy + 26.
                float x = ink.Dice.Range(40, 2500), fy = y + ink.Dice.Range(66, 92), w = ink.Dice.Range(70, 130);
                var field = Form.Poly(x - w, fy, x + w * 0.7f, fy - 14, x + w, fy + 10, x - w * 0.8f, fy + 26);
                Tone crop = hour.Winter
                    ? ground.Lighter(0.4f)
                    : Palette.Mix(ink.Dice.Pick(Palette.Hex(0xD9C06A), Palette.Hex(0xB9B060), Palette.Hex(0x9AB062)), ground.Base, haze);
                ink.Fill(field, crop.Base);
                using (ink.Within(field))
                    for (int k = 0; k < 7; k++)
                        ink.AddStroke(Form.Line(x - w + k * w * 0.3f, fy - 20, x - w * 0.7f + k * w * 0.3f, fy + 30), 2.6f, 0.8f, 0.8f);
                ink.FlushStrokes(Palette.Fade(crop.Dark, 0.22f));
            }
            // Fir is listed twice and so holds two of the four places in the pick. Arguments are
            // evaluated from left to right, so swapping them would change the rolls.
            for (int i = 0; i < 20; i++)
                Plants.Tree(ink, ink.Dice.Range(0, 2560), y + ink.Dice.Range(52, 92), ink.Dice.Range(34, 66),
                    hour.Winter ? Palette.Hex(0x8A9C94) : Palette.Hex(0x5E8250),
                    ink.Dice.Pick(TreeKind.Fir, TreeKind.Fir, TreeKind.Oak, TreeKind.Poplar), haze, hour.Winter);
        }
    }

    /// <summary>The player's fortress.</summary>
    private static void Castle(Ink ink, float x, float y, Hour hour)
    {
        Tone rock = Palette.Hex(0xA89C90);
        // The point (x, y) lies near the top of the crag, where the walls stand; the rock falls
        // 240 below it.
        var crag = Form.Blob(x - 290, y + 240, x - 290, y + 240, x - 230, y + 80, x - 176, y + 60, x - 150, y, x - 110, y - 16, x + 130, y - 10,
            x + 160, y + 20, x + 210, y + 60, x + 300, y + 240, x + 300, y + 240);
        ink.Paint(crag, rock, new(5, 30, 5, 0.5f));
        using (ink.Within(crag))
        {
            foreach (float[] plane in new float[][]
            {
                [x - 110, y - 16, x - 60, y + 90, x - 120, y + 240, x - 60, y + 240, x - 10, y + 80, x - 40, y - 16],
                [x + 60, y - 10, x + 110, y + 100, x + 80, y + 240, x + 300, y + 240, x + 160, y + 20, x + 130, y - 10]
            })
                ink.Fill(Form.Poly(plane), Palette.Fade(rock.Dark, 0.34f));
            // The remainders by 3 and by 4 repeat together after twelve, the number of cracks, so
            // no two have the same pair of offsets. They are flushed while the clip to the crag
            // still holds.
            for (int i = 0; i < 12; i++)
                ink.AddStroke(Form.Line(x - 190 + i * 34, y + 20 + i % 3 * 20, x - 196 + i * 35, y + 70 + i % 4 * 20, x - 210 + i * 38,
                    y + 130 + i % 3 * 16), 6);
            ink.FlushStrokes(Palette.Fade(rock.Dark, 0.7f));
            if (hour.Winter)
                ink.Fill(Form.Blob(x - 180, y + 60, x - 100, y - 20, x + 130, y - 16, x + 200, y + 64, x + 130, y + 30, x, y + 20, x - 110, y + 34),
                    House.Snowy.Base);
        }
        // Adding 0.4 of the size sets larger firs lower, and so nearer: size 84 goes to y + 163.6,
        // size 56 to y + 152.4.
        foreach (var (dx, s) in new[] { (-220f, 60f), (-180f, 84f), (206f, 78f), (244f, 56f) })
            Plants.Tree(ink, x + dx, y + 130 + s * 0.4f, s, Palette.Hex(0x4E7A50), TreeKind.Fir, 0.1f, hour.Winter);
        SKColor stone = Palette.Hex(0xB9AC9C), slate = Palette.Hex(0x4F6F9A);
        // The towers come before the wall, which reaches from y - 78 to y + 12 and so covers the
        // heights y - 46, y and y + 4 at which they are placed.
        House.Tower(ink, x + 14, y - 46, 92, 150, stone, slate, 0.1f, hour.Night, 0.12f, hour.Winter);
        House.Tower(ink, x - 96, y, 62, 104, stone, slate, -0.3f, hour.Night, 0.12f, hour.Winter);
        House.Tower(ink, x + 116, y + 4, 66, 118, stone, slate, 0.4f, hour.Night, 0.12f, hour.Winter);
        ink.Masonry(new(new(x - 90, y - 78), new(x + 104, y - 78), new(x + 108, y + 12), new(x - 94, y + 12)), Palette.Hex(0xB3A695), 4, 36, Fine);
        // Merlons are 20 wide at a step of 33, which leaves gaps of 13. They reach 4 below the top
        // of the wall, so no slit shows between.
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Box(x - 88 + i * 33, y - 98, x - 68 + i * 33, y - 74, 2), Palette.Hex(0xBFB2A2), Fine);
        ink.Paint(Form.Blob(x - 22, y + 14, x - 22, y + 14, x - 22, y - 30, x, y - 46, x + 22, y - 30, x + 22, y + 14, x + 22, y + 14),
            Palette.Hex(0x4A3024), Fine);
        // The banners hang round x + 19, near the middle of the wall, not round the gate at x. The
        // middle point of the hem is 10 higher than its corners and cuts the notch.
        foreach (int side in Sides)
            ink.Paint(Form.Blob(x + 8 + side * 52, y - 66, x + 8 + side * 52, y - 66, x + 30 + side * 52, y - 66, x + 30 + side * 52, y - 66,
                x + 30 + side * 52, y - 14, x + 19 + side * 52, y - 24, x + 8 + side * 52, y - 14), Palette.Wine, Fine);
    }

    /// <summary>The mountain has a mouth. People go in for the treasure.</summary>
    private static void Mountain(Ink ink, Hour hour)
    {
        // Unlike the castle, the mountain is written in picture coordinates, so moving it means
        // changing the planes, snow, trees, steps and cave along with this outline.
        Tone rock = Palette.Hex(0x8B8292);
        var mass = Form.Blob(1690, 760, 1690, 760, 1760, 560, 1800, 500, 1850, 360, 1900, 330, 1950, 210, 1980, 200, 2030, 250, 2080, 170, 2110, 168,
            2170, 260, 2230, 290, 2290, 400, 2400, 480, 2580, 560, 2580, 760, 2580, 760);
        ink.Paint(mass, rock, new(6, 40, 7, 0.8f));
        using (ink.Within(mass))
        {
            // Planes that turn away from the sun, snow on the tops, cracks.
            foreach (float[] plane in new float[][] { [1980, 200, 2030, 250, 2010, 330, 2040, 420, 1950, 470, 1990, 330],
                [2110, 168, 2170, 260, 2230, 290, 2290, 400, 2400, 480, 2580, 560, 2580, 800, 2300, 800, 2260, 560, 2180, 420, 2150, 290],
                [1900, 330, 1950, 210, 1940, 330, 1880, 430, 1850, 560, 1790, 640, 1850, 440],
                [2290, 400, 2330, 500, 2300, 640, 2360, 760, 2420, 620, 2400, 480] })
                ink.Fill(Form.Poly(plane), Palette.Fade(rock.Dark, 0.4f));
            // The two highest peaks are white in summer as well. The caps rise about 8 above the
            // rock, and the clip trims them to its edge.
            foreach (float[] snow in new float[][]
            {
                [1926, 260, 1950, 205, 1980, 192, 2034, 246, 2014, 262, 1996, 246, 1976, 280, 1956, 250],
                [2040, 226, 2080, 165, 2112, 160, 2164, 246, 2140, 262, 2116, 232, 2096, 268, 2070, 232]
            })
                ink.Paint(Form.Poly(snow), House.Snowy, new(0, 8, 0, 0));
            // Winter brings the snow further down, onto the left shoulder and the long right
            // slope.
            if (hour.Winter)
                foreach (float[] snow in new float[][]
                {
                [1810, 470, 1850, 370, 1900, 330, 1890, 390, 1860, 440], [2200, 290, 2290, 400, 2400, 480, 2340, 470, 2270, 440, 2230, 360],
                [2400, 480, 2580, 550, 2580, 620, 2480, 560]
                })
                    ink.Paint(Form.Poly(snow), House.Snowy, new(0, 6, 0, 0));
            for (int i = 0; i < 26; i++)
            {
                float x = ink.Dice.Range(1780, 2500), y = ink.Dice.Range(280, 640);
                ink.AddStroke(Form.Line(x, y, x - 12, y + 26, x - 4, y + 40, x - 20, y + 78), 6);
            }
            ink.FlushStrokes(Palette.Fade(rock.Dark, 0.7f));
        }
        foreach (var (x, y, s) in new[]
        {
            (1800f, 640f, 90f), (1840f, 600f, 70f), (2260f, 640f, 110f), (2330f, 650f, 90f), (2420f, 660f, 130f), (2500f, 670f, 100f)
        })
            Plants.Tree(ink, x, y, s, Palette.Hex(0x4E7A50), TreeKind.Fir, 0.12f, hour.Winter);
        // A ledge and its steps keep the mouth clear of the arena.
        for (int step = 3; step >= 0; step--)
            ink.Paint(Form.Box(1846 - step * 14, 548 + step * 26, 2224 + step * 14, 580 + step * 26, 10).Wobble(step, 3, 40),
                rock.Lighter(0.4f), Medium);
        // The steps were painted from the lowest up, each overlapping the one below by 6. The cave
        // comes after them, so that its foot at 544 + 10 = 554 stands on the top step, which
        // begins at 548.
        Cave(ink, 2030, 544, rock);
    }

    /// <summary>The split stone over which the gems float.</summary>
    private static void Geode(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 104, 18, 0.5f);
        ink.Paint(Form.Blob(x - 84, y - 46, x - 84, y - 46, x + 84, y - 46, x + 84, y - 46, x + 70, y - 6, x, y + 6, x - 70, y - 6).Wobble(2, 4, 24),
            Palette.Hex(0x9A90A0), Medium);
        ink.Paint(Form.Oval(x, y - 46, 84, 20).Wobble(4, 3, 20), Palette.Hex(0xC4BCC8), Medium);
        ink.Paint(Form.Oval(x, y - 46, 64, 12), Palette.Hex(0x6A3C94), Fine);
        // The gems fan out evenly, from x - 50 at -35 degrees to x + 50 at 35, while the height
        // and colour alternate.
        for (int i = 0; i < 6; i++)
            ink.Gem(x - 50 + i * 20, y - 48 + i % 2 * 4, 9, i % 2 == 0 ? Palette.Witch : Palette.Arcane, 1.3f, i * 14 - 35);
    }

    /// <summary>
    /// The mountain's face: a lighter lip, the dark mouth in it, then teeth, eyes and torches on
    /// top. The point (x, y) is at the foot of the opening. The four lights form two pairs, one 30
    /// apart and one 20.
    /// </summary>
    private static void Cave(Ink ink, float x, float y, Tone rock)
    {
        ink.Paint(Form.Blob(x - 130, y + 10, x - 130, y + 10, x - 140, y - 120, x - 70, y - 214, x + 10, y - 232, x + 96, y - 196, x + 146, y - 100,
            x + 140, y + 10, x + 140, y + 10), rock.Lighter(0.25f), Large);
        var mouth = Form.Blob(x - 92, y + 10, x - 92, y + 10, x - 96, y - 90, x - 40, y - 150, x + 20, y - 158, x + 76, y - 124, x + 104, y - 70,
            x + 102, y + 10, x + 102, y + 10);
        ink.Paint(mouth, Palette.Hex(0x2A1B30), Medium);
        using (ink.Within(mouth))
            foreach (var (dx, dy) in new[] { (-30f, -60f), (0f, -58f), (44f, -34f), (64f, -34f) })
                ink.Fill(Form.Oval(x + dx, y + dy, 6, 5), Palette.Ember); // residents
        // The sine lifts the roots of the upper teeth along the arch: y - 128 for the first, about
        // y - 150 for the third and y - 127 for the last. The tips all end at y - 82.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Poly(x - 74 + i * 34, y - 128 - MathF.Sin(i * 0.8f) * 22, x - 46 + i * 34, y - 132 - MathF.Sin(i * 0.8f) * 22,
                x - 60 + i * 34, y - 82), Palette.Bone, Fine);
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(x - 66 + i * 42, y + 12, x - 36 + i * 42, y + 12, x - 50 + i * 42, y - 24), Palette.Bone, Fine);
        foreach (int side in Sides)
            ink.Eye(x + 4 + side * 62, y - 186, 24, Palette.Ochre, rock, 0.36f, side * -14, 0, 0.2f, true);
        // The torches stand 172 to either side of x + 4, the same middle as the eyes, and clear of
        // the lip. The flames start 4 below the top of the post, which hides the joint.
        foreach (float tx in new[] { x - 168, x + 176 })
        {
            ink.Paint(Form.Box(tx - 7, y - 70, tx + 7, y + 24, 3), Palette.Leather, Fine);
            ink.Flames(tx, y - 66, 44, 58);
        }
    }

    private static void Ground(Ink ink, Hour hour)
    {
        Tone grass = Green(0x93A556, hour), path = hour.Winter ? Palette.Hex(0xDADCE0) : Palette.Hex(0xDCC08C);
        ink.Paint(Earth, grass, Finish.Bare);
        for (int i = 0; i < 26; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(680, 1400), ink.Dice.Range(60, 190), ink.Dice.Range(14, 40))
                .Tufts(i, 40, 7, round: true), Palette.Fade(ink.Dice.Chance(0.5f) ? grass.Light : grass.Dark, 0.28f));
        // The square, with roads to the gate, the temple and the cave.
        var square = Form.Blob(240, 1540, 240, 1540, 320, 1180, 520, 960, 840, 880, 1130, 800, 1236, 640, 1236, 640, 1360, 640, 1360, 640, 1420, 780,
            1700, 860, 1900, 760, 1960, 660, 1960, 660, 2100, 660, 2100, 660, 2110, 800, 2080, 900,
            2230, 1040, 2350, 1240, 2420, 1540, 2420, 1540);
        ink.Paint(square, path, new(4, 0, 0, 0));
        // Foreground is handed over as a callback, so ink settles when it runs and when its dice
        // are rolled. It takes the same outline and tones along, so that both parts match.
        ink.Below(() => Foreground(ink, hour, square, grass, path));
        using (ink.Within(square))
        {
            // Cobbles lie in patches; between them the ground is trodden flat.
            for (int patch = 0; patch < 66; patch++)
            {
                // A power below 1 pushes the patches towards the viewer: a roll of 0.5 gives about
                // 0.574 and y = 1149 instead of 1090. The range is 690 to 1490.
                float y = 690 + 800 * MathF.Pow(ink.Dice.Unit(), 0.8f);
                Cobbles(ink, ink.Dice.Range(260, 2380), y, path);
            }
            for (int track = 0; track < 2; track++)
                ink.Stroke(Form.Line(1180 + track * 60, 700, 1120 + track * 76, 900, 1000 + track * 96, 1100, 1060 + track * 142, 1540), 9,
                    Palette.Fade(path.Dark, 0.3f), 0.3f, 1);
            // A puddle that keeps a piece of sky.
            ink.Paint(Form.Blob(1390, 1330, 1440, 1312, 1540, 1316, 1576, 1336, 1500, 1350, 1420, 1346),
                hour.Night ? Palette.Hex(0x5A5C92) : Palette.Hex(0xA9C4C0), new(3, 0, 0, 0));
            if (hour.Night)
                ink.Fill(Form.Oval(1508, 1334, 24, 6), Palette.Hex(0xF5ECC8));
            ink.Stroke(Form.Line(1430, 1328, 1480, 1324, 1520, 1328), 4, Palette.Fade(Palette.Cream, 0.7f));
        }
        // What follows is for the green seasons. Anything that winter needs too has to go above
        // this return.
        if (hour.Winter)
            return;
        Plants.Meadow(ink, new(20, 700, 560, 1430), 46, grass);
        Plants.Meadow(ink, new(2060, 700, 2540, 1430), 46, grass);
        // The kind depends on x: 2420 and 2520 divide by 20 and give apple trees on the right, 110
        // and 30 leave 10 and give oaks on the left. Moving a tree by 10 changes its kind.
        foreach (var (x, y, s) in new[] { (2420f, 940f, 250f), (2520f, 1180f, 330f), (110f, 900f, 260f), (30f, 1130f, 330f) })
            Plants.Tree(ink, x, y, s, Palette.Hex(0x5E8246), x % 20 == 0 ? TreeKind.Apple : TreeKind.Oak);
    }
}
