using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lets what the player has won fly to where it belongs. An image whose screen is left under way never arrives.</summary>
public sealed class FlyingImageManager : SingletonBehaviour<FlyingImageManager>, IFrameStep
{
    private readonly Pool<FlyingImage> _pool;

    public FlyingImageManager() => _pool = new(() => new FlyingImage(), Prepare, image => image.Node.SetActive(false));

    /// <summary>They fly over everything on it, and start in its middle.</summary>
    public required Node Screen { get; set; }

    /// <inheritdoc cref="FlyingImage.FlyTowards"/>
    /// <returns>The image, which still needs its sprite; nothing where nothing can fly.</returns>
    public static FlyingImage? Create(Vector2 goal, float speed, Vector2 size, Action? onDone = null, Vector2 startOffset = default,
        Action<FlyingImage, float, float>? onStep = null)
    {
        if (Instance is not { } manager) return null;
        var image = manager._pool.Get();
        (image.Rect.SizeDelta, image.Rect.Position) = (size, startOffset);
        image.FlyTowards(goal, speed, Arrive, onStep);
        return image;

        void Arrive()
        {
            onDone?.Invoke();
            manager._pool.Return(image);
        }
    }

    public void Frame()
    {
        if (!_pool.HasInstancesInUse) return;
        foreach (var image in _pool.GetInstancesInUse())
            if (!image.IsShown) _pool.Return(image);
    }

    private void Prepare(FlyingImage image)
    {
        Screen.AddChild(image);
        image.Node.ToFront();
        image.Rect.Pivot = new(0.5f);
        image.Image.Color = SKColors.White;
    }
}
