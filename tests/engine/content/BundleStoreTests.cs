/*
 * Checks that BundleStore asks the web only when its folder does not hold content with the wanted
 * hash. The class is itself the asset source from which AssetHost builds the bytes of the bundle,
 * and a LocalWeb hands these bytes out and counts the requests.
 */
using VantorGames.Engine.Content;
using VantorGames.Engine.Web;

namespace VantorGames.Engine.Tests.Content;

public sealed class BundleStoreTests : IDisposable, IAssetSource
{
    private readonly TestStage _stage = new();
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly byte[] _content;
    private int _requests;

    public BundleStoreTests() => _content = new AssetHost(this, "Linux").Answer(new WebRequest(new Uri("https://assets.example/Linux/town")))!.Body;

    public IReadOnlyCollection<string> Bundles => ["town"];
    public IReadOnlyCollection<string> AssetsOf(string bundle) => ["day", "night"];
    public object? Make(string bundle, string asset, Type type) => null;

    public void Dispose()
    {
        _stage.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Content_that_has_been_here_before_comes_from_the_disk()
    {
        var hash = BundleStore.HashOf(_content);
        Fetch(hash);
        Fetch(hash);
        Assert.Equal(1, _requests);

        // The file is still there under its name, so only a look at its content can reveal that it
        // has to be loaded again.
        File.WriteAllText(Assert.Single(Files), "damaged");
        Fetch(hash);
        Assert.Equal(2, _requests);

        // Another hash stands for a newer version: the intact file no longer counts, which makes
        // the third request.
        Fetch(hash + 1);
        Assert.Equal(3, _requests);
        Store().Forget("../town");
        Assert.Empty(Files);
    }

    /// <summary>
    /// Looks only below the test's own folder, so a bundle named "../town" must be stored inside it
    /// to be found.
    /// </summary>
    private string[] Files => Directory.GetFiles(_folder, "*", SearchOption.AllDirectories);

    /// <summary>
    /// Makes a new store for each call, so nothing but the folder can carry content from one fetch
    /// to the next.
    /// </summary>
    private BundleStore Store() => new(this, new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
    {
        ["assets.example"] = _ =>
        {
            _requests++;
            return WebReply.Answer(_content);
        }
    }), _folder);

    private void Fetch(UInt128 hash)
    {
        var download = Store().Fetch("../town", new Uri("https://assets.example/Linux/town"), hash, () => { });
        // The content is read only after the stage has settled, when the download has had its
        // chance to finish.
        _stage.Settle();
        Assert.Equal(_content, download.Content);
    }
}
