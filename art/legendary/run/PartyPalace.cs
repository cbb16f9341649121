/*
 * Paints a palace in the shape of a cake, with fireworks, bunting, presents and a skeleton at the
 * door. Paint is the entry: it lays down the backdrop in scene coordinates, then sets a pose at
 * the threshold in which the tiers, the entrance, the carpet, the gifts and the doorman are
 * placed. What comes later covers what came before, so the order of its calls is part of the
 * picture. The helpers share the colours in Paper, and Gift can be called from outside as well.
 */
using static VantorGames.Art.Legendary.Entrance;
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// A palace in two tiers, low enough that its candles burn below the narrator's words. The doorman has not been relieved for three hundred
/// years.
/// </summary>
internal static class PartyPalace
{
    private static readonly Tone Sponge = Palette.Hex(0xD890A4), Cream = Palette.Hex(0xFFF0DC);
    /// <summary>
    /// Fireworks and balloons index this directly, with up to four entries, so a fifth firework or
    /// a colour fewer would throw. The other loops wrap round with a remainder.
    /// </summary>
    private static readonly SKColor[] Paper = [Palette.Hex(0xE04858), Palette.Hex(0x48A8C8), Palette.Hex(0xF0B838), Palette.Hex(0x78C060)];

    public static void Paint(Ink ink, LightMap light)
    {
        Hills(ink, Palette.Hex(0x504870));
        Pavement(ink, Palette.Hex(0x786880));
        foreach (var (i, (x, y)) in new[] { (330f, 210f), (1250, 250), (1900, 200), (2300, 330) }.Index())
            Firework(ink, light, x, y, Paper[i]);
        // Each rope ends 300 from Door, within the upper tier's half width of 310, and is hung
        // before the tiers are painted.
        Bunting(ink, Form.Line(Door + 300, 420, 1500, 600, 2100, 560, 2580, 440));
        Bunting(ink, Form.Line(-20, 440, 240, 520, Door - 300, 420));
        using (ink.Posed(Door, Foot))
        {
            for (int i = -2; i <= 2; i++)
            {
                // Candles come before the upper tier, whose icing hides their feet. Adding 2 keeps
                // the index from going negative; the fifth candle wraps round to the first colour.
                ink.Paint(Form.Box(i * 96 - 15, -684, i * 96 + 15, -600, 6), Paper[(i + 2) % Paper.Length], Medium);
                ink.Flames(i * 96, -684, 32, 56);
            }
            // The upper tier goes first and reaches 10 below the top of the lower one, so the
            // lower icing covers the joint.
            Tier(ink, 310, -620, -470, 5);
            Tier(ink, 420, -480, 0, 0);
            Passage(ink, Opening(170, 370), new(0, -150), Palette.Hex(0xF078D0));
            foreach (int s in Sides)
                ink.Paint(Form.Blob(0, -372, 0, -372, s * 150, -320, s * 184, -200, s * 180, 0, s * 180, 0, s * 110, 0, s * 110, 0, s * 146, -130,
                    s * 146, -130, s * 60, -240), Palette.Wine, Large);
            // The arch follows the curtains because they reach 184 to each side, past the 170 of
            // the opening, and it hides that edge.
            Arch(ink, 170, 370, 44, Palette.Gold, 17);
            // It comes from far behind the viewer.
            ink.Paint(Form.Poly(-150, -4, 150, -4, 740, 1672, -740, 1672), Palette.Hex(0xA83040), Large);
            // The border widens with the carpet: its inset grows from 150 - 132 = 18 at the door
            // to 740 - 702 = 38 at the near end.
            foreach (int s in Sides)
                ink.Stroke(Form.Line(s * 132, 4, s * 702, 1681), 9, Palette.Gold, 0.7f, 1);
            // The third gift stands on the first: its lower edge is at -80 + 56 = -24, and the
            // first one's lid begins at 20 - 46 = -26.
            foreach (var (i, (x, y)) in new[] { (-420f, 20f), (-310, 70), (-400, -80) }.Index())
                using (ink.Posed(x, y, i * 9 - 8))
                    Gift(ink, i);
            Doorman(ink, 420, 110);
        }
        Sconces(ink);
        light.Lamp(Door, 330, 380, Palette.Candle, 0.5f);
    }

