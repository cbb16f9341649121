/*
 * Copies an idle game message onto the model's ArenaManager and marks it as dirty. Single values
 * fall back to the current one when null, while arrays are merged through AddDelta with the ones
 * already stored. Join does this for the arrays of doubles, namely the income per cycle and the
 * four price lists.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class idlesaveDataType
{
    public override void Handle(GameModel model, Response response)
    {
        var idle = model.ArenaManager;
        idle.FileOffset = fileoffset ?? idle.FileOffset;
        // The ID is only stored; it does not choose which object is written to.
        idle.PlayerID = playerid ?? idle.PlayerID;
        idle.RuneCount = prestigecount ?? idle.RuneCount;
        idle.Level = idle.Level.AddDelta(level);
        idle.MoneyPerCycle = Join(idle.MoneyPerCycle, moneypercycle);
        // The timers arrive as doubles but are kept as whole numbers. The cast cuts off the
        // fraction, so 12.9 becomes 12.
        idle.TimerStart = idle.TimerStart.AddDelta(timerstart, static (double time) => (long)time);
        idle.TimerEnd = idle.TimerEnd.AddDelta(timerend, static (double time) => (long)time);
        idle.SpeedUpgrade = idle.SpeedUpgrade.AddDelta(upgradefactorspeed);
        idle.MoneyUpgrade = idle.MoneyUpgrade.AddDelta(upgradefactormoney);
        idle.MerchantNextAppear = travelingmercantnextappear ?? idle.MerchantNextAppear;
        idle.MerchantOfferValidUntil = travelingmercantoffervaliduntil ?? idle.MerchantOfferValidUntil;
        // Item numbers go through a mapping method instead of a plain cast, unlike the enums that
        // other messages cast directly.
        idle.MerchantItems = idle.MerchantItems.AddDelta<MerchantItemType, long>(travelingmercantitem, ModelEnumExtensions.ToMerchantItemType);
        idle.MerchantItemPrices = idle.MerchantItemPrices.AddDelta(travelingmercantitemprice);
        idle.TimerLastCollected = timerlastcollected ?? idle.TimerLastCollected;
        idle.Money = money ?? idle.Money;
        idle.MoneyTotalGained = moneytotalgained ?? idle.MoneyTotalGained;
        idle.MoneyGainedThisSession = moneygainedthissession ?? idle.MoneyGainedThisSession;
        idle.RunesGainedWhenUpgradingNow = runesgainedwhenupgradingnow ?? idle.RunesGainedWhenUpgradingNow;
        idle.RunesTotal = runestotal ?? idle.RunesTotal;
        idle.BuildingTenBoost = buildingtenboost ?? idle.BuildingTenBoost;
        idle.PriceNext1 = Join(idle.PriceNext1, pricenext1);
        idle.PriceNext10 = Join(idle.PriceNext10, pricenext10);
        idle.PriceNext25 = Join(idle.PriceNext25, pricenext25);
        idle.PriceNext100 = Join(idle.PriceNext100, pricenext100);
        response.AddDirtyModel(idle);
    }

    /// <summary>
    /// The converter returns the value as it is, so money and prices keep their fractions, in
    /// contrast to the timers.
    /// </summary>
    private static double[] Join(double[] old, double?[]? sent) => old.AddDelta(sent, static value => value);
}
