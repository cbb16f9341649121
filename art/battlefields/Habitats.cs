using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>Where pets come from: shadow, light, earth, fire and water.</summary>
internal static class Habitats
{
    private static readonly Land Gloom = new(Sky.Night with { High = Palette.Hex(0x1E1A44), Low = Palette.Hex(0x7A5A9A) }, Palette.Hex(0x54487E),
        Palette.Hex(0x4A4468), Palette.Hex(0x7A7094))
    {
        Leaf = Palette.Hex(0x4E4478), Ambient = Palette.Hex(0x605C90), Light = Palette.Hex(0x8478B8)
    },
        Heaven = new(Sky.Morning with { High = Palette.Hex(0x8AC4E0), Low = Palette.Hex(0xFFE8B8) }, Palette.Hex(0xE0CCB0), Palette.Hex(0xC4CE78),
            Palette.Hex(0xF4E2B0))
        { Leaf = Palette.Hex(0x9EB85C) },
        Earth = new(Sky.Noon, Palette.Hex(0xB8A890), Palette.Hex(0x7C8E48), Palette.Hex(0xC09A68)) { Leaf = Palette.Hex(0x4E7E40) },
        Fire = new(Sky.Evening with
        {
            High = Palette.Hex(0x50223A),
            Low = Palette.Hex(0xF08A48),
            Cloud = Palette.Hex(0xB05848),
            CloudShade = Palette.Hex(0x6A3040)
        }, Palette.Hex(0x8A5058), Palette.Hex(0x6E4648), Palette.Hex(0x9A7068))
        {
            Leaf = Palette.Hex(0x7A5040), Ambient = Palette.Hex(0x786470), Light = Palette.Hex(0xD07848)
        };

    public static Setting Of(int number) => number switch { 0 => Shadow(), 1 => Light(), 2 => Soil(), 3 => Flame(), _ => Reef() };

    private static Setting Shadow() => Outside(240, Gloom, ink =>
    {
        foreach (var (x, s) in new[] { (180f, 640f), (560f, 420f), (2000f, 460f), (2380f, 680f) })
            Plants.Tree(ink, x, 920, s, Gloom.Leaf, TreeKind.Dead, 0);
        foreach (var (x, y, s) in new[] { (860f, 900f, 170f), (1010f, 920f, 110f), (1640f, 900f, 190f), (1780f, 930f, 120f) })
        {
            ink.Paint(Form.Box(x - s * 0.1f, y - s * 0.7f, x + s * 0.1f, y, 8), Palette.Hex(0xA8A0C8), Large);
            ink.Paint(Form.Blob(x - s * 0.5f, y - s * 0.6f, x - s * 0.3f, y - s, x, y - s * 1.14f, x + s * 0.3f, y - s, x + s * 0.5f, y - s * 0.6f,
                x, y - s * 0.5f), Palette.Hex(0x8A6AC0), Large);
            for (int i = 0; i < 4; i++)
                ink.Fill(Form.Oval(x - s * 0.26f + i * s * 0.17f, y - s * (0.76f + i % 2 * 0.14f), s * 0.05f, s * 0.04f), Palette.Hex(0xD8C8FF));
        }
        Land.Crag(ink, Form.Poly(960, 884, 1020, 660, 1130, 490, 1300, 430, 1450, 510, 1540, 680, 1600, 884).Wobble(5, 14, 60),
            Palette.Hex(0x5A5080), Gloom.Leaf);
        Gate(ink, 1280, 884, 140, 310, Palette.Hex(0x1A1430), Palette.Hex(0x7A70A0));
        foreach (var (x, y) in new[] { (1210f, 700f), (1350f, 690f), (1280f, 770f) })
            foreach (int s in new[] { -1, 1 })
                ink.Fill(Form.Oval(x + s * 15, y, 9, 6), Palette.Candle);
    }, light =>
    {
        for (int i = 0; i < 10; i++)
            light.Haze(160 + i * 250, 620 + i * 67 % 260, 60, Palette.Witch, 0.45f);
        light.Haze(1280, 940, 1300, Palette.Hex(0x8A70C8), 0.2f, 0.16f);
    });

