/*
 * Paints the things that are pressed: three kinds of button, a list line and the cabinet's
 * drawers, with a ring for keyboard focus. Each painter lays its shapes from back to front on the
 * board it is given, so a later call covers an earlier one and the order matters. Main, Wide and
 * Small take their tones from Colors and show a press by moving down and leaving out the thickness
 * beneath. Wide and Small leave their wooden face to Field. Nothing is kept between calls.
 */
namespace VantorGames.Art.Frames;

internal enum DrawerLook { Closed, Hover, Open, Disabled }

/// <summary>Everything that is pressed.</summary>
internal static class Buttons
{
    /// <summary>
    /// Hover and Pressed derive the face from the colour passed in, so a tint still shows, but
    /// their metal is fixed: Main's gold turns to brass when pressed. Disabled ignores both
    /// arguments, so a tint has no effect there. Only Normal uses both as given.
    /// </summary>
    private static (Tone Field, Tone Metal) Colors(Look look, SKColor field, SKColor metal) => look switch
    {
        Look.Hover => (Palette.Lit(field, 0.55f), Palette.Hex(0xF0C860)),
        Look.Pressed => (Palette.Shade(field, 0.45f), Palette.Brass),
        Look.Disabled => (Palette.Hex(0x5A514B), Palette.Hex(0x857D74)),
        _ => (field, metal)
    };

    /// <summary>The one action that a screen is made for: green enamel in a gilded frame.</summary>
    public static void Main(Board board, Look look)
    {
        var (ink, w, h, tint) = board;
        var (field, gilt) = Colors(look, tint ?? Palette.Hex(0x456F2E), Palette.Gold);
        bool down = look == Look.Pressed;
        const float E = 8;
        using var _ = ink.Posed(0, down ? 5 : 0);
        // The sides are drawn in at 0.46 of the height: on a board 260 wide they go from x 12 to x
        // 20 and back. The foot ends 16 above the board's edge, which leaves room for the
        // thickness 8 lower and for a pressed plate 5 lower.
        var plate = Form.Blob(E + 20, E, E + 20, E, w - E - 20, E, w - E - 20, E, w - E - 4, E + 22, w - E - 12, h * 0.46f,
            w - E - 4, h - E - 30, w - E - 20, h - E - 8, w - E - 20, h - E - 8, E + 20, h - E - 8, E + 20, h - E - 8, E + 4, h - E - 30, E + 12,
            h * 0.46f, E + 4, E + 22);
        // Must come before the plate, which covers all but the lowest strip of it. A pressed plate
        // has sunk towards that place, so the strip is left out.
        if (!down)
            ink.Paint(plate.Move(0, 8), gilt.Darker(1), new(4, 0, 0, 0)); // its thickness
        ink.Paint(plate, gilt, new(4, 7, 4, 0));
        ink.Paint(Form.Box(E + 22, E + 11, w - E - 22, h - E - 20, 10), field, new(4, down ? 0 : 8, down ? 0 : 4, 0));
        ink.Fill(Form.Box(E + 32, E + 17, w - E - 32, E + 31, 7), Palette.Fade(field.Light, down ? 0.1f : 0.3f));
        // The gems have a fixed red that does not follow the look, so a disabled button gets
        // rivets in its grey metal instead.
        foreach (float x in new[] { E + 12f, w - E - 12 })
            if (look == Look.Disabled)
                ink.Rivet(x, h * 0.44f, 6, gilt);
            else
                ink.Gem(x, h * 0.44f, 9, Palette.Brick, 1.2f);
    }

    /// <summary>Any other action: a board in a brass frame that is drawn in at the sides.</summary>
    public static void Wide(Board board, Look look)
    {
        var (ink, w, h, tint) = board;
        bool down = look == Look.Pressed;
        var (wood, brass) = Colors(look, tint ?? Palette.Hex(0x925A2B), Palette.Brass);
        const float E = 10;
        using var _2 = ink.Posed(0, down ? 4 : 0);
        var plate = Form.Blob(E + 16, E, E + 16, E, w - E - 16, E, w - E - 16, E, w - E, h * 0.28f, w - E - 5, h * 0.46f, w - E, h * 0.64f,
            w - E - 16, h - E - 6, w - E - 16, h - E - 6, E + 16, h - E - 6, E + 16, h - E - 6, E, h * 0.64f, E + 5, h * 0.46f, E, h * 0.28f);
        if (!down)
            ink.Paint(plate.Move(0, 7), brass.Darker(1), new(4, 0, 0, 0));
        ink.Paint(plate, brass, new(4, 6, 3, 0));
        // The cast comes before the division, so the count of grain lines is a whole number: 5 at
        // a height of 100, 7 at 150.
        Field(ink, E + 15, E + 8, w - E - 15, h - E - 14, 9, wood, down, (int)h / 20);
        foreach (float x in new[] { E + 8f, w - E - 8 })
            ink.Rivet(x, h * 0.46f, 5.2f, brass.Lighter(0.5f));
    }

