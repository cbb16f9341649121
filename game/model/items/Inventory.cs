namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What somebody wears: ten slots, as the server numbers them. An empty slot holds an item without a type.</summary>
public class Inventory(GameModel root) : AModel<GameModel>(root)
{
    public const int WeaponIndex = 8;
    /// <summary>A shield or a second weapon.</summary>
    public const int SecondWeaponIndex = 9;
    public const int ProjectileIndex = SecondWeaponIndex;

    // The last place is the other hand, and the class decides what it holds.
    private static readonly ItemType[] Places =
    [
        ItemType.Helmet, ItemType.Armor, ItemType.Gloves, ItemType.Shoes, ItemType.Necklace, ItemType.Belt, ItemType.Ring,
        ItemType.Talisman, ItemType.Weapon,
    ];

    public Item[] ItemsEquipped { get; set; } = [];

    public bool HasSecondWeapon => SecondWeapon != null;
    public int SecondWeaponMinDamage => SecondWeapon?.MinDamage ?? 0;
    public int SecondWeaponMaxDamage => SecondWeapon?.MaxDamage ?? 0;

    /// <summary>How many enchantments of the witch are open to this player and worn by nothing.</summary>
    public int UnenchantedItemCount
    {
        get
        {
            int count = 0;
            foreach (var scroll in Root.MagicShop.Scrolls)
                if (scroll.CookDate > 0 && !IsEnchanted(scroll.Type)) count++;
            return count;
        }
    }
    public bool HasUnenchanted => UnenchantedItemCount > 0;

    private Item? SecondWeapon =>
        ItemsEquipped.Length > SecondWeaponIndex && ItemsEquipped[SecondWeaponIndex] is { Type: ItemType.Weapon } weapon ? weapon : null;

    /// <summary>What is worn in a place; nothing for a hand that holds nothing.</summary>
    public static ItemType Takes(int place, Class character) => (place, character) switch
    {
        ( < SecondWeaponIndex, _) => Places[place],
        (_, Class.Warrior) => ItemType.Shield,
        (_, Class.Assassin) => ItemType.Weapon,
        _ => ItemType.None,
    };

    public Item? GetEquippedItem(ItemType type)
    {
        foreach (var item in ItemsEquipped)
            if (item.Type == type) return item;
        return null;
    }

    public bool IsEmpty(ItemType type) => GetEquippedItem(type) == null;

    public bool IsEnchanted(ItemType type)
    {
        foreach (var item in ItemsEquipped)
            if (item.Type == type && item.Enchanted) return true;
        return false;
    }

    /// <summary>What a candidate would replace; nothing for what is worn already, or does not fit the class.</summary>
    public Item[] GetItemsOfSameType(Item candidate, Class character) =>
        Holds(candidate) || !candidate.IsEquippableByClass(character) ? [] : Array.FindAll(ItemsEquipped, item => item.Type == candidate.Type);

    /// <summary>Whether this very item is worn, not just one like it.</summary>
    public bool Holds(Item item) => ItemsEquipped.Contains(item, ReferenceEqualityComparer.Instance);

    /// <summary>What everything worn adds to an attribute of this class.</summary>
    public int AttributeBonus(AttributeType type, Class character, bool addGemBonus) =>
        AttributeBonus(ItemsEquipped, type, character, addGemBonus);

    /// <inheritdoc cref="AttributeBonus(AttributeType, Class, bool)"/>
    public static int AttributeBonus(Item[] worn, AttributeType type, Class character, bool addGemBonus)
    {
        var mainAttribute = Character.GetMainAttribute(character);
        int sum = 0;
        foreach (var item in worn)
            if (item.Index > 0) sum += item.GetAttributeBonus(type, character, addGemBonus, mainAttribute);
        return sum;
    }

    public override void ResetModel() => ItemsEquipped = [];
}
