/*
 * Paints the signs for commands and for battle on a field of about 128 by 128, with its middle at
 * 64, 64 and y growing downwards. Action and Battle each choose one drawing by its Sign and lay it
 * on the ink from back to front, so the order of calls within a case decides what covers what. A
 * sign without a case there leaves the ink untouched and raises no error. Inside a using of Posed,
 * coordinates count from the posed point, turned and scaled with it. Battle and Calling lend each
 * other a drawing.
 */
namespace VantorGames.Art.Icons;

internal static partial class GameIcon
{
    /// <summary>
    /// Shared by the plain signs, so a change here recolours arrows, plus, minus, help and others
    /// together. Its three colours are spelled out, while elsewhere a tone is made from a single
    /// one; Close also needs the Base alone.
    /// </summary>
    private static readonly Tone Mark = new(Palette.Cream, Palette.Hex(0xFFF8E2), Palette.Hex(0xC9A06A));

    /// <summary>
    /// The cases share no state, so one can be changed without the others. Within a case the order
    /// counts: a part that should look as if it went behind or into another has to be painted
    /// before it.
    /// </summary>
    private static void Action(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Close:
                foreach (int side in Sides)
                    using (ink.Posed(64, 64, side * 45))
                        ink.Paint(Form.Box(-52, -12, 52, 12, 7), Mark, Large);
                // Runs along the bar at 45 degrees and reaches 20 each way, past the other bar's
                // half width of 12, so that bar's edges disappear at the crossing and the two read
                // as one cross. Across, it keeps to 8 and 7, within the 12 of its own bar, whose
                // edges stay.
                using (ink.Posed(64, 64, 45))
                    ink.Fill(Form.Box(-20, -8, 20, 7, 0), Mark.Base);
                break;
            case Sign.Previous:
                ink.Paint(Form.Poly(92, 12, 92, 116, 24, 64), Mark, Large);
                break;
            case Sign.Next:
                ink.Paint(Form.Poly(36, 12, 104, 64, 36, 116), Mark, Large);
                break;
            case Sign.Back:
                // A point written twice marks a corner, as at the tip 8, 58; the points written
                // once belong to the curved tail. The same holds for the other blobs here.
                ink.Paint(Form.Blob(8, 58, 8, 58, 52, 18, 52, 18, 52, 40, 52, 40, 90, 42, 114, 74, 106, 110, 106, 110, 90, 84, 52, 78,
                    52, 78, 52, 100, 52, 100), Mark, Large);
                break;
            case Sign.Chat:
                ink.Paint(Form.Blob(10, 54, 24, 22, 66, 12, 106, 24, 118, 54, 102, 86, 62, 92, 34, 118, 34, 118, 36, 88, 18, 76), Mark, Large);
                // The dots stand at x = 42, 65 and 88.
                for (int i = 0; i < 3; i++)
                    ink.Fill(Form.Oval(42 + i * 23, 53, 6.4f, 6.4f), Palette.InkSoft);
                break;
            case Sign.Options:
                // Eight teeth, 45 degrees apart. Their feet are 34 from the middle, under the
                // wheel of 41 that is painted next, and their tips reach 56, so 15 of each tooth
                // shows.
                for (int i = 0; i < 8; i++)
                    using (ink.Posed(64, 64, i * 45))
                        ink.Paint(Form.Poly(-11, -34, -8, -56, 8, -56, 11, -34), Palette.Hex(0xAEB6B8), Part);
                ink.Paint(Form.Oval(64, 64, 41, 41), Palette.Hex(0xAEB6B8), Large);
                // The hole has to follow the wheel, which would otherwise fill it again. The
                // contour then runs round the same oval to give the hole its edge; keep both at
                // 15.
                ink.Cut(Form.Oval(64, 64, 15, 15));
                ink.Contour(Form.Oval(64, 64, 15, 15), 3.6f);
                break;
            case Sign.Help:
                ink.Paint(Form.Ribbon(Form.Line(36, 44, 42, 20, 68, 12, 92, 28, 88, 52, 66, 64, 64, 84), _ => 10.5f), Mark, Large);
                ink.Paint(Form.Oval(64, 108, 12, 11), Mark, Large);
                break;
            case Sign.Leave: // a door that stands open
                ink.Paint(Form.Box(26, 8, 92, 116, 4), Palette.Hex(0x2C1C2C), Part);
                // The leaf shares its left edge, 26, with the dark doorway, and its right edge at
                // 66 sits lower, from 20 to 124. That slant makes it swing open, and the doorway
                // stays visible from 66 to 92.
                ink.Paint(Form.Poly(26, 8, 66, 20, 66, 124, 26, 116), Palette.Oak, Large);
                ink.Rivet(58, 72, 5, Palette.Gold);
                using (ink.Posed(98, 64, 0, 0.5f))
                    ink.Paint(ArrowForm(44, 38), Mark, Large);
                break;
            case Sign.Search:
                // The handle begins 32 from its turning point, inside the ring's radius of 40, and
                // is painted first, so the brass hides the joint.
                using (ink.Posed(52, 52, 45))
                    ink.Paint(Form.Box(32, -9, 84, 9, 6), Palette.Leather, Large);
                ink.Paint(Form.Oval(50, 50, 40, 40), Palette.Brass, Large);
                ink.Paint(Form.Oval(50, 50, 27, 27), Palette.Hex(0xBFDCDA), Part);
                ink.Fill(Form.Blob(32, 48, 36, 34, 50, 28, 42, 38), Palette.Fade(SKColors.White, 0.85f));
                break;
            case Sign.Write:
                ink.Paint(Form.Blob(20, 116, 20, 116, 30, 74, 62, 28, 110, 10, 110, 10, 108, 52, 74, 84, 36, 98), Mark, Large);
                ink.Stroke(Form.Line(14, 122, 50, 76, 92, 30), 4.4f, Palette.InkSoft, 1, 0.3f);
                // Each barb sits higher up the quill: the first runs from 48, 78 to 70, 76, the
                // last from 74, 50 to 94, 48.
                foreach (float t in new[] { 0f, 1f, 2f })
                    ink.Stroke(Form.Line(48 + t * 13, 78 - t * 14, 70 + t * 12, 76 - t * 14), 3,
                    Palette.Fade(Palette.InkSoft, 0.8f));
                break;
            case Sign.Bin:
                ink.Paint(Form.Blob(28, 40, 28, 40, 100, 40, 100, 40, 90, 118, 90, 118, 38, 118, 38, 118), Palette.Hex(0x9C6B42), Large);
                // The grooves lean in as the bin narrows: they start at x = 46, 64 and 82 and end
                // at 49, 64 and 79.
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(46 + i * 18, 52, 49 + i * 15, 108), 4.4f, Palette.Bog, 0.9f, 0.9f);
                // The rubbish has to come after the bin and before the rim. The rim, from 32 to
                // 46, then covers most of its lower half, and it seems to lie inside.
                ink.Paint(Form.Oval(64, 32, 25, 18).Wobble(3, 4, 10), Palette.Linen, Part);
                ink.Paint(Form.Box(20, 32, 108, 46, 5), Palette.Leather, Part);
                break;
            case Sign.Reply:
                ink.Paint(Form.Box(34, 46, 120, 114, 5), Palette.Linen, Part);
                ink.Stroke(Form.Line(36, 50, 78, 84, 118, 50), 4, Palette.InkSoft, 1, 1);
                // Half a turn makes the arrow point the other way from the one at Leave, which
                // uses the same form unturned.
                using (ink.Posed(46, 38, 180, 0.9f))
                    ink.Paint(ArrowForm(40, 32), Palette.Hex(0x6F9B52), Large);
                break;
            case Sign.Pin:
                // Drawn upright round 0, 0 and tilted as a whole, so the parts stay in line
                // whatever the angle. The needle starts at 14 and the body painted over it ends at
                // 16, which leaves no gap.
                using (ink.Posed(64, 64, 24))
                {
                    ink.Paint(Form.Poly(-4, 14, 4, 14, 0, 62), Palette.Silver, Tiny);
                    ink.Paint(Form.Blob(-16, -30, 16, -30, 20, 2, 32, 16, 32, 16, -32, 16, -32, 16, -20, 2), Palette.Brick, Large);
                    ink.Paint(Form.Oval(0, -38, 25, 14), Palette.Hex(0xD0644A), Part);
                }
                break;
            case Sign.Lock:
                // The shackle's feet go down to 62, below the top of the body at 54, which is
                // painted over them.
                ink.Paint(Form.Ribbon(Form.Line(38, 62, 38, 34, 64, 16, 90, 34, 90, 62), _ => 8), Palette.Steel, Part);
                ink.Paint(Form.Box(22, 54, 106, 116, 10), Palette.Brass, Large);
                ink.Fill(Form.Oval(64, 80, 9, 9), Palette.Ink);
                ink.Fill(Form.Poly(60, 82, 68, 82, 72, 102, 56, 102), Palette.Ink);
                break;
            case Sign.Check:
                ink.Paint(Form.Poly(10, 66, 32, 46, 52, 70, 98, 16, 118, 34, 54, 112), Palette.Hex(0x7DB558), Large);
                break;
            case Sign.Dice:
                // The three faces meet at 64, 58 and share their edges point for point. Moving a
                // corner means changing it in each face that has it, or a gap opens.
                ink.Paint(Form.Poly(64, 8, 112, 32, 64, 58, 16, 32), Palette.Cream, Part);
                ink.Paint(Form.Poly(16, 32, 64, 58, 64, 120, 16, 92), Palette.Linen, Part);
                ink.Paint(Form.Poly(112, 32, 112, 92, 64, 120, 64, 58), Palette.Hex(0xB79F86), Part);
                // One pip on the top, three on the left face and two on the right. They are placed
                // by hand and do not follow the faces.
                foreach (var (x, y) in new[] { (64f, 32f), (30f, 60f), (50f, 98f), (40f, 79f), (80f, 92f), (98f, 56f) })
                    ink.Fill(Form.Oval(x, y, 7, 6), Palette.Brick);
                break;
            case Sign.Info:
                ink.Paint(Form.Oval(64, 24, 13, 13), Mark, Large);
                ink.Paint(Form.Blob(44, 48, 44, 48, 76, 46, 76, 46, 76, 100, 88, 104, 88, 116, 88, 116, 42, 116, 42, 116, 42, 104, 54, 100, 54, 62,
                    44, 60), Mark, Large);
                break;
            case Sign.Compare: // scales
                ink.Paint(Form.Box(56, 14, 72, 110, 3), Palette.Gold, Part);
                ink.Paint(Form.Box(32, 104, 96, 119, 5), Palette.Gold, Part);
                // Turned by -8 degrees about 64, 27, the beam is at about y = 33 near x = 22 and
                // at 21 near x = 106. The pans below hang from 36 and 24, 3 under that line, so
                // another tilt needs new numbers there too.
                ink.Paint(Form.Box(10, 19, 118, 34, 4).Turn(-8, 64, 27), Palette.Gold, Part);
                foreach (var (x, y) in new[] { (22f, 36f), (106f, 24f) })
                {
                    ink.Stroke(Form.Line(x, y, x - 16, y + 40), 3, null, 1, 1);
                    ink.Stroke(Form.Line(x, y, x + 16, y + 40), 3, null, 1, 1);
                    // The pan starts 2 above the ends of its cords and is 5 wider on both sides,
                    // so it hides where they stop.
                    ink.Paint(Form.Blob(x - 21, y + 38, x - 21, y + 38, x + 21, y + 38, x + 21, y + 38, x + 12, y + 54, x - 12, y + 54),
                        Palette.Gold, Part);
                }
                break;
            case Sign.Backpack:
                // The side pockets are painted before the sack. The one for side 1 runs from 93 to
                // 119, and the sack, about 108 wide there, takes its inner part away.
                foreach (int side in Sides)
                    ink.Paint(Form.Box(64 + side * 42 - 13, 62, 64 + side * 42 + 13, 104, 8), Palette.Leather, Part);
                ink.Paint(Form.Ribbon(Form.Line(46, 26, 50, 8, 78, 8, 82, 26), _ => 5), Palette.Walnut, Part);
                ink.Paint(Form.Blob(22, 116, 22, 116, 20, 50, 40, 20, 64, 16, 88, 20, 108, 50, 106, 116, 106, 116), Palette.Hex(0xA56C3C), Large);
                // The flap goes over the sack and the buckle over the flap, whose lower edge at
                // about 80 lies between the buckle's 62 and 92.
                ink.Paint(Form.Blob(18, 40, 18, 40, 64, 8, 110, 40, 110, 40, 108, 72, 64, 80, 20, 72), Palette.Hex(0xBD8146), Large);
                ink.Paint(Form.Box(55, 62, 73, 92, 4), Palette.Gold, Part);
                break;
            case Sign.Chest:
                ink.Paint(Form.Box(12, 54, 116, 112, 5), Palette.Oak, Large);
                ink.Paint(Form.Blob(10, 60, 10, 60, 14, 28, 40, 14, 88, 14, 114, 28, 118, 60, 118, 60), Palette.Hex(0xB07A48), Large);
                // The bands run from 17 to 111, across lid and box alike, so they must follow
                // both. The lock comes after them and bridges the seam near 60.
                foreach (float x in new[] { 26f, 94f })
                    ink.Paint(Form.Box(x, 17, x + 10, 111, 2), Palette.Iron, Part);
                ink.Paint(Form.Box(52, 48, 76, 80, 5), Palette.Gold, Part);
                ink.Fill(Form.Oval(64, 62, 5, 6), Palette.Ink);
                break;
            case Sign.Swap:
                using (ink.Posed(64, 40))
                    ink.Paint(ArrowForm(46, 27), Palette.Hex(0x7DB558), Large);
                // Half a turn reverses the second arrow, so only its place and colour differ from
                // the first.
                using (ink.Posed(64, 90, 180))
                    ink.Paint(ArrowForm(46, 27), Palette.Ochre, Large);
                break;
            case Sign.Plus:
                ink.Paint(Form.Poly(48, 12, 80, 12, 80, 48, 116, 48, 116, 80, 80, 80, 80, 116, 48, 116, 48, 80, 12, 80, 12, 48, 48, 48), Mark, Large);
                break;
            case Sign.Minus:
                ink.Paint(Form.Box(12, 48, 116, 80, 4), Mark, Large);
                break;
            case Sign.Speed: // a boot with a wing
                ink.Paint(Form.Blob(46, 20, 46, 20, 80, 18, 80, 18, 80, 66, 112, 84, 118, 108, 118, 108, 44, 112, 44, 112, 42, 80),
                    Palette.Hex(0xA56C3C), Large);
                ink.Paint(Form.Box(42, 106, 120, 116, 3), Palette.Bog, Tiny);
                // The feathers get shorter downwards: their roots stay at x = 56 while the tips
                // move from 4 to 12 and 20. Each root is 12 lower than the last and each tip 16.
                for (int i = 0; i < 3; i++)
                    ink.Paint(Form.Blob(56, 46 + i * 12, 56, 46 + i * 12, 20 + i * 4, 22 + i * 16, 4 + i * 8, 28 + i * 16,
                        4 + i * 8, 28 + i * 16, 22 + i * 6, 50 + i * 12), Palette.Cream, Part);
                break;
            case Sign.Skip:
                // The first triangle ends at 62 and the second begins at 58, so they overlap by 4
                // and read as one sign.
                foreach (float x in new[] { 12f, 58f })
                    ink.Paint(Form.Poly(x, 22, x + 50, 64, x, 106), Mark, Large);
                break;
            case Sign.Renew:
                // Half of the sign is drawn round 0, 0 and repeated half a turn on, so the two
                // arrows chase each other. The head follows the band, as it must cover the band's
                // end at 24, -36.
                for (int half = 0; half < 2; half++)
                    using (ink.Posed(64, 64, half * 180))
                    {
                        ink.Paint(Form.Ribbon(Form.Line(-42, -6, -34, -32, -6, -44, 24, -36), _ => 9), Mark, Large);
                        ink.Paint(Form.Poly(14, -62, 52, -32, 12, -10), Mark, Large);
                    }
                break;
            case Sign.Female:
                ink.Paint(Form.Box(56, 70, 72, 120, 3), Palette.Rose, Part);
                ink.Paint(Form.Box(38, 90, 90, 105, 3), Palette.Rose, Part);
                // The ring comes last: its oval reaches down to 73 and the stem begins at 70, so
                // the joint is covered.
                ink.Hoop(Form.Oval(64, 44, 29, 29), 24, 16, Palette.Rose);
                break;
            case Sign.Male:
                ink.Paint(Form.Poly(72, 46, 92, 26, 76, 10, 118, 10, 118, 52, 102, 36, 82, 56), Palette.Hex(0x5F8FB4), Part);
                ink.Hoop(Form.Oval(50, 78, 29, 29), 24, 16, Palette.Hex(0x5F8FB4));
                break;
            case Sign.Friend:
                ink.Paint(HeartForm(64, 64, 52), Palette.Hex(0xC9524A), Large);
                ink.Fill(Form.Oval(38, 38, 11, 8).Turn(-40, 38, 38), Palette.Fade(Palette.Cream, 0.8f));
                break;
            case Sign.Ignore:
                ink.Paint(Form.Oval(64, 64, 50, 50), Palette.Brick, Large);
                ink.Paint(Form.Box(24, 52, 104, 76, 4), Mark, Part);
                break;
            case Sign.Clock:
                ink.Paint(Form.Oval(64, 64, 52, 52), Palette.Brass, Large);
                ink.Paint(Form.Oval(64, 64, 38, 38), Palette.Cream, Part);
                // The hand at twelve is 28 long and the one at nine is 22. That difference tells
                // them apart, so keep it. The red boss goes on last and covers where they meet.
                ink.Stroke(Form.Line(64, 64, 64, 36), 7, null, 1, 0.8f);
                ink.Stroke(Form.Line(64, 64, 42, 64), 7, null, 1, 0.8f); // nine, as on the stone in the crypt
                ink.Fill(Form.Oval(64, 64, 6, 6), Palette.Brick);
                break;
            case Sign.Warning:
                ink.Paint(Form.Blob(64, 8, 64, 8, 122, 114, 122, 114, 6, 114, 6, 114), Palette.Ochre, Large);
                ink.Fill(Form.Poly(56, 44, 72, 44, 68, 84, 60, 84), Palette.Ink);
                ink.Fill(Form.Oval(64, 97, 7, 6.5f), Palette.Ink);
                break;
            case Sign.World:
                ink.Paint(Form.Oval(64, 58, 48, 48), Palette.Hex(0x5F93A8), Large);
                // The land is drawn past the globe on purpose: its point 14, 40 is 53 from the
                // middle. The clip at 46 trims it just inside the globe's 48.
                using (ink.Within(Form.Oval(64, 58, 46, 46)))
                {
                    ink.Paint(Form.Blob(14, 40, 40, 20, 66, 26, 58, 50, 70, 66, 46, 84, 30, 62), Palette.Hex(0x86A650), Tiny);
                    ink.Paint(Form.Blob(82, 30, 106, 28, 116, 60, 96, 84, 80, 64), Palette.Hex(0x86A650), Tiny);
                }
                // Has to come after the land, to draw the globe's edge once more over whatever the
                // land covered.
                ink.Contour(Form.Oval(64, 58, 48, 48), 3.6f);
                ink.Paint(Form.Box(38, 108, 90, 120, 5), Palette.Leather, Part);
                break;
            case Sign.Brush:
                using (ink.Posed(64, 64, 42))
                {
                    ink.Paint(Form.Box(-8, -58, 8, 6, 6), Palette.Pine, Part);
                    ink.Paint(Form.Blob(-14, 20, -14, 20, 14, 20, 14, 20, 16, 42, 0, 64, 0, 64, -16, 42), Palette.Hex(0xC9524A), Large);
                    // The ferrule, from 2 to 24, is last because it hides two joints: the handle
                    // ends at 6 and the bristles begin at 20.
                    ink.Paint(Form.Box(-14, 2, 14, 24, 3), Palette.Silver, Part);
                }
                break;
            case Sign.Sell:
                Coin(ink, 72, 34, 26, Palette.Gold);
                ink.Paint(Form.Blob(6, 78, 6, 78, 40, 66, 60, 76, 84, 78, 86, 88, 86, 88, 114, 70, 122, 78, 90, 112, 50, 116, 6, 110, 6, 110),
                    Palette.Hex(0xDDA679), Large);
                break;
            case Sign.Save: // a letter in a bottle: the hero is not saved yet
                ink.Paint(Form.Blob(50, 14, 50, 14, 78, 14, 78, 14, 80, 40, 100, 58, 100, 112, 100, 112, 28, 112, 28, 112, 28, 58, 48, 40),
                    Palette.Hex(0x9CC4B8), Large);
                // The letter is painted on top of the glass and seems to be within only because it
                // keeps inside the bottle's outline.
                ink.Paint(Form.Box(46, 58, 82, 102, 5), Palette.Cream, Part);
                ink.Paint(Form.Box(46, 74, 82, 84, 1), Palette.Brick, Tiny);
                ink.Paint(Form.Box(48, 4, 80, 20, 4), Palette.Leather, Part);
                break;
            case Sign.List:
                ink.Paint(Form.Box(20, 10, 108, 118, 5), Palette.Linen, Large);
                // The rows stand at y = 34, 55, 76 and 97. A fifth would fall on 118, the lower
                // edge of the sheet.
                for (int i = 0; i < 4; i++)
                {
                    ink.Fill(Form.Oval(37, 34 + i * 21, 6, 6), Palette.Brick);
                    ink.Stroke(Form.Line(52, 34 + i * 21, 94, 34 + i * 21), 6, Palette.InkSoft, 1, 1);
                }
                break;
            case Sign.Language:
                ink.Paint(Form.Box(18, 8, 29, 120, 4), Palette.Brass, Part);
                ink.Paint(Form.Blob(28, 14, 28, 14, 62, 22, 88, 12, 112, 18, 112, 18, 108, 44, 112, 72, 112, 72, 84, 66, 60, 76, 28, 68, 28, 68),
                    Palette.Hex(0x4F86A6), Large);
                // The balloon and its tail are passed together, to become one shape; painted
                // singly, each would bring its own edge and a line would part them.
                ink.Merge(Palette.Cream, Tiny, Form.Oval(70, 42, 24, 14), Form.Poly(54, 48, 68, 52, 48, 64));
                break;
            case Sign.Sound:
                ink.Paint(Form.Blob(10, 48, 10, 48, 34, 48, 72, 16, 72, 16, 72, 112, 72, 112, 34, 80, 10, 80, 10, 80), Palette.Brass, Large);
                // The waves are even about y = 64: the inner one runs from 42 to 86, the outer
                // from 30 to 98 and further right.
                for (int i = 0; i < 2; i++)
                    ink.Paint(Form.Ribbon(Form.Line(84 + i * 15, 42 - i * 12, 94 + i * 18, 64, 84 + i * 15, 86 + i * 12), _ => 5), Mark, Part);
                break;
            case Sign.Bell:
                // The clapper comes first, so that the bell, which ends at 102, covers its upper
                // part and leaves the rest hanging out.
                ink.Paint(Form.Oval(64, 108, 13, 11), Palette.Brass, Part);
                ink.Paint(Form.Blob(14, 102, 14, 102, 30, 82, 32, 46, 64, 14, 96, 46, 98, 82, 114, 102, 114, 102), Palette.Gold, Large);
                break;
        }
    }

    /// <summary>
    /// Also called by Calling, for the archer. There is no default case, so a sign not named here
    /// draws nothing.
    /// </summary>
    private static void Battle(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Attack:
                using (ink.Posed(62, 68, 45, 1.14f))
                    Sword(ink, Palette.Silver, Palette.Brick, 76);
                break;
            case Sign.Defend:
                ink.Paint(ShieldForm(64, 64, 46, 54), Palette.Brass, Large);
                // The same shield about the same middle, 12 narrower and 13 lower in its measures,
                // which leaves the brass as a rim.
                ink.Paint(ShieldForm(64, 64, 34, 41), Palette.Hex(0x3F6FA0), Part);
                ink.Paint(Form.Poly(48, 88, 51, 58, 45, 52, 45, 36, 54, 36, 54, 43, 60, 43, 60, 36, 68, 36, 68, 43, 74, 43, 74, 36, 83, 36, 83, 52,
                    77, 58, 80, 88), Palette.Cream, Finish.Bare);
                // The gate is no hole: it is filled with the blue of the field behind the tower.
                // Change the two colours together.
                ink.Fill(CutStone.Opening(64, 88, 6, 18), Palette.Hex(0x3F6FA0));
                break;
            case Sign.Raid:
                ink.Paint(Form.Blob(40, 90, 40, 90, 14, 74, 16, 36, 42, 12, 86, 12, 112, 36, 114, 74, 88, 90, 88, 90, 86, 114, 86, 114, 42, 114,
                    42, 114), Palette.Bone, Large);
                foreach (float x in new[] { 42f, 86f })
                    ink.Fill(Form.Oval(x, 58, 14, 15), Palette.Ink);
                ink.Fill(Form.Poly(64, 72, 72, 86, 56, 86), Palette.Ink);
                foreach (float x in new[] { 54f, 64f, 74f })
                    ink.Stroke(Form.Line(x, 96, x, 112), 3.4f, null, 1, 1);
                break;
            case Sign.Catapult:
                // The arm is painted first, so the frame and the prop cover its foot.
                using (ink.Posed(58, 76, -38))
                    ink.Paint(Form.Box(-6, -58, 6, 30, 3), Palette.Oak, Part);
                ink.Paint(Form.Box(12, 82, 112, 96, 4), Palette.Leather, Part);
                ink.Paint(Form.Poly(52, 84, 72, 84, 66, 44, 58, 44), Palette.Walnut, Part);
                foreach (float x in new[] { 30f, 92f })
                {
                    ink.Paint(Form.Oval(x, 100, 17, 17), Palette.Oak, Part);
                    ink.Rivet(x, 100, 5, Palette.Iron);
                }
                // The shot sits where the arm ends: 58 along an arm turned by -38 degrees from 58,
                // 76 comes to about 22, 30, hence the x of 22. Turn the arm and this has to move
                // with it.
                Toadstool(ink, 22, 48, 44);
                break;
            case Sign.Portal:
                ink.Paint(Form.Oval(64, 62, 48, 54), Palette.Hex(0x847A86), Large);
                ink.Paint(Form.Oval(64, 62, 34, 40), Palette.Hex(0x5A3F94), Part);
                // The swirl starts in the middle and winds outwards, while its width falls from 6
                // to 1.2.
                ink.Paint(Form.Ribbon(Form.Line(64, 62, 76, 54, 70, 40, 50, 42, 44, 64, 58, 86, 82, 80), t => 6 * (1 - t * 0.8f)),
                    Palette.Hex(0xB9A0F0), new(0, 0, 0, 0));
                ink.Paint(Form.Box(18, 108, 110, 120, 4), Palette.Hex(0x6C646E), Part);
                break;
            case Sign.Hammer:
                using (ink.Posed(62, 66, 40))
                {
                    ink.Paint(Form.Box(-7, -30, 7, 58, 5), Palette.Pine, Part);
                    ink.Paint(Form.Blob(-38, -54, -38, -54, 34, -54, 34, -54, 44, -40, 34, -22, 34, -22, -38, -22, -38, -22),
                        Palette.Hex(0x8E9AA6), Large);
                }
                break;
            case Sign.Soldier:
                ink.Paint(Form.Blob(64, 20, 64, 20, 54, 9, 84, 8, 98, 28, 98, 28, 78, 30), Palette.Brick, Part);
                // The four points from 76, 116 to 52, 116 by way of y = 82 cut the opening below
                // the face into the helmet, so helmet and gap are one outline.
                ink.Paint(Form.Blob(24, 116, 24, 116, 18, 58, 40, 20, 64, 16, 88, 20, 110, 58, 104, 116, 104, 116, 76, 116, 76, 116,
                    72, 82, 72, 82, 56, 82, 56, 82, 52, 116, 52, 116), Palette.Steel, Large);
                foreach (float x in new[] { 32f, 69f }) // two slits and a crest: with the nose piece they would be a cross
                    ink.Fill(Form.Box(x, 56, x + 27, 70, 4), Palette.Ink);
                ink.Paint(Form.Box(58, 18, 70, 46, 4), Palette.Brass, Tiny);
                break;
            case Sign.Archer:
                // The bow is 4 wide at both tips, where t is 0 or 1, and 8 at the grip, where t is
                // 0.5.
                ink.Paint(Form.Ribbon(Form.Line(40, 10, 92, 30, 104, 64, 92, 98, 40, 118), t => 8 - 4 * MathF.Abs(t * 2 - 1)), Palette.Oak, Large);
                ink.Stroke(Form.Line(40, 12, 40, 116), 3.6f, Palette.Cream, 1, 1);
                // The shaft lies over bow and string. The head, from 100, and the feathers, up to
                // 28, follow it and hide its ends at 104 and 20.
                ink.Paint(Form.Box(20, 60, 104, 68, 2), Palette.Pine, Tiny);
                ink.Paint(Form.Poly(100, 50, 124, 64, 100, 78), Palette.Silver, Part);
                ink.Paint(Form.Poly(8, 50, 28, 60, 28, 68, 8, 78, 16, 64), Palette.Brick, Part);
                break;
            case Sign.Mage:
                // Mage and wizard share one drawing, kept in Calling, which in turn sends Scout
                // back here for the archer. Archer and Wizard must keep drawings of their own, or
                // the two methods would call each other without end.
                Calling(ink, Sign.Wizard);
                break;
        }
    }
}
