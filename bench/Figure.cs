using System.Diagnostics;
using System.Globalization;

namespace VantorGames.Bench;

/// <summary>What came out of a measurement.</summary>
internal readonly record struct Figure(double Value, string Unit)
{
    /// <summary>Of all threads, for one run. On a busy machine it says more than the time by the clock.</summary>
    public double? CpuMilliseconds { get; init; }

    public static readonly Figure NoDisplay = new(double.NaN, "no display");

    /// <summary>The middle of many runs, after some that let the code warm up.</summary>
    public static Figure Milliseconds(Action run, int times = 300)
    {
        for (int i = 0; i < times / 3; i++) run();
        double[] taken = new double[times];
        var cpu = Environment.CpuUsage.TotalTime;
        for (int i = 0; i < times; i++)
        {
            long start = Stopwatch.GetTimestamp();
            run();
            taken[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(taken);
        return new(taken[times / 2], "ms") { CpuMilliseconds = (Environment.CpuUsage.TotalTime - cpu).TotalMilliseconds / times };
    }

    /// <summary>What one run leaves to the garbage collector.</summary>
    public static Figure Bytes(Action run, int times = 300, bool onAllThreads = false)
    {
        for (int i = 0; i < times / 3; i++) run();
        long before = Allocated();
        for (int i = 0; i < times; i++) run();
        return new((Allocated() - before) / (double)times, "bytes");

        long Allocated() => onAllThreads ? GC.GetTotalAllocatedBytes(precise: true) : GC.GetAllocatedBytesForCurrentThread();
    }

    public override string ToString() => double.IsNaN(Value) ? Unit
        : string.Create(CultureInfo.InvariantCulture, $"{Value,10:0.##} {Unit,-6}{CpuMilliseconds,10:0.## 'ms of CPU'}");
}
