/*
 * Fills the ranking lists of the model from a reply and keeps their sizes. Add builds the handler
 * of each list from two functions: one picks where ranks go, the other turns the fields of an
 * entry into a rank or gives null. SetMaxRank takes a single number for several lists and looks at
 * which lists came in the same Response to tell whose size it is. The own ranks of guild, fortress
 * and underworld go straight to the own player.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>The halls of fame. Their lists come in windows, and each entry goes to its rank.</summary>
internal static class RankingResponseHandler
{
    public static MessageTable Messages { get; } = new()
    {
        ["ranklistplayer"] = Add(ranking => ranking.Hero.AddRank, GetHero),
        ["ranklistplayerglobal"] = Add(ranking => ranking.GlobalHero.AddRank, GetHero),
        ["ranklistgroup"] = Add(ranking => ranking.Guild.AddRank, GetGuild),
        ["ranklistgroupglobal"] = Add(ranking => ranking.GlobalGuild.AddRank, GetGuild),
        ["ranklistfortress"] = Add(ranking => ranking.Fortress.AddRank, (entry, time) =>
            entry is [var rank, var player, var guild, var upgrades, var honor, ..]
                ? new FortressRank(WireNumber.Whole(rank), player, guild, Number(upgrades), Number(honor), time) : null),
        ["ranklistpets"] = Add(ranking => ranking.Pets.AddRank, (entry, time) =>
            entry is [var rank, var player, var guild, var level, var honor, ..]
                ? new PetsRank(WireNumber.Whole(rank), player, guild, Number(level), Number(honor), time) : null),
        ["ranklistunderworld"] = Add(ranking => ranking.Underworld.AddRank, (entry, time) =>
            entry is [var rank, var player, var guild, var level, var honor, ..]
                ? new UnderworldRank(WireNumber.Whole(rank), player, guild, Number(level), Number(honor), time) : null),
        ["maxrank"] = SetMaxRank,
        ["guildrank"] = (model, rank, _) => model.Players.Own.GuildRank = rank.AsLong(),
        ["fortressrank"] = (model, rank, _) => model.Players.Own.FortressRank = rank.AsLong(),
        ["underworldrank"] = (model, rank, _) => model.Players.Own.UnderworldRank = rank.AsLong(),
    };

    /// <summary>
    /// The target is chosen only when a message is handled, because it belongs to the model passed
    /// in then. An entry for which read gives null is skipped, and the rest of the window is still
    /// added.
    /// </summary>
    private static MessageHandler Add<T>(Func<Ranking, Action<T>> choose, Func<string[], long, T?> read) where T : class =>
        (model, message, response) =>
        {
            var add = choose(model.Ranking);
            // Taken once, so that all ranks of one message share the same time.
            long time = response.GetTimeStamp(model);
            foreach (string[] entry in message.AsEntries())
                if (read(entry, time) is { } rank) add(rank);
        };

    /// <summary>
    /// Six fields are required. The country may be missing and is then empty text.
    /// </summary>
    private static HeroRank? GetHero(string[] entry, long time) =>
        entry is [var rank, var player, var guild, var level, var honor, var type, .. var country]
            ? new HeroRank(
                WireNumber.Whole(rank), player, guild, Number(level), Number(honor), (Class)Number(type), country.ElementAtOrDefault(0) ?? "", time)
            : null;

    /// <summary>
    /// Five fields are required. The flag after the honor is true when the sixth field is missing
    /// or "0", and false for anything else, such as "1".
    /// </summary>
    private static GuildRank? GetGuild(string[] entry, long time) =>
        entry is [var rank, var guild, var leader, var members, var honor, .. var attackLock]
            ? new GuildRank(WireNumber.Whole(rank), guild, leader, Number(members), Number(honor), attackLock is [] or ["0", ..], time)
            : null;

    /// <summary>The global rankings have as many ranks as there are worlds. Not every server lists all of them before the login.</summary>
    private static void SetMaxRank(GameModel model, ADataType message, Response response)
    {
        var ranking = model.Ranking;
        ranking.Guild.MaxRank = ranking.Fortress.MaxRank = ranking.Pets.MaxRank = ranking.Underworld.MaxRank =
            ranking.GuildTournament.MaxRank = message.AsLong();
        // Foreign means that the number came without this list. With "ranklistgroup" in the reply,
        // the guild's size is its own, the other three are foreign, and the hero's size below
        // stays as it was.
        ranking.Guild.HasForeignSize = !response.HasMessage("ranklistgroup");
        ranking.Fortress.HasForeignSize = !response.HasMessage("ranklistfortress");
        ranking.Pets.HasForeignSize = !response.HasMessage("ranklistpets");
        ranking.Underworld.HasForeignSize = !response.HasMessage("ranklistunderworld");
        // No message of this table brings the tournament's list, so its size counts as foreign
        // here.
        ranking.GuildTournament.HasForeignSize = true;
        // The hero's page compares his place with this number, so a count of guilds or fortresses must not replace it.
        if (ranking.Guild.HasForeignSize && ranking.Fortress.HasForeignSize && ranking.Pets.HasForeignSize && ranking.Underworld.HasForeignSize)
            (ranking.Hero.MaxRank, ranking.Hero.HasForeignSize) = (message.AsLong(), !response.HasMessage("ranklistplayer"));
        // Without a config this is 0, and the last known rank alone decides below. With 300 worlds
        // and a last known rank of 350, the size becomes 350.
        long worlds = model.Config?.LiveWorldCount ?? 0;
        ranking.GlobalHero.MaxRank = Math.Max(worlds, ranking.GlobalHero.LastKnownRank);
        ranking.GlobalGuild.MaxRank = Math.Max(worlds, ranking.GlobalGuild.LastKnownRank);
    }

    /// <summary>
    /// For fields that the ranks take as int; the rank itself is passed on without the cast.
    /// </summary>
    private static int Number(string text) => (int)WireNumber.Whole(text);
}
