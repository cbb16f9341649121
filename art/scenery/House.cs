/*
 * Describes a house by a record of its looks and paints it from that. The painter sets up a frame
 * with the middle of the base at 0, 0 and up negative, then works from back to front: long side,
 * stone foot, storeys from the bottom up, door, ivy, chimney, roof and sign. Its helpers draw in
 * that same frame and trust the measures passed to them, so they can't be called on their own.
 * Windows, doors and roofing come from the other half of this class.
 */
namespace VantorGames.Art.Scenery;

/// <summary>
/// Crossed and Herringbone show their braces above the ground floor only; a house of one storey
/// looks the same with them as with Plain. None leaves out the timber on the long side too.
/// </summary>
internal enum Beams { None, Plain, Crossed, Curved, Herringbone }

/// <summary>
/// What tells one house from another. Sizes are in picture units; <see cref="Side"/> is 1 when the long side runs off to the right, -1 to the left.
/// </summary>
internal sealed record HouseLook(float Width, float Height, SKColor Wall, SKColor Roof)
{
    /// <summary>
    /// The height of the gable as a share of the width: 0.62 on a width of 200 adds 124 above
    /// Height.
    /// </summary>
    public float Gable { get; init; } = 0.62f;
    /// <summary>
    /// Drawn slantwise, 0.86 of it across and 0.3 of it up.
    /// </summary>
    public float Depth { get; init; } = 120;
    public int Side { get; init; } = 1;
    /// <summary>
    /// Divides the wall between the stone foot and Height, so more storeys make lower ones, not a
    /// taller house. Must be at least 1.
    /// </summary>
    public int Storeys { get; init; } = 1;
    /// <summary>How far each storey stands out over the one below.</summary>
    public float Jetty { get; init; }
    public Beams Beams { get; init; } = Beams.Plain;
    /// <summary>Stone instead of plaster, up to this part of the wall.</summary>
    public float Stone { get; init; } = 0.24f;
    public bool Lit { get; init; }
    public bool Snow { get; init; }
    public bool Chimney { get; init; } = true;
    public int Dormers { get; init; }
    /// <summary>In the long side, if that is deep enough.</summary>
    public int SideWindows { get; init; } = 2;
    /// <summary>
    /// At 1, a point 100 up moves 14 to the right.
    /// </summary>
    public float Lean { get; init; }
    public Sign? Sign { get; init; }
    public SKColor Door { get; init; } = Palette.Leather;
    public SKColor? Shutters { get; init; }
    public bool Flowers { get; init; }
    public bool Ivy { get; init; }
    /// <summary>0 near, 1 in the mist.</summary>
    public float Haze { get; init; }
}

/// <summary>Crooked houses and what belongs to them. x, y is always the middle of the base.</summary>
internal static partial class House
{
    private static readonly Finish Large = new(6, 14, 4, 0), Medium = new(4.6f, 9, 3, 0), Fine = new(3.4f, 6, 2, 0);
    private static readonly SKColor Air = Palette.Hex(0xC9D2C4);

    /// <summary>
    /// Without haze the colour passes unmixed and becomes a tone as it is.
    /// </summary>
    private static Tone Far(SKColor color, float haze) => haze > 0 ? Palette.Mix(color, Air, haze) : color;

