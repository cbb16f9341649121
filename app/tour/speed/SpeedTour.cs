using System.Diagnostics;
using System.Text.Json;
using VantorGames.Art;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.App.Tour;

/// <summary>Goes to the stops of the tour in a real window and measures what they cost. It takes no pictures.</summary>
internal sealed class SpeedTour(Options options, string cache)
{
    private const string LoadFile = "/proc/loadavg";
    // Until what moves when a screen opens has come to rest, and the game has slowed to its calm pace.
    private const double SettlingSeconds = 2;

    private readonly IdleCollector _collector = new();

    /// <returns>The exit code of the program.</returns>
    public int Run(IEnumerable<TourStop> stops)
    {
        var size = options.Size ?? options.Device.WindowSize;
        using var seen = GameWindow.Open(AppInfo.LongName, size, size, WindowedGame.Drawing);
        using var unseen = seen == null ? GameWindow.OpenUnseen(size) : null;
        if ((seen ?? unseen) is not { } window) return 1;
        var start = StartSpeed.Measure(options, size, hasDisplay: seen != null);
        // As in the real game, or the first stop would pay for what other cores load there.
        HeadStart.Begin();
        using var display = new WindowDisplay(window);
        var textures = new TextureStore();
        var bench = new SpeedBench(window, display, textures, new PaintedAssets(cache, textures), cache);

        List<ScreenSpeed> screens = [];
        List<MemoryUse> memory = [MemoryUse.Of(bench)];
        foreach (var stop in stops.Where(stop => stop.IsWanted(options))) screens.Add(Visit(stop, bench, memory));
        var report = new SpeedReport
        {
            Drawing = display.Name,
            Size = $"{size.Width}x{size.Height}",
            IsCold = options.IsCold,
            LoadAverage = File.Exists(LoadFile) ? File.ReadAllText(LoadFile).Split(' ')[1] : "unknown",
            Start = start,
            CpuSeconds = Math.Round(Environment.CpuUsage.TotalTime.TotalSeconds),
            WallSeconds = Math.Round(ProgramAge.Milliseconds / 1000),
            MemoryAtEnd = memory[^1],
            MemoryAtMost = memory.MaxBy(use => use.Total)!,
            PeakMegabytes = Process.GetCurrentProcess().PeakWorkingSet64 >> 20,
            CacheMegabytes = Directory.CreateDirectory(cache).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length) >> 20,
            Screens = screens
        };
        File.WriteAllText(Path.Combine(options.Folder, "tour.json"), JsonSerializer.Serialize(report, TourReport.Readable));
        new SpeedTable(report, Console.Out).Print();
        return screens.TrueForAll(screen => screen.Opened) ? 0 : 1;
    }

    private ScreenSpeed Visit(TourStop stop, SpeedBench bench, List<MemoryUse> memory)
    {
        var speed = new ScreenSpeed(stop);
        int made = bench.Textures.MadeOnGameThread;
        using var game = new SpeedGame(options, stop.DateIn(options), stop.HeroIn(options), bench, stop.Screen, speed);
        try
        {
            game.Begin(stop);
            var visitor = new Visitor(game, takePicture: _ => { });
            stop.Way(visitor);
            visitor.WaitFor(stop.Screen).Wait(SettlingSeconds);
            game.MeasureStay(inRealTime: SpeedTable.HasCpuTarget(stop.Screen));
            game.MeasurePointer();
            game.MeasurePoll();
            speed.Opened = true;
        }
        catch (StuckException stuck)
        {
            Log.Error($"{stop.Name}: {stuck.Message}");
        }
        speed.PicturesMadeOnGameThread = bench.Textures.MadeOnGameThread - made;
        // As the game does when the player pauses.
        bench.Textures.FreeUnseen(game.Loop.Scene.Root, bench.Textures.Limit);
        _collector.Collect();
        memory.Add(MemoryUse.Of(bench));
        return speed;
    }
}
