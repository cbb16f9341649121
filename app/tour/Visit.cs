using System.Diagnostics;

namespace VantorGames.App.Tour;

/// <summary>One stop in its game: the way, the pictures, and what is wrong in them.</summary>
/// <param name="path">Of the pictures, without their endings.</param>
internal sealed class Visit(TourStop stop, TourGame game, TourCamera camera, ScreenReport report, string path)
{
    // Long enough for whatever moves when a screen opens.
    private const double SettlingSeconds = 1.5;
    private const int MeasuredFrames = 3;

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
            stop.Then?.Invoke(visitor);
        }
        catch (StuckException stuck)
        {
            string picture = Draw("-stuck");
            var kind = report.Opened ? FaultKind.Stuck : FaultKind.NotOpened;
            report.Faults.Add(new(report.Screen, kind, stuck.Message) { SeenIn = picture });
        }
    }

    private void TakePicture(string suffix)
    {
        string picture = Draw(suffix);
        var root = game.Loop.Scene.Root;
        var texts = new TextCheck(root);
        game.Frame();
        report.Faults.AddRange(texts.Find(new TextCheck(root)).Concat(TextCheck.FindInTooltips(root))
            .Select(fault => fault with { SeenIn = picture }));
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
