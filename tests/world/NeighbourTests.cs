/*
 * Anna, a hero in a local world, meets the neighbours of the crowd, who raid his fortress,
 * challenge him to duels and write to him. Some tests let days go by with Return, which turns the
 * clock and logs in again, and then read what has happened from the hero or from the client's
 * model. The others set up the hero by hand, call FortressAttackRules many times and check how
 * often a raid succeeds, with bounds wide enough for chance. Each test has its own PlayedWorld,
 * and _logins has to keep step with the logins made in it.
 */
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What a hero finds when he has been away.</summary>
public sealed class NeighbourTests : IDisposable
{
    private const int Day = 86_400;

    private readonly PlayedWorld _game = new PlayedWorld().Begin();
    /// <summary>
    /// Begin has already logged in once, so the next login is number 2.
    /// </summary>
    private int _logins = 1;

    private Hero Hero => _game.World.Realm.Find("Anna")!;

    [Fact]
    public void Whoever_attacks_a_half_protected_fortress_gets_half()
    {
        var (hero, realm) = (Hero, _game.World.Realm);
        (hero.Level, hero.BuildingLevel[0]) = (30, 3);
        // One raider is picked for both measurements, so that the two losses differ only by the
        // protection.
        var raider = realm.MeetInCrowd(FortressAttackRules.FindNeighbour(hero, realm));
        long usual = Lose();
        hero.FortressProtectionTimerHalf = realm.Now + Day;
        // This is whole-number division: if the usual loss were 101, half of it would be 50.
        Assert.Equal(usual / 2, Lose());

        long Lose()
        {
            // Defend returns true when the fortress holds. Such a raid says nothing about losses,
            // so the honor is set back to 5000 and another one is fought until the raider wins.
            do hero.FortressHonor = 5000;
            while (FortressAttackRules.Defend(hero, raider, realm.Now, realm));
            return 5000 - hero.FortressHonor;
        }
    }

    [Theory]
    [InlineData(1, 0, false, 0, 0)]     // beginners are left in peace
    [InlineData(30, 0, false, 1, 0)]
    [InlineData(30, 3, false, 1, 1)]
    [InlineData(30, 3, true, 1, 0)]
    public void Each_day_brings_a_duel_and_a_raid_on_an_open_fortress(int level, int fortress, bool isProtected, int duels, int raids)
    {
        var hero = Hero;
        (hero.Level, hero.Honor, hero.FortressHonor, hero.BuildingLevel[0]) = (level, 5000, 5000, fortress);
        // Two days of protection outlast the single day of absence, so no moment is left open for
        // a raid.
        if (isProtected) hero.FortressProtectionTimerFull = _game.World.Realm.Now + 2 * Day;
        // This has to be read before Return, because the login moves LastSeen and the old value is
        // the earliest date a fight may have.
        long left = hero.LastSeen;
        Return(days: 1);
        hero = Hero;
        Assert.Equal((duels, raids), (Count(FightType.PVP), Count(FightType.FortDefend)));
        Assert.All(hero.Fights, fight => Assert.InRange(fight.Date, left, hero.LastSeen));
        // With at most one fight of each type, the balance is 1, -1 or 0, just like the sign of
        // the change in honor. A lost duel that leaves 4900 gives -1 on both sides, and no duel
        // must leave exactly 5000.
        Assert.Equal((Balance(FightType.PVP), Balance(FightType.FortDefend)), (Math.Sign(hero.Honor - 5000), Math.Sign(hero.FortressHonor - 5000)));
        // A login without any time gone by must not bring the same day's fights again.
        Return(days: 0);
        Assert.Equal(duels + raids, Hero.Fights.Count);

        int Count(FightType type) => hero.Fights.Count(fight => fight.Type == type);
        int Balance(FightType type) => hero.Fights.Where(fight => fight.Type == type).Sum(fight => fight.Won ? 1 : -1);
    }

