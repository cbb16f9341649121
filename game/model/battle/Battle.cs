namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One reply's fights with their participants and rewards.</summary>
public sealed class Battle
{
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
}
