/*
 * Draws body armour, gloves, boots and belts straight onto an ink whose pose the caller has set.
 * The hero number picks the cut, remainders of the shape number pick the variant and its extras,
 * and the grade hands in tones, gems and runes. Armour passes its work on to Robe, Jerkin or
 * Plate, while Glove, Boot and Belt do their own. No state is kept between calls; what holds a
 * picture together is the order of painting, from back to front, since later shapes hide the
 * joints of earlier ones. Y grows downwards: shoulders lie near -190, hems near 236.
 */
namespace VantorGames.Art.Items;

/// <summary>What is worn between neck and toes, round 0, 0, about 440 units high.</summary>
internal static class Clothing
{
    /// <summary>
    /// For broad shapes, parts and small details, in that order; none of the four numbers rises
    /// from one finish to the next. GearIcon has its own set with the same values, so a change here
    /// does not reach the things drawn there.
    /// </summary>
    private static readonly Finish Full = new(5.5f, 26, 6, 0.5f), Part = new(5, 14, 4, 0), Fine = new(4.4f, 8, 3, 0);

    /// <summary>
    /// Hero is asked before shape, so shape 0 is a barrel for hero 1, but an ordinary robe or
    /// jerkin for heroes 2 and 3. Shape must be 0 or more, because Plate uses it to index an array.
    /// </summary>
    public static void Armour(Ink ink, int hero, int shape, Grade g)
    {
        if (hero == 2)
            Robe(ink, shape, g);
        else if (hero == 3)
            Jerkin(ink, shape, g);
        else if (shape == 0) // a barrel with straps
        {
            // The straps come before the barrel, so that it lies over their lower ends.
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Ribbon(Form.Line(s * 90, -130, s * 70, -230, s * 40, -236), _ => 14), Palette.Leather, Part);
            Props.Barrel(ink, 0, 210, 330, 350, g.Tier < 2 ? Palette.Oak : g.Metal, shadow: false);
            if (g.Jewelled)
                ink.Gem(0, 40, 40, g.Gem);
        }
        else
            Plate(ink, shape, g);
    }

    /// <summary>
    /// Each extra hangs on a remainder of its own, so extras combine freely. Shape 11 gets the cape
    /// (11 % 3 = 2), the metal strips (11 % 4 = 3) and the scales (11 % 5 = 1); shape 5 gets the
    /// cape alone, on a smooth plate.
    /// </summary>
    private static void Plate(Ink ink, int shape, Grade g)
    {
        Tone cloth = g.Cloth;
        // This has to be painted first, as it hangs behind everything. Its points reach 230 to
        // either side and the body's only 176, so it shows at both flanks.
        if (shape % 3 == 2)
            // a cape
            ink.Paint(Form.Blob(-150, -180, 150, -180, 210, 20, 230, 236, 230, 236, 80, 200, -80, 200, -230, 236, -230, 236, -210, 20),
                cloth.Darker(0.3f), Full);
        ink.Paint(Form.Blob(-110, 120, -110, 120, 110, 120, 110, 120, 150, 236, 150, 236, 0, 214, -150, 236, -150, 236), cloth, Full);
        // Five strips over the skirt, 60 wide at the top but only 54 apart, so neighbours overlap
        // by 6. Their tips stand 58 apart and fan out a little. The body and the waistband,
        // painted later, hide their upper ends.
        if (shape % 4 == 3)
            for (int i = -2; i <= 2; i++)
                ink.Metal(Form.Blob(i * 54 - 30, 130, i * 54 - 30, 130, i * 56 - 26, 214, i * 58, 236, i * 56 + 26, 214, i * 54 + 30, 130,
                    i * 54 + 30, 130), g.Metal, Fine);
        // One outline serves all three surfaces below, as the painted form, the shape to shrink
        // and the clip.
        var body = Form.Blob(-150, -190, -150, -190, -70, -206, -44, -160, 0, -140, 44, -160, 70, -206, 150, -190, 150, -190, 176, -60, 140, 60,
            134, 150, 134, 150, 0, 176, -134, 150, -134, 150, -140, 60, -176, -60);
        // The scales fill a copy shrunk to 94 percent, which leaves a rim of cloth round them.
        if (shape % 5 == 1)
        {
            ink.Paint(body, cloth, Full);
            ink.Scales(body.Scale(0.94f, 0.94f, 0, 0), 40, g.Metal.Lighter(0.1f));
        }
        else if (shape % 5 == 4)
        {
            ink.Paint(body, g.Metal, Full);
            // Rings stand 32 apart with a radius of 16, so they touch; odd rows move by half a
            // step, so column 0 lies at x 0 in row 0 and at x 16 in row 1. The grid is wider than
            // the body in places, and the clip cuts off what sticks out.
            using (ink.Within(body))
                for (int r = 0; r < 9; r++)
                    for (int c = -5; c <= 5; c++)
                        ink.Contour(Form.Oval(c * 32 + r % 2 * 16, -170 + r * 38, 16, 15), 5, Palette.Fade(g.Metal.Dark, 0.9f));
        }
        else
        {
            ink.Metal(body, g.Metal, Full);
            // The breastbone and rib lines belong to the smooth plate alone; over scales or rings
            // they would cross the pattern.
            ink.Stroke(Form.Line(0, -136, -4, 20, 0, 168), 7);
            ink.Stroke(Form.Line(-120, 20, -50, 50, 0, 36, 50, 50, 120, 20), 6);
        }
        // s is -1 and then 1, and every x is multiplied by it, so one set of points gives both
        // shoulders.
        for (int s = -1; s <= 1; s += 2)
        {
            // The horn goes before the shoulder plates, which cover its root.
            if (shape % 3 == 0)
                ink.Horn(Form.Line(s * 180, -160, s * 220, -200, s * 232, -244), 22, g.Fitting, 0);
            // The lower plate (layer 1) is painted first and the upper one laps over it like a
            // roof tile. Counting upwards would turn the overlap round. The outer edge ends at y
            // -4 for layer 1 and at -50 for layer 0.
            for (int layer = 1; layer >= 0; layer--)
                ink.Metal(Form.Blob(s * 90, -196, s * 90, -196, s * 176, -206 + layer * 30, s * 232, -110 + layer * 46, s * 222, -50 + layer * 46,
                    s * 222, -50 + layer * 46, s * 130, -90 + layer * 40), g.Metal, Part);
        }
        // This band covers the line where body, skirt and strips meet, so it has to follow all
        // three.
        ink.Paint(Form.Blob(-140, 120, -140, 120, 0, 144, 140, 120, 140, 120, 142, 160, 142, 160, 0, 186, -142, 160, -142, 160), g.Fitting, Part);
        // The two ornaments sit in different places: a gem on the breast, or else a rivet on the
        // waistband.
        if (g.Jewelled)
            ink.Gem(0, -60, 36, g.Gem, 1.2f);
        else
            ink.Rivet(0, 154, 16, g.Fitting.Lighter(0.4f));
        // The two sides are given different rune numbers, shape + 5 and shape + 7.
        if (g.Runic)
            foreach (int s in new[] { -1, 1 })
                ink.Rune(s * 76, -20, 70, shape + s + 6, g.RuneColor, g.Magic);
        // The pattern "3 or 4" is tested as a whole before the &&. Only even shapes get here, so
        // halving them walks through the list without gaps: shape 2 gives Honour, 4 Friend, 6 Luck
        // and 8 Tavern.
        if (g.Tier is 3 or 4 && shape % 2 == 0)
            GameIcon.On(ink, new[] { Sign.Tavern, Sign.Honour, Sign.Friend, Sign.Luck }[shape / 2 % 4], 0, -60, 80);
    }

    /// <summary>
    /// Sleeves, gown, folds, panel, hem, sash and collar are painted in this order, each over the
    /// edges of those before. As in Plate, separate remainders of shape choose the extras.
    /// </summary>
    private static void Robe(Ink ink, int shape, Grade g)
    {
        Tone cloth = g.Cloth, trim = g.Tier < 2 ? Palette.Linen : g.Fitting;
        foreach (int s in new[] { -1, 1 }) // sleeves one could live in
        {
            // The cuff hangs at y 90, 106 or 122, by shape % 3. The trim below uses the same term
            // from 88 on, so the two have to be changed together or the border leaves the sleeve.
            ink.Paint(Form.Blob(s * 90, -190, s * 90, -190, s * 170, -150, s * 236, 20, s * 236, 20, s * 200, 90 + shape % 3 * 16, s * 130, 60,
                s * 130, 60, s * 110, -40), cloth.Darker(0.12f), Full);
            ink.Paint(Form.Ribbon(Form.Line(s * 236, 22, s * 200, 88 + shape % 3 * 16, s * 130, 60), _ => 13), trim, Fine);
        }
        var gown = Form.Blob(-100, -196, -100, -196, -40, -214, 0, -190, 40, -214, 100, -196, 100, -196, 110, -60, 130, 90, 176, 230, 176, 230,
            0, 246, -176, 230, -176, 230, -130, 90, -110, -60);
        ink.Paint(gown, cloth, Full);
        // Five folds that spread from 30 apart below the waist to 62 apart at the hem. The loop
        // only collects them; they get their common colour in the flush after it.
        for (int i = -2; i <= 2; i++)
            ink.AddStroke(Form.Line(i * 30, 20, i * 44, 120, i * 62, 222), 8, 0.1f, 0.8f);
        ink.FlushStrokes(Palette.Fade(cloth.Dark, 0.85f));
        // Even shapes have a front panel. It is painted over the folds and swallows the middle
        // one, which runs straight down at x 0.
        if (shape % 2 == 0)
            ink.Paint(Form.Blob(-24, -190, -24, -190, 24, -190, 24, -190, 34, 236, 34, 236, -34, 236, -34, 236),
                cloth.Toward(Palette.Linen, 0.5f), Part);
        // The hem line comes after the panel, so that it runs across the whole width without a
        // break.
        ink.Stroke(Form.Line(-168, 216, 0, 232, 168, 216), 16, trim.Base, 1, 1);
        if (shape % 5 == 3)
            foreach (var (x, y) in new[] { (-60f, 60f), (70f, 20f), (-80f, 150f), (90f, 140f), (50f, -100f) })
                ink.Spark(x, y, 24, trim.Light);
        // These four runes are mere embroidery in the colour of the trim and do not ask whether
        // the grade is runic. i % 2 gives the column (x -50 or 50) and i / 2 the row (y 60 or
        // 150).
        if (shape % 5 == 1)
            for (int i = 0; i < 4; i++)
                ink.Rune(i % 2 * 100 - 50, 60 + i / 2 * 90, 52, i + shape, trim.Base);
        ink.Paint(Form.Blob(-118, 0, -118, 0, 0, 24, 118, 0, 118, 0, 122, 38, 122, 38, 0, 62, -122, 38, -122, 38), trim, Part);
        // The loose end of the sash gets thinner on its way down, as the width falls from 13 at t
        // = 0 to 9 at t = 1.
        ink.Paint(Form.Ribbon(Form.Line(20, 40, 50, 90, 40, 150), t => 13 - 4 * t), trim, Fine);
        // The brackets are needed: switch binds tighter than %, so without them the 4 would be
        // switched on instead of the remainder. The last arm stands for remainder 3.
        var collar = (shape % 4) switch
        {
            0 => Form.Blob(-110, -190, -110, -190, 0, -140, 110, -190, 110, -190, 130, -130, 130, -130, 0, -70, -130, -130, -130, -130),
            1 => Form.Blob(-60, -200, -60, -200, -150, -262, -170, -190, -120, -110, 0, -90, 120, -110, 170, -190, 150, -262,
                60, -200, 60, -200, 0, -150),
            2 => Form.Blob(-140, -190, -40, -206, 0, -180, 40, -206, 140, -190, 150, -130, 0, -90, -150, -130).Tufts(3, 26, 9, round: true),
            _ => Form.Poly(-100, -196, 0, -60, 100, -196, 70, -210, 0, -120, -70, -210)
        };
        // Collar 2 is the tufted one and stays linen in every grade; the others take the trim.
        ink.Paint(collar, shape % 4 == 2 ? Palette.Linen : trim, Part);
        if (g.Jewelled)
            ink.Gem(0, -96, 34, g.Gem, 1.2f);
        if (g.Runic)
            ink.Rune(0, 130, 70, shape, g.RuneColor, g.Magic);
    }

    /// <summary>
    /// Shape % 3 decides on the cloak, % 5 on the front and % 4 on the fur collar. Shape 10 has all
    /// of it: a cloak, laces (10 % 5 = 0) and fur (10 % 4 = 2).
    /// </summary>
    private static void Jerkin(Ink ink, int shape, Grade g)
    {
        Tone leather = g.Cloth, under = g.Tier < 2 ? Palette.Linen : Palette.Mix(leather.Base, Palette.Moss, 0.5f);
        if (shape % 3 == 1)
            // a cloak for sitting in bushes
            ink.Paint(Form.Blob(-130, -196, 130, -196, 200, 0, 216, 220, 216, 220, 0, 190, -216, 220, -216, 220, -200, 0), under.Darker(0.35f), Full);
        // Sleeves take the tone of the undergarment and go below the body, which hides their inner
        // edges.
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Blob(s * 110, -186, s * 110, -186, s * 190, -150, s * 220, -20, s * 210, 60, s * 210, 60, s * 150, 50, s * 150, 50,
                s * 130, -60), under, Full);
        var body = Form.Blob(-130, -196, -130, -196, -50, -206, 0, -130, 50, -206, 130, -196, 130, -196, 140, -60, 124, 60, 150, 200, 150, 200,
            60, 170, 0, 214, -60, 170, -150, 200, -150, 200, -124, 60, -140, -60);
        ink.Paint(body, leather, Full);
        // One kind of front for each remainder. All of them come before the strap and belt, which
        // may cross them.
        switch (shape % 5)
        {
            case 0:
                // Each turn paints two strokes that fall by 20 and cross at x 0, the first pair at
                // y -100. The next pair starts 40 lower.
                for (int i = 0; i < 5; i++)
                {
                    ink.Stroke(Form.Line(-34, -110 + i * 40, 34, -90 + i * 40), 7, Palette.Linen, 1, 1);
                    ink.Stroke(Form.Line(34, -110 + i * 40, -34, -90 + i * 40), 7, Palette.Linen, 1, 1);
                }
                break;
            case 1:
                ink.Stroke(Form.Line(0, -130, 0, 190), 6);
                for (int i = 0; i < 5; i++)
                    ink.Rivet(-22, -90 + i * 46, 11, g.Fitting);
                break;
            case 2:
                // Patches are 58 long in the middle but their rows only 54 apart, so each row laps
                // over the one above. Odd rows move by 23, half the column step of 46. The clip
                // holds back those that run over the edge.
                using (ink.Within(body))
                    for (int r = 0; r < 6; r++)
                        for (int c = -3; c <= 3; c++)
                            ink.Paint(Form.Blob(c * 46 + r % 2 * 23, -150 + r * 54, c * 46 + r % 2 * 23 + 26, -160 + r * 54,
                                c * 46 + r % 2 * 23 + 22, -106 + r * 54, c * 46 + r % 2 * 23, -92 + r * 54, c * 46 + r % 2 * 23 - 22, -106 + r * 54),
                                leather.Lighter((r + c) % 2 * 0.12f), Fine);
                // The patches have covered the inner half of the body's outline, so it is drawn
                // once more on top.
                ink.Contour(body, 5.5f);
                break;
            case 3:
                foreach (int s in new[] { -1, 1 })
                    ink.Paint(Form.Blob(s * 30, -150, s * 30, -150, s * 120, -180, s * 110, 30, s * 60, 60, s * 30, 50), leather.Darker(0.25f), Part);
                break;
            default:
                // Four pockets, each built in layers: the bag, the flap over its mouth, then the
                // rivet on the flap.
                foreach (var (x, y) in new[] { (-70f, -40f), (74f, -20f), (-60f, 110f), (66f, 120f) })
                {
                    ink.Paint(Form.Box(x - 36, y - 30, x + 36, y + 36, 8), leather.Lighter(0.15f), Part);
                    ink.Paint(Form.Blob(x - 40, y - 34, x - 40, y - 34, x + 40, y - 34, x + 40, y - 34, x + 30, y - 4, x - 30, y - 4), leather, Fine);
                    ink.Rivet(x, y - 10, 7, g.Fitting);
                }
                break;
        }
        // A strap from one shoulder to the opposite hip, with its buckle on the middle stretch.
        // The belt painted next hides the lower end.
        ink.Paint(Form.Ribbon(Form.Line(120, -190, 20, -40, -130, 90), _ => 15), Palette.Bog, Part);
        ink.Paint(Form.Box(-26, -30, 18, 16, 6), g.Fitting, Fine);
        ink.Paint(Form.Blob(-134, 70, -134, 70, 0, 92, 134, 70, 134, 70, 138, 106, 138, 106, 0, 130, -138, 106, -138, 106), Palette.Walnut, Part);
        // Gem and metal box are both centred near y 100 and take turns as the belt buckle.
        if (g.Jewelled)
            ink.Gem(0, 100, 27, g.Gem);
        else
            ink.Paint(Form.Box(-24, 78, 24, 126, 6), g.Fitting, Fine);
        // The fur goes over the shoulders late, so that it also covers the upper end of the strap.
        if (shape % 4 == 2)
            ink.Paint(Form.Blob(-150, -190, -60, -214, 0, -160, 60, -214, 150, -190, 170, -130, 60, -110, 0, -96, -60, -110, -170, -130)
                .Tufts(shape, 28, 11, 0, 0.6f), Palette.Hex(0xA08060), Part);
        if (g.Runic)
            foreach (int s in new[] { -1, 1 })
                ink.Rune(s * 80, 0, 60, shape + s + 2, g.RuneColor, g.Magic);
    }

    /// <summary>
    /// The pose tilts the whole glove and lasts until the method returns. Fingers and thumb come
    /// first, the back of the hand over their roots, then the cuff with its bands.
    /// </summary>
    public static void Glove(Ink ink, int hero, int shape, Grade g)
    {
        using var _ = ink.Posed(0, 10, 18);
        // Hero 1 wears linen in tier 0 and metal from tier 1 on; the others wear cloth in any
        // tier.
        Tone skin = hero switch { 1 => g.Tier == 0 ? Palette.Linen : g.Metal, 2 => g.Cloth, _ => g.Cloth.Lighter(0.1f) },
            cuff = hero == 1 ? g.Cloth : hero == 2 ? g.Cloth.Darker(0.2f) : Palette.Walnut;
        bool open = hero == 3 && shape % 2 == 1; // archers like to feel the string
        // Uses hero and skin from the method around it, so that fingers, thumb and hand agree. The
        // metal brush is for hero 1 from tier 1 on, just where skin is a metal tone.
        void Shape(Form form, Finish finish)
        {
            if (hero == 1 && g.Tier > 0)
                ink.Metal(form, skin, finish);
            else
                ink.Paint(form, skin, finish);
        }
        // Counting down puts the finger next to the thumb on top of its neighbours.
        for (int i = 3; i >= 0; i--)
        {
            // Added to the height of the tip, this shortens the outer fingers: i = 0 to 3 gives
            // about 24, 7, 10 and 27, so finger 1 is the longest.
            float bend = MathF.Abs(i - 1.4f) * 17;
            // For an open glove the bare finger is painted first, up to -210, and a short sleeve
            // ending at -140 goes over it. Both are lowered by bend, so about 70 units of skin
            // stay free.
            if (open)
                ink.Paint(Form.Blob(-80 + i * 44, -60, -80 + i * 44, -60, -92 + i * 50, -180 + bend, -66 + i * 50, -210 + bend,
                    -42 + i * 50, -180 + bend, -46 + i * 44, -50, -46 + i * 44, -50), Palette.Hex(0xE3B48C), Part);
            float top = open ? -112 : -190;
            Shape(Form.Blob(-84 + i * 44, -60, -84 + i * 44, -60, -96 + i * 50 * (open ? 0.97f : 1), top + bend, -66 + i * 50, top - 28 + bend,
                -40 + i * 50, top + bend, -44 + i * 44, -50, -44 + i * 44, -50), Part);
            if (hero == 1 && shape % 3 == 1)
                ink.Paint(Form.Blob(-80 + i * 45, -66, -80 + i * 45, -66, -66 + i * 45, -104, -66 + i * 45, -104, -50 + i * 45, -62,
                    -50 + i * 45, -62), g.Fitting, Fine);
        }
        Shape(Form.Blob(-90, 0, -90, 0, -150, -30, -196, -100, -170, -130, -130, -96, -80, -70), Part);
        Shape(Form.Blob(-100, -70, 0, -88, 100, -66, 106, 20, 80, 70, -80, 70, -106, 10), Full);
        // Half the width of the cuff at its lower end. The border or fur further down is measured
        // from it too, so all of them widen together; hero 2 gets 110, 126 or 142.
        float flare = hero switch { 1 => 136, 2 => 110 + shape % 3 * 16, _ => 96 };
        ink.Paint(Form.Blob(-78, 60, -78, 60, 78, 60, 78, 60, flare, 220, flare, 220, 0, 244, -flare, 220, -flare, 220), cuff, Full);
        // Each strap is 5 units wider on both sides than the one above, to keep up with the
        // widening cuff.
        if (hero == 3)
            for (int i = 0; i < 3; i++)
            {
                ink.Paint(Form.Ribbon(Form.Line(-84 - i * 5, 96 + i * 44, 0, 112 + i * 44, 84 + i * 5, 96 + i * 44), _ => 11), g.Cloth, Fine);
                ink.Rivet(40, 104 + i * 44, 9, g.Fitting);
            }
        // The two middle rings sit 22 higher, since those fingers reach further up.
        if (hero == 2 && shape % 2 == 0)
            for (int i = 0; i < 4; i++)
                ink.Paint(Form.Oval(-72 + i * 50, -118 - (i is 1 or 2 ? 22 : 0), 22, 10), g.Fitting, Fine); // rings
        if (shape % 4 == 3)
            ink.Paint(Form.Blob(-flare - 8, 190, 0, 214, flare + 8, 190, flare + 10, 236, 0, 258, -flare - 10, 236).Tufts(shape, 26, 9, round: true),
                Palette.Linen, Part);
        else
            ink.Paint(Form.Blob(-flare + 6, 196, -flare + 6, 196, 0, 220, flare - 6, 196, flare - 6, 196, flare + 4, 228, flare + 4, 228, 0, 252,
                -flare - 4, 228, -flare - 4, 228), g.Fitting, Part);
        // Lies across the wrist from y 44 to 78 and hides the seam at 60, where cuff and hand
        // meet.
        ink.Paint(Form.Blob(-88, 44, -88, 44, 88, 44, 88, 44, 92, 78, 92, 78, -92, 78, -92, 78), g.Fitting, Part);
        if (g.Jewelled)
            ink.Gem(0, -6, 34, g.Gem, 1.1f);
        else if (g.Tier > 1 && hero == 1)
            for (int i = 0; i < 4; i++)
                ink.Rivet(-62 + i * 42, -50, 10, g.Fitting.Lighter(0.4f));
        if (g.Runic)
            ink.Rune(0, 146, 80, shape + g.Tier, g.RuneColor, g.Magic);
    }

    /// <summary>
    /// The same boot is painted twice, first the smaller one further back and then the near one
    /// over it. The pose is declared inside the loop, so it ends with each turn and the second does
    /// not build on the first.
    /// </summary>
    public static void Boot(Ink ink, int hero, int shape, Grade g)
    {
        Tone leather = g.Tier == 0 ? Palette.Hex(0x8B7355) : g.Cloth;
        foreach (var (x, y, s) in new[] { (66f, -22f, 0.9f), (-40f, 16f, 1f) })
        {
            // Slippers are shorter than boots, so they are moved by 34 and -50 and shrunk a little
            // more; the near one stands at -6, -34 with a scale of 0.92.
            using var _ = ink.Posed(hero == 2 ? x + 34 : x, hero == 2 ? y - 50 : y, 0, hero == 2 ? s * 0.92f : s);
            // The height of the opening. Shaft, border, fur and gem are all reckoned from it, so a
            // new value moves them together.
            float top = hero == 2 ? -60 : -200;
            if (hero == 2) // slippers with a curl
            {
                ink.Paint(Form.Blob(-40, top, -40, top, 70, top - 6, 70, top - 6, 76, 150, 74, 196, 74, 196, -130, 200, -210, 190, -236, 130,
                    -214, 96, -190, 120, -166, 140, -96, 110), leather, Full);
                ink.Paint(Form.Oval(-216, 90, 20, 20), g.Fitting, Fine);
                if (shape % 2 == 0)
                    foreach (var (sx, sy) in new[] { (-80f, 146f), (10f, 90f), (30f, 20f) })
                        ink.Spark(sx, sy, 19, g.Fitting.Light);
            }
            else
                ink.Paint(Form.Blob(-70, top, -70, top, 66, top - 4, 66, top - 4, 62, 60, 62, 60, 74, 150, 74, 196, 74, 196, -190, 200, -190, 200,
                    -206, 140, -120, 90, -72, 40), leather, Full);
            ink.Paint(Form.Blob(-204, 180, -204, 180, 82, 172, 82, 172, 84, 210, 84, 210, -208, 214, -208, 214),
                g.Tier > 2 && hero == 1 ? g.Metal : Palette.Bog, Part);
            // Metal for hero 1 from tier 1 on: a toe cap for every shape, a shin plate for even
            // ones and a spur for shape % 3 = 1. The cap overlaps the sole, which is why it
            // follows it.
            if (hero == 1 && g.Tier >= 1)
            {
                ink.Metal(Form.Blob(-206, 184, -206, 184, -196, 124, -130, 96, -90, 112, -84, 184, -84, 184), g.Metal, Part);
                if (shape % 2 == 0)
                    ink.Metal(Form.Blob(-78, -190, -78, -190, 10, -196, 10, -196, 0, 40, -70, 60, -70, 60), g.Metal, Part);
                if (shape % 3 == 1)
                    ink.Horn(Form.Line(70, 170, 110, 160, 134, 140), 13, g.Fitting, 0);
            }
            if (hero == 3)
                for (int i = 0; i < 5; i++)
                {
                    ink.Stroke(Form.Line(-66, -130 + i * 34, -20, -116 + i * 34), 7, Palette.Linen, 1, 1);
                    ink.Stroke(Form.Line(-20, -130 + i * 34, -66, -116 + i * 34), 7, Palette.Linen, 1, 1);
                }
            // Either fur or a plain border closes the top; both cover the upper edge of the shaft.
            if (shape % 4 == 2)
                ink.Paint(Form.Blob(-92, top - 24, 0, top - 34, 90, top - 28, 94, top + 40, 0, top + 48, -94, top + 44).Tufts(shape, 26, 9, 0, 0.5f),
                    Palette.Hex(0xCFB790), Part);
            else
                ink.Paint(Form.Blob(-84, top - 14, -84, top - 14, 78, top - 18, 78, top - 18, 84, top + 44, 84, top + 44, -82, top + 48,
                    -82, top + 48), g.Tier == 0 ? Palette.ParchmentDark : g.Fitting, Part);
            if (hero == 1)
                for (int i = 0; i < 2; i++)
                    ink.Paint(Form.Blob(-74, -60 + i * 84, -74, -60 + i * 84, 66, -70 + i * 84, 66, -70 + i * 84, 66, -40 + i * 84, 66, -40 + i * 84,
                        -76, -30 + i * 84, -76, -30 + i * 84), Palette.Bog, Fine);
            // The roots of the three feathers climb by 26 and their tips by 36, so the wing opens
            // like a fan.
            if (shape % 5 == 4)
                for (int i = 0; i < 3; i++)
                    // wings at the heel
                    ink.Paint(Form.Blob(60, 60 - i * 26, 60, 60 - i * 26, 110, 20 - i * 36, 160, -10 - i * 36, 160, -10 - i * 36, 120, 50 - i * 26),
                        Palette.Linen, Fine);
            // 16 below the opening is the middle of the border.
            if (g.Jewelled)
                ink.Gem(0, top + 16, 22, g.Gem);
            if (g.Tier == 0)
                ink.Fill(Form.Oval(-150, 150, 20, 15), Palette.Hex(0xDDA679));
            if (g.Runic && hero != 2)
                ink.Rune(0, 0, 54, shape + 2, g.RuneColor, g.Magic);
        }
    }

    /// <summary>
    /// Painted as a loop seen from the front: the dark far side, the pouches, the near side over
    /// them, and last what is fixed to the strap.
    /// </summary>
    public static void Belt(Ink ink, int hero, int shape, Grade g)
    {
        Tone strap = g.Tier == 0 ? Palette.Hex(0xA88862) : g.Cloth;
        // Scales the depth of the near strap and leaves its upper edge alone. In the middle the
        // lower edge lies at 62 + 94 * tall, which is 156 for hero 1, about 141 for hero 2 and
        // about 132 for others.
        float tall = hero == 1 ? 1 : hero == 2 ? 0.84f : 0.74f;
        ink.Paint(Form.Blob(-224, -70, -224, -70, -120, -120, 120, -120, 224, -70, 224, -70, 206, -20, 206, -20, 110, -60, -110, -60, -206, -20,
            -206, -20), strap.Darker(0.6f), Part);
        // The near strap is painted later and covers the tops of the pouches, so that they seem to
        // hang from it.
        if (hero == 3) // pouches hang behind
            foreach (var (x, y) in new[] { (-146f, 70f), (-60f, 112f), (130f, 84f) })
            {
                ink.Paint(Form.Blob(x - 40, y, x + 40, y, x + 46, y + 80, x, y + 104, x - 46, y + 80), strap.Lighter(0.12f), Part);
                ink.Paint(Form.Blob(x - 44, y - 8, x - 44, y - 8, x + 44, y - 8, x + 44, y - 8, x + 30, y + 40, x, y + 50, x - 30, y + 40), strap,
                    Fine);
                ink.Rivet(x, y + 34, 8, g.Fitting);
            }
        ink.Paint(Form.Blob(-232, -60, -232, -60, -150, 30, 0, 62, 150, 30, 232, -60, 232, -60, 224, -60 + 100 * tall, 224, -60 + 100 * tall,
            140, 30 + 96 * tall, 0, 62 + 94 * tall, -140, 30 + 96 * tall, -224, -60 + 100 * tall, -224, -60 + 100 * tall), strap, Full);
        if (hero == 2)
        {
            ink.Paint(Form.Blob(30, 90, 30, 90, 90, 110, 110, 230, 110, 230, 40, 236, 40, 236), strap, Full);
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(46 + i * 16, 232, 48 + i * 16, 254), 6, g.Fitting.Base, 1, 1);
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(-200, 0 + i * 22, -100, 66 + i * 22, 0, 84 + i * 20, 120, 58 + i * 22, 200, 0 + i * 22), 5,
                    Palette.Fade(strap.Dark, 0.8f));
        }
        // Even shapes of tier 0 are tied with a knot and end here, without rivets, buckle or gem.
        // Odd ones go on and get a buckle like the better grades.
        if (g.Tier == 0 && shape % 2 == 0)
        {
            ink.Paint(Form.Ribbon(Form.Line(-10, 110, 50, 60, 70, 170, 10, 200), t => 13), Palette.ParchmentDark, Part);
            ink.Paint(Form.Oval(0, 108, 34, 30), Palette.ParchmentDark, Part);
            return;
        }
        // Leaves out -1, 0 and 1 to keep the middle free for the buckle. The square term bends the
        // row along the strap: y is 38 at i = 2 and -17 at i = 3.
        for (int i = -3; i <= 3; i++)
            if (MathF.Abs(i) > 1)
            {
                if (shape % 3 == 1 && hero == 1)
                    ink.Paint(Form.Blob(i * 62 - 12, 66 - i * i * 11 + 8, i * 62 - 12, 66 - i * i * 11 + 8, i * 66, 26 - i * i * 11,
                        i * 66, 26 - i * i * 11, i * 62 + 12, 66 - i * i * 11 + 8), g.Fitting, Fine);
                else
                    ink.Rivet(i * 62, 74 - i * i * 11 + 8, 13, g.Fitting);
            }
        // Each form lies round 0, 110 or close to it. Gem, sign and the shrunken copy below count
        // on that centre, so a new form has to keep it.
        Form buckle = (shape % 5) switch
        {
            0 => Form.Box(-88, 24, 88, 196, 22),
            1 => Form.Oval(0, 110, 92, 88),
            2 => Form.Poly(0, 8, 100, 110, 0, 212, -100, 110),
            3 => Form.Blob(-90, 30, -90, 30, 90, 30, 90, 30, 84, 140, 0, 210, 0, 210, -84, 140),
            _ => Form.Oval(0, 110, 84, 84).Tufts(1, 40, 18, 0.5f, 0)
        };
        ink.Metal(buckle, g.Fitting, Full);
        // The gem wins over the sign, and the sign over the plain buckle. For that one, a copy at
        // 60 percent in the tone of the strap makes the metal look like a frame, and the tongue is
        // laid across it.
        if (g.Jewelled)
            ink.Gem(0, 110, 50, g.Gem, 1.1f);
        else if (shape % 5 == 3)
            GameIcon.On(ink, Sign.Raid, 0, 112, 100);
        else
        {
            ink.Paint(buckle.Scale(0.6f, 0.6f, 0, 110), strap, Part);
            ink.Paint(Form.Box(-12, 98, 70, 122, 6), g.Metal, Fine);
        }
    }
}
