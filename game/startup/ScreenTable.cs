using VantorGames.Core.UI.Screens;
using VantorGames.HarnockAndZindle.Features;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>How each screen is made: one row a screen.</summary>
public static class ScreenTable
{
    private static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.Dialog] = () => new DialogScreen(),
        [ScreenType.CharacterEdit] = () => new CharacterEditScreen(),
        [ScreenType.WrongPasswordDialog] = () => new WrongPasswordScreen(),
        [ScreenType.ForgotPasswordDialog] = () => new ForgotPasswordScreen(),
        [ScreenType.RemoveLoginDialog] = () => new RemoveLoginScreen(),
        [ScreenType.SaveAccount] = () => new SaveAccountScreen(),
        [ScreenType.ChangeAccount] = () => new ChangeAccountScreen(),
        [ScreenType.WorldSelectDialog] = () => new WorldSelectScreen(),
        [ScreenType.Login] = () => new LoginScreen(),
        [ScreenType.Options] = () => new OptionsScreen(),
        [ScreenType.RegisterSelectClassScreen] = () => new RegisterSelectClassScreen(),
        [ScreenType.RegisterSelectLookScreen] = () => new RegisterSelectLookScreen(),
        [ScreenType.AutoLogin] = () => new AutoLoginScreen(),
        [ScreenType.PlayerSelect] = () => new PlayerSelectScreen(),
        [ScreenType.Town] = () => new TownScreen(),
        [ScreenType.ServerStartIngame] = () => new ServerStartIngameScreen(),
        [ScreenType.ServerStartOverlay] = () => new ServerStartOverlayScreen(),
        [ScreenType.VideoPlayer] = () => new VideoPlayerScreen(),
        [ScreenType.Character] = () => new CharacterScreen(),
        [ScreenType.CharacterPortrait] = () => new CharacterPortraitScreen(),
        [ScreenType.CharacterStats] = () => new CharacterStatsScreen(),
        [ScreenType.RemovePotionDialog] = () => new RemovePotionDialog(),
        [ScreenType.Shop] = () => new ShopScreen(),
        [ScreenType.Blacksmith] = () => new BlacksmithScreen(),
        [ScreenType.BlacksmithActionDialog] = () => new BlacksmithActionDialog(),
        [ScreenType.BlacksmithLookDialog] = () => new BlacksmithLookDialog(),
        [ScreenType.BlacksmithRuneDialog] = () => new BlacksmithRuneDialog(),
        [ScreenType.Witch] = () => new WitchScreen(),
        [ScreenType.Stable] = () => new StablesScreen(),
        [ScreenType.Fight] = () => new FightScreen(),
        [ScreenType.Arena] = () => new ArenaScreen(),
        [ScreenType.PvPPrefightDialog] = () => new PvPPrefightScreen(),
        [ScreenType.MonsterPortrait] = () => new MonsterPortraitScreen(),
        [ScreenType.FeatureLocked] = () => new FeatureLockedScreen(),
        [ScreenType.DungeonsOverview] = () => new DungeonsOverviewScreen(),
        [ScreenType.PreDungeonScreen] = () => new PreDungeonScreen(),
        [ScreenType.PetDungeon] = () => new PetDungeonScreen(),
        [ScreenType.Dungeons] = () => new DungeonsScreen(),
        [ScreenType.Dungeon] = () => new DungeonScreen(),
        [ScreenType.ElementUnlock] = () => new ElementUnlockScreen(),
        [ScreenType.HallOfFame] = () => new HallOfFameScreen(),
        [ScreenType.GlobalHallOfFame] = () => new GlobalHallOfFameScreen(),
        [ScreenType.Tavern] = () => new TavernScreen(),
        [ScreenType.QuestGiver] = () => new QuestGiverScreen(),
        [ScreenType.Adventure] = () => new AdventureScreen(),
        [ScreenType.Barkeeper] = () => new BarkeeperScreen(),
        [ScreenType.Toilet] = () => new ToiletScreen(),
        [ScreenType.DiceGame] = () => new DiceGameScreen(),
        [ScreenType.Wheel] = () => new WheelScreen(),
        [ScreenType.ShellGamer] = () => new ShellGamerScreen(),
        [ScreenType.ToDo] = () => new ToDoScreen(),
        [ScreenType.CityGuard] = () => new CityGuardScreen(),
        [ScreenType.Work] = () => new WorkScreen(),
        [ScreenType.DailyQuest] = () => new DailyQuestScreen(),
        [ScreenType.GoldenFrameGuy] = () => new GoldenFrameGuyScreen(),
        [ScreenType.Tutorial] = () => new TutorialScreen(),
        [ScreenType.Reward] = () => new RewardScreen(),
        [ScreenType.LevelUp] = () => new LevelUpScreen(),
        [ScreenType.Achievement] = () => new AchievementScreen(),
        [ScreenType.FeatureUnlock] = () => new FeatureUnlockScreen(),
        [ScreenType.MountEnded] = () => new MountEndedScreen(),
        [ScreenType.Inbox] = () => new InboxScreen(),
        [ScreenType.Mail] = () => new MailScreen(),
        [ScreenType.NewSystemMessage] = () => new NewSystemMessageDialog(),
        [ScreenType.HTML] = () => new HTMLDialog(),
        [ScreenType.Fortress] = () => new FortressScreen(),
        [ScreenType.FortressBuildingInfoDialog] = () => new FortressBuildingInfoScreen(),
        [ScreenType.FortressTrainUnitsDialog] = () => new FortressTrainUnitsScreen(),
        [ScreenType.FortressUnitUpgradeDialog] = () => new FortressUnitUpgradeScreen(),
        [ScreenType.FortressAttack] = () => new FortressAttackScreen(),
        [ScreenType.MineSearchDialog] = () => new FortressMineSearchScreen(),
        [ScreenType.HallOfKnightsDialog] = () => new FortressHallOfKnightsScreen(),
        [ScreenType.SecretResourceDepotDialog] = () => new FortressSecretDepotScreen(),
        [ScreenType.GuildInfo] = () => new GuildInfoScreen(),
        [ScreenType.GuildFound] = () => new GuildFoundScreen(),
        [ScreenType.GuildPetSelect] = () => new GuildPetSelectDialog(),
        [ScreenType.GuildMemberList] = () => new GuildMemberListScreen(),
    };

    /// <summary>What leads to a screen that is not there is shown as not available.</summary>
    public static bool Has(ScreenType screen) => Recipes.ContainsKey(screen);

    public static void Fill(ScreenPool pool)
    {
        foreach (var (type, make) in Recipes) pool.Add(type, make);
    }
}
