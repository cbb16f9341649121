using System.Globalization;

namespace VantorGames.HarnockAndZindle.View;

public sealed partial class ItemContextMenuHelper
{
    private IEnumerable<ContextEntry> UseAndEquipOptions => !MayBeUsed ? [] : item.Type switch
    {
        ItemType.Potion when item.IsPotion && !CanDrinkPotion() =>
            [new(LocaProvider.Localize("floating_error_no_more_potions").Replace('\n', ' '), null, Colors.Red)],
        ItemType.Potion => [Entry(item.IsPotion ? "drink" : "use", DragDropArea.Inventory)],
        ItemType.Hourglass => [Entry("use", DragDropArea.Inventory)],
        ItemType.Gem => CanUseGem() ? [new(LocaProvider.Localize("use_gem") + "...", UseGem)] : [],
        _ => item.Type.IsEquippable() ? GetWearers() : []
    };

    private IEnumerable<ContextEntry> GetWearers()
    {
        bool hasCompanions = Restrictions.HasCompanions(_model), isOwn = item.IsEquippableByClass(_model.Players.Own.Character.Class);
        if (isOwn) yield return Wear(CompanionType.None, names: hasCompanions);
        if (isOwn && Restrictions.HasDoll(_model)) yield return Wear(CompanionType.Doll);
        if (!hasCompanions) yield break;
        if (item.Type != ItemType.Shield && item.IsEquippableByClass(Class.Warrior)) yield return Wear(CompanionType.Vida);
        if (item.IsEquippableByClass(Class.Mage)) yield return Wear(CompanionType.Reza);
        if (item.IsEquippableByClass(Class.Scout)) yield return Wear(CompanionType.Dozozizaz);
    }

    private ContextEntry Wear(CompanionType wearer, bool names = true) =>
        new(LocaProvider.Localize("wear") + (names ? EquipTarget(wearer) : ""), MoveTo(wearer.GetDragDropArea()));

    /// <summary>" > name".</summary>
    private string EquipTarget(CompanionType wearer)
    {
        string name = wearer == CompanionType.None ? _model.Players.Own.Name
            : LocaProvider.Localize("tower_goto_" + ((int)wearer).ToString(CultureInfo.InvariantCulture));
        return $" {">".MakeGreen()} {name.MakeWhite()}";
    }

    private ContextEntry Entry(string textID, DragDropArea target) => new(LocaProvider.Localize(textID), MoveTo(target));

    /// <summary>Three work at a time, each for another attribute; a stronger one takes the place of a weaker.</summary>
    private bool CanDrinkPotion()
    {
        var (attribute, size) = (ModelEnumExtensions.ToPotionAttributeType(item.Index), ModelEnumExtensions.ToPotionSize(item.Index));
        return Array.Exists(_model.Players.Own.Potions, potion => potion == null || (potion.Type == attribute && potion.Size <= size));
    }

    private bool CanUseGem() => Array.Exists(_model.Players.Own.Inventory.ItemsEquipped, worn => worn.HasSocket)
        || Array.Exists(_model.Towers.Own.Companions, companion => Array.Exists(companion.Inventory.ItemsEquipped, worn => worn.HasSocket));

    /// <summary>Shows where it fits; the player puts it there.</summary>
    private void UseGem()
    {
        EventBus.Instance?.OnActiveItemChanged(item, area, slot);
        FloatingTextManager.CreateLocalized(FloatingTextManager.Center, "gem_drag_to_socket");
    }

    private IEnumerable<ContextEntry> GetBlacksmithOptions(bool isItemEquipped)
    {
        if (!flags.HasFlag(ItemContextMenuFlags.Blacksmith) || !Restrictions.BlacksmithUnlocked(_model)) yield break;
        if (Can(BlacksmithAction.SocketUpgrade)) yield return Work("blacksmith_addsocket_confirmation_title", DragDropArea.BlacksmithAddSocket);
        if (Can(BlacksmithAction.AttributeUpgrade) && _model.Ressources.CanAffordAttributeUpgrade(item))
            yield return Work("blacksmith_upgradeitem_confirmation_title", DragDropArea.BlacksmithUpgradeItem);
        if (!isItemEquipped && Can(BlacksmithAction.Dismantling))
            yield return Work("blacksmith_dismantle_confirmation_title", DragDropArea.BlacksmithDismantle);
        if (!isItemEquipped && Can(BlacksmithAction.GemExtraction))
            yield return Work("blacksmith_removestone_confirmation_title", DragDropArea.BlacksmithRemoveStone);
        if (Can(BlacksmithAction.ChangeLook)) yield return Work("smith_look_title", DragDropArea.BlacksmithLook);
        if (Can(BlacksmithAction.SwitchRunes)) yield return Work("smith_rune_title", DragDropArea.BlacksmithRunes);

        bool Can(BlacksmithAction action) => _model.Blacksmith.CanPerformAction(item, action);
    }

    private ContextEntry Work(string textID, DragDropArea work) =>
        new(LocaProvider.Localize(textID), () => ItemActionHelper.OpenBlacksmith(item, area, slot, work), Colors.BlacksmithActionColor);
}
