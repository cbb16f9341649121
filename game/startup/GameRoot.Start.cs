/*
 * Leads the start of the game through steps that each begin the next. Begin asks for a language,
 * LoadAssets waits for the manifest, LoadConfig fetches the configuration, and
 * OnConfigRequestCompleted stores it, sets the first world and lets InitLanguage run
 * StartGameCommand. A failed manifest or configuration goes through AskAgain, which shows a notice
 * and repeats the step. The chosen language is kept in a field from Begin until ChooseLanguage
 * needs it.
 */
using System.Text.Json;
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The way from the empty game to the first screen: the language, the assets, the configuration, the world, and then the decision.</summary>
public sealed partial class GameRoot
{
    private const string DefaultLanguage = "en";
    private const double ManifestSeconds = 5;

    /// <summary>Empty when the player has never chosen one.</summary>
    private string _chosenLanguage = "";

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
        Cursors.Choose(Model.Settings);
        // Kept apart from the language requested below, because ChooseLanguage must know later
        // whether it was chosen or only guessed from the system.
        _chosenLanguage = Model.Settings.Language;
        RequestLanguage(_chosenLanguage.Length > 0 ? _chosenLanguage : LanguageDetection.GetLanguageFromSystemLanguage(DefaultLanguage), () =>
        {
            // An error in the settings ends the start here: the notice appears and no assets are
            // loaded.
            if (GameLoop.Current.SettingsError is { } error) Node.AddChild(new SettingsErrorNotice(error));
            else Run(LoadAssets(LoadConfig));
        }).Execute();
    }

    private static IEnumerator<Wait> LoadAssets(Action then)
    {
        while (!AssetBundleManager.IsManifestLoaded)
        {
            // A download that is merely slow is not begun again; the next round waits for the same
            // one.
            if (!AssetBundleManager.IsDownloading) AssetBundleManager.Initialize();
            double start = Clock.RealTime;
            // A round ends in one of three ways: the manifest is there, the download has stopped,
            // or ManifestSeconds have passed.
            yield return Wait.Until(() =>
                AssetBundleManager.IsManifestLoaded || !AssetBundleManager.IsDownloading || Clock.RealTime - start > ManifestSeconds);
            if (AssetBundleManager.IsManifestLoaded) break;
            bool wantsMore = false;
            // The step only sets a flag, since the loop itself does the repeating. A manifest that
            // comes late ends the wait too, without the player.
            AskAgain(() => wantsMore = true);
            yield return Wait.Until(() => wantsMore || AssetBundleManager.IsManifestLoaded);
        }
        // Each asset is loaded only where it is null, so a restart that keeps its assets skips
        // this. The next step does not wait for these callbacks.
        if (VantorButton.ClickSound == null)
            AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.Click, static sound => VantorButton.ClickSound = sound);
        if (ChatPanel.ChatSound == null) AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.Chat, static sound => ChatPanel.ChatSound = sound);
        if (PlayVoiceAction.VoiceCounts == null)
            AssetBundleManager.LoadAsset<VoiceCounts>("voicecounts/voicecounts", static counts => PlayVoiceAction.VoiceCounts = counts);
        then();
    }

    private void LoadConfig()
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startconfigload);
        new RequestConfigCommand(OnConfigRequestCompleted).Execute();
    }

    private void OnConfigRequestCompleted(WebReply operation)
    {
        // The lambda adds the outcome of the reply, so that the notice can tell why it failed.
        if (!RequestHelper.TryGetResponseFromAsyncOperation(operation, out string text, error => OnConfigRequestFailed(error, operation.Outcome)))
            return;
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishconfigload);
        if (TakeConfig(text) is { } fault)
        {
            Log.Warning($"The configuration cannot be used: {fault}");
            OnConfigRequestFailed(fault, WebOutcome.Unusable);
            return;
        }
        // Takes away the notice that a failed manifest or configuration may have left.
        PanelManager?.FramePanel.ShowConnectionError(false);
        // Needs the configuration that TakeConfig has just put into the model.
        SetInitialServerDomain(Model);
        new SsoInitAction().Execute();
        InitLanguage(Model);
    }

    /// <summary>Nothing when it is in the model, else what is wrong with it.</summary>
    private static string? TakeConfig(string document)
    {
        try
        {
            // The model gets the configuration only after its world has passed the check, so an
            // unusable document leaves the former one in place. Only JSON errors become a fault
            // text; others pass through.
            var config = Config.Parse(document);
            if (!WebConstants.IsHost(GetFirstWorld(config))) return "It names no world.";
            Model.Config = config;
            return null;
        }
        catch (JsonException error)
        {
            return error.Message;
        }
    }

    private void OnConfigRequestFailed(string error, WebOutcome outcome)
    {
        HZAnalytics.NewErrorEvent(GAConstants.error_failed_to_load_config, error);
        // Perhaps the usual server is better than the one that was chosen.
        GameLoop.Current.Preferences.Delete(RequestConfigCommand.PreferenceKey);
        // The deletion is saved before the retry.
        GameLoop.Current.Preferences.Save();
        AskAgain(LoadConfig, outcome);
    }

    private static void SetInitialServerDomain(GameModel model) => model.Server.SetCurrentServerDomain(GetFirstWorld(model.Config!));

    private static string GetFirstWorld(Config config)
    {
        string domain = config.server_domain;
        // A name without a dot or one that begins with "cfg." is no world, so "cfg.x.y" gives way
        // to the first of GameWorldsEU, while "w1.x.y" is taken as it is. If that list is empty,
        // the domain is returned all the same, and TakeConfig judges it.
        bool isWorld = domain.Contains('.') && !domain.StartsWith("cfg.", StringComparison.Ordinal);
        return !isWorld && config.GameWorldsEU is [var first, ..] ? first.d : domain;
    }

    private void InitLanguage(GameModel model)
    {
        string language = ChooseLanguage(model.Config!);
        if (language.Length == 0)
        {
            Log.Warning("Running StartGameCommand without language!");
            HZAnalytics.NewWarningEvent(GAConstants.warning_start_game_without_language_data, "");
        }
        // Begin has already loaded a language, so another request is made only if this one
        // differs. The game then starts when its response has come, while the fonts below do not
        // wait for it.
        if (language.Length > 0 && language != LocaProvider.CurrentLanguage) RequestLanguage(language, new StartGameCommand().Execute).Execute();
        else new StartGameCommand().Execute();
        FontLoader.LoadAllFonts(model);
    }

    private string ChooseLanguage(Config config)
    {
        bool hasChosen = _chosenLanguage.Length > 0;
        Log.Info($"Language in prefs is {(hasChosen ? $"'{_chosenLanguage}'" : "NOT SET")}");
        // In a beta the default language wins even over a chosen one. Otherwise the choice counts,
        // then the language of the configuration. A mobile device without a choice goes on to its
        // system language, beta or not.
        if (hasChosen || !DeviceInfo.IsMobile) return BetaHelper.IsBeta ? DefaultLanguage : hasChosen ? _chosenLanguage : config.language_code;
        string language = LanguageDetection.GetLanguageFromSystemLanguage(DefaultLanguage);
        Log.Info($"Using mobile system language: '{language}'");
        return language;
    }

    /// <summary>A step of the start has failed. It is repeated until it succeeds; then the start goes on.</summary>
    /// <param name="outcome">Why it has failed, unless the notice knows already.</param>
    internal static void AskAgain(Action step, WebOutcome? outcome = null) =>
        PanelManager?.FramePanel.ShowConnectionError(true, step, outcome);
}
