/*
 * Opens the ranking lists by command, key, tab and search, and checks which list is shown and
 * which place is chosen in it. Each test builds its own game with a grown hero and disposes of it
 * at the end. Answers can be disturbed in two ways: Outage.Loses names the one to drop until Mend
 * is called, and a SlowLine holds them back until Open. Screen, List and Bar are read from the
 * managers at every use, so after a click they give what is current then.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.RankingModel;

namespace VantorGames.Road.Tests;

public sealed class HallOfFameTests
{
    private static AScreen Screen => ScreenManager.Instance!.CurrentScreen!;
    /// <summary>
    /// Do not keep the result across a change of list: each ranking has its own controller type,
    /// and a stored one would still be the old list.
    /// </summary>
    private static AListController List => Screen.Node.GetBelow<AListController>()!;
    private static FramePanel Bar => PanelManager.Instance!.FramePanel;

    [Fact]
    public void The_key_and_the_switch_lead_through_all_lists_and_back()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The order in which the toggle must lead on: seven kinds of list, and the eighth step
        // arrives at the heroes again, which closes the circle.
        Type[] lists =
        [
            typeof(HeroRankingController), typeof(GuildRankingController), typeof(FortressRankingController), typeof(PetsRankingController),
            typeof(UnderworldRankingController), typeof(GlobalHeroRankingController), typeof(GlobalGuildRankingController),
            typeof(HeroRankingController),
        ];
        foreach (var list in lists)
        {
            game.Run(new OpenRankingCommand(RankingType.Toggle));
            Assert.IsType(list, List);
            Assert.True(List.SelectedIndex > 0);
        }
        // The second round shows that the switch still works after it has been used in both
        // directions.
        for (int round = 0; round < 2; round++)
        {
            game.Click(LocaProvider.Localize("halloffame_all_worlds"));
            Assert.Contains("Kettlebrook", game.Stage.Texts);
            game.Click(LocaProvider.Localize("halloffame_this_world"));
            Assert.Equal((ScreenType.HallOfFame, Road.Model.Players.Own.HeroRank), (Road.Top, List.SelectedIndex));
        }
    }

    [Fact]
    public void Players_and_guilds_that_a_hero_knows_are_found_in_another_language()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // A local function and not a value, because it is called again after the change of
        // language and must then read the new names from the model.
        string[] Known() =>
            [Road.Model.Guilds.Own!.Name, Road.Model.Messages.MessageList[1].Sender, Road.Model.CombatLog.GetCombatLogFromIndex(0)!.Enemy];
        string[] english = Known();
        Road.Model.Settings.SetLanguage("de");
        game.Run(new AccountSetLanguageRequest("de"));
        Assert.Empty(english.Intersect(Known()));
        // Pairs each name with the ranking it belongs to: the guild with the guilds, the sender
        // and the enemy with the heroes. With the new and the old spelling that makes six
        // searches, and each must lead to the new name.
        foreach (var (ranking, name, old) in new[] { RankingType.Guilds, RankingType.Heroes, RankingType.Heroes }.Zip(Known(), english))
            foreach (string typed in new[] { name, old })
            {
                // Starting at rank 1 gives the last check its meaning: an index above 1 can only
                // come from the search.
                game.Run(new OpenRankingCommand(ranking, rank: 1));
                List.Search(typed);
                game.Stage.Settle();
                Assert.Contains(name, game.Stage.Texts);
                Assert.True(List.SelectedIndex > 1);
            }
    }

    [Fact]
    public void Whoever_climbs_sees_it_also_when_the_clock_was_set_back()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        long before = List.SelectedIndex;
        game.Run(new OpenTownCommand(checkCalendar: false));
        game.Stage.Start -= TimeSpan.FromHours(8);
        game.Arrange(hero => hero.Honor += 3000);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        // A smaller index is a better place. The upper bound is before - 1, so staying where he
        // was fails: from place 40 he must reach 39 or better.
        Assert.InRange(List.SelectedIndex, 1, before - 1);
        Assert.Contains($"{Road.Model.Players.Own.Honor:N0}", game.Stage.Texts);
    }

    [Fact]
    public void What_is_written_on_after_an_early_Return_belongs_to_the_search_until_something_is_found()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        var search = Screen.Node.GetBelow<Field>()!;
        game.Click(search);
        game.Stage.Type("Thekla Tin");
        var line = new SlowLine(game);
        // The line break sends the search for "Thekla Tin" while its answer is held back, and
        // "pot" is typed in the meantime. Once the answer is let in, the field must hold the whole
        // name and still be open for writing.
        game.Stage.WriteOn("\npot");
        line.Open();
        Assert.Equal((ScreenType.HallOfFame, "Thekla Tinpot", true), (Road.Top, search.Value, search.IsEditing));
        game.Press(Key.Return);
        Assert.False(search.IsEditing);
        long rank = List.SelectedIndex;
        // The arrow moves the list by one place only if the keys have left the search field, so
        // this also checks that the search has let go of them.
        game.Press(Key.Down);
        Assert.Equal(rank + 1, List.SelectedIndex);
    }

    [Fact]
    public void Whoever_searches_in_vain_writes_the_next_name_in_the_place_of_the_first()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        string somebody = Road.Model.Ranking.Hero.GetRank(Road.Model.Players.Own.HeroRank + 1)!.Name;
        var search = Screen.Node.GetBelow<Field>()!;
        game.Click(search);
        // An unknown name, a number beyond the list and a search without an answer. The first two
        // must say that nobody was found; the third must not, since nothing is known yet.
        foreach (string wanted in (string[])["nobody at all", "99999999", "wanda"])
        {
            game.Outage.Loses = wanted == "wanda" ? "PlayerGetHallOfFame" : null;
            game.Stage.Type(wanted);
            game.Press(Key.Return);
            // The field holds the new text alone: after "nobody at all" it reads "99999999" and
            // not both together. So a failed search leaves its text to be overwritten by the next
            // typing.
            Assert.Equal((wanted, true), (search.Value, search.IsEditing));
            Assert.Equal(wanted != "wanda", game.Stage.Texts.Contains("Nobody in this world goes by that name."));
            // Gives the message time to go, or the one from "99999999" would still be found when
            // "wanda" must show none.
            game.Stage.Advance(5);
        }
        game.Outage.Mend();
        game.Stage.Type(somebody);
        game.Press(Key.Return);
        Assert.Equal((Road.Model.Players.Own.HeroRank + 1, false), (List.SelectedIndex, search.IsEditing));
    }

    [Fact]
    public void Whoever_looks_for_a_guild_that_does_not_exist_is_told_so()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Guilds));
        game.Click(Screen.Node.GetBelow<Field>()!);
        game.Stage.Type("Nobody Whatsoever");
        game.Press(Key.Return);
        Assert.Contains("No guild goes by that name.", game.Stage.Texts);
    }

    [Theory]
    [InlineData("halloffame_forts")]
    [InlineData("halloffame_below")]
    [InlineData("halloffame_guilds")]
    public void A_list_is_as_long_as_before_when_the_player_comes_back_to_it(string tab)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        var first = Open(tab);
        // The tab in between has to be another one, so the guilds, which serve the other two
        // cases, go by way of the heroes.
        Open(tab == "halloffame_guilds" ? "halloffame_heroes" : "halloffame_guilds");
        Assert.Equal(first, Open(tab));

        string Open(string textID)
        {
            game.Click(LocaProvider.Localize(textID));
            game.Stage.Advance(0.5);
            // Puts length, chosen place and all visible texts into one string, so a difference in
            // any of them fails the comparison and can be read in its message.
            return $"{List.GetNumberOfCells()} places, {List.SelectedIndex} is chosen: {string.Join(" | ", game.Stage.Texts)}";
        }
    }

    [Fact]
    public void Whoever_clicks_twice_while_no_answer_arrives_still_sees_himself_beside_the_list()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        game.Run(new OpenTownCommand(checkCalendar: false));
        game.Wait(20);
        // Set after the first visit, so his rank is already known while both the opening and the
        // click go without their answer.
        game.Outage.Loses = "PlayerGetHallOfFame";
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        game.Click(LocaProvider.Localize("halloffame_heroes"));
        Assert.Equal((Road.Model.Players.Own.HeroRank, true), (List.SelectedIndex, Screen.HasSubscreen(ScreenType.CharacterStats)));
    }

    [Fact]
    public void A_list_whose_answer_was_lost_fills_by_itself()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        game.Outage.Loses = "FortressGetHallOfFame";
        game.Click(LocaProvider.Localize("halloffame_forts"));
        game.Outage.Mend();
        // Nothing is clicked after the loss, so the list has to ask again by itself within this
        // time.
        game.Stage.Advance(12);
        Assert.DoesNotContain("...", game.Stage.Texts);
        Assert.True(List.SelectedIndex > 0);
    }

    [Fact]
    public void The_best_of_his_world_finds_all_worlds_again()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.Honor = 1_000_000);
        game.Run(new OpenRankingCommand(RankingType.Heroes, rank: 1));
        // The list of this world is asked for once more, and that of all worlds is still fresh.
        game.Wait(10);
        game.Click(LocaProvider.Localize("halloffame_all_worlds"));
        game.Wait(10);
        game.Click(LocaProvider.Localize("halloffame_this_world"));
        game.Click(LocaProvider.Localize("halloffame_all_worlds"));
        // All twelve places must be there again, although he came from rank 1 of his own world and
        // the switch was used three times.
        Assert.Equal(12, List.GetNumberOfCells());
    }

    [Theory]
    [InlineData(null)]
    [InlineData("PlayerArenaFight")]
    public void Whoever_climbs_stands_on_his_new_place_as_soon_as_he_comes_back(string? lostAnswer)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        // Without this the test could pass with nothing having changed, as he would stand on the
        // first place from the start.
        Assert.True(List.SelectedIndex > 1);
        game.Run(new OpenArenaCommand());
        // Raised only after the ranking was loaded, so the list seen before is out of date. He
        // must stand first even when the answer to the fight is lost.
        game.Arrange(hero => hero.Honor = 1_000_000);
        game.Outage.Loses = lostAnswer;
        game.Run(new FightPlayerCommand(Road.Model.Players.GetPlayer(Road.Model.Arena.Enemies[0]), SkipFlag.None, followCommand: null));
        game.Outage.Mend();
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        Assert.Equal((1L, 1L), (List.SelectedIndex, Road.Model.Players.Own.HeroRank));
    }

    [Fact]
    public void The_members_of_a_guild_give_way_to_the_ranking_that_they_cover()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Guilds, rank: 9));
        // Relies on the order of the buttons: the last one opens the list of members.
        game.Click(Screen.GetSubScreen<GuildInfoScreen>(ScreenType.GuildInfo)!.Node.GetAllBelow<GuildActionButton>().Last());
        Assert.True(Screen.HasSubscreen(ScreenType.GuildMemberList));
        // Escape may close only the uppermost pane. The ranking stays on place 9, and the guild's
        // own pane remains beside it.
        game.Press(Key.Escape);
        Assert.Equal((ScreenType.HallOfFame, 9L), (Road.Top, List.SelectedIndex));
        Assert.Equal([ScreenType.GuildInfo], Screen.Subscreens.Select(pane => pane.Type));
    }

    [Fact]
    public void Of_two_tabs_the_one_clicked_last_opens_whichever_answer_comes_last()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenRankingCommand(RankingType.Heroes, rank: 1));
        var line = new SlowLine(game);
        game.Click(LocaProvider.Localize("halloffame_guilds"));
        game.Click(LocaProvider.Localize("halloffame_forts"));
        // Lets the answers in backwards, so that of the guilds, clicked first, arrives last. It
        // must not replace the fortresses, on whose list he finds himself chosen.
        line.Open(lastFirst: true);
        Assert.Equal(Road.Model.Players.Own.Name, Assert.IsType<FortressRankingController>(List).SelectedEntry!.Name);
    }

    [Theory]
    [InlineData(RankingType.GlobalHeroes)]
    [InlineData(RankingType.GlobalGuilds)]
    public void The_last_fight_of_the_best_names_its_winner_and_leads_back_to_where_it_was_chosen(RankingType ranking)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Collects whether battles were won or lost; the count of 2 at the end proves that both
        // occurred, so the comparison of sides was tried in both directions.
        HashSet<bool> outcomes = [];
        for (int rank = 1; rank <= 12; rank++)
        {
            game.Run(new OpenRankingCommand(ranking, rank));
            game.Stage.Advance(0.2);
            game.Click(LocaProvider.Localize("halloffame_last_fight"));
            game.Stage.Advance(0.5);
            game.Press(Key.Return);
            var battle = Road.Model.Battles.CurrentBattle!;
            // Single demands that exactly one figure lies on the ground, and the winner is whoever
            // stands opposite. If the left one lies, the right combatant must carry the winner's
            // ID and Won must be false.
            var (fight, beaten) = (battle[0]!, Screen.Node.GetAllBelow<FightFigure>().Single(figure => figure.Motion == figure.Motions.Lie));
            var winner = beaten.IsLeft ? fight.RightCombatant : fight.LeftCombatant;
            Assert.Equal((winner.ID, beaten.IsLeft), (fight.WinnerID, !battle.Won));
            Assert.Contains(LocaProvider.Localize("fight_watched", winner.Name), game.Stage.Texts);
            Assert.DoesNotContain("Save replay", game.Stage.Texts);
            outcomes.Add(battle.Won);
            game.Click("Continue");
            game.Stage.Advance(0.5);
            // Closing the fight must return to the same entry: chosen at rank 7, it is rank 7
            // again and not the top.
            Assert.Equal((ScreenType.GlobalHallOfFame, rank), (Road.Top, List.SelectedIndex));
        }
        Assert.Equal(2, outcomes.Count);
    }

    [Fact]
    public void On_a_phone_the_bar_searches_and_shows_the_last_fight()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenRankingCommand(RankingType.Heroes));
        // The buttons of the bar are found by position: 1 opens the search, 2 further down shows
        // the last fight.
        game.Click(Bar.GetBottomObject(1)!);
        // The spaces around the number must not matter: " 17 " leads to place 17.
        game.Stage.Type(" 17 ");
        game.Press(Key.Return);
        Assert.Equal((ScreenType.HallOfFame, 17L), (Road.Top, List.SelectedIndex));

        game.Run(new OpenRankingCommand(RankingType.GlobalGuilds, rank: 3));
        game.Click(Bar.GetBottomObject(2)!);
        Assert.Equal(ScreenType.Fight, Road.Top);
    }
}
