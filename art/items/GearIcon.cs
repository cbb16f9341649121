/*
 * Turns a kind and an index into a finished picture of one piece of equipment. Render draws the
 * grade from seeded dice, takes the shape from the last digit of index - 1, moves 0, 0 to the
 * middle of the ground and lets Paint choose the method for the kind. Those methods share nothing
 * but the ink, the shape and the grade handed to them, and paint from back to front. Several treat
 * tier 0 as a joke object of its own and return early, so whatever follows such a block can count
 * on tier 1 or more.
 */
namespace VantorGames.Art.Items;

/// <summary>
/// The order matters: the number of a kind goes into the seed in Render, so a new kind belongs at
/// the end. It also needs its own case in Paint, where anything not listed is drawn as a potion.
/// </summary>
public enum GearKind { Helmet, Armour, Gloves, Boots, Amulet, Belt, Ring, Talisman, Shield, Potion }

/// <summary>
/// What a hero wears besides his weapon, on a 512-unit ground, in the ten grades of <see cref="WeaponGrade"/>:
/// rubbish from the kitchen first, gold with an aura last. The index (1 to 100) decides grade and shape.
/// </summary>
public static partial class GearIcon
{
    /// <summary>
    /// The same three steps as in Clothing, kept separately, so both have to be changed if the two
    /// sets of pictures are to match.
    /// </summary>
    private static readonly Finish Full = new(5.5f, 26, 6, 0.5f), Part = new(5, 14, 4, 0), Fine = new(4.4f, 8, 3, 0);

    /// <summary>
    /// Index 1 has shape 0, index 10 shape 9, and index 11 starts again with shape 0. A potion gets
    /// no glow, whatever its grade.
    /// </summary>
    public static SKImage Render(GearKind kind, int index, int size)
    {
        // The seed depends on kind and index but not on size. It serves twice, for the dice that
        // settle the grade and for the drawing.
        int seed = Dice.Seed((int)kind + 40, index);
        var grade = WeaponGrade.Of(index, new Dice(seed));
        return Studio.Figure(size, seed, ink =>
        {
            // Moves the origin to the centre of the 512 ground, which all painters below rely on.
            // Tiers from 6 up are drawn smaller and so keep a wider margin: a point 232 from the
            // centre lands at about 209 instead of 223.
            using var _ = ink.Posed(256, 256, 0, grade.Tier >= 6 ? 0.9f : 0.96f);
            Paint(ink, kind, (index - 1) % 10, grade);
        }, 512, 7, kind == GearKind.Potion ? null : grade.Glow);
    }

    private static void Paint(Ink ink, GearKind kind, int shape, WeaponGrade grade)
    {
        // Glove is the one method that gets no shape, so gloves differ by grade alone.
        switch (kind)
        {
            case GearKind.Helmet: Helmet(ink, shape, grade); break;
            case GearKind.Armour: Armour(ink, shape, grade); break;
            case GearKind.Gloves: Glove(ink, grade); break;
            case GearKind.Boots: Boot(ink, shape, grade); break;
            case GearKind.Amulet: Amulet(ink, shape, grade); break;
            case GearKind.Belt: Belt(ink, shape, grade); break;
            case GearKind.Ring: Ring(ink, shape, grade); break;
            case GearKind.Talisman: Talisman(ink, shape, grade); break;
            case GearKind.Shield: Shield(ink, shape, grade); break;
            default: Potion(ink, shape, grade); break;
        }
    }

