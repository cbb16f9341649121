using VantorGames.App.LocalServices;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>What the game reads from its settings folder: the installation, the preferences, the secrets, the local world and its services.</summary>
internal sealed class SettingsFiles : IDisposable
{
    private readonly SettingsFolder? _folder;

    /// <summary>When the folder cannot be used, the game gets an empty world that is saved nowhere: enough to tell the player why.</summary>
    public SettingsFiles(GameLoop game, string folder, Func<WorldSettings, WorldSettings> arrange)
    {
        try
        {
            _folder = new SettingsFolder(folder);
            Installation = Installation.Open(_folder.Open("installation.json"));
            var (preferences, secrets) = (new PreferencesFile(_folder.Open("preferences.json")), new PreferencesFile(_folder.Open("secrets.json")));
            ServiceMemory = new PreferencesFile(_folder.Open("services.json"),
                static (key, value) => LocalStore.CanRead(key, value) && LocalReminders.CanRead(key, value));
            World = new LocalWorld(arrange(Describe(Installation, _folder.Open("world.json")) with
            {
                ReceiptKey = ServiceMemory.GetOrMakeSecret("store.key"),
                SignOnKey = ServiceMemory.GetOrMakeSecret("signon.key")
            }));
            (game.Preferences, game.Secrets, game.SettingsFolder) = (preferences, secrets, _folder);
        }
        catch (SettingsException error)
        {
            Log.Error(error.Message);
            // The player may mend the file and start the game again while this window is still open.
            _folder?.Dispose();
            _folder = null;
            ServiceMemory = new Preferences();
            game.SettingsError = error;
            Installation = Installation.Make();
            World = new LocalWorld(Describe(Installation, file: null));
        }
    }

    public Installation Installation { get; }
    public LocalWorld World { get; }
    /// <summary>What the local services keep, as real ones would outside the game. Each begins its keys with its own name.</summary>
    public IPreferences ServiceMemory { get; } = new Preferences();

    public void Dispose()
    {
        World.Dispose();
        _folder?.Dispose();
    }

    private static WorldSettings Describe(Installation installation, KeptFile? file) => new()
    {
        Domain = Installation.LocalWorldHost,
        ConfigDomain = Installation.LocalConfigHost,
        ContentDomain = Installation.LocalContentHost,
        SignOnDomain = Installation.LocalSignOnHost,
        ListedDomain = installation.WorldHost,
        Key = installation.RequestKey,
        IV = installation.RequestVector,
        PasswordSalt = installation.PasswordSalt,
        StoreFile = file,
    };
}
