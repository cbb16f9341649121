/*
 * Paints the sword icons from shape and grade, in units where y grows downwards and the blade
 * points up. Sword picks an outline from Blades, shifts the pose and paints blade, handle, pommel
 * and guard in that order, so that the guard covers the joint at GuardY. Blade scales the outline,
 * finds its ridge, lays Surface inside it and lets Nicks cut into shabby edges. The ink carries
 * the shared state: the present pose and the Dice that scatter rust and notches. One pairing of
 * tier and shape leaves this path and paints a herring.
 */
namespace VantorGames.Art.Items;

internal static partial class WeaponIcon
{
    /// <summary>Blade outlines: right and left edge from guard to tip; x in half widths, y in lengths; a doubled point is a corner.</summary>
    private static readonly (float[] Right, float[] Left, float Width)[] Blades =
    [
        // broad arming sword
        ([0.85f, 0, 0.78f, 0.84f, 0.78f, 0.84f, 0, 1], [-0.85f, 0, -0.78f, 0.84f, -0.78f, 0.84f, 0, 1], 36),
        // falchion with a belly
        ([0.7f, 0, 0.62f, 0.35f, 1.3f, 0.8f, 0.1f, 1], [-0.7f, 0, -0.78f, 0.4f, -0.72f, 0.86f, 0.1f, 1], 38),
        // leaf
        ([0.62f, 0, 0.5f, 0.22f, 1.08f, 0.62f, 0, 1], [-0.62f, 0, -0.5f, 0.22f, -1.08f, 0.62f, 0, 1], 40),
        // sabre
        ([0.7f, 0, 1.25f, 0.4f, 0.85f, 0.75f, -1.1f, 1], [-0.7f, 0, -0.1f, 0.4f, -0.35f, 0.72f, -1.1f, 1], 34),
        // cleaver
        ([0.75f, 0, 0.75f, 0, 1.25f, 0.14f, 1.25f, 0.14f, 1.45f, 0.86f, 1.45f, 0.86f, 0.9f, 0.98f],
            [-0.75f, 0, -0.85f, 0.86f, -0.85f, 0.86f, 0.9f, 0.98f], 40),
        // flame blade
        ([0.8f, 0, 1.05f, 0.14f, 0.6f, 0.3f, 1.02f, 0.46f, 0.55f, 0.62f, 0.85f, 0.78f, 0, 1],
            [-0.8f, 0, -0.5f, 0.14f, -0.95f, 0.3f, -0.5f, 0.46f, -0.9f, 0.62f,
            -0.4f, 0.78f, 0, 1], 38),
        // greatsword with lugs
        ([0.62f, 0, 0.62f, 0.1f, 0.62f, 0.1f, 1.75f, 0.16f, 1.75f, 0.16f, 0.85f, 0.25f, 0.85f, 0.25f, 0.72f, 0.86f, 0.72f, 0.86f, 0, 1],
         [-0.62f, 0, -0.62f, 0.1f, -0.62f, 0.1f, -1.75f, 0.16f, -1.75f, 0.16f, -0.85f, 0.25f, -0.85f, 0.25f, -0.72f, 0.86f, -0.72f, 0.86f, 0, 1], 34),
        // saw back
        ([0.8f, 0, 0.95f, 0.5f, 0.9f, 0.8f, -0.3f, 1],
            [-0.8f, 0, -0.8f, 0.18f, -0.8f, 0.18f, -1.35f, 0.3f, -1.35f, 0.3f, -0.75f, 0.32f, -0.75f, 0.32f, -1.3f, 0.46f,
            -1.3f, 0.46f, -0.72f, 0.48f, -0.72f, 0.48f, -1.22f, 0.62f, -1.22f, 0.62f, -0.7f, 0.64f, -0.7f, 0.64f, -0.3f, 1], 35),
        // dagger-like wedge
        ([1.25f, 0, 1.25f, 0, 0.85f, 0.45f, 0, 0.86f], [-1.25f, 0, -1.25f, 0, -0.85f, 0.45f, 0, 0.86f], 42),
        // hook sword
        ([0.7f, 0, 0.7f, 0.5f, 1.75f, 0.7f, 1.1f, 1], [-0.7f, 0, -0.72f, 0.5f, 0.25f, 0.7f, 1.1f, 1], 36)
    ];

