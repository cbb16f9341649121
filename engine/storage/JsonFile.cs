using System.Text.Json;

namespace VantorGames.Engine.Storage;

/// <summary>A value in a file of its own.</summary>
public static class JsonFile
{
    private static readonly JsonSerializerOptions Format = new() { WriteIndented = true };

    /// <summary>What the file holds. A damaged file is kept aside, and like a missing one gives the other value.</summary>
    public static T Read<T>(string file, Func<T> otherwise)
    {
        if (!File.Exists(file)) return otherwise();
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Format) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            string aside = file + ".damaged";
            File.Move(file, aside, overwrite: true);
            Log.Warning($"{file} is damaged and starts anew; the old one is kept as {aside}.");
            return otherwise();
        }
    }

    /// <summary>What the file holds. At the first start it is made.</summary>
    public static T Open<T>(string file, Func<T> make) => Read(file, () =>
    {
        var value = make();
        Write(file, value);
        return value;
    });

    public static bool Write<T>(string file, T value) => WholeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(value, Format));
}
