/*
 * Joins the stops of the groups into one list, group after group as written, and ends with a
 * single dialog stop of its own.
 */
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>The way to every screen, in the order in which the tour visits them.</summary>
internal static class TourStops
{
    /// <summary>
    /// Built once, on first use of the class. A group that is not spread here has no place in the
    /// list.
    /// </summary>
    public static IReadOnlyList<TourStop> All { get; } =
    [
        .. AccountStops.All,
        .. TownStops.All,
        .. CharacterStops.All,
        .. FightStops.All,
        .. DungeonStops.All,
        .. DoorStops.All,
        .. RoomStops.All,
        .. LegendaryRunStops.All,
        .. GuildStops.All,
        .. TournamentStops.All,
        .. FortressStops.All,
        .. PetStops.All,
        .. NestStops.All,
        .. PastimeStops.All,
        .. ShopStops.All,
        new(ScreenType.Dialog, tour => tour.Drawer(NavigationSection.Stable).Click(Target.Of<MainButton>())) { Until = OpensAt.Pets }
    ];
}
