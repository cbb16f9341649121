/*
 * Provides the shared steps that token pictures are built from. Painted turns a paint callback
 * into a square picture, and the callback's coordinates stay in the same units whatever pixel size
 * is asked for. Disc, Star and one form of Heap draw onto an Ink that the caller holds, so they
 * can be combined in one picture. Shine goes past Ink and draws straight on a Skia surface.
 */
namespace VantorGames.Art.Tokens;

/// <summary>How tokens are made. Like signs they are painted on a ground of 128 units, with thick lines.</summary>
internal static class Token
{
    public static readonly Finish Large = new(3.6f, 9, 2.8f, 0), Medium = new(3.2f, 6, 2, 0), Tiny = new(2.8f, 3, 0, 0);

    public static Picture Painted(int size, Action<Ink> paint) => Picture.Square(size, pixels => Studio.Sign(pixels, 7, paint));

    public static Picture Plain(Sign sign, int size = 128) => Picture.Square(size, pixels => GameIcon.Render(sign, pixels));

    public static Picture Item(string name, int size) => Picture.Square(size, pixels => ItemFamily.Render(name, pixels));

    /// <summary>
    /// Static fields are set from top to bottom, so Three must stand before Four, which spreads it.
    /// The extra place comes first and is therefore painted behind the other three.
    /// </summary>
    private static readonly (float X, float Y)[] Two = [(44, 74), (84, 58)], Three = [(64, 38), (40, 82), (90, 82)], Four = [(66, 66), .. Three];
    private static readonly (float X, float Y)[] Six = [(64, 32), (48, 62), (82, 62), (30, 94), (64, 94), (98, 94)];

    /// <summary>One, two, three or six of a thing, the last in front. A fourth fills the gap between three.</summary>
    public static Picture Heap(Sign sign, int count) => Painted(200, ink => Heap(ink, sign, count));

    public static void Heap(Ink ink, Sign sign, int count)
    {
        // Any count outside 1 to 4, so 5 as well as 6, gives the six places.
        var (places, size) = count switch { 1 => ([(64f, 64f)], 114), 2 => (Two, 82), 3 => (Three, 74), 4 => (Four, 74), _ => (Six, 58) };
        foreach (var (x, y) in places)
            GameIcon.On(ink, sign, x, y, size);
    }

    /// <summary>Light that goes out towards its edge.</summary>
    public static Picture Shine(int size, SKColor colour) => Picture.Square(size, pixels =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels, SKColorType.Bgra8888, SKAlphaType.Premul));
        // At 200 pixels the light falls from 0.9 in the centre to 0.4 at 45 pixels and to nothing
        // at 100; Clamp keeps the corners beyond that empty.
        using var light = SKShader.CreateRadialGradient(new(pixels / 2f, pixels / 2f), pixels / 2f,
            [Palette.Fade(colour, 0.9f), Palette.Fade(colour, 0.4f), Palette.Fade(colour, 0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    });

    /// <summary>An enamelled button in a ring of metal.</summary>
    public static void Disc(Ink ink, Tone enamel, Tone metal)
    {
        ink.Paint(Form.Oval(64, 64, 58, 58), metal, Large);
        ink.Paint(Form.Oval(64, 64, 47, 47), enamel, new(3, 8, 0, 0));
        ink.Fill(Form.Blob(26, 58, 32, 34, 56, 22, 40, 40, 32, 62), Palette.Fade(Palette.Cream, 0.3f));
    }

    public static void Star(Ink ink, float x, float y, float radius, Tone tone, Finish finish, int points = 5, float inner = 0.46f, float degrees = 0)
    {
        // Tips and notches alternate, two corners per point with two numbers each: five points
        // make 10 corners and 20 numbers.
        var corners = new float[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            // Angle 0 points right and y grows downwards, so starting at minus a quarter turn puts
            // the first tip on top.
            var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.PI / points + degrees * MathF.PI / 180);
            float r = i % 2 == 0 ? radius : radius * inner;
            (corners[2 * i], corners[2 * i + 1]) = (x + c * r, y + s * r);
        }
        ink.Paint(Form.Poly(corners), tone, finish);
    }
}
