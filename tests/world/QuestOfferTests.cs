/*
 * Checks the quests on the tavern's board: their numbers must match the helpers that their words
 * name, and the words must not change once the hero has read them. The tests alter the hero
 * directly in the world, have QuestOffers make or update the board, and then poll or log in,
 * because only that brings the change into the client's model. Offers are compared through Tell,
 * which gives the text IDs of a quest. For festivals, OfferBefore stops the clock a minute before
 * midnight, and the test then steps over it.
 */
using System.Globalization;
using VantorGames.World.Features;
using VantorGames.World.Guilds;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>Whatever an offer names as a reason has to be in its numbers.</summary>
public sealed class QuestOfferTests : IDisposable
{
    /// <summary>
    /// The keys are the names used in the test data below, and each action gives the hero one
    /// source of bonuses and nothing else.
    /// </summary>
    private static readonly Dictionary<string, Action<Hero>> Helpers = new()
    {
        ["nobody"] = _ => { },
        ["the guild"] = hero => hero.GroupID = AllGuilds.GetID(5),
        ["the tower"] = hero => hero.Tower.TowerLevel = 40,
        ["a full album"] = hero => hero.Scrapbook = AlbumCounts.Write(AlbumRules.Entries),
        ["runes"] = hero =>
        {
            (hero.Worn(0).AttributTyp[2], hero.Worn(0).AttributValue[2]) = ((long)RuneAttributeType.AdventureGoldBonus, 6);
            (hero.Worn(1).AttributTyp[2], hero.Worn(1).AttributValue[2]) = ((long)RuneAttributeType.AdventureXpBonus, 4);
        },
        ["itchy shoes"] = hero => (hero.Worn(3).EnchantmentTyp, hero.Worn(3).EnchantmentPower) = (41, 10),
        ["a griffin"] = hero => (hero.Mount, hero.MountDurationTo) = (4, long.MaxValue),
    };

    private static readonly int[] Levels = [3, 12, 45, 100];

    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    [Theory]
    [InlineData("nobody", 0, 0, 600)]
    [InlineData("the guild", 81.4, 86, 600)]
    [InlineData("the tower", 0, 40, 600)]
    [InlineData("a full album", 100, 0, 600)]
    [InlineData("runes", 4, 6, 600)]
    [InlineData("itchy shoes", 0, 0, 590)]
    [InlineData("a griffin", 0, 0, 300)]
    public void Who_helps_with_a_quest_is_in_its_numbers(string helper, double experience, double silver, int seconds)
    {
        var (hero, realm) = (_game.World.Realm.Find("Anna")!, _game.World.Realm);
        (hero.GroupID, hero.Tower.TowerLevel, hero.Scrapbook, hero.Mount, hero.MountDurationTo) = (0, 0, 0, 0, 0);
        // Slot 2 is where the runes are written, so it is emptied on all worn items before the
        // helper under test is let in.
        for (int place = 0; place < Hero.Places; place++) hero.Worn(place).AttributTyp[2] = 0;
        // The plain quest holds the numbers before any bonus. Ten million divided by 1e5 is 100,
        // so the results read as percentages: the guild's 81.4 turns experience into 181.4. The
        // 600 seconds become 300 with the griffin and 590 with the shoes.
        new long[] { 600, 10_000_000, 10_000_000 }.CopyTo(hero.PlainQuest(0));
        Helpers[helper](hero);
        // Update works the helper into the offer that is already there, and the second login
        // carries it to the client.
        QuestOffers.Update(hero, realm);
        _game.Enter("Anna", login: 2);

        var (tavern, quest) = (_game.Model.Tavern, _game.Model.Tavern.Quests[0]!);
        Assert.Equal(seconds, quest.Duration);
        // A few silver more or less choose the words.
        Assert.Equal((100 + experience, 100 + silver), (Math.Round(quest.XP / 1e5, 1), Math.Round(quest.Gold / 1e5, 1)));
        // The tavern shows the guild's share in whole percent, so 81.4 is expected as 81.
        if (helper == "the guild")
            Assert.Equal(((long)Math.Round(experience), (long)Math.Round(silver)), (tavern.RewardGuildXPBonus, tavern.RewardGuildGoldBonus));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(10)]
    [InlineData(60)]
    [InlineData(150)]
    public void What_he_has_read_on_the_board_stays_while_he_shops(int level)
    {
        var realm = _game.World.Realm;
        for (int board = 0; board < 20; board++)
        {
            var hero = realm.Find("Anna")!;
            (hero.Level, hero.Mount, hero.Scrapbook) = (level, 0, 10_000);
            QuestOffers.Make(hero, realm);
            _game.Do(new PollRequest());
            string[] read = [.. _game.Model.Tavern.Quests.SelectMany(Tell)];
            // After the first reading the hero gets a mount, one of four in turn, and one more
            // album entry. Both can change the numbers, but the words must stay.
            hero = realm.Find("Anna")!;
            (hero.Mount, hero.MountDurationTo, hero.Scrapbook) = (board % 4 + 1, long.MaxValue, 10_001);
            _game.Do(new PollRequest());
            Assert.Equal(read, _game.Model.Tavern.Quests.SelectMany(Tell));
        }
    }

