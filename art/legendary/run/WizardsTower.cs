/*
 * Paints the wizard's tower from back to front: hills, pavement, trees with eyes, then the tower
 * with a teapot and a broom at its sides, and last the flying books. Trees and books use scene
 * coordinates, while the things around the tower are measured from the foot of the door, with
 * negative y going up. Tower bends its stones through one mapping from height to width, and the
 * hat is built on top of it. Book draws around 0, 0 and expects its caller to pose it.
 */
using static VantorGames.Art.Legendary.Entrance;
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The tower of a wizard who is on holiday. It wears his hat, and his things are leaving by the windows.</summary>
internal static class WizardsTower
{
    private static readonly Tone Wall = Palette.Hex(0x8488A4), Felt = Palette.Hex(0x5A4CA8);
    private static readonly SKColor[] Covers = [Palette.Brick, Palette.Teal, Palette.Plum, Palette.Ochre];

    public static void Paint(Ink ink, LightMap light)
    {
        Hills(ink, Palette.Hex(0x386860));
        Pavement(ink, Palette.Hex(0x647480));
        // A tree grows from its size alone. The crown's centre is 2 sizes above Foot and its lower
        // edge 1.2, so the trunk's top at 1.6 is hidden once the crown is painted.
        foreach (var (x, size) in new[] { (170f, 190f), (1440, 150), (1900, 220), (2380, 200) })
        {
            ink.Paint(Form.Poly(x - 34, Foot + 20, x - 16, Foot - size * 1.6f, x + 20, Foot - size * 1.6f, x + 38, Foot + 20), Palette.Walnut, Large);
            ink.Foliage(Form.Oval(x, Foot - size * 2, size, size * 0.8f), Palette.Fir, 60, Large);
            foreach (int s in Sides)
                ink.Eye(x + s * 34, Foot - size * 1.9f, 20, Palette.Fel, Palette.Fir, 0.4f, -s * 14);
        }
        using (ink.Posed(Door, Foot))
        {
            Tower(ink);
            Teapot(ink, 400, 130);
            Broom(ink, -400, 110);
        }
        foreach (var (i, (x, y)) in new[] { (1150f, 520f), (1270, 400), (1230, 250), (420, 470), (330, 330), (1720, 240), (2050, 170) }.Index())
        {
            // Later books are smaller, from 1.05 down to 0.69, and appear farther off. The
            // remainder scatters the tilt between -25 and 10 degrees and gives the same result at
            // each rendering.
            using (ink.Posed(x, y, i * 17 % 50 - 25, 1.05f - i * 0.06f))
                Book(ink, i);
            light.Lamp(x, y, 180, Palette.Hex(0x70885A), 0.5f);
        }
        Sconces(ink);
    }

    /// <summary>It flies by its covers.</summary>
    public static void Book(Ink ink, int kind)
    {
        // On either side the cover comes before the page, which is narrower, 70 against 84, but
        // rises higher, so the cover shows as a rim at the side and below.
        foreach (int s in Sides)
        {
            // The covers repeat after four kinds; kind must not be negative.
            ink.Paint(Form.Poly(0, 46, s * 84, 14, s * 80, -50, 0, -14), Covers[kind % Covers.Length], Medium);
            ink.Paint(Form.Blob(0, 32, 0, 32, s * 36, 4, s * 70, 2, s * 70, 2, s * 66, -60, s * 66, -60, s * 30, -54, 0, -26, 0, -26),
                Palette.Parchment, Fine);
            for (int line = 0; line < 3; line++)
                ink.Stroke(Form.Line(s * 14, -22 + line * 14, s * 34, -38 + line * 14, s * 56, -42 + line * 14), 4, Palette.InkSoft);
        }
    }

