using System.Diagnostics;

namespace VantorGames.App.Tour;

/// <summary>One stop in its game: the way, the pictures, and what is wrong in them.</summary>
/// <param name="path">Of the pictures, without their endings.</param>
internal sealed class Visit(TourStop stop, TourGame game, TourCamera camera, ScreenReport report, string path)
{
    // Long enough for whatever moves when a screen opens.
    private const double SettlingSeconds = 1.5;
    private const int MeasuredFrames = 3;

    private readonly Dictionary<string, Contents> _contents = [];

    public void Run()
    {
        var visitor = new Visitor(game, name => TakePicture($"-{name.Replace(' ', '-')}"));
        try
        {
            var watch = Stopwatch.StartNew();
            stop.Way(visitor);
            visitor.WaitFor(stop.Screen);
            report.OpeningMilliseconds = Math.Round(watch.Elapsed.TotalMilliseconds, 1);
            visitor.Wait(SettlingSeconds).WaitFor(stop.Screen);
            report.Opened = true;
            TakePicture("");
            Measure();
            if (stop.OnlyOnce == "") ComeAgain(visitor);
            stop.Then?.Invoke(visitor);
        }
        catch (StuckException stuck)
        {
            string picture = Draw("-stuck");
            var kind = report.Opened ? FaultKind.Stuck : FaultKind.NotOpened;
            report.Faults.Add(new(report.Screen, kind, stuck.Message) { SeenIn = picture });
        }
    }

    /// <summary>Leaves the screen and opens it as before.</summary>
    private void ComeAgain(Visitor visitor)
    {
        visitor.Leave();
        stop.Way(visitor);
        visitor.WaitFor(stop.Screen).Wait(SettlingSeconds).WaitFor(stop.Screen);
        TakePicture("");
    }

    /// <summary>A second one of the same name is only compared with the first, and has to show the same.</summary>
    private void TakePicture(string suffix)
    {
        bool isFirst = !_contents.TryGetValue(suffix, out var before);
        string picture = isFirst ? Draw(suffix) : "";
        var root = game.Loop.Scene.Root;
        var texts = new TextCheck(root);
        game.Frame();
        var later = new TextCheck(root);
        var contents = new Contents(root, texts, later);
        if (isFirst)
        {
            _contents[suffix] = contents;
            report.Faults.AddRange(texts.Find(later).Concat(TextCheck.FindInTooltips(root)).Concat(ButtonCheck.Find(root))
                .Select(fault => fault with { SeenIn = picture }));
        }
        else if (before!.DifferenceTo(contents) is { Length: > 0 } difference)
            report.Faults.Add(new(report.Screen, FaultKind.OtherwiseAgain, stop.Name + suffix, difference) { SeenIn = Draw($"{suffix}-again") });
    }

    /// <returns>The name of the file.</returns>
    private string Draw(string suffix)
    {
        string file = $"{path}{suffix}.png";
        camera.IsVisible = true;
        // The first frame may ask for pictures that the second shows.
        game.Frame(seconds: 0);
        game.Frame(seconds: 0);
        camera.IsVisible = false;
        camera.Save(file);
        report.Pictures.Add(Path.GetFileName(file));
        return report.Pictures[^1];
    }

    private void Measure()
    {
        var times = new double[MeasuredFrames];
        long before = GC.GetAllocatedBytesForCurrentThread();
        camera.IsVisible = true;
        for (int i = 0; i < times.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            game.Frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        camera.IsVisible = false;
        report.BytesPerFrame = (GC.GetAllocatedBytesForCurrentThread() - before) / times.Length;
        report.MedianFrameMilliseconds = Math.Round(times.Order().ElementAt(times.Length / 2), 2);
    }
}
