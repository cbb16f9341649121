/*
 * Opens the purchase screen and gets the catalog and the store ready for it. OpenDealerCommand
 * opens the screen at once if the catalog is fresh; otherwise it shows a loading sign, runs
 * RequestPaymentCommand and goes on when that reports back. RequestPaymentCommand puts the catalog
 * into GameModel.Payment and matches it with the products of the store, which
 * SetUpMobilePaymentCommand initializes.
 */
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Leads to the dealer, who sells mushrooms for money.</summary>
public sealed class OpenDealerCommand : AUIAction
{
    private const int FreshSeconds = 60;

    /// <summary>Since the player came; his button need not call any more.</summary>
    public static bool HasBeenExecutedThisSession { get; set; }

    /// <summary>
    /// The catalog must be 0 to 59 seconds old. At 60 it is fetched again, and so is one with a
    /// time in the future, which happens when the clocks of server and device differ.
    /// </summary>
    private bool HasFreshCatalog =>
        GameModel.Payment is { ForceCatalogUpdate: false, IsOutdated: false, HasPackages: true, IAPCatalog.catalog: var catalog }
        && UnixTimestamp.UtcSeconds - catalog.timestampGenerated is >= 0 and < FreshSeconds;

    protected override void DoExecute()
    {
        // A beta sells nothing: the player gets the texts of the config, and neither the session
        // flag nor the offer wall is touched.
        if (BetaHelper.IsBeta)
        {
            var texts = new DialogScreenProperties { Title = GameModel.Config?.beta_no_dealer_title, Message = GameModel.Config?.beta_no_dealer };
            new OpenDialogAction(texts, PopupType.Automatic).Execute();
            return;
        }
        HasBeenExecutedThisSession = true;
        new InitOfferWallCommand().Execute();
        if (HasFreshCatalog) OpenDealer();
        else SetupPayment();
    }

    private static void OpenDealer() => Open(ScreenType.InAppPurchase, NullScreenProperties.Properties, ScreenPosition.Left);

    private void SetupPayment()
    {
        // Cleared before the request, so that a wish for an update that is raised while the answer
        // is under way is kept for the next visit.
        GameModel.Payment.ForceCatalogUpdate = false;
        EventBus.Instance?.OnIsLoading(true);
        var goOn = WhileChosen<bool>(ScreenType.InAppPurchase, hasCatalog =>
        {
            if (hasCatalog) OpenDealer();
            else Say("error_malformed_response_title", "error_malformed_response_text", PopupType.Automatic);
        });
        new RequestPaymentCommand(() => End(hasCatalog: true), () => End(hasCatalog: false)).Execute();

        // Success and failure both pass through here, so the loading sign goes away before the
        // dealer or the error is shown.
        void End(bool hasCatalog)
        {
            EventBus.Instance?.OnIsLoading(false);
            goOn(hasCatalog);
        }
    }
}

/// <summary>Fetches the server's catalog, and matches it with the products of the store.</summary>
public sealed class RequestPaymentCommand(Action? onRequestCompleted, Action onRequestFailed) : AGameAction
{
    protected override void DoExecute()
    {
        // Read when the request is sent and stored with its catalog, so that the two belong
        // together even if the tavern gets another occasion in the meantime.
        var occasion = GameModel.Tavern.Occasion;
        new GetShopCatalogRequest(PaymentPlatformID.Android, catalog => OnCatalog(catalog, occasion), onRequestFailed).Execute();
    }

    private void OnCatalog(IAPCatalogInfo catalog, TavernOccasion occasion)
    {
        if (!catalog.success)
        {
            onRequestFailed();
            return;
        }
        (GameModel.Payment.IAPCatalog, GameModel.Payment.Occasion) = (catalog, occasion);
        // The packages must be parsed before the caller is told, since he may open the dealer at
        // once. Without a store the list of products is empty.
        GameModel.Payment.ParseMobilePackages(GameModel.Services.Store?.Products ?? []);
        onRequestCompleted?.Invoke();
    }
}

/// <summary>Opens the store for the player who has come in. What he has paid for and not yet got is delivered then.</summary>
public sealed class SetUpMobilePaymentCommand : AGameAction
{
    protected override void DoExecute() =>
        GameModel.Services.Store?.Initialize(OnInitialized, GameModel.Payment.TransactionObserver.OnTransactionStateChange);

    private void OnInitialized(StoreSetUp result)
    {
        if (result.Error != null)
        {
            Log.Info($"PAYMENT: Store initialization failed with error. Error: {result.Error}");
            return;
        }
        // Only a store that exists is given this callback, hence the exclamation mark.
        var products = GameModel.Services.Store!.Products;
        Log.Info("PAYMENT: Store initialized successfully.");
        Log.Info($"PAYMENT: Total products fetched: {products.Count}");
        Log.Info("PAYMENT: Below are the available products:");
        foreach (var (id, title, price, currency) in products)
            Log.Info($"PAYMENT: Plattform ID {id}, Loca Title: {title}, Price: {price}, Price Currency Code: {currency}");
        Log.Info($"Total invalid products: {result.InvalidProductIDs.Count}");
        if (result.InvalidProductIDs.Count > 0) Log.Info("Here are the invalid product ids:");
        foreach (var (index, id) in result.InvalidProductIDs.Index()) Log.Info($"[{index}]: {id}");
    }
}
