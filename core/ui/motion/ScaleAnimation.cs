namespace VantorGames.Core.UI.Components;

/// <summary>Grows and shrinks, wider and higher in turn. Only the gallery uses it.</summary>
public sealed class ScaleAnimation : Component, IFrameStep
{
    private Vector2 _size;

    /// <summary>How much it grows at most, as shares of its own size.</summary>
    public Vector2 ScaleFactor { get; set; } = new(2);
    public float ScaleSpeed { get; set; } = 1;

    public void Frame()
    {
        float time = (float)Clock.RealTime * ScaleSpeed;
        Rect.Size = _size * (Vector2.One + (new Vector2(0.5f) + 0.5f * new Vector2(MathF.Sin(time), MathF.Cos(time))) * ScaleFactor);
    }

    protected override void OnCreated() => _size = Rect.Size;
}
