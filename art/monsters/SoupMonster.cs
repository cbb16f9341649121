/*
 * Renders a soup creature in its cauldron as a square image. Render sets up the canvas, the shadow
 * and the direction, then Paint draws the figure from back to front in coordinates that always
 * look left. The seed picks the colour of the soup, and hurt changes only the eyes.
 */
namespace VantorGames.Art.Monsters;

/// <summary>A cauldron whose contents have been left alone for too long. The seed decides the soup.</summary>
public static class SoupMonster
{
    /// <summary>512 units wide and high, standing on the lower edge, looking to the left; hurt ones shut their eyes.</summary>
    public static SKImage Render(int seed, int size, bool facesRight = false, bool hurt = false) => Studio.Figure(size, size, seed, ink =>
    {
        ink.CastShadow(262, 478, 200, 30, 0.6f);
        // Facing right is an exact mirror image within 512 units: x lands on 60 + 0.84x or on 452
        // - 0.84x, and the two add up to 512. The shadow is cast before this and stays put.
        using var _ = ink.Posed(facesRight ? 452 : 60, 76, 0, facesRight ? -0.84f : 0.84f, 0.84f);
        Paint(ink, seed, hurt);
    }, 512, 6);

    private static void Paint(Ink ink, int seed, bool hurt)
    {
        Tone soup = new Dice(seed).Pick(Palette.Hex(0x8FA845), Palette.Hex(0xC9772E), Palette.Hex(0x9C4A3C)), iron = Palette.Hex(0x4E4A58);
        // Arms of soup: one swings a ladle, one shakes a fist.
        ink.Paint(Form.Ribbon(Form.Line(380, 210, 446, 190, 470, 120, 440, 84), t => 27 - 8 * t), soup.Darker(0.2f), new(5.5f, 14, 4, 0));
        ink.Paint(Form.Oval(438, 76, 36, 32).Wobble(3, 5, 18), soup.Darker(0.1f), new(5.5f, 13, 4, 0));
        // The feet come before the pot, which then covers their upper ends.
        foreach (float x in new[] { 150f, 366f }) ink.Paint(Form.Blob(x - 26, 430, x - 26, 430, x + 26, 430, x + 26, 430, x + 18, 486, x + 18, 486, x - 18,
            486, x - 18, 486), iron.Darker(0.4f), new(5.5f, 12, 3, 0));
        // The head that rises from the pot.
        var head = Form.Blob(104, 250, 84, 170, 120, 84, 170, 60, 200, 88, 236, 40, 290, 34, 318, 72, 366, 78, 410, 150, 404, 250, 260, 284);
        // The flat lower edge of the head, down to 284, vanishes later behind the pot and its rim.
        ink.Paint(head, soup, new(6, 32, 8, 0.5f));
        ink.Fill(Form.Blob(128, 170, 140, 112, 172, 90, 160, 130, 146, 190), Palette.Fade(Palette.Cream, 0.5f));
        // The third value picks the morsel: 0 a ringed slice, 1 a leaf, anything else a bone. The
        // bone's two knobs centre on x - 8 because its shaft bends to the left at the top.
        foreach (var (x, y, kind) in new[] { (330f, 118f, 0), (360f, 190f, 1), (262f, 74f, 2), (130f, 226f, 0) })
            if (kind == 0) { ink.Paint(Form.Oval(x, y, 22, 22), Palette.Pumpkin, new(4, 6, 2, 0)); ink.Contour(Form.Oval(x, y, 11, 11), 3,
                Palette.Fade(Palette.Brick, 0.8f)); }
            else if (kind == 1) ink.Paint(Form.Blob(x - 26, y, x, y - 16, x + 26, y + 4, x, y + 14), Palette.Leaf, new(4, 6, 2, 0));
            else { ink.Paint(Form.Ribbon(Form.Line(x - 6, y + 24, x + 4, y - 20, x - 6, y - 58), t => 9), Palette.Bone, new(4.4f, 5, 2, 0));
                foreach (int s in new[] { -1, 1 }) ink.Paint(Form.Oval(x - 8 + s * 9, y - 62, 11, 10), Palette.Bone, new(4.4f, 5, 2, 0)); }
        // The sign d flips the shut eyes, so that their points face each other like > and <.
        if (hurt)
            foreach (var (x, y, d) in new[] { (178f, 158f, 1), (262f, 160f, -1) })
                ink.Stroke(Form.Line(x - 26 * d, y - 22, x - 26 * d, y - 22, x + 22 * d, y, x + 22 * d, y, x - 26 * d, y + 24), 11, null, 0.9f, 0.9f);
        else
        {
            ink.Eye(176, 158, 34, Palette.Brick, soup, 0.3f, 18, slit: true);
            ink.Eye(264, 160, 42, Palette.Brick, soup, 0.3f, -18, slit: true);
        }
        ink.Maw(Form.Blob(140, 216, 140, 216, 214, 226, 300, 210, 300, 210, 282, 262, 214, 276, 158, 262), 6, 4, 22);
        // The pot, and what runs over its rim.
        var pot = Form.Blob(74, 262, 74, 262, 446, 262, 446, 262, 470, 350, 420, 440, 260, 472, 100, 440, 50, 350);
        ink.Metal(pot, iron, new(6.5f, 34, 7, 0.6f));
        // The rim hides the pot's straight top edge at 262 and the lower lip of the mouth, so it
        // has to follow both.
        ink.Paint(Form.Blob(56, 246, 56, 246, 260, 268, 464, 246, 464, 246, 468, 286, 468, 286, 260, 310, 52, 286, 52, 286), iron.Lighter(0.2f), new(6, 12, 4,
            0));
        // Painted after the rim so that the soup runs over it. A drop of 96 ends at 296 + 96 =
        // 392.
        foreach (var (x, drop) in new[] { (110f, 60f), (214f, 96f), (330f, 50f), (402f, 88f) })
            ink.Paint(Form.Blob(x - 30, 250, x + 30, 250, x + 22, 286, x + 16, 280 + drop, x, 296 + drop, x - 16, 280 + drop, x - 22, 286), soup, new(5, 10, 4,
                0));
        // A wide stroke with a brass one of 9 on top leaves (16 - 9) / 2 = 3.5 units of outline on
        // either side.
        foreach (float x in new[] { 84f, 436f }) { ink.Contour(Form.Oval(x, 338, 26, 30), 16); ink.Contour(Form.Oval(x, 338, 26, 30), 9, Palette.Brass); }
        // The ladle everybody is looking for.
        using (ink.Posed(56, 196, -34))
        {
            // The origin of this pose lies where the fist will be, so the ladle can be turned
            // without leaving the hand. The arm and fist are painted afterwards and close over the
            // handle.
            ink.Paint(Form.Box(-8, -120, 8, 92, 6), Palette.Silver, new(5, 7, 3, 0));
            ink.Metal(Form.Blob(-48, -118, -48, -118, 48, -118, 48, -118, 42, -168, 0, -186, -42, -168), Palette.Silver, new(5.5f, 14, 4, 0));
        }
        ink.Paint(Form.Ribbon(Form.Line(120, 236, 76, 250, 56, 214), t => 26 - 5 * t), soup, new(5.5f, 13, 4, 0));
        ink.Paint(Form.Oval(56, 204, 31, 29).Wobble(5, 4, 16), soup, new(5.5f, 12, 4, 0));
    }
}
