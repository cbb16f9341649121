using System.Diagnostics;
using System.Text.RegularExpressions;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>
/// Plays the client in a fresh world without a window, with time of its own, and takes a picture of every screen. It reports how fast
/// each one was, and whatever went wrong.
/// </summary>
internal sealed partial class GuidedTour : IDisposable
{
    private const double FrameSeconds = 1 / 25.0;
    private const int MeasuredFrames = 3, MostFrames = 500;
    // Long enough for whatever moves when a screen opens.
    private const double SettlingSeconds = 1.5;
    // What is longer is crossed in steps of a second.
    private const double LongWaitSeconds = 10;

    private static readonly DateTimeOffset UsualDate = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    private readonly Options _options;
    private readonly TourClock _clock;
    private readonly TemporaryFolder _settings = new();
    private readonly TourCamera _display;
    private readonly GameLoop _loop;
    private readonly GameHost _host;
    private readonly List<ScreenReport> _screens = [];
    private readonly List<string> _exceptions = [], _noted = [];
    private double _started;

    /// <param name="cache">Where pictures are kept that have been painted before.</param>
    public GuidedTour(Options options, string cache)
    {
        Log.Written += Note;
        Faults.Reported += Note;
        _options = options;
        _clock = new TourClock(options.Date ?? UsualDate);
        _display = new TourCamera(options.Size ?? options.Device.PictureSize);
        _loop = new GameLoop(_clock, _display) { Chance = new Random(7) };
        _host = new GameHost(_loop, _settings.Path, cache, world =>
            world with { Clock = _clock, Seed = 7, Start = options.Hero ?? HeroStart.New, StoreFile = null }, options.Device);
        options.ApplyTo(_loop);
        // The music of a place takes its time, and nobody hears it here.
        _loop.Preferences.Set("volumeAmbient", 0);
    }

    /// <summary>The exit code of the program: 0 when every screen opened and no exception escaped.</summary>
    public int Run()
    {
        Visit();
        var report = new TourReport(_started, (int)(Environment.WorkingSet >> 20), _screens, _exceptions);
        report.Save(Path.Combine(_options.Folder, "tour.json"));
        foreach (var screen in _screens.Where(screen => !screen.Opened)) Log.Error($"{screen.Screen} did not open.");
        Console.WriteLine($"{_screens.Count} screens, {_exceptions.Count} exceptions: {Path.Combine(_options.Folder, "tour.json")}");
        return report.IsGood ? 0 : 1;
    }

    public void Dispose()
    {
        _host.Dispose();
        _loop.Dispose();
        _display.Dispose();
        _settings.Dispose();
        Log.Written -= Note;
        Faults.Reported -= Note;
    }

    private void Visit()
    {
        GameScenes.Open(_loop.Scenes);
        Wait(static () => GameModelManager.CurrentGameModel.Config != null);
        Settle();
        _started = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
        var stops = TourStops.All.Where(stop => _options.Screens.Count == 0 ? ScreenTable.Has(stop.Screen) : _options.Screens.Contains(stop.Screen))
            .ToArray();
        foreach (var stop in stops.Where(stop => stop.IsBeforeHero)) Visit(stop);
        TourHero.Enter();
        Settle();
        foreach (var stop in stops.Where(stop => !stop.IsBeforeHero)) Visit(stop);
    }

    private void Visit(TourStop stop)
    {
        var report = new ScreenReport(stop.Screen);
        _screens.Add(report);
        _noted.Clear();
        using var silence = stop.IsBrief ? new Silence() : null;
        var watch = Stopwatch.StartNew();
        Faults.Guard(stop.Open, static open => open());
        report.Opened = Wait(() => IsShown(stop.Screen)) && Settle() && Wait(() => _loop.Scene.Root.GetBelow<SceneLoader>() == null);
        report.OpeningMilliseconds = Math.Round(watch.Elapsed.TotalMilliseconds, 1);
        if (!stop.IsBrief) Pass(SettlingSeconds);
        TakePicture(report, "");
        Measure(report);
        foreach (var moment in stop.Moments)
        {
            Faults.Guard(moment, static moment => moment.Do?.Invoke());
            Settle();
            Pass(moment.Seconds);
            TakePicture(report, $"-{moment.Name.Replace(' ', '-')}");
        }
        report.Log.AddRange(_noted.Distinct());
        ScreenManager.Instance?.CloseCurrentDialog(callRefocus: false);
        _loop.Input.Add(new RawInput.Moved(Vector2.Zero));
    }

    private static bool IsShown(ScreenType type) => ScreenManager.Instance is { IsLoading: false } screens
        && (screens.CurrentScreenType == type || screens.CurrentDialogType == type
            || screens.CurrentScreen?.HasSubscreen(type) == true || screens.CurrentDialog?.HasSubscreen(type) == true);

    private void Measure(ScreenReport report)
    {
        _display.IsVisible = true;
        var times = new double[MeasuredFrames];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < times.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        report.BytesPerFrame = (GC.GetAllocatedBytesForCurrentThread() - before) / times.Length;
        _display.IsVisible = false;
        Array.Sort(times);
        report.MedianFrameMilliseconds = Math.Round(times[times.Length / 2], 2);
    }

    private void TakePicture(ScreenReport report, string suffix)
    {
        foreach (var text in _loop.Scene.Root.GetAllBelow<TextBlock>())
            if (MissingText().Match(text.Value) is { Success: true } missing) _noted.Add($"Error: Nobody has written the text {missing.Value}.");
        string name = $"{_screens.Count:00}-{report.Screen}{suffix}.png";
        report.Pictures.Add(name);
        _display.IsVisible = true;
        // Drawing may ask for pictures; time stands still until they are there.
        for (int frames = 0; frames < 2 || _loop.IsBusy && frames < MostFrames; frames++)
        {
            SpinWait.SpinUntil(() => !_loop.IsAwaiting, TimeSpan.FromSeconds(30));
            _loop.Frame();
        }
        _display.IsVisible = false;
        _display.Save(Path.Combine(_options.Folder, name));
    }

    private void Frame(double seconds = FrameSeconds)
    {
        _clock.Advance(seconds);
        _loop.Frame();
    }

    private void Pass(double seconds)
    {
        for (; seconds > LongWaitSeconds; seconds--) Frame(1);
        for (double passed = 0; passed < seconds; passed += FrameSeconds) Frame();
    }

    /// <summary>Goes on until nothing is painted, loaded or asked any more.</summary>
    private bool Settle()
    {
        int quiet = 0;
        return Wait(() => (quiet = _loop.IsBusy ? 0 : quiet + 1) >= 3);
    }

    private bool Wait(Func<bool> condition)
    {
        for (int frames = 0; frames < MostFrames; frames++)
        {
            // Work beside the game takes real time, and the clock of the tour would run away from it.
            if (_loop.IsAwaiting && !SpinWait.SpinUntil(() => !_loop.IsAwaiting, TimeSpan.FromSeconds(30))) return false;
            Frame();
            if (condition()) return true;
        }
        return false;
    }

    /// <summary>A text that is not there is shown as its id in brackets.</summary>
    [GeneratedRegex(@"\[[a-z][a-z0-9]*(_\w+)+\]")]
    private static partial Regex MissingText();

    private void Note(LogLevel level, string line)
    {
        if (level != LogLevel.Info) _noted.Add($"{level}: {line}");
    }

    private void Note(Exception error) => _exceptions.Add(error.ToString());
}
