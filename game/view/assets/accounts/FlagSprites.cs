/*
 * Finds a flag by comparing the end of each picture's name with a code of two letters. GetSprite
 * sends a request to the country or the language lookup, and both end in Fallback when nothing
 * fits. Whether the caller then gets the fallback picture or null depends on noFallback.
 */
namespace VantorGames.HarnockAndZindle.View;

public enum FlagType { None = 0, Country = 1, CountryNoFallback = 2, Language = 3 }

/// <summary>Flags; the names of their pictures end with the code of the country or the language.</summary>
public sealed record FlagSprites(Sprite[] CountrySprites, Sprite CountryFallbackSprite, Sprite[] LanguageSprites, Sprite NoCountryFlag,
    Sprite RegionEU, Sprite DevWorld)
{
    public const string International = "00", Europa = "eu", Dev = "dev";

    /// <summary>What a player can choose from, in this order.</summary>
    public static IReadOnlyList<string> CountryFlagCodes { get; } =
    [
        "ae", "at", "au", "be", "br", "bg", "ca", "ch", "cl", "cn", "cz", "de", "dk", "es", "fi", "fr", "gb", "gr", "hu", "in",
        "it", "jp", "kr", "lt", "mx", "nl", "pe", "ph", "pl", "pt", "ro", "ru", "sa", "se", "sk", "th", "tr", "ua", "us", "vn"
    ];

    /// <summary>
    /// None is treated as Country and may give the fallback picture; a language without a flag
    /// gives null.
    /// </summary>
    public Sprite? GetSprite(FlagType flagType, string? iso) => flagType switch
    {
        FlagType.CountryNoFallback => GetCountrySprite(iso, noFallback: true),
        FlagType.Language => GetLanguageSprite(iso, noFallback: true),
        _ => GetCountrySprite(iso, noFallback: false)
    };

    public Sprite? GetCountrySprite(string? countryIso, bool noFallback)
    {
        // The order matters: "eu" has two letters too and must be caught before the general
        // search. "00" skips the search only when a fallback is allowed; otherwise it is looked up
        // like a country.
        var flag = countryIso switch
        {
            Europa => RegionEU,
            Dev => DevWorld,
            "uk" => Find(CountrySprites, "gb"),
            International when !noFallback => null,
            { Length: 2 } => Find(CountrySprites, countryIso),
            _ => null
        };
        return flag ?? Fallback(noFallback);
    }

    /// <summary>Of "en_gb" the end counts.</summary>
    public Sprite? GetLanguageSprite(string? languageIso, bool noFallback) =>
        (string.IsNullOrWhiteSpace(languageIso) ? null : Find(LanguageSprites, languageIso[Math.Max(0, languageIso.Length - 2)..]))
            ?? Fallback(noFallback);

    public Sprite GetNoCountrySprite() => NoCountryFlag;

    private Sprite? Fallback(bool none) => none ? null : CountryFallbackSprite;

    /// <summary>
    /// The first match wins and case counts, so "DE" does not find a name that ends in "de".
    /// </summary>
    private static Sprite? Find(Sprite[] flags, string code) => Array.Find(flags, flag => flag.Name.EndsWith(code, StringComparison.Ordinal));
}
