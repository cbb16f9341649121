using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;
using VantorGames.Engine.Content;
using VantorGames.Engine.Web;

namespace VantorGames.Core.Tests.AssetBundles;

public sealed class AssetBundleTests : IDisposable, IAssetSource
{
    private readonly TestLoop _game = new();
    private readonly List<string> _requests = [];
    private readonly Queue<int> _refusals = [];
    private readonly string _platform = AssetBundleUtility.GetPlatformName();

    public AssetBundleTests()
    {
        var host = new AssetHost(this, _platform);
        var web = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            ["assets.example"] = request =>
            {
                _requests.Add(request.Address.PathAndQuery.Replace($"/{_platform}/", ""));
                return _refusals.TryDequeue(out int status) ? new(WebOutcome.Refused, status, [], new Dictionary<string, string>(), $"{status}") : host.Answer(request)!;
            }
        });
        AssetBundleManager.Store = new BundleStore(this, web);
        AssetBundleManager.SetSourceAssetBundleURL("https://assets.example");
        AssetBundleManager.Initialize();
        Until(() => !AssetBundleManager.IsDownloading);
        _requests.Clear();
    }

    public IReadOnlyCollection<string> Bundles => ["town", "tavern"];

    public IReadOnlyCollection<string> AssetsOf(string bundle) => ["beer"];

    public object? Make(string bundle, string asset, Type type) => asset == "beer" ? $"{bundle}'s beer" : null;

    public void Dispose()
    {
        ContentManager.Clear();
        AssetBundleManager.ForceUnloadAllBundles();
        AssetBundleManager.Store = null;
        _game.Dispose();
    }

    [Fact]
    public void A_bundle_is_brought_once_and_stays_until_all_have_given_it_back()
    {
        Assert.Equal("town's beer", Load("town", "beer"));
        Assert.Equal("town's beer", Load("town", "beer"));
        Assert.Matches("^town\\?h=[0-9a-f]{32}$", Assert.Single(_requests));
        AssetBundleManager.UnloadAssetBundle("town");
        Assert.True(AssetBundleManager.IsAssetBundleDownloaded("town"));
        AssetBundleManager.UnloadAssetBundle("town");
        Assert.False(AssetBundleManager.IsAssetBundleDownloaded("town"));
    }

    [Theory]
    [InlineData(new[] { 503 }, 2, "town's beer")]
    [InlineData(new[] { 503, 503, 503 }, 2, "failed")]
    [InlineData(new[] { 404, 404 }, 1, "failed")]
    public void A_failed_download_is_tried_once_more_unless_there_is_no_such_bundle(int[] refusals, int requests, string result)
    {
        foreach (int status in refusals) _refusals.Enqueue(status);
        Assert.Equal(result, Load("town", "beer"));
        Assert.Equal(requests, _requests.Count);
        Assert.Equal(requests == 2, _requests[^1].Contains("&t"));
        Assert.Equal(result == "failed", AssetBundleManager.DownloadingErrors.ContainsKey("town"));

        _refusals.Clear();
        Assert.Equal("town's beer", Load("town", "beer"));
    }

    [Fact]
    public void The_last_load_for_a_target_wins()
    {
        object image = new();
        List<object?> shown = [];
        AssetBundleManager.LoadAsset<string>("town", "beer", shown.Add, image);
        AssetBundleManager.LoadAsset<string>("tavern", "beer", shown.Add, image);
        Until(() => AssetBundleManager.InProgressOperations.Count == 0);
        Assert.Equal(["tavern's beer"], shown);
    }

    [Fact]
    public void Everybody_who_waits_for_content_hears_of_it_also_when_there_is_none()
    {
        ContentIdentifier beer = new(typeof(string), "town", "beer"), wine = new(typeof(string), "town", "wine");
        string heard = "";
        ContentManager.LoadContent(beer, () => heard += "a");
        ContentManager.LoadContent(beer, () => heard += "b");
        Until(() => heard.Length == 2);
        ContentManager.LoadContent(beer, () => heard += "c");
        Assert.Equal("abc", heard);
        Assert.Equal("town's beer", ContentManager.GetContent<string>(beer));

        ContentManager.LoadContent([beer, wine], () => heard += ContentManager.HasContent([beer, wine]) ? "!" : "d");
        Until(() => heard.EndsWith('!'));
        Assert.Equal("abcd!", heard);
        Assert.Null(ContentManager.GetContent<string>(wine));
    }

    private object? Load(string bundle, string asset)
    {
        object? result = null;
        AssetBundleManager.LoadAsset<string>(bundle, asset, found => result = found, null, () => result = "failed");
        Until(() => result != null);
        return result;
    }

    private void Until(Func<bool> condition)
    {
        while (!condition())
        {
            Thread.Yield();
            _game.Frame();
        }
    }
}
