/*
 * Paints the bodies of the party's masters, one method each, which BossFamily names in its table
 * and runs through Costume. All share one frame: a Standing scope held until the method returns, x
 * = 0 as the middle line and y growing downwards to feet near 470. Shapes go from back to front,
 * so limbs come before the body that hides their roots, and held things before the fist that grips
 * them. Mirrored parts multiply x by s from Sides. Local functions paint round their own 0, 0 and
 * are then posed where they are needed.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The masters of the birthday party.</summary>
internal static class PartyMasters
{
    /// <summary>
    /// CloakroomLady takes the first four in order without wrapping, so at least four are needed;
    /// Cake wraps round by remainder.
    /// </summary>
    private static readonly SKColor[] Colours = [Brick, Ochre, Teal, Rose, Royal];

    public static void UmbrellaKing(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 170);
        foreach (int s in Sides)
        {
            ink.Limb(Steel, 8, 6, 0, 0, 350, s * 90, 384, s * 170, 350);
            Put(ink, Belongings.Umbrella, s * 168, 400, 0.4f, s * 28);
            ink.Fist(s * 172, 360, 22, Linen);
        }
        ink.Limb(Walnut, 15, 19, 0, 0, 240, 0, 400, -10, 448, -60, 452, -74, 406);
        // The canopy painted next covers the upper half of this oval, so the mouth shows only
        // below the hem.
        ink.Maw(Form.Oval(0, 266, 170, 62), 0, 7, 26);
        // Six ribs bound five panels, panel i lying between ribs i and i + 1.
        float[] ribs = [-240, -150, -52, 52, 150, 240];
        for (int i = 0; i < 5; i++)
        {
            // The hem hangs lowest in the middle, at 266, then 260 and 254 towards the sides,
            // which makes the canopy look round.
            float left = ribs[i], right = ribs[i + 1], hem = 266 - Math.Abs(i - 2) * 6;
            ink.Paint(Form.Blob(0, 84, 0, 84, left * 0.72f, 138, left, hem, left, hem, (left + right) / 2, hem - 24, right, hem, right, hem,
                right * 0.72f, 138), i % 2 == 0 ? Plum : Royal, Mass);
        }
        // The rib tips start at 254, the highest hem, so they meet even the outer panels, and end
        // at 296 as teeth before the mouth.
        foreach (float x in ribs)
            ink.Horn(Form.Line(x, 254, x, 296), 11, Bone, 0);
        Eyes(ink, b, -4, 184, 33, Plum, Ochre);
        Put(ink, Hats.Crown, 0, 100, 0.78f, -4);
    }

    /// <summary>A table that walks, with an aspic that looks.</summary>
    public static void Buffet(Ink ink, Beast b)
    {
        Tone aspic = Hex(0xA8BC60);
        using var _ = Standing(ink, 230);
        // The legs go in before the cloth, which covers their tops down to about 400.
        foreach (float x in new[] { -110f, 120, -180, 190 })
        {
            ink.Limb(Walnut, 19, 11, 4, x * 0.9f, 370, x * 1.08f, 414, x, 456);
            ink.Paw(x + 8, 470, 36, Walnut, Bone);
        }
        // Only points below y = 390 are ruffled, so the hem is scalloped while the table's edge
        // stays straight.
        ink.Drape(Form.Poly(-220, 276, 220, 276, 228, 400, -228, 400).Tufts(1, 44, 9, where: p => p.Y > 390, round: true), Linen,
            Form.Line(-200, 290, -208, 396), Form.Line(200, 290, 208, 396), 9, Mass);
        ink.Maw(Form.Blob(-150, 304, -150, 304, 0, 314, 150, 300, 150, 300, 96, 376, -96, 378), 9, 7, 24);
        Put(ink, Belongings.Candlestick, 176, 278, 0.6f, 5);
        ink.Paint(Form.Poly(-226, 276, -226, 226, -130, 206, -130, 276), Ochre, Detail);
        ink.Spots(Form.Box(-220, 228, -136, 272), 5, 9, Moss);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(-210 + i * 30, 196, -220 + i * 30, 166, -202 + i * 30, 136, -212 + i * 30, 106), 8, Fel);
        // Painted before the mould, which hides its lower end.
        ink.Paint(Form.Blob(-20, 90, -20, 90, -40, 20, -40, 20, -4, 40, 34, 12, 34, 12, 20, 90, 20, 90), Palette.Sky, Detail);
        // Only the top is ruffled, above y = 130. The form is kept because the spots are scattered
        // inside the same outline.
        var mould = Form.Blob(-118, 270, -118, 270, -104, 150, -70, 92, 0, 76, 70, 92, 104, 150, 118, 270, 118, 270)
            .Tufts(2, 46, 9, where: p => p.Y < 130, round: true);
        ink.Paint(mould, aspic, Mass);
        ink.Spots(mould, 14, 9, Pumpkin);
        ink.Stroke(Form.Line(-94, 240, -86, 160, -62, 114), 11, Fade(Cream, 0.8f));
        Eyes(ink, b, -2, 196, 34, aspic, Brick);
        // The tray comes last, covering the mould's lower edge at 270.
        ink.Metal(Form.Box(-136, 260, 136, 280, 9), Silver, Trim);
    }

    public static void Child(Ink ink, Beast b)
    {
        Tone skin = Hex(0xE8B898);
        using var _ = Standing(ink, 220);
        ink.Paint(Form.Oval(0, 370, 140, 100), Palette.Sky, Mass);
        foreach (int s in Sides)
        {
            ink.Limb(skin, 44, 36, 3, s * 70, 420, s * 180, 436);
            ink.Paint(Form.Oval(s * 190, 414, 40, 56), Rose, Detail);
            ink.Limb(skin, 34, 26, 4, s * 110, 310, s * 180, 320, s * 196, 260);
        }
        // The toys come before the fists, so the fingers lie over them.
        Put(ink, Clutter.Lollipop, 196, 290, 0.8f, 4);
        Put(ink, Belongings.Teddy, -196, 246, 0.56f, 170);
        foreach (int s in Sides)
        {
            ink.Fist(s * 196, 252, 33, skin);
            ink.Paint(Form.Oval(s * 124 - 4, 204, 22, 30), skin, Detail);
        }
        ink.Paint(Form.Oval(-4, 330, 86, 70).Tufts(1, 22, 7, round: true), Linen, Detail);
        ink.Paint(Form.Oval(-4, 194, 124, 110, 0.12f), skin, Mass);
        ink.Strands(Form.Line(-56, 118, -4, 110, 48, 118), Form.Line(-66, 134, -4, 126, 58, 134), 2, 4, skin.Dark);
        // A beard, cream like the brows: this child is old. It has to come before the mouth, which
        // would otherwise vanish under it.
        ink.Paint(Form.Blob(-70, 270, -4, 290, 62, 270, 30, 350, -10, 420, -10, 420, -40, 350).Tufts(2, 22, 8, 0, 0.9f), Cream, Detail);
        Eyes(ink, b, -8, 176, 25, skin, Denim);
        Brows(ink, b, -8, 170, 28, Cream);
        ink.Maw(Form.Blob(-66, 276, -50, 232, -8, 222, 36, 232, 52, 276, -8, 284), 1, 2, 18);
        ink.Paint(Form.Oval(-10, 208, 20, 15), skin.Toward(Brick, 0.4f), Trim);
        // A tear is drawn round 0, 0 and then moved to each cheek, at x = -88 and 72. The 8 to the
        // left follows the eyes, which are centred on -8.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(0, -24, 0, -24, 12, 4, 0, 14, -12, 4).Move(s * 80 - 8, 222), Arcane, Trim);
        Put(ink, Hats.PartyHat, 20, 98, 0.78f, 12);
    }

    /// <summary>Six arms, and every one of them holds somebody's coat.</summary>
    public static void CloakroomLady(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB4A0C4);
        using var _ = Standing(ink, 220);
        // Counts on through both loops, so the four coats get Brick, Ochre, Teal and Rose.
        int coat = 0;
        // These are the four extra arms, a high pair and a low one; the last two belong to the
        // person painted afterwards, whose gown covers the shoulders at y = 250.
        foreach (var (reach, y) in new[] { (156f, 70f), (196f, 250f) })
            foreach (int s in Sides)
            {
                ink.Limb(Plum, 17, 11, 2, s * 40, 250, s * reach * 0.62f, y + 96, s * reach, y);
                // The pose must close before the fist is painted, because the fist is placed in
                // the figure's own coordinates.
                using (ink.Posed(s * reach, y))
                    Coat(ink, Colours[coat++]);
                ink.Fist(s * reach, y, 20, skin);
            }
        // Her skin is taken from the same tone as the extra fists, so all the hands match. Ticket
        // is handed over as the thing she holds.
        Put(ink, Person.Who(Visage.Lady, Physique.Plain, Attire.Gown, Plum, Ticket, Traits.Old | Traits.Bun | Traits.Glasses, skin.Base), b, 6, 470);

        static void Ticket(Ink ink) => ink.Sheet(Area(-26, -80, 26, -10), 3, Trim);

        // Hangs from 0, 0, where the fist is: the collar starts at 22 and the hem ends at 160.
        static void Coat(Ink ink, Tone cloth)
        {
            ink.Paint(Form.Blob(0, 22, 0, 22, 44, 40, 52, 130, 52, 130, 34, 126, 34, 126, 38, 160, 38, 160, -38, 160, -38, 160,
                -34, 126, -34, 126, -52, 130, -52, 130, -44, 40), cloth, Detail);
            ink.Paint(Form.Poly(-18, 26, 18, 26, 0, 66), Linen, Trim);
            for (int i = 0; i < 3; i++)
                ink.Rivet(0, 84 + i * 24, 5, Gold);
        }
    }

    /// <summary>A grasshopper in the middle of a step.</summary>
    public static void DanceMaster(Ink ink, Beast b)
    {
        Tone shell = Hex(0x8CB458);
        using var _ = Standing(ink, 150);
        // The raised leg comes first and darker, since it is the one further back. The knee is at
        // -110, 290, and its slipper is turned by 30 where the standing one is left level.
        ink.Limb(shell.Darker(0.2f), 22, 9, 2, -10, 320, -110, 290, -110, 290, -190, 360);
        Put(ink, Slipper, -196, 366, 1, 30);
        ink.Limb(shell, 24, 9, 2, 20, 320, 70, 380, 70, 380, 16, 456);
        Put(ink, Slipper, 16, 460);
        // Two coat tails: the first ends at 220, 350 and the second, darker and painted over it,
        // at 190, 414. The body covers the place where they join.
        for (int i = 0; i < 2; i++)
            ink.Paint(Form.Blob(20, 260, 80, 270, 150, 320 + i * 30, 220 - i * 30, 350 + i * 64, 220 - i * 30, 350 + i * 64, 90, 350, 10, 330),
                ((Tone)Wine).Darker(i * 0.2f), Detail);
        ink.Limb(Wine, 17, 12, 1, -30, 206, -120, 190, -160, 110);
        ink.Hand(-162, 96, 30, Linen, 80);
        ink.Paint(Form.Blob(-56, 186, 60, 186, 64, 250, 36, 336, -34, 336, -62, 250), Wine, Mass);
        ink.Paint(Form.Poly(-30, 184, 26, 184, -4, 310), Linen, Trim);
        ink.Paint(Form.Oval(-2, 206, 28, 26).Tufts(1, 14, 7, round: true), Cream, Trim);
        ink.Limb(Wine, 18, 12, 1, 46, 206, 120, 250, 170, 200);
        Put(ink, Gear.Wand, 172, 194, 1, 16);
        ink.Fist(172, 194, 24, Linen);
        // The feelers go in before the head, which hides their roots.
        foreach (int s in Sides)
            ink.Limb(shell, 6, 4, 0, s * 20, 60, s * 46, 14, s * 96, 6, s * 110, 36);
        ink.Paint(Form.Blob(-86, 90, -50, 46, 40, 44, 80, 90, 46, 160, -6, 190, -54, 160), shell, Mass);
        Face(ink, b, -4, 96, 25, shell, Plum);
        // Drawn after the face so that they lie on it, starting in the middle and bending up at
        // the ends.
        foreach (int s in Sides)
            ink.Stroke(Form.Line(-4, 130, s * 40 - 4, 136, s * 80 - 4, 128, s * 90 - 4, 106), 9);

        // The ankle is at 0, 0 and the toe points left, to -64, so it can be put straight at the
        // end of a leg.
        static void Slipper(Ink ink)
        {
            ink.Paint(Form.Blob(20, -18, 24, 10, 24, 10, -64, 10, -64, 10, -20, -12), Soot, Trim);
            ink.Rivet(-12, -8, 9, Gold);
        }
    }

    /// <summary>A lobster who has changed sides.</summary>
    public static void Caterer(Ink ink, Beast b)
    {
        Tone shell = Hex(0xD0583C);
        using var _ = Standing(ink, 210);
        // Counts down so that each part of the tail overlaps the one further out. The furthest, i
        // = 3, is an oval of 41 by 34 at 180, 422, and the nearest one of 56 by 52 at 60, 410.
        for (int i = 3; i >= 0; i--)
            ink.Paint(Form.Oval(60 + i * 40, 410 + i * 10 - i * i * 2, 56 - i * 5, 52 - i * 6), shell.Darker(i * 0.08f), Detail);
        foreach (int s in Sides)
        {
            for (int i = 0; i < 2; i++)
                ink.Limb(shell.Darker(0.25f), 12, 7, 1, s * 40, 390, s * (80 + i * 40), 400, s * (66 + i * 56), 468);
            ink.Limb(shell, 24, 20, 3, s * 60, 260, s * 150, 300, s * 176, 240);
            ink.Limb(shell, 6, 3, 0, s * 50, 130, s * 100, 70, s * 150, 30, s * 190, 44);
        }
        ink.Paint(Form.Blob(150, 250, 130, 180, 160, 90, 160, 90, 182, 170, 182, 170, 226, 104, 226, 104, 240, 190, 204, 250), shell, Mass);
        // This claw lies flat as a waiter's hand. The dome, plate and knob follow in that order:
        // the plate's top at 184 hides the dome's lower edge at 188.
        ink.Paint(Form.Blob(-160, 256, -216, 240, -240, 196, -240, 196, -184, 214, -184, 214, -140, 196, -140, 196, -138, 236), shell, Detail);
        ink.Metal(Form.Blob(-236, 188, -236, 188, -222, 140, -176, 120, -130, 140, -116, 188, -116, 188), Silver, Detail);
        ink.Metal(Form.Box(-246, 184, -106, 198, 6), Steel, Trim);
        ink.Rivet(-176, 112, 10, Gold);
        ink.Paint(Form.Oval(0, 320, 98, 112), Soot, Mass);
        ink.Paint(Form.Blob(-50, 236, -50, 236, 42, 236, 42, 236, 70, 420, 70, 420, -80, 420, -80, 420), Linen, Detail);
        // The head covers the top of the shirt front; the face and the toque then go over the
        // head.
        ink.Paint(Form.Oval(-4, 166, 88, 82), shell, Mass);
        Put(ink, Hats.Bow, -4, 282, 0.5f);
        Face(ink, b, -8, 150, 25, shell, Teal);
        Put(ink, Hats.Toque, 0, 98, 0.76f, 4);
    }

    public static void Cake(Ink ink, Beast b)
    {
        Tone cream = Hex(0xF6E8DC);
        using var _ = Standing(ink, 230);
        // The arms go first, so the tiers cover their shoulders.
        ThinArms(ink, b, 146, 290, Rose, Gear.Cleaver);
        // The tiers go from the bottom up, and each reaches 6 below the top of the one under it,
        // 336 against 330, so no gap shows between them.
        foreach (var (half, top, bottom, tone) in new[] { (200f, 330f, 460f, Rose), (146f, 200f, 336f, Leather), (88f, 116f, 206f, Rose) })
        {
            ink.Paint(Form.Box(-half, top, half, bottom, 18), tone, Mass);
            // The icing drips only at its lower edge, below top + 10. The tier's width feeds the
            // ruffle, so the three tiers do not share one number.
            ink.Paint(Form.Box(-half - 6, top - 6, half + 6, top + 20, 12).Tufts((int)half, 36, 14, 0, 1, p => p.Y > top + 10, round: true), cream,
                Detail);
            // Starts again on each tier, so each row of candles begins with Brick and a short one.
            int candle = 0;
            for (float x = 14 - half; x < half; x += 24)
                if (half < 100 || Math.Abs(x) > half - 50)
                {
                    // Candles stand 44 and 58 high by turns. The count moves on only when the
                    // colour is picked, so this line must come before that.
                    float tip = top - 44 - candle % 2 * 14;
                    ink.Paint(Form.Box(x - 6, tip, x + 6, top, 2), Colours[candle++ % Colours.Length], Trim);
                    ink.Paint(Form.Blob(x, tip - 32, x, tip - 32, x + 9, tip - 10, x, tip - 1, x - 9, tip - 10), Candle, Finish.Bare);
                }
        }
        for (int i = -1; i <= 1; i++)
            ink.Gem(i * 50, 178, 12, Brick);
        Eyes(ink, b, -4, 284, 31, Leather, Ember);
        ink.Maw(Form.Blob(-76, 458, -76, 458, -72, 392, 0, 366, 72, 392, 76, 458, 76, 458), 6, 5, 24);
        // The shutters begin at 78, just outside the mouth's 76, so it looks like an opened
        // cupboard.
        foreach (int s in Sides)
        {
            ink.Paint(Form.Poly(s * 78, 384, s * 136, 370, s * 136, 462, s * 78, 456), Pine, Detail);
            ink.Rivet(s * 122, 418, 6, Gold);
        }
        // The plate goes last, over the lower edges of the cake at 460 and the mouth at 458.
        ink.Metal(Form.Box(-226, 454, 226, 472, 8), Silver, Trim);
    }
}