    private static Setting Light() => Outside(241, Heaven, ink =>
    {
        foreach (var (x, h) in new[] { (330f, 460f), (640f, 380f), (1920f, 380f), (2230f, 460f) })
            Halls.Column(ink, x, 910, h, Palette.Hex(0xF4EAD4));
        ink.Paint(Form.Blob(280, 440, 280, 440, 700, 520, 700, 520, 700, 556, 700, 556, 280, 480, 280, 480), Palette.Hex(0xF8EEDA), Large);
        ink.Paint(Form.Blob(1860, 520, 1860, 520, 2280, 440, 2280, 440, 2280, 480, 2280, 480, 1860, 556, 1860, 556), Palette.Hex(0xF8EEDA), Large);
        Shrine(ink);
        foreach (var (x, s) in new[] { (130f, 420f), (2440f, 440f), (900f, 230f), (1680f, 220f) })
            Plants.Tree(ink, x, 900, s, Heaven.Leaf, s > 300 ? TreeKind.Apple : TreeKind.Poplar, 0.1f);
        for (int i = 0; i < 6; i++)
            for (int k = 0; k < 3; k++)
                ink.Fill(Form.Oval(160 + i * 460 + k * 44, 1010 - k % 2 * 18, 74, 38), Palette.Fade(SKColors.White, 0.75f));
    }, light =>
    {
        light.Haze(1280, 640, 520, Palette.Hex(0xFFF0B8), 0.16f);
        light.Shaft(Form.Poly(1180, -20, 1380, -20, 1800, 1200, 760, 1200), Palette.Hex(0xFFF0C0), 0.12f, 18, true);
    });

    private static Setting Soil() => Outside(242, Earth, ink =>
    {
        Tone clay = Palette.Hex(0xB07850);
        foreach (var (x, w, h) in new[] { (330f, 470f, 620f), (2260f, 500f, 660f) })
            Land.Crag(ink, Form.Poly(x - w, 930, x - w * 0.9f, 930 - h * 0.7f, x - w * 0.5f, 930 - h, x + w * 0.3f, 930 - h * 0.94f,
                x + w * 0.6f, 930 - h * 0.5f, x + w, 930).Wobble((int)x, 16, 60), clay, Palette.Hex(0x6E9A48));
        Arch(ink, 420, 920, 230, 230, Palette.Hex(0x3A241E), clay.Lighter(0.2f));
        Arch(ink, 2150, 920, 260, 250, Palette.Hex(0x3A241E), clay.Lighter(0.2f));
        GreatOak(ink);
        Arch(ink, 1280, 894, 110, 130, Palette.Hex(0x2E1C18));
        for (int i = 0; i < 6; i++)
        {
            float x = 760 + i * 205;
            if (i is 2 or 3)
                continue;
            ink.Paint(Form.Blob(x - 60, 960, x - 60, 960, x - 30, 910, x, 892, x + 36, 912, x + 64, 960, x + 64, 960), Palette.Hex(0x7A5438), Medium);
        }
    });

