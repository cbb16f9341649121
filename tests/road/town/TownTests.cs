using System.Numerics;

namespace VantorGames.Road.Tests;

public sealed class TownTests
{
    // The door of the tavern and a piece of sky, from the middle of the window.
    private static readonly Vector2 Door = new(-212, -106), Sky = new(1000, 620);

    [Fact]
    public void Behind_the_door_of_the_tavern_is_the_tavern()
    {
        using var game = Road.WithHero();
        game.Run(new OpenTownCommand());
        game.Click(Door);
        Assert.Equal(ScreenType.Tavern, Road.Top);
    }

    [Fact]
    public void At_six_it_gets_dark_also_while_one_looks()
    {
        using var game = Road.WithHero(begin: new(2026, 6, 1, 17, 59, 30, TimeSpan.Zero));
        game.Run(new OpenTownCommand());
        game.Stage.Advance(1);
        float day = LightAt(game, Sky);
        game.Stage.Advance(40);
        game.Stage.Settle();
        Assert.InRange(LightAt(game, Sky), 0, day / 2);
    }

    private static float LightAt(Road game, Vector2 point)
    {
        using var picture = game.Stage.Picture();
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelColor((int)(picture.Width / 2f + point.X / 2), (int)(picture.Height / 2f - point.Y / 2)).Red;
    }

    [Fact]
    public void The_way_goes_on_behind_videos_that_cannot_be_shown()
    {
        using var game = Road.WithHero();
        foreach (int _ in new[] { 1, 2 })
        {
            game.Run(new OpenTownCommand());
            game.Run(new PlayVideoAction("nowhere", new OpenTavernCommand(forceOpenTavern: true)));
            Assert.Equal(ScreenType.Tavern, Road.Top);
        }
    }
}
