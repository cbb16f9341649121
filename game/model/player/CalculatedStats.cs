/*
 * Derives combat and display values from levels, items and class values, and keeps no state. Some
 * methods are direct formulas, and others add up runes or enchantments over the worn items. The
 * last group splits a reported attribute bonus into equipment, class, potion and pets. There, the
 * class, potion and pets methods build on GetEquipmentBonus, so a change to its rounding shifts
 * the other shares too.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Values that the client works out from what the server sends.</summary>
public static class CalculatedStats
{
    private const int TravelEnchantment = 41;
    /// <summary>
    /// Applies to the sum of the adventure health runes, not to a single item.
    /// </summary>
    private const int BestHealthRunes = 15;
    // Warlocks and berserkers get another ninth of what they wear.
    private const float ClassShare = 0.111111f;

    public static int GetLifeAttributeFactor(Class character) => ClassValues.Get(character).LifeMultiplier;
    public static int GetDamageReductionMax(Class character) => ClassValues.Get(character).DamageReductionMaxPercentage;

    /// <summary>In percent.</summary>
    public static int GetDamageReduction(long armor, long level, Class character) =>
        level == 0 ? 0 : Math.Clamp((int)(armor * Stats.GetDamageReductionFactor(character) / level), 0, GetDamageReductionMax(character));

    /// <summary>In percent.</summary>
    public static float GetCritialHitChance(long luck, long level, float maxValue, float bonus) =>
        level == 0 ? 0 : Math.Clamp(bonus + luck * 5 / (level * 2), 0, maxValue);

    /// <summary>The damage of a fist.</summary>
    public static (int Min, int Max) GetUnarmedDamage(Class character, bool isSecondaryDamage, int level)
    {
        // Low levels get fixed damage, which also keeps the factor (level - 9) below from reaching
        // zero or less.
        if (level < 11) return (1, 2);
        // A warrior of level 19 has 4 * 10 / 2 = 20, and a third of it is 6 in whole numbers. The
        // first hand then gives 14 * 0.7 and 26 * 0.7, rounded to 10 and 18.
        int average = ClassValues.Get(character).MainAttribute switch
        {
            AttributeType.Strength => 4 * (level - 9) / 2,
            AttributeType.Dexterity => 5 * (level - 9) / 2,
            AttributeType.Intelligence => 9 * (level - 9) / 2,
            _ => 1,
        };
        float hand = isSecondaryDamage ? 0.1f : 0.7f;
        // The lower bounds matter for the second hand: at level 11 a warrior's 3 * 0.1 and 5 * 0.1
        // both round to 0, and the result is still 1 to 2.
        return (Math.Max(1, (int)MathF.Round((average - average / 3) * hand)), Math.Max(2, (int)MathF.Round((average + average / 3) * hand)));
    }

    /// <summary>The sum of one kind of rune over everything worn.</summary>
    public static int GetRuneBonus(Inventory inventory, RuneAttributeType runeType) => GetRuneBonus(inventory.ItemsEquipped, runeType);

    /// <inheritdoc cref="GetRuneBonus(Inventory, RuneAttributeType)"/>
    public static int GetRuneBonus(ReadOnlySpan<Item> worn, RuneAttributeType runeType)
    {
        int sum = 0;
        // The two arrays of an item run in parallel: the value in a slot belongs to the type in
        // the same slot. An item may hold the same rune type in several slots, and each one
        // counts.
        foreach (var item in worn)
            for (int slot = 0; slot < item.AttributeTypes.Length; slot++)
                if (item.AttributeTypes[slot] == (int)runeType) sum += item.AttributeValues[slot];
        return runeType == RuneAttributeType.AdventureHealthBonus ? Math.Min(sum, BestHealthRunes) : sum;
    }

    /// <summary>
    /// Without a player the null array turns into an empty span, so the result is 0.
    /// </summary>
    public static int GetTravelDurationBonus(Player? player) => GetTravelDurationBonus(player?.Inventory.ItemsEquipped);

    /// <summary>Seconds that enchanted shoes save on every way.</summary>
    public static int GetTravelDurationBonus(ReadOnlySpan<Item> worn)
    {
        int sum = 0;
        foreach (var item in worn)
            if (item.EnchantmentType == TravelEnchantment) sum += item.EnchantmentPower;
        return sum;
    }

    public static int GetGladiatorBonus(GameModel gameModel) =>
        UnderworldWorks.GetCriticalBonus(gameModel.Underworld.GetBuildingLevel(UnderworldBuildingType.GladiatorTrainer));

    public static int GetShownAttribute(Player player, AttributeType type) => player.Stats.GetTotalAttribute(type);
    public static int GetShownAttributeDoll(Doll doll, Player player, AttributeType type) => doll.TotalAttributeValue(player, type);

    // The server reports one bonus for each attribute. These take it apart again; the modifiers are the percentages of potion and pets.

    public static int GetEquipmentBonus(IStats stats, Class character, int petModifier, int potionModifier, AttributeType type)
    {
        // Turns the percentages into fractions. Pets also act on the potion's share, which is why
        // the product of both appears below.
        float potion = potionModifier / 100f;
        float pets = petModifier / 100f;
        int basis = stats.GetBaseAttribute(type);
        // What potion and pets add to the basis alone. It has to come off first, as the rest of
        // the bonus is worn equipment raised by the same two percentages.
        float fromOthers = potion * basis + pets * basis + pets * potion * basis;
        // With basis 100, a bonus of 106, a potion of 25 and pets of 10 percent, 37.5 comes from
        // the others. The remaining 68.5 / 1.375 is 49.8, and rounding up restores the 50 worn.
        int worn = (int)MathF.Ceiling((stats.GetBonus(type) - fromOthers) / (1 + pets + potion + pets * potion));
        // For warlocks and berserkers the worn value still contains the class share. A value of
        // 110 becomes 99 here, and GetClassBonus finds the other 11.
        return HasClassBonus(character) ? (int)(worn / 1.11f) : worn;
    }

    public static int GetClassBonus(IStats stats, Class character, int petModifier, int potionModifier, AttributeType type) =>
        HasClassBonus(character) ? (int)MathF.Ceiling(ClassShare * GetEquipmentBonus(stats, character, petModifier, potionModifier, type)) : 0;

    /// <summary>
    /// The caller passes the class share in, and the potion's own power serves as the modifier for
    /// finding the equipment. The result stays unrounded.
    /// </summary>
    public static float GetPotionBonus(IStats stats, Class character, Potion? potion, int petModifier, AttributeType type, int classBonus) =>
        potion == null ? 0
        : potion.Power / 100f
            * (classBonus + stats.GetBaseAttribute(type) + GetEquipmentBonus(stats, character, petModifier, potion.Power, type));

    public static float GetPetsBonus(IStats stats, Class character, Potion? potion, PetsData? pets, int potionModifier, AttributeType type)
    {
        // Unknown or unreported pets add nothing.
        if (pets == null || pets.Bonus.Length == 0) return 0;
        int modifier = pets.GetBonus(type);
        int classBonus = GetClassBonus(stats, character, modifier, potionModifier, type);
        // The potion's share is part of the sum. For a warrior with basis 100, equipment 50, a
        // potion of 25 and pets of 10 percent, this is a tenth of 37.5 + 100 + 50, so 18.75, not
        // rounded.
        return modifier / 100f
            * (GetPotionBonus(stats, character, potion, modifier, type, classBonus)
                + stats.GetBaseAttribute(type) + GetEquipmentBonus(stats, character, modifier, potionModifier, type));
    }

    private static bool HasClassBonus(Class character) => character is Class.Warlock or Class.Berserker;
}
