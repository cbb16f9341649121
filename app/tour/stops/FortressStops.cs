using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

/// <summary>The fortress and the underworld.</summary>
internal static class FortressStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.Fortress, tour => tour.ToFortress(), Needs.GrownHero),
        new(ScreenType.FortressBuildingInfoDialog, tour => tour.ToFortress().Click(Building(BuildingType.Barracks)), Needs.GrownHero)
        {
            Then = tour => tour.Click("improve").Picture("site").Click(Building(BuildingType.Barracks)).Picture("begun")
        },
        new(ScreenType.FortressTrainUnitsDialog, tour => tour.ToFortress().Click(Target.Of<Button>().In<UnitBar>()), Needs.GrownHero),
        new(ScreenType.FortressUnitUpgradeDialog, tour => tour.ToFortress().Click("fort_open_smithy"), Needs.GrownHero),
        new(ScreenType.MineSearchDialog, tour => tour.ToFortress().Click("fort_open_mine", inBar: IconProvider.SearchGemIcon), Needs.GrownHero)
        {
            Then = tour => tour.Click("fort_start_search").Picture("begun")
        },
        new(ScreenType.HallOfKnightsDialog, tour => tour.ToFortress().Click("fort_open_hall"), Needs.GrownHero),
        new(ScreenType.SecretResourceDepotDialog,
            tour => tour.ToFortress().Click(Building(BuildingType.Treasury)).Click("fort_secret_resource_depot_title"), Needs.GrownHero),
        new(ScreenType.FortressAttack, tour => tour.ToFortress().Click("fort_attack", inBar: IconProvider.FortressAttackIcon), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<Slider>()).Picture("soldiers")
        }
    ];

    private static Visitor ToFortress(this Visitor tour) => tour.Drawer(NavigationSection.Fortress);

    private static Target Building(BuildingType type) => Target.Of<BuildingComponent>(building => building.BuildingType == type);
}
