namespace VantorGames.Engine.Scene;

public enum LogLevel { Info, Warning, Error }

/// <summary>The one log of the program. Secrets never reach it: whoever writes a line leaves them out.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static bool Enabled { get; set; } = true;
    /// <summary>The least that is printed.</summary>
    public static LogLevel Printed { get; set; }

    public static void Info(string line) => Write(LogLevel.Info, line);
    public static void Warning(string line) => Write(LogLevel.Warning, line);
    public static void Error(string line) => Write(LogLevel.Error, line);

    private static void Write(LogLevel level, string line)
    {
        if (!Enabled && level == LogLevel.Info) return;
        if (Enabled && level >= Printed) Console.Error.WriteLine(level == LogLevel.Info ? line : $"{level}: {line}");
        Written?.Invoke(level, line);
    }
}
