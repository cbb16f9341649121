using System.Diagnostics;

namespace VantorGames.Engine.Scene;

/// <summary>The real time since the system started the program.</summary>
public static class ProgramAge
{
    private static readonly DateTime Start = Process.GetCurrentProcess().StartTime;

    public static double Milliseconds => (DateTime.Now - Start).TotalMilliseconds;
}
