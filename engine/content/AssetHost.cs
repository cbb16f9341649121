using System.Text.Json;

namespace VantorGames.Engine.Content;

/// <summary>
/// The server of the bundles, inside the process. The address of a bundle ends with the platform's folder and its name;
/// the manifest has the name of that folder.
/// </summary>
public sealed class AssetHost(IAssetSource source, string platform)
{
    // Hundreds of bundles take their time, so it begins before anybody asks.
    private readonly Task<byte[]> _manifest = Task.Run(() => ManifestOf(source));

    /// <summary>Nothing when the request is not for a bundle.</summary>
    public WebReply? Answer(WebRequest request)
    {
        string path = Uri.UnescapeDataString(request.Address.AbsolutePath), folder = $"/{platform}/";
        int at = path.IndexOf(folder, StringComparison.Ordinal);
        if (at < 0) return null;
        string bundle = path[(at + folder.Length)..];
        return WebReply.Answer(bundle == platform ? _manifest.Result : ContentOf(source, bundle));
    }

    internal static byte[] ManifestOf(IAssetSource source) => new BundleManifest(source.Bundles.ToDictionary(bundle => bundle,
        bundle => new BundleManifest.Entry(BundleStore.HashOf(ContentOf(source, bundle)), []))).Write();

    internal static byte[] ContentOf(IAssetSource source, string bundle) => JsonSerializer.SerializeToUtf8Bytes(source.AssetsOf(bundle));
}
