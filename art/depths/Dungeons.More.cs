using static VantorGames.Art.Depths.Setting;
using static VantorGames.Art.Places.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Depths;

internal static partial class Dungeons
{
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

    private static Setting Whirlwind() => Outside(115, new Land(Sky.Storm, Palette.Hex(0x7A8490), Palette.Hex(0x6E7A5E), Palette.Hex(0x9C9078))
    {
        Ambient = Palette.Hex(0x707480), Light = Palette.Hex(0x848C98), Leaf = Palette.Hex(0x56684A)
    }, ink =>
    {
        for (int i = 0; i < 16; i++)
        {
            float t = i / 15f, w = 70 + 560 * t * t, y = 900 - 880 * t;
            ink.Paint(Form.Oval(1280 + 80 * MathF.Sin(i * 0.9f), y, w, 26 + 40 * t).Wobble(i, 10, 80),
                Palette.Mix(Palette.Hex(0xA8B0B8), Palette.Hex(0x6A7484), t), new(4, 10, 5, 0));
        }
        House.Paint(ink, 900, 420, new(170, 90, Palette.Hex(0xC8A078), Palette.Hex(0xA85A48)) { Depth = 70, Lean = 0.6f });
        using (ink.Posed(1700, 330, 30, 0.5f))
        using (ink.Posed(-256, -300))
            Mounts.Paint(ink, 0);
        Props.Barrel(ink, 1560, 620, 90, 110, Palette.Oak, shadow: false);
        Props.Stool(ink, 1060, 680, 110, Palette.Oak);
        Plants.Tree(ink, 300, 960, 420, Palette.Hex(0x56684A), Dead, 0);
        Plants.Tree(ink, 2280, 960, 460, Palette.Hex(0x56684A), Dead, 0);
    }, light =>
    {
        light.Haze(1280, 880, 500, Palette.Hex(0xC8D0D8), 0.3f, 0.3f);
        light.Shaft(Form.Poly(1960, -20, 2000, -20, 1960, 260, 2050, 270, 1940, 620, 1970, 330, 1900, 320), Palette.Hex(0xE8F0FF), 0.8f, 3, true);
    }, ground: 840);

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

    private static Setting RingForge() => Outside(117, Grim with { Sky = Sky.Evening, Near = Palette.Hex(0x5A4A48) }, ink =>
    {
        Tone rock = Palette.Hex(0x5A4850);
        Land.Crag(ink, Form.Poly(480, 900, 760, 640, 1000, 420, 1130, 230, 1230, 260, 1340, 226, 1440, 250, 1580, 440, 1820, 640, 2100, 900)
            .Wobble(4, 12, 60), rock);
        ink.Paint(Form.Poly(1180, 250, 1390, 240, 1330, 560, 1250, 560), Palette.Ember, Medium);
        Arch(ink, 1280, 890, 280, 300, Palette.Hex(0xD0602C), rock.Lighter(0.2f));
        ink.Contour(Form.Oval(1280, 140, 130, 60), 40);
        ink.Contour(Form.Oval(1280, 140, 130, 60), 28, Palette.Gold);
        ink.Contour(Form.Oval(1280, 134, 130, 60), 6, Palette.Cream);
        foreach (var (x, h) in new[] { (330f, 420f), (2220f, 460f) })
            House.Tower(ink, x, 920, 150, h, Palette.Hex(0x5E5260), Palette.Hex(0x3E3040), 0, true);
        for (int i = 0; i < 7; i++)
            Setting.Skull(ink, 700 + i * 190, 990 + i % 2 * 26, 70);
    }, light =>
    {
        light.Lamp(1280, 300, 1000, Hot, 0.8f);
        light.Haze(1280, 140, 260, Palette.Candle, 0.4f);
        light.Lamp(1280, 820, 500, Hot, 0.6f);
    }, rocky: true, ground: 860);

