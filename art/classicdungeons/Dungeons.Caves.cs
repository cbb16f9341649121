using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static Setting Catacombs() => Inside(101, Palette.Hex(0x5C5A78), Vault(Palette.Hex(0x8A8690), Palette.Hex(0x6C6870)), ink =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 8; i++)
            {
                float x = 330 + i * 272, y = 380 + row * 190;
                if (Math.Abs(x - 1280) < 280)
                    continue;
                ink.Paint(Form.Box(x - 96, y - 70, x + 96, y + 60, 16), Palette.Hex(0x342C3C), Large);
                if ((row + i) % 3 == 0)
                {
                    Skull(ink, x - 40, y + 52, 62);
                    Stables.Bone(ink, x + 34, y + 42, 80, 8);
                }
                else if ((row + i) % 3 == 1)
                    for (int k = 0; k < 3; k++)
                        Skull(ink, x - 52 + k * 50, y + 54, 54);
            }
        Arch(ink, 1280, 985, 380, 620, Palette.Hex(0x221C30), Palette.Hex(0x9A94A0));
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Oval(1190 + i * 90, 700 + i % 2 * 60, 10, 8), Palette.Fel);
        Coffin(ink, 640, 1130, 420, false);
        Coffin(ink, 1920, 1130, 420, true);
        Web(ink, 0, 0, 420, 1);
        Web(ink, 2560, 0, 420, -1);
        foreach (float x in new[] { 980f, 1580f })
            Stables.Torch(ink, x, 560);
    }, light =>
    {
        Burn(light, Ghostly, 900, (980, 500), (1580, 500));
        light.Haze(1280, 1100, 900, Ghostly, 0.12f, 0.3f);
    });

    private static Setting Mines() => Inside(102, Palette.Hex(0x5E5474),
        new(Walls.Cave, Palette.Hex(0x8A7468), Floors.Earth, Palette.Hex(0x8A6C58)) { Posts = [], Beams = false }, ink =>
    {
        foreach (float x in new[] { 300f, 1000f, 1640f, 2300f })
        {
            ink.Board(new Patch(new(x - 40, 180), new(x + 40, 180), new(x + 46, 1000), new(x - 46, 1000)).Turned, Palette.Hex(0x8A5C38), Large, 4);
        }
        ink.Board(new(new(-20, 130), new(2580, 120), new(2580, 210), new(-20, 216)), Palette.Hex(0x7A4E30), Large, 6);
        foreach (var (x, y, s, c) in new[]
        {
            (640f, 960f, 230f, Palette.Arcane), (1900f, 950f, 260f, Palette.Witch), (1330f, 960f, 170f, Palette.Gold),
            (120f, 1000f, 200f, Palette.Fel), (2480f, 1010f, 220f, Palette.Arcane)
        })
            Crystal(ink, x, y, s, c);
        foreach (int s in new[] { -1, 1 })
            ink.Stroke(Form.Line(-20, 1110 + s * 22, 1280, 1090 + s * 22, 2580, 1110 + s * 22), 13, Palette.Iron, 1, 1);
        for (int i = 0; i < 22; i++)
            ink.Paint(Form.Box(i * 122 - 14, 1064, i * 122 + 20, 1136, 3), Palette.Walnut, Fine);
        using (ink.Posed(480, 1080))
        {
            ink.Paint(Form.Poly(-150, -150, 150, -150, 110, -24, -110, -24), Palette.Hex(0x7A6A66), Large);
            for (int i = 0; i < 6; i++)
                ink.Gem(-100 + i * 40, -164 - i % 2 * 18, 26, i % 2 == 0 ? Palette.Gold : Palette.Arcane, 1.1f, i * 30);
            foreach (float w in new[] { -64f, 64 })
                ink.Paint(Form.Oval(w, -10, 36, 36), Palette.Iron, Medium);
        }
        foreach (float x in new[] { 660f, 1960f })
            HangingLamp(ink, x, 330, 46, 200);
    }, light =>
    {
        Burn(light, Torchlight, 950, (660, 330), (1960, 330));
        foreach (var (x, c) in new[] { (640f, Palette.Arcane), (1900f, Palette.Witch), (120f, Palette.Fel) })
        {
            light.Lamp(x, 850, 420, c, 0.45f);
            light.Haze(x, 850, 160, c, 0.2f);
        }
    });

    private static Setting Grotto() => Inside(104, Palette.Hex(0x56587C),
        new(Walls.Cave, Palette.Hex(0x7C7684), Floors.Earth, Palette.Hex(0x82705E)) { Posts = [], Beams = false, Sway = 1.4f }, ink =>
    {
        for (int i = 0; i < 17; i++)
        {
            float x = i * 160 + 20, h = 90 + i * 53 % 170;
            ink.Paint(Form.Poly(x - 46, -20, x + 46, -20, x + 6, h), Palette.Hex(0x6A6474), Medium);
        }
        ink.Paint(Form.Blob(760, 990, 900, 960, 1300, 950, 1700, 960, 1820, 1000, 1500, 1060, 1000, 1060), Palette.Hex(0x3E6E84), Large);
        using (ink.Posed(1290, 1000))
        {
            ink.Paint(Form.Blob(-190, -60, -190, -60, 190, -66, 190, -66, 130, 20, -120, 20), Palette.Oak, Large);
            ink.Paint(Form.Box(-8, -300, 8, -50, 3), Palette.Leather, Medium);
            ink.Paint(Form.Blob(14, -290, 14, -290, 150, -190, 120, -90, 14, -90, 14, -90), Palette.Soot, Large);
            Skull(ink, 66, -140, 80);
        }
        Chest(ink, 420, 1130, 330, true);
        Chest(ink, 2120, 1140, 320);
        Props.Barrel(ink, 640, 1110, 150, 180, Palette.Oak);
        Props.Barrel(ink, 1900, 1110, 160, 190, Palette.Oak, true);
        Item(ink, "itm1_5_2_1", 2330, 900, 220, 20);
        foreach (float x in new[] { 330f, 2260f })
            Stables.Torch(ink, x, 620);
        Hoard(ink, 200, 1160, 300);
    }, light =>
    {
        Burn(light, Torchlight, 900, (330, 560), (2260, 560));
        light.Lamp(1290, 900, 800, Palette.Hex(0x6AA0B8), 0.6f);
        light.Shaft(Form.Poly(1180, -20, 1420, -20, 1560, 980, 1040, 980), Palette.Hex(0xA8D0E0), 0.14f, 20, true);
    });

    private static Setting Magma() => Inside(107, Palette.Hex(0x644A5C),
        new(Walls.Cave, Palette.Hex(0x6E5258), Floors.Earth, Palette.Hex(0x6A4C4C)) { Posts = [], Beams = false }, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24));
        foreach (float x in new[] { 460f, 2040f })
        {
            ink.Paint(Form.Blob(x - 70, -20, x - 70, -20, x - 56, 500, x - 120, 1000, x - 120, 1000, x + 130, 1000, x + 130, 1000, x + 66, 500,
                x + 80, -20, x + 80, -20), lava, new(7, 0, 9, 0));
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(x - 40 + i * 30, 20, x - 34 + i * 28, 400, x - 70 + i * 50, 960), 11, Palette.Fade(Palette.Candle, 0.8f));
        }
        ink.Paint(Form.Blob(-40, 960, 400, 940, 900, 980, 1300, 960, 1800, 990, 2200, 950, 2600, 970, 2600, 1060, 2000, 1080, 1300, 1050, 700, 1080,
            -40, 1060), lava, Large);
        for (int i = 0; i < 12; i++)
            ink.Paint(Form.Oval(100 + i * 216, 1010 + i % 3 * 16, 24 + i % 4 * 8, 14 + i % 4 * 4), Palette.Candle, Fine);
        for (int i = 0; i < 9; i++)
            Land.Rock(ink, 180 + i * 280, 1080 + i % 2 * 20, 110 + i * 37 % 90, Palette.Hex(0x5A444C));
        Statue(ink, 33, 1280, 960, 470, Palette.Hex(0x7A5A58));
    }, light =>
    {
        light.Lamp(460, 600, 1100, Hot, 0.9f);
        light.Lamp(2040, 600, 1100, Hot, 0.9f);
        light.Lamp(1280, 1010, 1500, Hot, 0.8f, 0.4f);
        light.Haze(1280, 1000, 1300, Palette.Ember, 0.24f, 0.25f);
    });

    private static Setting Hell() => Outside(112, Grim with
    {
        Sky = Sky.Night with
        {
            High = Palette.Hex(0x4A1420),
            Low = Palette.Hex(0xF07A3A),
            Stars = false,
            Moon = false,
            Cloud =
            Palette.Hex(0xB04A38),
            CloudShade = Palette.Hex(0x6A2430)
        },
        Near = Palette.Hex(0x6A3A3C),
        Light = Palette.Hex(0xD06A48)
    }, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), rock = Palette.Hex(0x5E3844);
        ink.Paint(Form.Blob(-40, 860, 500, 840, 1280, 880, 2000, 840, 2600, 860, 2600, 960, 1900, 990, 1280, 960, 600, 990, -40, 960), lava, Large);
        foreach (var (x, h) in new[] { (330f, 560f), (620f, 330f), (1960f, 380f), (2260f, 600f) })
            Land.Crag(ink, Form.Poly(x - 130, 960, x - 90, 960 - h * 0.5f, x - 30, 960 - h, x + 40, 960 - h * 0.8f, x + 100, 960 - h * 0.4f,
                x + 140, 960).Wobble((int)x, 10, 50), rock);
        Arch(ink, 1280, 930, 440, 640, Palette.Hex(0x2A1018), Palette.Hex(0x7A4A50));
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(1280 + s * 190, 330, 1280 + s * 340, 280, 1280 + s * 360, 120), 50, Palette.Bone, 5);
        for (int i = 0; i < 6; i++)
            ink.Stroke(Form.Line(1120 + i * 64, 420 + MathF.Abs(i - 2.5f) * 40, 1120 + i * 64, 930), 14, Palette.Iron, 1, 1);
        Skull(ink, 1280, 330, 150);
        foreach (float x in new[] { 900f, 1660f })
            ink.Flames(x, 950, 150, 220);
    }, light =>
    {
        light.Lamp(1280, 900, 1500, Hot, 0.9f, 0.5f);
        light.Haze(1280, 900, 1200, Palette.Ember, 0.25f, 0.3f);
    }, rocky: true, ground: 820);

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

    public static void PortalRing(Ink ink, float x, float y, float radius, Tone stone, SKColor heart)
    {
        ink.Paint(Form.Oval(x, y, radius * 0.84f, radius), Palette.Mix(heart, Palette.Night, 0.4f), Large);
        for (int i = 1; i < 5; i++)
            ink.Fill(Form.Oval(x, y, radius * (0.84f - i * 0.16f), radius * (1 - i * 0.19f)), Palette.Fade(Palette.InkNight, 0.36f));
        for (int i = 0; i < 5; i++)
        {
            float turn = i * 1.26f;
            var line = Form.Line([.. Enumerable.Range(0, 12).SelectMany(k =>
            {
                var (s, c) = MathF.SinCos(turn + k * 0.4f);
                float r = radius * (0.1f + k * 0.065f);
                return new[] { x + c * r * 0.9f, y + s * r };
            })]);
            ink.Paint(Form.Ribbon(line, t => radius * 0.06f * t * MathF.Sin(0.2f + t * 2.8f)),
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
        light.Lamp(1280, 600, 1300, Palette.Mix(heart, Palette.Cream, 0.3f), 0.6f);
        light.Haze(1280, 600, 560, heart, 0.12f);
        light.Haze(1280, 1030, 700, heart, 0.2f, 0.3f);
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
}
