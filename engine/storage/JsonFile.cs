using System.Text.Json;

namespace VantorGames.Engine.Storage;

/// <summary>
/// A value in a file of its own that only its owner can read. A kill at any moment leaves the last or the new value there, whole.
/// </summary>
public static class JsonFile
{
    private static readonly JsonSerializerOptions Format = new() { WriteIndented = true };

    /// <summary>What the file holds. A damaged file is kept aside, and like a missing one gives the other value.</summary>
    public static T Read<T>(string file, Func<T> otherwise)
    {
        if (!File.Exists(file)) return otherwise();
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Format) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException)
        {
            string aside = file + ".damaged";
            File.Move(file, aside, overwrite: true);
            Log.Warning($"{file} is damaged and starts anew; the old one is kept as {aside}.");
            return otherwise();
        }
    }

    public static void Write<T>(string file, T value)
    {
        MakeFolder(Path.GetDirectoryName(Path.GetFullPath(file))!);
        string fresh = file + ".new";
        using (var stream = new FileStream(fresh, OwnersOnly()))
        {
            JsonSerializer.Serialize(stream, value, Format);
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, file, overwrite: true);
    }

    private static FileStreamOptions OwnersOnly()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    private static void MakeFolder(string folder)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }
}