    /// <summary>
    /// The line where blade and handle meet. The handle runs from 112 to 228, so its middle is 170;
    /// InHand lifts hilted weapons by 178 to bring it near the hand, and the two numbers must move
    /// together.
    /// </summary>
    private const float GuardY = 112;

    private static void Sword(Ink ink, int shape, Grade grade)
    {
        // Runs before the pose is shifted, so the herring stays at the plain origin.
        if (grade.Tier == 0 && shape == 9)
        {
            Herring(ink);
            return;
        }
        // Shape must be 0 to 9, or the lookup throws; callers take it modulo Shapes, which has to
        // match the number of outlines.
        var (right, left, width) = Blades[shape];
        float length = 352 + 8 * grade.Tier;
        // Up 10 units for tier 0, which has no pommel, and down 14 for the others; the pose lasts
        // until the method returns.
        using var _ = ink.Posed(0, grade.Tier == 0 ? -10 : 14);
        Blade(ink, right, left, width * grade.Bulk * (grade.Runic ? 1.6f : 1.36f), GuardY, length, grade);
        Handle(ink, GuardY, GuardY + 116, 17, grade);
        Pommel(ink, GuardY + 132, grade);
        Guard(ink, shape, grade);
    }

    /// <summary>Not a sword. The fishmonger was out of swords.</summary>
    private static void Herring(Ink ink)
    {
        Tone fish = Palette.Hex(0x86A5AC);
        // Tail and fin come first, so that the body covers their roots: the tail starts at y 150
        // and the body ends at 170.
        ink.Paint(Form.Blob(0, 150, 0, 150, -62, 232, -62, 232, 0, 214, 62, 232, 62, 232), fish.Darker(0.3f), new(5, 11, 3, 0));
        ink.Paint(Form.Blob(-52, -20, -52, -20, -96, 30, -96, 30, -50, 56, -50, 56), fish.Darker(0.3f), new(5, 9, 3, 0));
        ink.Paint(Form.Blob(0, -236, 46, -170, 66, -40, 46, 80, 14, 170, -14, 170, -46, 80, -66, -40, -46, -170), fish, new(5, 18, 4, 0.6f));
        ink.Fill(Form.Blob(-40, -150, -20, -60, -26, 60, -10, 140, -44, 60, -58, -40), Palette.Fade(Palette.Cream, 0.75f));
        ink.Stroke(Form.Line(-46, -120, 0, -104, 48, -122), 5.5f);
        // Small V-shaped scales in two columns, each 20 lower than the last: the first starts at x
        // -8, the second at 18. They are gathered and then drawn together in one tone.
        for (int i = 0; i < 10; i++)
            ink.AddStroke(Form.Line(-8 + i % 2 * 26, -66 + i * 20, 4 + i % 2 * 26, -54 + i * 20, 16 + i % 2 * 26, -66 + i * 20), 4.5f);
        ink.FlushStrokes(Palette.Fade(fish.Dark, 0.9f));
        ink.Paint(Form.Oval(14, -162, 15, 15), Palette.Cream, new(4.4f, 0, 0, 0));
        ink.Fill(Form.Oval(16, -160, 7, 7), Palette.Ink);
        ink.Wrapping(112, 160, 20, Palette.ParchmentDark, 17, 3.6f);
    }

