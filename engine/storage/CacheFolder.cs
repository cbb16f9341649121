using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace VantorGames.Engine.Storage;

/// <summary>
/// Keeps what takes time to make, up to a limit; what was used longest ago goes first. Several programs may use one folder at once.
/// Each build finds only its own files, since another one may make other things under the same names.
/// </summary>
public sealed class CacheFolder(string folder, Module maker, long limitBytes)
{
    private long _roomLeft;
    private bool _hasWarned;

    /// <summary>Nothing, when it is not kept.</summary>
    public FileStream? Open(string name)
    {
        string path = PathOf(name);
        try
        {
            if (!File.Exists(path)) return null;
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Others see the file whole or not at all.</summary>
    public void Write(string name, ReadOnlySpan<byte> content)
    {
        string path = PathOf(name), unfinished = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(unfinished, content);
            File.Move(unfinished, path, overwrite: true);
            if (Interlocked.Add(ref _roomLeft, -content.Length) < 0) Trim();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            if (!Interlocked.Exchange(ref _hasWarned, true)) Log.Warning($"Not all can be kept in {folder}: {fault.Message}");
        }
    }

    /// <summary>Leaves an eighth free, and looks again when this program has written that much.</summary>
    private void Trim()
    {
        Interlocked.Exchange(ref _roomLeft, limitBytes / 8);
        var files = new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Where(file => file.Exists);
        long kept = 0;
        foreach (var file in files.OrderByDescending(file => file.LastWriteTimeUtc))
            if ((kept += file.Length) > limitBytes - limitBytes / 8) file.Delete();
    }

    private string PathOf(string name) =>
        Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{maker.ModuleVersionId} {name}")).AsSpan(0, 16)));
}
