/*
 * Opens screens at moments that could leave them hanging behind the loading veil, and checks that
 * they appear. Each test builds its own Road, brings about the awkward moment and opens the place.
 * AssertIsShown then wants the right screen, visible and no longer loading; the attack dialog is
 * checked by itself.
 */
using VantorGames.Core.Commands;

namespace VantorGames.Road.Tests;

/// <summary>The veil over a screen that loads always goes again.</summary>
public sealed class VeilTests
{
    /// <summary>
    /// Taken from the full hour, so a test for hour 6 starts at 05:59:30 and the wait of 40 seconds
    /// ends at 06:00:10, past the change of light.
    /// </summary>
    private static readonly TimeSpan HalfMinute = TimeSpan.FromSeconds(30);

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_arena_opens_from_itself_when_its_opponents_have_changed(string device)
    {
        using var game = Road.WithHero(40, device: device);
        game.Run(new OpenArenaCommand());
        // A little more than an hour, after which the arena is opened while it is already the
        // current screen.
        game.Wait(3700);
        game.Run(new OpenArenaCommand());
        AssertIsShown(ScreenType.Arena);
    }

    [Theory]
    [InlineData(6, ScreenType.Tavern)]
    [InlineData(18, ScreenType.Stable)]
    [InlineData(18, ScreenType.Fortress)]
    public void A_place_that_loads_while_the_light_changes_is_shown_in_the_new_one(int hour, ScreenType place)
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 3, 10, hour, 0, 0, TimeSpan.Zero) - HalfMinute);
        game.Run(new OpenTownCommand(checkCalendar: false));
        ACommand way = place switch
        {
            ScreenType.Tavern => new OpenTavernCommand(),
            ScreenType.Stable => new OpenStableCommand(forceStable: true),
            _ => new OpenFortressCommand(),
        };
        way.Execute();
        game.Wait(40);
        AssertIsShown(place);
    }

    [Fact]
    public void A_neighbour_whom_something_else_has_just_asked_for_can_be_attacked()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenFortressCommand());
        long stranger = Road.Model.Fortresses.Own.NextEnemyID = 10_301;
        // The client must not know this player yet, or the dialog would have nothing to wait for.
        Assert.False(Road.Model.Players.TryGetPlayer(stranger, null, out _));
        game.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.FortressAttack, NullScreenProperties.Properties));
        Assert.Equal((ScreenType.FortressAttack, true), (Road.Top, ScreenManager.Instance!.CurrentDialog!.Visible));
    }

    private static void AssertIsShown(ScreenType place) =>
        Assert.Equal((place, true, false), (Road.Screen, ScreenManager.Instance!.CurrentScreen!.Visible, ScreenManager.Instance.IsLoading));
}