    [Fact]
    public void Letters_come_every_few_days_and_none_twice_in_a_season()
    {
        Hero.Level = 30;
        for (int day = 0; day < 5; day++) Return(days: 1);
        Assert.Equal(3, Read().Length);
        for (int day = 5; day < 60; day++) Return(days: 1);
        string[] subjects = Read();
        // Over 60 days this means a letter every 3.3 to 4.3 days.
        Assert.InRange(subjects.Length, 14, 18);
        // Distinct keeps the order of first appearance, so the two sequences are equal only if no
        // subject repeats.
        Assert.Equal(subjects.Distinct(), subjects);
        foreach (var letter in _game.Model.Messages.MessageList.ToArray())
        {
            _game.Do(new PlayerMessageViewRequest(letter.ID));
            string text = _game.Model.Messages.GetMessageFromID(letter.ID)!.Text;
            Assert.StartsWith("Dear Anna,", text);
            // A brace or an opening monster tag left in the text would be a placeholder that
            // nobody filled in. The letter itself is the failure message.
            Assert.False(text.Contains('{') || text.Contains("[monster"), text);
        }

        string[] Read() => [.. _game.Model.Messages.MessageList.Where(letter => !letter.IsAdminNews).Select(letter => letter.Subject)];
    }

    [Fact]
    public void Whoever_gets_letters_answers_each_by_the_next_day_and_never_in_the_same_words()
    {
        const int Fortnight = 14;
        Hero.Level = 30;
        string friend = Crowd.GetName(2345);
        for (int day = 1; day <= Fortnight; day++)
        {
            // The same words go out each day, so a difference between the answers cannot come from
            // the question.
            _game.Do(new PlayerMessageSendRequest(friend, "The ladder", "It is still here."));
            Return(days: 1);
            Assert.Equal(day, CountAnswers());
        }
        // On a day without a letter to him the friend must stay silent, so the count stays at 14.
        Return(days: 1);
        Assert.Equal(Fortnight, CountAnswers());

        // Only different subjects count, so a repeated answer fails the test just as a missing one
        // does.
        int CountAnswers() =>
            _game.Model.Messages.MessageList.Where(letter => letter.Sender == friend).Select(letter => letter.Subject).Distinct().Count();
    }

    [Fact]
    public void A_fortress_without_archers_holds_now_and_then_and_archers_help()
    {
        const int Raids = 100;
        long neighbours = 150;
        var (hero, realm) = (Hero, _game.World.Realm);
        // Also of somebody who has just built it, and whose neighbours have had theirs for some time.
        foreach (int level in (int[])[OpensAt.Fortress + 1, 60])
        {
            (hero.Level, hero.BuildingLevel[0]) = (level, 4);
            Assert.InRange(Defend(archers: 0), Raids * 2 / 5, Raids * 9 / 10);
        }
        // A large one without archers is an invitation.
        hero.BuildingLevel[0] = 6;
        Assert.InRange(Defend(archers: 0), 0, Raids / 5);
        (hero.Level, hero.BuildingLevel[(int)BuildingType.Fortifications - 1]) = (150, 6);
        // The fortress stays at 6 from above. If two archers hold 30 raids, ten must hold between
        // 31 and 99.
        Assert.InRange(Defend(archers: 10), Defend(archers: 2) + 1, Raids - 1);
        // Also among those who are not half as far as he is.
        neighbours = 70;
        Assert.InRange(Defend(archers: 12), Raids / 2, Raids * 9 / 10);
        // And no wall is safe by its height alone.
        (hero.Level, hero.BuildingLevel[0], hero.BuildingLevel[(int)BuildingType.Fortifications - 1]) = (60, 10, 10);
        Assert.InRange(Defend(archers: 0), Raids / 5, Raids * 4 / 5);

        int Defend(int archers)
        {
            hero.SetUnits(UnitType.Archer, archers);
            return Enumerable.Range(0, Raids).Count(_ =>
            {
                // A raid changes the honor, so it is set anew before each neighbour is looked for.
                // From level 100 on it follows the variable neighbours, which lets a hero of 150
                // be put among those of level 70.
                hero.FortressHonor = hero.Level < 100 ? 100 : Crowd.GetHonor(Crowd.FindLevel(neighbours));
                int rival = FortressAttackRules.FindNeighbour(hero, realm);
                return FortressAttackRules.Defend(hero, realm.MeetInCrowd(rival), date: 0, realm);
            });
        }
    }

