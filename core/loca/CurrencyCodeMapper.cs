/*
 * Answers two questions about a price from the code of its currency: which symbol to write, and
 * whether the symbol goes in front. There are two sources of symbols, and they do not mix.
 * GetCurrencySymbol reads the fixed Symbols table, turned round into a dictionary by code, and
 * expects capital letters. GetSymbol reads what the platform's cultures say, gathered on its first
 * call, and expects small letters. Both give the code back when they do not know it.
 */
namespace VantorGames.Core.Loca;

/// <summary>How prices in real money are written, by the code of their currency.</summary>
public static class CurrencyCodeMapper
{
    private static readonly (string Symbol, string Codes)[] Symbols =
    [
        ("$", "ARS AUD BND CAD CLP COP MXN NZD SGD USD"), ("€", "EUR"), ("£", "GBP"), ("¥", "CNY JPY"), ("R$", "BRL"), ("fr.", "CHF"),
        ("kr.", "DKK ISK"), ("kr", "EEK NOK SEK"), ("р.", "BYR RUB"), ("Din.", "CSD RSD"), ("रु", "INR NPR"), ("Lek", "ALL"),
        ("դր.", "AMD"), ("man.", "AZN"), ("KM", "BAM"), ("৳", "BDT"), ("лв.", "BGN"), ("$b", "BOB"), ("BZ$", "BZD"), ("₡", "CRC"),
        ("Kč", "CZK"), ("RD$", "DOP"), ("Lari", "GEL"), ("Q", "GTQ"), ("HK$", "HKD"), ("L.", "HNL"), ("kn", "HRK"), ("Ft", "HUF"),
        ("Rp", "IDR"), ("₪", "ILS"), ("J$", "JMD"), ("S", "KES"), ("сом", "KGS"), ("៛", "KHR"), ("₩", "KRW"), ("Т", "KZT"), ("₭", "LAK"),
        ("රු.", "LKR"), ("Lt", "LTL"), ("Ls", "LVL"), ("ден.", "MKD"), ("₮", "MNT"), ("ރ.", "MVR"), ("RM", "MYR"), ("N", "NIO"),
        ("B/.", "PAB"), ("S/.", "PEN"), ("PhP", "PHP"), ("Rs", "PKR"), ("zł", "PLN"), ("Gs", "PYG"), ("lei", "RON"), ("฿", "THB"),
        ("т.р.", "TJS"), ("m.", "TMT"), ("TL", "TRY"), ("TT$", "TTD"), ("NT$", "TWD"), ("₴", "UAH"), ("$U", "UYU"), ("so'm", "UZS"),
        ("Bs. F.", "VEF"), ("₫", "VND"), ("R", "ZAR"), ("Z$", "ZWL"), ("؋ ", "AFN"), ("ريال ", "IRR"), ("د.إ.\u200F", "AED"),
        ("ج.م.\u200F ", "EGP"), ("د.ب.\u200F ", "BHD"), ("د.ا.\u200F ", "JOD"), ("د.ت.\u200F ", "TND"), ("د.ع.\u200F ", "IQD"),
        ("د.ك.\u200F ", "KWD"), ("د.ل.\u200F ", "LYD"), ("د.م.\u200F ", "MAD"), ("ر.س.\u200F ", "SAR"), ("ر.ع.\u200F ", "OMR"),
        ("ر.ق.\u200F ", "QAR"), ("ر.ي.\u200F ", "YER"), ("ل.ل.\u200F ", "LBP"), ("ل.س.\u200F ", "SYP"),
    ];

    /// <summary>
    /// Splits each row into one entry per code, so ("kr.", "DKK ISK") gives DKK and ISK the same
    /// "kr.". A code listed twice makes ToDictionary throw, and the class is then unusable. It must
    /// stay below Symbols, because static fields are filled from top to bottom.
    /// </summary>
    private static readonly Dictionary<string, string> Currencies =
        Symbols.SelectMany(row => row.Codes.Split(' '), (row, code) => (row.Symbol, code)).ToDictionary(row => row.code, row => row.Symbol);

    /// <summary>
    /// A code that is missing here counts as a suffix currency even if it has a symbol: EUR is in
    /// Symbols but not here, so IsPrefix("EUR") is false.
    /// </summary>
    private static readonly HashSet<string> Prefixes =
    [
        "MXN", "DKK", "MYR", "ILS", "ZAR", "CAD", "CHF", "COP", "TWD", "CLP", "JPY", "NZD", "SGD", "HKD", "AUD", "CNY", "USD", "PHP", "ARS", "NOK",
        "KRW", "GBP", "INR", "BRL",
    ];

    // Going through all cultures takes its time, and few ever ask.
    private static readonly Lazy<Dictionary<string, string>> SymbolsByCode = new(() => CultureInfo.GetCultures(CultureTypes.SpecificCultures)
        .Select(culture => new RegionInfo(culture.Name)).DistinctBy(region => region.ISOCurrencySymbol)
        .ToDictionary(region => region.ISOCurrencySymbol.ToLowerInvariant(), region => region.CurrencySymbol));

    /// <summary>The symbol that this device knows for a code in small letters, or the code.</summary>
    public static string GetSymbol(string code) => SymbolsByCode.Value.GetValueOrDefault(code, code);

    /// <summary>A currency without a symbol shows its code.</summary>
    public static string GetCurrencySymbol(string code) => Currencies.GetValueOrDefault(code, code);

    /// <summary>The symbol stands before the amount.</summary>
    public static bool IsPrefix(string code) => Prefixes.Contains(code);
}
