namespace VantorGames.World.Features;

/// <summary>
/// What the crowd does in the guild of a hero. Each day is lived through once, as soon as he is there after it has begun, and of a long absence
/// only the last ones are.
/// </summary>
internal static class GuildLife
{
    private const int MostDays = 7, KnownDays = 40;
    private const int EveningHour = 18;
    private const int NewcomersOfDay = 3;
    /// <summary>Where so few are left, nobody leaves.</summary>
    private const int Core = 5;
    /// <summary>On each day one of so many leaves.</summary>
    private const int MembersPerParting = 100;
    private const int Officers = 3;
    private const int FirstSlowLevel = 30;
    // How likely somebody takes an open place on a day. The crowd has one in each of its guilds, and a hero asks around.
    private const int PercentOfCrowd = 25, PercentOfHero = 60;
    private const int DaysBetweenWars = 3, DaysBetweenDemons = 3;
    /// <summary>On the average.</summary>
    private const int DaysBetweenThreats = 4;
    private const int Neighbours = 4;
    // How long before a fight the guild hears of it.
    private static readonly (int Least, int Most) NoticeOfAttack = (5 * Minute, 15 * Minute), NoticeOfThreat = (8 * Minute, 25 * Minute);

    public static void PassTime(Realm realm, long id)
    {
        long today = realm.Now / Day;
        if (realm.Guilds.Find(id) is not { } known || (known.Days.Contains(today) && FindGuest(realm, known, realm.Now) < 0)) return;
        var guild = known.Copy();
        // A guild that meets its first hero begins with him.
        if (guild.Days.Length == 0) guild.Days = [.. Enumerable.Range(1 - MostDays, MostDays).Select(day => today + day)];
        for (long day = today - MostDays + 1; day <= today; day++)
        {
            if (guild.Days.Contains(day)) continue;
            guild.Days = [.. guild.Days.TakeLast(KnownDays - 1), day];
            Live(realm, guild, day);
            GuildFightRules.PassTime(realm, guild);
        }
        Welcome(realm, guild, realm.Now);
        realm.Guilds.Keep(guild);
    }

    /// <summary>Whoever of the crowd has joined last since then, or 0.</summary>
    public static int FindNewcomer(GuildRecord guild, long since) => GetCrowd(guild).Where(place => guild.MemberSeen[place] > since)
        .OrderByDescending(place => guild.MemberSeen[place]).Select(guild.GetNumber).FirstOrDefault();

    /// <summary>The same day always goes the same way.</summary>
    private static void Live(Realm realm, GuildRecord guild, long day)
    {
        var chance = new Random((int)((guild.GroupID * 7919 + day) % int.MaxValue));
        long date = day == realm.Now / Day ? realm.Now : day * Day + EveningHour * Hour;
        bool isOfCrowd = Crowd.GetNumber(guild.Leader) > 0;
        Leave(realm, guild, date, chance);
        Grow(realm, guild, date, chance);
        Give(realm, guild, date, chance);
        if (day % DaysBetweenDemons == 0) VisitPortal(realm, guild, date, chance);
        Welcome(realm, guild, date);
        TakePlaces(realm, guild, date, isOfCrowd ? PercentOfCrowd : PercentOfHero, chance);
        if (isOfCrowd) Lead(realm, guild, date);
        Fight(realm, guild, day, date, isOfCrowd, chance);
    }

    /// <summary>
    /// Of a member who has done something by then: he did it when he was last there. But it is news, so no hero of the guild was there after it.
    /// Whoever joins it at this moment was not.
    /// </summary>
    private static void Tell(Realm realm, GuildRecord guild, string kind, int number, long date, params ReadOnlySpan<object> more)
    {
        long visit = realm.Heroes.Values.Where(hero => hero.GroupID == guild.GroupID && hero.LastSeen > hero.GroupJoinDate)
            .Select(hero => hero.LastSeen).DefaultIfEmpty().Max();
        GuildNews.TellOf(realm, guild.GroupID, kind, Crowd.GetName(number), Math.Max(visit, Crowd.GetLastSeen(number, date)), more);
    }

    /// <summary>Nobody does anything on a day on which he has not looked in, so that the list of members agrees with the news.</summary>
    private static bool WasHere(int number, long date) => Crowd.GetLastSeen(number, date) > date - Day;

    private static IEnumerable<int> GetActive(GuildRecord guild, long date) =>
        GetCrowd(guild).Where(place => WasHere(guild.GetNumber(place), date));

    /// <summary>The places of those who belong to the crowd.</summary>
    private static IEnumerable<int> GetCrowd(GuildRecord guild) =>
        Enumerable.Range(0, GuildPlaces.Count).Where(place => guild.GetNumber(place) > 0);

