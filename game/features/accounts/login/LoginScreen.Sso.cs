/*
 * Offers single sign-on on the login form and words the hint for an empty name. UpdateUI rebuilds
 * the buttons first and then decides whether their area shows, since both that and the hint go by
 * the methods last found available. A click leads to the import of accounts, by way of Init where
 * the method is not ready yet.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who has tied his heroes to a single sign-on needs no name: he fetches them from there.</summary>
public sealed partial class LoginScreen
{
    private const string EnterName = "add_account_mode_hint_enter_name", EnterNameOrImport = $"{EnterName}_or_import_from_";

    private ASsoMethod[] _ssoMethods = [];

    private string EntryHint
    {
        get
        {
            if (!WorldSelectScreen.AllowWorldSelect || _ssoMethods.Length == 0) return EnterName;
            // A method gets a hint of its own only if it is the sole one registered, is the
            // primary connected one, and its text exists. Otherwise the key ends in "sso":
            // add_account_mode_hint_enter_name_or_import_from_sso.
            bool hasOwnHint = SsoManager.Methods is [var only] && SsoManager.PrimaryConnectedMethod == only
                && LocaProvider.HasLoca(EnterNameOrImport + only.LocaName);
            return EnterNameOrImport + (hasOwnHint ? SsoManager.Methods[0].LocaName : "sso");
        }
    }

    /// <summary>Which methods there are depends on the world that is chosen.</summary>
    private void SetupSsoMethodButtons()
    {
        ASsoMethod[] methods = [.. SsoManager.Methods.Where(method => method.IsAvailable)];
        // The same methods in the same order keep their buttons.
        if (methods.SequenceEqual(_ssoMethods)) return;
        _ssoMethods = methods;
        _ssoButtons.Node.DestroyChildren();
        foreach (var method in methods)
            _ssoButtons.With(new SsoButton(method, $"social_network_popup_{method.LocaName}").OnClick(() => OnSsoMethodClicked(method)));
    }

    private void SetSsoVisible(bool visible) => _ssoArea.Shown = visible && _ssoMethods.Length > 0;

    private static void OnSsoMethodClicked(ASsoMethod method)
    {
        if (method.IsInitialized) ImportAccounts(method);
        else method.Init(() => ImportAccounts(method));
    }

    private static void ImportAccounts(ASsoMethod method) =>
        new SsoImportAccountsAction(importSilently: false, connectedMethodsOnly: false, method).Execute();
}
