/*
 * Moves about in the guild screens once a way has opened them. The tabs, the coat of arms and the
 * member list are reached through the open screen and are passed over when it is missing; the
 * other guild is looked up in the model instead.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

internal static class TourGuild
{
    /// <summary>
    /// Tabs count from 0: TourStops uses 1 for the skills and 2 for the pets. An open screen
    /// without tabs makes First throw.
    /// </summary>
    public static void ShowTab(int tab) => GuildInfoScreen.Current?.Node.GetAllBelow<Tabs>().First().Tab = tab;

    public static void Paint() => GuildInfoScreen.Current?.OnCOAClicked();

    /// <summary>
    /// Clicks the second row, since ElementAt counts from 0; a list with fewer than two members
    /// throws.
    /// </summary>
    public static void LookAtMember() =>
        ScreenManager.Instance!.CurrentScreen?.GetSubScreen<GuildMemberListScreen>(ScreenType.GuildMemberList)?.Node.GetAllBelow<MemberItem>()
            .ElementAt(1).OnClick();

    public static void LookAtOther()
    {
        var guilds = GameModelManager.CurrentGameModel.Guilds;
        // Takes the guild numbered next after the hero's own, for example 8 when his is 7.
        long id = guilds.OwnGuildID + 1;
        // A guild already at hand is opened here; otherwise Open has been handed over as the
        // callback of the lookup.
        if (guilds.TryGetGuild(id, Open, out var guild)) Open(guild);

        static void Open(Guild? other) => new OpenGuildCommand(other, showMembers: true).Execute();
    }
}
