/*
 * Paints a tower wall, its roof and its window as separate pictures in one system of coordinates,
 * 1100 by 1440. Find turns a name into a picture whose painting waits in a lambda; the wall fills
 * the whole size, while roof and window are cut to their own rectangles. A part therefore fits
 * when it is laid at the corner of its rectangle, which is how Inhabited puts the open window on
 * the wall. Wall, Top and Window do the drawing, and Wall calls Ivy before it adds the washing and
 * the torches.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>A hundred floors seen from outside: a piece of wall with one window in it, and somebody who looks out.</summary>
internal static class GreatTower
{
    private const int Width = 1100, Height = 1440;
    /// <summary>
    /// What Window paints has to stay inside Opening: its sill runs from 332 to 768 and down to
    /// 978, just within 330 to 770 and 980.
    /// </summary>
    private static readonly SKRectI Opening = new(330, 480, 770, 980), Roof = new(0, 0, Width, 520);

    /// <summary>
    /// Null for an unknown name. The two window names share a branch and differ only in the flag
    /// that goes on to Window.
    /// </summary>
    public static Picture? Find(string name) => name switch
    {
        "background" => new(Width, Height, () => Studio.Background(Width, Height, 80, Palette.Hex(0x807884), Wall, Width)) { IsOpaque = true },
        "tower_roof" => Picture.Part(Roof, Width, Height, () => Studio.Layer(Roof, 81, SKColors.Gray, Top, _ => { })),
        "window_open" or "window_closed" =>
            Picture.Part(Opening, Width, Height, () => Studio.Layer(Opening, 82, SKColors.Gray, ink => Window(ink, name == "window_open"), _ => { })),
        _ => null
    };

    /// <summary>With its window open.</summary>
    public static SKImage Inhabited()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        // Find gives null only for names outside its switch, so the exclamation marks hold as long
        // as both names stay in it. The two images and the surface are disposed on leaving; the
        // caller owns the snapshot.
        using var wall = Find("background")!.Paint();
        using var window = Find("window_open")!.Paint();
        surface.Canvas.DrawImage(wall, 0, 0, SKSamplingOptions.Default);
        surface.Canvas.DrawImage(window, Opening.Left, Opening.Top, SKSamplingOptions.Default);
        return surface.Snapshot();
    }

    private static void Wall(Ink ink, LightMap light)
    {
        Sky.Evening.Paint(ink, 1500, 6, Width);
        // The courses sag in the middle, which makes the wall round.
        using (ink.Bent(p => new(p.X, p.Y + 44 * MathF.Cos((p.X - 550) / 300) - 20)))
            CutStone.Lay(ink, new(new(150, -60), new(950, -60), new(974, 1500), new(126, 1500)), Palette.Hex(0x8C7C8C), Bond.Ashlar, 72);
        light.Shadow(Form.Poly(820, -20, 952, -20, 976, 1460, 830, 1460), 0.4f, 40);
        foreach (float x in new[] { 330f, 770 })
        {
            ink.Paint(CutStone.Opening(x, 250, 26, 140), Palette.Candle, Large);
            light.Haze(x, 190, 90, Palette.Candle, 0.3f);
        }
        for (int i = 0; i < 9; i++)
        {
            // The bend has ended here, so this row works out its own curve, with the same centre
            // and period as the courses: y is 390 at x 550 and about 366 at x 170.
            float x = 170 + i * 95, y = 356 + 34 * MathF.Cos((x - 550) / 300);
            ink.Paint(Form.Poly(x - 24, y, x + 24, y, x + 16, y + 62, x - 16, y + 62), Palette.Hex(0x948490), Medium);
        }
        // Both bands reach from 110 to 990, a little beyond the wall on either side, and hang
        // about 40 lower in the middle to go with the sagging courses.
        foreach (float y in new[] { 300f, 1180f })
            ink.Paint(Form.Blob(110, y, 110, y, 550, y + 40, 990, y, 990, y, 990, y + 56, 990, y + 56, 550, y + 98, 110, y + 56, 110, y + 56),
                Palette.Hex(0xB8A8B0), Large);
        Ivy(ink);
        // The tenant's washing.
        ink.Stroke(Form.Line(740, 990, 900, 1010, 1110, 930), 5, null, 1, 1);
        ink.Rivet(738, 988, 13, Palette.Iron);
        foreach (var (x, y, cloth) in new[] { (820f, 1002f, Palette.Brick), (910f, 1004f, Palette.Linen), (1000f, 978f, Palette.Denim) })
            ink.Paint(Form.Blob(x - 18, y, x - 18, y, x + 18, y, x + 18, y, x + 18, y + 90, x - 40, y + 112, x - 50, y + 86, x - 18, y + 64), cloth,
                Fine);
        Stables.Torch(ink, 240, 640);
        Stables.Torch(ink, 860, 640);
        foreach (float x in new[] { 240f, 860f })
        {
            light.Lamp(x, 580, 520, Palette.Hex(0xD08848), 0.8f);
            light.Haze(x, 570, 120, Palette.Ember, 0.4f);
        }
        light.Lamp(300, 300, 900, Palette.Hex(0xC09070), 0.5f);
        light.Gloom(1100, 1440, 700, 0.5f);
    }

    /// <summary>It has come up from the ground, and has been on its way for some time.</summary>
    private static void Ivy(Ink ink)
    {
        Tone leaf = Palette.Hex(0x688A50);
        // One leaf, with its stalk near 0, 0 and its tip 66 below, so that a pose turns and scales
        // it round the stalk.
        var blade = Form.Blob(0, -4, 0, -4, -24, -18, -44, 2, -30, 26, -14, 34, 0, 66, 0, 66, 14, 34, 30, 26, 44, 2, 24, -18);
        Form[] stems =
        [
            Form.Line(300, 1500, 400, 1330, 500, 1230, 620, 1170, 700, 1090), Form.Line(210, 1500, 300, 1310, 270, 1160, 322, 1040),
            Form.Line(160, 1500, 200, 1280, 166, 1080, 216, 900, 182, 750)
        ];
        foreach (var stem in stems)
        {
            ink.Paint(Form.Ribbon(stem.Resample(30), t => 10 - 6 * t), Palette.Leather, Fine);
            // One leaf for every 34 units of stem. A shorter stem gives 0, and then the loop,
            // which divides by count, is not entered.
            int count = (int)(stem.Length / 34);
            for (int i = 0; i < count; i++)
            {
                // The half step sets each leaf in the middle of its share of the stem. Leaves
                // shrink along the way from nearly 1.1 to a little over 0.65.
                float way = (i + 0.5f) / count, size = 1.1f - 0.45f * way;
                // -1 for even leaves and 1 for odd ones, so they change sides along the stem.
                int side = i % 2 * 2 - 1;
                var point = stem.Along(way).Point;
                using (ink.Posed(point.X + side * 30 * size, point.Y, -side * ink.Dice.Range(10, 50), size))
                {
                    ink.Paint(blade, i % 3 == 0 ? leaf.Darker(0.3f) : leaf.Lighter(ink.Dice.Range(0, 0.3f)), Medium);
                    ink.Stroke(Form.Line(0, 4, 0, 44), 4, leaf.Dark);
                }
            }
        }
    }

    private static void Top(Ink ink)
    {
        ink.Paint(Form.Poly(30, 500, 550, 20, 1070, 500), Palette.Hex(0x8A4A50), Large);
        // Each row is 58 wider to either side and 54 lower than the last, close to the roof's own
        // slope of 520 to 480. So the tiles stay inside it: row 8 reaches 464 from the middle,
        // where the roof is 468 wide.
        for (int row = 1; row < 9; row++)
        {
            float half = row * 58, y = 20 + row * 54;
            for (float x = 550 - half; x < 550 + half; x += 58)
                ink.AddStroke(Form.Line(x, y, x + 29, y + 22, x + 58, y), 6, 0.7f, 0.7f);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.6f));
        ink.Rivet(550, 30, 22, Palette.Brass);
    }

    private static void Window(Ink ink, bool open)
    {
        // Grows to the sides and upwards only; the foot stays at 960, where the sill covers it.
        Form Frame(float grow) =>
            Form.Blob(370 - grow, 960, 370 - grow, 960, 370 - grow, 680, 370 - grow, 680, 424 - grow * 0.7f, 570 - grow * 0.7f, 550, 518 - grow,
                676 + grow * 0.7f, 570 - grow * 0.7f, 730 + grow, 680, 730 + grow, 680, 730 + grow, 960, 730 + grow, 960);
        ink.Paint(Frame(30), Palette.Hex(0xBCAEB4), Large);
        ink.Fill(Frame(0), Palette.Rust, Palette.Candle, new(0, 500), new(0, 900));
        ink.Contour(Frame(0), 7);
        // The clip lies about 4 inside the opening, which keeps the wood off most of the contour.
        // An open leaf is taller at its outer edge, 480 to 976, than at its inner one, 520 to 936,
        // and so looks swung inwards.
        if (open)
            using (ink.Within(Frame(-4)))
                foreach (int s in Sides)
                    ink.Board(new Patch(new(550 + s * 138, 520), new(550 + s * 182, 480), new(550 + s * 182, 976), new(550 + s * 138, 936)).Turned,
                        Palette.Hex(0x8A5C38), Medium, 3);
        else
            using (ink.Within(Frame(-4)))
            {
                // The leaves end at 548 and begin again at 552, which leaves a narrow gap down the
                // middle in front of the lit opening.
                ink.Board(new Patch(new(366, 500), new(548, 500), new(548, 966), new(366, 966)).Turned, Palette.Hex(0x8A5C38), Large, 5, 3, 1);
                ink.Board(new Patch(new(552, 500), new(734, 500), new(734, 966), new(552, 966)).Turned, Palette.Hex(0x8A5C38), Large, 5, 3, 1);
                foreach (float y in new[] { 700f, 890f })
                    ink.Paint(Form.Box(366, y, 734, y + 22, 4), Palette.Iron, Medium);
            }
        ink.Board(new(new(334, 946), new(766, 946), new(768, 978), new(332, 978)), Palette.Hex(0xC8B8BC), Medium, 2);
    }
}
