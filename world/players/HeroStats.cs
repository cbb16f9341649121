/*
 * Recomputes a hero's combat values and stores them in his save. Update reads the worn items once,
 * then fills the attribute bonuses, armour, rune bonuses, damage and life in that order. The
 * results are not worked out again when they are read, so a caller must run Update after altering
 * an input, or the save keeps the former numbers.
 */
namespace VantorGames.World.Players;

/// <summary>What follows from a hero's attributes, equipment and potions. The client shows the same sums in parts.</summary>
internal static class HeroStats
{
    public const int Attributes = 5;

    public static void Update(Hero hero)
    {
        TowerRules.UpdateCompanions(hero);
        var worn = hero.GetWorn();
        // Must run before Life is set below, which reads the bonus at index 3, constitution.
        for (int i = 0; i < Attributes; i++)
        {
            var type = (AttributeType)i;
            hero.AttributBonus[i] = AttributeSources.OfHero(
                type, hero.Class, (int)hero.Attribut[i], worn, (int)hero.GetPotionPower(type), GetPetBonus(hero, type)).Bonus;
        }
        // A MaxDamage of 0 here means bare hands, and the fist values are taken.
        var weapon = worn[Inventory.WeaponIndex];
        var fist = CalculatedStats.GetUnarmedDamage(hero.Class, isSecondaryDamage: false, (int)hero.Level);
        // Items before the weapon slot carry their armour in MinDamage.
        hero.Armor = worn.Take(Inventory.WeaponIndex).Sum(item => item.MinDamage);
        UpdateRunes(hero, worn);
        (hero.DamageMin, hero.DamageMax) = weapon.MaxDamage > 0 ? (weapon.MinDamage, weapon.MaxDamage) : fist;
        hero.Life = Stats.HitPoints(
            hero.Level, hero.Class, hero.Attribut[3] + hero.AttributBonus[3], hero.PortalLifeBonus, hero.GetPotionPower(AttributeType.Life),
            CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureHealthBonus), isCompanion: false);
    }

    /// <summary>What his pets add to an attribute, in percent.</summary>
    public static int GetPetBonus(Hero hero, AttributeType type) => (int)hero.Pets.PetBonus[(int)ModelEnumExtensions.ToPetType(type)];

    /// <summary>The damage runes of the second weapon count by themselves.</summary>
    private static void UpdateRunes(Hero hero, Item[] worn)
    {
        string[] elements = ["fire", "ice", "lightning"];
        foreach (var (i, element) in elements.Index())
        {
            // Adding i relies on the enum listing fire, ice and lightning in the order of the
            // array.
            Report($"damagereduction{element}", worn, RuneAttributeType.ResistanceFire + i);
            // The range stops before the second weapon, whose runes go to the field ending in 2.
            Report($"damagebonus{element}", worn.AsSpan(..Inventory.SecondWeaponIndex), RuneAttributeType.DamageFire + i);
            Report($"damagebonus{element}2", worn.AsSpan(Inventory.SecondWeaponIndex..), RuneAttributeType.DamageFire + i);
        }
        Report("damagereductionall", worn, RuneAttributeType.ResistanceAll);
        Report("goldforquestbonus", worn, RuneAttributeType.AdventureGoldBonus);
        Report("expforquestbonus", worn, RuneAttributeType.AdventureXpBonus);

        void Report(string kind, ReadOnlySpan<Item> worn, RuneAttributeType rune) =>
            hero.SetRuneBonus(kind, CalculatedStats.GetRuneBonus(worn, rune));
    }
}
