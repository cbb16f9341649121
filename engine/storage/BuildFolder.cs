using System.Reflection;

namespace VantorGames.Engine.Storage;

/// <summary>A folder for what one build of a program has made. Another build makes other things, and begins with an empty one.</summary>
public static class BuildFolder
{
    /// <summary>Nothing, and a line in the log, when nothing can be kept there.</summary>
    public static string? Open(string folder, Module maker)
    {
        string current = Path.Combine(folder, maker.ModuleVersionId.ToString("N"));
        try
        {
            if (!Directory.Exists(current) && Directory.Exists(folder)) Directory.Delete(folder, true);
            Directory.CreateDirectory(current);
            return current;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Nothing can be kept in {folder}: {fault.Message}");
            return null;
        }
    }
}
