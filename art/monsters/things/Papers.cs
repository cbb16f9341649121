/*
 * Draws monsters made of books and papers. Most are static methods called with the drawing surface
 * and a Beast, while Paper takes a colour and returns such a drawing routine. Figures are built
 * from back to front in a scope that is closed on return, with sheets and covers stacked so that
 * each hides the edge of the one below. Writing is made of wobbled strokes whose position, length
 * and Wobble argument follow the row index. Nothing is kept between calls except the colour
 * captured by Paper.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Books and papers that have come alive.</summary>
internal static class Papers
{
    /// <summary>
    /// Nothing is drawn when this is called. It returns a routine that remembers the colour, so one
    /// method yields sheets in several colours.
    /// </summary>
    public static Body Paper(SKColor colour) => (ink, b) =>
    {
        Tone paper = colour;
        using var _ = Standing(ink);
        ThinArms(ink, b, 104, 250, paper.Darker(0.3f), Gear.Quill);
        ink.Paint(Form.Blob(-120, 70, -120, 70, 126, 60, 126, 60, 100, 220, 128, 360, 110, 440, 110, 440, -130, 444, -130, 444, -100, 340, -116, 210),
            paper, Mass);
        // The writing is light on dark paper and dark on light paper. Only the red channel
        // decides: 109 gives Linen, 110 gives InkSoft.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(-80, 326 + i * 22, -20, 322 + i * 22, 80 - i % 2 * 50, 326 + i * 22).Wobble(i, 3, 9), 5,
                colour.Red < 110 ? Linen : InkSoft, 0.8f, 0.6f);
        // One round for the roll at the top and one for the bottom. The darker oval near the right
        // end, 130 from the centre, shows the end of the roll.
        foreach (var (x, y) in new[] { (4f, 62f), (-10f, 446f) })
        {
            ink.Paint(Form.Box(x - 142, y - 24, x + 142, y + 24, 20), paper.Darker(0.15f), Detail);
            ink.Paint(Form.Oval(x + 130, y, 14, 23), paper.Darker(0.5f), Trim);
        }
        // The ribbon hangs over the lower roll, so it follows that loop, and the seal then covers
        // the ribbon's upper edge.
        ink.Paint(Form.Poly(70, 390, 54, 450, 74, 440, 88, 456, 96, 390), Brick, Trim);
        ink.Paint(Form.Oval(80, 382, 28, 28).Wobble(1, 3, 14), Brick, Detail);
        ink.Contour(Form.Oval(80, 382, 15, 15), 3.5f);
        Face(ink, b, -6, 170, 31, paper, Brick);
        Wear(ink, b, 0, 48, 0.9f);
    };

    /// <summary>It flaps its covers like wings.</summary>
    public static void OpenBook(Ink ink, Beast b)
    {
        Tone cover = b.Pick(Teal, Wine, Dusk);
        using var _ = Standing(ink, 130);
        // The ribbon is drawn before the covers, which hide its upper end at y = 330.
        ink.Limb(Brick, 13, 11, 0, 0, 330, -14, 390, 16, 420, -10, 456);
        foreach (int s in Sides)
        {
            // Multiplying x by s mirrors one wing onto the other, with the spine fixed at x = 0.
            // The cover goes first; each leaf after it is narrower and higher, the outer corners
            // moving from 208 to 194 to 180, so the edges below stay visible.
            ink.Paint(Form.Poly(0, 150, s * 226, 90, s * 214, 330, 0, 376), cover, Mass);
            for (int leaf = 0; leaf < 3; leaf++)
                ink.Paint(Form.Blob(0, 146, 0, 146, s * 80, 92 - leaf * 9, s * (208 - leaf * 14), 80 - leaf * 16,
                    s * (208 - leaf * 14), 80 - leaf * 16, s * (198 - leaf * 10), 312 - leaf * 9, s * (198 - leaf * 10), 312 - leaf * 9,
                    s * 80, 320 - leaf * 5, 0, 360, 0, 360), Parchment, Detail);
            for (int line = 0; line < 6; line++)
                ink.Stroke(Form.Line(s * 112, 104 + line * 32, s * 164, 92 + line * 32).Wobble(line, 3, 9), 5, InkSoft, 0.8f, 0.6f);
        }
        // The face straddles the spine, so it has to wait until both wings are done.
        Face(ink, b, 0, 186, 36, Parchment, Brick);
    }

    /// <summary>
    /// Builds a closed book seen slightly from the side: back cover, page block, front cover, then
    /// the metalwork.
    /// </summary>
    public static void Tome(Ink ink, Beast b)
    {
        Tone cover = b.Pick(Walnut, Plum, Fir);
        using var _ = Standing(ink);
        ThinLegs(ink, 60, 410, Iron);
        ThinArms(ink, b, 136, 280, cover, Gear.Quill);
        // The three layers end at different right edges: the back cover near 150, the pages near
        // 138 and the front cover at 96. The strip between 96 and 138 is where the page edges
        // show.
        ink.Paint(Form.Poly(-110, 84, 146, 70, 150, 400, -100, 414), cover.Darker(0.4f), Detail);
        ink.Paint(Form.Poly(-110, 96, 136, 84, 138, 394, -100, 404), Parchment, Detail);
        ink.Strands(Form.Line(106, 100, 108, 396), Form.Line(128, 92, 130, 390), 3, 3.6f, Oak);
        ink.Paint(Form.Box(-140, 96, 96, 426, 16), cover, Mass);
        for (int i = 0; i < 4; i++)
            ink.Metal(Form.Box(-146, 128 + i * 82, -112, 146 + i * 82, 7), Brass, Trim);
        ink.Contour(Form.Box(-98, 116, 78, 406, 12), 4, Gold);
        // The clasp runs from the front cover across the pages to the back cover, so it must come
        // after them all. The gem sits at its mid-height, (340 + 372) / 2 = 356.
        ink.Metal(Form.Box(64, 340, 152, 372, 8), Brass, Trim);
        ink.Gem(74, 356, 12, Brick);
        Face(ink, b, -12, 208, 29, cover, Ochre);
        Wear(ink, b, -6, 96);
    }

    /// <summary>Monster 553: "The Bull of Excommunication".</summary>
    public static void Decree(Ink ink, Beast b)
    {
        Tone paper = Parchment, lead = Hex(0x8C5048);
        using var _ = Standing(ink, 170);
        ThinLegs(ink, 70, 430, lead);
        ink.Paint(Form.Blob(-150, 70, -150, 70, 150, 60, 150, 60, 130, 240, 150, 420, 150, 420, -146, 430, -146, 430, -130, 250), paper, Mass);
        // Thirteen lines fill the whole sheet, from y = 104 to 404, although the seal later covers
        // the middle; the ends of the lines remain visible around it.
        for (int i = 0; i < 13; i++)
            ink.Stroke(Form.Line(-112, 104 + i * 25, 0, 100 + i * 25, 114 - i % 3 * 30, 102 + i * 25).Wobble(i, 3, 9), 5, InkSoft, 0.8f, 0.6f);
        foreach (float y in new[] { 62f, 430 })
            ink.Paint(Form.Box(-172, y - 22, 172, y + 22, 18), paper.Darker(0.2f), Detail);
        // Ribbons, horns and ears start inside the area of the seal, which is painted next and
        // hides their inner ends.
        foreach (int side in Sides)
        {
            ink.Paint(Form.Poly(side * 20, 330, side * 70, 430, side * 44, 424, side * 24, 444), Brick, Detail);
            ink.Horn(Form.Line(side * 70, 180, side * 150, 176, side * 164, 96), 24, Bone, 3);
            ink.Paint(Form.Blob(side * 84, 206, side * 144, 200, side * 150, 240, side * 90, 246), lead.Darker(0.2f), Detail);
        }
        // The seal shows the bull who issued it.
        ink.Paint(Form.Oval(0, 256, 122, 118).Wobble(3, 6, 30), lead, Mass);
        ink.Contour(Form.Oval(0, 256, 100, 97), 5, lead.Dark);
        Eyes(ink, b, -4, 222, 32, lead, Ochre);
        // The muzzle goes on the seal first, then the nostrils, then the ring hanging below them;
        // each needs the one before as its ground.
        ink.Paint(Form.Oval(-4, 300, 64, 36), lead.Lighter(0.6f), Detail);
        Nostrils(ink, -4, 292, 25, 9, 7);
        ink.Hoop(Form.Oval(-4, 326, 19, 21), 13, 7, Gold);
        Wear(ink, b, 0, 140, 0.95f);
    }

    /// <summary>Monster 497: "The Contract".</summary>
    public static void Contract(Ink ink, Beast b)
    {
        Tone paper = Cream;
        using var _ = Standing(ink, 210);
        // A curled end of the paper, drawn first so that the sheets and the mouth lie over it.
        ink.Paint(Form.Blob(90, 380, 90, 380, 160, 400, 236, 380, 244, 440, 190, 462, 130, 440, 90, 450), paper.Darker(0.35f), Mass);
        ink.Contour(Form.Oval(206, 420, 24, 22), 5);
        ThinArms(ink, b, 110, 220, paper.Darker(0.2f), Gear.Quill);
        ink.Paint(Form.Blob(-124, 40, -124, 40, 126, 34, 126, 34, 110, 160, 130, 300, 130, 300, -130, 306, -130, 306, -112, 170), paper, Mass);
        for (int i = 0; i < 2; i++)
            ink.Stroke(Form.Line(-80, 84 + i * 26, 0, 80 + i * 26, 80 - i * 40, 84 + i * 26).Wobble(i, 4, 12), 9, InkSoft, 0.8f, 0.6f);
        Eyes(ink, b, -6, 190, 34, paper, Brick);
        // Below the signature it is perforated, and opens.
        ink.Maw(Form.Blob(-146, 290, -146, 290, 0, 306, 146, 284, 146, 284, 150, 400, 60, 420, -70, 424, -150, 404), 11, 10, 40);
        // The lower strip covers the bottom of the mouth, as the mouth covered the lower edge of
        // the upper sheet. The gap between the two pieces of paper becomes the jaws.
        ink.Paint(Form.Blob(-156, 396, -156, 396, 0, 430, 154, 390, 154, 390, 150, 470, 150, 470, -150, 472, -150, 472), paper, Mass);
        // The fine print sags less with each line, by 14, 11 and 8 in the middle, as it nears the
        // flat bottom edge.
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(-120, 430 + i * 12, 0, 444 + i * 9, 120, 428 + i * 12).Wobble(i, 2, 5), 3, InkSoft, 0.9f, 0.9f);
        Wear(ink, b, 0, 44);
    }

    /// <summary>Monster 487: "The Forbidden Pages".</summary>
    public static void LoosePages(Ink ink, Beast b)
    {
        // Cast before the pose is opened, so this position is in the surface's own coordinates,
        // while the pages below are placed relative to x = 256.
        ink.CastShadow(262, 470, 170, 18, 0.4f);
        using var _ = ink.Posed(256, 0);
        (float X, float Y, float Turn, float Size, Temper Temper)[] pages =
        [
            (130, 110, 24, 0.6f, Temper.Startled), (-140, 130, -28, 0.66f, Temper.Sleepy), (170, 300, 14, 0.7f, Temper.Mad),
            (-150, 340, -12, 0.74f, Temper.Worried), (10, 250, 4, 1.1f, b.Temper)
        ];
        // Pages are drawn in array order, so the large one, last in the list, lies on top. It
        // keeps the Beast's temper; the others have fixed ones.
        foreach (var (x, y, turn, size, temper) in pages)
        {
            // Closed after each page, so position, turn and size apply to that page alone.
            using var page = ink.Posed(x, y, turn, size);
            ink.Paint(Form.Blob(-80, -110, -80, -110, 0, -124, 84, -104, 84, -104, 76, 0, 90, 110, 90, 110, 0, 96, -76, 118, -76, 118, -88, 0),
                Parchment, Mass);
            // The zigzag points give the left edge its torn look and cover the smooth edge painted
            // before.
            ink.Paint(Form.Poly(-82, -108, -94, -70, -76, -40, -96, 0, -78, 40, -92, 80, -76, 116, -64, 60, -66, -60), Cream, Trim);
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(-44, 62 + i * 16, 10, 58 + i * 16, 62 - i * 20, 62 + i * 16).Wobble(i, 3, 9), 5, InkSoft, 0.8f, 0.6f);
            // The copy made by with changes the temper for this face only. Its coordinates are
            // local to the page, so it shrinks and turns with it.
            Face(ink, b with { Temper = temper }, 4, -36, 26, Parchment, Brick);
        }
    }
}
