using VantorGames.Engine.Scene;
using VantorGames.Engine.Storage;

namespace VantorGames.Engine.Tests.Storage;

public sealed class StorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private string Place => Path.Combine(_folder, "settings", "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Preferences_outlive_the_program_and_keep_their_kinds()
    {
        var first = new PreferencesFile(Place);
        first.Set("level", 12);
        first.Set("volume", 0.1f);
        first.Set("name", "Gr\u00FC\u00DFe \"7\"");
        first.Save();
        first.Set("level", 13);

        var second = new PreferencesFile(Place);
        Assert.Equal((12, 0.1f, "Gr\u00FC\u00DFe \"7\""), (second.Get("level", 0), second.Get("volume", 0f), second.Get("name", "")));
        Assert.Equal((3, 0.5f, ""), (second.Get("name", 3), second.Get("absent", 0.5f), second.Get("absent", "")));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Place));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"level\": \"12\", \"na")]
    [InlineData("[1, 2]")]
    public void A_damaged_file_is_kept_aside(string content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Place)!);
        File.WriteAllText(Place, content);
        List<string> lines = [];
        Log.Written += Listen;
        var preferences = new PreferencesFile(Place);
        Log.Written -= Listen;

        Assert.Contains(Place, Assert.Single(lines));
        Assert.Equal(content, File.ReadAllText(Place + ".damaged"));
        preferences.Set("level", 1);
        preferences.Save();
        Assert.Equal(1, new PreferencesFile(Place).Get("level", 0));

        void Listen(LogLevel level, string line) => lines.Add(line);
    }

    [Fact]
    public void At_any_moment_the_old_or_the_new_file_is_there_whole()
    {
        string[] values = [new('a', 300_000), new('b', 200_000)];
        JsonFile.Write(Place, values[0]);
        var writer = new Thread(() =>
        {
            for (int i = 0; i < 100; i++) JsonFile.Write(Place, values[i % 2]);
        });
        writer.Start();
        while (writer.IsAlive) Assert.Contains(JsonFile.Read(Place, () => "missing"), values);
    }
}
