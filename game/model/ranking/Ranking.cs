/*
 * Gives each hall of fame its own class, which only binds a row type to the request that fetches
 * it, and gathers one of each in Ranking. Paging, caching and look-ups all come from ARanking.
 * Ranking passes Expire and ResetModel on to its lists, so a new list has to be added there by
 * hand.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class HeroRanking(GameModel root) : ARanking<HeroRank, PlayerGetHallOfFameRequest>(root);
public sealed class GuildRanking(GameModel root) : ARanking<GuildRank, GroupGetHallOfFameRequest>(root);
public sealed class GlobalHeroRanking(GameModel root) : ARanking<HeroRank, PlayerGetHallOfFameGlobalRequest>(root);
public sealed class GlobalGuildRanking(GameModel root) : ARanking<GuildRank, GroupGetHallOfFameGlobalRequest>(root);
public sealed class FortressRanking(GameModel root) : ARanking<FortressRank, FortressGetHallOfFameRequest>(root);
public sealed class UnderworldRanking(GameModel root) : ARanking<UnderworldRank, UnderworldGetHallOfFameRequest>(root);
public sealed class PetsRanking(GameModel root) : ARanking<PetsRank, PetsGetHallOfFameRequest>(root);
public sealed class GuildTournamentRanking(GameModel root) : ARanking<GuildTournamentRank, GroupTournamentRankingAllGroupsRequest>(root);

/// <summary>The halls of fame.</summary>
public sealed class Ranking(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>
    /// Hero and GlobalHero share a row type but no entries: each list keeps its own cache and its
    /// own record of who was attacked.
    /// </summary>
    public HeroRanking Hero { get; } = new(root);
    public GuildRanking Guild { get; } = new(root);
    public GlobalHeroRanking GlobalHero { get; } = new(root);
    public GlobalGuildRanking GlobalGuild { get; } = new(root);
    public FortressRanking Fortress { get; } = new(root);
    public UnderworldRanking Underworld { get; } = new(root);
    public PetsRanking Pets { get; } = new(root);
    public GuildTournamentRanking GuildTournament { get; } = new(root);

    /// <summary>A fight has moved somebody in one of the lists of this world.</summary>
    public void Expire()
    {
        // The two global lists and the guild tournament are left out, so their rows stay fresh
        // until they age out by time.
        Hero.Expire();
        Guild.Expire();
        Fortress.Expire();
        Underworld.Expire();
        Pets.Expire();
    }

    public override void ResetModel()
    {
        // Unlike Expire this reaches all eight lists, and it drops the rows themselves instead of
        // only marking them old.
        Hero.ResetModel();
        Guild.ResetModel();
        GlobalHero.ResetModel();
        GlobalGuild.ResetModel();
        Fortress.ResetModel();
        Underworld.ResetModel();
        Pets.ResetModel();
        GuildTournament.ResetModel();
    }
}
