/*
 * Describes the day's tasks as one fixed table and evaluates it against a game model. Of drops the
 * tasks that are not to be shown, asks only the remaining ones whether they are done, and sorts by
 * that answer. False sorts before true and the sort is stable, so table order holds among the open
 * and among the done tasks. Nothing is stored between calls; the helpers below the table answer
 * the longer conditions from the model alone.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All that a day offers, in the order in which it is told.</summary>
public static class TodoList
{
    private const string Prefix = "todo_list_text_";
    /// <summary>
    /// ArenaFights is both the limit for done and the total shown. PetFights is only the total
    /// shown, since CanPvPAttack decides there. Pets is the highest pet id searched, GrownPet the
    /// level from which a pet no longer counts as one to feed, and PortalLevel the lowest character
    /// level that sees the guild portal.
    /// </summary>
    private const int ArenaFights = 10, PetFights = 5, Pets = 100, GrownPet = 200, PortalLevel = 99;

    /// <summary>
    /// Each task gives its text, its sign, when it is shown, when it is done and the command that
    /// leads there. The array is built once, so whatever depends on the player has to be a function
    /// of the model. The guild's attack and raid even compute their text that way.
    /// </summary>
    private static readonly TodoTask[] All =
    [
        new(Prefix + "tavern_quests", Sign.Attack, _ => true, model => !model.Tavern.AdventureTimeLeft, () => new OpenQuestGiverCommand()),
        new(Prefix + "tavern_barkeeper", Sign.Tavern, model => !model.Tavern.AdventureTimeOver80Percent,
            model => model.Tavern.BeerBought >= model.Tavern.MaxBeer,
            () => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false)))
            {
                // The pair is the amount done and the total. Beer counts upward and is used as it
                // is; dice rolls and dismantling count what is left, so those tasks subtract: 3
                // rolls left of 10 give (7, 10).
                Progress = model => (model.Tavern.BeerBought, model.Tavern.MaxBeer), IsInTavern = true
            },
        new(Prefix + "tavern_daily_quest", Sign.List, model => model.Tavern.DailyQuestType >= 1 || model.Tavern.CanDoDailyQuests,
            model => model.Tavern.DailyQuestType == 0,
            () => new OpenDailyQuestCommand(userTriggered: true)) { IsInTavern = true },
        new(Prefix + "tavern_dice", Sign.Dice, Restrictions.HasDiceGame, model => model.Tavern.DiceRollToday < 1, () => new OpenShellGameCommand())
            { Progress = model => (Tavern.GetMaxDiceRolls(model) - model.Tavern.DiceRollToday, Tavern.GetMaxDiceRolls(model)), IsInTavern = true },
        new(Prefix + "tavern_toilet", Sign.Toilet, model => model.Tavern.IsToiletUnlocked, model => model.Tavern.ToiletFull,
            () => new OpenToiletCommand()),
        new(Prefix + "arena_pvp", Sign.Arena, _ => true, model => model.Arena.XPPvPFightsToday >= ArenaFights,
            () => new OpenArenaCommand(ScreenType.Arena))
            { Progress = model => (model.Arena.XPPvPFightsToday, ArenaFights) },
        new(Prefix + "arena_manager", Sign.Bard, model => Restrictions.HasIdleGame(model) && !model.ArenaManager.IsCompleted,
            model => !model.ArenaManager.ShouldPlayerInteract,
            () => new OpenArenaCommand(ScreenType.IdleGame)),
        new(Prefix + "arena_merchant", Sign.Sell, model => model.ArenaManager is { HasMerchant: true, IsCompleted: false },
            model => !model.ArenaManager.HasMerchant, () => new ExecuteActionAction(VisitMerchant)),
        new(Prefix + "pets_feeding", Sign.Fruit, CanFeed, HasFed, () => new OpenPetsCommand()),
        new(Prefix + "pets_pvp", Sign.Pet, Restrictions.HasPets, model => !model.Pets.Own.CanPvPAttack, () => new OpenPetsCommand())
        {
            Progress = model => (model.Pets.Own.PVPFightsDone(), PetFights)
        },
        new(Prefix + "dungeon_demon_portal", Sign.Portal, model => model.Dungeons.PortalState is DungeonState.Open or DungeonState.ClosedForToday,
            model => model.Dungeons.PortalState == DungeonState.ClosedForToday,
            () => new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default)),
        new(Prefix + "underworld_lure_hero", Sign.Lure,
            model => Restrictions.HasUnderworld(model) && model.Underworld.HasBuilding(UnderworldBuildingType.UnderworldGate),
            model => !model.Underworld.CanLure,
            () => new OpenUnderworldCommand(forceUnderworld: true, openLureDialog: true))
            {
                Progress = model => (model.Underworld.BattlesToday, model.Underworld.HeroesLuredMax)
            },
        new(Prefix + "underworld_time_machine", Sign.Hourglass,
            model => Restrictions.HasUnderworld(model) && model.Underworld.HasBuilding(UnderworldBuildingType.TimeMachine),
            model => !model.Underworld.CanGather(UnderworldBuildingType.TimeMachine), () => new OpenUnderworldCommand(forceUnderworld: true)),
        new(Prefix + "guild_pet", Sign.Egg, model => model.Guilds.Own is { CanHaveGuildPet: true, PetID: > 0 },
            model => !model.Players.Own.CanFightHydraToday, Guild),
        new(Prefix + "guild_portal", Sign.Soul,
            model => model.Guilds.Own is { HasPortal: true, PortalCompleted: false }
                && model.Players.Own is { Character.Level: >= PortalLevel, CanGuildAttack: true },
            model => model.Guilds.Own is { FoughtPortalToday: true }, Guild),
        new(model => Prefix + (IsStart(model) ? "guild_attack_start" : "guild_attack"), Sign.Catapult, CanAttack,
            model => model.Guilds.Own?.OwnMember is { JoinsAttack: true }, Guild),
        new(model => Prefix + (IsStart(model) ? "guild_raid_start" : "guild_raid"), Sign.Raid, CanRaid,
            model => model.Guilds.Own is { } own && RaidLocaHelper.GetRaidState(own, model) == GuildRaidState.IsOnRaid
                && own.OwnMember is { JoinsAttack: true }, Guild),
        new(Prefix + "guild_defend", Sign.Defend,
            model => model.Guilds.Own is { } own && GuildAttackLocaHelper.GetGuildDefenseState(own, model) == GuildDefenseState.OwnIsDefending,
            model => model.Guilds.Own?.OwnMember is { JoinsDefense: true }, Guild),
        new(Prefix + "wheel", Sign.Wheel, _ => true, model => model.Wheel.ReachedMaxTurns, () => new OpenWheelCommand(ScreenType.Wheel))
        {
            Progress = model => (model.Wheel.LuckyTurnsToday, model.Wheel.MaxTurns)
        },
        new(Prefix + "login_bonus", Sign.Calendar, _ => true, model => !model.Calendar.CanClaimBonus, () => new OpenCalendarAction()),
        new(Prefix + "blacksmith", Sign.Smithy, Restrictions.BlacksmithUnlocked, model => model.Blacksmith.SmithSpendCountToday < 1,
            () => new OpenBlacksmithCommand())
            { Progress = model =>
                (Blacksmith.GetMaxDailyDismantle(model) - model.Blacksmith.SmithSpendCountToday, Blacksmith.GetMaxDailyDismantle(model)) },
        new(Prefix + "witch", Sign.Witch, Restrictions.WitchUnlocked, model => !model.Players.Own.Inventory.HasUnenchanted,
            () => new OpenWitchCommand())
            { Progress = model =>
                (model.MagicShop.UnlockedScrolls - model.Players.Own.Inventory.UnenchantedItemCount, model.MagicShop.UnlockedScrolls) }
    ];

    /// <summary>What is open comes first.</summary>
    public static IReadOnlyList<(TodoTask Task, bool IsDone)> Of(GameModel model) =>
        [.. All.Where(task => task.IsShown(model)).Select(task => (task, task.IsDone(model))).OrderBy(entry => entry.Item2)];

    /// <summary>
    /// Shared by the guild tasks; each call makes a new command.
    /// </summary>
    private static OpenOwnGuildCommand Guild() => new();

    /// <summary>
    /// A task holds a single command, but this way needs two steps, so they are wrapped in one
    /// action. The idle game is opened first unless it is open already, and the merchant follows in
    /// either case.
    /// </summary>
    private static void VisitMerchant()
    {
        if (!ScreenManager.Instance!.IsOpen(ScreenType.IdleGame)) new OpenArenaCommand(ScreenType.IdleGame).Execute();
        new OpenMerchantCommand().Execute();
    }

    /// <summary>
    /// Without fruit the task is hidden, fed or not. HasFed is asked before the levels so that a
    /// finished feeding stays listed as done: if the last pet reaches level 200 today, no pet is
    /// below the limit any more, yet the task remains.
    /// </summary>
    private static bool CanFeed(GameModel model) => Restrictions.HasPets(model) && model.Ressources.TotalFruitCount > 0
        && (HasFed(model) || Enumerable.Range(1, Pets).Any(pet => model.Pets.Own.GetPet(pet).Level < GrownPet));

    /// <summary>
    /// Goes through the ids 1 to 100 and stops at the first pet with both a level and a status
    /// above 0. It serves as the done check of the feeding task and as part of CanFeed.
    /// </summary>
    private static bool HasFed(GameModel model) => Enumerable.Range(1, Pets).Any(pet => model.Pets.Own.GetPet(pet) is { Level: > 0, Status: > 0 });

    /// <summary>
    /// Chooses the "_start" texts for the attack and the raid alike. Either the attack state is
    /// OwnGuild or the player is the one who declared the attack; without a guild it is false.
    /// </summary>
    private static bool IsStart(GameModel model) => model.Guilds.Own is { } own
        && (GuildAttackLocaHelper.GetGuildAttackState(own, model) == GuildAttackState.OwnGuild || own.AttackDeclarer == model.Players.Own.ID);

    /// <summary>
    /// A guild on a raid does not see the attack task, nor does one that is cooling down. While an
    /// attack is on, every member sees it; otherwise only officers do. An ordinary member of an
    /// idle guild therefore gets no row, while the leader does.
    /// </summary>
    private static bool CanAttack(GameModel model)
    {
        if (model.Guilds.Own is not { } own || RaidLocaHelper.GetRaidState(own, model) == GuildRaidState.IsOnRaid) return false;
        var state = GuildAttackLocaHelper.GetGuildAttackState(own, model);
        return state != GuildAttackState.OwnCoolingDown && (state == GuildAttackState.OwnIsAttacking || IsOfficer(own));
    }

    /// <summary>
    /// The counterpart of CanAttack with the roles exchanged: a running attack hides the raid, and
    /// a running raid is shown to all members. Rules changed in one usually concern the other too.
    /// </summary>
    private static bool CanRaid(GameModel model)
    {
        if (model.Guilds.Own is not { } own || GuildAttackLocaHelper.GetGuildAttackState(own, model) == GuildAttackState.OwnIsAttacking) return false;
        var state = RaidLocaHelper.GetRaidState(own, model);
        return state != GuildRaidState.CoolingDown && (state == GuildRaidState.IsOnRaid || IsOfficer(own));
    }

    /// <summary>
    /// Without an own member the rank is null, which matches neither value and gives false.
    /// </summary>
    private static bool IsOfficer(Guild guild) => guild.OwnMember?.Rank is GuildRankType.Leader or GuildRankType.Officier;
}
