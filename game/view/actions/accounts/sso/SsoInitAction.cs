/*
 * Picks the address of the sign-on server, hands it to SsoRequest and then registers the methods,
 * each with ImportSilently as its callback. The address has to come first, because that callback
 * can start a search which talks to the server.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Names the sign-on server and registers the methods, once for the whole run.</summary>
public sealed class SsoInitAction : AUIAction
{
    public const string TestPreferenceKey = "useTestSSO";

    public override bool CanExecute => base.CanExecute && !BetaHelper.IsBeta;

    /// <summary>
    /// The first that applies wins: the test path if the preference is not 0 and a path exists,
    /// then the domain from the config, then the built-in path, which also serves while the config
    /// is null or its domain empty.
    /// </summary>
    private string Address =>
        GameLoop.Current.Preferences.Get(TestPreferenceKey, 0) != 0 && WebConstants.SSOTestPath.Length > 0 ? WebConstants.SSOTestPath
        : GameModel.Config?.sso.domain is { Length: > 0 } domain ? WebConstants.Https + domain
        : WebConstants.SSOPath;

    protected override void DoExecute()
    {
        // Registered methods show that this has run, so a second call changes nothing.
        if (SsoManager.Methods.Count > 0) return;
        SsoRequest.Init(Address);
        SsoManager.InitializeNewMethod(new SsoGooglePlayGames(), ImportSilently);
        if (DeviceInfo.IsWebGL || DeviceInfo.IsMobile) SsoManager.InitializeNewMethod(new SsoFacebook(), ImportSilently);
    }

    private static void ImportSilently(ASsoMethod method)
    {
        PlayerPrefHandling.Init();
        // A device that already has a hero to log in automatically is left alone.
        if (PlayerPrefHandling.FindAutoLoginPlayer() == null && method.IsInitialized)
            new SsoImportAccountsAction(importSilently: true, connectedMethodsOnly: true, method).Execute();
    }
}