    /// <summary>A two-faceted blade that points up from baseY: lit on the left, dark on the right of its ridge.</summary>
    private static void Blade(Ink ink, float[] right, float[] left, float width, float baseY, float length, Grade grade)
    {
        // Turns table pairs into units in a new array, leaving the shared table as it is. With a
        // width of 49 and a length of 360, the pair 0.85, 0 becomes 41.65, 112 and the tip 0, 1
        // becomes 0, -248. The array needs an even length.
        Form Edge(float[] xy)
        {
            var scaled = new float[xy.Length];
            for (int i = 0; i < xy.Length; i += 2)
                (scaled[i], scaled[i + 1]) = (xy[i] * width, baseY - xy[i + 1] * length);
            return Form.Line(scaled);
        }
        Form rightEdge = Edge(right), leftEdge = Edge(left);
        const int Steps = 14;
        var ridge = new SKPoint[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            SKPoint a = rightEdge.Along(i / (float)Steps).Point, b = leftEdge.Along(i / (float)Steps).Point;
            // Pairs points at equal fractions of both edges. The weights 0.52 and 0.48 set the
            // ridge slightly right of the middle: edges at 40 and -40 give 1.6.
            ridge[i] = new(a.X * 0.52f + b.X * 0.48f, (a.Y + b.Y) / 2);
        }
        // Goes up the right edge and back down the left. Skip(1) drops the tip the second time, so
        // both outlines of a blade must end in the same point.
        var outline = Form.Of([.. rightEdge.Points, .. leftEdge.Points.Reverse().Skip(1)], true);
        var darkHalf = Form.Of([.. rightEdge.Points, .. ridge.Reverse().Skip(1)], true);

        ink.Paint(outline, grade.Metal, new(0, 0, 5, 0));
        ink.Fill(darkHalf, Palette.Fade(grade.Metal.Dark, 0.62f));
        // The marks reach up to two widths to each side, beyond any blade, and only this scope
        // keeps them on the metal.
        using (ink.Within(outline))
            Surface(ink, width, baseY, length, grade);
        ink.Stroke(Form.Of(ridge, false), 3.2f, Palette.Fade(grade.Metal.Dark, 0.9f), 0.7f, 0.3f);
        if (grade.Runic)
            for (int i = 0; i < 4; i++)
            {
                // Uses ridge points 3, 5, 7 and 9 of 0 to 14, clear of guard and tip; fewer than 9
                // steps would put the last one out of range.
                var at = ridge[3 + i * 2];
                ink.Rune(at.X, at.Y, width * 0.8f, i + grade.Tier * 5, grade.RuneColor, grade.Magic);
            }
        // Drawn after the fills, ridge and runes so that none of them covers the edge line; the
        // nicks then cut through it.
        ink.Contour(outline, 5);
        if (grade.Shabby)
            Nicks(ink, rightEdge, leftEdge, grade);
    }

    /// <summary>What lies on the metal: rust and scratches below, glints above.</summary>
    private static void Surface(Ink ink, float width, float baseY, float length, Grade grade)
    {
        if (grade.Tier <= 1)
            for (int i = 0; i < 7; i++)
            {
                float x = ink.Dice.Around(0, width), y = baseY - ink.Dice.Range(0.05f, 0.9f) * length, r = ink.Dice.Range(7, 17);
                ink.Fill(Form.Blob(x - r, y, x - r * 0.2f, y - r * 0.7f, x + r, y - r * 0.2f, x + r * 0.3f, y + r * 0.8f),
                    Palette.Fade(grade.Tier == 0 ? Palette.Bog : Palette.Rust, 0.6f));
            }
        if (grade.Tier >= 2)
            for (int i = 0; i < 2; i++)
            {
                // Two slanting bands at 42 and 72 percent of the length, 20 and 11 high. They span
                // 1.8 widths to each side because the lugs of the greatsword reach 1.75.
                float y = baseY - length * (0.42f + 0.3f * i), h = 20 - 9 * i;
                ink.Fill(Form.Poly(-width * 1.8f, y + width, width * 1.8f, y - width * 1.6f, width * 1.8f, y - width * 1.6f - h,
                    -width * 1.8f, y + width - h), Palette.Fade(Palette.Cream, 0.28f + 0.03f * grade.Tier));
            }
        // A glow that is strongest at the guard and gone at 42 percent of the length. The box goes
        // on to 45 percent, so its upper edge is already clear and leaves no line.
        if (grade.Tier >= 8)
            ink.Fill(Form.Box(-width * 2, baseY - length * 0.45f, width * 2, baseY), Palette.Fade(grade.Magic, 0),
                Palette.Fade(grade.Magic, 0.75f), new(0,
                baseY - length * 0.42f), new(0, baseY));
    }

    private static void Nicks(Ink ink, Form rightEdge, Form leftEdge, Grade grade)
    {
        // Tier 0 gets three nicks on the right and two on the left, tier 1 two and one, tier 2 one
        // and none; from tier 3 the loop does not run.
        foreach (var (edge, side) in new[] { (rightEdge, 1f), (leftEdge, -1f) })
            for (int i = 0; i < 2 - grade.Tier + (side > 0 ? 1 : 0); i++)
            {
                var p = edge.Along(ink.Dice.Range(0.2f, 0.82f)).Point;
                // The sign of side turns the notch round: it opens outwards at p.X + d and points
                // inwards at p.X - d on both edges.
                float d = ink.Dice.Range(11, 17) * side, h = ink.Dice.Range(12, 19);
                ink.Cut(Form.Poly(p.X + d, p.Y - h, p.X - d, p.Y + 2, p.X + d, p.Y + h * 0.8f));
                ink.Stroke(Form.Line(p.X + d * 0.2f, p.Y - h * 0.7f, p.X - d, p.Y + 2, p.X - d, p.Y + 2, p.X + d * 0.2f, p.Y + h * 0.6f),
                    5, null, 0.6f, 0.6f);
            }
    }

