/*
 * Copies tavern messages into model.Tavern and the pay for guard duty into model.GameStateMachine.
 * ResponseHandling finds a row by its message name and calls it with the model, the message and
 * the whole reply. Most rows overwrite one value, but the dice depend on what came before: AddRoll
 * reads the rolls already stored to tell which one has arrived.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>The tavern with its games, and the work of the city guard.</summary>
internal static class TavernResponseHandler
{
    public static MessageTable Messages { get; } = new()
    {
        ["tavernspecial"] = (model, special, _) => model.Tavern.Special = (int)special.AsLong(),
        ["tavernspecialsub"] = (model, events, response) =>
        {
            model.Tavern.SpecialSub = (SpecialSubEvent)events.AsLong();
            // Of the rows here, this one alone also hands the tavern to the response as a dirty
            // model.
            response.AddDirtyModel(model.Tavern);
        },
        ["tavernspecialend"] = (model, end, _) => model.Tavern.SpecialEnd = (int)end.AsLong(),
        ["toilettfull"] = (model, isFull, _) => model.Tavern.ToiletFull = isFull.AsBool(),
        ["toilettspawnslot"] = MessageTable.NotHandled("ToilettSpawnSlot"),
        ["dicestatus"] = (model, dice, _) => AddRoll(model.Tavern, dice.AsLongArray() ?? []),
        ["dicereward"] = (model, reward, _) =>
        {
            // Takes exactly two values. A longer or shorter array leaves the last reward in place.
            if (reward.AsLongArray() is [var type, var amount]) (model.Tavern.DiceRewardType, model.Tavern.DiceRewardAmount) = ((int)type, amount);
        },
        // The gambler's own screen reads how it went.
        ["gamblecoinvalue"] = MessageTable.NotHandled("GambleCoinValue"),
        ["gamblegoldvalue"] = MessageTable.NotHandled("GamGambleGoldValue"),
        ["wheelresult"] = null,
        ["dailyreward"] = null,
        ["wagesperhour"] = (model, wages, _) => model.GameStateMachine.WagesPerHour = wages.AsLong(),
        ["workreward"] = (model, reward, _) => model.GameStateMachine.WorkReward = reward.AsLong(),
    };

    /// <summary>A game has two rolls; the third message begins the next game.</summary>
    private static void AddRoll(Tavern tavern, long[] dice)
    {
        // With [1,2] stored as first roll and no second, [3,4] becomes the second. The next [5,6]
        // finds a second roll, so it becomes the first and the second is emptied. An empty roll
        // counts as no roll: in the place of the second it leaves the game waiting for one.
        if (tavern.DiceStatusFirstRoll.Length == 0 || tavern.DiceStatusSecondRoll.Length > 0)
            (tavern.DiceStatusFirstRoll, tavern.DiceStatusSecondRoll) = (dice, []);
        else tavern.DiceStatusSecondRoll = dice;
    }
}