    private static void Tower(Ink ink)
    {
        // Maps -1 to 1 across and a height to a point. The half width shrinks from 390 at the foot
        // to 271 at 700, and the sine pushes the middle about 14 to the right, so the tower looks
        // crooked.
        static SKPoint At(float across, float up) => new(across * (390 - up * 0.17f) + 14 * MathF.Sin(up / 220), -up);
        // The dark silhouette goes up the left side and down the right one, and remains visible in
        // the joints of the blocks that follow.
        ink.Paint(Form.Of([At(-1, 0), At(-1, 350), At(-1, 700), At(1, 700), At(1, 350), At(1, 0)], true), Wall.Darker(1), Large);
        // The cosine makes the wall look round: equal steps of u cover 0.29 of the half width at
        // the edge but 0.71 near the middle. v runs downwards, from 700 at 0 to the foot at 3.5.
        Blocks(ink, (u, v) => At(-MathF.Cos(u / 4 * MathF.PI), 700 - v * 200), new(4, 3.5f), new(0.55f, 0.35f), _ => Wall);
        Passage(ink, Opening(160, 380), new(0, -160), Palette.Fel);
        Arch(ink, 160, 380, 54, Wall.Lighter(0.7f), 13);
        Steps(ink, 280, Wall.Lighter(0.5f));
        Watcher(ink, -92, -560, 54, Wall.Lighter(0.7f), Palette.Fel, 0.1f, 0);
        Watcher(ink, 112, -552, 42, Wall.Lighter(0.7f), Palette.Fel, 0.5f, -10);
        // The brim hides the tower's upper edge at -700. It must precede the cone, and the cone
        // the band, because each covers the lower edge or seam of what is beneath.
        ink.Paint(Form.Blob(-400, -640, -400, -640, -220, -716, 220, -724, 420, -670, 420, -670, 220, -634, -160, -632), Felt.Darker(0.4f), Large);
        var cone = Form.Blob(-220, -690, -220, -690, -140, -860, -30, -980, 120, -990, 250, -900, 250, -900, 120, -910, 130, -820,
            226, -696, 226, -696, 0, -676);
        ink.Paint(cone, Felt, new(7, 26, 6, 0.4f));
        ink.Paint(Form.Blob(-222, -690, -222, -690, -198, -744, -198, -744, 0, -728, 190, -750, 190, -750, 228, -696, 228, -696, 0, -674),
            Palette.Ochre, Medium);
        // The last star hangs at the tip of the cone, which is bent over to the right.
        foreach (var (x, y, radius) in new[] { (-70f, -820f, 36f), (60, -790, 24), (10, -910, 26), (262, -876, 34) })
            Token.Star(ink, x, y, radius, Palette.Candle, Fine);
        // The note on the door says where he has gone.
        ink.Stroke(Form.Line(-60, -300, 0, -376, 66, -306), 5, Palette.Linen, 1, 1);
        // Painted after its string, so that the ends of the string disappear behind the paper.
        using (ink.Posed(0, -262, 5))
        {
            ink.Paint(Form.Box(-86, -50, 86, 50, 8), Palette.Parchment, Medium);
            Token.Star(ink, -36, -8, 34, Palette.Ember, Finish.Bare, 10, 0.66f);
            ink.Stroke(Form.Line(-70, 34, -40, 26, -10, 36, 24, 26, 68, 34), 7, Palette.Denim);
            ink.Paint(Form.Poly(40, -36, 66, 14, 16, 14), Palette.Brick, Finish.Flat);
        }
    }

    private static void Teapot(Ink ink, float x, float y)
    {
        Tone china = Palette.Linen;
        using var _ = ink.Posed(x, y, 8);
        // Both legs start at -70, inside the body, whose lower edge is at -60; the body is painted
        // later and hides the joints.
        ink.Stroke(Form.Line(-24, -70, -50, -36, -84, -40, -92, -18), 13, null, 1, 1);
        ink.Stroke(Form.Line(20, -70, 52, -40, 44, 0, 72, 0), 13, null, 1, 1);
        ink.Hoop(Form.Oval(-78, -132, 32, 36), 20, 10, china.Base);
        // The spout's width falls from 22 at the body to 11 at the tip.
        ink.Paint(Form.Ribbon(Form.Line(54, -110, 100, -130, 122, -180), t => 22 - 11 * t), china, Medium);
        ink.Paint(Form.Oval(0, -126, 78, 66), china, Large);
        ink.Paint(Form.Blob(-46, -190, -46, -190, -4, -226, 40, -204, 40, -204), Palette.Denim, Medium);
        foreach (int s in Sides)
            ink.Eye(20 + s * 24, -136, 17, Palette.Denim, china, 0, 0, 0.5f);
        ink.Fill(Form.Oval(22, -96, 12, 13), Palette.Ink);
    }

    private static void Broom(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y, -14);
        ink.Paint(Form.Ribbon(Form.Line(0, -100, 10, -240, -6, -380), _ => 11), Palette.Oak, Medium);
        // The bristles cover the lower end of the stick, and the binding further down covers the
        // top of the bristles.
        ink.Paint(Form.Poly(-24, -130, 24, -130, 84, -10, 30, 0, 0, -44, -30, 0, -80, -14), Palette.Ochre, Medium);
        ink.Strands(Form.Line(-16, -120, -64, -18), Form.Line(16, -120, 66, -16), 7, 4, Palette.Walnut);
        ink.Paint(Form.Box(-30, -140, 30, -116, 7), Palette.Brick, Fine);
        foreach (int s in Sides)
            ink.Eye(4 + s * 19, -310, 18, Palette.Leaf, Palette.Oak, 0.3f);
    }
}
