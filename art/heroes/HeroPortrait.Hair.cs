/*
 * Picks a hero's haircut and hair colour from two feature numbers and paints the hair in three
 * passes, so that it can lie both behind and before the head. Paint first calls Combed, which may
 * swap the cut for a flat one under a hat, and adds HairRoom to the height of the head. HairBehind
 * then runs before neck and clothes, HairBesideFace after the skin but before eyes and nose, and
 * HairInFront after the near ear. Each pass asks CutOf again, so all three need the same combed
 * look, or parts of different cuts would mix.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    private static readonly SKColor[] HairColors =
    [
        Palette.Hex(0x6B3A20), Palette.Hex(0x33282C), Palette.Hex(0xB5572A), Palette.Hex(0xE0B25A), Palette.Hex(0x91806F),
        Palette.Hex(0xE9E0CB), Palette.Hex(0xA3262B), Palette.Hex(0xD98A9E), Palette.Hex(0x3E7A78), Palette.Hex(0x7B5290)
    ];

    /// <summary>
    /// With ten colours, number 23 takes index 3, as 3 and 13 do. The number must not be below
    /// zero, since the remainder could then be negative and the index would throw.
    /// </summary>
    internal static Tone HairColor(HeroLook look) => HairColors[look.Features.HairColor % HairColors.Length];

    /// <summary>
    /// The order counts: Enum.GetValues sorts by value, which gives each cut its place in the lists
    /// below. Adding or moving a cut changes places or the divisor, and so the hair of looks that
    /// already have a number.
    /// </summary>
    private enum HairCut { Quiff, Loose, Ponytail, Mohawk, Curls, Spikes, Bowl, Braids, TopKnot, Mane, Tonsure, Curtain, Bald }

    /// <summary>
    /// MenCuts must come first, because initialisers run in the order written and WomenCuts reads
    /// it. Men have 13 cuts and women 11. Except keeps the order, so places 0 to 9 agree and only
    /// Curtain moves, from 11 to 10.
    /// </summary>
    private static readonly HairCut[] MenCuts = Enum.GetValues<HairCut>(), WomenCuts = [.. MenCuts.Except([HairCut.Tonsure, HairCut.Bald])];

    private static HairCut CutOf(HeroLook look)
    {
        var cuts = look.Female ? WomenCuts : MenCuts;
        // Hair 23 gives a man 23 % 13 = 10, Tonsure, and a woman 23 % 11 = 1, Loose.
        return cuts[look.Features.Hair % cuts.Length];
    }

    /// <summary>Hair that would stand through a hat is laid flat.</summary>
    internal static HeroLook Combed(HeroLook look, Action<Ink>? hat)
    {
        if (hat == null || CutOf(look) is HairCut.Loose or HairCut.Braids or HairCut.Curtain or HairCut.Bald or HairCut.Bowl)
            return look;
        // An enum value can serve as a feature number here only because it is also the cut's place
        // in the list: 7 % 11 = 7 is Braids for women, 10 % 13 = 10 is Tonsure for men. The
        // caller's look stays as it was, since "with" makes a copy.
        return look with { Features = look.Features with { Hair = (int)(look.Female ? HairCut.Braids : HairCut.Tonsure) } };
    }

    /// <summary>Tall hair pushes the head down a little.</summary>
    private static float HairRoom(HeroLook look) => look.Race is HeroRace.Dwarf or HeroRace.Gnome or HeroRace.Goblin or HeroRace.Orc ? 0
        : CutOf(look) switch { HairCut.Mohawk => 26, HairCut.TopKnot => 28, HairCut.Spikes or HairCut.Curls => 14, _ => 0 };

    /// <summary>One mass of hair: paint, dark strands and a band of shine between two guide lines.</summary>
    private static void Lock(Ink ink, Form mass, Tone hair, Form first, Form last, int strands)
    {
        ink.Paint(mass, hair, new(5, 17, 4, 0));
        // Holds to the end of the method, so both sets of strands stay inside the outline of the
        // mass.
        using var _ = ink.Within(mass);
        ink.Strands(first, last, strands, 4, Palette.Fade(Palette.Mix(hair.Dark, Palette.Ink, 0.25f), 0.8f));
        // The shine comes second, to lie over the dark strands. The division drops the remainder:
        // 9 dark strands get 4 light ones.
        ink.Strands(first, last, strands / 2, 4.4f, Palette.Fade(Palette.Mix(hair.Base, hair.Light, 0.72f), 0.8f));
    }

    /// <summary>
    /// Neck, clothes and head are painted later and cover whatever they overlap. A cut without a
    /// case here has no hair behind the head.
    /// </summary>
    private static void HairBehind(Ink ink, HeroLook look, Tone hair)
    {
        Tone deep = hair.Darker(0.2f);
        switch (CutOf(look))
        {
            case HairCut.Loose:
                Lock(ink, Form.Blob(-112, -60, -60, -150, 60, -166, 138, -110, 164, 0, 172, 110, 190, 214, 190, 214, 120, 236, 20, 226,
                    -70, 236, -128, 214, -128, 214, -112, 110, -118, 20), deep,
                    Form.Line(120, -90, 128, 40, 130, 210), Form.Line(160, -60, 164, 60, 176, 205), 8);
                break;
            case HairCut.Curtain:
                Lock(ink, Form.Blob(-100, -80, 0, -160, 110, -140, 156, -40, 158, 60, 146, 130, 146, 130, 60, 140, -90, 130, -116, 60), deep,
                    Form.Line(122, -60, 128,
                    40, 116, 128), Form.Line(150, -50, 152, 50, 140, 124), 6);
                break;
            case HairCut.Ponytail:
                // The ribbon's width starts at 14, swells to 48 near t = 0.47 and is back at about
                // 22 from t = 0.87 on. MathF.Min holds it there; without it the end would shrink
                // to about 7.5. Tufts are limited to points below y = 20, so the root stays
                // smooth.
                var tail = Form.Ribbon(Form.Line(88, -130, 150, -170, 196, -120, 188, -10, 160, 90, 196, 170), t => 14 + 34 * MathF.Sin(MathF.Min(1,
                    t * 1.15f) * 2.9f)).Tufts(3, 34, 10, 0.2f, 0.5f, p => p.Y > 20);
                Lock(ink, tail, deep, Form.Line(120, -140, 168, -130, 170, 0, 152, 110), Form.Line(130, -164, 200, -130, 206, 0, 176, 110), 7);
                break;
            case HairCut.Curls:
                ink.Paint(Form.Blob(-118, -40, -104, -140, 0, -192, 110, -172, 168, -84, 166, 30, 128, 90, 40, 60, -90, 60)
                    .Tufts(5, 44, 20, round: true), deep,
                    new(5, 17, 4, 0));
                break;
            case HairCut.Mane:
                Lock(ink, Form.Blob(-118, -50, -96, -140, 0, -180, 110, -164, 170, -80, 180, 50, 172, 170, 100, 214, 0, 190, -110, 200, -136, 90)
                    .Tufts(9, 46, 22,
                    0.1f, 0.35f), deep,
                    Form.Line(118, -80, 124, 40, 110, 180), Form.Line(160, -60, 170, 60, 158, 170), 9);
                break;
            case HairCut.TopKnot:
                // The knot takes the plain tone instead of the deep one, as it rises above the
                // crown and must match the front hair. Its foot, near y = -148, is covered later
                // by the brass band in HairInFront.
                Lock(ink, Form.Blob(16, -150, -14, -182, 20, -212, 70, -204, 78, -170, 52, -146), hair,
                    Form.Line(10, -160, 0, -196, 30, -220), Form.Line(44, -152, 72, -180, 62, -212), 5);
                break;
        }
    }

    /// <summary>Locks that fall beside the far cheek. A long nose passes before them, so they come before the face.</summary>
    private static void HairBesideFace(Ink ink, HeroLook look, Tone hair)
    {
        // Runs after the head and the marks on the skin, so these locks cover both, while eyes,
        // nose and mouth are painted over them.
        switch (CutOf(look))
        {
            case HairCut.Loose:
                Lock(ink, Form.Blob(-52, -154, -52, -154, -100, -132, -126, -70, -124, 20, -132, 110, -132, 110, -112, 96, -104, 20,
                    -98, -50, -64, -106), hair,
                    Form.Line(-62, -130, -100, -70, -106, 20, -118, 92), Form.Line(-72, -142, -116, -80, -118, 20, -126, 98), 4);
                break;
            case HairCut.Curtain:
                Lock(ink, Form.Blob(-84, -110, -84, -110, -130, -60, -124, 46, -124, 46, -104, 24, -98, -34), hair,
                    Form.Line(-96, -70, -100, 16), Form.Line(-118, -70, -118, 30), 4);
                break;
            case HairCut.Tonsure: // a wreath that runs behind the ear
                // The near ear is painted after this pass and so covers the wreath. The filter
                // lets tufts grow only at the back edge, x above 118, and at the lower end, y
                // above 50.
                Lock(ink, Form.Blob(66, -72, 66, -72, 100, -96, 136, -70, 148, -10, 138, 52, 112, 66, 96, 40, 84, 10, 84, 10, 74, 0, 70, -30)
                    .Tufts(2, 34, 11, 0.2f,
                    0.5f, p => p.X > 118 || p.Y > 50), hair, Form.Line(78, -62, 84, 0), Form.Line(136, -60, 134, 40), 8);
                // The small piece at the far temple, where the turned head leaves only a narrow
                // strip to see.
                Lock(ink, Form.Blob(-104, -62, -104, -62, -118, -30, -112, 14, -112, 14, -100, -10), hair, Form.Line(-106, -50, -106, 0),
                    Form.Line(-112, -40, -110, 4), 2);
                break;
            case HairCut.Braids:
                // The far braid is thinner than the near one, 18 against 23, because it hangs on
                // the side turned away.
                Braid(ink, hair, Form.Line(-108, 10, -130, 70, -120, 140, -134, 210), 18);
                break;
        }
    }

    /// <summary>Hair close to the skull, from the far temple over the crown to the nape and back along the hairline.</summary>
    private static Form Cap(float lift = 0) =>
        Form.Blob(-108, -46, -108, -46, -114 - lift * 0.2f, -98, -72, -150 - lift, 0, -170 - lift, 84, -152 - lift,
        134 + lift * 0.4f, -86, 140 + lift * 0.3f, -10, 124, 46, 124, 46, 106, 18, 94, -26, 94, -26, 84, 12, 84, 12, 70, 2, 70, 2, 70, -52, 32, -96,
        -40, -104, -92, -80);

    private static void HairInFront(Ink ink, HeroLook look, Tone hair)
    {
        // Guide lines shared by the cuts that cover the whole cap with strands, Spikes and Mane;
        // the strands run from the one line to the other.
        Form parting = Form.Line(-70, -112, -66, -140, 10, -162, 90, -138), nape = Form.Line(70, -30, 96, -60, 120, -30, 126, 20);
        switch (CutOf(look))
        {
            case HairCut.Quiff:
                // Cap's lift moves the crown by its full amount and the sides by a part of it,
                // while the hairline and the edge round the ear stay fixed. A lift of 10 takes the
                // crown from y = -170 to -180 but the back only from x = 134 to 138.
                Lock(ink, Cap(), hair, Form.Line(40, -100, 90, -110, 120, -60, 122, 20), Form.Line(20, -150, 90, -146, 132, -80, 132, 10), 9);
                // The roll over the brow lies on the cap, so it must follow it. Tufts grow only at
                // its upper front, left of x = -30 and above y = -110.
                Lock(ink, Form.Blob(60, -104, 60, -104, 20, -86, -40, -94, -100, -74, -128, -104, -128, -104, -134, -150, -84, -190, -10, -196,
                    60, -168).Tufts(2, 46, 9, -0.7f, -0.1f, p => p.X < -30 && p.Y < -110), hair,
                    Form.Line(50, -112, -20, -108, -106, -106), Form.Line(46, -158, -30, -180, -112, -150), 9);
                break;
            case HairCut.Loose:
                Lock(ink, Form.Blob(-64, -156, -64, -156, 10, -176, 96, -152, 144, -80, 152, 20, 160, 130, 160, 130, 130, 150, 108, 100,
                    96, 20, 76, -40, 20, -84, -56, -112), hair,
                    Form.Line(-50, -128, 30, -96, 84, -30, 108, 60, 124, 140), Form.Line(-50, -150, 70, -146, 132, -60, 144, 40, 152, 126), 11);
                break;
            case HairCut.Ponytail:
                Lock(ink, Cap(2), hair, Form.Line(-96, -76, -40, -108, 30, -110, 96, -128), Form.Line(80, 0, 92, -50, 110, -90, 104, -128), 10);
                ink.Paint(Form.Oval(100, -138, 19, 23).Turn(-30, 100, -138), Palette.Brick, new(4.6f, 9, 3, 0));
                break;
            case HairCut.Mohawk:
                // Shaved sides: the cap is only a shadow on the skin of the head, and the fin is
                // painted over it.
                ink.ShadeInside(HeadForm, Cap(), Palette.Fade(hair.Dark, 0.35f));
                // The filter picks the top and the back of the fin, so the lower edge beside the
                // ear, such as (110, -90), stays smooth against the scalp.
                var fin = Form.Blob(-84, -108, -84, -108, -114, -150, -98, -188, -30, -210, 60, -204, 132, -164, 168, -84, 158, 0, 158, 0,
                    128, -30, 110, -90, 60, -136, -10, -142).Tufts(4, 46, 24, 0.3f, -0.4f, p => p.Y < -140 || p.X > 138);
                Lock(ink, fin, hair, Form.Line(-60, -126, -84, -166, -70, -196), Form.Line(112, -70, 146, -80, 166, -60), 14);
                break;
            case HairCut.Curls:
                ink.Paint(Form.Blob(-118, -60, -112, -130, -40, -172, 50, -174, 120, -130, 138, -50, 118, 0, 92, -20, 74, -64, 20, -92, -50, -96)
                    .Tufts(8, 42, 17,
                    round: true), hair, new(5, 17, 4, 0));
                for (int i = 0; i < 15; i++)
                {
                    // A step of 2.4 radians is close to the golden angle, so neighbouring curls do
                    // not line up. The radius cycles through 16, 35, 54, 73 and 92 and is
                    // flattened to 0.34 in height, to follow the crown. For i = 3 the curl sits
                    // near (57, -114).
                    float a = i * 2.4f, r = 16 + i % 5 * 19, x = 8 + MathF.Cos(a) * r * 1.1f, y = -134 + MathF.Sin(a) * r * 0.34f;
                    ink.AddStroke(Form.Line(x - 10, y + 3, x - 4, y - 8, x + 8, y - 5, x + 9, y + 6, x + 1, y + 7), 4);
                }
                // The loop only collects the curls; this call paints them together in one colour.
                ink.FlushStrokes(Palette.Fade(Palette.Mix(hair.Dark, Palette.Ink, 0.25f), 0.85f));
                break;
            case HairCut.Spikes:
                // Only the upper part of the cap bristles. The nape and the edge round the ear
                // fail the test on y and stay smooth.
                Lock(ink, Cap(8).Tufts(6, 58, 40, -0.25f, -0.35f, p => p.Y < -92 && p.X < 130), hair, parting, nape, 9);
                break;
            case HairCut.Bowl:
                Lock(ink, Form.Blob(-116, -30, -116, -30, -124, -110, -70, -166, 16, -184, 104, -158, 148, -76, 146, 10, 146, 10, 112, 18,
                    84, 8, 84, 8, 66, -40, 66, -40, 20, -46, -60, -42), hair,
                    Form.Line(10, -160, -70, -120, -104, -46), Form.Line(20, -160, 110, -110, 130, 0), 14);
                break;
            case HairCut.Braids:
                Lock(ink, Cap(4), hair, Form.Line(-30, -158, 20, -110, 66, -50, 76, -4), Form.Line(-10, -164, 90, -140, 130, -60, 126, 20), 10);
                // Follows the cap, so that the root of the braid lies on top of its lower edge.
                // The far braid was already painted beside the face.
                Braid(ink, hair, Form.Line(112, 24, 138, 80, 132, 150, 150, 226), 23);
                break;
            case HairCut.TopKnot:
                ink.ShadeInside(HeadForm, Cap(), Palette.Fade(hair.Dark, 0.4f));
                Lock(ink, Form.Blob(-98, -76, -98, -76, -96, -130, -40, -164, 40, -170, 96, -146, 116, -96, 116, -96, 60, -112, -20, -112),
                    hair, Form.Line(-90, -84,
                    -50, -120, 20, -156), Form.Line(104, -104, 80, -130, 44, -156), 10);
                // Comes last, because it hides the join between the swept-up hair and the knot
                // from HairBehind.
                ink.Paint(Form.Box(4, -166, 62, -146, 8), Palette.Brass, new(4.4f, 8, 3, 0));
                break;
            case HairCut.Mane:
                // The && binds before the ||, so tufts grow along the fringe and face side, or
                // high on the crown, but not down the back of the head.
                Lock(ink, Cap(10).Tufts(12, 52, 26, -0.5f, 0.3f, p => p.Y > -120 && p.X < 80 || p.Y < -150), hair, parting, nape, 12);
                break;
            case HairCut.Tonsure:
                // Two stray hairs and a shine are all that is left for this pass; the wreath is
                // painted by HairBesideFace.
                ink.Stroke(Form.Line(0, -148, -8, -176, 14, -188), 4.5f, hair.Dark);
                ink.Stroke(Form.Line(8, -148, 14, -172, 36, -176), 4f, hair.Dark);
                ink.Fill(Form.Blob(-60, -108, -36, -130, 6, -136, -20, -118), Palette.Fade(Palette.Cream, 0.55f));
                break;
            case HairCut.Curtain:
                Lock(ink, Form.Blob(40, -160, 40, -160, 110, -146, 148, -70, 150, 20, 140, 92, 140, 92, 112, 70, 94, -10, 66, -70, 30, -110), hair,
                    Form.Line(44,
                    -130, 84, -60, 108, 60), Form.Line(60, -154, 132, -80, 138, 76), 7);
                // The front half comes second and overlaps the near half at the parting, around x
                // = 50.
                Lock(ink, Form.Blob(56, -164, 56, -164, -30, -182, -106, -140, -128, -70, -128, -70, -100, -40, -60, -74, 0, -96, 48, -120),
                    hair, Form.Line(44, -130,
                    -40, -92, -96, -48), Form.Line(44, -158, -70, -156, -122, -76), 10);
                break;
            // Only Bald gets here. A new cut without a case of its own would also show this shine
            // on a bare scalp.
            default:
                ink.Fill(Form.Blob(-66, -104, -40, -130, 12, -136, -18, -116), Palette.Fade(Palette.Cream, 0.5f));
                break;
        }
    }

    /// <summary>
    /// Lays seven overlapping pieces down the line, then a tassel and a brass band at its end.
    /// </summary>
    private static void Braid(Ink ink, Tone hair, Form line, float width)
    {
        for (int i = 0; i < 7; i++)
        {
            // The pieces sit at 0.06 to about 0.92 of the line, which leaves the end free for the
            // tassel.
            var (p, angle) = line.Along(i / 7f + 0.06f);
            // Each piece is 5.5 % of the full width narrower than the last: a width of 23 ends at
            // about 15.4.
            float w = width * (1 - i * 0.055f);
            // A line that runs straight down has an angle of 90, so taking 90 off leaves the piece
            // upright. The tilt of 22 degrees changes side each time, which makes the plait. The
            // pose ends with each turn of the loop, so turns do not add up.
            using var _ = ink.Posed(p.X, p.Y, angle - 90 + (i % 2 == 0 ? 22 : -22));
            ink.Paint(Form.Blob(-w, -w * 0.5f, 0, -w * 0.85f, w, -w * 0.3f, w * 0.7f, w * 0.7f, 0, w * 0.9f, -w * 0.8f, w * 0.5f), hair,
                new(4.4f, 8, 3, 0));
            ink.Stroke(Form.Line(-w * 0.6f, -w * 0.2f, w * 0.5f, w * 0.4f), 3, Palette.Fade(hair.Dark, 0.9f));
        }
        var end = line.Along(1);
        ink.Paint(Form.Blob(end.Point.X - 9, end.Point.Y - 14, end.Point.X + 9, end.Point.Y - 14, end.Point.X + 14, end.Point.Y + 20,
            end.Point.X, end.Point.Y + 34, end.Point.X, end.Point.Y + 34, end.Point.X - 14, end.Point.Y + 18), hair, new(4.4f, 8, 2, 0));
        // Painted after the tassel, whose top at y - 14 disappears under the band, y - 20 to y -
        // 6.
        ink.Paint(Form.Box(end.Point.X - 13, end.Point.Y - 20, end.Point.X + 13, end.Point.Y - 6, 5), Palette.Brass, new(4, 6, 2, 0));
    }
}
