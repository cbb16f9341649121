/*
 * Maps each screen type of this group to a function that builds its screen.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of fights, the arena, the halls of fame and the mail.</summary>
internal static class FightScreens
{
    /// <summary>
    /// Nothing is built until an entry is called, and each call makes a new screen. A repeated key
    /// would silently replace the earlier entry, and indexing with a type that is not listed
    /// throws.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.Fight] = () => new FightScreen(),
        [ScreenType.Arena] = () => new ArenaScreen(),
        [ScreenType.PvPPrefightDialog] = () => new PvPPrefightScreen(),
        [ScreenType.MonsterPortrait] = () => new MonsterPortraitScreen(),
        [ScreenType.FeatureLocked] = () => new FeatureLockedScreen(),
        [ScreenType.HallOfFame] = () => new HallOfFameScreen(),
        [ScreenType.GlobalHallOfFame] = () => new GlobalHallOfFameScreen(),
        [ScreenType.Inbox] = () => new InboxScreen(),
        [ScreenType.Mail] = () => new MailScreen(),
        [ScreenType.NewSystemMessage] = () => new NewSystemMessageDialog(),
        [ScreenType.HTML] = () => new HTMLDialog(),
    };
}
