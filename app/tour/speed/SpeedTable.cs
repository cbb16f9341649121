/*
 * Turns a finished SpeedReport into a table on the given writer, one row for each figure with its
 * target and the word "over" where it is exceeded. Print sets the order of the rows and picks
 * targets by cold or warm start and by the way of drawing. Single figures go straight to Row;
 * figures that each stop has go through Worst, which reduces them to the highest and names the
 * stops behind it. Nothing here changes the report or the exit code.
 */
using System.Globalization;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>Prints each figure beside its target. The targets hold at 1280 x 720, on eight quiet cores without a graphics card.</summary>
internal sealed class SpeedTable(SpeedReport report, TextWriter output)
{
    private const int Named = 5;

    /// <summary>
    /// Each group gets a row of its own in Print. SpeedTour also asks HasCpuTarget how to measure:
    /// screens listed here are timed in real time, the others with frames that follow without a
    /// pause. Adding a screen therefore changes its measurement, too.
    /// </summary>
    private static readonly (string Name, double Percent, ScreenType[] Screens)[] CpuTargets =
    [
        ("town, fortress", 10, [ScreenType.Town, ScreenType.Fortress]),
        ("tavern", 15, [ScreenType.Tavern]),
        ("celebration", 30, [ScreenType.LevelUp, ScreenType.Reward, ScreenType.Achievement, ScreenType.FeatureUnlock]),
        ("fight", 50, [ScreenType.Fight])
    ];

    /// <summary>
    /// A stop that got stuck may have only part of its figures, so it stays out of the rows and is
    /// listed at the end.
    /// </summary>
    private readonly ScreenSpeed[] _opened = [.. report.Screens.Where(screen => screen.Opened)];

    public static bool HasCpuTarget(ScreenType screen) => CpuTargets.Any(target => target.Screens.Contains(screen));

    public void Print()
    {
        var (start, isCold, usesOpenGl) = (report.Start, report.IsCold, report.Drawing != "memory");
        output.WriteLine($"{report.Drawing}, {report.Size}, {(isCold ? "cold" : "warm")}, load {report.LoadAverage}: {_opened.Length} stops");
        output.WriteLine($"{"",-46}{"is",8}{"target",8}");
        Row("First picture, ms", start.FirstPicture, 600);
        Row("Usable, ms", start.Usable, isCold ? 1500 : 1100);
        Row("Loader gone after that, ms", start.LoaderGone - start.Usable, 300);
        // With an even count this takes the upper of the two middle values: of 4 stops, index 2,
        // the third fastest. With no opened stop it gives 0.
        double median = _opened.Select(screen => screen.OpeningMilliseconds).Order().ElementAtOrDefault(_opened.Length / 2);
        Row("Opening, median, ms", median, isCold ? 400 : 100);
        Worst("Opening, slowest, ms", _opened, screen => screen.OpeningMilliseconds, isCold ? 400 : 300);
        Worst("Longest frame on opening, ms", _opened, screen => screen.LongestOpeningFrame, 50);
        Worst("Pictures made on the game's thread", _opened, screen => screen.PicturesMadeOnGameThread, 0);
        foreach (var (name, percent, types) in CpuTargets)
            Worst($"CPU without input, %: {name}", _opened.Where(screen => types.Contains(screen.Type)), screen => screen.CpuPercent, percent);
        var others = _opened.Where(screen => !HasCpuTarget(screen.Type));
        Worst("CPU without input, %: others, as a celebration", others, screen => screen.CpuPercent, 30);
        Worst("Mean picture, ms", _opened, screen => screen.MeanPicture, 8);
        Worst("Whole window under the pointer, ms", _opened, screen => screen.WholeWindowWithPointer, 8);
        Worst("Bytes a frame where nothing moves", _opened.Where(screen => screen.PicturesPerSecond == 0), screen => screen.BytesPerFrame, 0);
        // The shift rounds down to whole kilobytes, so 21503 bytes count as 20 and still meet the
        // target. A stop without a measured poll stays null and is left out by Worst.
        Worst("One poll without news, KB", _opened, screen => screen.QuietPollBytes >> 10, 20);
        Row("Memory after all screens, MB", report.MemoryAtEnd.Total, usesOpenGl ? 450 : 350, $"{report.MemoryAtEnd}");
        Row("Memory at its peak, MB", report.PeakMegabytes, 600);
        Row("Disk cache, MB", report.CacheMegabytes, 100);
        foreach (var screen in report.Screens.Except(_opened)) output.WriteLine($"{screen.Screen} did not open.");
        output.WriteLine(Text($"This took {report.WallSeconds} s, and {report.CpuSeconds} s of CPU."));
    }

    private void Worst(string name, IEnumerable<ScreenSpeed> screens, Func<ScreenSpeed, double?> figure, double target)
    {
        // Stops without this figure drop out, and if none remain the row is not printed at all.
        // Otherwise the first has the highest value, which the row shows.
        var worst = screens.Where(screen => figure(screen) != null).OrderByDescending(figure).Take(Named).ToArray();
        if (worst.Length == 0) return;
        // Zeros are not named: figures of 12, 0 and null print 12 and name only the first stop.
        var names = worst.Where(screen => figure(screen) > 0).Select(screen => Text($"{screen.Screen} {figure(screen):0.#}"));
        Row(name, figure(worst[0])!.Value, target, string.Join(", ", names));
    }

    /// <summary>
    /// A value equal to its target passes, so with a target of 0 anything above 0 is over.
    /// </summary>
    private void Row(string name, double value, double target, string note = "") =>
        output.WriteLine(Text($"{name,-46}{value,8:0.#}{target,8}  {(value > target ? "over" : ""),-6}{note}").TrimEnd());

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
