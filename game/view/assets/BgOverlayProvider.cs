/*
 * Puts animated films into a container in front of a background, chosen by the names in the
 * background's ContentIdentifier. SetupOverlay empties the container, adds a built-in film for
 * certain places and then the one from the background's own bundle, if that bundle is marked for
 * it. AddFilm makes the node at once and Show fills it when the pictures are there, so films are
 * stacked in the order of the calls, not of the loading. Built-in films start their own loading,
 * while a bundled one is only fetched and has to be loaded beforehand.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What moves in front of a background: some places have something of their own, and some bundles bring it along.</summary>
public static class BgOverlayProvider
{
    private const string OverlaySuffix = "-ol", ShadowPortal = "location68";
    private const float SecondsPerPicture = 0.1f;

    /// <summary>The clockwork on the beam above the options.</summary>
    public static ContentIdentifier OptionsOverlay => BuiltIn("optionsoverlay");
    /// <summary>The swallows over the arena.</summary>
    private static ContentIdentifier ArenaOverlay => BuiltIn("arenaoverlay");
    private static string QualitySuffix => ContentIdentifierHelper.Suffix;

    /// <summary>
    /// The quality suffix comes after the mark: "arenadaybackground-ol" counts, and with smaller
    /// pictures "arenadaybackground-ol_sd".
    /// </summary>
    public static bool HasBundledOverlay(ContentIdentifier identifier) =>
        identifier.AssetBundle.EndsWith(OverlaySuffix + QualitySuffix, StringComparison.Ordinal);

    /// <summary>To be loaded together with the background.</summary>
    public static ContentIdentifier GetOverlayIdentifier(ContentIdentifier backgroundId) =>
        new(typeof(BackgroundOverlay), backgroundId.AssetBundle, backgroundId.AssetName + OverlaySuffix);

    public static void SetupOverlay(ContentIdentifier identifier, Node container)
    {
        ClearOverlay(container);
        SetBuiltInOverlay(identifier.AssetName, container);
        if (HasBundledOverlay(identifier)) SetOverlay(container, ContentManager.GetContent<BackgroundOverlay>(GetOverlayIdentifier(identifier)));
    }

    /// <summary>
    /// Goes by the asset name, and the first match wins, so renaming a background can cost it its
    /// film. "location_portal_1" gets the portal and "arena_night" the swallows. The shadow portal
    /// is compared as a whole name, with and without suffix, because its number alone could be part
    /// of another. Other names add no node.
    /// </summary>
    public static void SetBuiltInOverlay(string assetName, Node container)
    {
        if (assetName.Contains("_portal_", StringComparison.Ordinal) || assetName is ShadowPortal or ShadowPortal + "_sd")
            LoadBluePortalAnimation(AddFilm(container));
        else if (assetName.Contains("arena_", StringComparison.Ordinal)) Load(AddFilm(container), ArenaOverlay);
        else if (assetName.Contains("bg_options", StringComparison.Ordinal)) Load(AddFilm(container), OptionsOverlay);
    }

    /// <summary>Above what is in the container already.</summary>
    public static SpriteFrameAnimation? SetOverlay(Node overlayContainer, BackgroundOverlay? template)
    {
        // Without pictures no node is added, and the caller gets null instead of a film.
        if (template is not { Overlay.Length: > 0 }) return null;
        var film = AddFilm(overlayContainer);
        Show(film, template.Overlay);
        return film;
    }

    public static void ClearOverlay(Node container)
    {
        // The copy is needed because destroying a child may change the list that is being walked.
        // Whatever else lies in the container goes too, so it should hold overlays only.
        foreach (var child in container.Children.ToArray()) child.Destroy();
    }

    public static void LoadBluePortalAnimation(SpriteFrameAnimation portal) => ContentManager.LoadContent<AnimatedOverlaySprites>(
        () => Show(portal, ContentManager.GetContent<AnimatedOverlaySprites>()?.BluePortalFrameSprites));

    private static ContentIdentifier BuiltIn(string name) =>
        new(typeof(BackgroundOverlay), $"locations{QualitySuffix}/{name}{QualitySuffix}", name + QualitySuffix);

    private static void Load(SpriteFrameAnimation film, ContentIdentifier overlay) =>
        ContentManager.LoadContent(overlay, () => Show(film, ContentManager.GetContent<BackgroundOverlay>(overlay)?.Overlay));

    private static void Show(SpriteFrameAnimation film, Sprite[]? frames)
    {
        // Loading may end after ClearOverlay has destroyed the film. A film whose set is missing
        // or empty stays as it is.
        if (film.IsGone || frames is not { Length: > 0 }) return;
        film.AnimationSprites = frames;
        film.PlayFromStart();
        film.Node.Get<Image>()!.AsPainted();
    }

    /// <summary>It has no pictures yet. They lie where they were painted, seen from the middle of the container.</summary>
    private static SpriteFrameAnimation AddFilm(Node container)
    {
        var picture = new Image();
        container.AddChild(picture);
        return picture.Node.Add(new SpriteFrameAnimation { TimePerSprite = SecondsPerPicture });
    }
}
