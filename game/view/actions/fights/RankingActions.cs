/*
 * Opens the hall of fame of the own server or of all servers, at a given rank, at the own rank, or
 * where a named player or guild stands. The commands for a name look up the rank and then run
 * OpenRankingCommand, which settles the list and searches for the own rank if none was given. Both
 * paths end in its Open method, which picks the screen and remembers the list in a static field.
 * The next toggle, from any instance, goes on from there.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The hall of fame, where somebody stands in it.</summary>
/// <param name="rank">Without one it opens where the own player stands.</param>
public sealed class OpenRankingCommand(RankingType rankingType, long? rank = null, bool showLureButton = false) : AUIAction
{
    /// <summary>
    /// The order in which Toggle walks through the lists. A new list has to be entered here to be
    /// reached that way.
    /// </summary>
    private static readonly RankingType[] Lists =
    [
        RankingType.Heroes, RankingType.Guilds, RankingType.Fortresses, RankingType.Pets, RankingType.Underworld, RankingType.GlobalHeroes,
        RankingType.GlobalGuilds,
    ];

    /// <summary>
    /// Shared by all instances, since each tap may make a new command. It is set when a list opens,
    /// not when it is asked for, so an answer that is dropped does not move the toggle.
    /// </summary>
    private static RankingType _lastType;

    protected override void DoExecute()
    {
        // The remainder leads from the end back to the start: after GlobalGuilds at index 6 comes
        // (6 + 1) % 7 = 0, Heroes. A type that is not in the array has index -1 and also gives 0.
        // When neither hall is open, Toggle starts with Heroes.
        var type = rankingType switch
        {
            RankingType.ToggleServerGlobal => IsOpen(ScreenType.HallOfFame) ? RankingType.GlobalHeroes : RankingType.Heroes,
            RankingType.Toggle when IsOpen(ScreenType.HallOfFame) || IsOpen(ScreenType.GlobalHallOfFame) =>
                Lists[(Array.IndexOf(Lists, _lastType) + 1) % Lists.Length],
            RankingType.Toggle => RankingType.Heroes,
            _ => rankingType,
        };
        if (rank is { } known) Open(type, known);
        else FindOwn(type);
    }

    private void FindOwn(RankingType type)
    {
        var (own, world) = (GameModel.Players.Own, GameModel.Server.CurrentServerDomain);
        // Taken before the rank is looked up, because the answer may come later. OpenIfChosen then
        // opens nothing if the choice no longer stands.
        var choice = ScreenManager.Choices.Choose(type);
        switch (type)
        {
            case RankingType.Heroes: own.DynamicHeroRank(OpenIfChosen); break;
            case RankingType.Guilds: own.DynamicGuildRank(OpenIfChosen); break;
            case RankingType.Fortresses: own.DynamicFortressRank(OpenIfChosen); break;
            case RankingType.Pets: own.DynamicPetsRank(OpenIfChosen); break;
            case RankingType.Underworld: own.DynamicUnderworldRank(OpenIfChosen); break;
            case RankingType.GlobalHeroes: own.DynamicGlobalHeroRank(OpenIfChosen, world); break;
            case RankingType.GlobalGuilds: own.DynamicGlobalGuildRank(OpenIfChosen, world); break;
            // A type without a lookup of its own opens at the top, at rank 1.
            default: Open(type, 1); break;
        }

        void OpenIfChosen(RankingType found, long ownRank)
        {
            if (choice.Stands) Open(found, ownRank);
        }
    }

    private void Open(RankingType type, long shownRank)
    {
        _lastType = type;
        // This rests on the numeric order of RankingType: lists of the own server must lie below
        // GlobalHeroes, or they open on the wrong screen.
        var screen = type < RankingType.GlobalHeroes ? ScreenType.HallOfFame : ScreenType.GlobalHallOfFame;
        Open(screen, new RankingScreenProperties(type, shownRank, showLureButton));
    }
}

/// <param name="openIfPlayerNotFound">It then opens where the own player stands.</param>
public sealed class OpenRankingForPlayerCommand(string playerName, RankingType rankingType, bool openIfPlayerNotFound) : AUIAction
{
    protected override void DoExecute()
    {
        var open = WhileChosen<HeroRank?>((rankingType, playerName), Open);
        // GlobalHeroes is looked up in the global list, any other type in that of the server. Both
        // branches fill the same variable. When the lookup returns false, the callback is left to
        // go on.
        bool isKnown = rankingType == RankingType.GlobalHeroes
            ? GameModel.Ranking.GlobalHero.TryGetRank(playerName, open, out var hero)
            : GameModel.Ranking.Hero.TryGetRank(playerName, open, out hero);
        if (isKnown) Open(hero);
    }

    private void Open(HeroRank? hero)
    {
        // A missing hero gives a null rank, which makes OpenRankingCommand search for the own one.
        // If that is not wanted either, nothing opens.
        if (hero != null || openIfPlayerNotFound) new OpenRankingCommand(rankingType, hero?.Rank).Execute();
    }
}

/// <param name="openIfGuildNotFound">It then opens where the own guild stands.</param>
public sealed class OpenRankingForGuildCommand(string guildName, RankingType rankingType, bool openIfGuildNotFound) : AUIAction
{
    protected override void DoExecute()
    {
        var open = WhileChosen<GuildRank?>((rankingType, guildName), Open);
        bool isKnown = rankingType == RankingType.GlobalGuilds
            ? GameModel.Ranking.GlobalGuild.TryGetRank(guildName, open, out var guild)
            : GameModel.Ranking.Guild.TryGetRank(guildName, open, out guild);
        if (isKnown) Open(guild);
    }

    private void Open(GuildRank? guild)
    {
        // A guild found at rank 340 opens the list there. A null guild gives a null rank, and so
        // the own guild's place, if the caller allows it.
        if (guild != null || openIfGuildNotFound) new OpenRankingCommand(rankingType, guild?.Rank).Execute();
    }
}

public sealed record RankingScreenProperties(RankingType RankingType, long Rank, bool ShowLureButton) : IScreenProperties;
