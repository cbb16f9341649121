/*
 * Drives the guild pages of the game from the player's side: clicks, keys, commands and lost
 * answers go in, and the tests check the guild, the screen on top and the texts on the stage. A
 * test starts a Road, usually through OnOwnPage or Road.WithHero, reaches the guild page, the
 * finder or a fight, and then reads the client's state through statics such as Road.Model and
 * ScreenManager.Instance. Since that state hangs on the running Road, the game has to be created
 * before anything is read and is disposed when the test ends. Arrange changes the world behind the
 * client's back, whereas Run, Click and Press go through the client; the tests often advance the
 * stage afterwards so that the page can follow.
 */
using System.Text.RegularExpressions;
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.GuildsModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PetsModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Road.Tests;

public sealed class GuildTests
{
    /// <summary>
    /// Looked up anew at each use, so an assertion sees the guild as it stands after the last
    /// request. The exclamation mark checks nothing: while the hero has no guild, reading a member
    /// of the result throws.
    /// </summary>
    private static Guild Own => Road.Model.Guilds.Own!;

    [Fact]
    public void The_catapult_asks_before_it_takes_a_mushroom()
    {
        using var game = OnOwnPage();
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        int loaded = Own.CatapultMushrooms;
        game.Click("Catapult");
        // A plain click on the button must leave the count alone. The mushroom is loaded when
        // game.Confirm goes through the same button two lines below.
        game.Click("Confirm");
        Assert.Equal(loaded, Own.CatapultMushrooms);
        game.Confirm("Confirm");
        Assert.Equal(loaded + 1, Own.CatapultMushrooms);
        Assert.Contains("Catapult", game.Stage.Texts);
    }

    [Theory]
    [InlineData("en", "desktop")]
    [InlineData("de", "desktop")]
    [InlineData("en", "phone")]
    [InlineData("de", "phone")]
    public void The_plate_of_a_raid_has_room_for_every_name_and_its_price_or_its_time(string language, string device)
    {
        using var game = OnOwnPage(device);
        Road.Model.Settings.SetLanguage(language);
        game.Stage.Settle();
        var wars = Find<GuildActionView>();
        // The index 2 picks the third action button in tree order, the one for raids; another
        // button placed before it would shift this and the [1] used for the defence elsewhere.
        var (plate, time) = (wars.Node.GetAllBelow<GuildActionButton>()[2], Road.Model.Server.EstimatedServerDateTime);
        // Target 0 means that nothing is declared, so the plate shows the price, with a point or a
        // comma by language: 10.000 or 10,000. With RaidTarget it shows the hour and minute of the
        // attack instead.
        foreach (var (target, told) in (ReadOnlySpan<(long, string)>)[(0, "10[.,]000"), (GuildFights.RaidTarget, $"{time:HH:mm}")])
        {
            // The level runs from 0 to Raids - 1, so the name of each raid is laid out once with
            // the price and once with the time.
            for (int won = 0; won < GuildFights.Raids; won++)
            {
                (Own.RaidLevel, Own.AttackTarget, Own.AttackTime) = (won, target, (long)Road.Model.Server.EstimatedServerTime);
                Own.AttackDeclarer = Own.Leader!.ID;
                // The guild was altered in the client's model without a request, so the view has
                // to be handed it again, and a frame has to pass before IsCut and the text tell of
                // the new layout.
                wars.SetGuild(Own, null);
                game.Stage.Frame();
                Assert.DoesNotContain(wars.Node.GetAllBelow<Paragraph>(), text => text.IsCut);
                Assert.Matches(told, plate.Node.GetBelow<Paragraph>()!.Text);
            }
        }
    }

