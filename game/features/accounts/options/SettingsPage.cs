using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What holds for this device, and below it what the world keeps of the hero.</summary>
internal sealed partial class SettingsPage : Component
{
    private const float Darkest = 0.4f;

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static Settings Settings => Model.Settings;

    public void Refresh(bool isLoggedIn)
    {
        foreach (var row in Node.GetAllBelow<OptionRow>(hidden: true)) row.Refresh();
        _videos.Shown = !Model.Server.IsPublicBeta;
        _hero.Shown = isLoggedIn;
        _goldenFrame.Shown = Model.Players.Own.HasGoldFrame;
        _language.Refresh();
        _version.Text = LocaProvider.Localize("version_info_full", AppInfo.BaseVersion,
            Model.Server.Version.ToString(LocaProvider.CurrentCultureInfo));
    }

    /// <summary>Counts at once and outlives the program.</summary>
    private static void Set(Action<Settings> change)
    {
        change(Settings);
        Settings.SaveInPreferences();
    }

    private static SwitchRow Toggle(string textID, Func<Settings, bool> get, Action<Settings, bool> set, string noteID = "") =>
        new(textID, () => get(Settings), isOn => Set(settings => set(settings, isOn)), noteID);

    private static SliderRow Volume(string textID, Func<int> get, Action<Settings, int> set) =>
        new(textID, () => get() / 10, value => Set(settings => set(settings, (int)value * 10)));

    private static float BrightnessStep => MathF.Round((Settings.Brightness - Darkest) / (1 - Darkest) * 10);

    private static void SetBrightness(float step) => Set(settings => settings.Brightness = float.Lerp(Darkest, 1, step / 10));

    private static void SetFullScreen(bool isFull)
    {
        if (isFull) FullScreenToggler.SetFullScreen();
        else FullScreenToggler.SetWindow();
    }

    private static void SetVideosOff(bool areOff)
    {
        Set(settings => settings.TVOff = areOff);
        if (areOff && TV.HasUserPermission) TV.HasUserPermission = false;
    }

    private void SetFineGraphics(bool areFine)
    {
        Set(settings => settings.SdGraphics = !areFine);
        AskToRestart(new RestartGameCommand(unloadAssets: true).Execute, _fineGraphics, settings => settings.SdGraphics = areFine);
    }

    private void SetLandscape(bool isWide)
    {
        Set(settings => settings.ForceLandscape = isWide);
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
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "restart_required_title", ContentTextID = "restart_required_text", ForceShowCancelButton = true,
            OKAction = restart, CancelAction = TakeBack, CloseAction = TakeBack
        }, PopupType.Automatic).Execute();

        void TakeBack()
        {
            Set(undo);
            row.Refresh();
        }
    }

    // What the world keeps is shown as it is when the world refuses.

    private void SetTutorialsOff(bool areOff) => new SetTutorialStatusAction(areOff ? TutorialAction.Disable : TutorialAction.Reset).Execute();

    private void SetInvitationsOff(bool areOff)
    {
        var answer = areOff ? AcceptGroupInviteFlag.DontAccept : AcceptGroupInviteFlag.Accept;
        new PlayerSetNoGroupInviteRequest(answer) { ResponseAction = Recall }.Execute();
    }

    private void SetFrameHidden(bool isHidden) => new PlayerHideGoldFrameRequest(isHidden) { ResponseAction = Recall }.Execute();

    private void Recall(Response response)
    {
        foreach (var row in _hero.Node.GetAllBelow<OptionRow>(hidden: true)) row.Refresh();
    }

    private static bool IsFrameHidden() => Model.Players.Own.HideGoldFrame;
    private static bool AreTutorialsOff() => !Model.Tutorial.IsEnabled;
    private static bool AreInvitationsOff() => Model.Players.Own.NoGroupInvite;
}
