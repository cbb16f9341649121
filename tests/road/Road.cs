using VantorGames.App;
using VantorGames.App.Tour;
using VantorGames.Core.Models;
using VantorGames.Core.UI;
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.Tests;
using VantorGames.World;

namespace VantorGames.Road.Tests;

/// <summary>The whole game as a person starts it: from an empty folder, with the local world. Its files stay until the end of the test.</summary>
internal sealed class Road : IDisposable
{
    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "pictures");

    // As long as the curtain takes before the first screen.
    private const double CurtainSeconds = 1.5;

    private readonly HeroStart _heroes;
    private readonly DirectoryInfo _settings = Directory.CreateTempSubdirectory("road");
    private DateTimeOffset? _begin;
    private GameHost? _host;
    private TestStage? _stage;

    /// <param name="heroes">What those who are made here begin with.</param>
    /// <param name="begin">Noon of a day in March, when nothing is said.</param>
    public Road(HeroStart heroes = HeroStart.New, DateTimeOffset? begin = null)
    {
        (_heroes, _begin) = (heroes, begin);
        Start();
    }

    public TestStage Stage => _stage!;
    public static GameModel Model => GameModelManager.CurrentGameModel;
    public static ScreenType Screen => ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
    /// <summary>What lies on top.</summary>
    public static ScreenType Top => ScreenManager.Instance?.CurrentDialog?.Type ?? Screen;
    public Outage Outage { get; } = new();

    /// <summary>With a hero who is there already.</summary>
    public static Road WithHero(HeroStart hero)
    {
        var road = new Road(hero);
        TourHero.Enter();
        road.Stage.Settle();
        return road;
    }

    /// <summary>As if the program had been ended and begun again.</summary>
    public void Restart()
    {
        _begin = new DateTimeOffset(Stage.Loop.Clock.UtcNow, TimeSpan.Zero);
        Stop();
        Start();
    }

    /// <summary>Runs the game until something holds, and at the latest for so many seconds.</summary>
    public void WaitFor(Func<bool> condition, double seconds = 30)
    {
        for (double end = Stage.Loop.Clock.RealTime + seconds; !condition(); Stage.Settle())
        {
            if (Stage.Loop.Clock.RealTime > end) throw new TimeoutException($"Still at {Top}. There is: {string.Join(" | ", Stage.Texts)}");
            Stage.Frame();
        }
    }

    public void Dispose()
    {
        Stop();
        Outage.Dispose();
        _settings.Delete(recursive: true);
    }

    private void Start()
    {
        _stage = new TestStage();
        if (_begin is { } time) Stage.Start = time;
        _host = new GameHost(Stage.Loop, _settings.FullName, Pictures, world => world with { Start = _heroes, Seed = 7, Clock = new StageTime() });
        // The settings of the last game do not count here.
        Model.ResetModel();
        Outage.Web = Stage.Loop.Web;
        Stage.Loop.Chance = new Random(7);
        Stage.Loop.Web = ARequest.Transport = Outage;
        GameScenes.Open(Stage.Loop.Scenes);
        Stage.Settle();
        Stage.Advance(CurtainSeconds);
        Stage.Settle();
    }

    private void Stop()
    {
        ARequest.AbortRequests(ignoreResult: true);
        _host?.Dispose();
        _stage?.Dispose();
        Model.ResetModel();
        Model.Config = null;
    }
}
