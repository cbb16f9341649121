/*
 * Draws the signs for places in Section and those for goods, currencies and rewards in Resource,
 * each through a switch on the sign. Both paint straight onto the ink from back to front, so
 * moving a statement changes what is hidden. Helpers such as Coin, Star, Toadstool, HeartForm and
 * ShieldForm serve several signs, which differ in the position, size and tone they pass. Turned
 * pictures are drawn around a local origin inside a using block, and the pose ends with that
 * block. Neither method returns anything or keeps state between calls.
 */
namespace VantorGames.Art.Icons;

internal static partial class GameIcon
{
    /// <summary>
    /// A sign that has no case here draws nothing and raises no error, so the caller has to send
    /// each sign to the method that knows it.
    /// </summary>
    private static void Section(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Tavern:
                Props.Mug(ink, 54, 113, 94, Palette.Pine);
                break;
            case Sign.Arena:
                // Each sword is shifted 6 units against its own turn: side = 1 gives x = 58 and a
                // turn of 42, side = -1 gives x = 70 and -42. The later sword lies on top.
                foreach (int side in Sides)
                    using (ink.Posed(64 - side * 6, 66, side * 42, 1.06f))
                        Sword(ink, Palette.Silver, side < 0 ? Palette.Brass : Palette.Brick, 74);
                break;
            case Sign.WeaponShop: // an axe with a broad bit
                using (ink.Posed(64, 64, 38))
                {
                    ink.Paint(Form.Box(-7, -50, 7, 56, 5), Palette.Leather, Part);
                    ink.Metal(Form.Blob(4, -40, 4, -40, 26, -50, 44, -58, 44, -58, 54, -24, 44, 10, 44, 10, 24, -6, 4, -14, 4, -14),
                        Palette.Silver, Large);
                    ink.Paint(Form.Blob(-4, -36, -4, -36, -26, -40, -26, -40, -24, -20, -4, -18, -4, -18), Palette.Steel, Part);
                    // The collar is painted last to cover the place where blade, back spike and
                    // haft meet, around x -4 to 4.
                    ink.Paint(Form.Box(-10, -42, 11, -12, 4), Palette.Brass, Part);
                }
                break;
            case Sign.MagicShop: // a flask that bubbles
                ink.Paint(Form.Blob(48, 22, 48, 22, 80, 22, 80, 22, 78, 48, 108, 84, 96, 114, 64, 118, 32, 114, 20, 84, 50, 48),
                    Palette.Hex(0xA9C9C4), Large);
                // The liquid is filled inside the glass with a margin all round, so the painted
                // edge of the flask stays visible. The lighter band after it marks the surface.
                ink.Fill(Form.Blob(28, 82, 46, 76, 64, 84, 84, 76, 100, 82, 102, 94, 92, 108, 64, 112, 36, 108, 26, 94), Palette.Hex(0x8F4FA8));
                ink.Fill(Form.Blob(28, 84, 46, 78, 64, 86, 84, 78, 100, 84, 84, 84, 64, 92, 46, 84), Palette.Witch);
                // One radius serves both axes, so the bubbles are circles. Those at y 66 and 58
                // float above the liquid, the other two lie in it.
                foreach (var (x, y, r) in new[] { (52f, 66f, 6f), (72f, 58f, 4.5f), (62f, 98f, 6f), (82f, 96f, 4f) })
                    ink.Fill(Form.Oval(x, y, r, r), Palette.Fade(Palette.Hex(0xE9C8F6), 0.95f));
                ink.Fill(Form.Blob(36, 78, 50, 58, 53, 62, 41, 80), Palette.Fade(Palette.Cream, 0.8f));
                // The stopper reaches down to y 26 and covers the mouth of the flask at 22, so it
                // follows the glass.
                ink.Paint(Form.Box(45, 8, 83, 26, 5), Palette.Leather, Part);
                break;
            case Sign.Stable:
                // The width depends on the position t along the ribbon: 13 at t = 0 and t = 1, and
                // 13 + 2 = 15 at t = 0.5. The shoe is thus thickest at the top of its arch.
                ink.Paint(Form.Ribbon(Form.Line(34, 112, 18, 66, 30, 30, 64, 15, 98, 30, 110, 66, 94, 112), t => 13 + 2 * MathF.Sin(t * MathF.PI)),
                    Palette.Hex(0x9BA4AC), Large);
                // The nail holes mirror about x = 64, so each pair adds up to 128, as 27 and 101
                // do. Move both together.
                foreach (var (x, y) in new[] { (27f, 84f), (27f, 58f), (42f, 34f), (86f, 34f), (101f, 58f), (101f, 84f) })
                    ink.Fill(Form.Oval(x, y, 4.4f, 4.8f), Palette.Ink);
                break;
            case Sign.Dungeons: // a hole in the rock that looks back
                ink.Paint(Form.Blob(8, 116, 8, 116, 12, 62, 34, 20, 68, 10, 102, 28, 118, 70, 120, 116, 120, 116), Palette.Hex(0x8F8578), Large);
                ink.Paint(Form.Blob(30, 116, 30, 116, 32, 66, 48, 40, 66, 34, 86, 44, 98, 70, 98, 116, 98, 116), Palette.Hex(0x2C1C2C), Part);
                // The teeth end at the same y of 62, but the middle one starts at 42 - 6 = 36 and
                // not at 42, following the arch of the cave mouth.
                for (int i = 0; i < 3; i++)
                    ink.Paint(Form.Poly(41 + i * 16, 42 - i % 2 * 6, 55 + i * 16, 42 - i % 2 * 6, 48 + i * 16, 62), Palette.Bone, Tiny);
                foreach (float x in new[] { 53f, 76f })
                    ink.Fill(Form.Oval(x, 82, 7, 8), Palette.Candle);
                // The pupils sit 2 units right of and 1 below the eyes, so both look the same way.
                // Shifting an eye means shifting its pupil too.
                foreach (float x in new[] { 55f, 78f })
                    ink.Fill(Form.Oval(x, 83, 2.6f, 6), Palette.Ink);
                break;
            case Sign.Fortress:
                // Pole and flag come before the walls, so the pole's foot at y 34 vanishes behind
                // the middle battlement, whose top is at 30.
                ink.Stroke(Form.Line(64, 34, 64, 6), 4, null, 1, 1);
                ink.Paint(Form.Blob(66, 6, 66, 6, 98, 14, 98, 14, 66, 24, 66, 24), Palette.Brick, Part);
                ink.Paint(Form.Poly(30, 116, 36, 56, 26, 56, 26, 30, 42, 30, 42, 40, 55, 40, 55, 30, 73, 30, 73, 40, 86, 40, 86, 30,
                    102, 30, 102, 56, 92, 56, 98, 116), Palette.Hex(0xB3A795), Large);
                ink.Stroke(Form.Line(34, 58, 94, 58), 3.4f, null, 1, 1);
                ink.Paint(Form.Blob(50, 116, 50, 116, 50, 90, 64, 76, 78, 90, 78, 116, 78, 116), Palette.Hex(0x5A3524), Part);
                ink.Fill(Form.Box(60, 62, 68, 74, 4), Palette.Ink);
                break;
            case Sign.Mail:
                ink.Paint(Form.Box(10, 30, 118, 104, 6).Turn(-4, 64, 66), Palette.Linen, Large);
                // The flap is not part of the turned box. Its own points carry the slant, from y
                // 36 on the left to 27 on the right, so a new turn for the envelope needs new
                // points here.
                ink.Paint(Form.Blob(9, 36, 9, 36, 113, 27, 113, 27, 66, 72, 66, 72, 60, 72, 60, 72), Palette.Cream, Part);
                // The wax sits over the tip of the flap at y 72 and must be painted after it.
                ink.Paint(Form.Oval(64, 74, 16, 15).Wobble(4, 2, 12), Palette.Brick, Part);
                ink.Fill(HeartForm(64, 75, 6), Palette.Fade(Palette.Ink, 0.55f));
                break;
            case Sign.Guild:
                ink.Paint(Form.Box(12, 12, 116, 22, 4), Palette.Brass, Part);
                // The cloth hangs from y 18 and covers the lower part of the rod, whose ends stick
                // out 12 units on either side.
                ink.Paint(Form.Blob(24, 18, 24, 18, 104, 18, 104, 18, 102, 116, 102, 116, 64, 94, 64, 94, 26, 116, 26, 116),
                    Palette.Hex(0x3F6FA0), Large);
                ink.Paint(ShieldForm(64, 56, 21, 25), Palette.Gold, Part);
                ink.Paint(Form.Poly(52, 64, 50, 45, 58, 53, 64, 42, 70, 53, 78, 45, 76, 64), Palette.Wine, Finish.Bare);
                break;
            case Sign.HallOfFame:
                // The handles are painted before the cup so that their upper ends, at x 34 and 94,
                // disappear behind it.
                foreach (int side in Sides)
                    ink.Paint(Form.Ribbon(Form.Line(64 + side * 30, 30, 64 + side * 54, 32, 64 + side * 48, 58, 64 + side * 20, 68), _ => 5),
                        Palette.Brass, Part);
                ink.Paint(Form.Blob(30, 14, 30, 14, 98, 14, 98, 14, 92, 56, 74, 76, 64, 80, 54, 76, 36, 56), Palette.Gold, Large);
                ink.Paint(Form.Blob(58, 76, 70, 76, 72, 96, 56, 96), Palette.Brass, Part);
                ink.Paint(Form.Box(38, 94, 90, 116, 4), Palette.Walnut, Part);
                // The last argument is four zeros here, where the stars of the ticket and of
                // honour pass Tiny.
                Star(ink, 64, 40, 15, Palette.Cream, new(0, 0, 0, 0));
                break;
            case Sign.Wheel:
                ink.Paint(Form.Oval(64, 68, 51, 51), Palette.Brass, Large);
                for (int i = 0; i < 8; i++)
                {
                    // SinCos returns the sine first, hence the order (s, c). The angles are in
                    // radians, an eighth of a turn per wedge, and run clockwise from the right
                    // because y grows downwards.
                    var (s0, c0) = MathF.SinCos(i * MathF.PI / 4);
                    var (s1, c1) = MathF.SinCos((i + 1) * MathF.PI / 4);
                    var (sm, cm) = MathF.SinCos((i + 0.5f)
                        * MathF.PI / 4);
                    // A wedge goes from the hub to its two rim points at radius 41, with a point
                    // at 42 between them to keep the rim round. For i = 0 it runs from (105, 68)
                    // to about (93, 97). With i % 4, opposite wedges share a colour and neighbours
                    // differ.
                    ink.Fill(Form.Blob(64, 68, 64, 68, 64 + 41 * c0, 68 + 41 * s0, 64 + 41 * c0, 68 + 41 * s0,
                        64 + 42 * cm, 68 + 42 * sm, 64 + 41 * c1, 68 + 41 * s1, 64 + 41 * c1, 68 + 41 * s1), (i % 4) switch
                        {
                            0 => Palette.Brick,
                            1 => Palette.Cream,
                            2 => Palette.Teal,
                            _ => Palette.Ochre
                        });
                    ink.Stroke(Form.Line(64, 68, 64 + 41 * c0, 68 + 41 * s0), 3, null, 1, 1);
                }
                // The hub covers the centre, where the tips of the eight wedges and the spokes run
                // together.
                ink.Rivet(64, 68, 9, Palette.Gold);
                // The pointer stands still at the top. It reaches from y 4 to 30 and overlaps the
                // wheel, whose upper edge is at 68 - 51 = 17.
                ink.Paint(Form.Blob(52, 4, 52, 4, 76, 4, 76, 4, 64, 30, 64, 30), Palette.Brick, Part);
                break;
            case Sign.Dealer: // a stall with a striped roof
                foreach (float x in new[] { 22f, 102f })
                    ink.Paint(Form.Box(x, 44, x + 6, 114, 2), Palette.Leather, Part);
                // The toadstool is placed at y 96, below the counter's top edge at 92, so the
                // counter painted next hides its foot.
                Toadstool(ink, 64, 96, 54);
                ink.Paint(Form.Box(12, 92, 118, 116, 4), Palette.Oak, Part);
                // Five stripes widen from 18 units at the top to 21.6 at the bottom, so the roof
                // spans 20 to 110 above and 10.8 to 118.8 below. Each droops to y 56 in the middle
                // of its lower edge. Changing the number of stripes means changing both widths.
                for (int i = 0; i < 5; i++)
                    ink.Paint(Form.Blob(20 + i * 18, 16, 20 + i * 18, 16, 38 + i * 18, 16, 38 + i * 18, 16, 32.4f + i * 21.6f, 46,
                        32.4f + i * 21.6f, 46, 21.6f + i * 21.6f, 56, 10.8f + i * 21.6f, 46,
                        10.8f + i * 21.6f, 46), i % 2 == 0 ? Palette.Brick : Palette.Cream, Part);
                break;
            case Sign.Town:
                // Here x is the middle of a house and w half its width, so the first stands
                // between 17 and 67. The second starts at 57 and is painted in front of it. Each
                // roof overhangs its walls by 8 units.
                foreach (var (x, y, w, h, roof) in new[] { (42f, 70f, 25f, 44f, Palette.Denim), (84f, 58f, 27f, 56f, Palette.Brick) })
                {
                    ink.Paint(Form.Box(x - w, y, x + w, 114, 2), Palette.Hex(0xDDBF8C), Part);
                    ink.Paint(Form.Blob(x - w - 8, y + 5, x - w - 8, y + 5, x - w * 0.2f, y - 34, x, y - 46, x, y - 46,
                        x + w * 0.3f, y - 32, x + w + 8, y + 5, x + w + 8, y + 5), roof, Large);
                }
                // Door and window have fixed coordinates, centred on x 84 and 40, and do not
                // follow the table of houses.
                ink.Paint(Form.Blob(74, 114, 74, 114, 74, 92, 84, 84, 94, 92, 94, 114, 94, 114), Palette.Leather, Tiny);
                ink.Fill(Form.Box(32, 82, 48, 98, 3), Palette.Candle);
                break;
        }
    }

    /// <summary>
    /// Works like Section: one case per sign, painted from back to front, with no output and no
    /// error for a sign it does not list.
    /// </summary>
    private static void Resource(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Gold:
                // This coin gets a Tone built from three colours, while the silver and lucky coins
                // pass a single one.
                Coin(ink, 64, 66, 50, new Tone(Palette.Gold, Palette.Hex(0xFFE9A0), Palette.Hex(0xB5712B)));
                ink.Paint(Form.Blob(46, 84, 46, 84, 40, 50, 40, 50, 54, 62, 64, 44, 64, 44, 74, 62, 88, 50, 88, 50, 82, 84, 82, 84),
                    Palette.Hex(0xFBD870), Part);
                break;
            case Sign.Silver:
                Coin(ink, 64, 66, 50, Palette.Hex(0xC4CBD0));
                ink.Paint(Form.Blob(76, 42, 76, 42, 50, 46, 46, 68, 56, 88, 80, 90, 80, 90, 66, 78, 64, 62), Palette.Hex(0xEDF0EC), Part);
                break;
            case Sign.Mushroom:
                Toadstool(ink, 64, 113, 106);
                break;
            case Sign.Hourglass:
                ink.Paint(Form.Blob(32, 20, 32, 20, 96, 20, 96, 20, 92, 48, 70, 64, 92, 80, 96, 108, 96, 108, 32, 108, 32, 108, 36, 80, 58, 64,
                    36, 48), Palette.Hex(0xBFD6D2), Large);
                ink.Fill(Form.Blob(44, 42, 44, 42, 64, 38, 84, 42, 84, 42, 66, 60, 62, 60), Palette.Ochre);
                ink.Fill(Form.Blob(40, 102, 40, 102, 48, 90, 64, 80, 80, 90, 88, 102, 88, 102), Palette.Ochre);
                // The falling stream runs from y 58 to 84, reaching into the sand above and the
                // heap below so that they join.
                ink.Stroke(Form.Line(64, 58, 64, 84), 3.4f, Palette.Ochre, 1, 1);
                // The two boards go on last and cover the flat ends of the glass at y 20 and 108.
                foreach (float y in new[] { 8f, 104f })
                    ink.Paint(Form.Box(22, y, 106, y + 16, 6), Palette.Leather, Part);
                break;
            case Sign.LuckyCoin:
                Coin(ink, 64, 66, 50, Palette.Hex(0x9CB16A));
                // The turns are 45, 135, 225 and 315 degrees. Each heart lies 19 units from the
                // origin, so the turn swings it around the middle of the coin and the four form a
                // clover leaf.
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(64, 66, i * 90 + 45))
                        ink.Fill(HeartForm(0, -19, 14), Palette.Hex(0x35602F));
                break;
            case Sign.Wood:
                // The logs are listed from bottom to top. The highest covers y 21 to 51 and the
                // middle one starts at 47, so it rests on that log with an overlap of 4.
                foreach (var (x, y) in new[] { (22f, 92f), (34f, 62f), (20f, 36f) })
                {
                    ink.Paint(Form.Box(x, y - 15, 112, y + 15, 12), Palette.Walnut, Part);
                    ink.Paint(Form.Oval(x + 6, y, 13, 15), Palette.Pine, Part);
                    ink.Contour(Form.Oval(x + 6, y, 6, 7), 2.6f, Palette.Leather);
                }
                break;
            case Sign.Stone: // hewn blocks
                // The two lower blocks come first. The third ends at y 26 + 44 = 70, on top of
                // them, and spans x 32 to 88 across their joint at 64. The u suffix makes the
                // colour a uint.
                foreach (var (x, y, tone) in new[] { (8f, 70f, 0xA39A94u), (64f, 72f, 0x8E8A92u), (32f, 26f, 0xB8AFA4u) })
                {
                    ink.Paint(Form.Poly(x, y + 12, x + 10, y, x + 56, y, x + 56, y + 32, x + 46, y + 44, x, y + 44), Palette.Hex(tone), Large);
                    ink.Fill(Form.Poly(x + 3, y + 13, x + 12, y + 3, x + 53, y + 3, x + 44, y + 13), Palette.Fade(Palette.Cream, 0.45f));
                    ink.Stroke(Form.Line(x + 45, y + 14, x + 45, y + 42), 3, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
                }
                break;
            case Sign.Soul:
                // The three colours of the tone are the middle, light and dark shade, in that
                // order, as for the experience star.
                ink.Paint(Form.Blob(64, 10, 64, 10, 92, 40, 104, 72, 88, 110, 64, 116, 40, 110, 24, 72, 34, 50, 50, 46, 54, 30),
                    new Tone(Palette.Hex(0x6FC9C0), Palette.Hex(0xD6F7E8), Palette.Hex(0x3C6E90)), Large);
                foreach (float x in new[] { 50f, 78f })
                    ink.Fill(Form.Oval(x, 74, 7, 10), Palette.InkNight);
                ink.Fill(Form.Oval(64, 96, 7, 6), Palette.InkNight);
                break;
            case Sign.Experience:
                Star(ink, 64, 68, 58, new Tone(Palette.Hex(0x4FA0A0), Palette.Hex(0xB9EBDD), Palette.Hex(0x2B5A78)), Large);
                ink.Fill(Form.Poly(64, 26, 72, 50, 60, 62, 44, 58), Palette.Fade(Palette.Cream, 0.55f));
                break;
            case Sign.Honour:
                // The ribbon tails come before the medal because it has to hide their upper ends
                // at y 60 to 62.
                foreach (int side in Sides)
                    ink.Paint(Form.Poly(64 + side * 4, 60, 64 + side * 34, 62, 64 + side * 34, 112, 64 + side * 19, 100, 64 + side * 6, 116),
                        Palette.Brick, Part);
                Coin(ink, 64, 48, 38, Palette.Gold);
                Star(ink, 64, 49, 19, Palette.Cream, Tiny);
                break;
            case Sign.Key:
                using (ink.Posed(64, 64, 45))
                {
                    ink.Paint(Form.Box(-6, -14, 6, 58, 3), Palette.Brass, Part);
                    ink.Paint(Form.Poly(4, 34, 22, 34, 22, 44, 14, 44, 14, 50, 24, 50, 24, 58, 4, 58), Palette.Brass, Part);
                    // The bow is painted over the shaft and hides its top 6 units, from y -14 to
                    // -8.
                    ink.Paint(Form.Oval(0, -32, 25, 24), Palette.Gold, Large);
                    // The hole is cut after the bow is painted, then an edge is drawn around the
                    // same oval. Both calls need equal values, or the edge leaves the hole.
                    ink.Cut(Form.Oval(0, -32, 10, 10));
                    ink.Contour(Form.Oval(0, -32, 10, 10), 3.4f);
                }
                break;
            case Sign.Egg:
                var egg = Form.Blob(64, 8, 96, 44, 104, 84, 64, 118, 24, 84, 32, 44);
                ink.Paint(egg, Palette.Linen, Large);
                // The spots are given a copy of the egg shrunk about (64, 68), which holds them
                // back from the shell's edge.
                ink.Spots(egg.Scale(0.8f, 0.86f, 64, 68), 9, 12, Palette.Hex(0x6E9A8E));
                // The outline is drawn again at the end so that it lies above the spots.
                ink.Contour(egg, 3.6f);
                break;
            case Sign.Mirror:
                ink.Paint(Form.Poly(46, 6, 88, 24, 112, 66, 74, 120, 30, 92, 14, 44), Palette.Hex(0xA9C7D2), Large);
                ink.Fill(Form.Poly(46, 14, 62, 20, 30, 84, 22, 50), Palette.Fade(Palette.Cream, 0.85f));
                ink.Fill(Form.Poly(74, 26, 82, 30, 50, 98, 42, 92), Palette.Fade(Palette.Cream, 0.7f));
                break;
            case Sign.Metal:
                // Two bars lie side by side and the third, painted last, rests on them: its front
                // ends at 52 + 22 = 74, below their upper edge at 68. Front and top face of a bar
                // share the line y - 8.
                foreach (var (x, y) in new[] { (36f, 88f), (84f, 88f), (60f, 52f) })
                {
                    ink.Paint(Form.Poly(x - 28, y + 22, x - 20, y - 8, x + 22, y - 8, x + 30, y + 22), Palette.Hex(0x8E9AA6), Part);
                    ink.Paint(Form.Poly(x - 20, y - 8, x - 10, y - 20, x + 16, y - 20, x + 22, y - 8), Palette.Hex(0xC9D2D6), Tiny);
                }
                break;
            case Sign.Splinter:
                ink.Gem(64, 64, 36, Palette.Hex(0x8E5FC0), 1.5f, 18);
                break;
            case Sign.Level:
                ink.Paint(ShieldForm(64, 66, 46, 52), Palette.Wine, Large);
                // The second chevron is the first moved down by 22. The peak is 16 thick, from y
                // 42 to 58, so 6 units of shield show between them there.
                for (int i = 0; i < 2; i++)
                    ink.Paint(Form.Poly(34, 70 + i * 22, 64, 42 + i * 22, 94, 70 + i * 22, 94, 84 + i * 22, 64, 58 + i * 22, 34, 84 + i * 22),
                        Palette.Gold, Tiny);
                break;
            case Sign.Album:
                ink.Paint(Form.Box(20, 12, 108, 118, 6), Palette.Linen, Part);
                // The cover is shifted against the pages beneath, which leaves a strip of 6 units
                // showing at the right and at the bottom.
                ink.Paint(Form.Box(14, 10, 102, 112, 7), Palette.Fir, Large);
                ink.Paint(Form.Box(14, 10, 30, 112, 5), Palette.Leather, Part);
                ink.Paint(Form.Box(42, 32, 90, 84, 4), Palette.Brass, Part);
                // The heart sits at (66, 58), the exact middle of the brass plate, and has to move
                // with it.
                ink.Fill(HeartForm(66, 58, 15), Palette.Wine);
                break;
        }
    }
}