    [Fact]
    public void The_leader_leafs_through_the_elements_and_chooses_another_pet()
    {
        using var game = OnOwnPage("phone");
        game.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.GuildPetSelect, NullScreenProperties.Properties));
        var dialog = ScreenManager.Instance!.CurrentDialog!.Node;
        var middle = dialog.GetBelow<GuildPetView>()!.Rect.WorldCenter;
        game.Stage.Drag(middle, middle + new System.Numerics.Vector2(200, 0));
        // The tab's index is compared with the number of the PetType, so the order of the tabs has
        // to follow that enum. A drag of 200 to the right must end on Water.
        Assert.Equal((int)PetType.Water, dialog.GetBelow<Tabs>()!.Tab);
        game.Click("Shadow");
        game.Click(dialog.GetBelow<GuildPetView>()!);
        // One check for two results: the pet is stored in the guild, and the dialog has closed,
        // since the guild page is on top again.
        Assert.Equal((1, ScreenType.GuildInfo), (Own.PetID, Road.Top));
    }

    [Fact]
    public void The_leader_discards_one_coat_of_arms_and_saves_another()
    {
        using var game = OnOwnPage();
        var page = GuildInfoScreen.Current!;
        string before = Own.COA!.ToString();
        // Discard has to come first. It leaves the arms as they were, so the text in before is
        // still the right measure when Save follows and must differ from it.
        foreach (var (end, changes) in new[] { ("Discard", false), ("Save", true) })
        {
            page.OnCOAClicked();
            page.Node.GetBelow<COAView>()!.HelmDesign++;
            game.Click(end);
            Assert.Equal(changes, Own.COA!.ToString() != before);
        }
    }

    [Theory]
    [InlineData(false)]     // he stays in the town, and is asked again at once
    [InlineData(true)]      // he comes back to it later
    public void A_fight_of_the_guild_whose_answer_was_lost_is_offered_again(bool leaves)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new GroupRaidDeclareRequest());
        game.Wait(300);
        game.Arrange(_ => { });
        game.Run(new OpenTownCommand(checkCalendar: false));
        // Names the request whose answer goes missing. It is set before the click that sends the
        // request and mended before the poll, so the first Watch fails and the second can succeed.
        game.Outage.Loses = "GroupGetBattle";
        game.Click("Watch");
        // When he leaves, the poll reaches him on the guild page and the offer has to appear on
        // his return to town. Otherwise the poll alone must bring it back while he stays.
        if (leaves) game.Run(new OpenOwnGuildCommand());
        game.Outage.Mend();
        game.Run(new PollAction());
        if (leaves) game.Run(new OpenTownCommand(checkCalendar: false));
        game.Click("Watch");
        game.WaitFor(() => Road.Screen == ScreenType.Fight);
        Assert.Equal(FightType.Raid, Road.Model.Battles.CurrentBattle!.LastFight!.FightType);
        game.Run(new OpenTownCommand(checkCalendar: false));
        // Once the fight has been seen, nothing may lie over the town, so the same fight is not
        // offered a further time.
        Assert.Equal(ScreenType.Town, Road.Top);
    }

    [Fact]
    public void Whose_name_for_a_guild_is_taken_can_still_join_one()
    {
        // Without HeroStart.Grown the hero belongs to no guild, which is why OpenOwnGuildCommand
        // ends at the finder, GuildFound, and not at a guild page.
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        Assert.Equal(ScreenType.GuildFound, Road.Top);

        var finder = ScreenManager.Instance!.CurrentScreen!;
        game.Click(finder.Node.GetAllBelow<Field>().First(field => field.HintID == "guild_name_hint"));
        // Takes the name of a guild that the world already has, so founding must be refused and
        // the finder must stay usable for joining.
        game.Stage.Type(game.Realm.Guilds.GetName(World.Guilds.AllGuilds.GetID(1)));
        game.Click("Found guild");
        game.CloseDialogs();
        Assert.Equal(ScreenType.GuildFound, Road.Top);
        game.Click("Join guild");
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        Assert.Equal(GuildRankType.Member, Own.OwnMember!.Rank);
    }

    [Fact]
    public void Whoever_looks_for_a_guild_in_vain_writes_the_next_name_or_rank_in_its_place()
    {
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        var search = ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<Field>().First(field => field.HintID == "guild_search");
        game.Click(search);
        // The field is clicked once, before the loop. After a vain search the next text must
        // replace the last one: "Nobody at all" followed by "99999" has to leave "99999", not both
        // joined. The repeated number checks that the same search can be made twice.
        foreach (string wanted in (string[])["Nobody at all", "99999", "99999", "0"])
        {
            game.Stage.Type(wanted);
            game.Press(Key.Return);
            Assert.Equal((search, wanted), (VantorInputField.ActiveInputField, search.Value));
        }
    }

    [Theory]
    [InlineData("guild_search", "")]
    [InlineData("guild_search", "Turnip Fr")]
    [InlineData("guild_name_hint", "")]
    [InlineData("guild_name_hint", "  ")]
    [InlineData("guild_name_hint", "Turnip Friends")]
    public void Whoever_presses_Return_too_early_or_too_often_in_the_finder_goes_on_writing_there(string hint, string text)
    {
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        var field = ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<Field>().First(field => field.HintID == hint);
        game.Click(field);
        game.Stage.Type(text);
        // Created for its effect on the game, so the object itself is dropped. It has to be in
        // place before the first Return is typed.
        _ = new SlowLine(game);
        // Two Returns and a word arrive in one go, so the second Return and the letters do not
        // wait for an answer to the first. Neither Return may enter the text or take the focus
        // away: "Turnip Friends" must become "Turnip Friendsmagic", and two blanks must become two
        // blanks and "magic".
        game.Stage.WriteOn("\n\nmagic");
        Assert.Equal((ScreenType.GuildFound, text + "magic"), (Road.Top, field.Value));
    }

    [Fact]
    public void Where_no_guild_has_an_open_place_the_best_one_is_shown_at_every_visit()
    {
        using var game = Road.WithHero();
        for (int visit = 0; visit < 2; visit++)
        {
            Road.Model.Guilds.JoinableGuilds.Clear();
            // The greatest possible time makes the emptied list count as up to date, so the finder
            // has no open guild to offer. Both values are set again at each visit, so the second
            // starts from the same state as the first.
            Road.Model.Guilds.JoinableGuildsLastUpdate = long.MaxValue;
            game.Run(new OpenGuildFinderCommand("en"));
            game.CloseDialogs();
            Assert.NotNull(ScreenManager.Instance!.CurrentScreen!.GetSubScreen<GuildInfoScreen>(ScreenType.GuildInfo));
            game.Run(new OpenTownCommand(checkCalendar: false));
        }
    }

    [Fact]
    public void Who_has_founded_a_guild_comes_home_to_it_although_the_answer_was_lost()
    {
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        game.Click(ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<Field>().First(field => field.HintID == "guild_name_hint"));
        game.Stage.Type("Turnip Friends");
        game.Outage.Loses = "GroupFound";
        game.Click("Found guild");
        game.Outage.Mend();
        // Nothing is clicked after the outage is mended: the client has to find out by itself that
        // the guild was founded and go to its page.
        game.WaitFor(() => Road.Top == ScreenType.GuildInfo);
        Assert.Equal("Turnip Friends", Own.Name);
        // The line is compared with the localized text, so the check does not depend on the
        // wording. The client must not have tried to use the guild chat while it believed it had
        // no guild.
        Assert.DoesNotContain(ConsoleController.Instance!.Log, line => line == LocaProvider.Localize("error_no_guild_chat"));
    }

    [Fact]
    public void Whom_a_lost_answer_has_invited_or_thrown_out_may_be_invited_or_thrown_out_again()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand(checkCalendar: false));
        long guest = 0;
        // The guest's number has to be known before the list below is built, because the commands
        // receive the value of guest when they are constructed.
        game.Arrange((_, realm) => guest = realm.Meet("Thekla Tinpot")!.PlayerID);
        // The order matters: the removal needs the guest whom the invitation has brought in. Both
        // commands run twice, first with the answer lost and then with it delivered, and the
        // repeat must not end in an error on top of the town.
        foreach (var (request, command) in (ReadOnlySpan<(string, Core.Commands.ACommand)>)
            [("GroupInviteMember", new InviteToGuildCommand(guest)), ("GroupRemoveMember", new RemoveGuildMemberCommand(guest))])
        {
            game.Outage.Loses = request;
            game.Run(command);
            game.Outage.Mend();
            game.Run(command);
            // The expected membership follows from the request: after the invitation the guest
            // must be found in the guild, after the removal not.
            Assert.Equal((ScreenType.Town, request == "GroupInviteMember"), (Road.Top, Own.GetMember(guest) != null));
        }
    }

    [Theory]
    [InlineData(true)]      // the world has heard it
    [InlineData(false)]
    public void Who_is_made_an_officer_once_more_after_a_lost_answer_is_one(bool isHeard)
    {
        using var game = OnOwnPage();
        long member = Enumerable.Range(0, Own.SlotCount).Select(place => Own.Item(place)!).First(one => one.Rank == GuildRankType.Member).ID;
        (game.Outage.Loses, game.Outage.IsCut) = (isHeard ? "GroupSetOfficer" : null, !isHeard);
        // The same command promotes a member and demotes an officer. If the world has heard the
        // first try, he is an officer already, and a blind repeat would take the rank away again.
        // The repeat must therefore end at Officier in both cases, and the third run, with nothing
        // lost before it, must demote him.
        game.Run(new SetGuildOfficerCommand(member));
        game.Outage.Mend();
        game.Run(new SetGuildOfficerCommand(member));
        Assert.Equal(GuildRankType.Officier, Own.GetMember(member)!.Rank);
        game.Run(new SetGuildOfficerCommand(member));
        Assert.Equal(GuildRankType.Member, Own.GetMember(member)!.Rank);
    }

    [Theory]
    [InlineData(true)]      // the world has heard it
    [InlineData(false)]
    public void A_place_that_is_opened_once_more_after_a_lost_answer_is_one_place(bool isHeard)
    {
        using var game = OnOwnPage();
        // Two kinds of outage follow: with Loses the world opens the place but the answer is
        // missing, with IsCut the request does not arrive. Either way the first two clicks
        // together count as one place, open + 1, and the third is a new wish, open + 2.
        long open = Own.JoinSlotCount;
        (game.Outage.Loses, game.Outage.IsCut) = (isHeard ? "GroupSetJoinSlot" : null, !isHeard);
        game.Click("Open");
        game.Outage.Mend();
        game.Click("Open");
        Assert.Equal(open + 1, Own.JoinSlotCount);
        game.Click("Open");
        Assert.Equal(open + 2, Own.JoinSlotCount);
    }

    [Fact]
    public void Who_is_chosen_among_the_members_stays_so_when_another_one_is_thrown_out()
    {
        using var game = OnOwnPage();
        var chosen = Find<RowList<MemberItem>>().Node.GetAllBelow<MemberItem>().Single(row => row.Index == 3);
        // The name is kept as text, because the rows are searched again after the removal and the
        // selection may then sit in a different row object.
        string name = chosen.Name;
        game.Click(chosen);
        // The member at place 2 stands before the chosen one at 3, so the chosen one moves up to
        // 2. The selection has to follow the person, not the number; Single also demands that no
        // second row is selected.
        game.Run(new RemoveGuildMemberCommand(Own.Item(2)!.ID));
        Assert.Equal((2, name), Find<RowList<MemberItem>>().Node.GetAllBelow<MemberItem>().Where(row => row.IsSelected)
            .Select(row => (row.Index, row.Name)).Single());
    }

    [Fact]
    public void From_the_members_of_a_guild_with_open_places_the_way_leads_back_to_the_guild_and_its_neighbours()
    {
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        foreach (bool looksAtMember in (bool[])[false, true])
        {
            // On the page of a foreign guild the last action button leads to its members. The
            // second round also picks a member there, which must not cost an extra Escape on the
            // way back.
            game.Click(Find<GuildActionView>().Node.GetAllBelow<GuildActionButton>().Last());
            if (looksAtMember) game.Click(Find<RowList<MemberItem>>().Node.GetAllBelow<MemberItem>()[1]);
            game.Press(Key.Escape);
            Assert.Equal(ScreenType.GuildFound, Road.Top);
            // The pane with the members must be gone, not merely covered, so the list of panes is
            // compared as a whole.
            Assert.Equal([ScreenType.GuildInfo], ScreenManager.Instance!.CurrentScreen!.Subscreens.Select(pane => pane.Type));
        }
        // After two rounds through the members a single Escape must still reach the town, so the
        // rounds may not leave steps behind in the way back.
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Town, Road.Top);
    }

    [Fact]
    public void A_member_may_look_for_another_guild_while_his_purse_changes()
    {
        using var game = OnOwnPage();
        game.Run(new OpenGuildFinderCommand("en"));
        Assert.Equal("You have a guild. Leave that one first.", game.Stage.Find("Found guild").GetAbove<MainButton>()!.Hindrance);
        // A single silver is enough to make the purse change while the finder is open; the update
        // must not throw him back to his own guild.
        game.Arrange(hero => hero.Gain(World.Players.Resource.Silver, 1));
        Assert.Equal(ScreenType.GuildFound, Road.Top);
    }

    [Fact]
    public void The_leader_opens_a_place_for_strangers_and_takes_it_away_again()
    {
        using var game = OnOwnPage();
        var list = ScreenManager.Instance!.CurrentScreen!.GetSubScreen<GuildMemberListScreen>(ScreenType.GuildMemberList)!;
        long before = Own.JoinSlotCount;
        game.Click(list.Node.GetBelow<Field>()!);
        // The level also serves as a mark: an open place has no member's name to search for, so
        // its row is found below by the 77 in its label.
        game.Stage.Type("77");
        game.Click("Open");
        Assert.Equal(before + 1, Own.JoinSlotCount);

        // His place stays empty, and those after him keep theirs.
        game.Run(new RemoveGuildMemberCommand(Own.Item(5)!.ID));
        game.Stage.Advance(0.5);
        var row = list.Node.GetAllBelow<MemberItem>().Last(item => item.Node.GetAllBelow<Label>().Any(label => label.Text.Contains("77")));
        // An empty place now lies before this row. The tool has to act on the row's own place in
        // the guild, not on its position among the filled ones, or the count would not return to
        // before.
        game.Click(row.Node.GetBelow<Tool>()!);
        Assert.Equal(before, Own.JoinSlotCount);
    }

    [Fact]
    public void Escape_closes_the_list_of_languages_before_the_page()
    {
        using var game = OnOwnPage();
        var picker = Find<LanguagePicker>();
        game.Click(picker);
        Assert.True(picker.IsOpen);
        game.Press(Key.Escape);
        // The first Escape is used up by the list of languages; the page has to stay until the
        // second.
        Assert.Equal((false, ScreenType.GuildInfo), (picker.IsOpen, Road.Top));
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    [Fact]
    public void Return_starts_one_fight_and_none_from_a_field()
    {
        using var game = OnOwnPage();
        game.Click(Find<GuildMemberListScreen>().Node.GetBelow<Field>()!);
        game.Stage.Type("77");
        // The focus is still in the level field, so Return belongs to the field and may not start
        // a fight on the page behind it.
        game.Press(Key.Return);
        Assert.Equal(ScreenType.GuildInfo, Road.Top);

        game.Click("Pets");
        game.Pay();
        game.WaitFor(() => Road.Top == ScreenType.Fight);
        Assert.Contains("Hydra with One Opinion", game.Stage.Texts);
        // The fight that began is the one against the pet. The daily fight at the portal must
        // still be unused, which shows that one fight was started and not two.
        Assert.False(Own.FoughtPortalToday);
    }

    [Fact]
    public void A_second_quick_Return_after_a_question_or_a_fight_does_not_use_up_the_fight_of_the_day()
    {
        using var game = OnOwnPage();
        game.Run(new DeclareRaidCommand());
        game.Wait(0.5);
        // The first Return answers the question of the raid. The second comes when the guild page
        // is on top again, where Return would start the portal fight, so it has to be ignored.
        PressTwice();
        Assert.Equal((ScreenType.GuildInfo, false), (Road.Top, Own.FoughtPortalToday));

        // Lets the declared raid fall due, so that Watch is offered in town. The same double press
        // is then tried at the end of a fight, the other way in which the guild page comes up
        // under a waiting finger.
        game.Wait(300);
        game.Arrange(_ => { });
        game.Run(new OpenTownCommand(checkCalendar: false));
        game.Click("Watch");
        game.Stage.Advance(3);
        game.Press(Key.Return);
        game.Stage.Advance(2);
        PressTwice();
        Assert.Equal((ScreenType.GuildInfo, false), (Road.Top, Own.FoughtPortalToday));

        // The gap of 0.15 seconds is that of a hasty double press. The two seconds afterwards give
        // a fight started by mistake time to show up before the caller checks.
        void PressTwice()
        {
            game.Press(Key.Return);
            game.Stage.Advance(0.15);
            game.Press(Key.Return);
            game.Stage.Advance(2);
        }
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Beside_the_hall_of_fame_the_own_guild_keeps_its_skills_and_its_portal(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenRankingCommand(HarnockAndZindle.RankingModel.RankingType.Guilds, 1));
        // The own guild is opened here as any other would be, by its number and from the ranking.
        // It must still offer the skills and the portal of a member.
        game.Run(new ShowGuildCommand(Own.ID));
        game.Click("Skills");
        game.Click(Find<GuildUpgradeTabView>().Node.GetBelow<SmallButton>()!);
        Assert.Contains(game.Stage.Texts, text => text.StartsWith("You gave 31 of", StringComparison.Ordinal));

        game.Click(Find<DemonPortalTabView>().Node.GetBelow<MainButton>()!);
        game.WaitFor(() => Road.Top == ScreenType.Fight);
    }

    [Fact]
    public void Return_fights_the_demon_but_not_while_the_player_paints_arms()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        var page = GuildInfoScreen.Current!;
        page.OnCOAClicked();
        game.Stage.Advance(0.5);
        game.Press(Key.Return);
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        // Opening the page anew ends the painting of the arms, so the same key that did nothing
        // before must now lead to the demon.
        page.OnOpenScreen();
        game.Press(Key.Return);
        game.WaitFor(() => Road.Top == ScreenType.Fight);
    }

    [Fact]
    public void A_double_click_gives_one_level_to_the_guild_and_no_second_one_at_another_price()
    {
        using var game = OnOwnPage();
        game.Click("Skills");
        var (improve, mushrooms) = (Find<GuildUpgradeTabView>().Node.GetBelow<SmallButton>()!, Road.Model.Ressources.Mushrooms);
        // Read before the clicks, because the button may show another price once the level has
        // risen.
        long price = improve.Price.AmountOf(Good.Mushrooms);
        game.Click(improve);
        game.Click(improve);
        // Exactly one price may be missing. A second level, at whatever price, would leave fewer
        // mushrooms.
        Assert.Equal(mushrooms - price, Road.Model.Ressources.Mushrooms);
    }

    [Fact]
    public void An_empty_purse_declares_no_war_and_starts_no_raid()
    {
        using var game = OnOwnPage();
        // Spends the whole amount the hero has, which leaves him with no silver. The dialogs still
        // open, but their main button must be blocked.
        game.Arrange(hero => hero.TrySpend(World.Players.Resource.Silver, hero[World.Players.Resource.Silver]));
        foreach (var command in (ReadOnlySpan<Core.Commands.ACommand>)[new DeclareAttackCommand(Own.ID + 1), new DeclareRaidCommand()])
        {
            game.Run(command);
            Assert.False(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!.IsInteractable);
            // Closes the dialog of the first command, so that CurrentDialog in the next round is
            // the one of the second.
            game.Run(new CloseCurrentScreenAction());
        }
    }

    [Fact]
    public void A_member_with_an_empty_purse_joins_both_fights_on_the_own_page_and_on_that_of_the_enemy()
    {
        using var game = OnOwnPage();
        long enemy = Own.ID + 1;
        game.Arrange((hero, realm) =>
        {
            // The stored guild is not edited in place: a copy is changed and handed back through
            // Keep. The other tests that alter a guild in the world do the same.
            var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
            (guild.AttackTarget, guild.AttackTime, guild.DefenseTarget, guild.DefenseTime) = (enemy, realm.Now + 600, enemy, realm.Now + 900);
            realm.Guilds.Keep(guild);
            // The purse is emptied together with the declaration of the fights, so both joins
            // below have to work without silver.
            hero.TrySpend(World.Players.Resource.Silver, hero[World.Players.Resource.Silver]);
        });
        game.Stage.Advance(0.5);
        game.Click(Find<GuildActionView>().Node.GetAllBelow<GuildActionButton>()[1]);
        Assert.True(Own.OwnMember!.JoinsDefense);

        // The defence was joined on the own page; the attack is joined on the enemy's page, where
        // the command also asks in a dialog first.
        game.Run(new ShowGuildCommand(enemy));
        game.Click("Join attack");
        game.Stage.Advance(0.5);
        game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
        Assert.True(Own.OwnMember!.JoinsAttack);
    }

    /// <param name="enemy">Another guild, or the sign of a raid.</param>
    [Theory]
    [InlineData(GuildFights.RaidTarget, FightType.Raid, 20, true)]
    [InlineData(50_020, FightType.Battle, 20, true)]
    [InlineData(50_001, FightType.Battle, 1, false)]
    public void A_fight_of_the_guild_that_was_watched_is_kept_and_ends_the_same_for_whoever_has_changed_sides(
        long enemy, FightType type, int fighters, bool won)
    {
        using var game = OnOwnPage();
        // Puts an older fight into the log before it is counted. The entry at index 0 is later
        // expected to be the guild's fight, so new entries must go in front.
        game.Run(new FightPlayerPortalCommand(followCommand: null));
        int before = Road.Model.CombatLog.Count;
        game.Arrange((hero, realm) =>
        {
            // The level of a member also carries his consent to the attack: adding JoinsAttack
            // marks him as a fighter. The slice marks the first 20 places or just the first one,
            // and this has to happen before Keep. With 20 the fight is expected to be won, with 1
            // lost.
            var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
            (guild.AttackTarget, guild.AttackTime) = (enemy, realm.Now + 60);
            foreach (ref long level in guild.MemberLevel[..fighters]) level += GuildPlaces.JoinsAttack;
            realm.Guilds.Keep(guild);
        });
        game.Wait(7200);
        game.Run(new OpenTownCommand(checkCalendar: false));
        game.Click("Watch");
        game.WaitFor(() => Road.Top == ScreenType.Fight);
        string outcome = Describe(game);
        // Changes the switch on the result before leaving; the fight must be found in the log
        // afterwards.
        game.Click(Find<Switch>());
        game.Click("Continue");

        var kept = Road.Model.CombatLog.GetCombatLogFromIndex(0)!;
        Assert.Equal((before + 1, type, won), (Road.Model.CombatLog.Count, kept.FightType, kept.Won));
        // For a raid the log keeps a number as text in place of a name, for a battle the name of
        // the guild on the right.
        Assert.Equal(type == FightType.Raid ? "24" : Road.Model.Battles.CurrentBattle!.RightGuildName, kept.Enemy);

        // After a raid the hero is left without a guild, after a battle he is moved into the guild
        // he fought against. The replay must go by the sides stored with the fight and not by his
        // present guild, or the outcome would be turned round.
        game.Arrange(hero => hero.GroupID = enemy == GuildFights.RaidTarget ? 0 : enemy);
        game.Run(new FightViewCombatLogCommand(kept.ID, type, new OpenFightScreenCommand(type, isReplay: true, level: 0)));
        Assert.Equal(outcome, Describe(game));
    }

    [Fact]
    public void Two_heroes_see_the_battle_between_their_guilds_and_one_of_them_has_won()
    {
        using var game = new Road(HeroStart.Grown);
        foreach (string name in (string[])["Anna", "Otto"])
            game.Run(new AccountCreateRequest(name, "pineapple7", "", Gender.Male, Race.Human, Class.Mage, new FaceData(), 0, "", "en"));
        Enter("Otto");
        game.Run(new GroupFoundRequest("Salt"));
        // Must be read while Otto is logged in, because Own follows the current player and means
        // another guild after Anna's login.
        long defender = Own.ID;
        Enter("Anna");
        game.Run(new ShowGuildCommand(defender));
        game.Click("Attack");
        game.Confirm(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
        Enter("Otto");
        Assert.Contains(ConsoleController.Instance!.Log, line => line.Contains("Anna</b></link> wants to fight with you.", StringComparison.Ordinal));
        game.Run(new OpenOwnGuildCommand());
        game.CloseDialogs();
        game.Click(Find<GuildActionView>().Node.GetAllBelow<GuildActionButton>()[1]);
        Assert.True(Own.OwnMember!.JoinsDefense);
        game.Wait(600);
        // The same battle is watched once from each side. One hero must see a victory and the
        // other a defeat, so the two descriptions have to differ.
        string[] outcomes = [Watch("Otto"), Watch("Anna")];
        Assert.NotEqual(outcomes[0], outcomes[1]);

        void Enter(string name)
        {
            // Prefers the password that the preferences hold for the name and falls back on the
            // one given at the creation of the account.
            string password = PlayerPrefHandling.FindPlayer(name)?.Password ?? "pineapple7";
            game.Run(new LoginCommand(name, password, new OpenTownCommand(checkCalendar: false)));
        }

        string Watch(string name)
        {
            // Other dialogs may lie over the offer after the login; they are closed one after the
            // other until "Watch" is on the stage.
            Enter(name);
            while (!game.Stage.Texts.Contains("Watch")) game.Run(new CloseCurrentScreenAction());
            game.Click("Watch");
            game.WaitFor(() => Road.Screen == ScreenType.Fight);
            game.CloseDialogs();
            return Describe(game);
        }
    }

    [Fact]
    public void Who_changes_his_guild_reads_what_the_new_one_has_said()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Nine lines make the old guild's chat longer than that of the new one. A reading position
        // carried over from it would skip what the new guild has said.
        for (int i = 0; i < 9; i++) game.Run(new GroupChatRequest($"Line {i}"));
        long guild = World.Guilds.AllGuilds.GetID(40);
        // Spoken directly in the world before the hero joins, so he can learn of it only from the
        // chat he receives on joining. It must stand just before the notice of his arrival.
        World.Features.ChatRules.Say(game.Realm, guild, speaker: 1, "Who has my spoon?", game.Realm.Now);
        game.Run(new GroupRemoveMemberRequest(Road.Model.Players.Own.ID));
        game.Run(new GroupJoinRequest(game.Realm.Guilds.GetName(guild), "en"));
        string[] log = ConsoleController.Instance!.Log;
        Assert.Contains("Who has my spoon?", log[^2]);
        Assert.Contains("has joined the guild", log[^1]);
    }

    [Fact]
    public void Whatever_the_chat_tells_of_a_guild_it_tells_without_a_gap()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        HashSet<string> kinds = [];
        // Thirty days with a portal fight on each, as Wait(86_400) lets one day pass, give the
        // world time to produce messages of several kinds.
        for (int day = 0; day < 30; day++)
        {
            game.Run(new GuildPortalBattleCommand(followCommand: null));
            game.Wait(86_400);
            foreach (string line in Road.Model.Messages.ChatHistory.Where(line => line.StartsWith('#')))
            {
                PanelManager.Instance!.ChatPanel.AddSpecialLine(line);
                // A coded line such as "#in#..." splits into an empty part, "in" and the rest, so
                // index 1 is the kind. Plus and minus are spelled out because the text keys are
                // written that way.
                string kind = line.Split('#')[1].Replace("+", "plus").Replace("-", "minus"), told = Read(ConsoleController.Instance!.Log[^1]);
                // The localized sentence is filled with "~", stripped of tags and escaped; then
                // each "~" becomes "[^ ].*". An inserted value must therefore begin with something
                // other than a blank, so a missing name is noticed.
                string pattern = Regex.Escape(Read(LocaProvider.Localize($"chat_message_type_{kind}", "~", "~", "~"))).Replace("~", "[^ ].*");
                Assert.Matches($"^{pattern}$", told);
                kinds.Add(kind);
            }
        }
        // Guards against a loop that met no messages and so checked nothing: these four kinds must
        // have occurred.
        Assert.Superset(new HashSet<string> { "in", "lu", "dg", "po" }, kinds);

        static string Read(string line) => Regex.Replace(line, "<.*?>", "");
    }

    [Fact]
    public void The_page_of_an_attacker_tells_when_he_comes_and_who_of_both_guilds_takes_part()
    {
        using var game = OnOwnPage();
        long enemy = Own.ID + 1;
        game.Arrange((hero, realm) =>
        {
            var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
            (guild.DefenseTarget, guild.DefenseTime) = (enemy, realm.Now + 900);
            realm.Guilds.Keep(guild);
        });
        game.Run(new ShowGuildCommand(enemy));
        game.Click("Join defence");
        Assert.Contains("You defend", game.Stage.Texts);

        var attacker = Road.Model.Guilds.GetGuild(enemy)!;
        // The world was told only of the own guild's defence. The attacker's target and time must
        // be the mirror image of it, with the same moment on both sides.
        Assert.Equal((Own.ID, Own.DefenseTime), (attacker.AttackTarget, attacker.AttackTime));
        Assert.Contains(Enumerable.Range(0, attacker.SlotCount), place => attacker.Item(place)!.JoinsAttack);
    }

    [Fact]
    public void The_page_of_a_hero_who_is_thrown_out_becomes_that_of_a_visitor()
    {
        using var game = OnOwnPage();
        game.Click("Skills");
        // Clears the guild of the hero in the world while his page is open on the skills. Half a
        // second later the parts meant for members must have vanished.
        game.Arrange(hero => hero.GroupID = 0);
        game.Stage.Advance(0.5);
        Assert.DoesNotContain(game.Stage.Texts, text => text is "Treasure" or "Catapult" or "Guild portal" or "Open a place from level");
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Who_is_thrown_out_is_not_asked_to_join_a_guild_that_has_no_open_place(string device)
    {
        using var game = OnOwnPage(device);
        if (device == "phone") GuildInfoScreen.Current!.OpenMemberList();
        game.Stage.Settle();
        game.Arrange((hero, realm) =>
        {
            var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
            // Removes the hero and the open places alike. Were an open place left over, the offer
            // to join would be right and the check below would mean nothing.
            for (int place = 0; place < GuildPlaces.Count; place++)
                if (guild.MemberID[place] == GuildPlaces.Open || guild.MemberID[place] == hero.PlayerID) guild.Remove(place);
            realm.Guilds.Keep(guild);
            hero.GroupID = 0;
        });
        // On a phone the members fill a screen of their own, so the way back to the guild page is
        // taken here. The guild comes from the list's properties, since the hero has no own guild
        // any more.
        if (device == "phone") game.Run(new OpenGuildCommand(Find<GuildMemberListScreen>().Properties.Guild, showMembers: false));
        game.Stage.Advance(0.5);
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        Assert.DoesNotContain(game.Stage.Texts, text => text == "Join guild" || text.StartsWith("Brunhilde (", StringComparison.Ordinal));
    }

    [Fact]
    public void Return_after_a_level_opens_one_place_and_begins_no_fight()
    {
        using var game = OnOwnPage();
        int places = Own.SlotCount;
        game.Click(Core.Loca.LocaProvider.Localize("guild_place_level"));
        game.Stage.Type("12");
        // The first Return opens the place. The two that follow may neither open another nor start
        // the fight that Return begins on this page.
        for (int press = 0; press < 3; press++) game.Press(Key.Return);
        Assert.Equal((ScreenType.GuildInfo, places + 1), (Road.Top, Own.SlotCount));
    }

    [Fact]
    public void Tab_after_the_level_of_a_place_leads_to_its_button_and_not_into_what_the_guild_says_about_itself()
    {
        using var game = OnOwnPage();
        string words = Own.Description;
        game.Click(Core.Loca.LocaProvider.Localize("guild_place_level"));
        game.Stage.Type("12");
        for (int press = 0; press < 2; press++) game.Press(Key.Tab);
        // If something other than a WordButton has the focus, the cast yields null and the
        // comparison fails, instead of the test breaking off with an exception.
        Assert.Equal("guild_open_place", (game.Stage.Loop.Focus.Selected as WordButton)?.TextID);
        Assert.Equal(words, Own.Description);
    }

    [Fact]
    public void On_a_phone_the_leader_writes_the_description()
    {
        using var game = OnOwnPage("phone");
        game.Click(Find<GuildDescriptionTabView>().Node.GetBelow<Tool>()!);
        // Selects the old description, so that the next text replaces it instead of being added to
        // it.
        game.Stage.Press(Key.A, KeyModifiers.Control);
        game.Stage.Type("///");
        // While he writes, the text stands in two places on the stage, and both must show it as
        // typed. "Bring soup." is then added behind it, and Done stores the whole.
        Assert.Equal(2, game.Stage.Texts.Count(text => text == "///"));
        game.Stage.Type("Bring soup.");
        game.Click(Core.Loca.LocaProvider.Localize("touch_keyboard_done"));
        Assert.Equal("///Bring soup.", Own.Description);
    }

    /// <summary>How the fight ends that is on the screen.</summary>
    private static string Describe(Road game)
    {
        // Needs a fight on the screen. Return skips to its end, and the second afterwards lets the
        // result appear before it is read.
        game.Stage.Advance(0.5);
        game.Press(Key.Return);
        game.Stage.Advance(1);
        var screen = ScreenManager.Instance!.CurrentScreen!.Node;
        // The boards are sought even when hidden, and the one furthest to the left belongs to the
        // left side.
        var left = screen.GetAllBelow<FighterBoard>(hidden: true).MinBy(board => board.Rect.WorldCenter.X)!;
        // Checks that board and figure agree: if the left board ends at 0 life, the figure lying
        // down must be the left one, otherwise the right. Single also demands that exactly one
        // figure lies.
        Assert.Equal(left.Life.TargetLife == 0, screen.GetAllBelow<FightFigure>().Single(figure => figure.Motion == figure.Motions.Lie).IsLeft);
        // The label of the switch is left out, so that a first showing and a replay can be
        // compared by their result alone.
        return string.Join(" | ", screen.GetBelow<FightOutcome>()!.Node.GetAllBelow<VantorText>()
            .Select(text => text.Text).Where(text => text != "Save replay"));
    }

    /// <summary>
    /// Gives a hero who already has a guild and stands on its page. The caller owns the returned
    /// game and has to dispose it.
    /// </summary>
    private static Road OnOwnPage(string device = "desktop")
    {
        var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenOwnGuildCommand());
        return game;
    }

    /// <summary>
    /// Returns the first match below the container of the screens. If there is none, the result is
    /// null in spite of the exclamation mark, and the test fails where it is used.
    /// </summary>
    private static T Find<T>() where T : Engine.Scene.Component => ScreenManager.ScreenContainer.GetBelow<T>()!;
}
