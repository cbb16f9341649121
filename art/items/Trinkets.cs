/*
 * Draws amulets, rings, talismans and shields by laying painted forms over one another on an Ink.
 * Each public method takes a shape number, splits it by division and remainder into separate
 * choices, and lets the Grade pick colours and extras. Order matters: what is drawn later covers
 * what came before, and a Posed or Within scope governs only the calls made until it is disposed.
 * Band paints the hoop for Ring, and Charm paints the first ten talismans for Talisman, which
 * takes the others from a table of signs. Shape numbers are expected to be zero or more, since
 * some remainders index arrays.
 */
namespace VantorGames.Art.Items;

/// <summary>Amulets, rings, talismans and shields, round 0, 0.</summary>
internal static class Trinkets
{
    /// <summary>
    /// Three weights of finish, heaviest first: from Full through Part to Fine no argument grows.
    /// Main bodies mostly take Full, mounts Part, and beads, prongs and other small pieces Fine.
    /// </summary>
    private static readonly Finish Full = new(5.5f, 26, 6, 0.5f), Part = new(5, 14, 4, 0), Fine = new(4.4f, 8, 3, 0);

    /// <summary>Three chains by seven pendants.</summary>
    public static void Amulet(Ink ink, int shape, Grade g)
    {
        var chain = Form.Line(-150, -230, -196, -120, -130, 10, 0, 70, 130, 10, 196, -120, 150, -230);
        // Shapes 0 to 6 give the finely beaded chain, 7 to 13 the coarse one and 14 to 20 a plain
        // cord; 21 starts over. Shape 16 is a cord with pendant 2.
        int beads = (shape / 7 % 3) switch { 0 => 22, 1 => 13, _ => 0 };
        if (beads == 0)
        {
            // The wider stroke goes first and the narrower one over it, which leaves 5 units
            // showing on either side as an edge.
            ink.Stroke(chain, 32, null, 0.9f, 0.9f);
            ink.Stroke(chain, 22, g.Tier < 3 ? Palette.Leather : g.Cloth.Base, 0.9f, 0.9f);
        }
        // Both ends get a bead, so 22 gives 23 of them and 13 gives 14. The second condition keeps
        // the cord out of the loop: with beads at 0 the first pass would still run and divide 0 by
        // 0.
        for (int i = 0; i <= beads && beads > 0; i++)
        {
            var (p, angle) = chain.Along(i / (float)beads);
            // Disposed at the end of each pass, so a bead is placed from the plain coordinates and
            // not from its neighbour's pose.
            using var _ = ink.Posed(p.X, p.Y, angle);
            // In the coarse chain beads 1, 4, 7, 10 and 13 carry the gem colour from tier 3 up;
            // below that the whole chain is walnut.
            if (beads == 13)
                ink.Paint(Form.Oval(0, 0, 27, 26), i % 3 == 1 && g.Tier > 2 ? g.Gem : g.Tier < 3 ? Palette.Walnut : g.Metal, Fine);
            else
                ink.Paint(Form.Oval(0, 0, i % 2 == 0 ? 24 : 20, i % 2 == 0 ? 19 : 11), g.Tier == 0 ? Palette.ParchmentDark : g.Fitting, Fine);
        }
        ink.Paint(Form.Box(-20, 56, 20, 96, 8), g.Fitting, Part);
        // Stays in force to the end of the method, so the pendants below are drawn around their
        // own middle, which lands at (0, 116), just under the mount.
        using var pendant = ink.Posed(0, 116, 0, 1.26f);
        switch (shape % 7)
        {
            case 0: // garlic
                ink.Paint(Form.Blob(0, -70, 40, -20, 60, 36, 0, 80, -60, 36, -40, -20), g.Tier < 5 ? Palette.Linen : g.Metal, Full);
                foreach (float x in new[] { -18f, 0, 18 })
                    ink.Stroke(Form.Line(0, -60, x, 10, x * 0.8f, 66), 5, Palette.Plum);
                break;
            case 1:
                ink.Paint(Form.Oval(0, 0, 84, 84), g.Metal, Full);
                ink.Contour(Form.Oval(0, 0, 66, 66), 4, Palette.Fade(g.Metal.Dark, 0.9f));
                ink.Gem(0, 0, 50, g.Gem, 1.1f);
                break;
            case 2:
                // The stone goes first so that the two rings lie over its edge.
                ink.Gem(0, 6, 82, g.Gem, 1.25f);
                ink.Contour(Form.Oval(0, 4, 84, 98), 14, g.Fitting.Base);
                ink.Contour(Form.Oval(0, 4, 92, 106), 5);
                break;
            case 3:
                ink.Paint(Form.Blob(0, 96, 0, 96, -84, 0, -62, -70, 0, -50, 62, -70, 84, 0), g.Metal, Full);
                ink.Gem(0, 0, 40, g.Gem, 1.1f);
                break;
            case 4: // the moon, on loan
                ink.Paint(Form.Blob(40, -84, 40, -84, -50, -74, -90, 10, -40, 84, 60, 76, 60, 76, 4, 50, -6, 26, -6, 26, 24, 12, 24, 12, -6, -14,
                    4, -54), g.Metal, Full);
                ink.Eye(-38, -18, 17, g.Gem, g.Metal, 0.5f);
                ink.Stroke(Form.Line(-42, 30, -24, 46, 0, 46), 6);
                break;
            case 5:
                ink.Paint(Form.Oval(0, 0, 86, 82), g.Metal, Full);
                ink.Eye(0, 0, 56, g.Gem, g.Metal, 0.22f, 0, 0, 0, true);
                break;
            default: // a locket; it will not open for you
                ink.Paint(Form.Box(-70, -66, 70, 84, 26), g.Metal, Full);
                ink.Stroke(Form.Line(-66, 8, 66, 8), 5);
                ink.Paint(Form.Oval(0, 8, 22, 24), g.Fitting, Part);
                ink.Fill(Form.Box(-4, 4, 4, 22, 2), Palette.Ink);
                if (g.Jewelled)
                    foreach (var (x, y) in new[] { (-40f, -34f), (40f, -34f), (-40f, 52f), (40f, 52f) })
                        ink.Gem(x, y, 14, g.Gem);
                break;
        }
    }

