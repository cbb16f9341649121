using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

/// <summary>The classic dungeons and the legendary one.</summary>
internal static class DungeonStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.DungeonsOverview, tour => tour.Drawer(NavigationSection.Dungeons), Needs.GrownHero)
        {
            Then = tour => tour.PressUntil(Key.Right, Door(DungeonCardType.Twister)).Picture("further")
        },
        new(ScreenType.Dungeons, tour => tour.Enter(DungeonCardType.Light), Needs.GrownHero),
        new(ScreenType.Dungeon, tour => tour.Enter(DungeonCardType.Shadow).Upright(map => map.Click(Target.Of<DungeonButton>())), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight").LeaveFight().Wait(1.6).Picture("after")
        },
        // Upright, their cards lead straight to the next enemy.
        new(ScreenType.PreDungeonScreen, tour => tour.Enter(DungeonCardType.Tower), Needs.GrownHero) { Variant = "tower", IsOn = TourStop.Wide },
        new(ScreenType.PreDungeonScreen, tour => tour.Enter(DungeonCardType.SinglePortal), Needs.GrownHero)
        {
            Variant = "portal", IsOn = TourStop.Wide
        },
        new(ScreenType.PetDungeon, tour => tour.ToPetFights().Click("pets_enter"), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight")
        }
    ];

    public static Visitor Enter(this Visitor tour, DungeonCardType card) =>
        tour.Drawer(NavigationSection.Dungeons).PressUntil(Key.Right, Door(card)).Click(Door(card));

    private static Target Door(DungeonCardType type) =>
        Target.Of<MainButton>().In(Target.Of<DungeonsOverviewCard>(card => card.Type == type && !card.OutOfScreen));
}
