/*
 * Posts a coupon code with the player's ID string and the current language to the configured
 * service, and leaves the outcome to one of two callbacks.
 */
namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Redeems a coupon at the service that the configuration names.</summary>
public sealed class UseVoucherCommand(string code, Action<string> onSuccess, Action<string> onError) : AGameAction
{
    /// <summary>
    /// Without a configuration this is empty, which makes CanExecute false.
    /// </summary>
    private string Service => GameModel.Config?.payment.extras.coupons.api ?? "";

    public override bool CanExecute => base.CanExecute && code.Length > 0 && Service.Length > 0;

    protected override void DoExecute() => new CustomRequest("Redeem Coupon", Service, onSuccess, onError, postData: new Dictionary<string, string>
    {
        ["coupon"] = code,
        ["paymentstring"] = GameModel.PlayerIDString,
        ["lang"] = LocaProvider.CurrentLanguage,
    }).Send();
}
