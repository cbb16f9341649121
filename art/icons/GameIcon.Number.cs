/*
 * Paints the signs for a hero's values and for the callings, on the same field of about 128 by 128
 * and, like the other signs, from back to front. Number and Calling each choose one drawing by its
 * Sign, but treat a sign they do not name differently: Number draws nothing, Calling draws the
 * lute. Calling borrows the archer from Battle for Scout and lends it the wizard's hat for Mage,
 * so a change to either picture shows under two signs.
 */
namespace VantorGames.Art.Icons;

internal static partial class GameIcon
{
    private static void Number(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Strength: // a fist
                // The name belongs to the whole switch, so no other case can declare a skin of its
                // own.
                Tone skin = Palette.Hex(0xE0A079);
                ink.Paint(Form.Blob(24, 50, 60, 34, 108, 48, 104, 80, 86, 104, 44, 104, 26, 84), skin, Large);
                ink.Paint(Form.Box(36, 98, 94, 120, 5), Palette.Leather, Part);
                for (int i = 0; i < 3; i++)
                    ink.Rivet(49 + i * 16, 109, 4, Palette.Brass);
                // The fingers are 22 wide and stand edge to edge from 22 to 110; only their tops
                // differ. They end at 66, on the back of the hand, and the thumb comes last
                // because it lies across them.
                foreach (var (left, top) in new[] { (88f, 26f), (66, 16), (44, 11), (22, 17) })
                    ink.Paint(Form.Box(left, top, left + 22, 66, 10), skin, Part);
                ink.Paint(Form.Blob(16, 66, 24, 52, 48, 54, 72, 58, 74, 73, 48, 76, 38, 90, 24, 84), Palette.Hex(0xEDB48C), Part);
                break;
            case Sign.Dexterity: // a feather
                ink.Paint(Form.Blob(26, 112, 26, 112, 20, 70, 50, 28, 108, 10, 108, 10, 112, 50, 84, 86, 44, 100), Palette.Hex(0x7DA05A), Large);
                ink.Stroke(Form.Line(12, 122, 46, 76, 94, 26), 4.6f, null, 1, 0.3f);
                foreach (float t in new[] { 0f, 1f, 2f })
                    ink.Stroke(Form.Line(50 + t * 12, 72 - t * 13, 76 + t * 9, 76 - t * 15), 3.4f);
                break;
            case Sign.Intelligence: // a burning candle on a book
                ink.Paint(Form.Box(10, 92, 118, 118, 5), Palette.Hex(0x4A6FA0), Large);
                // The pages reach the cover's right edge at 118 but begin 8 after its left one,
                // which leaves a spine on that side.
                ink.Paint(Form.Box(18, 98, 118, 110, 2), Palette.Linen, Tiny);
                ink.Paint(Form.Blob(50, 94, 50, 94, 50, 56, 50, 56, 78, 56, 78, 56, 80, 94, 80, 94), Palette.Cream, Part);
                ink.Paint(Form.Blob(64, 6, 64, 6, 84, 34, 76, 54, 52, 54, 46, 36), Palette.Hex(0xF59A34), Part);
                ink.Fill(Form.Blob(64, 24, 64, 24, 74, 40, 70, 51, 58, 51, 55, 40), Palette.Hex(0xFFF2BC));
                break;
            case Sign.Constitution: // who eats well lives long
                using (ink.Posed(64, 64, 42))
                {
                    ink.Paint(Form.Box(-8, 14, 8, 52, 4), Palette.Bone, Part);
                    foreach (int side in Sides)
                        ink.Paint(Form.Oval(side * 9, 54, 11, 10), Palette.Bone, Part);
                    // The meat goes over the bone, which starts at 14 while the meat reaches 24,
                    // so the bone seems to stick in it.
                    ink.Paint(Form.Blob(-14, 24, 14, 24, 36, -6, 34, -42, 0, -62, -34, -42, -36, -6), Palette.Hex(0xB8683A), Large);
                    ink.Fill(Form.Blob(-26, -8, -26, -38, -8, -50, -16, -30), Palette.Fade(Palette.Cream, 0.6f));
                }
                break;
            case Sign.Luck:
                ink.Paint(Form.Ribbon(Form.Line(64, 66, 70, 96, 60, 120), _ => 5), Palette.Leaf, Part);
                // Turns of 45, 135, 225 and 315 degrees put the leaves on the diagonals, and the
                // stalk painted before them comes out between the lower two.
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(64, 58, i * 90 + 45))
                        ink.Paint(HeartForm(0, -25, 23), Palette.Hex(0x6FA94E), Part);
                break;
            case Sign.Damage: // a blow that lands
                Star(ink, 64, 64, 58, Palette.Hex(0xE8752C), Large, 9, 0.58f);
                // Takes the same 9 as the large star, so that the two match ray for ray.
                Star(ink, 64, 64, 32, Palette.Hex(0xFFE08A), new(0, 0, 0, 0), 9, 0.6f);
                break;
            case Sign.Armour:
                ink.Metal(Form.Blob(28, 16, 28, 16, 46, 12, 50, 26, 64, 34, 78, 26, 82, 12, 100, 16, 100, 16, 118, 44, 118, 44, 100, 56,
                    98, 112, 98, 112, 64, 120, 30, 112, 30, 112, 28, 56, 10, 44, 10, 44),
                    Palette.Steel, Large);
                // The seam stays inside the plate, between the dip of the neck at 34 and the hem
                // at 120.
                ink.Stroke(Form.Line(64, 38, 64, 114), 4.4f, null, 1, 0.6f);
                break;
            case Sign.Evasion: // a shoe that is gone already
                ink.Paint(Form.Blob(60, 22, 60, 22, 90, 20, 90, 20, 90, 66, 118, 84, 122, 106, 122, 106, 58, 110, 58, 110),
                    Palette.Hex(0x7DA05A), Large);
                // The streaks start at x = 6, 16 and 6 and all end at 48, 10 short of the heel, so
                // the shoe seems to have left them behind.
                for (int i = 0; i < 3; i++)
                    ink.Paint(Form.Box(6 + i % 2 * 10, 36 + i * 26, 48, 46 + i * 26, 5), Mark, Part);
                break;
            case Sign.Resistance:
                ink.Paint(ShieldForm(64, 64, 46, 54), Palette.Hex(0x6A5AA8), Large);
                Star(ink, 64, 62, 30, Palette.Hex(0xBFE6F0), Part, 4, 0.36f);
                break;
            case Sign.Critical:
                // These are full discs, so the largest has to come first; the other way round it
                // would hide the rest. The radii fall by 16, which keeps the bands even.
                foreach (var (r, tone) in new[] { (54f, Palette.Brick), (38f, Palette.Cream), (22f, Palette.Brick) })
                    ink.Paint(Form.Oval(64, 64, r, r), tone, Part);
                // The arrow's point is at 0, 0, the middle of the target, and its shaft runs up to
                // -66. A turn of 45 degrees lets it come from the upper right.
                using (ink.Posed(64, 64, 45))
                {
                    ink.Paint(Form.Box(-4, -66, 4, 0, 2), Palette.Pine, Tiny);
                    ink.Paint(Form.Poly(-12, -68, 12, -68, 8, -46, -8, -46), Palette.Hex(0x6FA94E), Part);
                }
                break;
            case Sign.Life:
                ink.Paint(Form.Blob(64, 6, 64, 6, 98, 60, 102, 88, 64, 120, 26, 88, 30, 60), Palette.Hex(0xC2413A), Large);
                ink.Paint(Oddments.Heart(22).Move(64, 86), Palette.Cream, Finish.Bare);
                break;
        }
    }

    /// <summary>
    /// Meant for signs of callings only: whatever is not named ends in the default and becomes a
    /// lute, so a new calling without a case raises no error.
    /// </summary>
    private static void Calling(Ink ink, Sign sign)
    {
        switch (sign)
        {
            case Sign.Warrior:
                using (ink.Posed(70, 58, 40, 1.06f))
                    Sword(ink, Palette.Silver, Palette.Brass, 66);
                ink.Paint(ShieldForm(46, 78, 34, 40), Palette.Brick, Large);
                ink.Rivet(46, 74, 11, Palette.Gold);
                break;
            case Sign.Wizard:
                ink.Paint(Form.Blob(22, 100, 22, 100, 44, 58, 50, 26, 84, 4, 84, 4, 82, 36, 106, 100, 106, 100), Palette.Hex(0x3F55A0), Large);
                ink.Paint(Form.Blob(4, 104, 24, 88, 64, 98, 104, 88, 124, 104, 100, 118, 64, 121, 28, 118), Palette.Hex(0x3F55A0), Large);
                // The band follows both cone and brim, as it covers the line where they meet.
                ink.Paint(Form.Blob(29, 84, 29, 84, 64, 94, 100, 84, 100, 84, 104, 98, 64, 106, 24, 98), Palette.Gold, Part);
                Star(ink, 70, 58, 13, Palette.Gold, Tiny);
                break;
            case Sign.Scout:
                Battle(ink, Sign.Archer);
                break;
            case Sign.Assassin:
                // Side 1 puts a blade at x = 88, turned by 12 degrees; side -1 mirrors it at 40
                // and -12.
                foreach (int side in Sides)
                    using (ink.Posed(64 + side * 24, 66, side * 12, 0.96f))
                        Sword(ink, Palette.Silver, Palette.Wine, 62);
                break;
            case Sign.BattleMage:
                // The flames come first, so that the sword stands before them.
                ink.Flames(58, 98, 92, 96);
                using (ink.Posed(62, 70, 0, 0.92f))
                    Sword(ink, Palette.Hex(0x9FDCE6), Palette.Plum, 72);
                break;
            case Sign.Berserker:
                using (ink.Posed(64, 66, 20))
                {
                    ink.Paint(Form.Box(-6, -50, 6, 56, 4), Palette.Walnut, Part);
                    // Multiplying x by the side mirrors the blade. It begins at 4, within the
                    // shaft's half width of 6, so no gap shows, and the rivet then covers the
                    // middle.
                    foreach (int side in Sides)
                        ink.Paint(Form.Blob(side * 4, -34, side * 4, -34, side * 48, -54, side * 48, -54, side * 54, -22, side * 44, 6,
                            side * 44, 6, side * 4, -12, side * 4, -12), Palette.Steel, Large);
                    ink.Rivet(0, -24, 9, Palette.Brick);
                }
                break;
            case Sign.DemonHunter: // garlic, and a stake for those who like garlic
                using (ink.Posed(68, 62, 42))
                    ink.Paint(Form.Poly(-11, -58, 11, -58, 11, 40, 0, 66, -11, 40), Palette.Oak, Large);
                ink.Paint(Form.Blob(54, 20, 54, 20, 70, 18, 70, 18, 72, 44, 104, 68, 100, 104, 62, 114, 24, 104, 20, 68, 52, 44),
                    Palette.Cream, Large);
                foreach (int side in Sides)
                    ink.Stroke(Form.Line(62 + side * 4, 46, 62 + side * 22, 74, 62 + side * 14, 106), 4, Palette.Plum, 0.3f, 0.3f);
                break;
            case Sign.Druid: // a paw with leaves
                // The toes mirror each other about x = 64. Each turns about its own middle, which
                // is why x and y are passed again to Turn; another pivot would shift the toe.
                foreach (var (x, y, d) in new[] { (22f, 58f, -20f), (48f, 32f, -8f), (80f, 32f, 8f), (106f, 58f, 20f) })
                    ink.Paint(Form.Oval(x, y, 14,
                    18).Turn(d, x, y), Palette.Hex(0x6E9A4C), Part);
                ink.Paint(Form.Blob(64, 56, 92, 76, 100, 104, 78, 114, 64, 106, 50, 114, 28, 104, 36, 76), Palette.Hex(0x6E9A4C), Large);
                break;
            default: // a lute
                using (ink.Posed(64, 64, 36))
                {
                    ink.Paint(Form.Box(-7, -62, 7, -4, 3), Palette.Walnut, Part);
                    ink.Paint(Form.Blob(-14, -62, 14, -62, 11, -46, -11, -46), Palette.Leather, Part);
                    ink.Paint(Form.Blob(0, -18, 30, 6, 34, 36, 0, 60, -34, 36, -30, 6), Palette.Hex(0xC98A4B), Large);
                    ink.Paint(Form.Oval(0, 24, 11, 11), Palette.Bog, Part);
                    // The strings come last, because they run from the head at -54 over neck and
                    // sound hole down to 48.
                    foreach (float x in new[] { -3f, 3f })
                        ink.Stroke(Form.Line(x, -54, x, 48), 2.4f, Palette.Cream, 1, 1);
                }
                break;
        }
    }
}
