/*
 * Reads and changes what the settings page shows. Settings of the device go through
 * SaveLocalUIValues, which changes and stores them at once; invitations and the golden frame go to
 * the server as requests, and Recall rereads the hero's rows when it answers. Graphics and
 * landscape need a restart, so AskToRestart offers one and takes the change back if the player
 * declines. Refresh rereads the rows and then decides which of the optional ones are shown.
 */
using System.Text.RegularExpressions;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What holds for this device, and below it what the world keeps of the hero.</summary>
internal sealed partial class SettingsPage : Component
{
    /// <summary>
    /// The slider's lowest step stands for this brightness, so the player cannot turn the game
    /// fully dark with it.
    /// </summary>
    private const float Darkest = 0.4f;

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static Settings Settings => Model.Settings;

    public void Refresh(bool isLoggedIn)
    {
        // Hidden rows are read too, because the lines below may show them again.
        foreach (var row in Node.GetAllBelow<OptionRow>(hidden: true)) row.Refresh();
        _videos.Shown = !Model.Server.IsPublicBeta;
        // Fine graphics stay on offer where they are already on, even if the device does not allow
        // HD, so that they can be switched off.
        _fineGraphics.Shown = DeviceInfo.AllowHD || !Settings.SdGraphics;
        _hero.Shown = isLoggedIn;
        _goldenFrame.Shown = Model.Players.Own.HasGoldFrame;
        _language.Refresh();
        _version.Text = LocaProvider.Localize("version_info_full", AppInfo.BaseVersion,
            Model.Server.Version.ToString(LocaProvider.CurrentCultureInfo));
    }

    /// <summary>Counts at once and outlives the program.</summary>
    private static void SaveLocalUIValues(Action<Settings> change)
    {
        change(Settings);
        Settings.SaveInPreferences();
    }

    private static void OnCompareItemsChanged(bool isOn) => SaveLocalUIValues(settings => settings.CompareItems = isOn);
    private static void OnAlwaysShowTimerChanged(bool isOn) => SaveLocalUIValues(settings => settings.AlwaysShowTimer = isOn);
    private static void OnNoWheelAnimationChanged(bool isOn) => SaveLocalUIValues(settings => settings.SkipWheelAnimation = isOn);
    private static void OnDotLessAnimationsChanged(bool isOn) => SaveLocalUIValues(settings => settings.DotLessAnimations = isOn);
    private static void OnGTLessAnimationsChanged(bool isOn) => SaveLocalUIValues(settings => settings.GTLessAnimations = isOn);
    private static void OnAutoLoginChanged(bool isOn) => SaveLocalUIValues(settings => settings.AutoLogin = isOn);
    private static void OnPushNotificationActiveChanged(bool isOn) => SaveLocalUIValues(settings => settings.PushNotificationsActive = isOn);
    private static void OnChatSoundChanged(bool isOn) => SaveLocalUIValues(settings => settings.ChatSound = isOn);
    private static void OnGuildGreenBlueChanged(bool isOn) => SaveLocalUIValues(settings => settings.RedGreenAccessibility = isOn);
    private static void OnFoldableMenuChanged(bool isOn) => SaveLocalUIValues(settings => settings.FoldableMenu = isOn);
    private static void OnCustomCursorGraphicsChanged(bool isOn)
    {
        SaveLocalUIValues(settings => settings.UseCustomCursorGraphics = isOn);
        // This comes after the saving, because Choose is handed the settings as they now stand.
        Cursors.Choose(Settings);
    }

    private static void OnChatAlertLevelChanged(ChatAlertLevel level) => SaveLocalUIValues(settings => settings.ChatBlink = level);

    private static void OnMasterVolumeChanged(int volume) => SaveLocalUIValues(settings => settings.MasterVolume = volume);
    private static void OnEffectsVolumeChanged(int volume) => SaveLocalUIValues(settings => settings.EffectVolume = volume);
    private static void OnAmbientVolumeChanged(int volume) => SaveLocalUIValues(settings => settings.AmbientVolume = volume);
    private static void OnVoiceVolumeChanged(int volume) => SaveLocalUIValues(settings => settings.VoiceVolume = volume);

    /// <summary>
    /// A step is ten units of volume: 70 shows as step 7, and step 7 is stored as 70. Whole-number
    /// division shows 75 as step 7 too, but the 75 is kept until the slider is moved.
    /// </summary>
    private static SliderRow Volume(string textID, Func<int> get, Action<int> set) => new(textID, () => get() / 10, step => set((int)step * 10));

