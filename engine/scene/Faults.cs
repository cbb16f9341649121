using System.Diagnostics;

namespace VantorGames.Engine.Scene;

/// <summary>Where exceptions of the game's own code end: they are logged with their place, and the frame goes on.</summary>
public static class Faults
{
    // Messages can hold changing values, so the list must not grow with them.
    private const int MostRemembered = 200;

    private static readonly Dictionary<string, long> Last = [];

    public static int Count { get; private set; }

    public static event Action<Exception>? Reported;

    public static void Guard<T>(T subject, Action<T> run, Node? where = null) => Guard(subject, run, static (subject, run) => run(subject), where);

    public static void Guard<T, TMore>(T subject, TMore more, Action<T, TMore> run, Node? where = null)
    {
        try
        {
            run(subject, more);
        }
        catch (Exception error)
        {
            Report(error, where);
        }
    }

    /// <summary>The same error is written once a second at most.</summary>
    public static void Report(Exception error, Node? where = null)
    {
        string place = where?.Path ?? "main loop", key = $"{place}|{error.GetType()}|{error.Message}";
        lock (Last)
        {
            Count++;
            long now = Stopwatch.GetTimestamp();
            bool isRepeated = Last.TryGetValue(key, out long last) && Stopwatch.GetElapsedTime(last, now).TotalSeconds < 1;
            if (!isRepeated)
            {
                if (Last.Count >= MostRemembered) Last.Clear();
                Last[key] = now;
                Log.Error($"{place}: {error}");
            }
        }
        Reported?.Invoke(error);
    }
}
