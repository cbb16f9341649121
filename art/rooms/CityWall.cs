using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The wall that the city guard stands on. Nothing has ever happened here, and that is what they are paid for.</summary>
internal static class CityWall
{
    public static Setting Wall() => new(260, Palette.Hex(0x66608C), (ink, light) =>
    {
        Tone stone = Palette.Hex(0x9A8E9C);
        Sky.Night.Paint(ink, 760, 5);
        Distance.Mountains(ink, 800, 230, Palette.Hex(0x5C5C92), true, 4);
        Roofs(ink);
        ink.Masonry(new(new(-20, 800), new(2580, 800), new(2580, 1010), new(-20, 1010)), stone, 3, 140, Medium);
        for (float x = -40; x < 2600; x += 300)
        {
            ink.Masonry(new(new(x, 660), new(x + 170, 660), new(x + 176, 812), new(x - 6, 812)), stone.Lighter(0.1f), 2, 88, Medium);
            ink.Paint(Form.Box(x - 14, 636, x + 186, 674, 6), stone.Lighter(0.25f), Large);
        }
        ink.Paint(Form.Box(-30, 1000, 2590, 1470), stone.Darker(0.35f), Large);
        for (int row = 0; row < 5; row++)
            for (int i = -1; i < 13; i++)
            {
                float y = 1010 + row * 84 + row * row * 6, w = 210 + row * 24, x = i * w + row % 2 * w / 2 - row * 60;
                ink.AddStroke(Form.Line(x, y, x + (x - 1280) * 0.05f, y + 84 + row * 12), 6, 1, 1);
                ink.AddStroke(Form.Line(x, y, x + w, y), 5, 1, 1);
            }
        ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.5f));
        House.Tower(ink, 2300, 1010, 420, 760, stone, Palette.Hex(0x5E4A6E), 0, true);
        Arch(ink, 2300, 1008, 170, 260, Palette.Hex(0x2A2034), stone.Lighter(0.2f));
        Brazier(ink, 620, 1130, 190);
        Brazier(ink, 1900, 1110, 170);
        House.Flag(ink, 330, 800, 250, Palette.Brick);
        House.Flag(ink, 1150, 800, 210, Palette.Ochre);
        using (ink.Posed(1420, 900, -8))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 33, 0.8f);
        using (ink.Posed(1500, 900, 6))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 24, 0.8f);
        ink.Board(new(new(1000, 1060), new(1330, 1060), new(1350, 1094), new(980, 1094)), Palette.Oak, Large, 3);
        foreach (float x in new[] { 1024f, 1306f })
            ink.Paint(Form.Box(x - 12, 1092, x + 12, 1160, 3), Palette.Walnut, Medium);
        Props.Mug(ink, 1060, 1064, 74, Palette.Pine);
        ink.Sheet(new(new(1140, 1040), new(1250, 1036), new(1260, 1066), new(1130, 1068)), 2, Fine);
        Props.SleepingCat(ink, 250, 1150, 170, Palette.Slate);
        Props.Barrel(ink, 130, 1130, 160, 180, Palette.Oak);
        GameIcon.On(ink, Sign.Bell, 820, 740, 150);
        foreach (var (x, y) in new[] { (620f, 950f), (1900f, 930f) })
        {
            light.Lamp(x, y, 1000, Palette.Hex(0xD88440), 0.95f);
            light.Haze(x, y, 220, Palette.Ember, 0.4f);
        }
        light.Lamp(1010, 170, 1400, Palette.Hex(0x8890C8), 0.5f);
        light.Lamp(2300, 900, 400, Palette.Hex(0xC89048), 0.6f);
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
    });

    /// <summary>The town asleep below.</summary>
    private static void Roofs(Ink ink)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 11; i++)
            {
                float x = i * 250 - 60 + row * 110, y = 700 + row * 46, w = 100 + (i * 37 + row * 19) % 50, h = 70 + i * 53 % 60;
                SKColor wall = Palette.Mix(Palette.Hex(0x5A568C), Palette.Hex(0x6E6486), row / 2f);
                ink.Paint(Form.Box(x - w, y - h, x + w, y + 140), wall, Fine);
                ink.Paint(Form.Poly(x - w - 16, y - h + 6, x - w * 0.5f, y - h - 92, x + w * 0.6f, y - h - 92, x + w + 16, y - h + 6),
                    Palette.Mix(ink.Dice.Pick(Palette.Hex(0x6A4A78), Palette.Hex(0x4A5A8C), Palette.Hex(0x7A5070)), wall, 0.2f), Medium);
                for (int k = 0; k < 3; k++)
                    if ((i + k + row) % 3 != 0)
                        ink.Fill(Form.Box(x - w * 0.7f + k * w * 0.5f, y - h + 26, x - w * 0.42f + k * w * 0.5f, y - h + 60, 3),
                            Palette.Hex(0xFFCF5E));
            }
    }

    private static void Brazier(Ink ink, float x, float y, float size)
    {
        ink.CastShadow(x, y, size * 0.7f, size * 0.12f, 0.5f);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Ribbon(Form.Line(x + s * size * 0.14f, y - size * 0.6f, x + s * size * 0.46f, y), _ => size * 0.045f),
                Palette.Iron, Medium);
        ink.Flames(x, y - size * 0.72f, size * 0.9f, size * 1.15f);
        ink.Paint(Form.Blob(x - size * 0.5f, y - size * 0.9f, x - size * 0.5f, y - size * 0.9f, x + size * 0.5f, y - size * 0.9f,
            x + size * 0.5f, y - size * 0.9f, x + size * 0.3f, y - size * 0.5f, x - size * 0.3f, y - size * 0.5f), Palette.Iron, Large);
        for (int i = 0; i < 4; i++)
            ink.Fill(Form.Box(x - size * 0.3f + i * size * 0.17f, y - size * 0.8f, x - size * 0.22f + i * size * 0.17f, y - size * 0.64f, 3),
                Palette.Ember);
    }
}
