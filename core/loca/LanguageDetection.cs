namespace VantorGames.Core.Loca;

public static class LanguageDetection
{
    /// <summary>The language of this device, or of its neighbours, when the game speaks it.</summary>
    public static string GetLanguageFromSystemLanguage(string fallback)
    {
        string language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName switch
        {
            "be" => "ru",
            "ca" => "es",
            var other => other,
        };
        return LocaProvider.SupportedLanguages.Contains(language) ? language : fallback;
    }
}
