namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a thing is worth to the hero who would wear it, roughly: enough for a mark that says "try this one".</summary>
public static class ItemWorth
{
    /// <summary>Better than the weakest that is worn in its place, or the first there.</summary>
    public static bool IsBetter(Item item, GameModel model)
    {
        var own = model.Players.Own;
        var hero = own.Character.Class;
        if (!item.IsEquippableByClass(hero) || own.Inventory.ItemsEquipped.Length == 0 || ItemHelper.IsEquipped(item, model)) return false;
        var worn = own.Inventory.GetItemsOfSameType(item, hero);
        return worn.Length == 0 || Of(item, hero).CompareTo(worn.Min(other => Of(other, hero))) > 0;
    }

    /// <summary>
    /// A weapon counts by its damage, everything else by the attributes that its wearer fights and lives with, and then by its armour.
    /// </summary>
    private static (int, int) Of(Item item, Class hero)
    {
        var main = Character.GetMainAttribute(hero);
        int attributes = 2 * Bonus(main) + 2 * Bonus(AttributeType.Constitution) + Bonus(AttributeType.Luck);
        return item.Type == ItemType.Weapon ? (item.AverageDamage, attributes) : (attributes, item.MinDamage);

        int Bonus(AttributeType type) => item.GetAttributeBonus(type, hero, addGemBonus: true, main);
    }
}