    public static void Paint(Ink ink, float x, float y, HouseLook look)
    {
        // w is half the width, as it is in the helpers.
        float w = look.Width / 2, h = look.Height, g = look.Width * look.Gable, d = look.Depth, s = look.Side;
        using var _ = ink.Posed(x, y);
        // Walls lean, and nothing is quite straight.
        using var bent = ink.Bent(p => new(p.X + look.Lean * (-p.Y) * 0.14f + 5 * MathF.Sin(p.Y / 90), p.Y + 4 * MathF.Sin(p.X / 70)));
        Tone wall = Far(look.Wall, look.Haze), roof = Far(look.Roof, look.Haze), beam = Far(Palette.Hex(0x6E4529), look.Haze),
            stone = Far(Palette.Hex(0xA3937F), look.Haze);
        // The way from a front corner to the one behind it: a depth of 120 to the right gives
        // 103.2, -36.
        SKPoint back = new(d * 0.86f * s, -d * 0.3f);
        // A height of 200 with stone up to 0.24 and two storeys gives a foot of 48 and steps of
        // 76.
        float foot = h * look.Stone, step = (h - foot) / look.Storeys;
        float HalfAt(int storey) => w + look.Jetty * storey;
        float top = HalfAt(look.Storeys - 1);

        ink.CastShadow(d * 0.4f * s, 0, w + d * 0.7f, 30, 0.45f);
        LongSide(ink, look, wall, beam, stone, w, top, h, foot, back);
        ink.Masonry(new(new(-w, -foot), new(w, -foot), new(w, 0), new(-w, 0)), stone, Math.Max(1, (int)(foot / 26)), 44, Fine);
        ink.Contour(Form.Box(-w, -foot, w, 0), 5);
        for (int i = 0; i < look.Storeys; i++)
        {
            float half = HalfAt(i), low = -foot - step * i, high = low - step;
            // The top storey and the gable are one shape, so that no seam shows between them.
            var front = i == look.Storeys - 1
                ? Form.Poly(-half, low, half, low, half, high, 0, high - g, -half, high)
                : Form.Poly(-half, low, half, low, half, high, -half, high);
            ink.Paint(front, wall, Large);
            // The shadow under a jetty falls 9 units onto the storey below, which is already
            // painted.
            if (i > 0 && look.Jetty > 0)
                ink.Fill(Form.Box(-half + 3, low - 3, half - 3, low + 9), Palette.Fade(Palette.Ink, 0.35f));
            Timber(ink, look, half, low, high, beam, i);
            // On a narrow house the door needs the room of the windows on the ground floor.
            if (i > 0 || look.Width > 150)
                foreach (int k in Sides)
                    Window(ink, k * half * 0.56f, (low + high) / 2, half * 0.3f, MathF.Min(60, step * 0.54f), look, beam);
        }
        if (g > 60)
            Window(ink, 0, -h - g * 0.32f, top * 0.26f, g * 0.3f, look, beam);
        // The width passed is half the door's. The height follows the ground floor but stops at
        // 104, so that a tall storey gets no giant's door.
        Doorway(ink, 0, 0, MathF.Max(22, w * 0.25f), MathF.Min(104, (foot + step) * 0.76f), Far(look.Door, look.Haze), stone, look.Lit);
        if (look.Ivy)
            Ivy(ink, -s * (w - 8), 0, h * 0.86f, s);
        // Stands halfway back along the ridge and comes before the roof, which hides its foot.
        if (look.Chimney)
            Chimney(ink, w * 0.5f * s + back.X * 0.5f, -h - g * 0.5f + back.Y * 0.5f, g * 0.55f + 20, stone, look.Snow);
        Roof(ink, look, roof, top, h, g, back);
        // Hangs on the side away from the long wall and points outwards, hence the turned sign.
        if (look.Sign is { } sign)
            Board(ink, sign, -(top + top * 0.07f) * s, -h * 0.62f, MathF.Max(66, w * 0.6f), -look.Side);
    }

    private static void LongSide(Ink ink, HouseLook look, Tone wall, Tone beam, Tone stone, float w, float top, float h, float foot, SKPoint back)
    {
        float s = look.Side;
        // The right side is much darker than the left, as if light came from the left.
        Tone side = s > 0 ? wall.Darker(0.42f) : wall.Darker(0.12f);
        ink.Paint(Form.Poly(w * s, 0, w * s + back.X, back.Y, top * s + back.X, back.Y - h, top * s, -h), side, Medium);
        // The corners go clockwise from the upper left, so for a left side the back ones come
        // first.
        ink.Masonry(s > 0
            ? new(new(w, -foot), new(w + back.X, back.Y - foot), new(w + back.X, back.Y), new(w, 0))
            : new(new(-w + back.X, back.Y - foot), new(-w, -foot), new(-w, 0), new(-w + back.X, back.Y)),
            stone.Darker(s > 0 ? 0.35f : 0.1f), Math.Max(1, (int)(foot / 26)), 38, Fine);
        if (look.Beams != Beams.None)
            for (int i = 0; i <= 2; i++)
            {
                // Posts at 0, 0.45 and 0.91 of the depth; the last stops short of the back corner.
                float x = i / 2.2f;
                ink.Stroke(Form.Line((w + 4) * s + back.X * x, back.Y * x - foot, (top + 4) * s + back.X * x, back.Y * x - h), 10,
                    beam.Darker(0.3f).Base, 1, 1);
            }
        if (look.Beams != Beams.None)
            ink.Stroke(Form.Line(top * s, -h * 0.62f, top * s + back.X, back.Y - h * 0.62f), 9, beam.Darker(0.3f).Base, 1, 1);
        // Windows sit at 0.3 and 0.72 of the depth. A third would be at 1.14, beyond the wall.
        for (int i = 0; i < look.SideWindows && look.Depth > 90; i++)
            Window(ink, w * s + back.X * (0.3f + i * 0.42f), back.Y * (0.3f + i * 0.42f) - h * 0.5f, 25, 42,
                look with { Shutters = null, Flowers = false }, beam);
    }

