/*
 * Lists the stops at which a tour opens the fortress, the underworld and their dialogs. A stop
 * pairs a screen type with a route of chained steps that leads there and a level or need that the
 * hero must meet; a Then carries on from the opened screen and takes further pictures. The private
 * extension methods below are the shared pieces of those routes, and each returns the Visitor so
 * that the next step can follow. EmptyHill and Dig change the hero's state and stand before the
 * navigation, so that the screens open on the state they leave behind.
 */
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The fortress and the underworld.</summary>
internal static class FortressStops
{
    /// <summary>
    /// The routes are lambdas that run later, but the levels are worked out while this array is
    /// being initialised. LevelOf takes the first level, from OpensAt.Fortress upwards, whose
    /// fortress size reaches what the building needs. If none of the HeroStart.Grown levels it
    /// tries did, First would throw and the class could not be used at all.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Fortress, tour => tour.ToFortress(), OpensAt.Fortress),
        new(ScreenType.Fortress, tour => tour.ToFortress(), OpensAt.Underworld)
        {
            Variant = "fog", Date = new(2026, 10, 31, 12, 0, 0, TimeSpan.Zero),
            Then = tour => tour.GoDown().Picture("below")
        },
        new(ScreenType.Fortress, tour => tour.EmptyHill().ToFortress(), OpensAt.Fortress)
        {
            Variant = "new",
            Then = tour => tour.Click(Building(BuildingType.Fortress)).Picture("plan").Click("build").Picture("begun")
        },
        new(ScreenType.FortressBuildingInfoDialog, tour => tour.ToFortress().Click(Building(BuildingType.Fortress)), OpensAt.Fortress)
        {
            // The order matters. The improvement of the fortress is begun first, so the treasury
            // can be pictured as hindered while that work is under way. Escape closes one dialog
            // before the next building is clicked, and finish_paid is clicked twice because the
            // first click leads to the confirmation.
            Then = tour => tour.Click("improve").Picture("site").Click(Building(BuildingType.Fortress)).Picture("begun")
                .Press(Key.Escape).Click(Building(BuildingType.Treasury)).Picture("hindered")
                .Press(Key.Escape).Click(Building(BuildingType.Fortress)).Click("finish_paid").Picture("confirm")
                .Click("finish_paid").Picture("protected")
        },
        new(ScreenType.FortressTrainUnitsDialog, tour => tour.ToFortress().Click(Target.Of<Button>().In<UnitBar>()), LevelOf(BuildingType.Barracks))
        {
            // Time passes between the order and the picture, so the training is caught in progress
            // and not at its very start.
            Then = tour => tour.Click("fort_train").Wait(100).Picture("begun")
        },
        new(ScreenType.FortressUnitUpgradeDialog, tour => tour.ToFortress().Click("fort_open_smithy"), LevelOf(BuildingType.MagesTower)),
        new(ScreenType.MineSearchDialog, tour => tour.ToFortress().ToMine(), LevelOf(BuildingType.GemMine))
        {
            Then = tour => tour.Click("fort_start_search").ToMine().Picture("begun").Click("fort_stop_search").Picture("question")
        },
        new(ScreenType.HallOfKnightsDialog, tour => tour.ToFortress().Click("fort_open_hall"), OpensAt.Fortress),
        new(ScreenType.SecretResourceDepotDialog,
            tour => tour.ToFortress().Click(Building(BuildingType.Treasury)).Click("fort_secret_resource_depot_title"),
            LevelOf(BuildingType.Treasury))
        {
            Then = tour => tour.Click(Target.Of<Field>()).Type("4500").Picture("typed")
        },
        new(ScreenType.FortressAttack, tour => tour.ToFortress().Click("fort_attack", inBar: IconProvider.FortressAttackIcon),
            LevelOf(BuildingType.Barracks))
        {
            Then = tour => tour.Click(Target.Of<AmountSlider>()).Picture("soldiers").Arrange(hero => hero.NextEnemyID = 0).Picture("nobody")
        },
        new(ScreenType.Fight,
            tour => tour.ToFortress().Click("fort_attack", inBar: IconProvider.FortressAttackIcon).Click(Target.Of<AmountSlider>())
                .Click(Target.Of<MainButton>()), LevelOf(BuildingType.Barracks))
        {
            Variant = "siege", Then = tour => tour.Click("fight_next").Wait(1.5).Picture("next").ToResult().Picture("end")
        },
        new(ScreenType.Underworld, tour => tour.ToUnderworld(), Needs.GrownHero)
        {
            Then = tour => tour.Click("underworld_lure", inBar: IconProvider.LureIcon).WaitFor(ScreenType.PvPPrefightDialog).Picture("lure")
                .Click("prefight_find_hero").WaitFor(ScreenType.HallOfFame).Picture("choice")
                .Upright(page => page.Click(Target.Of<HeroRankView>().Number(7)).Picture("chosen"))
                .Click("underworld_lure").Picture("question")
        },
        new(ScreenType.Underworld, tour => tour.Dig(heart: 1, others: 0).ToUnderworld(), OpensAt.Underworld) { Variant = "new" },
        new(ScreenType.Underworld, tour => tour.Dig(heart: 15, others: 15).ToUnderworld(), OpensAt.Underworld)
        {
            Variant = "finished",
            Then = tour => tour.Click(Building(UnderworldBuildingType.TrollBlock)).Picture("building")
        },
        new(ScreenType.UnderworldBuildingInfoDialog,
            tour => tour.Dig(heart: 9, others: 7).ToUnderworld().Click(Building(UnderworldBuildingType.TimeMachine)), Needs.GrownHero)
        {
            // Work on the time machine has to start before the heart is opened, or there would be
            // nothing to hinder it. Each Escape closes the dialog that would otherwise still be
            // open when the next building is clicked.
            Then = tour => tour.Click("improve").Click(Building(UnderworldBuildingType.TimeMachine)).Picture("begun")
                .Press(Key.Escape).Click(Building(UnderworldBuildingType.HeartOfDarkness)).Picture("hindered")
                .Press(Key.Escape).Click(Building(UnderworldBuildingType.Keeper)).Picture("keeper")
        },
        new(ScreenType.UnderworldUnitDialog, tour => tour.ToUnderworld().Click(Target.Of<Button>().In<GuardBar>()), OpensAt.Underworld)
    ];

    /// <summary>The level at which a ready-made hero has it.</summary>
    public static int LevelOf(BuildingType building) => Enumerable.Range(OpensAt.Fortress, HeroStart.Grown)
        .First(level => Crowd.GetFortressSize(level) >= FortressWorks.GetNeededLevel(building, level: 0));

    /// <summary>
    /// Works through the navigation drawer, so it does not matter which section was open before.
    /// </summary>
    private static Visitor ToFortress(this Visitor tour) => tour.Drawer(NavigationSection.Fortress);
    /// <summary>
    /// Does not navigate by itself: the fortress must already be open. The mine stop calls it a
    /// second time after starting the search, to open the dialog again and picture it with the
    /// search begun.
    /// </summary>
    private static Visitor ToMine(this Visitor tour) => tour.Click("fort_open_mine", inBar: IconProvider.SearchGemIcon);

    /// <summary>
    /// Passes through the fortress because the entrance that GoDown clicks is on that screen.
    /// </summary>
    private static Visitor ToUnderworld(this Visitor tour) => tour.ToFortress().GoDown();

    /// <summary>
    /// Expects the fortress to be open. It waits for the underworld screen to arrive, so the step
    /// that follows does not act on the fortress.
    /// </summary>
    private static Visitor GoDown(this Visitor tour) =>
        tour.Click("fort_open_underworld", inBar: IconProvider.CoinShadowIcon).WaitFor(ScreenType.Underworld);

    /// <summary>Nothing has been built, so there is no store and nobody to feed.</summary>
    private static Visitor EmptyHill(this Visitor tour) => tour.Arrange((hero, realm) =>
    {
        // The levels go first, because the passing of time and the limits read further down should
        // meet a hill without buildings.
        hero.BuildingLevel.Clear();
        foreach (var unit in (UnitType[])[UnitType.Soldier, UnitType.Mage, UnitType.Archer]) hero.SetUnits(unit, 0);
        // Reset before PassTime runs, so that the call starts from zero and not from the time of
        // the hero's former stores.
        hero.StoresUpdated = 0;
        FortressRules.PassTime(hero, realm.Now);
        // The limit is read here, after the buildings are gone and time has passed, so the half is
        // taken of the limit that holds now.
        KeepHalfFull(hero, Resource.Wood, hero.WoodMax);
        KeepHalfFull(hero, Resource.Stone, hero.StoneMax);
    });

    /// <summary>
    /// Gives the first building its own level and all others a common one. Dig(heart: 9, others: 7)
    /// leaves 9 in slot 0 and 7 in the rest.
    /// </summary>
    private static Visitor Dig(this Visitor tour, int heart, int others) => tour.Arrange((hero, realm) =>
    {
        // Fill writes slot 0 as well, so the heart's level has to be set after it. The other way
        // round, the heart would end up with the level of the others.
        hero.Tower.BuildingLevel.Fill(others);
        (hero.Tower.BuildingLevel[0], hero.Tower.TimeInStore) = (heart, 0);
        // Runs after the new levels and the cleared TimeInStore are in place, and before SoulsMax
        // is read for the half.
        UnderworldRules.UpdateUnderworld(hero, realm.Now);
        KeepHalfFull(hero, Resource.Souls, hero.Tower.SoulsMax);
    });

    /// <summary>
    /// Takes away what exceeds half of the limit and never adds anything. With a limit of 1000, a
    /// stock of 800 loses 300 and ends at 500, while a stock of 400 gives -100, which becomes 0,
    /// and stays as it is. The half is a whole number, so a limit of 5 leaves 2.
    /// </summary>
    private static void KeepHalfFull(Hero hero, Resource resource, long most) => hero.TrySpend(resource, Math.Max(0, hero[resource] - most / 2));

    /// <summary>
    /// Finds a building by its type and not by its position, so a route still works if the layout
    /// of the hill changes.
    /// </summary>
    private static Target Building(BuildingType type) => Target.Of<BuildingComponent>(building => building.BuildingType == type);
    /// <summary>
    /// The same for the underworld. The enum type of the argument picks the overload, so a route
    /// can write Building(...) for either place.
    /// </summary>
    private static Target Building(UnderworldBuildingType type) => Target.Of<UnderworldBuildingComponent>(building => building.BuildingType == type);
}
