/*
 * Asks the server for changes to the player's character: attributes, golden frame, potions,
 * description, companions and the hints already seen. Each command hands ARequestCommand a
 * function that builds the request when the command runs, so the model is read at that moment.
 * Where DoExecute is overridden, its own work comes first and the base call then sends the
 * request.
 */
namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Buys a point of an attribute. Whoever taps faster than the server answers is held back a little.</summary>
/// <param name="onSent">Shows that the tap has counted.</param>
public sealed class PlayerIncreaseAttributeCommand(AttributeType attribute, Action? onSent = null, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerAttributeIncreaseRequest((int)attribute + 1), onResponse)
{
    private const int MostAtOnce = 5;

    /// <summary>
    /// With four requests counted another tap still goes through; at five the command is refused
    /// until the count drops.
    /// </summary>
    public override bool CanExecute => base.CanExecute && ARequest.GetRequestCount(RequestNames.PlayerAttributIncrease) < MostAtOnce;

    protected override void DoExecute()
    {
        // Runs before the request is sent, so it confirms the tap and not the purchase. A refusal
        // is heard through onResponse.
        onSent?.Invoke();
        base.DoExecute();
    }
}

public sealed class BuyGoldenFrameCommand() : ARequestCommand(_ => new PlayerGoldFrameBuyRequest())
{
    protected override void OnResponse(Response response)
    {
        if (response.Success) EventBus.Instance?.OnGoldenFrameBought();
    }
}

/// <param name="index">From 1.</param>
public sealed class PlayerRemovePotionCommand(int index) : ARequestCommand(_ => new PlayerPotionKillRequest(index));
public sealed class PlayerSaveDescription(string text) : ARequestCommand(_ => new PlayerSetDescriptionRequest(PlayerTexts.Clean(text)));
public sealed class CompanionLevelUpCommand(Companion companion)
    : ARequestCommand(_ => new PlayerTowerBuyLevelRequest(companion.Class, companion.Level + 1));

public enum TutorialAction { Reset = 0, Disable = 1, Add = 2, Remove = 3 }

/// <summary>Notes which hints the player has seen. The reply writes the model.</summary>
/// <param name="step">From 1.</param>
public sealed class SetTutorialStatusAction(TutorialAction action, int step = 0)
    : ARequestCommand(model => new PlayerTutorialStatusRequest((int)GetStatus(model.Tutorial.Status, action, 1L << (step - 1))))
{
    /// <summary>
    /// An undefined value would reach the last arm of GetStatus and clear a bit as Remove does, so
    /// it is stopped here.
    /// </summary>
    public override bool CanExecute => base.CanExecute && Enum.IsDefined(action);

    protected override void DoExecute()
    {
        if (action == TutorialAction.Reset) HZAnalyticsHelper.TutorialReactivated(GameModel);
        if (action == TutorialAction.Disable) HZAnalyticsHelper.TutorialDeactivated(GameModel, step);
        base.DoExecute();
    }

    /// <summary>
    /// Step n has bit n - 1. Adding step 2 to status 5 gives 5 | 2 = 7, and removing step 3 from 7
    /// gives 7 &amp; ~4 = 3. Reset and Disable ignore the bit, so the default step 0 does not
    /// matter for them.
    /// </summary>
    private static long GetStatus(long status, TutorialAction action, long bit) => action switch
    {
        TutorialAction.Reset => 0,
        TutorialAction.Disable => Tutorial.AllTutorialsCompletetd,
        TutorialAction.Add => status | bit,
        _ => status & ~bit,
    };
}
