namespace VantorGames.Art.Cinema;

/// <param name="Pictures">Each with the time from which it is shown.</param>
/// <param name="Poster">Without words at its foot, where the buttons of the player are.</param>
public sealed record Film((int Milliseconds, byte[] Jpeg)[] Pictures, byte[] Poster);

/// <summary>Makes a film out of shots of equal length, each with a line on a banner. The shots are taken side by side.</summary>
public static class Reel
{
    public const int Width = 1600, Height = 900;

    /// <summary>The size of the screen that shots are painted on.</summary>
    internal const float Wide = 1280, High = 720;

    private const int Quality = 82;

    internal static readonly Finish Large = new(6, 14, 4, 0);

    /// <param name="shots">Each paints its picture when this share of it has passed. The last picture is also the poster.</param>
    internal static Film Shoot(Action<Ink, float>[] shots, IReadOnlyList<string> lines, int secondsPerShot, int picturesPerSecond)
    {
        int perShot = secondsPerShot * picturesPerSecond;
        var pictures = new (int, byte[])[shots.Length * perShot];
        byte[] poster = [];
        Parallel.For(0, shots.Length, shot =>
        {
            using var banner = Banner(lines[shot]);
            using var surface = Screen();
            for (int i = shot * perShot; i < (shot + 1) * perShot; i++)
            {
                using var ink = InkOn(surface);
                shots[shot](ink, (float)(i % perShot) / perShot);
                if (i == pictures.Length - 1)
                    poster = Encode(surface);
                ink.Canvas.DrawImage(banner, SKRect.Create(Wide, High), SKSamplingOptions.Default);
                pictures[i] = (i * 1000 / picturesPerSecond, Encode(surface));
            }
        });
        return new(pictures, poster);
    }

    /// <summary>Turning rays on a cloth.</summary>
    internal static void Rays(Ink ink, SKColor cloth, float passed)
    {
        ink.Fill(Form.Box(-10, -10, Wide + 10, High + 10), cloth);
        Rays(ink, passed, Palette.Lit(cloth, 0.6f), SKBlendMode.SrcOver);
    }

    /// <summary>Turning rays that light up the dusk of a place, and keep its colours.</summary>
    /// <param name="place">From <see cref="AtDusk"/>.</param>
    internal static void Rays(Ink ink, SKImage place, float passed)
    {
        ink.Canvas.DrawImage(place, SKRect.Create(Wide, High), SKSamplingOptions.Default);
        Rays(ink, passed, Palette.Hex(0x505038), SKBlendMode.ColorDodge);
    }

    /// <summary>A scene in the size of the screen, dim enough to lie behind a name.</summary>
    internal static SKImage AtDusk(SKImage scene)
    {
        using var surface = Screen();
        using var ink = InkOn(surface);
        Put(ink, scene, Wide / 2, High / 2, Wide);
        ink.Fill(Form.Box(-10, -10, Wide + 10, High + 10), Palette.Fade(Palette.Shade(Palette.Night, 1.6f), 0.44f));
        return surface.Snapshot();
    }

    private static void Rays(Ink ink, float passed, SKColor light, SKBlendMode mode)
    {
        const int count = 12;
        using var layer = new SKPaint { BlendMode = mode };
        ink.Canvas.SaveLayer(layer);
        for (int i = 0; i < count; i++)
            ink.Fill(Form.Poly(640, 300, 1600, 170, 1600, 430).Turn((i + passed) * 360 / count, 640, 300), light);
        ink.Canvas.Restore();
        ink.Glow(640, 300, 420, Palette.Candle, 0.5f);
    }

    /// <summary>What the film is about, on a board of wood with its middle at this point.</summary>
    internal static void NameBoard(Ink ink, string name, float x, float y, float size = 1)
    {
        using (ink.Posed(x, y, 0, size))
        {
            ink.Board(new(new(-450, -80), new(450, -90), new(456, 80), new(-456, 88)), Palette.Walnut, Large, 6, 3, 2);
            foreach (int side in Sides)
                ink.Rivet(side * 414, 0, 14, Palette.Brass);
        }
        Lettering.Caption(ink, name, x, y + 32 * size, size * Math.Min(96, 1480f / name.Length), Palette.Cream);
    }

    internal static void Sparkle(Ink ink, float passed)
    {
        for (int i = 0; i < 7; i++)
            ink.Spark(90 + i * 183, 70 + i * 97 % 150, 14 + 22 * MathF.Abs(MathF.Sin(passed * 9 + i * 1.3f)), Palette.Cream);
    }

    /// <summary>From nothing to its size, and a little beyond on the way.</summary>
    internal static float Jump(float passed) => Math.Clamp(passed, 0, 1) is var t ? t + 0.45f * MathF.Sin(MathF.PI * t) : 0;

    /// <summary>With its middle at this point.</summary>
    internal static void Put(Ink ink, SKImage picture, float x, float y, float width, float degrees = 0)
    {
        using var _ = new SKAutoCanvasRestore(ink.Canvas);
        float height = width * picture.Height / picture.Width;
        ink.Canvas.RotateDegrees(degrees, x, y);
        ink.Canvas.DrawImage(picture, SKRect.Create(x - width / 2, y - height / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    private static SKSurface Screen()
    {
        var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Scale(Width / Wide);
        return surface;
    }

    private static Ink InkOn(SKSurface screen) => new(screen.Canvas, 5) { PixelScale = Width / Wide };

    private static SKImage Banner(string line)
    {
        using var surface = Screen();
        using var ink = InkOn(surface);
        ink.Paint(Form.Poly(30, 592, 1250, 586, 1214, 640, 1250, 694, 30, 700, 66, 646).Wobble(3, 2), Palette.Wine, Large);
        Lettering.Caption(ink, line, 640, 662, 54, Palette.Cream, maxWidth: 1090);
        return surface.Snapshot();
    }

    private static byte[] Encode(SKSurface surface)
    {
        using var picture = surface.Snapshot();
        using var jpeg = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return jpeg.ToArray();
    }
}
