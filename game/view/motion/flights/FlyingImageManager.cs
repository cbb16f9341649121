using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Makes the flying images and lends them out again. One that is hidden under way never arrives.</summary>
public sealed class FlyingImageManager : SingletonBehaviour<FlyingImageManager>, IFrameStep
{
    private readonly Pool<FlyingImage> _pool;

    public FlyingImageManager() => _pool = new(() => new FlyingImage(), Prepare, image => image.Shown = false);

    /// <summary>They fly over everything on it, and start in its middle.</summary>
    public required Node Screen { get; set; }

    /// <summary>The start offset that lets an image begin at a place of the window.</summary>
    public static Vector2 OffsetOf(Vector2 place) => Instance?.Screen.Rect is { } screen ? screen.WorldToLocal(place) - screen.Center : default;

    public static FlyingImage? Create(Vector2 goalPosition, float speed, float size, Action? onDone = null, Vector2 startOffset = default,
        Action<FlyingImage, float, float>? onAnimationUpdate = null) =>
        Create(goalPosition, speed, new Vector2(size), onDone, startOffset, onAnimationUpdate);

    /// <inheritdoc cref="FlyingImage.FlyTowards"/>
    /// <returns>The image, which still needs its sprite; nothing where nothing can fly.</returns>
    public static FlyingImage? Create(Vector2 goalPosition, float speed, Vector2 size, Action? onDone = null, Vector2 startOffset = default,
        Action<FlyingImage, float, float>? onAnimationUpdate = null)
    {
        if (Instance is not { } manager) return null;
        var image = manager._pool.Get();
        (image.Rect.SizeDelta, image.Rect.Position) = (size, startOffset);
        image.FlyTowards(goalPosition, speed, Arrive, onAnimationUpdate);
        return image;

        void Arrive()
        {
            onDone?.Invoke();
            manager._pool.Return(image);
        }
    }

    public void Frame()
    {
        var flying = _pool.InstancesInUse;
        for (int i = flying.Count - 1; i >= 0; i--)
            if (!flying[i].IsShown) _pool.Return(flying[i]);
    }

    private void Prepare(FlyingImage image)
    {
        Screen.AddChild(image);
        image.Node.ToFront();
        (image.Rect.Pivot, image.Bow, image.TrailWidthMultiplier) = (new(0.5f), 0, 1);
        (image.Image.Sprite, image.Image.Color, image.Image.Rect.Turn) = (null, SKColors.White, 0);
    }
}
