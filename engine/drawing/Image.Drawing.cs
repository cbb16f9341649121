/*
 * Draws an image as its sprite or, where it has none to show, as a plain plate. Draw mirrors and
 * clips the canvas, then DrawSprite cuts the sprite into pieces and may swap its pixels for a copy
 * with the halo or the new colours already in it. It then tries the blitter, a kept drawing and a
 * halved copy for the blitter, and falls back to drawing the pieces on the canvas. These steps
 * read _pieces, _shape and _isRecolored, so DrawSprite has to set them first.
 */
namespace VantorGames.Engine.Drawing;

public partial class Image
{
    /// <summary>
    /// Blit reserves stack memory for as many pieces as there are, so this limit bounds that memory
    /// too.
    /// </summary>
    private const int MostBlitted = 128;

    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private readonly List<Piece> _pieces = [];
    private readonly EffectShaders _shaders = new();
    private ImageShape _shape;
    private KeptDrawing? _kept;
    private HaloPixels? _halo;
    private RecoloredPixels? _recolored;
    private HalvedPixels? _halved;
    /// <summary>
    /// Set anew in DrawSprite before IsShaded is asked there; with the colours already in the
    /// pixels, a shader would apply them a second time.
    /// </summary>
    private bool _isRecolored;

    public override void Draw(in Painter painter)
    {
        var color = DrawnColor(painter);
        if (color.Alpha <= 0) return;
        painter.Uses(DrawMaterial);
        int saved = painter.Canvas.SaveCount;
        if (IsMirrored || IsClock) painter.Canvas.Save();
        if (IsMirrored) painter.Canvas.Scale(-1, 1, painter.Size.Width / 2, 0);
        if (IsClock) ClipClock(painter);
        // The count was read before this image's own Save, so mirroring or a clock does not by
        // itself withhold the blitter; a count other than the painter's does.
        if (ShownSprite is { } sprite) DrawSprite(painter, sprite, color, saved == painter.Saved ? painter.Blitter : null);
        else if (ShowsPlate) DrawPlate(painter, color);
        painter.Canvas.RestoreToCount(saved);
    }

    internal override void Release()
    {
        _shaders.Clear();
        _kept?.Forget();
        _halo?.Forget();
        _recolored?.Forget();
        _halved?.Forget();
    }

    /// <summary>
    /// An image that has had a sprite and lost it shows nothing, unless IsPlate is set. Only Color
    /// counts here, so a Tint alone brings up no plate.
    /// </summary>
    private bool ShowsPlate => IsPlate || !_hasHadSprite && Color.WithAlpha(1) != SKColors.White;

    /// <summary>
    /// A plain glint is drawn as a band after the picture, and a halo or new colours are in the
    /// pixels, so only what remains needs a shader for each piece.
    /// </summary>
    private bool IsShaded => !DrawMaterial.ChangesNothing && !HasPlainGlint && !HasHalo && !_isRecolored;

    private bool HasHalo => DrawMaterial.Effect == Effects.Halo;

    /// <summary>
    /// Relies on the order of the enum: the turning directions start at Clockwise. A full amount
    /// needs no clip.
    /// </summary>
    private bool IsClock => Kind == ImageKind.Filled && FillDirection >= FillDirection.Clockwise && FillAmount < 1;

