/*
 * Runs the guild tournament for a single hero: joining, fights, tickets, snacks and the loss of
 * floors with time. Requests leads each request to its handler, and Reports makes the texts that
 * tell the hero how he stands. Both work on the hero's TournamentRecord, in which Level 0 means
 * that he has not joined. They take it as it stands, so PassTime has to have brought it up to the
 * present, clearing an older tournament, adding tickets and taking floors. Fight and BuySnack
 * check for a refusal before they change the record.
 */
namespace VantorGames.World.Tournament;

/// <summary>The guild tournament: members go down floor by floor, and their points make the rank of the guild.</summary>
internal static partial class TournamentRules
{
    private const int FirstMonster = 100;
    private const int MonsterKinds = 93;
    private const int Snacks = 14;
    private const int FloorsOfMetal = 5;
    /// <summary>
    /// The first is multiplied by the depth and the second divided by it, see GetMonster.
    /// </summary>
    private const double MonsterStands = 2.5, HeroStands = 11, StepOfFloor = 1.015;
    private const int RestAfterFloor = GuildTournament.DelevelTime * Hour;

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
        ["GroupTournamentPreview"] = Preview,
        ["GroupTournamentRankingOwnGroup"] = ListMembers,
        ["GroupTournamentRankingAllGroups"] = ListGuilds,
        ["GroupTournamentClaimDaily"] = call => ClaimChests(call, isYesterday: false),
        ["GroupTournamentClaimDailyYesterday"] = call => ClaimChests(call, isYesterday: true),
        ["GroupTournamentClaim"] = ClaimFinal,
    };

    public static Report[] Reports { get; } =
    [
        // The portal would call whoever is too young to be let in.
        (realm, hero) => hero.Level >= GuildTournament.LevelRequierement && TournamentCalendar.Announced(realm.Now) is var calendar
            ? $"gttime:{calendar.Start}/{calendar.End}/{(int)GuildTournamentType.LustAnger}/{calendar.LastClaim}" : null,
        (_, hero) => $"gtsave:{hero.Tournament.Write(hero.NewInGuildUntil)}",
        (realm, hero) => hero.Tournament.Floor == 0 ? null : $"{DescribeMonster(hero)}&gtbonus:{(long)GetDish(realm.Now)}/{GetDishPower(realm.Now)}",
        (_, _) => BracketList,
        DescribeFinalRank,
        (realm, hero) => hero.Tournament.Floor == 0 || realm.Guilds.Find(hero.GroupID) is not { } guild ? null : DescribeChests(realm, hero, guild),
    ];

    public static void PassTime(Hero hero, Realm realm)
    {
        var own = hero.Tournament;
        var calendar = TournamentCalendar.At(realm.Now);
        // Before the return for Level 0, because a prize outlasts the record of the tournament
        // that brought it.
        TakeBackPrizes(hero, realm.Now);
        if (own.Level == 0) return;
        // Clearing sets Level to 0 as well, which is why it is asked for again in the next line.
        // After the end, tickets and floors stay as they are.
        if (own.Since < calendar.Start) own.Clear();
        if (own.Level == 0 || !calendar.IsOpen(realm.Now)) return;
        // Goes on from the time when the ticket was due, not from now, so that no waiting is lost.
        // If it was due two and a half intervals ago, three tickets come and the next is half an
        // interval away, unless the most is reached before.
        while (own.NextTicket <= realm.Now && own.Tickets < GuildTournament.MaxTicketAmount)
        {
            own.Tickets++;
            own.NextTicket += GuildTournament.TicketGenerationTime * 60;
        }
        // With all tickets in hand the wait is pushed along, so time spent at the limit does not
        // count towards the next one.
        if (own.Tickets >= GuildTournament.MaxTicketAmount) own.NextTicket = realm.Now + GuildTournament.TicketGenerationTime * 60;
        // Catches up on each rest that has passed since the fall was due. Floor 1 is the lowest,
        // and BestLevel is left alone.
        for (; own.NextFall <= realm.Now; own.NextFall += RestAfterFloor) own.Level = Math.Max(1, own.Level - GuildTournament.DelevelAmount);
    }

    /// <param name="wasHereYesterday">Otherwise what the hero did on his last day is too long ago.</param>
    public static void BeginDay(Hero hero, bool wasHereYesterday)
    {
        var own = hero.Tournament;
        // Today's numbers have to be moved to yesterday before they are set to 0. The dawn level
        // is taken from Floor, so that a claimed final reward does not count in it.
        if (own.Level == 0) return;
        (own.PointsYesterday, own.ClaimedYesterday) = wasHereYesterday ? (own.PointsToday, own.ClaimedToday) : (0, 0);
        (own.PointsToday, own.ClaimedToday, own.LevelAtDawn) = (0, 0, own.Floor);
    }

    /// <summary>It costs points, and whoever has none yet is told of no wait either.</summary>
    public static void Leave(Hero hero, long now)
    {
        if (hero.Tournament.Level == 0 || !TournamentCalendar.At(now).IsOpen(now)) return;
        hero.Tournament.Points -= GuildPartings.GetLostPoints(hero.Tournament.Points);
        Wait(hero, now, GuildPartings.HoursAfterLeaving);
    }

    /// <summary>
    /// Unlike in Leave, the points stay, and the wait comes even for a hero who has not joined the
    /// tournament.
    /// </summary>
    public static void ThrowOut(Hero hero, long now)
    {
        if (TournamentCalendar.At(now).IsOpen(now)) Wait(hero, now, GuildPartings.HoursAfterKick);
    }

    /// <summary>
    /// The later end wins, so a new short wait cannot cut a longer one.
    /// </summary>
    private static void Wait(Hero hero, long now, int hours) => hero.NewInGuildUntil = Math.Max(hero.NewInGuildUntil, now + hours * Hour);

    private static bool IsTakingPart(Call call) =>
        call.Hero.GroupID > 0 && call.Hero.Tournament.Level > 0 && TournamentCalendar.At(call.Now).IsOpen(call.Now);

    /// <summary>After a whole day without a floor, so that nobody has to come at the same hour as yesterday.</summary>
    private static long GetFall(long now) => Days.GetEnd(now) + RestAfterFloor;

    private static void Join(Call call)
    {
        var own = call.Hero.Tournament;
        // Level goes back to 0 only when PassTime clears the record for a later tournament, so a
        // hero joins once in each.
        call.Need(call.Hero.Level >= GuildTournament.LevelRequierement && own.Level == 0 && TournamentCalendar.At(call.Now).IsOpen(call.Now));
        (own.Level, own.Tickets, own.Since, own.NextFall) = (1, GuildTournament.MaxTicketAmount, call.Now, GetFall(call.Now));
        (own.BestLevel, own.NextTicket) = (1, call.Now + GuildTournament.TicketGenerationTime * 60);
        FillShop(own, call.Chance);
    }

    /// <summary>
    /// Each stands and strikes a little more than the one above. They are measured by the hero himself, or whoever has gathered much strength
    /// would go down for a week without a defeat: so everybody is first stopped on the fourth day or so, and then needs the snacks.
    /// </summary>
    public static Duelist GetMonster(Hero hero, long floor)
    {
        // Floor 50 has a depth of about 2.1, which makes 2.5 into 5.26 and 11 into 5.23: there the
        // monster's number overtakes the hero's.
        double depth = Math.Pow(StepOfFloor, floor);
        // The pictures start again after 93 floors: floor 92 has 192 and floor 93 has 100. The
        // level grows by one percent of the hero's with each floor, so a hero of level 200 meets
        // one of level 300 on floor 50.
        return Monsters.For(hero, FirstMonster + floor % MonsterKinds, hero.Level * (100 + floor) / 100,
            new(MonsterStands * depth, HeroStands / depth, Regard: 0.9) { IsFair = true });
    }

    /// <summary>Every third monster has one, and they take turns.</summary>
    private static ElementalType GetElement(long floor) => floor % 3 == 0 ? (ElementalType)(floor / 3 % 3 + 1) : ElementalType.None;

    private static string DescribeMonster(Hero hero)
    {
        // Made by the same call as in Fight, with the same floor, so the two must stay alike.
        var monster = GetMonster(hero, hero.Tournament.Floor);
        long element = (long)GetElement(hero.Tournament.Floor);
        return $"gtmonster:{monster.Face[0]}/{monster.Level}/{element}&gtmonsterreward:{DescribeReward(hero)}";
    }

    /// <summary>
    /// Whole numbers only: 5 up to floor 19, 6 from floor 20, 10 on floor 100.
    /// </summary>
    private static long GetPoints(long floor) => 5 + floor / 20;
    private static bool HasMetal(long floor) => floor % FloorsOfMetal == 0;
    private static long GetMetal(Hero hero) => HasMetal(hero.Tournament.Floor) && hero.HasUseFor(Resource.Metal) ? 4 * hero.Level : 0;
    /// <summary>
    /// From 1000 on the last two digits become zeros: 1234 gives 1200, while 999 stays.
    /// </summary>
    private static long RoundGold(long silver) => silver < 1000 ? silver : silver / 100 * 100;

    private static long GetSilver(Hero hero)
    {
        long bonus = hero.Tournament.Snack == GuildTournamentSnackType.ChocolateCoin ? hero.Tournament.SnackPower : 0;
        // Who does not know the smith yet finds silver in place of the metal.
        int heaps = HasMetal(hero.Tournament.Floor) && !hero.HasUseFor(Resource.Metal) ? 2 : 1;
        // If a quest is worth 5000, a floor brings 500. A chocolate coin of power 100 makes it
        // 1000, and on a floor of metal a hero without use for metal gets 2000.
        return RoundGold(heaps * Growth.SilverOfQuest(hero.Level) / 10 * (100 + bonus) / 100);
    }

    /// <summary>What comes with every snack on this day. Each fourth day has none.</summary>
    private static GuildTournamentSnackType GetDish(long now) => GuildTournamentSnackType.BeerBiscuits + now / Day % 3;
    /// <summary>
    /// Gives 0, 5, 10 and 15 in turn. As the kinds repeat after three days, kind and power meet
    /// again after twelve.
    /// </summary>
    private static long GetDishPower(long now) => 5 * (now / Day % 4);

    private static string DescribeReward(Hero hero) => Describe(
        (GuildTournamentRewardType.RankingPoints, GetPoints(hero.Tournament.Floor)), (GuildTournamentRewardType.Gold, GetSilver(hero)),
        (GuildTournamentRewardType.Metal, GetMetal(hero)));

    /// <summary>
    /// Amounts of 0 are left out, so callers can pass on a reward that does not apply, such as
    /// metal on most floors.
    /// </summary>
    private static string Describe(params (GuildTournamentRewardType Type, long Amount)[] rewards) =>
        string.Join('/', rewards.Where(reward => reward.Amount > 0).Select(reward => $"{(int)reward.Type}/0/{reward.Amount}"));

    private static void Fight(Call call)
    {
        var (hero, own) = (call.Hero, call.Hero.Tournament);
        bool isPaid = call.Number(0, 0, 1) == (int)GuildTournamentCurrency.Mushroom;
        call.Need(IsTakingPart(call) && own.Level <= GuildTournament.MaxLevels);
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(own.Tickets > 0, "need more tickets");
        // The ticket is taken only after this, so a refused fight costs none.
        if (call.Refusal != null) return;
        if (!isPaid) own.Tickets--;

        var battle = new BattleReport(FightType.GuildTournament, TournamentFloors.GetArea(own.Level));
        var (me, monster) = (Duelist.Of(hero), GetMonster(hero, own.Level));
        monster.Element = GetElement(own.Level);
        // The dish of the day helps only a hero who has a snack of his own left.
        if (own.Eaten.Amount > 0)
        {
            SnackEffects.Apply(own.Snack, own.SnackPower, me);
            SnackEffects.Apply(GetDish(call.Now), GetDishPower(call.Now), me);
        }
        // Reckoned before the fight, because a victory moves the hero to the next floor and Digest
        // may use up the chocolate coin. Both would change the result.
        long silver = GetSilver(hero);
        bool won = battle.Fight(me, monster, call.Chance) == me;
        if (won)
        {
            // The text, the points and the metal belong to the floor just won, so all of them have
            // to come before Level is raised below. A victory also puts off the next fall; a
            // defeat does not.
            battle.Prize = $"gtreward:{DescribeReward(hero)}";
            own.Points += GetPoints(own.Level);
            own.PointsToday += GetPoints(own.Level);
            hero.Gain(Resource.Metal, GetMetal(hero));
            own.BestLevel = Math.Max(own.BestLevel, ++own.Level);
            own.NextFall = GetFall(call.Now);
        }
        // A portion is gone whether the fight was won or lost.
        own.Digest();
        new Reward(Silver: won ? silver : 0).Give(call, battle, won, $"{-monster.Face[0]}");
    }

    private static void FillShop(TournamentRecord own, Random chance)
    {
        for (int offer = 0; offer < TournamentRecord.Offers; offer++)
        {
            bool isEpic = chance.Next(5) == 0;
            // Gives 1 to 14. As the oat bar is exchanged below, the gingerbread heart comes up
            // twice as often as any other.
            var snack = (GuildTournamentSnackType)chance.Next(Snacks) + 1;
            // No grown hero wins a fight by an oat bar.
            if (snack == GuildTournamentSnackType.GranolaBar) snack = GuildTournamentSnackType.GingerBreadHeart;
            // A little more luck decides no fight either, and a little more gold is less than one could win with the tickets.
            int power = (isEpic ? 25 : 10) * snack switch
            {
                GuildTournamentSnackType.FortuneCookie or GuildTournamentSnackType.Spinach or GuildTournamentSnackType.ChocolateCoin => 10,
                _ => 1
            };
            // In order: kind, rarity, cost, portions and power. The upper end of Next is left out,
            // so there are 3 to 5 portions. An epic snack costs 3 instead of 1 and has a power of
            // 25 instead of 10, or 250 instead of 100 for the three kinds above.
            own[offer] = ((long)snack, isEpic ? 1 : 0, isEpic ? 3 : 1, chance.Next(3, 6), power);
        }
    }

    private static void BuySnack(Call call)
    {
        var own = call.Hero.Tournament;
        int offer = call.Number(0, 1, TournamentRecord.Offers) - 1;
        var snack = own[offer];
        // Kind and cost in the request must match the offer, so nobody buys something else than he
        // saw if the shop was filled anew in between.
        call.Need(IsTakingPart(call) && call.Number(1, 1, Snacks) == snack.Type && call.Amount(2) == snack.Cost);
        if (call.Number(3, 1, 2) == (int)GuildTournamentSnackCurrency.Mushrooms) call.Pay(Resource.Mushrooms, snack.Cost);
        else call.Need(own.Tickets >= snack.Cost, "need more tickets");
        if (call.Refusal != null) return;
        if (call.Number(3, 1, 2) == (int)GuildTournamentSnackCurrency.Tickets) own.Tickets -= snack.Cost;
        // Has to come before FillShop, which overwrites the offer that is read here. What was left
        // of an earlier snack is replaced.
        own.Eat(offer);
        FillShop(own, call.Chance);
    }
}
