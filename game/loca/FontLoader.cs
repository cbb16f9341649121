namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// The game's own fonts write Latin, Greek and Cyrillic; any other letter comes from the fonts of the device. Those of East Asia
/// differ from language to language, so the font of the language that is spoken is asked first.
/// </summary>
public static class FontLoader
{
    public static void LoadCustomFont(string language)
    {
        UnloadAllFonts();
        if (language is not ("ja" or "zh" or "ko")) return;
        var script = Fonts.For(language);
        Fonts.Bold.AddFallback(script);
        Fonts.Text.AddFallback(script);
    }

    public static void UnloadAllFonts()
    {
        Fonts.Bold.ClearFallbacks();
        Fonts.Text.ClearFallbacks();
    }
}
