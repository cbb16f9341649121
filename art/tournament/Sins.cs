using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>Six floors that the lift of the tournament stops at. Nobody gets out improved.</summary>
internal static class Sins
{
    private static readonly SKColor Torch = Palette.Hex(0xD08848), Rosy = Palette.Hex(0xE08898);

    public static Setting Of(int number) => number switch { 2 => Anger(), 3 => Treason(), 4 => Fraud(), 5 => Gluttony(), 6 => Greed(), _ => Lust() };

    public static void Chain(Ink ink, float x, float top, float bottom)
    {
        for (float y = top; y < bottom; y += 64)
        {
            ink.Contour(Form.Oval(x, y, 15, 25), 17, Palette.Ink);
            ink.Contour(Form.Oval(x, y, 15, 25), 8, Palette.Iron);
            ink.Paint(Form.Box(x - 6, y + 10, x + 6, y + 54, 5), Palette.Steel, Fine);
        }
    }

    private static Chamber Walled(Walls wall, SKColor colour, Floors floor, SKColor ground) =>
        new(wall, colour, floor, ground) { Posts = [], Beams = false };

    private static Setting Lust() => Inside(251, Palette.Hex(0x7A6278),
        Walled(Rooms.Walls.Cloth, Palette.Hex(0xC86A80), Floors.Tiles, Palette.Hex(0xD8A0A0)) with { Wood = Palette.Hex(0xA84868) }, ink =>
    {
        ink.Paint(Form.Blob(860, 1010, 860, 1010, 840, 820, 940, 760, 1620, 760, 1720, 820, 1700, 1010, 1700, 1010), Palette.Hex(0xB03A58), Large);
        ink.Paint(Form.Blob(880, 800, 940, 560, 1110, 440, 1280, 520, 1450, 440, 1620, 560, 1680, 800), Palette.Hex(0xD85A74), Large);
        GameIcon.On(ink, Sign.Friend, 1280, 650, 170);
        foreach (var (x, tone) in new[] { (1000f, Palette.Cream), (1180f, Palette.Rose), (1400f, Palette.Cream), (1580f, Palette.Plum) })
            ink.Paint(Form.Oval(x, 830, 100, 66, 0.3f), tone, Large);
        foreach (float x in new[] { 330f, 2230f })
        {
            ink.Paint(Form.Poly(x - 70, 1010, x - 50, 800, x + 50, 800, x + 70, 1010), Palette.Gold, Large);
            for (int i = 0; i < 9; i++)
            {
                var (s, c) = MathF.SinCos(-2.6f + i * 0.26f);
                ink.Stroke(Form.Line(x, 810, x + c * 170, 780 + s * 190), 9, Palette.Leaf, 1, 1);
                ink.Paint(Form.Oval(x + c * 170, 780 + s * 190, 40, 38), Palette.Brick, Medium);
            }
        }
        foreach (float x in new[] { 640f, 1920f })
            Props.Candle(ink, x, 1090, 190);
        for (int i = 0; i < 7; i++)
            GameIcon.On(ink, Sign.Friend, 300 + i * 330, 260 + i * 83 % 130, 66);
    }, light =>
    {
        Burn(light, Rosy, 800, (640, 900), (1920, 900));
        light.Lamp(1280, 600, 1200, Rosy, 0.6f);
    });

    private static Setting Anger() =>
        Inside(252, Palette.Hex(0x6E5058), Walled(Rooms.Walls.Cave, Palette.Hex(0x8E4A48), Floors.Earth, Palette.Hex(0x8A5048)), ink =>
    {
        ink.Paint(Form.Blob(900, 985, 900, 985, 860, 620, 980, 360, 1280, 260, 1580, 360, 1700, 620, 1660, 985, 1660, 985),
            Palette.Hex(0xA04038), Large);
        foreach (int s in new[] { -1, 1 })
        {
            ink.Paint(Form.Blob(1280 + s * 60, 560, 1280 + s * 60, 560, 1280 + s * 260, 470, 1280 + s * 260, 470, 1280 + s * 250, 610,
                1280 + s * 150, 640), Palette.Candle, Large);
            ink.Fill(Form.Oval(1280 + s * 150, 575, 22, 32), Palette.Ink);
            ink.Horn(Form.Line(1280 + s * 260, 340, 1280 + s * 460, 290, 1280 + s * 500, 100), 60, Palette.Bone, 6);
        }
        ink.Maw(Form.Blob(1010, 985, 1010, 985, 1040, 800, 1280, 740, 1520, 800, 1550, 985, 1550, 985), 8, 0, 80, 8);
        for (int i = 0; i < 12; i++)
            using (ink.Posed(150 + i * 206, 1090 + i % 3 * 20, i * 61 % 160 - 80))
                WeaponIcon.InHand(ink, (WeaponKind)(i % 3), i * 3, 0.5f);
        foreach (float x in new[] { 420f, 2140f })
            ink.Flames(x, 1010, 260, 330);
    }, light =>
    {
        Burn(light, Palette.Hex(0xF06038), 950, (420, 860), (2140, 860));
        light.Lamp(1280, 900, 700, Palette.Hex(0xE05030), 0.8f);
    });

