/*
 * Supplies the parts that bodies of different shapes have in common, drawn on the given ink in the
 * units of whatever pose is open. A body first opens Standing and keeps that scope until it is
 * done, then usually paints limbs before its trunk and the face after it. Face joins Eyes, which
 * ends with Brows, to the mouth of the Beast, whose mood and temper decide the expression. Wear
 * and Put open a pose of their own for a hat, a thing or a whole second body.
 */
namespace VantorGames.Art.Monsters;

/// <summary>What makes a monster of any shape: a face, thin arms and legs, and a place for its hat.</summary>
internal static class Features
{
    public static readonly Finish Mass = new(6, 28, 7, 0.5f), Detail = new(5, 12, 4, 0), Trim = new(4, 6, 2, 0);

    /// <summary>The shadow on the ground; until the scope ends, x = 0 is the middle of the body.</summary>
    public static Ink.Scope Standing(Ink ink, float halfWidth = 170)
    {
        // Cast before the shift, so 262 counts from the picture's edge and lies 6 to the right of
        // the body's middle.
        ink.CastShadow(262, 470, halfWidth, 24, 0.55f);
        return ink.Posed(256, 0);
    }

    /// <summary>Two eyes of about this radius beside x, and a mouth below them.</summary>
    public static void Face(Ink ink, Beast b, float x, float y, float radius, Tone skin, SKColor iris)
    {
        Eyes(ink, b, x, y, radius, skin, iris);
        // The maw is drawn for eyes of radius 30 and scaled with them. A radius of 45 puts it 72
        // below y and makes everything in it half as large again, teeth included.
        using var _ = ink.Posed(x, y + radius * 1.6f, 0, radius / 30);
        b.Mouth(ink, Form.Blob(-66, 4, -66, 4, -4, 10, 70, -4, 70, -4, 42, 42, -6, 52, -44, 40), 5, 3, 16);
    }

    public static void Eyes(Ink ink, Beast b, float x, float y, float radius, Tone skin, SKColor iris)
    {
        // The far eye is smaller and 2 lower than the near one, which turns the head to the left.
        b.Eye(ink, x - radius * 1.25f, y + 2, radius * 0.86f, skin, iris, -1);
        b.Eye(ink, x + radius * 1.2f, y, radius * 1.05f, skin, iris, 1);
        Brows(ink, b, x, y, radius, Palette.Ink);
    }

    public static void Brows(Ink ink, Beast b, float x, float y, float radius, SKColor color)
    {
        // Heights above y, in radii, of the brow's ends near the nose and at the temple. A mood
        // other than calm overrules the temper. At radius 40 a scowl runs from 34 up to 60, a
        // worried brow from 68 down to 44.
        var (inner, outer) = (b.Mood == Mood.Calm ? b.Temper : b.Mood == Mood.Hurt ? Temper.Worried : Temper.Scowling) switch
        {
            Temper.Scowling or Temper.Mad => (0.85f, 1.5f),
            Temper.Worried => (1.7f, 1.1f),
            Temper.Startled => (1.7f, 1.6f),
            _ => (1.25f, 1.3f)
        };
        // The middle point lies 0.15 radii above the average of both ends, which gives the brow
        // its arch.
        foreach (int side in Sides)
            ink.Stroke(Form.Line(x + side * radius * 0.35f, y - radius * inner, x + side * radius * 1.3f, y - radius * (inner + outer + 0.3f) / 2,
                x + side * radius * 2.3f, y - radius * outer), radius * 0.4f, color, 0.9f, 0.3f);
    }

    public static void Nostrils(Ink ink, float x, float y, float apart, float halfWidth, float halfHeight)
    {
        foreach (int side in Sides)
            ink.Fill(Form.Oval(x + side * apart, y, halfWidth, halfHeight), Palette.Ink);
    }

