using VantorGames.App.Devices;
using VantorGames.Art;
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Content;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>Gives the game what it lives on: settings, pictures, and a web with the local world in it.</summary>
public sealed class GameHost : IDisposable
{
    private readonly HttpTransport _beyond = new();
    private readonly LocalWorld _world;

    /// <param name="settings">The folder with all that must not be lost.</param>
    /// <param name="cache">The folder for what can be made again.</param>
    /// <param name="arrange">Makes a world other than the usual one.</param>
    /// <param name="device">The desktop, when there is none.</param>
    public GameHost(GameLoop game, string settings, string cache, Func<WorldSettings, WorldSettings>? arrange = null, Device? device = null)
    {
        Join(game, device ?? Device.Desktop);
        Config.AppVersion = AppInfo.BaseVersion;
        var installation = Installation.Open(settings);
        installation.Apply();
        game.Preferences = new PreferencesFile(Path.Combine(settings, "preferences.json"));
        game.Secrets = new PreferencesFile(Path.Combine(settings, "secrets.json"));

        var world = new WorldSettings
        {
            Domain = installation.WorldHost,
            ConfigDomain = installation.ConfigHost,
            ContentDomain = installation.ContentHost,
            Key = installation.RequestKey,
            IV = installation.RequestVector,
            PasswordSalt = installation.PasswordSalt,
            StoreFile = Path.Combine(settings, "world.json")
        };
        _world = new LocalWorld(arrange?.Invoke(world) ?? world);
        var art = new PaintedAssets(cache, game.Textures) { PaintsAhead = !game.WaitsForWork };
        var bundles = new AssetHost(art, AssetBundleUtility.GetPlatformName());
        var files = _world.Hosts[installation.ContentHost];
        game.Web = ARequest.Transport = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>(_world.Hosts)
        {
            [installation.ContentHost] = request => bundles.Answer(request) ?? files(request)
        }, _beyond);
        AssetBundleManager.Store = new BundleStore(art, game.Web, Path.Combine(cache, "bundles"));
        AssetBundleManager.SetSourceAssetBundleURL(WebConstants.AssetPath);
        Artwork.Source = art;
    }

    public void Dispose()
    {
        _world.Dispose();
        _beyond.Dispose();
    }

    /// <summary>The one place where the game gets its device, and each service that <see cref="Device.Has"/>.</summary>
    private static void Join(GameLoop game, Device device) => device.Apply(game);
}
