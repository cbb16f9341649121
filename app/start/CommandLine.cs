/*
 * Turns the program's arguments into one Options record, or throws a UsageException that says what
 * is wrong. Parse goes through the words from left to right and looks each up in Table, whose
 * entry returns a changed copy of the options, or null for a value it cannot use. Rules that join
 * several options are checked once the loop has ended, so the order of the options does not matter
 * to them. MakeFolder and CheckNames are not called by Parse.
 */
using System.Globalization;
using VantorGames.App.Devices;
using VantorGames.App.Tour;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.World;
using VantorGames.World.Players;

namespace VantorGames.App;

/// <summary>A mistake on the command line, with the one line that explains it.</summary>
internal sealed class UsageException(string message) : Exception(message);

/// <summary>Reads the arguments of the program, for the window and the tour alike.</summary>
internal static class CommandLine
{
    /// <summary>
    /// Both ends are allowed. The help texts and the checks share these numbers, so they cannot
    /// drift apart.
    /// </summary>
    private const int SmallestSide = 200, LargestSide = 8192, FirstYear = 2020, LastYear = 2037;

    /// <param name="Value">What follows the name, as the help shows it; empty when nothing does.</param>
    /// <param name="Read">Gives null for a value that it cannot use.</param>
    private sealed record Option(string Name, string Value, string Help, Func<Options, string, Options?> Read);

    /// <summary>
    /// Building this reads the language folder, because the entry for --language lists its files.
    /// An empty Value marks an option that takes none; TakeValue and Read both go by that.
    /// </summary>
    private static readonly Option[] Table =
    [
        new("--hero", "new|LEVEL|late", "begin with such a hero, in a world that is forgotten afterwards",
            (options, text) => ReadLevel(text) is { } level ? options with { Hero = level } : null),
        new("--date", "YYYY-MM-DD[THH:MM]", $"begin at this time ({FirstYear} to {LastYear}), in a world that is forgotten afterwards",
            (options, text) => ReadDate(text) is { } date ? options with { Date = date } : null),
        new("--device", "desktop|phone|tablet|web", "behave as on this device",
            (options, name) => Device.Named(name) is { } device ? options with { Device = device } : null),
        new("--language", string.Join('|', Languages), "speak this language",
            (options, code) => Languages.Contains(code) ? options with { Language = code } : null),
        new("--graphics", "sd|hd", "show reduced or full pictures",
            (options, kind) => kind is "sd" or "hd" ? options with { HasReducedPictures = kind == "sd" } : null),
        new("--size", "WIDTHxHEIGHT", $"the pixels of the window or of the tour's pictures ({SmallestSide} to {LargestSide})",
            (options, text) => ReadSize(text) is { } size ? options with { Size = size } : null),
        new("--tour", "DIR", "visit every screen without a window, and write pictures and tour.json",
            (options, folder) => Choose(options, Job.Tour, folder)),
        new("--screens", "NAME,NAME", "only these screens of the tour, such as Town,Tavern",
            (options, names) => options with { Screens = [.. names.Split(',').Select(ReadScreen)] }),
        new("--speed", "", "let the tour measure in a real window, and print each figure beside its target",
            (options, _) => options with { MeasuresSpeed = true }),
        new("--cold", "", "begin with an empty cache of pictures and sounds", (options, _) => options with { IsCold = true }),
        new("--gallery", "", "show controls and texts, page by page", (options, _) => Choose(options, Job.Gallery)),
        new("--sheets", "DIR [BUNDLE...]", "write what is painted, one sheet a family", (options, folder) => Choose(options, Job.Sheets, folder)),
        new("--sounds", "DIR [NAME...]", "write the sounds as files", (options, folder) => Choose(options, Job.Sounds, folder)),
        new("--help", "", "show this text", (options, _) => options with { Job = Job.Help })
    ];

