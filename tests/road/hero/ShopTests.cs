/*
 * Plays the shops, the backpack, the smith and the stable with clicks, drags and keys, and
 * compares purse, items and slots before and after. Most tests start with Open, which makes the
 * game, runs one command and waits until the stage is at rest; Slots then finds the active slots
 * of an area in the running scene. Own and Purse read the state of the running game, so a test
 * must create its game first and note the old numbers before it acts.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.World.Players;
using Resource = VantorGames.World.Players.Resource;
using Slot = VantorGames.HarnockAndZindle.View.Slot;

namespace VantorGames.Road.Tests;

/// <summary>Buying, selling and everything else that is done with things in the town.</summary>
public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// Made by the test and not by the constructor, because level and device differ from case to
    /// case; until then it is null, which Dispose allows for.
    /// </summary>
    private Road? _road;

    private static OwnPlayer Own => Road.Model.Players.Own;
    private static Ressources Purse => Road.Model.Ressources;
    /// <summary>
    /// Looked up afresh on each use, and only valid while a dialog is open.
    /// </summary>
    private Dialog Dialog => _road!.Stage.Loop.Scene.Root.GetBelow<Dialog>()!;

    [Fact]
    public void A_double_click_buys_once_however_fast_the_player_clicks()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        var ware = Road.Model.WeaponShop.Items[0];
        var (coins, mushrooms, things) = (Purse.Coins, Purse.Mushrooms, Own.OwnInventory.UsedStorageSlots);
        var slot = Slots(DragDropArea.WeaponShop)[0];
        // Five clicks hold more than one double click, and nothing settles between them. A second
        // purchase would show as two things more in the storage or as a wrong purse.
        for (int click = 0; click < 5; click++) stage.Click(slot);
        stage.Settle();
        Assert.Equal((coins - ware.Coins, mushrooms - ware.Mushrooms, things + 1), (Purse.Coins, Purse.Mushrooms, Own.OwnInventory.UsedStorageSlots));
        Assert.Contains(Own.OwnInventory.Backpack, thing => thing.Identifier == ware.Identifier);
    }

    [Fact]
    public void The_tooltip_of_a_ware_stays_when_the_same_wares_are_named_again()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        stage.PointAt(Slots(DragDropArea.WeaponShop)[0]);
        stage.Advance(0.5);
        // Announces a change although the wares are the same. The waits before and after give the
        // tooltip time to appear and then to vanish, if it were going to.
        Road.Model.WeaponShop.Changed();
        stage.Advance(0.5);
        Assert.Contains(stage.Texts, text => text.Contains("Price", StringComparison.Ordinal));
    }

    [Fact]
    public void What_comes_in_the_place_of_a_sold_ware_tells_at_once_what_it_is()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        var slot = Slots(DragDropArea.WeaponShop)[0];
        // The pointer rests on the slot after the purchase, so the tooltip of the next ware has to
        // come without any movement.
        for (int click = 0; click < 2; click++) stage.Click(slot);
        stage.Settle();
        stage.Advance(0.5);
        Assert.Contains(stage.Texts, text => text.Contains("Price", StringComparison.Ordinal));
    }

    [Fact]
    public void A_higher_window_shows_more_rows_of_the_backpack()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        // The last size is lower than the one before it, so the panel must also give rows back:
        // four at a height of 1100, then two at 960.
        foreach (var (width, height, rows) in new[] { (1280, 720, 2), (1280, 1024, 3), (960, 1100, 4), (1280, 960, 2) })
        {
            stage.Loop.Window.SetMode(new(width, height), fullScreen: false);
            stage.Settle();
            // Width and height stand on both sides only so that a failure names the window.
            // RowsInView probes each slot at its origin and at nine tenths of the way to its lower
            // edge; it counts as seen if the topmost thing at both points belongs to it. Distinct
            // heights are then counted, so a row counts once however many slots it has.
            Assert.Equal((width, height, rows), (width, height, RowsInView()));
        }

        // Nothing lies on the things there, from the middle down.
        int RowsInView() => PanelManager.Instance!.BackpackPanel.Node.GetAllBelow<Slot>()
            .Where(slot => new[] { 0, 0.9f }.All(down =>
                stage.Loop.Pointer.TopAt(slot.Rect.LocalToWorld(new(0, down * slot.Rect.Min.Y)))?.GetAbove<Slot>() == slot))
            .Select(slot => slot.Rect.Position.Y).Distinct().Count();
    }

    [Fact]
    public void A_newcomers_backpack_has_only_the_places_that_it_holds()
    {
        Open(HeroStart.New, new OpenShopCommand(ShopType.Weapon));
        // Places that the hero does not own yet must not be built as slots at all, since this
        // counts every slot in the panel.
        Assert.Equal(Own.OwnInventory.BackpackSize, PanelManager.Instance!.BackpackPanel.Node.GetAllBelow<Slot>().Count);
    }

    [Fact]
    public void Things_are_bought_and_sold_with_the_hand()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Magic));
        var ware = Slots(DragDropArea.MagicShop).First(slot => slot.Item!.Type.IsEquippable());
        // Noted before the drag, because the slot in the shop no longer holds this thing once it
        // is bought.
        var thing = ware.Item!;
        stage.Drag(ware, Slots(DragDropArea.FortressChest).First(slot => slot.Item == null));
        stage.Settle();
        // The drawer came up to meet the hand, so the thing lies in a place that is out of view now.
        Assert.Single(Slots(DragDropArea.FortressChest), slot => slot.Item?.Identifier == thing.Identifier);

        var place = Slots(DragDropArea.Backpack).First(slot => slot.Item != null);
        // The worth is read while the thing is still in its place; after the sale place.Item is
        // null. The sale must pay exactly this sum.
        var (coins, worth) = (Purse.Coins, place.Item!.Coins);
        stage.Drag(place, "Drop here to sell");
        stage.Settle();
        Assert.Equal((null, coins + worth), (place.Item, Purse.Coins));
    }

    [Fact]
    public void A_ware_that_is_dropped_on_the_portrait_is_bought_and_worn()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        // A ware that the hero's class cannot wear would not end up on the portrait, so the first
        // suitable one is taken.
        var ware = Slots(DragDropArea.WeaponShop).First(slot => slot.Item!.IsEquippableByClass(Own.Character.Class));
        var (thing, coins) = (ware.Item!, Purse.Coins);
        stage.Drag(ware, ScreenManager.Instance!.CurrentScreen!.Subscreens[0].Node.GetBelow<PortraitComponent>()!.Rect.WorldCenter);
        stage.Settle();
        // Asking by type shows that the new thing is the one worn in that place, and the purse
        // that it was paid for once.
        Assert.Equal((thing.Identifier, coins - thing.Coins), (Own.Inventory.GetEquippedItem(thing.Type)!.Identifier, Purse.Coins));
    }

    [Theory]
    [InlineData(0)]     // the screen before is still loading
    [InlineData(1)]
    [InlineData(3)]
    public void The_values_lie_on_the_portrait_however_soon_a_shop_follows_another_screen(int frames)
    {
        _road = Road.WithHero(HeroStart.Grown);
        foreach (var way in (AUIAction[])[new OpenStableCommand(forceStable: true), new OpenWitchCommand(), new OpenShopCommand(ShopType.Weapon)])
        {
            // Executed directly and followed only by the given number of frames, without settling.
            // With 0, all three screens are ordered before a single frame has run.
            way.Execute();
            for (int i = 0; i < frames; i++) _road.Stage.Frame();
        }
        _road.Stage.Settle();
        // Sorted by sibling index, so the stats must come after the portrait, which is what lays
        // them on top of it.
        var panes = ScreenManager.Instance!.CurrentScreen!.Subscreens.Where(pane => pane.Visible).OrderBy(pane => pane.Node.SiblingIndex);
        Assert.Equal([ScreenType.CharacterPortrait, ScreenType.CharacterStats], panes.Select(pane => pane.Type));
        Assert.Contains("Strength", _road.Stage.Texts);
    }

    [Fact]
    public void Who_cannot_pay_leaves_the_ware_where_it_was()
    {
        var stage = Open(HeroStart.New, new OpenShopCommand(ShopType.Weapon));
        // Takes all the silver the hero has, so that no ware with a price in silver can be paid;
        // the purse is read only afterwards.
        _road!.Arrange(hero => hero.TrySpend(Resource.Silver, hero[Resource.Silver]));
        var ware = Slots(DragDropArea.WeaponShop)[0];
        var (thing, coins) = (ware.Item, Purse.Coins);
        stage.Drag(ware, Slots(DragDropArea.Backpack)[0]);
        stage.Settle();
        // Checks all three sides of a refused purchase: the ware is still in its slot, the purse
        // is unchanged and the backpack is as empty as a newcomer's.
        Assert.Equal((thing, coins, 0), (ware.Item, Purse.Coins, Own.OwnInventory.UsedStorageSlots));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void New_wares_cost_one_mushroom_even_for_two_clicks(bool isAnswerLost)
    {
        var stage = Open(HeroStart.New, new OpenShopCommand(ShopType.Weapon));
        var (wares, mushrooms) = (Road.Model.WeaponShop.Items, Purse.Mushrooms);
        if (isAnswerLost) _road!.Outage.Loses = "PlayerNewWares";
        stage.Click("New wares");
        // With a lost answer the first order must have run its course before the line is mended
        // and the button clicked again. Without a loss the second click follows at once, while the
        // first may still be under way. Either way only one mushroom may be gone.
        if (isAnswerLost) stage.Settle();
        _road!.Outage.Mend();
        stage.Click("New wares");
        stage.Settle();
        Assert.Equal(mushrooms - 1, Purse.Mushrooms);
        Assert.NotEqual(wares, Road.Model.WeaponShop.Items);
    }

    [Fact]
    public void A_double_click_with_a_full_backpack_says_what_is_wrong_unless_the_ware_needs_no_room()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Magic));
        // Adds things until no free place is left, then sets two known wares. GetPlace counts from
        // 1 and the list below from 0, so the hourglass is wares[0] and the ring wares[1]. The
        // fixed seed keeps the things the same in every run.
        _road!.Arrange(hero =>
        {
            while (hero.FreePlace >= 0) hero.TryAddItem(Wares.Find(hero, Quality.Good, new Random(1)));
            hero.GetPlace(DragDropArea.MagicShop, 1)!.Put(new World.Players.Slot { Type = ItemType.Hourglass, PicIndex = 1, Coins = 1 });
            hero.GetPlace(DragDropArea.MagicShop, 2)!.Put(Wares.Make(hero, ItemType.Ring, Quality.Good, new Random(1)));
        });
        var (wares, mushrooms, hourglasses) = (Slots(DragDropArea.MagicShop), Purse.Mushrooms, Purse.HourGlassCount);
        // Both need a free place: the ring to be bought, and a worn thing to be taken off.
        foreach (var slot in new[] { wares[1], Slots(DragDropArea.Inventory).First(slot => slot.Item != null) })
        {
            for (int click = 0; click < 2; click++) stage.Click(slot);
            stage.Settle();
            Assert.Contains("The backpack is full", stage.Texts);
            // The message must be gone before the next round, or that round could pass on the
            // message of the one before.
            stage.Advance(4);
            Assert.DoesNotContain("The backpack is full", stage.Texts);
        }
        for (int click = 0; click < 2; click++) stage.Click(wares[0]);
        stage.Settle();
        // An hourglass goes into a count of the purse and takes no place, so it can be bought
        // although the backpack is still full.
        Assert.Equal((mushrooms - 1, hourglasses + 1), (Purse.Mushrooms, Purse.HourGlassCount));
    }

    [Fact]
    public void No_key_buys_below_an_open_menu_or_while_a_thing_is_in_the_hand()
    {
        var stage = Open(HeroStart.Grown, new OpenShopCommand(ShopType.Weapon));
        var (thing, mushrooms) = (Slots(DragDropArea.Backpack).First(slot => slot.Item != null), Purse.Mushrooms);
        stage.Click(thing, PointerButton.Right);
        // Return must not reach the shop under the menu: the menu stays open, the shop stays on
        // top and no mushroom is spent.
        _road!.Press(Key.Return);
        Assert.Equal((true, ScreenType.Shop, mushrooms), (VantorContextMenu.IsOpen, Road.Top, Purse.Mushrooms));
        // Escape closes just the menu; the shop below it must not close along with it.
        _road.Press(Key.Escape);
        Assert.Equal((false, ScreenType.Shop), (VantorContextMenu.IsOpen, Road.Top));
        // The thing is let go only 20 units from where it was taken. Return is pressed on the way,
        // while the drag is still going on.
        stage.Drag(thing, thing.Rect.WorldCenter + new System.Numerics.Vector2(20, 0), meanwhile: () => _road.Press(Key.Return));
        Assert.Equal((ScreenType.Shop, mushrooms), (Road.Top, Purse.Mushrooms));
    }

    [Fact]
    public void The_smith_strikes_as_often_as_ordered_and_the_item_becomes_what_he_promised()
    {
        var stage = GiveRingToSmith("Improve", out var ring);
        long metal = Purse.Metal;
        // Worked out before the order, because the ring's value changes with the work.
        int promised = PriceCalculations.GetUpgradedValue(ring.Item!, 3);
        Dialog.Node.GetBelow<AmountSlider>()!.Value = 3;
        var order = Dialog.Node.GetBelow<MainButton>()!;
        // Read after the slider stands at 3, so that it is the price of three strikes and not of
        // the amount shown at first.
        long price = order.Price.AmountOf(Good.Metal);
        stage.Click(order);
        stage.Settle();
        Assert.Equal((3, promised, metal - price), (ring.Item!.UpgradeLevel, ring.Item.AttributeValues[0], Purse.Metal));
    }

    [Fact]
    public void A_socket_that_is_paid_with_mushrooms_costs_no_metal()
    {
        var stage = GiveRingToSmith("Add socket", out var ring);
        var (metal, mushrooms) = (Purse.Metal, Purse.Mushrooms);
        // In this dialog the WoodButton is the way to pay with mushrooms: 25 of them must go while
        // the metal stays as it was.
        stage.Click(Dialog.Node.GetBelow<WoodButton>()!);
        stage.Settle();
        Assert.Equal((true, metal, mushrooms - 25), (ring.Item!.HasSocket, Purse.Metal, Purse.Mushrooms));
    }

    [Fact]
    public void A_look_is_chosen_with_the_arrow_keys_and_bought_only_by_its_button()
    {
        var stage = GiveRingToSmith("Change look", out var ring);
        var (last, mushrooms) = (BlacksmithLookDialog.FindAvailableLooks(ring.Item!.Identifier).Last(), Purse.Mushrooms);
        var order = Dialog.Node.GetBelow<MainButton>()!;
        // Nothing is chosen when the dialog opens, so there is nothing to buy yet.
        Assert.False(order.IsInteractable);
        // From no choice at all, Left goes to the end of the row, which is why the last available
        // look is expected below.
        stage.Press(Key.Left);
        stage.Press(Key.Return);
        stage.Settle();
        // Return after the choice must not count as an order; only the click that follows may cost
        // the 10 mushrooms.
        Assert.Equal(mushrooms, Purse.Mushrooms);
        stage.Click(order);
        stage.Settle();
        Assert.Equal((last.Index, mushrooms - 10), (ring.Item!.Index, Purse.Mushrooms));
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_backpack_stays_when_the_language_changes(string device)
    {
        _road = Road.WithHero(HeroStart.Grown, device: device);
        AUIAction[] places = [new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true }, new OpenShopCommand(ShopType.Magic)];
        // There and back, so that the backpack is tested after a change in each direction.
        foreach (var (from, to) in new[] { ("English", "Deutsch"), ("Deutsch", "English") })
        {
            _road.Run(places[0]);
            _road.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
            // The first click is on the language in use, which opens the choice; the second picks
            // the new one.
            _road.Click(from);
            _road.Click(to);
            _road.Press(Key.Escape);
            foreach (var place in places)
            {
                _road.Run(place);
                // Checked on the character screen and then in the shop, after each change of
                // language; a lost or doubled panel would give another number than 5.
                Assert.Equal(5, Slots(DragDropArea.Backpack).Count);
            }
        }
    }

    [Fact]
    public void A_mount_is_hired_after_a_question()
    {
        var stage = Open(HeroStart.New, new OpenStableCommand(forceStable: true));
        stage.Click("Hire");
        stage.Settle();
        // The click only brings up the question, so no mount may be there until Pay has answered
        // it.
        Assert.Equal(0, Own.Mount);
        _road!.Pay();
        Assert.Equal(1, Own.Mount);
    }

    public void Dispose() => _road?.Dispose();

    /// <summary>
    /// The list is taken at the moment of the call, in the order of the scene tree, without
    /// inactive slots. The slots themselves are live, so slot.Item changes later, but a slot added
    /// afterwards is not in the list.
    /// </summary>
    private static List<Slot> Slots(DragDropArea area) =>
        [.. VantorGames.Engine.Scene.GameLoop.Current.Scene.Root.GetAllBelow<Slot>().Where(slot => slot.Area == area && slot.Active)];

    /// <summary>
    /// Opens the smith and drops the first ring of the backpack on the work with the given label.
    /// It hands out the slot and not the item, so that ring.Item gives the state after the work.
    /// The grown hero must carry a ring, or First throws.
    /// </summary>
    private TestStage GiveRingToSmith(string work, out Slot ring)
    {
        var stage = Open(HeroStart.Grown, new OpenBlacksmithCommand());
        ring = Slots(DragDropArea.Backpack).First(slot => slot.Item is { Type: ItemType.Ring });
        stage.Drag(ring, work);
        stage.Settle();
        stage.Advance(0.5);
        return stage;
    }

    /// <summary>
    /// Must come first in a test, because it sets _road, and may be called once only: a second call
    /// would leave the first game undisposed.
    /// </summary>
    private TestStage Open(int level, AUIAction way)
    {
        _road = Road.WithHero(level);
        way.Execute();
        _road.Stage.Settle();
        _road.Stage.Advance(0.5);
        return _road.Stage;
    }
}