    public static void Gift(Ink ink, int kind)
    {
        // Two places on in a table of four, so ribbon and paper differ: kind 1 has paper 1 and
        // ribbon 3. A negative kind would give a negative index and throw.
        SKColor ribbon = Paper[(kind + 2) % Paper.Length];
        ink.Paint(Form.Box(-54, -36, 54, 56, 5), Paper[kind % Paper.Length], Medium);
        ink.Paint(Form.Box(-62, -46, 62, -18, 5), Palette.Lit(Paper[kind % Paper.Length], 0.4f), Medium);
        ink.Paint(Form.Box(-11, -46, 11, 56), ribbon, Finish.Flat);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(0, -48, 0, -48, s * 22, -82, s * 46, -72, s * 36, -50), ribbon, Fine);
    }

    private static void Tier(Ink ink, float half, float top, float bottom, int windows)
    {
        ink.Paint(Form.Box(-half, top, half, bottom, 14), Sponge, new(7, 34, 6, 0.4f));
        ink.Paint(Form.Box(-half - 4, bottom - 34, half + 4, bottom, 12), Palette.Hex(0x7A4438), Medium);
        // Windows spread evenly about the middle, five of them from -224 to 224. Dividing by 2f
        // keeps an even number centred too, and zero leaves the wall plain.
        for (int i = 0; i < windows; i++)
            using (ink.Posed((i - (windows - 1) / 2f) * 112, bottom - 30))
            {
                ink.Paint(Opening(32, 84), Palette.Candle, new(6, 0, 0, 0));
                // A guest who would like to go home.
                ink.Fill(Form.Oval(i % 2 * 10 - 5, -40, 13, 14), Palette.Wine);
                ink.Fill(Form.Blob(-22, 0, -22, 0, i % 2 * 10 - 5, -30, 22, 0, 22, 0), Palette.Wine);
            }
        // The condition lets tufts grow only below top + 10, so the icing drips downwards and its
        // upper edge stays smooth.
        ink.Paint(Form.Box(-half - 16, top - 14, half + 16, top + 22, 18).Tufts((int)half, 62, 26, 0, 1, point => point.Y > top + 10, round: true),
            Cream, Large);
        foreach (int s in Sides)
            ink.Paint(Form.Oval(s * (half - 36), top - 36, 28, 27), Paper[0], Medium);
    }

    private static void Bunting(Ink ink, Form rope)
    {
        ink.Stroke(rope, 6, Palette.Linen, 1, 1);
        // Rounded down, so a rope shorter than 84 gets no flags and the division by count is never
        // reached. Each flag hangs in the middle of its share: of ten, the first is at 5% and the
        // second at 15%.
        int count = (int)(rope.Length / 84);
        for (int i = 0; i < count; i++)
        {
            var (at, angle) = rope.Along((i + 0.5f) / count);
            using (ink.Posed(at.X, at.Y, angle))
                ink.Paint(Form.Poly(-30, 0, 30, 0, 0, 76), Paper[i % Paper.Length], Fine);
        }
    }

    private static void Firework(Ink ink, LightMap light, float x, float y, SKColor colour)
    {
        for (int i = 0; i < 14; i++)
        {
            // Fourteen rays at equal angles. The extra 2, 14 and 22 on y grow with the distance,
            // so the rays droop as they burn out.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 14);
            ink.Stroke(Form.Line(x + c * 26, y + s * 26, x + c * 70, y + s * 70 + 2, x + c * 104, y + s * 104 + 14), 9, Palette.Lit(colour, 0.8f));
            ink.Spark(x + c * 120, y + s * 120 + 22, 13, Palette.Cream);
        }
        light.Lamp(x, y, 260, colour, 0.7f);
    }

    private static void Doorman(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y, 4);
        foreach (var (i, (left, top)) in new[] { (70f, -560f), (160, -510), (120, -630) }.Index())
        {
            // All strings start at 100, -250, where the raised right hand is painted later and
            // closes over them.
            ink.Stroke(Form.Line(100, -250, (100 + left) / 2 + 10, -400, left, top), 4, Palette.Linen, 1, 1);
            ink.Paint(Form.Oval(left, top - 40, 48, 58), Paper[i + 1], Medium);
        }
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Bone, 10, 9, 0, s * 24, -130, s * 36, -70, s * 28, -10);
            ink.Paint(Form.Oval(s * 40, -6, 34, 14), Palette.Soot, Medium);
            ink.Limb(Palette.Wine, 17, 14, 0, s * 46, -260, s * 88, -206, s * 102, s > 0 ? -246 : -170);
            ink.Paint(Form.Oval(s * 104, s > 0 ? -256 : -160, 17, 17), Palette.Bone, Fine);
        }
        // The coat comes after the limbs and hides where they join the body.
        ink.Paint(Form.Poly(-54, -280, 54, -280, 62, -110, 14, -140, -14, -140, -62, -110), Palette.Wine, Large);
        for (int i = 0; i < 3; i++)
            ink.Rivet(0, -240 + i * 36, 9, Palette.Gold);
        using (ink.Posed(-4, -330, -12))
        {
            // Skull undoes its own scale before it returns, so the hat is in the doorman's units.
            // Its brim at -48 overlaps the top of the skull, which is at -98 * 0.62, about -61.
            Regalia.Skull(ink, 0.62f, Palette.Bone, Paper[1]);
            ink.Paint(Form.Poly(-40, -48, 40, -48, 6, -160), Paper[2], Medium);
            ink.Paint(Form.Oval(6, -162, 14, 14), Paper[0], Fine);
        }
    }
}
