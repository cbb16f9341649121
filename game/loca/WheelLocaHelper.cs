/*
 * Takes the singular text for exactly one coin, and the plural otherwise, also for 0.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class WheelLocaHelper
{
    public static string LocalizeLuckyCoins(long coins) =>
        LocaProvider.Localize(coins == 1 ? "promo_coins_singular" : "promo_coins_plural", coins.ToNumberString());
}
