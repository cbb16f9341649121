/*
 * Turns text into test sprites and pictures back into text, so that tests can compare layouts as
 * strings. Sprite paints a square for each letter, Read takes one pixel from each square, and both
 * rely on Color, which gives a letter its fixed colour.
 */
using SkiaSharp;
using VantorGames.Engine.Drawing;

namespace VantorGames.Engine.Tests.Drawing;

/// <summary>Pictures as text: a letter is a square of ten pixels in a colour of its own, a dot is black or nothing, and a slash ends a row.</summary>
internal static class Mosaic
{
    private const int Square = 10;
    private const string Letters = ".ABCDEFGHI";

    public static Sprite Sprite(string rows, Edges edges = default)
    {
        string[] lines = rows.Split('/');
        // The first row sets the width; what a longer row has beyond it is cut off.
        using var surface = SKSurface.Create(new SKImageInfo(lines[0].Length * Square, lines.Length * Square, SKColorType.Bgra8888,
            SKAlphaType.Premul));
        using var paint = new SKPaint();
        for (int y = 0; y < lines.Length; y++)
            for (int x = 0; x < lines[y].Length; x++)
            {
                paint.Color = lines[y][x] == '.' ? SKColors.Transparent : Color(lines[y][x]);
                surface.Canvas.DrawRect(x * Square, y * Square, Square, Square, paint);
            }
        return new Sprite("mosaic", new Texture("mosaic", surface.Snapshot())) { Edges = edges };
    }

    public static string Read(SKImage picture)
    {
        using var pixels = picture.PeekPixels();
        // Samples the middle of each square, (5, 5), (15, 5) and so on, away from smoothed edges.
        // A rest of fewer than ten pixels at the right or bottom is left out.
        return string.Join('/', Enumerable.Range(0, picture.Height / Square).Select(y =>
            string.Concat(Enumerable.Range(0, picture.Width / Square).Select(x =>
                Nearest(pixels.GetPixelColor(x * Square + Square / 2, y * Square + Square / 2))))));
    }

    private static SKColor Color(char letter) => Letters.IndexOf(letter) is > 0 and int number
        ? new((byte)(number % 3 * 127), (byte)(number / 3 % 3 * 127), (byte)(number / 9 * 254))
        : SKColors.Black;

    /// <summary>
    /// Takes the letter with the smallest sum of differences, so slight rounding does no harm, but
    /// a blended colour still comes out as some letter.
    /// </summary>
    private static char Nearest(SKColor color) => Letters.MinBy(letter =>
        Math.Abs(Color(letter).Red - color.Red) + Math.Abs(Color(letter).Green - color.Green) + Math.Abs(Color(letter).Blue - color.Blue));
}
