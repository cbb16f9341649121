using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static Setting SnakeAltar() => Vaulted(105, Palette.Hex(0x526478),
        new Interior(Bond.Giant, Palette.Hex(0x7C8C7C), Palette.Hex(0x747C70), Palette.Ochre, Exit.Right), ink =>
    {
        for (int i = 0; i < 4; i++)
            CutStone.Lay(ink, new(new(760 + i * 100, 980 - i * 50), new(1800 - i * 100, 980 - i * 50), new(1820 - i * 100, 1040 - i * 50),
                new(740 + i * 100, 1040 - i * 50)), Palette.Hex(0x8AA890), Bond.Banded, 60);
        ink.Paint(Form.Poly(1210, 770, 1350, 770, 1320, 834, 1240, 834), Palette.Brass, Large);
        ink.Gem(1280, 680, 90, Palette.Fel, 1.3f);
        foreach (int s in new[] { -1, 1 })
        {
            float x = 1280 + s * 330;
            ink.Paint(Form.Ribbon(Form.Line(x, 1000, x + s * 90, 860, x - s * 60, 720, x + s * 50, 560, x - s * 10, 430).Resample(40),
                t => 66 - 24 * t), Palette.Hex(0x3E8A62), new(7, 26, 7, 0.4f));
            using (ink.Posed(x - s * 30, 400, 0, s, 1))
            {
                ink.Paint(Form.Blob(-130, 10, -110, -40, -20, -80, 70, -50, 80, 20, 20, 60, -80, 50), Palette.Hex(0x3E8A62), Large);
                ink.Eye(-34, -22, 22, Palette.Candle, Palette.Hex(0x3E8A62), 0.25f, 14, -0.3f, 0, true);
                ink.Stroke(Form.Line(-120, 30, -60, 36, 10, 20), 7);
                ink.Stroke(Form.Line(-126, 20, -180, 30, -210, 14), 8, Palette.Brick, 1, 1);
            }
        }
        foreach (float x in new[] { 640f, 1760f })
        {
            ink.Paint(Form.Poly(x - 70, 900, x + 70, 900, x + 30, 1100, x - 30, 1100), Palette.Brass, Large);
            ink.Flames(x, 900, 130, 150);
        }
    }, light =>
    {
        Burn(light, Palette.Hex(0xB8C850), 900, (640, 830), (1760, 830));
        light.Lamp(1280, 730, 700, Palette.Fel, 0.7f);
        light.Haze(1280, 730, 300, Palette.Fel, 0.3f);
    });

    private static Setting FrostTemple() =>
        Vaulted(108, Palette.Hex(0x68749C), new Interior(Bond.Ashlar, Palette.Hex(0x88A8C8), Palette.Hex(0x94B0CC), Palette.Arcane, Exit.Left), ink =>
    {
        ink.Paint(CutStone.Opening(1340, 965, 250, 700), Palette.Royal, Large);
        CutStone.Arch(ink, 1340, 515, 250, 60, Palette.Moon, 11);
        Statue(ink, 34, 1340, 930, 560, Palette.Hex(0xA8D0E8));
        CutStone.Lay(ink, new(new(1080, 920), new(1600, 920), new(1620, 1000), new(1060, 1000)), Palette.Moon, Bond.Ashlar, 80);
        foreach (float x in new[] { 960f, 1720 })
            Halls.Column(ink, x, 985, 980, Palette.Hex(0xBCD8E4));
        for (int i = 0; i < 22; i++)
            ink.Paint(Form.Poly(i * 122 - 262, -10, i * 122 - 198, -10, i * 122 - 230, 110 + i * 61 % 190), Palette.Hex(0xCCE8F2), Medium);
        foreach (var (x, size) in new[] { (900f, 200f), (1830f, 300f) })
            Crystal(ink, x, 1030, size, Palette.Hex(0x8CD0F0));
    }, light => light.Lamp(1340, 600, 1100, Palette.Hex(0xC8C0B0), 0.6f));

    private static Setting Pyramid() => Vaulted(109, Palette.Hex(0x766458),
        new Interior(Bond.Banded, Palette.Hex(0xD0AC74), Palette.Hex(0xB89468), Palette.Teal, Exit.Right), ink =>
    {
        foreach (float x in new[] { 940f, 1560f })
        {
            ink.Paint(Form.Box(x - 170, 240, x + 170, 880, 6), Palette.Hex(0xDCBC86), Large);
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 3; i++)
                {
                    float px = x - 100 + i * 100, py = 320 + row * 150;
                    switch ((row * 3 + i) % 6)
                    {
                        case 0:
                            ink.Eye(px, py, 26, Palette.Teal, Palette.Hex(0xDCBC86), 0.2f);
                            break;
                        case 1:
                            Halls.Pigeon(ink, px, py + 30, Palette.Brick);
                            break;
                        case 2:
                            ink.Stroke(Form.Line(px - 36, py, px - 12, py - 18, px + 12, py, px + 36, py - 18), 9, Palette.Teal, 1, 1);
                            break;
                        case 3:
                            Skull(ink, px, py + 30, 60);
                            break;
                        case 4:
                            ink.Fill(Form.Oval(px, py, 24, 24), Palette.Ochre);
                            break;
                        default:
                            GameIcon.On(ink, Sign.Level, px, py, 62);
                            break;
                    }
                }
        }
        ink.Paint(Form.Oval(1250, 190, 60, 52), Palette.Gold, Large);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Blob(1250 + s * 50, 170, 1250 + s * 260, 120, 1250 + s * 300, 160, 1250 + s * 80, 226), Palette.Teal, Large);
        Coffin(ink, 1250, 1020, 560, true);
        Hoard(ink, 660, 1080, 380);
        Stables.Torch(ink, 1250, 380);
    }, light =>
    {
        Burn(light, Torchlight, 950, (1250, 320));
        light.Shaft(Form.Poly(1200, -20, 1360, -20, 1560, 1100, 1000, 1100), Palette.Hex(0xFFE8A8), 0.16f, 20, true);
    });

    private static Setting Acropolis() =>
        Outside(120, new Land(Sky.Noon, Palette.Hex(0xA8C0C0), Palette.Hex(0xC2BE8C), Palette.Hex(0xE6DCC0))
        {
            Leaf = Palette.Hex(0x7A9458), Skyline = Skyline.Sea, Undergrowth = Undergrowth.Flowers
        }, ink =>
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
    }, road: new(Paving.Slabs, 1280, 880, 260));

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
        Gateway(ink, 1280, 1060);
        for (int i = 0; i < 50; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(200, 1380), 9, 5).Turn(i * 40, 0, 0),
                Palette.Fade(Palette.Hex(0xF4BCC8), 0.9f));
        foreach (float x in new[] { 560f, 2000f })
        {
            ink.Paint(Form.Box(x - 12, 880, x + 12, 1030, 3), Palette.Stone, Medium);
            ink.Paint(Form.Box(x - 44, 800, x + 44, 880, 6), Palette.Candle, Large);
            ink.Paint(Form.Poly(x - 76, 804, x + 76, 804, x, 740), Palette.Stone, Large);
        }
    }, road: new(Paving.Cobbles, 1280, 866, 130));

    private static void Gateway(Ink ink, float x, float y)
    {
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Poly(x + s * 330 - 24, y - 420, x + s * 330 + 24, y - 420, x + s * 350 + 28, y, x + s * 350 - 28, y),
                Palette.Brick, Large);
        ink.Paint(Form.Box(x - 400, y - 360, x + 400, y - 326, 4), Palette.Brick, Large);
        ink.Paint(Form.Blob(x - 470, y - 470, x - 470, y - 470, x, y - 440, x + 470, y - 470, x + 470, y - 470, x + 450, y - 410, x + 450, y - 410,
            x, y - 390, x - 450, y - 410, x - 450, y - 410), Palette.Wine, Large);
    }
}
