/*
 * Draws the furniture, vessels, food and the cat that fill a room, scaled from a size or width
 * given by the caller. Each method builds its thing from overlapping forms, painted from back to
 * front, so moving a call changes what hides what. Line supplies most of the outlines, and Hanging
 * passes onions on to a method of their own. Methods that gather strokes also flush them before
 * they end, so none are left to take the colour of the next thing. No state is kept here between
 * calls.
 */
namespace VantorGames.Art.Scenery;

/// <summary>What hangs from the beams of a larder.</summary>
internal enum Pantry { Ham, Onions, Pan, Herbs, Sausages }

/// <summary>Things that stand about in rooms. Sizes are in picture units; x, y is the middle of the base.</summary>
internal static class Props
{
    /// <summary>
    /// The clamps hold the contour between 3 and 7: size 60 would give 2.1 and gets 3, size 100
    /// gives 3.5, size 300 would give 10.5 and gets 7. Small things stay readable and big ones do
    /// not grow heavy.
    /// </summary>
    private static Finish Line(float size) => new(Math.Clamp(size * 0.035f, 3f, 7), size * 0.1f, Math.Clamp(size * 0.018f, 1.6f, 4), 0);

    /// <summary>
    /// The lid value is the flatness of the top ellipse, its half height over half the barrel's
    /// width; the bottom rim and the hoops bend by the same amount, so the barrel is seen from one
    /// angle throughout.
    /// </summary>
    public static void Barrel(Ink ink, float x, float y, float width, float height, Tone wood, bool tap = false,
        float lid = 0.16f, bool shadow = true)
    {
        float w = width / 2, top = y - height, e = w * lid;
        if (shadow)
            ink.CastShadow(x + w * 0.25f, y, w * 1.5f, w * 0.42f);
        // The belly reaches the full half width at mid height and the ends 0.84 of it. The lowest
        // point lies e below y, so the front of the barrel stands a little lower than the given
        // base.
        var body = Form.Blob(x - w * 0.84f, top, x - w * 0.84f, top, x - w, y - height * 0.5f, x - w * 0.84f, y, x - w * 0.84f, y,
            x, y + e, x + w * 0.84f, y, x + w * 0.84f, y, x + w, y - height * 0.5f, x + w * 0.84f, top, x + w * 0.84f, top);
        ink.Paint(body, wood, new(Line(width).Contour, width * 0.2f, 3, 0));
        // Stave lines end at 0.7 e below y in the middle, at 0.55 e beside it and at 0.1 e on the
        // outside, and so stay within the curved bottom.
        for (int i = -2; i <= 2; i++)
            ink.AddStroke(Form.Line(x + i * w * 0.34f, top + 4, x + i * w * 0.42f, y - height * 0.5f, x + i * w * 0.34f,
                y + e * (0.7f - i * i * 0.15f)), // the rim rises to the sides
                Line(width).Contour * 0.7f, 0.9f, 0.9f);
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.95f));
        foreach (float v in new[] { 0.2f, 0.8f })
        {
            // A hoop follows the belly: it takes 0.955 of the half width between 0.15 and 0.85 of
            // the height, where both of these lie, and 0.9 nearer the ends.
            float by = top + height * v, bw = w * (v is > 0.15f and < 0.85f ? 0.955f : 0.9f), b = height * 0.045f;
            ink.Paint(Form.Blob(x - bw, by - b, x - bw, by - b, x, by - b + e, x + bw, by - b, x + bw, by - b, x + bw, by + b, x + bw, by + b,
                x, by + b + e, x - bw, by + b, x - bw, by + b), Palette.Iron, new(Line(width).Contour * 0.8f, b, 2, 0));
        }
        // The lid comes after staves and hoops, and so covers the upper ends of the stave lines.
        ink.Paint(Form.Oval(x, top, w * 0.84f, e), wood.Lighter(0.3f), new(Line(width).Contour, 0, 2, 0));
        ink.Contour(Form.Oval(x, top + 1, w * 0.72f, e * 0.8f), 2.6f, Palette.Fade(wood.Dark, 0.9f));
        if (!tap)
            return;
        var brass = Line(width * 0.6f);
        // The tap is placed by the barrel's width, not its height: with w = 100 the joint is 66
        // above the base and the mouth 32. Below that the barrel must leave room for a mug.
        float joint = y - w * 0.66f;
        ink.Paint(Form.Box(x - w * 0.05f, joint - w * 0.34f, x + w * 0.05f, joint, 2), Palette.Brass, brass);
        foreach (int side in Sides)
            ink.Paint(Form.Oval(x + side * w * 0.13f, joint - w * 0.34f, w * 0.13f, w * 0.08f), Palette.Brass, brass);
        ink.Paint(Form.Oval(x, joint, w * 0.19f, w * 0.19f), Palette.Brass, brass);
        float mouth = joint + w * 0.34f;
        ink.Paint(Form.Poly(x - w * 0.08f, joint, x + w * 0.08f, joint, x + w * 0.13f, mouth, x - w * 0.13f, mouth), Palette.Brass, brass);
        ink.Fill(Form.Oval(x, mouth, w * 0.1f, w * 0.04f), Palette.Ink);
    }

    /// <summary>A cask on its side, seen from its head.</summary>
    public static void Cask(Ink ink, float x, float y, float radius, Tone wood)
    {
        // Here y is the centre of the head, not the base, so a cask resting on the floor needs y
        // one radius above it. It is painted from the outside in: rim, iron hoop, then the head.
        ink.Paint(Form.Oval(x, y, radius, radius).Wobble((int)x, 2), wood.Darker(0.3f), Line(radius * 2));
        ink.Contour(Form.Oval(x, y, radius * 0.93f, radius * 0.93f), radius * 0.13f, Palette.Iron);
        var head = Form.Oval(x, y, radius * 0.8f, radius * 0.8f);
        ink.Paint(head, wood, Line(radius * 1.4f));
        for (int i = -2; i <= 2; i++)
        {
            // Shortens the lines towards the sides so that they stay inside the round head: full
            // 0.78 of the radius in the middle, about 0.57 for i = 2. With i = 3 the root would be
            // of a negative number and give NaN, so more lines need another factor.
            float h = radius * 0.78f * MathF.Sqrt(1 - i * i * 0.115f);
            ink.AddStroke(Form.Line(x + i * radius * 0.27f, y - h, x + i * radius * 0.27f, y + h), 4, 0.8f, 0.8f);
        }
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.95f));
        ink.Paint(Form.Box(x - radius * 0.09f, y + radius * 0.12f, x + radius * 0.09f, y + radius * 0.62f, 3), Palette.Brass, Line(radius));
        ink.Paint(Form.Box(x - radius * 0.26f, y + radius * 0.1f, x + radius * 0.26f, y + radius * 0.25f, 4), Palette.Brass, Line(radius));
    }

    public static void Mug(Ink ink, float x, float y, float size, Tone tone, bool foam = true)
    {
        float w = size * 0.36f;
        // The handle is painted before the body, which hides both its ends. It stands out on the
        // right to about 1.9 w, so the mug is wider on that side.
        ink.Paint(Form.Ribbon(Form.Line(x + w * 0.8f, y - size * 0.68f, x + w * 1.9f, y - size * 0.62f, x + w * 1.8f, y - size * 0.22f, x + w * 0.8f,
            y - size * 0.2f), _ => size * 0.07f), tone, Line(size));
        ink.Paint(Form.Blob(x - w * 0.9f, y - size * 0.82f, x - w * 0.9f, y - size * 0.82f, x - w * 1.05f, y - size * 0.3f, x - w, y, x - w, y,
            x, y + size * 0.07f, x + w, y, x + w, y, x + w * 1.05f, y - size * 0.3f, x + w * 0.9f, y - size * 0.82f, x + w * 0.9f, y - size * 0.82f),
            tone, Line(size * 1.5f));
        ink.Stroke(Form.Line(x - w, y - size * 0.3f, x, y - size * 0.22f, x + w, y - size * 0.3f), size * 0.07f,
            Palette.Fade(tone.Dark, 0.9f), 0.9f, 0.9f);
        // Foam rises above the rim to 1.1 times size and spills over the edge; without it the
        // opening shows as a dark oval, level with the rim at 0.82.
        if (foam)
            ink.Paint(Form.Blob(x - w * 1.15f, y - size * 0.78f, x - w * 0.7f, y - size * 1.04f, x, y - size * 1.1f, x + w * 0.75f, y - size * 1.02f,
            x + w * 1.15f, y - size * 0.8f, x + w * 0.6f, y - size * 0.66f, x + w * 0.25f, y - size * 0.5f, x - w * 0.1f, y - size * 0.7f),
                Palette.Cream, Line(size));
        else
            ink.Paint(Form.Oval(x, y - size * 0.82f, w * 0.9f, size * 0.08f), tone.Darker(1), Line(size));
    }

    /// <summary>A cup that stands on its head.</summary>
    public static void Cup(Ink ink, float x, float y, float size)
    {
        // The narrow bottom is up, at 0.3 of the size to each side, and the wide mouth stands on y
        // at 0.46. The band below is bent like the mouth.
        ink.Paint(Form.Blob(x - size * 0.3f, y - size, x - size * 0.3f, y - size, x + size * 0.3f, y - size, x + size * 0.3f, y - size,
            x + size * 0.46f, y, x + size * 0.46f, y, x, y + size * 0.1f, x - size * 0.46f, y, x - size * 0.46f, y),
            Palette.Hex(0xB0653F), Line(size * 1.4f));
        ink.Stroke(Form.Line(x - size * 0.42f, y - size * 0.2f, x, y - size * 0.11f, x + size * 0.42f, y - size * 0.2f), size * 0.09f,
            Palette.Ochre, 0.9f, 0.9f);
    }

    public static void Bottle(Ink ink, float x, float y, float size, Tone glass, int kind)
    {
        // The remainders of kind by 3 and by 2 are mixed, which gives six shapes before they
        // repeat. Kind 4 has a half width of 0.195 and its shoulder at 0.5 of the size; kind 5 has
        // 0.24 and 0.6. Kind should not be negative, as the remainders would then be negative too
        // and thin the body.
        float w = size * (0.15f + kind % 3 * 0.045f), neck = size * 0.055f, shoulder = y - size * (0.5f + kind % 2 * 0.1f);
        ink.Paint(Form.Blob(x - neck, y - size, x - neck, y - size, x + neck, y - size, x + neck, y - size, x + neck, shoulder - size * 0.08f, x + w,
            shoulder + size * 0.08f, x + w, y, x + w, y, x - w, y, x - w, y, x - w, shoulder + size * 0.08f, x - neck, shoulder - size * 0.08f),
            glass, Line(size * 0.9f));
        ink.Fill(Form.Box(x - w * 0.62f, shoulder + size * 0.12f, x - w * 0.34f, y - size * 0.1f, 3), Palette.Fade(Palette.Cream, 0.6f));
        // Even kinds carry a label, which is moved to the right so that it leaves the streak of
        // light free.
        if (kind % 2 == 0)
            ink.Fill(Form.Box(x - w * 0.2f, y - size * 0.32f, x + w * 0.8f, y - size * 0.12f, 2), Palette.Parchment);
        ink.Fill(Form.Box(x - neck * 1.3f, y - size * 1.03f, x + neck * 1.3f, y - size * 0.93f, 2), Palette.Oak);
    }

    /// <summary>A candle in a pool of its own wax; returns the point of the flame.</summary>
    public static SKPoint Candle(Ink ink, float x, float y, float size, bool lit = true)
    {
        float w = size * 0.14f;
        ink.Paint(Form.Blob(x - w * 3, y - size * 0.1f, x - w * 3, y - size * 0.1f, x, y - size * 0.04f, x + w * 3, y - size * 0.1f,
            x + w * 3, y - size * 0.1f, x + w * 2, y + size * 0.06f, x - w * 2, y + size * 0.06f), Palette.Brass, Line(size));
        ink.Paint(Form.Blob(x - w, y - size * 0.66f, x - w, y - size * 0.66f, x + w, y - size * 0.62f, x + w, y - size * 0.62f,
            x + w * 1.1f, y - size * 0.2f, x + w * 1.7f, y, x - w * 1.6f, y, x - w * 1.15f, y - size * 0.3f), Palette.Cream, Line(size));
        ink.Stroke(Form.Line(x, y - size * 0.64f, x, y - size * 0.76f), 4, null, 1, 1);
        // The flame starts a little below the tip of the wick, which ends at 0.76 of the size, and
        // so hides it.
        float f = y - size * 0.7f;
        // An unlit candle still returns a point, the wick at 0.7 of the size above y, so a caller
        // that places a glow there must look at lit itself.
        if (!lit)
            return new(x, f);
        ink.Fill(Form.Blob(x, f, x - w * 0.95f, f - size * 0.14f, x, f - size * 0.46f, x, f - size * 0.46f, x + w * 0.95f, f - size * 0.14f),
            Palette.Hex(0xF59A34));
        // The bright core stays inside the outer flame on all sides, so an orange edge remains
        // around it.
        ink.Fill(Form.Blob(x, f - size * 0.02f, x - w * 0.6f, f - size * 0.12f, x, f - size * 0.34f, x, f - size * 0.34f,
            x + w * 0.6f, f - size * 0.12f), Palette.Hex(0xFFF2BC));
        // This lies within the flame, at 0.86 of the size above y, not at its tip, which reaches
        // 1.16.
        return new(x, f - size * 0.16f);
    }

    /// <summary>From a nail in a beam at x, y.</summary>
    public static void Hanging(Ink ink, float x, float y, float size, Pantry goods)
    {
        // Unlike the things that stand, goods reach down from y by about the size. The string
        // starts above the nail point and is drawn first, so that the goods cover its lower end.
        ink.Stroke(Form.Line(x, y - size * 0.2f, x, y + size * 0.12f), Math.Max(4, size * 0.04f), null, 1, 1);
        switch (goods)
        {
            case Pantry.Ham:
                ink.Paint(Form.Blob(x - size * 0.07f, y + size * 0.08f, x + size * 0.07f, y + size * 0.08f, x + size * 0.12f, y + size * 0.3f,
                    x + size * 0.34f, y + size * 0.7f, x + size * 0.1f, y + size, x - size * 0.26f, y + size * 0.86f,
                    x - size * 0.24f, y + size * 0.42f), Palette.Hex(0xA8503C), Line(size));
                ink.Paint(Form.Oval(x + size * 0.02f, y + size * 0.78f, size * 0.17f, size * 0.12f), Palette.Hex(0xE2A283), Line(size * 0.8f));
                break;
            case Pantry.Onions:
                Onions(ink, x, y, size);
                break;
            case Pantry.Pan:
                // The handle goes first and runs to 0.5 of the size, while the pan starts at 0.43,
                // so the two overlap without a gap.
                ink.Paint(Form.Box(x - size * 0.045f, y, x + size * 0.045f, y + size * 0.5f, 4), Palette.Iron, Line(size * 0.8f));
                ink.Paint(Form.Oval(x, y + size * 0.74f, size * 0.3f, size * 0.31f), Palette.Hex(0xB8683A), Line(size));
                ink.Contour(Form.Oval(x, y + size * 0.74f, size * 0.22f, size * 0.23f), 3, Palette.Fade(Palette.Ink, 0.7f));
                break;
            case Pantry.Herbs:
                for (int i = -2; i <= 2; i++)
                {
                    // The middle bundle hangs lowest, at 0.85 of the size, and the outer ones end
                    // at 0.85 - 4 * 0.04 = 0.69, which rounds off the bunch. The band that ties
                    // them comes last, over the stalks.
                    float tip = y + size * (0.85f - i * i * 0.04f);
                    ink.Paint(Form.Blob(x, y + size * 0.04f, x + i * size * 0.1f - size * 0.07f, y + size * 0.5f, x + i * size * 0.14f, tip,
                        x + i * size * 0.14f, tip, x + i * size * 0.1f + size * 0.07f, y + size * 0.5f),
                        i % 2 == 0 ? Palette.Moss : Palette.Leaf, Line(size * 0.7f));
                }
                ink.Paint(Form.Box(x - size * 0.1f, y + size * 0.14f, x + size * 0.1f, y + size * 0.24f, 4), Palette.Ochre, Line(size * 0.7f));
                break;
            default:
                // Sausages, and any value without a case of its own. The sine makes them thick in
                // the middle and blunt at the ends: with size 100 the width function gives about
                // 3.0, then 6.2 near the middle, then 2.6.
                for (int i = 0; i < 4; i++)
                    ink.Paint(Form.Ribbon(Form.Line(x + (i - 2) * size * 0.1f, y + size * (0.1f + i * 0.08f),
                        x + (i - 1.5f) * size * 0.15f, y + size * (0.34f + i * 0.1f), x + (i - 1) * size * 0.12f, y + size * (0.56f + i * 0.1f)),
                        t => size * 0.062f * MathF.Sin(0.5f + t * 2.2f)), Palette.Hex(0x9A4436), Line(size * 0.8f));
                break;
        }
    }

    /// <summary>A plait with onions to its left and right in turn.</summary>
    private static void Onions(Ink ink, float x, float y, float size)
    {
        // Onions follow each other at 0.12 of the size and are 0.25 high, so each overlaps the
        // next. Seven of them reach down to 0.31 + 6 * 0.12 = 1.03; another count changes the
        // length of the plait.
        const int Count = 7;
        for (int i = 0; i < Count; i++)
        {
            // Even i gives -1, the left, and odd i gives 1, the right.
            int side = i % 2 * 2 - 1;
            ink.Paint(Form.Blob(x + side * size * 0.11f, y + size * (0.06f + i * 0.12f), x + side * size * 0.24f, y + size * (0.2f + i * 0.12f),
                x + side * size * 0.1f, y + size * (0.31f + i * 0.12f), x - size * 0.03f * side, y + size * (0.2f + i * 0.12f)),
                i % 3 == 0 ? Palette.Linen : Palette.Hex(0xC98A4B), Line(size * 0.8f));
        }
        // A second pass, so that the strands lie over all the onions and not under the later ones.
        // Its side must be worked out as in the first.
        for (int i = 0; i < Count; i++)
        {
            int side = i % 2 * 2 - 1;
            ink.AddStroke(Form.Line(x + side * size * 0.1f, y + size * (0.07f + i * 0.12f), x + side * size * 0.13f, y + size * (0.18f + i * 0.12f),
                x + side * size * 0.1f, y + size * (0.29f + i * 0.12f)), 3);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Leather, 0.9f));
    }

    /// <summary>A round table on a stout turned leg; x, y is the middle of its top.</summary>
    public static void RoundTable(Ink ink, float x, float y, float radius, float flatness, float height, Tone wood)
    {
        // Flatness turns the radius into the half height of the top as seen at a slant. The floor
        // is at y + height, so y must be set from the table top and not from the ground.
        float e = radius * flatness, thick = radius * 0.12f, foot = y + height;
        ink.CastShadow(x + radius * 0.15f, foot, radius * 1.15f, e * 1.25f, 0.7f);
        // Three feet spread from the leg. The middle one points at the viewer and so ends 0.4 e
        // below the foot line, while the outer two end on it.
        for (int side = -1; side <= 1; side++)
            ink.Paint(Form.Ribbon(Form.Line(x, foot - height * 0.24f, x + side * radius * 0.34f, foot - height * 0.1f, x + side * radius * 0.52f,
                foot + (side == 0 ? e * 0.4f : 0)), t => radius * 0.075f), wood.Darker(0.4f), Line(radius * 0.9f));
        ink.Paint(Form.Box(x - radius * 0.08f, y, x + radius * 0.08f, foot - height * 0.08f), wood.Darker(0.3f), Line(radius));
        foreach (float ring in new[] { 0.52f, 0.76f })
            ink.Paint(Form.Box(x - radius * 0.12f, y + height * ring, x + radius * 0.12f, y + height * (ring + 0.09f), radius * 0.03f),
                wood.Darker(0.15f), Line(radius * 0.7f));
        // This is the thickness of the top: the same outline, lowered by thick at the front. The
        // lighter oval painted next leaves only its lower edge in view.
        ink.Paint(Form.Blob(x - radius, y, x - radius, y, x - radius * 0.99f, y + thick, x - radius * 0.6f, y + e * 0.82f + thick, x, y + e + thick,
            x + radius * 0.6f, y + e * 0.82f + thick, x + radius * 0.99f, y + thick, x + radius, y, x + radius, y), wood.Darker(0.45f), Line(radius));
        var top = Form.Oval(x, y, radius, e).Wobble((int)x, 2, 60);
        ink.Paint(top, wood, new(Line(radius).Contour, 0, 4, 0));
        // The board lines run the full width at each height and would stick out beyond the round
        // top, so they are cut to it. The flush must stay inside the block, since that is when
        // they are drawn.
        using (ink.Within(top))
        {
            for (int i = -3; i <= 3; i++)
                ink.AddStroke(Form.Line(x - radius, y + i * e * 0.29f + 2, x, y + i * e * 0.29f - 2, x + radius, y + i * e * 0.29f), 4, 0.9f, 0.9f);
            ink.FlushStrokes(Palette.Fade(wood.Dark, 0.8f));
        }
    }

    public static void Stool(Ink ink, float x, float y, float size, Tone wood)
    {
        float w = size * 0.42f;
        ink.CastShadow(x + w * 0.2f, y, w * 1.5f, size * 0.13f, 0.65f);
        // Each pair holds the sideways place and the depth of a foot. Negative depths put the
        // first two higher in the picture, so they stand at the back; the last two stand in front
        // and are painted over them. The tops are drawn in to 0.62, which makes the legs splay.
        foreach (var (dx, dy) in new[] { (-0.3f, -0.05f), (0.5f, -0.07f), (-0.85f, 0.05f), (0.95f, 0.03f) })
            ink.Paint(Form.Ribbon(Form.Line(x + dx * w * 0.62f, y - size * 0.85f, x + dx * w, y + dy * size), t => size * 0.052f),
                wood.Darker(0.35f), Line(size * 0.8f));
        // The dark edge comes after the legs and hides their upper ends; the lighter seat is then
        // laid on it at 0.9 of the size.
        ink.Paint(Form.Blob(x - w, y - size * 0.9f, x - w, y - size * 0.9f, x - w * 0.96f, y - size * 0.78f, x, y - size * 0.65f,
            x + w * 0.96f, y - size * 0.78f, x + w, y - size * 0.9f, x + w, y - size * 0.9f), wood.Darker(0.5f), Line(size));
        ink.Paint(Form.Oval(x, y - size * 0.9f, w, size * 0.13f), wood, Line(size * 0.9f));
    }

    /// <summary>A cat, curled up. It is always there, if one looks.</summary>
    public static void SleepingCat(Ink ink, float x, float y, float size, Tone fur)
    {
        // Shadow, body, stripes, tail and head follow in this order, so that the tail lies across
        // the body and the head rests over the tail's tip.
        ink.CastShadow(x, y - size * 0.04f, size * 0.66f, size * 0.13f, 0.6f);
        var line = new Finish(Math.Max(3, size * 0.03f), size * 0.09f, 3, 0.5f);
        ink.Paint(Form.Blob(x - size * 0.5f, y - size * 0.12f, x - size * 0.3f, y - size * 0.38f, x + size * 0.12f, y - size * 0.46f, x + size * 0.5f,
            y - size * 0.26f, x + size * 0.5f, y - size * 0.04f, x, y + size * 0.02f), fur, line);
        // The stripes start near the back line and sink by 0.025 of the size each to follow its
        // slope to the right.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(x - size * 0.02f + i * size * 0.12f, y - size * (0.45f - i * 0.025f), x + size * 0.03f + i * size * 0.12f,
            y - size * (0.28f - i * 0.02f)), size * 0.045f, Palette.Fade(fur.Dark, 0.9f), 0.9f, 0);
        ink.Paint(Form.Ribbon(Form.Line(x + size * 0.46f, y - size * 0.05f, x + size * 0.2f, y + size * 0.04f, x - size * 0.2f, y + size * 0.02f),
            t => size * 0.062f * (1 - t * 0.3f)), fur, line);
        // The head lies at the left, around 0.38 of the size from x. The points at 0.4 above y
        // that are listed twice are the tips of the ears.
        ink.Paint(Form.Blob(x - size * 0.58f, y - size * 0.13f, x - size * 0.6f, y - size * 0.4f, x - size * 0.6f, y - size * 0.4f,
            x - size * 0.46f, y - size * 0.3f, x - size * 0.33f, y - size * 0.3f, x - size * 0.22f, y - size * 0.4f,
            x - size * 0.22f, y - size * 0.4f, x - size * 0.18f, y - size * 0.14f, x - size * 0.36f, y,
            x - size * 0.5f, y - size * 0.02f), fur, line);
        // Each eye is a short arc with its middle lower than its ends, which reads as closed. Both
        // are set 0.1 of the size from the middle of the head, the same middle the nose uses, so
        // move all three together.
        for (int side = -1; side <= 1; side += 2)
            ink.Stroke(Form.Line(x - size * 0.38f + side * size * 0.1f - size * 0.05f, y - size * 0.16f,
            x - size * 0.38f + side * size * 0.1f, y - size * 0.12f, x - size * 0.38f + side * size * 0.1f + size * 0.05f, y - size * 0.16f),
            size * 0.026f, null, 0.6f, 0.6f);
        ink.Fill(Form.Poly(x - size * 0.41f, y - size * 0.1f, x - size * 0.35f, y - size * 0.1f, x - size * 0.38f, y - size * 0.065f), Palette.Rose);
    }
}
