using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What a login does about the account besides letting its character in.</summary>
public enum SsoConnectMode
{
    None = 0,
    /// <summary>Offers a guest a mail and a password of his own.</summary>
    ShowSaveAccountDialog = 1,
    /// <summary>He comes in with his password, and is tied to the single sign-on afterwards.</summary>
    TryConnect = 2,
    /// <summary>Gives up a tie that has not come about.</summary>
    ResetTryConnect = 3,
    /// <summary>Unties him at the sign-on server.</summary>
    TryDisconnect = 4,
    /// <summary>This device forgets that the account belongs to a single sign-on.</summary>
    DisconnectLocally = 5,
}

/// <summary>Lets a character into his world. There is no other way in.</summary>
/// <param name="followCommand">Where he goes then, unless a link from outside leads elsewhere.</param>
public sealed partial class LoginCommand(string playerName, string password, ACommand? followCommand = null) : AUIAction
{
    /// <summary>The one whose steps are awaited. Those of any other change nothing.</summary>
    private static LoginCommand? _awaited;

    public static Func<long>? GetVersionNumber { get; set; }

    /// <summary>To be kept with the account.</summary>
    public string Email { get; init; } = "";
    /// <summary>Nothing is kept on this device.</summary>
    public bool IsGuest { get; init; }
    /// <summary>The single sign-on that the account belongs to. Without one the password is used, and a stored tie stays.</summary>
    public string? Sso { get; set; }
    public SsoConnectMode ConnectMode { get; set; }
    /// <summary>The account has no mail and password of the player's choice yet.</summary>
    public bool SetUnsavedFlag { get; init; }
    /// <summary>Runs when he does not get in, whatever the reason.</summary>
    public Action? FailedAction { get; init; }

    /// <summary>Whoever does not want to wait for a hero any longer can choose another at once.</summary>
    public static void GiveUp()
    {
        if (!GameModelManager.CurrentGameModel.Server.IsLoggingIn) return;
        // Nobody is playing yet, so nothing else is lost with it.
        ARequest.AbortRequests(ignoreResult: true);
        _awaited?.Fail(Response.CreateLostResponse(group: ""));
    }

    protected override void DoExecute()
    {
        GameModel.Server.RemoveTempServer();
        if (GameModel.Config == null)
        {
            Log.Error("Tried to login before config was loaded");
            return;
        }
        HZAnalytics.NewTimedEvent(GAConstants.login_attempt);
        Login();
    }

    private void Login()
    {
        HZAnalytics.EndSession();
        ShowIsLoggingIn(true);
        GameModel.PostponedResponses.Hold("chatwhisper");
        if (string.IsNullOrEmpty(Sso) || TriesToConnect) Prove(playerName, password, OnAccountLoginResponse);
        else LoginWithSso(0);
    }

    private void Prove(string name, string secret, Action<Response> onEnd) => new PasswordProof(name, Domain, secret,
        (proof, count) => new AccountLoginRequest(name, proof, count, DeviceName, PushServiceManager.RegistrationToken, Version), onEnd)
    {
        Newer = GameModel.Server.ChosenPasswords,
        // Another than was given, when the password has been changed.
        Proven = right => password = right
    }.Send();

    private static long Version => GetVersionNumber?.Invoke() ?? 0;
    private static string DeviceName => $"{AppInfo.ShortName}_{DeviceInfo.Platform.ToString().ToLowerInvariant()}";

    private void OnAccountLoginResponse(Response response)
    {
        if (response.Success)
        {
            Log.Info("Client login succeeded! Executing follow command...");
            ExecutePostClientLoginActions();
        }
        else Fail(response);
    }

    private void ShowIsLoggingIn(bool isLoggingIn)
    {
        _awaited = isLoggingIn ? this : null;
        GameModel.Server.IsLoggingIn = isLoggingIn;
        EventBus.Instance?.OnIsLoading(isLoggingIn);
    }

    private void Fail(Response response)
    {
        ShowIsLoggingIn(false);
        GameModel.Server.IsConnected = false;
        FailedAction?.Invoke();
        if (response.ErrorMessage != PasswordProof.WrongPassword) return;
        response.ErrorHandled = true;
        var properties = new PasswordScreenProperties(playerName, GameModel.Server.CurrentServerDomain, IsGuest);
        new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog, properties, PopupType.Automatic).Execute();
    }
}
