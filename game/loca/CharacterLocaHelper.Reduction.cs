using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What armour and runes keep off.</summary>
public static partial class CharacterLocaHelper
{
    private const int MostReduction = 75;

    public static string GetRuneDamageReductionBonus(int fire, int ice, int lightning, int all) =>
        LocalizeRune(36, Math.Min(fire + all, MostReduction)) + LocalizeRune(37, Math.Min(ice + all, MostReduction))
        + LocalizeRune(38, Math.Min(lightning + all, MostReduction));

    public static string SetDamageReductionTooltip(int fire, int ice, int lightning, int all) =>
        GetRuneDamageReductionBonus(fire, ice, lightning, all) is { Length: > 0 } runes ? $"<br><br>{runes.MakeGreen()}" : "";

    public static string GetMaxDamageReduction(int max) => max.ToPercentString();

    /// <summary>How armour counts for a class.</summary>
    public static string GetDamageReductionCalculation(Class character)
    {
        int factor = Stats.GetDamageReductionFactor(character);
        string calculation = factor != 1 ? $" * {factor}" : character == Class.Berserker ? " / 2".MakeRed() : "";
        return Localize("armor") + calculation;
    }
}
