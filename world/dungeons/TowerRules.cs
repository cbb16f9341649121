/*
 * Keeps the hero's companions in his tower record and turns them into fighters for the dungeons.
 * DungeonRules.Open starts the progress of the tower and then calls Open here, which gives each
 * companion a class and a first level. UpdateCompanions stores attributes, armour, damage and
 * price in the record, and GetCompanions builds the fighters from these stored values, so it must
 * run after a change of level, equipment, potions or pets for the change to count in a fight. Both
 * pass over a companion of level 0.
 */
namespace VantorGames.World.Features;

/// <summary>The companions who fight beside the hero.</summary>
internal static class TowerRules
{
    /// <summary>
    /// A progress of 0 counts as open: no floor is beaten yet.
    /// </summary>
    public static bool IsOpen(Hero hero) => hero.GetProgress(isShadow: false)[(int)DungeonType.Tower] >= 0;

    /// <summary>The underworld is told as a part of the tower. In older worlds some have found it before they had one.</summary>
    public static void OpenForUnderworld(Hero hero)
    {
        // Does nothing for a tower already open, whose progress would otherwise begin again, so it
        // can be called repeatedly.
        if (IsOpen(hero) || hero.Tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) == 0) return;
        // A key that he has not used yet would send him back to the first floor.
        hero.TryUseUnlock(UnlockType.Dungeon, (int)DungeonType.Tower + 1);
        // Goes through the dungeon rules, since Open below does not touch the progress that IsOpen
        // reads.
        DungeonRules.Open(hero, DungeonType.Tower, isShadow: false);
    }

    public static void Open(Hero hero)
    {
        hero.Tower.PlayerID = hero.PlayerID;
        for (int i = 0; i < TowerRecord.Companions; i++)
        {
            // Classes are given in order from 1. A hero of level 25 gets companions of level 12,
            // and one of level 1 gets them at 1, as 0 would mean none.
            var companion = hero.Tower.Companion(i);
            (companion.Class, companion.Level) = ((Class)(i + 1), Math.Max(1, hero.Level / 2));
        }
    }

    /// <summary>What follows from their levels, their equipment, and the potions and pets of the hero.</summary>
    public static void UpdateCompanions(Hero hero)
    {
        for (int i = 0; i < TowerRecord.Companions; i++)
        {
            var companion = hero.Tower.Companion(i);
            if (companion.Level == 0) continue;
            var main = ClassValues.Get(companion.Class).MainAttribute;
            var worn = companion.GetWorn();
            for (int place = 0; place < HeroStats.Attributes; place++)
            {
                var type = (AttributeType)place;
                // At level 20 the main attribute and constitution are 90, the others 30.
                companion.Attribut[place] = companion.Level * (type == main || type == AttributeType.Constitution ? 4 : 1) + 10;
                // Worked out from the base value set just above, so the order matters.
                companion.AttributBonus[place] = AttributeSources.OfCompanion(
                    type, companion.Class, (int)companion.Attribut[place], worn, (int)hero.GetPotionPower(type),
                    HeroStats.GetPetBonus(hero, type)).Bonus;
            }
            // Takes the pieces before the weapon's place; on these the lower damage value is
            // counted as armour.
            companion.Armor = worn.Take(Inventory.WeaponIndex).Sum(item => item.MinDamage);
            // A weapon without damage, as in an empty place, leaves him to fight with bare hands.
            var weapon = worn[Inventory.WeaponIndex];
            (companion.DamageMin, companion.DamageMax) = weapon.MaxDamage > 0
                ? (weapon.MinDamage, weapon.MaxDamage)
                : CalculatedStats.GetUnarmedDamage(companion.Class, isSecondaryDamage: false, (int)companion.Level);
            // What the step to the next level costs, read by DungeonRules.RaiseCompanion.
            companion.Price = Growth.SilverOfQuest(companion.Level);
        }
    }

    /// <summary>The client knows them by their class, below 0.</summary>
    public static IEnumerable<Duelist> GetCompanions(Hero hero) =>
        from i in Enumerable.Range(0, TowerRecord.Companions)
        let companion = hero.Tower.Companion(i)
        where companion.Level > 0
        let worn = companion.GetWorn()
        let life = Stats.HitPoints(
            companion.Level, companion.Class, companion.Attribut[3] + companion.AttributBonus[3], hero.PortalLifeBonus,
            hero.GetPotionPower(AttributeType.Life), CalculatedStats.GetRuneBonus(worn, RuneAttributeType.AdventureHealthBonus),
            isCompanion: true)
        select new Duelist
        {
            // Since classes were given in the same order from 1, this is the class with its sign
            // turned.
            ID = -(i + 1),
            Level = companion.Level,
            Class = companion.Class,
            Face = [-(MonsterPictures.FirstCompanion + i), 0, 0, 0, 0, 0, 0, 0, 0, 0],
            Attributes = [.. Enumerable.Range(0, 5).Select(attribute => companion.Attribut[attribute] + companion.AttributBonus[attribute])],
            MaxLife = life,
            Life = life,
            DamageMin = companion.DamageMin,
            DamageMax = companion.DamageMax,
            Powers = ElementPowers.Of(worn),
            Armor = companion.Armor,
            CriticalBonus = hero.GladiatorBonus + companion.Worn(Inventory.WeaponIndex).EnchantmentPower,
            Enchantments = Duelist.EnchantmentsOf(worn),
            Weapon = companion.Worn(Inventory.WeaponIndex),
            Shield = companion.Worn(Inventory.SecondWeaponIndex),
        };
}
