/*
 * Formats the waiting times of the model and adds, where it applies, how they can be skipped. Most
 * methods hand their seconds to GetLocalizedDuration, which knows only the mushroom hint; the
 * current action has its own method, since an hourglass may serve there as well.
 */
namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>How long the player still waits, and with what he could skip it.</summary>
public static class DurationLocaHelper
{
    public static string GetLocalizedDuration(double seconds, bool showMushroom)
    {
        string duration = Localize(seconds);
        // Below one second the duration is cut to zero whole seconds, so there is nothing left to
        // skip and the hint is dropped.
        return showMushroom && seconds >= 1 ? LocaProvider.Localize("nav_mushroom_time_hint", duration) : duration;
    }

    public static string GetLocalizedArenaDuration(GameModel model) => GetLocalizedDuration(model.Arena.SecondsLeft, showMushroom: true);
    public static string GetLocalizedDungeonDuration(GameModel model) => GetLocalizedDuration(model.Dungeons.SecondsLeft, showMushroom: true);
    public static string GetLocalizedPetDungeonDuration(GameModel model) => GetLocalizedDuration(model.Dungeons.SecondsLeftPet, showMushroom: true);
    public static string GetLocalizedGuildDuration(GameModel model) =>
        GetLocalizedDuration(model.Players.Own.HydraFightSecondsLeft, showMushroom: true);
    /// <summary>
    /// Asks for no hint, so the mount shows its bare time.
    /// </summary>
    public static string GetLocalizedMountDuration(GameModel model) => GetLocalizedDuration(model.Players.Own.MountSecondsLeft, showMushroom: false);

    public static string GetLocalizedActionDuration(GameModel model)
    {
        double seconds = model.GameStateMachine.ActionSecondsLeft;
        string duration = Localize(seconds), mushroom = ResourceLocaHelper.Icon("mushroom", 4), hourglass = ResourceLocaHelper.Icon("hourglass", 1);
        // Skipping is offered only on a quest with at least a second left. Other actions show the
        // bare time.
        if (seconds < 1 || model.GameStateMachine.ActionStatus != ActionStatus.Questing) return duration;
        // The first flag stands for the hourglass, the second for the mushroom. With only the
        // first set, the text and icon of the hourglass appear; with neither, the time stands
        // alone.
        return (model.Ressources.CanSkipJourney, model.Server.SkipAllow) switch
        {
            (true, true) => $"{LocaProvider.Localize("nav_mushroom_or_hourglass_time", duration)} {mushroom} / {hourglass}",
            (true, false) => $"{LocaProvider.Localize("nav_hourglass_time", duration)} {hourglass}",
            (false, true) => $"{mushroom} {LocaProvider.Localize("nav_mushroom_time", duration)}",
            _ => duration,
        };
    }

    /// <summary>What ends first.</summary>
    public static string GetLocalizedTempDuration(IEnumerable<long> timeLefts) => Localize(timeLefts.DefaultIfEmpty().Min());

    /// <summary>
    /// The cast cuts fractions off and does not round: 59.9 seconds are shown as 59.
    /// </summary>
    private static string Localize(double seconds) => TimeLocaHelper.LocalizeDuration((long)seconds);
}
