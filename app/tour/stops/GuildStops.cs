using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

/// <summary>The guild.</summary>
internal static class GuildStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.GuildFound, tour => tour.Drawer(NavigationSection.Guild), Needs.NewHero),
        new(ScreenType.GuildInfo, tour => tour.Drawer(NavigationSection.Guild), Needs.GrownHero)
        {
            Then = tour => tour.Click("guild_tab_skills").Picture("skills").Click("guild_tab_pets").Picture("pets")
                .Upright(tour => tour.Click("guild_tab_portal").Picture("portal"))
                .Click("guild_arms_paint").Picture("arms")
        },
        new(ScreenType.GuildMemberList, tour => tour.Drawer(NavigationSection.Guild).Page(Target.Of<Button>()), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<MemberItem>().Number(2)).Picture("member")
        },
        new(ScreenType.GuildPetSelect,
            tour => tour.Drawer(NavigationSection.Guild).Click("guild_tab_pets").Click("guild_pet_choose"), Needs.GrownHero)
    ];
}
