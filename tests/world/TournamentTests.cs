/*
 * Plays the guild tournament through client requests in a PlayedWorld: joining, fights, snacks,
 * chests, final rewards, cups and what becomes of them when heroes change guilds. Most tests start
 * a grown hero, call WaitForTournament, join, and then move the clock with Pass. Where a state
 * would take long to reach, they write it straight into the hero or the result in
 * game.World.Realm. Others leave the client out and let duels or SnackEffects run directly on made
 * heroes.
 */
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.World.Fights;
using VantorGames.World.Players;
using VantorGames.World.Tournament;

namespace VantorGames.World.Tests;

public sealed class TournamentTests
{
    private const int Day = 86_400;

    [Fact]
    public void A_member_fights_floor_by_floor_claims_chests_and_in_the_end_the_reward_of_his_guild()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var tournament = game.Model.GuildTournament;
        // He has not joined yet, so the fight must be refused.
        game.Refuses(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        game.Refuses(new GroupTournamentJoinRequest());
        for (int ticket = 0; ticket < GuildTournament.MaxTicketAmount; ticket++)
            game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        // Level and tickets are checked together: the tickets are used up and the fights have
        // carried him to floor 11.
        Assert.Equal((11, 0), (tournament.Level, tournament.Tickets));
        game.Refuses(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        // Without tickets a mushroom still pays for a fight.
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.Mushroom));
        // Type and cost are sent back as the client was offered them, with the same index 1 for
        // the place in the shop.
        var snack = tournament.SnackPurchaseData[1];
        game.Do(new GroupTournamentShopBuyRequest(1, snack.Snack.Type, snack.Cost, GuildTournamentSnackCurrency.Mushrooms));
        Assert.Equal(snack.Snack, tournament.ActiveSnack);

        game.Do(new GroupTournamentClaimDailyRequest());
        Assert.False(tournament.CanClaimDailyReward);
        game.Refuses(new GroupTournamentClaimDailyRequest());
        // The members' list is asked for first, so that his own entry there can be compared with
        // the points he sees himself.
        game.Do(new GroupTournamentRankingOwnGroupRequest());
        Assert.Equal(tournament.Points, tournament.GetMember(game.Model.Players.Own.ID)?.Points);

