using System.Globalization;
using VantorGames.Art;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>
/// The game of one stop: from an empty folder, in a fresh world, without a window. Its clock stands still while something is painted, loaded
/// or asked, so that every computer shows the same.
/// </summary>
internal class TourGame : IDisposable
{
    protected const double FrameSeconds = 1 / 25.0;
    // Of a longer wait only the end is played frame by frame; the rest passes in at most so many jumps.
    private const double PlayedSeconds = 10, Jumps = 60;
    private const int Seed = 7, MostBusyFrames = 200;

    private readonly TemporaryFolder _settings = new();
    private readonly GameHost _host;

    static TourGame() => Statics.Remember(typeof(ScreenManager), typeof(GameModel), typeof(Artwork));

    /// <param name="cache">Where pictures are kept that have been painted before.</param>
    public TourGame(Options options, DateTimeOffset date, int level, IDisplay display, string cache)
        : this(options, date, level, clock => new GameLoop(clock, display) { WaitsForWork = true }, cache, art: null) { }

    protected TourGame(Options options, DateTimeOffset date, int level, Func<TourClock, GameLoop> makeLoop, string cache, PaintedAssets? art)
    {
        Statics.Reset();
        // It speaks English on every computer, unless the options name another language.
        CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
        Clock = new TourClock(date);
        Loop = makeLoop(Clock);
        Loop.Chance = new Random(Seed);
        _host = new GameHost(
            Loop, _settings.Path, cache, world => world with { Clock = Clock, Seed = Seed, Start = level, StoreFile = null }, options.Device,
            art: art);
        // The music of a place takes its time, and nobody hears it without a window.
        if (Loop.WaitsForWork) Loop.Preferences.Set("volumeAmbient", 0);
        options.ApplyTo(Loop);
        GameScenes.Open(Loop.Scenes);
    }

    public static GameModel Model => GameModelManager.CurrentGameModel;

    private static AScreen? Front => ScreenManager.Instance is { } screens ? screens.CurrentDialog ?? screens.CurrentScreen : null;

    public GameLoop Loop { get; }
    public Realm Realm => _host.World.Realm;

    protected TourClock Clock { get; }

    /// <summary>As a screen, a dialog or a pane of one.</summary>
    public static bool Shows(ScreenType type) => ScreenManager.Instance is { IsLoading: false } && Holds(Front, screen => screen.Type == type);

    /// <summary>No dialog lies on it.</summary>
    public static bool IsInFront(AScreen screen) => Holds(Front, other => other == screen);

    /// <summary>Waits for the first screen, and takes the hero into the town if there is to be one.</summary>
    public void Begin(TourStop stop)
    {
        stop.Before?.Invoke(Loop);
        WaitUntil(() => ScreenManager.Instance is { CurrentScreen: not null, IsLoading: false } && Loop.Scene.Root.GetBelow<SceneLoader>() == null,
            () => "The game shows no first screen.");
        if (stop.From != Needs.NoHero)
        {
            TourHero.Enter(new OpenTownCommand(checkCalendar: false));
            WaitUntil(() => ScreenManager.Instance!.IsOpen(ScreenType.Town), () => "The hero does not get into the town.");
            TourHero.KeepUndisturbed(Realm);
            ClearTown();
        }
        // A start with an empty cache takes more frames.
        Loop.Chance = new Random(Seed);
    }

    /// <summary>Nothing is announced to a hero who has come into the town.</summary>
    public void ClearTown()
    {
        Pass(1);
        ScreenManager.Instance!.PopupQueue.Clear();
        ScreenManager.Instance.CloseCurrentDialog();
        Loop.Scene.Root.GetBelow<EventReminder>()?.ResetEventReminder();
    }

    public virtual void Frame(double seconds = FrameSeconds)
    {
        Clock.Advance(seconds);
        Loop.Frame();
        for (int frames = 0; Loop.IsBusy && frames < MostBusyFrames; frames++) Loop.Frame();
    }

    public void Pass(double seconds)
    {
        for (double jump = Math.Max(1, seconds / Jumps); seconds - jump >= PlayedSeconds; seconds -= jump) Frame(jump);
        for (; seconds > 0; seconds -= FrameSeconds) Frame();
    }

    /// <exception cref="StuckException">It does not come about within some seconds.</exception>
    public void WaitUntil(Func<bool> condition, Func<string> complaint)
    {
        for (double waited = 0; !condition(); waited += FrameSeconds)
        {
            if (waited > PlayedSeconds) throw new StuckException(complaint());
            Frame();
        }
    }

    public virtual void Dispose()
    {
        Loop.Dispose();
        _host.Dispose();
        _settings.Dispose();
    }

    private static bool Holds(AScreen? screen, Func<AScreen, bool> fits) =>
        screen != null && (fits(screen) || screen.Subscreens.Any(pane => Holds(pane, fits)));
}

/// <summary>A stop cannot go on as it was written.</summary>
internal sealed class StuckException(string message) : Exception(message);
