/*
 * Checks how numbers and types pick the ids of stories: quests, monsters, fights, dungeons,
 * worlds, buffs and gems. Most tests hand their values straight to a helper, while those on
 * unlocking first set the level and dungeon progress in the world's model. Few texts are
 * registered, so most composed ids come back in brackets and the expectations can name them.
 */
using CsCheck;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class StoryTests : IDisposable
{
    /// <summary>
    /// The sample that the quest tests share. They vary it with "with", which makes a copy, so the
    /// expected ids of the plain quest stay valid.
    /// </summary>
    private static readonly Quest Fetch = new(Duration: 600, Enemy: 0, XP: 120, Gold: 340, Level: 7, Location: 3, Reward: null, QuestType.Fetch);

    private readonly TestWorld _world = new();

    public StoryTests() => _ = new TestTexts(("quest_text_collect_amount_3", "all %1"), ("event_name_dot", "Deep"));

    public void Dispose() => _world.Dispose();

    // 600 + 120 + 340 + 3 = 1063, and with level 7 and type 3 it is 1073.
    [Fact]
    public void The_numbers_of_a_quest_tell_its_story()
    {
        // 1073 leaves 13 when divided by 20, and with ids counted from 1 that fits the 14.
        // Location 3 goes into its part of the description unchanged.
        Assert.Equal("quest_title_fetch_14", QuestLocaHelper.QuestTitleTextID(Fetch));
        Assert.Equal("[quest_text_opener_4] [quest_text_fetch_what_14] [quest_text_location_3] [quest_text_fetch_from_2] "
            + "[quest_text_fetch_pre_closer_14] [quest_text_closer_3]", QuestLocaHelper.QuestDescription(Fetch));
        Assert.Equal(3, QuestLocaHelper.QuestGiverIndex([Fetch]));

        var collect = Fetch with { Type = QuestType.Collect, Reward = new Item(ItemType.Key, 4, 0, Class.Warrior) };   // 15 more, type 2
        // The one registered amount text is number 3, "all %1". Finding "all 7 " therefore proves
        // both the text that was picked and the amount put into it.
        Assert.Contains("all 7 ", QuestLocaHelper.QuestDescription(collect), StringComparison.Ordinal);
        // A kill quest takes its title from the enemy and not from the sum. The minus sign marks
        // high stakes and is dropped from the id, so -145 asks for 145.
        Assert.Equal("quest_title_kill_145", QuestLocaHelper.QuestTitleTextID(Fetch with { Type = QuestType.Kill, Enemy = -145 }));
        Assert.True(QuestLocaHelper.IsHighStakesQuest(Fetch with { Enemy = -145 }));
    }

    /// <summary>
    /// The values may be any long, so their sum can wrap around or be negative, and a plain
    /// remainder would then be negative too. The result must still lie between 0 and 19 for 20
    /// parts. The mask with 3 keeps the last argument between 0 and 3.
    /// </summary>
    [Fact]
    public void Every_quest_finds_parts_that_exist() => Gen.Long.Array[6].Sample(values =>
        Assert.InRange(QuestLocaHelper.GetQuestRandom(
            new Quest(values[0], values[1], values[2], values[3], values[4], values[5], null, QuestType.Scout), 20, (int)(values[0] & 3)), 0, 19));

    /// <summary>
    /// Ids are padded to three digits, so 7 becomes 007 and 1340 stays as it is. Some ranges lead
    /// elsewhere: 392 is a companion, and 1050 takes the name of monster 193.
    /// </summary>
    [Theory]
    [InlineData(7, "monster_name_007")]
    [InlineData(392, "companion_name_2")]
    [InlineData(925, "underworld_troll")]
    [InlineData(1050, "monster_name_193")]
    [InlineData(1340, "monster_name_1340")]
    public void Monsters_have_names(int id, string textID) => Assert.Equal(textID, QuestLocaHelper.MonsterTextID(id));

    /// <summary>
    /// The share of life left falls to the next lower step. A step includes its own limit, so 0.8
    /// gives 80 and 0.5 gives 50, while 0.2 drops to 0.
    /// </summary>
    [Theory]
    [InlineData(FightType.Quest, 0.8f, true, "fight_result_text_type_1_won_80")]
    [InlineData(FightType.FortDefendNoRevenge, 0.5f, false, "fight_result_text_type_8_lost_50")]
    [InlineData(FightType.PVP, 0.2f, true, "fight_result_text_type_0_won_0")]
    public void A_fight_ends_well_or_narrowly(FightType type, float life, bool won, string textID) =>
        Assert.Equal(textID, QuestLocaHelper.FightResultTextID(type, life, won));

    /// <summary>
    /// Easteros_B carries on the count of Easteros, so its level 3 becomes 13 under the same number
    /// 14. Twister and the portal have one text, whatever the level.
    /// </summary>
    [Theory]
    [InlineData(DungeonType.Easteros, 3, false, "dungeon_14_level_03_text")]
    [InlineData(DungeonType.Easteros_B, 3, false, "dungeon_14_level_13_text")]
    [InlineData(DungeonType.Twister, 5, true, "dungeon_15_text")]
    [InlineData(DungeonType.SinglePortal, 5, false, "dungeon_enemy_text_portal")]
    public void Dungeons_tell_what_waits_on_a_level(DungeonType type, int level, bool isShadow, string textID) =>
        Assert.Equal(textID, DungeonLocaHelper.DungeonDescriptionTextID(type, level, isShadow));

    [Theory]
    [InlineData(DungeonType.Hell, false, "[dungeon_unlock_condition_light_dungeon_completed]", false)]
    [InlineData(DungeonType.Ring, false, "[dungeon_unlock_condition_light_dungeon_levels]", true)]
    [InlineData(DungeonType.RuinsOfGnark, true, "[dungeon_unlock_condition_shadow_dungeon_levels]", false)]
    [InlineData(DungeonType.Nordic, false, "[dungeon_unlock_condition_level]", true)]
    public void Dungeons_open_after_others_or_with_experience(DungeonType type, bool isShadow, string text, bool isFulfilled)
    {
        // One state serves all the rows: level 180 is enough for Nordic, and five levels in one
        // light dungeon are the only progress set here. The rows thus show conditions that are met
        // and others that are not.
        _world.Model.Players.Own.Character.Level = 180;
        _world.Model.Dungeons.DungeonProgressLight[DungeonType.CircusOfTerror] = 5;
        var condition = Assert.Single(DungeonLocaHelper.GetUnlockConditions(type, isShadow));
        Assert.Equal((text, isFulfilled), (condition.Text, condition.Fulfilled));
    }

    [Fact]
    public void The_tower_opens_after_nine_dungeons()
    {
        var own = _world.Model.Players.Own;
        // The loop relies on these dungeons having consecutive values in the enum. Ten levels
        // count as completed, so the 9 set below is enough to fail.
        for (var type = DungeonType.DesecratedCatacombs; type <= DungeonType.PyramidsOfMadness; type++)
            _world.Model.Dungeons.DungeonProgressLight[type] = 10;
        own.Character.Level = 125;
        Assert.All(DungeonLocaHelper.GetUnlockConditions(DungeonCardType.Tower), condition => Assert.True(condition.Fulfilled));
        _world.Model.Dungeons.DungeonProgressLight[DungeonType.ToxicTree] = 9;
        // The level condition comes first and is still met; the one for the dungeons turns false
        // through a single unfinished one.
        Assert.Equal([true, false], DungeonLocaHelper.GetUnlockConditions(DungeonCardType.Tower).Select(condition => condition.Fulfilled));
        // A dungeon without conditions gives an empty list.
        Assert.Empty(DungeonLocaHelper.GetUnlockConditions(DungeonType.DesecratedCatacombs, isShadow: false));
    }

    /// <summary>
    /// A letter with a number is shortened: s12 becomes #12, and W3 becomes INT #3 although its W
    /// is a capital. Names without a number keep their first part. Whatever stands before an @ is
    /// left out, and world.org is shown whole, with an empty land.
    /// </summary>
    [Theory]
    [InlineData("s12.hzgame.eu", "#12", "eu")]
    [InlineData("W3.hzgame.net", "INT #3", "net")]
    [InlineData("fun.hzgame.net", "fun", "net")]
    [InlineData("name:pass@world.org", "world.org", "")]
    [InlineData("", "", "")]
    public void Worlds_have_short_names(string host, string name, string land)
    {
        Assert.Equal(name, WorldSelectLocaHelper.GetShortWorldName(host, out string tld));
        Assert.Equal(land, tld);
    }

    [Theory]
    [InlineData(DungeonBuffType.Crowbar, 1, "[dot_buff_active_door]")]
    [InlineData(DungeonBuffType.Magnet, 3, "[dot_buff_active_fights]")]
    [InlineData(DungeonBuffType.BrokenArmor, 2, "[dot_buff_active_rooms]")]
    public void A_buff_lasts_for_one_place_or_several(DungeonBuffType type, int duration, string text)
    {
        string tooltip = DotLocaHelper.GetTooltipText(new DungeonBuff(type, 5, duration, 10));
        Assert.Contains(text, tooltip, StringComparison.Ordinal);
        // BrokenArmor is the one debuff among the rows. The comparison works both ways: its
        // tooltip must have the debuff name and the boss limitation, and the other two must have
        // neither.
        Assert.Equal(type == DungeonBuffType.BrokenArmor, tooltip.Contains("dot_debuff_name_1", StringComparison.Ordinal));
        Assert.Equal(type == DungeonBuffType.BrokenArmor, tooltip.Contains("limitation_boss", StringComparison.Ordinal));
    }

    [Fact]
    public void A_gem_of_fate_without_an_effect_changes_the_dungeon()
    {
        // The positive effect is None, so the text falls back to the generation effect, the epic
        // doors. The negative side has an effect of its own, and its id ends in _neg.
        var gem = new GemOfFateData(DungeonGemOfFate.GemOfFate7, DungeonGemOfFateEffect.None, 0,
            DungeonGemOfFateEffect.FleeChance, -15, DungeonGemOfFateGenerationEffect.EpicDoors);
        Assert.EndsWith("[gof_effect_epic_doors]", DotLocaHelper.GetGemOfFateEffectText(gem, isPositive: true), StringComparison.Ordinal);
        Assert.EndsWith("[gof_effect_flee_chance_neg]", DotLocaHelper.GetGemOfFateEffectText(gem, isPositive: false), StringComparison.Ordinal);
        Assert.Equal("gof_name_07", DotLocaHelper.GetGemOfFateNameKey(gem.Type));
    }
}
