namespace VantorGames.Core.Tools;

/// <summary>Collects the reports of <see cref="HZAnalytics"/> outside the game.</summary>
public interface IAnalyticsService
{
    /// <summary>Before any report. Sessions begin and end only when they are reported.</summary>
    void Configure(string build, bool submitsFrameRate);

    /// <param name="call">The method of <see cref="HZAnalytics"/> that was called.</param>
    void Report(string call, IReadOnlyList<object> values);
}
