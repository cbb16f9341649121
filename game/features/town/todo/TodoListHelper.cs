/*
 * Answers, from the current game model, what a list of daily tasks needs to know. A Show member
 * says whether a task concerns the player, its Finished partner whether it is done, and some tasks
 * have a Set method that writes their numbers into a text. No answer is stored here, so a changed
 * model shows at the next call. Several Finished members do not repeat the checks of their Show
 * partner, so ask the Show member first. The guild tasks rest on AttackState and RaidState, which
 * are null for a player without a guild.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>For each thing that a day offers: whether it concerns the player, whether he has done it, and how far he has come.</summary>
public static class TodoListHelper
{
    private const int PetFights = 5, Pets = 100, GrownPet = 200;

    public static bool ShowQuest => true;
    public static bool FinishedQuest => !Tavern.AdventureTimeLeft;

    public static bool ShowBarkeeper => !Tavern.AdventureTimeOver80Percent;
    public static bool FinishedBarkeeper => Tavern.BeerBought >= Tavern.MaxBeer;

    /// <summary>Who has never had one has not done it either.</summary>
    public static bool ShowDailyQuest => Tavern.DailyQuestType >= 1 || Tavern is { CanDoDailyQuests: true, HasHadDailyQuest: true };
    /// <summary>
    /// Type 0 alone does not make a task worth ticking: if HasHadDailyQuest is false as well,
    /// ShowDailyQuest hides it.
    /// </summary>
    public static bool FinishedDailyQuest => Tavern.DailyQuestType == 0;

    public static bool ShowDice => Restrictions.HasDiceGame(GameModel);
    /// <summary>
    /// Despite its name, DiceRollToday holds the rolls still left: the task is done below 1, and
    /// SetDiceProgress subtracts it from the maximum.
    /// </summary>
    public static bool FinishedDice => Tavern.DiceRollToday < 1;

    public static bool ShowToilet => Tavern.Aura > 0;
    public static bool FinishedToilet => Tavern.ToiletFull;

    public static bool ShowArena => true;
    public static bool FinishedArena => GameModel.Arena.XPPvPFightsToday >= Arena.MaxDailyPVPFightsXP;

    public static bool ShowArenaManagerUpgrade => Restrictions.HasIdleGame(GameModel) && !GameModel.ArenaManager.IsCompleted;
    public static bool FinishedArenaManagerUpgrade => !GameModel.ArenaManager.ShouldPlayerInteract;

    public static bool ShowArenaManagerMerchant => GameModel.ArenaManager is { HasMerchant: true, IsCompleted: false };
    public static bool FinishedArenaManagerMerchant => !GameModel.ArenaManager.HasMerchant;

    /// <summary>
    /// There must be fruit in stock, and at least one pet with a Status above 0 or a level below
    /// 200. If all pets are at level 200 with Status 0, the task is hidden.
    /// </summary>
    public static bool ShowFeedPets =>
        Restrictions.HasPets(GameModel) && GameModel.Ressources.TotalFruitCount > 0 && OwnPets.Any(pet => pet.Status > 0 || pet.Level < GrownPet);
    /// <summary>
    /// One pet with both values above 0 is enough.
    /// </summary>
    public static bool FinishedFeedPets => OwnPets.Any(pet => pet is { Level: > 0, Status: > 0 });

    public static bool ShowPetsPvP => Restrictions.HasPets(GameModel);
    public static bool FinishedPetsPvP => !GameModel.Pets.Own.CanPvPAttack;

    /// <summary>
    /// ClosedForToday has to count as shown, or the task would vanish when done instead of being
    /// ticked.
    /// </summary>
    public static bool ShowDemonPortal => GameModel.Dungeons.PortalState is DungeonState.Open or DungeonState.ClosedForToday;
    public static bool FinishedDemonPortal => GameModel.Dungeons.PortalState == DungeonState.ClosedForToday;

    public static bool ShowLureHero => HasInUnderworld(UnderworldBuildingType.UnderworldGate);
    public static bool FinishedLureHero => !GameModel.Underworld.CanLure;

    public static bool ShowTimeMachine => HasInUnderworld(UnderworldBuildingType.TimeMachine);
    public static bool FinishedTimeMachine => !GameModel.Underworld.CanGather(UnderworldBuildingType.TimeMachine);

    public static bool ShowGuildPet => Guild is { CanHaveGuildPet: true, PetID: > 0 };
    public static bool FinishedGuildPet => !GameModel.Players.Own.CanFightHydraToday;

    public static bool ShowGuildPortal =>
        Guild is { HasPortal: true, PortalCompleted: false } && GameModel.Players.Own is { Character.Level: >= OpensAt.Portal, CanGuildAttack: true };
    public static bool FinishedGuildPortal => Guild is { FoughtPortalToday: true };

    /// <summary>
    /// Hidden during a raid and while the own attack cools down. Otherwise a running attack shows
    /// it to all members, but with none running only a leader or officer sees it. Without a guild
    /// both inequalities hold, since null differs from any state, but the last bracket is false and
    /// keeps the task hidden.
    /// </summary>
    public static bool ShowGuildAttack => RaidState != GuildRaidState.IsOnRaid && AttackState != GuildAttackState.OwnCoolingDown
        && (AttackState == GuildAttackState.OwnIsAttacking || IsOfficer);
    public static bool FinishedGuildAttack => Guild?.OwnMember is { JoinsAttack: true };

    /// <summary>
    /// Mirrors ShowGuildAttack: a running attack hides the raid, as a running raid hides the
    /// attack.
    /// </summary>
    public static bool ShowGuildRaid => AttackState != GuildAttackState.OwnIsAttacking && RaidState != GuildRaidState.CoolingDown
        && (RaidState == GuildRaidState.IsOnRaid || IsOfficer);
    /// <summary>
    /// Raids and attacks share the JoinsAttack flag, so the raid must be running too; otherwise
    /// joining an attack would tick the raid.
    /// </summary>
    public static bool FinishedGuildRaid => RaidState == GuildRaidState.IsOnRaid && FinishedGuildAttack;

    public static bool ShowGuildDefend =>
        Guild is { } guild && GuildAttackLocaHelper.GetGuildDefenseState(guild, GameModel) == GuildDefenseState.OwnIsDefending;
    public static bool FinishedGuildDefend => Guild?.OwnMember is { JoinsDefense: true };

    public static bool ShowWheel => true;
    public static bool FinishedWheel => GameModel.Wheel.ReachedMaxTurns;

    public static bool ShowDailyLoginBonus => true;
    public static bool FinishedDailyLoginBonus => !GameModel.Calendar.CanClaimBonus;

    public static bool ShowBlackmsithDismantling => Restrictions.BlacksmithUnlocked(GameModel);
    /// <summary>
    /// This count runs down as well: it is what is left for today, and below 1 means done.
    /// </summary>
    public static bool FinishedBlackmsithDismantling => GameModel.Blacksmith.SmithSpendCountToday < 1;

    public static bool ShowWitchEnchantment => Restrictions.WitchUnlocked(GameModel);
    public static bool FinishedWitchEnchantment => !GameModel.Players.Own.Inventory.HasUnenchanted;

    /// <summary>The player is to start the fight, or has started it, and not merely to join it.</summary>
    public static bool IsGuildAttackStart => AttackState == GuildAttackState.OwnGuild || Guild?.AttackDeclarer == GameModel.Players.Own.ID;

    private static GameModel GameModel => GameModelManager.CurrentGameModel;
    private static Tavern Tavern => GameModel.Tavern;
    private static Guild? Guild => GameModel.Guilds.Own;
    /// <summary>
    /// Pets are numbered from 1 to 100, not from 0. The sequence is lazy, so each Any fetches the
    /// pets anew and stops at the first match.
    /// </summary>
    private static IEnumerable<Pet> OwnPets => Enumerable.Range(1, Pets).Select(index => GameModel.Pets.Own.GetPet(index));
    private static bool IsOfficer => Guild?.OwnMember?.Rank is GuildRankType.Leader or GuildRankType.Officier;
    /// <summary>
    /// Null without a guild. Comparing null with a state gives false for == and true for !=, which
    /// the guild conditions have to allow for.
    /// </summary>
    private static GuildAttackState? AttackState => Guild is { } guild ? GuildAttackLocaHelper.GetGuildAttackState(guild, GameModel) : null;
    private static GuildRaidState? RaidState => Guild is { } guild ? RaidLocaHelper.GetRaidState(guild, GameModel) : null;

    /// <summary>
    /// The text takes three values here: the limit, the beers bought, and the limit again.
    /// </summary>
    public static void SetBeerProgress(LocaText text) => Set(text, Tavern.MaxBeer, Tavern.BeerBought, Tavern.MaxBeer);

    /// <summary>
    /// With a maximum of 10 and 3 rolls left, SetUsed shows 7 of 10; with 12 left it shows 0 of 10,
    /// not -2.
    /// </summary>
    public static void SetDiceProgress(LocaText text) => SetUsed(text, Tavern.DiceRollToday, Tavern.GetMaxDiceRolls(GameModel));

    public static void SetArenaProgress(LocaText text) => Set(text, GameModel.Arena.XPPvPFightsToday, Arena.MaxDailyPVPFightsXP);

    public static void SetPetPVPProgress(LocaText text) => Set(text, GameModel.Pets.Own.PVPFightsDone(), PetFights);

    public static void SetLureHeroProgress(LocaText text) => Set(text, GameModel.Underworld.BattlesToday, GameModel.Underworld.HeroesLuredMax);

    public static void SetWheelProgress(LocaText text) => Set(text, GameModel.Wheel.LuckyTurnsToday, GameModel.Wheel.MaxTurns);

    public static void SetBlacksmithDismantleProgress(LocaText text) =>
        SetUsed(text, GameModel.Blacksmith.SmithSpendCountToday, Blacksmith.GetMaxDailyDismantle(GameModel));

    public static void SetWitchEnchantmentProgress(LocaText text) =>
        SetUsed(text, GameModel.Players.Own.Inventory.UnenchantedItemCount, GameModel.MagicShop.UnlockedScrolls);

    /// <summary>
    /// The order matters: the buildings are looked up only once HasUnderworld has said yes.
    /// </summary>
    private static bool HasInUnderworld(UnderworldBuildingType building) =>
        Restrictions.HasUnderworld(GameModel) && GameModel.Underworld.HasBuilding(building);

    /// <summary>More may be left than a day has, when an event has just ended.</summary>
    private static void SetUsed(LocaText text, long left, long most) => Set(text, Math.Max(0, most - left), most);

    /// <summary>
    /// The values reach the text in the order given, so callers must keep to the order of its
    /// placeholders.
    /// </summary>
    private static void Set(LocaText text, params long[] values) => text.SetValues([.. values.Select(value => value.ToNumberString())]);
}
