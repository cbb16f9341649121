using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>
/// Sends the player to the store's till. A special offer is paid as the basic package of the same price; the observer knows what is meant.
/// </summary>
public sealed class BuyMushroomsCommand : AGameAction
{
    private const double SecondsBetweenAttempts = 3;

    private static double _lastBuyAttempt;

    public static bool IsReady => GameLoop.Current.Clock.RealTime - _lastBuyAttempt >= SecondsBetweenAttempts;

    public required PaymentInfo PaymentInfo { get; init; }
    public required int Mushrooms { get; init; }

    protected override void DoExecute()
    {
        if (!IsReady)
        {
            Log.Warning("Multiple buy attempts in short timeframe. Click blocked.");
            TransactionObserver.ReportFailure(isCancelledByUser: true);
            return;
        }
        _lastBuyAttempt = GameLoop.Current.Clock.RealTime;
        if (GameModel.Services.Store is { } store && PaymentInfo.TryGetPackage(Mushrooms, out var package))
        {
            Log.Info($"BuyMushroomsCommand: trying to buy product '{package.ProductSKU}'");
            store.Buy(package.BillingProduct);
        }
        else TransactionObserver.ReportFailure();
    }
}
