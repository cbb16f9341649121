namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the player tries his luck at. The screens listen for the outcome.</summary>
public sealed partial class Tavern
{
    /// <summary>What a bet has brought, or nothing when it was refused or lost on the way.</summary>
    public event Action<long?>? GambleResultEvent;
    /// <summary>The toilet gave an item; the backpack slot counts from 0, and -1 is none.</summary>
    public event Action<int>? FlushedEvent;

    /// <param name="value">Tenths of the player's coins, or whole gold.</param>
    public void GambleCoins(long value, bool useAbsolutGoldValue)
    {
        var bet = new TavernGambleCoinsCommand(value, useAbsolutGoldValue);
        bet.GotGambleResultEvent += OnGotGambleResult;
        if (!bet.TryExecute()) OnGotGambleResult(null);
    }

    public void GambleMushrooms(long value, bool allowMoreThanTen)
    {
        var bet = new TavernGambleMushroomsCommand(value, allowMoreThanTen);
        bet.GotResultEvent += OnGotGambleResult;
        if (!bet.TryExecute()) OnGotGambleResult(null);
    }

    public void FlushToilet() => new PlayerToiletFlushRequest { ResponseAction = OnFlushResponse }.Execute();

    private void OnGotGambleResult(long? result) => GambleResultEvent?.Invoke(result);

    private void OnFlushResponse(Response response)
    {
        if (response.Success) FlushedEvent?.Invoke((int)response.Messages.GetValueOrDefault("toilettspawnslot").AsLong() - 1);
    }
}
