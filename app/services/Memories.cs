using VantorGames.Engine.Storage;

namespace VantorGames.App.LocalServices;

internal static class Memories
{
    /// <summary>A value that is made when it is first needed, and stays the same from then on.</summary>
    public static string GetOrMake(this IPreferences memory, string key, Func<string> make)
    {
        if (memory.Get(key, "") is { Length: > 0 } known) return known;
        string made = make();
        memory.Set(key, made);
        memory.Save();
        return made;
    }
}
