/*
 * Sends the requests of a hero who starts fully grown and checks what the client's model shows
 * afterwards. Most tests follow one path: prepare the hero in the realm, send requests with Do,
 * let time go by with Pass, and read Model. Where the realm was changed directly or time has
 * passed, a PollRequest brings the news to the model. Refuses marks the limits, such as waiting
 * times and daily allowances.
 */
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.PetsModel;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World.Features;

namespace VantorGames.World.Tests;

/// <summary>Everything that a grown hero can do beside quests and shops, one day of each.</summary>
public sealed class GrownLifeTests : IDisposable
{
    private const int Day = 86_400;
    /// <summary>
    /// A dungeon that the test resets to its first floor before fighting there.
    /// </summary>
    private const DungeonType Begun = DungeonType.DesecratedCatacombs + 8;

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so every case has a world of
    /// its own.
    /// </summary>
    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    private GameModel Model => _game.Model;
    /// <summary>
    /// Looked up at each use, so that it belongs to the hero the realm holds at that moment.
    /// </summary>
    private Players.PetsRecord Nest => _game.World.Realm.Find("Anna")!.Pets;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void In_the_arena_honour_is_won_and_lost_and_the_fight_can_be_seen_again()
    {
        _game.Do(new PlayerArenaEnemyRequest());
        Assert.Equal(3, Model.Arena.Enemies.Distinct().Count());
        // The arena lists numbers only, while the fight is asked for by name; looking at the enemy
        // brings his name into the model.
        _game.Do(new PlayerLookAtRequest($"{Model.Arena.Enemies[0]}"));
        string enemy = Model.Players.GetPlayer(Model.Arena.Enemies[0])!.Name;
        long honor = Model.Players.Own.Honor;
        _game.Do(new PlayerArenaFightRequest(enemy, SkipFlag.None));
        // Honour must rise with a victory and must not rise with a defeat.
        Assert.Equal(Model.Battles.CurrentBattle!.Won, Model.Players.Own.Honor > honor);
        // Refused because no time has passed since the last fight.
        _game.Refuses(new PlayerArenaFightRequest(enemy, SkipFlag.None));
        var log = Model.CombatLog.GetCombatLogFromIndex(0)!;
        Assert.Equal((enemy, FightType.PVP), (log.Enemy, log.FightType));
        _game.Do(new PlayerCombatLogViewRequest(log.ID, log.FightType));
    }

    [Fact]
    public void A_beginner_whom_he_has_looked_for_is_worth_less_than_those_who_wait_in_the_arena()
    {
        // Strong enough to beat both opponents, so that the gold compares their worth and not the
        // luck of the fight.
        _game.World.Realm.Find("Anna")!.Attribut.Fill(1_000_000);
        _game.Do(new PlayerArenaEnemyRequest());
        // The first is one the arena offers, the second the last of the crowd, picked by name.
        // Their order decides which is gold[0].
        long[] gold = [.. ((string[])[$"{Model.Arena.Enemies[2]}", Players.Crowd.GetName(Players.Crowd.Count)]).Select(Fight)];
        // At least one coin, but at most a hundredth: against 5000 from the arena, no more than
        // 50.
        Assert.InRange(gold[1], 1, gold[0] / 100);

        long Fight(string enemy)
        {
            _game.Do(new PlayerArenaFightRequest(enemy, SkipFlag.None));
            // Lets the wait between fights go by, or the second one would be refused.
            _game.Pass(600);
            return Model.Battles.CurrentBattle!.Gold;
        }
    }

    [Fact]
    public void A_fight_of_pets_can_be_saved_though_the_log_keeps_it_anyway()
    {
        int known = Model.CombatLog.Count;
        _game.Do(new PlayerGetPetsRequest());
        _game.Do(new PetsPvPFightRequest(useCoin: false, (int)Model.Pets.Own.PvPEnemyID, PetType.Water));
        _game.Do(new PlayerLastFightStoreRequest());
        // One entry more and not two, though the fight was both logged and saved.
        Assert.Equal(known + 1, Model.CombatLog.Count);
    }