        // One minute past the end, so that the tournament is surely over when the final reward is
        // asked for.
        game.Pass(tournament.SecondsLeft + 60);
        game.Do(new GroupTournamentPreviewRequest());
        game.Do(new GroupTournamentRankingAllGroupsRequest { Rank = 1, LowerRanks = 10 });
        Assert.True(tournament.CanClaimFinalReward);
        game.Do(new GroupTournamentClaimRequest());
        Assert.True(tournament.IsFinalRewardClaimed);
        game.Refuses(new GroupTournamentClaimRequest());
    }

    [Fact]
    public void Every_snack_is_worth_its_tickets()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        // Given in the realm, to pay for the hundred rerolls below.
        game.World.Realm.Find("Anna")!.Gain(Resource.Mushrooms, 1000);
        // A set, so that an offer seen on many visits is tried in the duels only once per type and
        // power.
        HashSet<(GuildTournamentSnackType Type, int Power)> fare = [];
        for (int visit = 0; visit < 100; visit++)
        {
            game.Do(new GroupTournamentShopRerollRequest());
            foreach (var offer in game.Model.GuildTournament.SnackPurchaseData)
            {
                fare.Add((offer.Snack.Type, (int)offer.Snack.Power));
                // It brings more gold than the fights for the same tickets.
                if (offer.Snack.Type == GuildTournamentSnackType.ChocolateCoin)
                    Assert.True(offer.Snack.Amount * offer.Snack.Power > 100 * offer.Cost, $"{offer}");
            }
        }
        // The same fights without a snack give the measure. A snack must win over 2 percent more:
        // with 500 plain victories, 511 would be the least.
        int plain = CountVictories(GuildTournamentSnackType.Invalid, power: 0);
        Assert.Contains(fare, snack => snack.Type == GuildTournamentSnackType.ChocolateCoin);
        Assert.All(fare.Where(snack => snack.Type != GuildTournamentSnackType.ChocolateCoin),
            snack => Assert.True(CountVictories(snack.Type, snack.Power) > 1.02 * plain, $"{snack}"));

        // Fights 180 duels with each class on floors 30 to 59, six to a floor. Hero, monster's
        // element and the seed of each duel depend only on the class and the fight's number, so
        // two counts differ by nothing but the snack.
        static int CountVictories(GuildTournamentSnackType snack, int power)
        {
            int won = 0;
            foreach (var type in Enum.GetValues<Class>()[1..])
            {
                var hero = new Hero { Class = type, Level = 60 };
                Beginnings.Raise(hero, new Random(1), 1);
                for (int fight = 0; fight < 180; fight++)
                {
                    // The duelist is made anew for each fight because Apply changes it, and
                    // effects must not pile up.
                    var (me, monster) = (Duelist.Of(hero), TournamentRules.GetMonster(hero, floor: 30 + fight / 6));
                    monster.Element = (ElementalType)(fight % 4);
                    // Must come before the duel, which is decided with the numbers as they are
                    // then.
                    SnackEffects.Apply(snack, power, me);
                    if (new Duel(me, monster, new Random(fight)).Winner == me) won++;
                }
            }
            return won;
        }
    }

    [Fact]
    public void Whoever_only_fetches_the_final_reward_gets_no_chests()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        WaitForTournament(game);
        // He lets the tournament end without having joined or fought.
        game.Pass(game.Model.GuildTournament.SecondsLeft + 60);
        game.Do(new GroupTournamentClaimRequest());
        Assert.False(game.Model.GuildTournament.CanClaimDailyRewardYesterday);
        game.Refuses(new GroupTournamentClaimDailyYesterdayRequest());
    }

    [Fact]
    public void Each_prize_shines_behind_the_portrait_for_its_own_sixty_days()
    {
        // Two claims at different times give two prizes that overlap. The four checks then stand a
        // minute before the end of each and exactly at it, which shows that the prize is gone in
        // the very second when its time is up.
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        Claim(rank: 1);
        long gold = game.World.Realm.Now;
        Claim(rank: 10);
        long bronze = game.World.Realm.Now;
        // The calls to Shine must go forward in time, since each passes only the difference to the
        // present.
        Assert.Equal((true, true), Shine(gold + GuildTournament.PortraitRewardDuration * Day - 60));
        Assert.Equal((false, true), Shine(gold + GuildTournament.PortraitRewardDuration * Day));
        Assert.Equal((false, true), Shine(bronze + GuildTournament.PortraitRewardDuration * Day - 60));
        Assert.Equal((false, false), Shine(bronze + GuildTournament.PortraitRewardDuration * Day));

        // Waits for a tournament, lets it end and claims the reward after putting the own guild at
        // the wanted rank.
        void Claim(int rank)
        {
            WaitForTournament(game);
            game.Pass(game.Model.GuildTournament.SecondsLeft + 60);
            game.Do(new PollRequest());
            // The swap below writes into this array, so it reaches the claim only because
            // GetResult hands out the array that the realm goes on using.
            long[] guilds = game.World.Realm.Tournaments.GetResult(game.World.Realm)!.Guilds;
            int own = Array.IndexOf(guilds, game.Model.Guilds.Own!.ID);
            (guilds[own], guilds[rank - 1]) = (guilds[rank - 1], guilds[own]);
            game.Do(new GroupTournamentClaimRequest());
        }

        (bool Gold, bool Bronze) Shine(long time)
        {
            // The poll after it brings the client the flags of the new time.
            game.Pass(time - game.World.Realm.Now);
            game.Do(new PollRequest());
            var flags = game.Model.Players.Own.SpecialFlags;
            return (flags.HasFlag(PlayerSpecialFlags.GuildTournamentGold), flags.HasFlag(PlayerSpecialFlags.GuildTournamentBronze));
        }
    }

    [Theory]
    [InlineData(45, 0.8)]
    [InlineData(140, 1.5)]
    public void The_first_days_are_won_by_everybody_and_the_last_by_nobody_without_a_snack(int level, double skill)
    {
        // The range leaves out the first value of the enum, and each remaining class is tested by
        // itself, so a weak one cannot hide behind the others.
        Assert.All(Enum.GetValues<Class>()[1..], type =>
        {
            var hero = new Hero { Class = type, Level = level };
            Beginnings.Raise(hero, new Random(1), skill);
            Assert.InRange(CountVictories(hero, floor: 10), 18, 20);
            Assert.InRange(CountVictories(hero, floor: 75), 0, 5);
        });

        // Twenty duels with seeds 0 to 19. The pattern with var always matches and only gives the
        // new duelist a name, so that the winner can be compared with it.
        static int CountVictories(Hero hero, long floor) => Enumerable.Range(0, 20).Count(fight =>
            Duelist.Of(hero) is var me && new Duel(me, TournamentRules.GetMonster(hero, floor), new Random(fight)).Winner == me);
    }

    [Fact]
    public void A_floor_a_day_keeps_a_hero_where_he_is_whatever_the_hour_and_a_day_without_any_does_not()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var tournament = game.Model.GuildTournament;
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        // Set high enough that there are floors to lose.
        game.World.Realm.Find("Anna")!.Tournament.Level = 25;
        PassUntil(hour: 8);
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        PassUntil(hour: 23);
        // 22 o'clock lies behind 23, so this is the next day. The two fights are 38 hours apart,
        // yet neither day is without one, and so he stands on 27.
        PassUntil(hour: 22);
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        Assert.Equal(27, tournament.Level);
        PassUntil(hour: 21);
        // Now 46 hours have gone by since the last fight, and the day between had none. This costs
        // him DelevelAmount once.
        PassUntil(hour: 20);
        game.Do(new PollRequest());
        Assert.Equal(27 - GuildTournament.DelevelAmount, tournament.Level);

        // Passes the time to the next such hour, less than a day. From 23 to 22 it is (79,200 -
        // 82,800 + 86,400) % 86,400 = 82,800 seconds, or 23 hours; at the very hour it is 0.
        void PassUntil(int hour) => game.Pass((hour * 3600 - game.World.Realm.Now % Day + Day) % Day);
    }

    [Fact]
    public void The_chests_of_yesterday_are_those_of_the_guild_that_the_hero_was_in()
    {
        // Bert's guild is the one both heroes fight for. Later he founds another and Anna comes
        // back to the old one, and both must still get the chests they were promised.
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin("Bert");
        string guild = game.Model.Guilds.Own!.Name;
        game.Begin("Anna");
        game.Do(new GroupJoinRequest(guild, "en"));
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        game.Enter("Bert", login: 2);
        game.Do(new GroupTournamentJoinRequest());
        game.Pass(Day);
        game.Do(new PollRequest());
        // This object is kept across the login of Anna below, so the test relies on Enter filling
        // the same one again.
        var tournament = game.Model.GuildTournament;
        var promised = tournament.DailyRewardYesterday;
        Assert.True(tournament.CanClaimDailyRewardYesterday);
        // Bert sends these requests, so he has to be the last to go; the reversal does that as
        // long as he heads the list. Reverse also reads all members before the first is removed.
        foreach (long member in game.World.Realm.Guilds.GetMembers(game.Model.Guilds.Own!.ID).Reverse())
            game.Do(new GroupRemoveMemberRequest(member));
        game.Do(new GroupFoundRequest("Turnip Friends"));
        Claim();
        game.Enter("Anna", login: 2);
        game.Do(new GroupJoinRequest(guild, "en"));
        Claim();

        void Claim()
        {
            // Still true after the change of guild, and false once claimed, so the chests cannot
            // be had twice.
            Assert.True(tournament.CanClaimDailyRewardYesterday);
            game.Do(new GroupTournamentClaimDailyYesterdayRequest());
            Assert.Equal(promised, tournament.DailyRewardClaimed);
            Assert.False(tournament.CanClaimDailyRewardYesterday);
        }
    }

    [Theory]
    [InlineData("nobody is left in his guild")]
    [InlineData("he leaves")]
    [InlineData("he joins another")]
    [InlineData("he dissolves his guild and founds another")]
    [InlineData("the best member is gone for good")]
    [InlineData("he grows")]
    public void Place_and_reward_stay_the_same_when_after_the_end(string happens)
    {
        // An empty text matches no case in Happen, so the first play is the undisturbed one. Both
        // are played from the start in worlds of their own and compared as text.
        Assert.Equal(Play(""), Play(happens));

        static string Play(string happens)
        {
            using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
            string guild = game.Model.Guilds.Own!.Name;
            game.Begin("Bert");
            game.Do(new GroupJoinRequest(guild, "en"));
            WaitForTournament(game);
            game.Do(new GroupTournamentJoinRequest());
            // Makes Bert the best member by far, so that his leaving would show in the guild's
            // points if they were counted again.
            game.World.Realm.Find("Bert")!.Tournament.Points = 5000;
            game.Enter("Anna", login: 2);
            game.Pass(game.Model.GuildTournament.SecondsLeft + 60);
            // It must happen after the end and before the client asks for anything, or the old
            // result might already be known to it.
            Happen(game, happens);
            game.Do(new GroupTournamentPreviewRequest());
            game.Do(new GroupTournamentRankingOwnGroupRequest());
            var tournament = game.Model.GuildTournament;
            // Bert is left out because in some cases he is gone, and the two texts could not be
            // equal then.
            string members = string.Join(' ', tournament.OwnGuildMembers.Where(member => member.Name != "Bert").Select(member => member.Points));
            game.Do(new GroupTournamentClaimRequest());
            game.Do(new GroupTournamentRankingAllGroupsRequest { Rank = tournament.Rank, LowerRanks = 10 });
            // Besides checking that the guild is listed at its rank, this makes sure that entry is
            // not null below.
            Assert.True(game.Model.Ranking.GuildTournament.TryGetRank(tournament.Rank, null, out var entry));
            return $"{entry!.GuildName}, {entry.Points}, {tournament.Rank}: {string.Join(", ", tournament.ReceivedRewards)}; {members}";
        }
    }

    private static void Happen(PlayedWorld game, string what)
    {
        // Read before anything happens, because the requests below change which guild is his. The
        // old ID is still needed to find another one to join.
        var (own, guild, realm) = (game.Model.Players.Own.ID, game.Model.Guilds.Own!, game.World.Realm);
        switch (what)
        {
            case "nobody is left in his guild":
                // ToArray takes the list before the first removal, so that the loop does not run
                // over a list that is shrinking.
                foreach (long member in realm.Guilds.GetMembers(guild.ID).Where(id => id != own).ToArray())
                    game.Do(new GroupRemoveMemberRequest(member));
                break;
            case "he leaves":
                game.Do(new GroupRemoveMemberRequest(own));
                break;
            case "he joins another":
                game.Do(new GroupRemoveMemberRequest(own));
                game.Do(new GroupJoinListRequest("en"));
                game.Do(new GroupJoinRequest(game.Model.Guilds.JoinableGuilds.First(other => other.ID != guild.ID).Name, "en"));
                break;
            case "he dissolves his guild and founds another":
                game.Do(new GroupDestroyRequest(guild.ID));
                game.Do(new GroupFoundRequest("Turnip Friends"));
                break;
            case "the best member is gone for good":
                game.Delete("Bert", login: 2);
                break;
            case "he grows":
                // Sent while he still has his old level, so that the world has been asked once
                // between the end and the growth.
                game.Do(new PollRequest());
                realm.Find("Anna")!.Level += 30;
                break;
        }
    }

    [Fact]
    public void A_fight_that_was_kept_still_tells_what_it_has_brought()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        game.Do(new PlayerLastFightStoreRequest());
        // A copy, since the next fight brings new rewards into the model.
        GuildTournamentReward[] brought = [.. game.Model.GuildTournament.ReceivedRewards];
        // A much higher floor makes the second fight bring something else. NotEqual below confirms
        // it; otherwise the last comparison would hold even if the kept fight told nothing.
        game.World.Realm.Find("Anna")!.Tournament.Level = 20;
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        Assert.NotEqual(brought, game.Model.GuildTournament.ReceivedRewards);
        game.Do(new PlayerCombatLogViewRequest(game.Model.CombatLog.GetCombatLogFromIndex(0)!.ID, FightType.GuildTournament));
        Assert.Equal(brought, game.Model.GuildTournament.ReceivedRewards);
    }

    [Fact]
    public void The_first_ten_guilds_have_their_cups_until_the_next_tournament()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        WaitForTournament(game);
        game.Pass(game.Model.GuildTournament.SecondsLeft + 60);
        // Rank 1 has 64, ranks 2 and 3 have 128, ranks 4 to 10 have 256, and rank 11 has none.
        Assert.Equal([64, 128, 128, 256, 256, 256, 256, 256, 256, 256, 0], GetCups());
        Assert.Equal(GuildSpecialFlags.GuildTournamentGold, game.Model.Guilds.Own!.SpecialFlags);
        // The cup belongs to the guild and its result, so losing the other members afterwards must
        // not take it away.
        Happen(game, "nobody is left in his guild");
        Assert.Equal(GuildSpecialFlags.GuildTournamentGold, game.Model.Guilds.Own!.SpecialFlags);
        game.Pass(3 * Day);
        WaitForTournament(game);
        // The cup goes as soon as the next tournament is running, not only when that one has a
        // winner.
        Assert.Equal(GuildSpecialFlags.None, game.Model.Guilds.Own!.SpecialFlags);
        game.Pass(game.Model.GuildTournament.SecondsLeft + 60);
        Assert.Equal([64, 128, 128, 256, 256, 256, 256, 256, 256, 256, 0], GetCups());
        Assert.Equal(GuildSpecialFlags.None, game.Model.Guilds.Own!.SpecialFlags);

        // Runs only while it is enumerated: the ranking is asked for first, since the names come
        // from it, and then each guild is looked at to learn its flags.
        IEnumerable<int> GetCups()
        {
            game.Do(new GroupTournamentRankingAllGroupsRequest { Rank = 1, LowerRanks = 10 });
            foreach (int rank in Enumerable.Range(1, 11))
            {
                string name = game.Model.Ranking.GuildTournament.GetRank(rank)!.GuildName;
                game.Do(new GroupLookAtRequest(name));
                yield return (int)game.Model.Guilds.GetGuild(name)!.SpecialFlags;
            }
        }
    }

    [Fact]
    public void Whoever_is_thrown_out_takes_his_points_along_and_twelve_hours_later_they_count_for_his_next_guild()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin("Bert");
        string guild = game.Model.Guilds.Own!.Name;
        game.Begin("Anna");
        game.Do(new GroupJoinRequest(guild, "en"));
        WaitForTournament(game);
        game.Do(new GroupTournamentJoinRequest());
        game.Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
        // The points are kept as a number because the model will show Bert's tournament after the
        // next login.
        var (tournament, anna, points) = (game.Model.GuildTournament, game.Model.Players.Own.ID, game.Model.GuildTournament.Points);

        game.Enter("Bert", login: 2);
        long before = GetOwnGuildPoints();
        game.Do(new GroupRemoveMemberRequest(anna));
        Assert.Equal(before - points, GetOwnGuildPoints());

        game.Enter("Anna", login: 2);
        Assert.Contains(game.Model.Messages.MessageList, letter => (letter.Sender, letter.Subject) == ("Bert", "1"));
        game.FoundClosedGuild("Turnip Friends");
        // The tuple is read from left to right, and only its last part sends a request. Her own
        // points are there at once, while the new guild still has none.
        Assert.Equal((points, 0, 0), (tournament.Points, tournament.DailyGroupPoints, GetOwnGuildPoints()));
        game.Pass(12 * 3600);
        Assert.Equal(points, GetOwnGuildPoints());

        // Asks anew each time and answers for the guild of whoever is logged in: Bert's at first,
        // later Anna's.
        long GetOwnGuildPoints()
        {
            game.Do(new GroupTournamentRankingOwnGroupRequest());
            return tournament.OwnGuildPoints;
        }
    }

    [Theory]
    [InlineData(GuildTournamentSnackType.BeerBiscuits, "120/100/100/100/100 1000 100 30 0/50/0 70/0/0")]
    [InlineData(GuildTournamentSnackType.GranolaBar, "100/120/120/100/100 1000 100 30 0/50/0 70/0/0")]
    [InlineData(GuildTournamentSnackType.GingerBreadHeart, "100/100/100/120/100 1200 100 30 0/50/0 70/0/0")]
    [InlineData(GuildTournamentSnackType.ProteinShake, "100/100/100/100/100 1000 120 30 0/50/0 70/0/0")]
    [InlineData(GuildTournamentSnackType.MintGum, "100/100/100/100/100 1000 100 30 0/50/0 70/20/20")]
    [InlineData(GuildTournamentSnackType.ChiliIce, "100/100/100/100/100 1000 100 30 0/50/0 75/20/0")]
    [InlineData(GuildTournamentSnackType.ChocoChillis, "100/100/100/100/100 1000 100 30 60/0/0 70/0/0")]
    public void A_snack_does_what_it_promises(GuildTournamentSnackType snack, string numbers)
    {
        // With no snack the text would be 100/100/100/100/100 1000 100 30 0/50/0 70/0/0, so each
        // row shows what its snack changes. At power 20 ChiliIce lifts the resistance of 70 only
        // to 75 but the 0 to 20, and ChocoChillis puts 60 of the first element in place of the
        // weapon's 50 of the second.
        var hero = new Duelist
        {
            ID = 1, Level = 10, Class = Class.Warrior, Attributes = [100, 100, 100, 100, 100],
            MaxLife = 1000, Life = 1000, DamageMin = 50, DamageMax = 100, Protection = 30,
            Powers = new(Damage: [0, 50, 0], OtherHand: [0, 0, 0], Resistance: [70, 0, 0]),
        };
        SnackEffects.Apply(snack, power: 20, hero);
        Assert.Equal(numbers, $"{string.Join('/', hero.Attributes)} {hero.Life} {hero.DamageMax} {hero.Protection} "
            + $"{string.Join('/', hero.Powers.Damage)} {string.Join('/', hero.Powers.Resistance)}");
    }

    /// <summary>
    /// Passes whole days until a tournament is running with at least a day left, so that a test can
    /// join and fight before it ends. If that is so already, no time passes. The poll is needed
    /// because the loop looks at the client's model, which learns of the new day only by asking.
    /// </summary>
    private static void WaitForTournament(PlayedWorld game)
    {
        while (game.Model.GuildTournament is not { IsActive: true, SecondsLeft: >= Day })
        {
            game.Pass(Day);
            game.Do(new PollRequest());
        }
    }
}
