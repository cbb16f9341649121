namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What fortress and underworld produce once their next building level stands.</summary>
public sealed class Production(GameModel root) : AModel<GameModel>(root)
{
    private const int GatherableSeconds = 3;

    public long StonePerHourNextLevel { get; set; }
    public long WoodPerHourNextLevel { get; set; }
    public long SoulsPerHourNextLevel { get; set; }
    public long GoldPerHourNextLevel { get; set; }

    /// <summary>What a building has made since the server counted its store. Single precision, as the server counts.</summary>
    public static long Since(long timestamp, double now, long perHour) => (long)(perHour / (float)Periods.Hour * ((long)now - timestamp));

    /// <summary>A store opens once it holds more than the work of a few seconds.</summary>
    public static bool IsWorthGathering(long store, long perHour) => store > perHour * GatherableSeconds / Periods.Hour;

    public override void ResetModel() => StonePerHourNextLevel = WoodPerHourNextLevel = 0;
}
