using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.World;
using VantorGames.World.Legendary;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The screens around a run through the legendary dungeon.</summary>
internal static class LegendaryRunStops
{
    public static readonly TourStop[] All =
    [
        Intro(IADungeonType.Wizard, month: 3), Intro(IADungeonType.Birthday, month: 6), Intro(IADungeonType.Treat, month: 10),
        Intro(IADungeonType.Gloria, month: 1),
        new(ScreenType.DotModeSelect, tour => tour.Portal((hero, _) => hero.Gain(Resource.Mushrooms, 400)).Click("dot_enter"), Needs.GrownHero)
        {
            Then = tour => tour.Upright(page => page.Click("dot_mode_ultimate").Wait(0.5))
                .Click(Target.Of<MainButton>(button => !button.Price.IsFree)).Picture("absurd")
                .Click("dot_stats_title", inBar: Sign.Statistics).Picture("statistics")
        },
        new(ScreenType.DotOverview, tour => tour.Descend((hero, realm) => hero.StartRun(realm, room: 57).WithFinds(realm.Chance))
            .Click("dot_map", inBar: Sign.Dungeons), Needs.GrownHero)
        {
            Then = tour => tour.Press(Key.Right).Wait(0.5).Picture("ahead").Click(Target.Of<GemOfFateBar>()).Picture("gems")
        },
        new(ScreenType.Info, tour => tour.Descend((hero, realm) => hero.StartRun(realm, room: 57))
            .Click("dot_map", inBar: Sign.Dungeons).Click("dot_explain", inBar: Sign.Info), Needs.GrownHero) { Variant = "legendary" },
        new(ScreenType.DungeonDeath, tour => tour
            .Descend((hero, realm) => hero.StartRun(realm, IADungeonType.Treat, room: 40).WithFinds(realm.Chance).SetLife(1)
                .SetDoors(DungeonStep.Monster, DungeonStep.Dark, DungeonTrap.Hammer))
            .Click("dot_door_left").WaitFor(ScreenType.DungeonDeath).Wait(2.5), Needs.GrownHero)
        {
            Then = tour => tour.Click("dot_continue").Wait(3.2).Picture("map").Click("dot_enter").Picture("too-weak")
        },
        new(ScreenType.DungeonContinue, tour => tour.Portal((hero, realm) => hero.StartRun(realm, room: 58).Die(realm, hoursAgo: 8)), Needs.GrownHero)
        {
            Then = tour => tour.PointAt("dot_refill").Picture("gulp").Click("dot_stats_title", inBar: Sign.Statistics).Picture("statistics")
        },
        new(ScreenType.DungeonGemOfFateScreen, tour => tour
            .Descend((hero, realm) => hero.StartRun(realm, room: 49).WithFinds(realm.Chance).Legendary.Gems.Offer(realm.Chance))
            .Run(() => DotTools.OpenGemOfFateSelectionDialog(() => { }, showTutorial: false)), Needs.GrownHero)
        {
            Then = tour => tour.Press(Key.Right).Wait(0.4).Picture("second").Click("gof_tutorial_title", inBar: Sign.Help).Picture("help")
        },
        new(ScreenType.DotMultiReward, tour => tour
            .Descend((hero, realm) => LegendaryRules.Reward(hero.StartRun(realm, room: 74), realm.Chance))
            .Run(new OpenDotMultiRewardScreenCommand(null, animate: false, legendary: false)), Needs.GrownHero)
        {
            Then = tour => tour.Click(Target.Of<SmallButton>().In(Target.Of<DotMultiRewardEntry>(card => card.CardIndex == 1))).Picture("one-taken")
        },
        new(ScreenType.DungeonEnd, tour => tour.Portal((hero, realm) => hero.StartRun(realm).FinishRun(realm)).Wait(2.2), Needs.GrownHero)
        {
            Then = tour => tour.Click("dot_open_chest").Wait(2.6).Picture("open").Click("dot_take").WaitFor(ScreenType.DotModeSelect)
        }
    ];

    private static Visitor Portal(this Visitor tour, Action<Hero, Realm> arrange) => tour.Arrange(arrange).Click("town_portal");

    private static TourStop Intro(IADungeonType theme, int month) => new(ScreenType.DungeonIntro, tour => tour.Click("town_portal"), Needs.GrownHero)
    {
        Variant = DotTools.GetName(theme), Date = new(2026, month, 1, 12, 0, 0, TimeSpan.Zero)
    };
}
