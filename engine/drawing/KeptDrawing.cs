namespace VantorGames.Engine.Drawing;

/// <summary>
/// One image as it was drawn, in the window's own pixels. Without a graphics card, copying these costs a fraction of scaling, tinting and
/// shading the picture again whenever something moves before it.
/// </summary>
internal sealed class KeptDrawing
{
    private const int SmallestPixels = 64 * 64, LargestPixels = 4096 * 2304, Band = 32;
    // What has been drawn so often in the same way will be drawn so again.
    private const int RestingDrawings = 3, PayingDrawings = 12;

    private State _state;
    private int _drawings, _patience = RestingDrawings;
    private SKImage? _picture;

    /// <summary>All that the drawing depends on, but for its opacity and its place in whole pixels.</summary>
    internal readonly record struct State(SKImage Pixels, ImageShape Shape, Material Material, int Version, SKColor Tint, SKMatrix Matrix)
    {
        public SKRectI Area => SKRectI.Ceiling(Matrix.MapRect(Shape.Area), outwards: true);
    }

    public bool IsEmpty => _picture == null;

    /// <summary>Whether it is worth keeping by now.</summary>
    public bool Rests(in State now)
    {
        if (now != _state)
        {
            // An effect that has just been put on usually stays, and is too costly to be drawn three times first.
            bool isNewEffect = now.Material != _state.Material && !now.Material.ChangesNothing;
            // What moves in steps rests only for a few drawings.
            if (!IsEmpty) _patience = _drawings < _patience + PayingDrawings ? Math.Min(2 * _patience, 4 * PayingDrawings) : RestingDrawings;
            Forget();
            (_state, _drawings) = (now, isNewEffect ? _patience : 0);
        }
        _drawings = Math.Min(_drawings + 1, _patience + PayingDrawings);
        if (_drawings < _patience) return false;
        long pixels = (long)now.Area.Width * now.Area.Height;
        return pixels is > 0 and <= LargestPixels && (pixels >= SmallestPixels || !now.Material.ChangesNothing);
    }

    /// <summary>Plays the drawing into pixels; an effect on all cores, band by band.</summary>
    public void Keep(SKPicture drawing)
    {
        var (area, matrix) = (_state.Area, _state.Matrix);
        using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        int band = _state.Material.ChangesNothing ? area.Height : Band;
        Parallel.For(0, (area.Height + band - 1) / band, number =>
        {
            using var canvas = new SKCanvas(bitmap);
            canvas.ClipRect(SKRect.Create(0, number * band, area.Width, band));
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(-area.Left, -area.Top);
            canvas.DrawPicture(drawing, matrix);
        });
        bitmap.SetImmutable();
        _picture = SKImage.FromBitmap(bitmap);
    }

    /// <param name="origin">The whole pixels that were taken out of its matrix.</param>
    public void Draw(SKCanvas canvas, SKPoint origin, SKPaint paint)
    {
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(_picture, origin.X + _state.Area.Left, origin.Y + _state.Area.Top, SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    public void Forget()
    {
        _picture?.Dispose();
        (_picture, _state) = (null, default);
    }
}
