/*
 * Numbers the merchant's offers in blocks: 1 to 10 for speed, 11 to 20 for money, 21 to 23 for
 * jumps.
 */
namespace VantorGames.HarnockAndZindle.ArenaModel;

public enum MerchantItemType
{
    None = 0, SpeedUpgrade1 = 1, SpeedUpgrade2 = 2, SpeedUpgrade3 = 3, SpeedUpgrade4 = 4, SpeedUpgrade5 = 5,
    SpeedUpgrade6 = 6, SpeedUpgrade7 = 7, SpeedUpgrade8 = 8, SpeedUpgrade9 = 9, SpeedUpgrade10 = 10,
    /// <summary>
    /// The names count on from the speed block, so MoneyUpgrade11 is the first.
    /// </summary>
    MoneyUpgrade11 = 11, MoneyUpgrade12 = 12, MoneyUpgrade13 = 13, MoneyUpgrade14 = 14, MoneyUpgrade15 = 15,
    MoneyUpgrade16 = 16, MoneyUpgrade17 = 17, MoneyUpgrade18 = 18, MoneyUpgrade19 = 19, MoneyUpgrade20 = 20,
    Jump24Hours = 21, Jump3Days = 22, Jump7Days = 23,
}