    private static void Timber(Ink ink, HouseLook look, float half, float low, float high, Tone beam, int storey)
    {
        if (look.Beams == Beams.None)
            return;
        // Beams thicken with the house: half a width of 120 gives 9, and none falls below 7.
        float b = MathF.Max(7, half * 0.075f);
        void Slant(float x0, float y0, float x1, float y1) => ink.Paint(Form.Ribbon(Form.Line(x0, y0, x1, y1), _ => b * 0.46f), beam, Fine);
        foreach (int k in Sides)
        {
            // low is nearer the ground but the greater number, so adding a share of high - low
            // climbs.
            float inner = k * half * 0.28f, outer = k * (half - b * 0.6f);
            switch (look.Beams)
            {
                case Beams.Crossed when storey > 0:
                    Slant(inner, low, outer, low + (high - low) * 0.36f);
                    Slant(inner, low + (high - low) * 0.36f, outer, low);
                    break;
                case Beams.Curved:
                    ink.Paint(Form.Ribbon(Form.Line(k * half * 0.86f, low, k * half * 0.7f, (low + high) * 0.5f, k * half * 0.86f, high),
                        _ => b * 0.4f), beam, Fine);
                    break;
                case Beams.Herringbone when storey > 0:
                    for (int i = 0; i < 3; i++)
                        Slant(inner, low + (high - low) * (0.08f + i * 0.12f), outer, low + (high - low) * (0.24f + i * 0.12f));
                    break;
            }
            // Posts and rails come after the braces and cover their ends.
            ink.Paint(Form.Box(outer - b * 0.6f, high, outer + b * 0.6f, low, 2), beam, Fine);
        }
        foreach (float y in new[] { low, high })
            ink.Paint(Form.Box(-half - 5, y - b * 0.8f, half + 5, y + b * 0.4f, 2), beam, Fine);
        // Just the top storey carries the gable and its timber.
        if (storey != look.Storeys - 1)
            return;
        float g = look.Width * look.Gable;
        ink.Paint(Form.Box(-b * 0.5f, high - g + b * 2, b * 0.5f, high, 1), beam, Fine);
        foreach (int k in Sides)
            Slant(k * half * 0.78f, high - 2, k * half * 0.34f, high - g * 0.52f);
    }

    private static void Roof(Ink ink, HouseLook look, Tone roof, float w, float h, float g, SKPoint back)
    {
        float s = look.Side, over = MathF.Max(14, w * 0.17f), slope = g / w;
        // The eaves follow the line of the gable outwards. With w 100 and g 124 they stand out 17
        // and end 21 below the top of the wall.
        SKPoint eaves = new((w + over) * s, -h + over * slope), ridge = new(0, -h - g - 5), far = new(back.X * 1.12f, back.Y * 1.12f);
        // The patch runs from the ridge to the eaves; clockwise whichever side it is on.
        var plane = s > 0 ? new Patch(ridge, new(ridge.X + far.X, ridge.Y + far.Y), new(eaves.X + far.X, eaves.Y + far.Y), eaves)
            : new Patch(new(ridge.X + far.X, ridge.Y + far.Y), ridge, eaves, new(eaves.X + far.X, eaves.Y + far.Y));
        Shingles(ink, plane, s > 0 ? roof.Darker(0.1f) : roof.Lighter(0.12f), (int)(g / 24) + 3);
        if (look.Snow)
            SnowOn(ink, plane);
        // Spread along the roof: one sits at 0.48, two at 0.27 and 0.70. They come after the snow,
        // so it doesn't bury them.
        for (int i = 0; i < look.Dormers; i++)
            Dormer(ink, plane.At((i + 0.62f) / (look.Dormers + 0.3f), 0.62f), w * 0.2f + 8, look, roof);
        foreach (int k in Sides)
        {
            // These boards cover the seam between the gable and the roof plane, so they must
            // follow both.
            var board = Form.Ribbon(Form.Line(0, -h - g - 8, k * (w + over) * 0.5f, -h - g * 0.46f, k * (w + over), -h + over * slope,
                k * (w + over + 12), -h + over * slope - 4), t => 9 + w * 0.05f);
            ink.Paint(board, k < 0 ? roof.Lighter(0.1f) : roof, Medium);
            if (look.Snow)
                ink.Paint(Form.Ribbon(Form.Line(0, -h - g - 19, k * (w + over) * 0.5f, -h - g * 0.46f - 11, k * (w + over + 4),
                    -h + over * slope - 12), t => 8 + 3 * MathF.Sin(t * 17)), Snowy, new(3.4f, 4, 0, 0));
        }
        // The knob on the ridge is left out as soon as there is any haze.
        if (look.Haze == 0)
            ink.Paint(Form.Oval(0, -h - g - 16, 9, 9), roof.Darker(0.2f), Fine);
    }

    private static void Dormer(Ink ink, SKPoint at, float w, HouseLook look, Tone roof)
    {
        // The given point on the roof becomes 0, 0, and w is half the dormer's width.
        using var _ = ink.Posed(at.X, at.Y);
        ink.Paint(Form.Poly(-w, w * 0.9f, w, w * 0.9f, w, -w * 0.3f, 0, -w * 1.3f, -w, -w * 0.3f), Far(look.Wall, look.Haze), Medium);
        Window(ink, 0, w * 0.14f, w * 0.9f, w, look with { Shutters = null }, Palette.Hex(0x6E4529));
        foreach (int k in Sides)
            ink.Paint(Form.Ribbon(Form.Line(0, -w * 1.4f, k * w * 1.34f, -w * 0.1f), _ => 7.5f), look.Snow ? Snowy : roof, Fine);
    }
}
