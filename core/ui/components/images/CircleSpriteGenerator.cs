namespace VantorGames.Core.UI.Components;

/// <summary>Gives an image a filled circle with hard edges, made once.</summary>
public sealed class CircleSpriteGenerator(Image? targetImage, int textureSize) : Component
{
    private PixelTexture? _circleTexture;

    public SKColor ClearColor { get; init; } = SKColors.Empty;
    public SKColor CircleColor { get; init; } = SKColors.White;

    protected override void OnCreated()
    {
        _circleTexture = new("circle", textureSize, textureSize);
        int radius = textureSize / 2;
        for (int x = 0; x < textureSize; x++)
            for (int y = 0; y < textureSize; y++)
                _circleTexture[x, y] = (radius - x) * (radius - x) + (radius - y) * (radius - y) < radius * radius ? CircleColor : ClearColor;
        _circleTexture.Apply();
        targetImage?.Sprite = new(_circleTexture);
    }

    protected override void OnDestroyed()
    {
        targetImage?.Sprite = null;
        _circleTexture?.Dispose();
    }
}
