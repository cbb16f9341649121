using System.Globalization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The own guild, and the others that the client has looked at.</summary>
public sealed class Guilds(GameModel root) : AModel<GameModel>(root)
{
    private const int FreshSeconds = 5;

    private readonly Dictionary<long, Guild> _guilds = [];
    // Ids and names on their way.
    private readonly HashSet<string> _sentRequests = [];
    private long _missedOwnGuildID;

    /// <summary>Offered to a player without a guild.</summary>
    public List<Guild> JoinableGuilds { get; } = [];
    public double JoinableGuildsLastUpdate { get; set; }

    public long OwnGuildID => Root.Players.Own.GuildID;
    public bool HasOwnGuild => OwnGuildID != 0;

    /// <summary>A report of the own player usually brings it along. When it does not, the guild is absent until it has been looked up.</summary>
    public Guild? Own
    {
        get
        {
            var guild = GetGuild(OwnGuildID);
            // Screens ask every frame, and a server that refuses must not be asked as often.
            if (guild == null && HasOwnGuild && _missedOwnGuildID != OwnGuildID)
            {
                _missedOwnGuildID = OwnGuildID;
                // The reply that is being read may still bring it.
                GameLoop.Current.Post(LookUpOwn);
            }
            return guild;
        }
    }

    public Guild? GetGuild(long id) => _guilds.GetValueOrDefault(id);
    public Guild? GetGuild(string name)
    {
        foreach (var guild in _guilds.Values)
            if (guild.Name == name) return guild;
        return null;
    }

    public bool HasGuild(long id) => _guilds.ContainsKey(id);
    public bool HasGuild(string name) => name.Length > 0 && GetGuild(name) != null;
    public void AddGuild(Guild guild) => _guilds[guild.ID] = guild;
    public void RemoveGuild(long guildID) => _guilds.Remove(guildID);

    /// <summary>True when fresh data is at hand. Otherwise it is on its way, and <paramref name="guild"/> is what was known before.</summary>
    public bool TryGetGuild(long id, Action<Guild>? onReceivedData, out Guild? guild)
    {
        guild = GetGuild(id);
        if (id < 1) return false;
        if (IsFresh(guild)) return true;
        LookUp(id.ToString(CultureInfo.InvariantCulture), _ => GetGuild(id), onReceivedData);
        return false;
    }

    /// <inheritdoc cref="TryGetGuild(long, Action{Guild}, out Guild)"/>
    public bool TryGetGuild(string name, Action<Guild>? onReceivedData, out Guild? guild)
    {
        guild = GetGuild(name);
        if (name.Length == 0) return false;
        if (IsFresh(guild)) return true;
        // The server knows how the name is really written.
        LookUp(name, response => GetGuild(response.Messages.GetValueOrDefault("othergroupname").AsString() ?? name), onReceivedData);
        return false;
    }

    /// <summary>Asks for a guild by its id or name, unless that question is on its way.</summary>
    public void SendRequest(string group, Action<Response>? onReceivedData)
    {
        if (!_sentRequests.Add(group)) return;
        new GroupLookAtRequest(group)
        {
            ResponseAction = response =>
            {
                _sentRequests.Remove(group);
                onReceivedData?.Invoke(response);
            },
        }.Execute();
    }

    public override void ResetModel()
    {
        _missedOwnGuildID = 0;
        _sentRequests.Clear();
        _guilds.Clear();
        JoinableGuilds.Clear();
        JoinableGuildsLastUpdate = 0;
    }

    /// <summary>The own guild comes with every report, so it never ages.</summary>
    private bool IsFresh(Guild? guild) =>
        guild != null && (guild.IsOwnGuild || Math.Abs(Root.Server.EstimatedServerTime - guild.TimeStamp) <= FreshSeconds);

    private void LookUpOwn() => TryGetGuild(OwnGuildID, _ => Root.Players.Own.Changed(), out _);

    private void LookUp(string group, Func<Response, Guild?> find, Action<Guild>? onReceivedData) => SendRequest(group, response =>
    {
        if (response.Success && find(response) is { } guild) onReceivedData?.Invoke(guild);
    });
}
