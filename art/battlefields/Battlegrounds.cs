using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>Where many fight against many, and what guards the way up and down.</summary>
internal static class Battlegrounds
{
    private static readonly Land Field = new(Sky.Evening, Palette.Hex(0x9A84A0), Palette.Hex(0x7E8450), Palette.Hex(0xC8A074))
    {
        Ambient = Palette.Hex(0x7C7078), Leaf = Palette.Hex(0x5E7244)
    },
        Siege = new(Sky.Morning, Palette.Hex(0xC0B0A8), Palette.Hex(0x96A054), Palette.Hex(0xD8B884)),
        Mire = new(Sky.Storm, Palette.Hex(0x7E9490), Palette.Hex(0x5E7458), Palette.Hex(0x8E8A6C))
        {
            Ambient = Palette.Hex(0x707A80), Light = Palette.Hex(0x88A098), Leaf = Palette.Hex(0x4E6E54)
        };
    private static readonly SKColor Torch = Palette.Hex(0xD08848), Heat = Palette.Hex(0xE06A38);

    /// <summary>Two camps that share a meadow, for now.</summary>
    public static Setting Meadow() => Outside(201, Field, ink =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            SKColor cloth = side < 0 ? Palette.Denim : Palette.Brick;
            foreach (var (x, y, s) in new[] { (430f, 830f, 0.6f), (720f, 850f, 0.74f), (1020f, 900f, 1.15f) })
                Tent(ink, 1280 + side * x, y, 330 * s, cloth);
            foreach (var (x, h) in new[] { (560f, 330f), (860f, 380f) })
            {
                House.Flag(ink, 1280 + side * x, 860, h * 0.36f, cloth);
            }
            for (int i = 0; i < 5; i++)
                ink.Paint(Form.Poly(0, 0, 24, -12, 150, -150, 138, -156).Scale(side, 1, 0, 0).Move(1280 + side * (300 + i * 70), 950 + i % 2 * 12),
                    Palette.Oak, Fine);
        }
        foreach (float x in new[] { 640f, 1920f })
        {
            Logs(ink, x, 1000);
            ink.Flames(x, 992, 110, 130);
        }
        GameIcon.On(ink, Sign.Catapult, 2240, 940, 250);
    }, light => Burn(light, Heat, 560, (640, 930), (1920, 930)));

    /// <summary>Before a wall that somebody else has built.</summary>
    public static Setting Walls() => Outside(202, Siege, ink =>
    {
        Tone stone = Palette.Hex(0xA89C90);
        Rampart(ink, -40, 2600, 560, 880, stone);
        foreach (var (x, w, h) in new[] { (330f, 330f, 520f), (2230f, 330f, 520f), (930f, 240f, 470f), (1630f, 240f, 470f) })
            House.Tower(ink, x, 900, w, h, stone, x is < 900 or > 1700 ? Palette.Hex(0x8A4A44) : null, 0, true);
        Arch(ink, 1280, 890, 340, 300, Palette.Hex(0x3A2A2A), stone.Lighter(0.2f));
        for (int i = 0; i < 6; i++)
            ink.AddStroke(Form.Line(1136 + i * 58, 610, 1136 + i * 58, 884), 15, 1, 0.5f);
        for (int i = 0; i < 4; i++)
            ink.AddStroke(Form.Line(1120, 650 + i * 64, 1440, 650 + i * 64), 13, 1, 1);
        ink.FlushStrokes(Palette.Iron);
        foreach (float x in new[] { 620f, 1900f })
            Ladder(ink, x, 960, 470);
        foreach (var (x, c) in new[] { (1100f, Palette.Brick), (1460f, Palette.Brick) })
            Banner(ink, x, 590, 90, 230, c, Sign.Fortress);
        Water(ink, 905, 60);
        ink.Board(new(new(1150, 890), new(1410, 890), new(1450, 1000), new(1110, 1000)), Palette.Hex(0x8A5C38), Large, 5, 3, 1);
        GameIcon.On(ink, Sign.Catapult, 240, 980, 270);
        for (int i = 0; i < 4; i++)
            Land.Rock(ink, 420 + i * 46, 1040 + i % 2 * 14, 60, Palette.Stone);
    });

    /// <summary>What is left when a guild has called.</summary>
    public static Setting Lair() => Inside(203, Palette.Hex(0x5C5474),
        new(Rooms.Walls.Stone, Palette.Hex(0x8A7E8A), Floors.Flags, Palette.Hex(0x746870)) { Posts = [], Beams = false }, ink =>
    {
        Arch(ink, 1280, 985, 620, 800, Palette.Hex(0x241A34), Palette.Hex(0x9A8E98));
        foreach (int s in new[] { -1, 1 })
            using (ink.Posed(1280 + s * 190, 985, s * 12))
                ink.Board(new Patch(new(-120, -600), new(120, -640), new(110, 0), new(-110, 0)).Turned, Palette.Hex(0x7A4E34), Large, 5, 4, 2);
        foreach (var (x, y) in new[] { (1200f, 600f), (1360f, 600f) })
        {
            ink.Fill(Form.Oval(x, y, 54, 34), Palette.Ember);
            ink.Fill(Form.Oval(x, y, 12, 30), Palette.Ink);
        }
        foreach (float x in new[] { 260f, 640f, 1920f, 2300f })
            Halls.Column(ink, x, 985, 960, Palette.Hex(0xA0949C));
        foreach (var (x, c, sign) in new[] { (450f, Palette.Wine, Sign.Raid), (2110f, Palette.Wine, Sign.Raid) })
            Banner(ink, x, 180, 220, 560, c, sign);
        Hoard(ink, 300, 1130, 640);
        Hoard(ink, 2260, 1130, 620);
        for (int i = 0; i < 8; i++)
            Skull(ink, 760 + i * 150, 1090 + i * 17 % 40, 64);
        for (int i = 0; i < 5; i++)
            using (ink.Posed(880 + i * 200, 1130 + i % 2 * 20, 60 + i * 47))
                WeaponIcon.InHand(ink, (WeaponKind)(i % 3), 20 + i, 0.5f);
        foreach (float x in new[] { 880f, 1680f })
            Stables.Torch(ink, x, 520);
    }, light =>
    {
        Burn(light, Torch, 950, (880, 460), (1680, 460));
        light.Lamp(1280, 600, 600, Heat, 0.6f);
        light.Haze(1280, 600, 240, Palette.Ember, 0.2f);
    });

    /// <summary>Many heads have grown here.</summary>
    public static Setting Lake() => Outside(204, Mire, ink =>
    {
        Land.Water(ink, 760, 1010, Palette.Hex(0x4E7E7C));
        foreach (var (x, w, h) in new[] { (300f, 420f, 560f), (2280f, 460f, 600f), (1280f, 360f, 330f) })
            Land.Crag(ink, Form.Poly(x - w, 960, x - w * 0.8f, 960 - h * 0.5f, x - w * 0.4f, 960 - h * 0.86f, x, 960 - h, x + w * 0.5f,
                960 - h * 0.8f, x + w * 0.8f, 960 - h * 0.4f, x + w, 960).Wobble((int)x, 14, 60), Palette.Hex(0x7E8A88), Palette.Hex(0x6E8E52));
        Arch(ink, 1280, 960, 330, 250, Palette.Hex(0x1E2E34));
        for (int i = 0; i < 5; i++)
            foreach (int s in new[] { -1, 1 })
                ink.Fill(Form.Oval(1170 + i * 56 + s * 9, 830 + i * 37 % 80, 6, 8), Palette.Fel);
        foreach (var (x, r) in new[] { (700f, 70f), (820f, 54f), (1790f, 78f), (1910f, 50f) })
        {
            ink.Paint(Form.Oval(x, 985 - r * 0.6f, r * 0.76f, r), Palette.Hex(0x9AB88C), Large);
            ink.Spots(Form.Oval(x, 985 - r * 0.6f, r * 0.7f, r * 0.94f), 7, r * 0.2f, Palette.Hex(0x4E7A62));
        }
        for (int i = 0; i < 26; i++)
        {
            float x = 60 + i * 98, y = 1010 + i % 3 * 12;
            ink.AddStroke(Form.Line(x, y, x + 8, y - 130 - i * 37 % 80), 9, 1, 0.2f);
        }
        ink.FlushStrokes(Palette.Hex(0x4A6A44));
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Box(140 + i * 280, 880 + i * 23 % 40, 158 + i * 280, 946 + i * 23 % 40, 8), Palette.Walnut, Fine);
        Land.Fence(ink, 60, 380, 1060, 60, Palette.Walnut);
    }, light =>
    {
        light.Haze(1280, 900, 1600, Palette.Hex(0x9AC0B0), 0.24f, 0.14f);
        light.Haze(1280, 860, 200, Palette.Fel, 0.2f);
    });

    /// <summary>High up, with a view that nobody has time for.</summary>
    public static Setting TowerTop() => new(205, Palette.Hex(0x7E7684), (ink, light) =>
    {
        var stone = (Tone)Palette.Hex(0xA89AA0);
        Sky.Evening.Paint(ink, 940, 9);
        Distance.Mountains(ink, 1000, 210, Palette.Hex(0x8A7CA4), true, 3);
        foreach (var (x, y, s) in new[] { (300f, 960f, 1.9f), (1280f, 1000f, 2.3f), (2200f, 950f, 2f) })
            for (int i = 0; i < 9; i++)
                ink.Fill(Form.Oval(x + (i - 4) * 80 * s, y - i * 53 % 40, 90 * s, 50 * s),
                    Palette.Fade(i % 2 == 0 ? Palette.Hex(0xF8C8B0) : Palette.Hex(0xD8A0A8), 0.9f));
        foreach (float x in new[] { 120f, 700f, 1280f, 1860f, 2440f })
            Halls.Column(ink, x, 1010, 900, Palette.Hex(0xB4A6AA));
        ink.Masonry(new(new(-20, -20), new(2580, -20), new(2580, 130), new(-20, 130)), stone.Darker(0.3f), 1, 170, Large);
        for (int i = 0; i < 4; i++)
        {
            float x = 410 + i * 580;
            ink.Paint(Form.Blob(x - 260, 120, x - 260, 120, x + 260, 120, x + 260, 120, x + 250, 330, x + 250, 330, x + 150, 200, x, 160,
                x - 150, 200, x - 250, 330, x - 250, 330), stone.Darker(0.15f), Large);
        }
        Rampart(ink, -20, 2580, 880, 1010, stone);
        ink.Paint(Form.Box(-30, 1010, 2590, 1470), stone.Darker(0.35f), Large);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 13; i++)
            {
                float y = 1010 + row * row * 36 + row * 30, w = 190 + row * 40, x = 1280 + (i - 6) * w + row % 2 * w / 2;
                ink.AddStroke(Form.Line(x, y, x + (i - 6) * 14, y + 60 + row * 60), 6, 1, 1);
                ink.AddStroke(Form.Line(x, y, x + w, y), 5, 1, 1);
            }
        ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.5f));
        ink.Contour(Form.Oval(1280, 1230, 720, 120), 11, Palette.Fade(Palette.Hex(0xE0C0B0), 0.5f));
        ink.Contour(Form.Oval(1280, 1230, 640, 104), 6, Palette.Fade(Palette.Hex(0xE0C0B0), 0.5f));
        House.Flag(ink, 420, 890, 190, Palette.Plum);
        House.Flag(ink, 2150, 890, 190, Palette.Plum);
        light.Lamp(900, 420, 1500, Palette.Hex(0xC89070), 0.7f);
        light.Haze(900, 420, 600, Palette.Candle, 0.16f);
        light.Lamp(1280, 1200, 1100, Palette.Hex(0xA88878), 0.5f, 0.5f);
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
        light.Shadow(Form.Box(-20, 1000, 2580, 1040), 0.4f, 14);
    });

    /// <summary>The cavern in which souls are employed. With its landing-places for buildings it is the ground of the underworld.</summary>
    public static Setting Underworld(bool fight) => Inside(fight ? 206 : 207, Palette.Hex(0x5E4A68),
        new(Rooms.Walls.Cave, Palette.Hex(0x76586A), Floors.Earth, Palette.Hex(0x6A4850)) { Posts = [], Beams = false }, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), rock = Palette.Hex(0x6E5264);
        for (int i = 0; i < 17; i++)
        {
            float x = i * 160, h = 90 + i * 97 % 260;
            ink.Paint(Form.Poly(x - 54, -20, x + 54, -20, x + 8, h), rock.Darker(i % 2 * 0.25f), Medium);
        }
        ink.Paint(Form.Blob(-40, 980, 420, 1010, 900, 960, 1400, 1020, 1900, 970, 2600, 1010, 2600, 1110, 1900, 1080, 1300, 1130, 700, 1080,
            -40, 1110), lava, Large);
        for (int i = 0; i < 14; i++)
            ink.Paint(Form.Oval(60 + i * 188, 1040 + i * 29 % 40 - 10, 26 + i % 4 * 9, 12 + i % 3 * 4), Palette.Candle, Fine);
        foreach (var (x, y, w) in fight
            ? new[] { (300f, 760f, 300f), (2280f, 740f, 320f) }
            : [(260f, 480f, 360f), (980f, 420f, 330f), (1660f, 450f, 340f), (2330f, 500f, 330f), (560f, 800f, 380f), (1330f, 760f, 400f),
                (2060f, 810f, 380f)])
        {
            ink.Paint(Form.Blob(x - w, y, x - w * 0.6f, y - 34, x, y - 46, x + w * 0.6f, y - 30, x + w, y, x + w * 0.7f, y + 50, x + w * 0.3f, y + 60,
                x + w * 0.1f, y + 170, x - w * 0.1f, y + 70, x - w * 0.5f, y + 90, x - w * 0.8f, y + 40), rock.Lighter(0.2f), Large);
            ink.Fill(Form.Oval(x, y - 6, w * 0.86f, 26), Palette.Fade(rock.Light, 0.5f));
        }
        if (!fight)
            return;
        Arch(ink, 1280, 985, 480, 640, Palette.Hex(0x2A1020), Palette.Hex(0x8A6478));
        Skull(ink, 1280, 380, 220);
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(1280 + s * 90, 300, 1280 + s * 230, 250, 1280 + s * 240, 110), 38, Palette.Bone, 5);
        foreach (float x in new[] { 820f, 1740f })
        {
            ink.Paint(Form.Poly(x - 80, 860, x + 80, 860, x + 34, 1010, x - 34, 1010), Palette.Hex(0x5A4A58), Large);
            ink.Flames(x, 860, 150, 190);
        }
        foreach (var (x, y) in new[] { (520f, 700f), (2040f, 660f), (1000f, 560f), (1560f, 600f) })
            GameIcon.On(ink, Sign.Soul, x, y, 90);
    }, light =>
    {
        light.Lamp(1280, 1040, 1900, Heat, 0.9f, 0.5f);
        light.Haze(1280, 1040, 1500, Palette.Ember, 0.22f, 0.2f);
        Burn(light, Palette.Hex(0x68B8B8), 420, (520, 700), (2040, 660));
    });

    // ---- what stands there ---------------------------------------------------------------------

    internal static void Tent(Ink ink, float x, float y, float size, Tone cloth)
    {
        ink.CastShadow(x, y, size * 0.62f, size * 0.08f, 0.5f);
        var body = Form.Blob(x - size * 0.5f, y, x - size * 0.5f, y, x - size * 0.34f, y - size * 0.42f, x, y - size * 0.86f, x, y - size * 0.86f,
            x + size * 0.34f, y - size * 0.42f, x + size * 0.5f, y, x + size * 0.5f, y);
        ink.Paint(body, cloth, Large);
        using (ink.Within(body))
            for (int i = 0; i < 4; i++)
                ink.Fill(Form.Poly(x, y - size * 0.88f, x - size * (0.46f - i * 0.26f), y + 4, x - size * (0.34f - i * 0.26f), y + 4),
                    Palette.Fade(Palette.Cream, 0.8f));
        ink.Contour(body, 6);
        ink.Paint(Form.Blob(x - size * 0.11f, y, x - size * 0.11f, y, x + size * 0.02f, y - size * 0.5f, x + size * 0.02f, y - size * 0.5f,
            x + size * 0.13f, y, x + size * 0.13f, y), Palette.Hex(0x3A2830), Medium);
        ink.Paint(Form.Oval(x, y - size * 0.88f, size * 0.035f, size * 0.035f), Palette.Gold, Fine);
    }

    private static void Rampart(Ink ink, float x0, float x1, float top, float foot, Tone stone)
    {
        ink.Masonry(new(new(x0, top), new(x1, top), new(x1, foot), new(x0, foot)), stone, Math.Max(1, (int)((foot - top) / 62)), 130, Medium);
        for (float x = x0 + 20; x < x1; x += 128)
            ink.Paint(Form.Box(x, top - 56, x + 74, top + 8, 5), stone.Lighter(0.12f), Medium);
    }

    private static void Ladder(Ink ink, float x, float y, float height)
    {
        using var _ = ink.Posed(x, y, x < 1280 ? 9 : -9);
        for (float h = 40; h < height; h += 52)
            ink.Paint(Form.Box(-44, -h - 7, 44, -h + 7, 3), Palette.Pine, Fine);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Box(s * 46 - 9, -height, s * 46 + 9, 0, 4), Palette.Oak, Medium);
    }

    private static void Water(Ink ink, float y, float depth)
    {
        ink.Paint(Form.Blob(-40, y, 600, y - 12, 1280, y + 4, 2000, y - 10, 2600, y, 2600, y + depth, 1900, y + depth * 1.2f, 1280, y + depth,
            600, y + depth * 1.2f, -40, y + depth), Palette.Hex(0x5E98A4), Medium);
        for (int i = 0; i < 16; i++)
            ink.AddStroke(Form.Line(40 + i * 160, y + 20 + i % 3 * 12, 110 + i * 160, y + 18 + i % 3 * 12), 6);
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.5f));
    }

    private static void Logs(Ink ink, float x, float y)
    {
        foreach (var (turn, tone) in new[] { (-16f, Palette.Walnut), (14f, Palette.Leather) })
            ink.Paint(Form.Box(x - 80, y - 14, x + 80, y + 12, 10).Turn(turn, x, y), tone, Medium);
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(x - 96 + i * 32, y + 22 + i % 2 * 6, 20, 13), Palette.Stone, Fine);
    }
}