    private static void Leave(Realm realm, GuildRecord guild, long date, Random chance)
    {
        int[] others = [.. GetActive(guild, date).Where(place => guild.MemberID[place] != guild.Leader)];
        if (others.Length < Core || chance.Next(MembersPerParting) >= others.Length) return;
        int place = others[chance.Next(others.Length)];
        Tell(realm, guild, GuildNewsKind.Left, guild.GetNumber(place), date);
        guild.Vacate(place);
    }

    private static void Grow(Realm realm, GuildRecord guild, long date, Random chance)
    {
        foreach (int place in GetActive(guild, date))
        {
            int number = guild.GetNumber(place);
            long level = realm.Guilds.GetLevel(number), levels = 0;
            // Whoever has been away for some days has grown on his travels.
            for (long before = date - Day, last = Crowd.GetLastSeen(number, before); before >= last; before -= Day)
                levels += GetGrowth(level + levels, chance);
            if (levels == 0) continue;
            realm.Guilds.Raise(number, levels);
            guild.MemberLevel[place] += levels;
            if (GuildNews.FindRoundLevel(level, level + levels) is > 0 and var round)
                Tell(realm, guild, GuildNewsKind.NewLevel, number, date, round);
        }
    }

    /// <summary>Two levels a day at first. From 30 to 60 takes a month, and to 150 a year.</summary>
    private static long GetGrowth(long level, Random chance)
    {
        double effort = Math.Max(level, FirstSlowLevel) + 10;
        return level >= Growth.HighestLevel ? 0 : (long)(3000 / (effort * effort) + chance.NextDouble());
    }

    private static void Give(Realm realm, GuildRecord guild, long date, Random chance)
    {
        // The chat tells the hour.
        int[] others = [.. GetCrowd(guild).Where(place => Crowd.IsHere(guild.GetNumber(place), date))];
        if (others.Length == 0 || chance.Next(2) > 0) return;
        int place = others[chance.Next(others.Length)];
        ref long skill = ref (chance.Next(2) == 0 ? guild.MemberGoldSkill : guild.MemberExpSkill)[place];
        if (skill >= 2 + guild.GetLevel(place) / 20) return;
        string name = realm.GetName(guild.MemberID[place]);
        GuildNews.TellOf(realm, guild.GroupID, GuildNewsKind.GaveSilver, name, date, GuildRules.GetSkillPrice(skill).Silver);
        skill++;
        guild.Count();
    }

    private static void VisitPortal(Realm realm, GuildRecord guild, long date, Random chance)
    {
        int[] ready = [.. GetActive(guild, date).Where(place => guild.GetLevel(place) >= OpensAt.Portal)];
        if (ready.Length == 0 || guild.PortalLevel >= Portals.Levels) return;
        int number = guild.GetNumber(ready[chance.Next(ready.Length)]);
        var (_, kind, more) = GuildMonsterRules.FightDemon(guild, realm.MeetInCrowd(number), new(FightType.GuildPortal), chance);
        Tell(realm, guild, kind, number, date, more);
    }

    /// <summary>The invited come as soon as they have looked in again, and no more than a few a day.</summary>
    private static void Welcome(Realm realm, GuildRecord guild, long date)
    {
        while (FindGuest(realm, guild, date) is >= 0 and var place) Join(realm, guild, place, Crowd.GetNumber(guild.MemberID[place]), date);
    }

    /// <summary>Whoever has found another guild since then stays there.</summary>
    private static int FindGuest(Realm realm, GuildRecord guild, long date)
    {
        if (guild.Invitees == 0 || HasNewcomers(guild, date)) return -1;
        for (int place = 0; place < GuildPlaces.Count; place++)
            if (!guild.HasMember(place) && Crowd.GetNumber(guild.MemberID[place]) is > 0 and var number
                && Crowd.GetLastSeen(number, date) > guild.MemberSeen[place] && realm.Guilds.GetGuildOf(number) == 0) return place;
        return -1;
    }

    private static bool HasNewcomers(GuildRecord guild, long date) =>
        GetCrowd(guild).Count(place => guild.MemberSeen[place] > date - Day && guild.MemberSeen[place] <= date) >= NewcomersOfDay;

    private static void TakePlaces(Realm realm, GuildRecord guild, long date, int percent, Random chance)
    {
        for (int place = 0; place < GuildPlaces.Count && !HasNewcomers(guild, date); place++)
            if (guild.MemberID[place] == GuildPlaces.Open && chance.Next(100) < percent
                && FindStranger(realm, guild, guild.GetLevel(place), date, chance) is > 0 and var number) Join(realm, guild, place, number, date);
    }

