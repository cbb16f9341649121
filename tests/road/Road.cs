using VantorGames.App;
using VantorGames.App.Tour;
using VantorGames.Core.Models;
using VantorGames.Core.UI;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Web;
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
    private readonly DateTimeOffset? _begin;
    private readonly DirectoryInfo _settings = Directory.CreateTempSubdirectory("road");
    private Rooms? _rooms;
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
    public static ScreenType Screen => ScreenManager.Instance!.CurrentScreenType;
    public Outage Outage { get; private set; } = null!;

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
        Stop();
        Start();
    }

    public void Dispose()
    {
        Stop();
        _settings.Delete(recursive: true);
    }

    private void Start()
    {
        _stage = new TestStage();
        if (_begin is { } time) Stage.Start = time;
        _rooms = new Rooms(Stage.Loop, _settings.FullName, Pictures, world => world with { Start = _heroes, Seed = 7, Clock = new StageTime() });
        Stage.Loop.Web = ARequest.Transport = Outage = new Outage(Stage.Loop.Web);
        GameScenes.Open(Stage.Loop.Scenes);
        Stage.Settle();
        Stage.Advance(CurtainSeconds);
        Stage.Settle();
    }

    private void Stop()
    {
        ARequest.AbortRequests(ignoreResult: true);
        Outage.Dispose();
        _rooms?.Dispose();
        _stage?.Dispose();
        Model.ResetModel();
    }
}

/// <summary>A connection that breaks when the test says so.</summary>
internal sealed class Outage : IWebTransport, IDisposable
{
    private const string Sending = "Send Request: ";

    private readonly IWebTransport _web;
    private string _request = "";

    public Outage(IWebTransport web)
    {
        _web = web;
        Log.Written += Listen;
    }

    /// <summary>The world gets this request, but its answer never arrives.</summary>
    public string? Loses { get; set; }

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        bool isLost = Loses != null && _request.StartsWith(Loses, StringComparison.Ordinal);
        return _web.Send(request, reply => completed(isLost ? WebReply.None(WebOutcome.Failed, "The cable is out.") : reply));
    }

    public void Dispose() => Log.Written -= Listen;

    // What is sent cannot be read, but the log tells just before.
    private void Listen(LogLevel level, string line)
    {
        if (line.StartsWith(Sending, StringComparison.Ordinal)) _request = line[Sending.Length..];
    }
}
