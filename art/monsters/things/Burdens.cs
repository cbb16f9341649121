/*
 * Draws the heavy monsters, each as one method that takes the ink and the beast and can serve as a
 * Body. Shapes are laid down from back to front, so the order of the calls decides what covers
 * what, and faces and hats come after the surface they sit on. The y axis points down, with the
 * ground near 470. LastStraw is built on Camel, so a change to the camel shows in both.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>The heavy ones, who end an act of the portal.</summary>
internal static class Burdens
{
    /// <summary>Of the one who carries it only the legs are left to see.</summary>
    public static void DeadWeight(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 210);
        ThinLegs(ink, 50, 400, Denim);
        ThinArms(ink, b, 140, 250, Iron);
        ink.Hoop(Form.Oval(0, 84, 52, 52), 36, 24, Steel);
        // Comes after the hoop, whose lowest 20 units (116 to 136) it hides, so that the ring
        // seems to be sunk into the iron.
        ink.Metal(Form.Poly(-116, 116, 116, 116, 184, 390, -184, 390), Iron, Mass);
        ink.Metal(Form.Box(-194, 366, 194, 404, 8), Brass, Detail);
        Face(ink, b, -10, 216, 36, Iron, Ember);
    }

    public static void Doorstop(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 230);
        Put(ink, Belongings.Door, 150, 440, 1.7f, 4);
        // The far horn goes in before the wedge and the near one after it, which gives the head
        // its depth.
        ink.Horn(Form.Line(40, 250, 10, 190, 24, 130), 22, Bone, 3);
        // The dark slab reaches x 190 and the front only 150, so a strip of 40 stays in view as
        // the wedge's thickness.
        ink.Paint(Form.Poly(-230, 440, 130, 190, 190, 214, 190, 466, -220, 466), ((Tone)Brick).Darker(0.5f), Mass);
        var wedge = Form.Poly(-230, 446, 140, 196, 150, 470, -230, 470);
        ink.Paint(wedge, Brick, Mass);
        // The grain is clipped to the wedge. The clip must end before the near horn, whose tip
        // lies outside the outline.
        using (ink.Within(wedge))
            ink.Strands(Form.Line(-230, 450, 150, 220), Form.Line(-230, 466, 150, 456), 7, 4, Wine);
        ink.Horn(Form.Line(112, 230, 130, 160, 104, 100), 26, Bone, 3);
        Face(ink, b, 50, 340, 32, Brick, Candle);
    }

    public static void LastStraw(Ink ink, Beast b)
    {
        Camel(ink, b);
        // Camel has closed its Standing frame by now, so the straw is placed in the caller's
        // coordinates, on top of all the rest.
        Rod(ink, Candle, 4, 286, 40, 326, 30, 372, 6);
    }

    public static void Camel(Ink ink, Beast b)
    {
        Tone coat = Pine;
        using var _ = Standing(ink, 210);
        // Its knees are giving way.
        foreach (var (x, splay, shade) in new[] { (-10f, -40f, 0.4f), (120f, 20f, 0.4f), (-50f, -70f, 0f), (160f, 50f, 0f) })
        {
            // The knee moves against the foot by a fifth of the splay: with x -50 and splay -70 it
            // is at -36 and the foot at -120. The two shaded legs come first, as the far ones.
            ink.Limb(coat.Darker(shade), 24, 13, 1, x, 330, x - splay * 0.2f, 400, x + splay, 456);
            ink.Paint(Form.Oval(x + splay - 6, 460, 28, 13), Walnut, Trim);
        }
        Rod(ink, coat, 8, 196, 290, 226, 320, 222, 370);
        ink.Merge(coat, Mass, Form.Oval(60, 300, 146, 72), Form.Oval(4, 236, 52, 70), Form.Oval(128, 236, 52, 70),
            Form.Ribbon(Form.Line(-40, 310, -130, 290, -150, 210, -140, 140).Resample(24), t => 44 - 16 * t));
        ink.Drape(Form.Poly(30, 226, 104, 226, 120, 350, 14, 350), Wine, Form.Line(44, 236, 34, 344), Form.Line(92, 236, 104, 344), 3, Detail);
        // The lower bales meet at x 66, and the third sits centred over that seam, overlapping
        // them by 2 units.
        foreach (var (x, y) in new[] { (6f, 170f), (126f, 170f), (66f, 100f) })
        {
            ink.Paint(Form.Box(x - 60, y - 36, x + 60, y + 36, 12).Tufts((int)x, 20, 6), Gold, Detail);
            foreach (int side in Sides)
                ink.Stroke(Form.Line(x + side * 26, y - 36, x + side * 26, y + 36), 7, Walnut, 1, 1);
        }
        ink.Paint(Form.Oval(-84, 92, 24, 13).Turn(-30, -84, 92), coat.Darker(0.3f), Trim);
        ink.Merge(coat, Mass, Form.Oval(-146, 120, 62, 52), Form.Oval(-196, 152, 56, 38));
        Eyes(ink, b, -146, 106, 21, coat, Walnut);
        ink.Fill(Form.Oval(-228, 138, 7, 5), Palette.Ink);
        b.Mouth(ink, Form.Blob(-240, 162, -240, 162, -200, 164, -150, 154, -150, 154, -186, 188, -224, 184), 3, 2, 12);
        Wear(ink, b, -140, 76, 0.6f);
    }
}
