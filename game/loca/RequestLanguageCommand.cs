using VantorGames.Engine.Text;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// Fetches a language: the file that came with the game, and then what the language server has corrected since. Texts that are shown
/// before the corrections arrive keep their wording until they are written again.
/// </summary>
/// <param name="version">The folder of the corrections, such as "15.200/".</param>
public sealed class RequestLanguageCommand(string language, bool setAsCurrentLanguage, string version) : ACommand<GameModel>
{
    private const string DefaultLanguage = "en";

    private readonly string _language = LocaProvider.SupportedLanguages.Contains(language) ? language : DefaultLanguage;

    /// <summary>Where the files of all languages are, each named by its code.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "lang");

    /// <summary>Runs once the language is in use, or cannot be had.</summary>
    public Action? ResponseAction { get; set; }

    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected override void DoExecute()
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startlangload);
        GameLoop.Current.Post(Load);
    }

    private void Load()
    {
        try
        {
            Use(Localization.FromBytes(_language, File.ReadAllBytes(Path.Combine(Folder, _language))));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            GiveUp(error.Message);
        }
    }

    private void Use(Localization localization)
    {
        LocaProvider.AddLocalization(localization);
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishlangload);
        if (setAsCurrentLanguage)
        {
            UseScript();
            GameModel.Settings.SetLanguage(_language);
            ResponseAction?.Invoke();
        }
        RequestCorrections();
    }

    /// <summary>The letters of East Asia differ from language to language, and the first font that has one draws it.</summary>
    private void UseScript()
    {
        foreach (var font in new[] { Fonts.Text, Fonts.Bold })
        {
            font.ClearFallbacks();
            if (_language is "ja" or "zh" or "ko") font.AddFallback(Fonts.For(_language));
        }
    }

    private void RequestCorrections()
    {
        string address = $"{WebConstants.LanguagePath}{version}delta/hzgame_{_language}.bin?date=10101&v={Config.AppVersion}";
        new CustomRequestBinary("LanguageDownload", address, bytes =>
        {
            try
            {
                LocaProvider.UpdateLocalization(_language, bytes);
            }
            catch (InvalidDataException error)
            {
                Log.Error($"language delta file: {error.Message}");
            }
        }).Send();
    }

    private void GiveUp(string error)
    {
        HZAnalytics.NewErrorEvent("failed to load loca file", error);
        // The game goes on in the language that it speaks, instead of asking again with every text.
        if (LocaProvider.CurrentLocalization is { } spoken)
        {
            LocaProvider.CurrentLanguage = spoken.Language;
            LocaProvider.GiveUpRequest();
        }
        ResponseAction?.Invoke();
    }
}
