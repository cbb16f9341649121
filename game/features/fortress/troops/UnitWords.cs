/*
 * Picks the sign and the counted name for a kind of troops; only a count of exactly 1 is singular,
 * so 0 is plural.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How troops are marked and counted.</summary>
internal static class UnitWords
{
    public static Sign SignOf(UnitType unit) => unit switch { UnitType.Soldier => Sign.Soldier, UnitType.Mage => Sign.Mage, _ => Sign.Archer };

    public static string Count(UnitType unit, long count) =>
        LocaProvider.Localize($"units_{(int)unit}_{(count == 1 ? "singular" : "plural")}", count.ToNumberString());
}
