namespace VantorGames.Engine.Drawing;

internal sealed partial class SceneRenderer
{
    // Of something larger than the window, like a town that is scrolled, half a window more is drawn on each side.
    private const float SpareRoom = 0.5f;

    private SceneRenderer? _recorder;

    public int Recordings { get; private set; }

    /// <summary>Draws the kept picture, or keeps one where that is worth it. False, when the objects have to be drawn one by one.</summary>
    private bool DrawCached(PictureCache cache, int scope, float alpha)
    {
        var matrix = cache.Rect.ToWorld * _view;
        var now = new PictureCache.State(cache.Node.DrawingVersion, cache.Rect.Size, new(matrix.M11, matrix.M12, matrix.M21, matrix.M22), _card);
        if (!cache.Rests(now, _picture)) return false;
        int x = (int)MathF.Round(matrix.M31), y = (int)MathF.Round(matrix.M32);
        var visible = SKRectI.Ceiling(_scopes.Visible(scope), outwards: true);
        visible.Offset(-x, -y);
        var picture = cache.Find(visible, out var corner);
        if (picture == null && Record(cache, x, y)) picture = cache.Find(visible, out corner);
        if (picture == null) return false;
        _scopes.Enter(scope);
        _canvas.ResetMatrix();
        _canvas.DrawImage(picture, x + corner.X, y + corner.Y, SKSamplingOptions.Default,
            Brush.ForPicture(new(1, 1, 1, alpha), SKBlendMode.SrcOver, isSmooth: false));
        return true;
    }

    private bool Record(PictureCache cache, int x, int y)
    {
        // All that the window shows, not only the area that is drawn just now: the next area needs it too.
        var visible = SKRectI.Create(-x, -y, _window.Width, _window.Height);
        var view = _view * Matrix3x2.CreateTranslation(-Vector2.Round((cache.Rect.ToWorld * _view).Translation));
        _recorder ??= new SceneRenderer(Awaited, usesCaches: false);
        var whole = SKRectI.Ceiling(_recorder.AreaOf(cache.Node, view), outwards: true);
        var covered = SKRectI.Intersect(whole, SKRectI.Inflate(visible, (int)(visible.Width * SpareRoom), (int)(visible.Height * SpareRoom)));
        if (covered.Width <= 0 || covered.Height <= 0) return false;

        var info = new SKImageInfo(covered.Width, covered.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = _card != null ? SKSurface.Create(_card, true, info) : SKSurface.Create(info);
        if (surface == null) return false;
        surface.Canvas.Clear(SKColors.Transparent);
        _recorder.Draw(surface.Canvas, cache.Node, view * Matrix3x2.CreateTranslation(-covered.Left, -covered.Top),
            SKRect.Create(info.Width, info.Height));
        Recordings++;
        cache.Keep(surface.Snapshot(), covered, whole);
        return true;
    }

    private SKRect AreaOf(Node node, in Matrix3x2 view)
    {
        _view = view;
        var area = SKRect.Empty;
        Overlaps(node, new SKRect(-1e6f, -1e6f, 1e6f, 1e6f), ref area);
        return area;
    }
}
