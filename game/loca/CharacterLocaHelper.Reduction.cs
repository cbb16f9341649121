/*
 * Turns armour and rune protection into tooltip text. SetDamageReductionTooltip wraps the rune
 * lines of GetRuneDamageReductionBonus, while the other two methods supply the armour term and the
 * cap that a class formula such as the druid's puts together.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What armour and runes keep off.</summary>
public static partial class CharacterLocaHelper
{
    public static string GetRuneDamageReductionBonus(int fire, int ice, int lightning, int all) =>
        LocalizeRune(36, ElementRunes.GetResistance(fire, all)) + LocalizeRune(37, ElementRunes.GetResistance(ice, all))
        + LocalizeRune(38, ElementRunes.GetResistance(lightning, all));

    /// <summary>
    /// Without any rune text the result is empty, so the tooltip gets no stray blank lines. TrimEnd
    /// drops white space after the last rune.
    /// </summary>
    public static string SetDamageReductionTooltip(int fire, int ice, int lightning, int all) =>
        GetRuneDamageReductionBonus(fire, ice, lightning, all) is { Length: > 0 } runes ? $"<br><br>{runes.TrimEnd().MakeGreen()}" : "";

    public static string GetMaxDamageReduction(int max) => max.ToPercentString();

    /// <summary>How armour counts for a class.</summary>
    public static string GetDamageReductionCalculation(Class character)
    {
        int factor = Stats.GetDamageReductionFactor(character);
        // A factor of 2 reads " * 2", and 1 adds nothing, except for the berserker, whose factor
        // of 1 is shown as halved.
        string calculation = factor != 1 ? $" * {factor}" : character == Class.Berserker ? " / 2".MakeRed() : "";
        return Localize("armor") + calculation;
    }
}
