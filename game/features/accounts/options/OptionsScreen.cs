/*
 * Runs the options screen. OnOpenScreen sets the background, closes a list left open, chooses the
 * tab, shows its page and hands the hero's name to the flag option. Changes of hero, server or
 * language lead to UpdateUIState, which rereads the pages, hidden ones too. Closing the screen
 * saves the settings and updates the push subscriptions.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Everything that can be set, for this device or for the hero, and the way to help.</summary>
public sealed partial class OptionsScreen : AHZScreen<OptionScreenProperties>
{
    /// <summary>
    /// These numbers follow the order of the tabs in the Tabs constructor. In expressions HelpPage
    /// means this number, while as a type it is still the class.
    /// </summary>
    private const int SettingsPage = 0, AccountPage = 1, HelpPage = 2;

    public override ScreenType Type => ScreenType.Options;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(BackgroundType.Options, 0), BgOverlayProvider.OptionsOverlay,
        ContentManager.IdentifierHelper(typeof(FlagSprites))
    ];

    /// <summary>
    /// There are three cases: a logged-in hero returns to town, a device with stored players goes
    /// to their selection, and any other starts registration.
    /// </summary>
    public override ACommand AfterCloseClickedAction =>
        IsLoggedIn ? new OpenTownCommand()
        : PlayerPrefHandling.HasStoredPlayers() ? new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true)
        : new OpenRegisterSelectClassAction();

    private bool IsLoggedIn => GameModel.Server.IsConnected && GameModel.Players.Own.ID > 0;

    protected override void RegisterEvents()
    {
        Listen(GameModel.Players.Own, UpdateUIState);
        Listen(GameModel.Server, UpdateUIState);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // The background must stay first in PreloadList, since both the picture and the overlay
        // are taken from entry 0.
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        BgOverlayProvider.SetupOverlay(PreloadList[0], _overlay);
        _pick.Close();
        _tabs.Tab = Properties.Tab == OptionScreenTab.HelpSupport ? HelpPage : SettingsPage;
        ShowPage(_tabs.Tab);
        _flag.Ask(IsLoggedIn ? GameModel.Players.Own.Name : "");
    }

    public override void OnRefocusScreen() => UpdateUIState();

    public override void OnCloseScreen()
    {
        GameModel.Settings.SaveInPreferences();
        PushServiceManager.UpdateSubscriptions();
        _help.Leave();
    }

    /// <summary>A list that is open is left first.</summary>
    public override void OnCloseClicked()
    {
        if (_pick.IsOpen) _pick.Close();
        else Close();
    }

    public void UpdatePushNotificationLabel() => _settings.Refresh(IsLoggedIn);

    protected override void OnLocalize() => UpdateUIState();

    private void ShowPage(int page)
    {
        _settings.Shown = page == SettingsPage;
        _account.Shown = page == AccountPage;
        _help.Shown = page == HelpPage;
        UpdateUIState();
    }

    private void UpdateUIState()
    {
        _settings.Refresh(IsLoggedIn);
        _account.Refresh(IsLoggedIn);
        _help.Refresh();
        _flag.Refresh(IsLoggedIn);
    }
}
