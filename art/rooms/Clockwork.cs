/*
 * Paints a train of gears driven by a wheel with a mouse in it, as a loop of pictures, and apart
 * from that some tools on a floor. Paint turns the frame into a share of the loop, and from this
 * come the angles of the gears, the steps of the mouse and the sway of the cheese. Each gear takes
 * its place and angle from the one before, so the train is walked in order from the wheel.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>What drives the engine room: a mouse in a wheel, who runs after a piece of cheese, and the gears that she turns.</summary>
internal static class Clockwork
{
    public const int Frames = 16;

    // Each gear has a hole for every second tooth, so after two teeth all look as before.
    private const int TeethPerRun = 2, WheelTeeth = 16;
    /// <summary>
    /// One radius per tooth for all gears makes their teeth equally wide, without which they could
    /// not mesh; 16 teeth give a radius of 105.6.
    /// </summary>
    private const float RadiusPerTooth = 6.6f, WheelX = 1500, WheelY = 126;
    // How far the middle of a tooth lies from its beginning, in teeth.
    private const float ToothMiddle = 0.15f;

    private static readonly Tone Fur = Palette.Hex(0xD8CCC0), Skin = Palette.Hex(0xE8A0A0), Cheese = Palette.Hex(0xF2C24A);

    /// <summary>Each lies in a direction from the one before, in radians.</summary>
    private static readonly (int Teeth, float Direction, Tone Metal)[] Train =
        [(8, -0.3f, Palette.Steel), (12, 0.5f, Palette.Brass), (8, -0.55f, Palette.Bronze), (10, 0.35f, Palette.Steel)];

    public static RoomPart OnTheBeam => new(new(1370, 0, 2080, 260), Paint) { Rare = true, Frames = Frames };

    /// <summary>What the last engineer has left on the floor.</summary>
    public static void Tools(Ink ink)
    {
        // Each gear is pressed flat to lie on the floor and painted twice, the second time 12
        // higher, which gives it thickness.
        foreach (var (x, y, radius, teeth, metal) in new[] { (1130f, 1350f, 92f, 12, Palette.Brass), (1290f, 1386f, 56f, 8, Palette.Steel) })
            foreach (float rise in new[] { 0f, 12 })
                using (ink.Posed(x, y - rise, 0, 1, 0.45f))
                    Halls.Gear(ink, 0, 0, radius, teeth, metal);
        // Handle and spanners come before the box, whose front and lid then hide their lower ends.
        ink.Contour(Form.Blob(1790, 1300, 1790, 1300, 1800, 1226, 1870, 1212, 1940, 1226, 1950, 1300, 1950, 1300), 12, Palette.Hex(0x4A3430));
        foreach (var (x, lean) in new[] { (1772f, -20f), (1846f, -6f), (1972f, 18f) })
            using (ink.Posed(x, 1310, lean))
            {
                ink.Paint(Form.Box(-8, -70, 8, 0, 4), Palette.Steel, Medium);
                ink.Paint(Form.Poly(-22, -104, -8, -106, -8, -84, 8, -84, 8, -106, 22, -104, 22, -72, 0, -60, -22, -72), Palette.Steel, Medium);
            }
        ink.Paint(Form.Box(1730, 1290, 2010, 1392, 8), Palette.Brick, Large);
        ink.Paint(Form.Box(1722, 1282, 2018, 1312, 6), Palette.Brick, Medium);
        ink.Paint(Form.Box(1852, 1300, 1888, 1340, 5), Palette.Brass, Fine);
        ink.Fill(Form.Blob(1440, 1384, 1490, 1366, 1560, 1376, 1566, 1400, 1480, 1408), Palette.Fade(Palette.Ink, 0.55f));
        ink.Paint(Form.Poly(1596, 1322, 1512, 1270, 1508, 1278, 1590, 1348), Palette.Bronze, Medium);
        ink.Contour(Form.Oval(1672, 1340, 26, 26), 9, Palette.Hex(0x4A3430));
        ink.Paint(Form.Poly(1600, 1304, 1650, 1304, 1676, 1388, 1574, 1388), Palette.Brass, Medium);
        ink.Paint(Form.Box(1612, 1288, 1638, 1306, 4), Palette.Bronze, Fine);
    }

    private static void Paint(Ink ink, int frame)
    {
        // Over a loop the wheel turns by two of its 16 teeth, 45 degrees. The angle falls, which
        // is anticlockwise where y grows downwards, so the lower rim runs to the right beneath a
        // mouse that faces left.
        float time = frame / (float)Frames, turn = -time * TeethPerRun * MathF.Tau / WheelTeeth;
        var (x, y, teeth) = (WheelX, WheelY, WheelTeeth);
        Wheel(ink, turn);
        foreach (var next in Train)
        {
            // Less than both radii together, so that the teeth reach into each other: 16 and 8
            // teeth give 145.7 instead of 158.4.
            float reach = 0.92f * RadiusPerTooth * (teeth + next.Teeth);
            // Where the gear before has a tooth, this one has a gap.
            float passed = (next.Direction - turn) * teeth / MathF.Tau - ToothMiddle;
            // Seen from this gear, the point of contact must lie at 0.5 - passed teeth. So it
            // turns against the one before, by as many teeth: at frame 0 the first gear stands at
            // 1.61 radians, and over the loop it gains 90 degrees, two of its eight teeth.
            turn = next.Direction + MathF.PI - (0.5f - passed + ToothMiddle) * MathF.Tau / next.Teeth;
            (x, y, teeth) = (x + MathF.Cos(next.Direction) * reach, y + MathF.Sin(next.Direction) * reach, next.Teeth);
            Halls.Gear(ink, x, y, RadiusPerTooth * teeth, teeth, next.Metal, turn, teeth / TeethPerRun);
        }
        Mouse(ink, time);
        Bait(ink, time);
    }

    private static void Wheel(Ink ink, float turn)
    {
        const float Radius = RadiusPerTooth * WheelTeeth, Inside = Radius * 0.72f;
        Halls.Gear(ink, WheelX, WheelY, Radius, WheelTeeth, Palette.Brass, turn, holes: 0);
        ink.Paint(Form.Oval(WheelX, WheelY, Inside, Inside), Palette.Hex(0x3E2A2A), Medium);
        for (int i = 0; i < WheelTeeth / TeethPerRun; i++)
        {
            // The spokes lie 45 degrees apart, as far as the wheel turns in a loop, so each ends
            // where its neighbour began.
            var (s, c) = MathF.SinCos(turn + i * TeethPerRun * MathF.Tau / WheelTeeth);
            ink.Stroke(Form.Line(WheelX, WheelY, WheelX + c * Inside, WheelY + s * Inside), 6, Palette.Hex(0x7A5634), 1, 1);
        }
        ink.Rivet(WheelX, WheelY, 10, Palette.Brass);
    }

    private static void Mouse(Ink ink, float time)
    {
        // Three whole strides to a loop; a broken number would make the legs jump at the seam.
        var (swing, bounce) = MathF.SinCos(time * 3 * MathF.Tau);
        using var pose = ink.Posed(WheelX + 4, WheelY + 40 + 2.5f * bounce, 6);
        ink.Stroke(Form.Line(30, 4, 46, -2 + 3 * swing, 52, -20, 46 + 6 * swing, -36), 6, Skin.Dark, 1, 0.4f);
        // The outer legs swing together and the inner ones against them; the body, painted later,
        // hides their upper ends.
        foreach (var (hip, step) in new[] { (-16f, swing), (-10f, -swing), (14f, -swing), (20f, swing) })
        {
            ink.Stroke(Form.Line(hip, 10, hip + 11 * step, 28), 5, Skin.Dark, 1, 1);
            ink.Paint(Form.Oval(hip + 11 * step - 3, 29, 7, 4), Skin, Fine);
        }
        ink.Paint(Form.Oval(4, 0, 32, 21), Fur, Medium);
        ink.Paint(Form.Oval(-30, -32, 11, 12), Fur, Fine);
        ink.Paint(Form.Blob(-58, -8, -58, -8, -38, -26, -16, -22, -12, -4, -30, 4), Fur, Medium);
        ink.Paint(Form.Oval(-14, -30, 14, 15), Fur, Fine);
        ink.Fill(Form.Oval(-15, -29, 8, 9), Palette.Hex(0xE8A0A0));
        ink.Fill(Form.Oval(-37, -14, 3.4f, 4.2f), Palette.Ink);
        ink.Paint(Form.Oval(-58, -8, 5, 5), Skin, Fine);
    }

    private static void Bait(Ink ink, float time)
    {
        // The string hangs from above the picture, and string and cheese sway as one, once in a
        // loop.
        using var pose = ink.Posed(WheelX - 84, -10, 2.5f * MathF.Sin(time * MathF.Tau));
        ink.Stroke(Form.Line(0, 0, 0, 132), 3.5f, Palette.Hex(0xE8DCC0), 1, 1);
        ink.Paint(Form.Poly(-24, 142, 4, 126, 24, 140, 24, 164, -24, 164), Cheese, Fine);
        foreach (var (x, y, radius) in new[] { (-11f, 153f, 4.5f), (5f, 147f, 3f), (13f, 157f, 4f) })
            ink.Fill(Form.Oval(x, y, radius, radius), Cheese.Dark);
    }
}