    private static Setting Treason() =>
        Inside(253, Palette.Hex(0x565A80), Walled(Rooms.Walls.Stone, Palette.Hex(0x8088A4), Floors.Tiles, Palette.Hex(0x7880A0)), ink =>
    {
        ink.Paint(Form.Box(1060, 500, 1500, 960, 14), Palette.Hex(0x3E3A5A), Large);
        ink.Paint(Form.Box(1110, 560, 1450, 820, 10), Palette.Wine, Large);
        GameIcon.On(ink, Sign.Tournament, 1280, 420, 220);
        ink.Paint(Form.Box(1030, 820, 1530, 890, 12), Palette.Hex(0x4E4A6E), Large);
        foreach (var (x, turn) in new[] { (1180f, 160f), (1330f, 190f), (1420f, 205f) })
            using (ink.Posed(x, 600, turn))
                WeaponIcon.InHand(ink, WeaponKind.Sword, 30, 0.5f);
        foreach (var (x, smile) in new[] { (420f, true), (760f, false), (1800f, true), (2140f, false) })
        {
            ink.Paint(Form.Blob(x - 110, 420, x - 110, 420, x, 380, x + 110, 420, x + 110, 420, x + 96, 580, x, 690, x - 96, 580),
                smile ? Palette.Cream : Palette.Hex(0x8E96B8), Large);
            foreach (int s in new[] { -1, 1 })
                ink.Fill(Form.Oval(x + s * 44, 500, 26, 14), Palette.Ink);
            ink.Stroke(smile ? Form.Line(x - 50, 580, x, 620, x + 50, 580) : Form.Line(x - 50, 620, x, 580, x + 50, 620), 13, null, 0.8f, 0.8f);
        }
        for (int i = 0; i < 20; i++)
            ink.Paint(Form.Poly(i * 134 - 26, -10, i * 134 + 26, -10, i * 134, 80 + i * 61 % 140), Palette.Hex(0xBCD4EC), Medium);
        foreach (float x in new[] { 200f, 2360f })
            Halls.Column(ink, x, 985, 960, Palette.Hex(0xA8B0CC));
    }, light =>
    {
        light.Lamp(1280, 500, 1300, Palette.Hex(0x8898D0), 0.7f);
        light.Haze(1280, 480, 380, Palette.Hex(0xB8C8FF), 0.2f);
    });

    private static Setting Fraud() => Inside(254, Palette.Hex(0x6C6480),
        Walled(Rooms.Walls.Cloth, Palette.Hex(0x5E8A7A), Floors.Boards, Palette.Hex(0x9A7048)) with { Wood = Palette.Hex(0xC8A050) }, ink =>
    {
        for (int i = 0; i < 5; i++)
        {
            float x = 330 + i * 475;
            ink.Paint(Form.Oval(x, 470, 150, 210), Palette.Gold, Large);
            ink.Paint(Form.Oval(x, 470, 122, 180), Palette.Hex(0xB8D8DC), Large);
            using (ink.Within(Form.Oval(x, 470, 120, 178)))
                GameIcon.On(ink, new[] { Sign.Gold, Sign.Cups, Sign.Dice, Sign.Luck, Sign.Gold }[i], x, 500, 150 + i % 2 * 50);
            ink.Stroke(Form.Line(x - 70, 400, x - 20, 330), 15, Palette.Fade(SKColors.White, 0.8f), 0.8f, 0.5f);
        }
        Counter(ink, 760, 1800, 1060, 210, Palette.Hex(0x7A3E54), 5);
        for (int i = 0; i < 3; i++)
            Props.Cup(ink, 1040 + i * 230, 850, 170);
        for (int i = 0; i < 9; i++)
            using (ink.Posed(200 + i * 270, 1180 + i * 53 % 120, i * 47))
            {
                ink.Paint(Form.Box(-44, -62, 44, 62, 8), Palette.Cream, Medium);
                GameIcon.On(ink, i % 2 == 0 ? Sign.Friend : Sign.Luck, 0, 0, 54);
            }
        Chest(ink, 420, 1080, 250, true);
        Chest(ink, 2150, 1080, 250);
        foreach (float x in new[] { 860f, 1700f })
            HangingLamp(ink, x, 260, 44);
    }, light => Burn(light, Palette.Hex(0xC8B060), 950, (860, 270), (1700, 270)));

