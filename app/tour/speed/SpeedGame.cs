using System.Diagnostics;
using System.Runtime;
using VantorGames.Art;
using VantorGames.Core.UI;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>What the games of a speed tour share, as the screens of one long play would.</summary>
internal sealed record SpeedBench(GameWindow Window, WindowDisplay Display, TextureStore Textures, PaintedAssets Art, string Cache);

/// <summary>
/// The game of one stop in a real window, with music. Whatever loads takes its real time; pauses on the way are skipped.
/// </summary>
internal sealed class SpeedGame : TourGame
{
    private const double AfterOpeningSeconds = 0.5, StaySeconds = 2, LongestLoadSeconds = 20;
    private const int QuietPolls = 4;

    private readonly SpeedBench _bench;
    private readonly ScreenType _screen;
    private readonly ScreenSpeed _speed;
    private readonly SoundDevice? _speakers;
    private readonly Stopwatch _sinceFrame = Stopwatch.StartNew();
    private readonly InputState _unheard = new();
    private double _openedAt = double.NegativeInfinity;
    private bool _isOpen;

    public SpeedGame(Options options, DateTimeOffset date, int level, SpeedBench bench, ScreenType screen, ScreenSpeed speed)
        : base(options, date, level, clock => new GameLoop(clock, bench.Display, bench.Window, bench.Textures), bench.Cache, bench.Art)
    {
        (_bench, _screen, _speed) = (bench, screen, speed);
        _speakers = SoundDevice.Open(Loop.Sound);
    }

    /// <summary>An act of the player with all that it loads. When that opens the screen, it is timed.</summary>
    public override void Frame(double seconds = FrameSeconds)
    {
        var watch = Stopwatch.StartNew();
        double longest = Step(seconds);
        while (true)
        {
            bool wasOpen = _isOpen;
            _isOpen = Shows(_screen) && (wasOpen || !Loop.Presenter.IsWaiting);
            // What opens behind the loader belongs to the start.
            if (_isOpen && !wasOpen && Loop.Scene.Root.GetBelow<SceneLoader>() == null)
                (_speed.OpeningMilliseconds, _speed.LongestOpeningFrame, _openedAt) = (watch.ElapsedMilliseconds, 0, Now);
            if (Now - _openedAt < AfterOpeningSeconds) _speed.LongestOpeningFrame = Math.Max(_speed.LongestOpeningFrame, longest);
            if (!Loop.IsBusy && !Loop.Presenter.IsWaiting || watch.Elapsed.TotalSeconds > LongestLoadSeconds) return;
            longest = Math.Max(longest, RealStep());
        }
    }

    /// <summary>Nobody touches anything.</summary>
    /// <param name="inRealTime">Otherwise the same frames follow each other without a pause, and only the game's thread is counted.</param>
    public void MeasureStay(bool inRealTime)
    {
        var presenter = Loop.Presenter;
        var (pictures, changed, recordings) = (presenter.Pictures, presenter.ChangedWindows, presenter.Recordings);
        var (cpu, begin) = (Environment.CpuUsage.TotalTime, Now);
        var compiling = JitInfo.GetCompilationTime();
        double drawing = 0, working = 0;
        long bytes = 0, frames = 0;
        _sinceFrame.Restart();
        while (Now - begin < StaySeconds)
        {
            var (before, shown, wasBusy) = (GC.GetAllocatedBytesForCurrentThread(), presenter.Pictures, Loop.IsBusy);
            double milliseconds = inRealTime || wasBusy ? RealStep() : Step(1 / _bench.Window.RateOf(Loop, hasFocus: true));
            long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            working += milliseconds;
            if (presenter.Pictures > shown) drawing += milliseconds;
            if (wasBusy || Loop.IsBusy) _speed.PollBytes += allocated;
            else (bytes, frames) = (bytes + allocated, frames + 1);
            _speed.LongestFrame = Math.Max(_speed.LongestFrame, milliseconds);
        }
        pictures = presenter.Pictures - pictures;
        // The runtime recompiles hot code once; that is no cost of waiting.
        var used = inRealTime ? Environment.CpuUsage.TotalTime - cpu - (JitInfo.GetCompilationTime() - compiling) : TimeSpan.Zero;
        _speed.CpuPercent = Math.Round(100 * Math.Max(working, used.TotalMilliseconds) / (1000 * (Now - begin)), 1);
        _speed.PicturesPerSecond = Math.Round(pictures / (Now - begin), 1);
        _speed.MeanPicture = Math.Round(drawing / Math.Max(1, pictures), 1);
        _speed.ChangedPercent = Math.Round(100 * (presenter.ChangedWindows - changed) / Math.Max(1, pictures), 1);
        _speed.Recordings = presenter.Recordings - recordings;
        _speed.BytesPerFrame = bytes / Math.Max(1, frames);
    }

    /// <summary>The least of a few polls in one moment: the first takes whatever news there is, and other requests may come between them.</summary>
    public void MeasurePoll()
    {
        for (int polls = 0; polls < QuietPolls && Model.Server.IsConnected; polls++)
        {
            // In a fight the frames cost something, too.
            long start = GC.GetAllocatedBytesForCurrentThread();
            Step(seconds: 0);
            long before = GC.GetAllocatedBytesForCurrentThread(), frames = 0;
            var watch = Stopwatch.StartNew();
            PollingSystem.Poll(force: true);
            for (; ARequest.IsRequestInProgress(RequestNames.Poll) && watch.Elapsed.TotalSeconds < StaySeconds; frames++) Step(seconds: 0);
            long poll = GC.GetAllocatedBytesForCurrentThread() - before - frames * (before - start);
            _speed.QuietPollBytes = Math.Min(_speed.QuietPollBytes ?? long.MaxValue, Math.Max(0, poll));
        }
    }

    /// <summary>The largest painted place lights up, and then the whole window is drawn.</summary>
    public void MeasurePointer()
    {
        var places = Loop.Scene.Root.GetAllBelow<PaintedPlace>().Where(place => !place.DisableHighlighting);
        if (ScreenManager.Instance!.CurrentDialog != null || places.MaxBy(place => place.Rect.Width * place.Rect.Height) is not { } largest) return;
        largest.Highlighted = true;
        _speed.LightingUp = Step(FrameSeconds);
        Loop.Scene.Root.Redraw();
        _speed.WholeWindowWithPointer = Step(FrameSeconds);
    }

    public override void Dispose()
    {
        _speakers?.Dispose();
        base.Dispose();
    }

    private double Now => Loop.Clock.RealTime;

    private double RealStep()
    {
        // The start is timed in a program of its own, so here it need not keep the pace of the display.
        if (ScreenManager.Instance?.CurrentScreen == null) Thread.Sleep(1);
        // A virtual screen gives the focus to nobody.
        else _bench.Window.Sleep(Loop, hasFocus: true);
        return Step(_sinceFrame.Elapsed.TotalSeconds);
    }

    /// <returns>Milliseconds of the game's thread.</returns>
    private double Step(double seconds)
    {
        _sinceFrame.Restart();
        Clock.Advance(seconds);
        // The real mouse must not take part.
        _bench.Window.Collect(_unheard);
        double start = ThreadTime.Milliseconds;
        Loop.Frame();
        return Math.Round(ThreadTime.Milliseconds - start, 1);
    }
}
