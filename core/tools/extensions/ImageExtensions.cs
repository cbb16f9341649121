namespace VantorGames.Core.Helper;

public static class ImageExtensions
{
    private const float DegreesPerSecond = 30, DegreesApart = 34;

    public static void SetAlpha(this Graphic graphic, float alpha) => graphic.Color = graphic.Color.WithAlpha(alpha);

    /// <summary>
    /// Gives an image the place and size that its sprite has on a sheet of w by h units, with the rectangle above its parent as that sheet.
    /// </summary>
    /// <param name="autoScale">Pictures of reduced size, known by their names, are drawn as large as the full ones.</param>
    public static void AdjustToFitRect(this Image? image, Sprite? sprite, float w, float h, bool autoScale = true, float customScale = 1)
    {
        if (image == null || sprite == null) return;
        image.Sprite = sprite;
        var sheet = image.Node.Parent?.Parent?.Rect.Size ?? default;
        if (sheet.X <= 0 || sheet.Y <= 0) return;
        if (autoScale) customScale = ScaleOf(sprite.Texture.Name);
        var rect = image.Rect;
        rect.SetAnchors(new(0.5f), new(0.5f));
        rect.Pivot = sprite.Pivot;
        rect.Position = default;
        rect.SizeDelta = sheet / new Vector2(w, h) * sprite.Size * customScale;
        // Held by its anchors, it follows when the sheet changes its size.
        rect.SetAnchors(rect.AnchorMin + rect.OffsetMin / sheet, rect.AnchorMax + rect.OffsetMax / sheet);
        rect.SetPadding(0, 0, 0, 0);
    }

    public static void AdjustSizeAndPivotToMatchSprite(this Image image, float scaleFactor = 1)
    {
        if (image.Sprite is { } sprite) (image.Rect.SizeDelta, image.Rect.Pivot) = (sprite.Size * scaleFactor, sprite.Pivot / scaleFactor);
    }

    /// <summary>Lays an image exactly over another rectangle of the same parent.</summary>
    public static void SetRectTransform(this Image image, Engine.Layout.LayoutRect target)
    {
        var rect = image.Rect;
        rect.SetAnchors(target.AnchorMin, target.AnchorMax);
        (rect.Position, rect.SizeDelta, rect.Turn, rect.Scale) = (target.Position, target.SizeDelta, target.Turn, target.Scale);
    }

    public static void AnimateStars(IReadOnlyList<Image> images, float time)
    {
        for (int i = 0; i < images.Count; i++) images[i].AnimateStar(time, i);
    }

    /// <summary>Turns and twinkles, each offset at another moment.</summary>
    public static void AnimateStar(this Image image, float time, int offset)
    {
        float size = 0.55f + 0.45f * MathF.Sin(time * 5 + offset * 48);
        image.Rect.Turn = time * DegreesPerSecond + offset * DegreesApart;
        image.Rect.Scale = new(size);
        image.SetAlpha(size);
    }

    private static float ScaleOf(string texture) =>
        texture.Contains("_sd75", StringComparison.Ordinal) ? 1.333334f : texture.Contains("_sd", StringComparison.Ordinal) ? 2 : 1;
}
