/*
 * Takes the tour through the rooms of the legendary dungeon, several rooms to a stop. Rooms builds
 * a stop: it starts a run, fixes the first room and enters it by a door. The steps in Then go on
 * with Next, which returns to the town, puts the hero in another room of the run and enters again
 * through the portal. So Next needs a run already begun and a screen from which one Escape leads
 * to the town.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.View.Screens;
using VantorGames.World.Legendary;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;
using static VantorGames.HarnockAndZindle.DungeonModel.IADungeonType;

namespace VantorGames.App.Tour;

/// <summary>Every kind of room of the legendary dungeon. The first of a stop is reached through a door; in the others a run goes on.</summary>
internal static class RoomStops
{
    /// <summary>
    /// Where a shop offer is open, the steps press Escape themselves before Next, whose own Escape
    /// then leaves the room. OnlyOnce is added to the finished stop, as Rooms has no parameter for
    /// it.
    /// </summary>
    public static readonly TourStop[] All =
    [
        Rooms("fights", Gloria, 57, Monster, tour => tour
            .Click("dot_fight").Until(Target.Of<EnemyBoard>()).Wait(0.14).Picture("blow").Wait(0.85).Picture("claw").WaitFor(ScreenType.DungeonDoors)
            .Next("boss", Boss, 75).Next("lantern", Special_Lantern_Monster, 60).Next("giant", Special_Balrog).Next("test", Special_Beta)
            .Next("window", Special_TV).Next("pigs", Special_Pigs).Next("face", Special_Karvossa)
            .Next("guard", MiniBoss, 80)),
        Rooms("containers", Treat, 11, Empty, tour => tour
            .Next("biting", ContainerType.ChestHP).Next("corpse", ContainerType.Corpse1).Next("barrel", ContainerType.BuffBarrel)
            .Next("mimic", ContainerType.Mimic).Click("dot_deed_open").Until("dot_flee").Picture("mimic-out")),
        Rooms("passages", Wizard, 31, Special_Lava, tour => tour
            .Next("rocks", Special_Rocks).Next("firewood", Special_Wood).Next("souls", Special_Souls).Next("splinters", Special_Arcane)
            .Next("lake", Special_Water).Next("hole", Special_Hole)),
        Rooms("wonders", Birthday, 31, Special_Life_Fountain, tour => tour
            .Next("narrator", Special_Narrator).Next("rainbow", Special_Rainbow).Next("well", Special_Wishing_Well).Next("sewer", Special_Sewer)
            .Next("cabins", Special_Changing_Room).Next("grave", Special_Grave).Next("auction", Special_Auction).Next("web", Special_Spider)
            .Next("wheel", Special_Wheel)),
        Rooms("dealings", Gloria, 63, Special_Merchant, tour => tour
            .Click("dot_deed_trade").Click(Target.Of<DungeonShopOffer>()).Picture("offers").Press(Key.Escape)
            .Next("brother", Special_DebuffMerchant).Click("dot_deed_trade").Click(Target.Of<DungeonShopOffer>()).Picture("curses").Press(Key.Escape)
            .Next("hermit", Special_Rock_Paper_Scissors).Click("dot_deed_play").Click("dot_rps_sword").Picture("hands")
            .Click("dot_rps_show").Wait(0.3).Picture("shown")) with { OnlyOnce = "The first merchant explains himself." },
    ];

    /// <summary>
    /// Both doors are set alike and the next room is fixed beforehand, so the click on the left one
    /// leads to a known room.
    /// </summary>
    private static TourStop Rooms(string variant, IADungeonType theme, int room, DungeonStep first, Action<Visitor> then) =>
        new(ScreenType.DungeonRoom, tour => tour
            .Descend((hero, realm) => hero.StartRun(realm, theme, room, keys: 3).SetDoors(Dark, Dark).SetNextRoom(first))
            .Click("dot_door_left").WaitFor(ScreenType.DungeonRoom), OpensAt.LegendaryDungeon)
        {
            // The stops share one ScreenType, so the variant tells them apart.
            Variant = variant, Then = then
        };

    /// <summary>
    /// The kind of container travels in value; with no room given, it takes the one after the run's
    /// current room.
    /// </summary>
    private static Visitor Next(this Visitor tour, string picture, ContainerType container) =>
        tour.Next(picture, Container, value: (long)container);

    /// <summary>
    /// A given room is used as it is, for ?? binds more loosely than +. Only a missing one becomes
    /// the run's room plus one: from room 60 the next call asks for 61, while 75 stays 75.
    /// </summary>
    private static Visitor Next(this Visitor tour, string picture, DungeonStep step, int? room = null, long? value = null) => tour
        .Press(Key.Escape).WaitFor(ScreenType.Town)
        .Arrange((hero, realm) => hero.PutInRoom(realm, step, value, room ?? (int)hero.Legendary.Run.Room + 1))
        .Click("town_portal").WaitFor(ScreenType.DungeonRoom).Picture(picture);
}
