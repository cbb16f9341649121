/*
 * Carries the requests for the underworld's buildings, resources, units, lured heroes and time
 * machine. Starting or finishing a building and gathering go through AQueuedRequest, the others
 * directly through ARequest, and none handles its reply here.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

public sealed class UnderworldBuildStartRequest(UnderworldBuildingType buildingType) : AQueuedRequest("UnderworldBuildStart", buildingType);
public sealed class UnderworldBuildStopRequest(UnderworldBuildingType buildingType) : ARequest("UnderworldBuildStop", buildingType);
/// <summary>
/// The caller works out skipCost; it follows the building type unchanged.
/// </summary>
public sealed class UnderworldBuildFinishedRequest(UnderworldBuildingType buildingType, int skipCost)
    : AQueuedRequest("UnderworldBuildFinished", buildingType, skipCost);
public sealed class UnderworldGatherRequest(UnderworldResourceType resource) : AQueuedRequest("UnderworldGather", resource);
public sealed class UnderworldUpgradeUnitRequest(UnderworldUnitType unitType) : ARequest("UnderworldUpgradeUnit", unitType);
/// <summary>Lures a hero into the underworld.</summary>
public sealed class UnderworldAttackRequest(long enemyID) : ARequest("UnderworldAttack", enemyID);
public sealed class UnderworldLoadTimeMachineRequest(int coinAmount) : ARequest("UnderworldLoadTimeMachine", coinAmount);
