/*
 * Lets a dive in the water room fail just after the room has filled, and checks that the hero
 * still gets out, at the cost of health.
 */
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Legendary;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

public sealed class WaterRoomTests
{
    private const double SecondsUntilFull = 12;

    private static Dungeons Run => Road.Model.Dungeons;

    [Fact]
    public void A_dive_that_fails_after_the_room_is_full_still_washes_the_hero_out()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new DungeonStartRequest(Run.DungeonType, ultimate: false));
        // Sets the next room once the run has begun, so that going left leads into the water.
        game.Arrange(hero => hero.SetDoors(DungeonStep.Dark, DungeonStep.Dark).SetNextRoom(DungeonStep.Special_Water));
        game.Run(new DungeonInteractRequest(DungeonInteractionType.GoLeft));
        game.Run(new StartDungeonCommand());
        game.Stage.Advance(SecondsUntilFull - 1);

        (game.Outage.DelaySeconds, game.Outage.IsCut) = (2, true);
        // Clicked at second 11 with a delay of 2, the dive fails at 13, after the room is full at
        // 12.
        game.Stage.Click("Dive");
        game.Stage.Advance(2.5);
        game.Outage.Mend();
        // Escape is pressed only if the failure has left a dialog on top.
        if (Road.Top == ScreenType.Dialog) game.Press(Key.Escape);

        game.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
        Assert.True(Run.PlayerHealth < Run.PlayerHealthMax);
    }
}
