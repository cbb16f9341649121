using System.Collections.Concurrent;
using System.Diagnostics;

namespace VantorGames.Engine.Scene;

/// <summary>Where exceptions of the game's own code end: they are logged with their place, and the frame goes on.</summary>
public static class Faults
{
    private static readonly ConcurrentDictionary<string, long> Last = new();

    public static int Count { get; private set; }

    /// <summary>The same error is written once a second at most.</summary>
    public static void Report(Exception error, Node? where = null)
    {
        Count++;
        string place = where?.Path ?? "main loop", key = $"{place}|{error.GetType()}|{error.Message}";
        long now = Stopwatch.GetTimestamp();
        if (Last.TryGetValue(key, out long last) && Stopwatch.GetElapsedTime(last, now).TotalSeconds < 1) return;
        Last[key] = now;
        Log.Error($"{place}: {error}");
    }
}