    /// <summary>Somebody without a guild who has grown as far as was asked for, and not much further.</summary>
    private static int FindStranger(Realm realm, GuildRecord guild, long level, long date, Random chance)
    {
        const int Tries = 50, Reach = 400;
        int last = Crowd.FindLevel(level);
        for (int i = 0; i < Tries; i++)
        {
            int number = Math.Max(1, last - chance.Next(Reach));
            if (WasHere(number, date) && realm.Guilds.GetLevel(number) >= level && realm.Guilds.GetGuildOf(number) == 0
                && guild.FindMember(Crowd.GetID(number)) < 0)
                return number;
        }
        return 0;
    }

    private static void Join(Realm realm, GuildRecord guild, int place, int number, long date)
    {
        guild.Remove(place);
        guild.TryAdd(Crowd.GetID(number), realm.Guilds.GetLevel(number), GuildRankType.Member, date);
        AllGuilds.Train(guild, guild.FindMember(Crowd.GetID(number)), new Random(number));
        Tell(realm, guild, GuildNewsKind.Joined, number, date);
    }

    /// <summary>Whoever leads the guild looks after its places, its pet and its officers.</summary>
    private static void Lead(Realm realm, GuildRecord guild, long date)
    {
        if (guild.JoinSlots == 0) AllGuilds.InviteStrangers(guild);
        int leader = Crowd.GetNumber(guild.Leader);
        if (!WasHere(leader, date)) return;
        if (guild.PetID > 0 && guild.PetLevel < PetLevels.Highest) GuildMonsterRules.Adopt(guild, guild.PetID, guild.PetLevel + 1);
        if (guild.Members.Count(id => guild.GetRank(id) == GuildRankType.Officier) >= Officers) return;
        // Nobody becomes one on his first day.
        int best = Enumerable.Range(0, GuildPlaces.Count)
            .Where(place => guild.GetRankAt(place) == GuildRankType.Member && guild.MemberSeen[place] < date)
            .OrderByDescending(guild.GetLevel).FirstOrDefault(-1);
        if (best < 0) return;
        guild.MemberRank[best] = (long)GuildRankType.Officier;
        Tell(realm, guild, GuildNewsKind.Ranked, leader, date, (int)RankAction.MakeOfficer, realm.GetName(guild.MemberID[best]));
    }

    private static void Fight(Realm realm, GuildRecord guild, long day, long date, bool isOfCrowd, Random chance)
    {
        if (guild.Members.Count() < Core) return;
        if (guild.DefenseTarget == 0 && chance.Next(DaysBetweenThreats) == 0 && FindEnemy(realm, guild, chance) is { } attacker)
        {
            GuildFightRules.Threaten(guild, attacker.GroupID, date + chance.Next(NoticeOfThreat.Least, NoticeOfThreat.Most));
            GuildNews.TellOf(realm, guild.GroupID, GuildNewsKind.Threatened, realm.GetName(attacker.Leader), date);
        }
        // A leader who stays away calls nobody, and may be overthrown.
        int caller = GetActive(guild, date).Where(place => guild.GetRankAt(place) <= GuildRankType.Officier)
            .OrderBy(guild.GetRankAt).FirstOrDefault(-1);
        if (!isOfCrowd || guild.AttackTarget != 0 || caller < 0) return;
        bool canRaid = guild.GetLevel(guild.FindMember(guild.Leader)) >= GuildFights.RaidLevel
            && guild.RaidLevel < GuildFights.Raids;
        long target = canRaid && (day + guild.GroupID) % DaysBetweenWars != 0 ? GuildFights.RaidTarget
            : FindEnemy(realm, guild, chance)?.GroupID ?? 0;
        if (target == 0) return;
        GuildFightRules.SetOut(guild, target, guild.MemberID[caller], date + chance.Next(NoticeOfAttack.Least, NoticeOfAttack.Most));
        string[] calls = Words.Spoken.Calls;
        if (day == realm.Now / Day) ChatRules.Say(realm, guild.GroupID, guild.GetNumber(caller), calls[day % calls.Length], date);
    }

    /// <summary>One of its neighbours in the hall of fame. Where heroes are, they decide whom to attack.</summary>
    private static GuildRecord? FindEnemy(Realm realm, GuildRecord guild, Random chance)
    {
        long[] ranking = [.. realm.Guilds.GetRanking().Select(ranked => ranked.ID)];
        int own = Array.IndexOf(ranking, guild.GroupID);
        long[] near = [.. ranking.Take(own + Neighbours + 1).Skip(own - Neighbours)
            .Where(id => id != guild.GroupID && id != guild.AttackTarget && id != guild.DefenseTarget
                && realm.Heroes.Values.All(hero => hero.GroupID != id))];
        return near.Length == 0 ? null : realm.Guilds.Find(near[chance.Next(near.Length)]);
    }
}
