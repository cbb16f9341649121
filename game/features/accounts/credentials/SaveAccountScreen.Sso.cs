/*
 * Lets the guest connect his hero to a sign-on method instead of a mail address.
 * SetupSsoMethodButtons fills _tabs; after that, clicks and arrow keys set CurrentSsoMethod, whose
 * setter refreshes the dialog. Connecting prepares the method first if needed, then runs the
 * action and reports how it ended.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The other way to keep a hero: somebody vouches for him. Each method has a tab beside that of the mail.</summary>
public sealed partial class SaveAccountScreen
{
    // The mail comes first, and has no method.
    private ASsoMethod?[] _tabs = [];

    /// <summary>Nothing on the tab of the mail.</summary>
    private ASsoMethod? CurrentSsoMethod
    {
        get;
        set
        {
            // Stored first, because UpdateSsoTab reads the property.
            field = value;
            // The value has to be in _tabs, or the index would be -1 and ShowTab would fail. Null
            // is found at 0, the mail.
            ShowTab(Array.IndexOf(_tabs, value));
            UpdateSsoTab();
        }
    }

    private void SetupSsoMethodButtons()
    {
        // Asked at each opening, since a method may have become available or not.
        ASsoMethod[] methods = [.. SsoManager.Methods.Where(method => method.IsAvailable)];
        _tabs = [null, .. methods];
        ShowMethods(methods);
    }

    private void OnMethodClicked(int tab)
    {
        if (_tabs[tab] is { } method) OnSsoMethodClicked(method);
        else OnMailClicked();
    }

    private void OnMailClicked()
    {
        CurrentSsoMethod = null;
        // Leaves the player in the field where he is already writing.
        if (VantorInputField.ActiveInputField == null) _password.Focus();
    }

    private void OnSsoMethodClicked(ASsoMethod method) => CurrentSsoMethod = method;
    /// <summary>
    /// Both directions go round in a ring. With three tabs, a step of -1 from tab 0 gives (0 - 1 +
    /// 3) % 3 = 2, the last one.
    /// </summary>
    private void PreviousSSOMethod() => Leaf(-1);
    private void NextSSOMethod() => Leaf(1);

    /// <summary>By the arrows, which a field would keep for itself.</summary>
    private void Leaf(int step) => CurrentSsoMethod = _tabs[(Array.IndexOf(_tabs, CurrentSsoMethod) + step + _tabs.Length) % _tabs.Length];

    private void UpdateSsoTab()
    {
        if (CurrentSsoMethod is not { LocaName: var name }) return;
        string text = $"connect_account_with_{name}_text";
        _ssoTitle.TextID = $"social_network_popup_{name}";
        // Methods without a text of their own fall back to their label.
        _ssoInfo.TextID = LocaProvider.HasLoca(text) ? text : $"authentication_method_label_{name}";
    }

    private void OnSsoConnectClicked()
    {
        // Stops on the mail tab, and while the method still has a request pending, so a second
        // click starts nothing.
        if (CurrentSsoMethod is not { HasPendingRequest: false } method) return;
        if (method.IsInitialized) TryConnectSso(method);
        else method.Init(() => TryConnectSso(method));
    }

    private void TryConnectSso(ASsoMethod method)
    {
        // Asked again, because this also runs as the callback of Init, which may have left the
        // method unprepared.
        if (method.IsInitialized)
            new SsoConnectAccountAction(method, OnSsoConnectSuccess, OnSsoConnectError, showConfirmationDialog: false).Execute();
        else OnSsoConnectError();

        void OnSsoConnectSuccess()
        {
            // Closes this dialog before the message opens.
            Close();
            if (method.MethodName != SsoManager.MethodNameSteam) SsoDialogs.ShowConnected(method);
            else DialogScreen.Open("save_account_title", "save_account_steam_status_connected", PopupType.Automatic);
        }

        void OnSsoConnectError() => SsoDialogs.ShowNotConnected(method);
    }
}