    /// <summary>
    /// Turns in degrees, chosen by shape modulo 3. As 3 and the sixteen pairs of band and setting
    /// share no factor, a pair comes back with another tilt: shape 0 stands straight, shape 16
    /// leans by 22.
    /// </summary>
    private static readonly float[] Tilts = [0, 22, -20];

    /// <summary>The hoop of a ring, seen a little from the side: round, broad with shoulders, eight-sided, or of two wires.</summary>
    private static void Band(Ink ink, int shape, Tone metal)
    {
        // Shifts the hoop by one for every row of four, so that each setting meets each hoop once
        // in sixteen shapes: setting 0 gets hoop 0 at shape 0, hoop 1 at shape 4, hoop 2 at shape
        // 8 and hoop 3 at shape 12.
        int kind = (shape + shape / 4) % 4;
        var hoop = kind switch
        {
            1 => Form.Blob(-110, -50, 110, -50, 156, 50, 100, 180, 0, 212, -100, 180, -156, 50),
            2 => Form.Poly(-64, -80, 64, -80, 150, 4, 150, 130, 64, 214, -64, 214, -150, 130, -150, 4),
            _ => Form.Oval(0, 66, 156, 150)
        };
        // The shouldered hoop starts at about -50 where the round one starts at -84 (66 - 150).
        // Its hole is therefore lower and smaller, with its top at -6 (90 - 96); the common hole,
        // with its top at -42, would leave hardly any metal above it.
        var hole = Form.Oval(0, kind == 1 ? 90 : 70, kind == 1 ? 108 : 116, kind == 1 ? 96 : 112);
        ink.Metal(hoop.Grow(8), metal, Full);
        if (kind == 3)
            ink.Contour(Form.Oval(0, 67, 140, 135), 7);
        // The hole is painted in darkened metal, then a smaller copy is cut out of it. What is
        // left of the dark paint reads as the inside of the hoop, so the cut has to come last.
        ink.Paint(hole, metal.Darker(0.7f), Finish.Flat);
        ink.Cut(hole.Scale(0.86f, 0.9f, -90, 20));
    }

