using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Waits for a world that has not opened yet.</summary>
public sealed class OpenServerStartOverlayScreen()
    : OpenScreenAction<NullScreenProperties>(ScreenType.ServerStartOverlay, NullScreenProperties.Properties, userTriggered: false);

/// <summary>The same, for those who already have a character there.</summary>
public sealed class OpenServerStartIngameScreen()
    : OpenScreenAction<NullScreenProperties>(ScreenType.ServerStartIngame, NullScreenProperties.Properties, userTriggered: false);

/// <summary>The choice between the characters that this device knows.</summary>
public sealed class OpenPlayerSelectAction(bool openAsDialog, bool userTriggered) : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.Server.IsLoggingIn)
        {
            LoginCommand.GiveUp();
            // The screen that has waited leads here by itself.
            if (ScreenManager.IsOpen(ScreenType.PlayerSelect)) return;
        }
        GameModel.Server.RestoreLastServerValues();
        new SaveActionStateInPrefs().Execute();
        if (!openAsDialog)
            new OpenScreenAction<NullScreenProperties>(ScreenType.PlayerSelect, NullScreenProperties.Properties, userTriggered).Execute();
        else if (ScreenManager.CurrentScreenType.DoesNotAllowAccountManagementDialogs()) new OpenTownCommand(afterOpenAction: OpenAsDialog).Execute();
        else OpenAsDialog();
    }

    public void OpenAsDialog() =>
        ScreenManager.OpenOrQueueDialog(ScreenType.PlayerSelect, NullScreenProperties.Properties, PopupType.UserTriggered, userTriggered);
}

/// <summary>Lets a character go on playing who is known on this device.</summary>
public sealed class AutoLoginAction(PlayerData player) : OpenScreenAction<AutoLoginScreenProperties>(
    ScreenType.AutoLogin, new AutoLoginScreenProperties(player), userTriggered: false);

/// <summary>Begins a new character with his class.</summary>
public sealed class OpenRegisterSelectClassAction : AUIAction
{
    /// <summary>By chance, and not like the last one that was made here.</summary>
    public bool Randomize { get; init; }
    /// <summary>The name stays as it is without one.</summary>
    public string? SetNameTo { get; init; }

    protected override void DoExecute()
    {
        GameModel.Server.EnterTempServer();
        HZAnalyticsHelper.OnboardingFirstScreenStart();
        var character = GameModel.Players.Own.Character;
        if (Randomize) character.Race = Race.None;
        if (SetNameTo != null) character.Name = SetNameTo;
        Open(ScreenType.RegisterSelectClassScreen, new RegisterScreenProperties(RandomizeClassOnOpen: Randomize));
    }
}

/// <summary>Goes on with his look and his name.</summary>
public sealed class OpenRegisterSelectLookAction(bool isPortraitNameStep) : AUIAction
{
    protected override void DoExecute()
    {
        if (isPortraitNameStep) HZAnalyticsHelper.OnboardingThirdScreenStart();
        else HZAnalyticsHelper.OnboardingSecondScreenStart();
        Open(ScreenType.RegisterSelectLookScreen, new RegisterScreenProperties(IsPortraitNameStep: isPortraitNameStep));
    }
}

/// <summary>Leaves whoever plays, and begins a new character.</summary>
/// <param name="serverDomain">On another world, when one is given.</param>
public sealed class RegisterNewPlayerCommand(string logoutReason, bool randomize, string? setNameTo, string serverDomain = "") : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.Server.IsConnected && GameModel.Players.Own.ID != 0) new LogoutCommand(logoutReason).Execute();
        if (serverDomain.Length > 0) GameModel.Server.SetCurrentServerDomain(serverDomain);
        new OpenRegisterSelectClassAction { Randomize = randomize, SetNameTo = setNameTo }.Execute();
    }
}

/// <param name="Player">Who is to be logged in.</param>
public sealed record AutoLoginScreenProperties(PlayerData Player) : IScreenProperties;

/// <summary>The two steps in which a new character is made.</summary>
/// <param name="IsPortraitNameStep">On upright screens the name has a step of its own.</param>
public sealed record RegisterScreenProperties(bool RandomizeClassOnOpen = false, bool IsPortraitNameStep = false) : IScreenProperties;