    [Fact]
    public void Soldiers_win_where_the_sergeant_is_sure_and_lose_where_he_would_not_go()
    {
        const int Soldiers = 60;
        // Index 0 counts the attacks that should succeed and index 1 those that should fail; the
        // parity of the attack chooses between them.
        int[] wins = new int[2], fights = new int[2];
        for (int attack = 0; attack < 60; attack++)
        {
            var hero = _game.World.Realm.Find("Anna")!;
            (hero.FortressHonor, hero.NextEnemyID) = (12_000, 0);
            // Filled up each time, since the attack before may have cost soldiers.
            hero.SetUnits(UnitType.Soldier, Soldiers);
            _game.Do(new FortressEnemyRequest(useCoins: false));
            Assert.True(Model.Fortresses.TryGetFortress(Model.Fortresses.Own.NextEnemyID, out var enemy));
            // In turn as few as are sure to win, and as many as are sure to lose.
            var sent = Enumerable.Range(1, Soldiers)
                .Where(count => enemy.GetStrategyAdvice(Model.Fortresses.Own, count, 0) == (attack % 2 == 0 ? 0 : 4)).ToArray();
            // Against some enemies no number of soldiers earns the wanted advice, so this turn
            // does not count as a fight.
            if (sent.Length == 0) continue;
            // The smallest force that is called sure and the largest that is called hopeless are
            // the hardest cases for the advice.
            _game.Do(new FortressAttackRequest(attack % 2 == 0 ? sent[0] : sent[^1]));
            fights[attack % 2]++;
            if (Model.Battles.CurrentBattle!.Won) wins[attack % 2]++;
        }
        // With fewer fights the shares below would say little.
        Assert.True(fights.Min() >= 10, $"{fights[0]} and {fights[1]} fights");
        // Whole numbers instead of fractions: of 20 fights each, at least 18 must be won on the
        // sure side and at most 2 on the hopeless one.
        Assert.Equal((true, true), (wins[0] * 10 >= fights[0] * 9, wins[1] * 10 <= fights[1]));
    }

    [Fact]
    public void The_loot_of_a_day_comes_to_an_end_and_revenge_is_taken_once()
    {
        // An attack the hero has suffered and may still avenge; its entry is found again by ID
        // after the raids.
        var feud = _game.World.Realm.Find("Anna")!.Fights.First(fight => fight.Type == FightType.FortDefend);
        var enemy = _game.World.Realm.Meet(feud.Enemy)!;
        long[] loot = [.. Enumerable.Range(0, 30).Select(_ => Raid())];
        // Equal to its own descending order, which means that no raid brings more than the one
        // before.
        Assert.Equal(loot.OrderDescending(), loot);
        // Thirty raids together bring only three to five times the first, so the loot has to dry
        // up.
        Assert.InRange(loot.Sum(), 3 * loot[0], 5 * loot[0]);
        Assert.Equal(FightType.FortDefendNoRevenge, _game.World.Realm.Find("Anna")!.Fights.Find(fight => fight.ID == feud.ID)!.Type);
        _game.Pass(Day);
        // After a day the same enemy yields the full amount again.
        Assert.Equal(loot[0], Raid());

        long Raid()
        {
            var hero = _game.World.Realm.Find("Anna")!;
            hero.NextEnemyID = enemy.PlayerID;
            // The same force for each raid, so that differences in loot do not come from its size.
            hero.SetUnits(UnitType.Soldier, 200);
            _game.Do(new FortressAttackRequest(200));
            Assert.True(Model.Battles.CurrentBattle!.Won);
            return Model.Battles.CurrentBattle.Wood;
        }
    }

