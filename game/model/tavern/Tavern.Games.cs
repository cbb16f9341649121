namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the player tries his luck at. The screens listen for the outcome.</summary>
public sealed partial class Tavern
{
    private const int CoinsPerGold = 100;
    private const int SafeMushroomStake = 10;

    /// <summary>What a bet has brought, or nothing when it was refused or lost on the way.</summary>
    public event Action<long?>? GambleResultEvent;
    /// <summary>The toilet gave an item; the backpack slot counts from 0, and -1 is none.</summary>
    public event Action<int>? FlushedEvent;

    /// <param name="value">Tenths of the player's coins, or whole gold.</param>
    public void GambleCoins(long value, bool useAbsolutGoldValue)
    {
        long owned = Root.Ressources.Coins;
        long stake = useAbsolutGoldValue ? value * CoinsPerGold : PriceCalculations.SilverCoinDonateAmount(owned, value);
        Bet(stake > 0 && stake <= owned ? new PlayerGambleGoldRequest(stake) : null);
    }

    public void GambleMushrooms(long value, bool allowMoreThanTen)
    {
        long stake = Math.Min(value, Root.Ressources.Mushrooms);
        Bet(stake > 0 && (stake <= SafeMushroomStake || allowMoreThanTen) ? new PlayerGambleCoinsRequest(stake) : null);
    }

    public void FlushToilet() => new PlayerToiletFlushRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) FlushedEvent?.Invoke((int)response.Messages.GetValueOrDefault("toilettspawnslot").AsLong() - 1);
        },
    }.Execute();

    private void Bet(ARequest? request)
    {
        if (request == null)
        {
            GambleResultEvent?.Invoke(null);
            return;
        }
        request.ResponseAction = response => GambleResultEvent?.Invoke(
            response.TryGetMessage("gamblecoinvalue", out var result) || response.TryGetMessage("gamblegoldvalue", out result)
                ? result.AsLong() : null);
        request.Execute();
    }
}
