/*
 * Tracks which bundles are on their way and which have failed. Download marks a name and adds an
 * operation; once that is done, ProcessFinishedOperation removes the mark and then clears the
 * error, gives up or starts a second try. Waiting loads learn from HasFailed, which weighs both
 * collections, whether to go on.
 */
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
            // Progress of 0, 0.4 and 0.7 gives 0.4; while none has begun it is 0.
            return IsDownloading ? downloads.FirstOrDefault(progress => progress > 0) : 1;
        }
    }

    public static string? GetError(string name) => Errors.GetValueOrDefault(name);

    public static bool HasError(string name) => Errors.ContainsKey(name);

    /// <summary>The bundle, or something that it needs, did not come and is not tried again.</summary>
    internal static bool HasFailed(string name) => IsLost(name) || (AssetBundleManifestObject?.NeedsOf(name).Any(IsLost) ?? false);

    /// <summary>
    /// During a second try the name has an error and is also in Downloading, so it is not lost yet.
    /// </summary>
    private static bool IsLost(string name) => HasError(name) && !Downloading.Contains(name);

    private static void Download(string name, string address)
    {
        if (Store == null)
        {
            // The name never enters Downloading, so it counts as lost at once and waiting loads
            // end.
            Errors[name] = "There is no source of bundles.";
            return;
        }
        Downloading.Add(name);
        Add(new AssetBundleDownloadFromWebOperation(name, address, Store.Fetch(name, new Uri(address), HashOf(name), Advance)));
    }

    internal static void ProcessFinishedOperation(AAssetBundleDownloadOperation operation)
    {
        var (name, address, error) = (operation.AssetBundleName, operation.GetSourceURL(), operation.Error);
        // Must come before the retry below, which adds the name again.
        Downloading.Remove(name);
        if (error.Length == 0)
        {
            Errors.Remove(name);
            return;
        }
        // Must be read before the next line writes the error. The first failure finds none and is
        // tried again; the second finds one and is final.
        bool isFirst = !HasError(name);
        string text = Errors[name] = $"{address.Replace(BaseDownloadingURL, "").CutOffAt("?h=")}: {error}";
        if (operation.IsMissing)
        {
            Log(AssetBundleLogType.Error, $"No retry for '{address}' - error 404");
            HZAnalytics.SendErrorEvent(LogLevel.Error, text);
            return;
        }
        Log(AssetBundleLogType.Warning, $"DL from '{address}' failed - retrying...");
        HZAnalytics.NewWarningEvent("Asset Download failed", address);
        Store?.Forget(name);
        // The time makes every cache on the way ask anew.
        if (isFirst) Download(name, $"{address}&t{UnixTimestamp.UtcSecondsHex}");
    }
}
