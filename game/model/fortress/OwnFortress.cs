/*
 * Holds the values that only the player's own fortress has: stores and production rates, prices,
 * protection, gem search and free attacks. The other parts of the class calculate from them and
 * from the clock.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class OwnFortress(GameModel root) : AFortress(root)
{
    /// <summary>
    /// Zero wood and stone mean that no further level exists.
    /// </summary>
    public FortressPrice HallOfKnightsUpgradePrice { get; set; }
    public long ProtectionTimerFull { get; set; }
    public long ProtectionTimerHalf { get; set; }
    /// <summary>When the stores were counted; they grow from then on.</summary>
    public long ResourceTimestamp { get; set; }
    public long SecretWoodMax { get; set; }
    public long SecretStoneMax { get; set; }
    public long WoodMax { get; set; }
    public long StoneMax { get; set; }
    public long WoodMaxNext { get; set; }
    public long StoneMaxNext { get; set; }
    /// <summary>
    /// By the number of the unit type minus 1.
    /// </summary>
    public UpgradePrice[] UpgradePrices { get; set; } = [];
    /// <summary>
    /// By the number of the building type minus 1.
    /// </summary>
    public FortressPrice[] FortressPrices { get; set; } = [];
    public long WallLevel { get; set; }
    public long WoodPerHour { get; set; }
    public long StonePerHour { get; set; }
    public long XPPerHour { get; set; }
    public long XPInStore { get; set; }
    /// <summary>The gem search that runs; 0 for none.</summary>
    public long GemstoneIndex { get; set; }
    public long GemstoneFinishTime { get; set; }
    public long GemstoneStartTime { get; set; }
    public long NextFreeEnemyDate { get; set; }
    public long NextEnemyID { get; set; }
    public long LastEnemyID { get; set; }
    /// <summary>
    /// The whole wait between free tries, needed to tell how much of it has passed.
    /// </summary>
    public long NextFreeTryDuration { get; set; } = 300;

    public override void ResetModel()
    {
        base.ResetModel();
        // An index of 0 is what makes IsHarvestingGems false.
        GemstoneIndex = GemstoneStartTime = GemstoneFinishTime = 0;
    }
}
