namespace VantorGames.World;

/// <summary>A game server small enough to live in the client's process. A <see cref="LocalWeb"/> with its hosts plays in it.</summary>
public sealed class LocalWorld : IDisposable
{
    private readonly Realm _realm;
    private readonly Chronicle _chronicle;

    public LocalWorld(WorldSettings settings)
    {
        _chronicle = new Chronicle(settings.StoreFile);
        _realm = new Realm(settings, _chronicle.Read());
        var server = new GameServer(_realm, settings);
        Hosts = new Dictionary<string, Func<WebRequest, WebReply>>
        {
            [settings.Domain] = request =>
            {
                var reply = server.Answer(request);
                // The program may be killed before the next one, and the player has seen what this one brought.
                _chronicle.Write(_realm);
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
        _chronicle.Write(_realm);
        _chronicle.Close();
    }
}
