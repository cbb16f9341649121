namespace VantorGames.Core.AssetBundles;

public static partial class AssetBundleManager
{
    /// <param name="loadAction">Gets the asset, or nothing when there is none. Without a failure action it also hears of a missing bundle.</param>
    /// <param name="target">What the asset is for: an earlier load for the same is dropped.</param>
    public static AssetBundleLoadAssetOperationFull LoadAsset(
        string assetBundle, string assetName, Type type, Action<object?> loadAction, object? target = null, Action? loadNotSuccessfullAction = null)
    {
        Log(AssetBundleLogType.Info, $"Loading {assetName} from {assetBundle} bundle");
        if (target != null) Operations.RemoveAll(operation => operation is AAssetBundleLoadAssetOperation earlier && earlier.Target == target);
        LoadAssetBundle(assetBundle);
        var operation = new AssetBundleLoadAssetOperationFull
        {
            AssetBundle = assetBundle,
            AssetName = assetName,
            Type = type,
            LoadAction = loadAction,
            LoadNotSuccessfullAction = loadNotSuccessfullAction,
            Target = target
        };
        Add(operation);
        operation.Begin();
        return operation;
    }

    public static void LoadAsset<T>(
        string assetBundle, string assetName, Action<T?> loadAction, object? target = null, Action? loadNotSuccessfullAction = null)
        where T : class => LoadAsset(assetBundle, assetName, typeof(T), asset => loadAction(asset as T), target, loadNotSuccessfullAction);

    /// <param name="assetPath">The bundle, a slash and the name of the asset; without a slash, the name of both.</param>
    public static void LoadAsset<T>(string assetPath, Action<T?> loadAction, object? target = null, Action? loadNotSuccessfullAction = null)
        where T : class
    {
        int slash = assetPath.LastIndexOf('/');
        LoadAsset(slash < 0 ? assetPath : assetPath[..slash], assetPath[(slash + 1)..], loadAction, target, loadNotSuccessfullAction);
    }

    public static void LoadSprite(string assetBundle, string assetName, Image image) => LoadAsset<Sprite>(assetBundle, assetName, sprite =>
    {
        if (sprite != null && !image.IsGone) image.Sprite = sprite;
    }, image);

    /// <summary>Puts one picture of a sheet on an image, or none when the sheet has none of this name.</summary>
    public static void LoadSprite(string assetBundle, string assetName, string subAssetName, Image image, Action? postLoadAction = null) =>
        LoadSubSprites(assetBundle, assetName, sprites =>
        {
            if (!image.IsGone) image.Sprite = Array.Find(sprites, sprite => sprite.Name == subAssetName);
            postLoadAction?.Invoke();
        });

    /// <summary>A level is a tree of objects. It takes the place of all in the scene that is not kept, or comes on top of it.</summary>
    public static AAssetBundleLoadOperation LoadLevelAsync(string assetBundleName, string levelName, bool isAdditive) =>
        LoadAsset(assetBundleName, levelName, typeof(Node), asset =>
        {
            if (asset is not Node level) return;
            var root = GameLoop.Current.Scene.Root;
            foreach (var old in root.Children.Where(node => !isAdditive && !node.IsKept).ToArray()) old.Destroy();
            root.AddChild(level);
        });

    /// <summary>All pictures of a bundle.</summary>
    public static void LoadSubSprites(string assetBundle, string assetName, Action<Sprite[]> loadAction)
    {
        Log(AssetBundleLogType.Info, $"Loading {assetName} from {assetBundle} bundle");
        LoadAssetBundle(assetBundle,
            bundle => GameLoop.Current.Await(bundle.LoadAllSprites(), sprites => loadAction(sprites.Result)),
            () => loadAction([]));
    }
}
