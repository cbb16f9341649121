/*
 * Plays the hero's backpack, worn things, doll and sockets through clicks, drags and keys on a
 * stage, then checks both the slot views and the player's model. Every test works on the Road in
 * _game; the test framework builds this class anew for each case, so what one case does to its
 * hero does not reach the next. Tests of the plain backpack start with OpenBackpack, while those
 * that need special things arrange the hero first and then open the character screen. Worn reads
 * the model, so an assertion on it shows that a move went further than the picture.
 */
using VantorGames.Engine.Scene;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.World.Players;
using Slot = VantorGames.HarnockAndZindle.View.Slot;

namespace VantorGames.Road.Tests;

public sealed class ThingTests : IDisposable
{
    private readonly Road _game = Road.WithHero(HeroStart.Grown);

    [Fact]
    public void A_double_click_wears_a_thing_and_what_was_worn_lies_in_its_place()
    {
        var axe = OpenBackpack().First(slot => slot.Item is { Type: ItemType.Weapon });
        // Both are read before the clicks, because the swap changes what the slot and the model
        // hold.
        var (found, worn) = (axe.Item!, Worn(ItemType.Weapon));
        // No time passes between the two clicks, so they count as one double click.
        _game.Stage.Click(axe);
        _game.Stage.Click(axe);
        _game.Stage.Settle();
        Assert.Equal((found, worn), (Worn(ItemType.Weapon), axe.Item));
    }

