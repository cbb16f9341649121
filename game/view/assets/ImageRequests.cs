using System.Runtime.CompilerServices;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>An image is used for one thing after the other, and a picture that comes late must not show on the wrong one.</summary>
internal static class ImageRequests
{
    private static readonly ConditionalWeakTable<Image, object> Latest = [];

    /// <summary>
    /// The image now waits for another picture. What this returns puts it there, as often as it has a better one, until something else
    /// is expected.
    /// </summary>
    public static Action<Sprite?> Expect(this Image? image)
    {
        if (image == null) return _ => { };
        // A tinted image that has never had a picture would be a plate.
        image.Sprite ??= SpriteProvider.DefaultSprite;
        object request = new();
        Latest.AddOrUpdate(image, request);
        return sprite =>
        {
            if (sprite != null && !image.IsGone && Latest.TryGetValue(image, out var latest) && latest == request) image.Sprite = sprite;
        };
    }
}
