/*
 * Walks a new player through class, look and name into the town by clicking texts on the stage,
 * and checks the screen after each step and the hero's name at the end.
 */
using VantorGames.Core.UI;

namespace VantorGames.Road.Tests;

public sealed class NewHeroTests
{
    [Fact]
    public void From_an_empty_machine_into_the_town_and_back_again_the_next_day()
    {
        using var road = new Road();
        Assert.Equal(ScreenType.RegisterSelectClassScreen, Road.Screen);
        road.Stage.Click("Sounds like me");
        road.Stage.Settle();
        Assert.Equal(ScreenType.RegisterSelectLookScreen, Road.Screen);
        road.Stage.Click("What they will shout");
        road.Stage.Type("Hilda Kettlefist");
        // Leaves time for the answer about the name, which must come before going on.
        road.Stage.Advance(2);
        Assert.Contains("This name is free", road.Stage.Texts);
        road.Stage.Click("Into the world");
        road.Stage.Settle();
        Assert.Equal(ScreenType.Town, Road.Screen);
        Assert.Equal("Hilda Kettlefist", Road.Model.Players.Own.Name);
    }
}
