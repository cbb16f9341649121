/*
 * Paints three monsters made of goo, one method for each, straight onto the Ink that is passed in.
 * Standing is held by a using declaration, so what it sets up lasts until the method returns, and
 * the calls run from back to front because later shapes cover earlier ones. Clowns and Seven build
 * their crowds with a local function that poses one drop and paints it around its own origin,
 * while Sludge paints a single large figure directly. Nothing is kept between calls: what varies
 * comes from the Beast.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Slimes of one or more drops.</summary>
internal static class Slimes
{
    /// <summary>Monster 243: "Jelly the Clown".</summary>
    public static void Clowns(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 210);
        // The two at the back go first, so that the middle clown, the one with the beast's own
        // temper, overlaps them.
        Clown(-126, 292, 0.86f, Hex(0x9CC058), -22, Temper.Mad);
        Clown(132, 292, 0.82f, Hex(0xE0A83C), 22, Temper.Startled);
        Clown(8, 230, 1.1f, Hex(0x68B4BC), -3, b.Temper);
        Wear(ink, b, 4, 92, 1.05f);
        // The car follows the three clowns and hides them from about y 330 down, so that they seem
        // to sit in it. Its corners are listed twice in a row; move both copies together.
        ink.Paint(Form.Blob(-206, 330, -206, 330, -140, 316, 150, 316, 150, 316, 208, 350, 216, 424, 216, 424, -204, 424, -204, 424), Brick, Mass);
        ink.Paint(Form.Box(-204, 314, 160, 338, 10), Gold, Detail);
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Oval(-150 + i * 76, 376, 17, 17), i % 2 == 0 ? Cream : Ochre, Trim);
        ink.Paint(Form.Oval(214, 386, 17, 20), Candle, Trim);
        // Painted after the car, so this one hangs in front of it. At 0.44 its 262 units of goo
        // shrink to about 115.
        Clown(-196, 420, 0.44f, Hex(0xC56E9A), -24, Temper.Sly);
        foreach (int side in Sides)
        {
            ink.Paint(Form.Oval(side * 118 + 10, 426, 47, 46), Soot, Mass);
            ink.Paint(Form.Oval(side * 118 + 10, 426, 27, 26), Ochre, Detail);
            ink.Rivet(side * 118 + 10, 426, 9, Brick);
        }

        // The nose comes last because it overlaps the upper edge of the cream muzzle and has to
        // lie on top.
        void Clown(float x, float y, float size, Tone goo, float lean, Temper temper)
        {
            using var place = ink.Posed(x, y, lean, size);
            ink.Paint(Form.Blob(-92, 110, -84, -10, -40, -116, 8, -138, 52, -108, 88, -6, 94, 110, 0, 124), goo, Mass);
            ink.Stroke(Form.Line(-66, 0, -52, -60, -26, -94), 11, Fade(Cream, 0.7f), 0.7f, 0.6f);
            // The with expression makes a changed copy for this one call, so b keeps its own
            // temper for the clowns that follow and for Wear.
            Eyes(ink, b with { Temper = temper }, -2, -36, 25, goo, Brick);
            ink.Paint(Form.Blob(-56, 22, 0, 34, 56, 18, 44, 62, 0, 76, -44, 64), Cream, Detail);
            ink.Maw(Form.Blob(-38, 32, -38, 32, 0, 42, 38, 29, 38, 29, 20, 60, -20, 62), 2, 0, 10);
            ink.Paint(Form.Oval(-6, 6, 21, 20), Brick, Detail);
        }
    }

    /// <summary>Monster 1160: "Super Blob Seven".</summary>
    public static void Seven(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        (float X, float Y, float Size, SKColor Goo, Temper Temper)[] team =
        [
            (-150, 468, 1.06f, Hex(0x68A8C0), Temper.Sleepy), (150, 468, 1.06f, Hex(0x8A74C0), Temper.Worried),
            (0, 470, 1.12f, Hex(0x8FBF4A), Temper.Scowling), (-78, 344, 0.98f, Hex(0xC56E9A), Temper.Mad),
            (80, 344, 0.98f, Hex(0xD0703C), Temper.Startled), (0, 228, 1, Hex(0xE0B03C), b.Temper)
        ];
        foreach (int side in Sides)
        {
            // The arms repeat the colour of the top drop in the list by hand, so change them
            // together. They go down before the team, and that drop then covers the shoulders.
            ink.Limb(Hex(0xE0B03C), 14, 11, 0, side * 50, 180, side * 116, 190, side * 136, 116);
            ink.Fist(side * 138, 100, 25, Hex(0xE0B03C), 90);
        }
        // The order of the list is the order of painting: bottom row, second row, top. A drop
        // stands 132 units above its foot, so one at y 468 with size 1.06 reaches y 328, and the
        // row standing at 344 overlaps it by 16.
        foreach (var (x, y, size, goo, temper) in team)
            Drop(x, y, size, goo, temper);
        // The seventh is small, and says that it was his idea.
        Drop(-4, 116, 0.5f, Hex(0xD8D0C0), Temper.Sly);

        // The origin is the foot of the drop, not its middle, so y says where it stands and a
        // larger size makes it grow upwards.
        void Drop(float x, float y, float size, Tone goo, Temper temper)
        {
            using var place = ink.Posed(x, y, 0, size);
            ink.Paint(Form.Blob(-92, 0, -88, -54, -50, -116, 0, -132, 50, -116, 88, -54, 92, 0, 0, 6), goo, Mass);
            ink.Paint(Form.Ribbon(Form.Line(-76, -78, 0, -92, 76, -80).Resample(12), _ => 9), Brick, Trim);
            Eyes(ink, b with { Temper = temper }, -4, -50, 21, goo, Brick);
            ink.Stroke(Form.Line(-26, -18, -2, -13, 24, -20), 6, null, 0.7f, 0.7f);
        }
    }

    /// <summary>Monster 232: "Auntie Sludge".</summary>
    public static void Sludge(Ink ink, Beast b)
    {
        Tone mud = Hex(0x848048), dark = mud.Darker(0.35f);
        using var _ = Standing(ink, 220);
        ink.Paint(Form.Blob(-216, 462, -170, 420, -60, 430, 70, 426, 180, 416, 220, 462, 90, 476, -90, 476), dark, Mass);
        ink.Paint(Form.Blob(-96, 220, 0, 190, 96, 220, 150, 340, 176, 450, 176, 450, 120, 430, 84, 462, 30, 434, -20, 466, -70, 434, -120, 462,
            -176, 446, -176, 446, -146, 330), mud, Mass);
        ink.Paint(Form.Blob(-70, 266, 66, 262, 100, 380, 84, 430, 40, 412, 0, 436, -44, 410, -90, 428, -104, 380), Rose, Detail);
        // The remainder is taken before the multiplication, so the spots alternate between y 330
        // and 370.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Oval(-60 + i * 30, 330 + i % 2 * 40, 9, 9), Cream, Trim);
        foreach (int side in Sides)
        {
            ink.Limb(mud.Darker(side < 0 ? 0.2f : 0), 28, 22, 3, side * 86, 250, side * 170, 330, side * 106, 340);
            ink.Fist(side * 102, 338, 31, mud, side * 60);
            ink.Paint(Form.Blob(side * 160 - 15, 330, side * 160 + 15, 330, side * 160 + 9, 370, side * 160, 392, side * 160 - 9, 370), mud, Trim);
        }
        ink.Paint(Form.Blob(-116, 190, -90, 100, 0, 70, 90, 96, 118, 190, 80, 246, 0, 262, -80, 248), mud, Mass);
        ink.Paint(Form.Oval(-10, 186, 29, 25), mud.Lighter(0.3f), Detail);
        Eyes(ink, b, -6, 146, 32, mud, Fel);
        ink.Paint(Form.Blob(-56, 214, -28, 204, -8, 210, 12, 204, 44, 212, 20, 236, -34, 238), Brick, Detail);
        // Curlers, and one of them is a newt.
        foreach (var (x, y, turn) in new[] { (-84f, 96f, -50f), (-46f, 66f, -24f), (2f, 54f, 0f), (50f, 64f, 24f), (88f, 96f, 50f) })
            using (ink.Posed(x, y, turn))
            {
                // The exact comparison works because x comes unchanged from the literal 2f. If the
                // middle curler moves, this test must move with it, or none of them is Pumpkin.
                ink.Paint(Form.Box(-23, -20, 23, 20, 12), x == 2 ? Pumpkin : Teal, Detail);
                ink.Stroke(Form.Line(-16, -8, 16, -8), 5, mud.Dark, 0.7f, 0.7f);
                ink.Stroke(Form.Line(-16, 6, 16, 6), 5, mud.Dark, 0.7f, 0.7f);
            }
    }
}
