/*
 * Shows the doors of the legendary dungeon in pairs, one stop for each theme listed. Doors builds
 * a stop that starts a run in a given room, sets its doors and goes down through the town's
 * portal, and Further returns to the town and does the same for another room. Both go through
 * Descend, which changes the hero before the portal is clicked.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.World;
using VantorGames.World.Legendary;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.App.Tour;

/// <summary>The doors of the legendary dungeon: every theme, every kind of door and every trap.</summary>
internal static class DoorStops
{
    /// <summary>
    /// In the first stop 4 / 20 gives no key, so clicking the right door shows it locked. The boss
    /// room passes its hero on unchanged and keeps the doors that StartRun gives it.
    /// </summary>
    public static readonly TourStop[] All =
    [
        Doors(IADungeonType.Treat, 4, hero => hero.SetDoors(Monster, DoorLocked, rightTrap: DungeonTrap.Beartrap), tour => tour
            .Click("dot_door_right").Wait(0.1).Picture("locked")
            .Further(IADungeonType.Treat, 30, "liquorice", hero => hero.SetDoors(DoorCurse, Dark, rightTrap: DungeonTrap.Woodspear))),
        Doors(IADungeonType.Gloria, 58, hero => hero.SetDoors(Monster, DoorLockedEpic, leftTrap: DungeonTrap.Bucket), tour => tour
            .Further(IADungeonType.Gloria, 32, "flooded", hero => hero.SetDoors(DoorLockedHalf, Blocked, DungeonTrap.Shark))),
        Doors(IADungeonType.Wizard, 28, hero => hero.SetDoors(Special, DoorLockedDouble, DungeonTrap.Tripwire, DungeonTrap.Hammer), tour => tour
            .Further(IADungeonType.Wizard, 74, "boss", hero => hero)),
        Doors(IADungeonType.Birthday, 8, hero => hero.SetDoors(DoorHP, DoorMerchant, rightTrap: DungeonTrap.Spear), tour => tour
            .Further(IADungeonType.Birthday, 80, "cellar", hero => hero.SetDoors(Container, Special, DungeonTrap.Pendulum, DungeonTrap.Cleaver))),
    ];

    /// <summary>From the town through its portal, to where the run stands.</summary>
    public static Visitor Descend(this Visitor tour, Action<Hero, Realm> arrange) =>
        tour.Arrange(arrange).Click("town_portal").WaitFor(ScreenType.DungeonDoors);

    /// <summary>
    /// StartRun comes first and doors works on its result, since a new run would replace doors set
    /// earlier. The keys are a whole division: room 58 brings two, 28 one and 8 none.
    /// </summary>
    private static TourStop Doors(IADungeonType theme, int room, Func<Hero, Hero> doors, Action<Visitor> then) =>
        new(ScreenType.DungeonDoors, tour => tour.Descend((hero, realm) => doors(hero.StartRun(realm, theme, room, keys: room / 20))),
            OpensAt.LegendaryDungeon)
        {
            Variant = DotTools.GetName(theme), Then = then
        };

    /// <summary>
    /// A run is changed from the town, so this leaves by Escape and enters afresh. The tutorial box
    /// may or may not come up, hence ClickIfThere before the picture.
    /// </summary>
    private static Visitor Further(this Visitor tour, IADungeonType theme, int room, string picture, Func<Hero, Hero> doors) =>
        tour.Wait(1).Press(Key.Escape).WaitFor(ScreenType.Town).Descend((hero, realm) => doors(hero.StartRun(realm, theme, room)))
            .ClickIfThere(Target.Of<Tool>().In<TutorialBox>()).Picture(picture);
}
