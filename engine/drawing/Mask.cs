namespace VantorGames.Engine.Drawing;

/// <summary>Shows of the objects below only what lies in its rectangle or, with a picture, where the picture is.</summary>
public sealed class Mask : Component
{
    /// <summary>Its opacity is the mask. Without one the whole rectangle shows.</summary>
    public Sprite? Sprite { get; set => Change(ref field, value); }
    /// <summary>Shows what lies outside instead.</summary>
    public bool Inverted { get; set => Change(ref field, value); }
    /// <summary>How far inside the rectangle the mask begins.</summary>
    public Edges Padding { get; set => Change(ref field, value); }

    /// <summary>Whether a point of the window shows what is below.</summary>
    public bool Shows(Vector2 worldPoint)
    {
        var (point, min, max) = (Rect.WorldToLocal(worldPoint), Rect.Min, Rect.Max);
        bool inside = point.X >= min.X + Padding.Left && point.Y >= min.Y + Padding.Bottom
            && point.X < max.X - Padding.Right && point.Y < max.Y - Padding.Top;
        return inside != Inverted;
    }

    /// <summary>In the coordinates of a <see cref="Painter"/>.</summary>
    internal SKRect Area => new(Padding.Left, Padding.Top, Rect.Width - Padding.Right, Rect.Height - Padding.Bottom);

    internal void DrawShape(SKCanvas canvas, Sprite sprite)
    {
        List<Piece> pieces = [];
        new ImageShape(sprite, Area).Cut(pieces);
        var pixels = sprite.Texture.Await();
        foreach (var piece in pieces) canvas.DrawImage(pixels, sprite.Texture.PartOf(pixels, piece.From), piece.To, Image.Sampling, null);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }
}