    private static void Helmet(Ink ink, int shape, WeaponGrade grade)
    {
        // Tier 0 is a cooking pot turned over: the handle first, so that the pot covers its root,
        // then the rim and three rivets. Shape plays no part here.
        if (grade.Tier == 0) // the soup is still warm
        {
            ink.Paint(Form.Ribbon(Form.Line(150, -20, 210, -36, 232, -10), _ => 15), grade.Fitting, Part);
            ink.Metal(Form.Blob(-170, 80, -170, 80, -162, -90, -120, -150, 120, -150, 162, -90, 170, 80, 170, 80), grade.Metal, Full);
            ink.Paint(Form.Blob(-200, 70, -200, 70, 200, 70, 200, 70, 196, 118, 196, 118, -196, 118, -196, 118), grade.Metal.Darker(0.2f), Part);
            foreach (float x in new[] { -120f, 0, 120 }) ink.Rivet(x, 94, 10, Palette.Iron);
            return;
        }
        // Shapes 1, 4 and 7 have horns, 2, 5 and 8 a plume, and the rest neither. Both are painted
        // before the bowl, which hides where they are fixed. Horns are of bone up to tier 4.
        if (shape % 3 == 1)
            foreach (int side in new[] { -1, 1 }) ink.Horn(Form.Line(side * 120, -90, side * 196, -110, side * 226, -190, side * 190, -246), 34,
                grade.Tier >= 5 ? grade.Fitting : Palette.Bone);
        if (shape % 3 == 2) // a plume
            ink.Paint(Form.Blob(0, -170, 0, -170, -30, -250, 60, -262, 170, -210, 216, -60, 190, 40, 190, 40, 150, -50, 90, -130).Tufts(shape, 50, 18, 0.2f,
                0.4f), grade.Grip, Full);
        var bowl = Form.Blob(-168, 60, -168, 60, -172, -80, -90, -190, 0, -212, 90, -190, 172, -80, 168, 60, 168, 60);
        ink.Metal(bowl, grade.Metal, Full);
        // The cheek pieces start at y 40, above the lower edge of the bowl at 60, so no gap can
        // open between them.
        foreach (int side in new[] { -1, 1 })
            ink.Metal(Form.Blob(side * 168, 40, side * 168, 40, side * 62, 40, side * 62, 40, side * 54, 130, side * 88, 220, side * 88, 220, side * 150, 176),
                grade.Metal, Part);
        // The brow band hides the joint of bowl and cheek pieces. The nose guard hangs from it,
        // and the ridge over the crown runs down into it.
        ink.Paint(Form.Blob(-176, 14, -176, 14, 0, 34, 176, 14, 176, 14, 174, 62, 174, 62, 0, 84, -174, 62, -174, 62), grade.Fitting, Part);
        ink.Paint(Form.Blob(-20, 50, -20, 50, 20, 50, 20, 50, 24, 150, 0, 178, -24, 150), grade.Fitting, Part);
        ink.Paint(Form.Ribbon(Form.Line(0, -214, 0, 40), _ => 16), grade.Fitting, Fine);
        // The gem covers the spot where band, ridge and nose guard meet. Without it, four rivets
        // go along the band and leave that middle spot out.
        if (grade.Jewelled) ink.Gem(0, 44, 30, grade.Gem, 1.15f);
        else foreach (float x in new[] { -120f, -60, 60, 120 }) ink.Rivet(x, 46, 10, grade.Fitting.Lighter(0.5f));
        if (grade.Runic) foreach (int side in new[] { -1, 1 }) ink.Rune(side * 90, -90, 70, shape + side + 4, grade.RuneColor, grade.Magic);
    }

    /// <summary>
    /// From tier 1 on the layers are skirt, body, shoulders and waistband, each over the edge of
    /// the last.
    /// </summary>
    private static void Armour(Ink ink, int shape, WeaponGrade grade)
    {
        Tone cloth = grade.Grip;
        // Here the barrel depends on the grade and comes for every shape, while in Clothing it
        // depends on shape 0.
        if (grade.Tier == 0) // a barrel with straps
        {
            foreach (int side in new[] { -1, 1 }) ink.Paint(Form.Ribbon(Form.Line(side * 90, -130, side * 70, -230, side * 40, -236), _ => 14),
                Palette.Leather, Part);
            Props.Barrel(ink, 0, 210, 330, 350, Palette.Oak, shadow: false);
            return;
        }
        ink.Paint(Form.Blob(-110, 120, -110, 120, 110, 120, 110, 120, 150, 236, 150, 236, 0, 214, -150, 236, -150, 236), cloth, Full);
        var body = Form.Blob(-150, -190, -150, -190, -70, -206, -44, -160, 0, -140, 44, -160, 70, -206, 150, -190, 150, -190, 176, -60, 140, 60, 134, 150, 134,
            150, 0, 176, -134, 150, -134,
            150, -140, 60, -176, -60);
        // Even shapes are smooth plate and odd ones scales on cloth. The scales fill a copy of 92
        // percent, so a border of cloth stays visible.
        if (shape % 2 == 0) ink.Metal(body, grade.Metal, Full);
        else
        {
            ink.Paint(body, cloth, Full);
            ink.Scales(body.Scale(0.92f, 0.92f, 0, 0), 40, grade.Metal.Lighter(0.1f));
        }
        // These lines are drawn over plate and scales alike.
        ink.Stroke(Form.Line(0, -136, -4, 20, 0, 168), 7);
        ink.Stroke(Form.Line(-120, 20, -50, 50, 0, 36, 50, 50, 120, 20), 6);
        // Both sides from one set of points, mirrored by the sign. Layer 1, the lower plate, has
        // to come first so that layer 0 overlaps it.
        foreach (int side in new[] { -1, 1 })
            for (int layer = 1; layer >= 0; layer--)
                ink.Metal(Form.Blob(side * 90, -196, side * 90, -196, side * 176, -206 + layer * 30, side * 232, -110 + layer * 46, side * 222,
                    -50 + layer * 46, side * 222, -50 + layer * 46,
                    side * 130, -90 + layer * 40), grade.Metal, Part);
        // Covers the lower edge of the body and the top of the skirt.
        ink.Paint(Form.Blob(-140, 120, -140, 120, 0, 144, 140, 120, 140, 120, 142, 160, 142, 160, 0, 186, -142, 160, -142, 160), grade.Fitting, Part);
        if (grade.Jewelled) ink.Gem(0, -60, 36, grade.Gem, 1.2f); else ink.Rivet(0, 154, 16, grade.Fitting.Lighter(0.4f));
        if (grade.Runic) foreach (int side in new[] { -1, 1 }) ink.Rune(side * 76, -20, 70, shape + side + 6, grade.RuneColor, grade.Magic);
    }

