using System.Numerics;
using System.Runtime.InteropServices;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A picture without the empty room around the figure, so that less has to be drawn.</summary>
/// <param name="Place">Its part of the whole, as fractions from the lower left corner.</param>
internal sealed record FigurePicture(Sprite Sprite, SKRect Place)
{
    private const int Faint = 8;

    /// <summary>Nothing for a picture that is empty.</summary>
    public static FigurePicture? Trim(Sprite sprite)
    {
        var seen = sprite.Texture.Read(FindOpaque);
        if (seen.IsEmpty) return null;
        var (width, height) = (sprite.Texture.Width, sprite.Texture.Height);
        var area = new SKRect(seen.Left * width, seen.Top * height, seen.Right * width, seen.Bottom * height);
        return new(new Sprite(sprite.Name, sprite.Texture, area), new(seen.Left, 1 - seen.Bottom, seen.Right, 1 - seen.Top));
    }

    /// <summary>Puts it where the whole picture would have it, whose feet are at the middle of its parent.</summary>
    public void ShowOn(Image image, Vector2 size, Vector2 feet)
    {
        image.Sprite = Sprite;
        float left = (Place.Left - feet.X) * size.X, right = (Place.Right - feet.X) * size.X;
        image.Rect.Pivot = Vector2.Zero;
        image.Rect.Position = new(image.IsMirrored ? -right : left, (Place.Top - feet.Y) * size.Y);
        image.Rect.SizeDelta = new(right - left, Place.Height * size.Y);
    }

    /// <summary>As fractions from the upper left corner.</summary>
    private static SKRect FindOpaque(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels is not { BytesPerPixel: 4 }) return new(0, 0, 1, 1);
        var (width, height) = (image.Width, image.Height);
        int left = width, right = 0, top = height, bottom = 0;
        for (int y = 0; y < height; y++)
        {
            var row = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, width * 4));
            int first = 0, last = width - 1;
            while (first < width && row[first] >> 24 < Faint) first++;
            if (first == width) continue;
            while (row[last] >> 24 < Faint) last--;
            (left, right, top, bottom) = (Math.Min(left, first), Math.Max(right, last + 1), Math.Min(top, y), y + 1);
        }
        return right > left ? new((float)left / width, (float)top / height, (float)right / width, (float)bottom / height) : default(SKRect);
    }
}
