using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void Pass(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 9, rocky: true);
        Tone rock = Palette.Hex(0xA8968A);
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
            float t = i / 24f, x = 660 + 1240 * t, y = 640 + 98 * MathF.Sin(t * MathF.PI) - 20 * t;
            ink.Stroke(Form.Line(x, y - 84 + 10 * MathF.Sin(t * MathF.PI), x, y), 4, Palette.ParchmentDark, 1, 1);
        }
        ink.Stroke(Form.Line(650, 550, 1000, 640, 1300, 662, 1600, 634, 1910, 530), 9, Palette.ParchmentDark, 1, 1);
        land.Ground(ink, 860, false);
        land.Foreground(ink);
        foreach (var (x, y, s) in new[] { (300f, 980f, 170f), (430f, 1010f, 110f), (2150f, 990f, 190f), (2000f, 960f, 90f) })
            Land.Rock(ink, x, y, s, rock);
        land.Trees(ink, 900, [(560, 170, Fir), (700, 130, Fir), (1830, 160, Fir)]);
        land.Verge(ink, false);
        land.Air(light);
    }

    private static void Desert(Ink ink, LightMap light, Land land)
    {
        land.Sky.Paint(ink, 680, 3);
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
                var (s, c) = MathF.SinCos((-200 + i * 37) * MathF.PI / 180);
                ink.Paint(Form.Ribbon(Form.Line(x + 70, y - h, x + 70 + c * h * 0.3f, y - h + s * h * 0.24f, x + 70 + c * h * 0.5f,
                    y - h + s * h * 0.2f + h * 0.2f).Resample(12), t => 26 * MathF.Sin(0.3f + t * 2.8f)), land.Leaf, Fine);
            }
        }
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
        foreach (float[] plane in new float[][]
        {
            [1330, 252, 1420, 340, 1400, 560, 1300, 500], [1560, 362, 1690, 520, 1700, 840, 1560, 840, 1520, 560],
            [1060, 432, 1160, 392, 1140, 560, 1040, 640]
        })
            ink.Fill(Form.Poly(plane), Palette.Fade(SKColors.White, 0.35f));
        ink.Paint(Form.Blob(1190, 862, 1190, 862, 1190, 700, 1270, 590, 1380, 570, 1490, 620, 1560, 740, 1560, 862, 1560, 862),
            Palette.Hex(0x2E4468), Medium);
        for (int i = 0; i < 8; i++)
            ink.Paint(Form.Poly(1206 + i * 44, 640 - 40 * MathF.Sin(i * 0.45f) + 20, 1236 + i * 44, 636 - 40 * MathF.Sin(i * 0.45f) + 20,
                1221 + i * 44, 720 + i % 3 * 20), ice.Lighter(0.5f), Fine);
        land.Trees(ink, 840,
            [(140, 330, Fir), (330, 260, Fir), (520, 300, Fir), (760, 190, Fir), (1900, 210, Fir), (2120, 310, Fir), (2330, 260, Fir),
                (2500, 360, Fir)], 0.08f);
        foreach (var (x, y, s) in new[] { (880f, 900f, 120f), (1860f, 900f, 150f) })
            Land.Rock(ink, x, y, s, Palette.Hex(0x98A0B0), true);
        land.Foreground(ink);
        Snowman(ink, 2080, 1050);
        land.Verge(ink);
        land.Air(light, 0.35f);
        light.Lamp(1380, 760, 300, Palette.Hex(0x7FB4FF), 0.7f);
    }

    private static void Snowman(Ink ink, float x, float y)
    {
        foreach (var (dy, r) in new[] { (-60f, 74f), (-170f, 54f), (-254f, 38f) })
            ink.Paint(Form.Oval(x, y + dy, r, r * 0.94f), House.Snowy, new(5, 18, 4, 0));
        ink.Paint(Form.Poly(x - 4, y - 258, x - 70, y - 244, x - 2, y - 240), Palette.Pumpkin, Fine);
        foreach (float ex in new[] { -16f, 8 })
            ink.Fill(Form.Oval(x + ex, y - 268, 5, 6), Palette.Ink);
        foreach (float by in new[] { -190f, -160, -90 })
            ink.Fill(Form.Oval(x - 6, y + by, 6, 6), Palette.Ink);
        ink.Paint(Form.Ribbon(Form.Line(x - 40, y - 222, x, y - 210, x + 42, y - 224), _ => 11), Palette.Brick, Fine);
        ink.Stroke(Form.Line(x + 48, y - 176, x + 110, y - 216, x + 130, y - 250), 8, Palette.Walnut, 1, 0.5f);
        ink.Paint(Form.Box(x - 30, y - 340, x + 30, y - 286, 4), Palette.Soot, Fine);
        ink.Paint(Form.Box(x - 48, y - 294, x + 48, y - 282, 4), Palette.Soot, Fine);
    }

    private static void Mine(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 8, rocky: true);
        land.Ground(ink, 820, false);
        Tone rock = Palette.Hex(0x9A8888);
        Land.Crag(ink, Form.Poly(700, 870, 760, 700, 850, 640, 880, 520, 1000, 440, 1060, 330, 1180, 300, 1290, 190, 1400, 250, 1500, 240, 1600, 350,
            1720, 380, 1790, 520, 1900, 590, 1930, 720, 2030, 870).Wobble(3, 12, 60), rock, land.Between(0.9f));
        foreach (var (x, y, r, c, a) in new[]
        {
            (900f, 640f, 46f, Palette.Arcane, -20f), (950f, 600f, 34f, Palette.Witch, 10f), (1760f, 620f, 52f, Palette.Witch, 24f),
            (1700f, 560f, 34f, Palette.Fel, 4f), (1180f, 420f, 40f, Palette.Arcane, -10f), (1500f, 420f, 36f, Palette.Hex(0xFF6E5A), 16f)
        })
        {
            ink.Gem(x, y, r, c, 1.7f, a);
            light.Lamp(x, y, 140, c, 0.4f);
        }
        ink.Paint(Form.Blob(1180, 866, 1180, 866, 1180, 640, 1180, 640, 1500, 640, 1500, 640, 1500, 866, 1500, 866), Palette.Hex(0x2A1B28), Large);
        foreach (float x in new[] { 1176f, 1504f })
            ink.Board(new Patch(new(x - 26, 620), new(x + 26, 620), new(x + 30, 872), new(x - 30, 872)).Turned, Palette.Oak, Medium, 3);
        ink.Board(new(new(1120, 590), new(1560, 580), new(1564, 640), new(1116, 646)), Palette.Oak, Large, 4);
        House.Lantern(ink, 1240, 690, 16, true);
        House.Lantern(ink, 1450, 690, 16, true);
        land.Foreground(ink);
        foreach (int s in new[] { -1, 1 })
            ink.Stroke(Form.Line(1340 + s * 40, 866, 1380 + s * 80, 1000, 1500 + s * 150, 1200, 1700 + s * 200, 1460), 13, Palette.Iron, 0.5f, 1);
        for (int i = 0; i < 9; i++)
        {
            float t = i / 8f;
            ink.Paint(Form.Box(-70 - t * 130, -7 - 5 * t, 70 + t * 130, 7 + 5 * t, 3).Turn(4 + t * 8, 0, 0).Move(1344 + 360 * t * t, 890 + t * 520),
                Palette.Walnut, Fine);
        }
        using (ink.Posed(1980, 1000))
        {
            ink.Paint(Form.Blob(-130, -130, -130, -130, 130, -130, 130, -130, 96, -20, 96, -20, -96, -20, -96, -20), Palette.Hex(0x7A6A66), Large);
            for (int i = 0; i < 6; i++)
                ink.Gem(-90 + i * 36, -146 - i % 2 * 16, 22, new[] { Palette.Arcane, Palette.Witch, Palette.Gold }[i % 3], 1.2f, i * 20);
            foreach (float w in new[] { -56f, 56 })
            {
                ink.Paint(Form.Oval(w, -10, 32, 32), Palette.Iron, Medium);
                ink.Rivet(w, -10, 9, Palette.Steel);
            }
        }
        foreach (var (x, y, s) in new[] { (380f, 960f, 200f), (560f, 990f, 110f), (2280f, 960f, 220f) })
            Land.Rock(ink, x, y, s, rock);
        land.Verge(ink, false);
        land.Air(light);
        light.Lamp(1340, 740, 320, Palette.Hex(0xD08848), 0.8f);
    }

    private static void Volcano(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 2, rocky: true, clouds: 4);
        Tone rock = Palette.Hex(0x5E4A52), lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24));
        var cone = Form.Blob(560, 900, 560, 900, 820, 620, 1020, 400, 1150, 250, 1150, 250, 1240, 280, 1330, 256, 1420, 250, 1420, 250, 1560, 420,
            1760, 640, 2040, 900, 2040, 900);
        ink.Paint(cone, rock, new(7, 60, 9, 0));
        using (ink.Within(cone))
            for (int i = 0; i < 15; i++)
            {
                float t = (i + 0.5f) / 15, foot = 560 + 1480 * t, top = 1150 + 270 * t, w = 30 + 50 * ink.Dice.Unit(), from = ink.Dice.Range(0, 0.4f),
                    to = ink.Dice.Range(0.6f, 1.1f);
                float At(float k) => top + (foot - top) * k * k * 0.5f + (foot - top) * k * 0.5f;
                ink.Fill(Form.Blob(At(from), 250 + 650 * from, At((from + to) / 2) - w * 0.5f, 250 + 325 * (from + to), At(to) - w, 250 + 650 * to,
                    At(to) + w, 250 + 650 * to, At((from + to) / 2) + w * 0.3f, 250 + 325 * (from + to)),
                    Palette.Fade(i % 2 == 0 ? rock.Dark : rock.Light, i % 2 == 0 ? 0.6f : 0.3f));
            }
        ink.Contour(cone, 7);
        for (int i = 0; i < 7; i++)
        {
            float r = 70 + i * 26;
            ink.Fill(Form.Oval(1290 + i * i * 9, 200 - i * 44, r * 1.3f, r).Tufts(i, 60, 16, round: true),
                Palette.Fade(Palette.Mix(Palette.Hex(0x6E5460), Palette.Ember, 0.5f - i * 0.08f), 0.9f - i * 0.08f));
        }
        ink.Paint(Form.Oval(1285, 262, 130, 26), lava, Medium);
        using (ink.Within(cone))
            foreach (float[] xy in new float[][]
            {
            [1220, 270, 1190, 400, 1230, 520, 1150, 680, 1180, 900], [1350, 270, 1390, 420, 1350, 560, 1450, 720, 1420, 900]
            })
            {
                ink.Paint(Form.Ribbon(Form.Line(xy).Resample(24), t => 17 + 26 * t), lava, Medium);
            }
        land.Ground(ink, 850, false);
        ink.Paint(Form.Blob(1060, 900, 1500, 900, 1760, 960, 2590, 980, 2590, 1060, 1800, 1040, 1300, 980, 800, 1010, -30, 980, -30, 920, 700, 940),
            lava, Large);
        foreach (var (x, y, s) in new[]
        {
            (300f, 1000f, 210f), (520f, 1030f, 120f), (2100f, 1010f, 240f), (1900f, 1040f, 110f), (900f, 970f, 70f), (1600f, 990f, 80f)
        })
            Land.Rock(ink, x, y, s, rock);
        land.Foreground(ink, 1190, 960, 150);
        land.Verge(ink, false);
        land.Air(light, 0.6f);
        light.Lamp(1285, 300, 900, Palette.Hex(0xE07038), 0.8f);
        light.Lamp(1280, 960, 1300, Palette.Hex(0xD06030), 0.7f, 0.3f);
        light.Haze(1285, 220, 420, Palette.Ember, 0.4f);
    }
}
