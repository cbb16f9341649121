namespace VantorGames.Core.AssetBundles;

public static partial class AssetBundleManager
{
    private static readonly HashSet<string> Downloading = [];
    private static readonly Dictionary<string, string> Errors = [];

    public static IReadOnlyCollection<string> DownloadingBundles => Downloading;
    public static bool IsDownloading => Downloading.Count > 0;
    /// <summary>The last error of each bundle that did not come.</summary>
    public static IReadOnlyDictionary<string, string> DownloadingErrors => Errors;

    /// <summary>Of the first download that has begun to arrive, from 0 to 1.</summary>
    public static float DownloadProgress
    {
        get
        {
            var downloads = Operations.OfType<AssetBundleDownloadFromWebOperation>().Select(download => download.Progress);
            return IsDownloading ? downloads.FirstOrDefault(progress => progress > 0) : 1;
        }
    }

    /// <summary>The bundle, or something that it needs, did not come and is not tried again.</summary>
    internal static bool HasFailed(string name) => IsLost(name) || (Manifest?.NeedsOf(name).Any(IsLost) ?? false);

    private static bool IsLost(string name) => Errors.ContainsKey(name) && !Downloading.Contains(name);

    private static void Download(string name, string address)
    {
        if (Store == null)
        {
            Errors[name] = "There is no source of bundles.";
            return;
        }
        Downloading.Add(name);
        Add(new AssetBundleDownloadFromWebOperation(name, address, Store.Fetch(name, new Uri(address), Manifest?.HashOf(name) ?? 0, Advance)));
    }

    internal static void Finish(AssetBundleDownloadFromWebOperation operation)
    {
        var (name, address, download) = (operation.AssetBundleName, operation.Address, operation.Download);
        Downloading.Remove(name);
        string error = download.Error;
        if (error.Length == 0 && !Accept(name, download.Content)) error = $"{name} is not a valid asset bundle.";
        if (error.Length == 0)
        {
            Errors.Remove(name);
            return;
        }
        bool isFirst = !Errors.ContainsKey(name);
        string text = Errors[name] = $"{address.Replace(BaseDownloadingURL, "").CutOffAt("?h=")}: {error}";
        if (download.IsMissing)
        {
            Fail($"No retry for '{address}' - error 404");
            HZAnalytics.SendErrorEvent(LogLevel.Error, text);
            return;
        }
        Warn($"DL from '{address}' failed - retrying...");
        HZAnalytics.NewWarningEvent("Asset Download failed", address);
        Store?.Forget(name);
        // The time makes every cache on the way ask anew.
        if (isFirst) Download(name, $"{address}&t{UnixTimestamp.UtcSecondsHex}");
    }
}
