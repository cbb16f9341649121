namespace VantorGames.World;

/// <summary>A game server small enough to live in the client's process. A <see cref="LocalWeb"/> with its hosts plays in it.</summary>
public sealed class LocalWorld : IDisposable
{
    private const int SaveSeconds = 15;

    private readonly Realm _realm;
    private readonly Chronicle _chronicle;
    private long _lastSave;

    public LocalWorld(WorldSettings settings)
    {
        _chronicle = new Chronicle(settings.StoreFile);
        _realm = new Realm(settings, _chronicle.Read());
        _lastSave = _realm.Now;
        var server = new GameServer(_realm, settings);
        Hosts = new Dictionary<string, Func<WebRequest, WebReply>>
        {
            [settings.Domain] = request =>
            {
                var reply = server.Answer(request);
                if (_realm.Now >= _lastSave + SaveSeconds) Save();
                return reply;
            },
            [settings.ConfigDomain] = new ConfigHost(settings).Answer,
            [settings.ContentDomain] = ContentHost.Answer,
        };
    }

    /// <summary>What answers each host.</summary>
    public IReadOnlyDictionary<string, Func<WebRequest, WebReply>> Hosts { get; }

    /// <summary>Keeps everything for the next time.</summary>
    public void Dispose()
    {
        Save();
        _chronicle.Close();
    }

    private void Save()
    {
        _lastSave = _realm.Now;
        _chronicle.Write(_realm.Store());
    }
}