    /// <summary>
    /// Works like Clothing.Glove without the cuts for different heroes: one tilt for the whole,
    /// fingers before hand, hand before cuff. Even the linen of tier 0 goes through the metal
    /// brush.
    /// </summary>
    private static void Glove(Ink ink, WeaponGrade grade)
    {
        using var _ = ink.Posed(0, 10, 18);
        Tone metal = grade.Tier == 0 ? Palette.Linen : grade.Metal;
        // Counts down, so that the finger by the thumb ends on top. The distance from 1.4 lowers
        // the tips: finger 1 reaches about -211 and finger 3 about -189.
        for (int i = 3; i >= 0; i--) ink.Metal(Form.Blob(-84 + i * 44, -60, -84 + i * 44, -60, -96 + i * 50, -190 + MathF.Abs(i - 1.4f) * 16, -66 + i * 50,
            -218 + MathF.Abs(i - 1.4f) * 18,
            -40 + i * 50, -190 + MathF.Abs(i - 1.4f) * 16, -44 + i * 44, -50, -44 + i * 44, -50), metal, Part);
        ink.Metal(Form.Blob(-90, 0, -90, 0, -150, -30, -196, -100, -170, -130, -130, -96, -80, -70), metal, Part);
        ink.Metal(Form.Blob(-100, -70, 0, -88, 100, -66, 106, 20, 80, 70, -80, 70, -106, 10), metal, Full);
        ink.Paint(Form.Blob(-78, 60, -78, 60, 78, 60, 78, 60, 136, 220, 136, 220, 0, 244, -136, 220, -136, 220), grade.Tier < 2 ? Palette.Leather : grade.Grip,
            Full);
        ink.Paint(Form.Blob(-130, 196, -130, 196, 0, 220, 130, 196, 130, 196, 140, 228, 140, 228, 0, 252, -140, 228, -140, 228), grade.Fitting, Part);
        // Hides the seam at y 60 between the hand and the cuff.
        ink.Paint(Form.Blob(-88, 44, -88, 44, 88, 44, 88, 44, 92, 78, 92, 78, -92, 78, -92, 78), grade.Fitting, Part);
        // Rivets are for tiers from 2 up that have no gem; tiers 0 and 1 without a gem keep a bare
        // hand.
        if (grade.Jewelled) ink.Gem(0, -6, 34, grade.Gem, 1.1f);
        else if (grade.Tier > 1) for (int i = 0; i < 4; i++) ink.Rivet(-62 + i * 42, -50, 10, grade.Fitting.Lighter(0.4f));
        // With no shape at hand, the tier serves as the rune number.
        if (grade.Runic) ink.Rune(0, 146, 80, grade.Tier, grade.RuneColor, grade.Magic);
    }

