/*
 * Brings heroes from the browser's list over to this device, asking about each in turn unless told
 * to be silent. Continue takes the next from the queue, and the answers in Offer call it again, so
 * the queue and the two counters hold the state between dialogs. ImportFinished reports at the
 * end.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Offers the heroes of the browser's storage to this device, one by one.</summary>
/// <param name="followAction">Hears how many there were to offer.</param>
public sealed class ImportVantorStorageAccountsAction(Action<int>? followAction, bool importSilently) : AUIAction
{
    private Queue<VantorStorageAccount> _importableAccounts = [];
    private int _importableAccountsTotal, _importedAccounts;

    protected override void DoExecute()
    {
        _importedAccounts = 0;
        if (DeviceInfo.IsWebGL) StartImport();
        else ImportFinished();
    }

    private void StartImport()
    {
        _importableAccounts = new(VantorStorage.GetImportableAccounts());
        _importableAccountsTotal = _importableAccounts.Count;
        Continue(takesAll: importSilently);
    }

    private void Continue(bool takesAll)
    {
        while (takesAll && _importableAccounts.TryDequeue(out var account)) Import(account);
        // After a run that takes all, the queue is empty, so this goes straight to ImportFinished.
        if (_importableAccounts.TryDequeue(out var next)) Offer(next);
        else ImportFinished();
    }

    private void Offer(VantorStorageAccount account)
    {
        var hero = account.ToPlayerData();
        new OpenDialogAction(new ImportQuestion(Accept, Decline)
        {
            Message = $"<align=\"center\">{hero.Name} @ {WorldSelectLocaHelper.GetLocalizedWorldName(hero.Server)}",
        }).Execute();

        void Accept(bool forAll)
        {
            Import(account);
            Continue(takesAll: forAll);
        }

        void Decline(bool forAll)
        {
            if (forAll) ImportFinished();
            else Continue(takesAll: false);
        }
    }

    private void Import(VantorStorageAccount account)
    {
        VantorStorage.ImportAccount(account);
        _importedAccounts++;
    }

    private void ImportFinished()
    {
        if (_importedAccounts > 0) VantorStorage.InvokeImportedEvent(_importedAccounts);
        // Gets the number offered, not imported: with three offered and one accepted, the event
        // hears 1 and this hears 3. Outside WebGL it hears 0.
        followAction?.Invoke(_importableAccountsTotal);
    }
}
