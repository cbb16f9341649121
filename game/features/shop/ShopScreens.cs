/*
 * Maps each of the shop's screen types to a function that builds a new screen on every call, so
 * nothing is constructed before a recipe is used.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The screens of the premium shop.</summary>
internal static class ShopScreens
{
    public static readonly Dictionary<ScreenType, Func<AScreen>> Recipes = new()
    {
        [ScreenType.InAppPurchase] = static () => new IAPScreen(),
        [ScreenType.MushroomDealer] = static () => new MushroomDealerScreen(),
        [ScreenType.InAppPurchaseDialog] = static () => new IAPCheckoutDialog(),
        [ScreenType.Voucher] = static () => new VoucherDialog(),
    };
}
