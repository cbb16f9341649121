namespace VantorGames.HarnockAndZindle.PaymentModel;

/// <summary>
/// Takes each purchase from the store to the game server. A transaction is finished only when the server has accepted its receipt;
/// until then the store delivers it again, and its own record says whose it is.
/// </summary>
public sealed class TransactionObserver(GameModel model)
{
    private const int FortressPack = 2;

    private readonly OrderedDictionary<string, StoreTransaction> _transactionsToHandle = [];
    // The player is at the store's till.
    private (StoreTransaction Transaction, PurchaseRecord Record)? _purchasing;
    // The transaction for which the server's answer is awaited.
    private string? _handling;

    /// <summary>The article that the player has chosen last.</summary>
    public string CheckoutID { get; set; } = "";
    /// <summary>The store or the server has yet to answer.</summary>
    public bool IsBusy => _purchasing != null || _handling != null;

    private IStore Store => model.Services.Store!;

    public static void ReportFailure(bool isCancelledByUser = false) => EventBus.Instance?.OnPaymentFailure(
        showErrorDialog: !isCancelledByUser, isCancelledByUser, "error_purchase_failed_title", "payment_error_purchase_failed_text");

    public void OnTransactionStateChange(IReadOnlyList<StoreTransaction> result)
    {
        foreach (var transaction in result)
        {
            switch (transaction.State)
            {
                case TransactionState.Purchasing:
                    _purchasing = (transaction, PurchaseRecord.Of(model, CheckoutID));
                    if (transaction.ID.Length > 0) _purchasing.Value.Record.Store(transaction.ID);
                    break;
                case TransactionState.Failed:
                    EndPurchasing(transaction);
                    Finish(transaction);
                    ReportFailure(transaction.Error == StoreTransaction.UserCanceled);
                    break;
                case TransactionState.Deferred:
                    KeepRecord(transaction);
                    break;
                case TransactionState.Purchased:
                    KeepRecord(transaction);
                    if (transaction.ID == _handling) break;
                    if (_handling != null) Log.Info("Add a pending transaction to handle later");
                    _transactionsToHandle[transaction.ID] = transaction;
                    HandleNext();
                    break;
            }
        }
    }

    /// <returns>Who began the transaction, if that was in this run.</returns>
    private PurchaseRecord? EndPurchasing(StoreTransaction transaction)
    {
        if (_purchasing is not var (begun, record)) return null;
        if (begun.ID.Length > 0 ? begun.ID != transaction.ID : begun.ProductID != transaction.ProductID) return null;
        _purchasing = null;
        return record;
    }

    /// <summary>A purchase that nobody remembers belongs to whoever is playing.</summary>
    private void KeepRecord(StoreTransaction transaction)
    {
        var record = EndPurchasing(transaction) ?? PurchaseRecord.Of(model, checkoutID: "");
        if (record.playerID > 0 && PurchaseRecord.Load(transaction.ID) == null) record.Store(transaction.ID);
    }

    private void HandleNext()
    {
        while (_handling == null && _transactionsToHandle.Count > 0)
        {
            var transaction = _transactionsToHandle.GetAt(0).Value;
            _transactionsToHandle.RemoveAt(0);
            // That of another hero or world waits in the store until he is back.
            if (PurchaseRecord.Load(transaction.ID) is not { } record || record != PurchaseRecord.Of(model, record.checkoutID)) continue;
            if (record.checkoutID.Length > 0) SendReceipt(transaction, record);
            else Ask(transaction, new GetShopCatalogRequest(PaymentPlatformID.Android, catalog => OnCatalog(transaction, record, catalog), GoOn));
        }
    }

    /// <summary>Without its article, a purchase is the basic package of its price.</summary>
    private void OnCatalog(StoreTransaction transaction, PurchaseRecord record, IAPCatalogInfo catalog)
    {
        if (catalog.FindPackage(transaction.ProductID) is { identifier: { Length: > 0 } identifier })
        {
            (record with { checkoutID = identifier }).Store(transaction.ID);
            _transactionsToHandle[transaction.ID] = transaction;
        }
        else ReportFailure();
        GoOn();
    }

    private void SendReceipt(StoreTransaction transaction, PurchaseRecord record)
    {
        var product = Store.Products.FirstOrDefault(product => product.ID == transaction.ProductID);
        if (product == null || transaction.Receipt is not { } receipt)
        {
            string lack = product == null ? "product is null" : $"purchase with product ID '{product.ID}' not found";
            Log.Error($"Store purchase: Can't send webrequest, {lack}");
            ReportFailure();
            return;
        }
        Log.Info($"PAYMENT: Checkout of {transaction.ID} with a {receipt}");
        Ask(transaction, new ShopCheckoutRequest(PaymentPlatformID.Android, record.checkoutID, reply => OnCheckout(transaction, product, reply))
        {
            Signature = record.Enclose(receipt, product)
        });
    }

    private void Ask(StoreTransaction transaction, ARequest request)
    {
        _handling = transaction.ID;
        if (!request.TryExecute()) _handling = null;
    }

    private void OnCheckout(StoreTransaction transaction, StoreProduct product, IAPCheckoutResponse? reply)
    {
        if (reply is { success: true })
        {
            Log.Info($"Store purchase: Web request succeeded with response {reply.message}");
            new TrackAttributionCommand(product.ID, product.Price, product.CurrencyCode).Execute();
            if (model.Payment.LastBoughStarterPack == FortressPack && model.Players.Own.Character.Level == OpensAt.Fortress)
                TrackAttributionCommand.ForEarlyPurchase("fortress").Execute();
            Finish(transaction);
            PollingSystem.WaitingForPaymentResponse = true;
        }
        else
        {
            if (reply == null) Log.Warning("Store purchase: No Checkout Response received!");
            else Log.Error($"Store purchase: Web request failed with response {reply.message}");
            ReportFailure();
        }
        GoOn();
    }

    private void GoOn()
    {
        _handling = null;
        HandleNext();
    }

    /// <summary>The store forgets it first: without its record it would go to whoever plays next.</summary>
    private void Finish(StoreTransaction transaction)
    {
        Store.Finish(transaction);
        if (transaction.ID.Length > 0) PurchaseRecord.Remove(transaction.ID);
    }
}
