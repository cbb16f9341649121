/*
 * Starts the offer wall of the device and shows offers on demand. InitOfferWallCommand needs both
 * the service and a token, and requests offers after the start. ShowOfferWallCommand uses the
 * opener kept in TV.OfferwallAd, then tries the hosting page, and refuses when neither has
 * anything.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

public sealed class InitOfferWallCommand : AGameAction
{
    protected override void DoExecute()
    {
        string token = GameLoop.Current.Secrets.Get(AdNetworkConfig.OfferWallTokenKey, "");
        if (GameModel.Services.OfferWall is not { } wall || token.Length == 0) return;
        wall.Start(token);
        GameModel.TV.OfferwallInitialized = true;
        new RequestOfferWallCommand().Execute();
    }
}

public sealed class RequestOfferWallCommand : AGameAction
{
    protected override void DoExecute() => GameModel.Services.OfferWall?.RequestOffers(GameModel.PlayerIDString);
}

/// <summary>Opens the wall of the device, or that of the hosting page.</summary>
public sealed class ShowOfferWallCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.TV.OfferwallAd is { } open)
        {
            // Taken out before the call, so that an opener serves once and a new one that is
            // stored during the call is not wiped out.
            GameModel.TV.OfferwallAd = null;
            open();
        }
        else if (!TryShowOnPage())
        {
            Log.Warning("There is no offer wall to show.");
            Refuse("dealer_no_offers");
        }
    }

    /// <summary>
    /// The page needs a function name and at least one parameter, of which the first is used. Only
    /// a result above 0 counts as shown.
    /// </summary>
    private bool TryShowOnPage() =>
        GameModel.Config?.payment.extras.offerwall is { function.Length: > 0, parameters: [var parameter, ..] } wall
        && JavaScriptCalls.ExecuteFunctionWithParam(wall.function, parameter
            .Replace("<playerid>", RequestHelper.AsString(GameModel.Players.Own.ID))
            .Replace("<paymentid>", RequestHelper.AsString(GameModel.Server.PaymentID))
            .Replace("<serverid>", RequestHelper.AsString(Config.GetServerID(GameModel.Server.CurrentServerDomain)))
            .Replace("<gameid>", "1")) > 0;
}
