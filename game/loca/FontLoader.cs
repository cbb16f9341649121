namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// The game's own fonts write Latin, Greek and Cyrillic; the scripts of East Asia come from the fonts of the device. These draw the same
/// letter differently from language to language, so the font of the language that is spoken is asked first.
/// </summary>
public static class FontLoader
{
    private static readonly string[] ScriptLanguages = ["zh", "ja", "ko"];

    /// <summary>For the names and messages of other players, in whatever script they are.</summary>
    public static void LoadAllFonts(GameModel model)
    {
        foreach (string language in ScriptLanguages) LoadCustomFont(model, language);
    }

    /// <param name="responseAction">Runs when the font is in place or the device has none; at once when the language needs none.</param>
    public static void LoadCustomFont(GameModel model, string language, Action? responseAction = null)
    {
        if (!ScriptLanguages.Contains(language))
        {
            responseAction?.Invoke();
            return;
        }
        // A device may have hundreds of fonts to look through.
        GameLoop.Current.Await(Task.Run(() => Fonts.For(language)), search =>
        {
            if (search.Result is { } font)
            {
                bool isSpoken = language == model.Settings.Language;
                FontProvider.BoldFont.AddFallback(font, first: isSpoken);
                FontProvider.RegularFont.AddFallback(font, first: isSpoken);
            }
            responseAction?.Invoke();
        });
    }

    public static void UnloadAllFonts() => FontProvider.ClearFallbacks();
}
