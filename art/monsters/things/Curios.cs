/*
 * Draws parcels, vessels, a wind, a ring and other odd things, each by a method that fits Body;
 * Wind is a factory that returns such a Body for a colour. Shapes are painted from back to front,
 * and lids, bows and eyes that tilt together share one Posed frame. Several outlines are kept in a
 * variable because they are used again, as a clip, a highlight or a path for creases. Scattered
 * details come from arithmetic on the loop counter, so a redraw places them the same way.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Parcels, airs and other things that should have kept still.</summary>
internal static class Curios
{
    public static Body Wind(SKColor colour) => (ink, b) =>
    {
        Tone air = colour;
        using var _ = Standing(ink, 110);
        // Runs from the tip of the whirl upwards, so that each wider ring covers the one below:
        // half as wide as 24 at y 450, as 124 at y 270.
        for (int i = 5; i >= 0; i--)
        {
            var ring = Form.Oval(20 + MathF.Sin(i * 1.1f) * 26, 270 + i * 36, 124 - i * 20, 30 - i * 2).Turn(-6, 0, 300);
            // Odd rings are darker, 0.26 against 0.1, which keeps them apart although they
            // overlap.
            ink.Paint(ring, air.Darker(0.1f + i % 2 * 0.16f), Detail);
        }
        foreach (var (x, y, turn) in new[] { (-170f, 340f, 30f), (190f, 310f, -40f), (140f, 410f, 70f) })
            ink.Paint(Form.Blob(-22, 0, -22, 0, 0, -12, 22, 0, 22, 0, 0, 12).Turn(turn, 0, 0).Move(x, y), Pumpkin, Trim);
        for (int i = 0; i < 3; i++)
            ink.Limb(air, 22, 5, 0, 100, 110 + i * 54, 180, 124 + i * 54, 226, 96 + i * 56, 206, 76 + i * 58);
        ink.Paint(Form.Oval(-10, 170, 156, 112).Tufts(2, 70, 20, round: true), air, Mass);
        Face(ink, b, -34, 146, 32, air, Denim);
        Wear(ink, b, -10, 72);
    };

    public static void Parcel(Ink ink, Beast b)
    {
        Tone wrap = b.Pick(Teal, Plum, Brick), band = b.Pick(Rose, Gold, Cream);
        using var _ = Standing(ink, 190);
        ThinLegs(ink, 76, 420, Soot);
        // Only an even Variant carries the bomb; an odd one passes null for the gear.
        ThinArms(ink, b, 140, 330, wrap, b.Variant % 2 == 0 ? Gear.Held(Belongings.Bomb) : null);
        // The mouth is the gap between box and lid. It runs from 204 to 292, and both are painted
        // over its edges later, so that about 210 to 286 stays open.
        ink.Maw(Form.Box(-134, 204, 134, 292, 8), 7, 7, 30);
        var box = Form.Poly(-146, 286, 146, 292, 136, 432, -138, 432);
        ink.Paint(box, wrap, Mass);
        ink.Spots(box, 16, 11, wrap.Light);
        ink.Paint(Form.Box(-28, 288, 20, 432), band, Trim);
        // The origin is on the lower edge of the lid. Bow, lid and eyes are drawn in this frame
        // and tilt together; to open the mouth wider, move the frame and not the shapes. The lid
        // comes after the bow and hides its foot.
        using var lid = ink.Posed(0, 206, 3);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(0, -110, 0, -110, s * 60, -186, s * 120, -170, s * 100, -116), band, Detail);
            ink.Fill(Form.Oval(s * 66, -140, 24, 12).Turn(-s * 26, s * 66, -140), band.Dark);
        }
        ink.Paint(Form.Oval(0, -120, 26, 22), band, Detail);
        ink.Paint(Form.Box(-162, -110, 162, 4, 8), wrap.Lighter(0.2f), Mass);
        Eyes(ink, b, -8, -44, 31, wrap, Ochre);
    }

    public static void SweetTin(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 200);
        Put(ink, Clutter.Lollipop, 110, 330, 0.8f, 26);
        ThinArms(ink, b, 160, 370, Brass);
        ink.Maw(Form.Box(-160, 204, 160, 350, 20), 8, 0, 44);
        // The sweets lie in the mouth but are drawn before the tin, whose edge hides their lower
        // parts. Every second one is 8 lower, and the four colours repeat.
        for (int i = 0; i < 7; i++)
            ink.Gem(-126 + i * 42, 318 + i % 2 * 8, 25, new[] { Rose, Fel, Candle, Arcane }[i % 4]);
        var tin = Form.Blob(-172, 316, -172, 316, 0, 340, 172, 316, 172, 316, 168, 450, 168, 450, 0, 474, -168, 450, -168, 450);
        ink.Metal(tin, Rose, Mass);
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(i * 66, 346 - i * i * 4, i * 66, 464 - i * i * 4), 24, Cream, 1, 1);
        Rod(ink, Gold, 9, -174, 318, 0, 342, 174, 318);
        Rod(ink, Gold, 9, -170, 448, 0, 468, 170, 448);
        using var lid = ink.Posed(0, 206, -2);
        ink.Rivet(0, -140, 20, Gold);
        ink.Metal(Form.Blob(-176, 0, -176, 0, -150, -90, 0, -130, 150, -90, 176, 0, 176, 0), Rose, Mass);
        Rod(ink, Gold, 10, -180, 0, 0, 8, 180, 0);
        Eyes(ink, b, -8, -52, 32, Rose, Teal);
    }

    public static void Trunk(Ink ink, Beast b)
    {
        Tone hide = Hex(0x9490A0);
        using var _ = Standing(ink, 210);
        foreach (int s in Sides)
        {
            // The case runs from -136 to 164, so its middle is at x 14 and not at 0. The legs
            // allow for it with uneven edges: 64 to 146 on one side, -116 to -34 on the other. The
            // ears are moved by 10 for the same reason.
            ink.Paint(Form.Box(s * 90 - 26, 380, s * 90 + 56, 470, 18), hide, Mass);
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Oval(s * 90 - 10 + i * 25, 460, 11, 10), Bone, Trim);
            ink.Paint(Form.Blob(s * 120, 150, s * 200, 96, s * 236, 190, s * 200, 310, s * 130, 280).Move(10, 0).Wobble(s, 4), hide, Mass);
        }
        ink.Paint(Form.Box(-136, 120, 164, 400, 44), Leather, Mass);
        foreach (float x in new[] { -104f, 128 })
        {
            ink.Paint(Form.Box(x - 13, 122, x + 13, 398, 4), Bog, Trim);
            ink.Metal(Form.Box(x - 18, 270, x + 18, 306, 5), Brass, Trim);
        }
        ink.Paint(Form.Oval(74, 356, 30, 20).Turn(-14, 74, 356), Teal, Trim);
        Eyes(ink, b, 6, 200, 29, Leather, Ochre);
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 50, 290, s * 74, 344, s * 66 - 56, 374), 18, Bone, 1);
        // One line serves both the tapering nose and its creases, so they stay together when its
        // points change. It is drawn after the tusks and lies over them.
        var nose = Form.Line(4, 230, -6, 330, -70, 410, -160, 400, -196, 330);
        ink.Paint(Form.Ribbon(nose.Resample(30), t => 42 - 20 * t), hide, Mass);
        for (int i = 1; i < 9; i++)
        {
            // Takes eight points along the nose and leaves out both ends. The crease is turned
            // around its own origin first and moved afterwards; the other way round, the turn
            // would swing it away from the nose.
            var (at, angle) = nose.Along(i / 9f);
            ink.Stroke(Form.Line(0, -18, 5, 0, 0, 18).Turn(angle, 0, 0).Move(at.X, at.Y), 4.6f);
        }
        Wear(ink, b, 14, 130);
    }

    /// <summary>A specimen that is kept in spirits: a brain, with one eye or two.</summary>
    public static void Jar(Ink ink, Beast b)
    {
        Tone brine = b.Pick(Hex(0x8CC08C), Hex(0x84B8C4));
        using var _ = Standing(ink);
        ThinLegs(ink, 66, 420, Iron);
        ThinArms(ink, b, 130, 320, Iron, Gear.Held(Belongings.Potion));
        var glass = Form.Box(-136, 96, 136, 410, 56);
        ink.Paint(glass, brine, Mass);
        // Who has passed the exam was kept for the brain, the others for the look on their face.
        if (b.Hat is null)
        {
            // Without a hat the jar holds a single big eyeball: the nerve goes in first so that
            // the ball hides its root, then the veins, then the one eye at the centre of the ball.
            ink.Limb(Brick, 17, 8, 0, 40, 290, 66, 336, 20, 380);
            ink.Paint(Form.Oval(-4, 232, 104, 100), Cream, Mass);
            foreach (var (x, y, turn) in new[] { (66f, 180f, 0f), (82f, 236f, 40f), (62f, 290f, 80f) })
                ink.Stroke(Form.Line(0, 0, -18, 8, -30, -4, -46, 6).Turn(turn, 0, 0).Move(x, y), 5, Brick, 0.3f, 0.7f);
            b.Eye(ink, -24, 232, 64, Cream, Teal, 1, 0);
        }
        else
        {
            // With a hat it holds a brain with a pair of eyes. The three strands start inside the
            // oval that is painted next, so that they seem to hang from it.
            for (int i = -1; i <= 1; i++)
                ink.Limb(Rose, 13, 5, 0, i * 30, 270, i * 52 + 14, 326, i * 60 - 10, 376);
            ink.Paint(Form.Oval(0, 220, 104, 80).Tufts(2, 40, 10, round: true), Rose, Detail);
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(-80 + i * 30, 190, -66 + i * 26, 172, -72 + i * 28, 158).Wobble(i, 5, 14), 5, Wine);
            Eyes(ink, b, -6, 232, 27, Rose, Teal);
        }
        for (int i = 0; i < 5; i++)
            ink.Contour(Form.Oval(96 - i % 2 * 18, 360 - i * 22, 8 - i, 8 - i), 3, Cream);
        ink.Stroke(Form.Line(-112, 330, -116, 200, -100, 136), 13, Fade(Cream, 0.7f));
        ink.Metal(Form.Box(-144, 392, 144, 428, 10), Brass, Detail);
        ink.Metal(Form.Box(-116, 70, 116, 110, 10), Brass, Detail);
        Wear(ink, b, 0, 76, 0.9f);
    }

    public static void Ring(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        for (int i = -3; i <= 3; i++)
            Put(ink, Tongue, MathF.Sin(i * 0.8f) * 150, 296 - MathF.Cos(i * 0.8f) * 150, 1, i * 20);
        var hoop = Form.Oval(0, 296, 140, 142);
        ink.Hoop(hoop, 72, 58, Ember);
        ink.Contour(hoop.Move(-4, -5), 38, Gold);
        ink.Maw(Form.Oval(0, 296, 108, 110), 6, 6, 44);
        ink.Metal(Form.Poly(-130, 170, -150, 90, -84, 30, 84, 30, 150, 90, 130, 170, 0, 196), Gold, Mass);
        ink.Paint(Form.Poly(-108, 154, -122, 96, -72, 52, 72, 52, 122, 96, 108, 154, 0, 174), Brick, Detail);
        Eyes(ink, b, 0, 118, 30, Brick, Candle);

        // Draws a flame around the origin, where Put can place and turn it. The ember inside is
        // the same outline scaled towards that origin, so the two keep their shape together.
        static void Tongue(Ink ink)
        {
            var flame = Form.Blob(-44, 10, -36, -50, 4, -84, 0, -130, 0, -130, 44, -66, 44, 10);
            ink.Paint(flame, Brick, Trim);
            ink.Fill(flame.Scale(0.6f, 0.66f, 0, 0), Ember);
        }
    }

    public static void Glove(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Hex(0x646074), Leather);
        using var _ = Standing(ink);
        for (int i = 0; i < 4; i++)
            using (ink.Posed(-78 + i * 54, 230, -20 + i * 13))
            {
                // Measured from 1.4 and not from the middle, so that no two fingers are equally
                // long: about 139, 161, 157 and 135.
                float length = 170 - Math.Abs(i - 1.4f) * 22;
                ink.Horn(Form.Line(0, 20 - length, -8, -34 - length), 18, Steel, 0);
                // Goes from the tip down to the base, so each lower segment overlaps the one above
                // it by 16 units, like plates of armour. The claw was drawn before and is held by
                // the last segment.
                for (int joint = 2; joint >= 0; joint--)
                    ink.Metal(Form.Box(-26, -length * (joint + 1) / 3, 26, 16 - length * joint / 3, 18), hide, Detail);
            }
        ink.Limb(hide, 36, 26, 2, -80, 350, -160, 310, -190, 236);
        // The palm starts at y 196, above the finger roots at 230, and must come after the fingers
        // and the thumb to hide where they begin.
        ink.Metal(Form.Box(-116, 196, 120, 400, 56), hide, Mass);
        ink.Metal(Form.Poly(-92, 386, 96, 386, 134, 470, -130, 470), hide.Darker(0.25f), Detail);
        for (int i = -2; i <= 2; i++)
            ink.Rivet(i * 44, 440, 9, Gold);
        Face(ink, b, -2, 266, 29, hide, Ember);
    }

    public static void Minster(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        foreach (int s in Sides)
        {
            ink.Limb(Stone, 36, 30, 3, s * 70, 360, s * 100, 410, s * 96, 456);
            ink.Paw(s * 96 + 14, 470, 64, Stone);
            ink.Limb(Stone, 22, 20, 3, s * 140, 220, s * 206, 260, s * 212, 330);
            ink.Fist(s * 212, 346, 34, Stone, -90);
            // The towers come after the arms and legs and hide where those join. The spire's tip
            // is 8 units further out than the tower's middle, so both lean slightly apart.
            ink.Masonry(Area(s * 116 - 42, 120, s * 116 + 42, 390), Stone, 9, 44, Trim);
            ink.Paint(Form.Poly(s * 116 - 54, 124, s * 124, 0, s * 116 + 54, 124), Teal, Detail);
            ink.Paint(Form.Blob(-15, 60, -15, 60, -15, 14, 0, -6, 0, -6, 15, 14, 15, 60, 15, 60).Move(s * 122, 150), Candle, Trim);
        }
        ink.Paint(Form.Poly(-90, 394, -90, 160, 0, 74, 90, 160, 90, 394), Plaster, Mass);
        Rod(ink, Teal, 10, -100, 166, 0, 70, 0, 70, 100, 166);
        ink.Paint(Form.Oval(0, 196, 58, 58).Tufts(1, 30, 8, round: true), Plum, Detail);
        // The round window is the only eye, with the same centre as the plum ring behind it; move
        // both together. The doorway below is the mouth.
        b.Eye(ink, 0, 196, 42, Plaster, Ember, 1);
        ink.Maw(Form.Blob(-66, 388, -66, 388, -62, 310, 0, 270, 62, 310, 66, 388, 66, 388), 5, 4, 28);
    }

    public static void Millstone(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 200);
        ThinLegs(ink, 76, 410, Walnut);
        ThinArms(ink, b, 160, 280, Stone);
        // The same stone again, darker and further right: it reaches x 192 and the front only 152,
        // which leaves an edge of 40 as its thickness.
        ink.Paint(Form.Oval(26, 246, 166, 176), ((Tone)Stone).Darker(0.5f), Mass);
        ink.Paint(Form.Oval(-8, 246, 160, 176).Wobble(2, 4), Stone, Mass);
        for (int i = 0; i < 16; i++)
            ink.Stroke(Form.Line(0, -160, 14, -118).Turn(i * 22.5f, 0, 0).Scale(0.92f, 1, 0, 0).Move(-8, 246), 6, InkSoft);
        Eyes(ink, b, -12, 196, 31, Stone, Ember);
        ink.Maw(Form.Box(-66, 254, 44, 342, 14), 4, 4, 24);
        Wear(ink, b, 0, 86, 0.9f);
    }

    /// <summary>Monster 517: "The Grasping One".</summary>
    public static void Hoard(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 230);
        foreach (var (x, top, turn) in new[] { (-150f, 190f, 70f), (-80f, 110f, 80f), (10f, 74f, 90f), (96f, 116f, 100f), (166f, 196f, 112f) })
        {
            // The arms start closer together than they end, at 0.8 and 1.1 times x: for -150 the
            // root is at -120 and the hand at -165. The heap drawn later covers the roots at y
            // 350.
            ink.Limb(Moss, 19, 14, 3, x * 0.8f, 350, x * 1.1f + 14, (350 + top) / 2, x * 1.1f, top + 20);
            ink.Hand(x * 1.1f, top, 42, Moss, turn, Bone);
        }
        ink.Gem(10, 40, 24, Arcane);
        var heap = Form.Blob(-230, 464, -230, 464, -180, 370, -110, 270, 0, 226, 110, 270, 184, 370, 234, 464, 234, 464);
        ink.Paint(heap.Tufts(3, 34, 9, round: true), Gold, Mass);
        for (int i = 0; i < 34; i++)
        {
            // Spreads the coins by remainders instead of chance, with x from -180 to 189 and y
            // from 290 to 455.
            var (x, y) = (-180 + i * 83 % 370, 290 + i * 47 % 166);
            // Skips coins that would lie above the slope of the heap or on the face, which is
            // centred on x -8. With i = 2 the coin falls at (-14, 384), on the face, and is left
            // out; with i = 3 it falls at (69, 431), just below that zone, and is drawn.
            if (y < 250 + Math.Abs(x) * 0.94f || Math.Abs(x + 8) < 96 && y < 430)
                continue;
            ink.Paint(Form.Oval(x, y, 22, 14).Turn(i * 31 % 40 - 20, x, y), ((Tone)Gold).Lighter(i % 3 * 0.25f), Trim);
        }
        Face(ink, b, -8, 326, 36, Gold, Brick);
    }

    /// <summary>Monster 1116: "The Failed Experiment".</summary>
    public static void Flask(Ink ink, Beast b)
    {
        Tone glass = Hex(0xA8C8C0), brew = Hex(0x9CBC3C);
        using var _ = Standing(ink, 180);
        // Both arms start in the neck at (0, 110) and are drawn before the glass, which hides
        // their roots.
        ink.Limb(brew, 22, 15, 3, 0, 110, 70, 60, 140, 90, 170, 40);
        ink.Hand(174, 22, 36, brew, 96);
        ink.Limb(brew, 22, 15, 3, 0, 110, -60, 40, -140, 70, -156, 130);
        ink.Hand(-158, 148, 36, brew, -70);
        var flask = Form.Blob(-46, 116, -46, 116, 46, 116, 46, 116, 46, 210, 46, 210, 166, 410, 150, 460, 0, 468, -150, 460, -166, 410, -46, 210,
            -46, 210);
        ink.Paint(flask, glass, Mass);
        // The clip is 11 units smaller than the flask and leaves a wall of glass. The brew can
        // therefore be filled as plain boxes that are too big: one with a wavy surface at y 262
        // and one for the neck.
        using (ink.Within(flask.Grow(-11)))
        {
            ink.Fill(Form.Box(-180, 262, 180, 480).Wobble(2, 7, 40), brew.Base);
            ink.Fill(Form.Box(-22, 90, 24, 300), brew.Base);
            foreach (var (x, y, r) in new[] { (-120f, 430f, 13f), (118f, 420f, 17f), (96f, 320f, 11f), (0f, 160f, 10f), (8f, 210f, 8f) })
                ink.Paint(Form.Oval(x, y, r, r), brew.Lighter(0.8f), Trim);
        }
        ink.Stroke(Form.Line(-128, 410, -60, 296), 15, Fade(Cream, 0.8f), 0.7f, 0.5f);
        // The froth spills over the neck before the glass lip is drawn across its lower edge, so
        // it seems to come out of the opening.
        ink.Paint(Form.Blob(-60, 122, -90, 90, -40, 60, 0, 80, 50, 56, 86, 90, 58, 124), brew, Mass);
        ink.Paint(Form.Box(-62, 108, 62, 134, 8), glass, Detail);
        Face(ink, b, -4, 336, 35, brew, Brick);
        Wear(ink, b, 0, 74, 0.9f);
    }
}
