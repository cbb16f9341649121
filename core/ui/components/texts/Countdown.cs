/*
 * Splits a number of seconds over four texts and plays a tick whenever that number changes, so it
 * may be called every frame.
 */
using System.Globalization;
using VantorGames.Core.Sounds;
using VantorGames.Core.UI.Components;

namespace VantorGames.Core.UI;

/// <summary>Days, hours, minutes and seconds, each in a place of its own. It ticks.</summary>
public sealed class Countdown(VantorText days, VantorText hours, VantorText minutes, VantorText seconds) : Component
{
    private int _lastSecond = -1;

    public static void SetValue(VantorText digits, int value) => digits.Text = value.ToString("00", CultureInfo.InvariantCulture);

    public void UpdateValue(int sec)
    {
        if (sec == _lastSecond) return;
        _lastSecond = sec;
        // Negative input shows as zeros; 90061 seconds show as 01, 01, 01 and 01.
        var left = TimeSpan.FromSeconds(Math.Max(0, sec));
        SetValue(days, left.Days);
        SetValue(hours, left.Hours);
        SetValue(minutes, left.Minutes);
        SetValue(seconds, left.Seconds);
        SoundPlayer.LoadAndPlay("sounds/misc/prestart_tick", SoundType.Effect, 0.25f);
    }
}
