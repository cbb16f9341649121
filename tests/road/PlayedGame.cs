using VantorGames.App.Tour;
using VantorGames.Core.Commands;
using VantorGames.Core.UI;
using VantorGames.Tests;
using VantorGames.World;

namespace VantorGames.Road.Tests;

/// <summary>The whole game with a hero who has come into the world already.</summary>
internal sealed class PlayedGame : IDisposable
{
    private readonly Road _road;

    public PlayedGame(HeroStart hero = HeroStart.New, DateTimeOffset? begin = null)
    {
        _road = new Road(hero, begin);
        Stage.Loop.Chance = new Random(7);
        TourHero.Enter();
        Stage.Settle();
    }

    public TestStage Stage => _road.Stage;
    public static HarnockAndZindle.Models.GameModel Model => Road.Model;
    /// <summary>What the player has before him.</summary>
    public static ScreenType Top => ScreenManager.Instance!.CurrentDialog?.Type ?? Road.Screen;

    /// <summary>Runs a command and whatever follows from it.</summary>
    public void Run(ACommand command)
    {
        command.Execute();
        Stage.Settle();
    }

    public void Click(Spot what)
    {
        Stage.Click(what);
        Stage.Settle();
    }

    public void Dispose() => _road.Dispose();
}
