using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static Setting Circus() => Inside(111, Palette.Hex(0x665A7C), new(Walls.Cloth, Palette.Hex(0xB03E44), Floors.Earth, Palette.Hex(0xC8A068))
    {
        Wood = Palette.Hex(0xD8C08A), Posts = [-3.4f, 3.4f], Beams = false
    }, ink =>
    {
        for (int i = 0; i < 13; i++)
            ink.Paint(Form.Blob(i * 210 - 60, -20, i * 210 - 60, -20, i * 210 + 150, -20, i * 210 + 150, -20, i * 210 + 146, 150, i * 210 + 45, 210,
                i * 210 - 56, 150), i % 2 == 0 ? Palette.Royal : Palette.Ochre, Large);
        ink.Stroke(Form.Line(600, 420, 1280, 450, 1960, 420), 7, null, 1, 1);
        using (ink.Posed(1380, 446, 0, 0.34f))
        using (ink.Posed(-256, -470))
            Oddities.Scarecrow(ink, new(1, Mood.Calm, new Dice(6)));
        ink.Paint(Form.Oval(1280, 1200, 900, 150), Palette.Brick, Large);
        ink.Paint(Form.Oval(1280, 1180, 870, 138), Palette.Hex(0xDCB87C), Large);
        for (int i = 0; i < 16; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 16);
            if (s > -0.1f)
                GameIcon.On(ink, Sign.Level, 1280 + c * 884, 1194 + s * 144, 54);
        }
        foreach (var (x, c) in new[] { (520f, Palette.Royal), (2050f, Palette.Plum) })
        {
            ink.Paint(Form.Poly(x - 120, 860, x + 120, 860, x + 160, 1050, x - 160, 1050), c, Large);
            for (int i = 0; i < 4; i++)
                ink.Fill(Form.Poly(x - 84 + i * 56, 880, x - 60 + i * 56, 955, x - 84 + i * 60, 1030, x - 112 + i * 60, 955),
                    Palette.Fade(Palette.Ochre, 0.9f));
        }
        ink.Paint(Form.Oval(520, 780, 90, 88), Palette.Brick, Large);
        ink.Fill(Form.Blob(520, 692, 560, 780, 520, 868, 480, 780), Palette.Cream);
        Skull(ink, 2050, 862, 170);
        ink.Paint(Form.Poly(1990, 720, 2110, 720, 2060, 560), Palette.Ochre, Medium);
        ink.Contour(Form.Oval(960, 760, 120, 130), 22);
        ink.Contour(Form.Oval(960, 760, 120, 130), 13, Palette.Gold);
        for (int i = 0; i < 9; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 9);
            ink.Flames(960 + c * 124, 776 + s * 134, 40, 56);
        }
    }, light =>
    {
        light.Shaft(Form.Poly(1160, -20, 1400, -20, 1900, 1200, 660, 1200), Palette.Hex(0xFFE8B0), 0.2f, 16, true);
        light.Lamp(1280, 1100, 1000, Palette.Hex(0xC8A060), 0.7f, 0.6f);
        Burn(light, Hot, 500, (960, 760));
        light.Lamp(520, 800, 500, Palette.Hex(0xB08858), 0.5f);
        light.Lamp(2050, 760, 500, Palette.Hex(0xB08858), 0.5f);
    });

    private static Setting Office() => Floor13(113, false);
    private static Setting Cellar() => Floor13(130, true);

    /// <summary>A corridor that no lift should stop at.</summary>
    private static Setting Floor13(int seed, bool dark) =>
        Inside(seed, dark ? Palette.Hex(0x504C70) : Palette.Hex(0x74727C), new(Walls.Plaster, dark ? Palette.Hex(0x7A8A88) : Palette.Hex(0xB8B090),
            Floors.Tiles, Palette.Hex(0x9A8E88))
        { Panels = 1, Posts = [], Beams = false, Wood = Palette.Hex(0x6E5040), Sway = 0.7f }, ink =>
    {
        ink.Paint(Form.Box(990, 300, 1570, 985, 6), Palette.Brass, Large);
        foreach (int s in new[] { -1, 1 })
            ink.Metal(Form.Box(1280 + (s < 0 ? -250 : 26), 340, 1280 + (s < 0 ? -26 : 250), 985, 2), Palette.Hex(0x8A8C94), Large);
        ink.Fill(Form.Box(1254, 340, 1306, 985), Palette.Hex(0x240E18));
        ink.Fill(Form.Oval(1280, 640, 8, 13), Palette.Ember);
        ink.Paint(Form.Box(1190, 210, 1370, 292, 10), Palette.Ink, Medium);
        for (int i = 0; i < 13; i++)
            ink.Fill(Form.Oval(1206 + i * 12.4f, 250, 5, 5), i == 12 ? Palette.Ember : Palette.Fade(Palette.Candle, 0.4f));
        foreach (float x in new[] { 330f, 740f, 1820f, 2230f })
        {
            ink.Board(new Patch(new(x - 130, 420), new(x + 130, 420), new(x + 130, 985), new(x - 130, 985)).Turned, Palette.Hex(0x8A5C40), Large, 4);
            ink.Rivet(x + 96, 720, 15, Palette.Brass);
            ink.Paint(Form.Box(x - 50, 500, x + 50, 560, 4), Palette.Brass, Medium);
            GameIcon.On(ink, x > 1000 ? Sign.Warning : Sign.Raid, x, 530, 50);
        }
        ink.Paint(Form.Blob(1060, 1180, 1280, 1110, 1500, 1190, 1440, 1260, 1120, 1260), Palette.Fade(Palette.Brick, 0.6f), Medium);
        Props.Barrel(ink, 540, 1080, 130, 150, Palette.Clay);
        ink.Foliage(Form.Oval(540, 880, 100, 90), Palette.Moss, 40, Medium);
        if (dark)
            Web(ink, 0, 0, 460, 1);
        HangingLamp(ink, 960, 200, 42);
        HangingLamp(ink, 1600, 200, 42);
    }, light =>
    {
        Burn(light, dark ? Ghostly : Palette.Hex(0xC8B070), 900, (960, 210), (1600, 210));
        light.Lamp(1280, 700, 340, Hot, 0.5f);
    });

    private static Setting IcyThrone() => Throne(114, true);
    private static Setting ThroneByDay() => Throne(127, false);

    /// <summary>Many have sat here, none for long.</summary>
    private static Setting Throne(int seed, bool winter) => Inside(seed, winter ? Palette.Hex(0x66708C) : Palette.Hex(0x746A74),
        Vault(winter ? Palette.Hex(0x94A0AC) : Palette.Hex(0xB89C84), winter ? Palette.Hex(0x8A96A4) : Palette.Hex(0xA08878)), ink =>
    {
        for (int i = 0; i < 3; i++)
            ink.Masonry(new(new(860 + i * 80, 1000 - i * 50), new(1700 - i * 80, 1000 - i * 50), new(1730 - i * 80, 1050 - i * 50),
                new(830 + i * 80, 1050 - i * 50)), Palette.Hex(0xB0A8A4), 1, 160, Large);
        for (int i = 0; i < 15; i++)
        {
            float a = -70 + i * 10;
            using (ink.Posed(1280 + a * 1.4f, 640, a * 0.7f))
                ink.Metal(Form.Poly(-13, 0, -13, -250 + MathF.Abs(a) * 1.4f, 0, -290 + MathF.Abs(a) * 1.4f, 13, -250 + MathF.Abs(a) * 1.4f, 13, 0),
                    Palette.Steel, Medium);
        }
        ink.Paint(Form.Box(1130, 560, 1430, 900, 12), Palette.Hex(0x5E6470), Large);
        ink.Paint(Form.Box(1170, 600, 1390, 780, 10), winter ? Palette.Royal : Palette.Wine, Large);
        ink.Paint(Form.Box(1110, 790, 1450, 850, 10), Palette.Hex(0x6E7480), Large);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Box(1280 + s * 170 - 24, 680, 1280 + s * 170 + 24, 900, 8), Palette.Hex(0x6E7480), Large);
        foreach (var (x, sign, c) in new[]
        {
            (300f, Sign.Raid, Palette.Soot), (620f, Sign.Luck, Palette.Fir), (1940f, Sign.Resistance, Palette.Royal), (2260f, Sign.Life, Palette.Wine)
        })
            Banner(ink, x, 130, 210, 620, c, sign);
        foreach (float x in new[] { 130f, 460f, 2100f, 2430f })
            Halls.Column(ink, x, 985, 980, winter ? Palette.Hex(0xA8B4C0) : Palette.Hex(0xC8B09A));
        if (winter)
        {
            for (int i = 0; i < 20; i++)
                ink.Paint(Form.Poly(i * 134 - 26, -10, i * 134 + 26, -10, i * 134, 60 + i * 47 % 90), Palette.Hex(0xD8ECF4), Medium);
            Crystal(ink, 800, 1040, 190, Palette.Hex(0x9CD4F0));
        }
        foreach (float x in new[] { 830f, 1730f })
            Stables.Torch(ink, x, 500);
    }, light =>
    {
        Burn(light, winter ? Cold : Torchlight, 950, (830, 440), (1730, 440));
        light.Lamp(1280, 700, 700, winter ? Cold : Torchlight, 0.5f);
    });

    private static Setting Academy() => School(116, false);
    private static Setting Laboratory() => School(128, true);

    /// <summary>Magic, first lesson: do not touch anything.</summary>
    private static Setting School(int seed, bool cellar) =>
        Inside(seed, cellar ? Palette.Hex(0x525C74) : Palette.Hex(0x6A6482),
            new(cellar ? Walls.Stone : Walls.Plaster, cellar ? Palette.Hex(0x7E8A8C) : Palette.Hex(0xA494A0), Floors.Boards, Palette.Hex(0x7E5A48))
            {
                Panels = cellar ? 0 : 1, Wood = Palette.Hex(0x5E4038), Posts = [-5.1f, -1.9f, 1.9f, 5.1f]
            }, ink =>
    {
        ink.Paint(Form.Box(900, 300, 1660, 700, 8), Palette.Walnut, Large);
        ink.Paint(Form.Box(926, 326, 1634, 674, 4), Palette.Hex(0x3A5648), Medium);
        for (int i = 0; i < 5; i++)
            ink.Rune(1000 + i * 90, 400, 60, i * 3, Palette.Cream);
        ink.Contour(Form.Oval(1500, 520, 90, 90), 6, Palette.Cream);
        for (int i = 0; i < 5; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau * 2 / 5 - 1.57f);
            var (s2, c2) = MathF.SinCos((i + 1) * MathF.Tau * 2 / 5 - 1.57f);
            ink.Stroke(Form.Line(1500 + c * 88, 520 + s * 88, 1500 + c2 * 88, 520 + s2 * 88), 5, Palette.Cream, 1, 1);
        }
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(980, 500 + i * 50, 1150, 496 + i * 50, 1340 - i * 40, 504 + i * 50), 6, Palette.Fade(Palette.Cream, 0.8f), 1, 1);
        foreach (var (y, a, b) in new[] { (480f, 180f, 690f), (660f, 180f, 690f), (480f, 1870f, 2380f), (660f, 1870f, 2380f) })
        {
            if (cellar)
                for (float x = a + 50; x < b; x += 96)
                    Jar(ink, x, y + 2, 120, new[] { Palette.Fel, Palette.Witch, Palette.Ochre, Palette.Arcane }[(int)x % 4], (int)x % 5);
            else
                Books(ink, a + 14, b - 16, y, 130);
            Shelf(ink, a, b, y, Palette.Oak);
        }
        Counter(ink, 1010, 1550, 1090, 230, Palette.Hex(0x8A5A44), 3);
        Cauldron(ink, 1200, 850, 170, Palette.Witch);
        Props.Bottle(ink, 1380, 862, 110, Palette.Fel, 1);
        Setting.Skull(ink, 1480, 858, 80);
        Props.Candle(ink, 1060, 860, 100);
        foreach (float x in new[] { 330f, 760f, 1830f, 2260f })
        {
            ink.Board(new(new(x - 150, 1080), new(x + 150, 1080), new(x + 165, 1120), new(x - 165, 1120)), Palette.Hex(0xA87448), Large, 3);
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Box(x + s * 130 - 12, 1120, x + s * 130 + 12, 1240, 3), Palette.Oak, Medium);
            ink.Paint(Form.Poly(x - 60, 1082, x + 50, 1082, x + 60, 1056, x - 46, 1056), Palette.Cream, Fine);
        }
        for (int i = 0; i < 9; i++)
            Props.Candle(ink, 300 + i * 245, 262 + i % 3 * 40, 74);
    }, light =>
    {
        for (int i = 0; i < 9; i++)
            light.Haze(300 + i * 245, 205 + i % 3 * 40, 110, Palette.Candle, 0.35f);
        light.Lamp(1280, 400, 1600, Palette.Hex(0xB88858), 0.7f, 0.6f);
        light.Lamp(1200, 800, 420, Palette.Witch, 0.5f);
    });

    private static Setting Longhouse() =>
        Inside(119, Palette.Hex(0x665A74), new(Walls.Planks, Palette.Hex(0x9A7048), Floors.Straw, Palette.Hex(0x8A6848))
        {
            Posts = [-5.1f, -2.6f, 2.6f, 5.1f], Wood = Palette.Hex(0x5E3C28)
        }, ink =>
    {
        for (int i = 0; i < 8; i++)
        {
            float x = 230 + i * 300;
            if (i is 3 or 4)
                continue;
            ink.Paint(Form.Oval(x, 460, 104, 104), new[] { Palette.Brick, Palette.Royal, Palette.Ochre, Palette.Fir }[i % 4], Large);
            for (int k = 0; k < 4; k++)
            {
                var (s, c) = MathF.SinCos(k * 0.785f);
                ink.Stroke(Form.Line(x - c * 96, 460 - s * 96, x + c * 96, 460 + s * 96), 13, Palette.Cream, 1, 1);
            }
            ink.Rivet(x, 460, 30, Palette.Iron);
            ink.Contour(Form.Oval(x, 460, 98, 98), 9, Palette.Iron);
        }
        using (ink.Posed(1280, 560, 0, 3))
        {
            foreach (int s in new[] { -1, 1 })
                ink.Horn(Form.Line(s * 40, -70, s * 110, -90, s * 120, -140), 18, Palette.Bone, 4);
            Setting.Skull(ink, 0, 0, 110);
        }
        ink.Masonry(new(new(900, 1060), new(1660, 1060), new(1700, 1130), new(860, 1130)), Palette.Stone, 1, 90, Large);
        ink.Flames(1280, 1076, 480, 230);
        foreach (float x in new[] { 330f, 2230f })
        {
            ink.Board(new(new(x - 300, 1020), new(x + 300, 1020), new(x + 320, 1080), new(x - 320, 1080)), Palette.Oak, Large, 4);
            for (int i = 0; i < 4; i++)
                Props.Mug(ink, x - 220 + i * 140, 1050, 90, Palette.Pine);
        }
        foreach (var (x, s, k) in new[] { (500f, 160f, 0), (800f, 140f, 4), (1780f, 160f, 0), (2060f, 130f, 1) })
            Props.Hanging(ink, x, 246, s, k);
    }, light =>
    {
        light.Lamp(1280, 1000, 1500, Torchlight, 0.95f, 0.8f);
        light.Haze(1280, 960, 500, Palette.Ember, 0.28f);
    });

    private static Setting BirthdayRoom() =>
        Inside(121, Palette.Hex(0x80748A), new(Walls.Plaster, Palette.Hex(0xE0A8A0), Floors.Tiles, Palette.Hex(0xE0CCA8))
        {
            Panels = 0.8f, Wood = Palette.Hex(0xC88A70), Posts = [], Beams = false
        }, ink =>
    {
        for (int i = 0; i < 15; i++)
        {
            float x = 60 + i * 176, y = 150 + 46 * MathF.Sin(i * 1.3f);
            ink.Paint(Form.Poly(x - 60, y, x + 60, y, x, y + 110),
                new[] { Palette.Brick, Palette.Ochre, Palette.Teal, Palette.Plum, Palette.Leaf }[i % 5], Medium);
        }
        for (int i = 0; i < 12; i++)
        {
            float x = 150 + i * 206, y = 420 + i * 89 % 210;
            if (x is > 900 and < 1660)
                continue;
            ink.Stroke(Form.Line(x, y + 70, x + 12, y + 190, x - 10, y + 330), 4, null, 1, 1);
            ink.Paint(Form.Blob(x, y - 84, x + 62, y - 40, x + 54, y + 30, x, y + 78, x - 54, y + 30, x - 62, y - 40),
                new[] { Palette.Brick, Palette.Teal, Palette.Ochre, Palette.Witch }[i % 4], Large);
            ink.Fill(Form.Oval(x - 24, y - 36, 12, 18), Palette.Fade(SKColors.White, 0.7f));
        }
        for (int i = 0; i < 3; i++)
        {
            float w = 330 - i * 90, y = 980 - i * 170;
            ink.Paint(Form.Box(1280 - w, y - 170, 1280 + w, y, 16), i % 2 == 0 ? Palette.Cream : Palette.Rose, Large);
            for (int k = 0; k < 12 - i * 3; k++)
                ink.Paint(Form.Oval(1280 - w + 30 + k * 2 * (w - 30) / (11 - i * 3), y - 164, 34, 26), Palette.Wine, Fine);
        }
        for (int i = 0; i < 5; i++)
            Props.Candle(ink, 1180 + i * 50, 470, 110);
        for (int i = 0; i < 7; i++)
        {
            float x = new[] { 330f, 520f, 700f, 1860f, 2040f, 2230f, 420f }[i], s = 130 + i * 31 % 70, y = i == 6 ? 950 : 1100;
            ink.Paint(Form.Box(x - s / 2, y - s, x + s / 2, y, 4), new[] { Palette.Royal, Palette.Ochre, Palette.Leaf, Palette.Plum }[i % 4], Large);
            ink.Fill(Form.Box(x - 12, y - s, x + 12, y), Palette.Cream);
            foreach (int k in new[] { -1, 1 })
                ink.Paint(Form.Oval(x + k * 26, y - s - 14, 28, 17), Palette.Cream, Fine);
        }
    }, light =>
    {
        light.Lamp(1280, 400, 1300, Palette.Hex(0xD0A070), 0.8f);
        light.Haze(1280, 380, 240, Palette.Candle, 0.4f);
    });

    private static Setting Mansion() =>
        Inside(123, Palette.Hex(0x4E4E78), new(Walls.Plaster, Palette.Hex(0x6E6A84), Floors.Boards, Palette.Hex(0x5E4850))
        {
            Panels = 1.1f, Wood = Palette.Hex(0x40303E), Posts = [-5.1f, 5.1f], Beams = false, Sway = 1.8f
        }, ink =>
    {
        for (int i = 0; i < 20; i++)
            ink.Stroke(Form.Line(60 + i * 130, 0, 60 + i * 130, 700), 13, Palette.Fade(Palette.Hex(0x54506E), 0.8f), 1, 1);
        Window(ink, 500, 420, 270, 420, true, Palette.Hex(0x40303E));
        Window(ink, 2060, 420, 270, 420, true, Palette.Hex(0x40303E));
        for (int i = 0; i < 10; i++)
            ink.Board(new(new(900 + i * 18, 1000 - i * 44), new(1660 - i * 18, 1000 - i * 44), new(1670 - i * 18, 1046 - i * 44),
                new(890 + i * 18, 1046 - i * 44)), Palette.Hex(0x6A5058), Large, 2);
        ink.Paint(Form.Poly(1140, 560, 1420, 560, 1500, 1046, 1060, 1046), Palette.Wine, Medium);
        using (var face = HeroPortrait.Render(Guests.Look(HeroClass.DemonHunter, HeroRace.Human, false, 9, 7, 4, 4, 4, 0, 2, 2, 0), 220))
        {
            ink.Paint(Form.Box(1150, 200, 1410, 490, 6), Palette.Brass, Large);
            ink.Canvas.DrawImage(face, SKRect.Create(1172, 222, 216, 246), ink.Sampling);
        }
        Web(ink, 0, 0, 500, 1);
        Web(ink, 2560, 0, 520, -1);
        ink.Paint(Form.Box(240, 760, 360, 1060, 6), Palette.Hex(0x5A4048), Large);
        ink.Paint(Form.Oval(300, 830, 44, 44), Palette.Cream, Medium);
        ink.Stroke(Form.Line(300, 830, 300, 800), 6, null, 1, 1);
        ink.Stroke(Form.Line(300, 830, 318, 844), 6, null, 1, 1);
        Coffin(ink, 2260, 1110, 480, true);
        Props.Candle(ink, 760, 1060, 130);
        Props.Candle(ink, 1800, 1060, 130);
        using (ink.Posed(1700, 440, 0, 0.42f))
        using (ink.Posed(-256, -256))
            Undead.Ghost(ink, new(1, Mood.Calm, new Dice(2)));
    }, light =>
    {
        Burn(light, Torchlight, 700, (760, 980), (1800, 980));
        foreach (float x in new[] { 500f, 2060f })
            light.Lamp(x, 420, 620, Palette.Hex(0x7088C8), 0.7f);
        light.Shaft(Form.Poly(370, 260, 630, 250, 1200, 1200, 760, 1300), Palette.Hex(0x8098D8), 0.16f, 16, true);
        light.Haze(1280, 1200, 1200, Palette.Hex(0x9098C8), 0.12f, 0.2f);
    });
}