    /// <param name="lessons">As many as a smithy gives at that level.</param>
    [Theory]
    [InlineData(120, 7)]
    [InlineData(150, 9)]
    [InlineData(200, 12)]
    public void Well_taught_soldiers_take_most_fortresses_but_not_all_and_without_lessons_some(int level, int lessons)
    {
        const int Neighbours = 200;
        var (hero, realm) = (Hero, _game.World.Realm);
        (hero.Level, hero.FortressHonor) = (level, Crowd.GetHonor(Crowd.FindLevel(level)));
        int beds = FortressWorks.GetBeds(UnitType.Soldier, Crowd.GetFortressSize(level));
        // A fortress counts as takeable when the advised number of soldiers fits into the beds
        // usual at this level. Untaught soldiers should manage 40 to 100 of 200, taught ones 133
        // to 190.
        Assert.InRange(CountTakeable(), Neighbours / 5, Neighbours / 2);
        hero.UnitUpgrade[(int)UnitType.Soldier - 1] = lessons;
        Assert.InRange(CountTakeable(), Neighbours * 2 / 3, Neighbours * 19 / 20);

        int CountTakeable() => Enumerable.Range(0, Neighbours).Count(_ =>
            FortressAttackRules.GetAdvice(hero, realm.MeetInCrowd(FortressAttackRules.FindNeighbour(hero, realm))) <= beds);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(250)]
    public void All_whom_a_fortress_has_beds_for_defend_it_and_a_high_wall_and_lessons_help_them(int level)
    {
        const int Raids = 400;
        var (hero, realm) = (Hero, _game.World.Realm);
        (hero.Level, hero.BuildingLevel[0], hero.FortressHonor) = (level, FortressWorks.TopLevel, 5000);
        hero.SetUnits(UnitType.Archer, FortressWorks.GetBeds(UnitType.Archer, FortressWorks.TopLevel));
        var raider = realm.MeetInCrowd(FortressAttackRules.FindNeighbour(hero, realm));
        // The count without wall and lessons must come first, as both stay once they are set.
        // Afterwards at least 40 more of the 400 raids must be held, but not all of them.
        int plain = CountHeld();
        hero.BuildingLevel[(int)BuildingType.Fortifications - 1] = FortressWorks.TopLevel;
        hero.UnitUpgrade.Fill(25);
        Assert.InRange(CountHeld(), plain + Raids / 10, Raids - 1);

        // The raids were fought in the world behind the client's back, so a poll has to bring them
        // into its log before one can be viewed.
        _game.Do(new PollRequest());
        var fight = _game.Model.CombatLog.GetCombatLogFromIndex(0)!;
        _game.Do(new PlayerCombatLogViewRequest(fight.ID, fight.FightType));
        // And the wall itself.
        Assert.Equal(40 + 1, _game.Model.Battles.CurrentBattle!.FightersRight.Count);

        int CountHeld() => Enumerable.Range(0, Raids).Count(_ => FortressAttackRules.Defend(hero, raider, realm.Now, realm));
    }

    [Fact]
    public void Nobody_of_his_own_guild_attacks_a_hero()
    {
        Hero.Level = 30;
        _game.Do(new GroupFoundRequest("Turnip Friends"));
        // The guild is changed on a copy, which counts only once Keep has handed it back to the
        // realm.
        var guild = _game.World.Realm.Guilds.Find("Turnip Friends")!.Copy();
        for (int place = 0; place < GuildPlaces.Count; place++)
            if (guild.MemberID[place] == GuildPlaces.Open) guild.Remove(place);
        // Most of those who are his equals.
        int middle = ArenaRules.FindEqual(Hero, side: 0, _game.World.Realm);
        // Of any 40 numbers in a row five are divisible by 8, so a few equals stay outside the
        // guild and can still attack.
        for (int number = middle - 20; number < middle + 20; number++)
            if (number % 8 != 0) guild.TryAdd(Crowd.GetID(number), 30, GuildRankType.Member, 0);
        _game.World.Realm.Guilds.Keep(guild);
        for (int day = 1; day <= 10; day++)
        {
            Return(days: 1);
            // The daily duel must still take place, or the test would pass simply because nobody
            // came.
            Assert.Equal(day, Hero.Fights.Count);
            Assert.NotEqual(Hero.GroupID, _game.World.Realm.Guilds.GetGuildOf(Crowd.GetNumber(Hero.Fights[0].Enemy)));
        }
    }

    public void Dispose() => _game.Dispose();

    private void Return(int days)
    {
        // Time goes by before the login, so that the world finds an absence to fill. Zero days
        // make it a plain second login.
        _game.Pass(days * Day);
        _game.Enter("Anna", ++_logins);
    }
}
