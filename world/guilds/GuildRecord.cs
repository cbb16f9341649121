namespace VantorGames.World.Guilds;

/// <summary>A guild: its numbers with a place for each of fifty members, its name and its words.</summary>
internal sealed class GuildRecord(
    long[] numbers, string name, string words, string story = "", GuildBattle? battle = null, long[]? days = null)
    : Record<groupsaveDataType>(numbers)
{
    public string Name => AllGuilds.GetCrowdName(GroupID) ?? name;
    /// <summary>Coat of arms and description, as they travel.</summary>
    public string Words { get; set; } = words;
    /// <summary>How the last battle went, as a reply tells it.</summary>
    public string Story { get; set; } = story;
    /// <inheritdoc cref="Story"/>
    public GuildBattle? Battle { get; set; } = battle;
    /// <summary>The last days that it has lived through, in the order in which they came.</summary>
    public long[] Days { get; set; } = days ?? [];

    public long GroupID { get => Get(); set => Set(value); }
    public long MemberCount { get => Get(); set => Set(value); }
    public long Honor { get => Get(); set => Set(value); }
    /// <summary>Mushrooms in the catapult.</summary>
    public long Catapult { get => Get("building0"); set => Set(value, "building0"); }
    public long Treasure { get => Get("building2"); set => Set(value, "building2"); }
    public long Instructor { get => Get("building3"); set => Set(value, "building3"); }
    public long Knights { get => Get("fortressgroupbonus"); set => Set(value, "fortressgroupbonus"); }
    public long PortalLevel { get => Get("devildungeonlevel"); set => Set(value, "devildungeonlevel"); }
    public long PortalEnemyLife { get => Get("enemylifepercent"); set => Set(value, "enemylifepercent"); }
    public long RaidLevel { get => Get("dungeonlevel"); set => Set(value, "dungeonlevel"); }
    public long AttackDeclarer { get => Get(); set => Set(value); }
    public long AttackTarget { get => Get("attacktargetgroupid"); set => Set(value, "attacktargetgroupid"); }
    public long AttackTime { get => Get(); set => Set(value); }
    public long DefenseTarget { get => Get("defensetargetgroupid"); set => Set(value, "defensetargetgroupid"); }
    public long DefenseTime { get => Get(); set => Set(value); }
    /// <summary>Counts the battles of the guild, so that each member sees every one.</summary>
    public long Battles { get => Get("eventtriggercount"); set => Set(value, "eventtriggercount"); }
    public long TournamentChestsYesterday { get => Get("tournamentrewardlevelyesterday"); set => Set(value, "tournamentrewardlevelyesterday"); }
    public long SpecialFlags { get => Get(); set => Set(value); }
    public long JoinSlots { get => Get(); set => Set(value); }
    public long Invitees { get => Get(); set => Set(value); }
    public long PetID { get => Get("grouppetid"); set => Set(value, "grouppetid"); }
    public long PetLevel { get => Get("grouppetlevel"); set => Set(value, "grouppetlevel"); }
    public Span<long> PetAttributes => All("grouppetattribut");
    public long HydraLevel { get => Get("grouppetbosslevel"); set => Set(value, "grouppetbosslevel"); }
    public long HydraMaxLevel { get => Get("grouppetbossmax"); set => Set(value, "grouppetbossmax"); }
    public long HydraLife { get => Get("grouppetbosslife"); set => Set(value, "grouppetbosslife"); }
    public long HydraLifeMax { get => Get("grouppetbosslifemax"); set => Set(value, "grouppetbosslifemax"); }

    public Span<long> MemberID => All();
    public Span<long> MemberLevel => All();
    public Span<long> MemberRank => All("membergrouprank");
    /// <summary>When they were last seen. Of an open place it is the language of the guild.</summary>
    public Span<long> MemberSeen => All("memberonlinestatus");
    public Span<long> MemberGoldSkill => All();
    public Span<long> MemberExpSkill => All();
    public Span<long> MemberPetSkill => All();
    public Span<long> MemberPortalDate => All("memberlastfightdate");

    /// <summary>By their ids. Whoever is only invited is none of them.</summary>
    public IEnumerable<long> Members => Enumerable.Range(0, GuildPlaces.Count).Where(HasMember).Select(place => MemberID[place]);

    public long Leader => MemberRank.IndexOf((long)GuildRankType.Leader) is >= 0 and var place ? MemberID[place] : 0;

    /// <summary>The computer's clock was set back. What still runs goes on as long as before.</summary>
    /// <param name="latest">When the world was last seen.</param>
    public void TurnBack(long latest, long now)
    {
        if (AttackTime > latest) AttackTime -= latest - now;
        if (DefenseTime > latest) DefenseTime -= latest - now;
        foreach (ref long date in MemberPortalDate) date = Math.Min(date, now);
        foreach (ref long date in MemberSeen) date = Math.Min(date, now);
    }

    public GuildRecord Copy() => new(Numbers.ToArray(), name, Words, Story, Battle, Days);

    public int FindMember(long id) => id > 0 ? MemberID.IndexOf(id) : -1;

    /// <summary>Somebody is there, and not only invited.</summary>
    public bool HasMember(int place) => MemberID[place] > 0 && MemberRank[place] != (long)GuildRankType.Invited;

    /// <summary>Of a member who belongs to the crowd, or 0.</summary>
    public int GetNumber(int place) => HasMember(place) ? Crowd.GetNumber(MemberID[place]) : 0;

    /// <summary>Without the thousands that say whether he comes along.</summary>
    public long GetLevel(int place) => MemberLevel[place] % GuildPlaces.JoinsAttack;

    /// <param name="code">Of the attack or of the defence.</param>
    public bool Joins(int place, int code) => (MemberLevel[place] / GuildPlaces.JoinsAttack & code / GuildPlaces.JoinsAttack) != 0;

    public void SignUp(int place, int code)
    {
        if (!Joins(place, code)) MemberLevel[place] += code;
    }

    public void SendHome(int code)
    {
        for (int place = 0; place < GuildPlaces.Count; place++)
            if (Joins(place, code)) MemberLevel[place] -= code;
    }

    public GuildRankType GetRank(long id) => FindMember(id) is >= 0 and var place ? GetRankAt(place) : GuildRankType.None;
    public GuildRankType GetRankAt(int place) => (GuildRankType)MemberRank[place];

    public bool TryAdd(long id, long level, GuildRankType rank, long now)
    {
        int place = MemberID.IndexOf(0);
        if (place < 0 || FindMember(id) >= 0) return false;
        (MemberID[place], MemberLevel[place], MemberRank[place], MemberSeen[place]) = (id, level, (long)rank, now);
        Count();
        return true;
    }

    /// <summary>The leader has gone. An officer takes over, or whoever comes first where there is none.</summary>
    private void PassOn()
    {
        int heir = MemberRank.IndexOf((long)GuildRankType.Officier);
        if (heir < 0) heir = MemberRank.IndexOf((long)GuildRankType.Member);
        if (heir >= 0) Appoint(heir);
    }

    /// <summary>Makes a member the leader, who stands before all others. Whoever led them is an officer then.</summary>
    public void Appoint(int place)
    {
        int former = MemberRank.IndexOf((long)GuildRankType.Leader);
        if (former >= 0) MemberRank[former] = (long)GuildRankType.Officier;
        MemberRank[place] = (long)GuildRankType.Leader;
        Raise(MemberID);
        Raise(MemberLevel);
        Raise(MemberRank);
        Raise(MemberSeen);
        Raise(MemberGoldSkill);
        Raise(MemberExpSkill);
        Raise(MemberPetSkill);
        Raise(MemberPortalDate);

        void Raise(Span<long> column)
        {
            long raised = column[place];
            column[..place].CopyTo(column[1..]);
            column[0] = raised;
        }
    }

    /// <summary>What a member has given to the guild comes and goes with him.</summary>
    public void NoteSkills(Hero member)
    {
        int place = FindMember(member.PlayerID);
        (MemberGoldSkill[place], MemberExpSkill[place], MemberPetSkill[place]) = (member.TreasureSkill, member.InstructorSkill, member.GuildPetSkill);
        Count();
    }

    /// <summary>If it was the leader, somebody else is now.</summary>
    public void Remove(int place)
    {
        bool isLeader = MemberRank[place] == (long)GuildRankType.Leader;
        (MemberID[place], MemberLevel[place], MemberRank[place], MemberSeen[place], MemberPortalDate[place]) = (0, 0, 0, 0, 0);
        (MemberGoldSkill[place], MemberExpSkill[place], MemberPetSkill[place]) = (0, 0, 0);
        Count();
        if (isLeader) PassOn();
    }

    /// <summary>Somebody has left, and somebody else may have his chair. He himself may, if he comes back.</summary>
    public void Vacate(int place)
    {
        long level = GetLevel(place);
        Remove(place);
        TryOpenPlace(Math.Max(1, level / 2));
    }

    /// <summary>Lets everybody from this level on join by himself.</summary>
    public bool TryOpenPlace(long level, long language = 0)
    {
        int place = MemberID.IndexOf(0);
        if (place < 0) return false;
        (MemberID[place], MemberLevel[place], MemberSeen[place]) = (GuildPlaces.Open, level, language);
        Count();
        return true;
    }

    /// <summary>The place that is open for somebody: his own, if he was invited.</summary>
    /// <param name="language">The one that he has asked for, by its number. With 0 only places for all languages count.</param>
    public int FindPlaceFor(Hero hero, int language)
    {
        if (GetRank(hero.PlayerID) == GuildRankType.Invited) return FindMember(hero.PlayerID);
        for (int place = 0; place < GuildPlaces.Count; place++)
            if (MemberID[place] == GuildPlaces.Open && MemberLevel[place] <= hero.Level
                && (MemberSeen[place] == 0 || MemberSeen[place] == language)) return place;
        return -1;
    }

    /// <summary>Adds up what its places hold.</summary>
    public void Count()
    {
        int members = 0, open = 0, invited = 0;
        long gold = 0, experience = 0;
        Span<long> ids = MemberID, ranks = MemberRank, goldSkills = MemberGoldSkill, expSkills = MemberExpSkill;
        for (int place = 0; place < GuildPlaces.Count; place++)
        {
            if (ids[place] > 0) members++;
            if (ids[place] == GuildPlaces.Open) open++;
            if (ranks[place] == (long)GuildRankType.Invited) invited++;
            gold += goldSkills[place];
            experience += expSkills[place];
        }
        (MemberCount, JoinSlots, Invitees, Treasure, Instructor) = (members, open, invited, gold, experience);
    }
}
