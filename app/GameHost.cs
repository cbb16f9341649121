using System.Security.Cryptography.X509Certificates;
using VantorGames.App.Devices;
using VantorGames.App.LocalServices;
using VantorGames.Art;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Tools;
using VantorGames.Engine.Content;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.HarnockAndZindle.Sso;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>Gives the game what it lives on: settings, pictures, and a web with the local world in it.</summary>
public sealed class GameHost : IDisposable
{
    private readonly HttpTransport _beyond;
    private readonly SettingsFiles _settings;

    /// <param name="settings">The folder with all that must not be lost.</param>
    /// <param name="cache">The folder for what can be made again.</param>
    /// <param name="arrange">Makes a world other than the usual one.</param>
    /// <param name="device">The desktop, when there is none.</param>
    /// <param name="trust">Which certificates count; those that the system trusts, when nothing is given.</param>
    /// <param name="art">Pictures and sounds that outlive this game.</param>
    public GameHost(
        GameLoop game, string settings, string cache, Func<WorldSettings, WorldSettings>? arrange = null, Device? device = null,
        X509ChainPolicy? trust = null, PaintedAssets? art = null)
    {
        device ??= Device.Desktop;
        device.Apply(game);
        Config.AppVersion = AppInfo.BaseVersion;
        _beyond = new HttpTransport(trust);
        _settings = new SettingsFiles(game, settings, arrange ?? (static usual => usual));
        _settings.Installation.Apply();
        var world = _settings.World;
        GameModelManager.CurrentGameModel.Server.HomeWorld = world;

        art ??= new PaintedAssets(cache, game.Textures) { PaintsAhead = !game.WaitsForWork, IsSilent = game.WaitsForWork };
        var bundles = new AssetHost(art, AssetBundleUtility.GetPlatformName());
        var films = new Films(game, art);
        var files = world.Hosts[Installation.LocalContentHost];
        game.Web = ARequest.Transport = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>(world.Hosts)
        {
            [Installation.LocalContentHost] = request =>
                bundles.Answer(request) ?? films.Answer(request) ?? LocalPage.Answer(request) ?? files(request)
        }, _beyond)
        {
            Prepare = films.Prepare,
            // A game that must repeat itself cannot let the disk decide in which frame a reply comes.
            WhenSaved = game.WaitsForWork ? static () => Task.CompletedTask : world.WhenSaved
        };
        // A kept bundle comes some frames sooner than a fetched one, so a game that must repeat itself shares none with other games.
        AssetBundleManager.Store = new BundleStore(art, game.Web, Path.Combine(game.WaitsForWork ? settings : cache, "bundles"));
        // Pictures and sounds are made on this computer, whichever server is played on.
        AssetBundleManager.SetSourceAssetBundleURL(WebConstants.AssetPathOn($"{WebConstants.Https}{Installation.LocalContentHost}/"));
        Log.Info($"Asset Bundle URL: {AssetBundleManager.BaseDownloadingURL}");
        Artwork.Source = art;
        Join(game, device, films, new RollingFile(Path.Combine(game.WaitsForWork ? settings : cache, "reports.log")));
    }

    internal LocalWorld World => _settings.World;

    public void Dispose()
    {
        _settings.Dispose();
        _beyond.Dispose();
    }

    /// <summary>The one place where the game gets each service that its device has.</summary>
    private void Join(GameLoop game, Device device, Films films, RollingFile log)
    {
        var (model, memory) = (GameModelManager.CurrentGameModel, _settings.ServiceMemory);
        var (services, reports) = (model.Services, new LocalReports(game.Clock, log));
        var videos = new LocalVideos(game, films, World.Rewards, IsAtHome);
        var wall = new LocalOfferWall(films, World.Rewards, game.Secrets.GetOrMakeSecret(AdNetworkConfig.OfferWallTokenKey), IsAtHome);
        var chat = new LocalSupportChat(reports);
        // Who begins as a grown hero has saved for long enough.
        var purse = new PaintedPurse(memory, World.Realm.Settings.Start == HeroStart.Grown ? PaintedPurse.Most : PaintedPurse.AtFirst);
        if (device.Has(Services.Store)) services.Store = new LocalStore(game, memory, purse, World.Realm.Settings.ReceiptKey, IsAtHome);
        if (device.Has(Services.RewardedVideos)) services.Videos = videos;
        if (device.Has(Services.OfferWall)) services.OfferWall = wall;
        if (device.Has(Services.SupportChat)) services.SupportChat = chat;
        if (device.Has(Services.Analytics)) HZAnalytics.Service = reports;
        if (device.Has(Services.Attribution)) (services.Attribution, services.AppAnalytics) = (reports, reports);
        if (device.Has(Services.Push)) services.Push = new LocalPush(game, memory, IsAtHome);
        if (device.Has(Services.Reminders)) services.Reminders = new LocalReminders(game, memory);
        if (device.Has(Services.SignOn))
        {
            foreach (string method in (string[])[SsoManager.MethodNameGooglePlayGames, SsoManager.MethodNameFacebook])
                services.SignOn[method] = new LocalSignOn(game, memory, method, World.Realm.Settings.SignOnKey, SignsOnAtHome);
        }
        if (device.Has(Services.HostingPage))
        {
            services.Page = new LocalPage(game, memory, reports, videos, wall, chat);
            AppParameters.ParseUrlParameters(services.Page.Address);
        }

        bool IsAtHome() => model.Server.CurrentServerDomain == World.Domain;
        bool SignsOnAtHome() => IsAtHome() && SsoRequest.Url == WebConstants.Https + Installation.LocalSignOnHost;
    }
}
