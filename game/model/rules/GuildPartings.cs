namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>
/// What it costs to part from a guild while a tournament is on. Everybody takes his points along, and for some hours they count for no guild.
/// </summary>
public static class GuildPartings
{
    /// <summary>Of the points of whoever leaves by himself.</summary>
    public const int LostPercent = 5;
    public const int HoursAfterLeaving = 24, HoursAfterKick = 12;

    /// <summary>Rounded up.</summary>
    public static long GetLostPoints(long points) => (points * LostPercent + 99) / 100;
}
