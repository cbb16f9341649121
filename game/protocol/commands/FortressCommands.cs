/*
 * Sends the orders for the player's fortress to the server: building, training, upgrading,
 * gathering, seeking an opponent and mining gems. Requests are built when a command runs, so the
 * costs of skipping are worked out from the model as it is then. Several commands override
 * CanExecute to hold back an order that the model already rules out. Two override OnResponse: one
 * marks the fortress as changed, the other announces what the mine has found.
 */
namespace VantorGames.HarnockAndZindle.Models.GameActions;

public sealed class FortressBuildCommand(BuildingType building) : ARequestCommand(_ => new FortressBuildStartRequest(building));
/// <summary>Whoever hesitates until it is built keeps it.</summary>
public sealed class FortressStopBuildCommand(BuildingType building) : ARequestCommand(_ => new FortressBuildStopRequest(building))
{
    public override bool CanExecute => base.CanExecute && GameModel.Fortresses.Own.IsBuilding;
}

/// <summary>Finishes a building at once, for mushrooms.</summary>
public sealed class FortressFinishBuildCommand(BuildingType building)
    : ARequestCommand(model => new FortressBuildFinishedRequest(building, Costs.FortressBuildSkipCost(model, building)));

public sealed class FortressTrainUnitCommand(UnitType unitType, int amount, SkipFlag skipFlag)
    : ARequestCommand(_ => new FortressBuildUnitStartRequest(unitType, amount, skipFlag));
public sealed class FortressUpgradeUnitCommand(UnitType type, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new FortressUpgradeRequest(type), onResponse);

public sealed class FortressHallOfKnightUpgradeCommand(Action<Response>? onResponse = null)
    : ARequestCommand(_ => new FortressGroupBonusUpgradeRequest(), onResponse)
{
    public override bool CanExecute => base.CanExecute && GameModel.Fortresses.Own.CanUpgradeHallOfKnights;
}

/// <summary>Looks for another fortress to attack. It costs nothing while there is none to choose instead of.</summary>
public sealed class FortressChangeOpponentCommand(Action<Response>? onResponse = null)
    : ARequestCommand(model => new FortressEnemyRequest(useCoins: model.Fortresses.Own is { NextEnemyID: > 0, HasFreeTry: false }), onResponse)
{
    // The fortress is added before the base method runs, so onResponse gets a response that
    // already carries it. After a refusal nothing is added, but onResponse still runs.
    protected override void OnResponse(Response response)
    {
        if (response.Success) response.AddDirtyModel(GameModel.Fortresses.Own);
        base.OnResponse(response);
    }
}

public sealed class FortressGatherCommand(BuildingType building, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new FortressGatherRequest(GetResource(building)), onResponse)
{
    /// <summary>
    /// A building without an entry in GetResource yields None, and no request is sent for it.
    /// </summary>
    public override bool CanExecute => base.CanExecute && GetResource(building) != ResourceType.None;

    /// <summary>
    /// Ties a building to what is gathered from it. Another building that can be gathered from
    /// needs its own arm here, or CanExecute stays false for it.
    /// </summary>
    private static ResourceType GetResource(BuildingType building) => building switch
    {
        BuildingType.WoodCuttersHut => ResourceType.Wood,
        BuildingType.Quarry => ResourceType.Stone,
        BuildingType.Academy => ResourceType.XP,
        _ => ResourceType.None,
    };
}

public sealed class FortressStartMiningCommand() : ARequestCommand(_ => new FortressGemstoneStartRequest());
public sealed class FortressStopMiningCommand() : ARequestCommand(_ => new FortressGemstoneStopRequest())
{
    public override bool CanExecute => base.CanExecute && GameModel.Fortresses.Own.HarvestingTimeLeft > 0;
}

/// <summary>Takes what the gem mine has found: a gem, or once in a while something that opens a feature.</summary>
public sealed class FortressFinishMiningCommand()
    : ARequestCommand(model => new FortressGemstoneFinishedRequest(Costs.GemSearchSkipCost(model)))
{
    /// <summary>
    /// Read when the command is made, because the model already has the reply when OnResponse runs.
    /// Read only then, the list could hold the new unlock, and Except would find nothing new.
    /// </summary>
    private readonly Unlock[] _known = GameModelManager.CurrentGameModel.Players.Own.FeatureUnlocks;

    protected override void OnResponse(Response response)
    {
        // After a refusal, or a reply that names no slot, nothing is announced.
        if (!response.Success || !response.TryGetMessage("gemstonebackpackslot", out var slot)) return;
        // The reply counts slots from 1 and the event from 0, so slot 3 is announced as 2. With
        // zero or less there is no gem, and the first unlock that was not known before is
        // announced, if there is one.
        if (slot.AsLong() > 0) EventBus.Instance?.OnGemFound((int)slot.AsLong() - 1);
        else if (response.GetUnlocks().Except(_known).FirstOrDefault() is { } unlock) EventBus.Instance?.OnUnlockFoundInGemMine(unlock);
    }
}
