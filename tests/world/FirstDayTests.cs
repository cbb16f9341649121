/*
 * Plays the early life of a hero through the same requests a client would send. A test builds a
 * PlayedWorld, usually calls Begin, sends requests with Do or Refuses and moves the clock with
 * Pass. It then reads the client's view in game.Model or the hero held by game.World.Realm.
 * Changes made directly to a hero reach the model only with a later request, often a PollRequest.
 * Tests that close a world and open it again share a KeptWorld, which must outlive the games
 * played on its settings.
 */
using System.Globalization;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class FirstDayTests
{
    [Fact]
    public void A_closed_dungeon_is_closed_in_Sweden_too()
    {
        var culture = CultureInfo.CurrentCulture;
        // Swedish culture data can write the minus sign as U+2212 instead of the ASCII hyphen, so
        // a number written or parsed with the current culture may differ from the invariant form.
        // This has to be set before Begin, or the opening exchange would run under the old
        // culture.
        CultureInfo.CurrentCulture = new CultureInfo("sv-SE");
        try
        {
            using var game = new PlayedWorld().Begin();
            Assert.Equal(DungeonKeys.Closed, game.Model.Dungeons.DungeonProgressLight.GetValueOrDefault(DungeonType.Hell));
        }
        finally
        {
            // Restored even when the assertion throws, so that tests which run later do not
            // inherit Swedish formatting.
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Fact]
    public void The_last_of_all_colours_and_cuts_of_hair_is_welcome()
    {
        using var game = new PlayedWorld();
        var face = new FaceData { HairColor = 10, Hair = 13, Brows = 10, Beard = 10 };
        // No assertion follows, so the test rests on Do failing when the request is turned down.
        game.Do(new AccountCreateRequest("Otto", "pineapple7", "", Gender.Male, Race.Human, Class.Warrior, face, 0, "", "en"));
    }

    [Fact]
    public void The_news_of_the_post_come_once_and_a_level_after_the_dungeons()
    {
        // One level short, so the first gain below lands exactly on the level where dungeons open.
        var hero = new Hero { Level = OpensAt.Dungeons - 1 };
        int[] letters = new int[4];
        // The loop variable is a reference into the array, so assigning to it stores the count for
        // that step.
        foreach (ref int count in letters.AsSpan())
        {
            // Gives just the experience that is still missing, which makes one turn one level.
            Growth.GainExp(hero, hero.ExpNext - hero.Exp);
            count = hero.Letters.Count;
        }
        // The first turn reaches the dungeon level without a letter, the second brings the letter,
        // and two more levels add none.
        Assert.Equal([0, 1, 1, 1], letters);
    }

    [Fact]
    public void A_hero_quests_fights_grows_and_is_still_there_tomorrow()
    {
        // Declared before the games, so the folder is deleted only after they have been disposed.
        using var kept = new KeptWorld();
        var (settings, file) = (kept.Settings, kept.File);
        long coins;
        using (var game = new PlayedWorld(settings).Begin())
        {
            // The world is still open here, so the hero must reach the file without help from
            // Dispose. Existence is checked first because reading a missing file throws.
            Assert.True(SpinWait.SpinUntil(() => File.Exists(file) && File.ReadAllText(file).Contains("Anna"), TimeSpan.FromMinutes(5)),
                "Whoever is killed in the first minute is lost.");
            var (own, tavern) = (game.Model.Players.Own, game.Model.Tavern);
            Assert.Equal(("Anna", 1, Class.Warrior), (own.Name, own.Character.Level, own.Character.Class));
            for (int quests = 0; own.Character.Level < 3; quests++)
            {
                Assert.True(quests < 10, "Nobody grows this slowly.");
                long before = game.Model.Ressources.Coins;
                game.Do(new PlayerAdventureStartRequest(1, false));
                Assert.Equal(AdventureState.Journey, game.Model.GameStateMachine.AdventureState);
                // No time has passed since the start, so finishing must be refused; only after the
                // full duration does the same request succeed.
                game.Refuses(new PlayerAdventureFinishedRequest());
                // The request counts quests from 1 and the list from 0, so quest 1 is Quests[0].
                game.Pass(tavern.Quests[0].Duration);
                game.Do(new PlayerAdventureFinishedRequest());
                var battle = game.Model.Battles.CurrentBattle!;
                Assert.Equal(battle.Won, battle.LastFight!.WinnerID == own.ID);
                // Holds for lost fights as well: whatever gold the battle reports is exactly what
                // the purse gains.
                Assert.Equal(before + battle.Gold, game.Model.Ressources.Coins);
                Assert.Equal(AdventureState.None, game.Model.GameStateMachine.AdventureState);
            }
            // Read before the world closes, to be compared with what the next one loads from the
            // file.
            coins = game.Model.Ressources.Coins;
        }
        // The same settings lead to the same store. Begin is left out, since Anna has to come from
        // the file.
        using (var game = new PlayedWorld(settings))
        {
            game.Pass(86_400);
            game.Enter("Anna", login: 2);
            Assert.Equal((3, coins, 6000), (game.Model.Players.Own.Character.Level, game.Model.Ressources.Coins, game.Model.Tavern.AdventureTime));
        }
    }

    [Fact]
    public void The_weapons_of_an_older_world_are_sharpened_once()
    {
        using var kept = new KeptWorld();
        var (settings, file) = (kept.Settings, kept.File);
        int damage;
        using (var game = new PlayedWorld(settings).Begin())
        {
            damage = game.Model.Players.Own.Stats.DamageMax;
            // A weapon that is promised but not yet worn, so that the test covers stored things as
            // well as worn ones.
            game.World.Realm.Find("Anna")!.Legendary.Promise([new Slot { Type = ItemType.Weapon, DamageMax = 7 }]);
        }
        // Turns the saved world into one whose weapons still count as blunt. The game above is
        // already disposed, so it cannot write over the edit.
        File.WriteAllText(file, File.ReadAllText(file).Replace("\"HasSharpWeapons\":true", "\"HasSharpWeapons\":false"));
        // The first load has to double the damage and the second has to leave it alone: 7 becomes
        // 14 and stays 14, where a repeated sharpening would give 28.
        for (int login = 2; login <= 3; login++)
        {
            using var game = new PlayedWorld(settings);
            game.Enter("Anna", login);
            Assert.Equal(2 * damage, game.Model.Players.Own.Stats.DamageMax);
            var hero = game.World.Realm.Find("Anna")!;
            // Things without damage are filtered out, which leaves the promised weapon alone.
            Assert.Equal([14], hero.Legendary.GetThings().Select(thing => thing.DamageMax).Where(most => most > 0));
            Assert.Equal(14, hero.Waiting(0).DamageMax);
        }
    }

    [Fact]
    public void The_cat_has_a_task_as_soon_as_somebody_is_old_enough()
    {
        using var game = new PlayedWorld().Begin();
        // The steps build on each other: no task one level early, a task on the opening level,
        // still a task when it is fulfilled but not collected, and none after collecting, even
        // with another level gained.
        Assert.False(HasTask(hero => hero.Level = OpensAt.DailyQuest - 1));
        Assert.True(HasTask(hero => hero.Level++));
        Assert.True(HasTask(hero => hero.DailyQuestCounter = hero.DailyQuestTarget));
        game.Do(new PlayerCollectDailyQuestRequest());
        Assert.False(HasTask(hero => hero.Level++));

        bool HasTask(Action<Hero> after)
        {
            // Looks the hero up at each call, so the change reaches the one the realm holds at
            // that moment. The poll then carries it to the model.
            after(game.World.Realm.Find("Anna")!);
            game.Do(new PollRequest());
            return game.Model.Tavern.DailyQuestType > 0;
        }
    }

    [Fact]
    public void Tips_that_were_read_before_the_last_answer_came_stay_read_until_all_are_wanted_again()
    {
        using var game = new PlayedWorld().Begin();
        // Bits are added to those already known: 001 and then 010 give 011. Sending 0 clears them
        // all instead of adding nothing.
        foreach (var (sent, known) in ((int, long)[])[(0b001, 0b001), (0b010, 0b011), (0, 0)])
        {
            game.Do(new PlayerTutorialStatusRequest(sent));
            Assert.Equal(known, game.Model.Tutorial.Status);
        }
    }

    [Fact]
    public void Whoever_is_old_enough_for_the_egg_hunt_while_it_is_on_has_tasks_at_once()
    {
        using var game = new PlayedWorld().Begin();
        // Pass takes seconds, so the distance from the world's present to the wanted instant puts
        // the clock exactly there.
        game.Pass(DateTimeOffset.Parse("2026-04-10T12:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds() - game.World.Realm.Now);
        game.World.Realm.Find("Anna")!.Level = OpensAt.Pets - 1;
        game.Do(new PollRequest());
        Assert.False(game.Model.RewardTrack.HasTasks());
        var hero = game.World.Realm.Find("Anna")!;
        // A whole level's worth of experience is enough, however much the hero already has.
        Growth.GainExp(hero, Growth.ExpNext(hero.Level));
        game.Do(new PollRequest());
        Assert.True(game.Model.RewardTrack.HasTasks());
        // Copied before the next poll, to show that a second poll does not draw the goals anew.
        long[] needed = [.. game.World.Realm.Find("Anna")!.TrackNeeded];
        game.Do(new PollRequest());
        Assert.Equal(needed, game.World.Realm.Find("Anna")!.TrackNeeded.ToArray());
    }

    [Fact]
    public void Nobody_below_the_grown_level_is_asked_to_drink_or_to_stand_guard()
    {
        using var game = new PlayedWorld().Begin();
        var asked = new HashSet<RewardTrackTaskType>();
        game.Pass(DateTimeOffset.Parse("2026-06-01T12:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds() - game.World.Realm.Now);
        for (int day = 0; day < 20; day++)
        {
            // Set again before each day passes, so that tasks are drawn for a hero just below the
            // limit.
            game.World.Realm.Find("Anna")!.Level = Growth.GrownLevel - 1;
            game.Pass(86_400);
            game.Do(new PollRequest());
            // The cat's task and those of the reward track use the same numbers, so one set can
            // hold both.
            asked.UnionWith([(RewardTrackTaskType)game.Model.Tavern.DailyQuestType, .. game.Model.RewardTrack.TaskType]);
        }
        // Without this, a run that collected no tasks at all would pass the check below.
        Assert.Contains(RewardTrackTaskType.QuestsDone, asked);
        Assert.Empty(asked.Intersect([RewardTrackTaskType.DrinkBeer, RewardTrackTaskType.WorkedHours]));
    }

    [Fact]
    public void A_task_that_was_done_before_midnight_is_paid_afterwards_and_the_next_one_follows()
    {
        using var game = new PlayedWorld().Begin();
        var hero = game.World.Realm.Find("Anna")!;
        hero.Level = OpensAt.DailyQuest;
        game.Do(new PollRequest());
        hero = game.World.Realm.Find("Anna")!;
        hero.DailyQuestCounter = hero.DailyQuestTarget;
        // Two full days cross midnight whatever the hour at the start.
        game.Pass(2 * 86_400);
        long coins = hero[Resource.LuckyCoins];
        game.Do(new PlayerCollectDailyQuestRequest());
        var tavern = game.Model.Tavern;
        // The old task pays 10 coins and a new one with an empty counter takes its place, which is
        // why collecting again is refused.
        Assert.Equal((coins + 10, true, 0), (game.Model.Ressources.LuckyCoins, tavern.DailyQuestType > 0, tavern.DailyQuestCounter));
        game.Refuses(new PlayerCollectDailyQuestRequest());
    }

    [Fact]
    public void What_a_newcomer_finds_can_be_worn_beside_what_he_has()
    {
        using var game = new PlayedWorld().Begin();
        var hero = game.World.Realm.Find("Anna")!;
        for (int found = 0; found < 5; found++)
        {
            QuestOffers.Make(hero, game.World.Realm);
            Assert.False(hero.Has(hero.QuestReward(0).Type));
            // Keeping the find gives the next turn one more type that the offer has to avoid.
            hero.TryAddItem(hero.QuestReward(0));
        }
    }

    [Fact]
    public void The_tenth_level_brings_news_that_stay_read()
    {
        using var game = new PlayedWorld().Begin();
        // Goes past the tenth level on purpose: one piece of news must be there, not one for each
        // level.
        var hero = game.World.Realm.Find("Anna")!;
        while (hero.Level < 11) Players.Growth.GainExp(hero, hero.ExpNext);
        game.Enter("Anna", login: 2);
        var news = Assert.Single(game.Model.Messages.MessageList);
        Assert.Equal((true, false), (news.IsAdminNews, news.IsRead));
        game.Do(new PlayerNewsViewRequest(news.Date));
        // A fresh login shows that the read mark was kept by the world and not just by the
        // client's model.
        game.Enter("Anna", login: 3);
        Assert.True(game.Model.Messages.MessageList[0].IsRead);
    }

    /// <summary>A world that lives on in a file, until the test is over.</summary>
    private sealed class KeptWorld : IDisposable
    {
        /// <summary>
        /// A directory of its own, so that tests running side by side do not share a file.
        /// </summary>
        private readonly DirectoryInfo _place = Directory.CreateTempSubdirectory();
        private readonly Engine.Storage.SettingsFolder _folder;

        public KeptWorld()
        {
            _folder = new(_place.FullName);
            var store = _folder.Open("world.json");
            (Settings, File) = (PlayedWorld.Settings with { StoreFile = store }, store.Location);
        }

        public WorldSettings Settings { get; }
        public string File { get; }

        public void Dispose()
        {
            // The folder is released before its directory is deleted, because an open file can
            // block the deletion on Windows.
            _folder.Dispose();
            _place.Delete(recursive: true);
        }
    }
}