    [Theory]
    [InlineData("2026-03-17", 45, 1, 1)]
    [InlineData("2026-04-11", 12, 1, 3)]    // some quests of a beginner cannot pay more without another story
    [InlineData("2026-04-11", 45, 3, 3)]
    [InlineData("2026-04-11", 100, 3, 3)]
    [InlineData("2026-04-15", 12, 1, 1)]
    [InlineData("2026-04-15", 100, 1, 1)]
    public void What_was_offered_in_the_evening_is_still_there_when_a_festival_has_begun_or_ended(string midnight, int level, int least, int most)
    {
        Quest[] evening = OfferBefore(midnight, level);
        // The offer was made 60 seconds before midnight, so 120 seconds lead to one minute after
        // it.
        _game.Pass(120);
        _game.Do(new PollRequest());
        // Quests are paired by their place on the board. Silver may follow the festival: with 1
        // and 3 it may be 0.9 to 3.3 times that of the evening, with 3 and 3 only 2.7 to 3.3
        // times.
        foreach (var (before, now) in evening.Zip(_game.Model.Tavern.Quests))
        {
            Assert.Equal((before.Duration, before.Reward), (now!.Duration, now.Reward));
            // A few silver more or less choose the words.
            Assert.InRange((double)now.Gold / before.Gold, 0.9 * least, 1.1 * most);
            Assert.Equal(Tell(before), Tell(now));
        }
    }

    /// <param name="rise">How many times as much there is as was promised.</param>
    [Theory]
    [InlineData("2026-08-08", 3)]
    [InlineData("2026-08-11", 1)]
    public void Whoever_sets_out_right_after_midnight_goes_on_the_quest_that_he_has_read(string midnight, int rise) => Assert.All(Levels, level =>
    {
        // The request counts quests from one and the array from zero, so index 1 here is quest 2
        // below.
        var read = OfferBefore(midnight, level)[1];
        // No poll follows, so the client sets out with the evening's offer still before it.
        _game.Pass(120);
        _game.Do(new PlayerAdventureStartRequest(2, true));
        var quest = _game.Model.Tavern.Quests[1]!;
        Assert.Equal((read.Enemy, read.Location, read.XP, read.Gold), (quest.Enemy, quest.Location, quest.XP, quest.Gold));
        Assert.Equal(Tell(read), Tell(quest));
        // Such attributes keep the hero from losing the fight, as the test is about the pay.
        _game.World.Realm.Find("Anna")!.Attribut.Fill(100_000);
        _game.Pass(quest.Duration);
        _game.Do(new PlayerAdventureFinishedRequest());
        // The quest goes on showing the silver that was read, and the festival is added only in
        // the payment: 1000 promised with a rise of 3 pays 3000.
        Assert.Equal(rise * read.Gold, _game.Model.Battles.CurrentBattle!.Gold);
    });