    private static void Guard(Ink ink, int shape, Grade grade)
    {
        var tone = grade.Fitting;
        var finish = new Finish(5, 10, 3, 0);
        float w = (grade.Tier == 0 ? 54 : 72 + 3.2f * grade.Tier), y = GuardY;
        if (grade.Tier == 0)
        {
            ink.Paint(Form.Box(-w, y - 13, w, y + 13, 4).Turn(-5, 0, y).Wobble(3, 3), Palette.Oak, finish);
            ink.Rivet(0, y, 5, Palette.Iron);
            return;
        }
        // Adding the tier gives one blade different guards as it improves: shape 0 takes form 1 at
        // tier 1, form 2 at tier 2 and form 0 at tier 3. From tier 8 the value is 3, which falls
        // through to the wings.
        Form guard = (grade.Tier >= 8 ? 3 : (shape + grade.Tier) % 3) switch
        {
            0 => Form.Blob(-w, y - 14, -w, y - 14, -w * 0.3f, y - 10, w * 0.3f, y - 10, w, y - 14, w, y - 14, w * 1.02f, y + 8,
                w * 1.02f, y + 8, w * 0.3f, y + 14, -w * 0.3f, y + 14, -w * 1.02f, y + 8, -w * 1.02f, y + 8),
            1 => Form.Blob(-w * 1.05f, y - 30, -w * 1.05f, y - 30, -w * 0.4f, y - 8, w * 0.4f, y - 8, w * 1.05f, y - 30,
                w * 1.05f, y - 30, w * 0.8f, y + 8, 0, y + 18, -w * 0.8f, y + 8),
            2 => Form.Blob(-w, y + 22, -w, y + 22, -w * 0.75f, y - 8, 0, y - 14, w * 0.75f, y - 8, w, y + 22, w, y + 22, w * 0.4f, y + 10,
                0, y + 14, -w * 0.4f, y + 10),
            _ => Wings(w * 1.25f, y)
        };
        ink.Paint(guard, tone, finish);
        // Three feather lines on each wing, each starting further out and ending higher. At tier 8
        // w is 97.6, so the last ends at 97.6, inside a wing that reaches 122.
        if (grade.Tier >= 8)
            for (int side = -1; side <= 1; side += 2)
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(side * (26 + i * 5), y + 4 - i * 5, side * w * (0.72f + i * 0.14f), y - 14 - i * 11), 3.6f,
                        Palette.Fade(tone.Dark, 0.9f));
        // A gem takes the place of the rivet; tiers 1 and 2 without a gem keep a bare guard.
        if (grade.Jewelled)
            ink.Gem(0, y, 17 + grade.Tier, grade.Gem, 1.15f);
        else if (grade.Tier >= 3)
            ink.Rivet(0, y, 9, tone);
    }

    /// <summary>
    /// The points run from the left tip across the top to the right and back underneath. Each
    /// right-hand point has a twin with negative x, so change both or the wings turn uneven.
    /// </summary>
    private static Form Wings(float w, float y) => Form.Blob(
        -w, y - 62, -w, y - 62, -w * 0.5f, y - 34, -w * 0.22f, y - 14, w * 0.22f, y - 14, w * 0.5f, y - 34, w, y - 62, w, y - 62,
        w * 0.98f, y - 28, w * 0.98f, y - 28, w * 0.86f, y - 30, w * 0.86f, y - 30, w * 0.78f, y - 4, w * 0.78f, y - 4,
        w * 0.64f, y - 10, w * 0.64f, y - 10, w * 0.46f, y + 14, 0, y + 22, -w * 0.46f, y + 14, -w * 0.64f, y - 10, -w * 0.64f, y - 10,
        -w * 0.78f, y - 4, -w * 0.78f, y - 4, -w * 0.86f, y - 30, -w * 0.86f, y - 30, -w * 0.98f, y - 28, -w * 0.98f, y - 28);
}
