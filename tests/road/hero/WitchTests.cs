/*
 * Plays the witch's screen: things and fruits are dragged into the cauldron, scrolls are clicked
 * to enchant, and the results are read from the client's model and the visible texts. Open must
 * come first in each test, as it creates the Road, arranges the hero and shows the screen. Some
 * tests afterwards change only one side, the world's hero or the client's model, to see how the
 * screen copes when the two disagree. All finds the components that are active at the moment of
 * the call.
 */
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using PetHelper = VantorGames.HarnockAndZindle.PetsModel.PetHelper;
using PetType = VantorGames.HarnockAndZindle.PetsModel.PetType;
using Resource = VantorGames.World.Players.Resource;

namespace VantorGames.Road.Tests;

/// <summary>Feeding the cauldron, enchanting and brewing.</summary>
public sealed class WitchTests : IDisposable
{
    /// <summary>
    /// Null until Open runs, because the device differs between tests; Dispose therefore allows for
    /// null.
    /// </summary>
    private Road? _road;

    private static OwnPlayer Own => Road.Model.Players.Own;

    [Theory]
    [InlineData(ItemType.Weapon, 1)]
    [InlineData(ItemType.Belt, 0)]
    public void The_cauldron_takes_only_what_she_wants(ItemType wanted, int taken)
    {
        var stage = Open(scrolls: 0, hero => hero.Witch.TodayItem = wanted);
        int things = Own.OwnInventory.UsedStorageSlots;
        // The dragged thing is a weapon in both cases; only her wish changes, so with a belt
        // wanted the count stays at 0 / 3.
        stage.Drag(All<Slot>().First(slot => slot is { Area: DragDropArea.Backpack, Item.Type: ItemType.Weapon }), All<Kettle>()[0]);
        stage.Settle();
        Assert.Equal(things - taken, Own.OwnInventory.UsedStorageSlots);
        Assert.Contains($"{taken} / 3", stage.Texts);
    }

    [Fact]
    public void A_scroll_enchants_once()
    {
        var stage = Open(scrolls: 2);
        Assert.Equal(2, All<WitchScrollView>().Count);
        var scroll = All<WitchScrollView>()[0];
        stage.Click(scroll);
        stage.Settle();
        stage.Click("Enchant");
        stage.Settle();
        Assert.True(Own.OwnInventory.IsEnchanted(ItemType.Weapon));
        // The same scroll view is asked again, since it must not offer its enchantment a second
        // time.
        Assert.False(scroll.Interactable);
    }

    [Fact]
    public void Whoever_was_asked_for_the_price_of_yesterday_is_asked_again()
    {
        var stage = Open(scrolls: 1);
        var (price, coins) = (Road.Model.MagicShop.WitchPrice, Road.Model.Ressources.Coins);
        _road!.Click(All<WitchScrollView>()[0]);
        // Doubles the price in the world while the client still shows the old one.
        _road.Arrange(hero => hero.WitchPrice = 2 * price);
        _road.Click("Enchant");
        // The first click on "Enchant" may neither take gold nor enchant; the second one, after a
        // moment, pays twice the old price.
        Assert.Equal((coins, false), (Road.Model.Ressources.Coins, Own.OwnInventory.IsEnchanted(ItemType.Weapon)));
        _road.Wait(1);
        _road.Click("Enchant");
        Assert.Equal((coins - 2 * price, true), (Road.Model.Ressources.Coins, Own.OwnInventory.IsEnchanted(ItemType.Weapon)));
    }

    [Fact]
    public void Gold_that_is_gone_meanwhile_is_told_over_the_scrolls()
    {
        // Spends all silver in the world, while the client is then given just enough coins to let
        // the click through.
        var stage = Open(scrolls: 1, hero => hero.TrySpend(Resource.Silver, hero[Resource.Silver]));
        // The client has not heard of it yet.
        Road.Model.Ressources.Coins = Road.Model.MagicShop.WitchPrice;
        stage.Click(All<WitchScrollView>()[0]);
        stage.Settle();
        stage.Click("Enchant");
        stage.Advance(1);
        // The message must be there exactly once.
        Assert.Single(stage.Texts, VantorGames.Core.Loca.LocaProvider.Localize("floating_error_need_more_gold"));
        Assert.False(Own.OwnInventory.IsEnchanted(ItemType.Weapon));
    }

