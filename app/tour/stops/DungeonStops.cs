/*
 * Describes the tour's visits to the dungeon overview, the maps, single dungeons, the entrances of
 * special ones and the pets' dungeon. Most routes pass through Enter, which turns the overview
 * until the wanted card is in sight and clicks it, and then Isle picks a dungeon on the map. What
 * a dungeon shows depends on the hero's progress in it, so Arrange has to set that before Enter.
 * The fights use LeaveFight and ToResult from FightStops.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The classic dungeons and the legendary one.</summary>
internal static class DungeonStops
{
    /// <summary>
    /// Progress given to the pyramids so that the next fight there is the one against the mirror.
    /// </summary>
    private const int MirrorFloor = 2;

    /// <summary>
    /// LevelOf and Entrance run while the array is built, and LevelOf insists on a task for its
    /// dungeon, so a type without one would keep the class from loading.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.DungeonsOverview, tour => tour.Drawer(NavigationSection.Dungeons), OpensAt.Dungeons)
        {
            Then = tour => tour.PressUntil(Key.Right, Door(DungeonCardType.Twister)).Picture("further")
        },
        new(ScreenType.Dungeons, tour => tour.Enter(DungeonCardType.Light), OpensAt.Dungeons)
        {
            Then = tour => tour.Press(Key.Down).Wait(4).Picture("far")
        },
        // The pointer of the tour does not go to what is switched off.
        new(ScreenType.Dungeons, tour => tour.Arrange(LockLateDungeons).Enter(DungeonCardType.Light), OpensAt.Dungeons)
        {
            Variant = "keys",
            Then = tour => tour.Run(() => Map.UpdateConditionTooltip(Map.GetDungeonButton(DungeonType.MagmaStream))).Picture("locked")
                .Arrange(hero => hero.AddUnlock(UnlockType.Dungeon, (int)DungeonType.MagmaStream + 1))
                .Press(Key.Escape).Wait(1).Picture("card").Click(Door(DungeonCardType.Light))
                .WaitFor(ScreenType.ElementUnlock).Wait(2).Picture("found").Click("continue").Wait(5).Picture("opened")
        },
        new(ScreenType.Dungeons, tour => tour.Enter(DungeonCardType.Shadow), OpensAt.ShadowWorld) { Variant = "shadow" },
        new(ScreenType.Dungeon, tour => tour.Enter(DungeonCardType.Light).Click(Isle(DungeonType.MagmaStream)).Wait(2),
            LevelOf(DungeonType.MagmaStream))
        {
            // LeaveFight returns to the dungeon, and the pause lets it show what the fight
            // changed.
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight").LeaveFight().Wait(1.6).Picture("after")
        },
        new(ScreenType.Dungeon, tour => tour.Arrange(hero => hero.GetProgress(isShadow: false)[(int)DungeonType.PyramidsOfMadness] = MirrorFloor)
            .Enter(DungeonCardType.Light).Click(Isle(DungeonType.PyramidsOfMadness)).Wait(2), LevelOf(DungeonType.PyramidsOfMadness))
        {
            Variant = "mirror", Then = tour => tour.Click(Target.Of<MainButton>()).Wait(2).Picture("fight").ToResult().Picture("end")
        },
        Entrance(DungeonCardType.Tower, "tower", OpensAt.Tower), Entrance(DungeonCardType.SinglePortal, "portal", OpensAt.Portal),
        Entrance(DungeonCardType.Twister, "whirlwind", OpensAt.Whirlwind),
        new(ScreenType.PetDungeon, tour => tour.ToPetFights().Click("pets_enter"), OpensAt.Pets)
        {
            Then = tour => tour.Click(Target.Of<MainButton>()).Wait(3).Picture("fight")
        }
    ];

    /// <summary>
    /// Valid only while the map is the current screen, as the cast fails on another. It is read
    /// afresh at each use.
    /// </summary>
    private static DungeonsScreen Map => (DungeonsScreen)ScreenManager.Instance!.CurrentScreen!;

    /// <summary>
    /// Door matches a card that is in sight, so the click cannot come before the overview has
    /// turned far enough.
    /// </summary>
    public static Visitor Enter(this Visitor tour, DungeonCardType card) =>
        tour.Drawer(NavigationSection.Dungeons).PressUntil(Key.Right, Door(card)).Click(Door(card));

    private static TourStop Entrance(DungeonCardType card, string variant, int level) =>
        new(ScreenType.PreDungeonScreen, tour => tour.Enter(card), level)
        {
            Variant = variant, Then = tour => tour.Upright(door => door.Page("dungeon_enter").Wait(1).Picture("inside"))
        };

    /// <summary>The level that its key takes.</summary>
    private static int LevelOf(DungeonType type) => DungeonKeys.TaskFor(type, isShadow: false)!.Value.Level;

    /// <summary>
    /// Must lock MagmaStream for the stop with the keys, which then gives its key back. The unlock
    /// is numbered one above the dungeon type.
    /// </summary>
    private static void LockLateDungeons(Hero hero)
    {
        // Goes by the order of the enum: ToxicTree and what precedes it stay as they are, later
        // ones get -1. Progress in the shadow world is not touched.
        foreach (var type in DungeonHelper.MapTypes.Where(type => type > DungeonType.ToxicTree)) hero.GetProgress(isShadow: false)[(int)type] = -1;
    }

    private static Target Isle(DungeonType type) => Target.Of<DungeonButton>(button => button.Type == type);

    /// <summary>
    /// The check for OutOfScreen is what ends the turning in PressUntil, since cards beyond the
    /// edge may exist already.
    /// </summary>
    private static Target Door(DungeonCardType type) =>
        Target.Of<MainButton>().In(Target.Of<DungeonsOverviewCard>(card => card.Type == type && !card.OutOfScreen));
}
