using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The clock of the game world: the last reported time, moved forward by the clock of this device.</summary>
public sealed partial class Server
{
    private const int NightEnds = 6;
    private const int NightBegins = 18;
    // No calendar could follow a time that is far beyond it.
    internal const long Year3000 = 32_503_680_000;

    // Seconds between the two clocks; nothing until the server has told its time.
    private double? _deviceAhead;

    /// <summary>Seconds by the world's own clock, which need not be UTC.</summary>
    public long LastTimeStamp
    {
        get;
        set
        {
            field = value;
            _deviceAhead = UnixTimestamp.UtcSecondsDouble - value;
        }
    }
    /// <summary>What makes the player's local time of a server time.</summary>
    public double ServerTimeDelta => _deviceAhead is { } ahead ? ahead - VantorDateTime.GetLocalTimeOffset() * Periods.Minute : 0;
    /// <summary>It goes on evenly when the clocks of the player's country change to summer time.</summary>
    public double EstimatedServerTime => _deviceAhead is { } ahead ? UnixTimestamp.UtcSecondsDouble - ahead : DeviceTime;
    public DateTime EstimatedServerDateTime => UnixTimeStampToDateTime(EstimatedServerTime);

    public long SpeedOpenTime { get; set; }
    public long SpeedCloseTime { get; set; }
    public long PreRegistrationTime { get; set; }
    public long ServerStartTime { get; set; }

    public bool IsSpeed => SpeedOpenTime > 0;
    public bool IsSpeedServerActive => EstimatedServerTime <= SpeedCloseTime;
    /// <summary>The world takes registrations, but has not opened yet.</summary>
    public bool IsPreLaunch =>
        PreRegistrationTime > 0 && ServerStartTime > 0
        && (long)EstimatedServerTime is var now && now >= PreRegistrationTime && now < ServerStartTime;
    public bool AllowsGameplay => !IsPreLaunch;
    public int SecondsTillServerStart => Math.Max(0, (int)(ServerStartTime - EstimatedServerTime));

    /// <summary>Forces day or night for the rest of the run.</summary>
    public Daytime? DaytimeOverride
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    private static double DeviceTime => DateTimeToUnixTimestamp(GameLoop.Current.Clock.LocalNow);

    public Daytime GetDaytime(bool eventOverride)
    {
        if (DaytimeOverride is { } forced) return forced;
        if (eventOverride && Root.Tavern.Halloween) return Daytime.Night;
        return EstimatedServerDateTime.Hour is >= NightEnds and < NightBegins ? Daytime.Day : Daytime.Night;
    }

    /// <summary>What the player's clock shows at a server time, though it may be turned to summer time until then.</summary>
    public DateTime ToWallClock(double serverTime) => _deviceAhead is { } ahead
        ? GameLoop.Current.Clock.ToLocal(UnixTimeStampToDateTime(serverTime + ahead))
        : UnixTimeStampToDateTime(serverTime);

    public static double DateTimeToUnixTimestamp(DateTime dateTime) => (dateTime - DateTime.UnixEpoch).TotalSeconds;
    public static DateTime UnixTimeStampToDateTime(double seconds) => DateTime.UnixEpoch.AddSeconds(Math.Clamp(seconds, -Year3000, Year3000));
}

public static class ServerHelper
{
    public static int DaysLeft(Server server, long timestamp) => SecondsLeft(server, timestamp) / Periods.Day;
    public static int HoursLeft(Server server, long timestamp) => SecondsLeft(server, timestamp) / Periods.Hour;

    private static int SecondsLeft(Server server, long timestamp) => (int)(timestamp - server.EstimatedServerTime);
}
