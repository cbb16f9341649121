using System.Globalization;
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Counts down in minutes and seconds, from seventy seconds after its start. Nothing happens at the end. Only the gallery uses it.</summary>
public sealed class TimeCounter(VantorText time) : Component, IFrameStep
{
    private const int RunSeconds = 70;

    private float _secondsSinceRefresh;

    /// <summary>In game time.</summary>
    public double StartTime { get; set; }
    public double EndTime { get; set; }
    /// <summary>The whole seconds that are left; below 0 after the end.</summary>
    public int Duration => (int)(EndTime - Clock.GameTime);
    public int Minutes => Math.Max(0, Duration / 60);
    public int Seconds => Math.Max(0, Duration % 60);

    public void Frame()
    {
        _secondsSinceRefresh += Clock.Delta;
        if (_secondsSinceRefresh < 1) return;
        _secondsSinceRefresh = 0;
        time.Text = string.Create(CultureInfo.InvariantCulture, $"{Minutes:00}:{Seconds:00}");
    }

    protected override void OnStarted() => (StartTime, EndTime) = (Clock.GameTime, Clock.GameTime + RunSeconds);
}
