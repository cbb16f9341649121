/*
 * Takes a tour through the legendary dungeon: intro, choice of mode, map, doors, death, rewards
 * and end. The routes that need a run build one on the hero first, with the room, life, doors and
 * finds that lead to the wanted screen, and then enter. Portal does this from the town, BeatBoss
 * goes on to win a fight against a boss, and Bless adds buffs to a run that has been started.
 * Intro makes the stops that differ in theme and date.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.World;
using VantorGames.World.Legendary;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The screens around a run through the legendary dungeon.</summary>
internal static class LegendaryRunStops
{
    /// <summary>
    /// The rooms, doors and life are fixed so that a route meets the event it is meant for, while
    /// finds are drawn with realm.Chance. A change to one of these numbers can lead the route to a
    /// different screen from the one it waits for.
    /// </summary>
    public static readonly TourStop[] All =
    [
        Intro(IADungeonType.Wizard, month: 3), Intro(IADungeonType.Birthday, month: 6), Intro(IADungeonType.Treat, month: 10),
        Intro(IADungeonType.Gloria, month: 2),
        new(ScreenType.VideoPlayer, tour => tour.Click("town_portal").Click("dot_video", inBar: Sign.Video).WaitFor(ScreenType.VideoPlayer),
            OpensAt.LegendaryDungeon)
        {
            Variant = "legendary",
            Then = tour => tour.Click("video_play").Wait(2).Picture("gate").Wait(2).Picture("doors").Wait(3).Picture("boss").Wait(3)
                .Picture("grave").WaitFor(ScreenType.DungeonIntro)
        },
        new(ScreenType.DotModeSelect, tour => tour.Portal((hero, _) => hero.Gain(Resource.Mushrooms, 400)).Click("dot_enter"),
            OpensAt.LegendaryDungeon)
        {
            // The paid button is found by its price and not by its place, so a free button beside
            // it is not clicked by mistake. The route has given the hero 400 mushrooms before he
            // enters.
            Then = tour => tour.Upright(page => page.Click("dot_mode_ultimate").Wait(0.5))
                .Click(Target.Of<MainButton>(button => !button.Price.IsFree))
                .PointAt(Target.Of<MainButton>(button => !button.Price.IsFree)).Picture("absurd")
                .Click("dot_stats_title", inBar: Sign.Statistics).Picture("statistics")
        },
        new(ScreenType.DotOverview, tour => tour.Descend((hero, realm) => hero.StartRun(realm, room: 57).WithFinds(realm.Chance))
            .Click("dot_map", inBar: Sign.Flag), OpensAt.LegendaryDungeon)
        {
            Then = tour => tour.Press(Key.Right).Wait(0.5).Picture("ahead").Click(Target.Of<GemOfFateBar>()).Picture("gems")
        },
        new(ScreenType.Info, tour => tour.Descend((hero, realm) => hero.StartRun(realm, room: 57))
            .Click("dot_map", inBar: IconProvider.DungeonMapIcon).Click("dot_explain", inBar: Sign.Info),
            OpensAt.LegendaryDungeon) { Variant = "legendary" },
        new(ScreenType.DungeonDeath, tour => tour
            .Descend((hero, realm) => hero.StartRun(realm, IADungeonType.Treat, room: 40).WithFinds(realm.Chance).SetLife(1)
                .SetDoors(DungeonStep.Monster, DungeonStep.Dark, DungeonTrap.Hammer))
            .Click("dot_door_left").WaitFor(ScreenType.DungeonDeath).Wait(2.5), OpensAt.LegendaryDungeon)
        {
            // The route leaves the hero 1 life and prepares the doors, with a hammer trap among
            // them, so that the left one kills him. With more life he might survive, and the wait
            // for the death screen would not be met.
            Then = tour => tour.Click("dot_continue").Wait(3.2).Picture("map").Click("dot_enter").Picture("too-weak")
        },
        new(ScreenType.DungeonContinue, tour => tour.Portal((hero, realm) => hero.StartRun(realm, room: 58).Die(realm, hoursAgo: 8)),
            OpensAt.LegendaryDungeon)
        {
            // The death is dated 8 hours back in the same arrangement that starts the run, so the
            // portal opens on the question of going on and not on a new dungeon.
            Then = tour => tour.PointAt("dot_refill").Picture("gulp").Click("dot_stats_title", inBar: Sign.Statistics).Picture("statistics")
        },
        new(ScreenType.DotMultiReward, tour => tour.BeatBoss(room: 75), OpensAt.LegendaryDungeon)
        {
            OnlyOnce = "The boss has been beaten.",
            Then = tour => tour.Click(Target.Of<SmallButton>().In(Target.Of<DotMultiRewardEntry>(card => card.CardIndex == 1))).Wait(0.5)
                .Click("sell_all").Picture("one-taken")
        },
        new(ScreenType.DungeonGemOfFateScreen, tour => tour.BeatBoss(room: 25).Picture("one-find").Click("dot_take")
            .WaitFor(ScreenType.DungeonGemOfFateScreen), OpensAt.LegendaryDungeon)
        {
            OnlyOnce = "The boss has been beaten.",
            Then = tour => tour.Click("ok").Press(Key.Right).Wait(1.6).Picture("second").Click("gof_take").WaitFor(ScreenType.DotOverview).Wait(2)
                .Picture("sealed").Wait(1.5).Picture("next-floor")
        },
        new(ScreenType.DungeonDoors, tour => tour.Descend((hero, realm) => Bless(hero.StartRun(realm, room: 78, keys: 12, isUltimate: true)
            .WithFinds(realm.Chance).SetLife(90_000).SetDoors(DungeonStep.DoorCurse, DungeonStep.Container))), OpensAt.LegendaryDungeon)
        {
            // The left door is the curse set up in the route. Until waits for the received buff
            // itself, so the picture does not depend on how long the door takes to open.
            Variant = "blessed",
            Then = tour => tour.Click("dot_door_left").Until(Target.Of<ReceivedBuff>()).Picture("cursed")
        },
        new(ScreenType.DungeonEnd, tour => tour.Portal((hero, realm) => hero.StartRun(realm).FinishRun(realm)).Wait(2.2), OpensAt.LegendaryDungeon)
        {
            // The run is started and finished in one arrangement, because FinishRun needs a run to
            // end. Taking the chest leads back to the choice of mode, which is why the step cannot
            // be repeated.
            OnlyOnce = "The dungeon has ended.",
            Then = tour => tour.Click("dot_open_chest").Wait(2.6).Picture("open").Click("dot_take").WaitFor(ScreenType.DotModeSelect)
        }
    ];

    /// <summary>
    /// Changes the hero first and clicks afterwards, because the portal picks its screen by the run
    /// it finds. The same click leads to DungeonContinue for a dead hero and to DungeonEnd for a
    /// finished run.
    /// </summary>
    private static Visitor Portal(this Visitor tour, Action<Hero, Realm> arrange) => tour.Arrange(arrange).Click("town_portal");

    /// <summary>
    /// Starts the run one room early and then puts the hero into the boss's room. With room 75 the
    /// run starts at 74 and the boss stands in 75. The fight button must appear before it is
    /// clicked, and the method returns when the reward screen is open.
    /// </summary>
    private static Visitor BeatBoss(this Visitor tour, int room) => tour
        .Portal((hero, realm) => hero.StartRun(realm, room: room - 1).WithFinds(realm.Chance).PutInRoom(realm, DungeonStep.Boss, number: room))
        .Until("dot_fight").Wait(0.5).Click("dot_fight").WaitFor(ScreenType.DotMultiReward).Wait(0.6);

    /// <summary>
    /// Needs a run that has already been started, so the call is wrapped around StartRun and the
    /// steps chained to it.
    /// </summary>
    private static void Bless(Hero hero)
    {
        // All four buffs get the same duration and power, so they stand side by side for the
        // picture.
        foreach (var type in new[] { DungeonBuffType.Greed, DungeonBuffType.Magnet, DungeonBuffType.HealOverTime, DungeonBuffType.OpenShoelace })
            hero.Legendary.Run.Receive(type, duration: 12, power: 5);
    }

    /// <summary>
    /// The theme serves just to name the variant; the date is what brings it about, so the two must
    /// match. Intro(IADungeonType.Wizard, month: 3) is toured on 1 March 2026 at noon UTC. The date
    /// is built while All is initialised, so a month outside 1 to 12 would throw there.
    /// </summary>
    private static TourStop Intro(IADungeonType theme, int month) => new(ScreenType.DungeonIntro, tour => tour.Click("town_portal"),
            OpensAt.LegendaryDungeon)
    {
        Variant = DotTools.GetName(theme), Date = new(2026, month, 1, 12, 0, 0, TimeSpan.Zero)
    };
}
