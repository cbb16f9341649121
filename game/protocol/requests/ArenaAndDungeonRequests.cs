/*
 * Asks for arena opponents and fights, opens dungeons, and starts dungeon, portal and tower
 * battles. Each class only hands a name and its values, in wire order, to the base, which joins
 * them with slashes. Requests derived from ADungeonRequest have their errors looked up under
 * "dungeon"; the others keep the empty group of the base.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Has error texts of its own.</summary>
public abstract class ADungeonRequest(string requestName, params object?[] parameters) : ARequest(requestName, parameters)
{
    public override string Group => "dungeon";
}

/// <summary>Who is offered as an opponent.</summary>
public sealed class PlayerArenaEnemyRequest() : ARequest("PlayerArenaEnemy");
public sealed class PlayerArenaFightRequest(string enemyName, SkipFlag skipFlag) : ARequest("PlayerArenaFight", enemyName, skipFlag);
public sealed class PlayerGetArenaEnemyRequest() : ARequest("PlayerGetArenaEnemy");

public sealed class PlayerDungeonOpenRequest(bool isShadowDungeon) : ARequest("PlayerDungeonOpen", isShadowDungeon)
{
    /// <summary>
    /// With Parameterless set, only "PlayerDungeonOpen:" goes out and the flag is dropped, so the
    /// constructor's value has no effect.
    /// </summary>
    protected override bool CanUseParameterless => true;
}

public sealed class PlayerDungeonBattleRequest(DungeonType dungeonID, bool useCoin) : ADungeonRequest("PlayerDungeonBattle", dungeonID, useCoin);
public sealed class PlayerShadowBattleRequest(DungeonType dungeonID, bool useCoin) : ARequest("PlayerShadowBattle", dungeonID, useCoin);
public sealed class PlayerPortalBattleRequest() : ADungeonRequest("PlayerPortalBattle");

public sealed class PlayerTowerBattleRequest(int towerLevel, bool useCoin) : ADungeonRequest("PlayerTowerBattle", towerLevel, useCoin);
public sealed class PlayerTowerBuyLevelRequest(Class companion, long nextLevel) : ARequest("PlayerTowerBuyLevel", companion, nextLevel);
public sealed class PlayerGetTowerRequest() : ARequest("PlayerGetTower");
