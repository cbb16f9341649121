/*
 * Tests of the arithmetic behind the idle game: milestones of a building's level, prices for
 * several levels at once, and income per second. The arrays are indexed by building, and the tests
 * make them short on purpose to show that a missing entry counts as nothing instead of throwing.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class IdleGameTests
{
    [Theory]
    [InlineData(0, 0, 25)]
    [InlineData(24, 0, 25)]
    [InlineData(25, 25, 50)]
    [InlineData(49_999, 25_000, 50_000)]
    [InlineData(50_000, 1, 1)]
    public void Levels_fill_a_bar_up_to_the_next_milestone(int level, int min, int max) =>
        Assert.Equal((min, max), (ArenaManager.GetMinLevel(level), ArenaManager.GetMaxLevel(level)));

    [Theory]
    [InlineData(0, 1, 10, true)]
    [InlineData(0, -1, 10, true)]
    [InlineData(0, 25, 300, false)]      // more than there is
    [InlineData(0, 5, 0, false)]         // no such choice
    [InlineData(1, 10, 0, false)]        // not for sale
    [InlineData(9, 1, 0, false)]
    public void Buildings_sell_some_levels_at_once(int building, int multiplier, double price, bool canBuy)
    {
        // Building 0 can be bought with exactly its price of 100 or less. Building 1 has prices
        // below 10 in each array and still reads 0, and building 9 lies beyond the arrays.
        var game = new GameModel().ArenaManager;
        (game.Money, game.PriceNext1, game.PriceNext10, game.PriceNext25) = (100, [10, 0.5], [100, 5], [300, 9]);
        Assert.Equal((price, canBuy), (game.Price(building, multiplier), game.CanIncrease(building, multiplier)));
    }

    [Fact]
    public void Only_running_buildings_earn_money()
    {
        var game = new GameModel().ArenaManager;
        (game.MoneyPerCycle, game.TimerStart, game.TimerEnd) = ([60, 500, 70], [1000, 1000], [1030, 1000]);
        Assert.Equal(2, game.TotalMoneyPerSecond);
    }
}
