using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.World.Legendary;

namespace VantorGames.App.Tour;

/// <summary>The screens around a run through the legendary dungeon.</summary>
internal static class LegendaryRunStops
{
    public static readonly TourStop[] All =
    [
        new(ScreenType.DungeonGemOfFateScreen, tour => tour
            .Arrange((hero, realm) => hero.StartRun(realm, room: 25).Legendary.Gems.Offer(realm.Chance))
            .Run(() => DotTools.OpenGemOfFateSelectionDialog(() => { }, showTutorial: false)), Needs.GrownHero)
    ];
}