    [Fact]
    public void A_dungeon_floor_is_beaten_once_and_after_three_free_fights_of_a_day_the_next_waits_an_hour()
    {
        const int Hour = 3600;
        _game.World.Realm.Find("Anna")!.GetProgress(isShadow: false)[(int)Begun] = 0;
        // Brings the progress set in the realm to the model, where the next line reads it.
        _game.Do(new PollRequest());
        long before = Model.Dungeons.DungeonProgressLight[Begun];
        _game.Do(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        // A lost fight must leave the floor as it was.
        Assert.Equal(before + (Model.Battles.CurrentBattle!.Won ? 1 : 0), Model.Dungeons.DungeonProgressLight[Begun]);
        _game.Do(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        _game.Do(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        _game.Refuses(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        // One hour earns one more fight, not three: the second request after it is refused.
        _game.Pass(Hour);
        _game.Do(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        _game.Refuses(new PlayerDungeonBattleRequest(Begun, useCoin: false));
        long free = Model.Dungeons.DungeonQuestNextFreeTry;
        _game.Pass(60);
        _game.Do(new PlayerDungeonBattleRequest(Begun, useCoin: true));
        // A fight paid with a coin must not push back the time of the next free one.
        Assert.Equal(free, Model.Dungeons.DungeonQuestNextFreeTry);
        _game.Do(new PlayerPortalBattleRequest());
        _game.Refuses(new PlayerPortalBattleRequest());
    }

    [Theory]
    [InlineData(DungeonType.Twister, 1)]
    [InlineData(DungeonType.DesecratedCatacombs, 4)]
    public void Companions_come_along_into_the_shadow_but_not_into_the_whirlwind(DungeonType dungeon, int fighters)
    {
        _game.Do(new PlayerShadowBattleRequest(dungeon, useCoin: false));
        // A count of 1 is the hero alone, and 4 leaves room for three companions beside him.
        Assert.Equal(fighters, Model.Battles.CurrentBattle!.FightersLeft.Count);
    }

    [Fact]
    public void Quests_bring_every_shard_of_the_mirror_and_fill_the_album()
    {
        var (hero, own) = (_game.World.Realm.Find("Anna")!, Model.Players.Own);
        (hero.Mirror, hero.MirrorPiece) = (false, 0);
        // With a full backpack, whatever is new in the album is a monster.
        while (hero.HasRoom) hero.TryAddItem(new() { Type = ItemType.Hourglass, PicIndex = 1 });
        long entries = hero.AlbumEntries;
        // The model has to learn that the mirror is broken, or the loop would end before the first
        // quest.
        _game.Do(new PollRequest());
        for (int quests = 0; !own.Mirror; quests++)
        {
            Assert.True(quests < 100, "The mirror stays broken.");
            // Refilled for each quest, so that the loop does not run out of time for adventures.
            _game.World.Realm.Find("Anna")!.Thirst = 6000;
            _game.Do(new PlayerAdventureStartRequest(1, true));
            // Finished with an hourglass instead of waiting; the backpack was filled with them
            // above.
            _game.Do(new PlayerAdventureFinishedRequest(SkipFlag.HourGlass));
            // Iterates over a copy, because unlocking may change the list.
            foreach (var unlock in own.FeatureUnlocks.ToArray()) _game.Do(new UnlockFeatureRequest(unlock));
        }
        Assert.InRange(_game.World.Realm.Find("Anna")!.AlbumEntries - entries, 1, 200);
    }

    [Fact]
    public void The_pet_of_the_guild_wounds_the_hydra_once_a_day()
    {
        _game.Do(new GroupSetPetIdRequest(1));
        var before = (Model.Guilds.Own!.HydraLevel, Model.Guilds.Own.HydraLife);
        _game.Do(new GroupPetBattleRequest(false));
        // Level and life are compared together, because a hydra that falls can come back with a
        // new level and a full life.
        Assert.NotEqual(before, (Model.Guilds.Own.HydraLevel, Model.Guilds.Own.HydraLife));
        _game.Refuses(new GroupPetBattleRequest(true));
    }

    [Fact]
    public void A_new_fortress_needs_nothing_but_silver_to_get_its_wood_and_its_stone()
    {
        // A newcomer's world of its own, as the shared one starts with a grown hero.
        using var game = new PlayedWorld().Begin();
        var hero = game.World.Realm.Find("Anna")!;
        hero.Level = OpensAt.Fortress;
        hero.Gain(Players.Resource.Silver, 10_000);
        // The order matters: the fortress comes first, and the wood gathered at the end of a turn
        // is at hand for the next building.
        foreach (var building in (BuildingType[])[BuildingType.Fortress, BuildingType.WoodCuttersHut, BuildingType.Quarry])
        {
            game.Do(new FortressBuildStartRequest(building));
            game.Pass(Day / 4);
            game.Do(new FortressBuildFinishedRequest(building, 0));
            // The first quarter of a day is for building, the second for the finished building to
            // work.
            game.Pass(Day / 4);
            game.Do(new FortressGatherRequest(ResourceType.Wood));
        }
        game.Do(new FortressGatherRequest(ResourceType.Stone));
        Assert.True(game.Model.Ressources.Stone > 0);
    }

    [Fact]
    public void A_building_works_as_soon_as_it_is_ready_and_not_only_when_somebody_looks()
    {
        const int hours = 8;
        var hero = _game.World.Realm.Find("Anna")!;
        (hero.BuildingLevel[(int)BuildingType.WoodCuttersHut - 1], hero.WoodInStore) = (0, 0);
        (hero.Tower.BuildingLevel[(int)UnderworldBuildingType.SoulExtractor - 1], hero.Tower.SoulsInStore) = (0, 0);
        // Lets the rules take in the emptied stores and missing buildings at the present time,
        // before building begins. Building levels are indexed by the enum value less one.
        FortressRules.UpdateFortress(hero, _game.World.Realm.Now);
        UnderworldRules.UpdateUnderworld(hero, _game.World.Realm.Now);
        _game.Do(new FortressBuildStartRequest(BuildingType.WoodCuttersHut));
        _game.Do(new UnderworldBuildStartRequest(UnderworldBuildingType.SoulExtractor));
        _game.Pass(hours * 3600);
        _game.Do(new FortressBuildFinishedRequest(BuildingType.WoodCuttersHut, 0));
        _game.Do(new UnderworldBuildFinishedRequest(UnderworldBuildingType.SoulExtractor, 0));
        // The builders need some minutes.
        var (fortress, underworld) = (Model.Fortresses.Own, Model.Underworld);
        // The finish is reported only after eight hours, yet the store must hold what was made
        // since the building was ready. At 100 an hour that is 700 to 799: less than eight full
        // hours, because building took its share.
        Assert.InRange(fortress.WoodInStore, (hours - 1) * fortress.WoodPerHour, hours * fortress.WoodPerHour - 1);
        Assert.InRange(underworld.SoulsInStore, (hours - 1) * underworld.SoulsPerHour, hours * underworld.SoulsPerHour - 1);
    }

    [Fact]
    public void The_fortress_grows_trains_gathers_and_attacks()
    {
        var fortress = Model.Fortresses.Own;
        int level = fortress.GetBuildingLevel(BuildingType.WoodCuttersHut);
        _game.Do(new FortressBuildStartRequest(BuildingType.WoodCuttersHut));
        // One building at a time: the second is refused while the first is under way.
        _game.Refuses(new FortressBuildStartRequest(BuildingType.Quarry));
        _game.Pass(Day);
        _game.Do(new FortressBuildFinishedRequest(BuildingType.WoodCuttersHut, 0));
        // The model's fortress is updated in place, so the reference taken at the start shows the
        // new level.
        Assert.Equal(level + 1, fortress.GetBuildingLevel(BuildingType.WoodCuttersHut));

        long wood = Model.Ressources.Wood;
        _game.Do(new FortressGatherRequest(ResourceType.Wood));
        Assert.True(Model.Ressources.Wood >= wood && fortress.WoodInStore == 0);
        _game.Do(new FortressEnemyRequest(useCoins: false));
        int soldiers = fortress.Soldiers;
        // Attacks the enemy found by the request above, so that one has to come first.
        _game.Do(new FortressAttackRequest(soldiers));
        Assert.True(fortress.Soldiers <= soldiers);
    }

    [Fact]
    public void A_mine_that_is_deeper_than_the_keep_is_high_is_not_searched_for_nothing()
    {
        // One level beyond the top of the fortress works, where a calculation that relies on the
        // difference could fall to nothing.
        _game.World.Realm.Find("Anna")!.BuildingLevel[(int)BuildingType.GemMine - 1] = FortressWorks.TopLevel + 1;
        long wood = Model.Ressources.Wood;
        _game.Do(new FortressGemstoneStartRequest());
        // The search must still take more than an hour and cost wood.
        Assert.True(Model.Fortresses.Own.HarvestingDuration > 3600 && Model.Ressources.Wood < wood);
    }

    [Fact]
    public void Pets_eat_three_times_a_day_and_fight()
    {
        var pet = Model.Pets.Own.GetPet(11)!;
        long fruits = Model.Ressources.Fruits[(int)pet.Type];
        int level = pet.Level;
        _game.Do(new PlayerPetFeedRequest(pet.ID, Model.Ressources.TotalFruitCount));
        // One meal takes one fruit of the pet's own element and gives one level.
        Assert.Equal((level + 1, fruits - 1), (pet.Level, Model.Ressources.Fruits[(int)pet.Type]));
        _game.Do(new PlayerPetFeedRequest(pet.ID, Model.Ressources.TotalFruitCount));
        _game.Do(new PlayerPetFeedRequest(pet.ID, Model.Ressources.TotalFruitCount));
        // The fourth meal of the day is refused.
        _game.Refuses(new PlayerPetFeedRequest(pet.ID, Model.Ressources.TotalFruitCount));
        _game.Do(new PetsGetStatsRequest(pet.ID));
        // The request counts elements from 1 and the enum from 0. The floor asked for is the one
        // after the last that was beaten.
        _game.Do(new PetsDungeonFightRequest(false, (int)pet.Type + 1, Model.Pets.Own.Dungeon[(int)pet.Type] + 1, pet.ID));
        Assert.Equal(FightType.PetsDungeon, Model.Battles.CurrentBattle!.LastFight!.FightType);
    }

    [Fact]
    public void Where_one_pet_gets_all_the_fruit_it_is_not_sure_to_win_against_those_of_others()
    {
        // The level of the single well-fed pet, one for each element.
        long[] best = [80, 31, 27, 40, 28];
        for (int element = 0; element < best.Length; element++)
        {
            // The team is a window into the nest, so what is written here changes the pets
            // themselves. Five are set to level 1 before the first is overwritten with its best
            // level.
            var team = Nest.GetTeam(element);
            team.Clear();
            team[..5].Fill(1);
            team[0] = best[element];
        }
        // Recounts what is derived from the levels, which were changed directly.
        PetRules.Count(_game.World.Realm.Find("Anna")!);
        int[] wins = new int[best.Length];
        for (int fight = 0; fight < 100; fight++)
        {
            // Forgets whom each pet team has fought today, so that a hundred fights fit into the
            // test.
            Nest.HasAttacked.Clear();
            _game.Pass(900);
            _game.Do(new PollRequest());
            // The elements take turns, which gives each of the five 20 fights.
            _game.Do(new PetsPvPFightRequest(useCoin: false, (int)Model.Pets.Own.PvPEnemyID, (PetType)(fight % best.Length)));
            if (Model.Battles.CurrentBattle!.Won) wins[fight % best.Length]++;
        }
        // The first rival has been found before.
        Assert.InRange(wins[(int)PetType.Shadow], 19, 20);
        // Neither hopeless nor certain: both fewer than 5 and more than 17 wins out of 20 fail.
        Assert.InRange(wins[(int)PetType.Earth], 5, 17);
    }

    [Fact]
    public void A_guild_is_led_raids_and_talks()
    {
        var guild = Model.Guilds.Own!;
        Assert.Equal(GuildRankType.Leader, guild.OwnMember!.Rank);
        // A plain member, so that the promotion really changes a rank.
        var officer = Enumerable.Range(0, guild.SlotCount).Select(guild.Item).First(member => member!.Rank == GuildRankType.Member)!;
        _game.Do(new GroupSetOfficerRequest(officer.ID));
        Assert.Equal(GuildRankType.Officier, guild.GetMember(officer.ID)!.Rank);
        _game.Do(new GroupRaidDeclareRequest());
        Assert.True(guild.IsOnRaid);
        // A second raid cannot be declared while one is pending.
        _game.Refuses(new GroupRaidDeclareRequest());
        _game.Pass(300);
        // The raid ends by the clock, but the model hears of it only by asking.
        _game.Do(new PollRequest());
        Assert.False(guild.IsOnRaid);
        _game.Do(new GroupGetBattleRequest(true));
        Assert.Equal(FightType.Raid, Model.Battles.CurrentBattle!.LastFight!.FightType);
        _game.Do(new GroupChatRequest("Who has taken my chair?"));
        Assert.Contains(Model.Messages.ChatHistory, line => line.Contains("my chair", StringComparison.Ordinal));
    }

    [Fact]
    public void Knights_in_the_halls_make_whoever_fights_for_the_guild_stronger()
    {
        // Both raids are fought in turn in the same guild, first without knights and then with
        // 5000, so the number of knights is the intended difference.
        long[] lives = [.. new[] { 0, 5000 }.Select(knights =>
        {
            _game.World.Realm.Find("Anna")!.HallOfKnights = knights;
            _game.Do(new GroupRaidDeclareRequest());
            // The raid, and the rest after it.
            for (int hour = 0; hour < 2; hour++)
            {
                // Polled after each hour, so that the raid is settled before the rest after it
                // begins; without that rest the second raid could not be declared.
                _game.Pass(3600);
                _game.Do(new PollRequest());
            }
            _game.Do(new GroupGetBattleRequest(true));
            return Model.Battles.CurrentBattle![0]!.LeftCombatant.LifeMax;
        })];
        // The cast keeps the fraction, which whole-number division would cut off.
        Assert.InRange(lives[1] / (double)lives[0], 1.5, 2);
    }

    [Fact]
    public void A_letter_arrives_with_every_sign_that_was_written()
    {
        // Holds slashes, bars, colons, ampersands, a line break and a dash, which a text protocol
        // could mistake for its own separators unless they are escaped.
        const string text = "Back at 5/6 o'clock | bring: soup & bread\n— Otto";
        _game.Do(new PlayerMessageSendRequest("Anna", "To me: 100%", text));
        var letter = Model.Messages.MessageList.First(message => !message.IsAdminNews);
        Assert.Equal(("Anna", "To me: 100%"), (letter.Sender, letter.Subject));
        // The text is compared only after the letter has been opened; the list is used for sender
        // and subject.
        _game.Do(new PlayerMessageViewRequest(letter.ID));
        Assert.Equal(text, Model.Messages.GetMessageFromID(letter.ID)!.Text);
        int letters = Model.Messages.StoredMessages;
        _game.Do(new PlayerMessageDeleteRequest(letter.ID));
        Assert.Equal(letters - 1, Model.Messages.StoredMessages);
    }

    [Fact]
    public void When_the_inbox_is_full_the_oldest_letters_go_and_unread_news_stay()
    {
        // Unread news that takes one place in the inbox and is older than the letters that follow.
        MailRules.Welcome(_game.World.Realm.Find("Anna")!, date: 1);
        long room = Model.Messages.Capacity;
        for (int letter = 0; letter < room; letter++) _game.Do(new PlayerMessageSendRequest("Anna", $"Letter {letter}", "Hello"));
        string[] subjects = [.. Model.Messages.MessageList.Where(message => !message.IsAdminNews).Select(message => message.Subject)];
        // With room for 100, the news leaves 99 places: Letter 99 stands first, Letter 1 last, and
        // Letter 0 has gone.
        Assert.Equal((room - 1, $"Letter {room - 1}", "Letter 1"), (subjects.Length, subjects[0], subjects[^1]));
        Assert.Equal(room, Model.Messages.StoredMessages);
    }

    [Fact]
    public void Fifty_fights_are_kept_besides_those_that_are_pinned()
    {
        const int pinned = 60;
        var hero = _game.World.Realm.Find("Anna")!;
        hero.Fights.Clear();
        for (int fight = 1; fight <= 150; fight++)
        {
            CombatLogRules.Add(hero, $"Foe {fight}", won: true, FightType.PVP, now: fight, []);
            // New fights are put in front, so index 0 is the one just added. It is pinned at once,
            // before later fights can push it out.
            if (fight <= pinned) hero.Fights[0] = hero.Fights[0] with { Status = CombatLogStatus.MarkedRead };
        }
        // Nobody has asked to keep this one.
        CombatLogRules.Add(hero, "Rat", won: true, FightType.Quest, now: 151, []);
        _game.Do(new PollRequest());
        var log = Model.CombatLog;
        // The 60 pinned fights come first, newest to oldest, so Foe 1 is at index 59. The 50
        // newest others follow, from Foe 150 down to Foe 101, and the rat is not among them.
        Assert.Equal((pinned + 50, "Foe 1", "Foe 101"),
            (log.Count, log.GetCombatLogFromIndex(pinned - 1)!.Enemy, log.GetCombatLogFromIndex(log.Count - 1)!.Enemy));
    }

    [Fact]
    public void The_underworld_builds_and_lures()
    {
        var underworld = Model.Underworld;
        _game.Do(new UnderworldBuildStartRequest(UnderworldBuildingType.HeartOfDarkness));
        _game.Pass(7 * Day);
        // Read after the week but before the finish is reported, since the level is expected to
        // rise only with that request.
        int level = underworld.GetBuildingLevel(UnderworldBuildingType.HeartOfDarkness);
        _game.Do(new UnderworldBuildFinishedRequest(UnderworldBuildingType.HeartOfDarkness, 0));
        Assert.Equal(level + 1, underworld.GetBuildingLevel(UnderworldBuildingType.HeartOfDarkness));
        _game.Do(new UnderworldGatherRequest(UnderworldResourceType.Souls));
        // Gathering empties the store completely.
        Assert.Equal(0, underworld.SoulsInStore);
    }
}
