/*
 * Paints the eyes, brows, nose and mouth of a face turned to the left, whose far side lies at
 * smaller x. Each painter reduces a feature number of the look by remainder to a table row or
 * switch case, adjusts it for sex, race or skull, and paints from back to front on the Ink it is
 * given. The painters are independent of one another; only Eyes hands on, calling Eye once per
 * side. TouchOf softens shadows and fine lines in eyes, nose and mouth. Eye, Nose and Mouth draw
 * in local coordinates under a pose that ends with the method.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    /// <summary>
    /// Centres of the two eyes. Brows places its arches by the same x values, so moving an eye
    /// takes its brow along, but the brow height is set there separately.
    /// </summary>
    private const float FarEyeX = -73, NearEyeX = 16, EyeY = 0;

    /// <summary>How dark the shadows of a face are, and how thick its fine lines. As strong as a man's, they make a woman look tired.</summary>
    private static (float Shade, float Line) TouchOf(bool female) => female ? (0.4f, 0.7f) : (1, 1);

    /// <summary>Half height, tilt (degrees), how far the upper and lower lids close, iris size, gaze.</summary>
    private readonly record struct EyeCut(float Width, float Height, float Tilt, float Upper, float Lower, float Iris,
        float GazeX = 0.1f, float GazeY = 0, bool Bags = false);

    /// <summary>
    /// The remainder of the feature number picks the row, so reordering or inserting rows changes
    /// the faces of existing looks. Width and Height multiply the half sizes passed to Eye, while
    /// Iris is a share of the half height. Upper and Lower run over the full height of the ball: 0
    /// is open, 0.5 reaches the middle.
    /// </summary>
    private static readonly EyeCut[] EyeCuts =
    [
        new(1, 1, 2, 0.18f, 0, 0.74f), // calm
        new(1.05f, 1.25f, 0, 0, 0, 0.6f, 0.05f), // astonished
        new(1.05f, 0.85f, 8, 0.35f, 0.05f, 0.8f, 0.22f), // sly
        new(1, 1, -5, 0.5f, 0, 0.74f, 0, 0.1f, true), // sleepy
        new(1.08f, 0.8f, 12, 0.3f, 0.18f, 0.66f, -0.05f), // fierce
        new(0.95f, 1.1f, -7, 0.12f, 0.1f, 0.82f, 0.05f, -0.12f), // worried
        new(0.82f, 0.9f, 3, 0.1f, 0.25f, 0.8f, 0.1f, 0, true), // merry, narrow from below
        new(0.9f, 1.2f, 5, 0.1f, 0, 0.9f, 0.1f, -0.05f), // doe
        new(1.1f, 1.05f, 0, 0.25f, 0, 0.5f, 0, -0.2f, true), // mad
        new(1.12f, 0.9f, 6, 0.42f, 0, 0.78f, 0.3f, 0.05f) // proud
    ];

    /// <summary>
    /// Settles one cut and one iris colour for both eyes, so that they match, and leaves the
    /// drawing to Eye.
    /// </summary>
    private static void Eyes(Ink ink, HeroLook look, HeroSkull skull, Tone skin, Tone hair)
    {
        // Needs a number of zero or more, as a negative remainder would fall outside the table.
        var cut = EyeCuts[look.Features.Eyes % EyeCuts.Length];
        // Women's lids open by 0.18 but not past fully open: the sleepy 0.5 becomes 0.32, the calm
        // 0.18 becomes 0.
        if (look.Female)
            cut = cut with { Upper = MathF.Max(0, cut.Upper - 0.18f), Bags = false };
        // Comes after the change for women, which would otherwise open these lids again. The
        // maximum lets Lids close an eye further but not open it; 1 or more shuts it altogether.
        if (look.Lids > 0)
            cut = cut with { Upper = MathF.Max(cut.Upper, look.Lids) };
        // The tens of the same number choose the colour: 37 gives cut 7 and iris 3, wrapped to the
        // number of irises. The 10 is written out, so it does not follow the length of EyeCuts.
        var iris = skull.Irises[look.Features.Eyes / 10 % skull.Irises.Length];
        // The far eye is narrower, 22.5 against 31, because the turned head foreshortens it; its
        // height shrinks much less.
        Eye(ink, FarEyeX, 22.5f * skull.EyeSize, 21 * skull.EyeSize, -1, cut, iris, skull.EyeWhite, skin, look.Female);
        Eye(ink, NearEyeX, 31 * skull.EyeSize, 23.5f * skull.EyeSize, 1, cut, iris, skull.EyeWhite, skin, look.Female);
    }

    /// <summary>
    /// Draws one eye around its own centre, with w and h as half sizes. Side is -1 for the far eye
    /// and 1 for the near one, and mirrors the tilt and the heights of the corners. Layers go from
    /// socket to lashes, each covering part of the one before.
    /// </summary>
    private static void Eye(Ink ink, float x, float w, float h, int side, EyeCut cut, SKColor iris, SKColor white, Tone skin, bool lashes)
    {
        w *= cut.Width;
        h *= cut.Height;
        var (shade, line) = TouchOf(lashes);
        // The sign mirrors the tilt: the fierce 12 turns the near eye by -12 and the far one by
        // 12. The pose also ends on the early return of a shut eye.
        using var _ = ink.Posed(x, EyeY, -cut.Tilt * side);
        // The socket, a shade deeper than the skin.
        ink.Fill(Form.Blob(-w * 1.25f, -h * 0.2f, -w * 0.6f, -h * 1.6f, w * 0.6f, -h * 1.65f, w * 1.35f, -h * 0.2f, w * 0.7f, h * 1.15f,
            -w * 0.7f, h * 1.1f), Palette.Fade(Palette.Mix(skin.Dark, Palette.Plum, 0.2f), 0.3f * shade));
        var ball = Form.Blob(-w, h * 0.12f * side, -w, h * 0.12f * side, -w * 0.5f, -h * 0.8f, w * 0.25f, -h * 0.92f, w, -h * 0.05f,
            w, -h * 0.05f, w * 0.45f, h * 0.72f, -w * 0.45f, h * 0.74f);
        // A shut eye is only a skin-coloured ball with one lash line along its lower edge. No row
        // of EyeCuts reaches 1, so it takes look.Lids to get here. Returning now leaves out iris,
        // lids, crease and bags.
        if (cut.Upper >= 1)
        {
            ink.Fill(ball, Palette.Mix(skin.Base, skin.Dark, 0.25f));
            ink.Stroke(Form.Line(-w * 1.08f, h * 0.1f, -w * 0.5f, h * 0.66f, w * 0.4f, h * 0.68f, w * 1.1f, h * 0.02f),
                lashes ? 8.5f : 7f, null, 0.5f, 0.5f);
            return;
        }
        ink.Fill(ball, white);
        // Iris, shadow and lids are drawn larger than the ball, out to 1.4 w and 1.5 h, and rely
        // on this clip for their edge.
        using (ink.Within(ball))
        {
            // The gaze is not multiplied by side, so both eyes look the same way. The radius comes
            // from the height alone, which keeps the iris nearly round in a wide or narrow eye.
            // The 0.06 sets it slightly above the middle even at gaze 0.
            float r = h * cut.Iris, ix = w * cut.GazeX, iy = h * (cut.GazeY - 0.06f);
            ink.Fill(Form.Oval(ix, iy, r, r * 1.04f), Palette.Ink);
            ink.Fill(Form.Oval(ix, iy, r * 0.84f, r * 0.88f), iris);
            ink.Fill(Form.Blob(ix - r * 0.6f, iy + r * 0.25f, ix, iy + r * 0.75f, ix + r * 0.6f, iy + r * 0.25f, ix, iy + r * 0.35f),
                Palette.Fade(Palette.Lit(iris, 1.6f), 0.9f));
            ink.Fill(Form.Oval(ix, iy, r * 0.46f, r * 0.5f), Palette.Ink);
            // Shadow of the lid on the ball, then the lids themselves.
            ink.Fill(Form.Blob(-w * 1.2f, -h * 1.3f, w * 1.2f, -h * 1.3f, w * 1.1f, -h * 0.1f, 0, -h * 0.42f, -w * 1.1f, 0),
                Palette.Fade(Palette.Dusk, 0.45f * shade));
            if (cut.Upper > 0)
            {
                // Turns the closed share into the lowest point of the lid: 0 gives -h at the top,
                // 0.18 gives -0.64 h, 0.5 gives 0 at the middle.
                float drop = -h + 2 * h * cut.Upper;
                ink.Fill(Form.Blob(-w * 1.4f, -h * 1.5f, w * 1.4f, -h * 1.5f, w * 1.2f, drop * 0.6f, 0, drop, -w * 1.2f, drop * 0.6f), skin.Base);
                ink.Stroke(Form.Line(-w * 1.1f, drop * 0.55f, 0, drop, w * 1.1f, drop * 0.55f), 5.5f, null, 0.8f, 0.9f);
            }
            if (cut.Lower > 0)
            {
                // The same measure from below: 0.25 puts the edge of the lid at 0.5 h, halfway
                // between the middle and the bottom.
                float rise = h - 2 * h * cut.Lower;
                ink.Fill(Form.Blob(-w * 1.4f, h * 1.5f, w * 1.4f, h * 1.5f, w * 1.2f, rise, 0, rise * 0.8f, -w * 1.2f, rise), skin.Base);
                ink.Stroke(Form.Line(-w * 1.1f, rise, 0, rise * 0.8f, w * 1.1f, rise), 3.2f * line, null, 0.6f, 0.6f);
            }
            // Painted after the lids, so the glint still shows when a heavy lid covers the upper
            // part of the iris.
            ink.Fill(Form.Oval(ix - r * 0.38f, iy - r * 0.42f, r * 0.26f, r * 0.26f), SKColors.White);
        }
        // Upper lash line: the heaviest line of the face.
        ink.Stroke(Form.Line(-w * 1.08f, h * 0.16f * side, -w * 0.5f, -h * 0.84f, w * 0.25f, -h * 0.96f, w * 1.1f, -h * 0.02f),
            lashes ? 8.5f : 7f, null, side > 0 ? 0.25f : 0.7f, side > 0 ? 0.75f : 0.25f);
        // Those of the far eye would fray the contour of the face.
        if (lashes && side > 0)
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(w * (0.84f + i * 0.14f), -h * (0.62f - i * 0.24f), w * (1.18f + i * 0.15f), -h * (1.02f - i * 0.3f)),
                    4.4f, null, 0.9f, 0);
        // The clip has ended, so these lines may leave the ball: the crease of the lid rises to
        // -1.42 h and the bag sinks to 1.5 h.
        ink.Stroke(Form.Line(-w * 0.5f, h * 0.78f, w * 0.2f, h * 0.82f, w * 0.8f, h * 0.32f), 2.8f * line);
        ink.Stroke(Form.Line(-w * 0.85f, -h * 0.95f, 0, -h * 1.42f, w * 0.9f, -h * 0.85f), 2.6f * line,
            Palette.Fade(Palette.Mix(skin.Dark, Palette.Ink, 0.4f), 0.9f));
        if (cut.Bags)
            ink.Stroke(Form.Line(-w * 0.7f, h * 1.2f, 0, h * 1.5f, w * 0.75f, h * 1.05f), 3,
                Palette.Fade(Palette.Mix(skin.Dark, Palette.Ink, 0.3f), 0.9f));
    }

    /// <summary>Half thickness, rise of the inner end, height of the arch, raggedness.</summary>
    private static readonly (float Thick, float Inner, float Arch, float Rag, float Lift)[] BrowCuts =
    [
        (6.5f, 0, 7, 0, 0), (9, 10, 4, 0, 2), (12, 4, 5, 7, 0), (4, -2, 13, 0, -7), (8, -11, 5, 0, -3),
        (14, 7, 0, 9, 3), (5.5f, 12, 10, 0, 0), (10, 0, 12, 6, -6), (7, 5, 0, 0, 4), (11, -6, 14, 8, -4)
    ];

    /// <summary>
    /// Builds each brow from a line of three points, which a ribbon thickens, and paints it
    /// straight in face coordinates without a pose.
    /// </summary>
    private static void Brows(Ink ink, HeroLook look, Tone hair)
    {
        int number = look.Features.Brows % BrowCuts.Length;
        var (thick, inner, arch, rag, lift) = BrowCuts[number];
        // Thinner, smoother and 5 higher, since up is negative. The raggedest row, 9, becomes 3.6
        // and stays under the limit of 4 below, so a woman's brow gets no tufts.
        if (look.Female)
            (thick, rag, lift) = (thick * 0.68f, rag * 0.4f, lift - 5);
        Tone tone = hair.Darker(0.35f);
        for (int side = -1; side <= 1; side += 2)
        {
            float x = side < 0 ? FarEyeX : NearEyeX, w = side < 0 ? 24 : 37, y = -42 + lift;
            // For a man the near brow of row 3 ends up at -42 - 7 - 10 = -59, while the far one
            // stays at -49.
            if (number == 3 && side > 0)
                y -= 10; // one brow raised
            // Both lines start at the inner end, beside the nose, and run outwards. The taper
            // below depends on this order; a reversed line would be thin at the nose.
            var line = side < 0
                ? Form.Line(x + w * 0.95f, y + inner, x, y - arch, x - w, y + 6 - inner * 0.3f)
                : Form.Line(x - w * 0.95f, y + inner, x + w * 0.1f, y - arch, x + w * 1.1f, y + 8 - inner * 0.3f);
            // The factor on the thickness is 0.85 at the inner end, about 0.98 halfway and about
            // 0.29 at the outer tip.
            var brow = Form.Ribbon(line, t => thick * (0.85f + 0.4f * MathF.Sin(t * 2.2f)) * (1 - t * t * 0.75f));
            if (rag > 4)
                brow = brow.Tufts(number, 27, rag * 1.15f, side * 0.8f, -0.2f);
            ink.Paint(brow, tone, new(3, 4, 1.6f, 0));
        }
    }

    /// <summary>The left profile of the nose from the bridge round the tip to the near nostril.</summary>
    private static readonly float[][] NoseCuts =
    [
        [-44, -14, -54, 20, -68, 46, -54, 60, -34, 57, -14, 58, -6, 44], // straight
        [-42, 2, -48, 24, -66, 38, -60, 55, -36, 58, -16, 56, -10, 42], // button
        [-46, -20, -78, 12, -88, 46, -82, 62, -82, 62, -52, 56, -20, 60, -8, 42], // eagle
        [-42, -6, -50, 14, -84, 30, -88, 58, -54, 72, -10, 66, 0, 42], // potato
        [-44, -12, -64, 14, -112, 44, -110, 62, -60, 62, -18, 60, -8, 42], // carrot
        [-46, -18, -68, 0, -52, 22, -76, 46, -62, 63, -34, 60, -8, 62, 2, 42], // broken
        [-42, -8, -48, 18, -82, 26, -80, 46, -52, 60, -18, 58, -8, 42], // turned up
        [-42, -4, -50, 20, -72, 42, -70, 62, -38, 66, 4, 66, 12, 42], // broad
        [-46, -18, -58, 14, -84, 56, -84, 56, -50, 60, -22, 58, -12, 42], // sharp
        [-44, -14, -62, 14, -66, 34, -82, 50, -66, 66, -36, 60, -12, 60, -2, 42] // two humps
    ];

    /// <summary>
    /// Draws the nose from one open profile. Three points on the cheek side close it for filling,
    /// but only the profile itself is stroked, so the nose runs into the cheek without an outline.
    /// </summary>
    private static void Nose(Ink ink, HeroLook look, HeroSkull skull, Tone skin)
    {
        int number = look.Features.Nose % NoseCuts.Length;
        var (shade, line) = TouchOf(look.Female);
        const float RootX = -36, RootY = 12;
        // Only 0.72 of the deviation from 1 is applied, which tames extreme skulls: a NoseSize of
        // 1 scales by 1.216, one of 0.5 by 0.748.
        using var _ = ink.Posed(RootX, RootY, 0, 1 + (skull.NoseSize * 1.3f - 1) * 0.72f);
        // Moves the root of the nose to the origin of the pose, so that scaling grows the nose out
        // of the face and leaves its root in place.
        var profile = Form.Line(NoseCuts[number]).Move(-RootX, -RootY);
        var p = profile.Points;
        var nose = Form.Of([.. p, new(20, 8), new(8, -8), new(2, -28)], true);
        // Shadows and lights are placed by these extremes and thus follow the tip of each cut. The
        // carrot, reaching to -112, gives a left of -76, and its warm tip is centred near -42.
        float bottom = p.Max(q => q.Y), left = p.Min(q => q.X);
        // Shadow thrown on the cheek, the mass, the dark side plane, a warm tip and its light.
        ink.Fill(Form.Blob(-16, bottom - 8, 30, 20, 42, 34, 22, bottom + 8, -20, bottom + 10), Palette.Fade(skin.Dark, 0.4f * shade));
        ink.Fill(nose, skin.Base);
        // The shading shapes are rough and reach past the nose on the right; the clip trims them.
        using (ink.Within(nose))
        {
            ink.Fill(Form.Oval(left * 0.55f, bottom - 17, 30, 19), Palette.Fade(Palette.Mix(skin.Base, Palette.Brick, 0.5f), 0.34f * shade));
            ink.Fill(Form.Blob(4, -30, -6, 4, -8, 24, -2, 50, 44, 50, 44, -30), Palette.Fade(skin.Dark, 0.4f * shade));
            ink.Fill(Form.Blob(left, bottom - 9, -10, bottom - 12, 40, bottom - 6, 40, bottom + 10, left, bottom + 10),
                Palette.Fade(skin.Dark, 0.55f * shade));
        }
        ink.Fill(Form.Oval(left * 0.62f, bottom - 27, 8, 5.5f).Turn(-28, left * 0.62f, bottom - 27), Palette.Fade(Palette.Cream, 0.75f));
        ink.Stroke(profile, 6 * line, null, 0.08f, 0.5f);
        ink.Stroke(Form.Line(2, bottom - 8, 12, bottom - 14, 19, bottom - 24, 14, bottom - 32), 4.4f * line, null, 0.5f, 0.1f);
        // Here shade is the share of ink in the nostril, so the softer touch leaves it closer to
        // the skin.
        ink.Fill(Form.Blob(-8, bottom - 5, 2, bottom - 10, 8, bottom - 4, 0, bottom - 1), Palette.Mix(skin.Dark, Palette.Ink, shade));
    }

    /// <summary>
    /// Draws one of ten mouths in local coordinates around its centre. The closed ones go from
    /// upper lip to lower lip to the line between them, so that the line stays on top.
    /// </summary>
    private static void Mouth(Ink ink, HeroLook look, HeroSkull skull, Tone skin)
    {
        const float X = -33, Y = 95;
        int number = look.Features.Mouth % 10;
        var lip = Palette.Mix(skin.Base, Palette.Brick, look.Female ? 0.42f : 0.34f);
        var ivory = Palette.Hex(0xF6EBCB);
        // The lift raises the corners of a woman's mouth, but only in cases 0 and 7, which use it.
        float lift = look.Female ? 6 : 0, fine = TouchOf(look.Female).Line;
        using var _ = ink.Posed(X, Y, 0, 1.2f);
        void Line(params ReadOnlySpan<float> xy) => ink.Stroke(Form.Line(xy), 6, null, 0.5f, 0.45f);
        void Lip(float w, float y) => ink.Fill(Form.Blob(-w * 0.8f, y, w * 0.2f, y - 1, w, y - 2, w * 0.2f, y + (look.Female ? 14 : 10), -w * 0.45f,
            y + (look.Female ? 13 : 9)), Palette.Fade(lip, 0.9f));
        // Does nothing for a man, so the cases call it without asking.
        void Upper(float w, float y)
        {
            if (look.Female)
                ink.Fill(Form.Blob(-w * 0.85f, y - 3, -w * 0.3f, y - 9, -w * 0.1f, y - 6, w * 0.15f, y - 9, w, y - 6),
            Palette.Fade(Palette.Shade(lip, 0.3f), 0.95f));
        }
        // An open mouth: dark, teeth above, tongue below.
        void Open(Form hole, float teeth, bool tongue)
        {
            ink.Fill(hole, Palette.Hex(0x5A1E24));
            using (ink.Within(hole))
            {
                // Centred on the lower edge of the hole, so the clip leaves only the upper half of
                // the tongue.
                if (tongue)
                    ink.Fill(Form.Oval(0, hole.Bounds.Bottom, 24, 13), Palette.Rose);
                var box = hole.Bounds;
                // The depth of the teeth counts from the top of the hole, with 5 more in the
                // middle; 0 leaves them out. The gritted mouth passes 30, more than its hole is
                // high, and so is filled with teeth.
                if (teeth > 0)
                    ink.Fill(Form.Blob(box.Left - 4, box.Top - 10, box.Right + 4, box.Top - 14, box.Right + 2, box.Top + teeth,
                        0, box.Top + teeth + 5,
                    box.Left - 2, box.Top + teeth), ivory);
            }
            // Drawn last and outside the clip, to cover the edges of teeth and tongue at full
            // width.
            ink.Contour(hole, 5.5f);
        }
        switch (number)
        {
            case 0:
                Upper(36, 0);
                Lip(30, 3);
                Line(-26, -lift, -4, 4, 20, 2, 40, -4 - lift);
                break;
            case 1:
                Upper(36, 0);
                Lip(28, 4);
                Line(-26, 4, 0, 6, 26, 0, 48, -16);
                ink.Stroke(Form.Line(50, -24, 56, -14, 52, -4), 4 * fine);
                break; // smirk
            case 2:
                Open(Form.Blob(-32, -8, -32, -8, 0, -3, 46, -14, 46, -14, 30, 14, 0, 24, -22, 14), 6, true);
                break; // laugh
            case 3:
                Upper(34, 3);
                Lip(26, 6);
                Line(-28, 10, -4, 2, 18, 3, 42, 12);
                break; // gloom
            // Open has ended its clip by now, so the lines between the teeth and the dark gap must
            // keep inside the hole by their own coordinates.
            case 4: // grin with a gap
                Open(Form.Blob(-32, -6, -32, -6, 2, -2, 48, -13, 48, -13, 34, 9, 2, 16, -22, 9), 20, false);
                ink.Stroke(Form.Line(-14, -2, -13, 14), 2.6f);
                ink.Stroke(Form.Line(20, -4, 20, 14), 2.6f);
                ink.Fill(Form.Poly(0, -2, 14, -3, 14, 13, 1, 14), Palette.Ink);
                break;
            // The lips are a larger oval beneath the hole, so a ring of them remains around it.
            case 5:
                ink.Fill(Form.Oval(0, 4, 19, 14), Palette.Fade(lip, 0.95f));
                Open(Form.Oval(-1, 4, 10, 8), 0, false);
                break; // whistle
            case 6: // gritted
                Open(Form.Blob(-32, -8, -32, -8, 6, -10, 44, -10, 44, -10, 42, 12, 6, 15, -28, 11), 30, false);
                ink.Stroke(Form.Line(-30, 2, 4, 3, 42, 1), 3, null, 0.7f, 0.7f);
                // Six lines at x from -24 to 36, all inside the hole, which spans -32 to 44.
                for (int i = -2; i <= 3; i++)
                    ink.Stroke(Form.Line(i * 12, -10, i * 12, 13), 2.6f, null, 0.7f, 0.7f);
                break;
            case 7:
                Upper(28, 0);
                Lip(24, 2);
                Line(-18, -lift, 2, 5, 28, -3 - lift);
                ink.Stroke(Form.Line(34, -10 - lift, 39, -3 - lift, 36, 5 - lift), 3.6f * fine);
                break; // prim
            case 8: // tongue out
                // The tongue goes over the mouth line and hides the part it hangs from.
                Line(-28, -4, 0, 6, 26, 4, 46, -12);
                ink.Paint(Form.Blob(2, 5, 30, 2, 30, 2, 32, 24, 18, 33, 5, 25), Palette.Rose, new(4.4f, 8, 2, 0));
                ink.Stroke(Form.Line(17, 8, 18, 24), 2.8f);
                break;
            default:
                Upper(36, 2);
                Lip(32, 4);
                Line(-30, -2, -10, 8, 20, 8, 44, -8);
                ink.Stroke(Form.Line(-33, -9, -35, 0), 3.6f * fine);
                ink.Stroke(Form.Line(46, -16, 51, -8, 48, 0), 3.8f * fine);
                break; // smile
        }
        // Tusks and fangs go over the finished mouth. An orc's tusks stand up with any mouth,
        // their tips at -26, -31 or -36 by the remainder of the number by 3. Goblins and demons
        // both get short fangs pointing down, except with mouths 2, 4 and 6, which already show
        // teeth.
        if (look.Race is HeroRace.Orc)
            for (int side = -1; side <= 1; side += 2)
                ink.Paint(Form.Blob(side * 22 + 2, 10, side * 25 + 2, -26 - (number % 3) * 5, side * 25 + 2, -26 - (number % 3) * 5,
                    side * 33 + 6, 9, side * 27 + 4, 15), ivory, new(4.4f, 7, 2, 0));
        else if (look.Race is HeroRace.Goblin or HeroRace.Demon && number is not 2 and not 4 and not 6)
            for (int side = -1; side <= 1; side += 2)
                ink.Paint(Form.Poly(side * 18 + 2, 3, side * 18 + 13, 2, side * 18 + 8, 18), ivory, new(3.4f, 4, 0, 0));
    }
}
