/*
 * Works through two queues of SsoManager, the accounts found and the methods still to be asked.
 * Continue is the hub: it empties the accounts first, then asks the next method, whose answer
 * comes back through HandleImportResponse, until both queues are empty and Finish runs. An offered
 * account halts this until the player has answered, and his answer calls Continue again. Whatever
 * path is added must therefore end in Continue, or the rest is neither offered nor stored.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Finds the heroes that the sign-on server knows for the player, method after method, and offers each to this device.</summary>
/// <param name="importSilently">Shows no veil and no failures, and does not offer again whom the player has declined.</param>
/// <param name="importableAccsFromOtherMethods">Those that the browser's storage has offered just before.</param>
public sealed class SsoImportAccountsAction(
    bool importSilently, bool connectedMethodsOnly, ASsoMethod? specificMethodOnly = null, int importableAccsFromOtherMethods = 0) : AUIAction
{
    /// <summary>
    /// Once either is set, Continue no longer reaches Offer, so an answer for all also holds for
    /// accounts of methods that are asked later.
    /// </summary>
    private bool _importAll, _ignoreAll;
    /// <summary>
    /// Counts only those really added to this device, and decides in Finish whether the hero
    /// selection opens.
    /// </summary>
    private int _importedAccounts;

    protected override void DoExecute()
    {
        Log.Info($"SSO account import: started. silently = {importSilently}, connected only = {connectedMethodsOnly}, "
            + $"method = {specificMethodOnly?.MethodName ?? "-ALL-"}");
        // Has to be settled before the search starts, since Continue does not look at the declined
        // accounts itself.
        if (importSilently) SsoManager.IgnoredAccounts.LoadFromPrefs();
        else SsoManager.IgnoredAccounts.Reset();
        SsoManager.FindAccounts(HandleImportResponse, connectedMethodsOnly, specificMethodOnly);
    }

    private void HandleImportResponse(ASsoMethod? method, bool cancelled)
    {
        // The veil is lifted at each answer, so that it does not cover a question. Continue puts
        // it back when a further method is asked.
        EventBus.Instance?.OnIsLoading(false);
        Log.Info($"SSO account import: HandleImportResponse invoked with method={method?.MethodName ?? "null-method"}, cancelled={cancelled}");
        // Continue runs once the dialog is left, so cancelling at one method does not keep the
        // others from being asked.
        if (cancelled && !importSilently && method != null) SsoDialogs.ShowCancelled(method, PopupType.UserTriggered, Continue);
        else Continue();
    }

    private void Continue()
    {
        // An account leaves the queue before its question opens, so it is not met again when the
        // loop resumes. With three in the queue and a yes for all to the first, the other two are
        // imported in the next pass without a dialog.
        while (SsoManager.ImportableAccounts.TryDequeue(out var account))
        {
            if (_importAll) Import(account);
            else if (_ignoreAll) SsoManager.IgnoredAccounts.Add(account);
            else
            {
                Offer(account);
                return;
            }
        }
        // Reached only with no account left, so methods are asked one at a time and the finds of
        // one are settled before the next.
        if (SsoManager.ImportMethods.TryDequeue(out var method))
        {
            if (!importSilently) EventBus.Instance?.OnIsLoading(true);
            method.FindAccounts(GameModel.Server.SessionID, HandleImportResponse);
        }
        else Finish();
    }

    private void Offer(SsoAccount account)
    {
        Log.Info($"open sso account import screen for account {account}");
        new OpenDialogAction(new ImportQuestion(Accept, Decline)
        {
            ContentTextID = $"import_account_text_{SsoManager.ToSsoMethodLocaName(account.SsoMethod)}",
            ContentTextValues = [account.PlayerName, WorldSelectLocaHelper.GetLocalizedWorldName(Config.GetWorldDomain(account.ServerID))],
        }).Execute();

        void Accept(bool forAll)
        {
            // Continue comes last because it reads the flag. Called earlier, it would ask about
            // the next account in spite of an answer for all.
            Import(account);
            _importAll = forAll;
            Continue();
        }

        void Decline(bool forAll)
        {
            SsoManager.IgnoredAccounts.Add(account);
            _ignoreAll = forAll;
            Continue();
        }
    }

    /// <summary>He has no face until he has logged in. Whoever is playing meanwhile is not touched.</summary>
    private void Import(SsoAccount account)
    {
        // An account that fails here is only logged and not counted, and the others still get
        // their turn.
        if (SsoManager.GetMethod(account.SsoMethod) is not { } method) Log.Error($"No import method implementation found for SSO account {account}");
        else if (!method.ImportAccount(account)) Log.Error($"SSO method {account.SsoMethod} returned false for account import attempt ({account})");
        else
        {
            // No password is stored with him. The name of the method is what ties this entry to a
            // way in.
            PlayerPrefHandling.AddPlayer(new PlayerData
            {
                PlayerID = account.PlayerID, Name = account.PlayerName, Server = Config.GetWorldDomain(account.ServerID), SSO = account.SsoMethod,
            });
            _importedAccounts++;
        }
    }

    private void Finish()
    {
        // Done whether or not anything was imported, so that a later silent search can load what
        // was declined now.
        SsoManager.IgnoredAccounts.Persist();
        if (_importedAccounts > 0)
        {
            Log.Info($"SSO account import done, accounts imported: {_importedAccounts}");
            // On these screens the new heroes are stored, but the selection does not open over
            // them.
            if (ScreenManager.CurrentScreenType is ScreenType.None or ScreenType.AutoLogin) return;
            ScreenManager.CloseCurrentScreen();
            new OpenPlayerSelectAction(openAsDialog: false, userTriggered: false).Execute();
        }
        else if (SsoManager.ImportableAccountsFound == 0 && importableAccsFromOtherMethods <= 0 && !importSilently)
        {
            Log.Info("SSO account import: no accounts found!");
            Say("error_no_importable_accounts_title", "error_no_importable_accounts_text", PopupType.Automatic);
        }
    }
}

/// <summary>Shall a hero join this device? Either answer may be given for all the others too, and closing is a no.</summary>
internal sealed class ImportQuestion : DialogScreenProperties
{
    /// <summary>
    /// Closing passes false even if the toggle is set, so it declines this one hero and not the
    /// rest.
    /// </summary>
    public ImportQuestion(Action<bool> onYes, Action<bool> onNo)
    {
        (TitelTextID, ToggleTextID, OkTextID, CancelTextID) = ("import_account_title", "repeat_for_all", "import_account_ok", "not_now");
        (OKWithToggleAction, CancelWithToggleAction, CloseAction) = (onYes, onNo, () => onNo(false));
        Sign = View.Sign.Hero;
    }
}
