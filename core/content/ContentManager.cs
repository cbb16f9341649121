using VantorGames.Core.AssetBundles;

namespace VantorGames.Core.Content;

/// <summary>Loads assets by identifier, keeps them, and tells everybody who waits for one.</summary>
public static class ContentManager
{
    private static readonly Dictionary<ContentIdentifier, object?> Content = [];
    private static readonly Dictionary<ContentIdentifier, Action?> Waiting = [];
    private static readonly HashSet<ContentIdentifier> Loading = [];

    /// <summary>The identifier of the one data asset of a type.</summary>
    public static Func<Type, ContentIdentifier> IdentifierHelper { get; set; } = type => new(type, type.Name);

    public static void LoadContent<T>(Action? onLoad = null) => LoadContent(IdentifierHelper(typeof(T)), onLoad);

    /// <summary>The callback runs once for each identifier.</summary>
    public static void LoadContent(IReadOnlyList<ContentIdentifier>? identifiers, Action? onLoad = null)
    {
        foreach (var identifier in identifiers ?? []) LoadContent(identifier, onLoad);
    }

    /// <summary>The callback runs before this returns when the asset is there already. What could not be had is tried again.</summary>
    public static void LoadContent(ContentIdentifier identifier, Action? onLoad = null)
    {
        if (onLoad != null) Waiting[identifier] = Waiting.GetValueOrDefault(identifier) + onLoad;
        if (Content.GetValueOrDefault(identifier) != null) OnContentLoaded(identifier);
        else if (identifier.Type == null) Log.Warning("Empty AssetBundle or AssetName given!");
        else if (Loading.Add(identifier))
            AssetBundleManager.LoadAsset(identifier.AssetBundle, identifier.AssetName, identifier.Type, asset => SetContent(identifier, asset));
    }

    /// <summary>It has been asked for and the answer is known, also when there is no such asset.</summary>
    public static bool HasContent(ContentIdentifier identifier) => Content.ContainsKey(identifier);

    public static bool HasContent(IReadOnlyList<ContentIdentifier>? identifiers) => identifiers == null || identifiers.All(HasContent);

    public static bool HasContent(Type[]? types) => types == null || types.Select(IdentifierHelper).All(HasContent);

    public static bool HasContent<T>() => HasContent(IdentifierHelper(typeof(T)));

    public static T? GetContent<T>(ContentIdentifier identifier) where T : class => Content.GetValueOrDefault(identifier) as T;

    public static T? GetContent<T>() where T : class => GetContent<T>(IdentifierHelper(typeof(T)));

    /// <summary>Without an asset the identifier counts as loaded, so that nobody waits for it in vain.</summary>
    public static void SetContent(ContentIdentifier identifier, object? asset)
    {
        Loading.Remove(identifier);
        Content[identifier] = asset;
        if (asset == null) Log.Error($"Could not load AssetBundle {identifier}");
        OnContentLoaded(identifier);
    }

    public static void UnloadContent(ContentIdentifier contentIdentifier)
    {
        if (Content.Remove(contentIdentifier)) AssetBundleManager.UnloadAssetBundle(contentIdentifier.AssetBundle);
    }

    public static void UnloadContent(IEnumerable<ContentIdentifier> contentIdentifiers)
    {
        foreach (var identifier in contentIdentifiers) UnloadContent(identifier);
    }

    public static void Clear()
    {
        Content.Clear();
        Waiting.Clear();
        Loading.Clear();
    }

    private static void OnContentLoaded(ContentIdentifier identifier)
    {
        Waiting.Remove(identifier, out var waiting);
        waiting?.Invoke();
    }
}
