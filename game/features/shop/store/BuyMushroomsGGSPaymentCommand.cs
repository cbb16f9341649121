/*
 * Starts a web payment through a provider and follows it to the payment page. DoExecute opens the
 * window first and then requests a checkout; OnCheckout either sends the window to the page it
 * received, or reports the failure and closes the window.
 */
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Pays on a provider's page, in a window of the hosting page. It is for a payment method that names a provider.</summary>
public sealed class BuyMushroomsGGSPaymentCommand : AGameAction
{
    public string ProductID { get; init; } = "";
    public long ProviderID { get; init; }
    public string CountryCode { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>
    /// The catalogue must be loaded, and provider, product and country must be set; the defaults of
    /// 0 and "" therefore block the command.
    /// </summary>
    public override bool CanExecute =>
        base.CanExecute && GameModel.Payment.IAPCatalog != null && ProviderID > 0 && ProductID.Length > 0 && CountryCode.Length > 0;

    protected override void DoExecute()
    {
        Log.Info("GGS payment: Open window...");
        JavaScriptCalls.OpenPaymentWindow();
        new ShopCheckoutRequest(PaymentPlatformID.WebGL, ProductID, OnCheckout)
        {
            ProviderID = ProviderID, Locale = CountryCode, Description = Description
        }.Execute();
    }

    private static void OnCheckout(IAPCheckoutResponse? reply)
    {
        if (reply is { success: true, hostedPaymentPage.Length: > 0 })
        {
            Log.Info("GGS payment: Redirect to the payment page");
            JavaScriptCalls.PaymentRedirect(reply.hostedPaymentPage);
            return;
        }
        // A success gets here only without a page address, as the case with one has already
        // returned.
        Log.Warning(reply switch
        {
            null => "GGS payment: No checkout response received",
            { success: true } => "GGS payment: No payment page in checkout received",
            _ => $"GGS payment: Checkout received with error: {reply.message}"
        });
        TransactionObserver.ReportFailure();
        JavaScriptCalls.ClosePayment();
    }
}
