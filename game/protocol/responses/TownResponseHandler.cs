/*
 * Copies the messages of several town features into their own parts of the model, and passes
 * rewards and payments on to the EventBus. ResponseHandling picks the row by message name. Lists
 * arrive as flat number arrays, which SetCalendar cuts into pairs and SetRewards into triples,
 * each replacing what was stored before. Track differs from the rest: it runs a command and can
 * end the wait for a payment.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Calendar, reward track, blacksmith, witch, arena and payments.</summary>
internal static class TownResponseHandler
{
    public static MessageTable Messages { get; } = new()
    {
        ["calenderreward"] = (model, _, response) =>
        {
            // Reads the text of the reply, not the typed message, and cuts it at the slashes:
            // "3/250" gives type 3 and value 250. With fewer than two parts the last reward stays.
            if (response.GetContent("calenderreward").Split('/') is not [var type, var value, ..]) return;
            model.Calendar.LastRewardType = (CalendarRewardType)WireNumber.Whole(type);
            model.Calendar.LastRewardValue = WireNumber.Whole(value);
        },
        ["calenderinfo"] = SetCalendar,
        ["rewardtrack"] = (model, track, _) =>
        {
            // Opening time, closing time and type are set together or, with fewer than three
            // values, not at all.
            if (track.AsLongArray() is not [var open, var close, var type, ..]) return;
            (model.RewardTrack.OpenTime, model.RewardTrack.CloseTime, model.RewardTrack.RewardTrackType) = (open, close, (RewardTrackType)type);
        },
        ["rewardpreview"] = SetRewards,
        ["reward"] = (_, reward, _) => EventBus.Instance?.OnRewardReceived(reward.AsLongArray() ?? []),
        ["smith"] = (model, counts, _) =>
        {
            if (counts.AsLongArray() is [var today, var date, ..])
                (model.Blacksmith.SmithSpendCountToday, model.Blacksmith.SmithDateLastSpend) = (today, date);
        },
        ["maxupgradelevel"] = (model, level, _) => model.Blacksmith.MaxUpgradeLevel = (int)level.AsLong(),
        ["witch"] = MessageTable.Complex(isOwn: true),
        ["idle"] = MessageTable.Complex(isOwn: true),
        ["arenarank"] = null,
        ["tracking"] = Track,
    };

    private static void SetCalendar(GameModel model, ADataType message, Response response)
    {
        long[] values = message.AsLongArray() ?? [];
        // An odd count is logged but does not stop the update: of five values the first four give
        // two rewards and the last is dropped.
        if (values.Length % 2 != 0) Log.Error("calenderinfo must have a multiple of 2 value");
        model.Calendar.RewardInfo =
            [.. from pair in values.Chunk(2) where pair.Length == 2 select new CalendarReward((CalendarRewardType)pair[0], (int)pair[1])];
    }

    private static void SetRewards(GameModel model, ADataType message, Response response)
    {
        var rewards = model.RewardTrack.Rewards;
        // The list is emptied in place before reading, so a message without an array leaves it
        // empty.
        rewards.Clear();
        // Seven values give two rewards. The seventh, an incomplete triple, is dropped without a
        // log line.
        foreach (long[] reward in (message.AsLongArray() ?? []).Chunk(3))
            if (reward is [var type, var identifier, var points])
                rewards.Add(new RewardTrackReward((RewardTrackRewardType)type, (int)identifier, (int)points));
    }

    private static void Track(GameModel model, ADataType message, Response response)
    {
        string tracked = message.AsString() ?? "";
        // The command gets the text of each tracking message, whether or not it speaks of a
        // payment.
        new TrackingCommand { TrackingEvent = tracked }.Execute();
        if (!tracked.Contains("payment_done", StringComparison.Ordinal)) return;
        Log.Info("PAYMENT: Payment done");
        // These two flags are set before the look at the shop, so they also change when the player
        // has closed it. Only the success event needs the open screen, and a missing ScreenManager
        // counts as closed.
        PollingSystem.WaitingForPaymentResponse = false;
        model.Payment.ForceCatalogUpdate = true;
        if (ScreenManager.Instance?.IsOpen(ScreenType.InAppPurchase) != true) return;
        Log.Info("PAYMENT: Payment Succeeded and Shop is still open");
        EventBus.Instance?.OnPaymentSuccess("");
    }
}
