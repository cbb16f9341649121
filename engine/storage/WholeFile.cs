namespace VantorGames.Engine.Storage;

/// <summary>Writes files that only their owner can read. A kill at any moment leaves the last or the new one there, whole.</summary>
public static class WholeFile
{
    /// <summary>False, and a line in the log, when the disk does not take it.</summary>
    public static bool Write(string file, ReadOnlySpan<byte> content)
    {
        try
        {
            MakeFolder(Path.GetDirectoryName(Path.GetFullPath(file))!);
            string fresh = file + ".new";
            using (var stream = new FileStream(fresh, OwnersOnly()))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} is not saved: {error.Message}");
            return false;
        }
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
