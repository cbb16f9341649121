namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>One way of single sign-on: a provider vouches for the player, and the sign-on server knows his heroes by that.</summary>
public abstract class ASsoMethod
{
    /// <summary>As the sign-on server spells it.</summary>
    public string NormalizedName { get; internal set; } = "";
    /// <summary>As text ids have it.</summary>
    public string LocaName => SsoManager.ToSsoMethodLocaName(MethodName);

    public abstract string MethodName { get; }
    /// <summary>A secret. Empty while nobody is signed in.</summary>
    public abstract string Token { get; }
    public abstract string ExternalID { get; }
    public virtual string AuthorizationCode => "";
    public abstract bool IsLoggedIn { get; }
    public abstract bool HasRequiredPermissions { get; }
    public virtual bool HasPendingRequest { get; set; }
    public abstract bool IsAvailable { get; }
    public abstract bool IsInitialized { get; }
    public abstract bool IsConnected { get; }
    public virtual int MaxLoginRetries => 10;
    /// <summary>It starts when it is first used.</summary>
    public virtual bool IsUsingLazyInit => false;

    protected bool HasInitBeenCalled { get; set; }
    protected ISignOnProvider? Provider => GameModelManager.CurrentGameModel.Services.SignOn.GetValueOrDefault(MethodName);

    public abstract void Init(Action? onInit = null);
    /// <summary>Forgets the sign-in.</summary>
    public abstract void Reset();
    public virtual void Resume() { }
    public abstract void Login(Action? onSuccess, Action? onFailure);

    /// <summary>What is found goes into <see cref="SsoManager.ImportableAccounts"/>.</summary>
    /// <param name="onResponse">Hears whether the search was cancelled.</param>
    public abstract void FindAccounts(string sessionID, Action<ASsoMethod?, bool> onResponse);

    public virtual bool ImportAccount(SsoAccount account)
    {
        Log.Info($"Triggered import account for {MethodName} account {account}");
        return true;
    }

    public abstract void GetEmailAddress(Action<string?> onResult);

    /// <summary>True when the method has dealt with this message of the reply itself.</summary>
    public virtual bool HandleSsoServerResponse(Response response, string procedure, string messageType) => false;

    /// <summary>True when the caller shall sign in again and repeat its request.</summary>
    public virtual bool RetryLoginOnSsoServerError(Response response, string procedure, int attempts) => false;

    public void LazyInit()
    {
        if (HasInitBeenCalled) return;
        Init();
        HasInitBeenCalled = true;
    }

    /// <summary>Signs in, and asks the sign-on server for the heroes of whoever that is.</summary>
    /// <param name="provider">Its name in the log.</param>
    protected void ListAccounts(string provider, string sessionID, Action<ASsoMethod?, bool> onResponse)
    {
        if (IsAvailable) Login(() => SsoRequest.GetAccountList(this, sessionID, OnListed), () => Cancel($"Failed to login via {provider}"));
        else Cancel($"{provider} SSO is N/A");

        void OnListed(Response response)
        {
            Log.Info($"SSO find accounts: Received {provider} response");
            onResponse(this, false);
        }

        void Cancel(string reason)
        {
            Log.Warning($"SSO find accounts: {reason}");
            onResponse(this, true);
        }
    }
}
