/*
 * Paints two kinds of wild place, a road and a clearing, both with the same mill as landmark. Road
 * and Clearing each take a set of colours from HourOf and give Studio.Background a callback that
 * paints from back to front: Land for sky and hills, then ground, trees and mill, then Verge in
 * front. Air follows on the light map. The helpers keep no state; colours and positions reach them
 * as arguments.
 */
namespace VantorGames.Art.Places;

/// <summary>Places outside the town, 2560 x 1440. The seed decides the hour, the trees and the weather; the landmark is where the quest leads.</summary>
internal static class WildScene
{
    private static readonly Finish Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// High and Low are the ends of the sky gradient, Far and Near the ends of the hill colours.
    /// Near also tints grass, trees and the front plants, so a change there reaches nearly the
    /// whole picture.
    /// </summary>
    private readonly record struct Hour(SKColor High, SKColor Low, SKColor Far, SKColor Near, SKColor Ambient, SKColor Sun);

    /// <summary>
    /// Seeds 3, 4 and 5 give the first, second and last set. The remainder of a negative seed is
    /// zero or negative, so -1 and -2 also land in the last arm.
    /// </summary>
    private static Hour HourOf(int seed) => (seed % 3) switch
    {
        0 => new(Palette.Hex(0x7FA9B8), Palette.Hex(0xF7C98A), Palette.Hex(0xB7A0A0), Palette.Hex(0x8A9A4E), Palette.Hex(0x847870), Palette.Hex(0xFFE0A0)),
        1 => new(Palette.Hex(0x86BCC4), Palette.Hex(0xF6E8BC), Palette.Hex(0xA9BFAA), Palette.Hex(0x93A556), Palette.Hex(0x8A8276), Palette.Hex(0xFFF3C8)),
        _ => new(Palette.Hex(0x4A4A86), Palette.Hex(0xE88E6C), Palette.Hex(0x8A7AA0), Palette.Hex(0x6E7E54), Palette.Hex(0x706880), Palette.Hex(0xFFC58A))
    };

