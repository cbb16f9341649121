/*
 * Serves the pictures of one bundle: dust, glow, confetti, rays, snow, and the numbered sparkles
 * and stars. The table is filled once, by its initialiser and then by the static constructor, and
 * afterwards only read by Contents and Find. Each entry pairs a pixel size with a painter through
 * Light, and every painter draws in a space of 512 by 512 with its centre at 256, whatever the
 * size.
 */
namespace VantorGames.Art.Frames;

/// <summary>
/// The bundle "particles": what flies and fades, and the rays behind a celebration. All of it is light or dust, so nothing has a line.
/// </summary>
internal sealed class SparkFamily : IFamily
{
    private const string Bundle = "particles";
    private const int SparkleFrames = 12, StarKinds = 3;

    private static readonly Dictionary<string, Picture> Pictures = new()
    {
        ["dust"] = Light(64, ink => Puff(ink)),
        ["glow"] = Light(32, ink => Disc(ink, 256, 0.35f, SKColors.White)),
        ["confetti"] = Light(32, ink => ink.Fill(Form.Poly(40, 150, 452, 120, 472, 362, 60, 392), SKColors.White)),
        ["rays"] = Light(1400, Rays), ["rays_small"] = Light(400, Rays),
        ["snow"] = Light(512, Snow) // a tile
    };

