namespace VantorGames.World;

/// <summary>A game server small enough to live in the client's process. A <see cref="LocalWeb"/> with its hosts plays in it.</summary>
public sealed class LocalWorld : IHomeWorld, IDisposable
{
    /// <summary>Where the configuration says that the film about the legendary dungeon lies on the content host.</summary>
    public const string DungeonFilm = "/films/dungeon.zip";

    private readonly Realm _realm;
    private readonly WorldFile _file;

    public LocalWorld(WorldSettings settings)
    {
        _file = new WorldFile(settings.StoreFile);
        _realm = new Realm(settings, _file.Read());
        // The salt is with the heroes before anything can change the one that was given.
        _file.Write(_realm);
        var server = new GameServer(_realm, settings);
        var signOn = new SignOnHost(_realm, server);
        Hosts = new Dictionary<string, Func<WebRequest, WebReply>>
        {
            [settings.Domain] = request =>
            {
                var reply = server.Answer(request);
                // The program may be killed before the next one, and the player has seen what this one brought.
                if (!server.WasQuiet) _file.Write(_realm);
                // Without a reply the store keeps the receipt, and hands it in again.
                return !server.MustBeKept || _file.Flush() ? reply : WebReply.None(WebOutcome.Failed, "The world cannot be saved.");
            },
            [settings.SignOnDomain] = request =>
            {
                var reply = signOn.Answer(request);
                _file.Write(_realm);
                return reply;
            },
            [settings.ConfigDomain] = new ConfigHost(settings).Answer,
            [settings.ContentDomain] = request => request.Address.AbsolutePath == Vouchers.Path
                ? Redeem(request) : ContentHost.Answer(request, _realm.Now),
        };
        Rewards = new RewardDesk(_realm, () => _file.Write(_realm));
    }

    /// <summary>What answers each host.</summary>
    public IReadOnlyDictionary<string, Func<WebRequest, WebReply>> Hosts { get; }

    public string Domain => _realm.Settings.Domain;
    public string PasswordSalt => _realm.PasswordSalt;

    /// <summary>The first request need not wait for the tables of all rules then. Any thread may do it.</summary>
    public static void LoadRules() => _ = (Catalogue.Requests, Players.Hero.Size, Players.Slot.Size);

    /// <summary>Ends when all that has happened so far has been written.</summary>
    public Task WhenSaved() => _file.Writing;

    public string? ResetPassword(string playerName, string password)
    {
        if (_realm.Find(playerName) is not { } hero) return null;
        AccountRules.SetPassword(_realm, hero, password);
        _file.Write(_realm);
        return hero.Mail;
    }

    internal Realm Realm => _realm;
    internal RewardDesk Rewards { get; }

    /// <summary>Keeps everything for the next time.</summary>
    public void Dispose()
    {
        _file.Write(_realm);
        _file.Flush();
    }

    private WebReply Redeem(WebRequest request)
    {
        var reply = Vouchers.Redeem(_realm, request);
        _file.Write(_realm);
        return reply;
    }
}
