/*
 * Starts the program and turns the command line into one job. Two system libraries are checked
 * first, since what follows relies on them. Then the error log opens, the arguments are parsed and
 * Run does the job. The exit code tells how it went: 0 for done, 1 for a missing library or a tour
 * whose report is not good, 2 for a mistake in the arguments; the speed tour and the windowed game
 * return codes of their own.
 */
using Microsoft.Win32.SafeHandles;
using VantorGames.App;
using VantorGames.App.Tour;
using VantorGames.Art;
using VantorGames.Art.Sound;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Window;

const string folder = "harnock-and-zindle";

if (!SystemLibraries.HaveIcu) return Miss("The system's libicu is missing (on Debian libicu with a number, such as libicu72).\n"u8);
if (!SystemLibraries.HaveOpenSsl) return Miss("The system's libssl is missing (on Debian libssl with a number, such as libssl3).\n"u8);

using var log = new LogFile(Path.Combine(UserFolders.Cache(folder), "errors.log"));
NativeHeap.ReturnPictures();
// Whoever wants to read every request and reply: HARNOCK_LOG=all ./play
if (Environment.GetEnvironmentVariable("HARNOCK_LOG") != "all") Log.Printed = LogLevel.Warning;

try
{
    return Run(CommandLine.Parse(args));
}
catch (UsageException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 2;
}

// Handle 2 is standard error, and ownsHandle: false leaves it open when the stream is disposed.
// The words come as UTF-8 bytes, so nothing has to be encoded here.
static int Miss(ReadOnlySpan<byte> words)
{
    // Even the console of .NET needs libicu.
    using var errors = new FileStream(new SafeFileHandle(2, ownsHandle: false), FileAccess.Write);
    errors.Write(words);
    return 1;
}

static int Run(Options options)
{
    // Only these three jobs write into the folder that the user names.
    if (options.Job is Job.Tour or Job.Sheets or Job.Sounds) CommandLine.MakeFolder(options.Folder);
    // A cold run gets an empty cache for itself, disposed when Run returns and so after the job
    // that uses it. Otherwise it is null and the user's own cache counts.
    using var emptyCache = options.IsCold ? new TemporaryFolder() : null;
    string cache = emptyCache?.Path ?? UserFolders.Cache(folder);
    switch (options.Job)
    {
        case Job.Help:
            Console.WriteLine(CommandLine.Help);
            return 0;
        case Job.Sheets:
            CommandLine.CheckNames(options, ContactSheets.Has);
            ContactSheets.WriteAll(options.Folder, options.Names);
            return 0;
        case Job.Sounds:
            CommandLine.CheckNames(options, SoundSheets.Has);
            SoundSheets.WriteAll(options.Folder, options.Names);
            return 0;
        // This case must stand before the plain Job.Tour, which would match every tour.
        case Job.Tour when options.MeasuresSpeed:
            return new SpeedTour(options, cache).Run(TourStops.All);
        case Job.Tour:
            var report = new GuidedTour(options, cache, KnownFaults.Load(), Console.Out).Run(TourStops.All);
            report.Print(Console.Out);
            return report.IsGood ? 0 : 1;
        default:
            return WindowedGame.Run(options, UserFolders.Settings(folder), cache);
    }
}
