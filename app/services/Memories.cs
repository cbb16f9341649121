using System.Security.Cryptography;
using System.Text.Json;
using VantorGames.Engine.Storage;

namespace VantorGames.App.LocalServices;

internal static class Memories
{
    private static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    /// <summary>A list in JSON, each of whose entries has all its fields.</summary>
    public static bool IsListOf<T>(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<List<T>>(text, Strict)?.TrueForAll(static entry => entry != null) == true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>A random text that is made when it is first needed, and stays the same from then on.</summary>
    public static string GetOrMakeSecret(this IPreferences memory, string key)
    {
        if (memory.Get(key, "") is { Length: > 0 } known) return known;
        string made = RandomNumberGenerator.GetHexString(32, lowercase: true);
        memory.Set(key, made);
        memory.Save();
        return made;
    }
}
