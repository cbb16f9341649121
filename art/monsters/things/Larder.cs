/*
 * Draws monsters made of food, one static method per monster, on the drawing surface passed in.
 * Each method opens a Standing scope, paints back to front around x = 0, and leaves joins to be
 * covered by the next shape. Body outlines that need inner shading are kept in a local, painted
 * once and then reused as a clip. Where several creatures share one picture, a changed copy of the
 * Beast gives each its own temper and leaves the caller's Beast as it was.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Food that has come alive.</summary>
internal static class Larder
{
    /// <summary>Monster 593: "The Baron of Beef".</summary>
    public static void Joint(Ink ink, Beast b)
    {
        Tone roast = Hex(0xA85C3C), fat = Hex(0xEBCB9C);
        using var _ = Standing(ink, 220);
        // The garnish rises slightly towards the ends, because i * i lifts the outer leaves by 9
        // (y = 419 against 428). The dish painted next covers the lower parts.
        for (int i = -3; i <= 3; i++)
            ink.Foliage(Form.Oval(i * 62, 428 - i * i, 42, 28), Leaf, 20, Trim);
        ink.Metal(Form.Blob(-226, 424, -226, 424, 0, 440, 226, 424, 226, 424, 150, 466, -150, 466), Silver, Mass);
        ThinArms(ink, b, 168, 320, roast, Gear.Cane);
        ink.Paint(Form.Blob(-186, 330, -160, 200, -60, 140, 80, 150, 174, 220, 190, 340, 140, 424, -130, 428), roast, Mass);
        ink.Paint(Form.Blob(-150, 212, -60, 134, 90, 142, 180, 230, 150, 240, 110, 206, 60, 220, 0, 190, -60, 214, -100, 200), fat, Detail);
        foreach (float x in new[] { -130f, 126, 162 })
        {
            // Math.Sign bows the string outward on either side of the centre: x = -130 bends to
            // -146, x = 126 to 142. The start drops with distance from the middle, where the roast
            // slopes away, for example to y = 206 at x = -130.
            var twine = Form.Line(x, 180 + Math.Abs(x) * 0.2f, x + Math.Sign(x) * 16, 300, x, 424);
            ink.Cord(twine, 12, 6, Linen);
        }
        Face(ink, b, -10, 280, 38, roast, Ochre);
        Wear(ink, b, 0, 156, 1.1f);
    }

    /// <summary>Monster 528: "The First Apple Seller".</summary>
    public static void Apple(Ink ink, Beast b)
    {
        Tone red = Hex(0xC43C34), flesh = Hex(0xF4E2AC);
        using var _ = Standing(ink, 170);
        ThinLegs(ink, 50, 430, Walnut);
        // Stalk and leaf come before the body, which covers the foot of the stalk at y = 160.
        ink.Limb(Walnut, 9, 13, 0, 4, 160, 0, 110, 24, 70);
        ink.Paint(Form.Blob(12, 108, 12, 108, -40, 50, -126, 62, -126, 62, -90, 120), Leaf, Detail);
        var body = Form.Blob(0, 150, 70, 116, 164, 150, 186, 270, 130, 410, 50, 440, 0, 426, -50, 440, -136, 410, -186, 270, -164, 150, -70, 116);
        ink.Paint(body, red, Mass);
        ink.Stroke(Form.Line(-152, 270, -146, 200, -110, 166), 17, Fade(Cream, 0.7f), 0.7f, 0.7f);
        // Where the first bite was, the seller has moved in.
        ink.Paint(Form.Blob(106, 150, 80, 200, 110, 230, 100, 270, 140, 296, 210, 300, 210, 140), flesh, Detail);
        Tone worm = Hex(0x9CBC5C);
        // The worm starts inside the pale bite and ends at (186, 110), where the head painted next
        // hides the open end of the limb.
        ink.Limb(worm, 25, 22, 2, 130, 244, 194, 244, 184, 170, 186, 110);
        ink.Paint(Form.Oval(184, 96, 42, 38), worm, Mass);
        // The with expression copies the Beast, so only the worm looks sly. The apple's own Face
        // call below still uses the caller's temper.
        Eyes(ink, b with { Temper = Temper.Sly }, 178, 90, 15, worm, Brick);
        ink.Stroke(Form.Line(160, 114, 180, 122, 200, 112), 5, null, 0.7f, 0.7f);
        // Wear is placed on the worm's head, at half scale, and not on the apple.
        Wear(ink, b, 188, 66, 0.5f);
        Face(ink, b, -44, 250, 33, red, Ochre);
    }

    /// <summary>Monster 557: "The Clutch".</summary>
    public static void Clutch(Ink ink, Beast b)
    {
        // The middle egg comes last in the array so that it overlaps its neighbours, and it alone
        // takes the temper of the Beast passed in.
        using var _ = Standing(ink, 210);
        (float X, float Y, float Lean, SKColor Shell, Temper Temper)[] eggs =
        [
            (-104, 240, -16, Hex(0xB4CCB8), Temper.Worried), (104, 232, 17, Hex(0xE0C0A0), Temper.Sleepy), (0, 200, 2, Cream, b.Temper)
        ];
        foreach (var (x, y, lean, shell, temper) in eggs)
        {
            // Disposed at the end of each round, so the next egg starts from the standing pose and
            // the leans do not add up.
            using var egg = ink.Posed(x, y, lean);
            ink.Paint(Form.Blob(0, -128, 76, -40, 84, 70, 0, 150, -84, 70, -76, -40), shell, Mass);
            ink.Spots(Form.Box(-60, 50, 70, 130), 7, 12, ((Tone)shell).Dark);
            Face(ink, b with { Temper = temper }, -4, -20, 24, shell, Brick);
            // An x of exactly 0 identifies the middle egg. If it is moved sideways this test must
            // change too, or it gets a cracked edge instead of Wear.
            if (x == 0)
                Wear(ink, b, 0, -112, 0.85f);
            else
                ink.Stroke(Form.Line(-46, -70, -20, -54, -20, -54, 4, -78, 4, -78, 24, -56, 24, -56, 50, -72), 6, null, 0.7f, 0.7f);
        }
        // The fourth is ahead of its time.
        ink.Limb(Moss, 15, 13, 0, 176, 350, 214, 300, 200, 250);
        ink.Hand(200, 234, 32, Moss, 100, Bone);
        // Painted after the eggs and the green arm so that their lower ends disappear into it.
        var nest = Form.Blob(-214, 330, -214, 330, -100, 360, 0, 350, 100, 362, 214, 326, 214, 326, 180, 440, 90, 470, -90, 470, -180, 440);
        ink.Paint(nest.Tufts(3, 32, 14), Walnut, Mass);
        // The twigs look scattered but come out the same on each call. The remainder is taken
        // before the addition: i = 1 adds 41 to the first y, i = 2 adds 82 % 60 = 22, i = 3 adds
        // 3.
        for (int i = 0; i < 22; i++)
            ink.AddStroke(Form.Line(-186 + i * 17, 372 + i * 41 % 60, -160 + i * 17, 364 + i * 29 % 70, -126 + i * 15, 378 + i * 37 % 62), 8,
                0.5f, 0.3f);
        // AddStroke was given no colour; it arrives with this call, which therefore has to follow
        // the loop.
        ink.FlushStrokes(Pine);
    }

    /// <summary>Monster 241: "The Root of All Evil".</summary>
    public static void Root(Ink ink, Beast b)
    {
        Tone peel = Hex(0xA04468), pale = Hex(0xE8CFAE);
        using var _ = Standing(ink, 200);
        // Outer leaves come first so the two inner, longer ones overlap them. The fourth argument
        // of Posed scales the whole leaf, so 1.05 stretches its height of 190 to about 200.
        foreach (var (turn, length) in new[] { (-42f, 0.8f), (38f, 0.86f), (-16f, 1.05f), (14f, 1f) })
            using (ink.Posed(0, 130, turn, length))
            {
                ink.Paint(Form.Blob(-11, 10, -13, -60, -52, -110, -30, -176, 10, -190, 44, -150, 40, -96, 13, -60, 11, 10), Leaf, Detail);
                ink.Stroke(Form.Line(0, 0, 0, -80, 6, -166), 9, peel.Base, 1, 0.3f);
            }
        // Three roots per side, each starting 30 further out and 30 higher than the last, and 2
        // thinner. They end at one ground line, y = 466, and the body covers where they begin.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                ink.Limb(pale.Darker(side < 0 ? 0.25f : 0), 22 - i * 2, 6, 2, side * (20 + i * 30), 380 - i * 30, side * (60 + i * 54), 412 - i * 14,
                    side * (56 + i * 62), 452, side * (96 + i * 56), 466);
        foreach (int side in Sides)
        {
            ink.Limb(pale, 19, 13, 2, side * 130, 260, side * 190, 290, side * 208, 220);
            ink.Hand(side * 210, 200, 38, pale, side < 0 ? 70 : 110);
        }
        var body = Form.Blob(0, 108, 110, 124, 164, 210, 132, 320, 60, 386, 14, 450, 14, 450, -40, 390, -130, 320, -164, 210, -110, 124);
        ink.Paint(body, peel, Mass);
        // The pale patch is a rough shape wider than the body; the clip gives it the outline of
        // the tapering root.
        using (ink.Within(body))
            ink.Fill(Form.Blob(-180, 340, -60, 356, 40, 338, 180, 350, 180, 470, -180, 470), pale.Base);
        Face(ink, b, -8, 214, 40, peel, Ochre);
        foreach (var (x, y) in new[] { (-110f, 426f), (86f, 440f), (150f, 416f) })
            ink.Rivet(x, y, 17, Gold);
        Wear(ink, b, 0, 118, 1.05f);
    }

    /// <summary>Monster 1122: "The Jelly".</summary>
    public static void Jelly(Ink ink, Beast b)
    {
        Tone jelly = Hex(0xD05878);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Oval(0, 432, 214, 36), Linen, Mass);
        ink.Contour(Form.Oval(0, 428, 170, 22), 4, Denim);
        // The outline steps in at each tier and lists its right side as a mirror of the left, so a
        // change to one point needs the same change to its partner.
        var mould = Form.Blob(-166, 424, -176, 350, -130, 330, -146, 236, -96, 216, -100, 140, 0, 116, 100, 140, 96, 216, 146, 236, 130, 330, 176,
            350, 166, 424, 0, 440);
        ink.Paint(mould, jelly, Mass);
        using (ink.Within(mould))
        {
            // Streaks spread with the mould: at i = 3 the line runs from x = 78 at the top to 156
            // at the bottom.
            for (int i = -3; i <= 3; i++)
                ink.Stroke(Form.Line(i * 26, 130, i * 40, 230, i * 52, 440), 9, Fade(jelly.Dark, 0.5f), 0.8f, 0.8f);
            ink.Stroke(Form.Line(-136, 390, -130, 352, -100, 330), 15, Fade(Cream, 0.8f), 0.7f, 0.7f);
            ink.Stroke(Form.Line(-100, 290, -104, 250, -76, 226), 13, Fade(Cream, 0.8f), 0.7f, 0.7f);
        }
        ThinArms(ink, b, 140, 300, jelly, Gear.Held(Belongings.Balloons));
        Face(ink, b, -2, 268, 35, jelly, Ochre);
        // Drawn late because it hides the top edge of the mould, at y = 116.
        ink.Paint(Form.Blob(-80, 130, -40, 84, 0, 90, 40, 70, 84, 130, 40, 146, -40, 146), Cream, Detail);
        Wear(ink, b, 0, 96, 0.9f);
    }

    /// <summary>Monster 142: "Hot Hildegard".</summary>
    public static void Chilli(Ink ink, Beast b)
    {
        Tone red = Hex(0xD03C30);
        using var _ = Standing(ink, 130);
        ink.Limb(Leaf, 13, 9, 0, 10, 100, 0, 50, 40, 26);
        ThinLegs(ink, 40, 420, red);
        // Only the outline is made here. It is painted after the arms, so the pod covers their
        // shoulders.
        var pod = Form.Blob(-80, 110, 20, 80, 116, 120, 130, 230, 90, 350, 0, 430, -120, 450, -186, 410, -186, 410, -110, 400, -70, 340, -90, 220);
        ThinArms(ink, b, 106, 250, red, Gear.Held(Belongings.Bonfire));
        ink.Paint(pod, red, Mass);
        ink.Stroke(Form.Line(100, 160, 108, 230, 84, 310), 15, Fade(Cream, 0.75f), 0.6f, 0.4f);
        // The scalloped cap hides the joint between stalk and pod, so it must follow both.
        ink.Paint(Form.Blob(-96, 120, -60, 84, 10, 70, 90, 84, 126, 126, 126, 126, 80, 124, 50, 150, 20, 122, -20, 150, -50, 122, -96, 144, -96,
            144), Leaf, Detail);
        Face(ink, b, -4, 214, 34, red, Ochre);
        Wear(ink, b, 20, 84, 0.8f);
    }
}
