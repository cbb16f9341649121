using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What a login does about the account besides letting its character in.</summary>
public enum SsoConnectMode
{
    None = 0,
    /// <summary>Offers a guest a mail and a password of his own.</summary>
    ShowSaveAccountDialog = 1,
    /// <summary>This device forgets that the account belongs to a single sign-on.</summary>
    DisconnectLocally = 5,
}

/// <summary>Lets a character into his world. There is no other way in.</summary>
/// <param name="followCommand">Where he goes then, unless a link from outside leads elsewhere.</param>
public sealed partial class LoginCommand(string playerName, string password, ACommand? followCommand = null) : AUIAction
{
    private const int MostAttempts = 4;

    private int _attempts;

    /// <summary>To be kept with the account.</summary>
    public string Email { get; init; } = "";
    /// <summary>Nothing is kept on this device.</summary>
    public bool IsGuest { get; init; }
    /// <summary>The single sign-on that the account belongs to.</summary>
    public string Sso { get; init; } = "";
    public SsoConnectMode ConnectMode { get; set; }
    /// <summary>The account has no mail and password of the player's choice yet.</summary>
    public bool SetUnsavedFlag { get; init; }
    /// <summary>Runs when he does not get in, whatever the reason.</summary>
    public Action? FailedAction { get; init; }

    protected override void DoExecute()
    {
        GameModel.Server.RemoveTempServer();
        if (GameModel.Config == null)
        {
            Log.Error("Tried to login before config was loaded");
            return;
        }
        HZAnalytics.NewTimedEvent(GAConstants.login_attempt);
        if (Sso.Length > 0) OfferPassword();
        else Login();
    }

    private void Login()
    {
        HZAnalytics.EndSession();
        EventBus.Instance?.OnIsLoading(true);
        GameModel.PostponedResponses.AddPostponedMessageType("chatwhisper");
        _attempts++;
        // Old accounts were made with ASCII. Most passwords are the same in both.
        long count = GetLoginCount();
        string old = RequestHelper.HashPassword(password, count, Encoding.ASCII), hash = RequestHelper.HashPassword(password, count);
        Send(old, count, old == hash ? OnResponse : OnFirstResponse);
    }

    private void Send(string hashedPassword, long count, Action<Response> onResponse) => MakeRequest(hashedPassword, count, onResponse).Execute();

    private AccountLoginRequest MakeRequest(string hashedPassword, long count, Action<Response>? onResponse = null) =>
        new(playerName, hashedPassword, count, DeviceName, PushServiceManager.RegistrationToken,
            AppInfo.GetFullVersionAsLong())
        { ResponseAction = onResponse };

    private static string DeviceName => $"{AppInfo.ShortName}_{DeviceInfo.Platform.ToString().ToLowerInvariant()}";

    /// <summary>The server counts logins, and each proof of the password is good for one.</summary>
    private long GetLoginCount()
    {
        if (GameModel.Server.LoginCount != 0) return GameModel.Server.LoginCount;
        return (PlayerPrefHandling.FindPlayer(playerName, GameModel.Server.CurrentServerDomain)?.LoginCount ?? 0) + 1;
    }

    private void OnFirstResponse(Response response)
    {
        if (response.Success || response.IsLost)
        {
            OnResponse(response);
            return;
        }
        response.ErrorHandled = true;
        long count = GetLoginCount();
        Send(RequestHelper.HashPassword(password, count), count, OnResponse);
    }

    private void OnResponse(Response response)
    {
        if (response.Success)
        {
            Log.Info("Client login succeeded! Executing follow command...");
            Enter();
        }
        else if (IsCountWrong(response) && _attempts < MostAttempts)
        {
            response.ErrorHandled = true;
            Login();
        }
        else Fail(response);
    }

    /// <summary>The answer brings the right one.</summary>
    private static bool IsCountWrong(Response response) => response.HasMessage("login count") || response.HasMessage("logincount");

    private void Fail(Response response)
    {
        EventBus.Instance?.OnIsLoading(false);
        GameModel.Server.IsConnected = false;
        GameModel.Server.LoginCount = 0;
        FailedAction?.Invoke();
        if (response.ErrorMessage != "wrong pass" || !ScreenManager.ScreenPool.Has(ScreenType.WrongPasswordDialog)) return;
        response.ErrorHandled = true;
        var properties = new PasswordScreenProperties(playerName, GameModel.Server.CurrentServerDomain, IsGuest);
        new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog, properties, PopupType.Automatic).Execute();
    }

    /// <summary>No single sign-on reaches a desktop, but an account that belongs to one can still be entered with its password.</summary>
    private void OfferPassword() => Ask("error_invalid_token", () =>
    {
        if (Sso.Contains("facebook", StringComparison.OrdinalIgnoreCase))
            Ask("facebook_disconnect_account_confirmation", () => LoginWithoutSso(SsoConnectMode.DisconnectLocally));
        else LoginWithoutSso(ConnectMode);
    });

    private void Ask(string text, Action onYes) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = $"{text}_title", ContentTextID = $"{text}_text", ForceShowCancelButton = true,
        OKAction = onYes, CancelAction = FailedAction, CloseAction = FailedAction,
    }, PopupType.Automatic).Execute();

    private void LoginWithoutSso(SsoConnectMode mode)
    {
        ConnectMode = mode;
        Login();
    }
}