    private static void Boot(Ink ink, int shape, WeaponGrade grade)
    {
        Tone leather = grade.Tier == 0 ? Palette.Hex(0x8B7355) : grade.Grip;
        // The far boot, smaller and higher, comes first and the near one is painted over it. Each
        // turn ends its own pose before the next begins.
        foreach (var (x, y, s) in new[] { (66f, -22f, 0.9f), (-40f, 16f, 1f) })
        {
            using var _ = ink.Posed(x, y, 0, s);
            ink.Paint(Form.Blob(-70, -200, -70, -200, 66, -204, 66, -204, 62, 60, 62, 60, 74, 150, 74, 196, 74, 196, -190, 200, -190, 200, -206, 140, -120, 90,
                -72, 40), leather, Full);
            // Metal arrives in steps: the toe cap below from tier 2, the sole from tier 3. The cap
            // is painted after the sole because it overlaps its upper edge.
            ink.Paint(Form.Blob(-204, 176, -204, 176, 82, 170, 82, 170, 84, 210, 84, 210, -208, 214, -208, 214), grade.Tier > 2 ? grade.Metal : Palette.Bog,
                Part);
            if (grade.Tier >= 2) ink.Metal(Form.Blob(-206, 180, -206, 180, -196, 124, -130, 96, -90, 112, -84, 180, -84, 180), grade.Metal, Part);
            ink.Paint(Form.Blob(-84, -214, -84, -214, 78, -218, 78, -218, 84, -150, 84, -150, -82, -146, -82, -146), grade.Tier == 0 ? Palette.ParchmentDark
                : grade.Fitting, Part);
            for (int i = 0; i < 2; i++) ink.Paint(Form.Blob(-74, -60 + i * 84, -74, -60 + i * 84, 66, -70 + i * 84, 66, -70 + i * 84, 66, -40 + i * 84, 66,
                -40 + i * 84, -76, -30 + i * 84, -76, -30 + i * 84), Palette.Bog, Fine);
            // Sits in the middle of the top border, which spans y -218 to -146; if the border is
            // moved, this has to follow.
            if (grade.Jewelled) ink.Gem(0, -182, 22, grade.Gem);
            if (grade.Tier == 0) ink.Fill(Form.Oval(-150, 150, 20, 15), Palette.Hex(0xDDA679));
        }
    }

    private static void Amulet(Ink ink, int shape, WeaponGrade grade)
    {
        // The curve on which the links are threaded. Its lowest point at 0, 70 is where the clasp
        // and the pendant hang.
        var chain = Form.Line(-150, -230, -196, -120, -130, 10, 0, 70, 130, 10, 196, -120, 150, -230);
        // 23 links, the first and the last exactly on the ends of the curve. The f in 22f matters:
        // divided as whole numbers, i / 22 would be 0 for every link but the last.
        for (int i = 0; i <= 22; i++)
        {
            var (p, angle) = chain.Along(i / 22f);
            // Places and turns one link along the curve. The pose ends with the turn of the loop,
            // so links do not add up their shifts.
            using var _ = ink.Posed(p.X, p.Y, angle);
            // Tier 0 gets equal beads; otherwise large links (17 by 12) alternate with small ones
            // (12 by 7).
            if (grade.Tier == 0) ink.Paint(Form.Oval(0, 0, 17, 9), Palette.ParchmentDark, Fine);
            else ink.Paint(Form.Oval(0, 0, i % 2 == 0 ? 17 : 12, i % 2 == 0 ? 12 : 7), grade.Fitting, Fine);
        }
        // Covers the lowest link and the top of the pendant.
        ink.Paint(Form.Box(-20, 56, 20, 96, 8), grade.Fitting, Part);
        // The pendant is drawn round its own centre at 0, 152. The selector is 9 for tier 0, a
        // value that shape % 3 cannot give, so the garlic and the three real pendants cannot be
        // mixed up.
        using (ink.Posed(0, 152))
            switch (grade.Tier == 0 ? 9 : shape % 3)
            {
                case 9: ink.Paint(Form.Blob(0, -70, 40, -20, 54, 40, 0, 80, -54, 40, -40, -20), Palette.Linen, Full); ink.Stroke(Form.Line(0, -60, 0, 60), 5,
                    Palette.Plum); break; // garlic
                case 0: ink.Paint(Form.Oval(0, 0, 84, 84), grade.Metal, Full); ink.Gem(0, 0, 56, grade.Gem, 1.1f); break;
                // The stone comes first and the two rings over its edge, so that the setting holds
                // it.
                case 1: ink.Gem(0, 6, 82, grade.Gem, 1.25f); ink.Contour(Form.Oval(0, 4, 84, 98), 14, grade.Fitting.Base); ink.Contour(Form.Oval(0, 4, 92,
                    106), 5); break;
                default:
                    ink.Paint(Form.Blob(0, 96, 0, 96, -84, 0, -62, -70, 0, -50, 62, -70, 84, 0), grade.Metal, Full);
                    ink.Gem(0, 0, 40, grade.Gem, 1.1f);
                    break;
            }
    }

