namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class TownTests
{
    private const long Now = 1_767_268_800;

    [Theory]
    [InlineData(0, 8, SpecialEvent.Halloween)]
    [InlineData(99, 8, SpecialEvent.Halloween)]
    [InlineData(9, 8, SpecialEvent.Oktoberfest)]
    public void A_developer_can_bring_an_event_forward(int forced, int special, SpecialEvent counts)
    {
        var tavern = new GameModel().Tavern;
        (tavern.EventOverride, tavern.Special) = (forced, special);
        Assert.Equal((counts, counts == SpecialEvent.Oktoberfest), (tavern.SpecialEvent, tavern.IsFreeBeerEvent));
    }

    [Theory]
    // seconds of adventure, beers, an enchanted belt slot, on a quest
    [InlineData(4800, 9, false, false, true)]
    [InlineData(4801, 9, false, false, false)]
    [InlineData(4800, 10, false, false, false)]
    [InlineData(4800, 10, true, false, true)]
    [InlineData(4800, 9, false, true, false)]
    public void The_barkeeper_stops_those_who_had_enough(int adventure, long beers, bool isEnchanted, bool isAway, bool canDrink)
    {
        var model = new GameModel();
        (model.Tavern.AdventureTime, model.Tavern.BeerBought) = (adventure, beers);
        model.GameStateMachine.ActionStatus = isAway ? ActionStatus.Questing : ActionStatus.None;
        model.Players.Own.Inventory.ItemsEquipped =
            Items.Worn((5, new Item(ItemType.Belt, 1, 1, Class.Warrior) { EnchantmentType = isEnchanted ? (byte)3 : (byte)0 }));
        Assert.Equal(canDrink, model.Tavern.CanDrink);
    }

    [Theory]
    [InlineData(19, 0, 10, 0, true)]
    [InlineData(19, 0, 9, 0, false)]
    [InlineData(19, 0, 0, 1, true)]
    [InlineData(19, Now - 1, 0, 0, true)]
    [InlineData(19, Now, 0, 0, false)]
    [InlineData(20, Now - 1, 10, 1, false)]
    public void The_wheel_turns_for_coins_mushrooms_or_once_for_free(long turns, long nextFree, long luckyCoins, long mushrooms, bool canSpin)
    {
        using var game = new TestStage();
        var model = new GameModel();
        model.Server.LastTimeStamp = Now;
        (model.Wheel.LuckyTurnsToday, model.Wheel.LuckyNextFreeTurn) = (turns, nextFree == 0 ? -1 : nextFree);
        (model.Ressources.LuckyCoins, model.Ressources.Mushrooms) = (luckyCoins, mushrooms);
        Assert.Equal(canSpin, model.Wheel.CanSpin);
        model.Tavern.SpecialSub = SpecialSubEvent.LuckyDay | SpecialSubEvent.Fortress;
        Assert.Equal((40, 20, true), (model.Wheel.MaxTurns, Tavern.GetMaxDiceRolls(model), model.Tavern.IsFortressEvent));
    }

    [Theory]
    [InlineData(25, 10, 2)]
    [InlineData(25, 20, 0)]
    [InlineData(5, 0, 0)]
    [InlineData(30, 0, 1)]
    public void The_reward_track_gives_one_reward_after_another(long points, long rewarded, int position)
    {
        using var game = new TestStage();
        var model = new GameModel();
        var track = Track(model, RewardTrackType.Summer, points, rewarded);
        Assert.Equal(position, track.ClaimableReward);

        game.Frame(seconds: 100);
        Assert.Equal((false, 0), (track.IsActive, track.ClaimableReward));
    }

    [Fact]
    public void The_reward_track_opens_by_itself_once_and_always_when_it_is_done()
    {
        using var game = new TestStage();
        var model = new GameModel();
        var track = Track(model, RewardTrackType.Summer, points: 25, rewarded: 0);
        Assert.Equal((true, false), (track.AutoShowEventUI(), track.AutoShowEventUI()));
        track.TotalProgress = 30;
        Assert.Equal((true, true), (track.AutoShowEventUI(), track.AutoShowEventUI()));
        track.RewardTrackType = RewardTrackType.Easter;
        Assert.False(track.CanClaimReward);        // no pets, no eggs
    }

    [Fact]
    public void Hints_come_one_after_another_until_they_are_switched_off()
    {
        var tutorial = new GameModel().Tutorial;
        Assert.Equal(1, tutorial.ReturnUncompletedTutorial(TutorialCategory.Town)?.Step);
        tutorial.Status = 0b1;
        Assert.Equal("tutorial_town_step_13_title", tutorial.ReturnUncompletedTutorial(TutorialCategory.Town)?.Title);
        tutorial.Status = Tutorial.AllTutorialsCompletetd - 1;
        Assert.True(tutorial.IsEnabled && tutorial.HasTutorial(TutorialCategory.Town));
        tutorial.Status = Tutorial.AllTutorialsCompletetd;
        Assert.False(tutorial.IsEnabled || tutorial.HasTutorial(TutorialCategory.Town));
        Assert.False(tutorial.HasTutorial(TutorialCategory.None));
    }

    [Fact]
    public void Events_bring_their_decoration_and_factors()
    {
        Assert.Equal("valentinesday", SpecialEventProvider.GetEvent(SpecialEvent.ValentinsDay)?.TavernBundle);
        Assert.Null(SpecialEventProvider.GetEvent(SpecialEvent.Gold));
        Assert.Equal(
            [SpecialSubEvent.XP, SpecialSubEvent.LuckyDay],
            SpecialEventProvider.GetActiveEventsData(SpecialSubEvent.LuckyDay | SpecialSubEvent.XP).Select(data => data.Type));
        Assert.Equal((0, 30, 90, 0), (Saved(1), Saved(2), Saved(4), Saved(5)));

        static int Saved(int mount) => SpecialEventProvider.GetMountQuestTimeReduction(mount);
    }

    [Theory]
    [InlineData(BuildingType.Academy, 0, 6)]
    [InlineData(BuildingType.Academy, 12, 13)]
    [InlineData(BuildingType.Academy, 19, 20)]
    [InlineData(BuildingType.Academy, 25, 20)]
    [InlineData(BuildingType.GemSearch, 0, 1)]
    public void A_building_needs_a_fortress_of_its_size(BuildingType type, int level, int needed)
    {
        var fortress = new GameModel().Fortresses.Own;
        fortress.BuildingLevel = new int[13];
        fortress.BuildingLevel[(int)type - 1] = level;
        Assert.False(Restrictions.HasFortressLevel(fortress, type, out int fortressLevel));
        Assert.Equal(needed, fortressLevel);
        fortress.BuildingLevel[0] = needed;
        Assert.True(Restrictions.HasFortressLevel(fortress, type, out _));
    }

    [Fact]
    public void A_building_grows_when_there_is_room_money_and_nobody_inside()
    {
        using var game = new TestStage();
        var model = new GameModel();
        var fortress = model.Fortresses.Own;
        (model.Players.Own.Character.Level, model.Ressources.Wood) = (25, 100);
        fortress.BuildingLevel = [5, 1, 1, 1, 1, 1, 1, 4, 1, 1, 1, 1];
        fortress.FortressPrices = [.. Enumerable.Repeat(new FortressPrice(60, 0, 100, 0), 12)];
        Assert.True(CanUpgrade(BuildingType.Barracks));

        fortress.SoldiersInQueue = 1;
        Assert.Equal((false, true), (CanUpgrade(BuildingType.Barracks), CanUpgrade(BuildingType.Archery)));
        fortress.BuildingLevel[7] = 0;
        Assert.False(CanUpgrade(BuildingType.Smithy));
        model.Ressources.Wood = 99;
        Assert.False(CanUpgrade(BuildingType.Fortress));

        bool CanUpgrade(BuildingType type) => Restrictions.CanUpgradeBuilding(fortress, type);
    }

    [Fact]
    public void The_gold_pit_grows_on_when_all_else_is_finished()
    {
        using var game = new TestStage();
        var model = new GameModel();
        var underworld = model.Underworld;
        model.Ressources.Souls = 10;
        underworld.BuildingLevel = [15, 15, 15, 15, 15, 15, 15, 15, 15, 15];
        underworld.BuildingPrices = [.. Enumerable.Repeat(new UnderworldPrice(60, 0, 10), 10)];
        Assert.False(Restrictions.CanUpgradeBuilding(underworld, UnderworldBuildingType.GoldPit));

        underworld.BuildingPrices = new UnderworldPrice[10];
        underworld.BuildingPrices[2] = new UnderworldPrice(60, 0, 10);
        Assert.True(Restrictions.CanUpgradeBuilding(underworld, UnderworldBuildingType.GoldPit));
    }

    private static RewardTrack Track(GameModel model, RewardTrackType type, long points, long rewarded)
    {
        model.ResetModel();
        model.Server.LastTimeStamp = Now;
        var track = model.RewardTrack;
        (track.OpenTime, track.CloseTime, track.RewardTrackType) = (Now, Now + 100, type);
        (track.TotalProgress, track.RewardedProgress) = (points, rewarded);
        foreach (int needed in new[] { 10, 20, 30 }) track.Rewards.Add(new RewardTrackReward(RewardTrackRewardType.Gold, 1, needed));
        return track;
    }
}
