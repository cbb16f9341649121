/*
 * Names what can be opened, so that ScreenManager can ask its pool for a screen by type and
 * compare that type with the one that is current. The numbers are written out and run from 0 to
 * 118 without a gap, so a member can be moved within the list without changing its value or
 * another's. The extension below sorts the types by a rule that depends on the type alone, not on
 * whether such a screen is open.
 */
namespace VantorGames.Core.UI;

/// <summary>Every screen, dialog and side pane of the game.</summary>
public enum ScreenType
{
    /// <summary>
    /// None is the default value of the enum and what CurrentScreenType gives while there is no
    /// current screen. IsOpen(None) is false even then, because it compares a missing type, null,
    /// with None; to ask whether nothing is open, compare CurrentScreenType instead.
    /// </summary>
    None = 0, Calendar = 1, Adventure = 2, Album = 3, Arena = 4, PvPPrefightDialog = 5, Barkeeper = 6, Blacksmith = 7,
    BlacksmithActionDialog = 8, BlacksmithLookDialog = 9, BlacksmithRuneDialog = 10, Character = 11, CharacterEdit = 12,
    CharacterPortrait = 13, CharacterStats = 14, CharacterCompare = 15, CharacterAbilityBattleMage = 16, CityGuard = 17, Voucher = 18,
    Dungeon = 19, Dungeons = 20, DungeonIntro = 21, DungeonContinue = 22, DungeonDeath = 23, DungeonGemOfFateScreen = 24, DungeonEnd = 25,
    DungeonRoom = 26, DungeonDoors = 27, Fight = 28, Fortress = 29, FortressAttack = 30, FortressBuildingInfoDialog = 31,
    FortressTrainUnitsDialog = 32, FortressUnitUpgradeDialog = 33, SecretResourceDepotDialog = 34, GuildFound = 35, GuildInfo = 36,
    GuildMemberList = 37, GuildPetSelect = 38, HallOfFame = 39, GlobalHallOfFame = 40, HallOfKnightsDialog = 41, IdleGame = 42, Inbox = 43,
    Info = 44, Login = 45, AutoLogin = 46, RemoveLoginDialog = 47, ForgotPasswordDialog = 48, WrongPasswordDialog = 49, Mail = 50,
    MineSearchDialog = 51, MonsterPortrait = 52, Options = 53, Feedback = 54, Pets = 55, PlayerSelect = 56, QuestGiver = 57,
    RegisterSelectClassScreen = 58, RegisterSelectLookScreen = 59, RemovePotionDialog = 60, ShellGamer = 61, Shop = 62, Smithy = 63,
    Stable = 64, Tavern = 65, Toilet = 66, Town = 67, Twitter = 68, Underworld = 69, UnderworldBuildingInfoDialog = 70,
    UnderworldUnitDialog = 71, UnderworldFindHero = 72, Wheel = 73, Witch = 74, Work = 75, WorldSelectDialog = 76, GoldenFrameGuy = 77,
    LevelUp = 78, CalendarDoor = 79, DailyQuest = 80, SaveAccount = 81, ChangeAccount = 82, FeatureUnlock = 83, Achievement = 84, HTML = 85,
    MountEnded = 86, NewSystemMessage = 87, Merchant = 88, DiceGame = 89, ToDo = 90, Reward = 91, VideoPlayer = 92, DotOverview = 93,
    ServerStartIngame = 94, ServerStartOverlay = 95, GuildTournamentIntro = 96, GuildTournamentRanking = 97, GuildTournamentMonster = 98,
    GuildTournamentRewardPreview = 99, GuildTournamentAreaSwitch = 100, GuildTournamentInteractionFrame = 101, GuildTournamentShop = 102,
    GuildTournamentShopPurchaseDialog = 103, GuildTournamentDailyDialog = 104, GuildTournamentDailyLevelUpDialog = 105, Dialog = 106,
    Tutorial = 107, NEMDialog = 108, MushroomDealer = 109, InAppPurchase = 110, InAppPurchaseDialog = 111, ElementUnlock = 112,
    DungeonsOverview = 113, FeatureLocked = 114, PetDungeon = 115, PreDungeonScreen = 116, DotModeSelect = 117, DotMultiReward = 118
}

/// <summary>
/// Only the three listed types, 25 to 27, give true. Neighbours such as DungeonDeath (23) or Fight
/// (28) give false, and so does a new type until it is added to the pattern.
/// </summary>
public static class ScreenTypeExtension
{
    /// <summary>Offers to save or change the account would disturb here.</summary>
    public static bool DoesNotAllowAccountManagementDialogs(this ScreenType type) =>
        type is ScreenType.DungeonEnd or ScreenType.DungeonRoom or ScreenType.DungeonDoors;
}
