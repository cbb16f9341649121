/*
 * Looks up prices by type and decides whether the Hall of Knights can be upgraded.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class OwnFortress
{
    /// <summary>A price of nothing means that there is no next level.</summary>
    public bool HallOfKnightsUpgradeAvailable => HallOfKnightsUpgradePrice is { Wood: > 0 } or { Stone: > 0 };

    /// <summary>
    /// Availability is tested apart from the resources, because a price of zero would pass both
    /// comparisons.
    /// </summary>
    public bool CanUpgradeHallOfKnights =>
        CanImproveHall && HallOfKnightsUpgradeAvailable
        && Root.Ressources.Wood >= HallOfKnightsUpgradePrice.Wood && Root.Ressources.Stone >= HallOfKnightsUpgradePrice.Stone;

    /// <summary>
    /// None or a missing entry gives a price of zeros.
    /// </summary>
    public FortressPrice GetFortressPrices(BuildingType building) => FortressPrices.ElementAtOrDefault((int)building - 1);
    public UpgradePrice GetUpgradePrices(UnitType type) => UpgradePrices.ElementAtOrDefault((int)type - 1);
}
