namespace VantorGames.HarnockAndZindle.Models;

public sealed class Guilds(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<long, Guild> _guilds = [];

    public List<Guild> JoinableGuilds { get; } = [];
    public double JoinableGuildsLastUpdate { get; set; }

    public long OwnGuildID => Root.Players.Own.GuildID;
    public bool HasOwnGuild => OwnGuildID != 0;
    /// <summary>Every report of the own player brings it along.</summary>
    public Guild? Own => GetGuild(OwnGuildID);

    public Guild? GetGuild(long id) => _guilds.GetValueOrDefault(id);
    public bool HasGuild(long id) => _guilds.ContainsKey(id);
    public void AddGuild(Guild guild) => _guilds[guild.ID] = guild;
    public void RemoveGuild(long guildID) => _guilds.Remove(guildID);

    public override void ResetModel()
    {
        _guilds.Clear();
        JoinableGuilds.Clear();
        JoinableGuildsLastUpdate = 0;
    }
}
