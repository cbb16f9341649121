using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What others build on, walk under or prune.</summary>
internal static class Grounds
{
    /// <summary>Everybody else in the arch is leaning on him, and he mentions it.</summary>
    public static void Arch(Ink ink, Beast b)
    {
        Tone stone = Hex(0x8894A4);
        using var _ = Standing(ink, 220);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Box(side * 158 - 50, 396 - i * 52, side * 158 + 50, 450 - i * 52, 9).Wobble(i + side, 3),
                    stone.Darker(side < 0 ? 0.2f : 0), Mass);
            ink.Paw(side * 158 - 6, 472, 104, stone);
            for (int i = 1; i < 4; i++)
                ink.Paint(Form.Poly(-48, -212, 48, -212, 25, -94, -25, -94).Turn(side * i * 27, 0, 0).Move(0, 300), stone.Darker(i % 2 * 0.2f),
                    Mass);
            ink.Limb(stone, 19, 17, 3, side * 190, 220, side * 236, 250, side * 226, 180);
            ink.Hand(side * 226, 160, 36, stone, side < 0 ? 70 : 110);
        }
        ink.Paint(Form.Poly(-92, 56, 92, 50, 62, 244, -58, 248).Wobble(3, 3), stone.Lighter(0.4f), Mass);
        Face(ink, b, -4, 122, 32, stone, Ochre);
        Wear(ink, b, 0, 62, 0.9f);
    }

    /// <summary>The house has been let. He was not asked.</summary>
    public static void Footing(Ink ink, Beast b)
    {
        Tone brick = Hex(0xA4664C), wall = Linen;
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Box(74, -20, 104, 40, 4), brick, Detail);
        Puff(ink, 92, -36, 22, Cream);
        ink.Paint(Form.Poly(-120, 74, 126, 60, 120, 190, -118, 194), wall, Mass);
        foreach (float x in new[] { -72f, 60 })
            ink.Paint(Form.Box(x - 24, 106, x + 24, 152, 4), Candle, Detail);
        ink.Paint(Form.Box(-24, 116, 20, 192, 5), Teal, Detail);
        ink.Paint(Form.Poly(-156, 88, -10, -40, 154, 72), Brick, Mass);
        foreach (int side in Sides)
        {
            ink.Limb(brick, 25, 20, 7, side * 150, 300, side * 212, 280, side * 174, 200);
            ink.Hand(side * 166, 184, 46, brick, 90);
            ink.Boot(side * 84, 472, 70, Bog);
        }
        ink.Masonry(Area(-164, 200, 166, 440), brick, 6, 64, Mass);
        ink.Paint(Form.Box(-182, 188, 184, 218, 7), Stone, Detail);
        Face(ink, b, -8, 284, 39, brick, Ochre);
    }

    /// <summary>Everybody up there is related, and none of them speak.</summary>
    public static void FamilyTree(Ink ink, Beast b)
    {
        Tone bark = Hex(0x7C5840);
        (float X, float Y, SKColor Skin, Temper Temper)[] kin =
        [
            (-170, 150, Hex(0x9CB07C), Temper.Worried), (-92, 50, Hex(0xE0B090), Temper.Sleepy), (96, 44, Hex(0xB48CA8), Temper.Startled),
            (174, 148, Hex(0xD8A478), Temper.Mad)
        ];
        using var _ = Standing(ink, 190);
        foreach (var (x, y) in new[] { (-120f, 110f), (120f, 104f), (0f, 60f) })
            ink.Foliage(Form.Oval(x, y, 112, 78), Moss, 34, Mass);
        foreach (var (x, y, _, _) in kin)
            ink.Limb(bark, 26, 9, 2, 0, 260, x * 0.6f, 200, x, y + 30);
        ink.Paint(Form.Blob(-70, 180, 70, 180, 84, 300, 100, 410, 176, 464, 176, 464, 60, 450, 0, 468, -60, 450, -176, 464, -176, 464, -100, 410,
            -84, 300), bark, Mass);
        Face(ink, b, -8, 286, 34, bark, Ochre);
        foreach (var (x, y, skin, temper) in kin)
        {
            ink.Metal(Form.Oval(x, y, 52, 60), Gold, Mass);
            ink.Paint(Form.Oval(x, y, 38, 46), Teal, Trim);
            ink.Paint(Form.Oval(x, y + 5, 28, 33), skin, Trim);
            Eyes(ink, b with { Temper = temper }, x, y, 10, skin, Walnut);
            ink.Stroke(Form.Line(x - 11, y + 22, x, y + 19, x + 11, y + 23), 4, null, 0.8f, 0.8f);
        }
    }

    /// <summary>Heavy is the head, and sharp.</summary>
    public static void Bramble(Ink ink, Beast b)
    {
        Tone hill = Hex(0x7C9450), vine = Hex(0x5C4440);
        using var _ = Standing(ink, 230);
        ink.Paint(Form.Blob(-236, 466, -236, 466, -200, 350, -130, 220, 0, 170, 130, 216, 200, 350, 236, 466, 236, 466).Tufts(4, 36, 9, 0, -0.4f),
            hill, Mass);
        Thorny(ink, vine, -190, 420, -250, 330, -190, 290, -200, 230);
        Thorny(ink, vine, 190, 420, 250, 330, 194, 290, 206, 230);
        for (int i = -2; i <= 2; i++)
            Thorny(ink, vine, i * 56 - 30, 200, i * 64, 120, i * 76, 70 + i * i * 10, i * 84 + 8, 26 + i * i * 15);
        Thorny(ink, vine, -150, 220, -60, 170, 40, 196, 150, 216);
        Thorny(ink, vine, -146, 190, -40, 200, 60, 166, 148, 190);
        foreach (var (x, y) in new[] { (-130f, 186f), (0f, 176f), (134f, 190f) })
        {
            ink.Paint(Form.Oval(x, y, 30, 28).Tufts((int)x + 200, 24, 6, round: true), Brick, Detail);
            ink.Stroke(Form.Line(x - 13, y + 5, x - 6, y - 13, x + 13, y - 5, x + 2, y + 9), 5, Wine, 0.8f, 0.5f);
        }
        Face(ink, b, -8, 296, 42, hill, Brick);
    }

    private static void Thorny(Ink ink, Tone vine, params ReadOnlySpan<float> line)
    {
        var stem = Form.Line(line);
        for (int i = 1; i < 6; i++)
        {
            var (at, angle) = stem.Along(i / 6f);
            ink.Paint(Form.Poly(-11, 4, 4, i % 2 == 0 ? -30 : 30, 11, 0).Turn(angle, 0, 0).Move(at.X, at.Y), Bone, Trim);
        }
        ink.Paint(Form.Ribbon(stem.Resample(20), t => 14 - 9 * t), vine, Detail);
    }
}
