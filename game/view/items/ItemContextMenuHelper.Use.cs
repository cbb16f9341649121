/*
 * Builds the menu entries for using, wearing and working on an item. UseAndEquipOptions picks by
 * item type and hands equippable things to GetWearOptions, which asks GetWearers who may wear
 * them; GetBlacksmithOptions adds one entry for each work that is possible now. Entries hold their
 * action as a delegate, so nothing is moved or opened before one is chosen. OpenInventoryToUseItem
 * is the way by dragging, which gems take in portrait.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View;

public sealed partial class ItemContextMenuHelper
{
    /// <summary>
    /// Either the Use or the Equip flag opens the whole list. A potion that cannot be drunk still
    /// yields a line, red and without an action, so that the player sees why. Things of type Potion
    /// that are not IsPotion skip that test and are "used". A gem without any socket to go to
    /// yields nothing.
    /// </summary>
    private IEnumerable<ContextEntry> UseAndEquipOptions => !MayBeUsed ? [] : item.Type switch
    {
        ItemType.Potion when item.IsPotion && !CanDrinkPotion() =>
            [new(LocaProvider.Localize("floating_error_no_more_potions").Replace('\n', ' '), null, Colors.Red) { Sign = Sign.MagicShop }],
        ItemType.Potion => [Entry(item.IsPotion ? "drink" : "use", DragDropArea.Inventory)],
        ItemType.Hourglass => [Entry("use", DragDropArea.Inventory)],
        ItemType.Gem => CanUseGem() ? [new(LocaProvider.Localize("use_gem") + "...", UseGem) { Sign = Sign.Gem }] : [],
        _ => item.Type.IsEquippable() ? GetWearOptions() : []
    };

    /// <summary>Opens the page of whoever can use the thing, with the thing at hand, so that the player can drag it to its place.</summary>
    /// <param name="checkCompanions">What the hero cannot wear is shown to the companion of its class.</param>
    public static void OpenInventoryToUseItem(GameModel model, DragDropArea area, int slot, Item item, bool checkCompanions)
    {
        var own = model.Players.Own;
        // All conditions must hold: companions exist, the hero's class cannot wear the item, and
        // its class is one that a companion has. Otherwise the hero's page opens.
        bool isForCompanion = checkCompanions && Restrictions.HasCompanions(model) && !item.IsEquippableByClass(own.Character.Class)
            && item.Class is Class.Warrior or Class.Mage or Class.Scout;
        // The cast relies on Warrior, Mage and Scout having the same numbers as their companions
        // in CompanionType. Renumbering either enum would open the wrong page.
        var wearer = isForCompanion ? (CompanionType)item.Class : CompanionType.None;
        // Slots count from 1 here and from 0 on the character screen: slot 3 is handed over as 2.
        var properties = new CharacterScreenProperties(own, model.Guilds.Own, CharacterScreenMode.Own, wearer)
        {
            Section = CharacterScreenSection.Portrait, UseItemFromArea = area, UseItemFromSlot = slot - 1
        };
        new OpenScreenAction<CharacterScreenProperties>(ScreenType.CharacterPortrait, properties).Execute();
    }

    /// <summary>Who can wear it: the hero, the doll and the companions, in this order.</summary>
    internal static IEnumerable<CompanionType> GetWearers(GameModel model, Item item)
    {
        // The doll follows the hero's class, so it is offered only what he could wear himself.
        bool isOwn = item.IsEquippableByClass(model.Players.Own.Character.Class);
        if (isOwn) yield return CompanionType.None;
        if (isOwn && Restrictions.HasDoll(model)) yield return CompanionType.Doll;
        if (!Restrictions.HasCompanions(model)) yield break;
        // Shields are held back from Vida although her class, Warrior, may be able to wear them.
        if (item.Type != ItemType.Shield && item.IsEquippableByClass(Class.Warrior)) yield return CompanionType.Vida;
        if (item.IsEquippableByClass(Class.Mage)) yield return CompanionType.Reza;
        if (item.IsEquippableByClass(Class.Scout)) yield return CompanionType.Dozozizaz;
    }

    /// <summary>A line for each wearer, or upright one row of buttons for all.</summary>
    private IEnumerable<ContextEntry> GetWearOptions()
    {
        var wearers = GetWearers(_model, item);
        // Landscape gets one entry for each wearer. Portrait gets a single entry without words or
        // action; its EquipItem tells ItemCompareMenu to build the equip buttons in its place.
        if (!ScreenManager.IsPortrait) return wearers.Select(Wear);
        return wearers.Any() ? [new("", null) { EquipArea = area, EquipSlot = slot, EquipItem = item }] : [];
    }

    private ContextEntry Wear(CompanionType wearer)
    {
        // The hero's name is left out when there are no companions. The doll's line names its
        // target even then.
        bool isAlone = wearer == CompanionType.None && !Restrictions.HasCompanions(_model);
        return new(LocaProvider.Localize("wear") + (isAlone ? "" : EquipTarget(wearer)), MoveTo(wearer.GetDragDropArea())) { Sign = Sign.Armour };
    }

    /// <summary>" > name".</summary>
    private string EquipTarget(CompanionType wearer)
    {
        string name = wearer == CompanionType.None ? _model.Players.Own.Name
            : LocaProvider.Localize("tower_goto_" + ((int)wearer).ToString(CultureInfo.InvariantCulture));
        return $" {">".MakeGreen()} {name.MakeWhite()}";
    }

    private ContextEntry Entry(string textID, DragDropArea target) => new(LocaProvider.Localize(textID), MoveTo(target)) { Sign = Sign.Hero };

    /// <summary>Three work at a time, each for another attribute; a stronger one takes the place of a weaker.</summary>
    private bool CanDrinkPotion()
    {
        // One fitting place is enough: an empty one, or one with the same attribute and no greater
        // size. With all places taken and size 2 running for that attribute, a new size 2 or 3 is
        // accepted and size 1 refused.
        var (attribute, size) = (ModelEnumExtensions.ToPotionAttributeType(item.Index), ModelEnumExtensions.ToPotionSize(item.Index));
        return Array.Exists(_model.Players.Own.Potions, potion => potion == null || (potion.Type == attribute && potion.Size <= size));
    }

    /// <summary>
    /// One socket on anything worn by the hero or a tower companion is enough. HasGem is not asked,
    /// so what the socket holds makes no difference.
    /// </summary>
    private bool CanUseGem() => Array.Exists(_model.Players.Own.Inventory.ItemsEquipped, worn => worn.HasSocket)
        || Array.Exists(_model.Towers.Own.Companions, companion => Array.Exists(companion.Inventory.ItemsEquipped, worn => worn.HasSocket));

    /// <summary>Shows where it fits; the player puts it there.</summary>
    private void UseGem()
    {
        // Portrait goes to the hero's page with the gem at hand. Landscape stays where it is,
        // marks the gem as the active item and tells the player to drag it.
        if (ScreenManager.IsPortrait)
        {
            OpenInventoryToUseItem(_model, area, slot, item, checkCompanions: false);
            return;
        }
        // What lay under the menu is pointed at as soon as that has closed, and would put the lights out.
        GameLoop.Current.Post(() => EventBus.Instance?.OnActiveItemChanged(item, area, slot));
        FloatingTextManager.CreateLocalized(FloatingTextManager.Center, "gem_drag_to_socket");
    }

    private IEnumerable<ContextEntry> GetBlacksmithOptions(bool isItemEquipped)
    {
        // Being an iterator, this runs only when the entries are enumerated, and its tests see the
        // model of that moment.
        if (!flags.HasFlag(ItemContextMenuFlags.Blacksmith) || !Restrictions.BlacksmithUnlocked(_model)) yield break;
        if (Can(BlacksmithAction.SocketUpgrade))
            yield return Work(LocaProvider.Localize("blacksmith_addsocket_confirmation_title"), DragDropArea.BlacksmithAddSocket, Sign.Gem);
        // The upgrade is the one work here that also looks at the player's resources; when they
        // fall short, the entry is missing rather than disabled.
        if (Can(BlacksmithAction.AttributeUpgrade) && _model.Ressources.CanAffordAttributeUpgrade(item))
            yield return Work(GetLabel("upgradeitem"), DragDropArea.BlacksmithUpgradeItem, Sign.Hammer);
        // Dismantling and taking out a gem are offered only for things that are not worn.
        if (!isItemEquipped && Can(BlacksmithAction.Dismantling))
            yield return Work(LocaProvider.Localize("blacksmith_dismantle_confirmation_title"), DragDropArea.BlacksmithDismantle, Sign.Metal);
        if (!isItemEquipped && Can(BlacksmithAction.GemExtraction))
            yield return Work(LocaProvider.Localize("blacksmith_removestone_confirmation_title"), DragDropArea.BlacksmithRemoveStone, Sign.Gem);
        if (Can(BlacksmithAction.ChangeLook)) yield return Work(GetLabel("look"), DragDropArea.BlacksmithLook, Sign.Brush);
        if (Can(BlacksmithAction.SwitchRunes)) yield return Work(GetLabel("rune"), DragDropArea.BlacksmithRunes, Sign.Swap);

        bool Can(BlacksmithAction action) => _model.Blacksmith.CanPerformAction(item, action);
    }

    /// <summary>The heading of what the blacksmith says about a work.</summary>
    private static string GetLabel(string work) =>
        LocaProvider.GetRawLoca($"blacksmith_label_{work}_possible").CutOffAt("</white>").CutOffAt("|").RemoveTags();

    /// <summary>
    /// Choosing the entry only opens the blacksmith's dialog, so it does not set NeedsConfirmation
    /// itself.
    /// </summary>
    private ContextEntry Work(string caption, DragDropArea work, Sign sign) =>
        new(caption, () => ItemActionHelper.OpenBlacksmith(item, area, slot, work), Colors.BlacksmithActionColor) { Sign = sign };
}
