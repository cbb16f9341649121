/*
 * Checks how the town, the tavern and their dialogs react while they are open: to time that runs
 * out, a higher level, another language, a resized window or a slow line. A test usually starts a
 * hero with WithHero, opens a screen with a command, changes the hero, the server or the settings
 * behind it, lets the game run on, and looks at the screen without opening it again. Arrange
 * changes the hero, while Wait, WaitFor and Stage.Advance let the time pass in which the screen
 * can catch up. The current screen and panels are reached through static managers, so they must be
 * fetched after the command that opens them.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.TutorialModel;

namespace VantorGames.Road.Tests;

/// <summary>What goes on in the town and the tavern besides the quests themselves.</summary>
public sealed class SquareTests
{
    /// <summary>
    /// The start time for the test of the season's presents. A reward track and the sign of an
    /// event must be running on this day, or that test finds nothing to claim.
    /// </summary>
    private static readonly DateTimeOffset Easter = new(2026, 4, 15, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public void A_quest_that_ends_while_the_town_is_open_shows_as_finished()
    {
        using var game = Road.WithHero();
        game.Run(new OpenQuestGiverCommand());
        game.Click("Set out");
        game.Run(new OpenTownCommand());
        // Makes sure that the word is not on the screen beforehand; otherwise finding it later
        // would say nothing about the quest.
        Assert.DoesNotContain(LocaProvider.Localize("finished"), game.Stage.Texts);

        game.WaitFor(() => Road.Model.GameStateMachine.ActionHasEnded, seconds: 600);
        // A moment for the open town to notice the end. No command is run in between, so the town
        // must change by itself.
        game.Wait(0.2);
        Assert.Contains(LocaProvider.Localize("finished"), game.Stage.Texts);
    }

    [Fact]
    public void In_a_very_wide_window_the_lowest_places_are_in_sight_and_the_sides_stay_black()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand());
        Assert.True(((TownScreen)ScreenManager.Instance!.CurrentScreen!).TryGetBuildingImage(NavigationSection.Dealer, out var dealer));
        // The pixels of a side; the window changes while the game runs.
        foreach (var (width, side) in new[] { (1280, 0), (2560, 415), (1720, 0), (1920, 95), (1280, 0) })
        {
            game.Stage.Resize(width, 720);
            game.Stage.Settle();
            var loop = game.Stage.Loop;
            // Y grows upwards from the middle of the scene, so this range runs from the lower edge
            // of the window to the middle: the dealer is in the lower half and not cut off.
            Assert.InRange(dealer.Rect.WorldCenter.Y, loop.InScene(new(0, 720)).Y, 0);
            using var picture = game.Stage.Picture().PeekPixels();
            // Looks at both columns of each border, the last black one and the first of the town.
            // For 2560 these are 414 and 415 on the left, 2144 and 2145 on the right, besides the
            // outer columns 0 and 2559. With a side of 0 the sums give -1 and 1280, which the
            // filter drops.
            foreach (int x in new[] { 0, side - 1, side, width - side - 1, width - side, width - 1 }.Where(x => x >= 0 && x < width))
            {
                bool isBeside = x < side || x >= width - side;
                // The column is compared along with the result so that a failure tells where it
                // happened. It cuts both ways: a column of the town must not be pure black either.
                Assert.Equal((x, isBeside), (x, picture.GetPixelColor(x, 360) == new SkiaSharp.SKColor(0, 0, 0)));
                if (isBeside) Assert.Null(loop.Pointer.TopAt(loop.InScene(new(x, 360))));
            }
        }
    }

    [Fact]
    public void Upright_the_town_stands_still_around_the_place_that_the_tip_speaks_of()
    {
        using var game = Road.WithHero(device: "phone");
        // Sets the tips back to their beginning, so that the town opens with one.
        game.Arrange(hero => hero.TutorialStatus = 0);
        game.Run(new OpenTownCommand());
        Assert.Equal(ScreenType.Tutorial, Road.Top);
        game.Press(Key.Escape);
        game.Stage.Advance(5);
        Assert.True(((TownScreen)ScreenManager.Instance!.CurrentScreen!).TryGetBuildingImage(NavigationSection.Tavern, out var tavern));
        // X is 0 in the middle of the scene. Five seconds after the tip was closed the tavern must
        // still be there, give or take one unit.
        Assert.InRange(tavern.Rect.WorldCenter.X, -1, 1);
    }

    [Theory]
    [InlineData(10, OpensAt.Tournament)]
    [InlineData(20, OpensAt.LegendaryDungeon)]
    public void The_portal_calls_a_hero_as_soon_as_it_lets_him_in(int dayOfJune, int level)
    {
        // One level short, on a day when the portal holds the event in question. Raising the level
        // is then the one thing that changes between the two checks, and the town stays open
        // meanwhile.
        using var game = Road.WithHero(level - 1, new(2026, 6, dayOfJune, 12, 0, 0, TimeSpan.Zero));
        game.Run(new OpenTownCommand(checkCalendar: false));
        Assert.False(IsCalling());
        game.Arrange(hero => hero.Level = level);
        game.Wait(0.2);
        Assert.True(IsCalling());

        // Any news sign on the current screen counts, not just the portal's. The check before the
        // level rises therefore also shows that no other building is calling.
        static bool IsCalling() =>
            ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<Icon>().Any(icon => icon.Sprite == Artwork.Of(Sign.News));
    }

    /// <summary>
    /// The list of things to do is tried twice, since it can open together with the town or over a
    /// town that is open already.
    /// </summary>
    [Theory]
    [InlineData(ScreenType.QuestGiver)]
    [InlineData(ScreenType.Barkeeper)]
    [InlineData(ScreenType.ToDo)]
    [InlineData(ScreenType.ToDo, true)]
    public void A_tip_waits_until_the_player_has_closed_what_he_has_come_for(ScreenType wanted, bool isInTown = false)
    {
        using var game = Road.WithHero();
        if (isInTown) game.Run(new OpenTownCommand(checkCalendar: false));
        game.Arrange(hero => hero.TutorialStatus = 0);
        game.Run(wanted switch
        {
            ScreenType.QuestGiver => new OpenQuestGiverCommand(),
            ScreenType.Barkeeper => new OpenBarkeeperCommand(new(ForceStandardView: false)),
            _ => new OpenTownCommand(checkCalendar: false, openTodo: true)
        });
        game.Stage.Advance(1);
        // The tip is due by now but must not cover what the player asked for. It may come once
        // Escape has closed that, and then within two seconds.
        Assert.Equal(wanted, Road.Top);
        game.Press(Key.Escape);
        game.WaitFor(() => Road.Top == ScreenType.Tutorial, seconds: 2);
    }

    [Fact]
    public void Whoever_hides_the_tips_on_a_slow_line_has_seen_the_last_of_them()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.TutorialStatus = 0);
        game.Run(new OpenTownCommand());
        // From here on the answers are held back, so the server has not yet confirmed the hiding
        // when the tavern is first entered.
        var line = new SlowLine(game);
        game.Click("Hide tips");
        game.Click("OK");
        // The first visit falls before the answer and the second after it: neither the waiting nor
        // the late reply may bring a tip back. Open is called in both rounds, so it has to bear
        // being called on a line that is open already.
        for (int visit = 0; visit < 2; visit++)
        {
            game.Run(new OpenTavernCommand(forceOpenTavern: true));
            game.Wait(1);
            Assert.Equal(ScreenType.Tavern, Road.Top);
            line.Open();
            game.Run(new OpenTownCommand());
        }
        Assert.False(Road.Model.Tutorial.HasTutorial(TutorialCategory.Tavern));
    }

    [Fact]
    public void Another_language_reaches_the_numbers_and_names_of_the_cabinet_at_once()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand());
        Road.Model.Settings.SetLanguage("de");
        game.Wait(1);
        // The expected figure is formatted after the switch and so follows the new language.
        // "Mio." is the German short form of million, which needs a hero with a sum that large.
        Assert.Contains(game.Stage.Texts, text => text.Contains(Road.Model.Players.Own.XPNext.ToNumberString()));
        Assert.Contains(game.Stage.Texts, text => text.EndsWith("Mio.", StringComparison.Ordinal));
        Assert.DoesNotContain("Kettlebrook", game.Stage.Texts);
    }

    [Fact]
    public void Another_language_and_another_day_reach_the_open_notice_of_an_event()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand());
        // The same paragraph is held to the end of the test, so the notice must renew the text in
        // place; a new paragraph would leave this one unchanged.
        var details = ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<Scroller>()!.Node.GetBelow<Paragraph>()!;
        string english = details.Text;
        Road.Model.Settings.SetLanguage("de");
        game.Wait(1);
        Assert.NotEqual(english, details.Text);
        string today = details.Text;
        // One whole day, 86,400 seconds, and then another second for the notice to catch up.
        // Comparing with the German text leaves the day as the cause of the difference.
        game.Wait(24 * 3600);
        game.Wait(1);
        Assert.NotEqual(today, details.Text);
    }

    [Fact]
    public void A_drawer_lights_its_building_and_the_glow_of_it_while_the_pointer_is_on_it()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTownCommand());
        var town = (TownScreen)ScreenManager.Instance!.CurrentScreen!;
        var lights = town.Node.GetBelow<LightFxController>()!;
        Assert.True(town.TryGetBuildingImage(NavigationSection.Fortress, out var fortress));

        game.Stage.PointAt(Drawer(NavigationSection.Fortress));
        Assert.Equal((true, true), (fortress.Highlighted, lights.HoveredImage != null));
        // Moving straight on to another drawer must put out both the building and its glow.
        game.Stage.PointAt(Drawer(NavigationSection.Mail));
        Assert.Equal((false, false), (fortress.Highlighted, lights.HoveredImage != null));

        // The drawers belong to the button panel and not to the town. Single also fails if a
        // section had two of them.
        static NavigationButton Drawer(NavigationSection section) =>
            PanelManager.Instance!.ButtonPanel!.Node.GetAllBelow<NavigationButton>().Single(drawer => drawer.NavigationSection == section);
    }

    [Fact]
    public void The_presents_of_a_season_are_claimed_to_the_last_while_Return_buys_no_beer_and_the_signs_stand_still()
    {
        using var game = Road.WithHero(HeroStart.Grown, Easter);
        game.Arrange(hero => (hero.TrackPoints, hero.Thirst) = (500, 0));
        // Beer must be for sale, or the count of 0 at the end would not show that Return left it
        // alone.
        Assert.True(Road.Model.Tavern.CanDrink);
        long pets = Road.Model.Pets.Own.PetCount;
        // One present for each visit. Return is pressed while "Claim" is showing, and neither that
        // nor the claim may buy a beer.
        for (int present = 0; present < 4; present++)
        {
            game.Run(new OpenTownCommand());
            game.Run(new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false)));
            game.Press(Key.Return);
            game.Click("Claim");
            game.Press(Key.Escape);
        }
        game.Run(new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false)));
        var sign = ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<IngameEventIcon>()!;
        game.Wait(0.3);
        // Measured after the dialog has had time to settle, so that a shift can only come from the
        // click.
        var place = sign.Rect.WorldCenter;
        game.Click(sign);
        Assert.Equal(place, sign.Rect.WorldCenter);
        // One of the four presents is a pet, hence one more than before. The cast to long gives
        // both tuples the same type.
        Assert.Equal((true, 0L, pets + 1),
            (Road.Model.RewardTrack.AllRewardsClaimed, (long)Road.Model.Tavern.BeerBought, Road.Model.Pets.Own.PetCount));
        Assert.Contains(LocaProvider.Localize("reward_track_done"), game.Stage.Texts);
        Assert.DoesNotContain("Claim", game.Stage.Texts);
    }

    [Fact]
    public void The_gate_counts_down_and_opens_on_the_town()
    {
        using var game = Road.WithHero();
        var server = Road.Model.Server;
        // Puts the present between the two times: registration has been open for 100 seconds and
        // the start is 5 seconds away. Asking for the town then leads to the gate.
        long now = (long)server.EstimatedServerTime;
        (server.PreRegistrationTime, server.ServerStartTime) = (now - 100, now + 5);
        game.Run(new OpenTownCommand());
        Assert.Equal(ScreenType.ServerStartIngame, Road.Screen);
        Assert.Contains($"{server.SecondsTillServerStart:00}", game.Stage.Texts);

        // Five seconds are left and eight are allowed. Nothing is clicked, so the gate has to open
        // the town itself.
        game.WaitFor(() => Road.Screen == ScreenType.Town, seconds: 8);
    }

    [Fact]
    public void Whoever_buys_mushrooms_while_the_gate_opens_can_go_everywhere()
    {
        using var game = Road.WithHero();
        var server = Road.Model.Server;
        long now = (long)server.EstimatedServerTime;
        (server.PreRegistrationTime, server.ServerStartTime) = (now - 100, now + 5);
        game.Run(new OpenTownCommand());
        // As for somebody who has logged in before it opens.
        EventBus.Instance!.OnPlayerSwitched(Road.Model.Players.Own);
        game.Run(new OpenDealerCommand());
        // The buttons stay locked at the dealer's as well, as long as the world has not started.
        Assert.False(PanelManager.Instance!.ButtonPanel.ButtonsEnabled);
        // Six seconds carry the clock past the start while the dealer is open in place of the
        // gate. The buttons must be released from there too, or the click on the tavern leads
        // nowhere.
        game.Stage.Advance(6);
        game.Click("Tavern");
        Assert.Equal(ScreenType.Tavern, Road.Screen);
    }
}
