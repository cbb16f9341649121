/*
 * Paints the small pictures of the tap-room that change or stand apart from the background: door,
 * fire, candle, calendar, cat and snail. Door and Fire borrow their painting from TavernRoom and
 * go through Layer and Part, which cut a rectangle out of the whole room, so they line up with it.
 * The others are drawn by themselves through Studio, in coordinates that are not the pixels of the
 * result. TavernFamily picks among them by asset name, and nothing is painted until a Picture runs
 * its delegate.
 */
namespace VantorGames.Art.Tavern;

/// <summary>What moves or lights up in the tap-room, where it was painted.</summary>
internal static class TavernLife
{
    /// <summary>
    /// TavernFamily lists as many fire assets as this says, and Fire divides the full turn by it,
    /// so one change here serves both.
    /// </summary>
    public const int Frames = 8;

    /// <summary>
    /// Both are in room coordinates and must enclose what PaintFire and PaintDoor paint, as the
    /// rest is cut off.
    /// </summary>
    private static readonly SKRectI Hearth = new(1560, 590, 2070, 1010), DoorArea = new(2030, 470, 2260, 1000);

    public static Picture Door => Part(DoorArea, () => Studio.Haloed(Layer(DoorArea, TavernRoom.PaintDoor), Palette.Candle));

    /// <summary>"fire/0" and so on: the same fire, leaning and rising.</summary>
    public static Picture? Fire(string name) => int.TryParse(name[(name.IndexOf('/') + 1)..], out int frame)
        ? Part(Hearth, () => Layer(Hearth, ink => TavernRoom.PaintFire(ink, frame * MathF.Tau / Frames))) : null;

    /// <summary>A little house of doors on a nail. One of them stands open.</summary>
    public static Picture Calendar => Picture.Square(260, size => Studio.Figure(size, 12, ink =>
    {
        Finish line = new(9, 16, 5, 0), fine = new(6, 8, 3, 0);
        SKColor[] doors = [Palette.Brick, Palette.Teal, Palette.Ochre, Palette.Plum];
        ink.Paint(Form.Poly(100, 190, 256, 70, 412, 190, 404, 490, 108, 494), Palette.Hex(0xA8744A), line);
        ink.Paint(Form.Ribbon(Form.Line(66, 204, 256, 54, 256, 54, 446, 204), _ => 22), Palette.Wine, line);
        ink.Rivet(256, 140, 20, Palette.Brass);
        for (int i = 0; i < 9; i++)
        {
            // Three columns and three rows: door 4 has column 1 and row 1 and so lies at (220,
            // 298), in the middle.
            float x = 132 + i % 3 * 88, y = 206 + i / 3 * 92;
            bool isOpen = i == 4;
            ink.Paint(Form.Box(x, y, x + 72, y + 78, 10), isOpen ? Palette.Candle : doors[i % 4], fine);
            // The leaf swings out to the left, across the gap of 16 and over the edge of door 3,
            // which is already painted. Its colour doors[0] is the one that 4 % 4 would have given
            // the closed door.
            if (isOpen)
                ink.Paint(Form.Poly(x, y, x - 34, y + 16, x - 34, y + 96, x, y + 78), doors[0], fine);
            else
                ink.Fill(Form.Oval(x + 54, y + 42, 6, 6), Palette.Gold);
        }
    }));

    /// <summary>It burns as long as there is thirst for adventure. The flame is a picture of its own.</summary>
    public static Picture Candle => Picture.Square(160, size => Studio.Figure(size, 13, ink =>
    {
        Finish line = new(12, 22, 8, 0);
        // The ring comes before the dish, which covers the place where they join. In the same way
        // the wick, from 230 up to 180, comes before the wax, whose top at 220 hides its lower
        // end.
        ink.Contour(Form.Oval(410, 400, 50, 46), 20, Palette.Brass);
        ink.Paint(Form.Oval(246, 446, 170, 44), Palette.Brass, line);
        ink.Stroke(Form.Line(246, 230, 250, 180), 14, null, 1, 1);
        ink.Paint(Form.Box(176, 220, 316, 450, 20), Palette.Linen, line);
        ink.Paint(Form.Blob(168, 226, 246, 212, 324, 226, 322, 330, 292, 330, 280, 270, 240, 300, 206, 266, 172, 290),
            Palette.Cream, new(9, 10, 5, 0));
    }));

    public static Picture CandleFire => Picture.Square(96, size => Studio.Figure(size, 14, ink =>
    {
        // The outer flame must come first, since the bright core lies wholly within it.
        ink.Paint(Form.Blob(266, 20, 266, 20, 370, 260, 350, 440, 256, 490, 160, 440, 146, 270), Palette.Ember, new(14, 0, 0, 0));
        ink.Fill(Form.Blob(260, 190, 260, 190, 320, 350, 256, 460, 194, 350), Palette.Candle);
    }));