    private void DrawSprite(in Painter painter, Sprite sprite, SKColorF color, Blitter? blitter)
    {
        var shape = new ImageShape(sprite, PictureArea(sprite, painter), Kind, PixelsPerUnitMultiplier, FillAmount, FillDirection);
        // Cutting is repeated only when sprite, area, kind or fill differ from the last draw;
        // otherwise _pieces still fits.
        if (shape != _shape) shape.Cut(_pieces);
        _shape = shape;
        if (_pieces.Count == 0 || painter.PixelsOf(sprite.Texture, _pieces[0]) is not { } pixels) return;
        if (!HasHalo) _halo?.Forget();
        else pixels = (_halo ??= new()).Of(pixels, DrawMaterial, sprite.Texture.PartOf(pixels, _pieces[0].From).Width / _pieces[0].To.Width);
        // Only a canvas without a graphics context gets recoloured pixels. This comes after the
        // halo, so the halo is already in the pixels that are tested and recoloured.
        _isRecolored = painter.Blitter != null && painter.Canvas.Context == null && RecoloredPixels.Suits(pixels, DrawMaterial);
        if (_isRecolored) pixels = (_recolored ??= new()).Of(pixels, DrawMaterial);
        else _recolored?.Forget();
        _shaders.Prepare(DrawMaterial, painter.Size, _shape, pixels);
        // When one of the first two ways succeeds, the halved copy goes and its count of moves
        // starts again from zero.
        if (Blit(painter.Canvas, pixels, color, blitter) || DrawKept(painter, pixels, color)) _halved?.Forget();
        else if (!BlitHalved(painter, pixels, color, blitter))
            DrawPieces(painter.Canvas, pixels, PaintForPieces(painter, color, DrawMaterial.Blend));
        if (HasPlainGlint && !DrawMaterial.ChangesNothing) DrawBand(painter, sprite, pixels, color.Alpha);
    }

    private bool Blit(SKCanvas canvas, SKImage pixels, SKColorF color, Blitter? blitter)
    {
        if (blitter == null || IsShaded || _pieces.Count > MostBlitted) return false;
        Span<Piece> pieces = stackalloc Piece[_pieces.Count];
        int count = 0;
        // A sliced sprite with an empty middle skips that piece, as there is nothing in it to
        // draw.
        foreach (var piece in _pieces)
            if (!piece.IsMiddle || _shape.Sprite.HasMiddle(pixels))
                pieces[count++] = piece with { From = _shape.Sprite.Texture.PartOf(pixels, piece.From) };
        if (count == 1 && _pieces.Count == 1) return blitter.TryDraw(canvas, pixels, pieces[0], color, DrawMaterial.Blend);
        return blitter.TryDraw(canvas, pixels, pieces[..count], color, DrawMaterial.Blend);
    }

    private bool BlitHalved(in Painter painter, SKImage pixels, SKColorF color, Blitter? blitter)
    {
        if (blitter is not { HasTarget: true } || IsShaded || _pieces is not [var piece]) return false;
        var from = _shape.Sprite.Texture.PartOf(pixels, piece.From);
        // Screen pixels for one pixel of the picture, by the tighter side: 400 pixels shown 100
        // units wide at 2 pixels per unit give 0.5.
        float scale = painter.PixelsPerUnit * Math.Min(Math.Abs(piece.To.Width / from.Width), Math.Abs(piece.To.Height / from.Height));
        return (_halved ??= new()).Of(pixels, scale, painter.Canvas.TotalMatrix) is { } halved && Blit(painter.Canvas, halved, color, blitter);
    }

    // Smooth edges would let the background through between two pieces.
    private SKPaint PaintForPieces(in Painter painter, SKColorF color, SKBlendMode blend) =>
        painter.Brush.ForPicture(color, blend, isSmooth: _pieces.Count == 1);

    private void DrawPieces(SKCanvas canvas, SKImage pixels, SKPaint paint)
    {
        for (int i = 0; i < _pieces.Count; i++)
        {
            var piece = _pieces[i] with { From = _shape.Sprite.Texture.PartOf(pixels, _pieces[i].From) };
            if (IsShaded && _shaders.For(i, piece) is { } shader)
            {
                paint.Shader = shader;
                canvas.DrawRect(piece.To, paint);
            }
            else if (!piece.IsMiddle || _shape.Sprite.HasMiddle(pixels)) canvas.DrawImage(pixels, piece.From, piece.To, Sampling, paint);
        }
    }

