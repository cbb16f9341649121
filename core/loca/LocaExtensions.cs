/*
 * Formats amounts, percentages and prices for display, mostly with the culture that LocaProvider
 * keeps for the current language. Whole percentages and numbers with leading zeros use the
 * invariant culture instead and have no thousands separators. The currency methods put a picture
 * behind the amount, ready for the text renderer; ToMushroomString alone writes game markup, which
 * HZRichTextHelper.CorrectRichText still has to translate.
 */
namespace VantorGames.Core.Loca;

/// <summary>Numbers as the current language writes them.</summary>
public static class LocaExtensions
{
    /// <summary>
    /// Read anew on each call, so a change of language shows in the next number.
    /// </summary>
    private static CultureInfo Culture => LocaProvider.CurrentCultureInfo;

    public static string ToNumberString(this int number) => number.ToString("n0", Culture);
    public static string ToNumberString(this long number) => number.ToString("n0", Culture);
    /// <summary>
    /// The short form "n" takes its count of decimals from the culture, which is two once a
    /// language has been set; makeLong rounds to a whole number.
    /// </summary>
    public static string ToNumberString(this float number, bool makeLong) => number.ToString(makeLong ? "n0" : "n", Culture);

    /// <summary>Up to three decimals, without zeros at the end.</summary>
    public static string ToNumberString(this double number) => number == Math.Truncate(number)
        ? number.ToString("n0", Culture)
        : number.ToString("n3", Culture).TrimEnd('0').TrimEnd(',').TrimEnd('.');

    /// <summary>
    /// Writes no thousands separators: in English 1234.5 gives "1234.5" and 2 gives "2".
    /// </summary>
    public static string ToNumberStringOptionalDecimals(this float number, string format = "0.##") => number.ToString(format, Culture);
    public static string ToDecimalString(this float number) => number.ToString("f", Culture);
    /// <summary>
    /// Either no decimals or exactly two: in English 5.00 gives "5" and 4.5 gives "4.50".
    /// </summary>
    public static string ToMoneyString(this decimal amount) => amount.ToString(amount == decimal.Truncate(amount) ? "n0" : "n2", Culture);

    public static string ToLeadingZeroesString(this int number, int digits) => ToLeadingZeroesString((long)number, digits);
    /// <summary>
    /// Only fills up and never cuts: 7 with two digits is "07", 123 stays "123".
    /// </summary>
    public static string ToLeadingZeroesString(this long number, int digits) =>
        number.ToString(CultureInfo.InvariantCulture).PadLeft(digits, '0');

    /// <param name="signed">A gain shows its plus.</param>
    public static string ToPercentString(this int percent, bool signed = false) => ToPercentString((long)percent, signed);
    /// <summary>
    /// Zero counts as a gain, so signed it reads "+0%".
    /// </summary>
    public static string ToPercentString(this long percent, bool signed = false) =>
        string.Create(CultureInfo.InvariantCulture, $"{(signed && percent >= 0 ? "+" : "")}{percent}%");
    /// <summary>
    /// Unlike the whole percentages this follows the language, so the decimal sign may be a comma.
    /// </summary>
    public static string ToPercentString(this float percent, bool signed, string format) =>
        $"{(signed && percent >= 0 ? "+" : "")}{percent.ToString(format, Culture)}%";
    public static string ToPercentStringOptionalDecimals(this float percent, bool signed = false) => percent.ToPercentString(signed, "0.##");

    public static string ToMushroomString(this long amount) => $"{amount.ToNumberString()}<mushroom>";
    public static string ToGoldString(this long amount) => WithSign(amount, "coin_gold");
    public static string ToLuckyCoinsString(this int amount) => WithSign(amount, "luckycoins");
    public static string ToSoulsString(this int amount) => WithSign(amount, "souls");
    public static string ToArcaneString(this int amount) => WithSign(amount, "arcane");
    public static string ToHourglassString(this int amount) => WithSign(amount, "hourglass");
    public static string ToMetalString(this int amount) => WithSign(amount, "metal");
    public static string ToWoodString(this int amount) => WithSign(amount, "wood");
    public static string ToStoneString(this int amount) => WithSign(amount, "stone");

    /// <summary>Whether a text id belongs to the family that begins so.</summary>
    public static bool Is(this string textID, string prefix) => textID.StartsWith(prefix, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// In English 1500 souls give "1,500&lt;sprite=\"symbol_souls\" index=0&gt;". CorrectRichText
    /// does not know this tag and leaves it alone, so the result can be shown with or without
    /// passing through it.
    /// </summary>
    private static string WithSign(long amount, string sign) => $"{amount.ToNumberString()}<sprite=\"symbol_{sign}\" index=0>";
}
