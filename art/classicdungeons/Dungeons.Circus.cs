/*
 * Paints a circus tent from back to front and then lights it, all in a single callback that
 * receives both ink and light. The cloth, the benches and the audience share one bent wall:
 * TentScale gives the enlargement at an x, and OnTentWall applies it to a height, so everything
 * set on the wall must go through them to line up. The ring has its own perspective in CircusRing.
 * Gate, hoop and cannon take a position and draw themselves around it, while their lights repeat
 * these positions as numbers.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    /// <summary>
    /// The x of the pole, and also the place where the tent wall is farthest away: TentScale is 1
    /// here and grows to either side.
    /// </summary>
    private const float KingPole = 900;

    /// <summary>Seen from the edge of the ring: the benches curve round it and come nearer on the right.</summary>
    private static Setting Circus() => new(111, Palette.Hex(0x665A7C), (ink, light) =>
    {
        BigTop(ink);
        Benches(ink);
        ArtistesGate(ink, 520, 900);
        CircusRing(ink);
        Rigging(ink);
        HoopOfFire(ink, 1480, 1010);
        Cannon(ink, 2240, 1130);
        ink.Drape(Form.Blob(-40, -30, -40, -30, 420, -30, 420, -30, 300, 480, 110, 900, 110, 900, 230, 1480, 230, 1480, -40, 1480, -40, 1480),
            Palette.Shade(Palette.Wine), Form.Line(10, 0, 0, 900, 0, 1440), Form.Line(360, 0, 90, 880, 180, 1440), 6, Large);
        // The rod crosses the curtain where its outline is narrowest, near y = 900, and so reads
        // as its tie.
        Features.Rod(ink, Palette.Brass, 12, -20, 880, 50, 912, 112, 894);
        light.Shaft(Form.Poly(2060, -20, 2200, -20, 1800, 1220, 700, 1220), Palette.Hex(0xFFE8B0), 0.16f, 16, true);
        light.Lamp(1240, 1160, 1000, Palette.Hex(0xC8A060), 0.7f, 0.5f);
        // The light belongs to the hoop, whose middle lies 276 above its foot: 1010 - 276 = 734.
        Burn(light, Hot, 520, (1480, 740));
        light.Lamp(520, 700, 520, Torchlight, 0.6f);
        // Darkens three corners. The top left one gets no gloom, as the dark curtain hangs there.
        light.Gloom(0, 1440, 800);
        light.Gloom(2560, 1440, 800);
        light.Gloom(2560, 0, 900);
    });

    /// <summary>How much larger things at the tent's wall look than at its farthest point.</summary>
    private static float TentScale(float x) => 1 + MathF.Pow((x - KingPole) / 1700, 2) * 0.9f;

    /// <summary>
    /// Heights spread away from y = 640, which stays level along the whole wall. At x = 2600 the
    /// scale is 1.9, so 440 moves up to 260, while at the king pole it stays 440.
    /// </summary>
    private static SKPoint OnTentWall(float x, float y) => new(x, 640 + (y - 640) * TentScale(x));

    private static void BigTop(Ink ink)
    {
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Night);
        int stripe = 0;
        // Stripes widen with the wall, so x cannot be worked out from the stripe number and is
        // carried on from next in the body. As TentScale is at least 1, each pass moves on by 130
        // or more and the loop ends.
        for (float x = -500; x < 3000; stripe++)
        {
            float next = x + 130 * TentScale(x);
            SKPoint left = OnTentWall(x, 440), right = OnTentWall(next, 440);
            // A point 42% of the way from peak to eaves across but 62% of the way down lies below
            // the straight line, so the roof hangs. Neighbouring panels get the same point on
            // their shared seam.
            SKPoint Sag(SKPoint eaves) => new(float.Lerp(KingPole, eaves.X, 0.42f), float.Lerp(-260, eaves.Y, 0.62f));
            Tone cloth = stripe % 2 == 0 ? Palette.Brick : Palette.Linen;
            ink.Paint(Form.Poly(left.X, left.Y, right.X, right.Y, next, 1000, x, 1000), cloth.Toward(Palette.Night, 0.68f), Fine);
            ink.Paint(Form.Blob(KingPole, -260, KingPole, -260, Sag(right).X, Sag(right).Y, right.X, right.Y, right.X, right.Y, left.X, left.Y,
                left.X, left.Y, Sag(left).X, Sag(left).Y), cloth, new(5, 22, 4, 0));
            // Painted after wall and roof to cover the seam where they meet.
            ink.Paint(Form.Blob(left.X, left.Y, left.X, left.Y, right.X, right.Y, right.X, right.Y, (x + next) / 2,
                (left.Y + right.Y) / 2 + 56 * TentScale(x)), stripe % 2 == 0 ? Palette.Ochre : Palette.Royal, Medium);
            x = next;
        }
    }

    /// <summary>Of the audience only the eyes can be seen.</summary>
    private static void Benches(Ink ink)
    {
        // The upper edge runs left to right and the lower one back from right to left, so that the
        // closed outline does not cross itself.
        Form Band(float top, float foot) => Form.Of([.. Enumerable.Range(0, 28).Select(i => OnTentWall(i * 100 - 60, top)),
            .. Enumerable.Range(0, 28).Select(i => OnTentWall(2640 - i * 100, foot))], closed: true);
        ink.Paint(Form.Box(-30, 860, 2590, 1470), Palette.Hex(0x7C5C4C), Finish.Bare);
        // Rows go from back to front. Spectators come before their own bench, which hides them
        // from the seat line down, and the bands are as high as the rows are apart, 76, so they
        // join without a gap.
        for (int row = 0; row < 3; row++)
        {
            float seat = 650 + row * 76;
            // Starting at 800 keeps the audience clear of the gate, whose right edge is at 520 +
            // 220 = 740.
            for (float x = 800 + row * 30; x < 2600; x += ink.Dice.Range(76, 150) * TentScale(x))
                Spectator(ink, OnTentWall(x, seat), TentScale(x) * ink.Dice.Range(0.8f, 1.1f));
            ink.Paint(Band(seat, seat + 76), row == 2 ? Palette.Royal : Palette.Shade(Palette.Walnut, 0.8f - row * 0.4f), Medium);
            ink.Paint(Band(seat, seat + 12), row == 2 ? Palette.Ochre : Palette.Oak, Fine);
        }
        for (float x = 820; x < 2600; x += 110 * TentScale(x))
            ink.Spark(x, OnTentWall(x, 846).Y, 24 * TentScale(x), Palette.Ochre);
    }

    private static void Spectator(Ink ink, SKPoint seat, float size)
    {
        using var _ = ink.Posed(seat.X, seat.Y, ink.Dice.Around(0, 7), size);
        Tone shade = Palette.Mix(Palette.Dusk, ink.Dice.Pick(Palette.Plum, Palette.Teal, Palette.Night), 0.5f);
        var top = ink.Dice.Pick(Form.Poly(-24, -66, -30, -104, 0, -76, 30, -104, 24, -66), Form.Poly(-20, -70, 4, -128, 20, -70),
            Form.Oval(0, -60, 40, 9));
        ink.Merge(shade, Fine, Form.Oval(0, 0, 38, 42), Form.Oval(0, -56, 25, 26), top);
        // The eyes are centred on -4.5 instead of 0, which turns the gaze to the left.
        foreach (float eye in new[] { -13f, 4 })
            ink.Fill(Form.Oval(eye, -56, 4.5f, 5.5f), Palette.Candle);
    }

    private static void ArtistesGate(Ink ink, float x, float foot)
    {
        using var _ = ink.Posed(x, foot);
        ink.Paint(CutStone.Opening(0, 0, 220, 480), Palette.Ochre, Large);
        ink.Paint(CutStone.Opening(0, 0, 170, 430), Palette.InkNight, Large);
        // Both curtain halves are one drawing, mirrored by a horizontal scale of side. The eye is
        // drawn once per side and shows in the gap between the halves.
        using (ink.Within(CutStone.Opening(0, 0, 170, 430)))
            foreach (int side in Sides)
                using (ink.Posed(0, 0, 0, side, 1))
                {
                    ink.Eye(30, -170, 20, Palette.Candle, Palette.InkNight, 0.3f, -14);
                    ink.Drape(Form.Blob(0, -440, 0, -440, 180, -440, 180, -440, 180, 0, 180, 0, 100, 0, 100, 0, 120, -150, 120, -150, 40, -290),
                        Palette.Wine, Form.Line(30, -420, 130, -160, 116, 0), Form.Line(160, -420, 160, -160, 160, 0), 4, Medium);
                }
        // Eleven rivets, both ends included, follow the half circle. Their radius of 195 is the
        // middle between the opening at 170 and its surround at 220.
        for (int i = 0; i <= 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
            ink.Rivet(cos * 195, -260 - sin * 195, 13, Palette.Cream);
        }
        Skull(ink, 0, -430, 130);
        ink.Paint(Form.Oval(0, -462, 15, 14), Palette.Brick, Fine);
        Features.Put(ink, Hats.PartyHat, 6, -536, 0.6f, 10);
    }

    private static void CircusRing(Ink ink)
    {
        const int Blocks = 30;
        // Turns an angle, a share of the ring's radius and a height into a picture point. Height
        // counts more towards the viewer: 40 up becomes 84 at the front, where the sine is 1, but
        // only 36 at the back, where it is -1.
        static SKPoint At(float turn, float radius, float up) =>
            new(1240 + MathF.Cos(turn) * 1240 * radius, 1230 + MathF.Sin(turn) * 290 * radius - up * (1.5f + 0.6f * MathF.Sin(turn)));
        Tone sawdust = Palette.Hex(0xDCB87C);
        ink.Paint(Form.Oval(1240, 1230, 1240, 290), sawdust, Finish.Bare);
        ink.Contour(Form.Oval(1240, 1230, 800, 170).Wobble(1, 6, 90), 26, Palette.Fade(sawdust.Dark, 0.25f));
        ink.Cuts(new(300, 1040, 2200, 1420), 46, 30, Palette.Fade(sawdust.Dark, 0.5f));
        // Runs from 10 to 34, that is from 120 degrees round the back to 420, and leaves out the
        // five nearest blocks between 60 and 120 degrees.
        for (int i = Blocks / 2 - 5; i < Blocks + 5; i++)
        {
            float from = i * MathF.Tau / Blocks, to = (i + 1) * MathF.Tau / Blocks;
            ink.Paint(new Patch(At(from, 1, 40), At(to, 1, 40), At(to, 1, 0), At(from, 1, 0)).Form, i % 2 == 0 ? Palette.Brick : Palette.Linen, Fine);
            ink.Paint(new Patch(At(from, 1.07f, 40), At(to, 1.07f, 40), At(to, 1, 40), At(from, 1, 40)).Form, Palette.Wine, Fine);
        }
    }

    /// <summary>The king pole, the high wire with its walker, and an empty trapeze.</summary>
    private static void Rigging(Ink ink)
    {
        var pole = Form.Poly(KingPole - 22, -20, KingPole + 22, -20, KingPole + 32, 1010, KingPole - 32, 1010);
        ink.CastShadow(KingPole + 20, 1010, 100, 16);
        ink.Paint(pole, Palette.Linen, Large);
        // The slanted stripes are wider than the pole and get trimmed to it. The outline follows
        // afterwards so that they do not cover it.
        using (ink.Within(pole))
            for (float y = 0; y < 1040; y += 110)
                ink.Fill(Form.Poly(-40, 30, 40, -20, 40, 34, -40, 84).Move(KingPole, y), Palette.Royal);
        ink.Contour(pole, 7);
        Features.Rod(ink, Palette.ParchmentDark, 4, KingPole, 300, 1600, 330, 2600, 170);
        BuildingParts.Beam(ink, KingPole - 100, 306, KingPole + 100, 306, 14, Palette.Ochre);
        Features.Put(ink, Oddities.Scarecrow, new Beast(1, Mood.Calm, new Dice(6)), 1720, 322, 0.6f, -8);
        foreach (float x in new[] { 1130f, 1290 })
            Features.Rod(ink, Palette.ParchmentDark, 3, x - 70, -20, x, 230);
        BuildingParts.Beam(ink, 1116, 234, 1304, 226, 8, Palette.Brass);
    }

    private static void HoopOfFire(Ink ink, float x, float foot)
    {
        // The shadow uses picture coordinates, so it has to come before the pose moves the origin
        // to the foot.
        ink.CastShadow(x + 20, foot, 130, 18);
        using var _ = ink.Posed(x, foot);
        BuildingParts.Beam(ink, 0, -60, 0, -150, 9, Palette.Iron);
        ink.Paint(Form.Poly(-70, -80, 70, -80, 96, 0, -96, 0), Palette.Plum, Large);
        ink.Spark(0, -38, 30, Palette.Ochre);
        // Flames come before the hoop, which then covers their roots.
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            ink.Flames(cos * 96, sin * 130 - 274, 50, 80);
        }
        ink.Hoop(Form.Oval(0, -276, 92, 130), 22, 13, Palette.Gold);
    }

    /// <summary>The artiste has been loaded the wrong way round.</summary>
    private static void Cannon(Ink ink, float x, float foot)
    {
        ink.CastShadow(x, foot, 260, 30);
        using (ink.Posed(x, foot - 170, 34))
        {
            // Legs start at -280, inside the barrel that begins at -300, so the barrel painted
            // next hides where they end.
            foreach (int side in Sides)
            {
                Features.Rod(ink, Palette.Linen, 16, -280, side * 22, -390, side * 44);
                ink.Paint(Form.Oval(-404, side * 44 - 22, 22, 50), Palette.Ochre, Medium);
            }
            ink.Metal(Form.Blob(-300, -66, -300, -66, 110, -100, 200, 0, 110, 100, -300, 66, -300, 66), Palette.Brick, Large);
            foreach (var (along, half) in new[] { (-300f, 82f), (-70f, 92f) })
                ink.Metal(Form.Box(along - 20, -half, along + 20, half, 14), Palette.Brass, Medium);
            ink.Spark(-184, 0, 46, Palette.Candle);
        }
        // Drawn outside the pose, so the wheel stays on the ground while barrel and legs tilt
        // together.
        BuildingParts.Wheel(ink, x + 20, foot - 110, 116, Palette.Ochre);
    }
}
