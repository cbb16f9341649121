/*
 * Provides white gradients, a glow, a placeholder of three dots, both logos and a plain white
 * pixel as named pictures. Fading and Glowing only choose a shader, and Painted floods a square
 * with it. The placeholder and the logos go through Studio.Figure instead.
 */
namespace VantorGames.Art.Frames;

/// <summary>Plain light and shade that screens colour themselves, and what shows while a picture is on its way.</summary>
internal static class Shades
{
    private const int Size = 128;

    public static readonly Dictionary<string, Picture> All = new()
    {
        ["gradient_top"] = Fading([SKColors.White, SKColors.White.WithAlpha(0)]),
        ["gradient_bottom"] = Fading([SKColors.White.WithAlpha(0), SKColors.White]),
        ["gradient_both"] = Fading([SKColors.White.WithAlpha(0), SKColors.White, SKColors.White.WithAlpha(0)]),
        ["portrait_glow"] = Glowing(), ["default"] = Picture.Square(Size, Coming), ["logo"] = Logo.Of(false), ["logo_winter"] = Logo.Of(true)
    };

    public static readonly Picture Pixel = Painted(4, SKColors.White, null);

    /// <summary>
    /// The callback holds on to the shader, so the shader has to live as long as the picture may
    /// still be rendered.
    /// </summary>
    private static Picture Painted(int size, SKColor colour, SKShader? shader) => Picture.Square(size, pixels =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels, SKColorType.Bgra8888, SKAlphaType.Premul));
        // A shader replaces the colour, of which only the opacity still counts; that is why the
        // gradients can pass black. Without a shader the colour itself is painted.
        using var paint = new SKPaint { Color = colour, Shader = shader };
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    });

    private static Picture Fading(SKColor[] colours) =>
        Painted(Size, SKColors.Black, SKShader.CreateLinearGradient(new(0, 0), new(0, Size), colours, SKShaderTileMode.Clamp));

    /// <summary>
    /// The square is 256 wide, with the centre a little above its middle. The last opacity is 70,
    /// not 0, and Clamp keeps it beyond the radius of about 166, so the corners still glow faintly.
    /// </summary>
    private static Picture Glowing() => Painted(Size * 2, SKColors.Black, SKShader.CreateRadialGradient(new(Size, Size * 0.86f), Size * 1.3f,
        [SKColors.White, SKColors.White.WithAlpha(200), SKColors.White.WithAlpha(70)], [0, 0.5f, 1], SKShaderTileMode.Clamp));

    /// <summary>Faint, since it is seen for a moment only.</summary>
    private static SKImage Coming(int size) => Studio.Figure(size, size, 1, ink =>
    {
        // The middles lie at 40, 64 and 88, centred in a space of 128.
        foreach (int side in new[] { -1, 0, 1 })
            ink.Fill(Form.Oval(64 + side * 24, 64, 7, 7), Palette.Fade(Palette.Cream, 0.4f));
    }, 128, 0, grain: false);
}
