using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The numbers of the idle game, which outgrow every other way to write them. Their names are the same in every language.</summary>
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

    // The first nine units have letters of their own. The rest are put together as their names are: "Duovigintillion" is "DVg".
    private static readonly string[] First = ["", "M", "B", "T", "Qa", "Qi", "Sx", "Sp", "Oc", "No"];
    private static readonly string[] Ones = ["", "U", "D", "T", "Qa", "Qi", "Sx", "Sp", "O", "N"];
    private static readonly string[] Tens = ["", "Dc", "Vg", "Tg", "Qd", "Qq", "Sg", "St", "Og", "Ng", "Ce"];

    public static string Localize(double value)
    {
        int unit = UnitOf(value);
        return unit < 0 ? $"{value.ToNumberString()} " : $"{(value / Values[unit]).ToNumberString()} {Units[unit]}";
    }

    /// <summary>Three digits and the letters of the unit, never rounded up.</summary>
    public static string Shorten(double value)
    {
        int unit = UnitOf(value);
        double count = unit < 0 ? value : value / Values[unit], steps = count < 10 ? 100 : count < 100 ? 10 : 1;
        string digits = (Math.Floor(count * steps + 1e-9) / steps).ToString("#,0.##", LocaProvider.CurrentCultureInfo);
        if (unit < 0) return digits;
        int number = unit + 1;
        return $"{digits} {(number < First.Length ? First[number] : Ones[number % 10] + Tens[number / 10])}";
    }

    /// <summary>-1 below a million.</summary>
    private static int UnitOf(double value)
    {
        int unit = -1;
        while (unit + 1 < Units.Length && value >= Values[unit + 1]) unit++;
        return unit;
    }
}
