namespace VantorGames.World.Players;

/// <summary>Numbers of a hero that belong together. Whoever visits them may change them.</summary>
internal delegate void Visit(Span<long> numbers);

/// <summary>What time does to a hero.</summary>
internal sealed partial class Hero
{
    /// <summary>Since when something runs, and when it is over or free again; 0 where nothing is.</summary>
    public void VisitTimes(Visit visit)
    {
        foreach (string field in (ReadOnlySpan<string>)
            [
                "actionstarttime", "actionendtime", "pvpnextfreefight", "arenaenemynextreroll", "dungeonquestnextfreetry", "dungeonpetnextfreetry",
                "iadungeontries", "fortressbuildstarttime", "fortressbuildfinishtime", "fortressunitsbuildstarttime", "fortressunitsbuildfinishtime",
                "fortressresourcetimestamp", "fortressnextfreeenemydate", "fortressprotectiontimerfull", "fortressprotectiontimerhalf",
                "fortressgemstonestarttime", "fortressgemstonefinishtime", "nextfreegrouppetbattledate", "groupjoindate", "potiontime",
                "mountdurationto",
            ]) visit(All(field));
        foreach (string field in (ReadOnlySpan<string>)["underworldbuildstarttime", "underworldbuildfinishtime", "underworldresourcetimestamp"])
            visit(Tower.All(field));
        visit(Pets.All("nextpvpfreefight"));
        visit(Witch.All("cookingcompletedate"));
        visit(Idle.All("travelingmercantnextappear"));
        visit(Idle.All("travelingmercantoffervaliduntil"));
        visit(new(ref Tournament.NextTicket));
        visit(new(ref Tournament.NextFall));
        visit(new(ref Tournament.Since));
        visit(new(ref TournamentPrizeUntil));
        visit(new(ref VoucherEnd));
    }

    /// <summary>What he has only for a time, and would lose with it.</summary>
    public void VisitLeases(Visit visit)
    {
        long[] mount = [Mount];
        visit(mount);
        Mount = mount[0];
        foreach (string field in (ReadOnlySpan<string>)
            ["potiontyp", "potionpower", "rewardtrackdate", "rewardtracktotalprogress", "rewardtrackrewardedprogress"]) visit(All(field));
        visit(Row(TournamentRow, TournamentRecord.Size));
        visit(Legendary.Run.Numbers);
        visit(AchievementRules.GetRow(this));
        // Snapshots of older worlds end before it.
        visit(All("specialflags"));
    }

    /// <summary>What he has done, got and left on this day.</summary>
    /// <param name="guild">His own, if he has one.</param>
    public void VisitDay(Visit visit, GuildRecord? guild)
    {
        long[] fights = [PvpBattleWithExpCount];
        visit(fights);
        PvpBattleWithExpCount = fights[0];
        foreach (string field in (ReadOnlySpan<string>)
            [
                "abenteuerzeit", "bierbuyed", "timemachinecoins", "luckyturnstoday", "luckynextfreeturn", "dicerolltoday", "nextfreediceroll",
                "nextcalenderdate", "lasttoilettdate", "grouppetbattlecount", "dailyquesttype", "dailyquesttarget", "dailyquestcounter",
                "dailyquestexp", "rewardtracktype", "rewardtrackprogress", "rewardtrackrequiredprogress", "rewardtrackscore",
            ]) visit(All(field));
        visit(Tower.All("underworldbattlestoday"));
        visit(Pets.All("petpvpattackstatus"));
        visit(Pets.All("smithspendcounttoday"));
        visit(Witch.All("todayitemtyp"));
        visit(Witch.All("lastdayitemreroll"));
        visit(new(ref FilmsSeen(PlacementType.LuckyCoins)));
        visit(OffersRest);
        visit(Portal.AsSpan(2));
        visit(Tournament.Days);
        visit(guild?.FindMember(PlayerID) is >= 0 and var place ? guild.MemberPortalDate.Slice(place, 1) : new long[1]);
        // Snapshots of older worlds end before it.
        visit(All("dailyquesthydrabonus"));
        visit(new(ref RaidsToday));
        visit(Row("taskahead", 1));
    }

    /// <summary>What he could do once on the day that he comes from, he has done on this one.</summary>
    public void CloseDay(long now)
    {
        long midnight = Days.GetEnd(now);
        (LuckyNextFreeTurn, NextFreeDiceRoll, NextCalendarDate) =
            (Math.Min(LuckyNextFreeTurn, midnight), Math.Min(NextFreeDiceRoll, midnight), Math.Min(NextCalendarDate, midnight));
        foreach (ref long rest in OffersRest.AsSpan()) rest = Math.Min(rest, midnight);
        (LastToilettDate, Witch.LastDay) = (Math.Min(LastToilettDate, now), Math.Min(Witch.LastDay, now / Day));
    }

    /// <summary>Of one kind, the oldest first.</summary>
    public IEnumerable<long[]> GetSnapshots(string kind) =>
        _all.Rows.Where(row => row.Key.StartsWith($"{kind} ", StringComparison.Ordinal)).Select(row => row.Value).OrderBy(snapshot => snapshot[0]);

    /// <summary>One for each day on which it begins.</summary>
    public void KeepSnapshot(string kind, long[] snapshot, int most)
    {
        _all.Rows[$"{kind} {snapshot[0] / Day}"] = snapshot;
        if (GetSnapshots(kind).Count() > most) _all.Rows.Remove($"{kind} {GetSnapshots(kind).First()[0] / Day}");
    }

    public void DropSnapshot(string kind, long[] snapshot) => _all.Rows.Remove($"{kind} {snapshot[0] / Day}");
}
