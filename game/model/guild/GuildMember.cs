namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A slot of a guild: a player, an open join slot (id -1) or an empty slot (id 0).</summary>
public sealed class GuildMember(long id)
{
    private const int EmptySlot = 0;

    public long ID { get; private set; } = id;
    public string Name { get; set; } = "";
    /// <summary>The level, plus 1000 when the member joins the coming attack and 2000 when it joins the defence.</summary>
    public long RawLevel { get; set; }
    public int Knights { get; set; }
    public Potion? Potion1 { get; set; }
    public Potion? Potion2 { get; set; }
    public Potion? Potion3 { get; set; }
    /// <summary>The last activity; for an open join slot the number of the wanted language.</summary>
    public long OnlineStatus { get; set; }
    public long LastFightDate { get; set; }
    public long GoldSkill { get; set; }
    public long XPSkill { get; set; }
    public long PetSkill { get; set; }
    public GuildRankType Rank { get; set; }

    public int Level => (int)(RawLevel % GuildPlaces.JoinsAttack);
    public bool IsEmpty => ID == EmptySlot;
    public bool IsOpenJoinSlot => ID == GuildPlaces.Open;
    /// <summary>Neither a slot nor invited only.</summary>
    public bool HasJoined => Rank is not (GuildRankType.None or GuildRankType.Invited);
    public bool JoinsAttack => RawLevel / GuildPlaces.JoinsAttack is 1 or 3;
    public bool JoinsDefense => RawLevel / GuildPlaces.JoinsAttack is 2 or 3;

    /// <summary>Names, knights and potions come from lists of their own and stay.</summary>
    public void Update(GuildMember member)
    {
        ID = member.ID;
        RawLevel = member.RawLevel;
        OnlineStatus = member.OnlineStatus;
        LastFightDate = member.LastFightDate;
        GoldSkill = member.GoldSkill;
        XPSkill = member.XPSkill;
        PetSkill = member.PetSkill;
        Rank = member.Rank;
    }

    /// <summary>A leader who stays away may be replaced, by his officers first.</summary>
    public bool CanBeRevoltedAgainst(GuildRankType ownRank)
    {
        double daysAway = (GameModelManager.CurrentGameModel.Server.EstimatedServerTime - OnlineStatus) / Periods.Day;
        return Rank == GuildRankType.Leader && ownRank is GuildRankType.Officier or GuildRankType.Member
            && GuildFights.CanRevolt(ownRank == GuildRankType.Officier, (long)daysAway);
    }
}
