namespace VantorGames.Engine.Layout;

/// <summary>
/// The rectangle of an object, y upwards, in layout units. Its corners hang on the anchors, which are fractions of the parent;
/// the pivot is the point that is placed, scaled and turned about.
/// </summary>
public sealed class LayoutRect
{
    private static readonly Vector2 NotGiven = new(-1);

    private readonly Node _node;
    private Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f), _position, _sizeDelta = new(100);
    private Matrix3x2 _toWorld;
    private Vector2 _size, _reportedSize, _arrangedSize;
    private bool _isSized, _isPlaced, _isReportDue;

    internal LayoutRect(Node node) => _node = node;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value, sizes: true); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value, sizes: true); }
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }
    /// <summary>Where the pivot is, seen from its place between the anchors.</summary>
    public Vector2 Position { get => _position; set => Set(ref _position, value); }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Resize(value, value); }

    /// <summary>Negative values mirror.</summary>
    public Vector2 Scale { get; set => Set(ref field, value); } = Vector2.One;
    /// <summary>Degrees against the clock.</summary>
    public float Turn { get; set => Set(ref field, value); }

    public Vector2 Size
    {
        get
        {
            if (!_isSized)
            {
                _size = ParentSize * (_anchorMax - _anchorMin) + _sizeDelta;
                _isSized = true;
            }
            return _size;
        }
        set => Resize(value - ParentSize * (AnchorMax - AnchorMin), value);
    }

    public float Width { get => Size.X; set => Resize(Axis.Horizontal, value); }
    public float Height { get => Size.Y; set => Resize(Axis.Vertical, value); }

    /// <summary>From the lower left corner of the space between the anchors to that of the rectangle.</summary>
    public Vector2 OffsetMin
    {
        get => Position - SizeDelta * Pivot;
        set => (Position, SizeDelta) = (Position + (value - OffsetMin) * (Vector2.One - Pivot), SizeDelta - (value - OffsetMin));
    }

    /// <summary>From the upper right corner of the space between the anchors to that of the rectangle.</summary>
    public Vector2 OffsetMax
    {
        get => Position + SizeDelta * (Vector2.One - Pivot);
        set => (Position, SizeDelta) = (Position + (value - OffsetMax) * Pivot, SizeDelta + (value - OffsetMax));
    }

    /// <summary>The pivot, seen from the pivot of the parent.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorPoint + Position;
        set => Position = value - AnchorPoint;
    }

    /// <summary>Lower left corner, seen from the pivot.</summary>
    public Vector2 Min => -Size * Pivot;
    /// <summary>Upper right corner, seen from the pivot.</summary>
    public Vector2 Max => Size * (Vector2.One - Pivot);
    public Vector2 Center => Size * (new Vector2(0.5f) - Pivot);

    /// <summary>The middle, in the units of <see cref="WorldPosition"/>.</summary>
    public Vector2 WorldCenter => LocalToWorld(Center);

    /// <summary>The pivot in layout units of the whole window, from its middle.</summary>
    public Vector2 WorldPosition
    {
        get => ToWorld.Translation;
        set => LocalPosition = Vector2.Transform(value, Inverse(_node.Parent?.Rect.ToWorld ?? Matrix3x2.Identity));
    }

    /// <summary>From points seen from the pivot to points of the window.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            Place();
            return _toWorld;
        }
    }

    public Vector2 WorldToLocal(Vector2 point) => Vector2.Transform(point, Inverse(ToWorld));
    public Vector2 LocalToWorld(Vector2 point) => Vector2.Transform(point, ToWorld);

    public bool Contains(Vector2 worldPoint)
    {
        var point = WorldToLocal(worldPoint);
        var (min, max) = (Min, Max);
        return point.X >= min.X && point.Y >= min.Y && point.X < max.X && point.Y < max.Y;
    }

    /// <summary>Fills the parent, less the given edges.</summary>
    public void Stretch(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        Resize(new(-left - right, -top - bottom), NotGiven);
        Position = new Vector2(left, bottom) + SizeDelta * Pivot;
    }

    /// <summary>A fixed size at a distance from the upper left corner of the parent, measured downwards.</summary>
    public void PlaceAt(float left, float top, float width, float height)
    {
        AnchorMin = AnchorMax = new(0, 1);
        SizeDelta = new(width, height);
        Position = new(left + width * Pivot.X, -top - height * (1 - Pivot.Y));
    }

    /// <summary>Another pivot while the rectangle stays where it is.</summary>
    public void MovePivot(Vector2 pivot)
    {
        var shift = Vector2.TransformNormal((pivot - Pivot) * Size, LocalMatrix);
        Pivot = pivot;
        Position += shift;
    }

    /// <summary>Sizes and places of the layout groups from here upwards have to be found again.</summary>
    public void MarkLayout() => _node.Scene?.Layout.Mark(_node);

    /// <summary>The size given by hand, negative where none was. A layout group goes by it however it has changed the rectangle since.</summary>
    public Vector2 OwnSize { get; private set; } = NotGiven;
    /// <summary>Waits for the layout as the highest object of its groups.</summary>
    internal bool IsMarked { get; set; }

    internal void ParentChanged()
    {
        SizeChanged();
        PlaceChanged();
    }

    /// <summary>Puts the rectangle at a distance from the left or upper edge of its parent.</summary>
    public void Put(Axis axis, float start, float length)
    {
        bool isHorizontal = axis == Axis.Horizontal;
        float edge = isHorizontal ? 0 : 1;
        Set(ref _anchorMin, _anchorMin.With(axis, edge), sizes: true);
        Set(ref _anchorMax, _anchorMax.With(axis, edge), sizes: true);
        Set(ref _sizeDelta, _sizeDelta.With(axis, length), sizes: true);
        Set(ref _position, _position.With(axis, isHorizontal ? start + length * _pivot.X : -start - length * (1 - _pivot.Y)));
    }

    /// <summary>Follows its content without asking for another layout.</summary>
    internal void Follow(Axis axis, float length) =>
        Set(ref _sizeDelta, _sizeDelta.With(axis, length - (ParentSize * (_anchorMax - _anchorMin)).Along(axis)), sizes: true);

    internal void NoteArranged() => _arrangedSize = Size;

    /// <summary>Tells the components when the size is another one than they know.</summary>
    internal void ReportSize()
    {
        _isReportDue = false;
        if (_node.IsGone || Size == _reportedSize) return;
        if (LayoutPass.PlacesChildren(_node) && Size != _arrangedSize) MarkLayout();
        var components = _node.Components;
        for (int i = 0; i < components.Count; i++) components[i].Resize();
    }

    internal void MoveTo(Matrix3x2 world)
    {
        var local = world * Inverse(_node.Parent?.Rect.ToWorld ?? Matrix3x2.Identity);
        float turn = MathF.Atan2(local.M12, local.M11), width = new Vector2(local.M11, local.M12).Length();
        Turn = turn * 180 / MathF.PI;
        Scale = new(width, local.GetDeterminant() / width);
        LocalPosition = local.Translation;
    }

    private static Matrix3x2 Inverse(Matrix3x2 matrix) => Matrix3x2.Invert(matrix, out var inverse) ? inverse : Matrix3x2.Identity;

    private Vector2 ParentSize => _node.Parent?.Rect.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint
    {
        get
        {
            if (_node.Parent is not { } parent) return Vector2.Zero;
            var (size, min) = (parent.Rect.Size, parent.Rect.Min);
            return min + size * (AnchorMin + (AnchorMax - AnchorMin) * Pivot);
        }
    }

    private Matrix3x2 LocalMatrix => Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Turn * MathF.PI / 180);

    private void Resize(Axis axis, float length)
    {
        float between = (ParentSize * (_anchorMax - _anchorMin)).Along(axis);
        Resize(_sizeDelta.With(axis, length - between), OwnSize.With(axis, length));
    }

    private void Resize(Vector2 sizeDelta, Vector2 ownSize)
    {
        if (sizeDelta == _sizeDelta && ownSize == OwnSize) return;
        OwnSize = ownSize;
        Set(ref _sizeDelta, sizeDelta, sizes: true);
        if (_node.Parent is { } parent && LayoutPass.PlacesChildren(parent)) MarkLayout();
    }

    private void Set<T>(ref T field, T value, bool sizes = false) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        if (sizes) SizeChanged();
        PlaceChanged();
        _node.Redraw();
    }

    // What is not known yet cannot be known below either, so both walks end at the first rectangle that nobody has asked.
    private void SizeChanged()
    {
        if (!_isSized) return;
        _isSized = false;
        if (!_isReportDue && _node is { Components.Count: > 0, Scene: { } scene })
        {
            _isReportDue = true;
            _reportedSize = _size;
            scene.Layout.Resized(_node);
        }
        var children = _node.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Rect is var child && child._anchorMin != child._anchorMax) child.SizeChanged();
    }

    private void PlaceChanged()
    {
        if (!_isPlaced) return;
        _isPlaced = false;
        var children = _node.Children;
        for (int i = 0; i < children.Count; i++) children[i].Rect.PlaceChanged();
    }

    private void Place()
    {
        if (_isPlaced) return;
        var local = LocalMatrix;
        local.Translation = LocalPosition;
        _toWorld = _node.Parent is { } parent ? local * parent.Rect.ToWorld : local;
        _isPlaced = true;
    }
}
