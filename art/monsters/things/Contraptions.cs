/*
 * Draws clocks, engines and other machines, each as one method that takes the ink and the beast.
 * Shapes go from back to front, so joints and pipe ends are hidden by whatever is drawn after
 * them. Posed opens a local frame that lasts until it is disposed, which lets a tilted or scaled
 * part be drawn around its own origin. Dial and ClockFace are shared parts drawn at a fixed size
 * and scaled to the radius asked for; ClockFace also brings the face, so the two clocks make no
 * Face call of their own.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What ticks, boils, rings and goes off.</summary>
internal static class Contraptions
{
    public static void Boiler(Ink ink, Beast b)
    {
        Tone copper = Hex(0xBC7048);
        using var _ = Standing(ink, 190);
        ThinLegs(ink, 70, 420, Iron);
        foreach (int s in Sides)
        {
            Rod(ink, Iron, 17, s * 110, 270, s * 180, 270, s * 196, 240, s * 196, 180);
            ink.Metal(Form.Box(s * 196 - 27, 166, s * 196 + 27, 188, 5), Brass, Trim);
            Puff(ink, s * 200, 134, 28, Linen);
            Puff(ink, s * 186, 88, 19, Linen);
        }
        ink.Metal(Form.Box(-18, 40, 22, 100), Iron, Detail);
        ink.Metal(Form.Box(-134, 84, 134, 428, 84), copper, Mass);
        foreach (float y in new[] { 146f, 376 })
        {
            Rod(ink, Brass, 10, -132, y, 0, y + 12, 132, y);
            // The square of i lifts the outer rivets to follow the sagging band: on the upper one
            // they sit at y 157 in the middle and at 148 at both ends.
            for (int i = -3; i <= 3; i++)
                ink.Rivet(i * 38, y + 11 - i * i, 5, Iron);
        }
        Dial(ink, 2, 44, 42, 60);
        Eyes(ink, b, -10, 220, 30, copper, Ember);
        var door = Form.Box(-84, 274, 68, 356, 26);
        ink.Paint(door, Wine, Detail);
        // The flames are given y 366, below the door's edge at 356, and are clipped to its
        // outline. The bars follow once the clip has ended and so lie in front of the fire.
        using (ink.Within(door))
            ink.Flames(-8, 366, 150, 90);
        for (int i = 0; i < 5; i++)
            Rod(ink, Iron, 5, -62 + i * 27, 274, -62 + i * 27, 356);
    }

    public static void Organ(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        for (int i = -3; i <= 3; i++)
        {
            // The middle pipe starts at y 40 and each step outwards is 28 lower, down to 124 for
            // the outermost. All end at 200, behind the cabinet that starts at 186.
            float x = i * 36, top = 40 + Math.Abs(i) * 28;
            ink.Metal(Form.Box(x - 16, top, x + 16, 200, 6), Brass, Trim);
            ink.Fill(Form.Poly(x - 9, top + 42, x, top + 24, x + 9, top + 42), Palette.Ink);
        }
        Rod(ink, Iron, 8, 140, 280, 190, 280, 190, 280, 190, 220, 190, 220, 226, 220);
        ink.Paint(Form.Box(206, 206, 248, 234, 10), Oak, Trim);
        ink.Paint(Form.Box(-150, 186, 150, 400, 12), Brick, Mass);
        ink.Contour(Form.Box(-134, 210, 134, 384, 22), 5, Gold);
        ink.Paint(Form.Box(-164, 172, 164, 200, 8).Tufts(1, 22, 7, round: true), Gold, Detail);
        Face(ink, b, -10, 262, 31, Brick, Teal);
        foreach (int s in Sides)
            BuildingParts.Wheel(ink, s * 116, 416, 46, Ochre);
        foreach (var (x, y) in new[] { (-196f, 150f), (-170f, 70f) })
        {
            Rod(ink, Cream, 4, x + 13, y, x + 13, y - 46, x + 13, y - 46, x + 32, y - 32);
            ink.Paint(Form.Oval(x, y, 16, 12), Cream, Trim);
        }
    }

    public static void TallClock(Ink ink, Beast b)
    {
        using var _ = Standing(ink);
        ThinArms(ink, b, 76, 270, Brass, Gear.Hammer);
        ink.Paint(Form.Poly(-76, 190, 80, 190, 70, 430, -70, 430), Walnut, Mass);
        // The opening of the case is the mouth. The pendulum is drawn after it, or the maw would
        // cover it.
        ink.Maw(Form.Box(-50, 232, 50, 404, 24), 4, 4, 26);
        Rod(ink, Brass, 5, 0, 236, -20, 336);
        ink.Metal(Form.Oval(-22, 342, 25, 25), Gold, Trim);
        ink.Paint(Form.Box(-100, 420, 100, 470, 8), Oak, Detail);
        // The hood reaches down to 216 and the case begins at 190, so the hood has to come later
        // to hide the joint.
        ink.Paint(Form.Blob(-110, 216, -110, 216, -114, 50, -114, 50, -60, 36, 0, 4, 60, 36, 114, 50, 114, 50, 110, 216, 110, 216), Oak, Mass);
        foreach (int s in Sides)
            ink.Rivet(s * 104, 36, 14, Gold);
        ClockFace(ink, b, 0, 124, 84);
    }

    public static void AlarmClock(Ink ink, Beast b)
    {
        using var _ = Standing(ink);
        ThinLegs(ink, 70, 400, Iron);
        ThinArms(ink, b, 146, 290, Iron);
        Rod(ink, Iron, 6, 0, 130, 10, 60);
        ink.Rivet(10, 54, 15, Brass);
        foreach (int s in Sides)
            using (ink.Posed(s * 98, 128, s * 34))
            {
                ink.Metal(Form.Blob(-66, 0, -66, 0, -44, -50, 0, -64, 44, -50, 66, 0, 66, 0), Gold, Detail);
                ink.Rivet(0, -68, 10, Brass);
                ink.Strands(Form.Line(-50, -78, -66, -100), Form.Line(50, -78, 66, -100), 3, 6, Candle);
            }
        // Covers the lower rims of the bells. The clock face comes to a radius of about 131 inside
        // this 154, which leaves a red border.
        ink.Metal(Form.Oval(0, 266, 154, 154), Brick, Mass);
        ClockFace(ink, b, -6, 264, 124);
    }

    public static void Chime(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        ThinLegs(ink, 70, 400, Iron);
        ThinArms(ink, b, 116, 250, Bronze, Gear.Hammer);
        ink.Hoop(Form.Oval(0, 60, 28, 30), 24, 13, Bronze);
        ink.Metal(Form.Blob(0, 76, 84, 110, 114, 230, 134, 330, 180, 392, 180, 392, 0, 410, -180, 392, -180, 392, -134, 330, -114, 230, -84, 110),
            Brass, Mass);
        // Follows the rim of the bell 4 units above its edge: 388 over 392 at the sides, 406 over
        // 410 in the middle. Change both together.
        Rod(ink, Bronze, 11, -178, 388, 0, 406, 178, 388);
        Rod(ink, Bronze, 6, -92, 134, 0, 146, 92, 134);
        ink.Stroke(Form.Line(110, 394, 100, 360, 100, 360, 116, 340, 116, 340, 104, 310), 6);
        Face(ink, b, -10, 222, 32, Brass, Teal);
        Wear(ink, b, 0, 104);
    }

    public static void Cannon(Ink ink, Beast b)
    {
        // Picked once and reused for barrel, knob and eyes, so that they match.
        Tone iron = b.Pick(Hex(0x626878), Bronze);
        using var _ = Standing(ink, 210);
        ink.Board(new(new(0, 330), new(226, 436), new(216, 470), new(-10, 390)), Oak, Detail);
        // Barrel, fuse, eyes and hat share this tilted frame and stay attached to each other when
        // the angle changes. The wheel is drawn after it closes, so it stands upright in front.
        using (ink.Posed(10, 270, 22))
        {
            Rod(ink, Linen, 5, 130, -70, 150, -116, 126, -146);
            ink.Flames(124, -138, 44, 56);
            ink.Rivet(192, 0, 24, iron);
            ink.Metal(Form.Blob(-180, -72, -180, -72, 100, -98, 180, -50, 180, 50, 100, 98, -180, 72, -180, 72), iron, Mass);
            Rod(ink, Brass, 10, 104, -98, 118, 0, 104, 98);
            ink.Metal(Form.Oval(-180, 0, 50, 92), Brass, Detail);
            // The muzzle serves as the mouth, set 4 units left of the brass ring so that the rim
            // looks thicker on the right.
            ink.Maw(Form.Oval(-184, 0, 35, 72), 3, 3, 30);
            Eyes(ink, b, -34, -30, 30, iron, Ember);
            Wear(ink, b, -10, -84, 0.9f);
        }
        BuildingParts.Wheel(ink, 30, 392, 68, Oak);
    }

    public static void Perpetual(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        foreach (int s in Sides)
        {
            ink.Limb(Walnut, 14, 17, 0, 0, 220, s * 110, 456);
            ink.Boot(s * 110, 470, 44, Bog);
        }
        for (int i = 0; i < 9; i++)
            using (ink.Posed(0, 216, i * 40 + (int)b.Mood * 13))
            {
                Rod(ink, Iron, 5, 0, -130, 0, -186);
                ink.Rivet(0, -190, 19, i % 2 == 0 ? Brick : Teal);
            }
        // Covers the inner ends of the rods, which start at 130, the radius passed for the wheel.
        BuildingParts.Wheel(ink, 0, 216, 130, Brass);
        ink.Metal(Form.Oval(0, 216, 92, 92).Tufts(1, 30, 9, round: true), Steel, Mass);
        Face(ink, b, -4, 192, 24, Steel, Ember);
    }

    public static void JackInTheBox(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        ink.Paint(Form.Poly(120, 310, 196, 170, 222, 186, 142, 322), Teal, Detail);
        for (int i = 0; i < 5; i++)
        {
            // Each coil is 22 higher, and the square of i bends the spring to the left: x runs 10,
            // 7.5, 0, -12.5, -30, towards the head at -34. The box is drawn afterwards and hides
            // the foot of the spring.
            var coil = Form.Oval(10 - i * i * 2.5f, 312 - i * 22, 44, 15);
            ink.Hoop(coil, 15, 7, Steel);
        }
        ink.Paint(Form.Box(-136, 314, 136, 470, 8), Teal, Mass);
        for (int i = -1; i <= 1; i++)
            ink.Paint(Form.Poly(i * 84, 346, i * 84 + 36, 398, i * 84, 450, i * 84 - 36, 398), i == 0 ? Brick : Ochre, Trim);
        ink.Paint(Form.Box(-146, 306, 146, 332, 6), Ochre, Detail);
        // Stays open to the end of the method, so arms, ruff, horns and face all lean with the
        // head. Anything that belongs to the box must be drawn before this line.
        using var head = ink.Posed(-34, 142, -10);
        ThinArms(ink, b, 70, 96, Brick, Gear.Held(Belongings.Teddy));
        ink.Paint(Form.Oval(0, 82, 96, 24).Tufts(2, 26, 14), Cream, Detail);
        foreach (int s in Sides)
        {
            ink.Horn(Form.Line(s * 20, -50, s * 80, -108, s * 138, -70), 38, s < 0 ? Brick : Plum, 0);
            ink.Rivet(s * 138, -66, 15, Gold);
        }
        ink.Paint(Form.Oval(0, 0, 92, 82), Linen, Mass);
        Face(ink, b, -4, -18, 25, Linen, Plum);
        ink.Rivet(-8, 14, 16, Brick);
    }

    public static void Dial(Ink ink, float x, float y, float radius, float needle)
    {
        // All sizes below are for a radius of 40; the boiler's 42 gives a scale of 1.05.
        using var _ = ink.Posed(x, y, 0, radius / 40);
        ink.Metal(Form.Oval(0, 0, 40, 40), Brass, Detail);
        ink.Paint(Form.Oval(0, 0, 29, 29), Cream, Trim);
        ink.Fill(Form.Poly(0, 0, 14, -23, 27, -4), Brick);
        // The needle points straight up at 0 and is turned around the centre by the given degrees.
        ink.Stroke(Form.Line(0, 6, 0, -27).Turn(needle, 0, 0), 7, null, 1, 0.3f);
    }

    /// <summary>The hands are its moustache.</summary>
    private static void ClockFace(Ink ink, Beast b, float x, float y, float radius)
    {
        // Drawn for a radius of 100 and scaled. The gold rim is 106, so a radius of 84 really
        // takes up about 89.
        using var _ = ink.Posed(x, y, 0, radius / 100);
        ink.Metal(Form.Oval(0, 0, 106, 106), Gold, Trim);
        ink.Paint(Form.Oval(0, 0, 94, 94), Cream, Detail);
        for (int i = 0; i < 12; i++)
            ink.Fill(Form.Box(-3, -88, 3, -76).Turn(i * 30, 0, 0), InkSoft);
        Face(ink, b, 0, -22, 24, Cream, Brick);
        // Both hands turn around (0, 8), with the tip exactly one length away. At -100 and 104
        // degrees from upright they droop to either side, and they come after the face so as to
        // lie across it.
        foreach (var (turn, length) in new[] { (-100f, 74f), (104f, 58f) })
            ink.Fill(Form.Poly(-4, 8, -8, 26 - length, 0, 8 - length, 8, 26 - length, 4, 8).Turn(turn, 0, 8), Palette.Ink);
        ink.Rivet(0, 8, 9, Brass);
    }
}
