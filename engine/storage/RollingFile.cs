using System.Globalization;
using System.Text;

namespace VantorGames.Engine.Storage;

/// <summary>A file of dated entries that never grows large: a full one becomes the older one of two. Any thread may write it.</summary>
public sealed class RollingFile(string location)
{
    private const int MostBytes = 256 * 1024, LongestEntry = 16 * 1024;

    private readonly Lock _writing = new();

    public string Location => location;

    /// <returns>False when the disk refuses it.</returns>
    public bool TryAppend(DateTime time, string entry)
    {
        string text = string.Create(CultureInfo.InvariantCulture, $"{time:u} {entry[..Math.Min(entry.Length, LongestEntry)]}\n");
        try
        {
            lock (_writing)
            {
                WholeFile.MakeFolder(Path.GetDirectoryName(location)!);
                if (new FileInfo(location) is { Exists: true, Length: > MostBytes } full) full.MoveTo(location + ".old", overwrite: true);
                using var stream = new FileStream(location, WholeFile.OwnersOnly(FileMode.Append, FileAccess.Write, FileShare.ReadWrite));
                stream.Write(Encoding.UTF8.GetBytes(text));
            }
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
