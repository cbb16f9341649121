/*
 * Builds the lobby as a Setting: Hall hands Inside a stone chamber, Things as the painter, and a
 * callback for the lamps. Things works from back to front around the axis Middle and calls helpers
 * for the larger pieces. The lift is drawn in its own coordinates, then shrunk and set down on
 * Sill, from which the carpet also takes its upper edge. Lift, Sins and Staff supply the cage, the
 * chains and the boy.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>The hall at the top of the shaft: a red carpet, the open lift, and the boy who holds its door.</summary>
internal static class Lobby
{
    private const float Middle = 1280, Sill = 1040, CageScale = 0.76f;
    private static readonly SKColor Glow = Palette.Hex(0xF07838), Lamp = Palette.Hex(0xD89858);

    public static Setting Hall => Inside(257, Palette.Hex(0x62566E),
        new Chamber(Walls.Stone, Palette.Hex(0x7C6C80), Floors.Tiles, Palette.Hex(0xA08C84)) { Posts = [], Beams = false }, Things, light =>
    {
        Burn(light, Lamp, 760, (620, 330), (1940, 330));
        light.Lamp(Middle, 700, 900, Glow, 0.9f);
        light.Lamp(820, 1000, 520, Lamp, 0.6f);
        light.Haze(Middle, 640, 380, Glow, 0.3f);
    });

    private static void Things(Ink ink)
    {
        foreach (int side in Sides)
        {
            Banner(ink, Middle + side * 520, 150, 170, 430, Palette.Wine, Sign.Tournament);
            Halls.Column(ink, Middle + side * 900, 985, 960, Palette.Hex(0x9A8C98));
            HangingLamp(ink, Middle + side * 690, 300, 46);
            Sins.Chain(ink, Middle + side * 250, -20, 200);
        }
        Carpet(ink);
        // Subtracting the scaled size centres the lift and keeps its bottom on Sill for any
        // CageScale.
        using (ink.Posed(Middle - Lift.Width * CageScale / 2, Sill - Lift.Height * CageScale, 0, CageScale))
            OpenLift(ink);
        Luggage(ink, 330, 1080);
        foreach (int side in Sides)
            Barrier(ink, side);
        using (ink.Posed(880, 1160, 0, 0.86f))
            Staff.LiftBoy(ink);
    }

    private static void OpenLift(Ink ink)
    {
        // The ovals and flames reach past the opening, so the clip cuts them off at its edge; the
        // cage comes after the clip has ended.
        var shaft = Form.Box(94, 222, 854, 1152);
        using (ink.Within(shaft))
        {
            // Ovals shrink from 640 by 760 to 140 by 180, each over the last, while the share of
            // Ember climbs from 0 to 0.85.
            for (int ring = 0; ring < 6; ring++)
                ink.Paint(Form.Oval(474, 700, 640 - ring * 100, 760 - ring * 116).Wobble(ring, 14, 90),
                    Palette.Mix(Palette.Hex(0x4A1828), Palette.Ember, ring * 0.17f), Finish.Bare);
            for (int i = 0; i < 5; i++)
                ink.Flames(190 + i * 142, 1170, 220, 300 + i * 67 % 130);
            foreach (int side in Sides)
                using (ink.Posed(side < 0 ? -170 : 738, 222))
                    Lift.Door(ink, side);
        }
        Lift.Cage(ink);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Poly(450 + i * 70, 174, 498 + i * 70, 174, 474 + i * 70, 214), Palette.Gold, Fine);
        // The inner shift cancels the point 24, 108 of the needle, so that point stays on 474, 138
        // whatever the angle.
        using (ink.Posed(474, 138, -78))
        using (ink.Posed(-24, -108))
            Lift.Needle(ink);
    }

    private static void Carpet(Ink ink)
    {
        ink.Paint(Form.Poly(Middle - 290, Sill - 20, Middle + 290, Sill - 20, Middle + 620, 1480, Middle - 620, 1480), Palette.Gold, Medium);
        // The red lies inside the gold, leaving a border of 24 at the top and 50 at the bottom.
        ink.Paint(Form.Poly(Middle - 266, Sill - 20, Middle + 266, Sill - 20, Middle + 570, 1480, Middle - 570, 1480), Palette.Hex(0xA8323A), Fine);
        // Those who came back up left their prints.
        for (int i = 0; i < 6; i++)
            ink.Fill(Form.Oval(Middle + 60 + (i % 2 * 2 - 1) * (34 + i * 7), Sill + 40 + i * (44 + i * 4), 20 + i * 4, 9 + i * 3),
                Palette.Fade(Palette.Ink, 0.5f - i * 0.05f));
    }

    private static void Barrier(Ink ink, int side)
    {
        float far = Middle + side * 420, near = Middle + side * 740;
        ink.Paint(Form.Ribbon(Form.Line(far, 930, (far + near) / 2, 1170, near, 1170), t => 9 + 6 * t), Palette.Wine, Medium);
        // The rope ends on the post tops: 1090 - 200 * 0.8 = 930 and 1410 - 200 * 1.2 = 1170, so a
        // new foot or scale needs a new rope end.
        foreach (var (x, foot, scale) in new[] { (far, 1090f, 0.8f), (near, 1410f, 1.2f) })
            using (ink.Posed(x, foot, 0, scale))
            {
                ink.Paint(Form.Oval(0, 0, 50, 16), Palette.Brass, Medium);
                ink.Paint(Form.Box(-10, -200, 10, 0, 4), Palette.Brass, Medium);
                Skull(ink, 0, -190, 60);
            }
    }

    /// <summary>Somebody has waited for the lift for too long.</summary>
    private static void Luggage(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 220, 36);
        // The lower case's top, -130, is the upper one's bottom, so they stack.
        foreach (var (half, top, bottom, tone) in new[] { (180f, -130f, 0f, Palette.Leather), (140, -230, -130, Palette.Teal) })
        {
            ink.Paint(Form.Box(x - half, y + top, x + half, y + bottom, 16), tone, Large);
            foreach (int side in Sides)
                ink.Paint(Form.Box(x + side * half * 0.6f - 12, y + top, x + side * half * 0.6f + 12, y + bottom), Palette.Bog, Fine);
            ink.Rivet(x, y + (top + bottom) / 2, 13, Palette.Brass);
        }
        Skull(ink, x - 20, y - 226, 120);
        GameIcon.On(ink, Sign.Ticket, x + 84, y - 256, 90);
    }
}