    /// <summary>
    /// The far side of the loop is painted darker and first, then the near strap over its ends.
    /// </summary>
    private static void Belt(Ink ink, int shape, WeaponGrade grade)
    {
        Tone strap = grade.Tier == 0 ? Palette.Hex(0xA88862) : grade.Grip;
        ink.Paint(Form.Blob(-224, -70, -224, -70, -120, -120, 120, -120, 224, -70, 224, -70, 206, -20, 206, -20, 110, -60, -110, -60, -206, -20, -206, -20),
            strap.Darker(0.6f), Part);
        ink.Paint(Form.Blob(-232, -60, -232, -60, -150, 30, 0, 62, 150, 30, 232, -60, 232, -60, 224, 40, 224, 40, 140, 126, 0, 156, -140, 126, -224, 40, -224,
            40), strap, Full);
        // Every belt of tier 0 is a knotted cord, whatever its shape, and the return skips rivets
        // and buckle.
        if (grade.Tier == 0) { ink.Paint(Form.Ribbon(Form.Line(-10, 110, 50, 60, 70, 170, 10, 200), t => 13), Palette.ParchmentDark, Part);
            ink.Paint(Form.Oval(0, 108, 34, 30), Palette.ParchmentDark, Part); return; }
        // Leaves -1 to 1 free for the buckle; the square term makes the rivets climb with the
        // strap, from y 38 at i = 2 to -17 at i = 3.
        for (int i = -3; i <= 3; i++) if (MathF.Abs(i) > 1) ink.Rivet(i * 62, 74 - i * i * 11 + 8, 13, grade.Fitting);
        ink.Metal(Form.Box(-88, 24, 88, 196, shape % 2 == 0 ? 22 : 70), grade.Fitting, Full);
        if (grade.Jewelled) ink.Gem(0, 110, 52, grade.Gem, 1.1f);
        else
        {
            // A panel in the tone of the strap makes the metal look like an open frame; the tongue
            // then lies across it.
            ink.Paint(Form.Box(-52, 62, 52, 158, 8), strap, Part);
            ink.Paint(Form.Box(-12, 98, 70, 122, 6), grade.Metal, Fine);
        }
    }

    private static void Ring(Ink ink, int shape, WeaponGrade grade)
    {
        // Parchment for tier 0, metal for tiers 1 to 3, and the tone of the fittings from 4 on.
        Tone band = grade.Tier == 0 ? Palette.ParchmentDark : grade.Tier < 4 ? grade.Metal : grade.Fitting;
        var hoop = Form.Oval(0, 66, 136, 132);
        // Two strokes on one line: the broad one of 62 stays visible 6 units on either side of the
        // 50 in the tone of the band, and so becomes its outline.
        ink.Contour(hoop, 62); ink.Contour(hoop, 50, band.Base);
        // The light line is shifted up and to the left, the dark one down and to the right, which
        // makes the flat band look round. Both stay inside the 50 units of the band.
        ink.Contour(Form.Oval(-6, 60, 140, 136), 12, Palette.Fade(band.Light, 0.85f));
        ink.Contour(Form.Oval(6, 74, 124, 120), 12, Palette.Fade(band.Dark, 0.8f));
        // A paper ring with a scribble ends here; the setting and the stone are for tier 1 and
        // above.
        if (grade.Tier == 0) { ink.Paint(Form.Oval(0, -84, 66, 40), Palette.ParchmentDark, Part); ink.Stroke(Form.Line(-50, -90, 0, -70, 50, -92), 6); return; }
        ink.Paint(Form.Blob(-80, -60, -80, -60, 80, -60, 80, -60, 62, -14, -62, -14), grade.Fitting, Part);
        if (shape % 3 == 2) foreach (int side in new[] { -1, 1 }) ink.Gem(side * 84, -76, 34, Palette.Mix(grade.Gem, Palette.Cream, 0.3f));
        // Drawn without asking for Jewelled, as a ring has a stone from tier 1 on. It grows by 4
        // for each tier: 66 at tier 1, 82 at tier 5.
        ink.Gem(0, -122, 62 + 4 * grade.Tier, grade.Gem, shape % 2 == 0 ? 1 : 1.2f);
        // The claws follow the stone, since they have to reach over its edge. They taper from 10
        // to 4.
        foreach (int side in new[] { -1, 1 }) ink.Paint(Form.Ribbon(Form.Line(side * 40, -50, side * 62, -90, side * 44, -120), t => 10 * (1 - t * 0.6f)),
            grade.Fitting, Fine);
        if (grade.Runic) ink.Rune(0, 196, 44, shape, grade.RuneColor, grade.Magic);
    }

