/*
 * Maps each screen type of this area to a function that creates its screen. Loading the table
 * builds no screen; one comes into being when its function is called, and each call makes a new
 * one.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the town, the tavern, quests and games of chance.</summary>
internal static class TownScreens
{
    /// <summary>
    /// Entries are set by index, so a type listed twice would not fail: the later function would
    /// silently replace the earlier one. Looking up a type that is not listed by index throws.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.Town] = () => new TownScreen(),
        [ScreenType.ServerStartIngame] = () => new ServerStartIngameScreen(),
        [ScreenType.ServerStartOverlay] = () => new ServerStartOverlayScreen(),
        [ScreenType.VideoPlayer] = () => new VideoPlayerScreen(),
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
    };
}
