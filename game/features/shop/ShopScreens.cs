namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the premium shop.</summary>
internal static class ShopScreens
{
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = [];
}
