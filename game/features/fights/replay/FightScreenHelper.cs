/*
 * Chooses the command that runs once a watched fight is closed. GetAfterCloseAction asks three
 * things in order: whether the fight is a replay, where it was started from, and, if the origin is
 * None, which WayBack its type has. The helpers below build commands that need more than a screen
 * name, from the current battle, the own player or the state of a dungeon. A battle may be
 * missing, so they read it through null checks and fall back to a plainer screen. A null result
 * means there is nowhere to go on to.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What follows a fight that has been watched.</summary>
public static class FightScreenHelper
{
    /// <summary>Fights against those who have a page in the album.</summary>
    public static bool PollScrapbookForFight(FightType type) => FightKind.Of(type).IsInAlbum;

    /// <summary>The way on. Nothing for fights that nobody has started.</summary>
    public static ACommand? GetAfterCloseAction(GameModel model, FightScreenProperties fight)
    {
        // This comes before any look at the origin, so a replay leads back to the battle list even
        // when its origin or type would lead elsewhere.
        if (fight.IsReplay) return new OpenInboxCommand(InboxScreenMode.Battles) { ForceInbox = true };
        var battle = model.Battles.CurrentBattle;
        return fight.FightOrigin switch
        {
            FightOrigin.None => AfterType(model, battle, fight),
            FightOrigin.Tavern => BackToTavern,
            FightOrigin.TimeMachine => new OpenUnderworldCommand(forceUnderworld: true),
            FightOrigin.GlobalHallOfFameHeroes => FindHero(battle?[0]?.LeftCombatant.Name, RankingType.GlobalHeroes),
            FightOrigin.GlobalHallOfFameGuilds when battle is { Fights: > 0, LeftGuildName.Length: > 0 } =>
                new OpenRankingForGuildCommand(battle.LeftGuildName, RankingType.GlobalGuilds, openIfGuildNotFound: false),
            FightOrigin.GlobalHallOfFameGuilds => new OpenRankingCommand(RankingType.GlobalGuilds),
            FightOrigin.HallOfFameHeroes => FindHero(OpponentOf(model.Players.Own, battle?[0]), RankingType.Heroes),
            FightOrigin.FriendsList => new OpenInboxCommand(InboxScreenMode.Friends) { ForceInbox = true },
            FightOrigin.BattleLog => new OpenInboxCommand(InboxScreenMode.Battles) { ForceInbox = true },
            _ => null
        };
    }

    /// <summary>
    /// Built anew at each read, and shared by the tavern origin and the tavern way back so that
    /// both leave in the same manner.
    /// </summary>
    private static PollAction BackToTavern => new(new OpenTavernCommand(forceOpenTavern: true).UnlessLate(), clearPostponements: true);

    /// <summary>
    /// Reached for origin None alone, where the kind of fight has to tell the way. A missing battle
    /// counts as lost, because the pattern for Won fails on null.
    /// </summary>
    private static ACommand? AfterType(GameModel model, Battle? battle, FightScreenProperties fight) => FightKind.Of(fight.FightType).WayBack switch
    {
        WayBack.Arena => new OpenArenaCommand(),
        WayBack.Tavern => BackToTavern,
        WayBack.Guild => new OpenOwnGuildCommand(),
        WayBack.GuildPortal => new OpenOwnGuildCommand { Tab = GuildScreenTab.None },
        WayBack.Hydra => new OpenOwnGuildCommand { Tab = GuildScreenTab.Hydra },
        WayBack.Dungeon => AfterDungeon(model, fight, battle is { Won: true }),
        WayBack.Portal => new OpenDungeonsOverviewCommand(DungeonCardType.SinglePortal),
        WayBack.Fortress => new OpenFortressCommand(),
        WayBack.LegendaryDungeon => new EnterDungeonAction(),
        WayBack.Pet => new OpenPetsCommand(PetOf(model, battle?[0]), showPortraitAttackOverlay: true),
        WayBack.Pets => new OpenPetsCommand(showPortraitAttackOverlay: true),
        WayBack.Underworld => new OpenUnderworldCommand(forceUnderworld: true, openLureDialog: true),
        WayBack.Tournament => AfterTournament(model, battle is { Won: true }),
        _ => null
    };

    /// <summary>
    /// A lost fight keeps the Default mode. After a win the whole world is checked first, since a
    /// finished world leads to the overview and needs no mode; otherwise the mode tells whether
    /// this dungeon is done or another enemy waits.
    /// </summary>
    private static ACommand AfterDungeon(GameModel model, FightScreenProperties fight, bool won)
    {
        var (dungeon, isShadow, mode) = (fight.DungeonType, fight.IsShadow, DungeonScreenMode.Default);
        if (won)
        {
            var card = dungeon.ToCardType(isShadow);
            if (DungeonHelper.GetWorldState(model, card) == DungeonState.Done) return new OpenDungeonsOverviewCommand(card);
            mode = DungeonHelper.GetDungeonState(model, dungeon, isShadow) == DungeonState.Done
                ? DungeonScreenMode.NextDungeon
                : DungeonScreenMode.NextEnemy;
        }
        // Tested before IsOnMap, so an upright screen opens the same command for dungeons on and
        // off the map.
        if (ScreenManager.IsPortrait) return new OpenDungeonCommand(dungeon, isShadow, mode);
        return dungeon.IsOnMap() ? new OpenDungeonsCommand(isShadow, dungeon, mode) : new OpenPreDungeonScreenCommand(dungeon, isShadow, mode);
    }

    private static ACommand AfterTournament(GameModel model, bool won)
    {
        // A win shows the area switch when this level lies in another area than the one below it.
        // If level 11 were in area 2 and level 10 in area 1, the switch would open at 11, while at
        // 12, still in area 2, the tournament goes straight on.
        long level = model.GuildTournament.Level;
        return won && GuildTournamentTools.GetArea(level) != GuildTournamentTools.GetArea(level - 1)
            ? new OpenScreenAction<NullScreenProperties>(ScreenType.GuildTournamentAreaSwitch, NullScreenProperties.Properties)
            : new StartGuildTournamentCommand(reachedNewLevel: won);
    }

    private static ACommand FindHero(string? name, RankingType ranking) => string.IsNullOrEmpty(name)
        ? new OpenRankingCommand(ranking)
        : new OpenRankingForPlayerCommand(name, ranking, openIfPlayerNotFound: false);

    /// <summary>
    /// The own player can stand on either side. If he is on the right the left name is taken,
    /// otherwise the right one; without a fight the result is null, and FindHero opens the plain
    /// ranking.
    /// </summary>
    private static string? OpponentOf(Player own, Fight? fight) =>
        fight?.RightCombatant.ID == own.ID ? fight.LeftCombatant.Name : fight?.RightCombatant.Name;

    /// <summary>
    /// Pets carry negative portrait numbers. With Mouth at -(PetStartIndex + 4) the sum gives 5, so
    /// the count for GetPet starts at 1. Zero, a positive number or no fight gives null.
    /// </summary>
    private static Pet? PetOf(GameModel model, Fight? fight) =>
        fight is { LeftCombatant.Portrait.Mouth: < 0 and var number } ? model.Pets.Own.GetPet(-number - MonsterSprites.PetStartIndex + 1) : null;
}
