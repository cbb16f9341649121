/*
 * Draws living household objects on an Ink surface, with the colours, temper and extras of the
 * Beast passed in. A creature method first opens a Standing scope that lasts until it returns,
 * then paints from back to front, so the order of statements decides what covers what. Coordinates
 * are absolute, with y growing downwards and the feet near 470, except inside a Posed scope, where
 * they are relative to that pose. Shared helpers such as Eyes, Face, Rod, Put and Wear come from
 * the static import, while Portal and ShyDoor both lead to the private Door. Nothing is kept
 * between calls, so the methods can be called in any order.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>The fittings of a house that have come alive.</summary>
internal static class Furniture
{
    /// <summary>
    /// Dark fill for hollow interiors such as the lift shaft, the open basket and the wardrobe. It
    /// is also handed to Eyes or Face where the features sit directly on that darkness.
    /// </summary>
    private static readonly SKColor Inside = Hex(0x2A1C2C);

    public static void Portal(Ink ink, Beast b) => Door(ink, b, isAshamed: false);

    /// <summary>Monster 1201: "The Shamefaced Door".</summary>
    public static void ShyDoor(Ink ink, Beast b) => Door(ink, b, isAshamed: true);

    /// <summary>
    /// Draws both doors, so a change to the leaf, hinges or letter slot shows in both. The flag
    /// only swaps the pose: a bold door stands with legs at 56 and holds flowers, while an ashamed
    /// one brings them in to 22 and gets blushing cheeks and raised hands instead.
    /// </summary>
    private static void Door(Ink ink, Beast b, bool isAshamed)
    {
        Tone wood = b.Pick(Oak, Teal, Brick);
        using var _ = Standing(ink);
        ThinLegs(ink, isAshamed ? 22 : 56, 410, Iron);
        if (!isAshamed)
            ThinArms(ink, b, 116, 270, Iron, Gear.Held(Belongings.Flowers));
        var leaf = Form.Blob(-116, 420, -116, 420, -122, 150, -80, 56, 0, 28, 84, 56, 126, 150, 116, 420, 116, 420);
        // The planks span -130 to 130 and 20 to 430, slightly more than the leaf, so the scope has
        // to trim them to its curved outline. The contour follows after the scope closes and runs
        // over the trimmed edges.
        using (ink.Within(leaf))
            Planks(ink, -130, 20, 130, 430, 5, wood);
        ink.Contour(leaf, 7);
        foreach (float y in new[] { 240f, 386 })
        {
            ink.Metal(Form.Poly(122, y - 14, 10, y - 10, -14, y, 10, y + 10, 122, y + 14), Iron, Trim);
            ink.Rivet(96, y, 6, Steel);
            ink.Rivet(40, y, 6, Steel);
        }
        ink.Metal(Form.Oval(-6, 146, 72, 72), Brass, Detail);
        b.Eye(ink, -6, 146, 54, Brass, Moss, 1);
        // The plate is 14 units larger than the mouth on all four sides (-92 against -78, 270
        // against 284), which leaves an even brass rim. Move both boxes together.
        ink.Metal(Form.Box(-92, 270, 84, 356, 12), Brass, Detail);
        ink.Maw(Form.Box(-78, 284, 70, 342, 12), 6, 5, 18);
        // These arms come after the eye because the hands must cover it. The eye is centred at y
        // 146, so calm hands at 152 hide it, while in other moods they drop to 196 and let it peep
        // out. The wrist stays at y 170, between the two heights, so one limb serves both.
        if (isAshamed)
            foreach (int side in Sides)
            {
                ink.Fill(Form.Oval(side * 82 - 4, 236, 30, 18), Fade(Rose, 0.85f));
                ink.Limb(Iron, 15, 12, 1, side * 108, 280, side * 186, 236, side * 74, 170);
                ink.Hand(side * 58 - 4, b.Mood == Mood.Calm ? 152 : 196, 42, Iron, 90 - side * 34);
            }
        Wear(ink, b, 0, 50);
    }

    /// <summary>Monster 413: "The Upside-Down Butler".</summary>
    public static void HangingButler(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        // The stand is built first, so the butler hangs in front of its posts. The inner loop
        // reuses Sides for the two wheels of a foot: around the post at 186 they land at 154 and
        // 218.
        foreach (int side in Sides)
        {
            Rod(ink, Brass, 9, side * 186, 40, side * 186, 440);
            Rod(ink, Brass, 9, side * 186 - 36, 446, side * 186 + 36, 446);
            foreach (int wheel in Sides)
                ink.Rivet(side * 186 + wheel * 32, 460, 13, Soot);
        }
        // A person is placed by the feet, as Desk does at y 470. Turned by 180 at y 34 the figure
        // therefore hangs head down from the top, and the rail at y 40 must be drawn afterwards to
        // pass over the feet.
        Put(ink, Person.Who(Visage.Bat, Physique.Lanky, Attire.Tails, Soot, Gear.Served(Belongings.Teacup), Traits.Wings), b, 0, 34, 0.86f, 180);
        Rod(ink, Brass, 11, -204, 40, 204, 40);
    }

    public static void Lift(Ink ink, Beast b)
    {
        using var _ = Standing(ink);
        ink.Limb(Pine, 9, 7, 0, 0, 70, 10, 10, 60, -4, 110, 24);
        ThinArms(ink, b, 134, 260, Brass);
        ink.Paint(Form.Box(-130, 130, 130, 456), Inside, Mass);
        ink.Maw(Form.Box(-104, 270, 104, 446, 16), 5, 5, 42);
        // Builds the folding gate from four crosses a side. A cross is 48 high and the step is
        // also 48, so the ends meet from y 260 down to 452. The first cross starts above 266 so
        // that the wine panel painted next hides its upper ends.
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
            {
                Rod(ink, Brass, 4, side * 126, 260 + i * 48, side * 84, 308 + i * 48);
                Rod(ink, Brass, 4, side * 84, 260 + i * 48, side * 126, 308 + i * 48);
            }
        ink.Paint(Form.Box(-136, 130, 136, 266, 6), Wine, Mass);
        foreach (int side in Sides)
            ink.Metal(Form.Box(side * 134 - 11, 124, side * 134 + 11, 460, 4), Brass, Detail);
        ink.Metal(Form.Box(-154, 446, 154, 472, 6), Brass, Detail);
        ink.Metal(Form.Blob(-90, 124, -90, 124, -62, 60, 0, 38, 62, 60, 90, 124, 90, 124), Brass, Detail);
        ink.Paint(Form.Blob(-68, 118, -68, 118, -46, 74, 0, 56, 46, 74, 68, 118, 68, 118), Cream, Trim);
        // Five dial marks are made from one oval at y 72, turned about (0, 120) by -68, -34, 0, 34
        // and 68 degrees, so they lie on an arc of radius 48. Palette.Ink is written in full
        // because Ink is also the type of the drawing surface.
        for (int i = -2; i <= 2; i++)
            ink.Fill(Form.Oval(0, 72, 4, 6).Turn(i * 34, 0, 120), Palette.Ink);
        ink.Stroke(Form.Line(0, 118, 40, 84), 9, Brick, 1, 0.3f);
        // Drawn after the dial so that it covers the flat foot of the dome and the root of the
        // pointer at y 118.
        ink.Metal(Form.Box(-156, 114, 156, 140, 6), Brass, Detail);
        Eyes(ink, b, -8, 212, 33, Wine, Ochre);
    }

    public static void UmbrellaStand(Ink ink, Beast b)
    {
        using var _ = Standing(ink);
        Put(ink, Gear.Cane, 84, 110, 1.1f, 18);
        Put(ink, Gear.Sword, -40, 240, 1.1f, -32);
        // An umbrella is drawn around its own origin at y 240, just below the rim of the pot, and
        // leans about that point. Its cloth reaches 20 below the origin, so the pot must be
        // painted later to hide the lower end.
        foreach (var (x, turn, cloth) in new[] { (-34f, -12f, Brick), (44f, 14f, Moss), (4f, 1f, Plum) })
            using (ink.Posed(x, 240, turn))
            {
                Rod(ink, Walnut, 7, 0, -120, 0, -190, -18, -212, -38, -190);
                ink.Drape(Form.Poly(-14, 20, -38, -130, -16, -118, 0, -138, 16, -118, 38, -130, 14, 20), cloth, Form.Line(-18, -116, -6, 10),
                    Form.Line(18, -116, 6, 10), 3, Detail);
            }
        ThinArms(ink, b, 108, 320, Denim);
        var pot = Form.Blob(-104, 214, -104, 214, 104, 214, 104, 214, 122, 330, 92, 456, 92, 456, -92, 456, -92, 456, -122, 330);
        ink.Paint(pot, Linen, Mass);
        // Seven diamonds sit 26 apart and are 22 wide, leaving gaps of 4. The outermost reaches 78
        // + 11 = 89, just inside the half width of 92 at the pot's foot, so a wider step would
        // spill over the edge.
        for (int i = -3; i <= 3; i++)
            ink.Fill(Form.Poly(i * 26, 418, i * 26 + 11, 432, i * 26, 446, i * 26 - 11, 432), Denim);
        ink.Paint(Form.Box(-120, 200, 120, 230, 12), Denim, Detail);
        ink.Paint(Form.Box(-108, 450, 108, 472, 9), Denim, Detail);
        Face(ink, b, -10, 288, 30, Linen, Denim);
    }

    public static void Basket(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
        {
            ink.Limb(side < 0 ? Palette.Sky : Rose, 24, 20, 2, side * 110, 270, side * 190, 280, side * 204, 200);
            // The sock is drawn downwards from its opening, so a turn of 180 makes it stand up
            // from y 210 and cover the end of the arm at 200, like a glove.
            Put(ink, Sock, side * 204, 210, 1, 180);
        }
        ink.Paint(Form.Oval(0, 196, 146, 84), Inside, Detail);
        Eyes(ink, b, -8, 196, 30, Inside, Fel);
        var basket = Form.Blob(-154, 246, -154, 246, 154, 246, 154, 246, 148, 370, 116, 468, 116, 468, -116, 468, -116, 468, -148, 370);
        ink.Paint(basket, Pine, Mass);
        using (ink.Within(basket))
        {
            // Odd rows start 22 further right, half of the 44 step, which staggers the weave like
            // brickwork. The strokes are only collected here and get their colour in FlushStrokes,
            // which must stay inside the Within scope to be trimmed to the basket.
            for (int row = 0; row < 9; row++)
                for (float x = -160 + row % 2 * 22; x < 160; x += 44)
                    ink.AddStroke(Form.Line(x, 268 + row * 24, x + 16, 274 + row * 24, x + 34, 268 + row * 24), 7);
            ink.FlushStrokes(Walnut);
        }
        ink.Paint(Form.Box(-166, 232, 166, 262, 14), Oak, Detail);
        ink.Maw(Form.Blob(-104, 306, -104, 306, 0, 316, 104, 298, 104, 298, 64, 388, -60, 392), 6, 4, 26);
        Put(ink, Sock, -20, 366, 1.1f, 8);
        // The lid is drawn about (6, 128) and tilted by -10. Its lower edge ends near y 144, while
        // the eyes begin at about 166, and this gap lets them look out. Raising the basket rim or
        // lowering the lid would close it.
        using (ink.Posed(6, 128, -10))
        {
            ink.Paint(Form.Blob(-160, 0, -160, 0, -90, -50, 0, -62, 90, -50, 160, 0, 160, 0), Pine, Mass);
            ink.Strands(Form.Line(-30, -56, -124, -8), Form.Line(30, -56, 124, -8), 9, 6, Walnut);
            ink.Paint(Form.Box(-168, -10, 168, 16, 12), Oak, Detail);
            ink.Paint(Form.Oval(0, -70, 24, 15), Oak, Detail);
        }

        // Draws a sock with its origin in the middle of the opening, so callers can place, scale
        // and turn it from there. Being static it captures nothing, and Put can use it for both
        // hands and for the one hanging from the mouth.
        static void Sock(Ink ink)
        {
            ink.Paint(Form.Blob(-20, 0, -20, 0, 20, 0, 20, 0, 22, 66, -10, 88, -46, 80, -42, 58, -20, 50), Cream, Detail);
            foreach (float y in new[] { 10f, 30 })
                ink.Stroke(Form.Line(-18, y, 19, y), 10, Brick, 1, 1);
        }
    }

    public static void Stool(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        // The middle leg comes first so that the outer two lie in front of it. All joints derive
        // from x: for 150 the leg runs from 75 out to 150 and back to 129, with the paw 8 further
        // right.
        foreach (float x in new[] { 20f, -150, 150 })
        {
            ink.Limb(Walnut, 24, 13, 5, x * 0.5f, 330, x, 376, x * 0.86f, 450);
            ink.Paw(x * 0.86f + 8, 470, 44, Brass, Bone);
        }
        ink.Maw(Form.Box(-166, 176, 166, 330, 30), 0, 0, 0);
        ink.Paint(Form.Box(-176, 316, 176, 356, 14), Walnut, Mass);
        Keys(284);
        // From here to the end of the method everything is relative to the lid's pivot at (0,
        // 186), so the lower keys must be drawn before this line. The lid tilts by 5 when calm and
        // by 10 otherwise, and its keys, cushion and eyes tilt with it.
        using var lid = ink.Posed(0, 186, b.Mood == Mood.Calm ? 5 : 10);
        Keys(0);
        ink.Paint(Form.Blob(-184, 0, -176, -90, -90, -136, 90, -136, 176, -90, 184, 0, 0, 8), Wine, Mass);
        foreach (float x in new[] { -136f, 132 })
        {
            ink.Stroke(Form.Line(x - 22, -84, x, -60, x + 22, -84), 5);
            ink.Rivet(x, -60, 9, Gold);
        }
        ink.Paint(Form.Box(-190, -14, 190, 10, 10).Tufts(1, 14, 6, round: true), Gold, Trim);
        Eyes(ink, b, -10, -66, 32, Wine, Ochre);

        // Draws a row of ten keys from x -150 to 150 as teeth. The value of y also picks the jaw:
        // above zero means the lower row, with dark keys at the bottom, and zero means the lid's
        // row, with dark keys at the top. The lid's row must therefore stay at exactly 0 or below.
        void Keys(float y)
        {
            for (int i = -5; i < 5; i++)
                ink.Paint(Form.Box(i * 30, y, i * 30 + 30, y + 44, 5), Bone, Trim);
            // Dark keys straddle the joints between pale ones. Leaving out -2 and 2 gives groups
            // of two, three and two, as on a piano.
            foreach (int i in new[] { -4, -3, -1, 0, 1, 3, 4 })
                ink.Fill(Form.Box(i * 30 - 8, y + (y > 0 ? 18 : 0), i * 30 + 8, y + (y > 0 ? 44 : 28), 2), Palette.Ink);
        }
    }

    public static void Curtains(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        ink.Paint(Form.Box(-130, 50, 130, 440), Inside, Detail);
        Put(ink, Person.Who(Visage.Lady, Physique.Lanky, Attire.Gown, Moon, null, Traits.Ghostly | Traits.Mane), b, 14, 480, 0.86f);
        foreach (int s in Sides)
        {
            // Painted after the ghost so the cloth overlaps her sides. The curtain narrows from
            // 130 wide at the top to about 36 near y 300, where the gold cord is tied, so outline,
            // fold lines and cord have to move together.
            ink.Drape(Form.Blob(s * 50, 40, s * 50, 40, s * 180, 40, s * 180, 40, s * 170, 300, s * 196, 466, s * 196, 466,
                s * 104, 468, s * 104, 468,
                    s * 134, 310, s * 134, 310, s * 90, 200), Wine, Form.Line(s * 76, 60, s * 142, 300, s * 124, 460),
                Form.Line(s * 166, 60, s * 162, 300, s * 180, 460), 4, Mass);
            Rod(ink, Gold, 8, s * 128, 316, s * 152, 314, s * 176, 296);
            ink.Rivet(s * 206, 40, 17, Gold);
        }
        Rod(ink, Brass, 9, -196, 40, 196, 40);
    }

    public static void Wardrobe(Ink ink, Beast b)
    {
        Tone wood = b.Pick(Walnut, Oak), fur = Hex(0x6C5C94);
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
            ink.Paw(side * 100 + 14, 470, 52, fur, Bone);
        ink.Paint(Form.Poly(-146, 76, 150, 66, 132, 436, -130, 436), wood, Mass);
        ink.Paint(Form.Poly(-118, 104, 120, 98, 108, 366, -106, 366), Inside, Detail);
        Face(ink, b, -4, 180, 30, Inside, Fel);
        ink.Paint(Form.Box(-106, 380, 108, 420, 5), wood.Lighter(0.3f), Trim);
        ink.Rivet(0, 400, 9, Brass);
        // The open doors join the cabinet at their inner edges. The arms start inside the dark
        // opening at 50 and are drawn after the doors, so they reach out across them.
        foreach (int s in Sides)
        {
            ink.Paint(Form.Poly(s * 120, 100, s * 200, 76, s * 188, 396, s * 108, 366), wood.Lighter(0.2f), Detail);
            ink.Contour(Form.Poly(s * 138, 124, s * 182, 112, s * 174, 360, s * 128, 344), 4);
            ink.Limb(fur, 24, 20, 2, s * 50, 340, s * 120, 330, s * 166, 280);
            ink.Hand(s * 172, 266, 36, fur, 90 + s * 26, Bone);
        }
        ink.Paint(Form.Blob(-164, 84, -164, 84, -160, 52, -70, 44, 0, 12, 70, 40, 164, 42, 168, 74, 168, 74), wood.Lighter(0.3f), Detail);
        ink.Rivet(0, 48, 13, Brass);
    }

    public static void Window(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB4C0A0);
        using var _ = Standing(ink);
        foreach (int s in Sides)
        {
            ink.Limb(Oak, 12, 10, 0, s * 60, 330, s * 76, 400, s * 66, 460);
            ink.Boot(s * 66, 470, 40, Bog);
            Planks(ink, s * 176 - 36, 70, s * 176 + 36, 330, 3, Teal);
        }
        var frame = Form.Blob(-140, 340, -140, 340, -140, 110, -90, 40, 0, 18, 90, 40, 140, 110, 140, 340, 140, 340);
        ink.Paint(frame, Linen, Detail);
        // The pane is the frame shrunk about (0, 190), so it follows changes to the frame. The
        // side at 140 becomes about 120 and the bottom at 340 becomes 322. The head reaches down
        // to 346 and needs the Within scope to stay behind the glass.
        var pane = frame.Scale(0.86f, 0.88f, 0, 190);
        ink.Paint(pane, Night, Detail);
        using (ink.Within(pane))
        {
            ink.Paint(Form.Oval(0, 216, 108, 130).Tufts(1, 30, 14, 0, -0.5f, p => p.Y < 120), skin, Mass);
            Face(ink, b, -4, 178, 32, skin, Ochre);
            ink.Paint(Form.Oval(-8, 216, 26, 17), skin.Toward(Rose, 0.5f), Trim);
            // The pale streak comes last inside the pane, so it lies over the face like a
            // reflection.
            ink.Fill(Form.Poly(-130, 190, 10, 30, 50, 30, -130, 240), Fade(Cream, 0.22f));
        }
        ink.Paint(Form.Box(-166, 326, 166, 358, 6), Stone, Detail);
        foreach (int s in Sides)
            ink.Fist(s * 104, 326, 30, skin, -90);
        Wear(ink, b, 0, 106, 0.9f);
    }

    public static void Roof(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        ThinLegs(ink, 90, 420, Walnut);
        ink.Masonry(Area(92, 60, 150, 190), Clay, 5, 30, Trim);
        ink.Paint(Form.Box(82, 46, 160, 68, 4), Stone, Detail);
        Puff(ink, 150, 20, 26, Linen);
        ink.Maw(Form.Box(-186, 300, 186, 396, 12), 8, 8, 38);
        ink.Masonry(Area(-196, 392, 196, 436), Stone, 2, 56, Trim);
        Rod(ink, Iron, 4, -30, 80, -30, 10);
        ink.Paint(Form.Poly(-30, 6, -96, 20, -30, 38), Gold, Trim);
        var roof = Form.Blob(-30, 60, -30, 60, 70, 150, 240, 286, 240, 286, 0, 304, -240, 292, -240, 292, -120, 170);
        ink.Paint(roof, Brick, Mass);
        ink.Scales(roof, 30, Brick);
        Rod(ink, Oak, 10, -242, 292, 0, 304, 242, 286);
        // Each dormer is laid out from its own x, -78 or 54. The beam over the eye is lower on the
        // inner side (198) than on the outer (166), which makes the pair look like scowling brows.
        foreach (int s in Sides)
        {
            float x = s * 66 - 12;
            ink.Paint(Form.Poly(x - 48, 266, x - 48, 190, x, 156, x + 48, 190, x + 48, 266), Plaster, Detail);
            b.Eye(ink, x, 224, 33, Plaster, Ember, s);
            Rod(ink, Wine, 10, x - s * 58, 198, x, 160, x + s * 60, 166);
        }
    }

    public static void Safe(Ink ink, Beast b)
    {
        Tone iron = Hex(0x4E6A64);
        using var _ = Standing(ink, 200);
        ThinLegs(ink, 90, 420, Iron);
        ThinArms(ink, b, 150, 270, Iron, Gear.Held(Belongings.Moneybag));
        ink.Metal(Form.Box(-156, 90, 156, 426, 26), iron, Mass);
        ink.Paint(Form.Box(-130, 116, 122, 402, 14), iron.Lighter(0.25f), Detail);
        ink.Contour(Form.Box(-118, 128, 110, 390, 10), 3.5f, Gold);
        for (int i = 0; i < 2; i++)
            ink.Metal(Form.Box(112, 150 + i * 160, 140, 206 + i * 160, 8), Brass, Trim);
        Eyes(ink, b, -8, 188, 30, iron, Gold);
        ink.Maw(Form.Blob(-92, 316, -92, 316, 0, 306, 84, 312, 84, 312, 60, 372, -66, 374), 6, 5, 18);
        // Three bars through one centre, at 12, 72 and 132 degrees, give six spokes 60 degrees
        // apart. The gold hub afterwards hides the crossing.
        for (int i = 0; i < 3; i++)
            using (ink.Posed(-8, 258, i * 60 + 12))
                ink.Metal(Form.Box(-52, -6, 52, 6, 6), Brass, Trim);
        ink.Metal(Form.Oval(-8, 258, 28, 28), Gold, Detail);
        ink.Rivet(-8, 258, 9, Iron);
        Wear(ink, b, 0, 98);
    }

    public static void Carpet(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 200);
        // Bends everything drawn after it, so the rug below is laid out flat. A point at (100, 97)
        // moves to about (124, 102): the sine adds up to 24 sideways and a twentieth of x is added
        // to y. One full wave takes about 390 units of height.
        using var wave = ink.Bent(p => new(p.X + 24 * MathF.Sin(p.Y / 62), p.Y + p.X * 0.05f));
        for (int i = -5; i <= 5; i++)
            Rod(ink, Linen, 6, i * 24, 70, i * 26, 44, i * 29 + 4, 22);
        var rug = Form.Box(-136, 60, 136, 440, 6).Resample(90);
        ink.Paint(rug, Ochre, Mass);
        ink.Paint(rug.Scale(0.76f, 0.84f, 0, 250), Brick, Detail);
        // The border diamonds span 111 to 129, between the inner field's edge at about 103 and the
        // rug's edge at 136. The last row, at y 404, is partly covered by the rolled end.
        for (float y = 100; y < 420; y += 38)
            foreach (int s in Sides)
                ink.Fill(Form.Poly(s * 120, y - 13, s * 120 + 9, y, s * 120, y + 13, s * 120 - 9, y), Royal);
        ink.Paint(Form.Poly(0, 310, 70, 354, 0, 398, -70, 354), Royal, Trim);
        ink.Paint(Form.Poly(0, 334, 32, 354, 0, 374, -32, 354), Cream, Trim);
        Face(ink, b, -4, 168, 31, Brick, Ochre);
        ink.Paint(Form.Box(-160, 404, 160, 466, 28), Wine, Mass);
        ink.Paint(Form.Oval(146, 435, 18, 30), Ochre, Trim);
    }

    /// <summary>A king on a seat of thorns.</summary>
    public static void Throne(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // Fans eleven thorns out behind the king. Height falls with the square of i, so the middle
        // tip is at y 10 and the outer ones at 210. Negative odd values give a remainder of -1,
        // which still selects Oak, so the colours alternate across the whole fan.
        for (int i = -5; i <= 5; i++)
            ink.Horn(Form.Line(i * 22, 300, i * 36, 170 + i * i * 3, i * 44, 10 + i * i * 8), 26, i % 2 == 0 ? Walnut : Oak, 2);
        ink.Paint(Form.Box(-170, 300, 170, 468, 8), Walnut, Mass);
        // Works on a copy of the beast with its temper replaced, so the king looks worried
        // whatever the caller chose, and the caller's beast stays unchanged.
        Put(ink, Person.Who(Visage.Man, Physique.Stout, Attire.Furs, Wine, Gear.Held(Belongings.Potion), Traits.Beard | Traits.RedNose),
            b with { Temper = Temper.Worried }, 0, 470, 0.9f);
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 160, 466, s * 186, 400, s * 220, 340), 22, Oak, 2);
    }

    public static void Desk(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // The presence of a hat decides which clerk sits here. The figure is drawn at full height
        // first, and the desk then hides the lower part.
        Put(ink, Person.Who(b.Hat is null ? Visage.Demon : Visage.Zombie, Physique.Plain, Attire.Suit, Slate, Gear.Quill, Traits.Glasses), b, 0, 470);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Box(s * 140 - 56, 340, s * 140 + 56, 470, 4), Walnut, Mass);
            for (int i = 0; i < 3; i++)
            {
                ink.Paint(Form.Box(s * 140 - 44, 356 + i * 36, s * 140 + 44, 386 + i * 36, 3), Oak, Trim);
                ink.Rivet(s * 140, 371 + i * 36, 5, Brass);
            }
        }
        ink.Board(Area(-216, 318, 216, 348), Oak, Detail);
        // Stacks seven sheets 17 apart and 18 high, so neighbours overlap by 1. The shift works
        // out left to right as 0, 7, 14 and repeats, which makes the pile untidy in the same way
        // on every call.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Box(-206, 300 - i * 17, -116, 318 - i * 17, 3).Move(i * 7 % 3 * 7, 0), i % 3 == 1 ? Parchment : Cream, Trim);
        Put(ink, Belongings.Teacup, 150, 320, 0.42f);
    }
}
