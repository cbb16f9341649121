/*
 * Holds the colours, finishes and props that the special rooms share. The props are extension
 * methods on Ink: many draw at a nominal size of 100 and let a pose move and scale the result,
 * which the using undoes on return, so the caller's ink is left as it was. Another group returns a
 * MovingPart, whose drawing stays round 0, 0 because the part itself carries x and y. Larger props
 * build on smaller ones, as Ribs and Padlock do on Rod.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What turns up in several special rooms.</summary>
internal static class Oddments
{
    public static readonly Finish Bold = new(7, 20, 6, 0.4f), Smooth = new(7, 20, 6, 0);
    /// <summary>
    /// These stay SKColor because Glint, Fume and LiveSkull ask for one; where a Tone is wanted, as
    /// in Merchants.Skin, they convert by themselves.
    /// </summary>
    public static readonly SKColor Dark = Palette.Hex(0x1C1428), Blood = Palette.Hex(0xD8404A), Foam = Palette.Hex(0xCFF2EA),
        Flesh = Palette.Hex(0xE0A47C);

    /// <summary>
    /// Drawn about 0, 0 with a half width of 100 and then scaled, so a radius of 50 gives a heart
    /// from -50 to 50.
    /// </summary>
    public static Form Heart(float radius) =>
        Form.Blob(0, -52, 0, -52, 44, -92, 96, -66, 100, -4, 52, 56, 0, 100, 0, 100, -52, 56, -100, -4, -96, -66, -44, -92)
            .Scale(radius / 100, radius / 100, 0, 0);

    /// <summary>A rope, rod or pipe of even thickness.</summary>
    public static void Rod(this Ink ink, Tone tone, float halfWidth, params ReadOnlySpan<float> xy) =>
        ink.Paint(Form.Ribbon(Form.Line(xy).Resample(24), _ => halfWidth), tone, halfWidth < 10 ? Fine : Medium);

    /// <summary>
    /// The width follows a parabola along the bone: at the middle the factor is 1, at both ends 1 +
    /// 3.6 * 0.25 = 1.9, so a half width of 10 swells to 19.
    /// </summary>
    public static void LongBone(this Ink ink, float halfWidth, params ReadOnlySpan<float> xy) =>
        ink.Paint(Form.Ribbon(Form.Line(xy).Resample(14), t => halfWidth * (1 + 3.6f * (t - 0.5f) * (t - 0.5f))), Palette.Bone, Medium);

    public static void Plank(this Ink ink, float left, float top, float right, float bottom, Tone wood, int knots = 0)
    {
        var patch = new Patch(new(left, top), new(right, top), new(right, bottom), new(left, bottom));
        // An upright plank, such as the sign post in Trial at 32 by 750, gives Board a turned
        // patch; a square one stays as it is.
        ink.Board(right - left < bottom - top ? patch.Turned : patch, wood, Medium, 3, 2, knots);
    }

    /// <summary>Two eyes round a point; a lean above 0 is angry, one below sad.</summary>
    public static void Eyes(this Ink ink, float x, float y, float radius, Tone skin, float lid = 0.2f, float lean = 0, float gazeX = 0,
        float gazeY = 0.1f)
    {
        // With s at -1 and 1 the eyes differ slightly, 0.94 and 1.06 of the radius, and the lean
        // is mirrored so that both brows of the pair agree.
        foreach (int s in Sides)
            ink.Eye(x + s * radius * 1.15f, y, radius * (1 + s * 0.06f), Palette.Ochre, skin, lid, -s * lean, gazeX, gazeY);
    }

    /// <summary>The lids that fall over <see cref="Eyes"/>.</summary>
    public static MovingPart Lids(float x, float y, float radius, Tone skin) => new(Stir.Blink, x, y, ink =>
    {
        foreach (int s in Sides)
        {
            // Each lid is 0.04 of the radius larger than its eye, so it covers the rim: for radius
            // 50 the eyes are 47 and 53, the lids 49 and 55. Lids therefore needs the same x, y
            // and radius as Eyes.
            float r = radius * (1.04f + s * 0.06f), middle = s * radius * 1.15f;
            ink.Paint(Form.Oval(middle, 0, r, r), skin, Finish.Flat);
            ink.Stroke(Form.Line(middle - r, r * 0.1f, middle, r * 0.45f, middle + r, r * 0.1f), r * 0.2f, null, 0.8f, 0.8f);
        }
    });

    public static MovingPart Glint(float x, float y, float size, SKColor colour) => new(Stir.Twinkle, x, y, ink => ink.Spark(0, 0, size, colour));

    public static MovingPart Fire(float x, float y, float width, float height) => new(Stir.Flicker, x, y, ink => ink.Flames(0, 0, width, height));

    public static MovingPart Bubble(float x, float y, float radius, SKColor colour) => new(Stir.Rise, x, y, ink =>
    {
        ink.Paint(Form.Oval(0, 0, radius, radius), colour, Fine);
        ink.Fill(Form.Oval(-radius * 0.35f, -radius * 0.35f, radius * 0.25f, radius * 0.2f), Palette.Cream);
    });

    /// <summary>
    /// The origin is the middle of the round end: at size 10 the drop reaches from -20 at its point
    /// to 10 at the bottom.
    /// </summary>
    public static MovingPart Drop(float x, float y, float size, SKColor colour) => new(Stir.Fall, x, y, ink =>
        ink.Paint(Form.Blob(0, -size * 2, 0, -size * 2, size, 0, 0, size, -size, 0), colour, new(3, 4, 2, 0)));

    public static MovingPart Fume(float x, float y, SKColor colour) => new(Stir.Rise, x, y, ink =>
        ink.Stroke(Form.Line(0, 0, -16, -30, 14, -64, -8, -100), 15, Palette.Fade(colour, 0.7f)));

    /// <summary>A key that hangs from its bow.</summary>
    public static void Key(this Ink ink, float x, float y, float length, float degrees = 0)
    {
        // The key turns about x, y, which lies inside the bow, and its tip is length away from
        // there.
        using var _ = ink.Posed(x, y, degrees, length / 100);
        ink.Merge(Palette.Gold, Fine, Form.Box(-6, 14, 6, 100, 3), Form.Box(0, 66, 24, 76, 2), Form.Box(0, 84, 28, 96, 2), Form.Oval(0, 10, 22, 22));
        ink.Paint(Form.Oval(0, 10, 9, 9), Dark, Finish.Flat);
    }

    public static void Chain(this Ink ink, float size, params ReadOnlySpan<float> xy)
    {
        var line = Form.Line(xy);
        // One link for every 1.5 sizes, while a link is 2 long, so neighbours overlap. size must
        // be above 0, since it divides.
        int links = (int)(line.Length / (size * 1.5f));
        // OrderBy is stable, so the even links, seen from the front, are painted first in order,
        // and the odd ones, seen from the edge, then lie across them.
        foreach (int i in Enumerable.Range(0, links + 1).OrderBy(i => i % 2))
        {
            // The 0.01 avoids 0 / 0 on a line too short for a second link, and keeps the last
            // place just below the end: 10 / 10.01 is 0.999.
            var (point, angle) = line.Along(i / (links + 0.01f));
            using var _ = ink.Posed(point.X, point.Y, angle);
            ink.Paint(Form.Oval(0, 0, size, size * (i % 2 == 0 ? 0.64f : 0.26f), 0.3f), Palette.Steel, Fine);
            if (i % 2 == 0)
                ink.Fill(Form.Oval(0, 0, size * 0.56f, size * 0.22f), Dark);
        }
    }

    /// <summary>Sits on x, y and looks to the left.</summary>
    public static void Rat(this Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        Tone fur = Palette.Hex(0x9A8C90);
        // The half width falls from 5 at the rump to 1 at the tip. The body is painted later and
        // hides the root.
        ink.Paint(Form.Ribbon(Form.Line(20, -8, 60, -6, 74, -40, 60, -66), t => 5 - 4 * t), Palette.Rose, Fine);
        ink.Paint(Form.Blob(-28, 0, -28, -40, -8, -68, 22, -50, 36, -14, 24, 2), fur, Medium);
        ink.Paint(Form.Oval(14, -100, 17, 19), Palette.Rose, Fine);
        ink.Paint(Form.Blob(-56, -68, -56, -68, -16, -96, 14, -86, 12, -58, -20, -54), fur, Medium);
        ink.Paint(Form.Box(-40, -62, -30, -48, 2), Palette.Cream, Finish.Flat);
        ink.Paint(Form.Oval(-56, -69, 7, 6), Palette.Rose, Finish.Flat);
        ink.Eye(-18, -79, 9, Palette.Soot, fur, 0.25f);
    }

    public static void Duck(this Ink ink, float x, float y, float size = 1)
    {
        // size is a plain scale here, with 1 as normal, and not a measure divided by 100 as in
        // Rat.
        using var _ = ink.Posed(x, y, 6, size);
        ink.Paint(Form.Blob(-44, -20, -10, -40, 30, -36, 60, -56, 60, -56, 50, -4, 0, 10), Palette.Gold, Medium);
        ink.Paint(Form.Oval(-58, -50, 20, 8), Palette.Pumpkin, Fine);
        ink.Paint(Form.Oval(-26, -58, 26, 25), Palette.Gold, Medium);
        ink.Fill(Form.Oval(-34, -62, 5, 6), Palette.Ink);
    }

    /// <summary>A skull that can still pull a face; x, y is its chin.</summary>
    public static void LiveSkull(this Ink ink, float x, float y, float size, SKColor glow)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        // The jaw goes first, so that the skull overlaps it; the teeth are drawn last across the
        // seam at y -14.
        ink.Paint(Form.Box(-26, -26, 26, 2, 9), Palette.Bone, Medium);
        ink.Paint(Form.Blob(-48, -44, -42, -86, 0, -104, 42, -86, 48, -44, 30, -26, 26, -14, 26, -14, -26, -14, -26, -14, -30, -26), Palette.Bone,
            Large);
        foreach (int s in Sides)
        {
            ink.Fill(Form.Oval(s * 20, -54, 15, 16 + s), Dark);
            ink.Fill(Form.Oval(s * 19, -53, 6, 6), glow);
        }
        ink.Fill(Form.Poly(0, -42, 7, -29, -7, -29), Dark);
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(i * 9, -22, i * 9, -6), 3.4f, null, 1, 1);
        ink.Stroke(Form.Line(14, -102, 8, -88, 8, -88, 18, -80), 3.4f, null, 1, 0.2f);
    }

    /// <summary>x, y is the lower end of the spine.</summary>
    public static void Ribs(this Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        ink.Paint(Form.Box(-7, -108, 7, 0, 4), Palette.Bone, Medium);
        // Each rib is 19 lower and 5 shorter on either side than the one above, from a half width
        // of 48 down to 33.
        for (int i = 0; i < 4; i++)
            ink.Rod(Palette.Bone, 6.5f, -48 + i * 5, -74 + i * 19, 0, -88 + i * 19, 48 - i * 5, -74 + i * 19);
    }

    /// <summary>x, y is the middle of its brim.</summary>
    public static void Nightcap(this Ink ink, float x, float y, float width, Tone cloth)
    {
        using var _ = ink.Posed(x, y, 0, width / 100);
        var cap = Form.Blob(-48, 0, -48, 0, -34, -50, 16, -76, 70, -56, 92, 0, 92, 0, 52, -30, 48, 0, 48, 0);
        ink.Paint(cap, cloth, Medium);
        using (ink.Within(cap))
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(-50 + i * 30, -22 - i * 26, 10 + i * 22, -34 - i * 10, 56 + i * 8, -18 - i * 6), width * 0.08f, Palette.Cream);
        ink.Paint(Form.Box(-54, -10, 54, 10, 9), Palette.Cream, Medium);
        ink.Paint(Form.Oval(92, 6, 14, 14).Tufts(1, 9, 4), Palette.Cream, Fine);
    }

    public static void Padlock(this Ink ink, float x, float y, float size, Tone metal)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        // The shackle's legs end at 40, behind the body that starts at 34, so the body has to be
        // painted after it. size is the width of the body.
        ink.Rod(Palette.Steel, 9, -28, 40, -28, 6, 0, -14, 28, 6, 28, 40);
        ink.Metal(Form.Box(-50, 34, 50, 116, 18), metal, Large);
        ink.Fill(Form.Oval(0, 66, 11, 11), Dark);
        ink.Fill(Form.Poly(-4, 68, 4, 68, 9, 98, -9, 98), Dark);
    }
}
