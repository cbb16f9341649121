/*
 * Draws monsters made of signs, lists and office or door fittings, one static method per monster.
 * Each opens a Standing scope and builds its figure from back to front: limbs that belong behind
 * come first, then the panel or sheet, then writing, eyes and mouth. Rows of writing are computed
 * from a loop index, which also varies their length. Eyes and Maw are called separately where the
 * layout needs them apart, and Wear comes last.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Signs, lists and files that have come alive.</summary>
internal static class Notices
{
    /// <summary>Monster 407: "The House Rules".</summary>
    public static void Rules(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 170);
        // The cord ends near y = 95, below the top edge of the board at 86, so the board covers
        // them and the cord seems to hang from behind.
        ink.Stroke(Form.Line(-90, 96, 4, 26, 96, 94), 7, Leather, 1, 1);
        ink.Rivet(4, 28, 13, Iron);
        ThinLegs(ink, 70, 420, Walnut);
        ThinArms(ink, b, 140, 250, Walnut);
        ink.Paint(Form.Box(-152, 86, 152, 430, 6), Walnut, Mass);
        ink.Paint(Form.Box(-124, 114, 124, 402, 3), Parchment, Detail);
        ink.Paint(Form.Box(-72, 126, 72, 146, 8), Brick, Trim);
        Eyes(ink, b, -4, 194, 30, Parchment, Brick);
        // Two rows 24 apart, the second 40 shorter on the right. There is no room for a third: it
        // would land at about y = 290, on the upper edge of the mouth.
        for (int row = 0; row < 2; row++)
        {
            ink.Rivet(-98, 242 + row * 24, 7, Brick);
            ink.Stroke(Form.Line(-78, 244 + row * 24, 0, 240 + row * 24, 96 - row * 40, 244 + row * 24).Wobble(row, 3, 9), 6, InkSoft, 0.8f, 0.6f);
        }
        ink.Maw(Form.Blob(-108, 290, -108, 290, 0, 298, 108, 288, 108, 288, 92, 366, 0, 386, -92, 368), 7, 6, 27);
        // A translucent glare laid over the eyes and writing. Its corners lie within the paper's
        // edges, so it needs no clip.
        ink.Fill(Form.Poly(-124, 230, 40, 114, 80, 114, -124, 262), Fade(Cream, 0.3f));
        Wear(ink, b, 0, 90, 0.9f);
    }

    /// <summary>Monster 197: "Ivan the Single-Minded".</summary>
    public static void OneWay(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 170);
        // The added 20 shifts both legs towards the middle of the board, so their tops stand at x
        // = -34 and 74.
        foreach (int side in Sides)
        {
            Tone post = ((Tone)Oak).Darker(side < 0 ? 0.25f : 0);
            ink.Limb(post, 22, 20, 2, side * 54 + 20, 280, side * 66 + 20, 380, side * 62 + 20, 450);
            ink.Boot(side * 62 + 20, 472, 60, Bog);
        }
        ink.Limb(Oak, 24, 18, 5, 130, 210, 196, 270, 130, 320);
        ink.Fist(122, 322, 36, Oak, 20);
        // The arrowhead's straight edge at x = -40 is hidden by the board, which starts at x = -60
        // and is painted after it.
        ink.Paint(Form.Poly(-40, 32, -40, 368, -236, 200), Pine, Mass);
        ink.Paint(Form.Poly(-54, 76, -54, 324, -204, 200), Brick, Detail);
        ink.Board(new(new(196, 300), new(190, 84), new(-60, 96), new(-60, 306)), Pine, Mass);
        foreach (var (x, y) in new[] { (166f, 108f), (168f, 278f) })
            ink.Rivet(x, y, 10, Iron);
        Eyes(ink, b, 36, 168, 36, Pine, Moss);
        ink.Maw(Form.Blob(-36, 244, -36, 244, 40, 254, 120, 240, 120, 240, 90, 282, 0, 286), 5, 3, 18);
        // The arm that points the same way.
        ink.Limb(Oak, 24, 17, 5, -20, 320, -110, 372, -180, 344);
        ink.Fist(-186, 338, 35, Oak, 0);
        // A single finger leading left from the fist, drawn after the board so that it stays in
        // front of it.
        ink.Limb(Oak, 11, 9, 0, -206, 328, -246, 326);
        Wear(ink, b, 66, 92, 1.05f);
    }

    /// <summary>Monster 447: "The Black List".</summary>
    public static void BlackList(Ink ink, Beast b)
    {
        Tone paper = Hex(0x504858);
        using var _ = Standing(ink, 220);
        // The trailing end of the list is painted before the main sheet, which covers the place
        // where they meet.
        ink.Paint(Form.Blob(-80, 400, 70, 400, 150, 420, 220, 400, 220, 400, 226, 452, 130, 470, -20, 466, -100, 440), paper.Darker(0.3f), Mass);
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(60 + i * 34, 424 + i % 2 * 4, 66 + i * 34, 454), 5, Linen, 0.7f, 0.6f);
        ink.Paint(Form.Oval(220, 426, 21, 30), paper, Detail);
        ink.Contour(Form.Oval(220, 426, 9, 14), 4, Linen);
        ThinArms(ink, b, 96, 230, paper.Lighter(0.2f), Gear.Quill);
        ink.Paint(Form.Blob(-112, 40, -112, 40, 116, 30, 116, 30, 92, 170, 116, 300, 96, 430, 96, 430, -20, 452, -120, 424, -120, 424, -92, 300,
            -112, 170), paper, Mass);
        Face(ink, b, -4, 120, 30, paper, Brick);
        // Seven names 27 apart, from y = 226 to 388. The right ends cycle through 70, 40 and 10,
        // except for the row at i = 4, which reaches 76.
        for (int i = 0; i < 7; i++)
        {
            bool isYou = i == 4;
            var name = Form.Line(-72, 226 + i * 27, -10, 222 + i * 27, isYou ? 76 : 70 - i % 3 * 30, 225 + i * 27).Wobble(i, 3, 9);
            ink.Stroke(name, isYou ? 9 : 6, isYou ? Candle : Linen, 0.8f, 0.6f);
            // The underlines sit 12 and 20 below the name, in the gap before the next row: for i =
            // 4 at y = 346 and 354, with the name at 334 and the next at 361.
            if (isYou)
                foreach (float y in new[] { 238f, 246 })
                    ink.Stroke(Form.Line(-78, y + i * 27, 0, y - 3 + i * 27, 80, y + i * 27), 5, Ember, 0.6f, 0.3f);
        }
        ink.Paint(Form.Box(-138, 18, 140, 58, 18), paper.Lighter(0.15f), Detail);
        Wear(ink, b, 0, 26, 0.9f);
    }

    /// <summary>Monster 258: "Legal".</summary>
    public static void Binder(Ink ink, Beast b)
    {
        Tone cover = Hex(0x4C5C74);
        using var _ = Standing(ink, 190);
        ThinLegs(ink, 70, 420, Soot);
        ThinArms(ink, b, 106, 260, cover, Gear.Hammer);
        ink.Paint(Form.Box(-108, 318, 112, 428, 10), cover, Mass);
        ink.Maw(Form.Box(-100, 268, 104, 350, 8), 6, 5, 24);
        // Its leaves are its tongue.
        for (int leaf = 0; leaf < 3; leaf++)
        {
            // Each later leaf is shorter and narrower, so the earlier ones show beneath it: low
            // runs 440, 424, 408 and right runs 30, 10, -10.
            float low = 440 - leaf * 16, left = -90 + leaf * 4, right = 30 - leaf * 20;
            ink.Paint(Form.Blob(-60, 330, 56, 326, 56, 326, right + 12, low - 48, right, low, right, low, left, low - 10, left, low - 10, -70, 380),
                leaf % 2 == 0 ? Parchment : Cream, Trim);
        }
        // The upper cover overlaps the top of the mouth, from y = 268 to 296, so the binder
        // appears to bite from under it.
        ink.Paint(Form.Box(-112, 40, 116, 296, 10), cover, Mass);
        ink.Paint(Form.Box(-84, 74, 88, 196, 6), Cream, Detail);
        Eyes(ink, b, -2, 140, 29, Cream, Brick);
        ink.Metal(Form.Oval(2, 244, 28, 28), Silver, Detail);
        // Palette.Ink is written in full because Ink is also the type of the drawing surface.
        ink.Fill(Form.Oval(2, 244, 15, 15), Palette.Ink);
        Wear(ink, b, 0, 46, 0.95f);
    }

    /// <summary>Monster 404: "The Peephole".</summary>
    public static void Peephole(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 130);
        ThinLegs(ink, 46, 400, Iron);
        ThinArms(ink, b, 120, 300, Brass);
        ink.Metal(Form.Blob(20, 196, 20, 196, 150, 216, 150, 216, 164, 280, 150, 340, 150, 340, 20, 376), Brass, Mass);
        // Four ridges narrow with the tube: each step moves 17 to the right and pulls both ends in
        // by 3.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(84 + i * 17, 208 + i * 3, 96 + i * 17, 280, 84 + i * 17, 352 - i * 3), 5, null, 0.7f, 0.7f);
        // The cover that somebody used to push aside.
        using (ink.Posed(-10, 156, b.Mood == Mood.Hurt ? -40 : -118))
            ink.Metal(Form.Blob(0, -14, 34, 30, 40, 90, 0, 124, -40, 90, -34, 30), Brass, Detail);
        // Painted over the swinging cover, so only the part that reaches past the rim is seen. The
        // pivot at y = 156 lies just inside the rim, whose top is at 152.
        ink.Metal(Form.Oval(-10, 286, 134, 134), Brass, Mass);
        // 1.571 is about a quarter turn and 0.785 an eighth, which puts the rivets on the
        // diagonals, the first near (71, 367). The radius of 114 keeps them between the dark glass
        // at 92 and the rim at 134.
        for (int i = 0; i < 4; i++)
            ink.Rivet(-10 + 114 * MathF.Cos(i * 1.571f + 0.785f), 286 + 114 * MathF.Sin(i * 1.571f + 0.785f), 8, Iron);
        ink.Paint(Form.Oval(-10, 286, 92, 92), Night, Detail);
        b.Eye(ink, -12, 286, 74, Brass, Moss, 1, 0.12f);
        ink.Fill(Form.Blob(-76, 270, -60, 226, -16, 208, -40, 234, -60, 272), Fade(Cream, 0.6f));
        // Marks the pivot of the cover, and has to come after the disc that would hide it.
        ink.Rivet(-10, 158, 13, Gold);
        Wear(ink, b, -10, 150, 0.9f);
    }
}
