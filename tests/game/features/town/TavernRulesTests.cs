/*
 * Checks two small tavern rules: how many Advent candles burn on a given day, and what an
 * enchantment adds to quest pay.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class TavernRulesTests
{
    /// <summary>
    /// The fourth Sunday is the last one up to 24 December. In 2025 that is the 21st, so the first
    /// is three weeks earlier, on 30 November.
    /// </summary>
    [Theory]
    [InlineData("2025-10-31", 0)]
    [InlineData("2025-11-29", 0)]
    [InlineData("2025-11-30", 1)]      // Christmas Eve is a Wednesday
    [InlineData("2025-12-24", 4)]
    [InlineData("2025-12-26", 4)]
    [InlineData("2025-12-27", 0)]
    [InlineData("2023-12-02", 0)]
    [InlineData("2023-12-03", 1)]      // Christmas Eve is the fourth Sunday itself
    [InlineData("2023-12-23", 3)]
    [InlineData("2023-12-24", 4)]
    public void A_candle_more_burns_every_Sunday_of_Advent(string day, int candles) =>
        Assert.Equal(candles, TavernAdventCandleHolder.CountCandles(DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture)));

    /// <summary>
    /// 12,345 plus a tenth is 13,579.5, rounded up to 13,580.
    /// </summary>
    [Theory]
    [InlineData(12345, true, 13580)]
    [InlineData(12345, false, 12345)]
    public void An_enchanted_piece_adds_a_tenth(long amount, bool isEnchanted, long shown) =>
        Assert.Equal(shown, QuestPay.Enchant(amount, isEnchanted));
}
