/*
 * Builds what a running game needs around it and owns the parts that must be closed. The
 * constructor opens the installation first, because its hosts, keys and salt describe the local
 * world. The world's hosts then become the game's web, and that web feeds the bundle store.
 * Lasting data goes to the settings folder, pictures and bundles to the cache folder. Dispose ends
 * the world, the sound device and the outer transport.
 */
using VantorGames.Art;
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Content;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>Gives the game what it lives on: settings, sound, pictures, and a web with the local world in it.</summary>
internal sealed class Rooms : IDisposable
{
    private const string Folder = "harnock-and-zindle";

    private readonly HttpTransport _beyond = new();
    /// <summary>
    /// Null when no sound device could be opened; the game then goes on without one.
    /// </summary>
    private readonly SoundDevice? _speakers;
    private readonly LocalWorld _world;

    public Rooms(GameLoop game)
    {
        string settings = UserFolders.Settings(Folder), cache = UserFolders.Cache(Folder);
        var installation = Installation.Open(settings);
        installation.Apply();
        game.Preferences = new PreferencesFile(Path.Combine(settings, "preferences.json"));
        game.Secrets = new PreferencesFile(Path.Combine(settings, "secrets.json"));
        _speakers = SoundDevice.Open(game.Sound);

        _world = new LocalWorld(new WorldSettings
        {
            Domain = installation.WorldHost,
            ConfigDomain = installation.ConfigHost,
            ContentDomain = installation.ContentHost,
            Key = installation.RequestKey,
            IV = installation.RequestVector,
            PasswordSalt = installation.PasswordSalt,
            StoreFile = Path.Combine(settings, "world.json")
        });
        var art = new PaintedAssets(Path.Combine(cache, "pictures"));
        var bundles = new AssetHost(art, AssetBundleUtility.GetPlatformName());
        // The world's own handler is taken out here, because the dictionary below puts another one
        // in its place.
        var files = _world.Hosts[installation.ContentHost];
        // The dictionary is a copy, so the world's Hosts stay as they are. For the content host,
        // bundles are asked first; a null answer passes the request on to the world's files. The
        // same web serves both the game and ARequest.
        game.Web = ARequest.Transport = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>(_world.Hosts)
        {
            [installation.ContentHost] = request => bundles.Answer(request) ?? files(request)
        }, _beyond);
        // Needs game.Web, so it must come after the web is set.
        AssetBundleManager.Store = new BundleStore(art, game.Web, Path.Combine(cache, "bundles"));
    }

    /// <summary>
    /// The world goes first and the transport last, so the transport outlives the world that was
    /// offered beside it.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        _speakers?.Dispose();
        _beyond.Dispose();
    }
}