    [Fact]
    public void A_thing_changes_its_place_when_it_is_dragged_and_the_server_agrees()
    {
        var slots = OpenBackpack();
        // The last active place has to be empty at the start: a thing lying there would come back
        // to the first place, and the null expected below would fail.
        var (from, to) = (slots.First(slot => slot.Item != null), slots.Last(slot => slot.Active));
        var thing = from.Item;
        _game.Stage.Drag(from, to);
        _game.Stage.Settle();
        Assert.Equal((null, thing), (from.Item, to.Item));

        // Beside all places it is put back.
        _game.Stage.Drag(to, new System.Numerics.Vector2(-300, 300));
        _game.Stage.Settle();
        Assert.Equal(thing, to.Item);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void News_of_its_place_leaves_a_thing_in_the_hand_unless_another_lies_there_now(bool isReplaced)
    {
        var slots = OpenBackpack();
        var (from, to) = (slots.First(slot => slot.Item is { Type: ItemType.Weapon }), slots.Last(slot => slot.Active));
        var (thing, other) = (from.Item, slots.First(slot => slot.Item is { Type: ItemType.Ring }).Item);
        // The callback runs while the thing is in the hand, after it is taken up and before it is
        // let go.
        _game.Stage.Drag(from, to, meanwhile: () =>
        {
            // Number and area stay the same, so the item alone decides whether the drag goes on.
            from.Setup(from.SlotNumber, isReplaced ? other : thing, from.Area);
            // With the same thing the drag lives on and the picture in the slot stays hidden:
            // (true, false). With the ring in its place the drag ends and the slot shows its
            // picture: (false, true).
            Assert.Equal((!isReplaced, isReplaced), (from.DragItem.IsDragged, from.DragItem.Image.Shown));
        });
        _game.Stage.Settle();
        // A drag that was broken off drops nothing, so the target stays empty.
        Assert.Equal(isReplaced ? null : thing, to.Item);
    }

    [Fact]
    public void A_thing_that_goes_from_under_the_pointer_takes_its_light_and_its_hand_with_it()
    {
        var potion = OpenBackpack().First(slot => slot.Item is { Type: ItemType.Potion });
        _game.Stage.PointAt(potion);
        Assert.Equal((true, CursorShape.Grab), (potion.Highlighted, _game.Stage.Loop.Window.Cursor.Shape));
        // The slot is emptied while the pointer still rests on it; only afterwards does the
        // pointer move away.
        potion.Setup(potion.SlotNumber, null, potion.Area);
        _game.Stage.PointAt(new System.Numerics.Vector2(-300, 690));
        Assert.Equal((false, CursorShape.Arrow), (potion.Highlighted, _game.Stage.Loop.Window.Cursor.Shape));
    }

    [Fact]
    public void A_gem_that_looks_for_a_socket_lights_those_that_are_free_whatever_lay_under_the_menu()
    {
        _game.Arrange((hero, realm) =>
        {
            // In the lower half of the window the menu lies over the things above.
            for (int place = 0; place < 10; place++) hero.Stored(place).Put(Wares.Make(hero, ItemType.Belt, Quality.Good, realm.Chance).ToOwned());
            // Places 0 to 9 hold belts, so the gem comes to lie behind them in place 10.
            hero.Stored(10).Put(Trinkets.Gem(hero.Level, realm.Chance));
            // Gives the worn weapon a socket, without which the search would have nothing to light
            // there.
            hero.Worn(HarnockAndZindle.Models.Inventory.WeaponIndex).Sockel = 1;
        });
        _game.Run(new OpenCharacterCommand());
        var gem = GameLoop.Current.Scene.Root.GetAllBelow<Slot>().First(slot => slot.Item is { Type: ItemType.Gem });
        _game.Stage.Click(gem, PointerButton.Right);
        _game.Stage.Advance(0.3);
        _game.Click("Set into a socket...");
        Assert.Contains(GameLoop.Current.Scene.Root.GetAllBelow<Slot>(), slot =>
            slot is { Area: DragDropArea.Inventory, Item.Type: ItemType.Weapon, Highlighted: true });
    }

    [Fact]
    public void A_gem_that_is_dropped_on_a_worn_ring_gets_its_socket_first_and_lets_no_other_in()
    {
        _game.Arrange((hero, realm) =>
        {
            // Two gems, one for each call of DropGem.
            for (int place = 0; place < 2; place++) hero.Stored(place).Put(Trinkets.Gem(hero.Level, realm.Chance));
            hero.Gain(Resource.Metal, 100_000);
            hero.Gain(Resource.Arcane, 100_000);
        });
        _game.Run(new OpenCharacterCommand());
        DropGem();
        // The first drop only opens a dialog; its main button and then Return carry it through.
        _game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
        _game.Press(Key.Return);
        // Kept to prove that the second gem does not replace the first.
        int set = Worn(ItemType.Ring)!.Socket;
        Assert.True(Worn(ItemType.Ring)!.HasGem);

        DropGem();
        _game.Press(Key.Return);
        Assert.Equal((set, ScreenType.Dialog), (Worn(ItemType.Ring)!.Socket, Road.Top));
        Assert.Contains("There is a gem in it already. Only the smith gets it out.", _game.Stage.Texts);

        // Looks the slots up on each call, so the second call finds the gem that is left. Slots of
        // hidden screens are filtered out, as they could come first in the tree.
        void DropGem()
        {
            var slots = GameLoop.Current.Scene.Root.GetAllBelow<Slot>().Where(slot => slot.Node.ActiveInTree).ToList();
            _game.Stage.Drag(slots.First(slot => slot.Item is { Type: ItemType.Gem }),
                slots.First(slot => slot is { Area: DragDropArea.Inventory, Item.Type: ItemType.Ring }));
            _game.Stage.Settle();
        }
    }

    [Fact]
    public void The_second_of_two_quick_Returns_does_not_sell_what_the_first_has_asked_about()
    {
        var slot = OpenBackpack().First(slot => slot.Item is { Type: ItemType.Ring });
        var ring = slot.Item;
        _game.Stage.Press(Key.Tab);
        while (_game.Stage.Loop.Focus.Selected != slot.DragItem) _game.Stage.Press(Key.Tab);
        // Return on the focused thing opens its menu, where "Sell" is found next.
        _game.Stage.Press(Key.Return);
        var sale = _game.Stage.Find("Sell").GetAbove<SmallButton>();
        while (_game.Stage.Loop.Focus.Selected != sale) _game.Stage.Press(Key.Tab);
        // Three Returns in a row must leave the ring where it is; only Pay below completes the
        // sale.
        for (int press = 0; press < 3; press++) _game.Press(Key.Return);
        Assert.Equal(ring, slot.Item);
        _game.Pay();
        Assert.Null(slot.Item);
    }

    [Fact]
    public void The_keyboard_reaches_the_menu_of_a_thing_and_comes_back()
    {
        var slot = OpenBackpack().First(slot => slot.Item is { Type: ItemType.Ring });
        var ring = slot.Item;
        _game.Stage.Press(Key.Tab);
        while (_game.Stage.Loop.Focus.Selected != slot.DragItem) _game.Stage.Press(Key.Tab);
        _game.Stage.Press(Key.Return);
        Assert.True(VantorContextMenu.IsOpen);
        // Escape has to hand the focus back to the same thing, or the Returns below would go
        // elsewhere.
        _game.Stage.Press(Key.Escape);
        Assert.Equal((false, slot.DragItem), (VantorContextMenu.IsOpen, _game.Stage.Loop.Focus.Selected));

        // The first Return opens the menu again, the second takes the entry that has the focus,
        // which puts the ring on.
        _game.Stage.Press(Key.Return);
        _game.Stage.Press(Key.Return);
        _game.Stage.Settle();
        Assert.Equal(ring, Worn(ItemType.Ring));
    }

    [Theory]
    [InlineData(true)]      // the world has heard it
    [InlineData(false)]
    public void Who_changes_with_the_doll_once_more_after_a_lost_answer_wears_what_it_wore(bool isHeard)
    {
        _game.Arrange(hero => hero.ReceiveDoll());
        Assert.Contains(Worn(), item => item.Type != ItemType.None);
        (_game.Outage.Loses, _game.Outage.IsCut) = (isHeard ? "PlayerDummySwap" : null, !isHeard);
        _game.Run(new SwapItemsAction(DragDropArea.Doll));
        _game.Outage.Mend();
        // The repeated swap must not undo a first one that was heard: done twice, the hero would
        // wear his own things again and the next assertion would fail.
        _game.Run(new SwapItemsAction(DragDropArea.Doll));
        Assert.DoesNotContain(Worn(), item => item.Type != ItemType.None);
        _game.Run(new SwapItemsAction(DragDropArea.Doll));
        Assert.Contains(Worn(), item => item.Type != ItemType.None);

        // Hides the Worn of the class within this test and gives all equipped places, with
        // ItemType.None for an empty one.
        static Item[] Worn() => Road.Model.Players.Own.Inventory.ItemsEquipped;
    }

    [Theory]
    [InlineData(true)]      // the world has heard it
    [InlineData(false)]
    public void Who_puts_on_a_ring_like_his_own_once_more_after_a_lost_answer_wears_it(bool isHeard)
    {
        const int Better = 777;
        _game.Arrange(hero =>
        {
            hero.Stored(0).Put(Enumerable.Range(0, Hero.Places).Select(hero.Worn).First(item => item.Type == ItemType.Ring));
            // Marks the stored ring, which is otherwise like the worn one, so that the two can be
            // told apart.
            hero.Stored(0).AttributValue[0] = Better;
        });
        _game.Run(new OpenCharacterCommand());
        (_game.Outage.Loses, _game.Outage.IsCut) = (isHeard ? "PlayerItemMove" : null, !isHeard);
        PutOn();
        _game.Outage.Mend();
        // Whether or not the first try was heard, the better ring must be on after this one.
        PutOn();
        Assert.Equal(Better, Worn(ItemType.Ring)!.AttributeValues[0]);
        // With the connection whole and nothing pending, one more drag is a new move and swaps the
        // rings back.
        PutOn();
        Assert.NotEqual(Better, Worn(ItemType.Ring)!.AttributeValues[0]);

        void PutOn()
        {
            var slots = GameLoop.Current.Scene.Root.GetAllBelow<Slot>().Where(slot => slot.Node.ActiveInTree).ToList();
            _game.Stage.Drag(slots.First(slot => slot is { Area: DragDropArea.Backpack, Item.Type: ItemType.Ring }),
                slots.First(slot => slot is { Area: DragDropArea.Inventory, Item.Type: ItemType.Ring }));
            _game.Stage.Settle();
        }
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Goes to the town first and lets it settle before the panel opens. Callers that need a usable
    /// place filter the slots by Active.
    /// </summary>
    private List<Slot> OpenBackpack()
    {
        new OpenTownCommand().Execute();
        _game.Stage.Settle();
        var backpack = PanelManager.Instance!.BackpackPanel;
        backpack.OpenPanel();
        _game.Stage.Settle();
        return backpack.Node.GetAllBelow<Slot>();
    }

    private static Item? Worn(ItemType type) => Road.Model.Players.Own.Inventory.GetEquippedItem(type);
}
