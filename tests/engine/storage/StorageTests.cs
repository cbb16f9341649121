/*
 * Checks how preferences, whole-file writes and the log file behave on a real disk. Each test
 * works in its own temporary folder, which Dispose removes, and most use the one file at Place.
 * The preferences tests go through SettingsFolder and PreferencesFile, opening the file a second
 * time to see what a new start of the program would see.
 */
using VantorGames.Engine.Scene;
using VantorGames.Engine.Storage;

namespace VantorGames.Engine.Tests.Storage;

public sealed class StorageTests : IDisposable
{
    private const string Name = "preferences.json";

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private string Place => Path.Combine(_folder, Name);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Preferences_outlive_the_program_and_keep_their_kinds()
    {
        using var folder = new SettingsFolder(_folder);
        var first = new PreferencesFile(folder.Open(Name));
        first.Set("level", 12);
        first.Set("volume", 0.1f);
        first.Set("name", "Gr\u00FC\u00DFe \"7\"");
        first.Save();
        // Set after Save, so it stays in memory: the second reader must still find 12.
        first.Set("level", 13);

        var second = new PreferencesFile(folder.Open(Name));
        Assert.Equal((12, 0.1f, "Gr\u00FC\u00DFe \"7\""), (second.Get("level", 0), second.Get("volume", 0f), second.Get("name", "")));
        // A value asked for as another kind gives the fallback, just as an absent one does: "name"
        // holds text, so asking for a number yields 3.
        Assert.Equal((3, 0.5f, ""), (second.Get("name", 3), second.Get("absent", 0.5f), second.Get("absent", "")));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Place));
    }

    [Fact]
    public void Damaged_files_without_a_copy_begin_anew_and_none_of_them_is_thrown_away()
    {
        // An empty file, JSON without an object, an object cut off inside a string, and an array:
        // four ways of holding no usable preferences.
        string[] contents = ["", "null", "{\"level\": \"12\", \"na", "[1, 2]"];
        using var folder = new SettingsFolder(_folder);
        foreach (string content in contents)
        {
            File.WriteAllText(Place, content);
            Assert.False(new PreferencesFile(folder.Open(Name)).Has("level"));
        }
        Assert.Equal(contents.Select(_ => new FileRepair(Name, IsRestored: false)), folder.Repairs);
        // Each damaged file is kept under a name of its own. Sorted ordinally, the names must give
        // back the contents in the order in which they were damaged.
        Assert.Equal(contents, Directory.GetFiles(_folder, "*.damaged*").Order(StringComparer.Ordinal).Select(File.ReadAllText));
    }

    [Fact]
    public void At_any_moment_the_old_or_the_new_file_is_there_whole()
    {
        // The two lengths differ, so a read that meets a half-written file shows as some third
        // length.
        byte[][] contents = [new byte[300_000], new byte[200_000]];
        WholeFile.Write(Place, contents[0]);
        // The writer swaps the two contents a hundred times while the test's own thread reads
        // without pause. A moment without a file would make ReadAllBytes throw.
        var writer = new Thread(() =>
        {
            for (int i = 0; i < 100; i++) WholeFile.Write(Place, contents[i % 2]);
        });
        writer.Start();
        while (writer.IsAlive) Assert.True(File.ReadAllBytes(Place).Length is 300_000 or 200_000);
    }

    [Fact]
    public void The_log_file_has_the_latest_warnings_but_no_requests_and_stays_small()
    {
        using var log = new LogFile(Path.Combine(_folder, "errors.log"));
        // About two million characters go in, while all files of the folder together may hold
        // 600,000 bytes at the end, so older warnings have to be dropped.
        for (int i = 0; i < 100; i++) Log.Warning($"Warning {i} {new string('!', 20_000)}");
        Log.Info("Send Request");
        string text = File.ReadAllText(log.Location);
        Assert.Contains("Warning 99", text);
        Assert.DoesNotContain("Send Request", text);
        Assert.InRange(new DirectoryInfo(_folder).GetFiles().Sum(file => file.Length), 1, 600_000);
    }
}
