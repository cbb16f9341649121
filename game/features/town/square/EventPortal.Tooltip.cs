/*
 * Puts together the texts of the portal's tooltip. Describe takes the first case that holds: the
 * dungeon, a running tournament, one to come, one with rewards to claim, and otherwise a general
 * text. The dungeon therefore hides the tournament when both are on.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The portal's tooltip: what is on, and for how long.</summary>
internal sealed partial class EventPortal
{
    public static string GetGuildTournamentClaimStatusText(GuildTournament tournament) => tournament.CanClaimFinalReward
        ? $"{Localize("gt_can_claim")}\n{WithTime("claimable_for", tournament.SecondsLeftClaiming)}"
        : Localize("gt_no_claim");

    /// <summary>
    /// A time already past counts as 0, and fractions are cut off: 59.9 seconds become 59.
    /// </summary>
    public static string WithTime(string textID, double seconds) => Localize(textID, TimeLocaHelper.LocalizeDuration((long)Math.Max(0, seconds)));

    private static string Describe(GameModel model)
    {
        var tournament = model.GuildTournament;
        return LeadsToDungeon(model) ? Titled("dot_title", DescribeDungeon(model))
            : tournament.IsActive ? Titled("event_name_gt", WithTime("gt_available", tournament.SecondsLeft))
            : tournament.StartTime > model.Server.EstimatedServerTime ? Titled("event_name_gt", WithTime("gt_coming_soon", tournament.SecondsLeft))
            : tournament.IsInClaimPhase ? Titled("gt_end_dialog_title", GetGuildTournamentClaimStatusText(tournament))
            : Localize("town_popup_portal");

        static string Titled(string titleID, string text) => $"{Localize(titleID).MakeWhite()}\n{text}";
    }

    /// <summary>
    /// With less than one second left, say 0.5, the text changes from the time to play to the time
    /// to claim, which includes the grace period.
    /// </summary>
    private static string DescribeDungeon(GameModel model) => Localize(DotTools.GetSubtitleTextID(model)).Colorize(DotTools.SubtitleColor) + "\n"
        + (model.Dungeons.DotSecondsLeft >= 1
            ? WithTime("dot_available", model.Dungeons.DotSecondsLeft)
            : WithTime("claimable_for", model.Dungeons.DotSecondsLeftWithGracePeriod));
}
