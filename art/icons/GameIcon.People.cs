/*
 * Draws signs for people, animals, trades and small objects as layered shapes on a square of about
 * 128 units, with y growing downwards. People picks a case by the sign and hands its forms to the
 * ink from back to front, so a later call covers an earlier one and the order of statements is
 * part of the picture. Repeated parts come from small tables or loops, and Head supplies the three
 * busts of the members sign. Where a shape is easier to place around its own centre, a pose moves
 * the origin until it is disposed. Nothing is returned; the ink carries the output.
 */
namespace VantorGames.Art.Icons;

internal static partial class GameIcon
{
    /// <summary>
    /// The switch has no default, so a sign without a case here leaves the ink untouched and raises
    /// no error. A new sign needs its own case as well as a caller that sends it to this method.
    /// </summary>
    private static void People(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Hero:
                ink.Paint(Form.Blob(8, 120, 8, 120, 16, 88, 48, 78, 80, 78, 112, 88, 120, 120, 120, 120), Palette.Brick, Large);
                ink.Paint(Form.Blob(38, 44, 42, 20, 64, 12, 86, 20, 90, 44, 82, 76, 64, 88, 46, 76), Palette.Hex(0xE0AC7E), Large);
                // The hair comes after the face because its lower edge, at y 34 to 54, forms the
                // hairline across the forehead.
                ink.Paint(Form.Blob(30, 52, 28, 22, 50, 4, 80, 4, 100, 24, 98, 54, 88, 38, 66, 34, 42, 38), Palette.Hex(0x7A4A2A), Part);
                foreach (float x in new[] { 54f, 75f })
                    ink.Fill(Form.Oval(x, 54, 4.4f, 5.4f), Palette.Ink);
                ink.Stroke(Form.Line(55, 70, 65, 74, 75, 69), 3.6f, null, 0.5f, 0.5f);
                break;
            case Sign.Pet:
                // Each toe is an oval around its own origin, so the turn tilts it in place. The
                // using ends one pose before the next begins; without it the moves would add up.
                // Positions and turns mirror about x = 64, as with 22 and 106.
                foreach (var (x, y, turn) in new[] { (22f, 56f, -24f), (46f, 28f, -8f), (82f, 28f, 8f), (106f, 56f, 24f) })
                    using (ink.Posed(x, y, turn))
                        ink.Paint(Form.Oval(0, 0, 13.5f, 18), Palette.Hex(0xC98A54), Part);
                ink.Paint(Form.Blob(64, 54, 88, 66, 102, 92, 90, 114, 64, 106, 38, 114, 26, 92, 40, 66), Palette.Hex(0xC98A54), Large);
                break;
            case Sign.Cups:
                ink.Paint(Form.Blob(6, 112, 6, 112, 22, 36, 22, 36, 62, 36, 62, 36, 76, 112, 76, 112), Palette.Brass, Large);
                ink.Paint(Form.Box(2, 104, 80, 116, 5), Palette.Gold, Part);
                ink.Stroke(Form.Line(20, 54, 64, 54), 5, Palette.Brick, 1, 1);
                // The ball ends at 96 + 20 = 116, the same y as the underside of the cup's rim, so
                // both stand on one ground line.
                ink.Paint(Form.Oval(100, 96, 20, 20), Palette.Hex(0xC9524A), Large);
                ink.Fill(Form.Oval(93, 88, 6, 4.4f), Palette.Fade(Palette.Cream, 0.9f));
                break;
            case Sign.Guard:
                ink.Paint(Form.Blob(30, 88, 28, 44, 44, 18, 64, 12, 84, 18, 100, 44, 98, 88, 98, 88, 30, 88), Palette.Hex(0x9BA4AC), Large);
                ink.Paint(Form.Blob(4, 100, 18, 76, 64, 68, 110, 76, 124, 100, 124, 100, 64, 90, 4, 100), Palette.Hex(0x828C96), Large);
                // The crest starts at y 14, just inside the dome whose top is at 12, so no gap
                // opens between them.
                ink.Paint(Form.Blob(64, 14, 64, 14, 60, 2, 80, 0, 98, 12, 86, 16, 74, 14), Palette.Brick, Part);
                foreach (float x in new[] { 40f, 64f, 88f })
                    ink.Rivet(x, 62, 4.6f, Palette.Brass);
                break;
            case Sign.Toilet: // a hut with a heart in its door
                ink.Paint(Form.Box(24, 38, 104, 120, 3), Palette.Hex(0xA9774A), Large);
                // The roof reaches down to y 44 on the left and 48 on the right, which hides the
                // top edge of the walls at 38.
                ink.Paint(Form.Poly(10, 44, 22, 12, 112, 18, 120, 48), Palette.Hex(0x6E7C4C), Large);
                ink.Paint(Form.Box(40, 54, 88, 118, 2), Palette.Hex(0xC6925C), Part);
                ink.Fill(HeartForm(64, 76, 11), Palette.Ink);
                ink.Rivet(80, 96, 4.4f, Palette.Gold);
                break;
            case Sign.Witch:
                ink.Paint(Form.Blob(34, 92, 34, 92, 46, 46, 62, 18, 100, 8, 100, 8, 84, 34, 92, 92, 92, 92), Palette.Hex(0x6C4673), Large);
                ink.Paint(Form.Blob(4, 102, 30, 84, 64, 82, 98, 84, 124, 102, 98, 116, 64, 118, 30, 116), Palette.Hex(0x5A3A64), Large);
                // Cone and brim must both be down before the band, which covers the place where
                // they meet. The buckle follows because it sits on the band.
                ink.Paint(Form.Blob(34, 80, 34, 80, 64, 88, 92, 80, 92, 80, 94, 95, 64, 102, 32, 95), Palette.Ochre, Part);
                ink.Paint(Form.Box(54, 82, 72, 102, 3), Palette.Gold, Tiny);
                break;
            case Sign.Smithy: // an anvil
                ink.Metal(Form.Blob(2, 40, 2, 40, 36, 34, 36, 34, 118, 34, 118, 34, 114, 60, 84, 66, 84, 66, 80, 88, 80, 88, 48, 88, 48, 88, 44, 66,
                    26, 62), Palette.Hex(0x8A95A0), Large);
                // The stand begins at y 86, two units above the anvil's foot at 88, and is painted
                // over it so the two join.
                ink.Paint(Form.Blob(30, 112, 30, 112, 34, 86, 94, 86, 98, 112, 98, 112), Palette.Hex(0x727D88), Large);
                foreach (var (x, y) in new[] { (70f, 18f), (90f, 10f), (52f, 10f) })
                    ink.Spark(x, y, 13, Palette.Candle);
                break;
            case Sign.Lure: // a coin on a hook
                ink.Paint(Form.Ribbon(Form.Line(70, 6, 72, 54, 74, 92, 52, 114, 30, 100, 30, 80), _ => 5.4f), Palette.Silver, Large);
                // The barb covers the open end of the hook's ribbon at (30, 80), so it has to
                // follow the ribbon.
                ink.Paint(Form.Poly(18, 88, 30, 64, 44, 88), Palette.Silver, Part);
                Coin(ink, 84, 58, 30, Palette.Gold);
                break;
            case Sign.Gem:
                ink.Gem(64, 64, 46, Palette.Hex(0xC9473F), 1.2f, 0);
                break;
            case Sign.Workshop: // a full purse
                ink.Paint(Form.Blob(46, 36, 46, 36, 84, 36, 84, 36, 112, 74, 104, 112, 64, 120, 24, 112, 16, 74), Palette.Hex(0xB07A48), Large);
                ink.Paint(Form.Blob(44, 38, 30, 12, 50, 18, 64, 8, 78, 18, 98, 12, 84, 38), Palette.Hex(0xC98F58), Part);
                // The tie spans y 32 to 44 and hides the seam between the bag, which starts at 36,
                // and the ruffle, which ends at 38.
                ink.Paint(Form.Box(40, 32, 90, 44, 5), Palette.Brick, Part);
                Coin(ink, 64, 82, 22, Palette.Gold);
                break;
            case Sign.Calendar:
                ink.Paint(Form.Box(12, 22, 116, 118, 6), Palette.Cream, Large);
                ink.Paint(Form.Box(12, 22, 116, 50, 6), Palette.Brick, Part);
                foreach (float x in new[] { 36f, 92f })
                    ink.Paint(Form.Box(x - 6, 8, x + 6, 36, 5), Palette.Steel, Part);
                // Eight days fall into two rows of four: i % 4 gives the column and the
                // whole-number division i / 4 the row. The marked day, i = 6, is column 2 of row
                // 1, so its box starts at x = 26 + 40 = 66 and y = 62 + 24 = 86.
                for (int i = 0; i < 8; i++)
                    ink.Fill(Form.Box(26 + i % 4 * 20, 62 + i / 4 * 24, 38 + i % 4 * 20, 76 + i / 4 * 24, 2),
                        i == 6 ? Palette.Brick : Palette.Hex(0xB79F86));
                break;
            case Sign.Flag:
                ink.Paint(Form.Box(20, 8, 31, 122, 4), Palette.Leather, Part);
                // The cloth starts at x 30 and the pole ends at 31, so they overlap by one unit
                // and stay joined.
                ink.Paint(Form.Blob(30, 16, 30, 16, 60, 8, 88, 24, 118, 16, 118, 16, 106, 44, 118, 72, 118, 72, 88, 80, 60, 64, 30, 72, 30, 72),
                    Palette.Brick, Large);
                ink.Paint(Form.Oval(26, 10, 9, 9), Palette.Gold, Part);
                break;
            case Sign.Statistics:
                // The bars share the base line y = 116, so a smaller top means a taller bar: 74
                // gives a height of 42 and 12 gives 104. Starts 36 apart and a width of 28 leave
                // gaps of 8.
                foreach (var (x, top, tone) in new[] { (14f, 74f, Palette.Teal), (50f, 44f, Palette.Ochre), (86f, 12f, Palette.Brick) })
                    ink.Paint(Form.Box(x, top, x + 28, 116, 3), tone, Large);
                break;
            case Sign.Video:
                ink.Paint(Form.Box(8, 22, 120, 106, 10), Palette.Hex(0x4A3A52), Large);
                // The film holes start at x 17, 37, 57, 77 and 97, in rows at y 29 and 91. Each
                // row keeps 7 units from the edge of the body, and the play triangle, y 43 to 85,
                // fits between them.
                for (int i = 0; i < 5; i++)
                    foreach (float y in new[] { 29f, 91f })
                        ink.Fill(Form.Box(17 + i * 20, y, 29 + i * 20, y + 8, 2), Palette.Cream);
                ink.Paint(Form.Poly(50, 43, 86, 64, 50, 85), Palette.Candle, Part);
                break;
            case Sign.Fruit:
                ink.Paint(Form.Blob(64, 40, 92, 30, 116, 54, 108, 94, 82, 118, 64, 112, 46, 118, 20, 94, 12, 54, 36, 30),
                    Palette.Hex(0xC9473F), Large);
                ink.Paint(Form.Ribbon(Form.Line(64, 42, 64, 22, 72, 8), _ => 4.4f), Palette.Leather, Tiny);
                ink.Paint(Form.Blob(70, 22, 84, 6, 108, 10, 108, 10, 98, 28, 76, 30), Palette.Hex(0x7DA545), Part);
                ink.Fill(Form.Oval(34, 58, 8, 13).Turn(24, 34, 58), Palette.Fade(Palette.Cream, 0.75f));
                break;
            case Sign.FruitBasket:
                ink.Paint(Form.Ribbon(Form.Line(18, 76, 26, 26, 64, 8, 102, 26, 110, 76), _ => 5.4f), Palette.Oak, Tiny);
                ink.Paint(Form.Blob(70, 62, 76, 36, 96, 26, 108, 40, 104, 66, 88, 78), Palette.Hex(0xF0CC4A), Part);
                ink.Paint(Form.Blob(14, 62, 18, 42, 34, 38, 46, 48, 44, 76, 20, 78), Palette.Hex(0x7E5AA0), Part);
                ink.Paint(Form.Blob(58, 40, 78, 34, 88, 50, 84, 76, 58, 84, 34, 76, 30, 50, 40, 34), Palette.Hex(0xC9473F), Part);
                ink.Paint(Form.Ribbon(Form.Line(58, 42, 57, 30, 62, 24), _ => 3), Palette.Leather, Tiny);
                ink.Paint(Form.Blob(61, 32, 70, 20, 84, 22, 84, 22, 76, 34), Palette.Hex(0x7DA545), Tiny);
                ink.Fill(Form.Oval(42, 52, 4, 7).Turn(24, 42, 52), Palette.Fade(Palette.Cream, 0.75f));
                // The outline is kept in a variable so that the fill and both hatchings use the
                // same shape. The fruit is already painted, and the basket hides its lower part.
                var woven = Form.Blob(12, 74, 12, 74, 116, 74, 116, 74, 104, 114, 64, 120, 24, 114);
                ink.Paint(woven, Palette.Pine, Large);
                ink.Hatch(woven, 50, 13, 2.6f, Palette.Walnut);
                ink.Hatch(woven, -50, 13, 2.6f, Palette.Walnut);
                // The rim goes on last, over the basket's top edge at y 74 and the ends of the
                // handle at y 76.
                ink.Paint(Form.Box(6, 68, 122, 82, 6), Palette.Oak, Part);
                break;
            case Sign.Members:
                // The two smaller heads come first so that the larger one in the middle stands in
                // front of them.
                Head(ink, 32, 44, 0.62f, Palette.Fir, Palette.Hex(0xD89A6C), Palette.Hex(0x3E2A26));
                Head(ink, 96, 44, 0.62f, Palette.Royal, Palette.Hex(0xF0C496), Palette.Hex(0xD8963C));
                Head(ink, 64, 74, 0.78f, Palette.Brick, Palette.Hex(0xE0AC7E), Palette.Hex(0x7A4A2A));
                break;
            case Sign.News:
                // The cast comes before Darker because Darker is called on the Tone, not on the
                // palette entry.
                SealingWax.Press(ink, Palette.Gold, ((Tone)Palette.Gold).Darker(0.25f));
                ink.Fill(Form.Poly(54, 34, 74, 34, 69, 74, 59, 74), Palette.Ink);
                ink.Fill(Form.Oval(64, 88, 8, 7.5f), Palette.Ink);
                break;
            case Sign.OpenLetter:
                // Each corner of the envelope is passed twice in a row, while round outlines such
                // as the apple pass each point once. Keep the pairs together when moving a corner.
                ink.Paint(Form.Blob(12, 56, 12, 56, 64, 12, 64, 12, 116, 56, 116, 56, 116, 112, 116, 112, 12, 112, 12, 112), Palette.Pine, Large);
                ink.Paint(Form.Box(26, 24, 102, 100, 4).Turn(3, 64, 60), Palette.Cream, Part);
                // Each line drops 2 units towards its right end, close to the 3 degree tilt of the
                // sheet. If the turn of the sheet changes, this slope has to change with it.
                foreach (var (y, end) in new[] { (38f, 88f), (51f, 90f), (64f, 74f) })
                    ink.Stroke(Form.Line(38, y, end, y + 2), 4, Palette.InkSoft, 1, 1);
                // The front pocket is painted after the sheet and its writing, so the letter seems
                // to stick out of the envelope. Its edge dips to y 92 in the middle.
                ink.Paint(Form.Blob(12, 58, 12, 58, 64, 92, 64, 92, 116, 58, 116, 58, 116, 112, 116, 112, 12, 112, 12, 112), Palette.Linen, Part);
                break;
            case Sign.Tournament: // a crown
                ink.Paint(Form.Poly(17, 108, 15, 38, 38, 66, 64, 20, 90, 66, 113, 38, 111, 108), Palette.Gold, Large);
                foreach (var (x, y) in new[] { (15f, 33f), (64f, 16f), (113f, 33f) })
                    ink.Paint(Form.Oval(x, y, 8.4f, 8.4f), Palette.Brick, Tiny);
                ink.Paint(Form.Box(15, 92, 113, 114, 4), Palette.Brass, Part);
                // The jewels sit at y 103, halfway between the band's edges at 92 and 114, and
                // must follow the band.
                foreach (var (x, tone) in new[] { (36f, Palette.Teal), (64f, Palette.Brick), (92f, Palette.Teal) })
                    ink.Paint(Form.Oval(x, 103, 7, 6), tone, Tiny);
                break;
            case Sign.Ticket:
                // Inside this block (0, 0) is the middle of the ticket, so paper, notches, dashes
                // and star all tilt together.
                using (ink.Posed(64, 64, -14))
                {
                    ink.Paint(Form.Box(-56, -32, 56, 32, 5), Palette.Ochre, Large);
                    // The circles are centred on the short edges at x = -56 and 56, so half of
                    // each lies outside the paper. They cut into paint that is already there and
                    // therefore follow the box.
                    foreach (int side in Sides)
                        ink.Cut(Form.Oval(side * 56, 0, 11, 11));
                    // The tear line has dashes 7 high at steps of 12, running from y -27 to 28 and
                    // so staying within the paper's -32 to 32.
                    for (int i = 0; i < 5; i++)
                        ink.Fill(Form.Box(22, -27 + i * 12, 26, -20 + i * 12, 1), Palette.InkSoft);
                    Star(ink, -14, 1, 21, Palette.Cream, Tiny);
                }
                break;
        }
    }

    /// <summary>One of several people, seen as far as the shoulders.</summary>
    private static void Head(Ink ink, float x, float y, float size, Tone coat, Tone skin, Tone hair)
    {
        // Here _ is a real variable, not a discard: the pose holds until the method returns and is
        // then disposed. Coordinates below are relative to (x, y) and scaled, so at size 0.62 the
        // shoulders reach 54 * 0.62, about 33 units, to each side.
        using var _ = ink.Posed(x, y, 0, size);
        ink.Paint(Form.Blob(-54, 62, -54, 62, -46, 30, -16, 20, 16, 20, 46, 30, 54, 62, 54, 62), coat, Large);
        ink.Paint(Form.Blob(-26, -16, -22, -40, 0, -48, 22, -40, 26, -16, 18, 16, 0, 28, -18, 16), skin, Large);
        ink.Paint(Form.Blob(-34, -8, -36, -38, -14, -56, 16, -56, 36, -36, 34, -6, 24, -22, 2, -26, -22, -22), hair, Part);
        foreach (float side in Sides)
            ink.Fill(Form.Oval(side * 10, -6, 4.6f, 5.6f), Palette.Ink);
    }
}
