using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The way from the empty game to the first screen: the language, the assets, the configuration, the world, and then the decision.</summary>
public sealed partial class GameRoot
{
    private const string DefaultLanguage = "en";
    private const double ManifestSeconds = 5;

    private static void TakeColors()
    {
        var colors = ColorProvider.FontColors;
        TabController.ActiveTabTextColor = VantorToggle.ToggleOnColor = VantorButton.StandardColor = colors.Default;
        TabController.InActiveTabTextColor = VantorToggle.ToggleOffColor = VantorButton.DisabledColor = colors.Disabled;
        TabController.HighlightedColor = colors.TabHighlightColor;
    }

    /// <summary>Texts come with the game, so even a start that finds nobody can say so in the player's language.</summary>
    private void Begin()
    {
        string chosen = Model.Settings.Language;
        RequestLanguage(chosen.Length > 0 ? chosen : DefaultLanguage, () => Run(LoadAssets(() => LoadConfig(chosen)))).Execute();
    }

    private static IEnumerator<Wait> LoadAssets(Action then)
    {
        while (!AssetBundleManager.IsManifestLoaded)
        {
            if (!AssetBundleManager.IsDownloading) AssetBundleManager.Initialize();
            double start = Clock.RealTime;
            yield return Wait.Until(() =>
                AssetBundleManager.IsManifestLoaded || !AssetBundleManager.IsDownloading || Clock.RealTime - start > ManifestSeconds);
            if (AssetBundleManager.IsManifestLoaded) break;
            bool wantsMore = false;
            AskAgain(() => wantsMore = true);
            yield return Wait.Until(() => wantsMore || AssetBundleManager.IsManifestLoaded);
        }
        if (VantorButton.ClickSound == null)
            AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.Click, static sound => VantorButton.ClickSound = sound);
        if (ChatPanel.ChatSound == null) AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.Chat, static sound => ChatPanel.ChatSound = sound);
        if (AVoiceAction.VoiceCounts == null)
            AssetBundleManager.LoadAsset<VoiceCounts>("voicecounts/voicecounts", static counts => AVoiceAction.VoiceCounts = counts);
        then();
    }

    /// <param name="language">What the player has chosen, if he has.</param>
    private static void LoadConfig(string language)
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startconfigload);
        new RequestConfigCommand(config => Start(config, language), error =>
        {
            HZAnalytics.NewErrorEvent(GAConstants.error_failed_to_load_config, error);
            // Perhaps the usual server is better than the one that was chosen.
            GameLoop.Current.Preferences.Delete(RequestConfigCommand.PreferenceKey);
            AskAgain(() => LoadConfig(language));
        }).Execute();
    }

    private static void Start(Config config, string language)
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishconfigload);
        ShowConnectionError(false);
        Model.Config = config;
        Model.Server.SetCurrentServerDomain(GetFirstWorld(config));
        if (language.Length == 0)
            language = DeviceInfo.IsMobile ? LanguageDetection.GetLanguageFromSystemLanguage(DefaultLanguage) : config.language_code;
        if (language.Length > 0 && language != LocaProvider.CurrentLanguage) RequestLanguage(language, new StartGameCommand().Execute).Execute();
        else new StartGameCommand().Execute();
    }

    private static string GetFirstWorld(Config config)
    {
        string domain = config.server_domain;
        bool isWorld = domain.Contains('.') && !domain.StartsWith("cfg.", StringComparison.Ordinal);
        return !isWorld && config.GetWorlds("eu") is [var first, ..] ? first.d : domain;
    }

    /// <summary>A step of the start has found nobody. It is repeated until it does; then the start goes on.</summary>
    internal static void AskAgain(Action step) => ShowConnectionError(true, step);

    private static void ShowConnectionError(bool show, Action? retry = null) => PanelManager.Instance?.FramePanel.ShowConnectionError(show, retry);
}
