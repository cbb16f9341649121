/*
 * Draws the tavern's fireplace with its trophy, the toilet door and the chandelier. Paint calls
 * Fireplace, Toilet and Chandelier, which put forms into Ink and glows into LightMap and rely on
 * the bend that Paint has already set. PaintFire and PaintDoor are entries of their own: they set
 * the bend themselves and draw a single piece without the room. Large shapes are placed in world
 * units through Eye, and details are then offset from them in pixels.
 */
namespace VantorGames.Art.Tavern;

internal static partial class TavernRoom
{
    /// <summary>
    /// The local L and R are world units and hide the window's pixel constants of the same names.
    /// No flames are painted here: PaintFire draws them and repeats Z, the middle of L and R and
    /// the factor 0.86, so a change to one must be made in both.
    /// </summary>
    private static void Fireplace(Ink ink, LightMap light, TavernLook look)
    {
        const float Z = 7.1f, L = 1.5f, R = 3.85f;
        Tone stone = Palette.Hex(0x9C8C7C);
        SKPoint hearth = Eye.At((L + R) / 2, 0, Z);
        float mx = hearth.X, floor = hearth.Y, unit = Eye.Scale(Z);
        // Chimney breast, tapering to the ceiling.
        SKPoint a = Eye.At(L + 0.36f, Ceiling, Z), b = Eye.At(R - 0.36f, Ceiling, Z), c = Eye.At(R - 0.18f, 1.85f, Z),
            d = Eye.At(L + 0.18f, 1.85f, Z);
        ink.Masonry(new(a, b, c, d), stone.Darker(0.12f), 7, 92, Fine);
        ink.Board(Eye.Facing(L + 0.2f, R - 0.2f, Ceiling - 0.1f, Ceiling + 0.14f, Z - 0.05f), Palette.Hex(0x5E3B26), Medium, 3);
        // The body with its arch.
        float w = 0.86f * unit, top = floor - 1.22f * unit;
        // The test is true less than 0.86 w from the middle and more than 20 pixels below top,
        // which lies behind the mouth painted next.
        ink.Masonry(Eye.Facing(L, R, 0, 1.72f, Z), stone, 6, 100, Medium, p => MathF.Abs(p.X - mx) < w * 0.86f && p.Y > top + 20);
        var mouth = Form.Blob(mx - w, floor + 4, mx - w, floor + 4, mx - w, top + 80, mx - w * 0.55f, top + 8, mx + w * 0.55f, top + 8,
            mx + w, top + 80, mx + w, floor + 4, mx + w, floor + 4);
        ink.Paint(mouth, Palette.Hex(0x3A1F1C), new(7, 0, 0, 0));
        // The glow must be clipped: the first oval has its middle 40 pixels above the floor and a
        // half height of 190, so it would spill 150 pixels below the floor line.
        using (ink.Within(mouth))
        {
            ink.Fill(Form.Oval(mx, floor - 40, w * 0.95f, 190), Palette.Hex(0x7A2F1E));
            ink.Fill(Form.Oval(mx, floor - 30, w * 0.72f, 130), Palette.Hex(0xB4501F));
        }
        for (int i = 0; i < 9; i++) // arch stones
        {
            // The nine stones fan from -176 to -4 degrees. Stone 4 stands at -90, where the sine
            // is -1 and the cosine 0, so it sits upright over the middle as the keystone.
            float angle = -90 + (i - 4) * 21.5f;
            var (s, k) = MathF.SinCos(angle * MathF.PI / 180);
            using (ink.Posed(mx + k * w * 1.1f, top + w * 0.88f + s * w * 0.98f, angle + 90))
                ink.Paint(Form.Blob(-32, 34, -38, -30, 38, -30, 32, 34).Wobble(i, 3, 20), stone.Lighter(i % 3 * 0.2f), Medium);
        }
        // Three logs at -62, 0 and 62 pixels. The middle one lies 26 higher and level, the outer
        // two tilt by 13 degrees.
        for (int i = 0; i < 3; i++)
            using (ink.Posed(mx + (i - 1) * 62, floor - 22 - (i == 1 ? 26 : 0), (i - 1) * 13))
            {
                ink.Paint(Form.Box(-84, -17, 84, 17, 14), Palette.Hex(0x5A3524), Medium);
                ink.Paint(Form.Oval(84, 0, 10, 17), Palette.Hex(0xB07A48), Fine);
            }
        foreach (float x in new[] { -0.62f, 0.62f }) // fire dogs
            ink.Paint(Form.Blob(mx + x * w - 9, floor + 12, mx + x * w - 9, floor + 12, mx + x * w - 6, floor - 62,
                mx + x * w, floor - 82, mx + x * w + 6, floor - 62, mx + x * w + 9, floor + 12, mx + x * w + 9, floor + 12), Palette.Soot, Fine);
        ink.Masonry(Eye.Flat(L - 0.1f, R + 0.1f, 0, Z, 6.5f), stone.Darker(0.25f), 1, 130, Medium);
        // Mantel with what the house is proud of.
        ink.Board(Eye.Facing(L - 0.22f, R + 0.22f, 1.72f, 1.98f, Z - 0.15f), Palette.Hex(0x7A4C2C), Large, 5, 4, 2);
        // Taken from the mantel's top edge, 1.98, plus 4 pixels down, so that things standing on
        // it overlap the board and show no gap.
        float shelf = Eye.At(0, 1.98f, Z - 0.15f).Y + 4;
        Props.Mug(ink, mx - 216, shelf, 62, Palette.Iron, false);
        Props.Bottle(ink, mx - 160, shelf, 84, Palette.Fir, 1);
        Props.Bottle(ink, mx + 176, shelf, 70, Palette.Plum, 2);
        SKPoint flame = Props.Candle(ink, mx + 212, shelf, 86, look.Night);
        Trophy(ink, mx + 6, shelf - 150);
        // The hearth lights the room by day too, only weaker, while the mantel candle gets its
        // haze at night alone, when it is lit.
        light.Lamp(mx, floor - 60, 1250, Palette.Hex(0xD07C40), look.Night ? 0.85f : 0.25f, 0.8f);
        light.Lamp(mx, floor - 40, 400, Palette.Hex(0xB08050), look.Night ? 0.4f : 0.3f);
        light.Haze(mx, floor - 90, 420, Palette.Hex(0xF07A28), 0.22f);
        if (look.Night)
            light.Haze(flame.X, flame.Y, 120, Palette.Candle, 0.3f);
    }