    /// <summary>A road that winds towards the landmark; travellers walk along y = 1130.</summary>
    public static SKImage Road(int seed, int width = 2560, int height = 1440)
    {
        var hour = HourOf(seed);
        return Studio.Background(width, height, seed, hour.Ambient, (ink, light) =>
        {
            Land(ink, hour, 620);
            ink.Paint(Form.Blob(-20, 1460, -20, 1460, -20, 700, -20, 700, 700, 690, 1500, 640, 2580, 690, 2580, 690, 2580, 1460, 2580, 1460), hour.Near,
                new(3.4f, 0, 4, 0));
            ink.Cuts(new(20, 900, 2540, 1430), 60, 44, Palette.Fade(Palette.Shade(hour.Near), 0.45f));
            // The mill stands on the far end of the road, which narrows to x 1860 to 1910 at y
            // 640. Moving one means moving the other.
            Mill(ink, 1880, 650, 0.95f, 0.12f);
            // Fields, then the road in three bends.
            foreach (var (field, tone) in new (float[], uint)[] { ([-20, 760, -20, 760, 400, 700, 900, 730, 1020, 850, 600, 930, -20, 940, -20, 940],
                0xC4B45C), ([1300, 740, 1800, 690, 2580, 720, 2580, 720, 2580, 860, 2580, 860, 1900, 880, 1360, 830], 0x9AAA58) })
            {
                ink.Paint(Form.Blob(field), Palette.Hex(tone), new(3.4f, 0, 3, 0));
                // The furrows hang on the first point of the outline, so that point must stay the
                // upper left corner. For the field at 1300, 740, i = 1 draws from 1460, 790 to
                // 1560, 780.
                for (int i = 0; i < 9; i++) ink.AddStroke(Form.Line(field[0] + 60 + i * 100, field[1] + 20 + i % 2 * 30, field[0] + 160 + i * 100,
                    field[1] + 10 + i % 2 * 30), 5);
                ink.FlushStrokes(Palette.Fade(Palette.Shade(Palette.Hex(tone)), 0.5f));
            }
            Tone earth = Palette.Hex(0xDDBE88);
            var road = Form.Blob(-20, 1290, -20, 1290, -20, 1070, -20, 1070, 700, 1040, 1260, 1030, 1560, 960, 1500, 880, 1420, 820, 1520, 740, 1780, 690,
                1860, 640, 1860, 640, 1910, 640, 1910, 640, 1850, 710, 1640, 770, 1560, 830, 1680, 890,
                1800, 980, 1720, 1070, 2000, 1100, 2580, 1080, 2580, 1080, 2580, 1280, 2580, 1280, 1300, 1330);
            ink.Paint(road, earth, new(5, 16, 4, 0));
            // The pebbles are scattered over the full width, and the clip drops those that miss
            // the road.
            using (ink.Within(road))
                for (int i = 0; i < 200; i++)
                {
                    float y = ink.Dice.Range(1050, 1320), x = ink.Dice.Range(0, 2560), r = ink.Dice.Range(6, 17);
                    ink.Fill(Form.Oval(x, y, r * 1.4f, r * 0.6f), Palette.Fade(ink.Dice.Chance(0.5f) ? earth.Light : earth.Dark, 0.4f));
                }
            ink.Stroke(Form.Line(-20, 1130, 900, 1104, 1700, 1090, 2580, 1130), 9, Palette.Fade(earth.Dark, 0.4f), 1, 1); ink.Stroke(Form.Line(-20, 1210, 900,
                1190, 1700, 1180, 2580, 1200), 9, Palette.Fade(earth.Dark, 0.4f), 1, 1);
            // The trees are painted in list order, not sorted by depth, so a new entry that
            // overlaps others must be put in the right place.
            foreach (var (x, y, s, fir) in new[] { (150f, 800f, 190f, true), (420f, 780f, 160f, false), (980f, 720f, 110f, true), (1200f, 740f, 130f, true),
                (2240f, 800f, 210f, false), (2450f, 830f, 250f, true), (700f, 760f, 130f, true), (1690f, 690f, 84f, true) })
                Plants.Tree(ink, x, y, s, hour.Near, fir ? TreeKind.Fir : TreeKind.Oak, 0.1f);
            SignPost(ink, 1540, 1064);
            Verge(ink, hour);
            Air(light, hour, 520);
        });
    }

    /// <summary>A clearing before the landmark; fighters stand on y = 1130.</summary>
    public static SKImage Clearing(int seed, int width = 2560, int height = 1440)
    {
        var hour = HourOf(seed);
        return Studio.Background(width, height, seed, hour.Ambient, (ink, light) =>
        {
            Land(ink, hour, 560);
            // Sizes shrink towards the middle, and x 760 to 1840 stays open for the mill. The kind
            // comes from x: 60, 300 and 2520 divide by 3 and become oaks, the other five firs.
            foreach (var (x, s) in new[] { (60f, 420f), (300f, 380f), (520f, 330f), (760f, 280f), (1840f, 300f), (2060f, 360f), (2300f, 400f), (2520f, 440f) })
                Plants.Tree(ink, x, 800, s, Palette.Mix(hour.Near, Palette.Fir, 0.35f), (int)x % 3 != 0 ? TreeKind.Fir : TreeKind.Oak, 0.24f);
            Mill(ink, 1300, 800, 1.5f, 0.1f);
            // Here the ground comes after trees and mill, which stand at y 800; its edge between
            // 770 and 796 hides their feet.
            ink.Paint(Form.Blob(-20, 1460, -20, 1460, -20, 790, -20, 790, 900, 770, 1700, 772, 2580, 796, 2580, 796, 2580, 1460, 2580, 1460),
                Palette.Mix(hour.Near, Palette.Hex(0xA8A050), 0.3f), new(4, 0, 4, 0));
            ink.Cuts(new(20, 830, 2540, 1420), 60, 46, Palette.Fade(Palette.Shade(hour.Near), 0.4f));
            Tone earth = Palette.Hex(0xD0B07C);
            // The ring is centred on the fighters' line and spans x 200 to 2360 and y 920 to 1340.
            // The ranges for the pebbles below follow these bounds and should change with them.
            var ring = Form.Oval(1280, 1130, 1080, 210).Wobble(5, 26, 200);
            ink.Paint(ring, earth, new(5, 20, 5, 0));
            using (ink.Within(ring))
                for (int i = 0; i < 150; i++)
                {
                    float y = ink.Dice.Range(940, 1330), x = ink.Dice.Range(200, 2360), r = ink.Dice.Range(6, 20);
                    ink.Fill(Form.Oval(x, y, r * 1.5f, r * 0.55f), Palette.Fade(ink.Dice.Chance(0.5f) ? earth.Light : earth.Dark, 0.42f));
                }
            Verge(ink, hour);
            Air(light, hour, 640);
            light.Lamp(1280, 1080, 1000, Palette.Hex(0xA48458), 0.5f, 0.5f);
        });
    }

