/*
 * Draws one frame of a winged television that flies in a loop of six. Render turns the frame into
 * a beat from a sine, which moves the box, the wings and the feet together, and draws the limbs
 * before Cabinet and Window so that the box covers their roots. Each movement comes back to its
 * start after Frames, so frame 0 can follow the last one without a jump.
 */
namespace VantorGames.Art.Market;

/// <summary>The box with the moving pictures. It has a bat's wings, an eye in its lid, and a lucky coin in its window.</summary>
internal static class FlyingBox
{
    public const int Width = 420, Height = 350, Frames = 6;

    private const float Design = 600;

    private static readonly Finish Large = new(6, 20, 5, 0.4f), Medium = new(5, 10, 3, 0), Fine = new(4, 6, 2, 0);

    public static SKImage Render(int frame) => Studio.Figure(Width, Height, 17, ink =>
    {
        // The beat is 0 in frames 0 and 3, about 0.87 in 1 and 2, and about -0.87 in 4 and 5.
        float beat = MathF.Sin(MathF.Tau * frame / Frames);
        using var _ = ink.Posed(300, 284 + 10 * beat, -4, 0.88f);
        foreach (int side in Sides)
        {
            // A negative side mirrors the wing, and the angle changes its sign too, so both wings
            // rise and fall together.
            using (ink.Posed(side * 130, -20, -side * 24 * beat, side, 1))
                Wing(ink);
            ink.Horn(Form.Line(side * 24, -110, side * 70, -170, side * 84, -226), 11, Palette.Brass, 2);
            ink.Paint(Form.Oval(side * 84, -230, 17, 17), Palette.Brick, Fine);
            ink.Paint(Form.Ribbon(Form.Line(side * 84, 110, side * 96, 160 - 6 * beat), _ => 13), Palette.Bog, Fine);
            ink.Paint(Form.Oval(side * 104, 170 - 6 * beat, 30, 16), Palette.Brass, Fine);
        }
        ink.Paint(Form.Oval(0, -120, 56, 40), Palette.Walnut, Medium);
        ink.Eye(0, -134, 24, Palette.Teal, Palette.Walnut, 0.25f);
        Cabinet(ink);
        Window(ink, frame);
    }, Design, 6, new Aura(Palette.Candle, 9, 0.9f));

    private static void Wing(Ink ink)
    {
        ink.Paint(Form.Blob(0, -20, 0, -20, 60, -100, 156, -116, 156, -116, 138, -40, 152, 30, 152, 30, 108, 10, 86, 62, 86, 62,
            50, 30, 0, 50, 0, 50), Palette.Plum, Medium);
        foreach (var (x, y) in new[] { (146f, 22f), (86f, 52f) })
            ink.Stroke(Form.Line(60, -92, (60 + x) / 2 + 8, -36, x, y), 6, Palette.Shade(Palette.Plum));
    }

    private static void Cabinet(Ink ink)
    {
        ink.Paint(Form.Box(-156, -116, 156, 126, 30).Wobble(4, 2), Palette.Oak, Large);
        // The brass leaves a rim of 16 around the glass that Window draws; resize both together.
        ink.Paint(Form.Box(-138, -98, 92, 106, 40), Palette.Brass, Medium);
        foreach (float y in (float[])[-58, -6])
        {
            ink.Paint(Form.Oval(122, y, 19, 19), Palette.Bone, Fine);
            ink.Stroke(Form.Line(122, y, 130, y - 13), 6);
        }
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(104, 40 + i * 17, 140, 40 + i * 17), 7, Palette.Bog, 1, 1);
    }

    private static void Window(Ink ink, int frame)
    {
        const int rays = 8;
        var glass = Form.Box(-122, -82, 76, 90, 32);
        ink.Paint(glass, Palette.Teal, Fine);
        using (ink.Within(glass))
            for (int i = 0; i < rays; i++)
                ink.Fill(Form.Poly(-23, 4, 160, -32, 160, 40).Turn((i + (float)frame / Frames) * 360 / rays, -23, 4),
                    Palette.Fade(Palette.Arcane, 0.6f));
        GameIcon.On(ink, Sign.LuckyCoin, -23, 4, 140 + 8 * MathF.Cos(MathF.Tau * frame / Frames));
        ink.Stroke(Form.Line(-106, -30, -100, -58, -70, -68), 9, Palette.Fade(Palette.Cream, 0.8f));
        // Drawn last, to restore the edge that rays and coin may have covered.
        ink.Contour(glass, 5);
    }
}
