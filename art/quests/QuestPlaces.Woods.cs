using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void DeepWood(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 5);
        land.Ground(ink, 760);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 9; i++)
                Plants.Tree(ink, i * 320 + row * 110 - 60, 770 + row * 26, 420 + row * 120, land.Leaf, i % 3 == 0 ? Oak : Fir, 0.3f - row * 0.13f);
        land.Foreground(ink);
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
            ink.Paint(Form.Blob(x - 160, 1470, x - 160, 1470, x - 90, 1240, x - 80, 700, x - 100, -40, x - 100, -40, x + 100, -40, x + 100, -40,
                x + 84, 700, x + 96, 1240, x + 180, 1470, x + 180, 1470), Palette.Hex(0x5A4238), new(8, 40, 8, 0.8f));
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

    private static void Swamp(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 4);
        land.Ground(ink, 760);
        Tone water = Palette.Hex(0x6E7E5E);
        foreach (var (x, y, w) in new[] { (500f, 880f, 420f), (1500f, 850f, 520f), (2200f, 940f, 380f) })
        {
            ink.Paint(Form.Oval(x, y, w, w * 0.13f).Wobble((int)x, 12, 90), water, new(4, 0, 5, 0));
            for (int i = 0; i < 5; i++)
                ink.Stroke(Form.Line(x - w * 0.6f + i * w * 0.25f, y + i % 3 * 12 - 10, x - w * 0.4f + i * w * 0.25f, y + i % 3 * 12 - 12), 5,
                    Palette.Fade(Palette.Cream, 0.4f));
            foreach (float k in new[] { -0.5f, 0.1f, 0.6f })
            {
                ink.Paint(Form.Oval(x + w * k, y + 8, 34, 11), Palette.Moss, Fine);
            }
        }
        land.Trees(ink, 860, [(120, 480, Dead), (420, 340, Willow), (900, 300, Dead), (2060, 420, Willow), (2400, 520, Dead), (1800, 260, Dead)]);
        foreach (int side in new[] { -1, 0, 1 })
            ink.Paint(Form.Box(1330 + side * 74, 760, 1342 + side * 74, 880, 2), Palette.Walnut, Fine); // a house that keeps its feet dry
        House.Paint(ink, 1336, 790, new(180, 110, Palette.Hex(0x8A7A62), Palette.Hex(0x6A6E46))
        {
            Depth = 80, Lit = true, Stone = 0.1f, Lean = 0.5f, Chimney = true
        });
        land.Foreground(ink, 1150, 940, 170);
        for (int i = 0; i < 12; i++)
        {
            float x = 240 + i * 186, y = 1000 + i % 3 * 14;
            ink.Stroke(Form.Line(x, y, x + 4, y - 90 - i % 4 * 14), 5, Palette.Moss, 1, 0.8f);
            ink.Paint(Form.Box(x - 3, y - 116 - i % 4 * 14, x + 11, y - 74 - i % 4 * 14, 7), Palette.Walnut, Fine);
        }
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1336, 720, 300, Palette.Hex(0xC08848), 0.7f);
        for (int i = 0; i < 6; i++)
        {
            light.Haze(280 + i * 400, 900 + i % 2 * 60, 260, Palette.Hex(0x9AA89A), 0.22f, 0.3f);
            if (i % 2 == 0)
                light.Haze(500 + i * 330, 800, 50, Palette.Fel, 0.6f);
        }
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
        land.Foreground(ink);
        foreach (var (x, y, s) in new[] { (380f, 1060f, 90f), (450f, 1080f, 60f), (2160f, 1050f, 100f), (2080f, 1080f, 56f) })
            GameIcon.On(ink, Sign.Mushroom, x, y - s * 0.3f, s);
        land.Verge(ink);
        land.Air(light);
        for (int i = 0; i < 6; i++)
            light.Haze(300 + i * 380, 600 + i % 3 * 90, 60, Palette.Candle, 0.4f);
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
        land.Foreground(ink);
        Snowman(ink, 720, 1050);
        using (ink.Posed(1900, 980, 6))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 22, 0.6f);
        ink.Paint(Form.Blob(1850, 990, 1850, 990, 1860, 930, 1950, 930, 1960, 990, 1960, 990), Palette.Oak, Medium);
        land.Verge(ink);
        land.Air(light, 0.35f);
        light.Lamp(1270, 800, 420, Palette.Hex(0xD09050), 0.7f);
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
        land.Foreground(ink);
        land.Verge(ink);
        land.Air(light);
        foreach (float x in new[] { 520f, 1310f, 2080f })
            light.Lamp(x, 520, 260, Palette.Hex(0xC89050), 0.5f);
    }
}