    private static Setting RingTower() => Outside(129, Grim with { Sky = Sky.Storm }, ink =>
    {
        Tone stone = Palette.Hex(0x4E4858);
        ink.Masonry(new(new(1160, 300), new(1400, 300), new(1480, 900), new(1080, 900)), stone, 9, 110, Large);
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(1280 + s * 90, 320, 1280 + s * 170, 220, 1280 + s * 130, 60), 44, stone.Lighter(0.1f), 0);
        ink.Eye(1280, 190, 96, Palette.Ember, Palette.Hex(0x8A3A2C), 0.1f, 0, 0, 0, true);
        Arch(ink, 1280, 900, 170, 230, Palette.Hex(0xD0602C));
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Box(1262, 400 + i * 66, 1298, 440 + i * 66, 8), Palette.Ember, Fine);
        foreach (float x in new[] { 300f, 620f, 1950f, 2280f })
            Land.Crag(ink, Form.Poly(x - 190, 960, x - 80, 700, x, 560, x + 70, 720, x + 190, 960).Wobble((int)x, 10, 50), Palette.Hex(0x5A505A));
    }, light =>
    {
        light.Lamp(1280, 190, 1100, Hot, 0.9f);
        light.Haze(1280, 190, 380, Palette.Ember, 0.4f);
        light.Shaft(Form.Poly(1260, 180, 1300, 200, 500, 1160, 180, 1060), Palette.Ember, 0.2f, 14, true);
    }, rocky: true, ground: 860);

    public static void PortalRing(Ink ink, float x, float y, float radius, Tone stone, SKColor heart)
    {
        ink.Paint(Form.Oval(x, y, radius * 0.84f, radius), Palette.Mix(heart, Palette.Night, 0.55f), Large);
        for (int i = 0; i < 5; i++)
        {
            float turn = i * 1.26f;
            var line = Form.Line([.. Enumerable.Range(0, 12).SelectMany(k =>
            {
                var (s, c) = MathF.SinCos(turn + k * 0.4f);
                float r = radius * (0.1f + k * 0.065f);
                return new[] { x + c * r * 0.9f, y + s * r };
            })]);
            ink.Paint(Form.Ribbon(line, t => radius * 0.07f * MathF.Sin(0.2f + t * 2.8f)),
                i % 2 == 0 ? Palette.Lit(heart, 1.2f) : heart, Finish.Bare);
        }
        int stones = 17;
        for (int i = 0; i < stones; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / stones);
            using (ink.Posed(x + c * radius * 0.96f, y + s * radius * 1.1f, i * 360f / stones))
            {
                ink.Paint(Form.Blob(-radius * 0.13f, -radius * 0.2f, radius * 0.13f, -radius * 0.22f, radius * 0.14f, radius * 0.2f,
                    -radius * 0.13f, radius * 0.19f).Wobble(i, 4, 24), stone.Lighter(i % 3 * 0.12f), Large);
                if (i % 3 == 0)
                    ink.Rune(0, 0, radius * 0.17f, i, Palette.Mix(heart, Palette.Cream, 0.6f), heart);
            }
        }
    }

    private static Setting PortalCave() => Portal(118, Palette.Witch, Palette.Hex(0x7A7088));

    /// <summary>A ring of stones and what comes out of it; each colour leads elsewhere.</summary>
    public static Setting Portal(int seed, SKColor heart, SKColor stone) =>
        Inside(seed, Palette.Mix(Palette.Hex(0x5A567A), Palette.Shade(heart), 0.15f),
            new(Walls.Cave, stone, Floors.Earth, Palette.Mix(stone, Palette.Hex(0x6A5A58), 0.5f)) { Posts = [], Beams = false, Sway = 1.3f }, ink =>
    {
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(1280, 1010 - i * 20, 560 - i * 70, 74 - i * 9), Palette.Mix(stone, Palette.Cream, 0.1f + i * 0.1f), Large);
        PortalRing(ink, 1280, 600, 330, stone, heart);
        foreach (var (x, s) in new[] { (420f, 300f), (2120f, 330f), (760f, 170f), (1840f, 180f) })
            Crystal(ink, x, 1010, s, heart);
        foreach (float x in new[] { 190f, 2380f })
            Land.Crag(ink, Form.Poly(x - 170, 1080, x - 120, 700, x - 20, 560, x + 90, 720, x + 170, 1080).Wobble(seed, 10, 50), stone);
        for (int i = 0; i < 14; i++)
            ink.Spark(300 + i * 151, 240 + i * 71 % 400, 18, Palette.Lit(heart, 1.6f));
    }, light =>
    {
        light.Lamp(1280, 600, 1300, Palette.Mix(heart, Palette.Cream, 0.3f), 0.85f);
        light.Haze(1280, 600, 560, heart, 0.34f);
        light.Haze(1280, 1030, 700, heart, 0.2f, 0.3f);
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

    private static Setting Acropolis() =>
        Outside(120, new Land(Sky.Noon, Palette.Hex(0xA8C0C0), Palette.Hex(0xC2BE8C), Palette.Hex(0xE6DCC0)) { Leaf = Palette.Hex(0x7A9458) }, ink =>
    {
        Tone marble = Palette.Hex(0xE8DEC8);
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Box(660 - i * -40, 850 - i * 34, 1900 - i * 40, 890 - i * 34, 3), marble.Lighter(0.1f * i), Large);
        ink.Fill(Form.Box(800, 400, 1760, 790), Palette.Hex(0x8A7C88));
        Statue(ink, 32, 1280, 790, 340, Palette.Hex(0xE8C878));
        for (int i = 0; i < 7; i++)
            Halls.Column(ink, 800 + i * 160, 780, 400, Palette.Hex(0xEEE4D0));
        ink.Paint(Form.Box(710, 330, 1850, 388, 3), marble, Large);
        ink.Paint(Form.Poly(690, 330, 1280, 150, 1870, 330), marble.Lighter(0.1f), Large);
        GameIcon.On(ink, Sign.HallOfFame, 1280, 264, 104);
        foreach (var (x, h) in new[] { (330f, 380f), (480f, 180f), (2170f, 240f), (2340f, 400f) })
            Halls.Column(ink, x, 960, h, Palette.Hex(0xE8DEC8));
        foreach (float x in new[] { 130f, 600f, 2020f, 2480f })
            Plants.Tree(ink, x, 950, 330, Palette.Hex(0x6A8A58), Poplar, 0.08f);
    }, null);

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

    private static Setting Hoards() => Inside(122, Palette.Hex(0x62566E),
        new(Walls.Cave, Palette.Hex(0x84706C), Floors.Earth, Palette.Hex(0x84684C)) { Posts = [], Beams = false }, ink =>
    {
        Statue(ink, 40, 1280, 950, 760, Palette.Hex(0xA86A50));
        Hoard(ink, 1280, 1060, 1300);
        Hoard(ink, 330, 1120, 620);
        Hoard(ink, 2230, 1120, 620);
        foreach (float x in new[] { 330f, 2230f })
            Stables.Torch(ink, x, 560);
        for (int i = 0; i < 5; i++)
            Setting.Skull(ink, 640 + i * 320, 1150, 66);
    }, light =>
    {
        Burn(light, Torchlight, 900, (330, 500), (2230, 500));
        light.Lamp(1280, 950, 1300, Palette.Hex(0xD8A850), 0.8f, 0.6f);
        light.Haze(1280, 900, 600, Palette.Gold, 0.2f, 0.5f);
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
            ink.Canvas.DrawImage(face, SKRect.Create(1172, 222, 216, 246), SKSamplingOptions.Default);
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

    private static Setting Rooftops() => new(124, Palette.Hex(0x54548C), (ink, light) =>
    {
        Sky.Night.Paint(ink, 900, 4);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 12; i++)
            {
                float x = i * 236 - 60 + row * 80, w = 170 + i * 37 % 60, top = 330 + row * 150 + i * 97 % 190;
                Tone wall = Palette.Mix(Palette.Hex(0x4A4684), Palette.Hex(0x2E2A5A), row / 2f);
                ink.Paint(Form.Box(x, top, x + w, 1100, 2), wall, new(3.6f, 14, 4, 0));
                for (int k = 0; k < 12; k++)
                    if ((k * 7 + i * 3 + row) % 4 != 0)
                        ink.Fill(Form.Box(x + 20 + k % 3 * w * 0.3f, top + 30 + k / 3 * 70, x + 46 + k % 3 * w * 0.3f, top + 66 + k / 3 * 70, 3),
                            Palette.Fade(Palette.Candle, 0.3f + row * 0.25f));
            }
        ink.Fill(Form.Poly(2000, 900, 2040, 900, 1240, 60, 980, 190), Palette.Fade(Palette.Candle, 0.16f));
        ink.Paint(Form.Oval(1090, 150, 170, 130), Palette.Fade(Palette.Candle, 0.75f), Finish.Bare);
        GameIcon.On(ink, Sign.Luck, 1090, 150, 190);
        ink.Masonry(new(new(-20, 930), new(2580, 930), new(2580, 1010), new(-20, 1010)), Palette.Hex(0x7A6E84), 1, 150, Large);
        ink.Paint(Form.Box(-20, 1010, 2580, 1470), Palette.Hex(0x6A6078), Large);
        for (int i = 0; i < 40; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(1040, 1420), ink.Dice.Range(30, 130), 12),
                Palette.Fade(i % 2 == 0 ? Palette.Hex(0x8A8098) : Palette.Hex(0x504868), 0.4f));
        foreach (float x in new[] { 330f, 2180f })
        {
            ink.Masonry(new(new(x - 90, 760), new(x + 90, 760), new(x + 90, 1060), new(x - 90, 1060)), Palette.Hex(0x8A5A58), 4, 70, Large);
            ink.Paint(Form.Box(x - 110, 730, x + 110, 774, 5), Palette.Hex(0x9A6A64), Large);
        }
        Statue(ink, 35, 1930, 960, 260, Palette.Hex(0x7A7490));
        using (ink.Posed(640, 1060))
        {
            ink.Paint(Form.Box(-110, -250, 110, -60, 20), Palette.Walnut, Large);
            foreach (int s in new[] { -1, 1 })
                ink.Stroke(Form.Line(s * 90, -60, s * 110, 0), 14, Palette.Walnut, 1, 1);
            ink.Paint(Form.Poly(-130, -250, 130, -250, 0, -330), Palette.Hex(0x5A4A5A), Large);
        }
        light.Lamp(1280, 500, 1500, Palette.Hex(0x8080C0), 0.6f);
        light.Lamp(1280, 1150, 1000, Palette.Hex(0x9890B8), 0.5f, 0.5f);
        light.Haze(1090, 150, 260, Palette.Candle, 0.35f);
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
    });

    private static Setting Dojo() => Outside(125,
        new Land(Sky.Morning, Palette.Hex(0xC0B4C0), Palette.Hex(0xA0B070), Palette.Hex(0xE4D0A8)) { Leaf = Palette.Hex(0xE0A0B4) }, ink =>
    {
        ink.Board(new(new(780, 780), new(1780, 780), new(1820, 870), new(740, 870)), Palette.Hex(0xB0744C), Large, 5);
        for (int i = 0; i < 7; i++)
        {
            ink.Paint(Form.Box(830 + i * 132, 500, 952 + i * 132, 780, 2), Palette.Cream, Large);
            ink.Stroke(Form.Line(891 + i * 132, 500, 891 + i * 132, 780), 5, Palette.Leather, 1, 1);
            ink.Stroke(Form.Line(830 + i * 132, 640, 952 + i * 132, 640), 5, Palette.Leather, 1, 1);
        }
        foreach (var (y, w) in new[] { (500f, 640f), (300f, 430f) })
        {
            ink.Paint(Form.Blob(1280 - w, y - 40, 1280 - w, y - 40, 1280 - w * 0.7f, y - 60, 1280 - w * 0.5f, y - 170, 1280 - w * 0.5f, y - 170,
                1280 + w * 0.5f, y - 170, 1280 + w * 0.5f, y - 170, 1280 + w * 0.7f, y - 60, 1280 + w, y - 40, 1280 + w, y - 40,
                1280 + w * 0.8f, y + 14, 1280 - w * 0.8f, y + 14), Palette.Hex(0x4E6A84), Large);
            for (int i = -4; i <= 4; i++)
                ink.Stroke(Form.Line(1280 + i * w * 0.11f, y - 164, 1280 + i * w * 0.17f, y + 6), 6, Palette.Fade(Palette.Ink, 0.6f), 1, 1);
        }
        foreach (int s in new[] { -1, 1 })
        {
            float x = 1280 + s * 940;
            Plants.Tree(ink, x, 960, 520, Palette.Hex(0xE4A0B4), Oak, 0.04f);
        }
        Arch2(ink, 1280, 1060);
        for (int i = 0; i < 50; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(200, 1380), 9, 5).Turn(i * 40, 0, 0),
                Palette.Fade(Palette.Hex(0xF4BCC8), 0.9f));
        foreach (float x in new[] { 560f, 2000f })
        {
            ink.Paint(Form.Box(x - 12, 880, x + 12, 1030, 3), Palette.Stone, Medium);
            ink.Paint(Form.Box(x - 44, 800, x + 44, 880, 6), Palette.Candle, Large);
            ink.Paint(Form.Poly(x - 76, 804, x + 76, 804, x, 740), Palette.Stone, Large);
        }
    });

    private static void Arch2(Ink ink, float x, float y)
    {
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Poly(x + s * 330 - 24, y - 420, x + s * 330 + 24, y - 420, x + s * 350 + 28, y, x + s * 350 - 28, y),
                Palette.Brick, Large);
        ink.Paint(Form.Box(x - 400, y - 360, x + 400, y - 326, 4), Palette.Brick, Large);
        ink.Paint(Form.Blob(x - 470, y - 470, x - 470, y - 470, x, y - 440, x + 470, y - 470, x + 470, y - 470, x + 450, y - 410, x + 450, y - 410,
            x, y - 390, x - 450, y - 410, x - 450, y - 410), Palette.Wine, Large);
    }

    private static Setting GiantTown() => Outside(126, new Land(Sky.Evening, Palette.Hex(0x9A80A0), Palette.Hex(0x8A7A60), Palette.Hex(0xC0A080))
    {
        Ambient = Palette.Hex(0x766C7C), Leaf = Palette.Hex(0x6A7A4A)
    }, ink =>
    {
        Statue(ink, 18, 1280, 860, 820, Palette.Hex(0x6A5080));
        for (int i = 0; i < 11; i++)
        {
            float x = 120 + i * 236;
            if (i == 5)
                continue;
            House.Paint(ink, x, 880 + i % 2 * 40, new(150, 110, Palette.Hex(i % 2 == 0 ? 0xC8A078u : 0xB0A088u),
                Palette.Hex(i % 3 == 0 ? 0x8A5A48u : 0x5A6A80u))
            { Depth = 70, Lean = (i % 3 - 1) * 0.6f, Lit = true });
        }
        foreach (var (x, s) in new[] { (900f, 170f), (1560f, 200f), (1240f, 140f) })
            for (int k = 0; k < 5; k++)
                Land.Rock(ink, x + k * 40 - 80, 980 + k % 2 * 20, s * (0.3f + k % 3 * 0.14f), Palette.Hex(0xA08A78));
        ink.Flames(1120, 950, 120, 160);
        ink.Flames(1740, 950, 100, 130);
    }, light =>
    {
        light.Lamp(1120, 880, 600, Hot, 0.6f);
        light.Lamp(1740, 880, 500, Hot, 0.6f);
    });
}
