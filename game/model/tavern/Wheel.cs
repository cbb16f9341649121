/*
 * Decides whether the wheel can be spun. CanSpin lets the daily limit stop even a free turn, then
 * accepts any one of a free turn, lucky coins or mushrooms. The limit follows the tavern's lucky
 * day event.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The wheel of fortune.</summary>
public sealed class Wheel(GameModel root) : AModel<GameModel>(root)
{
    public const int DefaultMaxTurns = 20;
    public const int EventMaxTurns = 40;

    public long LuckyTurnsToday { get; set; }
    /// <summary>After this moment the next spin is free.</summary>
    public long LuckyNextFreeTurn { get; set; }

    public int MaxTurns => Root.Tavern.IsLuckyDayEvent ? EventMaxTurns : DefaultMaxTurns;
    /// <summary>
    /// A negative time means no free turn; 0, as after a reset, gives one.
    /// </summary>
    public bool HasFreeTurn => LuckyNextFreeTurn >= 0 && Root.Server.EstimatedServerTime > LuckyNextFreeTurn;
    public bool ReachedMaxTurns => LuckyTurnsToday >= MaxTurns;
    public bool CanSpin => !ReachedMaxTurns && (HasFreeTurn || Root.Ressources.HasEnoughLuckyCoins || Root.Ressources.Mushrooms > 0);

    public override void ResetModel() => LuckyTurnsToday = LuckyNextFreeTurn = 0;
}
