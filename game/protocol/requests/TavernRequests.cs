namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <param name="adventureIndex">The quest's number among those offered.</param>
public sealed class PlayerAdventureStartRequest(int adventureIndex, bool ignoreFullBackpack)
    : ARequest("PlayerAdventureStart", adventureIndex, ignoreFullBackpack);
public sealed class PlayerAdventureStopRequest() : ARequest("PlayerAdventureStop");
public sealed class PlayerAdventureFinishedRequest(SkipFlag skipFlag = SkipFlag.None) : ARequest("PlayerAdventureFinished", skipFlag);
public sealed class PlayerBeerBuyRequest() : ARequest("PlayerBeerBuy");
public sealed class PlayerCollectDailyQuestRequest() : ARequest("PlayerCollectDailyQuest");

/// <param name="gold">In silver.</param>
public sealed class PlayerGambleGoldRequest(long gold) : ARequest("PlayerGambleGold", gold);
/// <param name="coins">Mushrooms.</param>
public sealed class PlayerGambleCoinsRequest(long coins) : ARequest("PlayerGambleCoins", coins);

public sealed class PlayerToiletOpenWithKeyRequest() : ARequest("PlayerToilettOpenWithKey");
public sealed class PlayerToiletLoadRequest(int sourceArea, int sourceSlot) : ARequest("PlayerToilettLoad", sourceArea, sourceSlot);
public sealed class PlayerToiletFlushRequest() : ARequest("PlayerToilettFlush");

public sealed class PlayerWorkStartRequest(int hours) : ARequest("PlayerWorkStart", hours);
public sealed class PlayerWorkStopRequest() : ARequest("PlayerWorkStop");
public sealed class PlayerWorkFinishedRequest() : ARequest("PlayerWorkFinished");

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
