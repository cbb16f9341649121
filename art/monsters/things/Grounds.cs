/*
 * Draws living stonework, trees and ground features on an Ink surface, using the Beast for temper
 * and extras. A creature method opens a Standing scope for its whole run and then paints from back
 * to front, so moving a statement changes what hides what. Several shapes are built around the
 * origin and then turned and moved into place. Features supplies the common parts such as Face,
 * Eyes and Wear, and the private Thorny serves Bramble alone. No state is held between calls.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Steps, stones and trees that have come alive.</summary>
internal static class Grounds
{
    /// <summary>Monster 195: "Keystone".</summary>
    public static void Arch(Ink ink, Beast b)
    {
        Tone stone = Hex(0x8894A4);
        using var _ = Standing(ink, 220);
        foreach (int side in Sides)
        {
            // Stacks three blocks upwards from y 396. They are 54 high but step by 52, so each
            // overlaps the one below by 2 and no gap shows. The left pier is darker, and i + side
            // varies the wobble from block to block within a pier.
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Box(side * 158 - 50, 396 - i * 52, side * 158 + 50, 450 - i * 52, 9).Wobble(i + side, 3),
                    stone.Darker(side < 0 ? 0.2f : 0), Mass);
            ink.Paw(side * 158 - 6, 472, 104, stone);
            // The wedge is built pointing up from the origin, between radius 94 and 212, turned by
            // 27, 54 or 81 degrees, and only then moved to the arch's centre at (0, 300). Moving
            // it first would swing it about the wrong point. The loop starts at 1 because the top
            // place belongs to the keystone.
            for (int i = 1; i < 4; i++)
                ink.Paint(Form.Poly(-48, -212, 48, -212, 25, -94, -25, -94).Turn(side * i * 27, 0, 0).Move(0, 300), stone.Darker(i % 2 * 0.2f),
                    Mass);
            ink.Limb(stone, 19, 17, 3, side * 190, 220, side * 236, 250, side * 226, 180);
            ink.Hand(side * 226, 160, 36, stone, side < 0 ? 70 : 110);
        }
        // The keystone is painted after its neighbours and is larger than they are, reaching from
        // about y 50 to 248 where a wedge would span 88 to 206. This gives room for the face.
        ink.Paint(Form.Poly(-92, 56, 92, 50, 62, 244, -58, 248).Wobble(3, 3), stone.Lighter(0.4f), Mass);
        Face(ink, b, -4, 122, 32, stone, Ochre);
        Wear(ink, b, 0, 62, 0.9f);
    }

    /// <summary>Monster 205: "Old Cobble".</summary>
    public static void Cobbles(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 210);
        (float X, float Y, float Width, float Height)[] stones =
        [
            (-180, 440, 54, 34), (180, 438, 58, 36), (-84, 438, 66, 38), (78, 440, 70, 36), (-206, 330, 44, 40), (206, 322, 46, 42),
            (-222, 246, 34, 34), (222, 236, 36, 35), (-134, 366, 66, 46), (134, 364, 68, 48), (0, 380, 82, 50), (-120, 270, 72, 56),
            (122, 268, 72, 58), (0, 214, 138, 124)
        ];
        // Stones are painted in list order, so later entries lie in front, and the large head
        // stone has to stay last. The index also picks one of three greys and varies the wobble,
        // so inserting an entry changes the look of those after it.
        for (int i = 0; i < stones.Length; i++)
        {
            var (x, y, width, height) = stones[i];
            Tone stone = i % 3 == 0 ? Hex(0x8C8890) : i % 3 == 1 ? Hex(0x7C8488) : Hex(0x988C80);
            ink.Paint(Form.Oval(x, y, width, height, 0.2f).Wobble(i, 3, 24), stone, Mass);
            // A highlight on the upper left, scaled to the stone. On the head, 138 by 124 around
            // (0, 214), it runs from (-69, 152) to about (-14, 135).
            ink.Stroke(Form.Line(x - width * 0.5f, y - height * 0.5f, x - width * 0.1f, y - height * 0.64f), 6, Fade(Cream, 0.5f), 0.6f, 0.6f);
        }
        foreach (var (x, y, size) in new[] { (-60f, 324f, 22f), (70f, 326f, 18f), (-180f, 396f, 20f), (150f, 312f, 16f) })
            ink.Foliage(Form.Oval(x, y, size * 1.7f, size), Moss, 12, Trim);
        Face(ink, b, -6, 184, 38, Hex(0x988C80), Ember);
        // This strip of moss crosses the head below the eyes and must follow Face to lie over it
        // like a moustache.
        ink.Foliage(Form.Blob(-88, 244, -40, 226, -6, 236, 30, 226, 80, 242, 40, 256, -6, 248, -50, 258), Moss, 14, Trim);
        Wear(ink, b, 0, 112, 1.15f);
    }

    /// <summary>Monster 215: "Foundation Fred".</summary>
    public static void Footing(Ink ink, Beast b)
    {
        // The local brick and the palette's Brick differ only in their first letter and are both
        // used below: the body, limbs and chimney take the local tone, the little roof takes the
        // palette one.
        Tone brick = Hex(0xA4664C), wall = Linen;
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Box(74, -20, 104, 40, 4), brick, Detail);
        Puff(ink, 92, -36, 22, Cream);
        ink.Paint(Form.Poly(-120, 74, 126, 60, 120, 190, -118, 194), wall, Mass);
        foreach (float x in new[] { -72f, 60 })
            ink.Paint(Form.Box(x - 24, 106, x + 24, 152, 4), Candle, Detail);
        ink.Paint(Form.Box(-24, 116, 20, 192, 5), Teal, Detail);
        // The roof comes after the chimney and wall to hide the chimney's foot at y 40 and the
        // wall's upper edge.
        ink.Paint(Form.Poly(-156, 88, -10, -40, 154, 72), Brick, Mass);
        foreach (int side in Sides)
        {
            ink.Limb(brick, 25, 20, 7, side * 150, 300, side * 212, 280, side * 174, 200);
            ink.Hand(side * 166, 184, 46, brick, 90);
            ink.Boot(side * 84, 472, 70, Bog);
        }
        ink.Masonry(Area(-164, 200, 166, 440), brick, 6, 64, Mass);
        // This ledge spans y 188 to 218 and covers the seam where the house ends at about 192 and
        // the masonry begins at 200.
        ink.Paint(Form.Box(-182, 188, 184, 218, 7), Stone, Detail);
        Face(ink, b, -8, 284, 39, brick, Ochre);
    }

    /// <summary>Monster 231: "The Family Tree".</summary>
    public static void FamilyTree(Ink ink, Beast b)
    {
        Tone bark = Hex(0x7C5840);
        (float X, float Y, SKColor Skin, Temper Temper)[] kin =
        [
            (-170, 150, Hex(0x9CB07C), Temper.Worried), (-92, 50, Hex(0xE0B090), Temper.Sleepy), (96, 44, Hex(0xB48CA8), Temper.Startled),
            (174, 148, Hex(0xD8A478), Temper.Mad)
        ];
        using var _ = Standing(ink, 190);
        foreach (var (x, y) in new[] { (-120f, 110f), (120f, 104f), (0f, 60f) })
            ink.Foliage(Form.Oval(x, y, 112, 78), Moss, 34, Mass);
        Wear(ink, b, 0, -4, 0.85f);
        // Branches run from the trunk to 30 below the centre of each portrait, a point the frame
        // covers later. For the relative at (-170, 150) the branch passes (-102, 200) and ends at
        // (-170, 180). They need a loop of their own, since the trunk must cover their roots
        // before the frames go on.
        foreach (var (x, y, _, _) in kin)
            ink.Limb(bark, 26, 9, 2, 0, 260, x * 0.6f, 200, x, y + 30);
        ink.Paint(Form.Blob(-70, 180, 70, 180, 84, 300, 100, 410, 176, 464, 176, 464, 60, 450, 0, 468, -60, 450, -176, 464, -176, 464, -100, 410,
            -84, 300), bark, Mass);
        Face(ink, b, -8, 286, 34, bark, Ochre);
        foreach (var (x, y, skin, temper) in kin)
        {
            ink.Metal(Form.Oval(x, y, 52, 60), Gold, Mass);
            ink.Paint(Form.Oval(x, y, 38, 46), Teal, Trim);
            ink.Paint(Form.Oval(x, y + 5, 28, 33), skin, Trim);
            // Only the temper is replaced, in a copy, so relatives keep the other traits of the
            // beast while each wears its own expression. The mouth drawn next is higher in the
            // middle than at its ends, which gives them all a slight frown.
            Eyes(ink, b with { Temper = temper }, x, y, 10, skin, Walnut);
            ink.Stroke(Form.Line(x - 11, y + 22, x, y + 19, x + 11, y + 23), 4, null, 0.8f, 0.8f);
        }
    }

    /// <summary>Monster 221: "Crown of Thorn Hill".</summary>
    public static void Bramble(Ink ink, Beast b)
    {
        Tone hill = Hex(0x7C9450), vine = Hex(0x5C4440);
        using var _ = Standing(ink, 230);
        ink.Paint(Form.Blob(-236, 466, -236, 466, -200, 350, -130, 220, 0, 170, 130, 216, 200, 350, 236, 466, 236, 466).Tufts(4, 36, 9, 0, -0.4f),
            hill, Mass);
        Thorny(ink, vine, -190, 420, -250, 330, -190, 290, -200, 230);
        Thorny(ink, vine, 190, 420, 250, 330, 194, 290, 206, 230);
        // Five canes rise from the hill like the points of a crown. The squared terms lower the
        // outer ones: the tips lie at y 26 in the middle, 41 beside it and 86 at the edges.
        for (int i = -2; i <= 2; i++)
            Thorny(ink, vine, i * 56 - 30, 200, i * 64, 120, i * 76, 70 + i * i * 10, i * 84 + 8, 26 + i * i * 15);
        Thorny(ink, vine, -150, 220, -60, 170, 40, 196, 150, 216);
        Thorny(ink, vine, -146, 190, -40, 200, 60, 166, 148, 190);
        // Roses go on after the canes to cover their crossings. Adding 200 to x keeps the first
        // argument of Tufts positive and different for each rose: 70, 200 and 334.
        foreach (var (x, y) in new[] { (-130f, 186f), (0f, 176f), (134f, 190f) })
        {
            ink.Paint(Form.Oval(x, y, 30, 28).Tufts((int)x + 200, 24, 6, round: true), Brick, Detail);
            ink.Stroke(Form.Line(x - 13, y + 5, x - 6, y - 13, x + 13, y - 5, x + 2, y + 9), 5, Wine, 0.8f, 0.5f);
        }
        Face(ink, b, -8, 296, 42, hill, Brick);
    }

    /// <summary>
    /// Draws one cane through the given points, read as x and y pairs from root to tip. The order
    /// matters, because the ribbon narrows from 14 at the first point to 5 at the last.
    /// </summary>
    private static void Thorny(Ink ink, Tone vine, params ReadOnlySpan<float> line)
    {
        var stem = Form.Line(line);
        // Five thorns sit at sixths of the length, leaving both ends bare, and alternate between
        // the two sides. Each is turned to the cane's direction at the origin and then moved
        // there. They precede the ribbon, which hides their bases.
        for (int i = 1; i < 6; i++)
        {
            var (at, angle) = stem.Along(i / 6f);
            ink.Paint(Form.Poly(-11, 4, 4, i % 2 == 0 ? -30 : 30, 11, 0).Turn(angle, 0, 0).Move(at.X, at.Y), Bone, Trim);
        }
        ink.Paint(Form.Ribbon(stem.Resample(20), t => 14 - 9 * t), vine, Detail);
    }

    /// <summary>Monster 225: "Doorstep".</summary>
    public static void Doorstep(Ink ink, Beast b)
    {
        Tone stone = Hex(0x948C9C);
        using var _ = Standing(ink, 230);
        ink.Paint(Form.Blob(-90, 290, -90, 290, -90, 90, -60, 30, 0, 10, 60, 30, 90, 90, 90, 290, 90, 290), Teal, Mass);
        foreach (float x in new[] { -30f, 30 })
            ink.Stroke(Form.Line(x, 40, x, 280), 5, null, 1, 1);
        ink.Rivet(64, 200, 11, Gold);
        Eyes(ink, b, -4, 130, 37, Teal, Ochre);
        ink.Paint(Form.Box(-124, 276, 124, 334, 7), stone, Mass);
        ink.Paint(Form.Box(-226, 412, 226, 470, 7), stone, Mass);
        // The mouth fills the space between the two steps and overlaps both edges slightly, from y
        // 330 to 418, so it must follow them.
        ink.Maw(Form.Poly(-176, 330, 176, 330, 190, 418, -190, 418), 9, 8, 38);
        // The mat hangs out like a tongue.
        var mat = Form.Blob(-70, 380, -70, 380, 70, 380, 70, 380, 96, 476, 96, 476, 0, 486, -96, 476, -96, 476);
        // The mat starts at y 380 inside the mouth and falls to 486 across the lower step, so it
        // has to come after both.
        ink.Paint(mat, Rose, Detail);
        ink.Stroke(Form.Line(0, 386, 2, 476), 7, Wine, 0.8f, 0.4f);
        Wear(ink, b, 0, 26);
    }

    /// <summary>Monster 529: "Paving Stone".</summary>
    public static void Slab(Ink ink, Beast b)
    {
        Tone stone = Hex(0xA09888);
        using var _ = Standing(ink, 200);
        foreach (int side in Sides)
        {
            ink.Paw(side * 90, 472, 96, stone.Darker(0.2f));
            ink.Limb(stone, 26, 25, 4, side * 150, 230, side * 220, 290, side * 214, 350);
            ink.Fist(side * 212, 374, 38, stone, side * 90);
        }
        // A darker slab, offset to the right behind the face, shows as the stone's thickness. The
        // two outlines must keep this offset when either is changed.
        ink.Paint(Form.Poly(-150, 40, 190, 26, 196, 430, -150, 446).Wobble(3, 4, 50), stone.Darker(0.5f), Mass);
        var face = Form.Poly(-172, 54, 160, 42, 166, 440, -172, 452).Wobble(2, 4, 50);
        ink.Paint(face, stone, Mass);
        // Children have been at him with chalk.
        foreach (var (x, y) in new[] { (-62f, 90f), (62f, 84f) })
            ink.Contour(Form.Box(x - 58, y - 34, x + 58, y + 50, 3).Wobble(1, 3), 7, Cream);
        ink.Contour(Form.Box(-58, 348, 62, 436, 3).Wobble(2, 3), 7, Cream);
        // This stroke and the next two write the digits 2, 3 and 1 into the chalk squares: 2 and 3
        // above, 1 in the lower one. Points where the line turns sharply are listed twice.
        ink.Stroke(Form.Line(-78, 84, -62, 72, -48, 86, -78, 116, -78, 116, -46, 116), 7, Cream, 1, 1);
        ink.Stroke(Form.Line(46, 74, 74, 74, 74, 74, 58, 90, 58, 90, 78, 102, 46, 114), 7, Cream, 1, 1);
        ink.Stroke(Form.Line(-8, 380, 4, 368, 4, 368, 4, 416), 7, Cream, 1, 1);
        ink.Stroke(Form.Line(-140, 330, -110, 352, -110, 352, -116, 390, -116, 390, -84, 420), 6, stone.Dark, 0.6f, 0.3f);
        Face(ink, b, -4, 220, 37, stone, Brick);
        Wear(ink, b, 0, 46, 1.05f);
    }

    /// <summary>Monster 211: "The Splintered Judge".</summary>
    public static void Stump(Ink ink, Beast b)
    {
        Tone bark = Hex(0x6C5448), wood = Hex(0xE0B878);
        using var _ = Standing(ink, 190);
        var trunk = Form.Poly(-120, 440, -116, 120, -80, 30, -64, 130, -40, -10, -14, 120, 20, 40, 40, 140, 84, 66, 104, 150, 118, 440);
        // The pale wood is painted first, shifted by (12, -6), and the bark then covers it from
        // about y 160 down. Only the splintered points above remain visible.
        ink.Paint(trunk.Move(12, -6), wood, Mass);
        ink.Paint(Form.Blob(-116, 180, -90, 160, -60, 190, -20, 160, 30, 186, 70, 164, 116, 190, 116, 190, 120, 400, 190, 466, 190, 466, 60, 450,
            0, 468, -60, 450, -190, 466, -190, 466, -122, 400), bark, Mass);
        foreach (var (x, y) in new[] { (-90f, 420f), (84f, 410f), (96f, 220f) })
            ink.Stroke(Form.Line(x, y - 40, x + 6, y, x - 4, y + 34), 6, bark.Dark, 0.5f, 0.2f);
        ThinArms(ink, b, 112, 290, bark, Gear.Hammer);
        Face(ink, b, -6, 272, 36, bark, Fel);
        // Placed at y 200, near the upper edge of the bark, and not on the splinters, which reach
        // above y 0.
        Wear(ink, b, 0, 200, 1.05f);
    }

    /// <summary>Monster 237: "Old One-Lens".</summary>
    public static void Lighthouse(Ink ink, Beast b)
    {
        Tone wall = Cream;
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
        {
            // The light beams widen from the lamp out to 250 and come first, so that the lantern
            // room, 62 wide to either side, covers their inner ends at 44.
            ink.Fill(Form.Poly(side * 44, 96, side * 250, 40, side * 250, 150), Fade(Candle, 0.6f));
            ink.Limb(Brick, 22, 19, 3, side * 84, 280, side * 160, 310, side * 176, 240);
            ink.Hand(side * 178, 220, 38, Linen, side < 0 ? 72 : 108);
        }
        ink.Paint(Form.Blob(-190, 470, -190, 470, -150, 410, -60, 420, 0, 396, 80, 418, 160, 412, 196, 470, 196, 470).Wobble(2, 6), Slate, Mass);
        var tower = Form.Poly(-76, 160, 76, 160, 112, 430, -112, 430);
        ink.Paint(tower, wall, Mass);
        // The stripes run from -130 to 130, past the tower's widest half width of 112, and are
        // trimmed to its slope by the scope. They leave plain wall between about y 244 and 360,
        // where the mouth is placed.
        using (ink.Within(tower))
            foreach (float y in new[] { 190f, 370 })
                ink.Fill(Form.Poly(-130, y, 130, y - 10, 130, y + 44, -130, y + 54), Brick);
        ink.Paint(Form.Box(-62, 46, 62, 148, 8), Candle, Mass);
        // A single eye fills the lantern while the mouth sits far below on the tower, so the two
        // are drawn separately and not through Face.
        b.Eye(ink, -2, 96, 44, Brick, Teal, 1, 0.2f);
        ink.Stroke(Form.Line(-50, 52, 0, 40, 50, 58), 13, null, 0.8f, 0.4f);
        ink.Metal(Form.Box(-94, 144, 94, 168, 6), Iron, Detail);
        b.Mouth(ink, Form.Blob(-66, 270, -66, 270, 0, 280, 66, 266, 66, 266, 36, 326, -36, 328), 5, 3, 19);
        ink.Metal(Form.Blob(-76, 50, -76, 50, -40, 2, 0, -16, 40, 2, 76, 50, 76, 50), Brick, Mass);
        Wear(ink, b, 0, 6, 0.75f);
    }

    /// <summary>Monster 235: "The Corner Stone".</summary>
    public static void Corner(Ink ink, Beast b)
    {
        Tone stone = Hex(0x9C9484);
        using var _ = Standing(ink, 210);
        // Builds the two walls that meet in an upright edge at x 0. The right one is darkened by
        // 0.45 and the left keeps the plain tone, which makes the flat shapes read as a corner.
        // The lighter top follows and covers the upper seam.
        foreach (int side in Sides)
        {
            ink.Paw(side * 84, 474, 90, stone.Darker(0.3f));
            ink.Limb(stone, 24, 22, 4, side * 160, 240, side * 224, 300, side * 220, 350);
            ink.Fist(side * 218, 372, 36, stone, side * 90);
            Tone wall = stone.Darker(side > 0 ? 0.45f : 0);
            ink.Paint(Form.Poly(0, 150, side * 182, 104, side * 176, 396, 0, 458).Wobble(side + 2, 3, 50), wall, Mass);
        }
        ink.Paint(Form.Poly(0, 62, 182, 104, 0, 154, -182, 104), stone.Lighter(0.5f), Mass);
        // Each face is drawn at the origin of its own pose, narrowed to 0.84 and leaning by 14
        // degrees to suit its wall. The pose ends with each pass, so the second does not build on
        // the first. The left face keeps the beast's temper, while the right uses a worried copy.
        foreach (int side in Sides)
        {
            // Each side of him sees the matter in its own way.
            using var leaning = ink.Posed(side * 92, 236, side * -14, 0.84f, 1);
            Face(ink, side < 0 ? b : b with { Temper = Temper.Worried }, 0, 0, 28, stone, side < 0 ? Ember : Denim);
        }
        Wear(ink, b, 0, 104, 1.05f);
    }
}