    /// <summary>The most important door of the house.</summary>
    /// <param name="turn">A whole turn brings the first picture back.</param>
    public static void PaintFire(Ink ink, float turn)
    {
        const float Z = 7.1f, Middle = (1.5f + 3.85f) / 2;
        SKPoint hearth = Eye.At(Middle, 0, Z);
        // The sway grows with height above the hearth: 100 pixels up it reaches 7 pixels at most.
        // Crooked comes after it, so the flames follow the room's own bend, in its unmirrored
        // form.
        using var _ = ink.Bent(p => Crooked(new(p.X + MathF.Sin(turn) * (hearth.Y - p.Y) * 0.07f, p.Y)));
        // The cosine runs at twice the turn, so the height swings between 168 and 196 twice in 2π
        // and still ends where it began.
        ink.Flames(hearth.X, hearth.Y - 24, 0.86f * Eye.Scale(Z) * 1.25f, 182 + 14 * MathF.Cos(turn * 2));
    }

    public static void PaintDoor(Ink ink)
    {
        // ToiletDoor leaves the bend to its caller, and without this one the door would not lie
        // over that of the unmirrored room.
        using var _ = ink.Bent(Crooked);
        ToiletDoor(ink);
    }

    private static void Toilet(Ink ink, LightMap light)
    {
        SKPoint heart = ToiletDoor(ink);
        light.Lamp(heart.X, heart.Y, 170, Palette.Hex(0xC08848), 0.4f);
    }

    /// <summary>Returns where light falls through it.</summary>
    private static SKPoint ToiletDoor(Ink ink)
    {
        Tone wood = Palette.Hex(0x9A6A42), frame = Palette.Hex(0x5E3A24);
        var door = Eye.Facing(4.08f, 4.74f, 0, 2.06f, Back - 0.12f);
        ink.Board(Eye.Facing(3.98f, 4.84f, 0, 2.18f, Back - 0.1f).Turned, frame, Medium, 3);
        ink.Board(door.Turned, wood, Medium, 5, 2, 1);
        // Both points are fractions of the door. The knob is near u = 0, and the hinge straps
        // below start at u = 1, the opposite edge.
        SKPoint heart = door.At(0.5f, 0.26f), knob = door.At(0.16f, 0.56f);
        using (ink.Posed(heart.X, heart.Y, 0, 0.34f))
            ink.Paint(Form.Blob(0, 70, 0, 70, -68, 4, -64, -48, -26, -60, 0, -28, 0, -28, 26, -60, 64, -48, 68, 4), Palette.Hex(0xFFD27A), Medium);
        ink.Rivet(knob.X, knob.Y, 9, Palette.Brass);
        foreach (float v in new[] { 0.14f, 0.82f })
        {
            SKPoint a = door.At(1, v), b = door.At(0.6f, v);
            ink.Stroke(Form.Line(a.X, a.Y, b.X, b.Y), 9, Palette.Iron, 1, 0.3f);
        }
        return heart;
    }

