/*
 * Puts the static AssetBundleManager and ContentManager to work on a dictionary of objects,
 * without a network. The constructor builds a store whose requests end in a local handler; that
 * notes each one, then answers with a test's manifest, a queued refusal or the AssetHost. Objects
 * come out through Make, which also notes what was taken. As the managers are static, a test must
 * dispose of this before another one begins.
 */
using System.Collections.Concurrent;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;
using VantorGames.Engine.Content;
using VantorGames.Engine.Web;

namespace VantorGames.Core.Tests;

/// <summary>A running game whose bundles hold what the test puts there, by "bundle/asset".</summary>
internal sealed class TestBundles : IDisposable, IAssetSource
{
    private readonly string _platform = AssetBundleUtility.GetPlatformName();
    /// <summary>
    /// While this is null, requests for the manifest are answered by the host like others.
    /// </summary>
    private byte[]? _manifest;

    public TestBundles()
    {
        var host = new AssetHost(this, _platform);
        // The store has to be set before Initialize, which loads the manifest through it. Settle
        // waits for that load, and clearing Requests afterwards leaves a test only the requests it
        // caused itself.
        AssetBundleManager.Store = new BundleStore(this, new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            ["assets.example"] = request =>
            {
                // Without the platform's folder a request reads like "town?h=...".
                Requests.Add(request.Address.PathAndQuery.Replace($"/{_platform}/", ""));
                // A test's own manifest is answered before the refusals are looked at, so it does
                // not use one up.
                if (_manifest != null && request.Address.AbsolutePath.EndsWith(_platform, StringComparison.Ordinal))
                    return WebReply.Answer(_manifest);
                return Refusals.TryDequeue(out int status)
                    ? new(WebOutcome.Refused, status, [], new Dictionary<string, string>(), $"{status}")
                    : host.Answer(request)!;
            }
        }));
        AssetBundleManager.SetSourceAssetBundleURL("https://assets.example");
        AssetBundleManager.Initialize();
        Game.Settle();
        Requests.Clear();
    }

    public TestStage Game { get; } = new();
    public Dictionary<string, object> Assets { get; } = [];
    public List<string> Requests { get; } = [];
    /// <summary>The assets that were taken from bundles, in their order.</summary>
    public ConcurrentQueue<string> Taken { get; } = [];
    /// <summary>The states with which the next requests are refused.</summary>
    public Queue<int> Refusals { get; } = [];

    public IReadOnlyCollection<string> Bundles => ["town", "tavern"];

    /// <summary>
    /// The slash belongs to the comparison: without it "town" would also take the assets of a
    /// bundle named "townhall".
    /// </summary>
    public IReadOnlyCollection<string> AssetsOf(string bundle) =>
    [
        .. Assets.Keys.Where(name => name.StartsWith(bundle + "/", StringComparison.Ordinal))
    ];

    /// <summary>Loads another manifest.</summary>
    public void Serve(Dictionary<string, BundleManifest.Entry> manifest)
    {
        _manifest = new BundleManifest(manifest).Write();
        AssetBundleManager.Initialize();
        Game.Settle();
    }

    public object? Make(string bundle, string asset, Type type)
    {
        Taken.Enqueue($"{bundle}/{asset}");
        // A Task among the assets stands for a slow one: Make blocks until the test completes it.
        // A name that is not there gives null.
        return Assets.GetValueOrDefault($"{bundle}/{asset}") is var found && found is Task<object> slow ? slow.Result : found;
    }

    /// <summary>
    /// The content goes before the bundles, and the game last, since the managers are still used
    /// until then.
    /// </summary>
    public void Dispose()
    {
        ContentManager.Clear();
        AssetBundleManager.ForceUnloadAllBundles();
        AssetBundleManager.Store = null;
        Game.Dispose();
    }
}
