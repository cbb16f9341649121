namespace VantorGames.Engine.Drawing;

/// <summary>
/// Draws a tree of objects: parents before children, earlier siblings before later ones, and what has a <see cref="CanvasOrder"/>
/// after the rest of its canvas. Nothing outside the picture or its mask is drawn.
/// </summary>
/// <param name="awaited">Notes the pixels that are not made yet; without it, drawing waits for them.</param>
internal sealed partial class SceneRenderer(AwaitedPixels? awaited, bool usesCaches = true) : IDisposable
{
    private readonly record struct Raised(Node Node, int Order, int Scope, float Alpha);

    private readonly ScopeStack _scopes = new();
    private readonly List<Raised> _raised = [];
    private SKCanvas _canvas = null!;
    private Matrix3x2 _view;
    private GRRecordingContext? _card;
    private bool _isWindow;

    internal Brush Brush { get; } = new();
    private AwaitedPixels? Awaited => awaited;

    /// <summary>An object with all below it.</summary>
    /// <param name="view">From the coordinates of the world to pixels.</param>
    /// <param name="isWindow">The objects know where they were drawn, as <see cref="FindChanges"/> has noted it.</param>
    public void Draw(SKCanvas canvas, Node root, in Matrix3x2 view, SKRect visible, bool isWindow = false)
    {
        (_canvas, _view, _card, _isWindow) = (canvas, view, canvas.Context, isWindow);
        int saved = canvas.Save();
        _scopes.Begin(canvas, visible);
        DrawCanvas(root, ScopeStack.Outermost, 1);
        _scopes.End();
        canvas.RestoreToCount(saved);
    }

    public void Dispose()
    {
        _scopes.Dispose();
        _recorder?.Dispose();
        _below?.Dispose();
        _ontoPixels.Dispose();
        Brush.Dispose();
    }

    /// <summary>An object with all below it, then what is raised above that.</summary>
    private void DrawCanvas(Node node, int scope, float alpha)
    {
        int first = _raised.Count;
        DrawNode(node, scope, alpha);
        for (int last = _raised.Count; first < last; last--)
        {
            int lowest = first;
            for (int i = first + 1; i < last; i++)
                if (_raised[i].Order < _raised[lowest].Order) lowest = i;
            var next = _raised[lowest];
            _raised.RemoveAt(lowest);
            // It fades by itself, not with the pictures that happen to have been drawn last.
            _scopes.Enter(scope);
            DrawCanvas(next.Node, next.Scope, next.Alpha);
        }
    }

    private void DrawNode(Node node, int scope, float alpha)
    {
        bool isOutOfSight = _isWindow && !node.DrawnArea.Meets(_scopes.Visible(ScopeStack.Outermost)) && !_pathToVeil.Contains(node);
        if (isOutOfSight && !_scopes.IsFaded(scope)) return;
        var components = node.Components;
        int below = scope;
        for (int i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case PictureCache { Enabled: true } cache when usesCaches:
                    if (_isSkipping || DrawCached(cache, scope, alpha)) return;
                    break;
                case Group { Enabled: true, Alpha: < 1 } group:
                    if (group.Alpha <= 0) return;
                    below = scope = Fade(node, scope, ref alpha, group.Alpha);
                    break;
                case Mask { Enabled: true } mask:
                    below = _scopes.AddMask(scope, mask, ToPixels(node.Rect));
                    break;
            }
        }
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Graphic { Enabled: true } graphic && !_isSkipping) Draw(graphic, scope, alpha);
        if (node == _veil) _isSkipping = !_isSkipping;
        var children = node.Children;
        for (int i = 0; i < children.Count; i++) DrawChild(children[i], below, alpha);
    }

    private void DrawChild(Node node, int scope, float alpha)
    {
        if (!node.ActiveSelf) return;
        if (CanvasOrder.Of(node) is not { } order) DrawNode(node, scope, alpha);
        else if (order == 0) DrawCanvas(node, scope, alpha);
        else _raised.Add(new(node, order, scope, alpha));
    }

    private void Draw(Graphic graphic, int scope, float alpha)
    {
        // A picture that leaves its mask divides the layer of a fading group. It does so out of sight too, or the rest of the group
        // would look different with every area that is painted.
        bool mayDivideLayer = graphic.Masking != Masking.Inside && _scopes.IsFaded(scope);
        if (graphic.Masking == Masking.None) scope = _scopes.Unmasked(scope);
        else if (graphic.Masking == Masking.Outside) scope = _scopes.Outside(scope);
        var matrix = ToPixels(graphic.Rect);
        if (!matrix.Bounds(graphic.DrawnArea).Meets(_scopes.Visible(scope)))
        {
            if (mayDivideLayer) _scopes.CloseAllBeside(scope);
            return;
        }
        _scopes.Enter(scope);
        _canvas.SetMatrix(matrix.ToSkia());
        int saved = _canvas.SaveCount;
        try
        {
            var size = graphic.Rect.Size;
            float pixelsPerUnit = MathF.Sqrt(MathF.Abs(matrix.GetDeterminant()));
            graphic.Draw(new Painter(graphic, _canvas, Brush, awaited, new(size.X, size.Y), alpha, pixelsPerUnit)
            {
                KeepsDrawings = awaited != null && _card == null,
                Blitter = _scopes.Blitter,
                Saved = saved
            });
        }
        catch (Exception error)
        {
            Faults.Report(error, graphic.Node);
            _canvas.RestoreToCount(saved);
        }
    }

    /// <summary>From the coordinates of a <see cref="Painter"/> to pixels.</summary>
    private Matrix3x2 ToPixels(LayoutRect rect) => new Matrix3x2(1, 0, 0, -1, rect.Min.X, rect.Max.Y) * rect.ToWorld * _view;
}