    [Theory]
    [InlineData(9, 0, 0)]
    [InlineData(10, 0, 1)]
    [InlineData(9, 1, 1)]
    public void Ten_fruits_make_a_potion_that_arrives_when_it_is_shown(int stored, int carried, int potions)
    {
        var stage = Open(scrolls: 9, hero =>
        {
            // Spends only the surplus, which leaves exactly the stored number.
            hero.TrySpend(Resource.Fruit, hero.GetFruit(0) - stored);
            // This egg is the fruit carried in the backpack, and it counts along with the stored
            // ones.
            if (carried > 0) hero.TryAddItem(new() { Type = ItemType.Egg, PicIndex = 31 });
        });
        int things = Own.OwnInventory.UsedStorageSlots;
        stage.Drag(All<PetFruitComponent>()[0], All<Kettle>()[0]);
        // Half a second after the drop the backpack must look unchanged; the potion appears only
        // once it is shown.
        stage.Advance(0.5);
        Assert.Equal(things, Own.OwnInventory.UsedStorageSlots);
        stage.Advance(3);
        // With 9 stored and 1 carried, the fruit frees a place and the potion takes one, so the
        // count stays the same and 9 + 1 - 10 = 0 fruits remain.
        Assert.Equal(things - carried + potions, Own.OwnInventory.UsedStorageSlots);
        Assert.Equal(stored + carried - 10 * potions, PetHelper.CountFruit(Road.Model, PetType.Shadow));
    }

    [Fact]
    public void Ten_more_fruits_make_another_potion_while_the_first_still_brews()
    {
        var stage = Open(scrolls: 9, hero =>
        {
            hero.TrySpend(Resource.Fruit, hero.GetFruit(0));
            // Exactly two potions' worth, after the rest has been spent.
            hero.Gain(Resource.Fruit, 20);
        });
        int things = Own.OwnInventory.UsedStorageSlots;
        for (int potion = 0; potion < 2; potion++)
        {
            stage.Drag(All<PetFruitComponent>()[0], All<Kettle>()[0]);
            // Only settles and does not wait out the brewing, so the second drag falls into the
            // first brew.
            stage.Settle();
        }
        stage.Advance(3);
        Assert.Equal((things + 2, 0), (Own.OwnInventory.UsedStorageSlots, PetHelper.CountFruit(Road.Model, PetType.Shadow)));
    }

    [Fact]
    public void On_a_phone_she_remembers_whose_equipment_was_chosen()
    {
        var stage = Open(scrolls: 1, device: "phone");
        stage.Click("My gear");
        // Leaves for the town and comes back, so the choice has to outlive the screen.
        _road!.Run(new OpenTownCommand(checkCalendar: false));
        _road.Run(new OpenWitchCommand());
        Assert.Contains("Vida", stage.Texts);
        Assert.Equal(DragDropArea.TowerCompanion1, All<WitchScrollView>()[0].Area);
    }

    public void Dispose() => _road?.Dispose();

    private static List<T> All<T>() where T : Component => [.. GameLoop.Current.Scene.Root.GetAllBelow<T>().Where(part => part.Node.ActiveInTree)];

    private TestStage Open(int scrolls, Action<World.Players.Hero>? arrange = null, string device = "desktop")
    {
        _road = Road.WithHero(HeroStart.Grown, device: device);
        _road.Arrange(hero =>
        {
            for (int i = 0; i < scrolls; i++) hero.Witch.Scroll(i).CookDate = 1_700_000_000;
            hero.Witch.CookedCount = scrolls;
            // Runs last, so a test can override the defaults set above.
            arrange?.Invoke(hero);
        });
        new OpenWitchCommand().Execute();
        _road.Stage.Settle();
        _road.Stage.Advance(0.5);
        return _road.Stage;
    }
}
