/*
 * Plays a grown Assassin on the character screen and checks which weapon ends up in which hand.
 * One test taps a weapon in the backpack on a phone and then names the hand, the other drags one
 * equipped weapon onto the other. Both find their slots in the scene through Find, but judge the
 * outcome by the equipped items of the model.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

/// <summary>Who fights with two weapons says which of them is to go.</summary>
public sealed class AssassinTests
{
    /// <summary>
    /// Read anew at each access, so a test has to keep the items it wants to compare before it
    /// moves them.
    /// </summary>
    private static Item[] Worn => Road.Model.Players.Own.Inventory.ItemsEquipped;

    [Theory]
    [InlineData("L", Inventory.WeaponIndex, Inventory.SecondWeaponIndex)]
    [InlineData("R", Inventory.SecondWeaponIndex, Inventory.WeaponIndex)]
    public void A_tapped_weapon_goes_into_the_hand_that_is_chosen(string hand, int place, int otherPlace)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone", calling: Class.Assassin);
        game.Run(new OpenCharacterCommand { ForceCharacter = true, OpenPortraitBackpack = true });
        var slot = Find(game, DragDropArea.Backpack);
        // These three are taken before the clicks because the same expressions give other items
        // afterwards: the tapped slot must then hold the weapon that was worn, and the other hand
        // must be unchanged.
        var (found, worn, other) = (slot.Item, Worn[place], Worn[otherPlace]);
        game.Click(slot);
        game.Click(hand);
        game.Click(ItemCompareMenu.Instance!.Node.GetBelow<Tool>()!);
        Assert.Equal((found, other, worn), (Worn[place], Worn[otherPlace], slot.Item));
    }

    [Fact]
    public void Two_weapons_change_hands_when_one_is_dragged_onto_the_other()
    {
        using var game = Road.WithHero(HeroStart.Grown, calling: Class.Assassin);
        game.Run(new OpenCharacterCommand());
        var (left, right) = (Worn[Inventory.WeaponIndex], Worn[Inventory.SecondWeaponIndex]);
        game.Stage.Drag(Find(game, DragDropArea.Inventory, left), Find(game, DragDropArea.Inventory, right));
        game.Stage.Settle();
        Assert.Equal((right, left), (Worn[Inventory.WeaponIndex], Worn[Inventory.SecondWeaponIndex]));
    }

    /// <summary>
    /// Without a weapon, the first slot of the area that holds one will do. If no slot fits, First
    /// throws and the test ends there.
    /// </summary>
    private static Slot Find(Road game, DragDropArea area, Item? weapon = null) => game.Stage.Loop.Scene.Root.GetAllBelow<Slot>()
        .First(slot => slot.Area == area && slot.Item is { Type: ItemType.Weapon } item && (weapon == null || item == weapon));
}
