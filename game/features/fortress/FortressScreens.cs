/*
 * Ties screen types of the fortress and the underworld to functions that build the matching
 * screen, so whoever holds a type can open it without naming the class.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the fortress and the underworld.</summary>
internal static class FortressScreens
{
    /// <summary>
    /// Holds functions, not screens: nothing is built until one is called, and each call makes a
    /// new screen. A type listed twice would not throw; the later entry would replace the earlier.
    /// </summary>
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.Fortress] = () => new FortressScreen(),
        [ScreenType.FortressBuildingInfoDialog] = () => new FortressBuildingInfoScreen(),
        [ScreenType.FortressTrainUnitsDialog] = () => new FortressTrainUnitsScreen(),
        [ScreenType.FortressUnitUpgradeDialog] = () => new FortressUnitUpgradeScreen(),
        [ScreenType.FortressAttack] = () => new FortressAttackScreen(),
        [ScreenType.MineSearchDialog] = () => new FortressMineSearchScreen(),
        [ScreenType.HallOfKnightsDialog] = () => new FortressHallOfKnightsScreen(),
        [ScreenType.SecretResourceDepotDialog] = () => new FortressSecretDepotScreen(),
        [ScreenType.Underworld] = () => new UnderworldScreen(),
        [ScreenType.UnderworldBuildingInfoDialog] = () => new UnderworldBuildingInfoScreen(),
        [ScreenType.UnderworldUnitDialog] = () => new UnderworldUnitDialogScreen(),
    };
}