    /// <summary>False, when the pieces have to be drawn.</summary>
    private bool DrawKept(in Painter painter, SKImage pixels, SKColorF color)
    {
        // A hollow frame costs less than the copy of its whole rectangle would.
        if (!painter.KeepsDrawings || DrawMaterial.MayMove || _pieces.Count > 1 && !_shape.Sprite.HasMiddle(pixels)) return false;
        var matrix = painter.Canvas.TotalMatrix;
        // Only the fraction of the place goes into the key: 12.25 splits into 12 and 0.25, and
        // -0.5 into -1 and 0.5. A move by whole pixels therefore keeps the drawing.
        var origin = new SKPoint(MathF.Floor(matrix.TransX), MathF.Floor(matrix.TransY));
        (matrix.TransX, matrix.TransY) = (matrix.TransX - origin.X, matrix.TransY - origin.Y);
        // Opacity stays out of the key and is applied when the kept drawing is painted, so a fade
        // does not record it again.
        var tint = color.Clamp().WithAlpha(1);
        var material = IsShaded ? DrawMaterial : Material.Plain;
        if (!(_kept ??= new()).Rests(new(pixels, _shape, material, material.Version, (SKColor)tint, matrix))) return false;
        if (_kept.IsEmpty)
        {
            using var recorder = new SKPictureRecorder();
            // Recorded with plain SrcOver, because the material's own blend must meet the real
            // background, which it does in the Draw below.
            DrawPieces(recorder.BeginRecording(_shape.Area), pixels, PaintForPieces(painter, tint, SKBlendMode.SrcOver));
            using var drawing = recorder.EndRecording();
            _kept.Keep(drawing);
        }
        _kept.Draw(painter.Canvas, origin, painter.Brush.ForPicture(new(1, 1, 1, color.Alpha), DrawMaterial.Blend, isSmooth: false));
        return true;
    }

    private void DrawPlate(in Painter painter, SKColorF color)
    {
        var area = Kind == ImageKind.Filled ? ImageShape.Part(painter.Area, FillAmount, FillDirection) : painter.Area;
        var paint = painter.Brush.ForColor(color, DrawMaterial.Blend);
        if (!DrawMaterial.ChangesNothing)
        {
            // A plate has no picture, so its shader is prepared without pixels or shape and covers
            // the area as a single piece, number 0.
            _shaders.Prepare(DrawMaterial, painter.Size, default, null);
            paint = painter.Brush.ForPicture(color, DrawMaterial.Blend, isSmooth: true);
            paint.Shader = _shaders.For(0, default);
        }
        painter.Canvas.DrawRect(area, paint);
    }

    private SKRect PictureArea(Sprite sprite, in Painter painter)
    {
        if (!PreserveAspect || Kind is ImageKind.Sliced or ImageKind.Tiled) return painter.Area;
        // The largest size that fits: a sprite of 100 by 50 in 200 by 200 is scaled by 2 to 200 by
        // 100. The 100 left over in height is shared out by the pivot, which counts upwards while
        // y runs down, hence 1 - pivot.Y.
        var size = sprite.Size * Math.Min(painter.Size.Width / sprite.Size.X, painter.Size.Height / sprite.Size.Y);
        var (room, pivot) = (new Vector2(painter.Size.Width, painter.Size.Height) - size, Rect.Pivot);
        return SKRect.Create(room.X * pivot.X, room.Y * (1 - pivot.Y), size.X, size.Y);
    }

    /// <summary>A sector that begins at the top.</summary>
    private void ClipClock(in Painter painter)
    {
        using var sector = new SKPathBuilder();
        // Width plus height exceeds the distance to any corner, so the arc lies outside the image
        // and only the two straight edges show.
        var (middle, reach) = (new SKPoint(painter.Size.Width / 2, painter.Size.Height / 2), painter.Size.Width + painter.Size.Height);
        sector.MoveTo(middle);
        // Angles start at -90, the top: an amount of 0.25 clockwise sweeps 90 degrees and leaves
        // the upper right quarter. Mirroring is already on the canvas, so it turns the sector
        // round as well.
        sector.ArcTo(SKRect.Create(middle.X - reach, middle.Y - reach, 2 * reach, 2 * reach), -90,
            FillDirection == FillDirection.Clockwise ? 360 * FillAmount : -360 * FillAmount, forceMoveTo: false);
        sector.Close();
        using var path = sector.Detach();
        painter.Canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
    }
}