    /// <summary>The biggest fish that anybody here has ever told of, with the hat of the man who told it.</summary>
    private static void Trophy(Ink ink, float x, float y)
    {
        ink.Paint(Form.Oval(x, y, 170, 76, 0.15f), Palette.Hex(0x6A3F26), Large);
        ink.Contour(Form.Oval(x, y, 148, 58, 0.15f), 5, Palette.Brass);
        Tone fish = Palette.Hex(0x6F9A94);
        ink.Paint(Form.Blob(x + 84, y, x + 84, y, x + 150, y - 52, x + 150, y - 52, x + 136, y + 2, x + 152, y + 46, x + 152, y + 46),
            fish.Darker(0.3f), Medium);
        ink.Paint(Form.Blob(x - 20, y - 30, x - 20, y - 30, x + 24, y - 66, x + 62, y - 20, x + 62, y - 20), Palette.Brick, Medium);
        ink.Paint(Form.Blob(x - 132, y + 2, x - 110, y - 28, x - 40, y - 42, x + 46, y - 24, x + 100, y, x + 50, y + 26, x - 40, y + 40,
            x - 112, y + 26, x - 134, y + 12), fish, Medium);
        ink.Fill(Form.Blob(x - 120, y + 16, x - 40, y + 16, x + 70, y + 8, x + 40, y + 24, x - 40, y + 36, x - 104, y + 26),
            Palette.Fade(Palette.Cream, 0.6f));
        // Five scales in the first row and four in the second: i = 7 gives column 2 of row 1, so
        // 52 pixels right and 20 down. They are only collected here and get their colour from the
        // flush.
        for (int i = 0; i < 9; i++)
            ink.AddStroke(Form.Line(x - 52 + i % 5 * 26, y - 18 + i / 5 * 20, x - 44 + i % 5 * 26, y - 10 + i / 5 * 20, x - 52 + i % 5 * 26,
                y - 2 + i / 5 * 20), 4.5f);
        ink.FlushStrokes(Palette.Fade(fish.Dark, 0.9f));
        ink.Stroke(Form.Line(x - 134, y + 8, x - 108, y + 14, x - 92, y + 8), 5);
        ink.Stroke(Form.Line(x - 78, y - 26, x - 66, y, x - 76, y + 26), 5);
        ink.Fill(Form.Oval(x - 100, y - 8, 11, 11), Palette.Cream);
        ink.Fill(Form.Oval(x - 101, y - 6, 5, 5), Palette.Ink);
        // The hat goes on last, brim before crown, to cover the top of the head.
        ink.Paint(Form.Blob(x - 132, y - 32, x - 132, y - 32, x - 96, y - 42, x - 56, y - 44, x - 56, y - 44, x - 60, y - 34, x - 128, y - 22),
            Palette.Leaf, Fine);
        ink.Paint(Form.Blob(x - 118, y - 37, x - 118, y - 37, x - 104, y - 82, x - 82, y - 88, x - 72, y - 43, x - 72, y - 43), Palette.Leaf, Fine);
    }

    private static void Chandelier(Ink ink, LightMap light, bool lit)
    {
        const float X = 1290, Y = 226, R = 216, E = 46;
        // Starts 20 pixels above the picture because Crooked shifts heights by up to 12, which
        // would otherwise bare the end.
        ink.Stroke(Form.Line(X, -20, X, Y - 60), 13, Palette.Ink, 1, 1);
        foreach (float side in new[] { -1f, -0.3f, 0.45f, 1 })
            ink.Stroke(Form.Line(X, Y - 92, X + side * R * 0.92f, Y + (MathF.Abs(side) < 0.9f ? -E * 0.6f : 0)), 7, Palette.Ink, 1, 1);
        // These three stand on the far side of the hoop and are painted before it, so that it
        // covers their feet. The four further down come after it and stand in front.
        for (int i = 0; i < 3; i++)
            Flame(ink, light, X - 120 + i * 120, Y - E * 0.85f, 74, lit);
        var rim = Form.Oval(X, Y, R, E);
        ink.Hoop(rim, 34, 24, Palette.Hex(0x7A4C2C));
        ink.Contour(Form.Oval(X, Y - 5, R, E), 5, Palette.Fade(Palette.Pine, 0.8f));
        for (int i = 0; i < 4; i++)
            Flame(ink, light, X - 186 + i * 124, Y + E * (i is 0 or 3 ? 0.45f : 0.95f), 88, lit);
    }

    private static void Flame(Ink ink, LightMap light, float x, float y, float size, bool lit = true)
    {
        // The candle is painted lit or not, and the point it returns is where the light belongs.
        // An unlit one adds nothing to the light map.
        SKPoint p = Props.Candle(ink, x, y, size, lit);
        if (!lit)
            return;
        light.Haze(p.X, p.Y, size * 1.5f, Palette.Hex(0xFFC060), 0.26f);
        light.Lamp(p.X, p.Y, size * 5f, Palette.Hex(0xC08448), 0.26f);
    }
}
