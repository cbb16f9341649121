using System.Globalization;
using System.Text;

namespace VantorGames.Engine.Storage;

/// <summary>
/// Keeps the warnings and errors of the log in a file that a player can send. Requests and replies stay out of it.
/// A full file becomes the older one of two.
/// </summary>
public sealed class LogFile : IDisposable
{
    private const int MostBytes = 256 * 1024, LongestEntry = 16 * 1024;
    private const int CrashCode = 70;

    private readonly Lock _writing = new();

    public LogFile(string location)
    {
        Location = location;
        Log.Written += Note;
        AppDomain.CurrentDomain.UnhandledException += EndProgram;
    }

    public string Location { get; }

    public void Dispose()
    {
        Log.Written -= Note;
        AppDomain.CurrentDomain.UnhandledException -= EndProgram;
    }

    private void Note(LogLevel level, string line)
    {
        if (level >= LogLevel.Warning) TryAppend($"{level}: {line}");
    }

    private void EndProgram(object sender, UnhandledExceptionEventArgs crash)
    {
        bool isKept = TryAppend($"Crash: {crash.ExceptionObject}");
        Console.Error.WriteLine(isKept ? $"The game has ended with an error. What happened stands in {Location}" : crash.ExceptionObject);
        Environment.Exit(CrashCode);
    }

    private bool TryAppend(string entry)
    {
        string text = string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:u} {entry[..Math.Min(entry.Length, LongestEntry)]}\n");
        try
        {
            lock (_writing)
            {
                WholeFile.MakeFolder(Path.GetDirectoryName(Location)!);
                if (new FileInfo(Location) is { Exists: true, Length: > MostBytes } full) full.MoveTo(Location + ".old", overwrite: true);
                using var stream = new FileStream(Location, WholeFile.OwnersOnly(FileMode.Append, FileAccess.Write, FileShare.ReadWrite));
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
