namespace VantorGames.HarnockAndZindle.Common.Network.Requests;

/// <param name="index">The building's number, from 1.</param>
public sealed class IdleIncreaseRequest(int index, int amount) : ARequest("IdleIncrease", index, amount);
/// <param name="index">The offer's number, from 1.</param>
public sealed class IdleMerchantBuyRequest(int index, MerchantItemType itemType, long coins) : ARequest("IdleMercantBuy", index, itemType, coins);
public sealed class IdleCheatRequest(int mode) : ARequest("IdleCheat", mode);

/// <summary>Starts over with more runes.</summary>
public sealed class IdlePrestigeRequest(bool useCoins) : ARequest("IdlePrestige", useCoins)
{
    public Action? SuccessAction { get; set; }

    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success) SuccessAction?.Invoke();
    }
}