    /// <summary>
    /// There is no special case for tier 0. Shape picks one of four objects, and the grade shows in
    /// the metal, stone and fittings.
    /// </summary>
    private static void Talisman(Ink ink, int shape, WeaponGrade grade)
    {
        // The cord is painted first, so that the object covers its ends.
        ink.Paint(Form.Ribbon(Form.Line(-10, -140, -70, -220, 30, -244, 50, -170, 10, -130), _ => 9), Palette.Leather, Fine);
        switch (shape % 4)
        {
            // The tooth is of bone in every grade; only the cap over its root takes the tone of
            // the fittings.
            case 0: // a tooth
                ink.Paint(Form.Blob(-90, -120, -90, -120, 90, -120, 90, -120, 96, 20, 30, 190, -50, 236, -50, 236, -60, 120, -104, 0), Palette.Bone, Full);
                ink.Paint(Form.Box(-102, -136, 102, -76, 12), grade.Fitting, Part);
                break;
            case 1: // an eye that has seen it all
                ink.Paint(Form.Oval(0, 50, 168, 168), grade.Metal, Full);
                ink.Eye(0, 50, 112, grade.Gem, grade.Metal, 0.3f, 0, 0, 0, slit: true);
                break;
            case 2: // four leaves
                ink.Paint(Form.Ribbon(Form.Line(0, 60, 24, 150, -16, 236), _ => 12), Palette.Leaf, Part);
                // One leaf, drawn upwards from 0, 0, is turned to 45, 135, 225 and 315 degrees
                // round 0, 40. The using holds for one leaf, so the turns do not add up.
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(0, 40, i * 90 + 45)) ink.Paint(Form.Blob(0, 0, 0, 0, -78, -60, -66, -150, 0, -122, 0, -122, 66, -150, 78, -60),
                        grade.Tier >= 4 ? grade.Metal : Palette.Leaf, Full);
                // Covers the point where the four leaves meet.
                ink.Gem(0, 40, 24, grade.Gem);
                break;
            default: // a little idol
                ink.Paint(Form.Blob(-100, 220, -100, 220, -120, 60, -80, -90, 0, -140, 80, -90, 120, 60, 100, 220, 100, 220), grade.Tier < 3 ? Palette.Stone
                    : grade.Metal, Full);
                foreach (int side in new[] { -1, 1 }) ink.Fill(Form.Oval(side * 40, -20, 24, 28), Palette.Ink);
                ink.Maw(Form.Blob(-56, 70, 0, 54, 56, 70, 44, 126, -44, 126), 4, 2, 20);
                break;
        }
        if (grade.Runic) ink.Rune(0, 190, 50, shape, grade.RuneColor, grade.Magic);
    }

    private static void Shield(Ink ink, int shape, WeaponGrade grade)
    {
        // Shape is not asked for tier 0, so its shields share one look.
        if (grade.Tier == 0) // the lid of the pot from which the helmet was made
        {
            Props.Cask(ink, 0, 10, 210, Palette.Oak);
            return;
        }
        // Shapes 0, 3, 6 and 9 are round. The device below goes by odd and even, so outline and
        // device vary independently: shape 3 is round with a slanting band, shape 4 pointed with a
        // cross.
        Form outer = shape % 3 == 0 ? Form.Oval(0, 0, 212, 212)
            : Form.Blob(-186, -196, -186, -196, 0, -232, 186, -196, 186, -196, 176, 60, 0, 244, 0, 244, -176, 60);
        ink.Metal(outer, grade.Fitting, Full);
        // The inner field at 82 percent leaves the rest of the outer form visible as a rim.
        var field = outer.Scale(0.82f, 0.82f, 0, -6);
        ink.Paint(field, grade.Tier < 3 ? Palette.Oak : grade.Grip, Full);
        // Cross and band reach out to 260, far beyond the field, so that they meet its edge in any
        // outline. The clip cuts them to fit.
        using (ink.Within(field))
            if (shape % 2 == 0) ink.Paint(Form.Poly(-30, -260, 30, -260, 30, -30, 220, -30, 220, 30, 30, 30, 30, 260, -30, 260, -30, 30, -220, 30, -220, -30,
                -30, -30), grade.Metal, Part);
            else ink.Paint(Form.Poly(-260, -160, -160, -260, 260, 160, 160, 260), grade.Metal, Part);
        // Device and field share this edge, and the device has painted over the inner half of the
        // line, so it is drawn again.
        ink.Contour(field, 5);
        ink.Paint(Form.Oval(0, -4, 62, 62), grade.Metal, Part);
        if (grade.Jewelled) ink.Gem(0, -4, 40, grade.Gem); else ink.Rivet(0, -4, 26, grade.Fitting);
        // i % 2 * 2 - 1 gives -1 or 1 for the side, and i < 2 the upper pair; the runes so fall
        // into the four corners between the arms of the cross.
        if (grade.Runic) for (int i = 0; i < 4; i++) ink.Rune((i % 2 * 2 - 1) * 94, i < 2 ? -104 : 76, 54, i + shape, grade.RuneColor, grade.Magic);
    }

    /// <summary>Potions have no grade: the shape gives the size of the dose, the gem colour its effect.</summary>
    private static void Potion(Ink ink, int shape, WeaponGrade grade)
    {
        // The grade does have a small say here: its tier adds to the width below.
        Tone glass = Palette.Hex(0xA9C9C4);
        // Shape % 5 picks the colour, so the list has to keep five entries. The order is part of
        // what an index means: shapes 2 and 7 are both Denim.
        SKColor[] brew = [Palette.Brick, Palette.Leaf, Palette.Denim, Palette.Ochre, Palette.Plum];
        SKColor liquid = brew[shape % 5];
        // Whole-number division makes shape / 5 either 0 or 1, for a small or a large dose. Shape
        // 7 in tier 3 gives 110 + 40 + 15 = 165, and the belly then reaches 199 to each side.
        float w = 110 + shape / 5 * 40 + grade.Tier * 5;
        var body = Form.Blob(-46, -150, -46, -150, 46, -150, 46, -150, 52, -70, w + 34, 40, w + 20, 190, 0, 226, -w - 20, 190, -w - 34, 40, -52, -70);
        ink.Paint(body, glass, Full);
        // The brew is cut to a smaller copy of the bottle, which leaves a wall of glass round it.
        // That is why the fills inside may run out to 260 without regard to w.
        using (ink.Within(body.Scale(0.9f, 0.93f, 0, 60)))
        {
            ink.Fill(Form.Blob(-260, 20, -120, 0, 0, 24, 120, 0, 260, 20, 260, 260, -260, 260), liquid);
            // A brighter strip along the surface of the liquid, which has the same waves 2 units
            // lower.
            ink.Fill(Form.Blob(-260, 22, -120, 2, 0, 26, 120, 2, 260, 22, 260, 52, 0, 60, -260, 52), Palette.Lit(liquid, 1.2f));
            foreach (var (x, y, r) in new[] { (-40f, 120f, 18f), (50f, 90f, 13f), (20f, 160f, 10f) }) ink.Fill(Form.Oval(x, y, r, r),
                Palette.Fade(Palette.Lit(liquid, 1.8f), 0.8f));
        }
        // Measured in parts of w, so that the shine stays on the left flank of narrow and wide
        // bottles alike.
        ink.Fill(Form.Blob(-w - 4, 60, -w * 0.7f, -20, -w * 0.5f, -10, -w * 0.8f, 80, -w * 0.8f, 140), Palette.Fade(Palette.Cream, 0.75f));
        ink.Contour(body, 5.5f);
        // The collar hides the open top of the neck at y -150. The stopper follows and overlaps
        // the collar by 10.
        ink.Paint(Form.Box(-60, -176, 60, -136, 12), Palette.Brass, Part);
        ink.Paint(Form.Box(-40, -232, 40, -166, 12), Palette.Leather, Part);
    }
}
