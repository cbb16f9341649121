/*
 * Draws a piece of headgear on an Ink from a calling, a shape number and a Grade. Paint picks
 * Helmet, Hat or Cap, and each of these switches on the shape and lays its parts from back to
 * front, so the order of the calls decides what hides what. The Grade supplies the materials and
 * switches on gems and runes, while the geometry hardly depends on it. Bowl, Cheeks, Band and
 * Runes are shared parts whose coordinates are matched to one another. Negative y is up, so crowns
 * have the lowest numbers.
 */
namespace VantorGames.Art.Items;

/// <summary>Ten things for the head of each calling, round 0, 0, about 440 units wide.</summary>
internal static class Headgear
{
    /// <summary>
    /// Three weights of finish, none of whose numbers rises from one to the next: Full for the main
    /// bodies, Part for fittings and trim, Fine for small pieces such as feathers and stars.
    /// </summary>
    private static readonly Finish Full = new(5.5f, 26, 6, 0.5f), Part = new(5, 14, 4, 0), Fine = new(4.4f, 8, 3, 0);

    /// <summary>
    /// Callings 2 and 3 have their own painters and other numbers get a helmet. The shape is passed
    /// on unchecked: 0 to 8 have a case, and 9 or a number out of range draws the last one.
    /// </summary>
    public static void Paint(Ink ink, int hero, int shape, Grade g)
    {
        switch (hero)
        {
            case 2:
                Hat(ink, shape, g);
                break;
            case 3:
                Cap(ink, shape, g);
                break;
            default:
                Helmet(ink, shape, g);
                break;
        }
    }

    /// <summary>
    /// The argument moves the crown and, 22 below it, the shoulders. The rim stays at y 60, so Band
    /// at its default height covers it whichever crown is chosen.
    /// </summary>
    private static Form Bowl(float top = -212) =>
        Form.Blob(-168, 60, -168, 60, -172, -80, -90, top + 22, 0, top, 90, top + 22, 172, -80, 168, 60, 168, 60);

    /// <summary>
    /// Must follow the body it goes round, because it hides the lower rim. Here y is the upper edge
    /// at the two ends; the middle hangs 20 lower. Passing jewel as false keeps the rivets even on
    /// a jewelled grade.
    /// </summary>
    private static void Band(Ink ink, Grade g, float y = 14, bool jewel = true)
    {
        ink.Paint(Form.Blob(-178, y, -178, y, 0, y + 20, 178, y, 178, y, 176, y + 48, 176, y + 48, 0, y + 70, -176, y + 48, -176, y + 48), g.Fitting,
            Part);
        // A gem in the middle from tier 5, otherwise five rivets. The rivets rise towards the ends
        // to follow the sag: at the default y they sit at 50 in the middle and at 42.8 for x =
        // 120.
        if (g.Jewelled && jewel)
            ink.Gem(0, y + 38, 27, g.Gem, 1.15f);
        else
            foreach (float x in new[] { -120f, -60, 0, 60, 120 })
                ink.Rivet(x, y + 36 - Math.Abs(x) * 0.06f, 10, g.Fitting.Lighter(0.5f));
    }

    /// <summary>
    /// Two runes, one to a side, for grades of tier 6 and up. The side is part of the glyph number,
    /// so left and right differ: shape 1 with sides -1 and 1 asks for 4 and 6.
    /// </summary>
    private static void Runes(Ink ink, Grade g, int shape, float y = -90)
    {
        if (g.Runic)
            foreach (int side in Sides)
                ink.Rune(side * 88, y, 64, shape + side + 4, g.RuneColor, g.Magic);
    }

    /// <summary>
    /// To be painted before the bowl: the plates start at y 40 and the bowl reaches down to 60, so
    /// bowl and band cover the seam. Painted afterwards, their top edges would lie across the
    /// helmet.
    /// </summary>
    private static void Cheeks(Ink ink, Grade g)
    {
        foreach (int s in Sides)
            ink.Metal(Form.Blob(s * 168, 40, s * 168, 40, s * 62, 40, s * 62, 40, s * 54, 130, s * 88, 220, s * 88, 220, s * 150, 176), g.Metal,
                Part);
    }

