namespace VantorGames.HarnockAndZindle.Models.GameActions;

public sealed class UnderworldBuildCommand(UnderworldBuildingType building) : ARequestCommand(_ => new UnderworldBuildStartRequest(building));
/// <summary>Whoever hesitates until it is built keeps it.</summary>
public sealed class UnderworldStopBuildCommand(UnderworldBuildingType building) : ARequestCommand(_ => new UnderworldBuildStopRequest(building))
{
    public override bool CanExecute => base.CanExecute && GameModel.Underworld.IsBuilding;
}

public sealed class UnderworldUpgradeUnitCommand(UnderworldUnitType unit) : ARequestCommand(_ => new UnderworldUpgradeUnitRequest(unit));

/// <summary>Finishes a building at once, for mushrooms.</summary>
public sealed class UnderworldFinishBuildCommand(UnderworldBuildingType building)
    : ARequestCommand(model => new UnderworldBuildFinishedRequest(building, Costs.UnderworldBuildSkipCost(model, building)))
{
    protected override void OnResponse(Response response)
    {
        if (response.Success && building == UnderworldBuildingType.HeartOfDarkness)
            SoundPlayer.LoadAndPlay(SoundPaths.DungeonJingle, SoundType.Effect);
    }
}

/// <param name="followCommand">The time machine does not give: it sends the player into a fight, which this shows.</param>
public sealed class UnderworldGatherCommand(UnderworldBuildingType building, ACommand? followCommand = null)
    : AFightCommand(_ => new UnderworldGatherRequest(GetResource(building)), building == UnderworldBuildingType.TimeMachine ? followCommand : null)
{
    public override bool CanExecute => base.CanExecute && GetResource(building) != UnderworldResourceType.None;

    /// <summary>Each building has a store of its own.</summary>
    protected override bool IsAskedAlready(ARequest request) => ARequest.Requests.Any(other => other.ToString() == request.ToString());

    private static UnderworldResourceType GetResource(UnderworldBuildingType building) => building switch
    {
        UnderworldBuildingType.GoldPit => UnderworldResourceType.Gold,
        UnderworldBuildingType.SoulExtractor => UnderworldResourceType.Souls,
        UnderworldBuildingType.TimeMachine => UnderworldResourceType.AdventureTime,
        _ => UnderworldResourceType.None,
    };
}

/// <summary>Looks for a hero who could be lured: the server names a rank, and the hall of fame knows who holds it.</summary>
/// <param name="onFound">Hears whether there is one; the underworld then knows him.</param>
public sealed class UnderworldFindHeroAction(Action<bool> onFound)
    : ARequestCommand(_ => new PlayerGetHallOfFameRequest { Rank = UnderworldWorks.AnyGuest })
{
    protected override void OnResponse(Response response)
    {
        if (!response.TryGetMessage("arenarank", out var rank)) onFound(false);
        else if (GameModel.Ranking.Hero.TryGetRank(rank.AsLong(), Ask, out var hero)) Ask(hero);
    }

    private void Ask(HeroRank? hero)
    {
        if (hero == null) onFound(false);
        else if (GameModel.Players.TryGetPlayer(hero.PlayerName, Take, out var player, invokeWithNullOnError: true)) Take(player);
    }

    private void Take(Player? player)
    {
        bool isFound = player != null && player != GameModel.Players.Own;
        if (isFound) GameModel.Underworld.NextHeroToLure = player;
        onFound(isFound);
    }
}
