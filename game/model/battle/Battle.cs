namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One reply's fights with their participants and rewards.</summary>
public sealed class Battle
{
    public const int TimeMachineLocationPicIndex = 22;

    private readonly Dictionary<int, Fight> _fights = [];

    /// <summary>The id of the reply that brought it.</summary>
    public long BattleID { get; set; }
    public long LeftGuildID { get; set; }
    public long RightGuildID { get; set; }
    public string LeftGuildName { get; set; } = "";
    public string RightGuildName { get; set; } = "";
    public bool Won { get; set; }
    public long Gold { get; set; }
    public long XP { get; set; }
    public long Mushrooms { get; set; }
    public long Honor { get; set; }
    public long GroupHonor { get; set; }
    public long OldRank { get; set; }
    public long NewRank { get; set; }
    public Item? RewardItem { get; set; }
    public Unlock? Unlock { get; set; }
    public long Archers { get; set; }
    public long Soldiers { get; set; }
    public long Mages { get; set; }
    public long FortressHonor { get; set; }
    public long Stone { get; set; }
    public long Wood { get; set; }
    public long Souls { get; set; }
    public long BonusSouls { get; set; }
    public List<Fighter> FightersLeft { get; } = [];
    public List<Fighter> FightersRight { get; } = [];

    public int Fights => _fights.Count;

    /// <summary>The fights of the battle, numbered from 0.</summary>
    public Fight? this[int number]
    {
        get => _fights.GetValueOrDefault(number);
        set => _fights[number] = value!;
    }

    public Fight? LastFight => this[Fights - 1];
    public bool IsTimeMachineBattle => this[0] is { FightType: FightType.Quest, PicIndex: TimeMachineLocationPicIndex };

    /// <summary>The number of the first fight with this player, or -1.</summary>
    public int FindFightWithPlayer(long playerID)
    {
        for (int i = 0; i < Fights; i++)
            if (this[i] is { } fight && IsIn(fight, playerID)) return i;
        return -1;
    }

    /// <summary>Finds where the player rises again, in a round of his opponent; <paramref name="healRound"/> is the round before.</summary>
    public bool TryFindNextReviveAction(int currentFight, int currentRound, long playerID, out int healFight, out int healRound)
    {
        for (healFight = currentFight; healFight < Fights; healFight++)
        {
            if (this[healFight] is not { } fight || !IsIn(fight, playerID)) continue;
            int first = healFight == currentFight ? Math.Max(0, currentRound) : 0;
            // Nobody rises after the last round has begun.
            if (healFight == currentFight && first >= fight.Rounds.Length - 1) continue;
            for (int i = first; i < fight.Rounds.Length; i++)
            {
                if (fight.Rounds[i].AttackType != AttackType.DemonHunterRevivalPotion || fight.Rounds[i].AttackerID == playerID) continue;
                healRound = i - 1;
                return true;
            }
        }
        healFight = healRound = 0;
        return false;
    }

    private static bool IsIn(Fight fight, long playerID) => fight.LeftCombatant.ID == playerID || fight.RightCombatant.ID == playerID;
}