    /// <summary>
    /// Runs after the initialiser of Pictures, so the table exists and the numbered names can be
    /// added.
    /// </summary>
    static SparkFamily()
    {
        for (int i = 0; i < SparkleFrames; i++)
        {
            // Half a sine wave: about 0.13 in the first and last frame, 0.99 in the two middle
            // ones. The half step keeps the size above zero, so no frame is empty. The value is a
            // local of the loop body, which gives each painter its own; capturing i would make
            // them share one.
            float size = MathF.Sin(MathF.PI * (i + 0.5f) / SparkleFrames);
            Pictures[$"sparkle/{i}"] = Light(128, ink => Sparkle(ink, size));
        }
        for (int i = 0; i < StarKinds; i++)
        {
            var color = new[] { Palette.Candle, Palette.Cream, Palette.Ember }[i];
            Pictures[$"star/{i}"] = Light(64, ink => Star(ink, color));
        }
    }

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, Pictures.Keys)];

    /// <summary>
    /// Null tells the caller that the picture is not here, either because the bundle is another one
    /// or because the name is unknown.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => bundle == Bundle ? Pictures.GetValueOrDefault(asset.Name) : null;

    /// <summary>
    /// The painter's space stays 512 while the pixels vary, so Rays can serve both 1400 and 400.
    /// </summary>
    private static Picture Light(int size, Action<Ink> paint) =>
        Picture.Square(size, pixels => Studio.Figure(pixels, pixels, 1, paint, 512, outline: 0, grain: false));

    /// <summary>
    /// Core is the share of the radius that keeps the full colour. With radius 256 and core 0.35
    /// the fading starts at about 90; with core 0 it starts at the centre.
    /// </summary>
    private static void Disc(Ink ink, float radius, float core, SKColor color)
    {
        using var light = SKShader.CreateRadialGradient(new(256, 256), radius, [color, color, color.WithAlpha(0)], [0, core, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        ink.Canvas.DrawCircle(256, 256, radius, paint);
    }

    /// <summary>One cloud that thins out to its edge, so that several of them become one, too.</summary>
    private static void Puff(Ink ink)
    {
        // Remembers the depth of the canvas without saving, since SaveLayer does that itself.
        // Leaving the method goes back to this depth and so merges the layer.
        using var cloud = new SKAutoCanvasRestore(ink.Canvas, doSave: false);
        ink.Canvas.SaveLayer();
        foreach (var (x, y, r) in new[] { (190f, 300f, 120f), (320f, 290f, 130f), (250f, 190f, 120f), (270f, 350f, 90f) })
            ink.Fill(Form.Oval(x, y, r, r * 0.9f).Tufts(3, 14, 5, round: true), SKColors.White);
        using var thinner = SKShader.CreateRadialGradient(new(256, 275), 190,
            [Palette.Fade(SKColors.White, 0.85f), Palette.Fade(SKColors.White, 0.5f), SKColors.White.WithAlpha(0)], [0, 0.5f, 1],
            SKShaderTileMode.Clamp);
        // DstIn keeps what is on the layer, multiplied by the opacity of the gradient. The
        // separate layer confines this to the cloud; straight on the canvas it would thin whatever
        // was there before.
        using var paint = new SKPaint { Shader = thinner, BlendMode = SKBlendMode.DstIn };
        ink.Canvas.DrawPaint(paint);
    }

    /// <summary>Two slim rays across each other, in a soft glow. They stand upright: drawn small, a turned one looks bent.</summary>
    private static void Sparkle(Ink ink, float size)
    {
        Disc(ink, 120 * size, 0, Palette.Fade(Palette.Candle, 0.6f));
        const float Middle = 256;
        // All three shrink together, so the shape stays the same in each frame. At full size the
        // upright ray ends 16 before the edge.
        float tall = 240 * size, wide = 165 * size, waist = 12 * size;
        using var path = new SKPathBuilder();
        path.MoveTo(Middle, Middle - tall);
        // Both control points of a curve are the same point close to the centre. They pull the
        // side inwards, which makes the rays slim and leaves a small waist between them.
        path.CubicTo(Middle + waist, Middle - waist, Middle + waist, Middle - waist, Middle + wide, Middle);
        path.CubicTo(Middle + waist, Middle + waist, Middle + waist, Middle + waist, Middle, Middle + tall);
        path.CubicTo(Middle - waist, Middle + waist, Middle - waist, Middle + waist, Middle - wide, Middle);
        path.CubicTo(Middle - waist, Middle - waist, Middle - waist, Middle - waist, Middle, Middle - tall);
        path.Close();
        using var star = path.Detach();
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        ink.Canvas.DrawPath(star, white);
    }

    private static void Star(Ink ink, SKColor color)
    {
        var corners = new float[20];
        for (int i = 0; i < 10; i++)
        {
            // Steps of 36 degrees from the top, clockwise, as the sine goes to x and the cosine is
            // taken from y. Even corners are tips, odd ones the notches between them.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            float radius = i % 2 == 0 ? 236 : 116;
            (corners[2 * i], corners[2 * i + 1]) = (256 + sin * radius, 266 - cos * radius);
        }
        ink.Fill(Form.Poly(corners), color);
        ink.Fill(Form.Oval(226, 226, 60, 50), Palette.Fade(SKColors.White, 0.6f));
    }

    /// <summary>Flakes that reach over an edge come in again at the other.</summary>
    private static void Snow(Ink ink)
    {
        for (int i = 0; i < 42; i++)
        {
            // Drawn once per flake, before the copies, since all nine must agree in place, size
            // and opacity for the tile to join.
            float x = ink.Dice.Range(0, 512), y = ink.Dice.Range(0, 512), size = ink.Dice.Range(2.5f, 7);
            var color = Palette.Fade(SKColors.White, ink.Dice.Range(0.5f, 0.95f));
            // A flake at x = 510 with size 5 is cut at the right edge; its copy at -2 shows the
            // missing part at the left. Copies that miss the canvas leave no mark.
            foreach (float across in new[] { -512f, 0, 512 })
                foreach (float along in new[] { -512f, 0, 512 })
                    ink.Fill(Form.Oval(x + across, y + along, size, size), color);
        }
    }

    /// <summary>Broad and narrow by turns, and gone before the edge.</summary>
    private static void Rays(Ink ink)
    {
        // Must be even, or two broad rays would meet where the circle closes.
        const int Count = 14;
        using var light = SKShader.CreateRadialGradient(new(256, 256), 256,
            [Palette.Fade(Palette.Candle, 0.75f), Palette.Fade(Palette.Candle, 0.4f), Palette.Fade(Palette.Candle, 0)], [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        using var path = new SKPathBuilder();
        for (int i = 0; i < Count; i++)
        {
            float angle = i * MathF.Tau / Count, half = i % 2 == 0 ? 0.13f : 0.075f;
            path.MoveTo(256, 256);
            // The wedges reach to 300, past the radius of 256 where the light has faded to
            // nothing, so their straight ends are never seen.
            path.LineTo(256 + 300 * MathF.Cos(angle - half), 256 + 300 * MathF.Sin(angle - half));
            path.LineTo(256 + 300 * MathF.Cos(angle + half), 256 + 300 * MathF.Sin(angle + half));
            path.Close();
        }
        using var rays = path.Detach();
        ink.Canvas.DrawPath(rays, paint);
    }
}
