namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>
/// Asks for a fight. What it changes waits until the screen that shows it closes, so that its gold does not arrive before its
/// last blow. Without a fight everything comes at once.
/// </summary>
/// <param name="followCommand">Opens the screen. Without one nothing waits.</param>
public abstract class AFightCommand(Func<GameModel, ARequest> getRequest, ACommand? followCommand, Action<Response>? onResponse = null) : AGameAction
{
    protected override void DoExecute()
    {
        var request = getRequest(GameModel);
        if (IsAskedAlready(request)) return;
        // The screen of the fight releases them.
        var release = followCommand == null ? null : GameModel.PostponedResponses.Hold([.. PostponedResponses.Outcome, "unlockfeature"]);
        request.ResponseAction = response => OnResponse(request, response, release);
        request.Execute();
    }

    protected virtual void OnFought() { }

    /// <summary>There is one fight at a time, whoever it is with.</summary>
    protected virtual bool IsAskedAlready(ARequest request) => ARequest.IsRequestInProgress(request.RequestName);

    private void OnResponse(ARequest request, Response response, Action? release)
    {
        // A fight whose answer was lost has moved somebody, too.
        GameModel.Ranking.Expire();
        if (response.Success)
        {
            if (followCommand != null && GameModel.Battles.CurrentBattleID != response.InstanceID) ForgetLastFight(request);
            OnFought();
            followCommand?.Execute();
        }
        else
        {
            release?.Invoke();
        }
        onResponse?.Invoke(response);
    }

    /// <summary>The world has agreed, but told nothing of the fight. A login tells its outcome, and the one before is not shown for it.</summary>
    private void ForgetLastFight(ARequest request)
    {
        GameModel.Battles.CurrentBattleID = 0;
        GameModel.Server.UnheardRequests.Add(request.ToString());
    }
}

/// <param name="dungeonFloor">From 1.</param>
public sealed class FightDungeonCommand(
    DungeonType dungeonType, bool isShadow, int dungeonFloor, ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(
        model => isShadow
            ? new PlayerShadowBattleRequest(dungeonType, useCoin: !model.Dungeons.HasFreeTry)
            : new PlayerDungeonBattleRequest(dungeonType, useCoin: !model.Dungeons.HasFreeTry),
        followCommand, onResponse)
{
    protected override void OnFought()
    {
        if (!isShadow && dungeonType == DungeonType.DesecratedCatacombs && GameModel.Battles.CurrentBattle is { Won: true })
            new TrackAttributionCommand("dungeon_first_win").Execute();
        HZAnalytics.NewProgressionStartEvent(
            isShadow ? "shadow" : "light", dungeonType.ToString(), RequestHelper.AsString(dungeonFloor - 1), GameModel.Players.Own.Character.Level);
    }
}

public sealed class FightPetsDungeonCommand(PetType petType, int petID, ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(
        model => new PetsDungeonFightRequest(
            useCoin: !model.Dungeons.HasFreePetTry, (int)petType + 1, model.Pets.Own.Dungeon.ElementAtOrDefault((int)petType) + 1, petID),
        followCommand, onResponse);

public sealed class FightPlayerPortalCommand(ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(_ => new PlayerPortalBattleRequest(), followCommand, onResponse);

public sealed class FightTowerCommand(ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(
        model => new PlayerTowerBattleRequest(model.Dungeons.NextTowerLevel, useCoin: !model.Dungeons.HasFreeTry), followCommand, onResponse);

public sealed class FightPetsPvPCommand(PetType type, ACommand? followCommand)
    : AFightCommand(
        model => new PetsPvPFightRequest(useCoin: !model.Pets.Own.HasFreePvPTry, (int)model.Pets.Own.PvPEnemyID, type), followCommand);

public sealed class FightPlayerCommand(Player? player, SkipFlag skipFlag, ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(_ => new PlayerArenaFightRequest(player!.Name, skipFlag), followCommand, onResponse)
{
    public override bool CanExecute => base.CanExecute && player != null;

    protected override void OnFought() => GameModel.Ranking.Hero.Attack(player!.Name);
}

/// <summary>Attacks the fortress that was on offer when the command was made.</summary>
public sealed class FightFortressCommand(int soldierCount, ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(_ => new FortressAttackRequest(soldierCount), followCommand, onResponse)
{
    private readonly long _enemyID = GameModelManager.CurrentGameModel.Fortresses.Own.NextEnemyID;

    public override bool CanExecute => base.CanExecute && soldierCount > 0;

    protected override void OnFought()
    {
        if (GameModel.Players.GetPlayer(_enemyID) is { } enemy) GameModel.Ranking.Fortress.Attack(enemy.Name);
    }
}

/// <summary>Lures a hero into the underworld.</summary>
public sealed class LurePlayerCommand(Player? player, ACommand? followCommand)
    : AFightCommand(
        _ => new UnderworldAttackRequest(player!.ID), followCommand,
        response =>
        {
            // He is not to be had any more.
            if (!response.Success) GameModelManager.CurrentGameModel.Underworld.NextHeroToLure = null;
        })
{
    public override bool CanExecute => base.CanExecute && player != null;

    protected override void OnFought() => GameModel.Ranking.Underworld.Attack(player!.Name);
}

/// <summary>The last battle of the guild. Without a screen that shows it only its outcome is asked for.</summary>
public sealed class FightGuildBattleCommand(ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(_ => new GroupGetBattleRequest(requestBattle: followCommand != null), followCommand, onResponse);

/// <summary>Fights the hydra of the guild.</summary>
public sealed class GuildPetBattleCommand(ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(model => new GroupPetBattleRequest(useCoin: !model.Players.Own.CanFightHydraFree), followCommand, onResponse);

public sealed class GuildPortalBattleCommand(ACommand? followCommand, Action<Response>? onResponse = null)
    : AFightCommand(_ => new GroupPortalBattleRequest(), followCommand, onResponse);

/// <summary>The fight at the end of a quest.</summary>
public sealed class TavernFinishAdventureCommand(SkipFlag skipFlag, ACommand? errorCommand, ACommand? followCommand)
    : AFightCommand(
        _ => new PlayerAdventureFinishedRequest(skipFlag), followCommand,
        response =>
        {
            if (!response.Success) errorCommand?.Execute();
        })
{
    protected override void DoExecute()
    {
        Log.Info($"tavern finish req {skipFlag}");
        base.DoExecute();
    }
}

/// <summary>Shows a fight of the combat log once more; it changes nothing.</summary>
public sealed class FightViewCombatLogCommand(long id, FightType fightType, ACommand? followCommand)
    : ARequestCommand(_ => new PlayerCombatLogViewRequest(id, fightType), Then(followCommand))
{
    public override bool CanExecute => base.CanExecute && GameModel.CombatLog.GetCombatLogFromID(id) != null;
}