    /// <summary>Four bands by four settings.</summary>
    public static void Ring(Ink ink, int shape, Grade g)
    {
        Tone band = g.Tier == 0 ? Palette.ParchmentDark : g.Tier < 4 ? g.Metal : g.Fitting;
        using var tilted = ink.Posed(0, 0, Tilts[shape % Tilts.Length], 0.96f);
        // Odd shapes of runic grades take the metal for the hoop, while the marks below still get
        // their colour from band.
        Band(ink, shape, g.Runic && shape % 2 == 1 ? g.Metal : band);
        // The row of four chooses the decoration of the hoop; row 0 has no case and stays bare.
        switch (shape / 4 % 4)
        {
            case 1:
                // Sixteen steps of 22.5 degrees go round the hoop, counted from the top. Steps 15,
                // 0 and 1 are left out to keep the marks clear of the setting, so they begin 45
                // degrees to one side of it (step 2) and end 45 degrees to the other (step 14).
                for (int i = 2; i < 15; i++)
                {
                    var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.Tau / 16);
                    ink.Stroke(Form.Line(c * 114, 66 + s * 110, c * 134 + s * 10, 66 + s * 130, c * 158, 66 + s * 154), 8,
                        Palette.Fade(band.Dark, 0.95f), 0.9f, 0.9f);
                }
                break; // twisted
            case 2:
                // Every second step, which makes seven stones or rivets.
                for (int i = 2; i < 15; i += 2)
                {
                    var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.Tau / 16);
                    if (g.Tier > 2)
                        ink.Gem(c * 137, 66 + s * 133, 15, g.Gem);
                    else
                        ink.Rivet(c * 137, 66 + s * 133, 12, band.Lighter(0.4f));
                }
                break;
            case 3:
                for (int i = 3; i < 14; i += 2)
                {
                    var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.Tau / 16);
                    // The leaf is drawn with its tip upward, so the turn counts from the top,
                    // while the angle for SinCos counts from the right and has a quarter turn
                    // taken off. At step 5 the leaf sits 22.5 degrees below the right-hand side
                    // and is turned by 112.5, which points it outward.
                    using (ink.Posed(c * 160, 66 + s * 156, i * 22.5f))
                        ink.Paint(Form.Blob(0, 8, 0, 8, -22, -14, 0, -40, 0, -40, 22, -14), g.Tier > 4 ? g.Metal : Palette.Leaf, Fine);
                }
                break; // ivy
        }
        // Setting 0 at tier 0 has a knot of string in place of a stone and leaves early, so mount,
        // prongs and rune are skipped. The tilt is still undone, since using disposes it on
        // return.
        if (g.Tier == 0 && shape % 4 == 0)
        {
            ink.Paint(Form.Oval(0, -84, 66, 40), Palette.ParchmentDark, Part);
            ink.Stroke(Form.Line(-50, -90, 0, -70, 50, -92), 6);
            return;
        } // string, and what it should remind of
        ink.Paint(Form.Blob(-80, -60, -80, -60, 80, -60, 80, -60, 62, -14, -62, -14), g.Fitting, Part);
        // The main stone grows by 5 a tier, so it is 88 at tier 4. Settings 2 and 3 have fixed
        // sizes.
        float size = 68 + 5 * g.Tier;
        switch (shape % 4)
        {
            case 0:
                ink.Gem(0, -122, size, g.Gem, 1.2f);
                break;
            case 1:
                foreach (int s in new[] { -1, 1 })
                    ink.Gem(s * 84, -76, 34, Palette.Mix(g.Gem, Palette.Cream, 0.3f));
                ink.Gem(0, -122, size, g.Gem);
                break;
            case 2:
                ink.Paint(Form.Oval(0, -110, 92, 76), g.Metal, Full);
                // The row that picks the hoop's decoration also picks the sign: shape 2 shows
                // Honour, 6 Raid, 10 Luck and 14 Mushroom.
                GameIcon.On(ink, new[] { Sign.Honour, Sign.Raid, Sign.Luck, Sign.Mushroom }[shape / 4 % 4], 0, -112, 96);
                break; // a signet
            default: // a small head that listens
                // Horns before the head, so that it covers their roots.
                foreach (int s in new[] { -1, 1 })
                    ink.Horn(Form.Line(s * 50, -150, s * 86, -190, s * 70, -230), 17, Palette.Bone, 2);
                ink.Paint(Form.Blob(-76, -100, -66, -170, 0, -190, 66, -170, 76, -100, 40, -48, 0, -36, -40, -48), g.Metal, Full);
                ink.Eye(-28, -116, 20, g.Gem, g.Metal, 0.3f, 10);
                ink.Eye(28, -116, 22, g.Gem, g.Metal, 0.3f, -10);
                ink.Stroke(Form.Line(-30, -72, 0, -64, 34, -76), 7);
                break;
        }
        // Prongs belong to the two stone settings and come after the stones, so that they close
        // over them. Each narrows along its length, from 10 at t = 0 to 4 at t = 1.
        if (shape % 4 < 2)
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Ribbon(Form.Line(s * 40, -50, s * 62, -90, s * 44, -120), t => 10 * (1 - t * 0.6f)), g.Fitting, Fine);
        // The rune sits on the lowest part of the hoop: on the round one the metal there runs from
        // 182 (70 + 112) to 216 (66 + 150), and 196 falls between.
        if (g.Runic)
            ink.Rune(0, 196, 44, shape, g.RuneColor, g.Magic);
    }

    /// <summary>Charms that are signs elsewhere; the rest has painters of its own.</summary>
    private static readonly Sign[] Charms =
        [Sign.Dice, Sign.Stable, Sign.Bell, Sign.Key, Sign.Raid, Sign.Hourglass, Sign.Mushroom, Sign.Egg, Sign.Constitution, Sign.Tavern, Sign.Clock,
            Sign.Mirror, Sign.Chest,
        Sign.Soul, Sign.Album, Sign.Luck, Sign.Scout, Sign.Wizard, Sign.Save, Sign.Friend, Sign.World, Sign.Search, Sign.Bard, Sign.Druid,
            Sign.HallOfFame, Sign.Lock, Sign.Pin];

    /// <summary>
    /// Shapes below 10 go to Charm; from 10 on they walk through Charms, so shape 12 is Sign.Bell.
    /// With 27 signs the table starts again at shape 37, and adding or moving an entry changes what
    /// existing shapes show.
    /// </summary>
    public static void Talisman(Ink ink, int shape, Grade g)
    {
        ink.Paint(Form.Ribbon(Form.Line(-10, -140, -70, -220, 30, -244, 50, -170, 10, -130), _ => 9), g.Tier > 4 ? g.Fitting : Palette.Leather, Fine);
        ink.Paint(Form.Box(-15, -150, 15, 30, 10), g.Fitting, Fine);
        // Looked up before the branch, so it runs for the painted charms too. Math.Max holds their
        // index at 0; without it shape 3 would ask for entry -7 and throw.
        var sign = Charms[Math.Max(0, shape - 10) % Charms.Length];
        if (shape < 10)
            Charm(ink, shape, g);
        else
        {
            // The sign is drawn before Posed moves the middle up to the knot. That pose ends with
            // this block, so the gem after it is placed in plain coordinates again.
            GameIcon.On(ink, sign, 0, 56, 400);
            // A bow in its dye tells one colour of the charm from another.
            using var _ = ink.Posed(0, -112);
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(0, -14, 0, -14, s * 80, -66, s * 116, -24, s * 90, 22), g.Cloth.Lighter(0.3f), Part);
        }
        if (g.Jewelled)
            ink.Gem(0, -128, 26, g.Gem);
    }

    /// <summary>
    /// Expects shapes 0 to 9, as Talisman passes them; a number without a case becomes the mouse.
    /// Where a charm has a mount at its top, the mount is painted last to cover the body's upper
    /// edge.
    /// </summary>
    private static void Charm(Ink ink, int shape, Grade g)
    {
        switch (shape)
        {
            case 0: // a tooth
                ink.Paint(Form.Blob(-90, -120, -90, -120, 90, -120, 90, -120, 96, 20, 30, 190, -50, 236, -50, 236, -60, 120, -104, 0),
                    Palette.Bone, Full);
                ink.Paint(Form.Box(-102, -136, 102, -76, 12), g.Fitting, Part);
                break;
            case 1: // an eye that has seen it all
                ink.Paint(Form.Oval(0, 50, 168, 168), g.Metal, Full);
                ink.Eye(0, 50, 112, g.Gem, g.Metal, 0.3f, 0, 0, 0, slit: true);
                break;
            case 2: // four leaves
                ink.Paint(Form.Ribbon(Form.Line(0, 60, 24, 150, -16, 236), _ => 12), Palette.Leaf, Part);
                // Turns of 45, 135, 225 and 315 degrees about (0, 40), where the point of each
                // leaf lies. The gem comes last and hides the joint.
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(0, 40, i * 90 + 45))
                        ink.Paint(Form.Blob(0, 0, 0, 0, -78, -60, -66, -150, 0, -122, 0, -122, 66, -150, 78, -60),
                            g.Tier >= 4 ? g.Metal : Palette.Leaf, Full);
                ink.Gem(0, 40, 24, g.Gem);
                break;
            case 3: // a little idol
                ink.Paint(Form.Blob(-100, 220, -100, 220, -120, 60, -80, -90, 0, -140, 80, -90, 120, 60, 100, 220, 100, 220),
                    g.Tier < 3 ? Palette.Stone : g.Metal, Full);
                foreach (int s in new[] { -1, 1 })
                    ink.Fill(Form.Oval(s * 40, -20, 24, 28), Palette.Ink);
                ink.Maw(Form.Blob(-56, 70, 0, 54, 56, 70, 44, 126, -44, 126), 4, 2, 20);
                break;
            case 4: // somebody's lucky foot; not lucky for him
                ink.Paint(Form.Blob(-60, -110, 60, -110, 90, 60, 70, 190, 0, 230, -70, 190, -90, 60).Tufts(4, 40, 12, 0, 0.5f),
                    g.Cloth.Toward(Palette.Linen, 0.5f), Full);
                for (int i = -1; i <= 1; i++)
                    ink.Stroke(Form.Line(i * 30, 150, i * 34, 216), 6);
                ink.Paint(Form.Box(-72, -136, 72, -80, 12), g.Fitting, Part);
                break;
            case 5: // feathers
                // The middle feather is last so that it lies over the outer two. They hang from
                // the same point, which the box then covers, and the casts give the tuples one
                // common type.
                foreach (var (a, t) in new[] { (-28f, g.Cloth), (28f, (Tone)g.Gem), (0f, (Tone)Palette.Linen) })
                    using (ink.Posed(0, -110, a))
                    {
                        ink.Paint(Form.Blob(0, 0, 0, 0, -44, 100, -40, 240, 0, 330, 0, 330, 44, 230, 40, 100), t, Full);
                        ink.Stroke(Form.Line(0, 10, 2, 160, 0, 310), 6);
                    }
                ink.Paint(Form.Box(-40, -136, 40, -92, 10), g.Fitting, Part);
                break;
            case 6: // a claw
                foreach (var (x, a) in new[] { (-70f, 16f), (0f, 0f), (70f, -16f) })
                    using (ink.Posed(x, -60, a))
                        ink.Paint(Form.Blob(-34, -50, 34, -50, 44, 60, 10, 190, -50, 260, -50, 260, -20, 150, -44, 50),
                            g.Tier > 4 ? g.Metal : Palette.Soot, Full);
                ink.Paint(Form.Blob(-130, -110, 130, -110, 120, -40, 0, -20, -120, -40).Tufts(3, 30, 9, 0, 0.5f), g.Cloth, Part);
                break;
            case 7: // a bottle with a small storm
                ink.Paint(Form.Blob(-40, -110, 40, -110, 50, -30, 140, 60, 130, 190, 0, 230, -130, 190, -140, 60, -50, -30),
                    Palette.Hex(0xA9C9C4), Full);
                ink.Fill(Form.Blob(-100, 90, -60, 50, 0, 66, 60, 46, 104, 96, 60, 120, -60, 124), Palette.Slate);
                ink.Fill(Form.Poly(-6, 110, 34, 110, 10, 150, 36, 150, -16, 206, -2, 164, -26, 164), Palette.Candle);
                ink.Paint(Form.Box(-50, -146, 50, -96, 10), g.Fitting, Part);
                break;
            case 8: // a knot nobody can undo
                // Each pass draws both loops at one width before the next, narrower pass begins.
                // Finishing one loop at a time would lay the dark rim of the second across the
                // colour of the first where they cross.
                foreach (var (tone, w) in new[] { ((SKColor?)null, 62f), (g.Cloth.Base, 46f), (g.Cloth.Light, 12f) })
                {
                    ink.Contour(Form.Oval(-56, 50, 88, 110).Turn(30, -56, 50), w, tone);
                    ink.Contour(Form.Oval(56, 50, 88, 110).Turn(-30, 56, 50), w, tone);
                }
                ink.Gem(0, 50, 34, g.Gem);
                break;
            default: // a mouse, wound up
                ink.Paint(Form.Blob(-170, 130, -130, 40, -20, -30, 100, 0, 160, 90, 150, 160, -120, 170), g.Metal, Full);
                ink.Paint(Form.Oval(-40, 0, 46, 44), g.Fitting, Part);
                ink.Fill(Form.Oval(-120, 90, 11, 11), Palette.Ink);
                ink.Paint(Form.Ribbon(Form.Line(150, 140, 210, 130, 200, 60), t => 10 - 5 * t), g.Cloth, Fine);
                foreach (float x in new[] { -70f, 80 })
                    ink.Paint(Form.Oval(x, 176, 34, 32), Palette.Walnut, Part);
                break;
        }
    }

    /// <summary>
    /// Outline, spikes and field come from remainders by 5, 4 and 6, so their combinations repeat
    /// after 60 shapes. Shape 23 has outline 3, spikes (23 % 4 is 3) and the wedged field (23 % 6
    /// is 5).
    /// </summary>
    public static void Shield(Ink ink, int shape, Grade g)
    {
        if (g.Tier == 0 && shape == 0)
        {
            Props.Cask(ink, 0, 10, 210, Palette.Oak);
            return;
        } // the lid of the pot from which the helmet was made
        Form outer = (shape % 5) switch
        {
            0 => Form.Oval(0, 0, 212, 212),
            1 => Form.Blob(-186, -196, -186, -196, 0, -232, 186, -196, 186, -196, 176, 60, 0, 244, 0, 244, -176, 60),
            2 => Form.Blob(-150, -230, 0, -244, 150, -230, 176, -100, 120, 100, 0, 250, 0, 250, -120, 100, -176, -100), // a kite
            3 => Form.Blob(-170, -220, -170, -220, -60, -196, 0, -230, 60, -196, 170, -220, 170, -220, 190, -60, 150, 60, 190, 150, 100, 200, 0, 246,
                -100, 200, -190, 150, -150, 60, -190, -60),
            _ => Form.Box(-150, -226, 150, 226, 46) // a door, with permission
        };
        // Spikes go under the body, which is painted next and covers their feet.
        if (shape % 4 == 3)
            for (int i = 0; i < 10; i++)
            {
                var (s, c) = MathF.SinCos(i * MathF.Tau / 10);
                var p = outer.Resample(10).Points[i];
                // Atan2 gives the direction from the middle to the point on the rim. The spike is
                // drawn pointing up, so 90 degrees are added: a point straight to the right has
                // direction 0 and needs a quarter turn to aim outward.
                using (ink.Posed(p.X, p.Y, MathF.Atan2(p.Y, p.X) * 180 / MathF.PI + 90))
                    ink.Paint(Form.Blob(-16, 10, -16, 10, 0, -36, 0, -36, 16, 10, 16, 10), g.Metal, Fine);
            }
        ink.Metal(outer, g.Fitting, Full);
        // The field is smaller than the outline, so the fitting shows round it as a rim.
        var field = outer.Scale(0.82f, 0.82f, 0, -6);
        Tone ground = g.Tier < 2 ? Palette.Oak : g.Cloth, second = g.Tier < 2 ? Palette.Walnut : g.Metal;
        ink.Paint(field, ground, Full);
        // The patterns are drawn larger than the field and trimmed to it here. The contour follows
        // once this scope has ended, so that its full width lies over the trimmed edge.
        using (ink.Within(field))
            switch (shape % 6)
            {
                case 0:
                    ink.Paint(Form.Ribbon(Form.Line(-240, 20, -120, -30, 0, 0, 120, 30, 240, -20).Resample(30), _ => 54), second, Part);
                    break;
                case 1:
                    ink.Paint(Form.Poly(-260, -160, -160, -260, 260, 160, 160, 260), second, Part);
                    break;
                case 2:
                    ink.Paint(Form.Poly(0, -260, 260, -260, 260, 0, 0, 0), second, Part);
                    ink.Paint(Form.Poly(0, 0, 0, 260, -260, 260, -260, 0), second, Part);
                    break;
                case 3:
                    ink.Paint(Form.Poly(-260, 120, 0, -60, 260, 120, 260, 220, 0, 40, -260, 220), second, Part);
                    break;
                case 4:
                    // With i at -2, 0 and 2 the three stripes are centred on -128, 0 and 128, each
                    // 60 wide.
                    for (int i = -2; i <= 2; i += 2)
                        ink.Paint(Form.Box(i * 64 - 30, -260, i * 64 + 30, 260), second, Part);
                    break;
                default:
                    // Six wedges of 30 degrees with gaps as wide between them. The radius of 340
                    // puts their straight outer edges beyond the field, where they are trimmed
                    // away.
                    for (int i = 0; i < 12; i += 2)
                    {
                        var (s, c) = MathF.SinCos(i * MathF.Tau / 12);
                        var (s2, c2) = MathF.SinCos((i + 1) * MathF.Tau / 12);
                        ink.Paint(Form.Poly(0, 0, c * 340, s * 340, c2 * 340, s2 * 340), second, Part);
                    }
                    break;
            }
        ink.Contour(field, 5);
        // Adding the tier makes one shape change its sign as it improves: shape 1 shows Friend at
        // tier 2, Constitution at 3, Honour at 4 and Tavern at 5. Other tiers, and shapes
        // divisible by 3, get a round boss.
        if (g.Tier is >= 2 and < 6 && shape % 3 != 0)
            GameIcon.On(ink, new[] { Sign.Tavern, Sign.Raid, Sign.Mushroom, Sign.Friend, Sign.Constitution, Sign.Honour }[(shape + g.Tier) % 6], 0,
                -8, 190);
        else
        {
            ink.Paint(Form.Oval(0, -4, 62, 62), g.Metal, Part);
            if (g.Jewelled)
                ink.Gem(0, -4, 40, g.Gem);
            else
                ink.Rivet(0, -4, 26, g.Fitting);
        }
        // The index is split into column and row: 0 and 1 are upper left and right, 2 and 3 lower
        // left and right. Adding shape passes four consecutive rune numbers.
        if (g.Runic)
            for (int i = 0; i < 4; i++)
                ink.Rune((i % 2 * 2 - 1) * 88, i < 2 ? -104 : 76, 54, i + shape, g.RuneColor, g.Magic);
    }
}
