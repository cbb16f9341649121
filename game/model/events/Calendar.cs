namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>The doors with a reward for every day.</summary>
public sealed class Calendar(GameModel root) : AModel<GameModel>(root)
{
    public CalendarRewardType LastRewardType { get; set; }
    public long LastRewardValue { get; set; }
    /// <summary>The door that the player stands at.</summary>
    public short Bonus { get; set; }
    /// <summary>After this moment the next door may be opened.</summary>
    public long NextDate { get; set; }
    /// <summary>Behind each door, in their order.</summary>
    public CalendarReward[] RewardInfo { get; set; } = [];

    public bool CanClaimBonus => Root.Server.EstimatedServerTime > NextDate;

    public override void ResetModel()
    {
        Bonus = 0;
        NextDate = 0;
    }
}
