namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One duel, round by round.</summary>
public sealed partial class Fight
{
    public FightType FightType { get; set; }
    public FightKind Kind => FightKind.Of(FightType);
    public FightSubtype FightSubtype { get; set; }
    public long? FightSubtypeLevel { get; set; }
    public int PicIndex { get; set; }
    public Combatant LeftCombatant { get; set; } = new();
    public Combatant RightCombatant { get; set; } = new();
    public int WinnerID { get; set; }
    public int FightVersion { get; set; }
    public FightRound[] Rounds { get; private set; } = [];

    /// <summary>Two of a kind have the same number as winners, so the deadly blow is asked first.</summary>
    public bool HasRightWon => Array.FindLast(Rounds, round => round.AttackType != AttackType.BardSong) is { DefenderLife: <= 0 } blow
        ? blow.AttackerID != LeftCombatant.ID
        : WinnerID == RightCombatant.ID || WinnerID == Math.Abs((long)RightCombatant.Portrait.Mouth);

    /// <summary>What the winner has left, from 0 to 1: he dealt the last blow, and the last one that he took tells his life.</summary>
    public float RemainingLifeWinner
    {
        get
        {
            if (Rounds.Length == 0) return 1;
            var winner = Rounds[^1].AttackerID == LeftCombatant.ID ? LeftCombatant : RightCombatant;
            if (winner.LifeMax == 0) return 0;
            for (int i = Rounds.Length - 2; i >= 0; i--)
                if (Rounds[i].AttackerID != winner.ID) return (float)Rounds[i].DefenderLife / winner.LifeMax;
            return 1;
        }
    }

    public Combatant[] GetCombatants(bool leftFirst) => leftFirst ? [LeftCombatant, RightCombatant] : [RightCombatant, LeftCombatant];

    /// <summary>Reads the rounds as the server sends them: attacker, attack and the life of the defender, all separated by commas.</summary>
    public void AddRounds(string fightString)
    {
        string[] values = fightString.Split(',');
        Rounds = new FightRound[values.Length / 3];
        for (int i = 0; i < Rounds.Length; i++) Rounds[i] = new FightRound(values[3 * i], values[3 * i + 1], values[3 * i + 2]);
    }
}