    /// <summary>The game reads these by itself, through AppParameters.</summary>
    public static readonly string[] GameParameters =
    [
        "allow_world_selection", "allowfullscreen", "betalang", "cdnlang", "cid", "clearcache", "debugmenu", "debugraycasts", "fightdata",
        "forcelsimport", "hd", "link", "log", "nolswrite", "nopoll", "playerclass", "reminder", "sd", "testtracking", "voicerate"
    ];

    /// <summary>
    /// Name and value are padded to 36 columns; a longer pair pushes its help text to the right
    /// instead of being cut.
    /// </summary>
    public static string Help => string.Join(Environment.NewLine,
    [
        $"{AppInfo.LongName}. Without options the game opens in a window.",
        "",
        .. Table.Select(option => $"  {$"{option.Name} {option.Value}",-36}{option.Help}"),
        "",
        "The game's own parameters, as --NAME or --NAME=VALUE:",
        .. GameParameters.Chunk(10).Select(names => $"  {string.Join(' ', names)}")
    ]);

    /// <summary>
    /// The file names themselves are the codes. This must not become a static field below Table:
    /// fields are set from top to bottom, and Table would find null.
    /// </summary>
    private static string[] Languages =>
        [.. new DirectoryInfo(RequestLanguageCommand.Folder).EnumerateFiles().Select(file => file.Name).Order(StringComparer.Ordinal)];

    /// <exception cref="UsageException"/>
    public static Options Parse(IEnumerable<string> arguments)
    {
        var options = new Options();
        var rest = new Queue<string>(arguments);
        // Holds names without their values, so --hero=5 and a later --hero new collide. Words
        // without a dash are not entered.
        HashSet<string> given = [];
        // --help ends the reading, so later words are not even checked, while a mistake before it
        // is still reported.
        while (options.Job != Job.Help && rest.TryDequeue(out string? word))
        {
            // Only the first equals sign splits, so a value may contain others.
            string[] parts = word.Split('=', 2);
            if (parts[0].StartsWith('-') && !given.Add(parts[0])) throw new UsageException($"{parts[0]} is given twice.");
            // A joined value wins over the next word, which then stays in the queue. Further bare
            // words after --sheets DIR or --sounds DIR are collected as names, even one that is
            // also a game parameter. Game parameters are accepted here but leave no trace in the
            // options.
            if (Array.Find(Table, option => option.Name == parts[0]) is { } known)
                options = Read(known, options, parts is [_, var joined] ? joined : TakeValue(known, rest));
            else if (options.Job is Job.Sheets or Job.Sounds && !word.StartsWith('-'))
                options = options with { Names = [.. options.Names, word] };
            else if (!GameParameters.Contains(parts[0].TrimStart('-'), StringComparer.OrdinalIgnoreCase))
                throw new UsageException($"There is no option \"{word}\". --help lists them.");
        }
        // Help is let through because --help may follow --screens or --speed before any --tour was
        // read.
        if (options is { Screens.Count: > 0, Job: not (Job.Tour or Job.Help) }) throw new UsageException("--screens needs --tour DIR.");
        if (options is { MeasuresSpeed: true, Job: not (Job.Tour or Job.Help) }) throw new UsageException("--speed needs --tour DIR.");
        // Has to wait for the whole line: a --device after --screens still changes which stops are
        // wanted.
        if (options.Job == Job.Tour) CheckScreens(options);
        return options;
    }

