using static VantorGames.HarnockAndZindle.Models.PriceCalculations;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class PriceTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 75)]
    [InlineData(10, 325)]
    [InlineData(20, 1280)]
    [InlineData(50, 15025)]
    [InlineData(632, MaxGoldCoins)]
    public void The_gold_curve_is_the_servers(long value, int coins) => Assert.Equal(coins, GoldCurve(value));

    [Theory]
    [InlineData(0, 25)]
    [InlineData(1, 30)]
    [InlineData(10, 75)]
    [InlineData(100, 1430)]
    [InlineData(3995, MaxGoldCoins)]
    [InlineData(-100, 0)]
    public void Every_point_of_an_attribute_costs_more(int bought, int coins) => Assert.Equal(coins, CalculateAttributeBoostPrice(bought));

    [Theory]
    [InlineData(1, 500, 0)]
    [InlineData(26, 169_900, 5)]
    public void Guild_buildings_cost_coins_and_later_mushrooms(int level, long coins, long mushrooms)
    {
        Assert.Equal(coins, CalculateGuildBuildingPrice(level, mushroomMode: false));
        Assert.Equal(mushrooms, CalculateGuildBuildingPrice(level, mushroomMode: true));
    }

    [Theory]
    [InlineData(12_345, 1, 1234)]                          // 1234.5 goes to the even neighbour
    [InlineData(12_345, 11, 12_345)]
    [InlineData(50_000_000_000, 10, 10_000_000_000)]
    public void The_shell_game_takes_tenths_of_the_purse(long coins, long tenths, long stake) =>
        Assert.Equal(stake, SilverCoinDonateAmount(coins, tenths));

    [Theory]
    // A first value of 100 makes an item of level 251, two values make quality 2.
    [InlineData(0, 376, 0)]
    [InlineData(1, 502, 2)]
    [InlineData(2, 627, 125)]
    [InlineData(8, 1506, 1004)]
    [InlineData(10, 2008, 1506)]
    public void Upgrades_get_dearer(int upgrades, int metal, int arcane) =>
        Assert.Equal(new BlacksmithPrice(metal, arcane), GetBlacksmitUpgradePricing(Piece(ItemType.Armor, 3, upgrades, 100, 50)));

    [Fact]
    public void The_weapons_of_mages_count_half_their_value_and_twice_their_price() =>
        // 50 make level 109
        Assert.Equal(new BlacksmithPrice(326, 0), GetBlacksmitUpgradePricing(Piece(ItemType.Weapon, 3, 0, 100, 50, Class.Mage)));

    [Fact]
    public void The_smith_plans_as_many_upgrades_as_the_stocks_pay_for()
    {
        var item = Piece(ItemType.Armor, 3, 0, 100, 50);
        // 376 for the first; then 103 make level 260, and the second takes 520 and 2.
        Assert.Equal(new BlacksmithPrice(896, 2), GetBlacksmitUpgradeDetails(item, 1000, 100, -1, out int possible));
        Assert.Equal(2, possible);
        Assert.Equal(new BlacksmithPrice(376, 0), GetBlacksmitUpgradeDetails(item, 1000, 100, 1, out _));
        GetBlacksmitUpgradeDetails(Piece(ItemType.Armor, 3, 20, 100, 50), int.MaxValue, int.MaxValue, -1, out possible);
        Assert.Equal(0, possible);
    }

    [Fact]
    public void Sold_items_give_their_upgrades_back()
    {
        // 103 and 52 were 99 and 50 before: level 248.
        Assert.Equal(new BlacksmithPrice(372, 0), GetArcaneMetalSellPrice(Piece(ItemType.Armor, 3, 1, 103, 52)));
        Assert.Equal(default, GetArcaneMetalSellPrice(Piece(ItemType.Weapon, 3, 1, 103, 52)));       // flushed
    }

    [Fact]
    public void Taking_an_item_apart_gives_a_share_that_is_always_the_same()
    {
        // 83 x 3 + 37 x 3 + 1731 x 11 = 19401: 26 of 30 and 3 of 5 on top of 50 and 5 percent of level 251.
        var item = new Item(ItemType.Armor, 3, 1, Class.Warrior) { MinDamage = 11, AttributeTypes = [1, 4, 0], AttributeValues = [100, 50, 0] };
        Assert.Equal(new BlacksmithPrice(190, 20), GetBlacksmithDismantleReward(item));
    }

    [Fact]
    public void Gems_go_in_and_out_for_a_price()
    {
        var item = Piece(ItemType.Armor, 3, 0, 100, 50);
        Assert.Equal(new BlacksmithPrice(1255, 1250), GetBlacksmithAddingGemSocketPricing(item));
        Assert.Equal(new BlacksmithPrice(620, 60), GetBlacksmithRemoveStonePricing(item));
        Assert.Equal(default, GetBlacksmithAddingGemSocketPricing(Piece(ItemType.Shield, 3, 0, 100, 50)));
    }

    [Theory]
    [InlineData(601, 2)]
    [InlineData(600, 1)]
    [InlineData(0, 0)]
    [InlineData(-50, 0)]
    public void Impatience_costs_a_mushroom_for_ten_minutes(int secondsLeft, int mushrooms)
    {
        using var game = new TestStage();
        var model = new GameModel();
        model.Server.LastTimeStamp = 1_000_000;
        model.Fortresses.Own.BuildIndex = BuildingType.Quarry;
        model.Fortresses.Own.BuildFinishTime = 1_000_000 + secondsLeft;
        // The server counts whole seconds.
        game.Advance(0.5);
        Assert.Equal(mushrooms, Costs.FortressBuildSkipCost(model, BuildingType.Quarry));
        Assert.Equal(0, Costs.FortressBuildSkipCost(model, BuildingType.Academy));
    }

    private static Item Piece(ItemType type, long index, int upgrades, int first, int second, Class character = Class.Warrior) =>
        new(type, index, 1, character) { UpgradeLevel = upgrades, AttributeTypes = [1, 4, 0], AttributeValues = [first, second, 0] };
}
