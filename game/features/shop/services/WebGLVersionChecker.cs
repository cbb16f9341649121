/*
 * Watches for a newer release while the page stays open. Frame calls Check, which sends a request
 * at most once per interval; the answer arrives in OnWebGLVersionResult, where ReadVersion
 * extracts the version and Compare weighs it against the local one. When the server has a newer
 * version, an overlay appears and the checks end.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Services;

/// <summary>A page may stay open for days. Now and then this asks its server whether there is a newer game.</summary>
public sealed class WebGLVersionChecker : Component, IFrameStep
{
    private const double IntervalSeconds = 600;
    private const int ShortestAnswer = 6, ComparedParts = 4;

    private string _localVersion = "";
    private double _lastVersionCheck;
    private bool _hasNewVersion;

    /// <returns>Below 0 when the local version is older, above 0 when it is newer, and 0 when that cannot be said.</returns>
    public static int Compare(string local, string remote)
    {
        // Parts are compared as numbers from the left: "10.9" against "10.12" gives 9 < 12 and so
        // a result below 0. Zip stops at the shorter version, so "1.2" and "1.2.5" count as equal.
        foreach (var (own, other) in local.Split('.').Zip(remote.Split('.')).Take(ComparedParts))
        {
            if (!long.TryParse(own, CultureInfo.InvariantCulture, out long mine)
                || !long.TryParse(other, CultureInfo.InvariantCulture, out long theirs))
                return 0;
            if (mine != theirs) return mine.CompareTo(theirs);
        }
        return 0;
    }

    /// <summary>
    /// The start counts as a check, so the first request comes after a full interval.
    /// </summary>
    public void Init() => (_localVersion, _lastVersionCheck) = (AppInfo.BaseVersion, Clock.RealTime);

    public void Frame() => Check();

    public void Check()
    {
        double now = Clock.RealTime;
        // Nothing is asked once a newer version is known, within 600 seconds of the last check, or
        // when the player has been idle for longer than that.
        if (_hasNewVersion || now - _lastVersionCheck < IntervalSeconds || now - PollingSystem.LastUserInteraction > IntervalSeconds) return;
        // The time is noted before sending, so a failed request also waits for the next interval.
        _lastVersionCheck = now;
        if (URLInfo.GetCurrentDomain(withScheme: true) is { Length: > 0 } server)
            new CustomRequest("webgl version check", $"{server}/js/config1.php?t={UnixTimestamp.UtcSecondsHex}", OnWebGLVersionResult).Send();
    }

    public void OnWebGLVersionResult(string result)
    {
        if (result.Length < ShortestAnswer || ReadVersion(result) is not { } remote) return;
        int order = Compare(_localVersion, remote);
        if (order != 0) Log.Warning($"local webgl version is {(order < 0 ? "outdated" : "newer")}! Local: {_localVersion}, webserver: {remote}");
        if (order >= 0) return;
        _hasNewVersion = true;
        PanelManager.Instance?.FramePanel.ShowUpdateRequiredOverlay(PlainText.From(remote));
    }

    protected override void OnStarted() => Init();

    private static string? ReadVersion(string result)
    {
        try
        {
            return (JsonNode.Parse(result) as JsonObject)?["productVersion"]?.ToString();
        }
        catch (Exception error) when (error is JsonException or ArgumentException or InvalidOperationException)
        {
            // An unreadable answer counts as no answer, and a later check tries again.
            return null;
        }
    }
}