    /// <summary>They grow from both sides of a body of this half width; the near one holds the tool.</summary>
    public static void ThinArms(Ink ink, Beast b, float halfWidth, float y, Tone tone, Action<Ink>? tool = null)
    {
        // Hands rise by 36 in anger or pain while the shoulders stay. The arms begin 16 inside the
        // body's edge, so a body painted afterwards hides the joint.
        float lift = b.Mood == Mood.Calm ? 0 : 36, x = halfWidth + 56;
        ink.Limb(tone.Darker(0.25f), 14, 11, 1, -halfWidth + 16, y, -halfWidth - 36, y + 22, -x, y - 16 - lift);
        ink.Hand(-x, y - 22 - lift, 29, tone, 56);
        ink.Limb(tone, 15, 12, 1, halfWidth - 16, y, halfWidth + 40, y + 26, x, y - 20 - lift);
        // The tool has its origin in the fist and is drawn before it, so that the fingers close
        // over the handle.
        using (ink.Posed(x, y - 26 - lift, 6))
            tool?.Invoke(ink);
        ink.Fist(x, y - 26 - lift, 26, tone, 10);
    }

    public static void ThinLegs(Ink ink, float apart, float top, Tone tone)
    {
        foreach (int side in Sides)
        {
            // The leg starts 20 above top to vanish under a body that is painted later.
            ink.Limb(tone.Darker(side < 0 ? 0.25f : 0), 15, 12, 1, side * apart, top - 20, side * (apart + 8) - 8, (top + 450) / 2,
                side * (apart + 10), 456);
            ink.Boot(side * (apart + 10), 470, 38, Palette.Bog);
        }
    }

    public static void Wear(Ink ink, Beast b, float x, float y, float size = 1) => Put(ink, b.Hat, x, y, size, 4);

    public static void Put(Ink ink, Action<Ink>? thing, float x, float y, float size = 1, float degrees = 0)
    {
        using var _ = ink.Posed(x, y, degrees, size);
        // Without a thing, such as the hat of a bareheaded beast, nothing is drawn.
        thing?.Invoke(ink);
    }

    /// <summary>Another body as a part of this one, with its feet at x, y.</summary>
    public static void Put(Ink ink, Body body, Beast b, float x, float y, float size = 1, float degrees = 0)
    {
        using var place = ink.Posed(x, y, degrees, size);
        // The inner shift brings the body's ground point 256, 470 to zero, so turning and scaling
        // happen around its feet. In the other order they would slide away from x, y.
        using var origin = ink.Posed(-256, -470);
        // A part must not throw a second shadow on the ground. The old value is put back instead
        // of true, since Extent paints with shadows off throughout.
        bool casts = ink.CastsShadows;
        ink.CastsShadows = false;
        body(ink, b);
        ink.CastsShadows = casts;
    }

    public static void Rod(Ink ink, Tone tone, float halfWidth, params ReadOnlySpan<float> line) =>
        ink.Paint(Form.Ribbon(Form.Line(line), _ => halfWidth), tone, Trim);

    public static void Puff(Ink ink, float x, float y, float radius, Tone tone) =>
        ink.Paint(Form.Oval(x, y, radius, radius * 0.76f).Tufts((int)radius, radius * 0.8f, radius * 0.25f, round: true), tone, Trim);

    public static Patch Area(float left, float top, float right, float bottom) =>
        new(new(left, top), new(right, top), new(right, bottom), new(left, bottom));

    /// <summary>Upright boards side by side.</summary>
    public static void Planks(Ink ink, float left, float top, float right, float bottom, int count, Tone wood)
    {
        // Four boards from -60 to 60 are 30 wide each; with a count of 0 the loop paints none.
        // Every second board is darker, so that neighbours stand apart.
        float width = (right - left) / count;
        for (int i = 0; i < count; i++)
        {
            float x = left + i * width;
            ink.Board(new(new(x, bottom), new(x, top), new(x + width, top), new(x + width, bottom)), wood.Darker(i % 2 * 0.14f), Detail, 3);
        }
    }
}
