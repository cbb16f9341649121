namespace VantorGames.Core.Tools;

/// <summary>Seconds since 1970 by the clock of this device.</summary>
public static class UnixTimestamp
{
    public static int UtcSeconds => (int)UtcSecondsDouble;
    public static double UtcSecondsDouble => (GameLoop.Current.Clock.UtcNow - DateTime.UnixEpoch).TotalSeconds;
    public static string UtcSecondsHex => UtcSeconds.ToString("X", CultureInfo.InvariantCulture);
}
