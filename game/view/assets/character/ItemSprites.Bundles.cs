/*
 * Decides which bundle an item's picture lies in and asks for whole bundles ahead of need.
 * GetItemBundleName builds the bare name that LoadItemsInBundle expects. The preload methods build
 * the same names by hand, so both sides must change together.
 */
namespace VantorGames.HarnockAndZindle.View;

public static partial class ItemSprites
{
    private const string Misc = "miscitems", Pets = "petitems", Shields = "shields";

    private static readonly string[] ClassArmor = ["armor", "belts", "gloves", "helmets", "shoes"];

    /// <summary>
    /// The root is added here but no quality suffix; LoadItemsInBundle adds both itself and must
    /// get the bare name.
    /// </summary>
    public static string GetItemBundle(ItemIdentifier id) => ItemPathRoot + GetItemBundleName(id);

    /// <summary>Weapons and clothes of each class lie by themselves.</summary>
    public static string GetItemBundleName(ItemIdentifier id)
    {
        string prefix = PrefixOf(id);
        // A mage's belt lies in "magebelts", while a ring lies in "rings" for every class. The
        // empty name for other types tells LoadItem to use the default picture.
        return id.Type switch
        {
            ItemType.Weapon => prefix + "weapons",
            ItemType.Shield => Shields,
            ItemType.Armor => prefix + "armor",
            ItemType.Shoes => prefix + "shoes",
            ItemType.Gloves => prefix + "gloves",
            ItemType.Helmet => prefix + "helmets",
            ItemType.Belt => prefix + "belts",
            ItemType.Necklace => "necklaces",
            ItemType.Ring => "rings",
            ItemType.Talisman => "talismans",
            ItemType.Egg => Pets,
            >= ItemType.Key and <= ItemType.Doll => Misc,
            _ => ""
        };
    }

    /// <summary>All that somebody of this class can wear.</summary>
    public static void PreloadClassItems(Class playerClass)
    {
        if (playerClass == Class.None) return;
        // Shields have one bundle without a class in its name, so the loop over ClassArmor does
        // not cover them.
        if (playerClass == Class.Warrior) LoadItemsInBundle(Shields);
        var values = ClassValues.Get(playerClass);
        // Weapons and armour go by the classes named in ClassValues, which need not be the
        // player's own.
        LoadItemsInBundle(NameOf(values.WeaponClass) + "weapons");
        foreach (string kind in ClassArmor) LoadItemsInBundle(NameOf(values.ArmorClass) + kind);
    }

    public static void PreloadEquipmentItems()
    {
        foreach (string name in new[] { "necklaces", "rings", "talismans" }) LoadItemsInBundle(name);
    }

    public static void PreloadMiscItems(Action? onLoaded = null) => LoadItemsInBundle(Misc, onLoaded);

    public static void PreloadPetItems(Action? onLoaded = null) => LoadItemsInBundle(Pets, onLoaded);

    private static string PrefixOf(ItemIdentifier id)
    {
        // Only these three classes give a prefix; another one is logged.
        if (id.Class is Class.Warrior or Class.Mage or Class.Scout) return NameOf(id.Class);
        Log.Error("unexpected class in item id: " + id.Class);
        return "";
    }

    private static string NameOf(Class character) => character.ToString().ToLowerInvariant();
}
