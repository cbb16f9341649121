/*
 * Maps each dungeon screen type to a function that builds its screen. Nothing is built when the
 * table is made; each call of a function gives a new screen.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the classic dungeons and the legendary one.</summary>
internal static class DungeonScreens
{
    /// <summary>
    /// The entries are set by index, so a type listed twice would raise no error, and the later
    /// line would silently win. A new dungeon screen needs its own entry here to be found in this
    /// table.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.DungeonsOverview] = () => new DungeonsOverview(),
        [ScreenType.PreDungeonScreen] = () => new PreDungeonScreen(),
        [ScreenType.DungeonDoors] = () => new DungeonDoorsScreen(),
        [ScreenType.PetDungeon] = () => new PetDungeonScreen(),
        [ScreenType.Dungeons] = () => new DungeonsScreen(),
        [ScreenType.Dungeon] = () => new DungeonScreen(),
        [ScreenType.DungeonIntro] = () => new DungeonIntroScreen(),
        [ScreenType.DotModeSelect] = () => new DotModeSelectScreen(),
        [ScreenType.DotOverview] = () => new DotOverview(),
        [ScreenType.DungeonDeath] = () => new DungeonDeathScreen(),
        [ScreenType.DungeonContinue] = () => new DungeonContinueScreen(),
        [ScreenType.DotMultiReward] = () => new DotMultiRewardScreen(),
        [ScreenType.DungeonEnd] = () => new DungeonEndScreen(),
        [ScreenType.DungeonGemOfFateScreen] = () => new DungeonGemOfFateScreen(),
        [ScreenType.DungeonRoom] = () => new DungeonRoomScreen(),
    };
}
