/*
 * Plays single days of a hero in a simulated world, through the same requests that a client sends,
 * and then checks the client's model, the hero stored in the realm, or both. Each test begins its
 * own PlayedWorld, sets up the hero directly where play would take too long, and then sends
 * requests with Do, or with Refuses where the world must say no. Time moves when Pass is called.
 * After a direct change to the hero, a PollRequest or a new Enter comes before the test reads that
 * change from the model.
 */
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class TownDayTests
{
    [Fact]
    public void What_is_bought_is_paid_for_worn_and_sold_again()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var (model, own) = (game.Model, game.Model.Players.Own);
        var shop = model.WeaponShop;
        int ware;
        // FindIndex gives -1 while no ware fits, and the shop is then asked for new wares. A ware
        // fits if it costs no mushrooms, can be worn by a warrior and has another picture than
        // everything worn, so that finding it among the worn items later proves that it was put
        // on.
        while ((ware = Array.FindIndex(shop.Items, item => item is { Mushrooms: 0, Type: not ItemType.None }
            && item.IsEquippableByClass(Class.Warrior) && !own.Inventory.ItemsEquipped.Any(worn => worn.RawPicIndex == item.RawPicIndex))) < 0)
            game.Do(new PlayerNewWaresRequest(ShopType.Weapon));
        var (item, silver) = (shop.Items[ware], model.Ressources.Coins);
        int room = Array.FindIndex(own.OwnInventory.BaseBackpack, slot => slot.Type == ItemType.None);

        // Requests count places from 1 and the arrays from 0, hence the + 1 on both sides: the
        // ware at index 2 is asked for as 3.
        game.Do(new PlayerItemMoveRequest(DragDropArea.WeaponShop, ware + 1, DragDropArea.Backpack, room + 1, item));
        Assert.Equal(silver - item.Coins, model.Ressources.Coins);
        var bought = own.OwnInventory.BaseBackpack[room];
        Assert.Equal(item.Identifier, bought.Identifier);

        game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, room + 1, DragDropArea.Inventory, 0, bought));
        Assert.Contains(own.Inventory.ItemsEquipped, worn => worn.Identifier == item.Identifier);
        // Putting on the new item leaves the one worn before in the same backpack slot.
        var old = own.OwnInventory.BaseBackpack[room];
        silver = model.Ressources.Coins;
        // If nothing was worn in that place, the slot is empty now and there is nothing to sell.
        if (old.Type == ItemType.None) return;
        // A request names the item as well as its place. The bought one is no longer in this slot,
        // so the sale is refused, while the same move with the old item goes through.
        game.Refuses(new PlayerItemMoveRequest(DragDropArea.Backpack, room + 1, DragDropArea.WeaponShop, 0, bought), "source item not found");
        game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, room + 1, DragDropArea.WeaponShop, 0, old));
        Assert.Equal(silver + old.Coins, model.Ressources.Coins);
    }

    [Theory]
    [InlineData(1104, true)]
    [InlineData(1105, false)]     // nobody has found it
    public void The_armour_of_a_companion_takes_a_legendary_look_that_was_found_for_another_class(int look, bool isKnown)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var hero = game.World.Realm.Find("Anna")!;
        // Only picture 104 is noted for the hero. Look 1104 is therefore accepted and 1105
        // refused, though the order is otherwise the same.
        AlbumRules.Note(hero, new() { Type = ItemType.Armor, PicIndex = 104 });
        hero.Stored(0).Put(new() { Type = ItemType.Armor, PicIndex = 1050 });
        var order = new ItemChancePictureRequest(DragDropArea.Backpack, 1, look);
        if (isKnown) game.Do(order);
        else game.Refuses(order);
    }

    [Fact]
    public void A_mount_and_a_potion_still_have_all_their_days_an_hour_later()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var (hero, own) = (game.World.Realm.Find("Anna")!, game.Model.Players.Own);
        // Without a mount and potions of his own, the hero starts both terms in this test, and the
        // potion that he drinks becomes Potions[0].
        hero.Mount = hero.MountDurationTo = 0;
        hero.PotionTyp.Clear();
        hero.PotionPower.Clear();
        hero.Stored(0).Put(Trinkets.Potion(kind: 1, hero.Level));
        // The potion was put straight into the hero's store, so he enters again before the model's
        // backpack is read. The reference in own was taken earlier and has to stay valid across
        // this login.
        game.Enter("Anna", login: 2);

        game.Do(new PlayerMountBuyRequest(1));
        game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 1, DragDropArea.Inventory, 0, own.OwnInventory.BaseBackpack[0]));
        game.Pass(3600);
        // After 3600 seconds a little less than the full time is left, yet the days shown must
        // still be the whole number: a day that has begun counts in full.
        Assert.Equal((Mounts.LeaseDays, 3), (own.MountDaysLeft, ServerHelper.DaysLeft(game.Model.Server, own.Potions[0]!.Time)));
    }

    [Fact]
    public void Who_is_sent_to_a_place_by_the_cat_soon_finds_quests_that_lead_there()
    {
        const int Place = 6;
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var (hero, tavern) = (game.World.Realm.Find("Anna")!, game.Model.Tavern);
        // Attributes this high keep the fight at the end of a quest from deciding the test.
        hero.Attribut.Fill(100_000);
        (hero.DailyQuestType, hero.DailyQuestTarget, hero.DailyQuestCounter) = ((RewardTrackTaskType)DailyTasks.At(Place), 2, 0);
        for (int quest = 0; !tavern.CanClaimDailyQuestReward; quest++)
        {
            // Allows nine quests, numbered 0 to 8, for the two that the task needs; a tenth round
            // fails the test instead of looping on.
            Assert.InRange(quest, 0, 8);
            // Without a quest to the place the index is -1, and Math.Max turns it into 0, so
            // request 1 plays the first offer just to get new ones. An offer at index 2 is asked
            // for as 3.
            int offer = Array.FindIndex(tavern.Quests, offer => offer!.Location == Place);
            game.Do(new PlayerAdventureStartRequest(Math.Max(0, offer) + 1, true));
            // A paid skip ends the quest at once, so no time has to pass in this loop.
            game.Do(new PlayerAdventureFinishedRequest(SkipFlag.Paid));
        }
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(7, 0, 1)]
    [InlineData(7, 20, 3)]
    public void The_pet_of_a_guild_adds_a_quarter_for_each_step_to_what_the_cat_pays(int pet, int hydras, int steps)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        var guild = realm.Guilds.Find(realm.Find("Anna")!.GroupID)!;
        (guild.PetID, guild.HydraMaxLevel) = (pet, hydras);
        // The pet is set after the day's task was made, so a day has to pass before a task is paid
        // by the new values.
        game.Pass(86_400);
        game.Do(new PollRequest());
        // The level is read after the day has passed, so that it is the one the pay was reckoned
        // with.
        long plain = 2 * Growth.ExpOfQuest(realm.Find("Anna")!.Level);
        // Whole numbers are multiplied before they are divided: with a plain pay of 1000, three
        // steps give 1000 + 3000 / 4 = 1750.
        Assert.Equal((steps, plain + plain * steps / 4), (game.Model.Tavern.DailyQuestHydraBonus, game.Model.Tavern.DailyQuestXp));
    }

    [Fact]
    public void What_the_witch_wants_is_for_sale_on_the_same_day_also_after_a_new_level()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        // Ten days in a row, each with a login number of its own, from 2 to 11.
        for (int login = 2; login < 12; login++)
        {
            game.World.Realm.Find("Anna")!.Level++;
            // The level has just risen behind the model's back; the poll brings over the shops as
            // they are after it.
            game.Do(new PollRequest());
            var wanted = game.World.Realm.Find("Anna")!.Witch.TodayItem;
            // One ware in either of the two shops is enough, but it must cost no mushrooms.
            Assert.Contains(game.Model.WeaponShop.Items.Concat(game.Model.MagicShop.Items),
                ware => Cauldron.Wants(ware.Type, ware.Coins, wanted, takesAll: false) && ware.Mushrooms == 0);
            game.Pass(86_400);
            game.Enter("Anna", login);
        }
    }

    [Fact]
    public void An_hourglass_that_a_quest_brings_can_be_turned_at_once_even_with_a_full_backpack()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var hero = game.World.Realm.Find("Anna")!;
        while (hero.HasRoom) hero.TryAddItem(Trinkets.Potion(kind: 1, hero.Level));
        hero.Attribut.Fill(100_000);
        // Replaces the reward of the first offer, index 0, which is the quest that request 1
        // starts. It has to be there before the start.
        hero.QuestReward(0).Put(new() { Type = ItemType.Hourglass, PicIndex = 1 });
        long before = hero[Resource.HourGlasses];
        game.Do(new PlayerAdventureStartRequest(1, true));
        // The finish below pays for no skip, so the whole duration must pass first.
        game.Pass(game.Model.Tavern.Quests[0].Duration);
        game.Do(new PlayerAdventureFinishedRequest());
        Assert.Equal((ItemType.Hourglass, before + 1), (game.Model.Battles.CurrentBattle!.RewardItem!.Type, game.Model.Ressources.HourGlassCount));
    }

    [Fact]
    public void The_best_that_found_no_room_in_the_backpack_is_found_on_a_later_quest()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var hero = game.World.Realm.Find("Anna")!;
        // The fixed seed makes the same prize in every run, so its picture can be compared later.
        var prize = Wares.Find(hero, Quality.Epic, new Random(1));
        while (hero.HasRoom) hero.TryAddItem(Trinkets.Potion(kind: 1, hero.Level));
        Assert.Equal(ItemType.None, Quest(prize));
        // The backpack is still full. This simple item is lost too, and must not take the place of
        // the epic one that waits.
        Assert.Equal(ItemType.None, Quest(Wares.Find(hero, Quality.Simple, new Random(1))));
        game.World.Realm.Find("Anna")!.Stored(0).Clear();
        // There is room now and the quest has no reward of its own, so what it brings can only be
        // the prize from before.
        Assert.Equal(prize.Type, Quest(new Slot()));
        Assert.Equal(prize.PicIndex, game.World.Realm.Find("Anna")!.Stored(0).PicIndex);
        game.World.Realm.Find("Anna")!.Stored(0).Clear();
        // Room once more, but the prize has been handed over and must not come twice.
        Assert.Equal(ItemType.None, Quest(new Slot()));

        // Plays the first offer with the given reward and returns the type that the battle shows,
        // or None where it shows no reward.
        ItemType Quest(Slot reward)
        {
            var hero = game.World.Realm.Find("Anna")!;
            hero.Attribut.Fill(100_000);
            hero.QuestReward(0).Put(reward);
            game.Do(new PlayerAdventureStartRequest(1, true));
            game.Pass(game.Model.Tavern.Quests[0]!.Duration);
            game.Do(new PlayerAdventureFinishedRequest());
            return game.Model.Battles.CurrentBattle!.RewardItem?.Type ?? ItemType.None;
        }
    }

    [Theory]
    [InlineData(OpensAt.Fortress - 10, false)]
    [InlineData(OpensAt.Fortress, true)]
    public void The_wheel_has_wood_and_stone_only_for_those_who_can_build(int level, bool isFor)
    {
        using var game = new PlayedWorld().Begin();
        game.World.Realm.Find("Anna")!.Level = level;
        // Enough coins that no spin fails for want of them.
        game.World.Realm.Find("Anna")!.Gain(Resource.LuckyCoins, 1000);
        // A spin's prize is left to luck, so all the turns are used to give wood or stone a chance
        // to turn up.
        for (int spin = 0; spin < Wheel.DefaultMaxTurns; spin++) game.Do(new WheelOfFortuneRequest(WheelTurnType.LuckyCoins));
        Assert.Equal(isFor, game.Model.Ressources.Wood + game.Model.Ressources.Stone > 0);
    }

    [Fact]
    public void A_new_wheel_pays_three_spins_once()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var hero = game.World.Realm.Find("Anna")!;
        hero.WheelType = WheelType.Normal;
        hero.Stored(0).Put(new() { Type = ItemType.NewWheel, PicIndex = 1 });
        // Brings the new item into the model, whose backpack the request below reads.
        game.Do(new PollRequest());
        long coins = game.Model.Ressources.LuckyCoins;
        game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 1, DragDropArea.Inventory, 0, game.Model.Players.Own.OwnInventory.BaseBackpack[0]));
        // Goes through a copy, because each answer may change the list of unlocks.
        foreach (var unlock in game.Model.Players.Own.FeatureUnlocks.ToArray()) game.Do(new UnlockFeatureRequest(unlock));
        // The 30 coins are the three spins, ten coins each. Had the unlocks paid again, the sum
        // would be higher.
        Assert.Equal((WheelType.New, coins + 30), (game.World.Realm.Find("Anna")!.WheelType, game.Model.Ressources.LuckyCoins));
    }

    [Fact]
    public void A_day_has_work_luck_and_one_door_of_the_calendar()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        long silver = game.Model.Ressources.Coins;
        // Two hours of work, which are the 7200 seconds below. Until they are over, neither a
        // quest nor an early end is allowed.
        game.Do(new PlayerWorkStartRequest(2));
        game.Refuses(new PlayerAdventureStartRequest(1, true));
        game.Refuses(new PlayerWorkFinishedRequest());
        game.Pass(7200);
        game.Do(new PlayerWorkFinishedRequest());
        Assert.True(game.Model.Ressources.Coins > silver);

        game.Do(new PlayerOpenCalenderRequest());
        // The second door on the same day is refused.
        game.Refuses(new PlayerOpenCalenderRequest());
        game.Do(new WheelOfFortuneRequest(WheelTurnType.FreeTurn));
        game.Do(new PlayerNewWaresRequest(ShopType.Magic));
        game.Do(new PlayerPollScrapbookRequest());
        game.Do(new PlayerGambleGoldRequest(100));
        game.Do(new IdleIncreaseRequest(1, 1));
    }
}
