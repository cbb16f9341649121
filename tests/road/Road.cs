using System.Globalization;
using System.Security.Cryptography.X509Certificates;
using VantorGames.App;
using VantorGames.App.Devices;
using VantorGames.App.Tour;
using VantorGames.Core.Commands;
using VantorGames.Core.Models;
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;
using VantorGames.HarnockAndZindle.View.Panels;
using VantorGames.Tests;
using VantorGames.World;

namespace VantorGames.Road.Tests;

/// <summary>
/// The whole game as a person starts it: from an empty folder, with the local world. Its files stay until the end of the test.
/// An exception or a logged error ends the test. Nothing is drawn or painted until the test asks the stage for a picture.
/// </summary>
public sealed class Road : IDisposable
{
    // Far from UTC, so that nobody takes the player's time for it. HARNOCK_ROAD_ZONE=-8 lets him live elsewhere.
    private static readonly double HoursAheadOfUtc =
        double.TryParse(Environment.GetEnvironmentVariable("HARNOCK_ROAD_ZONE"), CultureInfo.InvariantCulture, out double hours) ? hours : 9;

    private static readonly DateTime Noon = new(2026, 3, 1, 12, 0, 0);
    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "pictures");

    // As long as the curtain takes before the first screen.
    private const double CurtainSeconds = 1.5;

    private readonly Device _device;
    private readonly TemporaryFolder _settings = new();
    private readonly List<string> _expectedErrors = [];
    private DateTimeOffset _begin;
    private GameHost? _host;
    private TestStage? _stage;

    static Road() => Statics.Remember(typeof(ScreenManager), typeof(GameModel), typeof(Artwork));

    /// <param name="level">Where those who are made here begin. From the second on they have what somebody of that level would have.</param>
    /// <param name="begin">What the player's wall clock shows: noon of a day in March, when nothing is said.</param>
    /// <param name="device">The name of a <see cref="Device"/>, so that "phone" can be one more row of a test.</param>
    /// <param name="zone">Hours that the player's clock is ahead of UTC.</param>
    public Road(int level = HeroStart.New, DateTimeOffset? begin = null, string device = "desktop", double? zone = null)
    {
        _device = Device.Named(device) ?? throw new ArgumentException($"There is no device \"{device}\".", nameof(device));
        (Level, Zone) = (level, MakeZone(zone ?? HoursAheadOfUtc));
        _begin = new DateTimeOffset(begin?.DateTime ?? Noon, Zone.BaseUtcOffset).ToUniversalTime();
        Start();
    }

    public TestStage Stage => _stage!;
    public static GameModel Model => GameModelManager.CurrentGameModel;
    public static ScreenType Screen => ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
    /// <summary>What lies on top.</summary>
    public static ScreenType Top => ScreenManager.Instance?.CurrentDialog?.Type ?? Screen;
    /// <summary>The game says that nobody answers.</summary>
    public bool IsCutOff => Stage.Loop.Scene.Root.GetBelow<ConnectionNotice>() != null;
    public Outage Outage { get; } = new();
    internal Realm Realm => _host!.World.Realm;
    public string SettingsFolder => _settings.Path;
    /// <summary>Where those begin who are made after the next start.</summary>
    public int Level { get; set; }
    /// <summary>Where the computer is from the next start on.</summary>
    public TimeZoneInfo Zone { get; set; }
    /// <summary>What the computer speaks from the next start on.</summary>
    public CultureInfo Language { get; set; } = CultureInfo.InvariantCulture;
    /// <summary>Which certificates count from the next start on.</summary>
    public X509ChainPolicy? Trust { get; set; }

    /// <summary>With a hero who is there already.</summary>
    public static Road WithHero(
        int level = HeroStart.New, DateTimeOffset? begin = null, string device = "desktop", Class calling = Class.Warrior, double? zone = null)
    {
        var road = new Road(level, begin, device, zone);
        TourHero.Enter(calling: calling);
        road.Stage.Settle();
        TourHero.KeepUndisturbed(road._host!.World.Realm);
        return road;
    }

    public static TimeZoneInfo MakeZone(double hoursAheadOfUtc) =>
        TimeZoneInfo.CreateCustomTimeZone($"{hoursAheadOfUtc}", TimeSpan.FromHours(hoursAheadOfUtc), null, null);

    /// <summary>Changes the hero on the server, for what would take days of play, and lets the client hear of it.</summary>
    internal void Arrange(Action<World.Players.Hero> change) => Arrange((hero, _) => change(hero));

    internal void Arrange(Action<World.Players.Hero, World.Realm> change)
    {
        change(_host!.World.Realm.Find(TourHero.Name)!, _host!.World.Realm);
        Run(new HarnockAndZindle.Network.Requests.PollAction());
    }

    /// <summary>Errors that contain this text belong to what the test brings about.</summary>
    public void ExpectError(string text) => _expectedErrors.Add(text);

    /// <summary>Runs a command and whatever follows from it.</summary>
    public void Run(ACommand command)
    {
        command.Execute();
        Stage.Settle();
    }

    /// <summary>Clicks, and waits for whatever follows from it.</summary>
    public void Click(Spot what)
    {
        Stage.Click(what);
        Stage.Settle();
    }

    /// <summary>Answers a button that asks whether the player is sure, and takes no double click for an answer.</summary>
    public void Confirm(Spot what)
    {
        Wait(0.5);
        Click(what);
    }

    /// <summary>Reads what something costs, and presses Return for it. At once, that would have been meant for what was there before.</summary>
    public void Pay()
    {
        Wait(0.8);
        Press(Key.Return);
    }

    /// <summary>What has been achieved is celebrated, and events are announced, over the screen that a test wants to see.</summary>
    public void CloseDialogs()
    {
        while (ScreenManager.Instance!.CurrentDialog != null) Run(new CloseCurrentScreenAction());
    }

    /// <summary>Presses a key, and waits for whatever follows from it.</summary>
    public void Press(Key key)
    {
        Stage.Press(key);
        Stage.Settle();
    }

    /// <summary>Lets time pass in one leap; <see cref="TestStage.Advance"/> runs every frame of it.</summary>
    public void Wait(double seconds)
    {
        Stage.Frame(seconds);
        Stage.Settle();
    }

    /// <summary>As if the program had been ended and begun again.</summary>
    /// <param name="meanwhile">Happens while it is not running.</param>
    /// <param name="later">How the computer's clock moves in that time.</param>
    public void Restart(Action? meanwhile = null, TimeSpan later = default)
    {
        _begin = new DateTimeOffset(Stage.Loop.Clock.UtcNow + later, TimeSpan.Zero);
        Stop();
        Stage.ThrowFault();
        meanwhile?.Invoke();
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
        _settings.Dispose();
        Stage.ThrowFault();
    }

    private void Start()
    {
        Statics.Reset();
        CultureInfo.CurrentUICulture = Language;
        _stage = new TestStage(_device.WindowSize.Width, _device.WindowSize.Height) { DrawsEveryFrame = false };
        Stage.Loop.WaitsForWork = true;
        Log.Written += FailOnError;
        (Stage.Start, Stage.Zone) = (_begin, Zone);
        _host = new GameHost(Stage.Loop, _settings.Path, Pictures,
            world => world with { Start = Level, Seed = 7, Clock = new StageTime() }, _device, Trust);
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
        _host?.Dispose();
        _stage?.Dispose();
        Log.Written -= FailOnError;
    }

    private void FailOnError(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !_expectedErrors.Exists(line.Contains)) Stage.Fail(new InvalidOperationException($"Logged: {line}"));
    }
}
