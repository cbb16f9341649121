using System.Diagnostics;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>Plays the game without a window, takes pictures of every screen, and reports whatever a player should not meet there.</summary>
/// <param name="cache">Where pictures are kept that have been painted before.</param>
/// <param name="output">Hears of each stop before it is visited, and of its faults afterwards: a tour may be cut off.</param>
internal sealed class GuidedTour(Options options, string cache, KnownFaults known, TextWriter output)
{
    private readonly Dictionary<string, Fault> _faults = [];
    private double? _startMilliseconds;

    private bool IsWhole => options.Screens.Count == 0;
    private bool IsWholeOfOneHero => IsWhole && options.Hero != null;

    /// <summary>The words by which a known fault names the tours that meet it.</summary>
    private string[] Conditions =>
    [
        options.Device.Name, TourStop.Wide(options.Device) ? "wide" : "upright", options.Language ?? "en",
        options.Date == null ? "undated" : "dated",
        .. !IsWholeOfOneHero ? ["new", "late"] : (string[])[NameHero(options.Hero)]
    ];

    private static string NameHero(int? level) => level switch { HeroStart.New => "new", HeroStart.Grown => "late", _ => $"{level}" };

    public TourReport Run(IEnumerable<TourStop> stops)
    {
        using var camera = new TourCamera(options.Size ?? options.Device.PictureSize);
        var screens = stops.Where(stop => stop.IsWanted(options)).Select((stop, index) => Visit(stop, index + 1, camera)).ToList();
        // Many faults show only at some stops and only with one of the heroes, and another day or language brings other texts.
        string[] mended = IsWholeOfOneHero && options is { Date: null, Language: null } ? [.. known.Unmet(Conditions)] : [];
        var report = new TourReport(_startMilliseconds ?? 0, (int)(Environment.WorkingSet >> 20), [.. _faults.Values], mended, screens);
        report.Save(Path.Combine(options.Folder, "tour.json"));
        return report;
    }

    private ScreenReport Visit(TourStop stop, int number, TourCamera camera)
    {
        output.WriteLine($"Stop {number}: {stop.Name}");
        var report = new ScreenReport(stop.Screen);
        using var log = new LogCheck();
        Faults.Guard(stop, stop =>
        {
            using var game = new TourGame(options, stop.DateIn(options), stop.HeroIn(options), camera, cache);
            game.Begin(stop);
            _startMilliseconds ??= (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
            camera.Clear();
            new Visit(stop, game, camera, report, Path.Combine(options.Folder, $"{number:00}-{stop.Name}")).Run();
        });
        report.Log.AddRange(log.Lines);
        report.Faults.AddRange(log.Find(report.Screen).Select(fault => fault with { SeenIn = stop.Name }));
        foreach (var fault in report.Faults) Note(fault with { IsKnown = known.Excuses(fault, Conditions) });
        return report;
    }

    /// <summary>Each once, however many stops meet it.</summary>
    private void Note(Fault fault)
    {
        if (_faults.TryAdd(fault.ToString(), fault) && !fault.IsKnown)
            output.WriteLine($"Fault: {fault}   ({fault.SeenIn}) {fault.Detail.Split('\n')[0]}");
    }
}
