namespace VantorGames.Engine.Storage;

/// <summary>Writes files that only their owner can read. A kill at any moment leaves the last or the new one there, whole.</summary>
public static class WholeFile
{
    /// <summary>False, and a line in the log, when the disk does not take it.</summary>
    public static bool Write(string file, ReadOnlySpan<byte> content)
    {
        var error = TryWrite(file, content, waitForDisk: true);
        if (error != null) Log.Error($"{file} is not saved: {error.Message}");
        return error == null;
    }

    /// <summary>Nothing when it is written, else why it is not.</summary>
    internal static Exception? TryWrite(string file, ReadOnlySpan<byte> content, bool waitForDisk)
    {
        try
        {
            MakeFolder(Path.GetDirectoryName(Path.GetFullPath(file))!);
            string fresh = file + ".new";
            using (var stream = new FileStream(fresh, OwnersOnly(FileMode.Create, FileAccess.Write, FileShare.Read)))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: waitForDisk);
            }
            File.Move(fresh, file, overwrite: true);
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return error;
        }
    }

    internal static FileStreamOptions OwnersOnly(FileMode mode, FileAccess access, FileShare share)
    {
        var options = new FileStreamOptions { Mode = mode, Access = access, Share = share };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    internal static void MakeFolder(string folder)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }
}
