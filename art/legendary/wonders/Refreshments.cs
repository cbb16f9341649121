/*
 * Paints three rooms as wonders: an armchair with nothing in it but a mouth, a rainbow that ends
 * in a pot, and a fountain with ducks. Each wonder holds a single tableau, a still backdrop with a
 * list of parts over it. Making a wonder paints nothing yet: the painters are passed on as
 * delegates and run when a picture from Wonder.Pictures is called for. A backdrop is measured from
 * the foot of the wonder, with y growing downwards, but a part from its own joint, so things that
 * touch across the two have to be moved together.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The rooms in which one may drink.</summary>
internal static class Refreshments
{
    private static readonly Tone Marble = Palette.Hex(0xCDBFB4);

    /// <summary>
    /// The joints follow the backdrop: jaw and lip share the -70 at which Study poses the chair,
    /// the fire stands on top of the candle at 420, -452, and the fume rises just above the cup,
    /// whose rim comes to -344, -314. The jaw comes first because the lip has to cover its upper
    /// edge.
    /// </summary>
    public static Wonder Narrator { get; } = new(1030, 1070, new Tableau(Study,
        new(Stir.Breathe, -70, -560, Jaw), new(Stir.Bob, -70, -620, UpperLip), new(Stir.Wag, 215, -400, Quill),
        Fume(-345, -330, Palette.Cream), Fire(420, -452, 30, 62)));

    /// <summary>
    /// The pot is a part, though it stands still, because the dweller has to come up behind its
    /// wall and in front of the dark mouth that Bow paints. In the backdrop it would lie behind
    /// him. The drops hang between cloud and bucket, within the width of the bucket.
    /// </summary>
    public static Wonder Rainbow { get; } = new(1030, 1070, new Tableau(Bow,
        new(Stir.Peek, 170, -330, PotDweller), new(Stir.Still, 170, 0, Pot), new(Stir.Bob, -330, -400, Cloud),
        Drop(-400, -290, 9, Palette.Sky), Drop(-330, -230, 9, Palette.Sky), Drop(-262, -280, 9, Palette.Sky),
        Glint(370, -420, 34, Palette.Candle), Glint(-20, -330, 26, Palette.Candle), Glint(-120, -800, 30, Palette.Cream)));

    /// <summary>The variant is the number of ducks, and the colour of the water.</summary>
    public static Wonder Fountain(int variant)
    {
        // Variants 0 and 1 share the last colour, just as Math.Max below gives them both one duck.
        Tone water = Palette.Hex(variant switch { 2 => 0x68C898, 3 => 0xE088A8, _ => 0x58C4C8u });
        // Wonder.Pictures puts the place in this list and the rounded joint into the asset name:
        // the heart is "moving/0_0_Beat_1030_360". Moving or reordering a part therefore renames
        // its picture. More ducks also push back what follows: the first splash has place 3 with
        // one duck and 5 with three. Each duck is 0.26 smaller than the one before, so the third
        // has scale 0.48, and a fifth would fall below zero.
        return new(1030, 900, new Tableau(ink => Basin(ink, water),
        [
            new(Stir.Beat, 0, -540, BeatingHeart), new(Stir.Sway, -186, 14, Bather),
            .. Enumerable.Range(0, Math.Max(1, variant)).Select(i => new MovingPart(Stir.Bob, 130 + i * 78, 36 - i * 14,
                ink => ink.Duck(0, 0, 1 - i * 0.26f))),
            Splash(-322, -14, 22), Splash(322, -14, 22), Splash(8, 24, 17),
            Drop(-312, -190, 8, Foam), Drop(314, -170, 8, Foam), Drop(6, -150, 7, Foam),
            Glint(-200, -600, 30, Palette.Candle), Glint(190, -640, 22, Palette.Candle), Glint(170, -470, 34, Palette.Candle)
        ]))
        { Lamp = (0, -240, 900, Palette.Hex(0xA8A890)) };
    }

    /// <summary>
    /// The joint lies one size below the given point and the oval one size above the joint, so the
    /// foam is centred on the point but moves from its foot. For -14 and size 22 the joint is at 8.
    /// </summary>
    private static MovingPart Splash(float x, float y, float size) => new(Stir.Flicker, x, y + size, ink =>
        ink.Paint(Form.Oval(0, -size, size * 2.2f, size * 0.8f).Tufts(3, size, size * 0.4f, round: true), Foam, Fine));

    private static void Basin(Ink ink, Tone water)
    {
        ink.Glow(0, -520, 330, Blood, 0.5f);
        ink.CastShadow(30, 170, 500, 70);
        ink.Paint(Form.Blob(-410, 0, -410, 0, 410, 0, 410, 0, 392, 120, 392, 120, 230, 182, 0, 200, -230, 182, -392, 120, -392, 120),
            Marble.Darker(0.3f), Bold);
        for (int i = -2; i <= 2; i++)
        {
            // Equal steps of 0.48 radians round the front of the wall make the hearts crowd
            // together and narrow towards the sides. At i = 2 the cosine is 0.57, so the heart
            // stands at 328 instead of 400, is 0.57 as wide, and its drop shrinks from 76 to 44.
            // The joint between two stones lies half a step further on.
            float at = 400 * MathF.Sin(i * 0.48f), drop = 76 * MathF.Cos(i * 0.48f), joint = 400 * MathF.Sin(i * 0.48f + 0.24f);
            ink.Paint(Heart(26).Scale(MathF.Cos(i * 0.48f), 1, 0, 0).Move(at, drop + 66), Palette.Shade(Blood, 0.2f), Fine);
            ink.Stroke(Form.Line(joint, 50, joint * 0.98f, 122 + 76 * MathF.Cos(i * 0.48f + 0.24f)), 5, null, 1, 1);
        }
        ink.Paint(Form.Oval(0, 0, 432, 100), Marble, Large);
        ink.Paint(Form.Oval(0, -4, 376, 70), water, new(5, 0, 0, 0));
        // The rings have radii of 156 by 24, 232 by 38 and 308 by 52, which keeps them on the
        // water of 376 by 70.
        for (int i = 1; i < 4; i++)
            ink.Contour(Form.Oval(0, -6, 80 + i * 76, 10 + i * 14).Wobble(i, 3), 4, Palette.Fade(Foam, 0.6f));
        // The pillar follows the water and its rings, so that it stands in them; the upper bowl
        // then covers its top.
        ink.Paint(Form.Blob(-90, 0, -90, 0, -44, -50, -72, -130, -40, -230, 40, -230, 72, -130, 44, -50, 90, 0, 90, 0, 0, 14), Marble, Bold);
        ink.Paint(Form.Blob(-236, -330, -236, -330, 236, -330, 236, -330, 170, -240, 0, -200, -170, -240), Marble, Bold);
        ink.Paint(Form.Oval(0, -330, 252, 44), Marble.Lighter(0.3f), Large);
        ink.Paint(Form.Oval(0, -333, 214, 27), water, new(4, 0, 0, 0));
        ink.Paint(Form.Blob(-50, -330, -50, -330, -24, -380, -60, -430, 60, -430, 24, -380, 50, -330, 50, -330), Palette.Gold, Large);
        foreach (int s in Sides)
        {
            Jet(Form.Line(s * 40, -420, s * 120, -450, s * 176, -340), 13);
            // This jet ends where Fountain puts a splash, at 322, -14, and the one from the mouth
            // ends at the splash at 8, 24. Change an end and its splash together.
            Jet(Form.Line(s * 236, -322, s * 296, -250, s * 322, -14), 22);
        }
        // The spout has had its mouth full for centuries.
        ink.Paint(Form.Oval(0, -252, 66, 54), Marble.Lighter(0.3f), Large);
        foreach (int s in Sides)
        {
            ink.Eye(s * 24, -274, 17, Palette.Teal, Marble, 0.2f, 0, -s * 0.4f);
            ink.Paint(Form.Oval(s * 42, -234, 30, 26), Marble.Toward(Palette.Rose, 0.4f), Medium);
        }
        ink.Paint(Form.Oval(0, -228, 16, 16), Dark, Medium);
        // It comes after the mouth, so that the water starts on top of the dark opening.
        Jet(Form.Line(0, -230, 6, -140, 8, 24), 17);
        Towel(ink);

        void Jet(Form line, float width)
        {
            // The line has to start at the source, since the width grows along it from half at t =
            // 0 to the whole at t = 1: a jet of 22 begins at 11.
            ink.Paint(Form.Ribbon(line, t => width * (0.5f + 0.5f * t)), water.Lighter(0.4f), new(3.6f, 7, 0, 0));
            ink.Stroke(line.Move(-3, 0), width * 0.4f, Foam);
        }
    }

    private static void BeatingHeart(Ink ink)
    {
        ink.Paint(Heart(124), Blood, new(8, 28, 9, 0));
        // The turn is made about the oval's own centre, so the gleam tilts without leaving its
        // place.
        ink.Fill(Form.Oval(-66, -60, 30, 17).Turn(-36, -66, -60), Palette.Lit(Blood, 2));
    }

    /// <summary>He came too late, but he is taking the cure.</summary>
    private static void Bather(Ink ink)
    {
        ink.Ribs(0, 0, 104);
        foreach (int s in Sides)
        {
            // Both bones of an arm meet at 108, -140, the elbow, and the second leads back up to
            // the head.
            ink.LongBone(7, s * 46, -82, s * 108, -140);
            ink.LongBone(7, s * 108, -140, s * 40, -178);
        }
        ink.LiveSkull(0, -94, 124, Palette.Fel);
        ink.Paint(Form.Blob(-20, -246, 10, -288, 56, -278, 70, -238, 40, -252), Palette.Rose, Medium);
        ink.Paint(Form.Blob(-62, -184, -62, -184, -52, -238, 0, -262, 52, -238, 62, -184, 62, -184, 0, -204), Palette.Rose, Medium);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Oval(s * 25, -160, 22, 22), Palette.Leaf, Finish.Flat);
            ink.Fill(Form.Oval(s * 25, -160, 15, 15), Palette.Hex(0xCFE2A0));
        }
        // The foam comes last and hides where the ribs end, so that he seems to sit in the water.
        ink.Paint(Form.Oval(0, 4, 84, 20).Tufts(4, 22, 10, round: true), Foam, Fine);
    }

    private static void Towel(Ink ink)
    {
        // The pose lasts to the end of the method, and its origin is the foot of the stand.
        using var _ = ink.Posed(486, 184, 4);
        ink.CastShadow(0, 0, 110, 20);
        ink.Metal(Form.Poly(-20, -270, 20, -270, 16, -20, 0, 0, -16, -20), Palette.Steel, Medium);
        ink.Paint(Form.Box(-11, -350, 11, -270, 4), Palette.Leather, Medium);
        ink.Rivet(0, -356, 18, Palette.Brass);
        ink.Paint(Form.Box(-100, -286, 100, -264, 9), Palette.Brass, Medium);
        var towel = Form.Blob(-76, -288, -76, -288, 62, -292, 62, -292, 70, -200, 66, -96, 66, -96, -4, -88, -84, -100, -84, -100, -74, -200);
        ink.Paint(towel, Palette.Cream, Large);
        // The stripes run from -90 to 80, past both edges, and are cut off at the towel. The limit
        // covers this loop only.
        using (ink.Within(towel))
            foreach (float at in new[] { -256f, -160, -128 })
                ink.Stroke(Form.Line(-90, at, 0, at + 6, 80, at), 17, Palette.Brick, 1, 1);
        // The stripes have run over the edge, so the outline is drawn once more on top.
        ink.Contour(towel, 6);
    }

    /// <summary>Of the narrator there is only the mouth, and his slippers.</summary>
    private static void Study(Ink ink)
    {
        Tone plush = Palette.Hex(0x3F7A5C);
        ink.Glow(-70, -560, 420, Palette.Candle, 0.45f);
        ink.Paint(Form.Oval(10, -14, 470, 58), Palette.Wine, Medium);
        ink.Contour(Form.Oval(10, -14, 420, 42), 6, Palette.Ochre);
        // Only the chair is posed at -70. The block has to close before the tea table and the
        // desk, which are measured from the foot of the wonder.
        using (ink.Posed(-70, 0))
        {
            foreach (int s in Sides)
            {
                ink.Paint(Form.Blob(s * 130, -100, s * 186, -100, s * 176, -50, s * 190, -24, s * 146, -24), Palette.Walnut, Medium);
                ink.Paint(Form.Blob(s * 130, -760, s * 236, -720, s * 240, -560, s * 190, -400, s * 130, -400), plush.Darker(0.35f), Bold);
            }
            ink.Paint(Form.Blob(-176, -200, -176, -200, -190, -700, -110, -810, 0, -836, 110, -810, 190, -700, 176, -200, 176, -200), plush, Bold);
            // Three columns and four rows, from the remainder and the whole quotient: i = 7 gives
            // column 1 and row 2, thus 0, -480.
            for (int i = 0; i < 12; i++)
                ink.Rivet(-100 + i % 3 * 100, -740 + i / 3 * 130, 9, Palette.Brass);
            ink.Paint(Form.Box(-190, -190, 190, -84, 22), plush.Darker(0.3f), Bold);
            ink.Paint(Form.Box(-160, -262, 160, -170, 40), plush.Lighter(0.3f), Smooth);
            foreach (int s in Sides)
            {
                ink.Paint(Form.Blob(s * 150, -100, s * 150, -100, s * 140, -330, s * 196, -380, s * 246, -326, s * 216, -250, s * 212, -100,
                    s * 212, -100), plush, Bold);
                ink.Rivet(s * 194, -322, 16, Palette.Brass);
                ink.Paint(Form.Blob(s * 20, 0, s * 26, -44, s * 80, -50, s * 116, -6, s * 70, 12), Palette.Brick, Medium);
                ink.Paint(Form.Oval(s * 80, -22, 16, 16).Tufts(s, 9, 4), Palette.Cream, Fine);
            }
        }
        Tea(ink);
        ink.Paint(Form.Blob(230, -10, 230, -10, 284, -60, 276, -290, 324, -290, 316, -60, 370, -10, 370, -10), Palette.Walnut, Large);
        ink.Paint(Form.Poly(170, -440, 430, -440, 456, -270, 146, -270), Palette.Wine, Large);
        ink.Sheet(new(new(180, -452), new(300, -436), new(300, -280), new(160, -292)), 7, Medium);
        // Both pages share the edge from 300, -436 to 300, -280, which is the fold of the book.
        ink.Sheet(new(new(300, -436), new(416, -452), new(440, -292), new(300, -280)), 3, Medium);
        ink.Paint(Form.Box(408, -452, 432, -400, 5), Palette.Cream, Fine);
    }

    private static void Tea(Ink ink)
    {
        using var _ = ink.Posed(-375, -10);
        Props.RoundTable(ink, 0, -210, 104, 0.24f, 200, Palette.Oak);
        ink.Paint(Form.Oval(30, -216, 62, 13), Palette.Cream, Fine);
        // The handle goes first, so that the cup hides the side where it joins.
        ink.Hoop(Form.Oval(-22, -270, 24, 22), 13, 6, Palette.Cream);
        ink.Paint(Form.Blob(-24, -304, -24, -304, 86, -304, 86, -304, 70, -240, 30, -220, -10, -240), Palette.Cream, Medium);
        ink.Paint(Form.Oval(31, -304, 55, 12), Palette.Rust, Fine);
        ink.Paint(Heart(16).Move(30, -260), Blood, Finish.Flat);
    }

    private static void Jaw(Ink ink)
    {
        // With the jaw at -560 the top of the mouth comes to -630, and the lip at -620 reaches
        // down to -606. This overlap of 24 keeps the edge covered while the two move apart a
        // little.
        ink.Maw(Form.Blob(-140, -70, -140, -70, 140, -70, 140, -70, 96, 50, 0, 86, -96, 50), 0, 0, 0, 6);
        ink.Paint(Form.Blob(-150, -60, -150, -60, -90, 44, 0, 72, 90, 44, 150, -60, 150, -60, 124, 70, 0, 128, -124, 70), Blood, Smooth);
        // The bow tie belongs to this part, so it moves with the chin.
        ink.Paint(Form.Poly(0, 170, -84, 134, -84, 214, 0, 176, 84, 214, 84, 134), Palette.Ochre, Medium);
        ink.Rivet(0, 173, 17, Palette.Ochre);
    }

    private static void UpperLip(Ink ink)
    {
        // Six teeth, each 36 wide, from -108 to 108. The two at the middle, -1 and 0, reach down
        // to 56 instead of 40. The lip is painted after them and hides their upper ends.
        for (int i = -3; i < 3; i++)
            ink.Paint(Form.Box(i * 36, -10, i * 36 + 36, i is -1 or 0 ? 56 : 40, 8), Palette.Cream, Fine);
        ink.Paint(Form.Blob(-160, 6, -160, 6, -56, -52, 0, -32, 0, -32, 56, -52, 160, 6, 160, 6, 0, 14), Blood, Smooth);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(0, -84, s * 70, -100, s * 160, -60, s * 226, -116, s * 226, -116, s * 190, -24, s * 80, -34, 0, -50),
                Palette.Silver, Large);
        ink.Fill(Form.Oval(74, -160, 44, 44), Palette.Fade(Foam, 0.35f));
        ink.Hoop(Form.Oval(74, -160, 44, 44), 15, 7, Palette.Gold);
    }

    private static void Quill(Ink ink)
    {
        // The shaft starts away from the joint, at 275, -350 in the wonder, which is on the left
        // page. A wag therefore sweeps the tip over the paper instead of turning it on the spot.
        using var _ = ink.Posed(60, 50, 14);
        ink.Paint(Form.Blob(0, -40, 0, -40, -38, -150, 10, -290, 10, -290, 48, -160).Tufts(2, 22, 9, 0, -0.8f), Palette.Denim, Medium);
        ink.Stroke(Form.Line(0, 0, 2, -130, 10, -270), 7, Palette.Cream, 0.4f, 0.1f);
    }

    private static void Bow(Ink ink)
    {
        SKColor[] colours = [Blood, Palette.Ember, Palette.Candle, Palette.Fel, Palette.Arcane, Palette.Witch];
        ink.Glow(0, -560, 470, Palette.Cream, 0.35f);
        foreach (var (i, colour) in colours.Index())
        {
            // The radii go from 340 down to 180, from the outermost colour inwards. All bands
            // start between -410 and -250, behind the cloud, and end between 114 and 274 at a
            // height of -290, inside the mouth of the pot.
            float r = 340 - i * 32;
            var arc = Form.Line(-70 - r, -420, -70 - r * 0.74f, -500 - r * 0.72f, -70, -520 - r, -70 + r * 0.74f, -500 - r * 0.72f, -70 + r, -480,
                -66 + r, -290);
            ink.Paint(Form.Ribbon(arc.Resample(60), _ => 17), colour, new(3.6f, 7, 3, 0));
        }
        // It has come apart once.
        using (ink.Posed(-10, -776, 16))
        {
            // The crowns of the bands lie between -860 and -700. The plank reaches from about -896
            // to -660 and so crosses all six.
            ink.Plank(-26, -120, 26, 116, Palette.Pine);
            foreach (int s in Sides)
                ink.Rivet(0, s * 88, 9, Palette.Iron);
        }
        ink.CastShadow(-330, -14, 120, 22);
        ink.Metal(Form.Poly(-410, -150, -250, -150, -272, -14, -388, -14), Palette.Steel, Large);
        ink.Paint(Form.Oval(-330, -150, 82, 20), Palette.Sky, Medium);
        ink.CastShadow(190, -10, 300, 44);
        ink.Paint(Form.Oval(170, -300, 200, 44), Dark, Large);
    }

    private static void Cloud(Ink ink)
    {
        Tone grey = Palette.Moon;
        ink.Paint(Form.Oval(0, 0, 160, 84).Tufts(2, 70, 24, round: true), grey, Smooth);
        ink.Eyes(0, -8, 22, grey, 0.42f, -14, 0.3f);
        // The middle of the mouth is 14 higher than its ends, which makes it a sad one.
        ink.Stroke(Form.Line(-26, 48, 0, 34, 26, 48), 7, null, 0.7f, 0.7f);
    }

    private static void PotDweller(Ink ink)
    {
        // Pot paints his fingers with the same colour, so change it in both.
        Tone skin = Palette.Hex(0x9AB860);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(s * 70, -60, s * 180, -120, s * 180, -120, s * 140, -30, s * 76, 0), skin, Large);
        ink.Paint(Form.Oval(0, -20, 104, 110), skin, Smooth);
        ink.Eyes(0, -48, 33, skin, 0.36f, 14, -0.2f);
        ink.Paint(Form.Oval(-4, 8, 34, 40), skin.Toward(Palette.Brick, 0.35f), Large);
        ink.Paint(Form.Blob(-96, -92, -96, -92, -70, -150, 0, -172, 70, -150, 96, -92, 96, -92, 0, -104), Palette.Rose, Medium);
        ink.Spots(Form.Oval(0, -134, 70, 30), 6, 10, Palette.Cream);
    }

    private static void Pot(Ink ink)
    {
        foreach (int s in Sides)
        {
            ink.Paint(Form.Poly(s * 90, -50, s * 160, -70, s * 160, 0, s * 128, 0), Palette.Soot, Medium);
            ink.Contour(Form.Oval(s * 226, -200, 34, 42), 16, Palette.Brass);
        }
        ink.Metal(Form.Blob(-180, -284, -180, -284, 0, -262, 180, -284, 180, -284, 226, -170, 150, -44, 0, -20, -150, -44, -226, -170),
            Palette.Slate, Bold);
        ink.Rod(Palette.Iron, 20, -204, -296, -120, -268, 0, -258, 120, -268, 204, -296);
        // The fingers of the dweller are painted here because they lie over the rim, and they stay
        // there while he bobs behind it. Each is 5 higher than the last, as the rim rises towards
        // the sides.
        foreach (int s in Sides)
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Oval(s * (100 + i * 25), -276 - i * 5, 13, 26), Palette.Hex(0x9AB860), Fine);
        // The coins have to be thrown with the dice of the ink. Wonder seeds the measuring run and
        // the real one alike, so they fall in the same places both times; other random numbers
        // could put a coin outside the measured area.
        for (int i = 0; i < 16; i++)
            using (ink.Posed(ink.Dice.Range(-260, 280), ink.Dice.Range(-16, 20), ink.Dice.Around(0, 24)))
                ink.Paint(Form.Oval(0, 0, 26, 13), Palette.Gold, Fine);
    }
}
