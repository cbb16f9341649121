namespace VantorGames.Engine.Drawing;

/// <summary>
/// The masks and fading groups of a drawing. Each object names the innermost one that holds it, and the canvas is brought there
/// when the object is drawn. So what is drawn later than its neighbours is still cut and faded as they are.
/// </summary>
internal sealed class ScopeStack : IDisposable
{
    /// <summary>The whole picture.</summary>
    public const int Outermost = 0;

    private readonly record struct Scope(int Parent, SKRect Visible)
    {
        public Mask? Mask { get; init; }
        public bool IsInverted { get; init; }
        public Matrix3x2 Matrix { get; init; }
        public float Alpha { get; init; }
    }

    private readonly SKPaint _fade = new(), _cut = new() { BlendMode = SKBlendMode.DstIn };
    private readonly Blitter _blitter = new();
    private readonly List<Scope> _scopes = [];
    private readonly List<int> _saved = [];
    private SKCanvas _canvas = null!;
    private int _current;

    public void Begin(SKCanvas canvas, SKRect visible)
    {
        _canvas = canvas;
        _blitter.Aim(canvas);
        _scopes.Clear();
        _scopes.Add(new(-1, visible));
        _current = Outermost;
    }

    public void End() => Enter(Outermost);

    /// <summary>Nothing while the canvas draws into a layer, and not into its own pixels.</summary>
    public Blitter? Blitter => NeedsLayer(_current) ? null : _blitter;

    /// <summary>It lies in the layer of a fading group.</summary>
    public bool IsFaded(int scope) => scope != Outermost && (_scopes[scope].Mask == null || IsFaded(_scopes[scope].Parent));

    /// <summary>What can be seen there, in pixels.</summary>
    public SKRect Visible(int scope) => _scopes[scope].Visible;

    /// <param name="matrix">From the coordinates of the mask to pixels.</param>
    public int AddMask(int parent, Mask mask, in Matrix3x2 matrix)
    {
        var visible = Visible(parent);
        if (!mask.Inverted) visible = visible.Cut(matrix.Bounds(mask.Area));
        return Add(new(parent, visible) { Mask = mask, IsInverted = mask.Inverted, Matrix = matrix });
    }

    public int AddFade(int parent, float alpha, SKRect area) => Add(new(parent, Visible(parent).Cut(area)) { Alpha = alpha });

    /// <summary>The same place, for something that no mask cuts.</summary>
    public int Unmasked(int scope)
    {
        if (scope == Outermost) return scope;
        var here = _scopes[scope];
        int parent = Unmasked(here.Parent);
        return here.Mask != null ? parent : parent == here.Parent ? scope : AddFade(parent, here.Alpha, Visible(parent));
    }

    /// <summary>The same place, for something that shows only where the innermost mask hides.</summary>
    public int Outside(int scope)
    {
        if (scope == Outermost) return scope;
        var here = _scopes[scope];
        if (here.Mask != null) return Add(here with { Visible = Visible(here.Parent), IsInverted = !here.IsInverted });
        int parent = Outside(here.Parent);
        return parent == here.Parent ? scope : AddFade(parent, here.Alpha, Visible(parent));
    }

    /// <summary>Brings the canvas into a scope. Its matrix has to be set afterwards.</summary>
    public void Enter(int scope)
    {
        if (scope == _current) return;
        CloseAllBeside(scope);
        Open(scope);
    }

    /// <summary>Ends the masks and layers that do not hold this scope.</summary>
    public void CloseAllBeside(int scope)
    {
        while (!Holds(_current, scope)) Close();
    }

    public void Dispose()
    {
        _fade.Dispose();
        _cut.Dispose();
        _blitter.Dispose();
    }

    private int Add(Scope scope)
    {
        _scopes.Add(scope);
        return _scopes.Count - 1;
    }

    private bool NeedsLayer(int scope) =>
        scope != Outermost && ((_scopes[scope].Mask is { } mask ? mask.Sprite != null : !_blitter.HasTarget) || NeedsLayer(_scopes[scope].Parent));

    private bool Holds(int outer, int inner)
    {
        while (inner > outer) inner = _scopes[inner].Parent;
        return inner == outer;
    }

    private void Open(int index)
    {
        if (index == _current) return;
        var scope = _scopes[index];
        Open(scope.Parent);
        _saved.Add(_canvas.SaveCount);
        if (scope.Mask is { Sprite: null } mask)
        {
            _canvas.Save();
            _canvas.SetMatrix(scope.Matrix.ToSkia());
            // An upright edge needs no smoothing, which would slow all that is drawn within it.
            bool isTurned = scope.Matrix.M12 != 0;
            _canvas.ClipRect(mask.Area, scope.IsInverted ? SKClipOperation.Difference : SKClipOperation.Intersect, antialias: isTurned);
        }
        else if (!NeedsLayer(index))
        {
            _canvas.Save();
            _canvas.ResetMatrix();
            _canvas.ClipRect(SKRectI.Ceiling(scope.Visible, outwards: true));
            _blitter.BeginFade(_canvas.DeviceClipBounds);
        }
        else
        {
            _canvas.ResetMatrix();
            _fade.ColorF = new(0, 0, 0, scope.Mask != null ? 1 : scope.Alpha);
            _canvas.SaveLayer(scope.Visible, _fade);
        }
        _current = index;
    }

    private void Close()
    {
        var scope = _scopes[_current];
        if (scope.Mask is { Sprite: { } sprite } mask)
        {
            _cut.BlendMode = scope.IsInverted ? SKBlendMode.DstOut : SKBlendMode.DstIn;
            _canvas.ResetMatrix();
            _canvas.SaveLayer(scope.Visible, _cut);
            _canvas.SetMatrix(scope.Matrix.ToSkia());
            mask.DrawShape(_canvas, sprite);
        }
        else if (scope.Mask == null && !NeedsLayer(_current)) _blitter.EndFade(scope.Alpha);
        _canvas.RestoreToCount(_saved[^1]);
        _saved.RemoveAt(_saved.Count - 1);
        _current = scope.Parent;
    }
}
