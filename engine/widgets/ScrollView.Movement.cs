namespace VantorGames.Engine.Widgets;

public partial class ScrollView
{
    private const float SpringSpeed = 12, DecelerationRate = 0.135f, SlowestSpeed = 1;
    // Places far down a long content carry this much rounding.
    private const float Tolerance = 0.05f;

    private Vector2 _seenContent, _seenPosition = new(float.NaN), _seenSize;

    /// <summary>From 0 at the left and the bottom to 1. Where everything fits, it is at the left and the top.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var (hidden, start) = (HiddenSize, Viewport.Rect.Min - ContentArea.Min);
            return new(hidden.X > Tolerance ? start.X / hidden.X : 0, hidden.Y > Tolerance ? start.Y / hidden.Y : 1);
        }
        set
        {
            Node.Scene?.Layout.Run();
            var move = Viewport.Rect.Min - ContentArea.Min - Vector2.Max(HiddenSize, Vector2.Zero) * value;
            if (HiddenSize.X <= Tolerance) move.X = 0;
            if (HiddenSize.Y <= Tolerance) move.Y = Overhang.Y;
            // What is put in its place stays there, also when it has just been thrown.
            Velocity = new(Math.Abs(move.X) > Tolerance ? 0 : Velocity.X, Math.Abs(move.Y) > Tolerance ? 0 : Velocity.Y);
            SetContentAnchoredPosition(Content.Rect.Position + move);
        }
    }

    public float HorizontalNormalizedPosition { get => NormalizedPosition.X; set => NormalizedPosition = NormalizedPosition with { X = value }; }
    /// <summary>1 is the top.</summary>
    public float VerticalNormalizedPosition { get => NormalizedPosition.Y; set => NormalizedPosition = NormalizedPosition with { Y = value }; }

    public virtual void LateFrame()
    {
        if (!_isPlaced) NormalizedPosition = new(0, 1);
        float seconds = Clock.UnscaledDelta;
        if (_isDragged && seconds > 0)
            Velocity = Vector2.Lerp(Velocity, (Content.Rect.Position - _seenContent) / seconds, 1 - MathF.Exp(-15 * seconds));
        else if (!_isDragged) Glide(seconds);
        _seenContent = Content.Rect.Position;
        Report();
    }

    /// <summary>Moves as little as brings the object into view.</summary>
    public void Reveal(Node node)
    {
        Node.Scene?.Layout.Run();
        var (area, view) = (Seen(node.Rect), Viewport.Rect);
        var move = Vector2.Max(view.Min - area.Min, Vector2.Zero) + Vector2.Min(view.Max - area.Max, Vector2.Zero);
        if (move == Vector2.Zero) return;
        Velocity = Vector2.Zero;
        SetContentAnchoredPosition(Content.Rect.Position + Allowed(move));
    }

    private Vector2 HiddenSize => ContentArea.Max - ContentArea.Min - Viewport.Rect.Size;

    private (Vector2 Min, Vector2 Max) ContentArea => Seen(Content.Rect);

    /// <summary>What would bring the content back to its ends.</summary>
    private Vector2 Overhang
    {
        get
        {
            var (area, view) = (ContentArea, Viewport.Rect);
            var (atStart, atEnd) = (view.Min - area.Min, view.Max - area.Max);
            var fits = HiddenSize;
            float x = fits.X <= Tolerance || atStart.X < 0 ? atStart.X : Math.Max(atEnd.X, 0);
            float y = fits.Y <= Tolerance || atEnd.Y > 0 ? atEnd.Y : Math.Min(atStart.Y, 0);
            return Allowed(new(Math.Abs(x) > Tolerance ? x : 0, Math.Abs(y) > Tolerance ? y : 0));
        }
    }

    /// <summary>The area of a rectangle, seen from the pivot of the viewport.</summary>
    private (Vector2 Min, Vector2 Max) Seen(LayoutRect rect)
    {
        var (a, b) = (Viewport.Rect.WorldToLocal(rect.LocalToWorld(rect.Min)), Viewport.Rect.WorldToLocal(rect.LocalToWorld(rect.Max)));
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }

    private Vector2 Allowed(Vector2 move) => new(Horizontal ? move.X : 0, Vertical ? move.Y : 0);

    /// <summary>The farther it is pulled out, the less it follows.</summary>
    private static float Stretched(float over, float room) => room <= 0 ? 0 : over * room / (room + Math.Abs(over) * 2);

    private void Glide(float seconds)
    {
        var over = Movement == ScrollMovement.Unrestricted ? Vector2.Zero : Overhang;
        if (over == Vector2.Zero && Velocity == Vector2.Zero) return;
        var velocity = Velocity;
        var move = new Vector2(Glide(ref velocity.X, over.X, seconds), Glide(ref velocity.Y, over.Y, seconds));
        Velocity = velocity;
        SetContentAnchoredPosition(Content.Rect.Position + Allowed(move));
        if (Movement == ScrollMovement.Clamped) SetContentAnchoredPosition(Content.Rect.Position + Overhang);
    }

    private float Glide(ref float velocity, float over, float seconds)
    {
        if (over != 0)
        {
            // A spring that comes to rest without swinging, solved exactly, so that a slow frame cannot throw it.
            float pull = velocity - SpringSpeed * over, fading = MathF.Exp(-SpringSpeed * seconds), rest = (pull * seconds - over) * fading;
            velocity = (velocity - SpringSpeed * pull * seconds) * fading;
            if (Movement == ScrollMovement.Elastic && Math.Abs(rest) > 0.5f) return rest + over;
            velocity = 0;
            return over;
        }
        velocity = HasInertia ? velocity * MathF.Pow(DecelerationRate, seconds) : 0;
        if (Math.Abs(velocity) < SlowestSpeed) velocity = 0;
        return velocity * seconds;
    }

    private void Report()
    {
        var (position, hidden) = (NormalizedPosition, HiddenSize);
        if (position == _seenPosition && hidden == _seenSize) return;
        bool hasMoved = position != _seenPosition;
        (_seenPosition, _seenSize) = (position, hidden);
        Show(HorizontalBar, Axis.Horizontal, position, hidden);
        Show(VerticalBar, Axis.Vertical, position, hidden);
        if (hasMoved) Changed.Raise(position);
    }
}
