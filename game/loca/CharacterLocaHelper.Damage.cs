/*
 * Works out damage factors and builds the damage tooltips with their rune lines. Strength,
 * dexterity and intelligence share GetResultToolTipValues, which shows damage only for the main
 * attribute of the class and protection for any other. CalculateDamageValue multiplies damage,
 * factor and percentage and rounds down once at the end: 10 damage, factor 2.5 and bonus 10 make
 * 27.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Damage, and the runes that add to it.</summary>
public static partial class CharacterLocaHelper
{
    public static string[] GetDefenseToolTipValues(Class character, string damageRange, int portalBonus, string runeBonus) =>
        GetResultToolTipValues(AttributeType.Strength, character, damageRange, portalBonus, runeBonus);
    public static string[] GetEvasionToolTipValues(Class character, string damageRange, int portalBonus, string runeBonus) =>
        GetResultToolTipValues(AttributeType.Dexterity, character, damageRange, portalBonus, runeBonus);
    public static string[] GetResistanceToolTipValues(Class character, string damageRange, int portalBonus, string runeBonus) =>
        GetResultToolTipValues(AttributeType.Intelligence, character, damageRange, portalBonus, runeBonus);

    /// <summary>The factor of a weapon, for classes that do not use it in full.</summary>
    public static string GetWeaponDamageFactorString(Class character)
    {
        // Bard and Assassin keep three decimals, so 0.625 would stay whole. The text brings its
        // own space and star to fit into a product, and at factor 1 it vanishes.
        float factor = Stats.GetWeaponDamageFactor(character);
        return factor == 1 ? "" : $" {factor.ToNumberStringOptionalDecimals(character is Class.Bard or Class.Assassin ? "0.###" : "0.##")} *";
    }

    /// <summary>What the damage of a weapon is multiplied with. A druid who dives adds to the factor of his staff.</summary>
    public static float GetDamageFactor(IStats stats, Class character, bool isDiveAttack = false, float diveBonus = 0)
    {
        var main = Character.GetMainAttribute(character);
        int attribute = main switch
        {
            AttributeType.Strength => stats.TotalStrength,
            AttributeType.Dexterity => stats.TotalDexterity,
            AttributeType.Intelligence => stats.TotalIntelligence,
            _ => 0,
        };
        // None has to leave here, or the 0 from the switch would become a factor of 1.
        if (main == AttributeType.None) return 0;
        // Every 10 points add 1, so 255 gives 26.5. Dividing by a float keeps the half that whole
        // numbers would drop.
        float factor = attribute / 10f + 1;
        return character == Class.Druid ? factor * (Stats.GetWeaponDamageFactor(character) + (isDiveAttack ? diveBonus : 0)) : factor;
    }

    /// <param name="bonus">In percent.</param>
    public static int CalculateDamageValue(int damage, float factor, int bonus) => (int)MathF.Floor(damage * factor * ((bonus + 100) / 100f));

    /// <summary>
    /// An element gets a line only when its bonus is 1 or more, and LocalizeRune gives that line
    /// the sign of its rune number.
    /// </summary>
    public static string GetRuneDamageBonus(int fire, int ice, int lightning) =>
        LocalizeRune(40, fire) + LocalizeRune(41, ice) + LocalizeRune(42, lightning);

    private static string[] GetResultToolTipValues(AttributeType attribute, Class character, string damageRange, int portalBonus, string runeBonus)
    {
        string name = AttributeLocaHelper.LocalizeName(attribute);
        // Range and bonuses are left out here, but six values are still returned so that both
        // cases have the same places.
        if (Character.GetMainAttribute(character) != attribute)
            return [Localize(ProtectionTextID(attribute)), Localize("generic_attribute_result_explanation", name, ""), "", "", "", ""];

        string explanation = character == Class.Assassin ? "damage_attribute_explanation_assassin_new" : "damage_attribute_explanation_new";
        string bonus = LocalizeBonus("damage_portal_bonus", portalBonus);
        if (character == Class.Bard) bonus += $"<br><br>{Localize("bard_info_damage").Colorize(ColorProvider.FontColors.DescriptionHighlight)}";
        // The break comes first, so without a portal bonus the text begins with it.
        if (runeBonus.Length > 0) bonus += $"<br>{runeBonus}";
        return [damageRange, Localize(explanation, name, "", GetWeaponDamageFactorString(character)), bonus, "", "", ""];
    }

    /// <summary>A line with the sign of its own element.</summary>
    private static string LocalizeRune(int rune, int bonus) =>
        LocalizeBonus($"attribute_line_rune_{rune}", bonus).Replace("symbol_rune\"", $"symbol_rune{rune}\"", StringComparison.Ordinal);
}