    /// <summary>She owns the tavern, as far as she is concerned.</summary>
    public static Picture Cat(int size) => new(size, size, () => Studio.Portrait(size, 9, ink =>
    {
        ink.Fill(Form.Box(-10, -10, 522, 522), Palette.Hex(0x8A5A48));
        // Twelve narrow beams, 30 degrees apart, behind the cat. Their length of 520 is enough to
        // pass the farthest corner, which is about 394 from the point where they start.
        for (int i = 0; i < 12; i++)
            using (ink.Posed(256, 300, i * 30))
                ink.Fill(Form.Poly(0, 0, -36, -520, 36, -520), Palette.Fade(Palette.Candle, 0.16f));
    }, ink =>
    {
        Tone fur = Palette.Linen, dark = Palette.Hex(0xB08A62);
        Finish line = new(7, 20, 6, 0.4f), fine = new(5, 8, 3, 0);
        ink.Paint(Form.Blob(90, 530, 110, 420, 200, 370, 312, 370, 402, 420, 422, 530), fur, line);
        foreach (int side in Sides)
        {
            // The ears come before the head, whose fur then covers their roots.
            ink.Paint(Form.Blob(256 + side * 60, 170, 256 + side * 60, 170, 256 + side * 150, 60, 256 + side * 150, 60, 256 + side * 166, 220,
                256 + side * 166, 220), fur, line);
            ink.Fill(Form.Poly(256 + side * 88, 164, 256 + side * 138, 96, 256 + side * 146, 190), Palette.Rose);
        }
        ink.Paint(Form.Oval(256, 264, 168, 142).Tufts(4, 30, 8, round: true), fur, line);
        foreach (int i in new[] { -1, 0, 1 })
            ink.Stroke(Form.Line(256 + i * 34, 134, 256 + i * 26, 190), 16, dark.Base, 1, 0.2f);
        foreach (int side in Sides)
            ink.Eye(256 + side * 70, 250, 40, Palette.Fel, fur, 0.42f, side * 10, slit: true);
        ink.Paint(Form.Blob(236, 300, 276, 300, 256, 322), Palette.Rose, fine);
        ink.Stroke(Form.Line(256, 322, 250, 344, 216, 344), 7, null, 0.6f, 0.6f);
        ink.Stroke(Form.Line(256, 322, 262, 344, 300, 338), 7, null, 0.6f, 0.6f);
        // The whiskers fan out: they start 14 apart and end 26 apart, so the top one rises by 16
        // and the bottom one sinks by 8.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(256 + side * 80, 316 + i * 14, 256 + side * 210, 300 + i * 26), 4, null, 1, 0.2f);
        // The collar is painted after the head and so lies over the chin, which reaches down to
        // about 406.
        ink.Paint(Form.Ribbon(Form.Line(150, 396, 256, 424, 362, 396), _ => 14), Palette.Wine, fine);
        ink.Rivet(256, 436, 22, Palette.Gold);
    }))
    { IsOpaque = true };

    /// <summary>Carries the time of a quest along its bar, and stretches while it does.</summary>
    public static Picture Snail(bool stretched) => new(132, 104, () => Studio.Figure(132, 104, 3, ink =>
    {
        // Stretching moves the nose from 208 to 222, tilts the horns by 4 more and makes the shell
        // slightly smaller. The shell's centre and the tail stay put, so the snail does not jump
        // when the two pictures take turns.
        float nose = stretched ? 222 : 208, horn = stretched ? 4 : 0;
        Tone skin = Palette.Hex(0xC9A46A), shell = Palette.Brick;
        Finish line = new(6, 12, 4, 0);
        ink.Paint(Form.Blob(16, 190, 16, 190, 70, 158, 150, 164, 186, 120, 206, 92, nose, 98, nose + 6, 130, nose - 20, 176, 200, 194, 200, 194),
            skin, line);
        foreach (float x in new[] { nose - 32, nose + 2 })
        {
            ink.Paint(Form.Ribbon(Form.Line(x, 112, x + 4 + horn, 58), _ => 7), skin, new(4, 0, 0, 0));
            ink.Paint(Form.Oval(x + 5 + horn, 48, 15, 15), Palette.Cream, new(4, 0, 0, 0));
            ink.Fill(Form.Oval(x + 9 + horn, 50, 6, 7), Palette.Ink);
        }
        ink.Paint(Form.Oval(106, 106, stretched ? 72 : 76, stretched ? 68 : 72), shell, new(6, 22, 6, 0));
        for (int i = 0; i < 2; i++)
            ink.Contour(Form.Oval(108 + i * 5, 110 + i * 5, 48 - i * 24, 46 - i * 23), 8, Palette.Fade(shell.Dark, 0.95f));
        // The 264 below is twice the width of 132, and the shapes are drawn to that measure, at
        // two units for a pixel.
        ink.Stroke(Form.Line(nose - 14, 150, nose - 4, 156, nose + 4, 148), 5, null, 0.8f, 0.8f);
    }, 264, 7));

    private static Picture Part(SKRectI area, Func<SKImage> paint) => Picture.Part(area, 2560, 1440, paint);

    /// <summary>
    /// Adds no lamps, only a base light, the same one that TavernFamily gives to its lit figures.
    /// </summary>
    private static SKImage Layer(SKRectI area, Action<Ink> paint) => Studio.Layer(area, 5, Palette.Hex(0xA09488), paint, _ => { });
}
