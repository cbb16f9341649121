/*
 * Paints the furniture of the tap-room: shelves, founder's portrait, bar, right corner, tables and
 * the dark things in front. Large pieces are placed in room measures, which Eye turns into points
 * of the picture, while most props stand at fixed picture coordinates and do not follow if a
 * measure changes. Within each method later calls cover earlier ones, so the order runs from the
 * back to the front. Candles also need the light map, which is why Bar, Tables and Foreground take
 * one.
 */
namespace VantorGames.Art.Tavern;

internal static partial class TavernRoom
{
    private static void Shelves(Ink ink)
    {
        Tone oak = Palette.Hex(0x7A4C2C);
        SKColor[] glass = [Palette.Fir, Palette.Brick, Palette.Teal, Palette.Ochre, Palette.Plum, Palette.Denim, Palette.Leaf];
        // Casks above, then two shelves of bottles, jugs and a skull.
        for (int i = 0; i < 4; i++)
            Props.Cask(ink, 352 + i * 158, 318, 70, Palette.Oak);
        foreach (float y in new[] { 2.78f, 2.1f })
        {
            // The picture height of the shelf, from which the things on it are placed.
            float line = Eye.At(0, y, Back - 0.2f).Y;
            // The test on y keeps the upper shelf, at 2.78, empty but for its board, as the casks
            // belong there. The lower one, at 2.1, gets ten things: mugs at 3 and 8, bottles at
            // the other eight places.
            for (int i = 0; i < 10 && y < 2.5f; i++)
            {
                // Sizes, colours and shifts are drawn from ink.Dice in turn, so one draw more or
                // less here changes those that follow.
                float x = 300 + i * 62 + ink.Dice.Around(0, 8);
                if (i % 5 == 3)
                    Props.Mug(ink, x, line + 3, ink.Dice.Range(52, 64), ink.Dice.Pick(Palette.Clay, Palette.Iron, Palette.Oak), false);
                else
                    Props.Bottle(ink, x, line + 3, ink.Dice.Range(78, 104), ink.Dice.Pick(glass), ink.Dice.Whole(0, 6));
            }
            // The board comes after the things on it, so it lies over them where they overlap.
            ink.Board(Eye.Facing(-4.75f, -1.55f, y - 0.12f, y, Back - 0.25f), oak, Medium, 3, 2);
        }
    }

    /// <summary>The likeness of whoever built the house hangs on the left wall; every tavern has another one.</summary>
    private static void Founder(Ink ink, TavernLook look)
    {
        // Dice of its own, made from the seed, give the same founder for the same tavern, whatever
        // has been drawn from ink.Dice before. Class, race, sex and features are rolled in that
        // order, and another order would give another face.
        var dice = new Dice(look.Seed * 13 + 1);
        var founder = new HeroLook((HeroClass)dice.Whole(0, 9), (HeroRace)dice.Whole(0, 8), dice.Chance(0.5f), HeroFeatures.Roll(dice));
        using var picture = HeroPortrait.Render(founder, 176);
        ink.Board(new(new(22, 306), new(206, 342), new(206, 556), new(22, 552)), Palette.Brass, Large, 3);
        ink.Canvas.Save();
        // The matrix slants the square picture into the frame: its corner (176, 0) lands near
        // (195, 364). The mirrored one puts it between Width - 195 and Width - 44 with the slant
        // turned round, but its scale stays positive, so the face itself is not flipped.
        ink.Canvas.Concat(look.Mirrored
            ? new SKMatrix(0.86f, 0, Width - 195, -0.17f, 1.06f, 364, 0, 0, 1)
            : new SKMatrix(0.86f, 0, 44, 0.17f, 1.06f, 334, 0, 0, 1));
        ink.Canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        // Without this the slant would also act on the outline that follows.
        ink.Canvas.Restore();
        ink.Contour(Form.Poly(44, 334, 195, 364, 195, 540, 44, 522), 5);
    }

