/*
 * Builds the stable as four scenes, good and evil, by day and by night. Barn picks the colours,
 * then hands each scene a delegate that paints the room, one that lights it, and a table of parts:
 * four animals and the groom in his hatch, each with its own area. Later shapes cover earlier
 * ones, so the order of painting is the order of depth. Torches, windows and lamps have their
 * places in both delegates, so paint and light must be moved together. Partition, Shackle,
 * BarredWindow and Bale each draw one fitting where they are told to.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Where heroes hire what carries them. Good ones get straw, the others get chains.</summary>
internal static class Stables
{
    /// <summary>
    /// Hayloft takes the frame as an index into BucketHand, so this must equal the number of points
    /// there. With 3 the frames are 0, 1 and 2.
    /// </summary>
    public const int ArmFrames = 3;

    private static readonly HeroLook Keeper = Guests.Look(HeroClass.Scout, HeroRace.Human, false, 2, 5, 3, 2, 6, 6, 5, 4, 5)
        .Wearing(Cut.Dungarees, Palette.Linen, Palette.Leaf, Palette.Brick);
    private static readonly HeroLook DarkKeeper = Guests.Look(HeroClass.DemonHunter, HeroRace.Demon, false, 9, 9, 0, 4, 4, 0, 2, 2, 2)
        .Wearing(Cut.Apron, Palette.Slate, Palette.Bog, Palette.Ochre);

    /// <summary>Where the feet of the four animals are, and how large they are.</summary>
    private static readonly (int X, int Y, int Size)[] Stalls = [(560, 1050, 500), (1010, 1040, 540), (1494, 1050, 520), (2004, 1060, 530)];

    private static readonly SKPoint[] BucketHand = [new(-110, -10), new(-126, -30), new(-118, -52)];

    /// <summary>
    /// Fields are set in the order they are written, and Barn reads Stalls at once through Animal,
    /// so Stalls has to stay above this line. Hooks is not yet set while these four are built, so
    /// Barn may use it inside its delegates but not outside them.
    /// </summary>
    public static readonly RoomScene Good = Barn(false, false), Evil = Barn(true, false), GoodAtNight = Barn(false, true),
        EvilAtNight = Barn(true, true);

    // On both sides of the hatch, where at night the groom hangs a lamp.
    private static readonly float[] Hooks = [942, 1588];

    private static RoomScene Barn(bool evil, bool night)
    {
        var chamber = evil
            ? new Chamber(Walls.Stone, Palette.Hex(0x8A7A80), Floors.Flags, Palette.Hex(0x6A5C64))
            {
                Wood = Palette.Hex(0x4A3434), Posts = [-5.1f, 5.1f]
            }
            : new Chamber(Walls.Planks, Palette.Hex(0xB88A58), Floors.Straw, Palette.Hex(0xB08A54)) { Posts = [-5.1f, 5.1f] };
        Tone wood = evil ? Palette.Hex(0x5A4040) : Palette.Hex(0x9A6A3D);
        var ambient = evil ? night ? Palette.Hex(0x483C60) : Palette.Hex(0x5C4C6C) : night ? Palette.Hex(0x58507C) : Palette.Hex(0x847866);
        return new(evil ? 56 : 55, ambient, chamber, ink =>
        {
            chamber.Paint(ink);
            if (evil)
            {
                BarredWindow(ink, 700, 560, hasMoon: true);
                BarredWindow(ink, 1790, 560, hasMoon: false);
                foreach (float x in new[] { 250f, 1240f, 2330f })
                {
                    Torch(ink, x, 470);
                    Shackle(ink, x + 100, 270);
                }
            }
            else
            {
                Window(ink, 700, 440, 270, 270, night, Palette.Hex(0x7A4C2C));
                Window(ink, 1790, 440, 270, 270, night, Palette.Hex(0x7A4C2C));
                if (night)
                    foreach (float x in Hooks)
                        HangingLamp(ink, x, 270, 46);
                foreach (float x in new[] { 420f, 2400f })
                    GameIcon.On(ink, Sign.Stable, x, 430, 130);
            }
            // Each one stands between two neighbours in Stalls: 700 lies between 560 and 1010,
            // 1230 between 1010 and 1494, and 1790 between 1494 and 2004.
            foreach (float x in new[] { 700f, 1230f, 1790f })
                Partition(ink, x, wood);
            foreach (var (x, y, s) in new[] { (170f, 1150f, 250f), (2430f, 1180f, 270f) })
                if (evil)
                {
                    for (int i = 0; i < 7; i++)
                        Bone(ink, x - s * 0.36f + i * s * 0.12f, y - 10 - i % 3 * 22, 84, i * 50);
                }
                else
                    Bale(ink, x, y, s);
            if (!evil)
            {
                Bale(ink, 2330, 1210, 230);
                Props.Barrel(ink, 320, 1200, 150, 150, Palette.Oak);
                for (int i = 0; i < 6; i++)
                    ink.Paint(Form.Oval(270 + i * 20, 1050 - i % 2 * 12, 24, 22), Palette.Brick, Medium);
            }
        }, light =>
        {
            if (evil)
            {
                foreach (float x in new[] { 250f, 1240f, 2330f })
                {
                    light.Lamp(x, 420, 900, Palette.Hex(0xD06038), 0.8f);
                    light.Haze(x, 410, 190, Palette.Ember, 0.4f);
                }
                light.Haze(1280, 1250, 900, Palette.Hex(0xC03A30), 0.12f, 0.4f);
            }
            else if (night)
            {
                foreach (float x in new[] { 700f, 1790f })
                    light.Lamp(x, 440, 420, Palette.Hex(0x6F86C0), 0.5f);
                foreach (float x in Hooks)
                {
                    light.Haze(x, 280, 230, Palette.Hex(0xFFC060), 0.34f);
                    light.Lamp(x, 300, 1000, Palette.Hex(0xC88C4C), 0.8f);
                }
            }
            else
            {
                foreach (float x in new[] { 700f, 1790f })
                {
                    light.Lamp(x, 480, 900, Palette.Hex(0xC0A070), 0.6f);
                    // The sun falls to the right and spreads on its way: for x = 700 it starts at
                    // 580 to 820 and reaches the floor at 960 to 1460.
                    light.Shaft(Form.Poly(x - 120, 340, x + 120, 330, x + 760, 1190, x + 260, 1260), Palette.Hex(0xFFE2A0), 0.06f, 12, true);
                }
            }
            light.Lamp(1280, 1000, 1300, evil ? Palette.Hex(0x9A6868) : Palette.Hex(0xB89868), night ? 0.3f : 0.5f, 0.5f);
        })
        {
            Parts = new Dictionary<string, RoomPart>
            {
                ["mount/0"] = Animal(evil, 0), ["mount/1"] = Animal(evil, 1), ["mount/2"] = Animal(evil, 2), ["mount/3"] = Animal(evil, 3),
                ["stable_guy"] = new(new(1000, 170, 1540, 660), (ink, frame) => Hayloft(ink, evil, frame)) { Rare = true, Frames = ArmFrames }
            }
        };
    }

    /// <summary>It runs from a post to the wall.</summary>
    private static void Partition(Ink ink, float x, Tone wood)
    {
        const float middle = 1280, horizon = 640, foot = 1045, top = 740, depth = 0.2f;
        // Boards are 66 high on a step of 74, which leaves gaps of 8. They start at 740, 814, 888
        // and 962, and the last one ends at 1028, above the foot at 1045.
        for (float y = top; y < foot - 60; y += 74)
            ink.Board(new(new(x, y), Behind(x, y), Behind(x, y + 66), new(x, y + 66)), wood, Medium, 2);
        ink.Board(new Patch(new(x - 22, top - 60), new(x + 22, top - 60), new(x + 24, foot), new(x - 24, foot)).Turned, wood.Darker(0.2f), Large, 3);
        ink.Paint(Form.Box(x - 32, top - 80, x + 32, top - 54, 8), wood.Lighter(0.1f), Medium);

        // The wall end lies a fifth of the way to the vanishing point at 1280, 640. For x = 700
        // and y = 740 that gives 816, 720.
        static SKPoint Behind(float x, float y) => new(float.Lerp(x, middle, depth), float.Lerp(y, horizon, depth));
    }

    private static RoomPart Animal(bool evil, int number)
    {
        var (x, y, size) = Stalls[number];
        return new(new(x - size / 2, y - (int)(size * 0.93f), x + size / 2, y + size / 14), (ink, _) =>
        {
            // The four evil mounts follow the four good ones, so stall 2 shows number 2 or number
            // 6. The picture is disposed as soon as it is drawn, so nobody else may hold on to it.
            using var picture = Mounts.Render(number + (evil ? 4 : 0), size);
            ink.Canvas.DrawImage(picture, x - size / 2, y - (int)(size * 0.918f), ink.Sampling);
        });
    }

    public static void Bone(Ink ink, float x, float y, float length, float degrees)
    {
        // The bone is drawn 116 wide around 0, 0 and then scaled, so length sets the scale and is
        // not the full width: 84 gives about 97.
        using var _ = ink.Posed(x, y, degrees, length / 100);
        ink.Merge(Palette.Bone, Medium, Form.Box(-40, -8, 40, 8, 6), Form.Oval(-44, -9, 14, 12), Form.Oval(-44, 9, 14, 12), Form.Oval(44, -9, 14, 12),
            Form.Oval(44, 9, 14, 12));
    }

    /// <summary>The groom looks out of the hatch above the stalls, where he hides no animal.</summary>
    private static void Hayloft(Ink ink, bool evil, int frame)
    {
        const float Left = 1050, Right = 1480, Top = 210, Sill = 590;
        Tone wood = evil ? Palette.Slate : Palette.Walnut;
        ink.Paint(Form.Box(Left - 22, Top - 22, Right + 22, Sill, 8), wood, Large);
        var hatch = Form.Box(Left, Top, Right, Sill, 4);
        ink.Paint(hatch, Palette.Bog, Medium);
        ink.Paint(Form.Blob(Left + 8, Sill, Left + 8, Sill, Left + 30, 470, 1250, 500, Right - 30, 430, Right - 8, Sill, Right - 8, Sill)
            .Tufts(3, 24, 14), Palette.Pine, Medium);
        // His feet are at 750, well below the sill at 590, so without the clip his legs would hang
        // over the wall. The clip ends with this statement, and the sill board is then painted
        // across the cut.
        using (ink.Within(hatch))
            HeroFigure.Place(ink.Canvas, evil ? DarkKeeper : Keeper, HeroPose.Of("serve") with { FrontHand = BucketHand[frame], WeaponAngle = 6 },
                1270, 750, 620, false, Tools.Fork, evil ? null : Headwear.FlatCap(Palette.Denim), Tools.Bucket);
        ink.Board(new(new(Left - 40, Sill - 6), new(Right + 40, Sill - 6), new(Right + 44, Sill + 34), new(Left - 44, Sill + 34)), wood, Large, 3);
    }

    /// <summary>For whoever does not come back by itself.</summary>
    private static void Shackle(Ink ink, float x, float y)
    {
        const int Links = 5;
        const float Step = 34;
        ink.Paint(Form.Box(x - 30, y - 34, x + 30, y + 6, 8), Palette.Iron, Medium);
        for (int i = 0; i < Links; i++)
            Ring(ink, Form.Oval(x, y + 20 + i * Step, i % 2 == 0 ? 15 : 7, 24), 8);
        Ring(ink, Form.Oval(x, y + 62 + Links * Step, 46, 42), 15);
        ink.Paint(Form.Box(x - 16, y + 90 + Links * Step, x + 16, y + 118 + Links * Step, 5), Palette.Iron, Medium);
    }

    private static void Ring(Ink ink, Form ring, float thickness) => ink.Hoop(ring, thickness + 9, thickness, Palette.Steel);

    /// <summary>A red night in an arch of hewn stones.</summary>
    private static void BarredWindow(Ink ink, float x, float sill, bool hasMoon)
    {
        const float Half = 100, Side = 170;
        Tone stone = Palette.Hex(0x756A78);
        float spring = sill - Side;
        // The box has round corners and reaches Half below the sill, so the clip takes off its
        // round lower end and leaves an arch with a flat foot. With the sill at 560 the box ends
        // at 660, and its lower curves begin just at 560.
        var opening = Form.Box(x - Half, spring - Half, x + Half, sill + Half, Half);
        using (ink.Within(Form.Box(x - Half, spring - Half, x + Half, sill)))
        {
            ink.Fill(opening, Palette.Hex(0x8E2438));
            if (hasMoon)
                ink.Paint(Form.Oval(x + 26, spring + 6, 44, 44), Palette.Bone, Medium);
            ink.Fill(Form.Poly(x - Half, sill, x - Half, sill - 50, x - 56, sill - 96, x - 10, sill - 40, x + 44, sill - 76, x + Half, sill - 30,
                x + Half, sill), Palette.Hex(0x2A1424));
        }
        // The bars start at the height of the crown, so the outer two stand out above the curve.
        // The stones painted next cover those ends.
        for (int i = -1; i <= 1; i++)
            ink.Paint(Form.Box(x + i * 50 - 7, spring - Half, x + i * 50 + 7, sill, 3), Palette.Iron, Medium);
        ink.Paint(Form.Box(x - Half, spring + 56, x + Half, spring + 72, 3), Palette.Iron, Medium);
        // Seven stones, 27 degrees apart, go from -81 to 81 about the point where the arch
        // springs. Their inner edge is 94 from there, where 27 degrees make about 44, so a width
        // of 46 closes the ring.
        for (int i = 0; i < 7; i++)
        {
            using var _ = ink.Posed(x, spring, (i - 3) * 27, 1);
            ink.Paint(Form.Poly(-23, 6 - Half, -34, -Half - 42, 34, -Half - 42, 23, 6 - Half), stone, Medium);
        }
        for (int i = 0; i < 6; i++)
        {
            // An even i goes left and an odd one right, while i / 2 drops its remainder and gives
            // rows 0, 1 and 2. The last row ends 4 below the sill, where the slab covers it.
            float middle = x + (i % 2 * 2 - 1) * (Half + 18), top = spring + 6 + i / 2 * 56;
            ink.Paint(Form.Box(middle - 25, top, middle + 25, top + 56, 6), stone, Medium);
        }
        ink.Paint(Form.Box(x - Half - 60, sill, x + Half + 60, sill + 36, 8), stone, Large);
    }

    private static void Bale(Ink ink, float x, float y, float size)
    {
        Tone straw = Palette.Hex(0xE0BC60);
        ink.CastShadow(x, y, size * 0.6f, size * 0.1f, 0.5f);
        ink.Paint(Form.Box(x - size / 2, y - size * 0.6f, x + size / 2, y, 12).Tufts((int)x, 16, 7), straw, Large);
        for (int i = 0; i < 40; i++)
        {
            // A straw grows to the right by up to 34, so its start keeps further from the right
            // end than from the left. The numbers come from ink.Dice, so another count of straws
            // changes what later painting draws from it.
            float sx = ink.Dice.Range(x - size * 0.46f, x + size * 0.4f), sy = ink.Dice.Range(y - size * 0.56f, y - 10);
            ink.AddStroke(Form.Line(sx, sy, sx + ink.Dice.Range(10, 34), sy + ink.Dice.Around(0, 8)), 4);
        }
        // The straws are collected first and painted here in one colour, before the straps, which
        // have to lie on top.
        ink.FlushStrokes(Palette.Fade(straw.Dark, 0.8f));
        foreach (float k in new[] { -0.22f, 0.22f })
            ink.Stroke(Form.Line(x + k * size, y - size * 0.6f, x + k * size + 4, y), 8, Palette.Leather, 1, 1);
    }

    public static void Torch(Ink ink, float x, float y)
    {
        ink.Paint(Form.Poly(x - 16, y - 30, x + 16, y - 30, x + 7, y + 90, x - 7, y + 90), Palette.Walnut, Medium);
        ink.Paint(Form.Box(x - 24, y - 44, x + 24, y - 14, 5), Palette.Iron, Medium);
        ink.Flames(x, y - 36, 64, 96);
    }
}
