using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>How each screen is made: the tables of all feature groups, joined.</summary>
public static class ScreenTable
{
    private static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new(
    [
        new(ScreenType.Dialog, () => new DialogScreen()),
        .. AccountScreens.Recipes,
        .. TownScreens.Recipes,
        .. CharacterScreens.Recipes,
        .. FightScreens.Recipes,
        .. DungeonScreens.Recipes,
        .. GuildScreens.Recipes,
        .. FortressScreens.Recipes,
        .. PetScreens.Recipes,
        .. ShopScreens.Recipes,
    ]);

    /// <summary>Some types have a number and no screen.</summary>
    public static bool Has(ScreenType screen) => Recipes.ContainsKey(screen);

    public static void Fill(ScreenPool pool)
    {
        foreach (var (type, make) in Recipes) pool.Add(type, make);
    }
}
