/*
 * Keeps the blacksmith's prices and daily limits as constants, beside the counters that change.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Blacksmith(GameModel root) : AModel<GameModel>(root)
{
    public const int SwitchRunesMushroomPrice = 20;
    public const int ChangeLookMushroomPrice = 10;
    public const int MaxDailyDismantle = 5;
    public const int MaxDailyDismantleEvent = 15;

    /// <summary>
    /// The start value is repeated in ResetModel; change both together, or a reset model will
    /// differ from a new one.
    /// </summary>
    public int MaxUpgradeLevel { get; set; } = 20;
    /// <summary>How many items he still takes apart today.</summary>
    public long SmithSpendCountToday { get; set; }
    public long SmithDateLastSpend { get; set; }

    public override void ResetModel()
    {
        SmithSpendCountToday = SmithDateLastSpend = 0;
        MaxUpgradeLevel = 20;
    }
}