    /// <summary>
    /// The horizon moves the gradient, the sun and the ridges; clouds and birds have fixed places.
    /// The sky box goes 300 further down so that it continues behind the hills.
    /// </summary>
    private static void Land(Ink ink, Hour hour, float horizon)
    {
        ink.Fill(Form.Box(-10, -10, 2570, horizon + 300), hour.High, hour.Low, new(0, 0), new(0, horizon));
        ink.Fill(Form.Oval(860, horizon - 250, 84, 84), hour.Sun);
        ink.Fill(Form.Oval(860, horizon - 250, 130, 130), Palette.Fade(hour.Sun, 0.25f));
        foreach (var (x, y, s) in new[] { (380f, 170f, 1.3f), (1180f, 120f, 1.1f), (1760f, 210f, 1.4f), (2300f, 110f, 1f), (1420f, 290f, 0.8f) })
        {
            var cloud = Form.Blob(x - 170 * s, y + 20 * s, x - 90 * s, y - 20 * s, x, y - 40 * s, x + 80 * s, y - 24 * s, x + 180 * s, y + 16 * s, x,
                y + 30 * s).Tufts((int)x, 46 * s, 13 * s, round: true, where: p => p.Y < y + 18);
            ink.Fill(cloud.Move(8, 12), Palette.Fade(Palette.Mix(hour.Low, hour.Far, 0.6f), 0.7f)); ink.Fill(cloud, Palette.Fade(Palette.Lit(hour.Low, 0.9f),
                0.9f));
        }
        foreach (var (y, mix, seed) in new[] { (horizon - 130, 0f, 2), (horizon - 50, 0.35f, 4), (horizon + 30, 0.7f, 9) })
        {
            var xy = new List<float> { -20, 1000, -20, 1000 };
            // The mix that shifts the colour from Far to Near also flattens the ridge: the first
            // wave swings by 66, 48.5 and 31 from back to front.
            for (int i = 0; i <= 13; i++) { xy.Add(-20 + i * 200); xy.Add(y + (66 - mix * 50) * MathF.Sin(i * 1.7f + seed) + 24 * MathF.Sin(i * 3.1f + seed)); }
            xy.AddRange([2580, 1000, 2580, 1000]);
            ink.Paint(Form.Blob([.. xy]), Palette.Mix(hour.Far, hour.Near, mix), new(3, 0, 5, 0));
        }
        // Each bird is a line of three points with the middle one lowest. For i = 4 that point is
        // 1290, 280.
        for (int i = 0; i < 5; i++) ink.Stroke(Form.Line(1050 + i * 60 - 22, 250 + i % 3 * 30 - 8, 1050 + i * 60, 250 + i % 3 * 30, 1050 + i * 60 + 20,
            250 + i % 3 * 30 - 10), 4); // birds
    }

