/*
 * Starts the built program as a process of its own and reads its standard error until a line names
 * the wanted moment and a time. The figure stays NoDisplay if the stream ends without one.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace VantorGames.Bench;

/// <summary>Starts the whole program and reads in its log when something was reached.</summary>
internal static partial class Start
{
    public static Figure Until(string moment)
    {
        // The last folder's name is carried over: from bin/Bench/release it looks in
        // bin/App/release, so the program must have been built there.
        string here = AppContext.BaseDirectory, program = Path.Combine(here, "../../App", new DirectoryInfo(here).Name, "HarnockAndZindle.dll");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program])
        {
            RedirectStandardError = true, Environment = { ["HARNOCK_LOG"] = "all" }
        })!;
        var figure = Figure.NoDisplay;
        while (game.StandardError.ReadLine() is { } line)
        {
            if (!line.Contains(moment, StringComparison.Ordinal) || Milliseconds().Match(line) is not { Success: true } found) continue;
            figure = new(double.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture), "ms");
            game.Kill();
        }
        return figure;
    }

    [GeneratedRegex(@" after (\d+) ms")]
    private static partial Regex Milliseconds();
}
