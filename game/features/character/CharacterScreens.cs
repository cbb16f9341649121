/*
 * Ties each screen type of the hero, the shops and the forge to a function that makes its screen.
 * Nothing is constructed when the table is built, and each call of an entry gives a new screen.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the hero, the backpack and the item shops.</summary>
internal static class CharacterScreens
{
    /// <summary>
    /// A type entered twice raises no error: with this form of initialiser the later entry replaces
    /// the earlier one. Reading a type that is not listed throws a KeyNotFoundException.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.CharacterEdit] = () => new CharacterEditScreen(),
        [ScreenType.Character] = () => new CharacterScreen(),
        [ScreenType.CharacterPortrait] = () => new CharacterPortraitScreen(),
        [ScreenType.CharacterStats] = () => new CharacterStatsScreen(),
        [ScreenType.CharacterCompare] = () => new CharacterCompareScreen(),
        [ScreenType.RemovePotionDialog] = () => new RemovePotionDialog(),
        [ScreenType.Shop] = () => new ShopScreen(),
        [ScreenType.Blacksmith] = () => new BlacksmithScreen(),
        [ScreenType.BlacksmithActionDialog] = () => new BlacksmithActionDialog(),
        [ScreenType.BlacksmithLookDialog] = () => new BlacksmithLookDialog(),
        [ScreenType.BlacksmithRuneDialog] = () => new BlacksmithRuneDialog(),
        [ScreenType.Witch] = () => new WitchScreen(),
    };
}
