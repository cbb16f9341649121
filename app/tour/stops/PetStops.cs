using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

/// <summary>Pets, stables, album, calendar, the idle game and celebrations.</summary>
internal static class PetStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.Stable, tour => tour.Drawer(NavigationSection.Stable), Needs.NewHero),
        new(ScreenType.MountEnded,
            tour => tour.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (1, realm.Now + 5)).Wait(6)),
        new(ScreenType.Tutorial, tour => tour.Register(), Needs.NoHero),
        new(ScreenType.LevelUp, tour => tour.Arrange(NearNextLevel).FinishQuest().LeaveFight()),
        new(ScreenType.ElementUnlock, tour => tour.Arrange(FindKey).Enter(DungeonCardType.Light), Needs.GrownHero),
        new(ScreenType.FeatureUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.Doll, 0)), Needs.NewHero) { Variant = "thing" },
        new(ScreenType.FeatureUnlock, tour => tour.Arrange(hero => hero.AddUnlock(UnlockType.Underworld, 0)),
            Needs.GrownHero) { Variant = "place" },
        new(ScreenType.Reward, tour => tour.Arrange(hero => hero.TrackPoints = 50).Drawer(NavigationSection.Tavern).Click("reward_track_claim"))
        {
            Date = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero),
            Then = tour => tour.Click("continue").Picture("flies")
        },
        new(ScreenType.Achievement, tour => tour.Arrange(hero => hero.Gain(World.Players.Resource.LuckyCoins, 1000)))
    ];

    /// <summary>And so strong that she wins her quest, whatever the date brings.</summary>
    private static void NearNextLevel(World.Players.Hero hero)
    {
        hero.Exp = hero.ExpNext - 1;
        foreach (ref long attribute in hero.Attribut) attribute *= 20;
        World.Features.AchievementRules.CatchUp(hero);
    }

    private static void FindKey(World.Players.Hero hero)
    {
        const DungeonType dungeon = DungeonType.Easteros;
        hero.GetProgress(isShadow: false)[(int)dungeon] = -1;
        hero.AddUnlock(UnlockType.Dungeon, (int)dungeon + 1);
    }
}
