/*
 * Turns analytics, attribution and app events into lines of one rolling file. The public methods
 * put their values into a single text and pass it to Write, which adds the service's name and the
 * time and flattens line breaks. Between StartSession and EndSession the frame count and time of
 * the start are kept, from which an average frame rate is worked out.
 */
using System.Globalization;
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.App.LocalServices;

/// <summary>Analytics and attribution on this computer: every report is a line in a file, and nothing is sent anywhere.</summary>
internal sealed class LocalReports(GameClock clock, RollingFile file) : IAnalyticsService, IAttribution, IAppAnalytics
{
    private bool _submitsFrameRate;
    private (long Frame, double Time)? _sessionStart;

    public void Configure(string build, bool submitsFrameRate)
    {
        _submitsFrameRate = submitsFrameRate;
        Write("analytics", $"build {build} on {TrackingUtils.Platform}");
    }

    public void Report(string call, IReadOnlyList<object> values)
    {
        if (call == nameof(HZAnalytics.StartSession)) _sessionStart = (clock.Frame, clock.RealTime);
        // Comes before the call itself is written, so the frame rate stands above the EndSession
        // line.
        if (call == nameof(HZAnalytics.EndSession)) ReportFrameRate();
        Write("analytics", string.Join(' ', values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)).Prepend(call)));
    }

    public void Start(string appID) => Write("attribution", $"start {appID}");

    /// <summary>
    /// The token is left out of the file on purpose of secrecy: just its arrival is noted.
    /// </summary>
    public void SetUninstallToken(string token) => Write("attribution", "uninstall token received");

    public void SendEvent(string userID, string eventName, IReadOnlyDictionary<string, string> values) =>
        Write("attribution", $"{userID} {eventName}{Describe(values)}");

    public void LogEvent(string eventName, IReadOnlyDictionary<string, string> parameters) => Write("app", eventName + Describe(parameters));

    /// <summary>For the other local services too.</summary>
    public void Write(string service, string entry) => file.TryAppend(clock.UtcNow, $"{service}: {entry.ReplaceLineEndings(" ")}");

    private static string Describe(IReadOnlyDictionary<string, string> values) => string.Concat(values.Select(pair => $" {pair.Key}={pair.Value}"));

    /// <summary>
    /// A session from frame 100 at 10 seconds to frame 3700 at 70 seconds gives 3600 / 60, written
    /// as 60. Without a start, or with no time passed, nothing is written, which also avoids a
    /// division by zero.
    /// </summary>
    private void ReportFrameRate()
    {
        if (_submitsFrameRate && _sessionStart is var (frame, time) && clock.RealTime > time)
            Write("analytics", FormattableString.Invariant($"average frame rate {(clock.Frame - frame) / (clock.RealTime - time):0}"));
        // A second EndSession without a new start thus reports no rate.
        _sessionStart = null;
    }
}
