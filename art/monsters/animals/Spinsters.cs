/*
 * Draws spider figures onto the given Ink, back to front, so statement order decides what covers
 * what. KnowAll and Packer both go through Aunt, handing it two colours and a callback that draws
 * whatever a hand holds. Stairs paints steps and places the general Animals.Spider on them, while
 * Tread builds its own spider beneath a board. The scope from Standing lasts until the drawing
 * method ends, so later coordinates are relative to it, with y growing downwards.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Spiders with a household of their own.</summary>
internal static class Spinsters
{
    /// <summary>Monster 1154: "Aunt Always-Right".</summary>
    public static void KnowAll(Ink ink, Beast b) => Aunt(ink, b, Hex(0x4E7274), Brick, (side, i) =>
    {
        // Coordinates start at the hand, because Aunt has already moved the origin there. The hide
        // colour is repeated since Aunt's parameter is out of reach here, so change both together.
        ink.Limb(Hex(0x4E7274), 9, 7, 0, 0, -10, side * 2, -30, 0, -58);
        ink.Fist(0, 0, 21, Hex(0x4E7274), 90);
    });

    /// <summary>Monster 1209: "The Sticky Aunt".</summary>
    public static void Packer(Ink ink, Beast b) => Aunt(ink, b, Hex(0x8A5444), Ochre, (side, i) =>
    {
        // This pose nests inside the hand's pose. For i = 0, 1, 2 the tilt is 10, 18 and 26
        // degrees, mirrored by side, and the last argument falls from 0.9 to 0.74.
        using var _ = ink.Posed(0, 8, side * (10 + i * 8), 0.9f - i * 0.08f);
        ink.Paint(Form.Blob(0, -96, 30, -74, 34, -20, 18, 28, -18, 28, -34, -20, -30, -74), Linen, Detail);
        for (int turn = 0; turn < 5; turn++)
            ink.Stroke(Form.Line(-30, -66 + turn * 19, 0, -56 + turn * 19, 30, -68 + turn * 19), 4, InkSoft, 0.7f, 0.7f);
        foreach (int s in Sides)
            ink.Paint(Form.Poly(0, -22, s * 26, -40, s * 26, -4), Rose, Trim);
        ink.Rivet(0, -22, 8, Rose);
    });

    /// <summary>
    /// Arms come before the body so that it covers their shoulders; hold runs once per hand, with
    /// the origin there.
    /// </summary>
    private static void Aunt(Ink ink, Beast b, Tone hide, SKColor mark, Action<int, int> hold)
    {
        using var _ = Standing(ink, 150);
        foreach (int side in Sides)
        {
            ink.Limb(hide.Darker(0.2f), 15, 10, 0, side * 60, 390, side * 120, 372, side * 96, 456);
            ink.Boot(side * 96, 470, 38, Wine);
            // Counting down paints the lowest arm first. Calm hands sit at y 342, 246 and 150; any
            // other mood raises them by 16.
            for (int i = 2; i >= 0; i--)
            {
                SKPoint hand = new(side * (202 - i * 6), 150 + i * 96 - (b.Mood == Mood.Calm ? 0 : 16));
                ink.Limb(hide.Darker(side < 0 ? 0.25f : 0.05f), 13, 8, 0, side * 60, 270 + i * 26, side * 150, 284 + i * 50, hand.X, hand.Y);
                using (ink.Posed(hand.X, hand.Y))
                    hold(side, i);
            }
        }
        ink.Paint(Form.Oval(0, 350, 122, 96).Tufts(3, 34, 7, 0.2f, 0.3f), hide, Mass);
        ink.Paint(Form.Poly(-4, 330, 30, 366, -4, 410, -38, 366), mark, Detail);
        // The sine covers about half a wave over nine puffs: y is 266 at both ends and about 288
        // in the middle.
        for (int i = 0; i < 9; i++)
            Puff(ink, -84 + i * 21, 266 + MathF.Sin(i * 0.39f) * 22, 17, Cream);
        ink.Paint(Form.Oval(4, 96, 50, 36).Tufts(2, 20, 6, round: true), Linen, Detail);
        ink.Paint(Form.Blob(-106, 190, -76, 120, 0, 100, 80, 120, 108, 190, 70, 254, 0, 268, -70, 254).Tufts(5, 30, 6, 0.2f, 0.3f), hide, Mass);
        foreach (var (x, y) in new[] { (-50f, 134f), (-18f, 122f), (18f, 122f), (50f, 134f) })
        {
            ink.Fill(Form.Oval(x, y, 9, 9), Palette.Ink);
            ink.Fill(Form.Oval(x - 3, y - 3, 3, 3), Cream);
        }
        Eyes(ink, b, -4, 180, 28, hide, mark);
        // Centres are fixed around the Eyes call above, so move them together. The rims meet at x
        // = -7, from -39 + 32 and 30 - 37.
        foreach (var (x, radius) in new[] { (-39f, 32f), (30f, 37f) })
            ink.Hoop(Form.Oval(x, 181, radius, radius), 9, 5, Gold);
        ink.Stroke(Form.Line(-44, 232, -4, 224, 40, 230), 6, null, 0.7f, 0.7f);
        foreach (int side in Sides)
            ink.Horn(Form.Line(side * 24 - 4, 230, side * 28 - 4, 250, side * 18 - 4, 272), 10, Bone, 0);
        Wear(ink, b, 0, 104, 0.9f);
    }

    /// <summary>Monster 1202: "The Spider on the Stairs".</summary>
    public static void Stairs(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // The highest step goes first, at (-78, 286), and the lowest last, at (-216, 424), so
        // lower steps overlap higher ones.
        for (int i = 3; i >= 0; i--)
        {
            float left = -216 + i * 46, top = 424 - i * 46;
            ink.Paint(Form.Box(left + 10, top + 8, 206, 470, 3), ((Tone)Oak).Darker(0.2f), Detail);
            ink.Board(Area(left, top, 214, top + 20), Pine, Detail);
            ink.Stroke(Form.Line(left + 16, top + 8, left + 60, top + 7), 5, Cream, 0.7f, 0.5f);
        }
        Put(ink, Animals.Spider, b, 68, 296, 0.6f);
    }

    /// <summary>Monster 462: "The Widow of the Sixth Stair".</summary>
    public static void Tread(Ink ink, Beast b)
    {
        Tone hide = Hex(0x605070);
        using var _ = Standing(ink, 220);
        foreach (int side in Sides)
            for (int i = 3; i >= 0; i--)
                ink.Limb(hide.Darker(side < 0 ? 0.25f : i * 0.08f), 16, 8, 0, side * (70 + i * 8), 330, side * (124 + i * 26), 230 + i * 26,
                    side * (112 + i * 34), 462);
        ink.Paint(Form.Blob(-130, 300, 0, 270, 130, 300, 124, 400, 0, 436, -124, 400).Tufts(3, 34, 7, 0.2f, 0.3f), hide, Mass);
        Eyes(ink, b, -6, 336, 32, hide, Rose);
        ink.Stroke(Form.Line(-54, 400, -6, 388, 44, 398), 7, null, 0.7f, 0.7f);
        foreach (int side in Sides)
            ink.Horn(Form.Line(side * 30 - 6, 394, side * 34 - 6, 420, side * 20 - 6, 448), 12, Bone, 0);
        // Painted after the body, so the stair hides its top edge.
        ink.Paint(Form.Poly(-176, 250, 186, 250, 178, 300, -170, 300), ((Tone)Oak).Darker(0.25f), Detail);
        ink.Board(Area(-206, 216, 212, 256), Pine, Mass);
        ink.Drape(Form.Blob(-84, 212, 84, 212, 70, 260, 90, 292, 90, 292, 0, 282, -90, 292, -90, 292, -70, 260), Brick, Form.Line(-60, 216, -74, 286),
            Form.Line(60, 216, 74, 286), 4, Detail);
        // Somebody has just stepped on it.
        ink.Paint(Form.Blob(-30, 208, -34, 190, 0, 182, 26, 192, 20, 208), Bog, Trim);
        // At y 214 this lands on the board's top edge, 216, rather than by the eyes at 336.
        Wear(ink, b, 0, 214, 0.9f);
    }
}
