using System.Diagnostics;
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Window;

/// <summary>How long this thread has worked, whatever else the machine does. Where the system does not tell, the time by the clock.</summary>
public static partial class ThreadTime
{
    private const int ThreadClock = 3;

    public static double Milliseconds =>
        OperatingSystem.IsLinux() && Read(ThreadClock, out var time) == 0
            ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
            : Stopwatch.GetElapsedTime(0).TotalMilliseconds;

    private readonly record struct Time(nint Seconds, nint Nanoseconds);

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static partial int Read(int clock, out Time time);
}
