namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class Guild(GameModel root) : AModel<GameModel>(root)
{
    public const string PublicMark = "///";

    /// <summary>When this data arrived, in server time.</summary>
    public long TimeStamp { get; set; }
    public long ID { get; set; }
    public string Name { get; set; } = "";
    /// <summary>As entered by the leader; the public part follows the first "///".</summary>
    public string Description { get; set; } = "";
    /// <summary>Absent until the description has arrived.</summary>
    public COA? COA { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public GuildSpecialFlags SpecialFlags { get; set; }
    public long TournamentRewardLevelYesterday { get; set; }
    /// <summary>Invited players count too.</summary>
    public long MemberCount { get; set; }
    public long JoinSlotCount { get; set; }
    public long Invitees { get; set; }
    public short GuildPortalLevel { get; set; }
    public short PortalEnemyLifePercent { get; set; }
    public short CatapultMushrooms { get; set; }
    public short TreasureSkill { get; set; }
    public short InstructorSkill { get; set; }
    public long FightTrigger { get; set; }
    public long HallOfKnightsLevel { get; set; }
    public long RaidLevel { get; set; }
    /// <summary>A guild id, 1000000 on a raid, negative while the attack cools down, or 0.</summary>
    public long AttackTarget { get; set; }
    public long AttackDeclarer { get; set; }
    public long AttackTime { get; set; }
    public long FightCost { get; set; }
    /// <summary>The attacking guild, negative while the defence cools down, or 0.</summary>
    public long DefenseTarget { get; set; }
    public long DefenseTime { get; set; }
    public int PetID { get; set; }
    public int MaxPetLevel { get; set; }
    public int HydraLevel { get; set; }
    public int HydraMaxLevel { get; set; }
    public long HydraLifeMax { get; set; }
    public long HydraLife { get; set; }
    public long LastHydraDefeat { get; set; }
    public long LastHydraBattle { get; set; }
    public short LastDevilRefreshDay { get; set; }
    public short EnemyLifePart1 { get; set; }
    public short EnemyLifePart2 { get; set; }
    public long NextAttackDungeon { get; set; }
    public long FortressGroupPower { get; set; }
    public long LastAutoSaveTime { get; set; }
    public long LeaderLastCheck { get; set; }
    public long LeaderLastLogin { get; set; }
    public long[] PetAttributes { get; set; } = [];

    public bool IsOwnGuild => ID == Root.Players.Own.GuildID;

    /// <summary>What everybody may read.</summary>
    public string PublicDescription =>
        Description.IndexOf(PublicMark, StringComparison.Ordinal) is >= 0 and var mark ? Description[(mark + PublicMark.Length)..] : Description;

    public override void ResetModel() => _members.Clear();
}
