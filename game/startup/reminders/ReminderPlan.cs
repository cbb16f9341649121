namespace VantorGames.HarnockAndZindle.Startup;

public enum NotificationType
{
    Adventure = 1, CityGuard = 2, FortressBuildingFinished = 4, UnderworldBuildingFinished = 5, UnitsFinished = 6, GemstoneFinished = 7,
    StoneFinished = 8, WoodFinished = 9, GoldFinished = 10, SoulsFinished = 11, ServerStarted = 12,
}

/// <param name="Time">When it is due, in server time.</param>
public readonly record struct Notification(NotificationType Type, long Time, string Title, string Content);

/// <summary>All that will be ready while the player is away.</summary>
public static class ReminderPlan
{
    private const int HourInSeconds = 3600;

    private static readonly Dictionary<NotificationType, string> Texts = new()
    {
        [NotificationType.Adventure] = "quest_finished", [NotificationType.CityGuard] = "work_finished",
        [NotificationType.FortressBuildingFinished] = "fortress_building_finished", [NotificationType.UnitsFinished] = "fortress_units_finished",
        [NotificationType.GemstoneFinished] = "fortress_gemstone_finished", [NotificationType.StoneFinished] = "fortress_stone_finished",
        [NotificationType.WoodFinished] = "fortress_wood_finished", [NotificationType.UnderworldBuildingFinished] = "underworld_building_finished",
        [NotificationType.GoldFinished] = "underworld_gold_finished", [NotificationType.SoulsFinished] = "underworld_souls_finished",
        [NotificationType.ServerStarted] = "serverstart",
    };

    public static List<Notification> Make(GameModel model)
    {
        double now = model.Server.EstimatedServerTime;
        var due = Action(model).Concat(Fortress(model, now)).Concat(Underworld(model, now));
        if (model.Server is { IsConnected: true, IsPreLaunch: true } server)
            due = due.Append((NotificationType.ServerStarted, server.ServerStartTime));
        return [.. from entry in due where entry.Time >= now + 1 select Write(model, entry.Type, (long)entry.Time)];
    }

    private static IEnumerable<(NotificationType Type, double Time)> Action(GameModel model)
    {
        var state = model.GameStateMachine;
        if (state.ActionStatus == ActionStatus.Working) yield return (NotificationType.CityGuard, state.ActionEndTime);
        else if (state.ActionStatus == ActionStatus.Questing) yield return (NotificationType.Adventure, state.ActionEndTime);
    }

    private static IEnumerable<(NotificationType Type, double Time)> Fortress(GameModel model, double now)
    {
        if (model.Fortresses.Own is not { HasBuildings: true } fortress) yield break;
        var purse = model.Ressources;
        if (fortress.IsBuilding) yield return (NotificationType.FortressBuildingFinished, fortress.BuildFinishTime);
        if (fortress.IsHarvestingGems) yield return (NotificationType.GemstoneFinished, fortress.GemstoneFinishTime);
        if (purse.Stone < fortress.StoneMax)
            yield return (NotificationType.StoneFinished, WhenFull(now, fortress.StoneInStoreCalculated, fortress.StoneInStoreMax,
                fortress.StonePerHour));
        if (purse.Wood < fortress.WoodMax)
            yield return (NotificationType.WoodFinished, WhenFull(now, fortress.WoodInStoreCalculated, fortress.WoodInStoreMax,
                fortress.WoodPerHour));
        (bool IsTraining, int InQueue)[] units =
            [(fortress.IsTrainingSoldiers, fortress.SoldiersInQueue), (fortress.IsTrainingMages, fortress.MagesInQueue), (fortress.IsTrainingArchers,
                fortress.ArchersInQueue)];
        for (int i = 0; i < units.Length; i++)
            if (units[i].IsTraining)
                yield return (NotificationType.UnitsFinished,
                    fortress.UnitsBuildFinishTime[i] + fortress.UnitPrices[i].Time * Math.Max(units[i].InQueue - 1, 0));
    }

    private static IEnumerable<(NotificationType Type, double Time)> Underworld(GameModel model, double now)
    {
        var underworld = model.Underworld;
        if (underworld.IsBuilding) yield return (NotificationType.UnderworldBuildingFinished, underworld.BuildFinishTime);
        yield return (NotificationType.GoldFinished, WhenFull(now, underworld.GoldInStoreCalculated, underworld.GoldInStoreMax,
            underworld.GoldPerHour));
        if (model.Ressources.Souls < underworld.SoulsMax)
            yield return (NotificationType.SoulsFinished, WhenFull(now, underworld.SoulsInStoreCalculated, underworld.SoulsInStoreMax,
                underworld.SoulsPerHour));
    }

    /// <summary>Never, when it is full already or nothing comes in.</summary>
    private static double WhenFull(double now, long stored, long max, long perHour) =>
        stored < max && perHour > 0 ? Math.Floor(now + (double)(max - stored) / perHour * HourInSeconds) : 0;

    private static Notification Write(GameModel model, NotificationType type, long time)
    {
        string[] values = type switch
        {
            NotificationType.StoneFinished when model.Fortresses.Own is { } fortress =>
                [Math.Min(fortress.GetStoneInStoreCalculated(time), fortress.StoneMax - model.Ressources.Stone).ToNumberString()],
            NotificationType.WoodFinished when model.Fortresses.Own is { } fortress =>
                [Math.Min(fortress.GetWoodInStoreCalculated(time), fortress.WoodMax - model.Ressources.Wood).ToNumberString()],
            NotificationType.ServerStarted => [WorldSelectLocaHelper.GetLocalizedWorldName(model.Server.CurrentServerDomain)],
            _ => [],
        };
        string world = WorldSelectLocaHelper.GetShortWorldName(model.Server.CurrentServerDomain, out string country).Replace("#", "");
        if (country is not ("" or "net")) world = $"{country.ToUpperInvariant()} {world}";
        return new(type, time, $"{model.Players.Own.Name}@{world}: {LocaProvider.Localize($"push_title_{Texts[type]}")}",
            LocaProvider.Localize($"push_text_{Texts[type]}", values));
    }
}
