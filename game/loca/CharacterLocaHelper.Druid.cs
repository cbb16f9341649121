/*
 * Builds the tooltip lines for the druid's attributes, his eagle dive and his bear rage. Each
 * method formats numbers that Stats, CalculatedStats or the shared helpers of this partial class
 * work out, and returns rich text ready to show. Nothing is kept between calls, so the methods can
 * be called in any order.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>A druid dives as an eagle and rages as a bear.</summary>
public static partial class CharacterLocaHelper
{
    /// <summary>
    /// Counted in characters and still allowed: in portrait a line of 25 keeps the damage beside
    /// it, one of 26 pushes it below.
    /// </summary>
    private const int LongestOneLine = 25;

    public static string GetDruidDamageWithDiveAttack(float diveAttackDamageFactor)
    {
        // The bracket closes before the star, so the multiplication applies to the sum of both
        // factors and not to the dive factor alone.
        string factor = $" ({Stats.GetWeaponDamageFactor(Class.Druid).ToNumberStringOptionalDecimals()} + "
            + $"{diveAttackDamageFactor.ToNumberStringOptionalDecimals("0.###")}) *";
        return Localize("damage_attribute_explanation_new", AttributeLocaHelper.LocalizeName(AttributeType.Intelligence), "", factor.MakeGreen());
    }

    public static string GetDruidLifeFormular() => Localize("life_attribute_explanation",
        AttributeLocaHelper.LocalizeName(AttributeType.Constitution), $"{CalculatedStats.GetLifeAttributeFactor(Class.Druid)}".MakeGreen());

    public static string GetDruidDamageReductionFormular() => Localize("dmg_reduct_expl",
        GetDamageReductionCalculation(Class.Druid), "", GetMaxDamageReduction(CalculatedStats.GetDamageReductionMax(Class.Druid)));

    /// <param name="textLength">Of the line that it follows; in the upright window a long one gets a second line.</param>
    public static string GetDruidEagleDiveDamage(IStats stats, int textLength, float diveAttackDamageFactor)
    {
        // Both ends of the range use this one factor and the same guild bonus, so they differ only
        // by the weapon's minimum and maximum.
        float factor = GetDamageFactor(stats, Class.Druid, isDiveAttack: true, diveAttackDamageFactor);
        string min = CalculateDamageValue(stats.DamageMin, factor, stats.GuildPortalBonus).ToNumberString();
        string max = CalculateDamageValue(stats.DamageMax, factor, stats.GuildPortalBonus).ToNumberString();
        // The result brings its own separator, so a caller appends it directly to the preceding
        // line.
        return $"{(textLength > LongestOneLine && ScreenManager.IsPortrait ? "<br>" : " ")}({min}-{max})";
    }

    public static string GetBearCriticalHitChance(long luck, long level, int maxCritChanceRage, int bonus)
    {
        // The cap and the bonus go into the calculation, so the chance shown last already takes
        // account of the bonus listed above it.
        string chance = CalculatedStats.GetCritialHitChance(luck, level, maxCritChanceRage, bonus).ToPercentString(signed: false, "n2");
        return Localize("crit_attribute_explanation_short", AttributeLocaHelper.LocalizeName(AttributeType.Luck)) + "</color><br>"
            + $"+ {bonus.ToPercentString()}<br><br>".MakeGreen() + $"{chance} ({Localize("max", maxCritChanceRage.ToPercentString())})".MakeGreen();
    }

    /// <summary>
    /// The parts are listed, not summed: base percentage, gladiator and enchantment bonuses, then
    /// rage on a line of its own. The false flags and the null companion ask for the player's own
    /// bonuses.
    /// </summary>
    public static string GetBearCriticalDamage(GameModel model, Player player, int critDamageRage) =>
        $"{Localize("critical_hit_damage_bonus")}<br><color=#AAAAAAFF>= {CriticalDamage}%"
        + GetCriticalHitGladiatorBonus(model, player, isCompanion: false, isPet: false) + GetCriticalHitEnchantmentBonus(player, companion: null)
        + $"<br>+{critDamageRage.ToNumberString()}%".MakeGreen();
}
