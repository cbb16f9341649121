/*
 * Paints a six second commercial as 48 JPEG pictures, along with one poster. Paint asks ScriptOf
 * for the room, colours and wares of the shop, renders the costly images once, and then draws each
 * picture on one shared surface. The number of the picture gives the shot and the part of it that
 * has passed, from 0 to just under 1, and every movement is worked out from that part alone. The
 * shot's line comes last, on a banner over the finished scene.
 */
namespace VantorGames.Art.Market;

/// <summary>The shops of the town that pay for commercials.</summary>
public enum Advertiser { Weapons, Magic, Stables }

/// <summary>A commercial has three shots of two seconds: the shop, its wares before turning rays, and its name.</summary>
public static class Commercials
{
    /// <summary>
    /// Width and Height must keep the proportions of Wide and High, because one factor scales both
    /// directions: 1120 / 1280 = 0.875, and 720 * 0.875 = 630.
    /// </summary>
    public const int Width = 1120, Height = 630, Seconds = 6;

    private const int PicturesPerSecond = 8, Shots = 3, Quality = 82;
    // The painters work on a screen of this size.
    private const float Wide = 1280, High = 720;

    private static readonly Finish Large = new(6, 14, 4, 0);

    /// <param name="View">The part of the room that the camera begins with.</param>
    private sealed record Script(RoomScene Room, SKRect View, SKColor Cloth, Sign Sign, Func<int, SKImage> Ware);

    /// <param name="lines">One for each shot.</param>
    /// <returns>Each picture with the time from which it is shown, and a poster that leaves room for buttons.</returns>
    public static ((int Milliseconds, byte[] Jpeg)[] Pictures, byte[] Poster) Paint(Advertiser shop, string name, IReadOnlyList<string> lines)
    {
        var script = ScriptOf(shop);
        using var room = script.Room.Whole.Paint();
        using var sign = GameIcon.Render(script.Sign, 320);
        // Rendered here once for the sixteen pictures that show them. An array cannot stand in a
        // using, so they are disposed after the loop.
        SKImage[] wares = [.. Enumerable.Range(0, 3).Select(script.Ware)];
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Scale(Width / Wide);
        var pictures = new (int, byte[])[Seconds * PicturesPerSecond];
        byte[] poster = [];
        // 48 / 3 = 16. The number of pictures must divide evenly by Shots, or the last ones would
        // count as a fourth shot and ask for a fourth line.
        int perShot = pictures.Length / Shots;
        for (int i = 0; i < pictures.Length; i++)
        {
            using var ink = new Ink(surface.Canvas, 5) { PixelScale = Width / Wide };
            // Picture 20, for example, is in shot 1 with 4 / 16 = 0.25 of it passed. The cast
            // keeps the division from being cut to 0.
            var (shot, passed) = (i / perShot, (float)(i % perShot) / perShot);
            // Nothing clears the surface between pictures, so whichever of the two is drawn here
            // has to cover the whole screen.
            if (shot == 0)
                Shop(ink, room, script.View, passed);
            else
                Rays(ink, shot == 1 ? script.Cloth : Palette.Ochre, passed);
            if (shot == 1)
                Wares(ink, wares, passed);
            if (shot == 2)
                Name(ink, sign, name, script.Cloth, passed);
            // Taken before the banner is drawn, which keeps the lower edge free. By then the sign
            // has long reached its full size.
            if (i == pictures.Length - 1)
                poster = Encode(surface);
            // Reads lines[0] to lines[2]; a shorter list makes this throw.
            Banner(ink, lines[shot]);
            pictures[i] = (i * 1000 / PicturesPerSecond, Encode(surface));
        }
        foreach (var ware in wares)
            ware.Dispose();
        return (pictures, poster);
    }

    private static byte[] Encode(SKSurface surface)
    {
        // The snapshot keeps the surface as it is now, so later drawing does not change it.
        using var picture = surface.Snapshot();
        using var jpeg = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return jpeg.ToArray();
    }

    /// <summary>
    /// Each view is 16 to 9, like the screen it is stretched over; another shape would distort the
    /// room. Ware gets the place from left to right, 0 to 2, so the middle entry of each array is
    /// the one shown largest. The last arm takes the stables and any value without an arm of its
    /// own.
    /// </summary>
    private static Script ScriptOf(Advertiser shop) => shop switch
    {
        Advertiser.Weapons => new(Shops.WeaponsByDay, SKRect.Create(1040, 40, 1520, 855), Palette.Brick, Sign.WeaponShop,
            number => GameIcon.Render(((Sign[])[Sign.Defend, Sign.Attack, Sign.Armour])[number], 400)),
        Advertiser.Magic => new(Shops.Magic, SKRect.Create(1040, 20, 1520, 855), Palette.Plum, Sign.MagicShop,
            number => GameIcon.Render(((Sign[])[Sign.Gem, Sign.MagicShop, Sign.Mirror])[number], 400)),
        _ => new(Stables.Good, SKRect.Create(0, 0, 2560, 1440), Palette.Teal, Sign.Stable, number => Mounts.Render(((int[])[0, 3, 1])[number], 480))
    };

