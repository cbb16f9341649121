using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The way from the empty game to the first screen: the configuration, the world, the language, and then the decision.</summary>
public sealed partial class GameRoot
{
    private static void TakeColors()
    {
        var colors = ColorProvider.FontColors;
        TabController.ActiveTabTextColor = VantorToggle.ToggleOnColor = VantorButton.StandardColor = colors.Default;
        TabController.InActiveTabTextColor = VantorToggle.ToggleOffColor = VantorButton.DisabledColor = colors.Disabled;
        TabController.HighlightedColor = colors.TabHighlightColor;
    }

    private static void LoadSounds()
    {
        if (VantorButton.ClickSound == null) AssetBundleManager.LoadAsset<SoundClip>("sounds/start/click", sound => VantorButton.ClickSound = sound);
        if (AVoiceAction.VoiceCounts == null)
            AssetBundleManager.LoadAsset<VoiceCounts>("voicecounts/voicecounts", counts => AVoiceAction.VoiceCounts = counts);
    }

    private static void LoadConfig()
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startconfigload);
        new RequestConfigCommand(OnConfigLoaded, OnConfigFailed).Execute();
    }

    private static void OnConfigLoaded(Config config)
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishconfigload);
        Model.Config = config;
        Model.Server.SetCurrentServerDomain(GetFirstWorld(config));
        string language = Model.Settings.Language.Length > 0 ? Model.Settings.Language
            : DeviceInfo.IsMobile ? LanguageDetection.GetLanguageFromSystemLanguage("en") : config.language_code;
        if (language.Length > 0) RequestLanguage(language, new StartGameCommand().Execute).Execute();
        else new StartGameCommand().Execute();
    }

    private static void OnConfigFailed(string error) => HZAnalytics.NewErrorEvent("failed to load config", error);

    private static string GetFirstWorld(Config config)
    {
        string domain = config.server_domain;
        bool isWorld = domain.Contains('.') && !domain.StartsWith("cfg.", StringComparison.Ordinal);
        return !isWorld && config.GetWorlds("eu") is [var first, ..] ? first.d : domain;
    }
}
