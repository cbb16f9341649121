/*
 * Answers who holds or wears an item, which main attribute applies to it, and which item pictures
 * an unlocked feature. Questions of ownership are passed on to the own player or to the
 * companions' inventories in the given model. The helper itself keeps no state.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Ties items to those who hold them. It looks for the very item, not for one like it.</summary>
public static class ItemHelper
{
    private const int HolyGrail = 4;
    private const int PetNest = 22;

    public static bool IsOwnedByPlayer(Item item, GameModel model, bool checkCompanions) =>
        model.Players.Own.OwnsItem(item, checkCompanions, checkDoll: true);

    public static bool IsOwnedByCompanion(Item item, GameModel model) => model.Players.Own.DoCompanionsOwnItem(item);

    /// <summary>
    /// The first companion whose equipment holds the object wins. None means that no companion
    /// wears it, not that nobody owns it.
    /// </summary>
    public static CompanionType IsOwnedByWhichCompanion(Item item, GameModel model)
    {
        foreach (var companion in model.Towers.Own.Companions)
            if (companion.Inventory.Holds(item)) return companion.CompanionType;
        return CompanionType.None;
    }

    /// <summary>
    /// Looks at worn equipment, and at the doll's when asked; an item that merely lies in the
    /// backpack gives false.
    /// </summary>
    public static bool IsEquippedByPlayer(Item item, GameModel model, bool checkDoll) =>
        model.Players.Own.Inventory.Holds(item) || (checkDoll && model.Players.Own.DoesDollOwnItem(item));

    public static bool IsEquipped(Item item, GameModel model) => IsEquippedByPlayer(item, model, checkDoll: true) || IsOwnedByCompanion(item, model);

    /// <summary>The attribute that counts for a gem of two attributes: that of the wearer, or of whoever would wear the item.</summary>
    public static AttributeType GetMainAttribute(Item item, GameModel model, Class ownedByClass)
    {
        // A known wearer settles it; Class.None means that the answer must be worked out from the
        // item.
        if (ownedByClass != Class.None) return Character.GetMainAttribute(ownedByClass);
        var own = model.Players.Own.Character;
        if (item.IsEquippableByClass(own.Class))
            return IsOwnedByPlayer(item, model, checkCompanions: false) ? own.MainAttribute : AttributeType.Strength;
        // Reached by what the own class cannot equip: an item of a mage or scout takes that
        // class's attribute, the rest Strength.
        return item.Class is Class.Mage or Class.Scout ? Character.GetMainAttribute(item.Class) : AttributeType.Strength;
    }

    /// <summary>The item that stands for a newly unlocked feature.</summary>
    public static Item? UnlockToItem(Unlock unlock) => unlock.Type switch
    {
        UnlockType.MirrorShards => Of(ItemType.Key, unlock.ID - 1 + MirrorShards.FirstPicture),
        UnlockType.WheelOfFortune => Of(ItemType.NewWheel, 1),
        UnlockType.Toilet => Of(ItemType.Key, ItemPictures.ToiletKey),
        UnlockType.Underworld => Of(ItemType.Heart, 1),
        UnlockType.Album => Of(ItemType.Album, 1),
        UnlockType.HolyGrail => Of(ItemType.Hourglass, HolyGrail),
        UnlockType.Doll => Of(ItemType.Doll, 1),
        UnlockType.PetNest => Of(ItemType.Egg, PetNest),
        UnlockType.Pet => Of(ItemType.Egg, (unlock.ID - 1) / 20 + 1),
        UnlockType.Dungeon or UnlockType.ShadowDungeon when ModelEnumExtensions.ToDungeonType(unlock.ID - 1) is var dungeon && dungeon.IsOnMap() =>
            Of(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(dungeon, isShadow: unlock.Type == UnlockType.ShadowDungeon)),
        _ => null,
    };

    /// <summary>
    /// The short identifier constructor fills in colour 0 and class Warrior, so RawPicIndex equals
    /// the index (1 + 1000 - 1000 = 1). Prices, attributes and sockets stay at their defaults.
    /// </summary>
    private static Item Of(ItemType type, long index) => new(new ItemIdentifier(type, index));

    /// <summary>
    /// The model supplies today's wanted type and whether the witch event is available; the
    /// decision itself lies in Cauldron.Wants.
    /// </summary>
    public static bool IsCurrentWitchItemType(ItemType type, long coins, GameModel model) =>
        Cauldron.Wants(type, coins, model.MagicShop.TodayItemType, model.Tavern.IsWitchEventAvailable);
}