    private static void Shop(Ink ink, SKImage room, SKRect view, float passed)
    {
        // Moves in by cutting up to 7 percent from each side, equally in width and height so the
        // shape stays. SKRect is a struct, so only this method's copy changes. Halfway through, a
        // view 2560 wide has shrunk to about 2381.
        view.Inflate(-0.07f * passed * view.Width, -0.07f * passed * view.Height);
        ink.Canvas.DrawImage(room, view, SKRect.Create(Wide, High), new SKSamplingOptions(SKFilterMode.Linear));
    }

    private static void Rays(Ink ink, SKColor cloth, float passed)
    {
        const int count = 12;
        ink.Fill(Form.Box(-10, -10, Wide + 10, High + 10), cloth);
        // Twelve rays stand 30 degrees apart and turn by one such step during the shot. Each is
        // about 15 degrees wide, half of the step, and at 960 long it reaches past the farthest
        // corner, some 766 away.
        for (int i = 0; i < count; i++)
            ink.Fill(Form.Poly(640, 300, 1600, 170, 1600, 430).Turn((i + passed) * 360 / count, 640, 300), Palette.Lit(cloth, 0.6f));
        ink.Glow(640, 300, 420, Palette.Candle, 0.5f);
    }

    /// <summary>They jump in one after the other, the best in the middle and last.</summary>
    private static void Wares(Ink ink, SKImage[] wares, float passed)
    {
        // Turn 0 is the left place, turn 1 the right and turn 2 the middle, which is therefore
        // drawn over its neighbours. The middle one starts once passed * 5 exceeds 1.4, at 0.28,
        // and is full at 0.48.
        foreach (var (turn, place) in ((int[])[0, 2, 1]).Index())
        {
            float size = (place == 1 ? 480 : 380) * Jump(passed * 5 - turn * 0.9f + 0.4f);
            Put(ink, wares[place], 240 + place * 400, place == 1 ? 300 : 340, size, 4 * MathF.Sin(passed * 12 + place * 2));
        }
        Sparkle(ink, passed);
    }

    private static void Name(Ink ink, SKImage sign, string name, SKColor cloth, float passed)
    {
        ink.Paint(Form.Oval(640, 200, 170, 170), Palette.Brass, Large);
        ink.Paint(Form.Oval(640, 200, 148, 148), cloth, Large);
        // The 0.4 lets the sign begin at about 0.83 of its size rather than at nothing; it settles
        // when passed is 0.15.
        Put(ink, sign, 640, 200, 250 * Jump(passed * 4 + 0.4f), 5 * MathF.Sin(passed * 10));
        ink.Board(new(new(190, 376), new(1090, 366), new(1096, 536), new(184, 544)), Palette.Walnut, Large, 6, 3, 2);
        foreach (float x in (float[])[226, 1054])
            ink.Rivet(x, 456, 14, Palette.Brass);
        Lettering.Caption(ink, name, 640, 488, 96, Palette.Cream);
        Sparkle(ink, passed);
    }

    private static void Banner(Ink ink, string line)
    {
        ink.Paint(Form.Poly(30, 592, 1250, 586, 1214, 640, 1250, 694, 30, 700, 66, 646).Wobble(3, 2), Palette.Wine, Large);
        Lettering.Caption(ink, line, 640, 662, 54, Palette.Cream);
    }

    private static void Sparkle(Ink ink, float passed)
    {
        // The remainder scatters the heights without chance, so each spark keeps its place and
        // only its size changes: for i = 2, 194 % 150 = 44 gives y = 114.
        for (int i = 0; i < 7; i++)
            ink.Spark(90 + i * 183, 70 + i * 97 % 150, 14 + 22 * MathF.Abs(MathF.Sin(passed * 9 + i * 1.3f)), Palette.Cream);
    }

    /// <summary>From nothing to its size, and a little beyond on the way.</summary>
    private static float Jump(float passed) => Math.Clamp(passed, 0, 1) is var t ? t + 0.45f * MathF.Sin(MathF.PI * t) : 0;

    private static void Put(Ink ink, SKImage picture, float x, float y, float size, float degrees)
    {
        // Undoes the rotation on return, so the next drawing is upright again.
        using var _ = new SKAutoCanvasRestore(ink.Canvas);
        ink.Canvas.RotateDegrees(degrees, x, y);
        ink.Canvas.DrawImage(picture, SKRect.Create(x - size / 2, y - size / 2, size, size), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
