using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The numbers of the idle game, which outgrow every other way to write them.</summary>
internal static class HugeNumbers
{
    private const int FirstPower = 6;

    // Each is a thousand of the one before.
    private static readonly string[] Units = """
        Million Billion Trillion Quadrillion Quintillion Sextillion Septillion Octillion Nonillion Decillion Undecillion Duodecillion
        Tredecillion Quattuordecillion Quindecillion Sexdecillion Septendecillion Octodecillion Novendecillion Vigintillion
        Unvigintillion Duovigintillion Tresvigintillion Quattuorvigintillion Quinquavigintillion Sesvigintillion Septemvigintillion
        Octovigintillion Novemvigintillion Trigintillion Untrigintillion Duotrigintillion Trestrigintillion Quattuortrigintillion
        Quinquatrigintillion Sestrigintillion Septentrigintillion Octotrigintillion Noventrigintillion Quadragintillion
        Unquadragintillion Duoquadragintillion Trequadragintillion Quattuorquadragintillion Quinquadragintillion Sexquadragintillion
        Septenquadragintillion Octoquadragintillion Novemquadragintillion Quinquagintillion Unquinquagintillion Duoquinquagintillion
        Trequinquagintillion Quattuorquinquagintillion Quinquinquagintillion Sexquinquagintillion Septenquinquagintillion
        Octoquinquagintillion Novemquinquagintillion Sexagintillion Unsexagintillion Duosexagintillion Tresexagintillion
        Quattuorsexagintillion Quinsexagintillion Sexsexagintillion Septensexagintillion Octosexagintillion Novemsexagintillion
        Septuagintillion Unseptuagintillion Duoseptuagintillion Treseptuagintillion Quattuorseptuagintillion Quinseptuagintillion
        Sexseptuagintillion Septenseptuagintillion Octoseptuagintillion Novemseptuagintillion Octogintillion Unoctogintillion
        Duooctogintillion Treoctogintillion Quattuoroctogintillion Quinoctogintillion Sexoctogintillion Septenoctogintillion
        Octooctogintillion Novemoctogintillion Nonagintillion Unnonagintillion Duononagintillion Trenonagintillion
        Quattuornonagintillion Quinnonagintillion Sexnonagintillion Septennonagintillion Octononagintillion Novemnonagintillion
        Centillion Uncentillion
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    // Read from their text, because Math.Pow misses some powers of ten by a bit.
    private static readonly double[] Values =
    [
        .. Units.Select((_, unit) => double.Parse($"1e{FirstPower + 3 * unit}", CultureInfo.InvariantCulture))
    ];

    public static string Localize(double value)
    {
        int unit = -1;
        while (unit + 1 < Units.Length && value >= Values[unit + 1]) unit++;
        return unit < 0 ? $"{value.ToNumberString()} " : $"{(value / Values[unit]).ToNumberString()} {Units[unit]}";
    }
}
