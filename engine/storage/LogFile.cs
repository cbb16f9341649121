namespace VantorGames.Engine.Storage;

/// <summary>
/// Keeps the warnings and errors of the log in a file that a player can send. Requests and replies stay out of it.
/// </summary>
public sealed class LogFile : IDisposable
{
    private const int CrashCode = 70;

    private readonly RollingFile _file;

    public LogFile(string location)
    {
        _file = new RollingFile(location);
        Log.Written += Note;
        AppDomain.CurrentDomain.UnhandledException += EndProgram;
    }

    public string Location => _file.Location;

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

    private bool TryAppend(string entry) => _file.TryAppend(DateTime.UtcNow, entry);
}
