namespace VantorGames.Core.UI.Components;

/// <summary>Lets the picture of a raw image run on, round and round. Only the gallery uses it.</summary>
public sealed class RawImageScroller(RawImage image) : Component, IFrameStep
{
    /// <summary>Widths and heights of the picture in a second.</summary>
    public Vector2 Speed { get; set; } = new(0.2f, 0);

    public void Frame()
    {
        var position = image.UvPosition + Speed * Clock.Delta;
        image.UvPosition = new(position.X % 1, position.Y % 1);
    }
}

/// <summary>Lets snow drift down and sway.</summary>
public sealed class SnowLayerMover(RawImage image) : Component, IFrameStep
{
    public Vector2 Speed { get; set; } = new(2, 0.2f);
    /// <summary>How far it sways.</summary>
    public float Distance { get; set; } = 0.05f;

    public void Frame()
    {
        float time = (float)Clock.GameTime;
        image.UvPosition = new(Distance * MathF.Sin(time * Speed.X), time * Speed.Y % 1);
    }
}