    private static void Bar(Ink ink, LightMap light, bool lit)
    {
        const float Z = 6.1f, L = -4.9f, R = -1.2f, High = 1.12f;
        Tone oak = Palette.Hex(0x8A5530);
        // The short side of the counter, then the carved front.
        ink.Board(Eye.Side(R, 0, High, 7.2f, Z), oak.Darker(0.55f), Large, 5);
        var front = Eye.Facing(L, R, 0, High, Z);
        ink.Board(front, oak.Darker(0.25f), Large, 8, 3, 2);
        for (int i = 0; i < 4; i++)
        {
            // Each panel takes 0.195 of the front and the next begins 0.24 on, so the four run
            // from 0.04 to 0.955 with narrow posts between.
            var panel = front.Part(0.04f + i * 0.24f, 0.2f, 0.235f + i * 0.24f, 0.86f);
            ink.Board(panel.Turned, oak, Medium, 5, 2, i % 2);
            var inner = panel.Part(0.13f, 0.12f, 0.87f, 0.88f);
            ink.Contour(inner.Form, 5, Palette.Fade(oak.Dark, 0.95f));
            SKPoint m = panel.At(0.5f, 0.5f);
            Carving(ink, m.X, m.Y, 50, i, oak);
        }
        ink.Board(Eye.Facing(L, R + 0.05f, 0, 0.1f, Z - 0.05f), oak.Darker(0.5f), Medium, 3);
        // The top juts out 0.18 towards the viewer and 0.12 to the right; the board for its edge
        // uses the same numbers and has to change with it.
        var top = Eye.Flat(L, R + 0.12f, High + 0.1f, 7.2f, Z - 0.18f);
        ink.Board(top, oak.Lighter(0.35f), Large, 4);
        ink.Board(Eye.Facing(L, R + 0.12f, High - 0.03f, High + 0.1f, Z - 0.18f), oak.Lighter(0.1f), Large, 3);
        // The picture height of a line along the counter top. Barrel, mugs, candle and towel are
        // placed from it, so they follow if High changes.
        float y = Eye.At(0, High + 0.1f, 6.35f).Y;
        Props.Barrel(ink, 262, y, 138, 150, Palette.Oak, tap: true);
        Props.Mug(ink, 474, y + 8, 76, Palette.Pine);
        Props.Mug(ink, 550, y - 4, 72, Palette.Iron);
        Flame(ink, light, 392, y + 4, 96, lit);
        // The remainder gives the stools slightly different heights: 330 % 7 is 1, 590 % 7 is 2
        // and 850 % 7 is 3, so their feet are at 1100, 1104 and 1108.
        foreach (float x in new[] { 330f, 590f, 850f })
            Props.Stool(ink, x, 1096 + x % 7 * 4, 168, Palette.Hex(0x9A6236));
        // A towel over the edge.
        ink.Drape(Form.Blob(742, y + 12, 742, y + 12, 800, y + 12, 800, y + 12, 806, y + 104, 806, y + 104, 774, y + 94, 738, y + 108, 738, y + 108),
            Palette.Linen, Form.Line(752, y + 20, 750, y + 98), Form.Line(792, y + 20, 796, y + 96), 4, Fine);
    }

    /// <summary>One of four carved signs of the house.</summary>
    private static void Carving(Ink ink, float x, float y, float size, int kind, Tone wood)
    {
        Tone relief = wood.Lighter(0.45f);
        // The sizes are shares of size, so a sign grows about its centre. Bar passes 0 to 3; the
        // heart is the default and so also stands for any other number.
        switch (kind)
        {
            case 0:
                Props.Mug(ink, x - 4, y + size * 0.6f, size * 1.2f, relief);
                break;
            case 1:
                // Six petals, turned by 60 degrees each, close the flower.
                for (int i = 0; i < 6; i++)
                    using (ink.Posed(x, y, i * 60))
                        ink.Paint(Form.Blob(0, -size * 0.1f, -size * 0.24f, -size * 0.5f, 0, -size * 0.8f, 0, -size * 0.8f,
                            size * 0.24f, -size * 0.5f), relief, Fine);
                break;
            case 2:
                ink.Paint(Form.Blob(x - size * 0.7f, y - size * 0.3f, x - size * 0.1f, y - size * 0.1f,
                    x + size * 0.7f, y - size * 0.6f, x + size * 0.7f, y - size * 0.6f, x + size * 0.3f, y + size * 0.1f, x + size * 0.5f,
                    y + size * 0.6f, x, y + size * 0.3f, x - size * 0.5f, y + size * 0.6f, x - size * 0.4f, y + size * 0.1f), relief, Fine);
                break;
            default:
                ink.Paint(Form.Blob(x, y + size * 0.7f, x, y + size * 0.7f, x - size * 0.75f, y - size * 0.1f,
                    x - size * 0.4f, y - size * 0.6f, x, y - size * 0.3f, x, y - size * 0.3f, x + size * 0.4f, y - size * 0.6f,
                    x + size * 0.75f, y - size * 0.1f), relief, Fine);
                break;
        }
    }

