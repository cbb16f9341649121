namespace VantorGames.HarnockAndZindle.BattleModel;

public sealed class FightRound
{
    public long AttackerID { get; set; }
    public AttackType AttackType { get; set; }
    /// <summary>What the defender has left after this round.</summary>
    public long DefenderLife { get; set; }
    public int BardSongQuality { get; set; }
    public int BardSongDuration { get; set; }
}