    private static void Helmet(Ink ink, int shape, Grade g)
    {
        switch (shape)
        {
            case 0: // the soup is still warm
                // The handle comes first and starts at x 150, inside the pot's outline, so the pot
                // covers its root.
                ink.Paint(Form.Ribbon(Form.Line(150, -20, 210, -36, 236, -8), _ => 15), g.Fitting, Part);
                ink.Metal(Form.Blob(-170, 80, -170, 80, -162, -90, -120, -150, 120, -150, 162, -90, 170, 80, 170, 80), g.Metal, Full);
                ink.Paint(Form.Blob(-206, 70, -206, 70, 206, 70, 206, 70, 202, 118, 202, 118, -202, 118, -202, 118), g.Metal.Darker(0.2f), Part);
                foreach (float x in new[] { -120f, 0, 120 })
                    ink.Rivet(x, 94, 10, g.Fitting);
                // Lower than the default -90, to suit a pot whose flat top is at -150 and whose
                // rim starts at 70.
                Runes(ink, g, shape, -30);
                break;
            case 1: // a plain cap with a nose guard
                ink.Metal(Bowl(), g.Metal, Full);
                // The guard's top and the lower end of the ridge both stop at y 40. The band,
                // which spans 34 to 84 in the middle, is painted after them and hides both ends.
                ink.Paint(Form.Blob(-20, 40, -20, 40, 20, 40, 20, 40, 26, 170, 0, 196, -26, 170), g.Fitting, Part);
                ink.Paint(Form.Ribbon(Form.Line(0, -214, 0, 40), _ => 16), g.Fitting, Fine);
                Band(ink, g);
                Runes(ink, g, shape);
                break;
            case 2: // horns, for people who duck under doors anyway
                // The horns start at x 130, well within the bowl, which is painted later and seems
                // to hold them. They are bone until tier 5, then take the colour of the fittings.
                foreach (int s in Sides)
                    ink.Horn(Form.Line(s * 130, -70, s * 210, -96, s * 232, -170, s * 196, -236), 36, g.Jewelled ? g.Fitting : Palette.Bone);
                Cheeks(ink, g);
                ink.Metal(Bowl(-190), g.Metal, Full);
                Band(ink, g);
                Runes(ink, g, shape);
                break;
            case 3: // a plume
                // The plume's root at y -170 lies below the crown at -212, so it has to come
                // before the bowl.
                ink.Paint(Form.Blob(0, -170, 0, -170, -30, -250, 60, -262, 170, -210, 216, -60, 190, 40, 190, 40, 150, -50, 90, -130)
                    .Tufts(shape, 50, 18, 0.2f, 0.4f), g.Cloth, Full);
                Cheeks(ink, g);
                ink.Metal(Bowl(), g.Metal, Full);
                Band(ink, g);
                Runes(ink, g, shape);
                break;
            case 4: // a bucket with a view
                ink.Metal(Form.Blob(-150, -180, -150, -180, 0, -214, 150, -180, 150, -180, 166, 120, 130, 190, 0, 222, -130, 190, -166, 120), g.Metal,
                    Full);
                ink.Fill(Form.Box(-136, -50, 136, -20, 6), Palette.Ink);
                ink.Paint(Form.Box(-154, -62, 154, -8, 8), g.Fitting, Part);
                ink.Paint(Form.Ribbon(Form.Line(-148, -172, 0, -200, 148, -172), _ => 14), g.Fitting, Part);
                foreach (int s in Sides)
                {
                    // The two slits run from 28 to 128 on either side and leave a bar 56 wide in
                    // the middle, where the gem sits.
                    ink.Fill(Form.Box(s * 78 - 50, -46, s * 78 + 50, -24, 5), Palette.Ink);
                    // Breathing holes, two rows of three to a side: i % 3 gives x 50, 82 and 114,
                    // and i / 3 gives y 60 and 100.
                    for (int i = 0; i < 6; i++)
                        ink.Fill(Form.Oval(s * (50 + i % 3 * 32), 60 + i / 3 * 40, 8, 10), Palette.Ink);
                }
                if (g.Jewelled)
                    ink.Gem(0, -34, 26, g.Gem);
                break;
            case 5: // wings, for a quick retreat
                // Counts down so that the highest feather is laid first and lower ones overlap it.
                // The tip for i = 3 is at 196, -240 and for i = 0 at 232, -150; linen and fitting
                // take turns.
                foreach (int s in Sides)
                    for (int i = 3; i >= 0; i--)
                        ink.Paint(Form.Blob(s * 130, -10 - i * 22, s * 130, -10 - i * 22, s * 190, -70 - i * 40, s * (232 - i * 12), -150 - i * 30,
                            s * (232 - i * 12), -150 - i * 30, s * 160, -110 - i * 30), i % 2 == 0 ? Palette.Linen : g.Fitting, Fine);
                Cheeks(ink, g);
                ink.Metal(Bowl(-196), g.Metal, Full);
                Band(ink, g);
                Runes(ink, g, shape);
                break;
            case 6: // a visor like a beak
                ink.Metal(Form.Blob(-60, -206, 40, -214, 130, -160, 168, -40, 150, 130, 150, 130, 60, 170, -40, 150, -40, 150, -90, 0), g.Metal,
                    Full);
                // The visor lies over the skull and points left, so this helmet is not mirrored.
                // That is why it skips Band, Cheeks and Runes and sets a single rune on the free
                // right half.
                ink.Metal(Form.Blob(-40, -110, -40, -110, -130, -60, -226, 50, -226, 50, -150, 110, -30, 140, -30, 140, 20, 20),
                    g.Metal.Lighter(0.1f), Full);
                ink.Fill(Form.Poly(-40, -40, -140, 6, -134, 24, -32, -14), Palette.Ink);
                for (int i = 0; i < 5; i++)
                    ink.Fill(Form.Oval(-130 + i * 22, 66 + i * 5, 6, 8), Palette.Ink);
                ink.Rivet(20, -20, 20, g.Fitting);
                // Unlike the plume of shape 3, this one is painted after the helmet and so lies
                // over the skull.
                ink.Paint(Form.Blob(60, -196, 60, -196, 130, -250, 220, -190, 230, -80, 230, -80, 170, -130).Tufts(2, 40, 14, 0.3f, 0.4f), g.Cloth,
                    Part);
                if (g.Runic)
                    ink.Rune(86, 40, 70, shape, g.RuneColor, g.Magic);
                break;
            case 7: // a comb from ear to ear
                // The test on p.Y marks out the upper edge of the comb, the part that rises above
                // the shell. Its lower part goes under the shell, which is painted next and peaks
                // at -196.
                ink.Paint(Form.Blob(-150, -110, -150, -110, -130, -226, 0, -262, 130, -226, 150, -110, 150, -110, 0, -190)
                    .Tufts(5, 34, 10, 0, -0.5f, p => p.Y < -180), g.Cloth, Full);
                // One outline takes in the skull, both cheeks, the eye hollows and the nose guard,
                // so Cheeks and Band are not needed. The points run in order round the edge;
                // swapping two would make the outline cross itself.
                ink.Metal(Form.Blob(-160, 190, -160, 190, -176, 0, -120, -150, 0, -196, 120, -150, 176, 0, 160, 190, 160, 190, 70, 230, 70, 230,
                    44, 40, 44, 40, 110, 0, 110, 0, 24, -10, 20, 110, 0, 130, -20, 110, -24, -10, -110, 0, -110, 0, -44, 40, -44, 40, -70, 230,
                    -70, 230), g.Metal, Full);
                if (g.Jewelled)
                    ink.Gem(0, -90, 30, g.Gem, 1.2f);
                break;
            case 8: // a crown that grew a helmet
                // Five spikes, tallest in the middle: the tips are at -214, -194 and -174 for s =
                // 0, 1 and 2. Their feet at -60 vanish under the dome painted after them.
                foreach (int s in new[] { -2, -1, 0, 1, 2 })
                    ink.Paint(Form.Blob(s * 62 - 34, -60, s * 62 - 34, -60, s * 72, -214 + Math.Abs(s) * 20, s * 72, -214 + Math.Abs(s) * 20,
                        s * 62 + 34, -60, s * 62 + 34, -60), g.Fitting, Part);
                Cheeks(ink, g);
                ink.Metal(Form.Blob(-168, 60, -168, 60, -164, -80, 0, -110, 164, -80, 168, 60, 168, 60), g.Metal, Full);
                Band(ink, g);
                // The side gems appear from tier 3, two tiers before Band swaps its rivets for the
                // middle gem.
                foreach (int s in Sides)
                    if (g.Tier > 2)
                        ink.Gem(s * 96, 42, 18, g.Gem);
                break;
            default: // a spike, in case it rains apples
                ink.Metal(Form.Blob(-20, -180, -20, -180, -10, -220, 0, -276, 0, -276, 10, -220, 20, -180, 20, -180), g.Fitting, Part);
                // Seven strips hang from under the band, shorter towards the ears: i * i * 6 puts
                // their lower ends at 190, 184, 166 and 136 for i = 0 to 3 either way. Testing for
                // == 0 makes the shades alternate for negative i as well.
                for (int i = -3; i <= 3; i++)
                    // a curtain of mail
                    ink.Paint(Form.Blob(i * 48 - 26, 50, i * 48 - 26, 50, i * 50 - 22, 190 - i * i * 6, i * 50 + 22, 190 - i * i * 6, i * 48 + 26, 50,
                        i * 48 + 26, 50), i % 2 == 0 ? g.Metal : g.Metal.Darker(0.15f), Fine);
                ink.Metal(Bowl(-196), g.Metal, Full);
                Band(ink, g);
                Runes(ink, g, shape);
                break;
        }
    }

