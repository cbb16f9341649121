using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>All pictures of one bundle of items.</summary>
/// <param name="IDs">Each stands at the same place as its picture.</param>
public sealed record ItemSpriteMapping(ItemIdentifier[] IDs, Sprite[] Sprites);

/// <summary>
/// The pictures of items. They come in bundles, one for each class and kind; the first item that is wanted brings all of its bundle.
/// </summary>
public static partial class ItemSprites
{
    private const string ItemPathRoot = "items/", MappingSuffix = "Mapping";

    private static readonly Dictionary<ItemIdentifier, Sprite> ItemCache = [];
    private static readonly HashSet<string> LoadedBundles = [];
    /// <summary>What waits for the bundles that are on their way.</summary>
    private static readonly Dictionary<string, List<Action>> RequestedItemBundles = [];

    public static int CachedItemCount => ItemCache.Count;
    /// <summary>How many wait for each bundle that is on its way.</summary>
    public static IEnumerable<(string Bundle, int Count, bool IsDownloading)> WaitingCounts => RequestedItemBundles.Select(static entry =>
        (entry.Key, entry.Value.Count, AssetBundleManager.DownloadingBundles.Contains(ItemPathRoot + entry.Key + ContentIdentifierHelper.Suffix)));

    public static bool IsCached(ItemIdentifier id) => ItemCache.ContainsKey(id);

    public static void LoadItem(Image image, ItemIdentifier id) => LoadItem(image.Expect(), id);

    /// <summary>Painted for a place of this size, where the picture of a slot would be blurred.</summary>
    public static Sprite Large(ItemIdentifier id, int size) =>
        id.IsInvalid ? SpriteProvider.DefaultSprite : Artwork.Get(ItemPathRoot + GetItemBundleName(id), Artwork.Sized(id.ToString(), size));

    public static void LoadGem(Image image, int gemIndex) => LoadItem(image, new ItemIdentifier(ItemType.Gem, gemIndex));

    /// <summary>The action gets the picture at once when it is there, otherwise as soon as it comes.</summary>
    public static void LoadItem(Action<Sprite> action, ItemIdentifier id)
    {
        if (id.IsInvalid) action(SpriteProvider.DefaultSprite);
        else if (ItemCache.TryGetValue(id, out var sprite)) action(sprite);
        else if (GetItemBundleName(id) is { Length: > 0 } name) LoadItemsInBundle(name, () => action(Find(id, name)));
        else
        {
            Log.Error($"No item bundle found for {id}");
            action(SpriteProvider.DefaultSprite);
        }
    }

    /// <summary>The callback runs when all of the bundle is there, or when it cannot be had.</summary>
    public static void LoadItemsInBundle(string bundleName, Action? callback = null)
    {
        if (LoadedBundles.Contains(bundleName))
        {
            callback?.Invoke();
            return;
        }
        if (RequestedItemBundles.TryGetValue(bundleName, out var waiting))
        {
            if (callback != null) waiting.Add(callback);
            return;
        }
        RequestedItemBundles[bundleName] = callback == null ? [] : [callback];
        string suffix = ContentIdentifierHelper.Suffix, bundle = ItemPathRoot + bundleName + suffix;
        AssetBundleManager.LoadAsset<ItemSpriteMapping>(bundle, bundleName + MappingSuffix + suffix,
            mapping => CacheMappedSprites(mapping, bundleName, bundle));
    }

    /// <summary>Forgets everything, also what is on its way.</summary>
    public static void Reset()
    {
        ItemCache.Clear();
        LoadedBundles.Clear();
        RequestedItemBundles.Clear();
    }

    private static void CacheMappedSprites(ItemSpriteMapping? mapping, string name, string bundle)
    {
        if (!RequestedItemBundles.Remove(name, out var waiting)) return;
        if (mapping?.IDs == null || mapping.Sprites?.Length != mapping.IDs.Length) Log.Error("item sprite mapping is null/damaged");
        else
        {
            for (int i = 0; i < mapping.IDs.Length; i++) ItemCache[mapping.IDs[i]] = mapping.Sprites[i];
            LoadedBundles.Add(name);
            // The pictures stay; only the way to them is given up.
            AssetBundleManager.ForeUnloadBundle(bundle);
        }
        foreach (var callback in waiting) callback();
    }

    private static Sprite Find(ItemIdentifier id, string bundle)
    {
        if (ItemCache.TryGetValue(id, out var sprite)) return sprite;
        Log.Error($"ItemSpriteMapping '{bundle}{MappingSuffix}' does not contain requested item {id}");
        return SpriteProvider.DefaultSprite;
    }
}
