/*
 * Builds the privy as two scenes, the usual one and the clean one. Both come from Room, where the
 * clean flag picks colours, light and details such as scribbles or sparkles. Tank, bowl, the pipe
 * between them and the flash are all centred on X. Liquid, glass, chain and flash are parts of
 * their own, each with its own area, so they can be painted apart from the wall; chain and flash
 * take their shape from the frame number. Bowl, Paper and RunawayRoll paint the furniture along
 * with the room.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The smallest room of the tavern. It turns old things into arcane ones, if one gives it enough.</summary>
internal static class ToiletRoom
{
    /// <summary>
    /// What stands on this axis moves along with X, but the areas of the parts, the chain at 2100
    /// and the far end of the pipes are plain numbers and have to be moved by hand.
    /// </summary>
    private const float X = 1800, TankTop = 300, TankBottom = 640;
    private static readonly SKColor Brew = Palette.Hex(0x8AC85A), CleanBrew = Palette.Hex(0x7CC8D8);

    public static readonly RoomScene Usual = Room(false), Clean = Room(true);

    private static RoomScene Room(bool clean)
    {
        var chamber = new Chamber(Walls.Planks, clean ? Palette.Hex(0xC8B898) : Palette.Hex(0x9A7E58), Floors.Tiles,
            clean ? Palette.Hex(0xB8C0B8) : Palette.Hex(0x8A8270))
        {
            Posts = [-5.1f, -0.6f, 5.1f], Wood = clean ? Palette.Hex(0x9A7450) : Palette.Hex(0x5E4030)
        };
        return new(clean ? 67 : 66, clean ? Palette.Hex(0x8C8888) : Palette.Hex(0x666078), chamber, ink =>
        {
            chamber.Paint(ink);
            // The usual room passes true where the stable passes its night flag, so it has a night
            // window and the clean one has day. The lamp at 1000, 420 follows: bluish in the one,
            // warm in the other.
            Window(ink, 1000, 420, 170, 170, !clean, Palette.Hex(0x7A4C2C), round: true);
            // Pipes lead somewhere. Nobody has followed them.
            ink.Paint(Form.Ribbon(Form.Line(X + 20, 720, 2000, 720, 2060, 760, 2100, 810, 2300, 810, 2600, 810).Resample(50), _ => 22),
                Palette.Bronze, Large);
            foreach (var (x, y) in new[] { (1960f, 718f), (2210f, 812f), (2470f, 810f) })
                ink.Paint(Form.Oval(x, y, 32, 32), Palette.Brass, Medium);
            // The pipe ends at 860, which is the rim of the bowl: its foot is at 1160 and it is
            // 300 high. Bowl is painted next and covers the end.
            ink.Paint(Form.Box(X - 24, TankBottom, X + 24, 860, 4), Palette.Bronze, Large);
            Bowl(ink, X, 1160, clean);
            Paper(ink, 1450, 560);
            if (clean)
            {
                foreach (var (x, y) in new[] { (700f, 700f), (2200f, 1000f), (1500f, 900f), (2400f, 560f) })
                    ink.Spark(x, y, 40, Palette.Cream);
                Banner(ink, 560, 300, 190, 330, Palette.Teal, Sign.Renew);
            }
            else
            {
                ink.Contour(Form.Oval(560, 480, 70, 70), 6, Palette.Fade(Palette.Ink, 0.5f));
                ink.Stroke(Form.Line(430, 600, 520, 590, 500, 640, 640, 610), 7, Palette.Fade(Palette.Ink, 0.5f), 1, 1);
                GameIcon.On(ink, Sign.Honour, 560, 476, 70); // art of the people
                foreach (var (x, y) in new[] { (2060f, 930f), (2130f, 880f), (1580f, 760f) })
                {
                    ink.Fill(Form.Oval(x, y, 6, 5), Palette.Ink);
                    foreach (int s in Sides)
                        ink.Fill(Form.Oval(x + s * 7, y - 5, 7, 4), Palette.Fade(Palette.Cream, 0.7f));
                }
                for (int i = 0; i < 4; i++)
                    GameIcon.On(ink, Sign.Mushroom, 2230 + i * 50, 970 - i % 2 * 12, 60 - i * 6);
            }
            ink.Sheet(new(new(660, 380), new(790, 374), new(796, 560), new(664, 566)), 7, Medium);
            ink.Below(() => RunawayRoll(ink, 1010, 1640));
        }, light =>
        {
            light.Lamp(X, 500, 900, clean ? Palette.Hex(0xC8D0C0) : Palette.Hex(0xA8C070), 0.7f);
            light.Lamp(1000, 420, 600, clean ? Palette.Hex(0xC0B898) : Palette.Hex(0x7080B8), 0.5f);
            light.Haze(X, 470, 330, clean ? CleanBrew : Brew, 0.28f);
            light.Lamp(700, 700, 700, Palette.Hex(0xA88868), 0.45f);
            light.Lamp(X, 1000, 700, Palette.Hex(0xB09870), 0.5f);
        })
        {
            Parts = new Dictionary<string, RoomPart>
            {
                ["tank_liquid"] = new(new(1600, 280, 2000, 680), (ink, _) =>
                {
                    Tone brew = clean ? CleanBrew : Brew;
                    // The gradient runs between the fixed heights of the tank. At the sides the
                    // box stays 2 inside the glass, so that the outline from Tank can lie over its
                    // edge.
                    ink.Fill(Form.Box(X - 174, TankTop + 20, X + 174, TankBottom - 16, 12), brew.Light, brew.Base, new(X, TankTop),
                        new(X, TankBottom));
                    // A scatter without random numbers: the heights go 0, 97, 194, 61, 158, 25 and
                    // so on. The remainder stays below 230, which keeps the bubbles above the foot
                    // of the tank.
                    for (int i = 0; i < 12; i++)
                        ink.Fill(Form.Oval(X - 130 + i * 24, TankTop + 70 + i * 97 % 230, 10, 10), Palette.Fade(Palette.Cream, 0.5f));
                })
                { Rare = true },
                ["tank_overlay"] = Tank(false), ["tank_clean_overlay"] = Tank(true) with { Rare = true },
                ["chain"] = new(new(1950, 250, 2180, 820), (ink, frame) =>
                {
                    // One entry for each of the 6 frames. The chain is down by 60 at frame 2 and
                    // back at 0 in the last one. More frames need more entries, or the index runs
                    // out of the array.
                    float pull = new[] { 0f, 30, 60, 30, 8, 0 }[frame];
                    for (int i = 0; i < 11; i++)
                    {
                        var link = Form.Oval(2100, 306 + pull + i * 27, i % 2 == 0 ? 9 : 4, 16);
                        ink.Hoop(link, 12, 6, i % 2 == 0 ? Palette.Brass : Palette.Gold);
                    }
                    // The end at the tank stays where it is and the other one follows pull, so the
                    // lever tilts while chain and handle go straight down.
                    ink.Paint(Form.Ribbon(Form.Line(X + 176, 298, 2110, 284 + pull), t => 13 - 4 * t), Palette.Iron, Medium);
                    ink.Rivet(X + 176, 298, 13, Palette.Bronze);
                    ink.Rivet(2100, 286 + pull, 9, Palette.Brass);
                    ink.Paint(Form.Blob(2100, 584 + pull, 2128, 612 + pull, 2122, 676 + pull, 2078, 676 + pull, 2072, 612 + pull),
                        Palette.Wine, Medium);
                })
                { Frames = 6, Rare = true },
                ["flash"] = new(new(1480, 640, 2120, 1200), Flash) { Frames = 8, Rare = true, Shines = true },
                ["top_light"] = new(new(1400, 40, 2200, 700), (ink, _) => ink.Glow(X, 300, 330, Palette.Candle, 0.4f)) { Shines = true }
            }
        };
    }

    private static RoomPart Tank(bool clean) => new(new(1580, 250, 2020, 700), (ink, _) =>
    {
        // The glass gets an outline and shines but no filling, so liquid painted beneath it stays
        // visible.
        var glass = Form.Box(X - 176, TankTop, X + 176, TankBottom, 44);
        ink.Contour(glass, 13);
        ink.Stroke(Form.Line(X - 138, TankTop + 50, X - 140, TankBottom - 70), 17, Palette.Fade(SKColors.White, 0.6f));
        ink.Stroke(Form.Line(X - 104, TankTop + 60, X - 104, TankTop + 150), 9, Palette.Fade(SKColors.White, 0.5f));
        foreach (float y in new[] { TankTop, TankBottom })
            ink.Paint(Form.Box(X - 196, y - 26, X + 196, y + 24, 12), clean ? Palette.Silver : Palette.Brass, Large);
        for (int i = 1; i < 5; i++)
            ink.Stroke(Form.Line(X + 110, TankTop + 24 + i * 58, X + 166, TankTop + 24 + i * 58), 6, null, 1, 1);
        if (clean)
            ink.Spark(X + 120, TankTop + 60, 40, Palette.Cream);
    });

    /// <summary>Somebody needed it and did not get it.</summary>
    private static void RunawayRoll(Ink ink, float x, float y)
    {
        // The strip of paper goes first and runs on to x + 6, while the roll begins at x - 50 and
        // so hides the strip's end.
        ink.Paint(Form.Poly(x - 700, y + 60, x - 420, y + 20, x - 180, y + 66, x + 6, y + 40, x + 6, y + 104, x - 170, y + 132, x - 430, y + 84,
            x - 700, y + 128), Palette.Cream, Medium);
        // Each line carries its own top and foot, which match the edges of the strip above. They
        // do not follow by themselves when that shape changes.
        foreach (var (at, top, foot) in new[] { (-560f, 40f, 106f), (-420, 20, 84), (-290, 46, 108), (-150, 64, 128) })
            ink.Stroke(Form.Line(x + at, y + top, x + at - 4, y + foot), 3.4f, Palette.Fade(Palette.Ink, 0.45f), 1, 1);
        ink.CastShadow(x + 20, y + 100, 90, 16, 0.5f);
        ink.Paint(Form.Box(x - 50, y - 20, x + 76, y + 102, 34), Palette.Linen, Large);
        ink.Paint(Form.Oval(x + 62, y + 41, 26, 61), Palette.Cream, Medium);
        ink.Fill(Form.Oval(x + 63, y + 41, 9, 22), Palette.Walnut);
    }

    /// <summary>Two rolls on a shelf, and one in use below it.</summary>
    private static void Paper(Ink ink, float x, float y)
    {
        foreach (float aside in (float[])[-40, 40])
        {
            ink.Paint(Form.Box(x + aside - 34, y - 72, x + aside + 34, y + 2, 8), Palette.Linen, Medium);
            ink.Paint(Form.Oval(x + aside, y - 72, 34, 11), Palette.Cream, Fine);
            ink.Fill(Form.Oval(x + aside, y - 72, 12, 4), Palette.Walnut);
        }
        foreach (int side in Sides)
            ink.Paint(Form.Box(x + side * 76 - 9, y, x + side * 76 + 9, y + 104, 4), Palette.Walnut, Medium);
        ink.Paint(Form.Box(x - 76, y + 72, x + 76, y + 86, 4), Palette.Brass, Fine);
        ink.Paint(Form.Box(x - 100, y, x + 100, y + 22, 4), Palette.Oak, Large);
        // The hanging sheet starts at y + 80, the middle of the roll that is painted over it, so
        // it seems to come from behind.
        ink.Paint(Form.Poly(x - 50, y + 80, x + 50, y + 80, x + 54, y + 230, x + 20, y + 216, x - 10, y + 236, x - 46, y + 222),
            Palette.Cream, Medium);
        ink.Paint(Form.Box(x - 54, y + 44, x + 54, y + 116, 14), Palette.Linen, Medium);
    }

    /// <summary>
    /// x and y are the middle of the foot on the floor. The rim is 300 higher, and both the pipe in
    /// Room and the centre of Flash count on that with their 860.
    /// </summary>
    private static void Bowl(Ink ink, float x, float y, bool clean)
    {
        Tone china = clean ? Palette.Hex(0xF2EEE0) : Palette.Hex(0xD8D0B4);
        ink.CastShadow(x, y, 260, 34, 0.6f);
        ink.Paint(Form.Blob(x - 130, y, x - 130, y, x - 90, y - 120, x - 230, y - 230, x - 250, y - 300, x - 250, y - 300, x + 250, y - 300,
            x + 250, y - 300, x + 230, y - 230, x + 90, y - 120, x + 130, y, x + 130, y), china, new(8, 50, 9, 0.4f));
        ink.Paint(Form.Oval(x, y - 304, 272, 66), Palette.Oak, Large);
        ink.Paint(Form.Oval(x, y - 306, 196, 42), Palette.Hex(0x3A4A3C), Large);
        // The tank tells how much there is; a puddle is all that ever stays in the bowl.
        ink.Paint(Form.Oval(x, y - 292, 106, 17), clean ? CleanBrew : Brew, Fine);
        if (!clean)
            ink.Stroke(Form.Line(x + 130, y - 250, x + 96, y - 190, x + 120, y - 150), 6, Palette.Fade(Palette.Ink, 0.6f));
    }

    private static void Flash(Ink ink, int frame)
    {
        // Frame 0 gives 0 and frame 7 gives 1, so the 7 belongs to the 8 frames set for the part.
        // The glow grows from 120 to 310 while its strength sinks from 0.9 to 0.27.
        float t = frame / 7f;
        ink.Glow(X, 860, 120 + 190 * t, Palette.Fel, 0.9f * (1 - t * 0.7f));
        for (int i = 0; i < 12; i++)
        {
            // Twelve sparks stand 30 degrees apart, and each frame turns the ring by 0.2 radians,
            // about 11 degrees. The factor 0.8 below flattens the ring into an oval.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 12 + frame * 0.2f);
            float r = 90 + 170 * t;
            ink.Spark(X + c * r, 860 + s * r * 0.8f, 50 * (1 - t * 0.7f), i % 2 == 0 ? Palette.Cream : Palette.Fel);
        }
    }
}
