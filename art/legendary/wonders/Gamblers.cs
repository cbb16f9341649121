/*
 * Paints the gaming rooms: a hermit at his table, an auction, and a wheel with ten fields. Each is
 * offered as a Wonder built from tableaux, which pair a painter for the still part with moving
 * parts that have an offset and a painter of their own. The painters work from back to front, so
 * the order of calls decides what covers what. Coordinates are local to the part or pose, and
 * negative y is up. Hand paints the three signs and Shown places one in the hermit's room. Nothing
 * is remembered between calls; what varies comes in as a parameter.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The rooms in which one plays against the house.</summary>
internal static class Gamblers
{
    /// <summary>
    /// Stand, Pointer and Disc are separate paintings that fit together only through these two
    /// numbers. The pointer hangs at -450 - 290 - 50 = -790 and its tip, 96 lower, ends at -694,
    /// which is 46 inside the upper edge of the fields. Change either number and all three follow,
    /// apart from the fixed measures of the stand's post and feet.
    /// </summary>
    private const float Hub = -450, Radius = 290;

    private static readonly Tone Pale = Palette.Hex(0xA8B8C8), Beard = Palette.Hex(0xC8783C), Plumage = Palette.Hex(0x50445C);

    // Where the fields lie, clockwise from the top: the spinner stops at these angles.
    private static readonly float[] Fields = [346, 307.8f, 273.3f, 239.7f, 204.3f, 168.6f, 130.7f, 95.3f, 61.23f, 25.8f];

    /// <summary>He waits, he has played, and what he shows: stone, parchment, sword.</summary>
    public static Wonder Hermit { get; } = new(960, 1070,
        new Tableau(Den, new(Stir.Sway, -20, -430, ink => HermitHead(ink, hasPlayed: false)), new(Stir.Wag, 130, -380, ShakenFist),
            new(Stir.Still, 0, 0, GamingTable), Fire(-270, -348, 30, 62)),
        new Tableau(Den, new(Stir.Sway, -20, -430, ink => HermitHead(ink, hasPlayed: true)), new(Stir.Still, 130, -380, RaisedArm),
            new(Stir.Still, 0, 0, GamingTable), Fire(-270, -348, 30, 62)))
    {
        // The place in this list is the number passed on to Hand, so the order has to stay stone,
        // parchment, sword.
        Choices = [ink => Shown(ink, 0), ink => Shown(ink, 1), ink => Shown(ink, 2)]
    };

    /// <summary>
    /// The rostrum is listed after the vulture because it has to hide his lower half: his body
    /// reaches down to about -310, well below the desk top at -416.
    /// </summary>
    public static Wonder Auction { get; } = new(1030, 1070, new Tableau(SaleRoom,
        new(Stir.Wag, -20, -440, Gavel), new(Stir.Sway, -150, -470, Vulture), new(Stir.Still, 0, 0, Rostrum),
        new(Stir.Sway, 400, 0, Bidder), Glint(190, -640, 36, Palette.Cream)));

    /// <summary>The stand, the pointer, and the wheel itself.</summary>
    public static Wonder Wheel(int variant) => new(1030, 1070,
        new Tableau(Stand, Drop(392, -250, 8, Blood)), new Tableau(Pointer), new Tableau(ink => Disc(ink, variant)));

    /// <summary>Stone, parchment or sword, round 0, 0 and about 240 high.</summary>
    public static void Hand(Ink ink, int hand)
    {
        // 0 is stone and 1 is parchment; the sword is the default, so any other number gives a
        // sword and not an error.
        switch (hand)
        {
            case 0:
                ink.Paint(Form.Poly(-104, 30, -92, -44, -30, -92, 56, -80, 106, -14, 90, 62, 20, 90, -60, 82).Wobble(1, 3), Palette.Stone, Bold);
                ink.Fill(Form.Poly(-84, -40, -28, -82, 30, -74, -20, -30), Palette.Lit(Palette.Stone));
                ink.Stroke(Form.Line(-20, -30, 10, 10, 10, 10, -4, 50), 6);
                break;
            case 1:
                ink.Sheet(new(new(-76, -96), new(84, -104), new(76, 100), new(-84, 96)), 6, Large);
                foreach (int s in Sides)
                    ink.Rod(Palette.ParchmentDark, 17, -100, s * 100 + 4, 100, s * 100 - 4);
                ink.Rivet(36, 52, 22, Blood);
                break;
            default:
                // The sword is drawn upright and tilted as a whole. The pose ends with the block,
                // so the caller's coordinates are as before.
                using (ink.Posed(0, 0, 30))
                {
                    ink.Metal(Form.Poly(-26, 50, -26, -110, 0, -150, 26, -110, 26, 50), Palette.Silver, Large);
                    ink.Paint(Form.Box(-13, 60, 13, 116, 4), Palette.Leather, Medium);
                    ink.Paint(Form.Box(-66, 44, 66, 68, 10), Palette.Gold, Medium);
                    ink.Rivet(0, 124, 18, Palette.Gold);
                }
                break;
        }
    }

    /// <summary>The score of all those years: he against himself.</summary>
    private static void Den(Ink ink)
    {
        ink.CastShadow(0, -14, 460, 50);
        ink.Paint(Form.Box(-420, -860, 330, -470, 10), Palette.Oak, Large);
        ink.Paint(Form.Box(-394, -834, 304, -496), Palette.Fir, Medium);
        ink.Stroke(Form.Line(-250, -826, -246, -504), 5, Palette.Cream, 1, 1);
        ink.Stroke(Form.Line(-330, -800, -326, -750), 6, Palette.Cream);
        // Left of the dividing line stands a single stroke, right of it 28 bundles of five, so the
        // score is 1 to 140. The bundles fill four rows of seven: number 27 has column 6 and row 3
        // and lands at x = -226 + 456 = 230, y = -812 + 234 = -578. The division has to stay a
        // whole-number one, or the rows would slope.
        for (int bundle = 0; bundle < 28; bundle++)
        {
            float x = -226 + bundle % 7 * 76, y = -812 + bundle / 7 * 78;
            for (int i = 0; i < 4; i++)
                ink.AddStroke(Form.Line(x + i * 13, y, x + i * 13 + 3, y + 50), 5);
            ink.AddStroke(Form.Line(x - 8, y + 42, x + 52, y + 8), 5);
        }
        // The strokes of all bundles are gathered with AddStroke and painted here in one go and
        // one colour.
        ink.FlushStrokes(Palette.Cream);
        // The robe belongs to the still part, while head and arm are moving parts laid over it.
        // Its straight lower edge at -200 is hidden by the table, whose top spans -304 to -200.
        ink.Paint(Form.Blob(-200, -200, -200, -200, -190, -380, -100, -460, 60, -460, 150, -380, 170, -200, 170, -200), Palette.Clay, Bold);
    }

    /// <summary>
    /// One painter serves both tableaux, so the head keeps its shape when the picture changes;
    /// hasPlayed alters only the eyes and the depth of the mouth.
    /// </summary>
    private static void HermitHead(Ink ink, bool hasPlayed)
    {
        foreach (int s in Sides)
            ink.Paint(Form.Oval(s * 128, -130, 34, 50), Pale, Large);
        ink.Paint(Form.Oval(0, -140, 122, 140), Pale, Smooth);
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(i * 20, -274, i * 40, -320, i * 70 + 14, -330), 7, Beard.Base, 1, 0.2f);
        ink.Eye(-50, -168, hasPlayed ? 42 : 32, Palette.Teal, Pale, hasPlayed ? 0 : 0.5f, 10, 0.1f);
        ink.Eye(48, -172, 46, Palette.Teal, Pale, 0.04f, 0, hasPlayed ? 0.4f : 0, hasPlayed ? -0.3f : 0);
        ink.Paint(Form.Blob(-116, -110, -116, -110, 0, -84, 116, -110, 116, -110, 120, 20, 50, 130, 0, 160, -60, 120, -124, 20)
            .Tufts(3, 36, 14, 0, 0.7f),
            Beard, Bold);
        // The upper lip stays at about -64 and only the lower one drops, from about -13 to 24, so
        // the mouth opens from some 50 to 88. It comes after the beard, which would otherwise
        // cover it.
        ink.Maw(Form.Blob(-66, -62, -66, -62, 66, -66, 66, -66, 40, hasPlayed ? 24 : -14, -36, hasPlayed ? 24 : -12), 2, 1, 24);
        ink.Paint(Form.Blob(-14, -150, 16, -150, 44, -96, 6, -66, -38, -92), Pale.Toward(Palette.Rose, 0.5f), Large);
    }

    private static void ShakenFist(Ink ink)
    {
        ink.Limb(Palette.Clay, 46, 34, 4, -10, -10, 90, 50, 160, -40);
        ink.Fist(170, -80, 62, Pale);
    }

    private static void RaisedArm(Ink ink)
    {
        ink.Limb(Palette.Clay, 46, 34, 4, -10, -10, 110, 20, 180, -80);
        ink.Hand(190, -104, 60, Pale, 100);
    }

    private static void GamingTable(Ink ink)
    {
        Props.Barrel(ink, -10, -10, 380, 240, Palette.Walnut);
        ink.Paint(Form.Oval(-10, -232, 350, 52), Palette.Walnut, Large);
        ink.Paint(Form.Oval(-10, -252, 350, 52), Palette.Leaf, Large);
        // The candle stays unlit here because both Hermit tableaux put a moving Fire at -270, -348
        // above it. Move the candle and the two fires have to move along.
        Props.Candle(ink, -270, -250, 130, lit: false);
        ink.Hand(-130, -262, 48, Pale, -60);
    }

    private static void Shown(Ink ink, int hand)
    {
        ink.Glow(330, -640, 260, Palette.Candle);
        // The sign is centred on the glow and enlarged by a quarter, from about 240 to 300 high.
        // The pose lasts until the method ends, so whatever is added below is shifted and enlarged
        // too.
        using var _ = ink.Posed(330, -640, 0, 1.25f);
        Hand(ink, hand);
    }

    private static void SaleRoom(Ink ink)
    {
        ink.CastShadow(20, -14, 520, 48);
        ink.Drape(Form.Blob(-440, -860, -440, -860, 400, -860, 400, -860, 410, -100, 410, -100, -450, -100, -450, -100), Palette.Wine,
            Form.Line(-410, -850, -420, -110), Form.Line(370, -850, 380, -110), 12, Bold);
        // Five swags of 176 run from -460 to 420. Each begins where the one before ends, so the
        // step and the width inside the outline have to change together.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Blob(-460 + i * 176, -880, -460 + i * 176, -880, -284 + i * 176, -880, -284 + i * 176, -880, -310 + i * 176, -810,
                -372 + i * 176, -786, -434 + i * 176, -810), Palette.Ochre, Medium);
        ink.Plank(-470, -110, 440, -40, Palette.Oak, 2);
        ink.Glow(230, -540, 260, Palette.Candle, 0.9f);
        ink.Paint(Form.Box(170, -380, 290, -106), Palette.Linen, Bold);
        ink.Paint(Form.Box(140, -410, 320, -370, 8), Palette.Linen, Medium);
        // The lot: a chamber pot of good family.
        ink.Hoop(Form.Oval(326, -510, 34, 40), 20, 10, Palette.Gold);
        // The rim corners are given twice and the points of the belly once; keep the pairs
        // together when moving a corner. The handle is painted before the pot, which hides the
        // part of the hoop that would lie inside it.
        var pot = Form.Blob(130, -580, 130, -580, 330, -580, 330, -580, 304, -546, 322, -476, 280, -412, 180, -412, 138, -476, 156, -546);
        ink.Paint(pot, Palette.Cream, Large);
        ink.Paint(Form.Oval(230, -580, 102, 18), Palette.Gold, Medium);
        ink.Paint(Form.Poly(190, -460, 184, -516, 210, -492, 230, -526, 250, -492, 276, -516, 270, -460), Palette.Denim, Fine);
    }

    private static void Gavel(Ink ink)
    {
        ink.Limb(Plumage, 40, 24, 4, -40, 20, 30, -20, 50, -110);
        // Handle, head and bands share one tilt. The fist is painted after the pose has ended,
        // over the lower part of the handle, so that he seems to grip it.
        using (ink.Posed(50, -120, 14))
        {
            ink.Rod(Palette.Pine, 9, 0, 30, 0, -130);
            ink.Paint(Form.Box(-66, -190, 66, -120, 14), Palette.Walnut, Large);
            foreach (int s in Sides)
                ink.Paint(Form.Box(s * 44 - 7, -194, s * 44 + 7, -116, 4), Palette.Brass, Fine);
        }
        ink.Fist(50, -116, 30, Plumage.Lighter(0.3f));
    }

    private static void Vulture(Ink ink)
    {
        Tone skin = Palette.Hex(0xE09890);
        ink.Paint(Form.Oval(-20, 30, 170, 130).Tufts(2, 40, 12, 0, 0.6f), Plumage, Bold);
        ink.Limb(skin, 28, 24, 0, -10, -30, 14, -110, -24, -170);
        // The ruff covers the foot of the neck and the head, painted next, covers its upper end,
        // so neither end of the limb shows.
        ink.Paint(Form.Oval(-14, -50, 110, 44).Tufts(4, 30, 14, round: true), Palette.Cream, Medium);
        ink.Paint(Form.Oval(-34, -210, 84, 74), skin, Smooth);
        ink.Eyes(-40, -226, 28, skin, 0.42f, 12, 0.1f, 0.2f);
        ink.Contour(Form.Oval(-8, -224, 37, 37), 6, Palette.Gold);
        ink.Paint(Form.Blob(-80, -192, -30, -204, 0, -176, -30, -120, -70, -76, -70, -76, -96, -140), Palette.Gold, Large);
        ink.Paint(Form.Poly(-90, -270, -104, -380, 24, -386, 16, -274), Palette.Soot, Large);
        ink.Fill(Form.Poly(-90, -280, -93, -306, 16, -310, 14, -284), Blood);
        ink.Rod(Palette.Soot, 9, -126, -262, -36, -276, 52, -268);
    }

    private static void Rostrum(Ink ink)
    {
        ink.Board(new Patch(new(-360, -380), new(30, -380), new(0, -60), new(-330, -60)).Turned, Palette.Walnut, Large, 7, 2, 1);
        ink.Plank(-390, -416, 60, -366, Palette.Oak);
        ink.Paint(Form.Oval(-166, -220, 80, 80), Palette.Gold, Large);
        ink.Paint(Form.Blob(-176, -274, -152, -274, -126, -196, -166, -172, -206, -196), Palette.Brass, Medium);
        // His other wing has found the buyer.
        ink.Hand(-330, -440, 56, Plumage.Lighter(0.3f), -40, Palette.Gold);
    }

    /// <summary>He raised his hand once, and has been bidding ever since.</summary>
    private static void Bidder(Ink ink)
    {
        Props.Stool(ink, 0, 0, 130, Palette.Oak);
        ink.Ribs(0, -120, 130);
        // Each bone begins where the last one ended: shoulder 56, -216, elbow 108, -276, hand 96,
        // -360. The paddle starts at the hand, so moving a joint means changing both of its
        // neighbours.
        ink.LongBone(8, 56, -216, 108, -276);
        ink.LongBone(8, 108, -276, 96, -360);
        ink.Rod(Palette.Pine, 6, 96, -350, 100, -430);
        ink.Paint(Form.Oval(100, -470, 54, 54), Palette.Cream, Medium);
        ink.Paint(Form.Poly(100, -506, 130, -466, 110, -466, 110, -438, 90, -438, 90, -466, 70, -466), Blood, Finish.Flat);
        ink.LongBone(9, -6, -120, -84, -126);
        ink.LongBone(9, -84, -126, -76, -14);
        ink.Paint(Form.Blob(-62, -22, -62, 0, -62, 0, -124, 0, -124, 0, -112, -20, -84, -28), Palette.Bone, Medium);
        ink.LiveSkull(-10, -246, 124, Palette.Arcane);
    }

    private static void Stand(Ink ink)
    {
        ink.Glow(0, Hub, 470, Palette.Candle, 0.5f);
        ink.CastShadow(20, -14, 420, 46);
        // The post runs from the hub up to -860, past the top of the wheel, so that the pointer at
        // -790 has something to hang from.
        ink.Plank(-26, -860, 26, Hub, Palette.Walnut);
        foreach (int s in Sides)
            ink.Board(new Patch(new(-30, Hub), new(30, Hub), new(s * 220 + 36, -20), new(s * 220 - 36, -20)).Turned, Palette.Walnut, Large, 4);
        ink.Plank(-300, -70, 300, -14, Palette.Oak, 2);
        // The warning, as far as the paint lasted.
        using (ink.Posed(410, -20, 5))
        {
            ink.Plank(-14, -260, 14, 0, Palette.Walnut);
            ink.Plank(-116, -460, 116, -230, Palette.Pine, 1);
            ink.Hand(0, -330, 52, Palette.Linen, 90, null, 4);
            // The ring is left open on the right and the bar stops near the middle, which is the
            // worn paint. The drop in Wheel falls from 392, -250, the lower edge of this board,
            // and has to follow if the sign is moved.
            ink.Stroke(Form.Line(60, -420, -10, -440, -84, -390, -88, -300, -20, -250, 40, -256), 24, Blood, 1, 0.02f);
            ink.Stroke(Form.Line(-64, -410, 10, -336), 22, Blood, 1, 0.02f);
        }
        ink.Paint(Form.Oval(-330, -6, 80, 14).Wobble(1, 4), Blood, Fine);
        // Turned by 78 degrees the bucket lies on its side: its mouth, 50 above the middle, comes
        // to about -371, -60 and so faces the puddle painted before it.
        using (ink.Posed(-420, -50, 78))
        {
            ink.Metal(Form.Box(-44, -50, 44, 50, 6), Palette.Steel, Medium);
            ink.Paint(Form.Oval(0, -50, 44, 14), Palette.Wine, Fine);
        }
    }

    private static void Pointer(Ink ink)
    {
        using var _ = ink.Posed(0, Hub - Radius - 50);
        ink.Paint(Form.Poly(-34, 0, 34, 0, 0, 96), Palette.Gold, Large);
        ink.LiveSkull(0, 36, 104, Blood);
    }

    /// <summary>
    /// Kept apart from stand and pointer so that the disc can turn without them. Variant 2 gets a
    /// brass edge and royal instead of wine for the gold fields; any other number gives the plain
    /// wheel.
    /// </summary>
    private static void Disc(Ink ink, int variant)
    {
        // The colours share their index with Prize, so a colour goes with a prize. Five of each on
        // ten fields means that every prize appears twice.
        SKColor[] colours = [Palette.Teal, Palette.Soot, variant == 2 ? Palette.Royal : Palette.Wine, Palette.Plum, Palette.Leaf];
        using var _ = ink.Posed(0, Hub);
        ink.Paint(Form.Oval(0, 0, Radius + 26, Radius + 26), variant == 2 ? Palette.Brass : Palette.Oak, new(7, 0, 0, 0));
        foreach (var (i, middle) in Fields.Index())
        {
            // The signed gaps to the two neighbours, brought into -180 to 180 so that the step
            // across 0 degrees works. For the first field, 307.8 - 346 gives -38.2, and 25.8 - 346
            // = -320.2 becomes 39.8. Adding 9 means one place back only while there are ten
            // fields.
            float before = (Fields[(i + 1) % Fields.Length] - middle + 540) % 360 - 180,
                after = (Fields[(i + 9) % Fields.Length] - middle + 540) % 360 - 180;
            using var field = ink.Posed(0, 0, middle);
            // The field reaches halfway to each neighbour, here from -19.1 to 19.9 degrees, so
            // unequal fields still meet without a gap. The points in between bend the outer edge
            // into an arc.
            ink.Paint(Form.Of([default, Rim(before / 2), Rim(before / 4), Rim(0), Rim(after / 4), Rim(after / 2)], true),
                colours[i % 5], new(5, 0, 0, 0));
            // Only the one border is given a peg, since the neighbour sets the other. At 1.04
            // times the radius, about 302, it sits in the middle of the wooden edge between 290
            // and 316.
            ink.Rivet(Rim(after / 2).X * 1.04f, Rim(after / 2).Y * 1.04f, 12, Palette.Gold);
            // This pose lies inside the turned one, so the prize moves outwards along its own
            // field with its head to the edge. Both poses end with each round of the loop.
            using var prize = ink.Posed(0, -Radius * 0.72f);
            Prize(ink, i % 5);
        }
        ink.Rivet(0, 0, 54, Palette.Brass);
        ink.Gem(0, 0, 28, Blood);

        // Zero degrees points straight up and positive ones go to the right, hence the sine for x
        // and the negative cosine for y.
        static SKPoint Rim(float degrees) => new(Radius * MathF.Sin(degrees * MathF.PI / 180), -Radius * MathF.Cos(degrees * MathF.PI / 180));
    }

    /// <summary>A blessing, a key lost, gold, a curse, a key won.</summary>
    private static void Prize(Ink ink, int field)
    {
        if (field == 0)
            ink.Paint(Heart(42), Palette.Rose, Fine);
        else if (field == 2)
            foreach (var (x, y) in new[] { (-16f, 18f), (18, 6), (-4, -18) })
                ink.Rivet(x, y, 26, Palette.Gold);
        else if (field == 3)
            ink.LiveSkull(0, 44, 84, Palette.Fel);
        else
            ink.Key(0, -40, 100);
        // Fields 1 and 4 both got a key above; the lost one is told apart only by this cross,
        // which therefore has to come last.
        if (field == 1)
            foreach (int s in Sides)
                ink.Stroke(Form.Line(-s * 36, -36, s * 36, 44), 15, Blood, 0.8f, 0.8f);
    }
}
