/*
 * Runs the legendary dungeon: start and end, buying life, the merchants, the gem of fate and each
 * step in a room. All but the last only pass their values on, under names that begin with
 * "IADungeon". DungeonInteractRequest also holds back achievements around the last fight: held
 * before sending, released here when the fight fails, otherwise left held.
 */
namespace VantorGames.HarnockAndZindle.Common.Network.Requests;

public enum IADungeonGetLifeType { LifePartial = 1, LifeFull = 2 }

/// <summary>What the player does in a room. Doors add up: 1 left or 2 right, 4 with a key, 8 after defusing the trap.</summary>
public enum DungeonInteractionType
{
    /// <summary>
    /// GoLeftWithKeyAndDefuse is 1 + 4 + 8 = 13. From 20 on the numbers are plain codes: 20
    /// contains the 4 but has nothing to do with a key.
    /// </summary>
    None = 0, GoLeft = 1, GoRight = 2, WithKey = 4, GoLeftWithKey = 5, GoRightWithKey = 6, Defuse = 8, GoLeftDefuse = 9,
    GoRightDefuse = 10, GoLeftWithKeyAndDefuse = 13, GoRightWithKeyAndDefuse = 14, MonsterFight = 20, MonsterFlee = 21,
    TrapActivate = 30, TrapDefuse = 31, ContainerOpen = 40, ContainerOpenWithKey = 41, ContainerIgnore = 42, SpecialUse = 50,
    SpecialIgnore = 51, ItemCollect = 60, ItemIgnore = 61, Proceed = 70, MerchantReroll = 80, RPSShowRock = 90,
    RPSShowPaper = 91, RPSShowScissors = 92,
}

public sealed class DungeonStartRequest(IADungeonType type, bool ultimate) : ARequest("IADungeonStart", type, ultimate);
public sealed class DungeonEndRequest() : ARequest("IADungeonEnd");
public sealed class DungeonGetLifeRequest(IADungeonType type, IADungeonGetLifeType lifeType, int payMushrooms)
    : ARequest("IADungeonGetLife", type, lifeType, payMushrooms);
public sealed class DungeonMerchantBuyRequest(DungeonBuffType buffType, int keyPrice) : ARequest("IADungeonMerchantBuy", buffType, keyPrice);
/// <summary>The merchant pays for taking a curse along.</summary>
public sealed class DungeonDebuffMerchantBuyRequest(DungeonBuffType debuffType, int keysReceived)
    : ARequest("IADungeonDebuffMerchantBuy", debuffType, keysReceived);
public sealed class DungeonSelectGemOfFateRequest(DungeonGemOfFate gemOfFate) : ARequest("IADungeonSelectSoulStone", gemOfFate);

public sealed class DungeonInteractRequest(DungeonInteractionType interaction) : ARequest("IADungeonInteract", interaction)
{
    private const string Achievement = "achievement";

    /// <summary>What the last fight achieves shows after it; the screen of the fight releases it.</summary>
    protected override void DoExecute()
    {
        // Must come before the sending, or the reply could show the achievement before anything
        // holds it.
        if (IsLastFight) GameModel.PostponedResponses.Hold(Achievement);
        base.DoExecute();
    }

    protected override void OnAfterResponseHandled(Response response)
    {
        // A refused or lost fight has no result to show, so the hold is lifted here. Any monster
        // fight gets here, not just the last, so Release must cope with nothing being held.
        if (!response.Success && interaction == DungeonInteractionType.MonsterFight)
            GameModel.PostponedResponses.Release(Achievement);
    }

    /// <summary>
    /// Asked before sending, while Room is still the room of the fight: 10 of 10 is the last, 9 of
    /// 10 is not. The "is var" always matches and only gives the value a name.
    /// </summary>
    private bool IsLastFight =>
        interaction == DungeonInteractionType.MonsterFight && GameModel.Dungeons is var dungeons && dungeons.Room == dungeons.RoomsTotal;
}
