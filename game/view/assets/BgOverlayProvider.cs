using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What moves in front of a background: some places have something of their own, and some bundles bring it along.</summary>
public static class BgOverlayProvider
{
    private const string OverlaySuffix = "-ol", ShadowPortal = "location68";

    public static bool HasBundledOverlay(ContentIdentifier identifier) =>
        identifier.AssetBundle.EndsWith(OverlaySuffix + ContentIdentifierHelper.Suffix, StringComparison.Ordinal);

    /// <summary>To be loaded together with the background.</summary>
    public static ContentIdentifier GetOverlayIdentifier(ContentIdentifier backgroundId) =>
        new(typeof(BackgroundOverlay), backgroundId.AssetBundle, backgroundId.AssetName + OverlaySuffix);

    public static void SetupOverlay(ContentIdentifier identifier, Node container)
    {
        ClearOverlay(container);
        SetBuiltInOverlay(identifier.AssetName, container);
        if (HasBundledOverlay(identifier)
            && ContentManager.GetContent<BackgroundOverlay>(GetOverlayIdentifier(identifier)) is { Overlay.Length: > 0 } overlay)
            Show(Play(container), overlay.Overlay);
    }

    public static void SetBuiltInOverlay(string assetName, Node container)
    {
        if (assetName.Contains("_portal_", StringComparison.Ordinal) || assetName is ShadowPortal or ShadowPortal + "_sd")
            LoadBluePortalAnimation(Play(container));
    }

    public static void ClearOverlay(Node container)
    {
        foreach (var child in container.Children.ToArray()) child.Destroy();
    }

    public static void LoadBluePortalAnimation(SpriteFrameAnimation portal) => ContentManager.LoadContent<AnimatedOverlaySprites>(() =>
    {
        if (portal.IsGone || ContentManager.GetContent<AnimatedOverlaySprites>() is not { } overlays) return;
        Show(portal, overlays.BluePortalFrameSprites);
    });

    private static void Show(SpriteFrameAnimation film, Sprite[] frames)
    {
        film.AnimationSprites = frames;
        film.CurrentAnimationFrame = 0;
        film.Node.Get<Image>()!.AsPainted();
    }

    /// <summary>A film in the middle of the container, as large as it was painted.</summary>
    private static SpriteFrameAnimation Play(Node container)
    {
        var picture = new Image();
        container.AddChild(picture);
        return picture.Node.Add(new SpriteFrameAnimation { TimePerSprite = 0.1f });
    }
}
