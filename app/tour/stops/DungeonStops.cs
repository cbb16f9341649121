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
        new(ScreenType.Dungeons, tour => tour.Enter(DungeonCardType.Light), Needs.GrownHero)
        {
            Then = tour => tour.PointAt(Isle(DungeonType.BlackSkullFortress)).Upright(map => map.Click(Isle(DungeonType.BlackSkullFortress)))
                .Wait(0.5).Picture("locked").PointAt(Isle(DungeonType.GiantMonsters)).Picture("far")
        },
        new(ScreenType.Dungeons, tour => tour.Enter(DungeonCardType.Shadow), Needs.GrownHero) { Variant = "shadow" },
        new(ScreenType.Dungeon, tour => tour.Enter(DungeonCardType.Light).Click(Isle(DungeonType.MagmaStream)).Wait(2), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight").LeaveFight().Wait(1.6).Picture("after")
        },
        Entrance(DungeonCardType.Tower, "tower"), Entrance(DungeonCardType.SinglePortal, "portal"),
        new(ScreenType.PetDungeon, tour => tour.ToPetFights().Click("pets_enter"), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight")
        }
    ];

    public static Visitor Enter(this Visitor tour, DungeonCardType card) =>
        tour.Drawer(NavigationSection.Dungeons).PressUntil(Key.Right, Door(card)).Click(Door(card));

    private static TourStop Entrance(DungeonCardType card, string variant) =>
        new(ScreenType.PreDungeonScreen, tour => tour.Enter(card), Needs.GrownHero)
        {
            Variant = variant, Then = tour => tour.Upright(door => door.Page("dungeon_enter").Wait(1).Picture("inside"))
        };

    private static Target Isle(DungeonType type) => Target.Of<DungeonButton>(button => button.Type == type);

    private static Target Door(DungeonCardType type) =>
        Target.Of<MainButton>().In(Target.Of<DungeonsOverviewCard>(card => card.Type == type && !card.OutOfScreen));
}
