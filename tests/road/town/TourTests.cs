using VantorGames.App.Tour;
using VantorGames.Core.UI.Screens;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.Road.Tests;

public sealed class TourTests
{
    [Fact]
    public void The_tour_knows_a_way_to_every_screen()
    {
        var pool = new ScreenPool();
        ScreenTable.Fill(pool);
        Assert.Empty(pool.Types.Except(TourStops.All.Select(stop => stop.Screen)));
    }
}
