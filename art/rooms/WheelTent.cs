/*
 * Builds the tent with the wheel as one scene. Room paints cloth, lamps and furniture, lights
 * them, and lists the parts that are painted on their own, such as the wheel, the bird above it
 * and the moods of the host. Mood makes each of these from one look with another mouth, brows and
 * eyes. Disc lays out slices and pegs from the angles in Fields, and Alone uses the same angles to
 * place prizes that its caller paints. Disc and Bird hold no scenery, so they serve both the tent
 * and Alone.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The tent with the wheel, and the man who owns it and never loses.</summary>
internal static class WheelTent
{
    private const int WheelX = 1010, WheelY = 716, WheelSize = 900, HostX = 1900, HostFoot = 1090, HostHeight = 880;
    private static readonly HeroLook Host = Guests.Look(HeroClass.Bard, HeroRace.Human, false, 0, 10, 0, 3, 2, 2, 8, 7, 10)
        .Wearing(Cut.Tailcoat, Palette.Linen, Palette.Teal, Palette.Gold);
    /// <summary>
    /// The moods are made while Tent is initialised and take this area at once, so it has to stand
    /// above Tent. All five share it, which keeps the host in one spot when his mood changes.
    /// </summary>
    private static readonly SKRectI HostArea = new(HostX - 450, 0, HostX + 450, HostFoot + 40);

    /// <summary>Where the fields lie, in degrees clockwise from the top.</summary>
    private static readonly float[] Fields = [346, 307.8f, 273.3f, 239.7f, 204.3f, 168.6f, 130.7f, 95.3f, 61.23f, 25.8f];

    public static readonly RoomScene Tent = Room();

    /// <summary>
    /// The with expressions make a changed copy for each mood and leave Host as it is. The normal
    /// mood is the one that passes false for rare.
    /// </summary>
    private static RoomPart Mood(int mouth, int brows, int eyes, bool rare = true) => new(HostArea, (ink, _) =>
        HeroFigure.Place(ink.Canvas, Host with { Features = Host.Features with { Mouth = mouth, Brows = brows, Eyes = eyes } },
            HeroPose.Of("present"), HostX, HostFoot, HostHeight, false, Tools.Cane, Headwear.TopHat(Palette.Plum, Palette.Gold)))
    { Rare = rare };

    private static RoomScene Room()
    {
        var chamber = new Chamber(Walls.Cloth, Palette.Hex(0xA8404A), Floors.Boards, Palette.Hex(0x8A5A3C))
        {
            Wood = Palette.Hex(0xC8984E), Posts = [-5.1f, 5.1f], Beams = false
        };
        return new(65, Palette.Hex(0x6C5A78), chamber, ink =>
        {
            chamber.Paint(ink);
            // Thirteen cloths of 210 reach from -60 to 2670. Roof has the same start, step and
            // change of colours, so that its strips meet these; change both together.
            for (int i = 0; i < 13; i++)
                ink.Paint(Form.Blob(i * 210 - 60, -20, i * 210 - 60, -20, i * 210 + 150, -20, i * 210 + 150, -20, i * 210 + 146, 130,
                    i * 210 + 45, 190, i * 210 - 56, 130), i % 2 == 0 ? Palette.Ochre : Palette.Plum, Large);
            ink.Above(() => Roof(ink));
            for (int i = 0; i < 16; i++) // lamps on a string
            {
                // Steps of 1.57 are about a quarter turn, so the heights go round 236, 276, 236
                // and 196. The cord below uses the sine of i + 1 to reach the next lamp, and the
                // light delegate repeats the formula for its haze.
                float x = 60 + i * 163, y = 236 + 40 * MathF.Sin(i * 1.57f);
                if (i < 15)
                    ink.Stroke(Form.Line(x, y - 22, x + 82, y + 14, x + 163, 214 + 40 * MathF.Sin((i + 1) * 1.57f)), 5, null, 1, 1);
                ink.Paint(Form.Oval(x, y, 19, 24), i % 3 == 0 ? Palette.Candle : i % 3 == 1 ? Palette.Hex(0xFF9A6A) : Palette.Hex(0x9ADCD0), Fine);
            }
            // The frame of the wheel, then a table with what he calls the future.
            foreach (int s in Sides)
                ink.Paint(Form.Ribbon(Form.Line(WheelX + s * 60, WheelY - 60, WheelX + s * 380, 1230), _ => 34), Palette.Walnut, Large);
            ink.Board(new(new(WheelX - 440, 1190), new(WheelX + 440, 1190), new(WheelX + 470, 1250), new(WheelX - 470, 1250)),
                Palette.Walnut, Large, 4);
            Rug(ink, 1500, 1290, 900, Palette.Plum);
            foreach (var (x, s) in new[] { (250f, 260f), (2400f, 240f) })
                Chest(ink, x, 1150, s, x > 1000);
            Halls.Sack(ink, 420, 1130, 180);
            ink.Below(() => Benches(ink));
        }, light =>
        {
            for (int i = 0; i < 16; i++)
                light.Haze(60 + i * 163, 236 + 40 * MathF.Sin(i * 1.57f), 90, Palette.Candle, 0.35f);
            light.Lamp(1280, 300, 1700, Palette.Hex(0xC08850), 0.6f, 0.6f);
            light.Lamp(WheelX, WheelY, 760, Palette.Hex(0xC8A068), 0.6f);
            light.Lamp(HostX, 620, 640, Palette.Hex(0xB88858), 0.55f);
        })
        {
            // The wheel's area is a square of 900 about the hub, so a turn about the middle of the
            // picture is a turn about the hub. The bird is a part of its own and stays out of that
            // turn.
            Parts = new Dictionary<string, RoomPart>
            {
                ["wheel"] = new(new(WheelX - WheelSize / 2, WheelY - WheelSize / 2, WheelX + WheelSize / 2, WheelY + WheelSize / 2),
                    (ink, _) => Disc(ink))
                { Turns = true },
                ["stopper_bird"] = new(new(WheelX - 90, 140, WheelX + 90, 380), (ink, _) => Bird(ink, WheelX, 316)) { Rare = true },
                ["normal_mood"] = Mood(0, 3, 2, false), ["waiting_mood"] = Mood(3, 0, 3), ["angry_mood"] = Mood(6, 1, 4),
                ["happy_mood"] = Mood(2, 3, 6), ["super_angry_mood"] = Mood(6, 6, 8),
                ["overlay"] = new(new(1500, 700, 2340, 1190), (ink, _) =>
                {
                    Counter(ink, 1570, 2230, 1170, 290, Palette.Hex(0x8A4A50), 3);
                    Orb(ink, 1700, 880);
                    Props.Candle(ink, 2130, 876, 110);
                    // The remainder gives each coin its own shift between 0 and 55, and after
                    // three coins the pile rises by 9: 874, 865, 856.
                    for (int i = 0; i < 9; i++)
                        ink.Paint(Form.Oval(1990 + i * 11 % 60, 874 - i / 3 * 9, 22, 8), Palette.Gold, Fine);
                }),
                ["candles_top_left_overlay"] = new(new(380, 160, 580, 480), (ink, _) =>
                {
                    ink.Stroke(Form.Line(480, 160, 480, 420), 6, null, 1, 1);
                    ink.Paint(Form.Ribbon(Form.Line(412, 412, 440, 444, 480, 450, 520, 444, 548, 412), _ => 9), Palette.Brass, Fine);
                    for (int i = -1; i <= 1; i++)
                        Props.Candle(ink, 480 + i * 66, 444 - Math.Abs(i) * 30, 90);
                })
                { Rare = true },
                ["chicken"] = new(new(430, 1120, 630, 1360), (ink, _) => Chicken(ink, 530, 1330)) { Rare = true }
            }
        };
    }

    /// <summary>For whoever likes to watch others lose. They are seen from behind.</summary>
    private static void Benches(Ink ink)
    {
        Tone wood = Palette.Hex(0x6A3F2C);
        foreach (var (left, right) in new[] { (180f, 1010f), (1490f, 2380f) })
        {
            foreach (float x in new[] { left + 60, (left + right) / 2, right - 60 })
                ink.Board(new Patch(new(x - 24, 1674), new(x + 24, 1674), new(x + 28, 2700), new(x - 28, 2700)).Turned, wood.Darker(0.5f), Large, 3);
            foreach (float y in new[] { 1700f, 1802 })
                ink.Board(new(new(left, y), new(right, y), new(right + 6, y + 78), new(left - 6, y + 78)), wood, Large, 4, 2, 2);
            ink.Board(new(new(left - 30, 1940), new(right + 30, 1940), new(right + 50, 2040), new(left - 50, 2040)), wood.Darker(0.2f), Large, 4);
        }
    }

    /// <summary>The cloth over the viewer's head, sewn to the edge that hangs down before him.</summary>
    private static void Roof(Ink ink)
    {
        const float hem = -27, top = -Picture.Beyond - 20, wider = 2.6f;
        for (int i = 0; i < 13; i++)
        {
            float left = i * 210 - 60, right = left + 210;
            Tone cloth = ((Tone)(i % 2 == 0 ? Palette.Ochre : Palette.Plum)).Darker(0.45f);
            ink.Paint(Form.Poly(left, hem, Up(left), top, Up(right), top, right, hem), cloth, Large);
            // Folds open towards the viewer.
            foreach (var (at, width, colour) in new[] { (0.2f, 0.16f, cloth.Dark), (0.46f, 0.1f, cloth.Light), (0.74f, 0.2f, cloth.Dark) })
            {
                // A fold is a point on the hem, moved a little by chance, and widens until it ends
                // at 80 to 100 percent of the way to top. It draws twice from ink.Dice, so more
                // folds change what later painting gets.
                float fold = left + 210 * (at + ink.Dice.Around(0, 0.05f)), far = top * ink.Dice.Range(0.8f, 1);
                ink.Fill(Form.Poly(fold, hem, Up(fold - 210 * width / 2), far, Up(fold + 210 * width / 2), far), Palette.Fade(colour, 0.5f));
            }
        }
        ink.Paint(Form.Ribbon(Form.Line(-40, hem, 1280, hem - 3, 2600, hem).Resample(60), _ => 10), Palette.Brass, Medium);

        // Spreads the cloth outwards from the middle of the room: 1280 stays, while -60 goes to
        // 1280 - 1340 * 2.6 = -2204.
        static float Up(float x) => 1280 + (x - 1280) * wider;
    }

    /// <summary>The wheel and its bird, without the tent. The middle of the wheel is at 0, 0.</summary>
    /// <param name="prize">Paints what lies on a field, at 0, 0.</param>
    public static void Alone(Ink ink, Action<Ink, int> prize)
    {
        using (ink.Posed(-WheelX, -WheelY))
            Disc(ink);
        // Turn first, then move 300 along the turned axis, so each prize lands on its own field
        // with its top outwards. The other way round, all prizes would lie on one spot and merely
        // be turned.
        foreach (var (i, angle) in Fields.Index())
            using (ink.Posed(0, 0, angle))
            using (ink.Posed(0, -300))
                prize(ink, i);
        Bird(ink, 0, 316 - WheelY);
    }

    private static void Disc(Ink ink)
    {
        // Wood and pegs reach R + 30 = 440 from the hub, which has to stay within half of
        // WheelSize, 450.
        const float R = 410;
        // Each is one that its prize stands out from, on the old wheel and on the new.
        SKColor[] colours =
        [
            Palette.Cream, Palette.Ochre, Palette.Brick, Palette.Cream, Palette.Plum, Palette.Teal, Palette.Cream, Palette.Brick, Palette.Ochre,
            Palette.Plum
        ];
        ink.Paint(Form.Oval(WheelX, WheelY, R + 30, R + 30), Palette.Walnut, new(9, 26, 8, 0));
        // Colours are taken by the same index and the neighbours wrap at 10, so Fields must keep
        // ten angles in falling order, with ten colours to match.
        for (int i = 0; i < Fields.Length; i++)
        {
            // As the angles fall, last lies clockwise of a and next the other way. At the ends of
            // the list one of them has to be moved by 360: for a = 346, last = 25.8 becomes 385.8.
            float a = Fields[i], last = Fields[(i + 9) % 10], next = Fields[(i + 1) % 10];
            if (last < a)
                last += 360;
            if (next > a)
                next -= 360;
            // A slice goes halfway to both neighbours. The first field gets 326.9 to 365.9, and
            // the last one starts at 5.9, which is the same border.
            float from = (a + next) / 2, to = (a + last) / 2;
            var slice = new List<float> { WheelX, WheelY };
            for (int k = 0; k <= 10; k++)
            {
                // Eleven points make the arc. Taking off 90 turns degrees counted from the top
                // into the angles of sine and cosine, which start at the right.
                var (s, c) = MathF.SinCos((from + (to - from) * k / 10 - 90) * MathF.PI / 180);
                slice.AddRange([WheelX + c * R, WheelY + s * R]);
            }
            ink.Paint(Form.Poly([.. slice]), colours[i], new(6, 14, 3, 0));
            // Until this round of the loop ends, the hub is at 0, 0 and up is outwards along the
            // field, so the same numbers suit each field.
            using var _ = ink.Posed(WheelX, WheelY, a);
            ink.Glow(0, -296, 104, Palette.Cream, 0.35f);
            ink.Paint(Form.Poly(0, -104, 15, -138, 0, -178, -15, -138), Palette.Gold, Fine);
            foreach (float aside in (float[])[-6, 6])
                ink.Rivet(R * MathF.Sin(aside * MathF.PI / 180) * 1.04f, -R - 13, 7, Palette.Cream);
        }
        ink.Contour(Form.Oval(WheelX, WheelY, R, R), 9);
        for (int i = 0; i < Fields.Length; i++)
        {
            // The peg sits on the border that was called to above. The remainder keeps the gap
            // positive where the list wraps: 25.8 - 346 + 360 gives 39.8, and half of that is
            // 19.9.
            using var _ = ink.Posed(WheelX, WheelY, Fields[i] + (Fields[(i + 9) % 10] - Fields[i] + 360) % 360 / 2);
            ink.Paint(Form.Oval(0, -R - 12, 18, 18), Palette.Gold, Fine);
        }
        ink.Paint(Form.Oval(WheelX, WheelY, 86, 86), Palette.Brass, Large);
        GameIcon.On(ink, Sign.Luck, WheelX, WheelY, 110);
    }

    /// <summary>
    /// y is the level the stand rests on. The ball reaches down to y - 22 and the stand up to y -
    /// 36, so the ball, painted later, seems to sit in it.
    /// </summary>
    private static void Orb(Ink ink, float x, float y)
    {
        ink.Paint(Form.Poly(x - 56, y, x - 34, y - 36, x + 34, y - 36, x + 56, y), Palette.Gold, Medium);
        ink.Paint(Form.Oval(x, y - 92, 72, 70), Palette.Hex(0x8A78D0), Large);
        ink.Fill(Form.Blob(x - 40, y - 90, x, y - 130, x + 36, y - 96, x + 8, y - 60, x - 20, y - 74), Palette.Fade(Palette.Arcane, 0.6f));
        ink.Fill(Form.Oval(x - 28, y - 124, 16, 11), SKColors.White);
    }

    /// <summary>It decides where the wheel stops, and takes its time.</summary>
    private static void Bird(Ink ink, float x, float y)
    {
        ink.Paint(Form.Blob(x, y - 130, x + 56, y - 110, x + 60, y - 40, x, y - 6, x - 60, y - 40, x - 56, y - 110), Palette.Hex(0x5E8AB0), Large);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(x + s * 50, y - 100, x + s * 82, y - 66, x + s * 60, y - 24, x + s * 46, y - 40), Palette.Hex(0x44658A), Medium);
            ink.Eye(x + s * 23, y - 92, 21, Palette.Ochre, Palette.Hex(0x5E8AB0), 0.25f, s * -10, 0, 0.3f);
        }
        // The tip is at y + 50. In the tent that is 366, which is 60 below the upper edge of the
        // slices at 306.
        ink.Paint(Form.Poly(x - 24, y - 72, x + 24, y - 72, x, y + 50), Palette.Ochre, Medium);
        foreach (int s in new[] { -1, 0, 1 })
            ink.Stroke(Form.Line(x, y - 128, x + s * 20, y - 168), 8, Palette.Hex(0x44658A), 1, 0.3f);
    }

    public static void Chicken(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 12, 0.5f);
        // The legs are painted before the body, which then hides their upper ends at y - 50. Their
        // feet end just above y, the ground.
        foreach (int s in new[] { -12, 20 })
        {
            ink.Stroke(Form.Line(x + s, y - 50, x + s, y - 6), 8, Palette.Ochre, 1, 1);
            ink.Stroke(Form.Line(x + s - 16, y - 2, x + s + 10, y - 4), 7, Palette.Ochre, 1, 1);
        }
        ink.Paint(Form.Blob(x - 50, y - 80, x - 40, y - 130, x + 10, y - 110, x + 56, y - 146, x + 74, y - 120, x + 56, y - 56, x + 6, y - 36,
            x - 36, y - 50), Palette.Cream, Large);
        ink.Paint(Form.Blob(x - 58, y - 110, x - 62, y - 156, x - 34, y - 172, x - 10, y - 150, x - 14, y - 100), Palette.Cream, Medium);
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(x - 46 + i * 15, y - 176 + i % 2 * -5, 10, 12), Palette.Brick, Fine);
        ink.Paint(Form.Poly(x - 60, y - 146, x - 86, y - 136, x - 58, y - 128), Palette.Ochre, Fine);
        ink.Paint(Form.Oval(x - 54, y - 116, 8, 13), Palette.Brick, Fine);
        ink.Eye(x - 38, y - 144, 10, Palette.Ink, Palette.Cream, 0.2f);
        ink.Stroke(Form.Line(x, y - 88, x + 30, y - 70, x + 52, y - 88), 6);
    }
}
