/*
 * Gathers what goes wrong while one screen is visited and turns it into faults. The constructor
 * hooks into two static events, which fill two queues from whatever thread raises them. Find and
 * Lines read the queues without emptying them, so a second call reports the same entries again.
 * Dispose unhooks both handlers; until then the events keep this object alive and filling.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace VantorGames.App.Tour;

/// <summary>Listens to the log and to escaped exceptions while a screen is visited. Painters write from threads of their own.</summary>
internal sealed partial class LogCheck : IDisposable
{
    private readonly ConcurrentQueue<(LogLevel Level, string Text)> _lines = new();
    private readonly ConcurrentQueue<Exception> _exceptions = new();

    public LogCheck()
    {
        Log.Written += Note;
        Faults.Reported += _exceptions.Enqueue;
    }

    /// <summary>Warnings and errors.</summary>
    public IEnumerable<string> Lines => _lines.Select(line => $"{line.Level}: {line.Text}").Distinct();

    public IEnumerable<Fault> Find(string screen)
    {
        // Made into a list because it is used twice: returned first, then searched to drop the log
        // lines that repeat an exception.
        var exceptions = _exceptions.Select(error => new Fault(screen, FaultKind.Exception, FirstLine(error.ToString()), error.ToString())).ToList();
        foreach (var exception in exceptions) yield return exception;
        foreach (var (level, text) in _lines)
        {
            // Tested before the level, so an unpainted picture gives one fault whether it was a
            // warning or an error. Other warnings give none and appear only in Lines.
            if (Unpainted().Match(text) is { Success: true } picture) yield return new(screen, FaultKind.Unpainted, picture.Groups[1].Value);
            // Every exception is logged, too.
            else if (level == LogLevel.Error && !exceptions.Exists(error => text.Contains(error.Subject, StringComparison.Ordinal)))
                yield return new(screen, FaultKind.LoggedError, FirstLine(text));
        }
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Faults.Reported -= _exceptions.Enqueue;
    }

    private void Note(LogLevel level, string text)
    {
        if (level != LogLevel.Info) _lines.Enqueue((level, text));
    }

    private static string FirstLine(string text) => text.Split('\n')[0].Trim();

    [GeneratedRegex(@"^Nobody has painted (\S+)")]
    private static partial Regex Unpainted();
}
