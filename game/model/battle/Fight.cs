namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One duel, round by round.</summary>
public sealed class Fight
{
    public FightType FightType { get; set; }
    public FightSubtype FightSubtype { get; set; }
    public long? FightSubtypeLevel { get; set; }
    public int PicIndex { get; set; }
    public Combatant LeftCombatant { get; set; } = new();
    public Combatant RightCombatant { get; set; } = new();
    public int WinnerID { get; set; }
    public int FightVersion { get; set; }
    public FightRound[] Rounds { get; set; } = [];
}
