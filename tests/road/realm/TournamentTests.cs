/*
 * Follows a guild tournament from the portal in the town to the final reward: fights for tickets,
 * the snack shop, the ranking, the daily chests and the end. Most tests begin with Joined, which
 * stands the hero in the lift while the tournament has more than a day to run, and then let time
 * pass to reach the next day or the end. Others lose, delay or rewrite the server's answers
 * through Outage, to check that nothing stays locked and nothing is paid twice. Pauses between
 * inputs are chosen with care, since several rules depend on how soon a press follows the last
 * one.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Road.Tests;

public sealed partial class TournamentTests
{
    private const int Day = 86_400;

    /// <summary>
    /// Early enough that twelve hours lead into the next day of the tournament and two days beyond
    /// its end.
    /// </summary>
    private static readonly DateTimeOffset LastDayButOne = new(2026, 6, 12, 15, 0, 0, TimeSpan.Zero);

    private static GuildTournament Tournament => Road.Model.GuildTournament;

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void A_hero_joins_eats_fights_and_collects_the_chests_and_the_final_reward(string device)
    {
        using var game = Joined(device);
        Assert.Contains("Floor 1 of 500", game.Stage.Texts);

        // The view changes from the monster to the shop and back again after the purchase.
        SwitchView(game);
        // Kept before the purchase, so that cost and snack can be compared afterwards, whatever
        // the shop shows by then.
        var offer = Tournament.SnackPurchaseData[0];
        game.Click(Find<GuildTournamentShopSnackItem>());
        game.Stage.Advance(0.5);
        game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!);
        Assert.Equal((offer.Snack, 10 - offer.Cost), (Tournament.ActiveSnack, Tournament.Tickets));
        SwitchView(game);

        long coins = Road.Model.Ressources.Coins;
        game.Click(Find<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!);
        // The coins of the fight must not show while it is still running. They are added only
        // after it has been left, as the check further down demands.
        Assert.Equal((ScreenType.Fight, coins), (Road.Top, Road.Model.Ressources.Coins));
        game.Stage.Advance(0.5);
        game.Press(Key.Return);
        game.Stage.Advance(1);
        game.Click("Continue");
        game.Stage.Advance(2);
        Assert.Contains("Floor 2 of 500", game.Stage.Texts);
        Assert.True(Road.Model.Ressources.Coins > coins);

        // Twelve hours after 15:00 it is 3:00 on the next day, which brings up the daily chests.
        ComeBackLater(game, Day / 2);
        Assert.Equal(ScreenType.GuildTournamentDailyDialog, Road.Top);
        long wood = Road.Model.Ressources.Wood;
        game.Click(ScreenManager.Instance.CurrentDialog!.Node.GetBelow<MainButton>()!);
        Assert.Equal(ScreenType.GuildTournamentDailyLevelUpDialog, Road.Top);
        Assert.True(Road.Model.Ressources.Wood > wood);
        game.Stage.Advance(1);
        game.Click("Continue");

        // Two more days lie beyond the end, so the final reward is waiting.
        ComeBackLater(game, 2 * Day);
        CloseDialogsAndWait(game);
        long mushrooms = Road.Model.Ressources.Mushrooms;
        game.Click("Open");
        game.Stage.Advance(1);
        game.Click(Find<GuildTournamentRewardsComponent>().InfoBox.Node.GetBelow<MainButton>()!);
        game.Stage.Advance(2.5);
        Assert.True(Road.Model.Ressources.Mushrooms > mushrooms);
        Assert.Contains("You have collected your reward.", game.Stage.Texts);
        Assert.Equal(GuildTournamentElevatorDoors.TargetState.Closed, Find<GuildTournamentElevatorDoors>().State);

        // The result is looked up in the guild another two days later, when the tournament is the
        // last one and no longer the current one.
        game.Wait(2 * Day);
        game.Run(new PollRequest());
        game.Run(new OpenOwnGuildCommand());
        Assert.Contains("Last tournament: place 1", game.Stage.Texts);
    }

    [Fact]
    public void A_final_reward_whose_answer_was_lost_counts_as_collected()
    {
        using var game = Joined();
        // Two and a half days, computed in whole numbers: 5 * 86,400 / 2 = 216,000 seconds.
        ComeBackLater(game, 5 * Day / 2);
        CloseDialogsAndWait(game);
        game.Click("Open");
        game.Stage.Advance(1);
        // Only the answer to the claim is lost. The poll that follows has to bring the news that
        // the reward has been collected.
        game.Outage.Loses = "GroupTournamentClaim";
        game.Click(Find<GuildTournamentRewardsComponent>().InfoBox.Node.GetBelow<MainButton>()!);
        game.Outage.Mend();
        game.Run(new PollRequest());
        Assert.Contains("You have collected your reward.", game.Stage.Texts);
    }

    /// <param name="hours">By which the computer's clock is wrong at the second start.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(720)]
    [InlineData(-720)]
    public void Whoever_leaves_after_the_end_collects_the_reward_of_his_old_guild_also_after_two_restarts(int hours)
    {
        using var game = Road.WithHero(HeroStart.Grown, LastDayButOne);
        game.Wait(2 * Day);
        game.Run(new PollRequest());
        // Kept while the hero is still a member, to be compared once he has no guild to ask for
        // it.
        long rank = Tournament.Rank;
        Assert.True(Tournament.CanClaimFinalReward);
        Visit(hours);
        game.Run(new GroupRemoveMemberRequest(Road.Model.Players.Own.ID));
        // Takes the same number of hours back, so a clock that was wrong by 720 hours is right
        // again at the second restart.
        Visit(-hours);
        Assert.Equal((false, rank), (Road.Model.Guilds.HasOwnGuild, Tournament.Rank));

        // The hero has no guild by now, yet the portal must still lead him to the reward.
        Enter(game);
        CloseDialogsAndWait(game);
        game.Click("Open");
        game.Stage.Advance(1);
        game.Click(Find<GuildTournamentRewardsComponent>().InfoBox.Node.GetBelow<MainButton>()!);
        Assert.True(Tournament.IsFinalRewardClaimed);

        void Visit(int later)
        {
            // The name is read before the restart because it is what has to be clicked to bring
            // the hero back into the game.
            string name = Road.Model.Players.Own.Name;
            game.Restart(later: TimeSpan.FromHours(later));
            game.Click(name);
            game.Stage.Advance(1);
        }
    }

    [Fact]
    public void One_Return_or_one_double_click_spends_one_ticket_and_a_lost_fight_request_locks_nothing()
    {
        using var game = Joined();
        var fight = Find<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!;
        // With Alt held down, Return must not start a fight, so all ten tickets are still there.
        game.Stage.Loop.Input.Add(new RawInput.KeyDown(Key.LeftAlt));
        game.Press(Key.Return);
        game.Stage.Loop.Input.Add(new RawInput.KeyUp(Key.LeftAlt));
        Assert.Equal(10, Tournament.Tickets);

        // The request is lost with the line. A reroll afterwards takes its mushroom, which proves
        // that other requests still get through, and the tickets are untouched.
        game.Outage.IsCut = true;
        game.Click(fight);
        game.Outage.Mend();
        game.Stage.Advance(1);
        long mushrooms = Road.Model.Ressources.Mushrooms;
        game.Run(new GroupTournamentShopRerollRequest());
        Assert.Equal((10, mushrooms - 1), (Tournament.Tickets, Road.Model.Ressources.Mushrooms));

        // The answer takes half a second, so two clicks and a Return all come in while the first
        // request is still under way. Only one ticket may go.
        game.Outage.DelaySeconds = 0.5;
        game.Stage.Click(fight);
        game.Stage.Click(fight);
        game.Stage.Press(Key.Return);
        game.WaitFor(() => Road.Top == ScreenType.Fight);
        game.Stage.Advance(1);
        Assert.Equal(9, Tournament.Tickets);
    }

    [Fact]
    public void An_answer_without_a_fight_does_not_show_the_one_before()
    {
        // The first fight is a regular one and gives the screen something old to show, which the
        // second must not bring back.
        using var game = Joined();
        // The missing fight is reported as an error, which has to be announced beforehand.
        game.ExpectError("battle is null");
        Fight();
        game.Press(Key.Return);
        game.Stage.Advance(1);
        game.Click("Continue");
        game.Stage.Advance(2);
        (game.Outage.Loses, game.Outage.Page) = ("GroupTournamentBattle", "success:");
        Fight();
        game.Outage.Mend();
        game.Run(new PollRequest());
        // Two tickets are gone: the server has held the second fight, although its answer
        // contained none. The ranking has stayed on top.
        Assert.Equal((ScreenType.GuildTournamentRanking, 8), (Road.Top, Tournament.Tickets));
        game.Stage.Advance(1);
        Fight();
        // The button works again after the empty answer.
        Assert.Equal(ScreenType.Fight, Road.Top);

        void Fight() => game.Click(Find<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!);
    }

    /// <param name="pause">Between the presses of somebody who goes through one fight after the other.</param>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.6)]
    public void Whoever_hammers_on_Return_spends_his_tickets_but_a_mushroom_only_after_a_look(double pause)
    {
        using var game = Joined();
        // Two tickets are soon used up by 40 presses, so most of the hammering falls in the time
        // when a fight would cost a mushroom.
        game.Arrange(hero => hero.Tournament.Tickets = 2);
        long mushrooms = Road.Model.Ressources.Mushrooms;
        for (int press = 0; press < 40; press++)
        {
            game.Stage.Press(Key.Return);
            game.Stage.Advance(pause);
        }
        Assert.Equal((0, mushrooms), (Tournament.Tickets, Road.Model.Ressources.Mushrooms));
        // After a second without a press Return counts again, although no ticket is left.
        game.Stage.Advance(1);
        game.Press(Key.Return);
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    /// <summary>
    /// The same two taps with different pauses. At 0.45 seconds the second comes about 0.9 seconds
    /// after the fight was left and still starts nothing, while taps 0.8 seconds apart lead to a
    /// fight.
    /// </summary>
    [Theory]
    [InlineData(0.1, false)]
    [InlineData(0.45, false)]
    [InlineData(0.8, true)]
    public void A_thumb_that_taps_on_after_a_fight_pays_for_none_behind_the_doors(double pause, bool isMeant)
    {
        using var game = Joined("phone");
        game.Arrange(hero => hero.Tournament.Tickets = 1);
        // Keeps the place and not the button, so the taps land on the same spot whatever is shown
        // there at the time.
        var fight = Find<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!.Rect.WorldCenter;
        game.Click(fight);
        game.Stage.Advance(0.5);
        game.Press(Key.Return);
        game.Stage.Advance(1);
        game.Click("Continue");
        for (int tap = 0; tap < 2; tap++)
        {
            game.Stage.Advance(pause);
            game.Click(fight);
        }
        Assert.Equal(isMeant, Road.Top == ScreenType.Fight);
    }

    [Fact]
    public void A_double_click_on_the_way_to_new_snacks_costs_one_mushroom()
    {
        using var game = Joined();
        SwitchView(game);
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // The second click comes right after the first, and the balance below shows that it buys
        // nothing.
        game.Click("New snacks");
        game.Click("New snacks");
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);
    }

    [Fact]
    public void The_rope_switches_behind_shut_doors_and_only_when_it_is_pulled_down()
    {
        using var game = Joined();
        var rope = Find<GuildTournamentContentSwitchRope>().Icon;
        // The y axis points up, so a negative y is downwards. Subtracting it in the first drag
        // pulls the rope up, which must change nothing even after two seconds.
        var down = new System.Numerics.Vector2(0, -100);
        game.Stage.Drag(rope, rope.Rect.WorldCenter - down);
        game.Stage.Advance(2);
        Assert.Contains("Floor 1 of 500", game.Stage.Texts);

        game.Stage.Drag(rope, rope.Rect.WorldCenter + down);
        // The key is pressed while the pull is being carried out. Three seconds later the shop is
        // there, so Left has not turned the switch back.
        game.Press(Key.Left);
        // The old view remains until the doors are shut, and so it is still there straight after
        // the pull.
        Assert.Contains("Floor 1 of 500", game.Stage.Texts);
        game.Stage.Advance(3);
        Assert.NotNull(Find<GuildTournamentShopScreen>());
        Assert.False(Find<GuildTournamentElevatorDoors>().IsAnimating);
    }

    [Fact]
    public void A_calm_lift_switches_at_once_and_a_snack_that_is_too_dear_asks_nothing()
    {
        using var game = Joined();
        Road.Model.Settings.GTLessAnimations = true;
        // Raises the price of the first snack beyond what the hero can pay.
        game.Arrange(hero => hero.Tournament[0] = (Type: 1, Rarity: 0, Cost: 100_000, Amount: 3, Power: 10));
        game.Press(Key.Right);

        // Found without any waiting: with fewer animations the shop has to be there as soon as the
        // key is pressed.
        var card = Find<GuildTournamentShopSnackItem>();
        game.Click(card);
        game.Click(card);

        Assert.Equal(ScreenType.GuildTournamentRanking, Road.Top);
        // Two clicks, but the message may stand there only once, and no question has opened over
        // the ranking.
        Assert.Single(game.Stage.Texts, "Not enough mushrooms");
    }

    [Fact]
    public void The_open_lift_follows_a_fall_from_the_bottom_and_the_end_of_the_tournament()
    {
        using var game = Joined();
        // Level 501 lies below the last of the 500 floors, so there is no monster to show. The
        // fall is set to 60 seconds after the hero's entry.
        game.Arrange(hero => (hero.Tournament.Level, hero.Tournament.NextFall) = (501, hero.Tournament.Since + 60));
        game.Stage.Advance(0.5);
        Assert.Null(Find<GuildTournamentMonsterScreen>());

        game.Wait(60);
        game.WaitFor(() => Find<GuildTournamentMonsterScreen>() != null);
        // The fall takes 20 floors, from 501 to 481, and the view has changed by itself without
        // being opened again.
        Assert.Contains("Floor 481 of 500", game.Stage.Texts);

        // One second past the end the reward must appear in the lift that is still open.
        game.Wait(Tournament.SecondsLeft + 1);
        game.WaitFor(() => game.Stage.Texts.Contains("Open"));
        game.Click(Find<ExitButton>());
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    [Fact]
    public void Whoever_waits_in_the_lift_of_a_phone_for_the_end_finds_the_reward_there()
    {
        using var game = Joined("phone");
        // Only a tenth of a second past the end, then three seconds of waiting: the lift has to
        // find out for itself, without a poll from the test.
        game.Wait(Tournament.SecondsLeft + 0.1);
        game.Stage.Advance(3);
        Assert.Equal((1L, true), (Tournament.Rank, game.Stage.Texts.Contains("Open")));
    }

    [Fact]
    public void The_ranking_counts_the_points_of_a_fight_at_once()
    {
        using var game = Joined();
        game.Arrange(hero =>
        {
            // The ref changes the hero's own values and not copies. Twenty times the strength
            // makes sure that the fight is won and brings points.
            foreach (ref long attribute in hero.Attribut) attribute *= 20;
        });
        game.Click("All guilds");
        // Taken from the model and looked for on the stage, so the ranking is known to show the
        // old points before the fight.
        long before = Tournament.OwnGuildPoints;
        Assert.Contains(before.ToNumberString(), game.Stage.Texts);
        game.Click(Find<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!);
        game.Press(Key.Return);
        game.Stage.Advance(1);
        game.Click("Continue");
        game.Stage.Advance(1);
        game.Click("All guilds");
        Assert.True(Tournament.OwnGuildPoints > before);
        Assert.Contains(Tournament.OwnGuildPoints.ToNumberString(), game.Stage.Texts);
    }

    [Fact]
    public void A_ranking_of_ten_thousand_guilds_keeps_a_few_rows_and_the_band_of_their_bracket()
    {
        using var game = Joined();
        // From here on each page of the ranking is replaced by one from a world of 10,000 guilds.
        game.Outage.Rewrites = reply => ManyGuilds(game, reply, 10_000);
        game.Click(Find<Tabs>().TabButtons[0]);
        game.Click(Find<Field>());
        // The blanks around the number must not keep the guild from being found.
        game.Stage.Type(" 7777 ");
        game.Press(Key.Return);
        game.WaitFor(() => game.Stage.Texts.Contains("Guild 7777"));
        game.Stage.Advance(0.2);

        var list = Find<RowList<GuildTournamentGuildItem>>();
        // Counts hidden rows too. The list may hold only a few at a time, although the answer
        // brings 31.
        Assert.InRange(list.Node.GetAllBelow<GuildTournamentGuildItem>(hidden: true).Count, 10, 20);
        var band = list.Node.GetAllBelow<GuildTournamentBracketItem>().Last();
        // The band sits exactly at the offset to which the content has been scrolled, which keeps
        // it at the upper edge of the list.
        Assert.Equal(-list.Content.Rect.Position.Y, band.Rect.Position.Y);
        // Return in the search field must search and not start a fight, which would have cost a
        // ticket.
        Assert.Equal(10, Tournament.Tickets);
    }

    [Fact]
    public void Whoever_is_thrown_out_of_his_guild_no_longer_sees_its_members_and_chests()
    {
        using var game = Joined();
        var tabs = Find<Tabs>();
        Assert.Equal((1, true), (tabs.Tab, tabs.IsInteractable(1)));
        // Takes the hero out of his guild on the server side while the ranking is open, where the
        // tab of the members is selected at first.
        game.Arrange(hero => hero.GroupID = 0);
        game.Stage.Advance(0.5);
        Assert.Equal((0, false), (tabs.Tab, tabs.IsInteractable(1)));
    }

    [Theory]
    [InlineData("desktop", ScreenType.GuildTournamentRanking)]
    [InlineData("phone", ScreenType.GuildTournamentInteractionFrame)]
    public void Whoever_stands_in_the_hall_at_the_end_sees_how_it_ended(string device, ScreenType end)
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 13, 23, 30, 0, TimeSpan.Zero), device);
        Enter(game);
        Assert.Equal(ScreenType.GuildTournamentIntro, Road.Screen);
        // An hour from 23:30 leads past midnight and the end, which the hall has to notice by
        // itself. A phone then shows a different screen from a desktop.
        game.Wait(3600);
        game.Stage.Advance(1);
        Assert.Equal(end, Road.Screen);
    }

    [Fact]
    public void On_a_phone_the_search_of_the_bar_raises_the_keyboard()
    {
        using var game = Joined("phone");
        // Asking for a guild opens the ranking, where the bar of the phone carries the search.
        game.Run(new StartGuildTournamentCommand(showGuild: Road.Model.Guilds.Own!.Name));
        game.Stage.Advance(0.5);
        game.Click(PanelManager.Instance!.FramePanel!.Node.GetAllBelow<Engine.Drawing.Image>()
            .First(image => image.Sprite == IconProvider.SearchIcon));
        Assert.True(Find<Field>().IsEditing);
    }

    /// <summary>
    /// Of two reasons the one that lasts longer is told: 6000 seconds of lock outlast 600 of
    /// waiting and read 1:40:00, while the other way round the member is new. A lock without an end
    /// is for good, and with neither reason the points count.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, null)]
    [InlineData(600, 0, 0, "New in the guild")]
    [InlineData(600, 1, 6000, "count again in 1:40:00")]
    [InlineData(6000, 1, 600, "New in the guild")]
    [InlineData(0, 1, 0, "Locked for good")]
    public void A_member_whose_points_do_not_count_is_told_why(int waits, int isLocked, int lockedFor, string? reason)
    {
        using var game = Road.WithHero(HeroStart.Grown, LastDayButOne);
        long now = (long)Road.Model.Server.EstimatedServerTime;
        // Both times are handed over as moments on the server's clock, so the spans are added to
        // now. A lock without a span gets 0 as its end.
        var member = new GuildTournamentMember(1, 0, now + waits, "Nob", 10, 1, 1, isLocked, lockedFor > 0 ? now + lockedFor : 0);
        Assert.Equal(reason == null, member.GuildTournamentDoesContribute);
        if (reason != null) Assert.Contains(reason, GuildTournamentMemberItem.GetTooltipText(member));
    }

    /// <summary>
    /// Leaves the hero in the lift with the dialogs closed. The caller disposes of the game.
    /// </summary>
    private static Road Joined(string device = "desktop")
    {
        var game = Road.WithHero(HeroStart.Grown, LastDayButOne, device);
        Enter(game);
        game.Click("Enter");
        CloseDialogsAndWait(game);
        return game;
    }

    private static void Enter(Road game)
    {
        // Without the check a calendar door that is due could come up before the portal is
        // reached.
        game.Run(new OpenTownCommand(checkCalendar: false));
        CloseDialogsAndWait(game);
        var portal = ScreenManager.ScreenContainer.GetAllBelow<PaintedPlace>().First(place => place.Name == "town_portal");
        // The portal may lie outside the visible part of the town, so it is brought into sight at
        // once where there is a scroller to do it.
        Find<HZScreenScroller>()?.FocusChild(portal, immediately: true);
        game.Click(portal);
        game.Stage.Advance(0.5);
    }

    /// <summary>
    /// The hero waits in the town and not in the lift, so that he enters anew and finds what has
    /// come up since. The poll fetches the new state before he does.
    /// </summary>
    private static void ComeBackLater(Road game, int seconds)
    {
        game.Run(new OpenTownCommand(checkCalendar: false));
        game.Wait(seconds);
        game.Run(new PollRequest());
        Enter(game);
    }

    private static void CloseDialogsAndWait(Road game)
    {
        game.CloseDialogs();
        game.Stage.Advance(1.5);
    }

    /// <summary>
    /// Right changes to the other view from either side. The 2.5 seconds let the doors close and
    /// open again, so the new view can be used on return.
    /// </summary>
    private static void SwitchView(Road game)
    {
        game.Press(Key.Right);
        game.Stage.Advance(2.5);
    }

    /// <summary>
    /// Returns null when there is no such component, despite the type. Some tests rely on that to
    /// check that a view is gone.
    /// </summary>
    private static T Find<T>() where T : Engine.Scene.Component => ScreenManager.ScreenContainer.GetBelow<T>()!;

    /// <summary>Answers the last question for a page of the ranking as a crowded world would.</summary>
    private static string ManyGuilds(Road game, string reply, int count)
    {
        // Replies without a ranking pass unchanged.
        if (!reply.Contains("gtrankingmax")) return reply;
        // The reply does not say which rank was asked for, so it is read from the last such
        // request in the log.
        var asked = game.Stage.LogLines.Select(line => AskedRank().Match(line)).Last(match => match.Success);
        int rank = int.Parse(asked.Groups[1].Value, CultureInfo.InvariantCulture);
        // Up to 31 rows with the asked rank in the middle: 7777 gives 7762 to 7792. Near the top
        // the page begins at 1, and rows beyond the last guild are dropped. Points fall by one
        // with each rank.
        var rows = Enumerable.Range(Math.Max(1, rank - 15), 31).Where(row => row <= count).Select(row => $"{row},Guild {row},{count - row}");
        // Takes out the reply's own ranking messages, the number of guilds included, since it
        // begins with the same word. The replacements are appended below.
        var others = reply.Split('&').Where(message => !message.StartsWith("gtranking", StringComparison.Ordinal));
        return $"{string.Join('&', others)}&gtranking.s:{string.Join(';', rows)}&gtrankingmax:{count}";
    }

    /// <summary>
    /// Captures the digits after the name of the request, which are the rank in the middle of the
    /// page.
    /// </summary>
    [GeneratedRegex(@"GroupTournamentRankingAllGroups:(\d+)")]
    private static partial Regex AskedRank();
}
