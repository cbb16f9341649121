using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The buttons that tie the hero to a single sign-on, and untie him.</summary>
internal sealed partial class AccountPage
{
    private const int MostSsoButtons = 3;

    private ASsoMethod? _connectedSsoMethod;
    private ASsoMethod[] _shownMethods = [];

    private void UpdateSsoButton(bool isLoggedIn)
    {
        var connected = isLoggedIn ? SsoManager.GetMethod(PlayerPrefHandling.GetCurrentPlayerString("sso", Model)) : null;
        bool mayConnect = isLoggedIn && !PlayerPrefHandling.IsUnsaved(Model);
        ASsoMethod[] methods =
        [
            .. SsoManager.Methods.Where(method => method == connected || mayConnect && method.IsAvailable)
                .OrderBy(method => method != connected).Take(MostSsoButtons)
        ];
        _ssoSection.Shown = methods.Length > 0;
        // Every poll refreshes the page, and a button that is made anew would lose a click that has begun.
        if (connected == _connectedSsoMethod && methods.SequenceEqual(_shownMethods)) return;
        (_connectedSsoMethod, _shownMethods) = (connected, methods);
        _ssoButtons.Node.DestroyChildren();
        foreach (var method in methods)
        {
            string textID = method == connected ? SsoManager.GetDisconnectTextID(method.MethodName) : SsoManager.GetConnectTextID(method.MethodName);
            _ssoButtons.With(new SsoButton(method, textID).OnClick(() => OnSsoClicked(method)));
        }
    }

    /// <summary>A hero has one tie at a time, so every button offers to cut the one that he has.</summary>
    private void OnSsoClicked(ASsoMethod method)
    {
        var own = Model.Players.Own;
        if (_connectedSsoMethod is { } connected)
        {
            var reopen = new OpenOptionsCommand(OptionScreenTab.Settings).UnlessLate();
            new SsoDisconnectAccountAction(own.Name, (int)own.ID, connected.MethodName, Server.CurrentServerDomain, reopen).Execute();
        }
        else new SsoConnectAccountAction(method, () => SsoDialogs.ShowConnected(method), OnSsoConnectError, showConfirmationDialog: true).Execute();

        void OnSsoConnectError() => SsoDialogs.ShowNotConnected(method);
    }
}
