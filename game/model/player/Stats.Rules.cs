/*
 * Calculates life, damage, defences and critical chance from values passed in, without changing
 * any state. Class-dependent factors come from ClassValues. Damage picks the main attribute and
 * leaves the arithmetic to DollDamage, which can also be called directly with a known attribute
 * value. CriticalHit answers 0 at level 0, which avoids a division by zero, and never exceeds
 * BestCriticalHit.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

// The server reckons in single precision and rounds down between the steps; the order of the factors matters.
public sealed partial class Stats
{
    /// <summary>Of a hundred hits.</summary>
    public const int BestCriticalHit = 50;

    private const float WarriorCompanionLife = 1.22f;

    /// <summary>Boosts and bonuses count percent.</summary>
    public static long HitPoints(
        long level, Class character, long totalConstitution, long healthPortalBoost, long healthPotionBoost, long runeBonus, bool isCompanion)
    {
        // Level + 1 keeps life above zero at level 0, provided there is constitution.
        long basis = totalConstitution * (level + 1) * ClassValues.Get(character).LifeMultiplier;
        // The portal is applied and rounded down on its own: a basis of 1001 with 15 percent gives
        // 1151.15, hence 1151.
        float withPortal = MathF.Floor((healthPortalBoost + 100) / 100f * basis);
        float companion = isCompanion && character == Class.Warrior ? WarriorCompanionLife : 1;
        // Potion, runes and companion factor share one final rounding. Those 1151 with a 25
        // percent potion and nothing else give 1438.75, hence 1438.
        return (long)MathF.Floor(companion * ((runeBonus + 100) / 100f * ((healthPotionBoost + 100) / 100f * withPortal)));
    }

    /// <summary>The average hit, with a second weapon where there is one.</summary>
    public static long Damage(Class character, IStats stats, int secondDamageMin, int secondDamageMax)
    {
        // Any other main attribute counts as 0, which leaves the factor in DollDamage at 1.
        int attribute = ClassValues.Get(character).MainAttribute switch
        {
            AttributeType.Strength => stats.TotalStrength,
            AttributeType.Dexterity => stats.TotalDexterity,
            AttributeType.Intelligence => stats.TotalIntelligence,
            _ => 0,
        };
        return DollDamage(character, stats.DamageMin, stats.DamageMax, attribute, stats.GuildPortalBonus, secondDamageMin, secondDamageMax);
    }

    public static long DollDamage(
        Class character, int damageMin, int damageMax, int attributeValue, int portalBonus, int secondDamageMin, int secondDamageMax)
    {
        // Ten points add one whole weapon damage: 50 points give factor 6. The float literal keeps
        // the fractions.
        float factor = attributeValue / 10f + 1;
        float weapon = ClassValues.Get(character).WeaponDamageFactor;
        // Both weapons are added before rounding. With factor 6, a total range of 10 to 20 becomes
        // 60 to 120.
        int low = (int)MathF.Floor(factor * (secondDamageMin + damageMin));
        int high = (int)MathF.Floor(factor * (secondDamageMax + damageMax));
        // Averages both ends, then adds the portal: 60 and 120 with weapon factor 1 and 10 percent
        // give 90, then 99.
        return (long)MathF.Floor((low * weapon + high * weapon) * 0.5f * (portalBonus + 100) / 100);
    }

    /// <summary>
    /// Whole-number division drops the remainder, so 15 strength gives 7; the next two work alike.
    /// </summary>
    public static long Defense(long totalStrength) => totalStrength / 2;
    public static long Evasion(long totalDexterity) => totalDexterity / 2;
    public static long Resistance(long totalIntelligence) => totalIntelligence / 2;

    /// <summary>In percent, with two decimals.</summary>
    public static float CriticalHit(long level, long totalLuck) =>
        level == 0 ? 0 : Math.Clamp(MathF.Floor(totalLuck * 5f / (level * 2) * 100) / 100, 0, BestCriticalHit);

    public static float GetWeaponDamageFactor(Class character) => ClassValues.Get(character).WeaponDamageFactor;
    public static int GetDamageReductionFactor(Class character) => ClassValues.Get(character).DamageReductionFactor;
}
