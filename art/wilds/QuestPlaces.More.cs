using static VantorGames.Art.Places.TreeKind;

namespace VantorGames.Art.Wilds;

internal static partial class QuestPlaces
{
    private static void Graveyard(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7);
        land.Ground(ink, 780);
        land.Trees(ink, 820, [(180, 460, Dead), (2380, 500, Dead), (760, 260, Fir), (1900, 280, Fir), (560, 240, Dead)]);
        Tone stone = Palette.Hex(0x8C8A98);
        House.Paint(ink, 1300, 850, new(280, 170, stone.Base, Palette.Hex(0x5A5870))
        {
            Depth = 110, Beams = Beams.None, Stone = 0.98f, Gable = 0.5f, Chimney = false, Lit = true, Door = Palette.Hex(0x3A3444), Ivy = true
        });
        foreach (var (x, y, s, kind) in new[]
        {
            (420f, 930f, 1f, 0), (640f, 900f, 0.8f, 1), (880f, 930f, 0.9f, 2), (1700f, 920f, 0.9f, 1), (1920f, 940f, 1.1f, 0), (2140f, 910f, 0.8f, 2),
            (1010f, 880f, 0.6f, 0), (1620f, 870f, 0.6f, 2)
        })
            using (ink.Posed(x, y, ink.Dice.Around(0, 8), s))
            {
                ink.Paint(Form.Oval(0, 6, 84, 16), Palette.Mix(land.Near, Palette.Walnut, 0.4f), Fine);
                if (kind == 2)
                {
                    ink.Paint(Form.Box(-13, -170, 13, 0, 3), stone, Medium);
                    ink.Paint(Form.Box(-54, -130, 54, -104, 3), stone, Medium);
                }
                else
                    ink.Paint(Form.Blob(-56, 0, -56, 0, -56, -96, 0, -146 - kind * 10, 56, -96, 56, 0, 56, 0), stone.Lighter(kind * 0.2f), Medium);
                if (kind == 0)
                    GameIcon.On(ink, Sign.Raid, 0, -70, 64);
                else if (kind == 1)
                    for (int i = 0; i < 3; i++)
                        ink.Stroke(Form.Line(-30, -90 + i * 20, 30, -90 + i * 20), 5, Palette.Fade(stone.Dark, 0.9f), 0.9f, 0.7f);
            }
        Land.Fence(ink, 120, 380, 1010, 110, Palette.Iron);
        Land.Fence(ink, 2160, 2440, 1010, 110, Palette.Iron);
        land.Stage(ink, 1160, 900, 160);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1290, 790, 330, Palette.Hex(0xC08848), 0.7f);
        light.Lamp(1010, 200, 1300, Palette.Hex(0x6A74A8), 0.5f);
        for (int i = 0; i < 7; i++)
            light.Haze(200 + i * 360, 980 + i % 2 * 50, 300, Palette.Hex(0x8890B8), 0.24f, 0.26f);
    }

    private static void Ruin(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 6, rocky: true);
        land.Ground(ink, 800);
        Tone stone = Palette.Hex(0xA4968C);
        ink.Paint(Form.Blob(1040, 850, 1040, 850, 1120, 700, 1300, 650, 1700, 640, 1940, 690, 2080, 850, 2080, 850), land.Between(0.85f), Medium);
        void Wall(float l, float r, float top, float broken, int rows)
        {
            var patch = new Patch(new(l, top), new(r, broken), new(r + 10, 720), new(l - 10, 720));
            ink.Masonry(patch, stone, rows, 54, Fine);
            ink.Contour(patch.Form.Wobble((int)l, 5, 30), 6);
        }
        House.Tower(ink, 1250, 716, 150, 330, stone, null, 0.3f, false);
        Wall(1330, 1560, 520, 590, 5);
        Wall(1560, 1760, 590, 460, 6);
        House.Tower(ink, 1830, 720, 130, 210, stone, null, -0.5f, true);
        ink.Fill(Form.Blob(1420, 722, 1420, 722, 1420, 640, 1470, 600, 1520, 640, 1520, 722, 1520, 722), Palette.Hex(0x3A2E40));
        foreach (var (x, y, s) in new[] { (980f, 880f, 110f), (1120f, 860f, 70f), (2040f, 880f, 130f), (1900f, 860f, 60f) })
            Land.Rock(ink, x, y, s, stone);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(1250 + i * 70 - 20, 280 + i * 30 - 8, 1250 + i * 70, 280 + i * 30, 1250 + i * 70 + 20, 280 + i * 30 - 10), 6);
        land.Trees(ink, 850, [(130, 300, Oak), (340, 220, Fir), (560, 250, Dead), (2250, 280, Oak), (2460, 330, Fir)]);
        land.Stage(ink);
        ink.Masonry(new(new(540, 960), new(700, 930), new(740, 1030), new(520, 1050)), stone, 2, 70, Medium);
        foreach (var (x, y, s) in new[] { (500f, 1064f, 60f), (770f, 1050f, 76f), (440f, 1040f, 40f) })
            Land.Rock(ink, x, y, s, stone);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Village(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 800);
        SKColor green = Palette.Hex(0x3F6B52), straw = Palette.Hex(0xC8A04E);
        foreach (var (x, y, look) in new[]
        {
            (560f, 800f, new HouseLook(170, 110, Palette.Hex(0xD9BE90), Palette.Hex(0x9A5A48)) { Beams = Beams.Crossed, Gable = 0.9f }),
            (2120f, 800f, new(150, 170, Palette.Hex(0xB8A48E), Palette.Hex(0x6E7A8A)) { Side = -1, Beams = Beams.None, Stone = 0.96f, Gable = 0.8f }),
            (880f, 826f, new(250, 100, Palette.Hex(0xA8523E),
                straw) { Beams = Beams.Crossed, Stone = 0.08f, Gable = 0.5f, Depth = 130, Chimney = false }),
            (1790f, 836f, new(210, 230, Palette.Hex(0xE0C696), Palette.Hex(0xB4533A))
            {
                Side = -1, Beams = Beams.Herringbone, Storeys = 2, Jetty = 14, Dormers = 1, Shutters = green, Sign = Sign.Tavern
            }),
            (330f, 886f, new(220, 130, Palette.Hex(0xC4B49C),
                straw) { Beams = Beams.None, Stone = 0.7f, Gable = 0.8f, Depth = 130, Ivy = true, Shutters = Palette.Denim }),
            (2340f, 890f, new(240, 160, Palette.Hex(0xC9A880), Palette.Hex(0x5A7A6A))
            {
                Side = -1, Beams = Beams.Curved, Storeys = 2, Jetty = 6, Shutters = Palette.Brick
            })
        })
            House.Paint(ink, x, y, look with { Flowers = true, Lean = look.Side * 0.2f });
        House.Tower(ink, 1330, 800, 120, 240, Palette.Hex(0xCBB89A), Palette.Hex(0x5A6E8A), 0.05f, false);
        ink.Paint(Form.Oval(1326, 600, 34, 34), Palette.Cream, Medium);
        ink.Stroke(Form.Line(1326, 600, 1326, 578), 5, null, 1, 1);
        ink.Stroke(Form.Line(1326, 600, 1342, 606), 5, null, 1, 1);
        land.Stage(ink, 1100, 1040, 200);
        for (int i = 0; i < 17; i++)
        {
            float t = i / 16f, x = 500 + t * 1600, y = 640 + 120 * MathF.Sin(t * MathF.PI);
            ink.Paint(Form.Poly(x - 22, y, x + 22, y, x, y + 46), new[] { Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Linen }[i % 4], Fine);
        } // bunting; nobody remembers why
        ink.Stroke(Form.Line(480, 640, 900, 736, 1300, 760, 1700, 736, 2120, 640), 5, null, 1, 1);
        Props.Barrel(ink, 640, 960, 80, 96, Palette.Oak);
        House.Crate(ink, 1990, 960, 90, Palette.Oak);
        Land.Fence(ink, 90, 260, 980, 80, Palette.Oak);
        land.Verge(ink);
        land.Air(light);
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
        land.Stage(ink);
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

    private static void Waterfall(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 5);
        Tone rock = Palette.Hex(0x9A9486), water = Palette.Hex(0x6EB0BC);
        Land.Crag(ink, Form.Poly(440, 910, 500, 700, 590, 640, 640, 450, 760, 330, 1000, 280, 1200, 250, 1420, 262, 1640, 280, 1880, 360, 1960, 500,
            2060, 560, 2100, 720, 2200, 910).Wobble(3, 12, 60), rock, land.Between(0.9f));
        ink.Paint(Form.Blob(720, 350, 1000, 270, 1200, 240, 1420, 252, 1640, 270, 1900, 360, 1700, 340, 1500, 330, 1100, 330, 900, 350),
            land.Between(0.95f), Medium);
        land.Trees(ink, 330, [(800, 170, Oak), (960, 130, Fir), (1640, 180, Oak), (1780, 130, Fir)], 0.1f);
        // It falls over two steps, and a stone in its way parts it.
        var fall = Form.Blob(1192, 318, 1192, 318, 1240, 284, 1310, 292, 1380, 282, 1428, 318, 1428, 318, 1440, 470, 1484, 520, 1500, 690, 1556, 890,
            1556, 890, 1064, 890, 1064, 890, 1116, 690, 1136, 520, 1180, 470);
        ink.Paint(fall, water, new(6, 18, 10, 0));
        using (ink.Within(fall))
            foreach (var (colour, count) in new[] { (Palette.Fade(water.Dark, 0.5f), 20), (Palette.Fade(SKColors.White, 0.6f), 46) })
            {
                for (int i = 0; i < count; i++)
                {
                    float u = ink.Dice.Range(-1, 1), top = ink.Dice.Range(290, 760), end = top + ink.Dice.Range(90, 280);
                    ink.AddStroke(Form.Line(At(u, top), top, At(u, (top + end) / 2), (top + end) / 2, At(u, end), end),
                        ink.Dice.Range(4, 13), 0.2f, 0.2f);
                }
                ink.FlushStrokes(colour);
            }
        Land.Rock(ink, 1356, 600, 100, rock);
        foreach (var (x, y, r) in new[]
        {
            (1156f, 536f, 22f), (1206f, 524f, 30f), (1268f, 548f, 24f), (1356f, 520f, 32f), (1420f, 530f, 28f), (1470f, 544f, 20f)
        })
            ink.Fill(Form.Oval(x, y, r * 1.5f, r * 0.6f).Tufts((int)x, 14, 5, round: true), Palette.Fade(SKColors.White, 0.85f));
        static float At(float aside, float y) => 1310 + aside * (118 + (y > 490 ? 46 : 0) + (y - 290) * 0.13f);
        land.Ground(ink, 850);
        ink.Merge(water, Large, Form.Blob(1560, 900, 1800, 920, 2100, 985, 2360, 1000, 2600, 1040, 2600, 1130, 2300, 1090, 2000, 1060, 1700, 970),
            Form.Oval(1310, 905, 520, 66).Wobble(4, 14, 90));
        for (int i = 0; i < 12; i++)
            ink.Fill(Form.Oval(1080 + i * 42, 884 + i % 3 * 9, 56, 26 + i * 7 % 16).Tufts(i, 20, 6, round: true), Palette.Fade(SKColors.White, 0.8f));
        foreach (var (x, y, s) in new[] { (900f, 930f, 120f), (1760f, 930f, 150f), (1640f, 950f, 70f), (640f, 940f, 180f) })
            Land.Rock(ink, x, y, s, rock);
        land.Stage(ink, 1210, 760, 130);
        land.Trees(ink, 900, [(140, 380, Birch), (330, 330, Birch), (2260, 360, Birch), (2440, 420, Oak)]);
        land.Verge(ink);
        land.Air(light);
        light.Haze(1310, 860, 420, Palette.Hex(0xD8ECE8), 0.34f, 0.5f);
    }

    private static void Fields(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3);
        land.Ground(ink, 760);
        Tone wheat = Palette.Hex(0xD8B050);
        foreach (var (l, r, y, h) in new[] { (-30f, 1040f, 830f, 130f), (1540f, 2590f, 820f, 140f) })
        {
            ink.Paint(Form.Box(l, y - h * 0.4f, r, y + h, 8).Tufts((int)r, 20, 12, 0, -0.8f, p => p.Y < y), wheat, Medium);
            for (float x = l; x < r; x += 16)
                ink.AddStroke(Form.Line(x, y + h, x + 6, y + h * 0.3f, x + 12, y - h * 0.3f), 4);
            ink.FlushStrokes(Palette.Fade(wheat.Dark, 0.6f));
        }
        House.Paint(ink, 1900, 760, new(250, 130, Palette.Hex(0xA8503C), Palette.Hex(0x6E5A62))
        {
            Depth = 130, Side = -1, Gable = 0.6f, Chimney = false, Lit = true, Beams = Beams.Crossed
        });
        House.Tower(ink, 2120, 760, 90, 190, Palette.Hex(0xB8A898), Palette.Hex(0x8A4A3C));
        using (ink.Posed(560, 1000, 0, 0.72f))
        using (ink.Posed(-256, -470))
            Oddities.Scarecrow(ink, new(2, Mood.Calm, new Dice(4)));
        foreach (var (x, y, s) in new[] { (1180f, 860f, 1f), (1330f, 880f, 1.2f), (1480f, 856f, 0.9f) })
        {
            ink.Paint(Form.Blob(x - 44 * s, y, x - 20 * s, y - 60 * s, x - 46 * s, y - 120 * s, x + 46 * s, y - 120 * s, x + 20 * s, y - 60 * s,
                x + 44 * s, y), wheat, Medium);
            ink.Stroke(Form.Line(x - 22 * s, y - 60 * s, x + 22 * s, y - 60 * s), 9, Palette.Leather, 1, 1);
        }
        foreach (var (x, y, s) in new[] { (760f, 1060f, 60f), (860f, 1080f, 44f), (2000f, 1060f, 70f), (2100f, 1090f, 50f), (1950f, 1090f, 40f) })
        {
            ink.Paint(Form.Oval(x, y - s * 0.5f, s, s * 0.78f), Palette.Pumpkin, Medium);
            foreach (float k in new[] { -0.5f, 0, 0.5f })
                ink.Stroke(Form.Line(x + k * s * 0.6f, y - s * 1.2f, x + k * s * 1.3f, y - s * 0.5f, x + k * s * 0.6f, y + s * 0.2f), 4,
                    Palette.Fade(Palette.Rust, 0.8f));
            ink.Stroke(Form.Line(x, y - s * 1.2f, x + 8, y - s * 1.5f), 8, Palette.Moss, 1, 0.7f);
        }
        land.Stage(ink, 1230, 780, 120);
        land.Verge(ink);
        land.Air(light);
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
        land.Stage(ink, 1190, 960, 150);
        land.Verge(ink, false);
        land.Air(light, 0.6f);
        light.Lamp(1285, 300, 900, Palette.Hex(0xE07038), 0.8f);
        light.Lamp(1280, 960, 1300, Palette.Hex(0xD06030), 0.7f, 0.3f);
        light.Haze(1285, 220, 420, Palette.Ember, 0.4f);
    }

    private static void MushroomWood(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 6);
        land.Ground(ink, 790);
        foreach (var (x, y, s, c) in new[]
        {
            (300f, 820f, 4.4f, Palette.Hex(0xA86AA0)), (760f, 800f, 3.2f, Palette.Hex(0xC97A3C)), (1860f, 800f, 3.4f, Palette.Hex(0x6E8AB0)),
            (2300f, 830f, 4.8f, Palette.Brick), (1330f, 800f, 5.2f, Palette.Hex(0xC9482F)), (1050f, 830f, 1.8f, Palette.Ochre),
            (1620f, 836f, 2.1f, Palette.Plum), (560f, 860f, 1.6f, Palette.Brick)
        })
            using (ink.Posed(x, y, ink.Dice.Around(0, 4), s))
            {
                ink.Paint(Form.Blob(-18, 4, -18, 4, -13, -40, -15, -84, 15, -84, 13, -40, 19, 4, 19, 4), Palette.Linen, Large);
                var cap = Form.Blob(-66, -66, -66, -66, -46, -112, 0, -128, 46, -112, 66, -66, 66, -66, 0, -56);
                ink.Paint(cap, c, new(7, 40, 9, 0.5f));
                using (ink.Within(cap))
                    foreach (var (dx, dy, r) in new[] { (-30f, -92f, 9f), (4f, -110f, 11f), (34f, -86f, 9f), (-4f, -78f, 7f), (-50f, -74f, 6f) })
                        ink.Fill(Form.Oval(dx, dy, r, r * 0.8f), Palette.Cream);
            }
        House.Doorway(ink, 1330, 806, 34, 110, Palette.Hex(0x6A4A8C), Palette.Hex(0xC9B292), true);
        ink.Paint(Form.Oval(1330, 560, 30, 30), Palette.Candle, Medium);
        ink.Stroke(Form.Line(1330, 530, 1330, 590), 5, null, 1, 1);
        ink.Stroke(Form.Line(1300, 560, 1360, 560), 5, null, 1, 1); // somebody lives well here
        land.Stage(ink);
        foreach (var (x, y, s) in new[] { (380f, 1060f, 90f), (450f, 1080f, 60f), (2160f, 1050f, 100f), (2080f, 1080f, 56f) })
            GameIcon.On(ink, Sign.Mushroom, x, y - s * 0.3f, s);
        land.Verge(ink);
        land.Air(light);
        for (int i = 0; i < 6; i++)
            light.Haze(300 + i * 380, 600 + i % 3 * 90, 60, Palette.Candle, 0.4f);
    }

    private static void Harbour(Ink ink, LightMap light, Land land)
    {
        land.Sky.Paint(ink, 660, 6);
        Sky.Ridge(ink, 620, 30, land.Between(0.2f), 4, 760);
        Land.Water(ink, 660, 960, Palette.Hex(0x5A8E9C));
        Ship(ink, 1980, 730, 0.8f);
        Ship(ink, 1450, 800, 1.7f);
        ink.Masonry(new(new(-30, 836), new(850, 836), new(880, 950), new(-30, 950)), Palette.Hex(0x9A8E84), 2, 110, Medium);
        ink.Paint(Form.Box(-30, 822, 866, 844, 5), Palette.Hex(0xB8AA9A), Medium);
        foreach (var (x, w, h, wall, roof) in new[]
        {
            (180f, 220f, 170f, 0xC98A6Au, 0x5A5A70u), (440f, 200f, 200f, 0xD9BE90u, 0x8A5A48u), (690f, 180f, 150f, 0x9AA8A0u, 0x6A4A48u)
        })
            House.Paint(ink, x, 840, new(w, h, Palette.Hex(wall), Palette.Hex(roof))
            {
                Storeys = 2, Depth = 60, Beams = Beams.Plain, Shutters = Palette.Hex(0x44658A), Lean = 0.1f
            });
        ink.Board(new(new(-30, 930), new(2590, 930), new(2590, 1470), new(-30, 1470)), Palette.Hex(0xA5794C), Large, 0);
        for (int i = 0; i < 9; i++)
            ink.Stroke(Form.Line(-30, 950 + i * i * 6.6f + i * 8, 2590, 950 + i * i * 6.6f + i * 8), 5 + i * 0.4f,
                Palette.Fade(Palette.Ink, 0.7f), 1, 1);
        for (int i = 0; i < 40; i++)
        {
            float y = ink.Dice.Range(960, 1420), x = ink.Dice.Range(0, 2560);
            ink.AddStroke(Form.Line(x, y, x + 90, y + 2), 4);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Walnut, 0.6f));
        foreach (float x in new[] { 420f, 1080f, 1760f, 2360f })
        {
            ink.Paint(Form.Blob(x - 36, 980, x - 36, 980, x - 28, 890, x, 874, x + 28, 890, x + 36, 980, x + 36, 980), Palette.Walnut, Medium);
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(x - 34, 920 + i * 12, x, 928 + i * 12, x + 34, 920 + i * 12), 9, Palette.ParchmentDark, 1, 1);
        }
        House.Crate(ink, 2160, 1060, 140, Palette.Oak);
        House.Crate(ink, 2260, 1076, 110, Palette.Pine);
        House.Crate(ink, 2180, 942, 100, Palette.Oak);
        Props.Barrel(ink, 260, 1070, 110, 132, Palette.Oak);
        Props.Barrel(ink, 350, 1094, 96, 114, Palette.Pine);
        GameIcon.On(ink, Sign.Mushroom, 2170, 1000, 54);
        land.Air(light, 0.5f);
    }

    private static void TrollBridge(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 4);
        land.Ground(ink, 770);
        ink.Paint(Form.Blob(1180, 780, 1420, 780, 1500, 880, 1700, 960, 1960, 1000, 1400, 1010, 900, 980, 1040, 880), Palette.Hex(0x6EA0A8), Large);
        Tone stone = Palette.Hex(0xA99C8A);
        var span = Form.Blob(760, 930, 760, 930, 800, 800, 1000, 700, 1320, 664, 1640, 700, 1850, 800, 1900, 930, 1900, 930, 1660, 940, 1660, 940,
            1600, 820, 1320, 770, 1040, 820, 980, 940, 980, 940);
        ink.Paint(span, stone, new(7, 30, 7, 0.6f));
        for (int i = 0; i < 15; i++)
        {
            float a = -176 + i * 12.3f;
            var (s, c) = MathF.SinCos(a * MathF.PI / 180);
            using (ink.Posed(1320 + c * 345, 945 + s * 178, a + 90))
                ink.Paint(Form.Blob(-32, 24, -36, -26, 36, -26, 32, 24).Wobble(i, 3, 18), stone.Lighter(i % 3 * 0.16f), Medium);
        }
        ink.Paint(Form.Ribbon(Form.Line(780, 800, 1000, 680, 1320, 640, 1640, 680, 1880, 800).Resample(20), _ => 19), stone.Lighter(0.2f), Medium);
        using (ink.Within(Form.Blob(1000, 940, 1040, 830, 1320, 784, 1600, 830, 1650, 940)))
        {
            ink.Fill(Form.Box(980, 760, 1680, 960), Palette.Hex(0x3A3440));
            foreach (float x in new[] { 1290f, 1350f })
            {
                ink.Fill(Form.Oval(x, 880, 15, 12), Palette.Candle);
                ink.Fill(Form.Oval(x, 880, 5, 10), Palette.Ink);
            }
        } // toll is due
        land.Trees(ink, 830, [(170, 340, Oak), (440, 260, Willow), (2200, 320, Willow), (2450, 380, Oak)]);
        House.Board(ink, Sign.Gold, 700, 900, 110, 1);
        ink.Paint(Form.Box(690, 800, 712, 1010, 3), Palette.Leather, Medium);
        land.Stage(ink, 1170, 940, 150);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Battlefield(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7, rocky: true);
        land.Ground(ink, 790);
        for (int i = 0; i < 8; i++)
        {
            float x = 900 + i * 92, h = 330 - MathF.Abs(i - 3.4f) * 46;
            ink.Paint(Form.Ribbon(Form.Line(x, 850, x - 30, 850 - h * 0.6f, x + 20, 850 - h, x + 90, 850 - h * 0.94f).Resample(18), t => 22 - 15 * t),
                Palette.Bone, Large);
        } // somebody large lost here
        using (ink.Posed(620, 880, -6, 3.4f))
            Skull(ink, 0, 0, 1);
        foreach (var (x, y, kind, a) in new[]
        {
            (300f, 960f, WeaponKind.Sword, 168f), (430f, 900f, WeaponKind.Axe, -14f), (1780f, 950f, WeaponKind.Sword, 190f),
            (2020f, 930f, WeaponKind.Mace, 12f), (2240f, 990f, WeaponKind.Sword, 172f), (1640f, 880f, WeaponKind.Axe, 20f)
        })
            using (ink.Posed(x, y, a))
                WeaponIcon.InHand(ink, kind, 12 + (int)x % 30, 0.7f);
        foreach (var (x, y, c) in new[] { (1900f, 930f, Palette.Brick), (760f, 900f, Palette.Royal), (2380f, 960f, Palette.Ochre) })
            House.Flag(ink, x, y, 120, c, 0.06f);
        land.Trees(ink, 840, [(120, 320, Dead), (2480, 360, Dead)]);
        land.Stage(ink);
        foreach (var (x, y) in new[] { (560f, 1110f), (1980f, 1120f) })
            using (ink.Posed(x, y, 14, 0.4f))
                Headgear.Paint(ink, 1, (int)x % 9, Grade.Plain(1, 2));
        land.Verge(ink);
        land.Air(light, 0.55f);
        for (int i = 0; i < 5; i++)
            light.Haze(300 + i * 480, 900, 340, Palette.Hex(0xA8A69A), 0.2f, 0.3f);
    }

    private static void Hermit(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 9, rocky: true);
        land.Ground(ink, 800, false);
        land.Trees(ink, 830,
            [(120, 420, Fir), (360, 330, Fir), (620, 260, Fir), (840, 210, Fir), (1800, 240, Fir), (2020, 320, Fir), (2260, 400, Fir),
                (2480, 470, Fir)], 0.06f);
        House.Paint(ink, 1270, 860, new(300, 150, Palette.Hex(0x9A6E48), Palette.Hex(0x6E5A50))
        {
            Depth = 170, Lit = true, Snow = true, Beams = Beams.None, Stone = 0.2f, Lean = 0.1f, Door = Palette.Hex(0x8A3A34)
        });
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(1126, 800 - i * 24, 1414, 800 - i * 24), 5, Palette.Fade(Palette.Ink, 0.5f), 1, 1);
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Oval(1400 + i * i * 6, 520 - i * 46, 26 + i * 12, 20 + i * 9).Tufts(i, 24, 6, round: true),
                Palette.Fade(SKColors.White, 0.7f - i * 0.12f));
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Oval(1660 + i % 4 * 44 + i / 4 * 20, 880 - i / 4 * 36, 23, 22), Palette.Pine, Fine); // firewood, counted daily
        land.Stage(ink);
        Snowman(ink, 720, 1050);
        using (ink.Posed(1900, 980, 6))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 22, 0.6f);
        ink.Paint(Form.Blob(1850, 990, 1850, 990, 1860, 930, 1950, 930, 1960, 990, 1960, 990), Palette.Oak, Medium);
        land.Verge(ink);
        land.Air(light, 0.35f);
        light.Lamp(1270, 800, 420, Palette.Hex(0xD09050), 0.7f);
    }

    private static void StoneCircle(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 780);
        Tone stone = Palette.Hex(0x948C96);
        land.Stage(ink, 1080, 880, 230);
        void Menhir(float x, float y, float h, int rune)
        {
            ink.CastShadow(x + 20, y, h * 0.28f, h * 0.06f, 0.5f);
            ink.Paint(Form.Blob(x - h * 0.17f, y, x - h * 0.17f, y, x - h * 0.16f, y - h * 0.6f, x - h * 0.1f, y - h, x - h * 0.1f, y - h,
                x + h * 0.12f, y - h * 0.95f, x + h * 0.12f, y - h * 0.95f, x + h * 0.18f, y - h * 0.5f, x + h * 0.17f, y, x + h * 0.17f, y)
                .Wobble(rune, 5, 50), stone, new(6, 24, 6, 0.6f));
            ink.Rune(x, y - h * 0.52f, h * 0.26f, rune, Palette.Mix(Palette.Arcane, Palette.Cream, 0.4f), Palette.Arcane);
            light.Lamp(x, y - h * 0.5f, h * 0.5f, Palette.Arcane, 0.35f);
        }
        foreach (var (x, y, h) in new[] { (780f, 900f, 260f), (1060f, 870f, 250f), (1340f, 864f, 250f), (1620f, 872f, 260f), (1860f, 910f, 280f) })
            Menhir(x, y, h, (int)x % 10);
        foreach (float x in new[] { 920f, 1480f })
            ink.Paint(Form.Poly(x - 180, 640, x + 184, 622, x + 190, 676, x - 176, 690).Wobble((int)x, 5, 40), stone.Lighter(0.15f),
                new(6, 20, 6, 0.5f));
        Menhir(430, 1040, 400, 3);
        Menhir(2140, 1040, 420, 6);
        ink.Contour(Form.Oval(1280, 1080, 330, 84), 7, Palette.Fade(Palette.Arcane, 0.8f));
        ink.Contour(Form.Oval(1280, 1080, 250, 62), 5, Palette.Fade(Palette.Arcane, 0.7f));
        for (int i = 0; i < 8; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 8);
            ink.Rune(1280 + c * 290, 1080 + s * 73, 30, i, Palette.Arcane);
        }
        land.Trees(ink, 800, [(130, 250, Oak), (2440, 280, Oak), (320, 180, Fir)]);
        land.Verge(ink);
        land.Air(light);
        light.Haze(1280, 1060, 420, Palette.Arcane, 0.22f, 0.4f);
    }

    private static void TreeTown(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 8);
        land.Ground(ink, 800);
        foreach (var (x, w, h) in new[] { (520f, 110f, 700f), (1310f, 130f, 760f), (2080f, 116f, 700f) })
        {
            ink.Paint(Form.Blob(x - w * 1.9f, 860, x - w * 1.9f, 860, x - w, 760, x - w * 0.8f, 860 - h, x - w * 0.8f, 860 - h, x + w * 0.8f, 860 - h,
                x + w * 0.8f, 860 - h, x + w, 760, x + w * 2, 860, x + w * 2, 860, x + w * 0.5f, 840, x - w * 0.4f, 846), Palette.Hex(0x8A6240),
                new(7, 50, 8, 0.8f));
            for (int i = 0; i < 8; i++)
                ink.AddStroke(Form.Line(x - w * 0.6f + i * w * 0.17f, 300 + i % 3 * 150, x - w * 0.62f + i * w * 0.18f, 460 + i % 3 * 150), 7);
            ink.FlushStrokes(Palette.Fade(Palette.Bog, 0.6f));
            ink.Foliage(Form.Oval(x, 130, w * 3.4f, 190), land.Leaf, 76, new(7, 24, 7, 0));
        }
        foreach (var (x, y, s, roof) in new[] { (520f, 560f, 1f, 0x9A5A48u), (1310f, 480f, 1.2f, 0x6A4A8Cu), (2080f, 570f, 1f, 0x4F6F9Au) })
        {
            ink.Board(new(new(x - 190 * s, y), new(x + 190 * s, y), new(x + 170 * s, y + 26), new(x - 170 * s, y + 26)), Palette.Oak, Large, 2);
            foreach (int k in new[] { -1, 1 })
                ink.Paint(Form.Ribbon(Form.Line(x + k * 150 * s, y + 26, x + k * 60, y + 130), _ => 10), Palette.Oak, Medium);
            House.Paint(ink, x, y, new(150 * s, 92 * s, Palette.Hex(0xD2B07C), Palette.Hex(roof))
            {
                Depth = 60, Lit = true, Lean = 0.2f, Flowers = true, Stone = 0.02f
            });
        }
        foreach (var (a, b) in new[] { (710f, 1090f), (1530f, 1890f) })
        {
            ink.Paint(Form.Ribbon(Form.Line(a, 574, (a + b) / 2, 640, b, a < 1000 ? 496 : 584).Resample(16), _ => 10), Palette.Oak, Medium);
            ink.Stroke(Form.Line(a, 510, (a + b) / 2, 574, b, a < 1000 ? 430 : 520), 6, Palette.ParchmentDark, 1, 1);
        }
        for (int i = 0; i < 12; i++)
            ink.Paint(Form.Box(1260, 520 + i * 27, 1360, 530 + i * 27, 3), Palette.Pine, Fine);
        foreach (float x in new[] { 1266f, 1354f })
            ink.Stroke(Form.Line(x, 500, x, 850), 8, Palette.Oak, 1, 1);
        land.Stage(ink);
        land.Verge(ink);
        land.Air(light);
        foreach (float x in new[] { 520f, 1310f, 2080f })
            light.Lamp(x, 520, 260, Palette.Hex(0xC89050), 0.5f);
    }
}