    [Fact]
    public void No_sentence_comes_again_on_the_next_board_and_no_story_for_twelve()
    {
        var tavern = _game.Model.Tavern;
        string[] told = [], titles = [];
        for (int board = 0; board < 100; board++)
        {
            // The sentences of the last board and of this one are laid together, so a repeat
            // within either board or between them is found.
            AssertDiffer([.. told, .. tavern.Quests.SelectMany(Tell)]);
            Assert.Empty(titles.Intersect(tavern.Quests.Select(quest => Tell(quest)[0])));
            // A new mount and a fuller album change the numbers of the quests that are on offer.
            var hero = _game.World.Realm.Find("Anna")!;
            (hero.Thirst, hero.Level, hero.Scrapbook) = (Thirst.OfDay, board + 1, 10_000 + 20 * board);
            (hero.Mount, hero.MountDurationTo) = (board % 5, long.MaxValue);
            // The poll lets the world work the new mount and album into the open offers, which
            // must still differ from one another afterwards.
            _game.Do(new PollRequest());
            AssertDiffer([.. tavern.Quests.SelectMany(Tell)]);

            int chosen = board % 3;
            told = [.. tavern.Quests.SelectMany(Tell)];
            // Three titles a board make 36 for the last twelve boards. They are added only after
            // the check above, or each board would clash with itself.
            titles = [.. titles.Concat(tavern.Quests.Select(quest => Tell(quest)[0])).TakeLast(36)];
            _game.Do(new PlayerAdventureStartRequest(chosen + 1, true));
            _game.Pass(tavern.Quests[chosen]!.Duration);
            _game.Do(new PlayerAdventureFinishedRequest());
        }

        static void AssertDiffer(string[] texts) => Assert.Equal(texts.Distinct(), texts);
    }

    [Fact]
    public void A_quest_that_was_begun_on_a_day_of_gold_in_an_older_world_pays_what_it_promised()
    {
        long gold = OfferBefore("2026-04-14", level: 45)[1].Gold;
        _game.Do(new PlayerAdventureStartRequest(2, true));
        // The hero is stored after setting out, so the running quest is in his rows. Without the
        // bonus row he is read back as an older world would have kept him, and he takes the place
        // of the one in the realm.
        var (realm, stored) = (_game.World.Realm, _game.World.Realm.Find("Anna")!.Store());
        stored.Rows.Remove("questbonuses");
        var hero = realm.Heroes[realm.Find("Anna")!.PlayerID] = new Hero(stored);
        // From here on only the newly read hero counts, so he is the one to be made strong.
        hero.Attribut.Fill(100_000);
        _game.Pass(hero.QuestDuration[1]);
        _game.Do(new PlayerAdventureFinishedRequest());
        Assert.Equal(gold, _game.Model.Battles.CurrentBattle!.Gold);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>What is on the board a minute before a day begins.</summary>
    private Quest[] OfferBefore(string midnight, int level)
    {
        // A date already past is moved on by 1461 days, which are four years with their leap day,
        // so day and month stay the same. The levels that share one world need this, since each of
        // them crosses the midnight.
        long time = DateTimeOffset.Parse($"{midnight}T00:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds();
        while (time < _game.World.Realm.Now) time += 1461 * 86_400L;
        _game.Pass(time - 60 - _game.World.Realm.Now);
        // The first poll lets the world catch up with the time gone by, before the level is set
        // and a board is made for it. The second one shows that board to the client.
        _game.Do(new PollRequest());
        var hero = _game.World.Realm.Find("Anna")!;
        hero.Level = level;
        QuestOffers.Make(hero, _game.World.Realm);
        _game.Do(new PollRequest());
        return [.. _game.Model.Tavern.Quests!];
    }

    /// <summary>
    /// The title comes first, and the tests rely on that when they take element 0 as the story.
    /// </summary>
    private static string[] Tell(Quest? quest) => [QuestLocaHelper.QuestTitleTextID(quest!), .. QuestLocaHelper.GetSentenceTextIDs(quest!)];
}
