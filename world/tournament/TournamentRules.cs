namespace VantorGames.World.Tournament;

/// <summary>The guild tournament: members go down floor by floor, and their points make the rank of the guild.</summary>
internal static class TournamentRules
{
    private const int Day = 86_400;
    private const int FirstMonster = 100;
    private const int MonsterKinds = 70;
    private const int Snacks = 14;
    private const int RestAfterFloor = GuildTournament.DelevelTime * 3600;

    // How many guilds share each final reward.
    private static readonly int[] Brackets = [1, 9, 40];
    private static readonly int[] PointsOfChests = [50, 150, 300, 500, 750, 1050, 1400, 1800, 2250, 2750];

    public static RequestTable Requests { get; } = new()
    {
        ["GroupTournamentJoin"] = Join,
        ["GroupTournamentBattle"] = Fight,
        ["GroupTournamentMerchantBuy"] = BuySnack,
        ["GroupTournamentMerchantReroll"] = call =>
        {
            call.Need(IsTakingPart(call));
            call.Pay(Resource.Mushrooms, 1);
            FillShop(call.Hero.Tournament, call.Chance);
        },
        ["GroupTournamentPreview"] = call =>
        {
            call.Say("gtbracketlist", string.Join('/', Brackets));
            call.Say("gtpreviewreward.s", string.Join(',', Brackets.Select((_, i) => $"{i + 1}:{DescribeFinal(call.Hero, i)}")));
        },
        ["GroupTournamentRankingOwnGroup"] = ListMembers,
        ["GroupTournamentRankingAllGroups"] = ListGuilds,
        ["GroupTournamentClaimDaily"] = call => ClaimChests(call, isYesterday: false),
        ["GroupTournamentClaimDailyYesterday"] = call => ClaimChests(call, isYesterday: true),
        ["GroupTournamentClaim"] = ClaimFinal,
    };

    public static Report[] Reports { get; } =
    [
        (realm, _) => TournamentCalendar.At(realm.Now) is var calendar
            ? $"gttime:{calendar.Start}/{calendar.End}/{(int)GuildTournamentType.LustAnger}/{calendar.LastClaim}" : null,
        (_, hero) => hero.Tournament.Level == 0 ? null : $"gtsave:{hero.Tournament}&{DescribeMonster(hero)}",
        (realm, hero) => hero.Tournament.Level == 0 || realm.Guilds.Find(hero.GroupID) is not { } guild ? null : DescribeChests(realm, hero, guild),
    ];

    public static void Pass(Hero hero, Realm realm)
    {
        var own = hero.Tournament;
        var calendar = TournamentCalendar.At(realm.Now);
        if (own.Level == 0) return;
        if (own.Since < calendar.Start) own.Clear();
        if (own.Level == 0 || !calendar.IsOpen(realm.Now)) return;
        while (own.NextTicket <= realm.Now && own.Tickets < GuildTournament.MaxTicketAmount)
        {
            own.Tickets++;
            own.NextTicket += GuildTournament.TicketGenerationTime * 60;
        }
        if (own.Tickets >= GuildTournament.MaxTicketAmount) own.NextTicket = realm.Now + GuildTournament.TicketGenerationTime * 60;
        if (own.NextFall > realm.Now) return;
        (own.Level, own.NextFall) = (Math.Max(1, own.Level - GuildTournament.DelevelAmount), realm.Now + RestAfterFloor);
    }

    public static void BeginDay(Hero hero, Realm realm)
    {
        var own = hero.Tournament;
        if (own.Level == 0) return;
        (own.PointsYesterday, own.PointsToday, own.ClaimedYesterday, own.ClaimedToday, own.LevelAtDawn) =
            (own.PointsToday, 0, own.ClaimedToday, 0, own.Level);
        if (realm.Guilds.Find(hero.GroupID)?.Copy() is not { } guild) return;
        guild.TournamentChestsYesterday = GetChests(TournamentScores.OfDay(realm, guild, realm.Now / Day - 1, record => record.PointsYesterday));
        realm.Guilds.Keep(guild);
    }

    private static bool IsTakingPart(Call call) =>
        call.Hero.GroupID > 0 && call.Hero.Tournament.Level > 0 && TournamentCalendar.At(call.Now).IsOpen(call.Now);

    private static void Join(Call call)
    {
        var own = call.Hero.Tournament;
        call.Need(call.Hero.GroupID > 0 && call.Hero.Level >= GuildTournament.LevelRequierement && own.Level == 0
            && TournamentCalendar.At(call.Now).IsOpen(call.Now));
        (own.Level, own.Tickets, own.Since, own.NextFall) = (1, GuildTournament.MaxTicketAmount, call.Now, call.Now + RestAfterFloor);
        own.NextTicket = call.Now + GuildTournament.TicketGenerationTime * 60;
        FillShop(own, call.Chance);
    }

