namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The tavern with its quests and games, and what its barkeeper knows of the events of the world.</summary>
public sealed partial class Tavern(GameModel root) : AModel<GameModel>(root)
{
    public Quest[] Quests { get; set; } = [];
    /// <summary>The seconds of adventure that are left today.</summary>
    public int AdventureTime { get; set; }
    public long BeerBought { get; set; }
    /// <summary>The bonuses of the guild on quests.</summary>
    public long RewardGuildGoldBonus { get; set; }
    public long RewardGuildXPBonus { get; set; }

    /// <summary>Above 0 once the toilet is open.</summary>
    public long Aura { get; set; }
    /// <summary>How far the tank is filled, out of <see cref="ToiletXPNext"/>.</summary>
    public long ArcaneXP { get; set; }
    public long ToiletXPNext { get; set; }
    public bool ToiletFull { get; set; }
    public long LastToiletDate { get; set; }

    public byte GetWoodToday { get; set; }
    public byte GetStoneToday { get; set; }

    public long DailyQuestDate { get; set; }
    /// <summary>Below 1 there is none.</summary>
    public long DailyQuestType { get; set; }
    public long DailyQuestHydraBonus { get; set; }
    public long DailyQuestTarget { get; set; }
    public long DailyQuestCounter { get; set; }
    public long DailyQuestXp { get; set; }

    public long[] DiceStatusFirstRoll { get; set; } = [];
    public long[] DiceStatusSecondRoll { get; set; } = [];
    public int DiceRewardType { get; set; }
    public long DiceRewardAmount { get; set; }
    public int DiceRollToday { get; set; }

    public void ResetDiceState()
    {
        DiceRewardType = 0;
        DiceRewardAmount = 0;
        DiceStatusFirstRoll = DiceStatusSecondRoll = [];
    }

    public override void ResetModel()
    {
        Quests = [];
        ResetDiceState();
        Special = SpecialEnd = AdventureTime = DiceRollToday = 0;
        SpecialSub = SpecialSubEvent.None;
        BeerBought = LastToiletDate = ToiletXPNext = Aura = ArcaneXP = 0;
        GetWoodToday = GetStoneToday = 0;
        DailyQuestDate = DailyQuestType = DailyQuestHydraBonus = DailyQuestTarget = DailyQuestCounter = DailyQuestXp = 0;
        ToiletFull = false;
    }
}
