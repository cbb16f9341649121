/*
 * Maps screen types to functions that create the matching screen. Nothing is built when the table
 * is made; a screen comes into being only when its function is called, and each call makes a new
 * one.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of pets, stables, album, calendar, the idle game and celebrations.</summary>
internal static class PetScreens
{
    /// <summary>
    /// A type without an entry throws when it is read by index. A type entered twice raises no
    /// error here: the later function silently replaces the earlier one.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.Pets] = () => new PetsScreen(),
        [ScreenType.Info] = () => new InfoScreen(),
        [ScreenType.Stable] = () => new StablesScreen(),
        [ScreenType.NEMDialog] = () => new NotEnoughMushroomsDialogScreen(),
        [ScreenType.ElementUnlock] = () => new ElementUnlockScreen(),
        [ScreenType.Tutorial] = () => new TutorialScreen(),
        [ScreenType.Reward] = () => new RewardScreen(),
        [ScreenType.LevelUp] = () => new LevelUpScreen(),
        [ScreenType.Achievement] = () => new AchievementScreen(),
        [ScreenType.FeatureUnlock] = () => new FeatureUnlockScreen(),
        [ScreenType.MountEnded] = () => new MountEndedScreen(),
        [ScreenType.Album] = () => new AlbumScreen(),
        [ScreenType.Calendar] = () => new CalendarScreen(),
        [ScreenType.IdleGame] = () => new IdleGameScreen(),
        [ScreenType.Merchant] = () => new MerchantScreen(),
    };
}
