/*
 * Compares what HZAnalytics writes to the log with what it passes to its service while tracking is
 * switched off, on and off again. Listen gathers the log lines and Collector the calls to the
 * service.
 */
using VantorGames.Core.Tools;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.Tools;

public sealed class AnalyticsTests
{
    [Fact]
    public void Reports_are_always_logged_and_leave_only_when_tracking_is_allowed()
    {
        using var game = new TestStage();
        List<string> lines = [], sent = [];
        Log.Written += Listen;
        HZAnalytics.Service = new Collector(sent);
        HZAnalytics.InitAnalytics(false, "1.2");
        HZAnalytics.NewDesignEvent("login:attempt");
        // Collector also notes Configure, so an empty list means the service was not even set up.
        Assert.Empty(sent);
        HZAnalytics.InitAnalytics(true, "1.2");
        HZAnalytics.NewWarningEvent("lowmemory", "");
        // The service and the log listener are static and are taken back for the tests that
        // follow.
        HZAnalytics.InitAnalytics(false, "1.2");
        HZAnalytics.Service = null;
        Log.Written -= Listen;

        // This event was reported while tracking was off, and is in the log all the same.
        Assert.Contains("<color=#00FFFF>HZ Game Analytics</color> - NewDesignEvent <color=#FFFFFF>eventName</color>: login:attempt", lines);
        Assert.Contains("NewDesignEvent appstart:start|0", sent);
        // The space at the end stands before the empty message. As the warning is last, switching
        // off sends nothing.
        Assert.Equal("SendErrorEvent Warning|lowmemory ", sent[^1]);

        void Listen(LogLevel level, string line) => lines.Add(line);
    }

    private sealed class Collector(List<string> sent) : IAnalyticsService
    {
        public void Configure(string build, bool submitsFrameRate) => sent.Add(build);
        public void Report(string call, IReadOnlyList<object> values) => sent.Add($"{call} {string.Join('|', values)}");
    }
}