    /// <summary>An action inside a row or beside a value, or a square with a sign.</summary>
    public static void Small(Board board, Look look)
    {
        var (ink, w, h, tint) = board;
        bool down = look == Look.Pressed;
        var (wood, brass) = Colors(look, tint ?? Palette.Hex(0x8C5830), Palette.Brass);
        using var _2 = ink.Posed(0, down ? 3 : 0);
        if (!down)
            ink.Paint(Form.Box(7, 13, w - 7, h - 6, 14), brass.Darker(1), new(3, 0, 0, 0));
        ink.Paint(Form.Box(7, 7, w - 7, h - 12, 14), brass, new(3.4f, 5, 3, 0));
        Field(ink, 15, 14, w - 15, h - 20, 9, wood, down, (int)h / 34);
    }

    /// <summary>Bare paper over a ruled line. A finger leaves a shadow on it.</summary>
    public static void Line(Board board, Look look)
    {
        var (ink, w, h, _) = board;
        // Normal and Disabled both give 0 and so look alike: the ruled line alone, without a
        // shadow.
        float shade = look switch { Look.Hover => 0.2f, Look.Pressed => 0.36f, _ => 0 };
        if (shade > 0)
            ink.Fill(Form.Box(0, 4, w, h - 6, 12), Palette.Fade(Palette.Ochre, shade));
        ink.Fill(Form.Box(4, h - 5, w - 4, h - 2, 1.5f), Palette.Fade(Palette.Leather, 0.45f));
    }

    /// <summary>A drawer of the cabinet. The open one stands out and shows lighter wood.</summary>
    public static void Drawer(Board board, DrawerLook look)
    {
        var (ink, w, h, _) = board;
        Tone wood = look switch
        {
            DrawerLook.Hover => Palette.Hex(0x8F5E38),
            DrawerLook.Open => Palette.Hex(0xCF9A58),
            DrawerLook.Disabled => Palette.Hex(0x4E4039),
            _ => Palette.Hex(0x734A2E)
        };
        ink.Fill(Form.Box(4, 4, w - 4, h - 4, 8), Palette.Hex(0x1E1110));
        // The dark ground begins at 4. An open drawer begins there too and covers it; the others
        // begin at 8 and leave a dark gap 4 wide around them.
        float i0 = look == DrawerLook.Open ? 4 : 8;
        ink.Paint(Form.Box(i0, i0, w - i0, h - i0, 7), wood, new(3, look == DrawerLook.Open ? 8 : 6, 3, 0));
        // Eight lines, 15 apart, suit a height of 140: on a closed drawer they run from 18 to 123,
        // and the face ends at 132. The count does not follow h, so a lower drawer needs fewer.
        for (int i = 0; i < 8; i++)
            ink.AddStroke(Form.Line(i0 + 8, i0 + 10 + i * 15, w * 0.5f, i0 + 12 + i * 15, w - i0 - 8, i0 + 10 + i * 15), 2.4f, 0.35f, 0.35f);
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.5f));
        ink.Contour(Form.Box(i0 + 10, i0 + 10, w - i0 - 10, h - i0 - 10, 5), 2.4f, Palette.Fade(wood.Dark, 0.9f));
        // Shifted against the dark contour, 2 inwards at the left and top and 1 outwards at the
        // right and bottom, so that the pair reads as a groove.
        ink.Contour(Form.Box(i0 + 12, i0 + 12, w - i0 - 9, h - i0 - 9, 5), 1.6f, Palette.Fade(wood.Light, 0.5f));
        if (look is DrawerLook.Hover or DrawerLook.Open)
            ink.Contour(Form.Box(i0, i0, w - i0, h - i0, 7), 4, look == DrawerLook.Hover ? Palette.Brass : Palette.Gold);
    }

    public static void Focus(Board board) => board.Ink.Contour(Form.Box(11, 11, board.W - 11, board.H - 11, 15), 5.4f, Palette.Hex(0xFFE9A0));

    /// <summary>The wooden face of a button; a pressed one lies in the shadow of its frame.</summary>
    private static void Field(Ink ink, float x0, float y0, float x1, float y1, float radius, Tone wood, bool down, int grain)
    {
        ink.Paint(Form.Box(x0, y0, x1, y1, radius), wood, new(3.4f, down ? 0 : 5, down ? 0 : 3, 0));
        // The 1.4 leaves a wider margin below the last line and keeps the divisor above zero when
        // grain is 0. A face 58 high with 5 lines gets a pitch of about 9.1.
        float pitch = (y1 - y0) / (grain + 1.4f);
        for (int i = 1; i <= grain; i++)
            ink.AddStroke(Form.Line(x0 + 8, y0 + i * pitch, (x0 + x1) / 2, y0 + i * pitch + 1, x1 - 8, y0 + i * pitch), 2.2f, 0.3f, 0.3f);
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.55f));
        // An L along the top and the left, 8 wide, painted last so that it darkens the grain too.
        if (down)
            ink.Fill(Form.Poly(x0 + 2, y0 + 2, x1 - 2, y0 + 2, x1 - 2, y0 + 10, x0 + 10, y0 + 10, x0 + 10, y1 - 2, x0 + 2, y1 - 2),
                Palette.Fade(Palette.Ink, 0.5f));
    }
}
