/*
 * Plays the hero Anna through days and weeks in a guild and checks what the simulated crowd does
 * around her. The tests send requests through a PlayedWorld, let its time pass, and then read the
 * client's model, which the answers fill, or the realm behind it. Most of them begin with
 * JoinGuild or found a guild, and then call Return, which lets whole days go by before Anna enters
 * again. The chat history is the main witness: its newest line comes first, and news has the form
 * #kind#time name. xUnit makes a new instance for each test, so worlds and login counts are not
 * shared between tests.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using VantorGames.HarnockAndZindle.MessageModel;
using VantorGames.World.Features;
using VantorGames.World.Guilds;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What the crowd does in the guild of a hero.</summary>
public sealed class GuildLifeTests : IDisposable
{
    private const int Day = 86_400;
    private const int HeroLevel = 60;

    private readonly PlayedWorld _game = new PlayedWorld().Begin();
    /// <summary>
    /// Raised before it is used, so the first Return enters with login 2.
    /// </summary>
    private int _logins = 1;

    private GameModel Model => _game.Model;
    /// <summary>
    /// Looked up at each use, so it shows the guild as the last answer left it. It may be read only
    /// while the hero is in a guild.
    /// </summary>
    private Guild Guild => Model.Guilds.Own!;
    private Realm Realm => _game.World.Realm;
    /// <summary>
    /// The hero of the realm, not of the client's model: what is set here changes the world without
    /// a request.
    /// </summary>
    private Hero Hero => Realm.Find("Anna")!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_guild_fills_by_invitations_and_open_places_and_everybody_knows_who_is_in_it()
    {
        Hero.Level = HeroLevel;
        _game.Do(new GroupFoundRequest("Turnip Friends"));
        Return(days: 3);
        // Without an invitation or an open place nobody has come in three days, and the founder is
        // alone.
        Assert.Equal(1, Guild.RealMembers);

        // Fifteen rounds of two days, each with one open place and one invitation.
        for (int day = 0; day < 30; day += 2)
        {
            _game.Do(new GroupSetJoinSlotRequest(-1, HeroLevel / 2, "  "));
            // The first of the crowd from her own level on who is in no guild. First throws if all
            // 500 are taken.
            int guest = Enumerable.Range(Crowd.FindLevel(HeroLevel), 500).First(number => Realm.Guilds.GetGuildOf(number) == 0);
            _game.Do(new GroupInviteMemberRequest(Crowd.GetID(guest)));
            // RealMembers leaves out those who are only invited, so the difference is arrivals
            // less departures over the two days: two fewer at worst, six more at best.
            long before = Guild.RealMembers;
            Return(days: 2);
            // No more than a few on a day.
            Assert.InRange(Guild.RealMembers - before, -2, 6);
        }
        Assert.InRange(Guild.RealMembers, 10, 45);
        Assert.Equal(HeroLevel, Guild.Leader!.Level);
        Assert.Contains(Model.Messages.MessageList, letter => letter.Subject is "The new one" or "Which spoon is mine?" or "I have packed");

        // The array is complete before the loop sends requests, whose answers may renew the guild.
        // Guests who have not accepted are left out, as they do not yet belong to it.
        var members = Enumerable.Range(0, Guild.SlotCount).Select(place => Guild.Item(place)!).Where(member => member.HasJoined).ToArray();
        foreach (var member in members.Where(member => member.ID != Hero.PlayerID))
        {
            Assert.InRange(member.Level, HeroLevel / 2, 2 * HeroLevel);
            _game.Do(new PlayerGetHallOfFameRequest { Name = member.Name });
            _game.Do(new PlayerLookAtRequest(member.Name));
            _game.Do(new PlayerFriendSetRequest(member.ID, FriendStatus.Friend));
            // The three requests above have filled three separate parts of the model: the ranking,
            // the player's page and the list of friends. They have to agree on guild and level.
            var (rank, player) = (Model.Ranking.Hero.GetRank(member.Name)!, Model.Players.GetPlayer(member.ID)!);
            var friend = Model.Friends.GetFriendByID(member.ID)!;
            Assert.Equal((Guild.Name, Guild.Name, Guild.Name), (rank.GuildName, player.GuildName, friend.Guild));
            Assert.Equal((member.Level, member.Level, member.Level), (rank.Level, player.Character.Level, friend.Level));
        }
    }

    [Fact]
    public void A_guild_of_the_crowd_goes_to_war_in_time_to_take_part_and_its_chat_tells_of_everything()
    {
        JoinGuild();
        HashSet<string> news = [], targets = [], victories = [];
        for (int day = 0; day < 60; day++)
        {
            // With the hour that passes below, a round lasts 25 hours, so she comes an hour later
            // each time and meets the guild at other times of the day.
            Return(days: 1);
            if (Guild.AttackTarget > 0)
            {
                // An attack that she finds on her return is still 5 to 15 minutes away, which
                // leaves her time to join it.
                Assert.InRange(Guild.AttackTime - Realm.Now, 300, 900);
                targets.Add(Guild.AttackTarget == GuildFights.RaidTarget ? "raid" : "war");
                _game.Do(new GroupReadyAttackRequest());
                Assert.True(Guild.OwnMember!.JoinsAttack);
            }
            if (Guild.DefenseTarget > 0) targets.Add("threat");
            // An hour is longer than the 900 seconds allowed above, so the battle is over when the
            // poll asks for news.
            _game.Pass(3600);
            _game.Do(new PollRequest());
            // Splitting "#in#12:00 Anna" at # gives an empty text, "in" and the rest, so place 1
            // is the kind. Sets are used because the history repeats lines from earlier rounds.
            news.UnionWith(Model.Messages.ChatHistory.Where(line => line[0] == '#').Select(line => line.Split('#')[1]));
            victories.UnionWith(Model.Messages.ChatHistory.Where(line => line.StartsWith("#a+#", StringComparison.Ordinal)));
        }
        Assert.Equal(["raid", "threat", "war"], targets.Order());
        // Whoever is near enough to be attacked is worth it.
        Assert.True(victories.Count(line => Read(line.Split('#')[^1]) > 5) > victories.Count * 0.8, string.Join(' ', victories));
        // The first set is what has to occur within the 60 rounds. Further kinds of news are
        // allowed.
        Assert.Superset(new HashSet<string> { "in", "out", "lu", "dg", "r+", "a+", "d+", "f+" }, news);
    }

    [Fact]
    public void The_pet_of_a_guild_grows_while_its_leader_looks_in()
    {
        const int Fortnight = 14;
        Hero.Level = 200;
        _game.Do(new GroupJoinListRequest("en"));
        // Takes a guild that has a pet already. The realm is asked for it by the name in the list.
        _game.Do(new GroupJoinRequest(Model.Guilds.JoinableGuilds.First(guild => Realm.Guilds.Find(guild.Name)!.PetID > 0).Name, "en"));
        int before = Guild.MaxPetLevel;
        Return(Fortnight);
        // At least one level in the fortnight, and no more than one a day.
        Assert.InRange(Guild.MaxPetLevel, before + 1, before + Fortnight);
    }

    [Fact]
    public void The_guild_lives_while_nobody_looks_and_tells_of_it_in_the_order_in_which_it_happened()
    {
        JoinGuild();
        int news = 0, ofArrival = 0;
        for (int day = 0; day < 30; day++)
        {
            // The newest line she has seen. What stands before it in the history is new, and
            // reversing that part gives the order in which it happened.
            string last = Model.Messages.ChatHistory[0];
            Return(days: 1);
            // He was here at noon, and comes back at noon.
            (string Kind, int Minute)[] told = [.. Model.Messages.ChatHistory.TakeWhile(line => line != last).Reverse()
                .Select(line => Regex.Match(line, @"^(?:#(.+?)#)?(\d\d):(\d\d) ")).Where(time => time.Success)
                .Select(time => (time.Groups[1].Value, (Read(time.Groups[2].Value) * 60 + Read(time.Groups[3].Value) + 719) % 1440))];
            // Minutes are counted from 12:01 of the day before: 12:01 is 721 + 719 = 1440, which
            // becomes 0, and 12:00 is 1439. So the afternoon sorts before the next morning.
            // OrderBy is stable, so lines of the same minute do not disturb the comparison.
            Assert.Equal(told.OrderBy(line => line.Minute), told);
            // Whoever gives something, or calls to arms, is there.
            var others = told.Where(line => line.Kind is not ("" or "dg" or "f+"));
            news += others.Count();
            // 1439 is the minute of her return. If much of the news bore it, it would have been
            // made on her arrival and not while she was away.
            ofArrival += others.Count(line => line.Minute == 1439);
        }
        Assert.True(news > 30 && ofArrival < news / 3, $"{ofArrival} of {news}");
    }

    [Fact]
    public void Whoever_comes_back_after_days_is_the_last_news_of_his_guild()
    {
        JoinGuild();
        string name = Guild.Name;
        _game.Do(new GroupRemoveMemberRequest(Hero.PlayerID));
        Return(days: 5);
        _game.Do(new GroupJoinRequest(name, "en"));
        _game.Do(new PollRequest());
        // Her own arrival is the newest line, so nothing from the five days is told after it.
        Assert.Equal("#in#12:00 Anna", Model.Messages.ChatHistory[0]);
        // Battles fought while she was away count as seen once she has joined.
        Assert.Equal(Realm.Guilds.Find(Guild.ID)!.Battles, Hero.SeenBattles);
    }

    [Fact]
    public void Only_who_fights_for_the_guild_is_honoured_for_it()
    {
        JoinGuild();
        // The round in which she stays out comes first, so that no battle of hers can have earned
        // the achievement before it.
        foreach (bool joins in (bool[])[false, true])
        {
            // At least one day passes in each round, and then as many as it takes until she finds
            // an attack declared.
            do Return(days: 1);
            while (Guild.AttackTarget == 0);
            if (joins) _game.Do(new GroupReadyAttackRequest());
            _game.Pass(3600);
            // The battle is fought while the world hears of this, and no poll has come before.
            _game.Do(new GroupGetBattleRequest(true));
            Assert.Equal(joins, AchievementRules.IsDone(Hero, AchievementType.GROUPHOUR));
        }
    }

    [Fact]
    public void What_a_member_does_is_told_in_the_chat_once_it_is_done()
    {
        Hero.Level = HeroLevel;
        Hero.Gain(Resource.Silver, 1_000_000);
        _game.Do(new GroupFoundRequest("Salt & Pepper #1"));
        _game.Do(new GroupInviteMemberRequest(Crowd.GetID(Enumerable.Range(4000, 500).First(number => Realm.Guilds.GetGuildOf(number) == 0))));
        // The guest was invited last and stands in the last place. His ID is read now, because the
        // next request removes him.
        long guest = Enumerable.Range(0, Guild.SlotCount).Select(place => Guild.Item(place)!.ID).Last();
        _game.Do(new GroupRemoveMemberRequest(guest));
        _game.Do(new GroupIncreaseBuildingRequest(default));
        _game.Do(new GroupSkillIncreaseRequest(GroupSkill.Treasure, 0));
        // The same request once more still names level 0, but the skill has risen, so it is
        // refused.
        _game.Refuses(new GroupSkillIncreaseRequest(GroupSkill.Treasure, 0));
        string name = Crowd.GetName(Crowd.GetNumber(guest));
        // Newest first, so the two lines about the guest stand last. The whole history is
        // compared: neither founding the guild nor the refused request may leave a line.
        Assert.Equal([$"#dg#12:00 Anna#{PriceCalculations.CalculateGuildBuildingPrice(1, mushroomMode: false)}", "#dm#12:00 Anna#1",
            $"#ra#12:00 Anna#0#{name}", $"#ra#12:00 Anna#4#{name}"], Model.Messages.ChatHistory);
    }

    /// <summary>
    /// The list has to be asked for before joining, because the guild is taken from the model that
    /// its answer fills.
    /// </summary>
    private void JoinGuild()
    {
        Hero.Level = HeroLevel;
        _game.Do(new GroupJoinListRequest("en"));
        _game.Do(new GroupJoinRequest(Model.Guilds.JoinableGuilds[0].Name, "en"));
    }

    /// <summary>
    /// Whole days keep the time of day, so who was here at 12:00 comes back at 12:00. The time
    /// passes before the entry, whose answer then tells what has happened.
    /// </summary>
    private void Return(int days)
    {
        _game.Pass(days * Day);
        _game.Enter("Anna", ++_logins);
    }

    private static int Read(string number) => int.Parse(number, CultureInfo.InvariantCulture);
}
