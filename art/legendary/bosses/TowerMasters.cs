/*
 * Paints the figures of a wizard's tower, one for each public method, on the canvas it is given.
 * Each method opens with Standing and keeps that pose until it returns, so coordinates are
 * measured from the figure's middle line with the ground near y 470. Shapes are laid from back to
 * front, and later ones hide the joins of earlier ones, so the order of calls matters. Outlines
 * needed more than once, for a fill and then scales or spots, are kept in a local. Book and
 * Bindings serve the Librarian's pile.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The masters of the wizard's tower.</summary>
internal static class TowerMasters
{
    /// <summary>
    /// Indexed by a book's place in the pile, counted from the bottom, so it needs at least as many
    /// entries as there are books.
    /// </summary>
    private static readonly SKColor[] Bindings = [Brick, Teal, Ochre, Plum, Moss, Denim];

    /// <summary>An owl on the books that are overdue.</summary>
    public static void Librarian(Ink ink, Beast b)
    {
        Tone down = Hex(0x94785C);
        using var _ = Standing(ink, 200);
        // Books stand at y 470, 436 and 402, with x at -10, 12 and -10 so that the pile looks
        // uneven. The step of 34 is less than a book's height of 36, which closes the gaps.
        for (int i = 0; i < 3; i++)
            Book(ink, i % 2 * 22 - 10, 470 - i * 34, 176 - i * 18, Bindings[i]);
        // Feathers are cut only where x is above 160. The inner part stays smooth and is covered
        // by the body.
        ink.Paint(Form.Blob(90, 190, 170, 150, 240, 50, 240, 50, 240, 200, 190, 300, 110, 320).Tufts(1, 34, 20, 0.7f, 0.3f, p => p.X > 160),
            down.Darker(0.3f), Mass);
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 50, 90, s * 100, 56, s * 136, 14), 34, down.Darker(0.3f), 0);
        ink.Paint(Form.Blob(0, 50, 104, 86, 134, 220, 110, 340, 0, 378, -110, 340, -134, 220, -104, 86), down, Mass);
        var breast = Form.Oval(-4, 296, 86, 72);
        ink.Paint(breast, Linen, Trim);
        ink.Scales(breast, 22, down);
        // The two discs overlap between x -16 and 6, and are merged so that no outline runs
        // through the middle of the face.
        ink.Merge(Linen, Detail, Form.Oval(-54, 150, 60, 62), Form.Oval(46, 150, 62, 64));
        Eyes(ink, b, -4, 150, 36, down, Ochre);
        foreach (int s in Sides)
        {
            ink.Hoop(Form.Oval(s * 47 - 4, 152, 45, 45), 10, 5, Gold);
            ink.Paw(s * 52 + 14, 380, 40, Ochre, Soot);
        }
        ink.Paint(Form.Blob(-26, 190, -4, 178, 18, 190, -4, 246, -4, 246), Pumpkin, Detail);
        // One feather is held to the beak.
        ink.Paint(Form.Blob(-130, 200, -170, 290, -110, 344, -30, 300, -14, 222, -14, 222, -46, 264, -100, 266)
            .Tufts(2, 30, 9, 0, 0.8f, p => p.Y > 290),
            down.Darker(0.25f), Detail);
    }

    /// <summary>A clipped hedge with shears.</summary>
    public static void Gardener(Ink ink, Beast b)
    {
        Tone box = Hex(0x5C8C48);
        using var _ = Standing(ink, 200);
        foreach (int s in Sides)
        {
            ink.Limb(Walnut, 19, 13, 2, s * 70, 260, s * 160, 300, s * 186, 240);
            // The leaves cover the arm at the shoulder and leave the bare branch to show further
            // out.
            ink.Foliage(Form.Oval(s * 110, 250, 52, 44), box, 20, Detail);
        }
        Put(ink, Belongings.Scissors, 186, 270, 0.8f, 8);
        ink.Fist(186, 236, 28, Ochre);
        Put(ink, Clutter.Snapper, -188, 230, 0.62f);
        ink.Fist(-186, 240, 28, Ochre);
        ink.Foliage(Form.Oval(0, 304, 116, 92), box, 26, Mass);
        ink.Paint(Form.Poly(-52, 250, 44, 250, 70, 380, -78, 380), Linen, Detail);
        ink.Paint(Form.Box(-34, 306, 28, 350, 9), Moss, Trim);
        ink.Paint(Form.Poly(-116, 390, 116, 390, 90, 470, -90, 470), Clay, Mass);
        // Clay is a plain colour, and the cast to Tone gives access to Lighter. The rim, y 370 to
        // 404, hides where the hedge at 396 and the apron at 380 end in the pot.
        ink.Paint(Form.Box(-132, 370, 132, 404, 8), ((Tone)Clay).Lighter(0.3f), Detail);
        ink.Foliage(Form.Oval(-4, 156, 108, 92), box.Lighter(0.2f), 26, Mass);
        Face(ink, b, -10, 146, 27, box, Ember);
        // This pose lasts to the end of the method, inside the one from Standing. Coordinates
        // below are relative to the brim at (0, 82) and tilted by -6, so further parts of the body
        // belong above this line.
        using var hat = ink.Posed(0, 82, -6);
        ink.Paint(Form.Oval(0, 0, 152, 22).Tufts(1, 14, 7), Pine, Detail);
        ink.Paint(Form.Blob(-72, 0, -72, 0, -56, -54, 0, -68, 56, -54, 72, 0, 72, 0), Pine, Detail);
        Rod(ink, Brick, 9, -70, -10, 0, -4, 70, -10);
        ink.Paint(Form.Oval(48, -22, 22, 22).Tufts(1, 18, 9, round: true), Rose, Trim);
        ink.Rivet(48, -22, 8, Gold);
    }

    public static void Reflection(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 200);
        foreach (int s in Sides)
        {
            ink.Limb(Brass, 14, 12, 2, s * 176, 220, s * 170, 370, s * 110, 420, s * 170, 458);
            ink.Paw(s * 164 + 10, 470, 42, Brass);
            ink.Rivet(s * 174, 216, 21, Gold);
        }
        // The frame's radii are 160 and 204, the glass's 134 and 180, which leaves a rim of 26 at
        // the sides and 24 above and below.
        ink.Metal(Form.Oval(0, 232, 160, 204).Tufts(2, 44, 12, round: true), Gold, Mass);
        var glass = Form.Oval(0, 232, 134, 180);
        ink.Metal(glass, Hex(0x4C6494), Detail);
        // Six cracks at 20, 80 and so on to 320 degrees. They are turned and stretched about the
        // origin first and only then moved to the glass's centre. Moving first would swing them
        // away from it. The longest reach is about 167, inside the glass's 180.
        for (int i = 0; i < 6; i++)
            ink.Stroke(Form.Line(0, 0, 70, 12, 70, 12, 128, -6).Turn(i * 60 + 20, 0, 0).Scale(1, 1.3f, 0, 0).Move(0, 232), 4, Moon);
        // Painted after the glass and its cracks, so that he stands in front of them. The hat is
        // set on a copy of the beast.
        Put(ink, Person.Who(Visage.Man, Physique.Plain, Attire.Robe, Hex(0x84B4D0), Gear.Wand, Traits.Ghostly | Traits.Beard | Traits.Old),
            b with { Variant = 4, Hat = PointedHat }, -6, 446, 0.86f);
        foreach (var (x, y, turn) in new[] { (-200f, 110f, 20f), (206f, 330f, 100f), (-214f, 330f, 200f) })
            ink.Metal(Form.Poly(-16, 20, 0, -28, 18, 10).Turn(turn, 0, 0).Move(x, y), Moon, Trim);

        // Drawn about the middle of the brim as origin. The brim comes second to cover the crown's
        // lower edge.
        static void PointedHat(Ink ink)
        {
            ink.Paint(Form.Blob(-66, 0, -66, 0, -20, -100, 40, -140, 96, -110, 96, -110, 44, -96, 66, 0, 66, 0), Denim, Detail);
            ink.Paint(Form.Oval(0, 0, 112, 16), Denim, Detail);
        }
    }

    /// <summary>A cabinet of cards; the widest drawer bites.</summary>
    public static void Index(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 210);
        ThinLegs(ink, 96, 420, Walnut);
        ThinArms(ink, b, 150, 250, Brass, Gear.Quill);
        ink.Paint(Form.Poly(-160, 70, 160, 62, 142, 424, -144, 424), Walnut, Mass);
        ink.Paint(Form.Box(-176, 50, 176, 80, 8), Oak, Detail);
        // Four columns, x -108 to 108, in rows at 114, 176 and 390. Numbers 5 and 6, the middle of
        // the second row, are left out to make room for the eyes, so ten drawers are drawn.
        for (int i = 0; i < 12; i++)
        {
            float x = -108 + i % 4 * 72, y = i < 4 ? 114 : i < 8 ? 176 : 390;
            if (i is 5 or 6)
                continue;
            ink.Paint(Form.Box(x - 31, y - 24, x + 31, y + 24, 4), Oak, Trim);
            ink.Paint(Form.Box(x - 15, y - 15, x + 15, y - 1), Cream, Finish.Flat);
            ink.Rivet(x, y + 11, 6, Brass);
        }
        Eyes(ink, b, 0, 184, 31, Walnut, Arcane);
        ink.Maw(Form.Box(-126, 234, 126, 320, 10), 8, 0, 28);
        // Seven cards fan from -18 to 18 degrees. Their feet reach about y 330, and the board
        // painted next, from 308 down, hides them so that they seem to stand in the drawer.
        for (int i = -3; i <= 3; i++)
            ink.Paint(Form.Box(-17, -30, 17, 20, 2).Turn(i * 6, 0, 0).Move(i * 36, 310), Cream, Trim);
        ink.Board(Area(-150, 308, 150, 358), Oak, Detail);
        ink.Metal(Form.Box(-34, 324, 34, 342, 8), Brass, Trim);
        foreach (var (x, y, turn) in new[] { (-196f, 96f, -24f), (-120f, 22f, 14f), (10f, 18f, -10f), (120f, 22f, 28f) })
            using (ink.Posed(x, y, turn))
                ink.Sheet(Area(-26, -16, 26, 16), 2, Trim);
    }

    public static void Compost(Ink ink, Beast b)
    {
        Tone muck = Hex(0x74603C);
        using var _ = Standing(ink, 230);
        // The fork precedes the heap, which buries its lower part.
        Put(ink, Gear.Fork, 110, 170, 0.8f, 24);
        foreach (int s in Sides)
        {
            ink.Limb(muck.Darker(0.2f), 42, 26, 4, s * 110, 300, s * 196, 290, s * 206, 210);
            ink.Hand(s * 204, 196, 42, muck, 90 + s * 10, Pumpkin);
        }
        var heap = Form.Blob(-196, 462, -196, 462, -160, 280, -104, 130, -10, 76, 96, 126, 156, 280, 200, 462, 200, 462)
            .Tufts(3, 44, 12, round: true);
        ink.Paint(heap, muck, Mass);
        ink.Spots(heap, 26, 15, Moss);
        ink.Limb(Rose, 10, 9, 1, 104, 250, 134, 214, 116, 184, 140, 160);
        // Three strips share the top point and spread to -84, 0 and 84. They are shaped around the
        // origin and then moved to the top of the heap.
        foreach (int i in new[] { -1, 0, 1 })
            ink.Paint(Form.Blob(0, -40, 0, -40, i * 50 - 16, 0, i * 84, 40, i * 84, 40, i * 40 + 18, -4).Move(-16, 82), Candle, Detail);
        foreach (var (x, y, size) in new[] { (-124f, 214f, 1f), (-150f, 270f, 0.7f) })
            using (ink.Posed(x, y, -40, size))
            {
                ink.Paint(Form.Box(-7, -30, 7, 6), Linen, Trim);
                ink.Paint(Form.Blob(-30, -24, -30, -24, 0, -52, 30, -24, 30, -24), Brick, Trim);
            }
        Face(ink, b, -10, 200, 36, muck, Fel);
        // The boards come after the face and the heap, and so hold both back from the front. The
        // posts that follow cover the boards' ends.
        foreach (float y in new[] { 380f, 430 })
            ink.Board(Area(-206, y, 206, y + 36), Oak, Detail, knots: 1);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Box(s * 190 - 15, 352, s * 190 + 15, 470, 4), Walnut, Detail);
            // At y 398 the rivet sits midway down the upper board, which runs from 380 to 416.
            ink.Rivet(s * 190, 398, 5, Iron);
        }
    }

    /// <summary>A turret whose roof has been lifted by its thoughts.</summary>
    public static void Mind(Ink ink, Beast b)
    {
        Tone brain = Hex(0xD898C0), stone = Hex(0x9C90AC);
        using var _ = Standing(ink, 190);
        foreach (int s in Sides)
        {
            // Three stones make an arm: x 150, 178 and 206, y 340, 327 and 288, turned by 0, 30
            // and 60 degrees. The squared term bends the arm upwards to the hand.
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Box(-22, -15, 22, 15, 5).Turn(i * 30 * s, 0, 0).Move(s * (150 + i * 28), 340 - i * i * 13), stone, Detail);
            ink.Hand(s * 206, 232, 38, stone, 90 + s * 12);
        }
        var folds = Form.Oval(0, 160, 142, 88).Tufts(2, 44, 12, round: true);
        ink.Paint(folds, brain, Mass);
        // The creases are 32 apart at the bottom but 23 at the top, so they draw together as the
        // brain narrows.
        for (int i = 0; i < 8; i++)
            ink.Stroke(Form.Line(-112 + i * 32, 186, -96 + i * 27, 156, -104 + i * 30, 132, -80 + i * 23, 104).Wobble(i, 7, 16), 6, Plum);
        ink.Paint(Form.Blob(-92, 92, -92, 92, -30, 44, 20, 0, 20, 0, 50, 54, 104, 100, 104, 100, 0, 88), Royal, Detail);
        // The corners go clockwise from the top left. The wall starts at 226 and the brain ends
        // near 248, so the tower has to be painted afterwards to hold it.
        ink.Masonry(new(new(-112, 226), new(112, 226), new(126, 470), new(-126, 470)), stone, 8, 54, Trim);
        ink.Paint(Form.Box(-134, 214, 134, 244, 4), stone, Detail);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Box(i * 58 - 18, 190, i * 58 + 18, 220, 3), stone, Trim);
        Eyes(ink, b, -4, 304, 33, stone, Arcane);
        ink.Maw(Form.Blob(-62, 466, -62, 466, -58, 394, -2, 362, 54, 394, 58, 466, 58, 466), 5, 4, 26);
    }

    /// <summary>
    /// Takes the middle of the book's lower edge and half its width. The pages are inset by 40 on
    /// the left and 4 on the right, which leaves the spine on the left.
    /// </summary>
    private static void Book(Ink ink, float x, float y, float half, Tone cover)
    {
        ink.Paint(Form.Box(x - half, y - 36, x + half, y, 9), cover, Detail);
        ink.Paint(Form.Box(x - half + 40, y - 27, x + half - 4, y - 9, 3), Cream, Trim);
    }
}
