namespace VantorGames.Engine.Drawing;

public partial class Image
{
    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private readonly List<Piece> _pieces = [];
    private readonly EffectShaders _shaders = new();
    private ImageShape _shape;

    public override void Draw(in Painter painter)
    {
        var color = DrawnColor(painter);
        if (color.Alpha <= 0) return;
        painter.Uses(DrawMaterial);
        int saved = painter.Canvas.SaveCount;
        if (IsMirrored || IsClock) painter.Canvas.Save();
        if (IsMirrored) painter.Canvas.Scale(-1, 1, painter.Size.Width / 2, 0);
        if (IsClock) ClipClock(painter);
        if (ShownSprite is { } sprite) DrawSprite(painter, sprite, color);
        else if (ShowsPlate) DrawPlate(painter, color);
        painter.Canvas.RestoreToCount(saved);
    }

    internal override void Release() => _shaders.Clear();

    private bool ShowsPlate => IsPlate || !_hasHadSprite && Color.WithAlpha(1) != SKColors.White;

    private bool IsClock => Kind == ImageKind.Filled && FillDirection >= FillDirection.Clockwise && FillAmount < 1;

    private void DrawSprite(in Painter painter, Sprite sprite, SKColorF color)
    {
        var shape = new ImageShape(sprite, PictureArea(sprite, painter), Kind, PixelsPerUnitMultiplier, FillAmount, FillDirection);
        if (shape != _shape) shape.Cut(_pieces);
        _shape = shape;
        if (_pieces.Count == 0 || painter.PixelsOf(sprite.Texture, _pieces[0]) is not { } pixels) return;
        // Smooth edges would let the background through between two pieces.
        var paint = painter.Brush.ForPicture(color, DrawMaterial.Blend, isSmooth: _pieces.Count == 1);
        _shaders.Prepare(DrawMaterial, painter.Size, _shape, pixels);
        for (int i = 0; i < _pieces.Count; i++)
        {
            var piece = _pieces[i] with { From = sprite.Texture.PartOf(pixels, _pieces[i].From) };
            if (DrawMaterial.ChangesNothing || HasPlainGlint || _shaders.For(i, piece) is not { } shader)
            {
                painter.Canvas.DrawImage(pixels, piece.From, piece.To, Sampling, paint);
                continue;
            }
            paint.Shader = shader;
            painter.Canvas.DrawRect(piece.To, paint);
        }
        if (HasPlainGlint && !DrawMaterial.ChangesNothing) DrawBand(painter, sprite, pixels, color.Alpha);
    }

    private void DrawPlate(in Painter painter, SKColorF color)
    {
        var area = Kind == ImageKind.Filled ? ImageShape.Part(painter.Area, FillAmount, FillDirection) : painter.Area;
        var paint = painter.Brush.ForColor(color, DrawMaterial.Blend);
        if (!DrawMaterial.ChangesNothing)
        {
            _shaders.Prepare(DrawMaterial, painter.Size, default, null);
            paint = painter.Brush.ForPicture(color, DrawMaterial.Blend, isSmooth: true);
            paint.Shader = _shaders.For(0, default);
        }
        painter.Canvas.DrawRect(area, paint);
    }

    private SKRect PictureArea(Sprite sprite, in Painter painter)
    {
        if (!PreserveAspect || Kind is ImageKind.Sliced or ImageKind.Tiled) return painter.Area;
        var size = sprite.Size * Math.Min(painter.Size.Width / sprite.Size.X, painter.Size.Height / sprite.Size.Y);
        var (room, pivot) = (new Vector2(painter.Size.Width, painter.Size.Height) - size, Rect.Pivot);
        return SKRect.Create(room.X * pivot.X, room.Y * (1 - pivot.Y), size.X, size.Y);
    }

    /// <summary>A sector that begins at the top.</summary>
    private void ClipClock(in Painter painter)
    {
        using var sector = new SKPathBuilder();
        var (middle, reach) = (new SKPoint(painter.Size.Width / 2, painter.Size.Height / 2), painter.Size.Width + painter.Size.Height);
        sector.MoveTo(middle);
        sector.ArcTo(SKRect.Create(middle.X - reach, middle.Y - reach, 2 * reach, 2 * reach), -90,
            FillDirection == FillDirection.Clockwise ? 360 * FillAmount : -360 * FillAmount, forceMoveTo: false);
        sector.Close();
        using var path = sector.Detach();
        painter.Canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
    }
}
