using System.Runtime.ExceptionServices;
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Tests;

/// <summary>
/// A real scene without a window. The test acts as the player does and turns the clock itself.
/// An exception anywhere in the game ends the test where it happened, unless <see cref="AllowsFaults"/>.
/// </summary>
public sealed partial class TestStage : IDisposable
{
    private const double FrameSeconds = 1 / 30.0;

    private static readonly TimeSpan MostWork = TimeSpan.FromMinutes(3), MostWaiting = TimeSpan.FromMinutes(5);

    private readonly HandClock _clock = new();
    private readonly BitmapDisplay _display;
    private readonly List<string> _log = [];
    private Exception? _fault;

    public TestStage(int width = 1280, int height = 720)
    {
        _display = new BitmapDisplay(width, height);
        Loop = new GameLoop(_clock, _display);
        Log.Written += Note;
        Faults.Reported += Fail;
    }

    public GameLoop Loop { get; }
    /// <summary>What the wall clock shows when the test begins.</summary>
    public DateTimeOffset Start { get => _clock.Start; set => _clock.Start = value; }
    public TimeZoneInfo Zone { get => _clock.Zone; set => _clock.Zone = value; }
    public bool AllowsFaults { get; set; }
    /// <summary>Every frame is drawn. Without it only <see cref="Picture"/> draws, which is many times faster.</summary>
    public bool DrawsEveryFrame { get => _display.IsVisible; set => _display.IsVisible = value; }
    /// <summary>All that was logged, as "Error: text".</summary>
    public IReadOnlyList<string> LogLines => _log;

    /// <summary>Puts something into the scene and runs the frame that starts it.</summary>
    public T Show<T>(T component) where T : Component
    {
        Loop.Scene.Root.AddChild(component);
        Frame();
        return component;
    }

    public void Frame(double seconds = FrameSeconds)
    {
        _clock.Advance(TimeSpan.FromSeconds(seconds));
        Loop.Frame();
        ThrowFault();
    }

    /// <summary>Ends the test after this frame, where the game cannot catch it.</summary>
    public void Fail(Exception fault) => _fault ??= fault;

    /// <summary>Throws what has gone wrong since the last frame.</summary>
    public void ThrowFault()
    {
        if (_fault is not { } fault || AllowsFaults) return;
        _fault = null;
        ExceptionDispatchInfo.Throw(fault);
    }

    /// <summary>Runs all frames of a time.</summary>
    public void Advance(double seconds)
    {
        for (; seconds > FrameSeconds; seconds -= FrameSeconds) Frame();
        Frame(seconds);
    }

    /// <summary>Runs frames until nothing is on its way any more: loading, painting, replies, layout.</summary>
    public void Settle()
    {
        for (int frames = 0; frames < 3 || Loop.IsBusy; frames++)
        {
            if (frames > 1000) throw new TimeoutException("The game never comes to rest.");
            if (Loop.IsAwaiting) Await();
            Frame();
        }
    }

    /// <summary>Other programs may keep the computer busy, so what this one works counts for more than the time that passes.</summary>
    private void Await()
    {
        var limit = Environment.CpuUsage.TotalTime + MostWork;
        if (!SpinWait.SpinUntil(() => !Loop.IsAwaiting || Environment.CpuUsage.TotalTime > limit, MostWaiting) || Loop.IsAwaiting)
            throw new TimeoutException("Something that the game waits for does not end.");
    }

    /// <summary>The player pulls at the edge of the window.</summary>
    public void Resize(int width, int height)
    {
        _display.Resize(width, height);
        Frame();
    }

    /// <summary>What the player sees.</summary>
    public SKImage Picture()
    {
        if (DrawsEveryFrame) return _display.Picture();
        DrawsEveryFrame = true;
        Frame(0);
        DrawsEveryFrame = false;
        return _display.Picture();
    }

    public void SavePicture(string path)
    {
        using var picture = Picture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Faults.Reported -= Fail;
        Loop.Dispose();
        _display.Dispose();
    }

    /// <summary>What paints or saves beside the game logs too.</summary>
    private void Note(LogLevel level, string line)
    {
        lock (_log) _log.Add($"{level}: {line}");
    }
}
