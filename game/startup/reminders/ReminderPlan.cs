/*
 * Works out from the model which reminders are worth scheduling and when each is due. Make joins
 * the lists of Action, Fortress and Underworld, adds the test and world-opening entries where they
 * apply, and keeps only what lies ahead. The three sources are lazy and run when Make builds its
 * list. A time of 0 stands for never and falls out in that last step, so the sources need not
 * filter it themselves.
 */
namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>All that will be ready while the player is away.</summary>
public static class ReminderPlan
{
    private const int TestSeconds = 30;

    /// <summary>With the server time at which each is due.</summary>
    public static List<(NotificationType Type, long Time)> Make(GameModel model, bool withTest = false)
    {
        // Read once, so that the computed times and the final filter use the same moment.
        double now = model.Server.EstimatedServerTime;
        var due = Action(model).Concat(Fortress(model, now)).Concat(Underworld(model, now));
        if (withTest) due = due.Prepend((NotificationType.Default, now + TestSeconds));
        if (model.Server is { IsConnected: true, IsPreLaunch: true } server)
            due = due.Append((NotificationType.ServerStarted, server.ServerStartTime));
        // The cast cuts off fractions, so an entry due within the current second can end up
        // slightly before now; ScheduleNotification then drops it.
        return [.. from entry in due where entry.Time > now select (entry.Type, (long)entry.Time)];
    }

    private static IEnumerable<(NotificationType Type, double Time)> Action(GameModel model)
    {
        var state = model.GameStateMachine;
        // The hero does one thing at a time, so at most one entry comes from here.
        if (state.ActionStatus == ActionStatus.Working) yield return (NotificationType.CityGuard, state.ActionEndTime);
        else if (state.ActionStatus == ActionStatus.Questing) yield return (NotificationType.Adventure, state.ActionEndTime);
    }

    private static IEnumerable<(NotificationType Type, double Time)> Fortress(GameModel model, double now)
    {
        var (fortress, purse) = (model.Fortresses.Own, model.Ressources);
        if (fortress.IsBuilding) yield return (NotificationType.FortressBuildingFinished, fortress.BuildFinishTime);
        if (fortress.IsHarvestingGems) yield return (NotificationType.GemstoneFinished, fortress.GemstoneFinishTime);
        // With a full purse no more stone could be taken, so there is no reminder. Otherwise
        // WhenFull reckons from the store: 400 of 1000 at 300 an hour is full in two hours.
        if (purse.Stone < fortress.StoneMax)
            yield return (NotificationType.StoneFinished, WhenFull(now, fortress.StoneInStoreCalculated, fortress.StoneInStoreMax,
                fortress.StonePerHour));
        if (purse.Wood < fortress.WoodMax)
            yield return (NotificationType.WoodFinished, WhenFull(now, fortress.WoodInStoreCalculated, fortress.WoodInStoreMax,
                fortress.WoodPerHour));
        (bool IsTraining, int InQueue)[] units =
            [(fortress.IsTrainingSoldiers, fortress.SoldiersInQueue), (fortress.IsTrainingMages, fortress.MagesInQueue), (fortress.IsTrainingArchers,
                fortress.ArchersInQueue)];
        // The row order of soldiers, mages, archers must match the indexes of UnitsBuildFinishTime
        // and UnitPrices. The reminder is for the whole queue: a finish time of 1000, three in the
        // queue and 60 for each unit give 1000 + 2 * 60 = 1120.
        for (int i = 0; i < units.Length; i++)
            if (units[i].IsTraining)
                yield return (NotificationType.UnitsFinished,
                    fortress.UnitsBuildFinishTime.ElementAtOrDefault(i)
                    + fortress.UnitPrices.ElementAtOrDefault(i).Time * Math.Max(units[i].InQueue - 1, 0));
    }

    private static IEnumerable<(NotificationType Type, double Time)> Underworld(GameModel model, double now)
    {
        var underworld = model.Underworld;
        if (underworld.IsBuilding) yield return (NotificationType.UnderworldBuildingFinished, underworld.BuildFinishTime);
        // Unlike souls, gold is not checked against a maximum in the purse; only a full store or
        // no income prevents it.
        yield return (NotificationType.GoldFinished, WhenFull(now, underworld.GoldInStoreCalculated, underworld.GoldInStoreMax,
            underworld.GoldPerHour));
        if (model.Ressources.Souls < underworld.SoulsMax)
            yield return (NotificationType.SoulsFinished, WhenFull(now, underworld.SoulsInStoreCalculated, underworld.SoulsInStoreMax,
                underworld.SoulsPerHour));
    }

    /// <summary>Never, when it is full already or nothing comes in.</summary>
    private static double WhenFull(double now, long stored, long max, long perHour) =>
        stored < max && perHour > 0 ? Math.Floor(now + (double)(max - stored) / perHour * Periods.Hour) : 0;
}
