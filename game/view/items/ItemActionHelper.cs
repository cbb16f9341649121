/*
 * Decides from the item and the game model what may be done with an item, and starts the matching
 * commands. The checks only read and answer false for a null item. The methods that throw or open
 * something act without repeating those checks, so a caller asks first, as ItemContextMenuHelper
 * does. Flushing may stop at a warning dialog, the cauldron goes straight to its command, and
 * blacksmith work opens a dialog on the screen that BlacksmithHelper picks.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>What can be done with a thing, as far as the game can tell without asking the server.</summary>
public static class ItemActionHelper
{
    /// <summary>Whose equipment stands beside what is looked at.</summary>
    public static CompanionType ShownCompanion =>
        ScreenManager.Instance?.GetScreen<CharacterScreenProperties>(ScreenType.CharacterPortrait, searchInSubscreens: true)?.Properties.Companion
            ?? CompanionType.None;

    /// <summary>
    /// A key counts only when its index lies in the run of mirror shards: from FirstPicture up to,
    /// but not including, FirstPicture + Count.
    /// </summary>
    public static bool CanUseOrEquip(Item? item) => item != null && item.Type switch
    {
        ItemType.Potion or ItemType.Hourglass or ItemType.Gem or ItemType.Album or ItemType.NewWheel or ItemType.Doll or ItemType.Heart => true,
        ItemType.Key => item.Index - MirrorShards.FirstPicture is >= 0 and < MirrorShards.Count,
        _ => item.Type.IsEquippable()
    };

    public static bool CanSell(Item? item) => item is { HasSaleValue: true };

    /// <summary>Nobody pays for it, but it can be given away.</summary>
    public static bool CanDrop(Item? item) => item is { HasSaleValue: false };

    public static bool CanThrowIntoCauldron(Item? item, GameModel model) =>
        item is { Coins: > 0 } && Restrictions.WitchUnlocked(model) && ItemHelper.IsCurrentWitchItemType(item.Type, item.Coins, model);

    /// <summary>
    /// A full toilet shuts out gems and potions only; equippable items still pass, so
    /// BackpackOptions can offer them then too. An item flushed before is refused, as is everything
    /// while Aura is below 1.
    /// </summary>
    public static bool CanFlush(Item? item, GameModel model) => item is { IsToiletFlushed: false } && model.Tavern.Aura >= 1
        && (item.Type.IsEquippable() || (!model.Tavern.ToiletFull && item.Type is ItemType.Gem or ItemType.Potion));

    /// <summary>Asks first when something dear would be lost.</summary>
    public static void ThrowIntoToilet(DragDropArea area, int slot, Item item)
    {
        // A weapon that was flushed before raises neither warning, whatever its upgrades or gem.
        bool isWeapon = item is { Type: ItemType.Weapon, IsToiletFlushed: false };
        string[] warnings =
        [
            isWeapon && item.UpgradeLevel > 0 ? "toilet_flush_weapon_info_text" : "",
            isWeapon && item is { IsLegendary: true, HasGem: true } ? "flush_legendary_weapon_warning" : ""
        ];
        // Built before the question is asked, but sent only by Execute: at once without a warning,
        // otherwise when the dialog is confirmed. Cancelling sends nothing.
        var flush = new ToiletLoadCommand((int)area, slot, HandleToiletLoadResponse);
        // Both warnings can apply to one weapon; they then stand in one message with a blank line
        // between them.
        string warning = string.Join("\n\n", warnings.Where(textID => textID.Length > 0).Select(textID => LocaProvider.Localize(textID)));
        if (warning.Length == 0) flush.Execute();
        else
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "toilet_flush_weapon_info_title", Message = warning, ForceShowCancelButton = true, OKAction = flush.Execute,
                Destroys = true, Sign = Sign.Toilet
            }).Execute();
    }

    private static void HandleToiletLoadResponse(Response response)
    {
        if (response.Success) SoundPlayer.LoadAndPlay(SoundPaths.ToiletDrop, SoundType.Effect);
    }

    public static void ThrowIntoCauldron(DragDropArea area, int slot, Action<Response>? additionalResponseAction = null) =>
        new WitchSpendItemCommand((int)area, slot, SoundPaths.Cauldron, additionalResponseAction).Execute();

    /// <summary>Asks what the blacksmith shall do with it.</summary>
    public static void OpenBlacksmith(Item item, DragDropArea area, int slot, DragDropArea work, Action? onSuccess = null) =>
        new OpenDialogAction<BlackSmithActionDialogScreenProperties>(BlacksmithHelper.GetScreenForArea(work),
            new BlackSmithActionDialogScreenProperties(item, area, slot, work) { OnSuccess = onSuccess }).Execute();
}

/// <summary>
/// Only look and runes have dialogs of their own; every other area, even one that is no blacksmith
/// work, falls to the common action dialog.
/// </summary>
public static class BlacksmithHelper
{
    /// <summary>The dialog for one of his works.</summary>
    public static ScreenType GetScreenForArea(DragDropArea targetArea) => targetArea switch
    {
        DragDropArea.BlacksmithLook => ScreenType.BlacksmithLookDialog,
        DragDropArea.BlacksmithRunes => ScreenType.BlacksmithRuneDialog,
        _ => ScreenType.BlacksmithActionDialog
    };
}
