namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>
/// A quest or a shift of the city guard begins or ends with it. This device remembers that at once, since the program may be ended at any time.
/// </summary>
public abstract class AActionRequest(string requestName, params object?[] parameters) : ARequest(requestName, parameters)
{
    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success) new SaveActionStateInPrefs().Execute();
    }
}

/// <param name="adventureIndex">The quest's number among those offered.</param>
public sealed class PlayerAdventureStartRequest(int adventureIndex, bool ignoreFullBackpack)
    : AActionRequest("PlayerAdventureStart", adventureIndex, ignoreFullBackpack);
public sealed class PlayerAdventureStopRequest() : AActionRequest("PlayerAdventureStop");

public sealed class PlayerAdventureFinishedRequest(SkipFlag skipFlag = SkipFlag.None) : AActionRequest("PlayerAdventureFinished", skipFlag)
{
    /// <summary>What the world says of the hero may wait until his fight has been shown.</summary>
    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success) GameModel.GameStateMachine.ActionStatus = ActionStatus.None;
        base.OnAfterResponseHandled(response);
    }
}

public sealed class PlayerBeerBuyRequest() : ARequest("PlayerBeerBuy");
public sealed class PlayerCollectDailyQuestRequest() : ARequest("PlayerCollectDailyQuest");

/// <param name="gold">In silver.</param>
public sealed class PlayerGambleGoldRequest(long gold) : ARequest("PlayerGambleGold", gold);
/// <param name="coins">Mushrooms.</param>
public sealed class PlayerGambleCoinsRequest(long coins) : ARequest("PlayerGambleCoins", coins);

public sealed class PlayerToiletOpenWithKeyRequest() : ARequest("PlayerToilettOpenWithKey");
public sealed class PlayerToiletLoadRequest(int sourceArea, int sourceSlot) : AQueuedRequest("PlayerToilettLoad", sourceArea, sourceSlot);
public sealed class PlayerToiletFlushRequest() : ARequest("PlayerToilettFlush");

public sealed class PlayerWorkStartRequest(int hours) : AActionRequest("PlayerWorkStart", hours);
public sealed class PlayerWorkStopRequest() : AActionRequest("PlayerWorkStop");
public sealed class PlayerWorkFinishedRequest() : AActionRequest("PlayerWorkFinished");

public sealed class PlayerOpenCalenderRequest() : ARequest("PlayerOpenCalender");
public sealed class RewardTrackClaimRequest() : ARequest("RewardTrackClaim");

public enum WheelTurnType { LuckyCoins = 0, UseMushroom = 1, FreeTurn = 2 }

public sealed class WheelOfFortuneRequest(WheelTurnType turnType) : ARequest("WheelOfFortune", turnType);

public enum PayType { None = 0, Mushroom = 1, Hourglass = 2 }

/// <summary>Rolls five dice, or goes on with those that lie on the table.</summary>
public sealed class RollDiceRequest : ARequest
{
    private const int Dice = 5;

    /// <summary>The first roll. Hourglasses pay before mushrooms do.</summary>
    public RollDiceRequest(bool isPaid) : this(GetPayType(isPaid), new long[Dice]) { }

    /// <summary>The second roll, or the end of the game after the first.</summary>
    public RollDiceRequest(long[] diceResult) : this(PayType.None, diceResult) { }

    private RollDiceRequest(PayType payType, long[] dice) : base("RollDice", payType, dice[0], dice[1], dice[2], dice[3], dice[4]) { }

    private static PayType GetPayType(bool isPaid) =>
        !isPaid ? PayType.None : GameModelManager.CurrentGameModel.Ressources.HourGlassCount > 0 ? PayType.Hourglass : PayType.Mushroom;
}
