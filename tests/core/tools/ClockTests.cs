/*
 * Starts a stage at a given UTC moment and checks the hex seconds and the winter flag read from
 * the static helpers.
 */
using System.Globalization;
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class ClockTests
{
    /// <summary>
    /// 6553F100 is 1700000000, exactly 22:13:20, so the 0.9 seconds are cut off and not rounded up.
    /// </summary>
    [Theory]
    [InlineData("2023-11-14T22:13:20.9", "6553F100", false)]
    [InlineData("2026-02-28T23:59:59", "69A3817F", true)]
    [InlineData("2026-03-01T00:00:00", "69A38180", false)]
    public void Time_and_season_follow_the_device(string utc, string seconds, bool isWinter)
    {
        using var game = new TestStage { Start = DateTimeOffset.Parse(utc + "Z", CultureInfo.InvariantCulture) };
        Assert.Equal(seconds, UnixTimestamp.UtcSecondsHex);
        Assert.Equal(isWinter, SeasonHelper.IsWinter);
    }
}