    /// <exception cref="UsageException"/>
    public static void MakeFolder(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            // Creating a folder that already exists succeeds even where files cannot be written,
            // so a file with a random name is tried; closing it deletes it.
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new UsageException($"Nothing can be written to the folder \"{folder}\": {error.Message}");
        }
    }

    /// <exception cref="UsageException"/>
    public static void CheckNames(Options options, Func<string, bool> exists)
    {
        // Only the first unknown name is reported. An empty list passes, which stands for all.
        if (Array.Find(options.Names, name => !exists(name)) is { } unknown)
            throw new UsageException($"Nothing is called \"{unknown}\". Without a name, all are written.");
    }

    /// <summary>A tour without a stop would pass.</summary>
    private static void CheckScreens(Options options)
    {
        var reached = TourStops.All.Where(stop => stop.IsWanted(options)).Select(stop => stop.Screen);
        // Takes the first wanted screen that no stop reaches. With no screens given nothing is
        // left over, and the check passes.
        if (options.Screens.Except(reached).ToArray() is [var screen, ..])
            throw new UsageException($"The tour has no way to {screen} on the {options.Device.Name}.");
    }

    /// <summary>
    /// A following word with two dashes is the next option, not a value: --tour --cold yields an
    /// empty text here, and Read then reports that DIR is missing. A single dash is taken, so
    /// --hero -5 reaches ReadLevel and fails on its range.
    /// </summary>
    private static string TakeValue(Option option, Queue<string> rest) =>
        option.Value != "" && rest.TryPeek(out string? next) && !next.StartsWith("--", StringComparison.Ordinal) ? rest.Dequeue() : "";

    private static Options Read(Option option, Options options, string value)
    {
        if (option.Value != "" && value == "") throw new UsageException($"{option.Name} needs {option.Value}.");
        // Reached only by the joined form, such as --cold=1, since TakeValue gives nothing to such
        // an option.
        if (option.Value == "" && value != "") throw new UsageException($"{option.Name} takes no value.");
        return option.Read(options, value) ?? throw new UsageException($"{option.Name} takes {option.Value}, not \"{value}\": {option.Help}.");
    }

    /// <summary>
    /// Play doubles as "nothing chosen yet", so a second job is refused whatever the order. --help
    /// sets its job without this and may follow any of them.
    /// </summary>
    private static Options Choose(Options options, Job job, string folder = "") => options.Job == Job.Play
        ? options with { Job = job, Folder = folder }
        : throw new UsageException("Only one of --tour, --gallery, --sheets and --sounds at a time.");

    private static int? ReadLevel(string text) => text switch
    {
        "new" => HeroStart.New,
        "late" => HeroStart.Grown,
        _ when int.TryParse(text, CultureInfo.InvariantCulture, out int level) && level is >= HeroStart.New and <= Growth.HighestLevel => level,
        _ => null
    };

    private static DateTimeOffset? ReadDate(string text)
    {
        // A date alone means noon: 2024-05-01 becomes 2024-05-01T12:00. A quoted 2024-05-01 9:30
        // gets its T here, and the single H accepts an hour of one digit.
        string withHour = text.Contains(':') ? text.Replace(' ', 'T') : $"{text}T12:00";
        bool isDate = DateTimeOffset.TryParseExact(
            withHour, "yyyy-MM-dd'T'H:mm", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var date);
        // The time is taken as UTC, so the year does not depend on the zone of the machine.
        return isDate && date.Year is >= FirstYear and <= LastYear ? date : null;
    }

    /// <summary>
    /// Needs exactly two usable sides: 1280x720 passes, while 1280, 1280x720x2 and 100x720 give
    /// null. The x must be a small one.
    /// </summary>
    private static SKSizeI? ReadSize(string text) =>
        text.Split('x').Select(ReadSide).ToArray() is [{ } width, { } height] ? new SKSizeI(width, height) : null;

    private static int? ReadSide(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int side) && side is >= SmallestSide and <= LargestSide ? side : null;

    /// <summary>
    /// Enum.TryParse also takes numbers, so a text such as 3 is refused separately. An empty name,
    /// as from a doubled comma, throws too.
    /// </summary>
    private static ScreenType ReadScreen(string name) =>
        Enum.TryParse(name, ignoreCase: true, out ScreenType screen) && !int.TryParse(name, out _) && ScreenTable.Has(screen)
            ? screen
            : throw new UsageException($"There is no screen \"{name}\". The tour.json of a whole tour names them all.");
}