    /// <summary>The old mill. The steam should not be green.</summary>
    private static void Mill(Ink ink, float x, float y, float scale, float haze)
    {
        // Puffs grow, drift and fade as they rise: before scaling, radius 26 and offset 70 at i =
        // 0 become 101 and 245 at i = 5, while the opacity falls from 0.72 to 0.22. They precede
        // the tower, so the steam comes from behind it.
        for (int i = 0; i < 6; i++)
        {
            float r = (26 + i * 15) * scale;
            ink.Fill(Form.Oval(x + (70 + i * i * 7) * scale, y - (250 + i * 44) * scale, r, r * 0.8f).Tufts(i, 30 * scale, 8 * scale, round: true),
                Palette.Fade(Palette.Mix(Palette.Fel, Palette.Cream, 0.4f), 0.72f - i * 0.1f));
        }
        House.Tower(ink, x, y, 150 * scale, 190 * scale, Palette.Hex(0xBFA88C), Palette.Hex(0x8A5A48), -0.12f, true, haze);
        // Posed moves the origin to the hub, turns it by 24, 114, 204 or 294 degrees and applies
        // the scale. Numbers inside the block are therefore unscaled, while those outside multiply
        // by scale themselves.
        for (int i = 0; i < 4; i++)
            using (ink.Posed(x - 12 * scale, y - 214 * scale, i * 90 + 24, scale))
            {
                ink.Paint(Form.Box(-6, -176, 6, 0, 2), Palette.Leather, Fine);
                ink.Paint(Form.Poly(6, -172, 44, -168, 40, -40, 6, -36), Palette.Mix(Palette.Linen, Palette.Hex(0xC9D2C4), haze), Medium);
                for (int k = 0; k < 3; k++) ink.Stroke(Form.Line(6, -72 - k * 34, 42, -72 - k * 34), 4, Palette.Leather, 1, 1);
            }
        // The rivet shares the hub point of the sails and must follow them to cover their inner
        // ends.
        ink.Rivet(x - 12 * scale, y - 214 * scale, 14 * scale, Palette.Iron);
        ink.Paint(Form.Blob(x - 24 * scale, y, x - 24 * scale, y, x - 24 * scale, y - 50 * scale, x, y - 68 * scale, x + 24 * scale, y - 50 * scale,
            x + 24 * scale, y, x + 24 * scale, y), Palette.Hex(0x5A3524), Fine);
    }

    private static void SignPost(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 14, 0.5f);
        ink.Paint(Form.Box(x - 11, y - 230, x + 11, y, 4), Palette.Leather, Medium);
        // The side mirrors the board: 1 puts the tip at x + 140, -1 at x - 140. The icon shifts
        // the same way, by 26.
        foreach (var (dy, side, sign) in new[] { (-206f, 1, Sign.Tavern), (-142f, -1, Sign.Ignore) })
        {
            ink.Paint(Form.Poly(x - side * 62, y + dy - 26, x + side * 110, y + dy - 26, x + side * 140, y + dy, x + side * 110, y + dy + 26, x - side * 62,
                y + dy + 26), Palette.Pine, Medium);
            GameIcon.On(ink, sign, x + side * 26, y + dy, 44);
        }
    }

    /// <summary>Large dark plants at the lower edge.</summary>
    private static void Verge(Ink ink, Hour hour)
    {
        Tone dark = Palette.Shade(hour.Near, 0.7f);
        // The roots lie at 1480, below the picture, so only the upper part of each bush can show.
        foreach (float x in new[] { 120f, 400f, 640f, 1960f, 2240f, 2480f }) Plants.Bush(ink, x, 1480, 190 + x % 5 * 18, dark.Base);
        // Seven blades fan out from each clump. The middle one reaches y 1330 and the outer ones
        // 1378, and the width falls from 10 to zero at the tip.
        foreach (float x in new[] { 280f, 520f, 2080f, 2380f })
            for (int i = -3; i <= 3; i++) ink.Paint(Form.Ribbon(Form.Line(x + i * 6, 1460, x + i * 22, 1380, x + i * 46, 1330 + MathF.Abs(i) * 16),
                t => 10 * (1 - t)), dark.Lighter(0.15f), Fine);
    }

    /// <summary>
    /// The horizon places only the warm glow and the haze. The dark patches are fixed, with their
    /// centres below the lower edge.
    /// </summary>
    private static void Air(LightMap light, Hour hour, float horizon)
    {
        light.Lamp(860, horizon - 250, 1500, Palette.Hex(0xB08C60), 0.6f);
        light.Haze(860, horizon - 250, 620, hour.Sun, 0.2f);
        light.Gloom(100, 1480, 900, 0.6f); light.Gloom(2460, 1480, 900, 0.6f); light.Gloom(1280, 1580, 1500, 0.4f, 0.3f);
    }
}
