/*
 * Puts paths together from the system's folders for the current user; DoNotVerify gives a path
 * even where the folder does not exist yet, so a result does not show that it is there.
 */
namespace VantorGames.Engine.Storage;

/// <summary>Where a program keeps the files of a user.</summary>
public static class UserFolders
{
    public static string Settings(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    /// <summary>For what can be made again.</summary>
    public static string Cache(string program)
    {
        string local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (OperatingSystem.IsWindows()) return Path.Combine(local, program, "cache");
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
        if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches", program);
        // An empty variable counts like a missing one: with the home /home/me, the program "game"
        // then gets /home/me/.cache/game.
        string cache = Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } chosen ? chosen : Path.Combine(home, ".cache");
        return Path.Combine(cache, program);
    }
}
