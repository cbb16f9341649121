namespace VantorGames.HarnockAndZindle.Models;

public sealed class Guild(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>When this data arrived, in server time.</summary>
    public long TimeStamp { get; set; }
    public long ID { get; set; }
    public string Name { get; set; } = "";
    /// <summary>As entered by the leader; the public part follows the first "///".</summary>
    public string Description { get; set; } = "";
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
    public long?[] PetAttributes { get; set; } = [];

    private readonly SortedList<int, GuildMember> _members = [];

    public int SlotCount => _members.Count;
    public bool IsOwnGuild => ID == Root.Players.Own.GuildID;

    public GuildMember? Item(int index) => index >= 0 && index < _members.Count ? _members.GetValueAtIndex(index) : null;

    public void AddMember(int index, GuildMember member)
    {
        if (_members.TryGetValue(index, out var stored)) stored.Update(member);
        else _members.Add(index, member);
    }

    public void RemoveMember(int index) => _members.Remove(index);

    public void UpdateMemberName(int index, string name)
    {
        if (_members.TryGetValue(index, out var member)) member.Name = name;
    }

    public void UpdateKnights(int index, int knights)
    {
        if (_members.TryGetValue(index, out var member)) member.Knights = knights;
    }

    public void UpdatePotions(int index, Potion? one, Potion? two, Potion? three)
    {
        if (!_members.TryGetValue(index, out var member)) return;
        member.Potion1 = one;
        member.Potion2 = two;
        member.Potion3 = three;
    }

    public override void ResetModel() => _members.Clear();
}
