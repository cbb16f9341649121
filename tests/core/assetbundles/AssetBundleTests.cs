/*
 * Tests how bundles are fetched, counted, retried and released, and how ContentManager tells those
 * who wait. Each test gets a fresh TestBundles with one beer in either bundle. The Load helper
 * starts a load and settles the game, so its result is final on return; tests about overlapping
 * loads call the managers themselves and settle later.
 */
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.Core.Tests.AssetBundles;

public sealed class AssetBundleTests : IDisposable
{
    /// <summary>
    /// The braces after Assets add to the dictionary that is already there, once the constructor
    /// has run.
    /// </summary>
    private readonly TestBundles _bundles = new() { Assets = { ["town/beer"] = "town's beer", ["tavern/beer"] = "tavern's beer" } };

    public void Dispose() => _bundles.Dispose();

    [Fact]
    public void A_bundle_is_brought_once_and_stays_until_all_have_given_it_back()
    {
        Assert.Equal("town's beer", Load("town", "beer"));
        Assert.Equal("town's beer", Load("town", "beer"));
        // Two loads made a single request, whose address carries a hash of 32 hexadecimal digits.
        Assert.Matches("^town\\?h=[0-9a-f]{32}$", Assert.Single(_bundles.Requests));
        // Each load counts as one holder: after two loads the first unload leaves the bundle in
        // place and the second removes it.
        AssetBundleManager.UnloadAssetBundle("town");
        Assert.True(AssetBundleManager.IsAssetBundleDownloaded("town"));
        AssetBundleManager.UnloadAssetBundle("town");
        Assert.False(AssetBundleManager.IsAssetBundleDownloaded("town"));
    }

    [Fact]
    public void What_a_bundle_needs_is_brought_again_after_memory_was_short()
    {
        // Here town depends on tavern, so loading town has to bring both.
        _bundles.Serve(new() { ["town"] = new(1, ["tavern"]), ["tavern"] = new(2, []) });
        Load("town", "beer");
        Load("town", "beer");
        AssetBundleManager.UnloadAllBundles();
        Assert.Equal("town's beer", Load("town", "beer"));
    }

    /// <summary>
    /// One 503 is followed by a second, successful request. Of three only two are used before the
    /// load fails. A 404 ends it at the first request, so one of the two refusals is left over.
    /// </summary>
    [Theory]
    [InlineData(new[] { 503 }, 2, "town's beer")]
    [InlineData(new[] { 503, 503, 503 }, 2, "failed")]
    [InlineData(new[] { 404, 404 }, 1, "failed")]
    public void A_failed_download_is_tried_once_more_unless_there_is_no_such_bundle(int[] refusals, int requests, string result)
    {
        foreach (int status in refusals) _bundles.Refusals.Enqueue(status);
        Assert.Equal(result, Load("town", "beer"));
        Assert.Equal(requests, _bundles.Requests.Count);
        // The second try is told from the first by "&t" in its address.
        Assert.Equal(requests == 2, _bundles.Requests[^1].Contains("&t"));
        Assert.Equal(result == "failed", AssetBundleManager.DownloadingErrors.ContainsKey("town"));

        // Refusals left over would hit the next load, which has to succeed although the one before
        // failed.
        _bundles.Refusals.Clear();
        Assert.Equal("town's beer", Load("town", "beer"));
    }

    [Fact]
    public void The_last_load_for_a_target_wins()
    {
        object image = new();
        List<object?> shown = [];
        // Both loads name the same image and are under way together, so the callback of the first
        // must not be called at all.
        AssetBundleManager.LoadAsset<string>("town", "beer", shown.Add, image);
        AssetBundleManager.LoadAsset<string>("tavern", "beer", shown.Add, image);
        _bundles.Game.Settle();
        Assert.Equal(["tavern's beer"], shown);
    }

    [Fact]
    public void Everybody_who_waits_for_content_hears_of_it_also_when_there_is_none()
    {
        // There is no wine in the bundle, so Make gives null for it.
        ContentIdentifier beer = new(typeof(string), "town", "beer"), wine = new(typeof(string), "town", "wine");
        string heard = "";
        ContentManager.LoadContent(beer, () => heard += "a");
        ContentManager.LoadContent(beer, () => heard += "b");
        _bundles.Game.Settle();
        // Beer is there by now, so the callback runs within the call; nothing settles before "abc"
        // is checked.
        ContentManager.LoadContent(beer, () => heard += "c");
        Assert.Equal("abc", heard);
        Assert.Equal("town's beer", ContentManager.GetContent<string>(beer));

        // The callback runs once while wine is still open, giving "d", and again when both are
        // answered, giving "!". HasContent is then true although wine has turned out to be
        // nothing.
        ContentManager.LoadContent([beer, wine], () => heard += ContentManager.HasContent([beer, wine]) ? "!" : "d");
        _bundles.Game.Settle();
        Assert.Equal("abcd!", heard);
        Assert.Null(ContentManager.GetContent<string>(wine));
    }

    [Fact]
    public void What_ships_with_the_program_needs_no_server()
    {
        _bundles.Assets["flagsprites/flag"] = "flag";
        Assert.Equal("flag", Load("flagsprites", "flag"));
        Assert.Empty(_bundles.Requests);
    }

    [Fact]
    public void A_load_that_hangs_all_alone_reports_itself_once()
    {
        // The task keeps Make waiting until SetResult.
        var painter = new TaskCompletionSource<object>();
        _bundles.Assets["town/slow"] = painter.Task;
        // Brings the bundle first, so that only the asset is slow.
        Load("town", "beer");
        AssetBundleManager.LoadAsset<string>("town", "slow", _ => { });
        // Seven seconds exceed the limit of five, and the report must come once, not with each
        // later frame.
        _bundles.Game.Advance(7);
        painter.SetResult("painted");
        Assert.Single(_bundles.Game.LogLines, line => line.Contains("a:'slow' in b:'town' taking long (>5s)"));
    }

    /// <summary>
    /// Gives the asset, or "failed" when the error callback ran.
    /// </summary>
    private object? Load(string bundle, string asset)
    {
        object? result = null;
        AssetBundleManager.LoadAsset<string>(bundle, asset, found => result = found, null, () => result = "failed");
        _bundles.Game.Settle();
        return result;
    }
}
