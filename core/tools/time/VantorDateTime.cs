namespace VantorGames.VantorSystem;

/// <summary>The day and hour that the player sees on the wall.</summary>
public static class VantorDateTime
{
    public static DateTime Now => GameLoop.Current.Clock.LocalNow;
    /// <summary>With its hour: only the day counts.</summary>
    public static DateTime Today => Now;
    public static DateTime Yesterday => Now.AddDays(-1);

    /// <summary>Minutes that local time is behind UTC.</summary>
    public static int GetLocalTimeOffset() => (int)Math.Round((GameLoop.Current.Clock.UtcNow - Now).TotalMinutes);
}
