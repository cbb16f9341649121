/*
 * Builds the lines for the fortress: attacks, buildings, units, gathering, gemstones and the
 * secret depot. The classes hold no state; they arrange their values in wire order and leave
 * joining and sending to their bases. Two of them choose what to send: the search for an enemy
 * adds the fight's id only when it is above 0, and the depot has one place for wood and one for
 * stone. Collecting 500 stone therefore sends 0 and 500, 500 wood sends 500 and 0.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>How a waiting time is skipped.</summary>
public enum SkipFlag { None = 0, Paid = 1, HourGlass = 2, VideoAd = 3 }

public sealed class FortressAttackRequest(int soldierCount) : ARequest("FortressAttack", soldierCount);

/// <summary>Looks for somebody to attack.</summary>
/// <param name="combatLogID">The fight to take revenge for, or 0.</param>
public sealed class FortressEnemyRequest(bool useCoins, long combatLogID = 0)
    : ARequest("FortressEnemy", combatLogID > 0 ? [useCoins, combatLogID] : [useCoins]);

public sealed class FortressBuildFinishedRequest(BuildingType buildingType, int skipCost)
    : AQueuedRequest("FortressBuildFinished", buildingType, skipCost);
public sealed class FortressBuildStartRequest(BuildingType buildingType) : AQueuedRequest("FortressBuildStart", buildingType);
public sealed class FortressBuildStopRequest(BuildingType buildingType) : ARequest("FortressBuildStop", buildingType);
public sealed class FortressUpgradeRequest(UnitType unitType) : ARequest("FortressUpgrade", unitType);
public sealed class FortressGatherRequest(ResourceType gatherType) : AQueuedRequest("FortressGather", gatherType);
/// <summary>Upgrades the hall of knights.</summary>
public sealed class FortressGroupBonusUpgradeRequest() : ARequest("FortressGroupBonusUpgrade");
public sealed class FortressGemstoneStartRequest() : ARequest("FortressGemstoneStart");
public sealed class FortressGemstoneStopRequest() : ARequest("FortressGemstoneStop");
public sealed class FortressGemstoneFinishedRequest(int cost) : ARequest("FortressGemstoneFinished", cost);
public sealed class FortressBuildUnitStartRequest(UnitType unitType, int amount, SkipFlag skip)
    : AQueuedRequest("FortressBuildUnitStart", unitType, amount, skip);
/// <summary>
/// Names neither unit nor amount. Without parameters the base still writes the colon, so the line
/// is "FortressBuildUnitFinish:".
/// </summary>
public sealed class FortressBuildUnitFinishRequest() : ARequest("FortressBuildUnitFinish");

/// <summary>Takes wood or stone out of the secret depot.</summary>
public sealed class FortressSecretDepotCollectRequest(ResourceType resourceType, long collectedAmount)
    : AQueuedRequest("FortressGatherTreasure",
        resourceType == ResourceType.Wood ? collectedAmount : 0,
        resourceType == ResourceType.Stone ? collectedAmount : 0);
