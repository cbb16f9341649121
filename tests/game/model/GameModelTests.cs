/*
 * Tests of the game model as a whole. One fills a model, resets it and checks the references it
 * took beforehand, one reads a reward off the player's level, and one measures what reading costs
 * in memory. That last one first gives the getters arrays, guild members and pets to work on, and
 * then calls its local Read once before the measurement and a hundred times during it.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class GameModelTests
{
    [Fact]
    public void A_logout_empties_the_model_in_place()
    {
        using var game = new TestStage();
        var model = new GameModel { Config = Config.Parse("{}") };
        // Taken before the reset, so that the assertions below can tell an object that was emptied
        // from one that was replaced. Code that holds such a reference would otherwise go on
        // showing the old player.
        var (server, own, config) = (model.Server, model.Players.Own, model.Config);
        int changes = 0;
        server.ModelChangedEvent += () => changes++;
        (own.ID, own.Character.Level, own.GuildID, own.Doll) = (12345, 80, 9, new Doll(model));
        (server.PaymentID, server.CurrentServerDomain, server.SessionID) = (678, "s1.test1.net", "secret");
        (model.Ressources.Coins, model.GameStateMachine.WorkFinished) = (12_345, true);
        Assert.Equal("12345_678_449_1", model.PlayerIDString);

        model.ResetModel();
        Assert.Equal((0, 0, 0, null), (own.ID, own.Character.Level, own.GuildID, own.Doll));
        // The session and the coins go, while the server domain stays as it was set.
        Assert.Equal(("", "s1.test1.net", 0), (server.SessionID, server.CurrentServerDomain, model.Ressources.Coins));
        Assert.False(model.GameStateMachine.WorkFinished);
        Assert.Same(own, model.Players.Own);
        Assert.Same(config, model.Config);
        // The handler was added before the reset, so one call shows that the subscription outlived
        // it. A reset that raised the event as well would make the count two.
        server.Changed();
        Assert.Equal(1, changes);
    }

    [Theory]
    [InlineData(20, 1536)]     // the curve gives 1280: a tenth of it, twelve times
    [InlineData(0, 0)]
    [InlineData(632, 1_000_000_000)]
    public void A_new_mount_brings_a_reward(int level, long coins)
    {
        // At level 20 the sum is 1280 / 10 = 128, and 128 * 12 = 1536.
        var own = new GameModel().Players.Own;
        own.Character.Level = level;
        Assert.Equal(coins, own.EnvironmentReward);
    }

    /// <summary>Screens read these in every frame.</summary>
    [Fact]
    public void Reading_the_model_leaves_no_garbage()
    {
        using var game = new TestStage();
        var model = new GameModel();
        var own = model.Players.Own;
        own.ID = 7;
        own.Character.Class = Class.Berserker;
        own.Potions[0] = new Potion(1, 0, 25);
        own.Inventory.ItemsEquipped = Items.Worn((0, Items.Of(ItemType.Helmet, attributes: [(1, 200), (0, 0), (35, 10)])));
        own.OwnInventory.BaseBackpack = [Items.None, Items.Of(ItemType.Ring)];
        model.Pets.AddPets(7, new PetsData(model) { Bonus = [1, 2, 3, 4, 5] });
        var guild = new Guild(model) { ID = 9 };
        guild.AddMember(0, new GuildMember(7) { RawLevel = 150, Rank = GuildRankType.Leader });
        model.Guilds.AddGuild(guild);
        own.GuildID = 9;
        model.Dungeons.Floors = [new(1, 24, 900, 0), new(25, 50, 901, 0)];
        model.Dungeons.GemsOfFate = new GemOfFateData[3];
        model.Fortresses.Own.BuildingLevel = new int[17];
        model.Underworld.BuildingLevel = new int[10];
        model.Pets.Own.GetPet(3).Level = 5;
        (model.ArenaManager.MoneyPerCycle, model.ArenaManager.Level) = (new double[10], new long[10]);
        // The first pass takes the one-time costs, such as compiling the getters and running
        // static initialisers, so that they fall before the count begins.
        Read();

        // The counter covers this thread and does not go down when garbage is collected, so tests
        // on other threads do not disturb it and a collection cannot hide anything.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Read();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        // Read is called directly and not made into a delegate, so capturing model, own and guild
        // puts nothing on the heap.
        void Read()
        {
            _ = model.Server.EstimatedServerTime + model.GameStateMachine.ActionSecondsLeft + own.MountDaysLeft;
            _ = own.LifeBarValue + own.PotionBonus(AttributeType.Strength) + own.PetBonus(AttributeType.Luck) + own.DamageReduction;
            _ = own.OwnInventory.FreeStorageSlots + own.OwnInventory.CountItemsOfType(new ItemIdentifier(ItemType.Ring, 1));
            // The single | evaluates both sides, where || would stop at the first true and leave
            // the remaining getters unmeasured.
            _ = model.Wheel.CanSpin | model.Tavern.CanDrink | model.RewardTrack.CanClaimReward | model.Calendar.CanClaimBonus;
            _ = Restrictions.HasPetNest(model) | Restrictions.HasCompanions(model) | Restrictions.CanFindHolyGrail(model);
            _ = model.Tutorial.HasTutorial(TutorialCategory.Town) | own.Inventory.IsEnchanted(ItemType.Weapon) | own.Inventory.HasSecondWeapon;
            _ = guild.AverageMemberLevel + guild.Knights + (guild.IsPortalFightNotJoined | guild.CanHaveGuildPet ? 1 : 0);
            _ = model.Dungeons.CurrentFloor + model.Dungeons.CurrentPin + model.Dungeons.GemOfFateCount + model.Dungeons.DotLifeCurrent;
            _ = model.Dungeons.IsBossRoom | model.Dungeons.PendingItemsLeft | model.Fortresses.Own.HasBuildings;
            _ = model.Fortresses.Own.WoodInStoreCalculated + model.Fortresses.Own.FortressUpgrade + model.Underworld.SoulsInStoreCalculated;
            _ = model.Fortresses.Own.IsTrainingMages | model.Underworld.CanLure | model.Pets.Own.HasLevel100Pet | model.Pets.Own.GetPet(3).HasEgg;
            _ = model.ArenaManager.TotalMoneyPerSecond + model.Album.ScrapbookPercent + model.Pets.Own.FirePetsTotalLevel;
            _ = model.ArenaManager.ShouldPlayerInteract | model.GuildTournament.CanClaimDailyRewardYesterday;
        }
    }
}
