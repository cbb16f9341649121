namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// Fetches a language: the file that came with the game, and then what the language server has corrected since. Texts that are shown
/// before the corrections arrive keep their wording until they are written again.
/// </summary>
/// <param name="version">The folder of the corrections, such as "15.200/".</param>
public sealed class RequestLanguageCommand(string language, bool setAsCurrentLanguage, string version) : ACommand<GameModel>
{
    private const string DefaultLanguage = "en";
    private const string LangPrefix = "hzgame_";
    private const string LangSuffix = ".bin";

    private readonly string _language = LocaProvider.SupportedLanguages.Contains(language) ? language : DefaultLanguage;

    /// <summary>Where the files of all languages are, each named by its code.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "lang");

    /// <summary>Translators see the corrections that are still being tested.</summary>
    public static bool HasBetaArgument { get; set; }

    /// <summary>The version whose corrections are fetched, such as "15.100"; empty for that of the game.</summary>
    public static string CDNVersionToLoad { get; set; } = "";

    /// <summary>The languages that have all their texts. The others borrow from English, and nobody is offered them.</summary>
    public static IEnumerable<string> WholeLanguages =>
        LocaProvider.SupportedLanguages.Intersect(LocaProvider.GetRawLoca("whole_languages").Split(' '));

    /// <summary>Runs once the language is in use, or cannot be had.</summary>
    public Action? ResponseAction { get; set; }

    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected override void DoExecute()
    {
        if (language.Length == 0) Log.Warning("RequestLanguage called without language. Fallback to 'en'");
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startlangload);
        GameLoop.Current.Post(DownloadLanguage);
    }

    private void DownloadLanguage()
    {
        if (ReadBaseFile() is not { } localization) return;
        LocaProvider.AddLocalization(localization);
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishlangload);
        if (setAsCurrentLanguage) PostLoadAction();
        CheckDeltaFile();
    }

    private Localization? ReadBaseFile()
    {
        try
        {
            return Localization.FromBytes(_language, File.ReadAllBytes(Path.Combine(Folder, _language)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            OnLocalizationDownloadError(error.Message);
            return null;
        }
    }

    private void PostLoadAction()
    {
        GameModel.Settings.SetLanguage(_language);
        FontLoader.LoadCustomFont(GameModel, _language, ResponseAction);
    }

    private void CheckDeltaFile()
    {
        string server = HasBetaArgument ? WebConstants.TestLanguagePath : WebConstants.LanguagePath;
        string folder = Version.TryParse(CDNVersionToLoad, out _) ? $"{CDNVersionToLoad.Trim()}/" : version;
        string address = $"{server}{folder}delta/{LangPrefix}{_language}{LangSuffix}?date=10101&v={Config.AppVersion}";
        new CustomRequestBinary("LanguageDownload", address, OnDeltaFileLoaded, OnDeltaFileDownloadError).Send();
    }

    private void OnDeltaFileLoaded(byte[] bytes)
    {
        try
        {
            LocaProvider.UpdateLocalization(_language, bytes);
        }
        catch (InvalidDataException error)
        {
            Log.Error($"language delta file: {error.Message}");
        }
    }

    private static void OnDeltaFileDownloadError(string error) => Log.Info($"language delta file download error: {error}");

    private void OnLocalizationDownloadError(string error)
    {
        Log.Warning($"The language '{_language}' cannot be read: {error}");
        HZAnalytics.NewErrorEvent(GAConstants.error_failed_to_load_lang, error);
        // The game goes on in the language that it speaks, instead of asking again with every text.
        if (LocaProvider.CurrentLocalization is { } spoken)
        {
            GameModel.Settings.SetLanguage(spoken.Language);
            LocaProvider.GiveUpRequest();
        }
        else if (setAsCurrentLanguage && _language != DefaultLanguage)
        {
            // It speaks none yet, and would show nothing but the ids of its texts.
            new RequestLanguageCommand(DefaultLanguage, setAsCurrentLanguage, version) { ResponseAction = ResponseAction }.Execute();
            return;
        }
        ResponseAction?.Invoke();
    }
}