    private static Duelist GetMonster(long floor) =>
        Monsters.Of(FirstMonster + floor % MonsterKinds, GuildTournament.LevelRequierement + floor, Monsters.Tame);

    private static string DescribeMonster(Hero hero)
    {
        var monster = GetMonster(hero.Tournament.Level);
        return $"gtmonster:{monster.Face[0]}/{monster.Level}/0&gtmonsterreward:{DescribeReward(hero)}";
    }

    private static long GetPoints(long floor) => 5 + floor / 20;
    private static long GetSilver(Hero hero) => Growth.SilverOfQuest(hero.Level) / 10;

    private static string DescribeReward(Hero hero) =>
        $"{(int)GuildTournamentRewardType.RankingPoints}/0/{GetPoints(hero.Tournament.Level)}/{(int)GuildTournamentRewardType.Gold}/0/"
        + $"{GetSilver(hero)}";

    private static void Fight(Call call)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        bool isPaid = call.Number(0, 0, 1) == (int)GuildTournamentCurrency.Mushroom;
        call.Need(IsTakingPart(call) && own.Level <= GuildTournament.MaxLevels);
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(own.Tickets > 0, "need more tickets");
        if (call.Refusal != null) return;
        if (!isPaid) own.Tickets--;

        var battle = new BattleReport(FightType.GuildTournament);
        var (me, monster) = (Duelist.Of(hero), GetMonster(own.Level));
        me.Life = me.MaxLife * (100 + own.SnackPower) / 100;
        own.SnackAmount = Math.Max(0, own.SnackAmount - 1);
        bool won = battle.Fight(me, monster, call.Chance) == me;
        if (won)
        {
            call.Say("gtreward", DescribeReward(hero));
            own.Points += GetPoints(own.Level);
            own.PointsToday += GetPoints(own.Level);
            own.Level++;
            own.NextFall = call.Now + RestAfterFloor;
        }
        new Reward(Silver: won ? GetSilver(hero) : 0).Give(call, battle, won, $"{-monster.Face[0]}");
    }

    private static void FillShop(TournamentRecord own, Random chance)
    {
        for (int offer = 0; offer < TournamentRecord.Offers; offer++)
        {
            bool isEpic = chance.Next(5) == 0;
            own[offer] = (chance.Next(Snacks) + 1, isEpic ? 1 : 0, isEpic ? 3 : 1, chance.Next(3, 6), isEpic ? 25 : 10);
        }
    }

    private static void BuySnack(Call call)
    {
        var own = call.Hero.Tournament;
        int offer = call.Number(0, 1, TournamentRecord.Offers) - 1;
        var snack = own[offer];
        call.Need(IsTakingPart(call) && call.Number(1, 1, Snacks) == snack.Type && call.Amount(2) == snack.Cost);
        if (call.Number(3, 1, 2) == (int)GuildTournamentSnackCurrency.Mushrooms) call.Pay(Resource.Mushrooms, snack.Cost);
        else call.Need(own.Tickets >= snack.Cost, "need more tickets");
        if (call.Refusal != null) return;
        if (call.Number(3, 1, 2) == (int)GuildTournamentSnackCurrency.Tickets) own.Tickets -= snack.Cost;
        own.Eat(offer);
        FillShop(own, call.Chance);
    }

    private static void ListMembers(Call call)
    {
        var calendar = TournamentCalendar.At(call.Now);
        var rows = from id in TournamentScores.GetMembers(call.Guild)
                   let points = TournamentScores.Of(call.Realm, id, calendar)
                   let floor = call.Realm.Heroes.TryGetValue(id, out var hero)
                       ? hero.Tournament.Level
                       : Math.Min(GuildTournament.MaxLevels, points / 6 + 1)
                   select $"{id},{points},0,{call.Realm.GetName(id).EscapeString()},{call.Realm.Meet(id)?.Level ?? 0},{floor},{floor},0,0";
        call.Say("gtinternal.s", string.Join(';', rows));
        SayRank(call, TournamentScores.Rank(call.Realm, calendar));
    }

    private static void ListGuilds(Call call)
    {
        var ranking = TournamentScores.Rank(call.Realm, TournamentCalendar.At(call.Now));
        string name = call.Text(1);
        long rank = name.Length > 0
            ? ranking.FindIndex(guild => call.Realm.Guilds.GetName(guild.ID).Equals(name, StringComparison.OrdinalIgnoreCase)) + 1
            : Math.Max(1, call.Amount(0));
        long first = rank - call.Number(2, 0, 50), last = rank + call.Number(3, 0, 50);
        var rows = from entry in ranking.Index()
                   where rank > 0 && entry.Index + 1 >= first && entry.Index + 1 <= last
                   select $"{entry.Index + 1},{call.Realm.Guilds.GetName(entry.Item.ID).EscapeString()},{entry.Item.Points}";
        call.Say("gtranking.s", string.Join(';', rows));
        call.Say("gtrankingmax", ranking.Count);
        SayRank(call, ranking);
    }

    private static void SayRank(Call call, List<(long ID, long Points)> ranking)
    {
        call.Say("gtbracketlist", string.Join('/', Brackets));
        call.Say("gtrank", ranking.FindIndex(guild => guild.ID == call.Hero.GroupID) + 1);
    }

    private static int GetChests(long points) => PointsOfChests.Count(needed => points >= needed);

    private static string DescribeChests(Realm realm, Hero hero, GuildRecord guild)
    {
        var own = hero.Tournament;
        long today = realm.Now / Day, points = TournamentScores.OfDay(realm, guild, today, record => record.PointsToday);
        int reached = GetChests(points), before = GetChests(TournamentScores.OfDay(realm, guild, today - 1, record => record.PointsYesterday));
        return $"gtchest:{string.Join('/', PointsOfChests.Select((needed, i) => $"{needed}/{i % 3}"))}&gtdailypoints:{points}"
            + $"&gtdailyreward:{Fill(hero, own.ClaimedToday, reached)}"
            + $"&gtdailyrewardnext:{Fill(hero, reached, Math.Min(PointsOfChests.Length, reached + 1))}"
            + $"&gtdailyrewardyesterday:{Fill(hero, own.ClaimedYesterday, before)}";
    }

    /// <summary>What is in the chests after the first number up to the second: silver, building material or that of the smith.</summary>
    private static ChestContent Fill(Hero hero, long from, long to)
    {
        long[] chests = new long[3];
        for (long chest = from; chest < to; chest++) chests[chest % 3]++;
        return new(from + 1, to, chests[0], chests[1], chests[2], chests[0] * Growth.SilverOfQuest(hero.Level),
            chests[1] * 20 * hero.Level, chests[1] * 8 * hero.Level,
            chests[2] * 2 * hero.Level, chests[2] * 4 * hero.Level);
    }

    private static void ClaimChests(Call call, bool isYesterday)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        call.Need(hero.GroupID > 0 && own.Level > 0);
        if (call.Refusal != null) return;
        long day = call.Now / Day - (isYesterday ? 1 : 0);
        int reached = GetChests(TournamentScores.OfDay(call.Realm, call.Guild, day,
            isYesterday ? record => record.PointsYesterday : record => record.PointsToday));
        ref long claimed = ref isYesterday ? ref own.ClaimedYesterday : ref own.ClaimedToday;
        call.Need(claimed < reached);
        if (call.Refusal != null) return;
        var content = Fill(hero, claimed, reached);
        claimed = reached;
        hero.Gain(Resource.Silver, content.Silver);
        hero.Gain(Resource.Wood, content.Wood);
        hero.Gain(Resource.Stone, content.Stone);
        hero.Gain(Resource.Arcane, content.Arcane);
        hero.Gain(Resource.Metal, content.Metal);
        call.Say("gtdailyrewardclaimed", content);
    }

    private static string DescribeFinal(Hero hero, int bracket) =>
        $"{(int)GuildTournamentRewardType.Mushrooms}/0/{GetMushrooms(bracket)}/{(int)GuildTournamentRewardType.Gold}/0/{GetSilver(hero, bracket)}";
    private static int GetMushrooms(int bracket) => 50 >> bracket;
    private static long GetSilver(Hero hero, int bracket) => (20 >> bracket) * Growth.SilverOfQuest(hero.Level);

    private static void ClaimFinal(Call call)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        var calendar = TournamentCalendar.At(call.Now);
        int rank = TournamentScores.Rank(call.Realm, calendar).FindIndex(guild => guild.ID == hero.GroupID), bracket = 0;
        call.Need(calendar.IsClaiming(call.Now) && own.Level is > 0 and < GuildTournamentMember.ClaimFlag && rank >= 0 && rank < Brackets.Sum());
        if (call.Refusal != null) return;
        for (int last = Brackets[0]; rank >= last; last += Brackets[bracket]) bracket++;
        own.Level += GuildTournamentMember.ClaimFlag;
        own.LevelOfReward = hero.Level;
        hero.Gain(Resource.Mushrooms, GetMushrooms(bracket));
        hero.Gain(Resource.Silver, GetSilver(hero, bracket));
        call.Say("gtreward", DescribeFinal(hero, bracket));
    }

    private readonly record struct ChestContent(
        long From, long To, long SilverChests, long FortressChests, long SmithChests, long Silver, long Wood, long Stone, long Arcane, long Metal)
    {
        public override string ToString() =>
            $"{From}/{To}/{SilverChests}/{FortressChests}/{SmithChests}/{Silver}/{Wood}/{Stone}/{Arcane}/{Metal}";
    }
}
