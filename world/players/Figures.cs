/*
 * Works out what a hero's equipment, potions, pets and runes add to his trained attributes, and
 * stores the results on him. Count overwrites the bonuses, armour, damage and life instead of
 * adding to them. It reads PetBonus as it stands, so PetRules.Count must have run after a pet's
 * level changed. Life comes after the attributes, because it needs the finished bonus at index 3.
 */
namespace VantorGames.World.Players;

/// <summary>What follows from a hero's attributes, equipment and potions. The client shows the same sums in parts.</summary>
internal static class Figures
{
    private const int Attributes = 5;

    public static void Count(Hero hero)
    {
        TowerRules.Count(hero);
        var main = ClassValues.Get(hero.Class).MainAttribute;
        var pets = hero.Pets.PetBonus;
        long armor = 0;
        var worn = new Item[Hero.Places];
        for (int place = 0; place < worn.Length; place++)
        {
            worn[place] = hero.Worn(place).ToItem();
            // For the places before the weapon, MinDamage is added up as armour.
            if (place < Inventory.WeaponIndex) armor += worn[place].MinDamage;
        }
        for (int i = 0; i < Attributes; i++)
        {
            var type = (AttributeType)i;
            int equipment = worn.Sum(item => item.Index > 0 ? item.GetAttributeBonus(type, hero.Class, true, main) : 0);
            // These two classes get an extra percentage of what the equipment gives, not of the
            // trained value.
            int ownClass = hero.Class is Class.Warlock or Class.Berserker
                ? (int)MathF.Round(equipment * BattlemageHelper.AttributeClassBonus / 100)
                : 0;
            long withClass = hero.Attribut[i] + equipment + ownClass;
            long potion = (long)Math.Round(hero.GetPotionPower(type) * withClass / 100.0);
            // The pets' percentage also applies to the potion. With 100 trained, 50 from
            // equipment, a potion of 10 and pets of 4 percent, the potion adds 15 and the pets 165
            // * 4 / 100 = 6. The bonus is then 71, without the trained 100.
            long fromPets = pets[(int)ModelEnumExtensions.ToPetType(type)] * (withClass + potion) / 100;
            hero.AttributBonus[i] = equipment + ownClass + potion + fromPets;
        }
        var weapon = worn[Inventory.WeaponIndex];
        // Stands in when the weapon place has no maximum damage.
        var fist = CalculatedStats.GetUnarmedDamage(hero.Class, isSecondaryDamage: false, (int)hero.Level);
        hero.Armor = armor;
        CountRunes(hero, worn);
        (hero.DamageMin, hero.DamageMax) = weapon.MaxDamage > 0 ? (weapon.MinDamage, weapon.MaxDamage) : fist;
        hero.Life = Stats.HitPoints(
            hero.Level, hero.Class, hero.Attribut[3] + hero.AttributBonus[3], hero.PortalLifeBonus, hero.GetPotionPower(AttributeType.Life), 0,
            isCompanion: false);
    }

    /// <summary>The damage runes of the second weapon count by themselves.</summary>
    private static void CountRunes(Hero hero, Item[] worn)
    {
        string[] elements = ["fire", "ice", "lightning"];
        foreach (var (i, element) in elements.Index())
        {
            hero.SetRuneBonus($"reduction{element}", Sum(worn, RuneAttributeType.ResistanceFire + i));
            hero.SetRuneBonus($"bonus{element}", Sum(worn[..Inventory.SecondWeaponIndex], RuneAttributeType.DamageFire + i));
            hero.SetRuneBonus($"bonus{element}2", Sum(worn[Inventory.SecondWeaponIndex..], RuneAttributeType.DamageFire + i));
        }
        hero.SetRuneBonus("reductionall", Sum(worn, RuneAttributeType.ResistanceAll));

        // Only the third attribute slot of an item is read as its rune.
        static int Sum(Item[] items, RuneAttributeType rune) => items.Sum(item => item.AttributeTypes[2] == (int)rune ? item.AttributeValues[2] : 0);
    }
}