    private static Setting Gluttony() =>
        Inside(255, Palette.Hex(0x74646C), Walled(Rooms.Walls.Planks, Palette.Hex(0xA87850), Floors.Flags, Palette.Hex(0x947868)), ink =>
    {
        for (int i = 0; i < 14; i++)
            Props.Hanging(ink, 140 + i * 176, 200, 180 + i % 3 * 30, i);
        ink.Board(new(new(330, 880), new(2230, 880), new(2330, 980), new(230, 980)), Palette.Hex(0x9A6A42), Large, 7, 3, 3);
        ink.Paint(Form.Blob(420, 900, 420, 900, 2140, 900, 2140, 900, 2180, 1010, 2000, 1060, 1700, 1010, 1400, 1070, 1100, 1010, 800, 1070,
            500, 1010, 380, 1020), Palette.Cream, Large);
        ink.Paint(Form.Oval(1280, 860, 330, 50), Palette.Silver, Large);
        ink.Paint(Form.Blob(1010, 850, 1010, 760, 1130, 640, 1280, 610, 1430, 640, 1550, 760, 1550, 850, 1280, 880), Palette.Hex(0xC87840),
            new(7, 34, 8, 0.3f));
        foreach (int s in new[] { -1, 1 })
            using (ink.Posed(1280 + s * 260, 690, s * 50))
            {
                ink.Paint(Form.Box(-16, -150, 16, 0, 8), Palette.Bone, Medium);
                ink.Paint(Form.Oval(0, -10, 76, 100), Palette.Hex(0xB8683A), Large);
            }
        foreach (var (x, sign, s) in new[]
        {
            (520f, Sign.Constitution, 210f), (720f, Sign.Fruit, 150f), (880f, Sign.Tavern, 170f), (1700f, Sign.Tavern, 180f),
            (1880f, Sign.Fruit, 160f), (2060f, Sign.Constitution, 210f)
        })
            GameIcon.On(ink, sign, x, 880 - s * 0.34f, s);
        foreach (float x in new[] { 130f, 2430f })
        {
            Props.Barrel(ink, x, 1100, 240, 270, Palette.Oak, true);
        }
        for (int i = 0; i < 6; i++)
            Stables.Bone(ink, 420 + i * 340, 1190 + i % 2 * 50, 110, i * 37);
        foreach (float x in new[] { 640f, 1920f })
            Props.Candle(ink, x, 870, 150);
    }, light =>
    {
        Burn(light, Torch, 900, (640, 700), (1920, 700));
        light.Lamp(1280, 780, 900, Torch, 0.7f);
    });

    private static Setting Greed() =>
        Inside(256, Palette.Hex(0x6C6070), Walled(Rooms.Walls.Stone, Palette.Hex(0xA08C74), Floors.Flags, Palette.Hex(0x8A765E)), ink =>
    {
        ink.Paint(Form.Oval(1280, 620, 400, 390), Palette.Hex(0x8A8C94), new(8, 40, 9, 0.3f));
        ink.Contour(Form.Oval(1280, 620, 330, 320), 20, Palette.Brass);
        for (int i = 0; i < 16; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 16);
            ink.Rivet(1280 + c * 366, 620 + s * 356, 19, Palette.Gold);
        }
        for (int i = 0; i < 5; i++)
            using (ink.Posed(1280, 620, i * 72))
            {
                ink.Paint(Form.Box(-17, -190, 17, 0, 8), Palette.Gold, Large);
                ink.Paint(Form.Oval(0, -200, 34, 34), Palette.Gold, Large);
            }
        ink.Paint(Form.Oval(1280, 620, 74, 72), Palette.Brass, Large);
        Hoard(ink, 400, 1080, 1000);
        Hoard(ink, 2170, 1080, 1000);
        Hoard(ink, 1280, 1130, 760);
        for (int row = 0; row < 4; row++)
            foreach (int s in new[] { -1, 1 })
                for (int i = 0; i < 4 - row; i++)
                {
                    float x = 1280 + s * (820 + i * 104 + row * 52), y = 830 - row * 52;
                    ink.Paint(Form.Poly(x - 50, y, x - 36, y - 50, x + 36, y - 50, x + 50, y), Palette.Gold, Medium);
                }
        foreach (float x in new[] { 700f, 1860f })
            Stables.Torch(ink, x, 440);
    }, light =>
    {
        Burn(light, Torch, 900, (700, 380), (1860, 380));
        light.Lamp(1280, 1010, 1400, Palette.Hex(0xE0B050), 0.8f, 0.6f);
        light.Haze(1280, 1000, 900, Palette.Gold, 0.16f, 0.4f);
    });
}
