/*
 * Drives the hero's pages on a phone by taps, swipes, drags and keys, then compares the model, the
 * slots and the top screen with what was expected. One grown hero is started in a field for each
 * test case, because xunit builds a new instance for every case, and is disposed after it. A test
 * opens a page through a command, finds its slots in the live scene through the helpers at the end
 * of the class, acts, and reads the result. Raw drags on the stage are followed by Settle where
 * the outcome is read directly afterwards.
 */
using System.Numerics;
using VantorGames.HarnockAndZindle.GuildsModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.Helper;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.RankingModel;
using VantorGames.HarnockAndZindle.ShopsModel;

namespace VantorGames.Road.Tests;

/// <summary>The hero's pages on a phone.</summary>
public sealed class HeroPageTests : IDisposable
{
    private readonly Road _game = Road.WithHero(HeroStart.Grown, device: "phone");

    private static OwnPlayer Own => Road.Model.Players.Own;
    private static FramePanel Bar => PanelManager.Instance!.FramePanel;
    private static AUIAction Backpack => new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true };

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, DragDropArea.Inventory)]
    [InlineData(1, DragDropArea.TowerCompanion1)]
    [InlineData(-1, DragDropArea.TowerCompanion3)]
    public void A_tapped_ring_is_swapped_with_that_of_whoever_the_swipe_has_chosen(int swipe, DragDropArea wearer)
    {
        _game.Run(Backpack);
        var place = SlotOf(DragDropArea.Backpack, ItemType.Ring);
        // Both rings are remembered before the tap, since the swap is proven by each turning up in
        // the other's place.
        var (found, worn) = (place.Item, Ring(wearer));
        _game.Click(place);
        // A swipe of 1 drags from x 0 to -200 and must reach the first companion; -1 drags to 200
        // and must reach the third, so the choice wraps round backwards. With 0 the hero himself
        // stays chosen.
        if (swipe != 0) _game.Stage.Drag(new Vector2(0, -550), new Vector2(-200 * swipe, -550));
        _game.Click(ItemCompareMenu.Instance!.Node.GetBelow<Tool>()!);
        Assert.Equal((found, worn, false), (Ring(wearer), place.Item, ItemCompareMenu.IsVisible));
    }

    [Fact]
    public void The_way_back_closes_only_the_comparison_and_gives_the_bar_back()
    {
        _game.Run(new OpenShopCommand(ShopType.Weapon));
        _game.Click(Slots.First(slot => slot.Area == DragDropArea.WeaponShop));
        Assert.Null(Bar.Node.GetBelow<DualButton>());
        Assert.Null(ItemCompareMenu.Instance!.Node.GetBelow<Tool>());
        _game.Press(Key.Escape);
        // The shop still being on top shows that one Escape took away the comparison and not the
        // page beneath it.
        Assert.Equal((ScreenType.Shop, false), (Road.Top, ItemCompareMenu.IsVisible));

        // The hero's page keeps the switch of the shop that it was opened from.
        _game.Click(Bar.GetBottomObject(2)!);
        Assert.Equal(ScreenType.CharacterStats, Road.Top);
        _game.Click(Bar.Node.GetBelow<DualButton>()!.RightIcon.Rect.WorldCenter);
        Assert.Equal(ScreenType.Blacksmith, Road.Top);
    }

    [Fact]
    public void A_double_tap_on_a_ware_buys_nothing_and_a_tap_on_the_bare_card_closes_it()
    {
        _game.Run(new OpenShopCommand(ShopType.Weapon));
        long gold = Road.Model.Ressources.Coins;
        // The button that buys lies over one of them.
        foreach (var ware in Slots.Where(slot => slot.Area == DragDropArea.WeaponShop).Select(slot => slot.Rect.WorldCenter).ToList())
        {
            // The centres were gathered with ToList before the first tap, because cards open and
            // close while the loop runs. No time is advanced between the two taps, and the second
            // hits the same point, whatever the card has put there.
            _game.Stage.Click(ware);
            _game.Stage.Click(ware);
            _game.Stage.Advance(1);
            Assert.Equal((gold, true), (Road.Model.Ressources.Coins, ItemCompareMenu.IsVisible));
            _game.Click(ItemCompareMenu.Instance!.Node.GetBelow<Panel>()!);
            Assert.False(ItemCompareMenu.IsVisible);
            _game.Stage.Advance(1);
        }
    }

    [Fact]
    public void A_tray_takes_only_what_it_is_for_and_asks_before_a_sale()
    {
        _game.Run(Backpack);
        var place = SlotOf(DragDropArea.Backpack, ItemType.Ring);
        // Reckoned while the slot still holds the ring; after the sale the item is null and its
        // price can no longer be read.
        long after = Road.Model.Ressources.Coins + place.Item!.Coins;
        _game.Stage.Drag(place, Slots.Single(slot => slot.Area == DragDropArea.Dump));
        _game.Stage.Settle();
        // That the ring stayed in its slot shows in the next drag, which starts from the same
        // place.
        Assert.Equal(ScreenType.Character, Road.Top);

        _game.Stage.Drag(place, Slots.Single(slot => slot.Area == DragDropArea.WeaponShop));
        _game.Stage.Settle();
        // Dropping the ring only raises the question. It has to stay in the slot until the main
        // button of the dialog is clicked.
        Assert.NotNull(place.Item);
        _game.Click(_game.Stage.Loop.Scene.Root.GetBelow<Dialog>()!.Node.GetBelow<MainButton>()!);
        Assert.Equal((null, after), (place.Item, Road.Model.Ressources.Coins));
    }

    [Fact]
    public void A_thing_can_be_carried_to_the_portrait_and_put_on_by_hand()
    {
        _game.Run(Backpack);
        var place = SlotOf(DragDropArea.Backpack, ItemType.Ring);
        var ring = place.Item;
        _game.Stage.Drag(place, Slots.Single(slot => slot.Area == DragDropArea.SmartEquip));
        _game.Stage.Settle();
        // Nothing else is offered here, so there is no paper for it.
        Assert.Null(VantorContextMenu.Instance!.Node.GetBelow<Card>());
        _game.Click(VantorContextMenu.Instance!.Node.GetAllBelow<Tool>()[^1]);
        Assert.Equal(ScreenType.CharacterPortrait, Road.Top);
        // Both slots are looked up anew, since the one remembered above was found on the page
        // before.
        _game.Stage.Drag(SlotOf(DragDropArea.Backpack, ItemType.Ring), SlotOf(DragDropArea.Inventory, ItemType.Ring));
        _game.Stage.Settle();
        Assert.Equal(ring, Ring(DragDropArea.Inventory));
    }

    [Fact]
    public void What_is_worn_is_taken_off_by_pulling_it_down_to_the_backpack()
    {
        _game.Run(new OpenCharacterCommand());
        var ring = Ring(DragDropArea.Inventory);
        // The tray comes only with the finger.
        _game.Stage.Drag(SlotOf(DragDropArea.Inventory, ItemType.Ring), new Vector2(-174, -380));
        _game.Stage.Settle();
        Assert.Contains(ring, Own.OwnInventory.Backpack);
        Assert.Contains("About me", _game.Stage.Texts);
    }

    [Fact]
    public void The_pages_of_another_hero_stay_his_and_lead_back_to_the_list()
    {
        _game.Run(new OpenRankingCommand(RankingType.Heroes, Own.HeroRank));
        string rival = Road.Model.Ranking.Hero.GetRank(Own.HeroRank - 1)!.PlayerName;
        _game.Click(rival);
        Assert.DoesNotContain("My hero", _game.Stage.Texts);
        _game.Stage.Advance(0.2);
        _game.Press(Key.Keypad5);
        _game.Click("OK");
        _game.Stage.Advance(0.2);
        _game.Press(Key.Keypad7);
        // After keypad 5 and OK the options offer to end a friendship, so by now he counts as a
        // friend.
        Assert.Contains("Unfriend", _game.Stage.Texts);
        _game.Press(Key.Keypad9);
        Assert.Equal(ScreenType.CharacterCompare, Road.Top);
        _game.Press(Key.Escape);
        _game.Click(Bar.GetBottomObject(1)!);
        Assert.Equal((ScreenType.CharacterStats, 2), (Road.Top, Bar.BottomObjectCount));
        Assert.Contains(rival, _game.Stage.Texts);
        _game.Press(Key.Escape);
        Assert.Equal(ScreenType.HallOfFame, Road.Top);
    }

    [Theory]
    [InlineData(CharacterScreenMode.Guild, true)]
    [InlineData(CharacterScreenMode.Other, false)]
    public void A_member_is_promoted_and_thrown_out_only_from_the_guild(CharacterScreenMode mode, bool isOffered)
    {
        _game.Run(new OpenOwnGuildCommand());
        var guild = Road.Model.Guilds.Own!;
        // The rank is set so that the own hero may promote in both cases and the mode alone makes
        // the difference.
        guild.OwnMember!.Rank = GuildRankType.Leader;
        // Empty places give null and are passed over; First throws if there is no plain member
        // among the fifty.
        var member = Enumerable.Range(0, 50).Select(guild.Item).First(member => member?.Rank == GuildRankType.Member)!;
        _game.Run(new ShowPlayerCommand(member.Name, ScreenPosition.Right, mode));
        _game.Stage.Advance(0.2);
        _game.Press(Key.Keypad7);
        // Expected in both modes: it proves that the options are open, so a missing "Promote"
        // cannot come from a closed menu.
        Assert.Contains("Compare", _game.Stage.Texts);
        Assert.Equal((isOffered, isOffered), (_game.Stage.Texts.Contains("Promote"), _game.Stage.Texts.Contains("Throw out")));
    }

    /// <summary>
    /// Searches the scene at each call and so finds the slots of the page that is open now.
    /// </summary>
    private List<Slot> Slots => _game.Stage.Loop.Scene.Root.GetAllBelow<Slot>();
    /// <summary>
    /// Finds filled slots only, and throws if no slot of the area holds such an item.
    /// </summary>
    private Slot SlotOf(DragDropArea area, ItemType type) => Slots.First(slot => slot.Area == area && slot.Item?.Type == type);
    private static Item? Ring(DragDropArea wearer) => PlayerHelper.GetActiveInventory(Road.Model, wearer)!.GetEquippedItem(ItemType.Ring);
}
