/*
 * Keeps the arena opponents, today's fight count and the time of the next free fight, which is
 * measured against the server's clock.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Arena(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxDailyPVPFightsXP = 10;

    /// <summary>The players offered as opponents.</summary>
    public long[] Enemies { get; set; } = [];
    public short XPPvPFightsToday { get; set; }
    public long PvPNextFreeFight { get; set; }

    /// <summary>
    /// Falls to 0 and below once the wait is over, which HasFreeTry takes as free.
    /// </summary>
    public double SecondsLeft => PvPNextFreeFight - Root.Server.EstimatedServerTime;
    public bool HasFreeTry => SecondsLeft <= 0;
    /// <summary>By the clock of this device, for reminders.</summary>
    public long EstimatedPvPNextFreeFight => (long)(PvPNextFreeFight + Root.Server.ServerTimeDelta);

    public override void ResetModel()
    {
        Enemies = [];
        XPPvPFightsToday = 0;
        PvPNextFreeFight = 0;
    }
}