    private static Setting Flame() => Outside(243, Fire, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), rock = Palette.Hex(0x6A4850);
        Land.Crag(ink, Form.Poly(560, 900, 820, 640, 1060, 380, 1170, 250, 1390, 240, 1500, 390, 1760, 650, 2020, 900).Wobble(3, 14, 60), rock);
        foreach (var stream in new[]
        {
            Form.Line(1220, 260, 1180, 400, 1090, 500, 1080, 640, 970, 760, 950, 910),
            Form.Line(1290, 260, 1310, 400, 1260, 520, 1320, 660, 1280, 780, 1310, 910),
            Form.Line(1350, 260, 1400, 380, 1490, 490, 1500, 630, 1610, 760, 1630, 910)
        })
            ink.Paint(Form.Ribbon(stream.Resample(14), t => 14 + 24 * t * t), lava, Medium);
        ink.Paint(Form.Blob(1156, 256, 1280, 226, 1402, 246, 1384, 300, 1330, 290, 1286, 326, 1240, 296, 1186, 312), lava, Large);
        ink.Paint(Form.Blob(-40, 900, 500, 880, 1280, 910, 2000, 880, 2600, 900, 2600, 985, 1900, 1000, 1280, 980, 600, 1010, -40, 980), lava, Large);
        for (int i = 0; i < 13; i++)
            Land.Rock(ink, 60 + i * 205, 990 + i * 31 % 40, 70 + i * 43 % 90, rock);
        foreach (float x in new[] { 330f, 2230f })
        {
            ink.Flames(x, 930, 200, 260);
        }
        foreach (var (x, s) in new[] { (150f, 380f), (2420f, 400f) })
            Plants.Tree(ink, x, 930, s, Fire.Leaf, TreeKind.Dead, 0);
    }, light =>
    {
        light.Lamp(1280, 260, 900, Palette.Hex(0xE07038), 0.8f);
        light.Lamp(1280, 940, 1500, Palette.Hex(0xE07038), 0.8f, 0.4f);
        light.Haze(1280, 240, 380, Palette.Ember, 0.4f);
    }, rocky: true);

    private static Setting Reef() => new(244, Palette.Hex(0x6C8A9C), (ink, light) =>
    {
        ink.Fill(Form.Box(-20, -20, 2580, 1470), Palette.Hex(0x7CC8D0), Palette.Hex(0x2E6088), new(0, 0), new(0, 1100));
        foreach (var (y, tone) in new[] { (760f, Palette.Hex(0x5C9CB0)), (850f, Palette.Hex(0x508898)) })
            Sky.Ridge(ink, y, 70, tone, (int)y, 1200, rocky: false);
        ink.Paint(Form.Blob(-40, 1000, 500, 950, 1280, 990, 2000, 940, 2600, 980, 2600, 1480, -40, 1480), Palette.Hex(0xD8C490), new(5, 0, 8, 0));
        foreach (var (x, w, h) in new[] { (260f, 330f, 480f), (2330f, 350f, 520f) })
            Land.Crag(ink, Form.Poly(x - w, 1040, x - w * 0.7f, 1040 - h * 0.6f, x - w * 0.2f, 1040 - h, x + w * 0.3f, 1040 - h * 0.8f,
                x + w * 0.7f, 1040 - h * 0.3f, x + w, 1040).Wobble((int)x, 16, 60), Palette.Hex(0x6E8C96), Palette.Hex(0x5E9A7A));
        foreach (var (x, s, tone) in new[]
        {
            (560f, 260f, Palette.Rose), (760f, 170f, Palette.Pumpkin), (1900f, 250f, Palette.Witch), (1720f, 160f, Palette.Ochre),
            (120f, 200f, Palette.Pumpkin), (2470f, 220f, Palette.Rose)
        })
            Coral(ink, x, 1060, s, tone);
        for (int i = 0; i < 20; i++)
        {
            float x = 60 + i * 131;
            for (int k = 0; k < 3; k++)
                ink.AddStroke(Form.Line(x + k * 15, 1050, x + 26 + k * 15, 920, x - 14 + k * 15, 800 - i * 53 % 160), 17, 1, 0.15f);
        }
        ink.FlushStrokes(Palette.Hex(0x4E9A6E));
        ink.Paint(Form.Blob(1010, 1010, 1010, 1010, 1060, 800, 1060, 800, 1500, 780, 1500, 780, 1560, 990, 1560, 990), Palette.Hex(0x8A6450), Large);
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Oval(1110 + i * 90, 900, 22, 22), Palette.Hex(0x23343E));
        ink.Paint(Form.Box(1270, 430, 1296, 800, 4).Turn(-9, 1280, 800), Palette.Walnut, Medium);
        for (int i = 0; i < 8; i++)
        {
            float x = 500 + i * 230, y = 360 + i * 97 % 330;
            int s = i % 2 * 2 - 1;
            ink.Paint(Form.Blob(x - s * 40, y, x, y - 22, x + s * 36, y, x + s * 66, y - 22, x + s * 66, y - 22, x + s * 60, y + 22,
                x + s * 60, y + 22, x + s * 36, y, x, y + 22), new[] { Palette.Pumpkin, Palette.Ochre, Palette.Rose }[i % 3], Medium);
            ink.Fill(Form.Oval(x - s * 22, y - 4, 5, 5), Palette.Ink);
        }
        for (int i = 0; i < 30; i++)
            ink.Contour(Form.Oval(80 + i * 83, 160 + i * 149 % 760, 7 + i % 4 * 5, 7 + i % 4 * 5), 4, Palette.Fade(SKColors.White, 0.7f));
        for (int i = 0; i < 6; i++)
            light.Shaft(Form.Poly(260 + i * 380, -20, 350 + i * 380, -20, 200 + i * 420, 1200, 20 + i * 400, 1200),
                Palette.Hex(0xC8F4F0), 0.14f, 12, true);
        light.Lamp(1280, 100, 1700, Palette.Hex(0x98C8C8), 0.7f);
        light.Lamp(1280, 1180, 1000, Palette.Hex(0x98B0A0), 0.5f, 0.5f);
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
    });

    /// <summary>Three round steps and a column, on which a star rests.</summary>
    private static void Shrine(Ink ink)
    {
        Tone marble = Palette.Hex(0xF0E4CC);
        foreach (var (y, half) in new[] { (890f, 270f), (856f, 200f), (822f, 130f) })
        {
            ink.Paint(Form.Oval(1280, y + 26, half, half * 0.17f), marble.Darker(0.5f), Large);
            ink.Paint(Form.Oval(1280, y, half, half * 0.17f), marble, Medium);
        }
        Halls.Column(ink, 1280, 830, 260, Palette.Hex(0xF4EAD4));
        GameIcon.On(ink, Sign.Experience, 1280, 480, 230);
    }

    /// <summary>Roots, a furrowed trunk and boughs that reach into the crown.</summary>
    private static void GreatOak(Ink ink)
    {
        Tone bark = Palette.Hex(0x8A5E3C);
        ink.Foliage(Form.Oval(1280, 380, 400, 170), Palette.Hex(0x3A6234), 46, Large);
        foreach (int side in new[] { -1, 1 })
        {
            ink.Paint(Form.Ribbon(Form.Line(1280 + side * 30, 640, 1280 + side * 140, 520, 1280 + side * 290, 420).Resample(14), t => 46 - 26 * t),
                bark, Large);
            ink.Paint(Form.Ribbon(Form.Line(1280 + side * 60, 800, 1280 + side * 160, 872, 1280 + side * 290, 900).Resample(14), t => 46 - 38 * t),
                bark, Large);
        }
        ink.Paint(Form.Blob(1110, 906, 1110, 906, 1176, 780, 1196, 600, 1210, 330, 1350, 330, 1364, 600, 1386, 780, 1450, 906, 1450, 906, 1280, 916),
            bark, new(7, 30, 7, 0.6f));
        for (int i = -2; i <= 2; i++)
            ink.AddStroke(Form.Line(1280 + i * 24, 440 + i * i * 14, 1286 + i * 26, 580, 1278 + i * 34, 700 + i * i * 26), 6, 0.3f, 0.3f);
        ink.FlushStrokes(Palette.Hex(0x5A3A26));
        foreach (var (x, y) in new[] { (970f, 380f), (1590f, 380f), (1120f, 270f), (1440f, 270f), (1280f, 210f), (1280f, 340f) })
            ink.Foliage(Form.Oval(x, y, 190, 120), Earth.Leaf, 46, Large);
    }

    private static void Coral(Ink ink, float x, float y, float size, Tone tone)
    {
        for (int i = 0; i < 5; i++)
        {
            float lean = (i - 2) * 0.34f, h = size * (1 - MathF.Abs(lean) * 0.5f);
            ink.Paint(Form.Ribbon(Form.Line(x + lean * size * 0.2f, y, x + lean * size * 0.7f, y - h * 0.5f, x + lean * size * 1.1f, y - h)
                .Resample(14), t => size * (0.085f - 0.03f * t) * (t > 0.9f ? 1.2f : 1)), tone.Darker(i % 2 * 0.2f), Large);
        }
    }
}
