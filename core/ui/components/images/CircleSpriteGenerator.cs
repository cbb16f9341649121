/*
 * Draws a circle into a square texture at creation, hands it to the target image as a sprite, and
 * takes it back and disposes the texture at the end.
 */
namespace VantorGames.Core.UI.Components;

/// <summary>Gives an image a filled circle with hard edges, made once. Only the gallery uses it.</summary>
public sealed class CircleSpriteGenerator(Image? targetImage, int textureSize) : Component
{
    private Sprite? _circleSprite;

    public SKColor ClearColor { get; init; } = SKColors.Empty;
    public SKColor CircleColor { get; init; } = SKColors.White;

    protected override void OnCreated()
    {
        var texture = new PixelTexture("circle", textureSize, textureSize);
        int radius = textureSize / 2;
        // Compares squared distances, strictly: at size 4 the radius is 2, so pixel (1,1) with 2 <
        // 4 is filled and (0,2) with 4 stays clear.
        for (int x = 0; x < textureSize; x++)
            for (int y = 0; y < textureSize; y++)
                texture[x, y] = (radius - x) * (radius - x) + (radius - y) * (radius - y) < radius * radius ? CircleColor : ClearColor;
        texture.Apply();
        _circleSprite = new(texture);
        targetImage?.Sprite = _circleSprite;
    }

    protected override void OnDestroyed()
    {
        // The image lets go of the sprite before its texture is disposed.
        targetImage?.Sprite = null;
        _circleSprite?.Texture.Dispose();
    }
}
