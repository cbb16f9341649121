/*
 * Checks the rules of guilds with heroes who begin at HeroStart.Grown and so have a guild from the
 * start. Bert enters when the fixture is made; some tests then begin Anna in the same world and
 * change between the two with Enter. Model and Guild show whoever came last, so IDs and names
 * needed later are kept before the change. Do sends what the world has to accept, Refuses what it
 * has to deny, and Ask leaves the outcome to the test. Where requests would take too long to reach
 * a state, the tests set it in the realm itself.
 */
using VantorGames.HarnockAndZindle.GuildsModel;
using VantorGames.World.Guilds;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class GuildTests : IDisposable
{
    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin("Bert");

    private GameModel Model => _game.Model;
    private Guild Guild => Model.Guilds.Own!;
    /// <summary>
    /// Open places have no ID above zero and are skipped, as is the hero himself. The query runs
    /// anew whenever it is read, so a loop that sends requests needs an array of it.
    /// </summary>
    private IEnumerable<GuildMember> Others =>
        Enumerable.Range(0, Guild.SlotCount).Select(place => Guild.Item(place)!).Where(member => member.ID > 0 && member.ID != Model.Players.Own.ID);
    /// <summary>
    /// A member is here if his last sign of life is less than 300 seconds old: 299 counts, 300 does
    /// not. The set is built at each reading, so one that was kept stays as it was.
    /// </summary>
    private HashSet<string> Present =>
        [.. Others.Where(member => Model.Server.EstimatedServerTime - member.OnlineStatus < 5 * 60).Select(member => member.Name)];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Members_come_and_go_and_whoever_has_answered_is_here()
    {
        HashSet<string> talkers = [];
        // A round takes 1860 seconds, so the 48 rounds cover a little more than a day.
        for (int i = 0; i < 48; i++)
        {
            // Kept from before the half hour, to be compared with the set after the answer to the
            // chat request.
            var before = Present;
            _game.Pass(1800);
            _game.Do(new GroupChatRequest("Is anybody here?"));
            Assert.False(before.SetEquals(Present), $"After {i} half hours nobody has come or gone.");
            // Nobody types that fast.
            Assert.Equal(Model.Players.Own.Name, GetTalker());
            // One minute is enough for an answer and well below the five minutes of Present, so
            // whoever answered still has to be counted as here.
            _game.Pass(60);
            _game.Do(new PollRequest());
            // An answer is not required: the newest line may still be Bert's own.
            if (GetTalker() != Model.Players.Own.Name) Assert.Contains(GetTalker(), Present);
            talkers.Add(GetTalker());
        }
        // Bert is among the talkers if a round went without an answer, so four names stand for at
        // least three other members.
        Assert.InRange(talkers.Count, 4, 48);

        // From "12:00 Name:§ text" the first split takes off the time and the second the text.
        // Splitting into two parts at most keeps names that have a blank in them whole.
        string GetTalker() => Model.Messages.ChatHistory[0].Split(' ', 2)[1].Split(":§")[0];
    }

    /// <summary>
    /// The cases fix what goes before what: thanks win over a greeting in the same line, and "His"
    /// and "High" are no greeting although they begin with "Hi".
    /// </summary>
    [Theory]
    [InlineData("Hello!", "greeting")]
    [InlineData("Guten Abend zusammen", "greeting")]
    [InlineData("Hi, thanks for the rope.", "thanks")]
    [InlineData("His sword?", "question")]
    [InlineData("High time for a raid.", "anything")]
    public void The_first_line_of_a_day_is_answered_with_something_that_fits(string line, string kind)
    {
        // Somebody who looks in every few days.
        int friend = Enumerable.Range(3000, 900).First(number => number % 3 == 2 && _game.World.Realm.Guilds.GetGuildOf(number) == 0);
        // In his first guild others could answer. In the new one the friend, added below, is the
        // only one expected to speak, so the name in the answer can be checked.
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Turnip Friends");
        // The change is made on a copy, which Keep then hands to the realm.
        var guild = _game.World.Realm.Guilds.Find(Guild.ID)!.Copy();
        guild.TryAdd(Crowd.GetID(friend), 20, GuildRankType.Member, 0);
        _game.World.Realm.Guilds.Keep(guild);
        var words = Words.English;
        // The kind chooses the list from which the answer has to come; "anything" falls to the
        // general answers.
        string[] answers = kind switch
        {
            "greeting" => words.AnswersToGreeting,
            "thanks" => words.AnswersToThanks,
            "question" => words.AnswersToQuestion,
            _ => words.Answers
        };
        // The line is sent once a day, so it is the first of its day in all three rounds.
        for (int day = 0; day < 3; day++)
        {
            _game.Do(new GroupChatRequest(line.EscapeString()));
            _game.Pass(60);
            _game.Do(new PollRequest());
            string[] answer = Model.Messages.ChatHistory[0].Split(' ', 2)[1].Split(":§ ");
            Assert.Equal(Crowd.GetName(friend), answer[0]);
            // The lists hold patterns, so the name of the one who is answered is put into them
            // before comparing.
            Assert.Contains(answer[1], answers.Select(text => string.Format(null, text, "Bert")));
            _game.Pass(24 * 3600);
        }
    }

    [Fact]
    public void What_one_hero_whispers_the_other_hears_once_when_he_comes()
    {
        // From here on the model is Anna's, until Bert enters again.
        _game.Begin("Anna");
        _game.Do(new PlayerWhisperRequest("Bert", "The soup is ready."));
        // The whisper comes with the answer to the entry itself. The poll after it must not bring
        // it a second time.
        Assert.Contains("Anna:§ The soup is ready.", Hear(_game.Enter("Bert", 2)));
        Assert.Empty(Hear(_game.Do(new PollRequest())));

        // An answer without a whisper counts as an empty text, which is what Assert.Empty looks
        // for.
        static string Hear(Response response) => response.TryGetMessage("chatwhisper", out var whisper) ? whisper.AsString() ?? "" : "";
    }

    [Fact]
    public void A_leader_may_go_and_an_officer_takes_over()
    {
        // Name and heir are taken now, because Bert has no guild to read them from once he has
        // left.
        var (name, heir) = (Guild.Name, Others.First(member => member.Rank == GuildRankType.Member).ID);
        // The same request takes the rank from an officer and gives it to a plain member. After
        // the loop nobody holds it, so the heir is the only officer. The array is needed because
        // the requests change the ranks by which the members are chosen.
        foreach (var officer in Others.Where(member => member.Rank == GuildRankType.Officier).ToArray())
            _game.Do(new GroupSetOfficerRequest(officer.ID));
        _game.Do(new GroupSetOfficerRequest(heir));
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        Assert.False(Model.Guilds.HasOwnGuild);
        // Bert can no longer look into the guild, so Anna leaves her own and joins it to see who
        // leads.
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.Do(new GroupJoinRequest(name, "en"));
        Assert.Equal(heir, Guild.Leader!.ID);
        // The leader has also moved to the first place, and both ways to him give the same object.
        Assert.Same(Guild.Leader, Guild.Item(0));
        _game.Do(new GroupMessageSendAroundRequest("Hello", "I am new here, and I bring rope."));
    }

    [Fact]
    public void Who_missed_the_answer_joins_once_more_and_is_in()
    {
        string name = Guild.Name;
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        // The second request comes from somebody who is already a member. It has to be accepted
        // like the first.
        for (int i = 0; i < 2; i++) _game.Do(new GroupJoinRequest(name, "en"));
        Assert.Equal(name, Guild.Name);
    }

    [Theory]
    [InlineData(true)]      // who has founded it, after others have taken all its chairs
    [InlineData(false)]     // who has taken the only one on this day
    public void Who_leaves_a_guild_finds_a_place_when_he_comes_back(bool hasFounded)
    {
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        if (hasFounded) _game.Do(new GroupFoundRequest("Turnip Friends"));
        else _game.Do(new GroupJoinRequest(_game.World.Realm.Guilds.GetName(AllGuilds.GetID(40)), "en"));
        // Only the founder waits, until the crowd has taken the open places. The check of the day
        // ends the test after 100 days if they never fill.
        for (int day = 0; hasFounded && Guild.JoinSlotCount > 0; day++)
        {
            Assert.InRange(day, 0, 100);
            _game.Pass(24 * 3600);
            _game.Do(new PollRequest());
        }
        string name = Guild.Name;
        // Once he comes back at once, and once after a month in which his place could have been
        // taken.
        foreach (int days in (int[])[0, 30])
        {
            _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
            _game.Pass(days * 24 * 3600);
            _game.Do(new GroupJoinRequest(name, "en"));
            // He is a plain member after his return, even if he founded the guild.
            Assert.Equal((name, GuildRankType.Member), (Guild.Name, Guild.OwnMember!.Rank));
        }
    }

    [Fact]
    public void Whom_two_guilds_invite_joins_one_of_them_and_does_not_fight_for_the_other()
    {
        var realm = _game.World.Realm;
        // Somebody without a guild, so that he is free to accept either invitation.
        int guest = Enumerable.Range(2000, 900).First(number => realm.Guilds.GetGuildOf(number) == 0);
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Turnip Friends");
        _game.Do(new GroupInviteMemberRequest(Crowd.GetID(guest)));
        _game.Enter("Bert", 2);
        _game.Do(new GroupInviteMemberRequest(Crowd.GetID(guest)));
        _game.Do(new GroupRaidDeclareRequest());
        // An invited guest stands in the list of members but takes no part in a raid before he has
        // joined.
        Assert.False(Guild.GetMember(Crowd.GetID(guest))!.JoinsAttack);
        // Eight days give him time to decide. In this world he takes Bert's guild.
        for (int day = 0; day < 8; day++)
        {
            _game.Pass(24 * 3600);
            _game.Do(new PollRequest());
        }
        Assert.True(Guild.GetMember(Crowd.GetID(guest))!.HasJoined);

        // In Anna's guild he is still listed, but only as invited, so her raid goes without him
        // too.
        _game.Enter("Anna", 2);
        Assert.False(Guild.GetMember(Crowd.GetID(guest))!.HasJoined);
        _game.Do(new GroupRaidDeclareRequest());
        Assert.False(Guild.GetMember(Crowd.GetID(guest))!.JoinsAttack);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Between_the_guilds_of_two_heroes_there_is_one_battle_and_both_hear_of_it(bool isDefended)
    {
        // Both heroes change to guilds that they have just founded, so that the battle depends on
        // the two of them and not on their first guilds.
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Salt");
        // Guild follows whoever is logged in, so both IDs are kept while their owners are here.
        long attacker = Guild.ID;
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Pepper");
        long defender = Guild.ID;

        _game.Enter("Bert", 2);
        _game.Do(new GroupAttackDeclareRequest(defender));
        _game.Pass(60);
        _game.Enter("Anna", 2);
        // It is 12:01 when Anna comes, but the news bears 12:00, the time at which Bert declared
        // the attack.
        Assert.Equal((attacker, "#f+#12:00 Bert"), (Guild.DefenseTarget, Model.Messages.ChatHistory[0]));
        _game.Do(new GroupLookAtRequest("Salt"));
        // Her time of defence is his time of attack: both guilds point to the same battle.
        Assert.Equal(Guild.DefenseTime, Model.Guilds.GetGuild(attacker)!.AttackTime);
        if (isDefended) _game.Do(new GroupReadyDefenseRequest());
        Assert.Equal(isDefended, Guild.OwnMember!.JoinsDefense);

        _game.Pass(3600);
        // Anna looks first and Bert second. Whoever comes first, the battle must not be fought
        // again for the other.
        var (defence, ofDefence) = Watch("Anna");
        var (attack, ofAttack) = Watch("Bert");
        // Fights and winner are the same on both sides, while the honour that one wins the other
        // loses.
        Assert.Equal((attack.Fights, attack.LastFight!.WinnerID, attack.GroupHonor),
            (defence.Fights, defence.LastFight!.WinnerID, -defence.GroupHonor));
        // A victory of the attacker is a lost defence, and the other way round. What follows the
        // last # is cut off before comparing.
        Assert.Equal(attack.Won ? ("#a+#Pepper", "#d-#Salt") : ("#a-#Pepper", "#d+#Salt"),
            (ofAttack[..ofAttack.LastIndexOf('#')], ofDefence[..ofDefence.LastIndexOf('#')]));

        (Battle Battle, string News) Watch(string hero)
        {
            _game.Enter(hero, 3);
            // Once the battle is fought, neither side has a target left.
            Assert.Equal((0, 0), (Guild.AttackTarget > 0 ? 1 : 0, Guild.DefenseTarget));
            _game.Do(new GroupGetBattleRequest(true));
            return (Model.Battles.CurrentBattle!, Model.Messages.ChatHistory[0]);
        }
    }

    /// <summary>
    /// A place matches its own language only, and one marked with two blanks is offered for "en" as
    /// well. "int" does not stand for all languages.
    /// </summary>
    [Theory]
    [InlineData("de", "de", true)]
    [InlineData("de", "en", false)]
    [InlineData("de", "int", false)]
    [InlineData("  ", "en", true)]
    public void A_place_is_offered_to_those_who_ask_for_its_language(string language, string wanted, bool isOffered)
    {
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Turnip Friends");
        _game.Do(new GroupSetJoinSlotRequest(-1, 1, language));
        // Only the best are in the list.
        _game.World.Realm.Guilds.Find(Guild.ID)!.Honor = 100_000;
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.Do(new GroupJoinListRequest(wanted));
        Assert.Equal(isOffered, Model.Guilds.JoinableGuilds.Exists(guild => guild.Name == "Turnip Friends"));
        // Joining follows the same rule as the list: what is not offered is refused even to
        // somebody who knows the name.
        var join = new GroupJoinRequest("Turnip Friends", wanted);
        if (isOffered) _game.Do(join);
        else _game.Refuses(join);
    }

    [Fact]
    public void The_hall_of_fame_counts_nobody_who_is_only_invited()
    {
        // Bert's ID, taken before Anna begins and Own becomes hers.
        long guest = Model.Players.Own.ID;
        _game.Do(new GroupRemoveMemberRequest(guest));
        _game.Begin("Anna");
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.Do(new GroupFoundRequest("Turnip Friends"));
        _game.Do(new GroupInviteMemberRequest(guest));
        _game.Do(new GroupGetHallOfFameRequest { Name = Guild.Name });
        // The invited Bert is counted in MemberCount, which makes 2, but neither in RealMembers
        // nor in the hall, which both say 1.
        Assert.Equal((2, 1, 1), (Guild.MemberCount, Guild.RealMembers, Model.Ranking.Guild.GetRank(Guild.Name)!.Member));
    }

    [Fact]
    public void The_portal_strengthens_a_member_as_soon_as_a_demon_falls_and_no_longer_than_he_stays()
    {
        long before = Guild.GuildPortalLevel;
        // One battle a day until the level of the portal changes. If 30 days do not suffice, the
        // check after the loop fails.
        for (int day = 0; day < 30 && Guild.GuildPortalLevel == before; day++)
        {
            _game.Pass(24 * 3600);
            _game.Do(new GroupPortalBattleRequest());
        }
        Assert.NotEqual(before, Guild.GuildPortalLevel);
        Assert.Equal(Guild.GuildPortalLevel, Model.Players.Own.Stats.GuildPortalBonus);

        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.Do(new GroupFoundRequest("Turnip Friends"));
        // The new guild has no portal level, and nothing of the old bonus stays with him.
        Assert.Equal(0, Model.Players.Own.Stats.GuildPortalBonus);
    }

    [Fact]
    public void What_a_member_has_given_to_his_guild_goes_with_him()
    {
        var own = Model.Players.Own;
        var (treasure, instructor) = (Guild.TreasureSkill, Guild.InstructorSkill);
        // The request names the level that the hero's own skill has now, and raises it by one.
        _game.Do(new GroupSkillIncreaseRequest(GroupSkill.Treasure, (int)own.GoldSkill));
        // One step of a single member lifts the sum of the guild by one and leaves the other skill
        // alone.
        Assert.Equal((treasure + 1, instructor), (Guild.TreasureSkill, Guild.InstructorSkill));

        _game.Do(new GroupRemoveMemberRequest(own.ID));
        _game.Do(new GroupFoundRequest("Turnip Friends"));
        // In a guild of one, the skills of the guild are just his own, including the step he paid
        // for in the old one.
        Assert.Equal((own.GoldSkill, own.XPSkill), (Guild.TreasureSkill, Guild.InstructorSkill));
    }

    [Fact]
    public void Members_of_other_guilds_are_not_offered_an_invitation_that_the_world_refuses()
    {
        foreach (long id in Enumerable.Range(1, 40).Select(Crowd.GetID))
        {
            _game.Do(new PlayerLookAtRequest($"{id}"));
            // Members of Bert's own guild are passed over, since the rule is about the others.
            if (Model.Players.GetPlayer(id)!.GuildName == Guild.Name) continue;
            // Either outcome is allowed, hence Ask. It only has to be the opposite of what the
            // player's page says.
            Assert.NotEqual(Model.Players.GetPlayer(id)!.NoGroupInvite, _game.Ask(new GroupInviteMemberRequest(id)).Success);
            // Takes the guest out again, so that invitations do not fill the guild during the 40
            // rounds. After a refused invitation the outcome of this does not matter.
            _game.Ask(new GroupRemoveMemberRequest(id));
        }
    }

    [Fact]
    public void A_place_can_be_kept_for_levels_that_nobody_has()
    {
        _game.Do(new GroupRemoveMemberRequest(Model.Players.Own.ID));
        _game.FoundClosedGuild("Turnip Friends");
        _game.Do(new GroupSetJoinSlotRequest(-1, 999, ""));
        // The wish for level 999 is accepted, but kept as the highest level there is.
        Assert.Contains(Growth.HighestLevel, _game.World.Realm.Guilds.Find(Guild.ID)!.MemberLevel.ToArray());
    }

    [Fact]
    public void A_guild_has_a_pet_exactly_when_its_page_has_a_place_for_one()
    {
        for (int number = 1; number <= Crowd.Guilds; number++)
        {
            _game.Do(new GroupLookAtRequest($"{AllGuilds.GetID(number)}"));
            var guild = Model.Guilds.GetGuild(AllGuilds.GetID(number))!;
            // The comparison with zero binds tighter than ==, so this demands both directions: no
            // pet without a place for it, and no place without a pet.
            Assert.True(guild.CanHaveGuildPet == guild.PetID > 0, $"{number}: {guild.Leader!.Level}, {guild.RealMembers}");
        }
    }

    [Fact]
    public void The_pet_of_a_guild_grows_with_that_of_its_leader_and_nobody_pays_for_more_than_it_can_learn()
    {
        const int Pet = 7, Highest = 200;
        var hero = _game.World.Realm.Find("Bert")!;
        // Pets are numbered from 1 and stored from 0, so pet 7 is at index 6.
        hero.Pets.PetLevel[Pet - 1] = 120;
        hero.Pets.Dungeon[..Pets.Elements].Fill(Pets.OfElement);
        _game.Do(new GroupSetPetIdRequest(Pet));
        _game.Do(new PlayerPetFeedRequest(Pet, Model.Ressources.TotalFruitCount));
        // One feeding takes the pet of the leader from 120 to 121, and the limit for the pet of
        // the guild follows it.
        Assert.Equal((Pet, 121), (Guild.PetID, Guild.MaxPetLevel));

        // Looked up again, because after the requests the realm may keep another object for Bert.
        hero = _game.World.Realm.Find("Bert")!;
        hero.GuildPetSkill = Highest - 1;
        // A quarter of the largest number pays for anything here and leaves room to add it to what
        // he has without overflow.
        hero.Gain(Resource.Silver, long.MaxValue / 4);
        hero.Gain(Resource.Mushrooms, 1_000_000);
        _game.Do(new GroupSkillIncreaseRequest(GroupSkill.Pet, Highest - 1));
        // At the highest level both prices are zero, and a further step is refused.
        Assert.Equal((0, 0), (Model.Players.Own.GuildPetSkillPriceCoins, Model.Players.Own.GuildPetSkillPriceMushrooms));
        _game.Refuses(new GroupSkillIncreaseRequest(GroupSkill.Pet, Highest), "skill is maxed");
    }

    [Fact]
    public void The_last_hydra_comes_back_after_it_was_beaten()
    {
        const int Strong = 1000;
        // The last hydra is set up with one point of life, against a very strong pet, so that it
        // falls in the first battle.
        var guild = _game.World.Realm.Guilds.Find(Guild.ID)!.Copy();
        (guild.PetID, guild.PetLevel, guild.HydraLevel, guild.HydraLife, guild.HydraLifeMax) = (1, Strong, GuildFights.Hydras - 1, 1, 100);
        _game.World.Realm.Guilds.Keep(guild);
        _game.World.Realm.Find("Bert")!.GuildPetSkill = Strong;
        for (int day = 0; day < 2; day++)
        {
            _game.Do(new GroupPetBattleRequest(false));
            // After both battles the same last hydra is shown and the count of reached ones stays
            // at its limit, so winning does not lead past the end.
            Assert.Equal((GuildFights.FirstHydra + GuildFights.Hydras - 1, GuildFights.Hydras), (Guild.HydraID, Guild.HydraMaxLevel));
            _game.Pass(24 * 3600);
        }
    }
}
