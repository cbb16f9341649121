/*
 * Describes each hall of fame as data: its headings, its list, how to show it from a rank and how
 * to find the player in it. Every list is a RankingController given three functions: which ranking
 * of the model to read, how to turn an entry into a RankLine, and which command an entry leads to.
 * The controller calls the second whenever it draws a known row, so the tie to the player is
 * worked out anew at each drawing. Lists of all worlds lead to no command, and their entries carry
 * the world where others carry the guild or the leader.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hall of fame with its headings.</summary>
/// <param name="Init">Shows it from a rank on.</param>
/// <param name="FindOwn">Where the player stands in it.</param>
public sealed record HallOfFame(
    RankingType Type, string TabID, string OtherID, string NumberID, AListController List, Action<GameModel, long> Init,
    Action<Player, Action<RankingType, long>> FindOwn);

/// <summary>Which halls there are, and what stands in their rows.</summary>
public static class HallsOfFame
{
    /// <param name="showsLure">The heroes are looked at by somebody who wants to lure them below.</param>
    public static HallOfFame[] OfThisWorld(Func<bool> showsLure)
    {
        // showsLure is called when a hero is opened, not when the list is made, so the same list
        // can serve both purposes.
        var heroes = new RankingController<HeroRank, PlayerGetHallOfFameRequest>(model => model.Ranking.Hero,
            (model, hero) => Line(model, hero, model.Ranking.Hero.HasAttacked(hero.PlayerName)),
            hero =>
                ShowPlayer(hero.PlayerName, RankingType.Heroes, hero.Rank, showsLure() ? CharacterScreenMode.Underworld : CharacterScreenMode.Other));
        // A guild that cannot be attacked gets the same tie as one already attacked, and so the
        // same colour. The own guild is tested first and keeps its own mark whatever the other
        // tests say. Members take the place of the number and the leader that of the guild.
        var guilds = new RankingController<GuildRank, GroupGetHallOfFameRequest>(model => model.Ranking.Guild,
            (model, guild) => new(guild.Rank, guild.GuildName, guild.LeaderName, guild.Member, guild.Honor)
            {
                Tie = guild.GuildName == model.Players.Own.GuildName ? RankTie.Own
                : !guild.IsAttackable || model.Ranking.Guild.HasAttacked(guild.GuildName) ? RankTie.Attacked : RankTie.None
            }, guild => new ShowGuildCommand(guild.GuildName, Source(RankingType.Guilds, guild.Rank)))
        { ListsGuilds = true };
        // Each list asks its own ranking who has been attacked. A new list must do the same, or
        // its rows show the marks of another ranking.
        var fortresses = new RankingController<FortressRank, FortressGetHallOfFameRequest>(model => model.Ranking.Fortress,
            (model, one) => new(one.Rank, one.PlayerName, one.GuildName, one.Upgrade, one.Honor)
            {
                Tie = TieOf(model, one.PlayerName, one.GuildName, model.Ranking.Fortress.HasAttacked(one.PlayerName))
            },
            one => ShowPlayer(one.PlayerName, RankingType.Fortresses, one.Rank));
        var pets = new RankingController<PetsRank, PetsGetHallOfFameRequest>(model => model.Ranking.Pets,
            (model, one) => new(one.Rank, one.PlayerName, one.GuildName, one.Number, one.Honor)
            {
                Tie = TieOf(model, one.PlayerName, one.GuildName, model.Ranking.Pets.HasAttacked(one.PlayerName))
            },
            one => ShowPlayer(one.PlayerName, RankingType.Pets, one.Rank));
        var underworld = new RankingController<UnderworldRank, UnderworldGetHallOfFameRequest>(model => model.Ranking.Underworld,
            (model, one) => new(one.Rank, one.PlayerName, one.GuildName, one.Level, one.Honor)
            {
                Tie = TieOf(model, one.PlayerName, one.GuildName, model.Ranking.Underworld.HasAttacked(one.PlayerName))
            },
            one => ShowPlayer(one.PlayerName, RankingType.Underworld, one.Rank));
        // List and Init of an entry must come from the same controller, or one list would be
        // filled while another is shown. FindOwn gets the player when it is called, so an entry
        // holds on to no player.
        return
        [
            new(RankingType.Heroes, "halloffame_heroes", "guild", "halloffame_level", heroes, heroes.Init,
                static (own, found) => own.DynamicHeroRank(found)),
            new(RankingType.Guilds, "halloffame_guilds", "halloffame_leader", "halloffame_members", guilds, guilds.Init,
                static (own, found) => own.DynamicGuildRank(found)),
            new(RankingType.Fortresses, "halloffame_forts", "guild", "halloffame_upgrades", fortresses, fortresses.Init,
                static (own, found) => own.DynamicFortressRank(found)),
            new(RankingType.Pets, "halloffame_pets", "guild", "halloffame_number", pets, pets.Init,
                static (own, found) => own.DynamicPetsRank(found)),
            new(RankingType.Underworld, "halloffame_below", "guild", "halloffame_level", underworld, underworld.Init,
                static (own, found) => own.DynamicUnderworldRank(found))
        ];
    }

    /// <summary>Names may be there twice in all worlds, so only those of this one can be the player's.</summary>
    public static (HallOfFame[] Halls, RankingController<HeroRank, PlayerGetHallOfFameGlobalRequest> Heroes,
        RankingController<GuildRank, GroupGetHallOfFameGlobalRequest> Guilds) OfAllWorlds()
    {
        // Line has already set a tie, but its test knows nothing of worlds, and here GuildName
        // holds one. The tie is therefore replaced: a hero with the player's name is his own if
        // the world matches too, and has no tie if it is another. The null command opens nothing,
        // since the controller skips it.
        var heroes = new RankingController<HeroRank, PlayerGetHallOfFameGlobalRequest>(model => model.Ranking.GlobalHero,
            (model, hero) => Line(model, hero, model.Ranking.Hero.HasAttacked(hero.PlayerName)) with
            {
                Tie = hero.PlayerName == model.Players.Own.Name ? hero.GuildName == model.Server.CurrentServerDomain ? RankTie.Own : RankTie.None
                : model.Ranking.Hero.HasAttacked(hero.PlayerName) ? RankTie.Attacked : RankTie.None
            }, static _ => null);
        // LeaderName holds the world here, so a guild of the same name in another world gets no
        // tie. ListsGuilds has to be set in this list as well, because the controller cannot tell
        // it from its entries.
        var guilds = new RankingController<GuildRank, GroupGetHallOfFameGlobalRequest>(model => model.Ranking.GlobalGuild,
            (model, guild) => new(guild.Rank, guild.GuildName, guild.LeaderName, guild.Member, guild.Honor)
            {
                Tie = guild.GuildName == model.Players.Own.GuildName && guild.LeaderName == model.Server.CurrentServerDomain
                    ? RankTie.Own
                    : RankTie.None
            }, static _ => null)
        { ListsGuilds = true };
        // The two controllers are also returned with their full types, because Selected, which
        // gives the entry itself, is not part of the AListController that a hall carries.
        return
        (
            [
                new(RankingType.GlobalHeroes, "halloffame_heroes", "halloffame_world", "halloffame_level", heroes, heroes.Init,
                    static (own, found) => own.DynamicGlobalHeroRank(found, World)),
                new(RankingType.GlobalGuilds, "halloffame_guilds", "halloffame_world", "halloffame_members", guilds, guilds.Init,
                    static (own, found) => own.DynamicGlobalGuildRank(found, World))
            ], heroes, guilds
        );
    }

    /// <summary>
    /// FindOwn is handed a player and no model, so the world is read from the current model at the
    /// moment of the question.
    /// </summary>
    private static string World => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;

    /// <summary>
    /// Heroes alone fill Class and Country. The other lists leave Class null, and RankView then
    /// begins the name where the sign would stand.
    /// </summary>
    private static RankLine Line(GameModel model, HeroRank hero, bool hasAttacked) =>
        new(hero.Rank, hero.PlayerName, hero.GuildName, hero.Level, hero.Honor)
        {
            Class = hero.PlayerClass, Country = hero.Country, Tie = TieOf(model, hero.PlayerName, hero.GuildName, hasAttacked)
        };

    /// <summary>
    /// The order decides: the player himself comes before everything, and an attacked member of his
    /// guild counts as attacked, not as a guildmate. The length is tested because two players
    /// without a guild both have an empty name there, which would otherwise make them guildmates.
    /// </summary>
    private static RankTie TieOf(GameModel model, string name, string guild, bool hasAttacked) => name == model.Players.Own.Name ? RankTie.Own
        : hasAttacked ? RankTie.Attacked : guild.Length > 0 && guild == model.Players.Own.GuildName ? RankTie.OwnGuild : RankTie.None;

    /// <summary>
    /// Opens on the right, beside the list. Only the heroes pass a mode; the other lists take the
    /// default.
    /// </summary>
    private static ShowPlayerCommand ShowPlayer(string name, RankingType ranking, long rank, CharacterScreenMode mode = CharacterScreenMode.Other) =>
        new(name, ScreenPosition.Right, mode, sourceScreenInfo: Source(ranking, rank));

    /// <summary>
    /// Gives the opened page the ranking and the rank it was reached from. The rank is narrowed to
    /// int, as the controller does for its row indices.
    /// </summary>
    private static HZSourceScreenInfo Source(RankingType ranking, long rank) => new() { Ranking = ranking, Rank = (int)rank };
}
