using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace VantorGames.App.Tour;

/// <summary>Milliseconds from the start of the program; 0 for what was not reached.</summary>
internal sealed partial record StartSpeed(int FirstPicture, int Usable, int LoaderGone)
{
    private const int Starts = 3;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>The middle one of a few starts: a single one may meet whatever else the computer is doing.</summary>
    public static StartSpeed Measure(Options options, SKSizeI size, bool hasDisplay) => Enumerable.Range(0, Starts)
        .Select(_ => MeasureOne(options, size, hasDisplay)).OrderBy(start => start.FirstPicture).ElementAt(Starts / 2);

    /// <summary>Starts the game as a program of its own, as a player would, and reads the times in its log.</summary>
    private static StartSpeed MeasureOne(Options options, SKSizeI size, bool hasDisplay)
    {
        using var scratch = new TemporaryFolder();
        // With a date the game leaves the player's own heroes alone.
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["--date=2026-06-01", $"--size={size.Width}x{size.Height}"])
        {
            RedirectStandardError = true,
            Environment = { ["HARNOCK_LOG"] = "all", ["TMPDIR"] = scratch.Path, ["TMP"] = scratch.Path }
        };
        start.ArgumentList.Add($"--device={options.Device.Name}");
        if (options.IsCold) start.ArgumentList.Add("--cold");
        if (!hasDisplay) start.Environment["SDL_VIDEO_DRIVER"] = "dummy";
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet") start.ArgumentList.Insert(0, typeof(StartSpeed).Assembly.Location);

        using var game = Process.Start(start)!;
        using var timeout = new Timer(_ => game.Kill(), null, Patience, Timeout.InfiniteTimeSpan);
        Dictionary<string, int> times = [];
        while (!times.ContainsKey("Loader gone") && game.StandardError.ReadLine() is { } line)
            if (Moment().Match(line) is { Success: true } found)
                times[found.Groups[1].Value] = int.Parse(found.Groups[2].Value, CultureInfo.InvariantCulture);
        game.Kill();
        game.WaitForExit();
        return new(times.GetValueOrDefault("First picture"), times.GetValueOrDefault("Usable screen"), times.GetValueOrDefault("Loader gone"));
    }

    [GeneratedRegex(@"(First picture|Usable screen|Loader gone) after (\d+) ms")]
    private static partial Regex Moment();
}
