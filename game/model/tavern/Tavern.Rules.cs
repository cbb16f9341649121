/*
 * Works out what the player may do in the tavern from its stored counters, the belt and the server
 * clock. The answers are computed on each read, so they change as soon as the model is filled or
 * reset. MaxBeer feeds CanDrink, and AdventureTimeLeft feeds CanStartAdventure.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Drinking, questing and playing.</summary>
public sealed partial class Tavern
{
    public const int DiceRollPerDay = 10;
    public const int DiceRollPerDayEvent = 20;

    /// <summary>
    /// Counts from 0, so the sixth equipped item; a missing one simply brings no extra beer.
    /// </summary>
    private const int BeltSlot = 5;

    /// <summary>An enchanted item in the right slot holds one more.</summary>
    public int MaxBeer => Thirst.GetBeers(Root.Players.Own.Inventory.ItemsEquipped.ElementAtOrDefault(BeltSlot)?.Enchanted == true);
    public bool CanDrink =>
        Root.GameStateMachine.ActionStatus == ActionStatus.None && BeerBought < MaxBeer && !AdventureTimeOver80Percent;

    public bool AdventureTimeOver80Percent => !Thirst.AllowsBeer(AdventureTime);
    public bool AdventureTimeLeft => AdventureTime > 0;
    public float AdventureTimePercent => (float)AdventureTime / Thirst.OfDay * 100;
    public bool CanStartAdventure => Root.GameStateMachine.AdventureState == AdventureState.None && AdventureTimeLeft;

    public bool IsToiletUnlocked => Aura > 0;
    /// <summary>
    /// A share, not a percentage: 50 of 200 gives 0.25. The check for 0 avoids NaN or infinity.
    /// </summary>
    public float TankFillAmount => ToiletXPNext == 0 ? 0 : (float)ArcaneXP / ToiletXPNext;

    /// <summary>It takes one item a day.</summary>
    public bool HasFedToiletToday => Server.UnixTimeStampToDateTime(LastToiletDate).Date == Root.Server.EstimatedServerDateTime.Date;

    public bool CanDoDailyQuests => Root.Players.Own.Character.Level >= OpensAt.DailyQuest;
    public bool HasHadDailyQuest => DailyQuestTarget > 0 || DailyQuestDate > 0;
    /// <summary>
    /// Without the type check a reset model would be claimable, as 0 &gt;= 0 holds.
    /// </summary>
    public bool CanClaimDailyQuestReward => DailyQuestType >= 1 && DailyQuestCounter >= DailyQuestTarget;

    public static int GetMaxDiceRolls(GameModel gameModel) => gameModel.Tavern.IsLuckyDayEvent ? DiceRollPerDayEvent : DiceRollPerDay;
}
