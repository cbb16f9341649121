namespace VantorGames.Engine.Layout;

/// <summary>
/// The rectangle of an object, y upwards, in layout units. Its corners hang on the anchors, which are fractions of the parent;
/// the pivot is the point that is placed, scaled and turned about.
/// </summary>
public sealed class LayoutRect
{
    private readonly Node _node;
    private Matrix3x2 _toWorld;
    private Vector2 _size;
    private bool _isPlaced;

    internal LayoutRect(Node node) => _node = node;

    public Vector2 AnchorMin { get; set => Set(ref field, value); } = new(0.5f);
    public Vector2 AnchorMax { get; set => Set(ref field, value); } = new(0.5f);
    public Vector2 Pivot { get; set => Set(ref field, value); } = new(0.5f);
    /// <summary>Where the pivot is, seen from its place between the anchors.</summary>
    public Vector2 Position { get; set => Set(ref field, value); }
    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeDelta { get; set => Set(ref field, value); } = new(100);
    /// <summary>Negative values mirror.</summary>
    public Vector2 Scale { get; set => Set(ref field, value); } = Vector2.One;
    /// <summary>Degrees against the clock.</summary>
    public float Turn { get; set => Set(ref field, value); }

    public Vector2 Size
    {
        get
        {
            Place();
            return _size;
        }
        set => SizeDelta = value - ParentSize * (AnchorMax - AnchorMin);
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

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
        SizeDelta = new(-left - right, -top - bottom);
        Position = new Vector2(left, bottom) + SizeDelta * Pivot;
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

    internal void ParentChanged() => Invalidate();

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

    private void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Invalidate();
        _node.Redraw();
    }

    private void Invalidate()
    {
        if (!_isPlaced) return;
        _isPlaced = false;
        var children = _node.Children;
        for (int i = 0; i < children.Count; i++) children[i].Rect.Invalidate();
        _node.Scene?.Layout.Moved(_node);
    }

    private void Place()
    {
        if (_isPlaced) return;
        _isPlaced = true;
        _size = ParentSize * (AnchorMax - AnchorMin) + SizeDelta;
        var local = LocalMatrix;
        local.Translation = LocalPosition;
        _toWorld = _node.Parent is { } parent ? local * parent.Rect.ToWorld : local;
    }
}
