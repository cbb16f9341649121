/*
 * Checks how server replies change the model and which events they raise. The table covers single
 * messages, and the tests below it cover partial saves, postponed messages, battles put together
 * from several messages, and news. A test passes a text to Reply, which has been handled when the
 * call returns, and then reads Model or the list its event handlers filled. Longer messages are
 * built from typed objects with Write, so that their fields keep the right positions.
 */
namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class ReplyTests : ProtocolTest
{
    /// <summary>
    /// Lists are cut to complete groups: 1/10/2/20/3 gives two calendar pairs, and nine fortress
    /// prices give two groups of four, whose second ends in 8. Counts sent by the server are
    /// limited to the values present, so 2000000000 extras followed by one value give one.
    /// Resources for player 8 are ignored, as the own ID is 7. The same Base64 text marks entry 0
    /// in the scrapbook but entry 7 of the legendaries, so these read their bits in opposite order,
    /// and both Base64 alphabets are accepted.
    /// </summary>
    public static TheoryData<string, Func<GameModel, object?>, object?> Replies { get; } = new()
    {
        // Names in any case, the last of two messages, texts with a colon, unknown messages and nonsense between them.
        { "Timestamp:5&foo:1&&:x&WAGESPERHOUR:250&wagesperhour:251&nonsense", model => model.GameStateMachine.WagesPerHour, 251L },
        { "owndescription.s:a:b$sc", model => model.Players.Own.Description, "a:b/c" },
        { "resources:7/1/2/3/4/5/6/7/8/9/10/11/12/13/14/15/16", model => (model.Ressources.Souls, model.Ressources.TotalFruitCount), (11L, 70) },
        { "resources:8/1/2/3/4/5/6/7/8/9/10/11/12/13/14/15/16", model => model.Ressources.Mushrooms, 0L },
        { "dicestatus:1/2&dicereward:4/9", model => (model.Tavern.DiceStatusFirstRoll.Length, model.Tavern.DiceRewardAmount), (2, 9L) },
        { "calenderinfo:1/10/2/20/3", model => model.Calendar.RewardInfo.Length, 2 },
        { "rewardpreview:1/2/3/4/5/6/7", model => model.RewardTrack.Rewards.Count, 2 },
        { "serverversion:1990", model => model.Server.UseOldRessources, true },
        { "languagecodelist.s:de,1;en,2;x;", model => string.Join(',', model.Server.LanguageCodeMapping), "[1, de],[2, en]" },
        { "cryptoid:tooshort", model => model.Server.CryptoIDString, "" },
        { "scrapbook.s:gA==", model => model.Album.FoundThings!.ToList().IndexOf(true), 0 },
        { "scrapbook.s:-_8=", model => model.Album.FoundThings!.Count(isFound => isFound), 15 },
        { "scrapbook.s:+/8=", model => model.Album.FoundThings!.Count(isFound => isFound), 15 },
        { "legendaries.s:gA==", model => model.Album.FoundLegendaries!.ToList().IndexOf(true), 7 },
        { "iamap:5/101/0/4/102/2/-301/305", model => string.Join(',', model.Dungeons.Floors.Select(floor => floor.EndRoom)), "5,9" },
        { "iamap:5/101/0/1/102/2000000000/7", model => model.Dungeons.Floors[1].Extra.Length, 1 },
        { "iamerchant:1/20025/3/0/5/5/9", model => (model.Dungeons.MerchantItems.Length, model.Dungeons.MerchantItems[0].Power), (2, 25) },
        { "currentdungeonenemieslight:101/3/55/1/2/9", model => model.Dungeons.CurrentLightEnemies.Single().Value.Level, 55 },
        { "gtbracketlist:10/0/20&gtpreviewreward.s:2:4/0/100,9:4/0/5", model => model.GuildTournament.Brackets[1].Rewards.Single().Amount, 100L },
        { "gtbracketlist:10/2000000000/9999999999/20", model => model.GuildTournament.HighestBracketRank, 30 },
        { "gtreward:3/0/50/0/0/7/2/1/10", model => model.GuildTournament.ReceivedRewards.Count, 2 },
        { "gtinternal.s:17,250,0;18,300,0,Ben", model =>
            string.Join(',', model.GuildTournament.OwnGuildMembers.Select(member => member.Name)), "Ben,#17" },
        { "messagelist.s:5,Ben,0,Hi$Cyou,20;0,Admin_News_3,0,News,10;", model =>
            (model.Messages.MessageList[0].ID, model.Messages.MessageList[1].Subject), (-10L, "Hi,you") },
        { "friendlist.s:5,ben,Foo$C Bar,12,1;6,Anna,,9,-1;x,y,z,1,1", model => model.Friends.GetFriendByIndex(0)!.Guild, "Foo, Bar" },
        { "combatloglist.s:1,Ben,1,0,10,3;2,Jo,0,0,20,7;3,bad,x,0,1,1", model =>
            (model.CombatLog.Count, model.CombatLog.GetCombatLogFromIndex(0)!.Enemy), (2, "Ben") },
        { "ranklistgroup.s:4,Foo$C Bar,Ben,30,900,1;5,B,C,1,2", model => model.Ranking.Guild.GetRank("foo, bar")!.IsAttackable, false },
        { "fortressprice.fortressprice(2):1/2/3/4/5/6/7/8/9", model => model.Fortresses.Own.FortressPrices[1].Stone, 8L },
        { "tempitems.x(1):3/1/1005/10/20/0/0/0/0/0/0/500/0", model => model.Dungeons.PendingItemRewards.Single().Item.Class, Class.Mage },
        { "unlockfeature:1001/0/5/0/7", model => model.Players.Own.FeatureUnlocks.Length, 2 },
        { "joinablegrouplist.s:1,5,Foo,Ben,30,900;2,0,No,X,1,1", model => model.Guilds.JoinableGuilds.Single().Leader!.Name, "Ben" },
    };

    [Theory]
    [MemberData(nameof(Replies))]
    public void A_reply_changes_the_model(string reply, Func<GameModel, object?> read, object? expected)
    {
        Reply(reply);
        Assert.Equal(expected, read(Model));
    }

    [Fact]
    public void A_partial_save_keeps_everything_it_does_not_mention()
    {
        Reply($"ownplayersave.playersave:{Hero().Write()}");
        Assert.Equal((12, 5000L), (Model.Players.Own.Character.Level, Model.Players.Own.XP));
        var quest = Model.Tavern.Quests[1];
        // Taken before the change, so the coins compared below are those of the full save.
        var sword = Model.Players.Own.Inventory.ItemsEquipped[8];

        // The gold of the second quest, the upgrade of the sword, and an index that no save has.
        int changes = 0;
        // The handler is added after the full save, so that only the partial one is counted.
        Model.Tavern.ModelChangedEvent += () => changes++;
        // 512 is 2 * 256, and the upgrade level sits in the second byte, so it becomes 2. The
        // final 8 is the index of the experience without a value; it must be skipped, and so the
        // experience is still 5000 below.
        Reply("#ownplayersave:284/77/155/512/749/1/-1/3/8");

        // The copy differs in gold alone, so the comparison covers all other values of the quest
        // as well.
        Assert.Equal(quest with { Gold = 77 }, Model.Tavern.Quests[1]);
        Assert.Equal((2, 120, 500L),
            (Model.Players.Own.Inventory.ItemsEquipped[8].UpgradeLevel, Model.Players.Own.Inventory.ItemsEquipped[8].MaxDamage, sword.Coins));
        Assert.Equal((12, 5000L), (Model.Players.Own.Character.Level, Model.Players.Own.XP));
        Assert.Equal(1, changes);
    }

    [Fact]
    public void What_a_screen_holds_back_comes_when_it_is_ready()
    {
        var waiting = Model.PostponedResponses;
        var changed = new List<long>();
        Model.Ressources.ModelChangedEvent += () => changed.Add(Model.Ressources.Souls);
        waiting.AddPostponedMessageType("resources");
        Reply("resources:7/0/0/0/0/0/0/0/0/0/0/1&timestamp:50");
        Reply("resources:7/0/0/0/0/0/0/0/0/0/0/2");
        // Only the postponed type waits; the timestamp in the same reply is applied at once.
        Assert.Equal(50, Model.Server.LastTimeStamp);
        Assert.Empty(changed);
        waiting.RemovePostponedMessageType("resources", handlePostponedMessages: true);
        // Both replies are replayed in the order of arrival, and the second does not replace the
        // first.
        Assert.Equal([1, 2], changed);
        // The queue must be empty afterwards, or the same resources would be applied again later.
        Assert.False(ResponsePostponement.HasPostponedResponse(waiting.Root, "resources"));
    }

    [Fact]
    public void Who_beats_one_of_his_own_kind_stays()
    {
        // All fighters share the face -801, so a winner number of 801 fits both sides and cannot
        // tell who won.
        string Pet(int id, int life) => new fightheaderDataType { id = id, face = [-801], lifemax = 100, lifestart = life }.Write();
        // Five leading numbers and two fighter headers of 47 values make up the 99 values of a
        // fighters message.
        string Fight(int leftLife, int right) => $"16/0/0/1/0/{Pet(1, leftLife)}/{Pet(right, 100)}";
        Reply($"fight1.r:1,0,0&winnerid1:801&fight2.r:1,0,0&winnerid2:801&fightheader1.fighters:{Fight(100, 2)}&fightheader2.fighters:{Fight(60, 3)}"
            + $"&fightresult.battlereward:{new battlerewardDataType { won = 1 }.Write()}");
        var battle = Model.Battles.CurrentBattle!;
        // Fighter 1 stands on the left in both fights, with 100 and then 60 life, and counts once.
        // The right side sent 2 and then 3.
        Assert.Equal((1, 2), (battle.FightersLeft.Count, battle.FightersRight.Count));
    }

    [Fact]
    public void A_battle_is_complete_wherever_its_result_stands()
    {
        Model.Players.Own.GuildID = 5;
        string Fighter(int id, int life) => new fightheaderDataType { id = id, name = $"P{id}", lifemax = 100, lifestart = life }.Write();
        string Fight(int left, int leftLife, int right) => $"2/0/0/1/0/{Fighter(left, leftLife)}/{Fighter(right, 100)}";
        // The rounds and winners come before the fighters they belong to, and the result comes
        // last, so the battle must be put together from parts in any such order.
        Reply(
            $"fight1.r:1,0,50&winnerid1:1&fight2.r:4,0,0&winnerid2:4&fightheader1.fighters:{Fight(1, 100, 3)}&fightheader2.fighters:{Fight(1, 60, 4)}"
            + "&fightgroups.r:5,6,Foo$C Bar,Baz&fightadditionalplayers.r:4,8_1_2"
            + $"&fightresult.battlereward:{new battlerewardDataType { won = 0, gold = 9 }.Write()}");

        var battle = Model.Battles.CurrentBattle!;
        // Commas separate the group names, so a comma within a name is sent as $C.
        Assert.Equal((2, 9L, "Foo, Bar"), (battle.Fights, battle.Gold, battle.LeftGuildName));
        // Three values make one round, so 1,0,50 is a single one.
        Assert.Equal((4, 1), (battle[1]!.WinnerID, battle[0]!.Rounds.Length));
        // The winner of the first fight stays. The last fighter of the second side is named twice.
        Assert.Equal([1], battle.FightersLeft.Select(fighter => fighter.ID));
        // 3 and 4 come from the two fights. The additional players add only 8, the number before
        // the first underscore of 8_1_2.
        Assert.Equal([3, 4, 8], battle.FightersRight.Select(fighter => fighter.ID));
    }

    [Fact]
    public void News_are_told_once()
    {
        var news = new List<string>();
        Events.OnPlayerLevelUpEvent += () => news.Add("level");
        Events.OnAchievementUnlockedEvent += id => news.Add($"achievement {id}");
        Events.OnNewFeatureUnlockedEvent += unlocks => news.Add($"{unlocks.Length} unlock {unlocks[0].ID}");
        Events.OnWhisperMessageEvent += (time, player, text) => news.Add($"{time}|{player}|{text}");
        string achievements = string.Join('/', Enumerable.Repeat(1, 207));
        // The second pass repeats the same replies. The full save puts the level back to 12, so
        // the rise to 13 is news again, while the achievement and the unlocks are already known.
        for (int i = 0; i < 2; i++)
        {
            Reply($"ownplayersave.playersave:{Hero().Write()}");
            // The three unlock pairs contain 5/4 twice, and so two unlocks are reported.
            Reply($"#ownplayersave:7/13&newachievement:2&achievement:{achievements}&unlockfeature:1003/0/5/4/5/4");
        }
        Reply("chatwhisper.s:12:05 Ben:§ hi$sho/no line/#system");
        // Whispers are told from the last line to the first. The line without a time and sender is
        // dropped, #system comes through with both left empty, and $s turns back into a slash.
        Assert.Equal(["level", "achievement 2", "2 unlock 0", "level", "||#system", "12:05|Ben|hi/ho"], news);
    }

    /// <summary>
    /// Builds a new save on each call. Only slot 8 of the ten equipment slots is filled, and there
    /// are three quests, so index 1 in the partial save test is the one with 20 gold.
    /// </summary>
    private static playersaveDataType Hero()
    {
        var hero = new playersaveDataType { playerid = 7, level = 12, exp = 5000, item_equip = new itemDataType?[10] };
        hero.item_equip[8] = new itemDataType { type = 1, picindex = 7, damagemin = 60, damagemax = 120, gold = 500 };
        hero.questoffer_gold = [10, 20, 30];
        hero.questoffer_enemy = [1, 2, 3];
        return hero;
    }
}