    private static void RightCorner(Ink ink)
    {
        // The casks go from the farthest to the nearest, with feet at 706, 1010 and 1070, so the
        // nearer one covers the one behind.
        Props.Cask(ink, 2386, 706, 92, Palette.Oak);
        Props.Barrel(ink, 2330, 1010, 190, 232, Palette.Oak);
        Props.Barrel(ink, 2490, 1070, 210, 250, Palette.Hex(0x8A5C36), tap: true);
        // Notices: work for heroes, and a lost cat that lies by the fire.
        var board = new Patch(new(2262, 330), new(2470, 290), new(2470, 580), new(2262, 566));
        ink.Board(board, Palette.Hex(0x8A5C36), Large, 6);
        ink.Sheet(new(new(2282, 356), new(2356, 346), new(2358, 452), new(2284, 456)), 5, Fine);
        ink.Sheet(new(new(2376, 336), new(2450, 326), new(2446, 424), new(2374, 430)), 4, Fine, Palette.Cream);
        ink.Sheet(new(new(2330, 474), new(2430, 464), new(2434, 556), new(2332, 556)), 4, Fine, Palette.ParchmentDark);
        // Each pin sits at about the middle of its sheet's upper edge and 5 below it; for the
        // first that is halfway between 2282 and 2356. A sheet that is moved needs its pin moved
        // too.
        foreach (var (x, y) in new[] { (2319f, 356f), (2412f, 336f), (2380f, 474f) })
            ink.Rivet(x, y, 6, Palette.Brick);
    }

    private static void Tables(Ink ink, LightMap light, TavernLook look)
    {
        // A round rug before the fire, and its owner.
        var rug = Eye.Disc(2.05f, 0, 5.25f, 1.25f);
        // Rug and rings share one centre in room measures, so Eye flattens them alike and they
        // stay concentric; only the rug's edge is made to wobble.
        ink.Paint(rug.Wobble(5, 5, 40), look.Cloth, Large);
        ink.Contour(Eye.Disc(2.05f, 0, 5.25f, 1.05f), 9, Palette.Ochre);
        ink.Contour(Eye.Disc(2.05f, 0, 5.25f, 0.66f), 7, Palette.Ochre);
        Props.SleepingCat(ink, 1900, 1100, 170, look.Cat);

        Props.Stool(ink, 1120, 1120, 176, Palette.Hex(0x9A6236));
        Props.Stool(ink, 1630, 1110, 104, Palette.Hex(0x8A5530));
        // The table follows the stools, so that it covers them where they overlap, and comes
        // before the candle, mug, cups and coins that stand on it.
        Props.RoundTable(ink, 1350, 950, 250, 0.2f, 246, Palette.Hex(0xA56C3C));
        // This candle goes by look.Night, while Bar and Foreground are told by their caller
        // whether theirs burn.
        Flame(ink, light, 1424, 926, 110, look.Night);

        Props.Mug(ink, 1330, 940, 84, Palette.Iron);
        foreach (float x in new[] { 1300f, 1376f, 1452f })
            Props.Cup(ink, x, 1000, 56); // the ball is under none of them
        foreach (var (x, y) in new[] { (1226f, 1000f), (1250f, 1006f), (1236f, 992f) })
            ink.Paint(Form.Oval(x, y, 14, 7), Palette.Gold, Fine);
    }

    /// <summary>Large dark things at the lower edge: they give depth and carry no detail.</summary>
    private static void Foreground(Ink ink, LightMap light, bool lit)
    {
        // The foot at 1560 lies below the lower edge of the room at 1440, so only the upper part
        // shows. With a height of 470 the top comes to about 1090, and the mug and candle at 1112
        // and 1108 stand on the lid.
        Props.Barrel(ink, 96, 1560, 420, 470, Palette.Hex(0x7A4E30), lid: 0.24f);
        Props.Mug(ink, 70, 1112, 140, Palette.Pine);
        Flame(ink, light, 190, 1108, 150, lit);
        Props.RoundTable(ink, 2420, 1404, 470, 0.24f, 400, Palette.Hex(0x8A5530));
        Props.Mug(ink, 2440, 1372, 170, Palette.Iron);
        ink.Paint(Form.Oval(2230, 1372, 78, 26), Palette.Linen, Large);
        ink.Paint(Form.Blob(2176, 1360, 2200, 1316, 2250, 1308, 2284, 1350, 2262, 1374, 2200, 1378), Palette.Hex(0xB9703A), Large);
        // The bone narrows from 11 to 8 on its way out, and the knob at (2316, 1290) sits on its
        // far end.
        ink.Paint(Form.Ribbon(Form.Line(2262, 1330, 2310, 1296), t => 11 - t * 3), Palette.Bone, Medium);
        ink.Paint(Form.Oval(2316, 1290, 16, 13), Palette.Bone, Medium);
    }
}
