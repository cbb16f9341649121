using System.Security.Cryptography;
using VantorGames.Engine.Storage;

namespace VantorGames.App.LocalServices;

internal static class Memories
{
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