    /// <summary>
    /// Hats with a brim paint it first, then the crown over it, then the ribbon over the join. The
    /// rune comes after the switch, so it ends up on top.
    /// </summary>
    private static void Hat(Ink ink, int shape, Grade g)
    {
        Tone cloth = g.Cloth;
        // Here w is half the width and h the half height, with the front a little deeper than the
        // back: 130, 226, 58 reaches from about 66 to 200.
        void Brim(float y, float w, float h) =>
            ink.Paint(Form.Blob(-w, y, -w * 0.6f, y - h, 0, y - h * 1.1f, w * 0.6f, y - h, w, y, w * 0.6f, y + h, 0, y + h * 1.2f, -w * 0.6f, y + h),
                cloth.Darker(0.25f), Full);
        // Takes x and y in turn, so six numbers make three stars. A number left over at the end is
        // ignored.
        void Stars(params ReadOnlySpan<float> xy)
        {
            for (int i = 0; i + 1 < xy.Length; i += 2)
                ink.Spark(xy[i], xy[i + 1], 22, g.Tier > 2 ? g.Fitting.Light : Palette.Linen);
        }
        // Here w is half the width at the top edge. The middle sags, running from y to y + 38, and
        // gem or buckle is centred on it; below tier 5 the buckle takes the gem's place.
        void Ribbon(float y, float w)
        {
            ink.Paint(Form.Blob(-w, y - 20, -w, y - 20, 0, y, w, y - 20, w, y - 20, w + 4, y + 16, w + 4, y + 16, 0, y + 38, -w - 4, y + 16,
                -w - 4, y + 16), g.Fitting, Part);
            if (g.Jewelled)
                ink.Gem(0, y + 10, 27, g.Gem, 1.15f);
            else
                ink.Paint(Form.Box(-22, y - 8, 22, y + 30, 5), g.Metal, Fine);
        }
        switch (shape)
        {
            case 0: // pointed, as ordered
                Brim(130, 226, 58);
                ink.Paint(Form.Blob(-120, 120, -120, 120, -70, -40, -20, -160, 10, -256, 10, -256, 50, -120, 100, 20, 124, 120, 124, 120, 0, 156),
                    cloth, Full);
                Stars(-10, -100, 40, -10, -50, 30);
                Ribbon(94, 116);
                break;
            case 1: // pointed, then sat on
                Brim(130, 226, 58);
                ink.Paint(Form.Blob(-120, 120, -120, 120, -96, -40, -40, -150, 70, -200, 200, -176, 200, -176, 140, -120, 80, -84, 110, 0, 124, 120,
                    124, 120, 0, 156), cloth, Full);
                ink.Stroke(Form.Line(-66, -70, 0, -50, 70, -90), 6);
                Stars(150, -168, 10, 10, -60, -10);
                Ribbon(94, 116);
                break;
            case 2: // a turban
                // From the top winding down, so each lower fold overlaps the one above. The ends
                // draw in by 22 a step: x is 190 for i = 0 and 124 for i = 3.
                for (int i = 3; i >= 0; i--)
                    ink.Paint(Form.Blob(-190 + i * 22, 60 - i * 56, -140 + i * 20, -10 - i * 56, 0, -40 - i * 50, 140 - i * 20, -10 - i * 56,
                        190 - i * 22, 60 - i * 56, 120 - i * 14, 110 - i * 54, 0, 130 - i * 54, -120 + i * 14, 110 - i * 54),
                        i % 2 == 0 ? cloth : cloth.Lighter(0.25f), Full);
                ink.Paint(Form.Blob(0, -60, 0, -60, -26, -170, 6, -256, 6, -256, 40, -170), Palette.Linen, Part);
                // This stone belongs to the shape, so even a tier 0 turban has it; the Jewelled
                // flag is not asked.
                ink.Gem(0, -30, 36, g.Gem, 1.2f);
                ink.Contour(Form.Oval(0, -30, 36, 44), 8, g.Fitting.Base);
                break;
            case 3: // a hood
                ink.Paint(Form.Blob(-150, 210, -150, 210, -190, 60, -170, -110, -70, -210, 40, -236, 40, -236, 150, -150, 190, 20, 170, 210, 170, 210,
                    0, 230), cloth, Full);
                ink.Fill(Form.Blob(-110, 190, -130, 30, -90, -90, 0, -130, 96, -80, 126, 40, 110, 190), Palette.Hex(0x241B2E));
                // The hem repeats the outline of the dark opening, with its two ends 6 lower.
                // Change both together, or the trim leaves the edge.
                ink.Contour(Form.Blob(-110, 196, -130, 30, -90, -90, 0, -130, 96, -80, 126, 40, 110, 196), 14, g.Fitting.Base);
                // Eyes in the dark from tier 4. Plain grades have their gem colour as Magic, so at
                // tiers 4 and 5 the eyes match the gem.
                if (g.Tier >= 4)
                    foreach (int s in Sides)
                        ink.Fill(Form.Oval(s * 42, 30, 20, 12), g.Magic);
                ink.Gem(0, -128, 22, g.Gem);
                break;
            case 4: // a circlet
                ink.Paint(Form.Blob(-190, 10, -190, 10, -110, 70, 0, 90, 110, 70, 190, 10, 190, 10, 186, 60, 186, 60, 110, 118, 0, 140, -110, 118,
                    -186, 60, -186, 60), g.Fitting, Part);
                // Two arms rise from the circlet and meet at 0, -100. The width function thins
                // them from 14 at t = 0 to 8 at t = 1.
                foreach (int s in Sides)
                    ink.Paint(Form.Ribbon(Form.Line(s * 30, 90, s * 70, 20, s * 40, -60, 0, -100), t => 14 - 6 * t), g.Fitting, Part);
                ink.Gem(0, 20, 52, g.Gem, 1.35f);
                foreach (int s in Sides)
                    ink.Gem(s * 110, 88, 22, g.Gem);
                break;
            case 5: // a scholar's flat hat
                ink.Paint(Form.Blob(-120, 0, -120, 0, 120, 0, 120, 0, 130, 110, 130, 110, 0, 140, -130, 110, -130, 110), cloth.Darker(0.2f), Full);
                ink.Paint(Form.Poly(0, -130, 226, -40, 0, 50, -226, -40), cloth, Full);
                ink.Rivet(0, -42, 14, g.Fitting);
                // The cord starts at the rivet and ends at 178, 90, just inside the tassel, which
                // is painted next and covers the end.
                ink.Paint(Form.Ribbon(Form.Line(0, -42, 110, -30, 176, 10, 178, 90), _ => 7), g.Fitting, Fine);
                ink.Paint(Form.Blob(160, 86, 196, 86, 204, 170, 178, 184, 152, 170), g.Fitting, Part);
                break;
            case 6: // a mitre with opinions
                ink.Paint(Form.Blob(-130, 150, -130, 150, -156, -20, -100, -150, 0, -250, 0, -250, 100, -150, 156, -20, 130, 150, 130, 150, 0, 176),
                    cloth, Full);
                ink.Paint(Form.Ribbon(Form.Line(0, -240, 0, 160), _ => 20), g.Fitting, Part);
                ink.Gem(0, -60, 34, g.Gem, 1.2f);
                Ribbon(118, 132);
                break;
            case 7: // a top hat; something moves in it
                Brim(136, 220, 46);
                ink.Paint(Form.Blob(-112, 130, -112, 130, -126, -190, -126, -190, 0, -214, 126, -190, 126, -190, 112, 130, 112, 130, 0, 152), cloth,
                    Full);
                Ribbon(92, 112);
                // The ears start near the crown's top edge, around y -196, and reach up to -270,
                // higher than the hat itself.
                foreach (int s in Sides)
                    ink.Paint(Form.Blob(s * 20, -196, s * 20, -196, s * 26, -262, s * 50, -270, s * 52, -200, s * 52, -200), Palette.Linen, Part);
                break;
            case 8: // stars on wires
                ink.Paint(Form.Blob(-170, 110, -170, 110, -160, -30, -80, -110, 0, -124, 80, -110, 160, -30, 170, 110, 170, 110, 0, 140), cloth,
                    Full);
                foreach (int s in new[] { -2, -1, 0, 1, 2 })
                {
                    ink.Stroke(Form.Line(s * 46, -100, s * 66, -170), 7, g.Fitting.Dark, 1, 1);
                    // Stars stand highest in the middle: y is -204, -188 and -172 for s = 0, 1 and
                    // 2. They are of the metal at tiers 0 and 1 and of the fitting from tier 2.
                    ink.Paint(Form.Poly(StarAt(s * 72, -204 + Math.Abs(s) * 16, 34)), g.Tier < 2 ? g.Metal : g.Fitting, Fine);
                }
                Ribbon(86, 164);
                break;
            default: // a nightcap for long lectures
                ink.Paint(Form.Blob(-150, 110, -150, 110, -130, -60, -30, -170, 90, -160, 190, -40, 216, 90, 216, 90, 150, 20, 140, 110, 140, 110,
                    0, 140), cloth, Full);
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(-120 + i * 56, 90, -90 + i * 60, -40, -10 + i * 60, -140), 15, cloth.Light, 0.9f, 0.9f);
                // The bobble is centred 28 below the cap's tip at 216, 90 and is 36 high from its
                // centre, so it covers the tip.
                ink.Paint(Form.Oval(216, 118, 38, 36).Tufts(2, 20, 8, round: true), Palette.Linen, Part);
                ink.Paint(Form.Blob(-168, 90, -168, 90, 0, 120, 150, 90, 150, 90, 156, 150, 156, 150, 0, 182, -170, 150, -170, 150)
                    .Tufts(4, 24, 6, round: true), Palette.Linen, Part);
                break;
        }
        // These three shapes have a clear cloth front at this height; the others go without a
        // rune.
        if (g.Runic && shape is 0 or 1 or 6)
            ink.Rune(0, 20, 60, shape, g.RuneColor, g.Magic);
    }

    /// <summary>
    /// Returns ten corners as x, y pairs, the flat list that Form.Poly takes. Corners lie 36
    /// degrees apart, with the radius switching between r and 0.45 r. For r = 34 the first is
    /// straight up at x, y - 34 and the second, 15.3 from the centre, is near x + 9, y - 12.4.
    /// </summary>
    private static float[] StarAt(float x, float y, float r)
    {
        var xy = new float[20];
        for (int i = 0; i < 10; i++)
        {
            // SinCos returns the sine first, hence s before c. Starting at minus a quarter turn
            // puts the first point at the top.
            var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.PI / 5);
            float k = i % 2 == 0 ? r : r * 0.45f;
            (xy[2 * i], xy[2 * i + 1]) = (x + c * k, y + s * k);
        }
        return xy;
    }

    private static void Cap(Ink ink, int shape, Grade g)
    {
        // This pose lasts to the end of the method, so it holds for the rune after the switch too.
        // Shapes 4, 6 and 7 are shrunk because feathers or leaves stick out: the outermost leaf
        // tip is near x = 180 + 130 * sin 62° = 295, which 0.84 brings to about 248.
        using var room = ink.Posed(shape is 4 or 6 ? -24 : 0, 0, 0, shape is 4 or 6 or 7 ? 0.84f : 1);
        Tone cloth = g.Cloth;
        // The quill is drawn upright from its root and turned about x, y, with positive angles
        // leaning right. Its pose nests in the one above and ends on return, so what follows is
        // not tilted.
        void Feather(float x, float y, float angle, Tone tone)
        {
            using var _ = ink.Posed(x, y, angle);
            ink.Paint(Form.Blob(0, 20, 0, 20, -34, -80, -16, -190, 12, -236, 12, -236, 40, -150, 26, -50), tone, Part);
            ink.Stroke(Form.Line(0, 30, 4, -90, 12, -210), 5);
        }
        switch (shape)
        {
            case 0: // a hat for the woods
                // Painted first, so that crown and brim hide the root. Shapes 4 and 6 call Feather
                // after the hat and show it whole.
                Feather(70, -30, 38, g.Jewelled ? g.Gem : Palette.Brick);
                ink.Paint(Form.Blob(-120, 70, -120, 70, -110, -60, -10, -140, 90, -90, 136, 40, 136, 40, 0, 90), cloth, Full);
                ink.Paint(Form.Blob(-240, 96, -240, 96, -130, 20, 0, 52, 150, 10, 196, 50, 160, 100, 40, 134, -110, 128), cloth.Lighter(0.12f), Full);
                ink.Rivet(60, 44, 16, g.Fitting);
                break;
            case 1: // a hood with a point
                ink.Paint(Form.Blob(-110, 200, -110, 200, -170, 60, -140, -90, -30, -170, 90, -180, 226, -130, 226, -130, 160, -40, 170, 90, 140, 200,
                    140, 200, 20, 220), cloth, Full);
                ink.Fill(Form.Blob(-90, 180, -120, 40, -70, -70, 20, -90, 84, -10, 80, 110, 50, 190), Palette.Hex(0x2A2028));
                ink.Contour(Form.Blob(-90, 186, -120, 40, -70, -70, 20, -90, 84, -10, 80, 110, 50, 196), 11, g.Fitting.Base);
                break;
            case 2: // fur, with somebody's tail
                // The tail starts under the cap. Its width follows a sine: about 14 at the root,
                // 30 a little before the middle and 7 at the tip. The three strokes after it are
                // its rings, and must follow it to be seen.
                ink.Paint(Form.Ribbon(Form.Line(130, 20, 190, 90, 170, 190, 190, 236), t => 30 * MathF.Sin(0.5f + t * 2.4f))
                    .Tufts(3, 26, 8, 0.2f, 0.5f), cloth.Darker(0.2f), Part);
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(150 + i * 8, 90 + i * 40, 206 - i * 4, 84 + i * 42), 13, Palette.Bog, 0.9f, 0.9f);
                ink.Paint(Form.Blob(-170, 80, -170, -40, -90, -140, 20, -156, 120, -110, 170, -10, 160, 90, 0, 120).Tufts(5, 34, 11, 0.1f, 0.6f),
                    cloth, Full);
                ink.Paint(Form.Blob(-184, 60, 0, 84, 176, 56, 176, 120, 0, 150, -184, 124).Tufts(6, 30, 9, 0, 0.6f), cloth.Lighter(0.25f), Part);
                if (g.Jewelled)
                    ink.Gem(0, 104, 26, g.Gem);
                break;
            case 3: // a bandana
                ink.Paint(Form.Blob(140, 20, 140, 20, 236, 10, 226, 60, 226, 60, 180, 70, 210, 130, 210, 130, 150, 110), cloth.Darker(0.15f), Part);
                ink.Paint(Form.Blob(-170, 70, -170, 70, -164, -60, -70, -150, 40, -154, 130, -90, 166, 40, 166, 40, 0, 84), cloth, Full);
                foreach (var (x, y) in new[] { (-90f, -40f), (-10f, -90f), (70f, -50f), (-30f, 10f), (100f, 10f) })
                    ink.Fill(Form.Oval(x, y, 12, 12), Palette.Fade(Palette.Cream, 0.85f));
                // The with copy changes the fitting for this call alone, so Band comes out in dark
                // cloth while tier, gem and the caller's grade stay as they were.
                Band(ink, g with { Fitting = cloth.Darker(0.3f) }, 26, g.Jewelled);
                break;
            case 4: // a wide brim against sun and relatives
                ink.Paint(Form.Blob(-236, 90, -120, 30, 0, 16, 120, 30, 236, 90, 130, 130, 0, 140, -130, 130), cloth, Full);
                ink.Paint(Form.Blob(-110, 70, -110, 70, -116, -70, -50, -130, 0, -106, 50, -130, 116, -70, 110, 70, 110, 70, 0, 96),
                    cloth.Lighter(0.1f), Full);
                Band(ink, g with { Fitting = Palette.Walnut }, 16, g.Jewelled);
                Feather(100, 20, 60, Palette.Linen);
                break;
            case 5: // a leather coif with glasses
                ink.Paint(Form.Blob(-160, 130, -160, 130, -176, -20, -110, -150, 0, -180, 110, -150, 176, -20, 160, 130, 160, 130, 110, 196, 110, 196,
                    96, 40, -96, 40, -110, 196, -110, 196), cloth, Full);
                ink.Stroke(Form.Line(0, -180, 0, 30), 6);
                ink.Paint(Form.Ribbon(Form.Line(-176, -40, 0, -66, 176, -40), _ => 15), Palette.Bog, Fine);
                foreach (int s in Sides)
                {
                    // The lens is laid over a larger oval, which leaves a rim 18 wide; the pale
                    // glint goes on last.
                    ink.Paint(Form.Oval(s * 66, -56, 60, 56), g.Fitting, Part);
                    ink.Paint(Form.Oval(s * 66, -56, 42, 38), g.Jewelled ? g.Gem : Palette.Sky, Fine);
                    ink.Fill(Form.Poly(s * 66 - 24, -40, s * 66 + 4, -84, s * 66 + 18, -80, s * 66 - 12, -34), Palette.Fade(SKColors.White, 0.6f));
                }
                break;
            case 6: // a mask that nobody recognises
                ink.Paint(Form.Blob(-200, -40, -200, -40, -110, -90, 0, -60, 110, -90, 200, -40, 200, -40, 170, 60, 90, 90, 0, 50, -90, 90, -170, 60),
                    cloth, Full);
                foreach (int s in Sides)
                    ink.Fill(Form.Blob(s * 40, -10, s * 90, -34, s * 140, -14, s * 90, 26), Palette.Ink);
                Feather(120, -60, 40, g.Gem);
                Feather(140, -50, 66, Palette.Linen);
                // The same outline as the mask, drawn in by 12 to make an inner border. If the
                // mask's points change, these must change with them.
                ink.Contour(Form.Blob(-200, -40, -200, -40, -110, -90, 0, -60, 110, -90, 200, -40, 200, -40, 170, 60, 90, 90, 0, 50, -90, 90,
                    -170, 60).Grow(-12), 6, g.Fitting.Base);
                break;
            case 7: // leaves; they were on the way
                for (int i = 0; i < 11; i++)
                {
                    // Runs t from -1 to 1 over eleven leaves; the float 10f matters, as
                    // whole-number division would give 0 for the first ten. The leaves hang in an
                    // arc, at y 50 on the ends and 90 in the middle, and fan from -62 to 62
                    // degrees.
                    float t = i / 10f * 2 - 1;
                    // The using closes after each leaf, so the poses do not pile up on one
                    // another.
                    using (ink.Posed(t * 180, 50 + (1 - t * t) * -10 + (1 - MathF.Abs(t)) * 50, t * 62))
                        ink.Paint(Form.Blob(0, 20, 0, 20, -34, -40, 0, -130, 0, -130, 34, -40),
                            i % 3 == 1 ? cloth : i % 3 == 2 ? Palette.Leaf : Palette.Moss, Part);
                }
                ink.Gem(0, 80, 28, g.Gem);
                break;
            case 8: // antlers
                foreach (int s in Sides)
                {
                    // Both prongs go before the cap, which hides the root at y -60. They turn from
                    // bone to the fitting at tier 6, one tier later than the horns of the helmet.
                    ink.Horn(Form.Line(s * 70, -60, s * 110, -150, s * 90, -240), 18, g.Tier >= 6 ? g.Fitting : Palette.Bone, 2);
                    ink.Horn(Form.Line(s * 100, -140, s * 170, -160, s * 200, -216), 13, g.Tier >= 6 ? g.Fitting : Palette.Bone, 0);
                }
                ink.Paint(Form.Blob(-160, 100, -160, 100, -160, -20, -80, -100, 0, -110, 80, -100, 160, -20, 160, 100, 160, 100, 0, 130), cloth,
                    Full);
                // Lower than the default 14, because this cap's hem lies at y 100 to 130 and the
                // band has to cover it.
                Band(ink, g, 66);
                break;
            default: // straw, for those who lie in wait
                Tone straw = g.Tier >= 6 ? g.Metal : Palette.Hex(0xD9B45A);
                ink.Paint(Form.Blob(-236, 110, -236, 110, -120, 10, 0, -140, 0, -140, 120, 10, 236, 110, 236, 110, 120, 140, 0, 150, -120, 140),
                    straw, Full);
                // Eleven straws fan out from the tip: for i = 5 the x goes from 30 at the top to
                // 220 at the rim. The cord is laid over them.
                for (int i = -5; i <= 5; i++)
                    ink.Stroke(Form.Line(i * 6, -120, i * 22, 0, i * 44, 130), 4.4f, Palette.Fade(straw.Dark, 0.9f));
                ink.Stroke(Form.Line(-170, 90, 0, 104, 170, 90), 9, cloth.Base, 1, 1);
                if (g.Jewelled)
                    ink.Gem(0, 60, 26, g.Gem);
                break;
        }
        // On shape 1 the rune lands in the dark opening of the hood, so it must come after that
        // has been filled.
        if (g.Runic && shape is 1 or 4 or 8)
            ink.Rune(0, 20, 54, shape, g.RuneColor, g.Magic);
    }
}
