using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static readonly Land Jungle = new(Sky.Storm, Palette.Hex(0x8CA08C), Palette.Hex(0x6A8048), Palette.Hex(0xB4A078))
    {
        Leaf = Palette.Hex(0x4A7A48), Ambient = Palette.Hex(0x7A7C78), Light = Palette.Hex(0x9A9A70), Skyline = Skyline.Downs
    };

    private static Setting Ruins() => Outside(103, Jungle, ink =>
    {
        Tone stone = Palette.Hex(0xA89C88);
        for (int i = 0; i < 5; i++)
            CutStone.Lay(ink, new(new(700 + i * 90, 700 - i * 96), new(1860 - i * 90, 700 - i * 96), new(1890 - i * 90, 800 - i * 96),
                new(670 + i * 90, 800 - i * 96)), stone.Lighter(i * 0.08f), Bond.Giant, 96);
        Arch(ink, 1280, 316, 150, 130, Palette.Hex(0x2E2A30));
        ink.Paint(Form.Poly(1160, 316, 1400, 316, 1490, 800, 1070, 800), stone.Darker(0.1f), Large);
        for (int i = 0; i < 13; i++)
            ink.Stroke(Form.Line(1160 - i * 7, 330 + i * 36, 1400 + i * 7, 330 + i * 36), 6, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
        foreach (var (x, h) in new[] { (400f, 420f), (560f, 250f), (2020f, 330f), (2200f, 460f) })
            Halls.Column(ink, x, 930, h, Palette.Hex(0xA89C88));
        Plants.Tree(ink, 170, 960, 560, Jungle.Leaf, Oak, 0.05f);
        Plants.Tree(ink, 2430, 960, 580, Jungle.Leaf, Willow, 0.05f);
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Ribbon(Form.Line(300 + i * 240, -20, 320 + i * 240, 120, 290 + i * 240, 300 + i % 3 * 90), t => 11 * (1.1f - t)),
                Palette.Hex(0x4A6E40), Medium);
        QuestPlaces.Canopy(ink, Jungle.Leaf);
        Statue(ink, 6, 760, 1010, 260, Palette.Hex(0x9A9080));
        Statue(ink, 6, 1800, 1010, 260, Palette.Hex(0x9A9080));
    }, road: new(Paving.Slabs, 1280, 796, 200));

    private static readonly Land Poison = new(Sky.Night with { High = Palette.Hex(0x2A3A3A), Low = Palette.Hex(0x8AA060) }, Palette.Hex(0x5A6E5A),
        Palette.Hex(0x5A5E40), Palette.Hex(0x7E7A54))
    {
        Leaf = Palette.Hex(0x5E6E3A), Ambient = Palette.Hex(0x6A7068), Light = Palette.Hex(0x8CA050), Skyline = Skyline.Forest,
        Undergrowth = Undergrowth.Toadstools
    };

    private static Setting ToxicTree() => Outside(106, Poison, ink =>
    {
        Tone bark = Palette.Hex(0x5E4A54);
        foreach (var (x, y) in new[] { (500f, 900f), (2050f, 910f), (1280f, 930f) })
        {
            ink.Paint(Form.Oval(x, y, 330, 44).Wobble((int)x, 12, 80), Palette.Fel, Large);
            for (int i = 0; i < 5; i++)
                ink.Paint(Form.Oval(x - 160 + i * 80, y - 6 + i % 2 * 10, 16 + i % 3 * 7, 12 + i % 3 * 5), Palette.Hex(0xCBEE88), Fine);
        }
        ink.Paint(Form.Blob(900, 900, 1060, 780, 1090, 520, 1010, 260, 760, 60, 980, 150, 1120, 40, 1180, 170, 1290, -20, 1400, 180, 1560, 20,
            1540, 170, 1800, 100, 1560, 290, 1480, 520, 1500, 780, 1680, 900, 1460, 870, 1300, 910, 1100, 868), bark, new(8, 50, 9, 0.6f));
        foreach (int s in new[] { -1, 1 })
        {
            ink.Paint(Form.Blob(1284 + s * 40, 440, 1284 + s * 110, 400, 1284 + s * 130, 460, 1284 + s * 70, 500), Palette.Fel, Large);
            ink.Fill(Form.Oval(1284 + s * 84, 452, 12, 22), Palette.Ink);
        }
        ink.Maw(Form.Blob(1140, 600, 1220, 570, 1350, 572, 1430, 610, 1390, 700, 1280, 730, 1180, 700), 7, 6, 40, 7);
        for (int i = 0; i < 8; i++)
        {
            float x = i < 4 ? 540 + i * 140 : 1040 + i * 140;
            ink.Stroke(Form.Line(x, 60, x, 260 + i % 4 * 60), 6, bark.Dark, 1, 1);
            ink.Paint(Form.Oval(x, 290 + i % 4 * 60, 30, 34), i % 2 == 0 ? Palette.Fel : Palette.Witch, Medium);
        }
        QuestPlaces.Canopy(ink, Poison.Leaf);
        Plants.Tree(ink, 170, 940, 440, Poison.Leaf, Dead, 0);
        Plants.Tree(ink, 2400, 940, 480, Poison.Leaf, Dead, 0);
    }, light =>
    {
        light.Lamp(1280, 700, 1100, Palette.Hex(0x90B848), 0.6f);
        light.Haze(1280, 880, 900, Palette.Fel, 0.2f, 0.3f);
    }, road: new(Paving.Planks, 1280, 900, 120));

    private static readonly Land Grim = new(Sky.Night with { High = Palette.Hex(0x2E1E3A), Low = Palette.Hex(0xA04A48) }, Palette.Hex(0x5E4258),
        Palette.Hex(0x4E3E48), Palette.Hex(0x7A6460))
    {
        Leaf = Palette.Hex(0x4A4848), Ambient = Palette.Hex(0x6A5A70), Light = Palette.Hex(0xA86858)
    };

    private static Setting SkullFortress() => Outside(110, Grim with { Skyline = Skyline.Needles }, ink =>
    {
        Tone stone = Palette.Hex(0x6A5E6C);
        CutStone.Lay(ink, new(new(560, 470), new(2000, 470), new(2020, 870), new(540, 870)), stone, Bond.Ashlar, 64);
        for (int i = 0; i < 13; i++)
            ink.Paint(Form.Box(560 + i * 114, 420, 630 + i * 114, 480, 4), stone.Lighter(0.1f), Medium);
        foreach (float x in new[] { 540f, 2020f })
            House.Tower(ink, x, 880, 260, 560, stone, Palette.Hex(0x4A2E3A), 0, true);
        using (ink.Posed(1280, 880, 0, 4.6f))
        {
            ink.Paint(Form.Blob(-70, -40, -62, -100, 0, -130, 62, -100, 70, -40, 46, -20, 46, 0, 46, 0, -46, 0, -46, 0, -46, -20), Palette.Bone,
                new(2.4f, 8, 2, 0.2f));
            foreach (int s in new[] { -1, 1 })
            {
                ink.Paint(Form.Oval(s * 28, -62, 17, 19), Palette.Hex(0x3A1620), new(2, 3, 1, 0));
                ink.Fill(Form.Oval(s * 28, -58, 6, 6), Palette.Ember);
            }
            ink.Fill(Form.Poly(0, -44, 9, -28, -9, -28), Palette.Ink);
            ink.Paint(Form.Box(-30, -20, 30, 0, 4), Palette.Hex(0x2A1420), new(2, 3, 1, 0));
            for (int i = 0; i < 6; i++)
                ink.Paint(Form.Poly(-30 + i * 10, -20, -20 + i * 10, -20, -25 + i * 10, -9), Palette.Bone, new(1.4f, 1, 0, 0));
        }
        foreach (float x in new[] { 860f, 1700f })
            House.Flag(ink, x, 430, 100, Palette.Brick);
    }, light =>
    {
        light.Lamp(1280, 700, 800, Hot, 0.5f);
        light.Haze(1280, 640, 260, Palette.Ember, 0.24f);
    }, rocky: true, ground: 840, road: new(Paving.Cobbles, 1280, 876, 140));

    private static Setting Whirlwind() => Outside(115, new Land(Sky.Storm, Palette.Hex(0x7A8490), Palette.Hex(0x6E7A5E), Palette.Hex(0x9C9078))
    {
        Ambient = Palette.Hex(0x707480), Light = Palette.Hex(0x848C98), Leaf = Palette.Hex(0x56684A), Skyline = Skyline.Plain,
        Undergrowth = Undergrowth.Corn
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
    }, ground: 840, road: new(Paving.Ruts, 1280, 840));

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
    }, rocky: true, ground: 860, road: new(Paving.Cracks, 1280, 896, 80));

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
    }, road: new(Paving.Cracks, 1280, 850, 110));
}
