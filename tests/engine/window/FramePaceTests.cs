/*
 * Checks the frame rate that FramePace chooses from the time since the last input, a fight, the
 * focus and a minimized window.
 */
using VantorGames.Engine.Window;

namespace VantorGames.Engine.Tests.Window;

public sealed class FramePaceTests
{
    [Theory]
    [InlineData(0.5, false, true, false, 60)]
    [InlineData(0.5, false, false, false, 60)] // the pointer moves over a window without focus
    [InlineData(9, false, true, false, 30)]
    [InlineData(9, false, false, false, 10)]
    [InlineData(9, true, true, false, 60)]
    [InlineData(9, true, false, false, 30)]
    [InlineData(0.5, true, false, true, 4)]
    public void The_game_slows_down_when_nobody_needs_it_fast(double sinceInput, bool isFight, bool hasFocus, bool isMinimized, float rate)
    {
        var pace = new FramePace();
        // The clock stands at 100. After 9 quiet seconds the rate falls to 30, or 10 without
        // focus; a fight lifts these to 60 and 30.
        pace.Stir(100 - sinceInput);
        if (isFight) pace.KeepSmooth(100);
        Assert.Equal(rate, pace.RateAt(100, full: 60, hasFocus, isMinimized, isLoading: false));
    }
}
