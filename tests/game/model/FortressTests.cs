/*
 * Tests the player's fortress, the underworld and the advice on attacking another fortress. The
 * tests write levels, stores and prices straight into the model of a fresh TestWorld and read what
 * is calculated from them. Stores grow with the world's clock from a timestamp on, without a new
 * report. Buildings are found by their position in BuildingLevel, so the arrays are filled with
 * zeros up to the one that matters.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class FortressTests : IDisposable
{
    private readonly TestWorld _world = new();
    private OwnFortress Own => _world.Model.Fortresses.Own;
    private Underworld Underworld => _world.Model.Underworld;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Growth is perHour * seconds / 3600 on top of the stored amount, rounded down and limited by
    /// max. The second row gives 10 + 30 = 40, and in the last one 35 seconds bring 0.97, which
    /// adds nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 3600, 3600, 60, 60)]          // the store is full
    [InlineData(10, 3600, 30, 1000, 40)]
    [InlineData(0, 61, 3600, 1000, 60)]          // single precision loses the last one
    [InlineData(5, 100, 35, 1000, 5)]
    public void Stores_fill_with_time(int stored, int perHour, int seconds, int max, int now)
    {
        // The timestamp equals the world's starting time, so exactly the seconds passed below
        // count. Fortress and underworld have to agree.
        Own.ResourceTimestamp = Underworld.ResourceTimestamp = 1000;
        (Own.WoodInStore, Own.WoodPerHour, Own.WoodInStoreMax) = (stored, perHour, max);
        (Underworld.SoulsInStore, Underworld.SoulsPerHour, Underworld.SoulsInStoreMax) = (stored, perHour, max);
        _world.Pass(seconds);
        Assert.Equal((now, now), (Own.WoodInStoreCalculated, Underworld.SoulsInStoreCalculated));
    }

    /// <summary>
    /// At 3600 an hour the hut makes one piece of wood a second, so the store must hold more than
    /// 3. Building the hut itself also blocks gathering.
    /// </summary>
    [Theory]
    [InlineData(3, 0, BuildingType.None, false)]      // no more than the work of three seconds
    [InlineData(4, 0, BuildingType.None, true)]
    [InlineData(4, 0, BuildingType.WoodCuttersHut, false)]
    [InlineData(4, 500, BuildingType.None, false)]    // the player has no room for more
    public void Wood_is_gathered_when_it_is_worth_it(int stored, int own, BuildingType build, bool canGather)
    {
        (Own.ResourceTimestamp, Own.WoodInStore, Own.WoodPerHour, Own.WoodInStoreMax) = (1000, stored, 3600, 1000);
        (Own.BuildIndex, Own.WoodMax, _world.Model.Ressources.Wood) = (build, 500, own);
        Assert.Equal(canGather, Own.CanGather(BuildingType.WoodCuttersHut));
    }

    /// <summary>
    /// A building normally can't be emptied during its own upgrade; from level 25 on the gold pit
    /// can.
    /// </summary>
    [Theory]
    [InlineData(24, false)]
    [InlineData(25, true)]
    public void A_great_gold_pit_is_emptied_while_it_grows(int level, bool canGather)
    {
        (Underworld.BuildingLevel, Underworld.BuildIndex) = ([1, 7, level], UnderworldBuildingType.GoldPit);
        (Underworld.ResourceTimestamp, Underworld.GoldInStore, Underworld.GoldInStoreMax) = (1000, 50, 100);
        Assert.Equal(canGather, Underworld.CanGather(UnderworldBuildingType.GoldPit));
    }

    /// <summary>
    /// The limit for a day is the level of the gate, but at most five: gate 2 allows two battles
    /// and gate 7 five.
    /// </summary>
    [Theory]
    [InlineData(4, 7, 1, true)]
    [InlineData(5, 7, 1, false)]        // five a day, however great the gate
    [InlineData(2, 2, 1, false)]
    [InlineData(0, 7, 0, false)]        // nobody waits behind it
    public void Heroes_are_lured_through_the_gate(int battles, int gate, int goblins, bool canLure)
    {
        (Underworld.BattlesToday, Underworld.BuildingLevel) = (battles, [1, gate, 0, 0, goblins]);
        Assert.Equal(canLure, Underworld.CanLure);
    }

    /// <summary>
    /// Zero is the best grade. The chance depends on the soldiers sent compared with the ten
    /// advised: 7 gets 4, 10 gets 2 and 15 gets 0. The last argument picks the question, 0 for the
    /// chance and 2 for soldiers sent in vain, where twice the advised number gets 4.
    /// </summary>
    [Theory]
    [InlineData(7, 4, 0)]
    [InlineData(8, 3, 0)]
    [InlineData(10, 2, 0)]
    [InlineData(11, 2, 0)]
    [InlineData(12, 1, 0)]
    [InlineData(15, 0, 0)]
    [InlineData(20, 0, 4)]
    public void An_adviser_grades_an_attack_on_ten_soldiers(int soldiers, int chance, int inVain)
    {
        var enemy = new OtherFortress(_world.Model) { SoldierAdvice = 10 };
        Assert.Equal((chance, inVain), (enemy.GetStrategyAdvice(Own, soldiers, 0), enemy.GetStrategyAdvice(Own, soldiers, 2)));
        // Without a known number of defenders there is no grade, and -1 says so.
        enemy.SoldierAdvice = 0;
        Assert.Equal(-1, enemy.GetStrategyAdvice(Own, soldiers, 0));
    }

    /// <summary>
    /// The enemy holds what two soldiers cost, 6 wood and 2 stone, plus the wood of the row. That
    /// surplus sets the grade: none gives 4, and more than 40 gives 0. The limits belong to the
    /// worse grade, as 40 still gets 1.
    /// </summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(5, 3)]
    [InlineData(15, 2)]
    [InlineData(40, 1)]
    [InlineData(41, 0)]
    public void An_adviser_grades_the_loot(int wood, int grade)
    {
        (Own.WoodMax, Own.StoneMax, Own.UnitPrices) = (1000, 1000, [new FortressPrice(0, 0, Wood: 3, Stone: 1)]);   // a share is 10
        var enemy = new OtherFortress(_world.Model) { SoldierAdvice = 2, Wood = wood + 6, Stone = 2 };              // two soldiers cost 10
        Assert.Equal(grade, enemy.GetStrategyAdvice(Own, 2, 1));
    }

    /// <summary>
    /// Trainable mages are the level of the tower less those trained and in the queue: 5 - 0 - 1 =
    /// 4. The result isn't cut off at 0, so a caller can get -2.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 2, 0)]
    [InlineData(5, 0, 1, 4)]
    [InlineData(1, 3, 0, -2)]
    public void A_tower_trains_a_mage_for_each_level(int tower, short mages, short inQueue, int trainable)
    {
        (Own.BuildingLevel, Own.Mages, Own.MagesInQueue) = ([0, 0, 0, 0, 0, 0, 0, 0, tower], mages, inQueue);
        Assert.Equal(trainable, Own.TrainableUnits(UnitType.Mage));
    }
}
