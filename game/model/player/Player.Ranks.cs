/*
 * Looks up a player's or guild's place in a ranking and hands it to a callback. The public methods
 * differ only in the list, the name searched for, the property that keeps the result and, for
 * global lists, the test for the right world. All of them end in ReportRank, whose local function
 * Report handles immediate and later answers alike.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>
/// Places in the halls of fame. Each look-up reports once, at once or when the server has answered; who has no place is first.
/// </summary>
public partial class Player
{
    public void DynamicHeroRank(Action<RankingType, long>? action) =>
        ReportRank(Root.Ranking.Hero, Name, RankingType.Heroes, action, static (player, rank) => player.HeroRank = rank);

    public void DynamicPetsRank(Action<RankingType, long>? action) =>
        ReportRank(Root.Ranking.Pets, Name, RankingType.Pets, action, static (player, rank) => player.PetsRank = rank);

    public void DynamicFortressRank(Action<RankingType, long>? action) =>
        ReportRank(Root.Ranking.Fortress, Name, RankingType.Fortresses, action, static (player, rank) => player.FortressRank = rank);

    public void DynamicUnderworldRank(Action<RankingType, long>? action) =>
        ReportRank(Root.Ranking.Underworld, Name, RankingType.Underworld, action, static (player, rank) => player.UnderworldRank = rank);

    public void DynamicGuildRank(Action<RankingType, long>? action) =>
        ReportRank(Root.Ranking.Guild, GuildName, RankingType.Guilds, action, static (player, rank) => player.GuildRank = rank);

    /// <summary>Global lists show the world in place of the guild, and of the leader.</summary>
    public void DynamicGlobalHeroRank(Action<RankingType, long>? action, string serverName) =>
        ReportRank(Root.Ranking.GlobalHero, Name, RankingType.GlobalHeroes, action, isOurs: entry => entry.GuildName == serverName);

    public void DynamicGlobalGuildRank(Action<RankingType, long>? action, string serverName) =>
        ReportRank(Root.Ranking.GlobalGuild, GuildName, RankingType.GlobalGuilds, action, isOurs: entry => entry.LeaderName == serverName);

    private void ReportRank<T>(
        IRanking<T> ranking, string name, RankingType type, Action<RankingType, long>? action,
        Action<OwnPlayer, long>? store = null, Predicate<T>? isOurs = null)
        where T : class, IRankItem
    {
        // Must be set beforehand, because an empty name skips TryGetRank and its out value.
        T? known = null;
        // An empty name is reported as having no place without asking the ranking. Otherwise
        // Report serves both as the callback for a later answer and, on true, as the direct call.
        if (name.Length == 0 || ranking.TryGetRank(name, Report, out known)) Report(known);

        void Report(T? entry)
        {
            // An entry of the same name from another world counts as no place.
            if (isOurs != null && entry != null && !isOurs(entry)) entry = null;
            // Stored before the callback runs, so the callback can already read the new rank from
            // the player. Only the own player keeps it, and without an entry the earlier rank
            // stays.
            if (entry != null && this is OwnPlayer own) store?.Invoke(own, entry.Rank);
            action?.Invoke(type, entry?.Rank ?? 1);
        }
    }
}