    /// <summary>
    /// This is the inverse of OnBrightnessChanged: 0.7 gives 0.3 / 0.6 * 10 = 5, and step 5 gives
    /// 0.7 again. Rounding removes small float errors.
    /// </summary>
    private static float BrightnessStep => MathF.Round((Settings.Brightness - Darkest) / (1 - Darkest) * 10);

    private static void OnBrightnessChanged(float step) => SaveLocalUIValues(settings => settings.Brightness = float.Lerp(Darkest, 1, step / 10));

    private static void OnFullScreenChanged(bool isFull)
    {
        if (isFull) FullScreenToggler.SetFullScreen();
        else FullScreenToggler.SetWindow();
    }

    private static string WithoutCookieLink(string legal) => CookieLink().Replace(legal, "", count: 1);

    /// <summary>
    /// The lazy .*? stops at the first closing tag, so other links after it remain.
    /// </summary>
    [GeneratedRegex("<link=\"cookie\">.*?</link>")]
    private static partial Regex CookieLink();

    private static void OnTubeOffChanged(bool areOff)
    {
        SaveLocalUIValues(settings => settings.TVOff = areOff);
        // Turning the videos off also withdraws the permission; turning them back on does not
        // grant it again.
        if (areOff && TV.HasUserPermission) TV.HasUserPermission = false;
    }

    private void OnHdGraphicsChanged(bool areFine)
    {
        SaveLocalUIValues(settings => settings.SdGraphics = !areFine);
        // The undo writes areFine into SdGraphics: the change stored its negation, so this is the
        // value from before.
        AskToRestart(new RestartGameCommand(unloadAssets: true).Execute, _fineGraphics, settings => settings.SdGraphics = areFine);
    }

    private void OnLandscapeModeChanged(bool isWide)
    {
        SaveLocalUIValues(settings => settings.ForceLandscape = isWide);
        // No restart is needed if the wish matches how the game already stands.
        if (isWide != ScreenManager.IsLandscape) AskToRestart(Turn, _landscape, settings => settings.ForceLandscape = !isWide);

        void Turn()
        {
            HZAnalytics.NewDesignEvent(isWide ? GAConstants.settings_switch_to_landscape : GAConstants.settings_switch_to_portrait);
            new RestartGameCommand(unloadAssets: false).Execute();
        }
    }

    /// <summary>For a setting that counts only from the start. Whoever declines keeps what he had.</summary>
    private static void AskToRestart(Action restart, OptionRow row, Action<Settings> undo)
    {
        // Closing the dialog counts as declining. The old value is saved first, then the row is
        // refreshed, because until then it still shows the new one.
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "restart_required_title", ContentTextID = "restart_required_text", ForceShowCancelButton = true,
            OKAction = restart, CancelAction = TakeBack, CloseAction = TakeBack
        }, PopupType.Automatic).Execute();

        void TakeBack()
        {
            SaveLocalUIValues(undo);
            row.Refresh();
        }
    }

    // What the world keeps is shown as it is when the world refuses.

    private void OnDontShowTipsChanged(bool areOff) => new SetTutorialStatusAction(areOff ? TutorialAction.Disable : TutorialAction.Reset).Execute();

    private void OnNoGroupInviteChanged(bool areOff)
    {
        var answer = areOff ? AcceptGroupInviteFlag.DontAccept : AcceptGroupInviteFlag.Accept;
        new PlayerSetNoGroupInviteRequest(answer) { ResponseAction = Recall }.Execute();
    }

    private void OnHideGoldenFrameChanged(bool isHidden) => new PlayerHideGoldFrameRequest(isHidden) { ResponseAction = Recall }.Execute();

    /// <summary>
    /// The rows are read from the model whatever the response says, so a refused change springs
    /// back to what holds.
    /// </summary>
    private void Recall(Response response)
    {
        foreach (var row in _hero.Node.GetAllBelow<OptionRow>(hidden: true)) row.Refresh();
    }

    private static bool IsFrameHidden() => Model.Players.Own.HideGoldFrame;
    private static bool AreTutorialsOff() => !Model.Tutorial.IsEnabled;
    private static bool AreInvitationsOff() => Model.Players.Own.NoGroupInvite;
}
