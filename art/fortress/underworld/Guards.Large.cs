/*
 * Paints the two large guards, the keeper and the troll, from the feet at height 470 upwards, with
 * their heads, the key and the club as separate steps. Rank is read from the beast's variant and
 * picks colours, sizes and gear. Both bodies are layered from back to front: far arm and what it
 * holds, legs, trunk, clothes, near arm, head. Hands follow the thing they grip, so that the
 * fingers close over it. The finishes and the troll's skin are shared with the rest of the class.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

internal static partial class Guards
{
    /// <summary>A doorman of the old school, with horns. His key grows with his rank, and so does his opinion of himself.</summary>
    public static void Keeper(Ink ink, Beast b)
    {
        int rank = b.Variant;
        // The higher rank must be tested first, as 11 would also pass the test for 6. Ranks 1 to 5
        // wear Royal, 6 to 10 Plum, and 11 and up Soot.
        Tone skin = Palette.Hex(0xC4483C), coat = rank >= 11 ? Palette.Soot : rank >= 6 ? Palette.Plum : Palette.Royal;
        Tone braid = rank >= 4 ? Palette.Gold : Palette.Steel;
        ink.CastShadow(266, 470, 170, 22, 0.55f);
        // One wing is drawn twice: side is also the horizontal scale, so a negative side mirrors
        // it. They come before the body, which hides their roots. Rank 5 gives a size of 111.
        if (rank >= 5)
            foreach (int side in Sides)
                using (ink.Posed(270 + side * 70, 220, side * -6, side, 1))
                    ink.Wing(Palette.Wine, 86 + rank * 5);
        ink.Paint(Form.Ribbon(Form.Line(360, 420, 440, 440, 474, 400, 462, 360), t => 11 - t * 6), skin.Darker(0.3f), Part);
        ink.Paint(Form.Poly(440, 366, 456, 322, 484, 358), skin.Darker(0.3f), Part);
        foreach (float heel in new[] { 228f, 334 })
        {
            ink.Limb(Palette.Soot, 28, 22, 2, heel - 8, 390, heel - 10, 420, heel - 6, 450);
            ink.Boot(heel, 470, 54, Palette.Bog);
        }
        ink.Limb(coat.Darker(0.35f), 34, 26, 4, 180, 226, 130, 290, 92, 280);
        // The key's foot is fixed and only its top rises, from 241 at rank 1 to 115 at rank 15.
        // The fist stays at the same height on the shaft and has to be painted after it.
        GreatKey(ink, 80, 250 - rank * 9, braid);
        ink.Fist(84, 280, 34, Palette.Linen, 0);
        ink.Paint(Form.Blob(150, 214, 200, 176, 330, 172, 388, 214, 376, 320, 392, 424, 392, 424, 270, 436, 152, 424, 152, 424, 160, 320), coat,
            Trunk);
        ink.Paint(Form.Poly(214, 196, 300, 196, 254, 286), Palette.Linen, Fine);
        ink.Paint(Form.Ribbon(Form.Line(154, 420, 270, 432, 390, 420), _ => 8), braid, Fine);
        ink.Stroke(Form.Line(254, 286, 252, 430), 5, null, 1, 1);
        foreach (float y in new[] { 286f, 316 })
            foreach (float x in new[] { 222f, 286 })
                ink.Rivet(x, y, 9, braid);
        ink.Paint(Form.Ribbon(Form.Line(160, 344, 266, 358, 380, 344), _ => 13), Palette.Walnut, Part);
        // One key more for every third rank: one at rank 1, two at 3, six at 15. They hang 22
        // apart, every second one 10 lower.
        for (int key = 0; key < 1 + rank / 3; key++)
            GameIcon.On(ink, Sign.Key, 190 + key * 22, 384 + key % 2 * 10, 52);
        ink.Limb(coat, 36, 26, 4, 366, 224, 424, 290, 384, 322);
        // The list of guests, on which nobody ever is.
        ink.Sheet(new(new(312, 250), new(384, 256), new(378, 350 + rank * 4), new(308, 346 + rank * 4)), 5, Part);
        // Painted after the sheet, so that the hand lies over its edge. The sheet grows by 4 per
        // rank at its lower edge only, and its grip need not move.
        ink.Fist(384, 320, 32, Palette.Linen, 10);
        if (rank >= 3)
            foreach (float x in new[] { 170f, 370 })
                ink.Paint(Form.Oval(x, 204, 40, 18).Tufts(2, 11, 13, 0, 1, p => p.Y > 206), braid, Part);
        KeeperHead(ink, b, skin, coat, braid);
    }

    /// <summary>He lives in a flat, wears a vest and slippers, and has been woken up.</summary>
    private static void Troll(Ink ink, Beast b)
    {
        int rank = b.Variant;
        var skin = TrollSkin.Toward(b.Pick(Palette.Moss, Palette.Teal, Palette.Dusk), rank > 8 ? 0.3f : 0.1f);
        // Grows him about his feet: the second pose takes (256, 470) to zero, this one scales and
        // brings it back, so he stays on the ground. Rank 1 gives 0.82, rank 2 gives 0.9, and from
        // rank 3 on the limit of 0.94 holds. Both poses last until the method returns.
        using var grown = ink.Posed(256, 470, 0, Math.Min(0.94f, 0.74f + rank * 0.08f));
        using var origin = ink.Posed(-256, -470);
        ink.CastShadow(280, 470, 180, 24, 0.55f);
        ink.Limb(skin.Darker(0.3f), 40, 28, 7, 200, 220, 140, 310, 92, 322);
        using (ink.Posed(84, 320, -4))
            TrollClub(ink, rank);
        ink.Fist(84, 320, 40, skin.Darker(0.2f), 0);
        foreach (var (hip, heel) in new[] { (236f, 232f), (346f, 368f) })
        {
            ink.Limb(skin.Darker(0.2f), 38, 26, 4, hip, 380, heel - 16, 416, heel - 6, 452);
            ink.Paint(Form.Blob(heel + 28, 470, heel + 28, 470, heel + 24, 444, heel - 30, 436, heel - 72, 452, heel - 70, 470, heel - 70, 470),
                Palette.Brick, Part);
            ink.Paint(Form.Oval(heel - 42, 436, 14, 13).Tufts(1, 8, 4), Palette.Linen, Fine);
        }
        var trunk = Form.Blob(180, 200, 240, 140, 340, 132, 412, 190, 424, 300, 400, 390, 290, 412, 186, 386, 158, 300);
        ink.Paint(trunk, skin, Trunk);
        // Vest and trousers are cut larger than the body and trimmed by this clip. They cover the
        // inner part of the trunk's outline, which is why the contour is drawn again once the clip
        // has ended.
        using (ink.Within(trunk))
        {
            ink.Paint(Form.Blob(200, 150, 200, 150, 226, 150, 226, 150, 260, 256, 326, 130, 326, 130, 356, 130, 356, 130,
                368, 240, 440, 270, 440, 270, 440, 326, 440, 326, 290, 344, 140, 322, 140, 322,
                176, 250), rank >= 12 ? Palette.Iron : Palette.Linen, Part);
            ink.Paint(Form.Blob(140, 356, 140, 356, 290, 378, 440, 352, 440, 352, 440, 430, 440, 430, 140, 430, 140, 430), Palette.Denim, Part);
        }
        ink.Contour(trunk, 6);
        ink.Stroke(Form.Line(244, 354, 252, 360, 260, 354), 6);
        // The armoured vest has a row of studs that sags in the middle: they start and end at
        // height 316 and reach about 327 between. The cloth vest has stains instead.
        if (rank >= 12)
            for (int i = 0; i < 6; i++)
                ink.Rivet(186 + i * 40, 316 + MathF.Sin(i * MathF.PI / 5) * 12, 7, Palette.Brass);
        else
            ink.Spots(Form.Oval(300, 296, 40, 20), 3, 9, Palette.Fade(Palette.Ochre, 0.7f));
        ink.Limb(skin, 46, 30, 8, 386, 206, 450, 290, 436, 372);
        ink.Fist(432, 388, 44, skin, -50);
        if (rank >= 9)
            ink.Paint(Form.Blob(340, 180, 380, 140, 446, 164, 464, 226, 464, 226, 400, 214).Tufts(rank, 30, rank >= 14 ? 20 : 6),
                Palette.Slate, Part);
        // Works on a copy, so the beast that was passed in keeps its temper. Ranks below 4 are
        // sleepy, the others scowl.
        TrollHead(ink, b with { Temper = rank < 4 ? Temper.Sleepy : Temper.Scowling }, skin);
    }

    private static void TrollHead(Ink ink, Beast b, Tone skin)
    {
        int rank = b.Variant;
        ink.Paint(Form.Blob(300, 120, 344, 84, 366, 104, 340, 156, 306, 164), skin.Darker(0.15f), Part);
        ink.Paint(Form.Blob(166, 150, 182, 92, 240, 68, 298, 92, 318, 160, 314, 222, 244, 250, 166, 228), skin, Trunk);
        ink.Paint(Form.Blob(190, 90, 206, 56, 250, 44, 290, 66, 300, 100, 246, 80).Tufts(rank, 24, 18, 0.2f, -0.6f), Palette.Rust, Part);
        b.Eye(ink, 200, 132, 17, skin, Palette.Ochre, -1, 0.34f);
        b.Eye(ink, 260, 130, 21, skin, Palette.Ochre, 1, 0.34f);
        ink.Stroke(Form.Line(176, 108, 228, 116, 290, 102), 13, Palette.Shade(Palette.Rust), 0.6f, 0.6f);
        ink.Maw(Form.Blob(176, 206, 176, 206, 240, 198, 300, 200, 300, 200, 284, 224, 230, 232), 0, 3, 10);
        // The offset from x 240 makes the tusks lean away from the middle of the mouth, the left
        // one to the left. Their tips rise by 2.2 per rank, from a root fixed at 218: to 164 at
        // rank 10.
        foreach (float x in new[] { 184f, 286 })
            ink.Horn(Form.Line(x, 218, x + (x - 240) * 0.14f, 198 - rank, x + (x - 240) * 0.1f, 186 - rank * 2.2f), 10, Palette.Bone, 0);
        ink.Paint(Form.Blob(216, 132, 238, 138, 244, 172, 218, 198, 172, 196, 160, 170, 190, 150), skin.Toward(Palette.Brick, 0.3f), Part);
        ink.Fill(Form.Oval(184, 170, 11, 7), Palette.Fade(Palette.Cream, 0.6f));
        using var _ = ink.Posed(244, 86, 4, 0.8f);
        // Ranks outside both tests, such as 4 to 7 and 9, go bareheaded. The hat is placed by the
        // pose above and comes last, so that it covers the hair.
        if (rank >= 10)
            Hats.HornedHelm(ink);
        else if (rank is 2 or 3 or 8)
            Hats.Nightcap(ink);
    }

    private static void TrollClub(Ink ink, int rank)
    {
        // Drawn about the hand at zero, with the head of the club upwards; the caller's pose puts
        // it in the fist. Up to rank 3 it is a mallet, and nothing below applies.
        if (rank < 4)
        {
            BuildingParts.Beam(ink, 0, 40, 0, -190, 9, Palette.Walnut);
            ink.Paint(Form.Box(-24, -160, 24, -36, 10), Palette.Pine, Part);
            return;
        }
        bool isTree = rank is 6 or 7 or 11 or 13 or 15;
        float length = rank == 4 ? 190 : 250, half = isTree ? 22 : rank == 4 ? 32 : 44;
        // The expression i % 2 * 2 - 1 gives -1 and 1 in turn, so the six spikes alternate between
        // the sides while stepping down the club. They are painted first, and the wood hides their
        // roots. Rank 4 has a shorter, plain club.
        if (rank >= 5 && !isTree)
            for (int i = 0; i < 6; i++)
                ink.Horn(Form.Line((i % 2 * 2 - 1) * 20, -length + 34 + i * 18, (i % 2 * 2 - 1) * 62, -length + 20 + i * 20), 11, Palette.Steel, 0);
        ink.Paint(Form.Blob(-13, 60, 13, 60, 16, -40, half, -length * 0.76f, half * 0.6f, -length, -half * 0.6f, -length, -half, -length * 0.76f,
            -16, -40), Palette.Oak, new(5.5f, 16, 4, 0.5f));
        if (!isTree)
            return;
        // Only the trees get this far. Rank 6 has the narrower crown, and 13 and 15 have the
        // orange one. Crown and fruit are measured from -length, the upper end of the trunk.
        ink.Foliage(Form.Oval(14, -length + 16, rank == 6 ? 62 : 74, 58), rank > 11 ? Palette.Pumpkin : Palette.Leaf, 24, Part);
        foreach (var (x, y) in new[] { (-20f, 24f), (34f, -4f), (44f, 40f) })
            ink.Rivet(x, y - length, 9, Palette.Brick);
    }

    private static void KeeperHead(Ink ink, Beast b, Tone skin, Tone coat, Tone braid)
    {
        int rank = b.Variant;
        // Horns spread and climb with rank. At rank 10 the right one starts at x 314, bends at 372
        // and ends at 364, at height 32. They come before the head, so that it covers their roots.
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(258 + side * 56, 112, 258 + side * (90 + rank * 2.4f), 98, 258 + side * (90 + rank * 1.6f), 68 - rank * 3.6f),
                15 + rank * 0.6f, Palette.Bone);
            ink.Paint(Form.Poly(258 + side * 64, 130, 258 + side * 108, 122, 258 + side * 68, 168), skin.Darker(0.2f), Part);
        }
        ink.Paint(Form.Blob(186, 150, 196, 96, 258, 76, 320, 96, 332, 156, 322, 214, 252, 238, 186, 212), skin, Trunk);
        ink.Paint(Form.Blob(232, 226, 232, 226, 270, 226, 270, 226, 246, 268, 246, 268), Palette.Soot, Fine);
        b.Eye(ink, 218, 142, 18, skin, Palette.Gold, -1, 0.4f, slit: true);
        b.Eye(ink, 280, 142, 21, skin, Palette.Gold, 1, 0.4f, slit: true);
        // Any mood but calm opens the mouth. The lodge asks for calm and so shows the closed one.
        if (b.Mood == Mood.Calm)
            ink.Stroke(Form.Line(204, 212, 248, 200, 300, 212), 7, null, 0.6f, 0.6f);
        else
            ink.Maw(Form.Blob(204, 214, 248, 194, 300, 214, 250, 226), 3, 0, 9);
        foreach (float x in new[] { 210f, 292 })
            ink.Horn(Form.Line(x, 212, x, 184), 8, Palette.Bone, 0);
        ink.Paint(Form.Blob(240, 146, 256, 152, 264, 180, 238, 188, 212, 178), skin.Lighter(0.2f), Part);
        // The flames come before the hat, which hides their lower end and makes them seem to burst
        // from its crown.
        if (rank >= 13)
            ink.Flames(258, 58, 100, 52);
        ink.Paint(Form.Blob(194, 108, 194, 108, 176, 62, 256, 42, 340, 62, 324, 108, 324, 108), coat, Part);
        ink.Paint(Form.Ribbon(Form.Line(192, 102, 258, 98, 326, 102), _ => 8), braid, Fine);
        ink.Paint(Form.Blob(164, 126, 164, 126, 196, 108, 318, 108, 318, 108, 250, 122), Palette.Soot, Fine);
        Setting.Skull(ink, 250, 90, 38);
    }

    /// <summary>
    /// The shaft and its three teeth end at fixed heights near the ground, while the ring follows
    /// top. A smaller top therefore lengthens only the plain part of the shaft. The teeth all point
    /// left.
    /// </summary>
    private static void GreatKey(Ink ink, float x, float top, Tone metal)
    {
        BuildingParts.Beam(ink, x, top + 20, x, 466, 9, metal);
        foreach (var (y, length) in new[] { (444f, 46f), (414f, 32f), (388f, 46f) })
            ink.Paint(Form.Box(x - length, y - 9, x, y + 9, 3), metal, Fine);
        ink.Paint(Form.Oval(x, top - 22, 46, 48), metal, Part);
        ink.Paint(Form.Oval(x, top - 22, 29, 31), PitParts.Glass, Fine);
        GameIcon.On(ink, Sign.Soul, x, top - 22, 48);
    }
}
