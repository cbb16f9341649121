/*
 * Checks when a watched film is rewarded: from the box in the tavern, for skipping a quest, for an
 * arena fight and on the offer wall. Each test builds its own game, because device and hero
 * differ, and starts it at the same fixed time. Balances are copied before the film and compared
 * afterwards, and time is advanced past the point where a wrong payment or a late start would
 * show.
 */
using VantorGames.HarnockAndZindle.Common.Models.Config;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.Road.Tests;

public sealed class VideoTests
{
    /// <summary>
    /// Serves both as the time to let pass after a film was stopped and as the limit for waits; it
    /// is doubled where consent or loading comes first.
    /// </summary>
    private const double FilmSeconds = 8;

    private static readonly DateTimeOffset PlainDay = new(2026, 6, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Looked up anew at each access, so it belongs to the game that is running.
    /// </summary>
    private static TVPanel Box => PanelManager.Instance!.TVPanel;

    [Theory]
    [InlineData("phone")]
    [InlineData("web")]
    public void The_box_asks_for_consent_and_pays_only_for_a_whole_film(string device)
    {
        using var game = Road.WithHero(HeroStart.New, PlainDay, device);
        long before = Road.Model.Ressources.LuckyCoins;
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        Watch();
        // Gives consent. The second viewing below has no such click, so the answer must be
        // remembered.
        game.Click("OK");
        game.WaitFor(() => game.Stage.Texts.Contains("Stop watching"));
        game.Stage.Advance(2);
        game.Click("Stop watching");
        // A whole film's length passes after the stop, so a payment that ignored the stop would
        // have arrived by now.
        game.Stage.Advance(FilmSeconds);
        Assert.Equal(before, Road.Model.Ressources.LuckyCoins);
        Assert.False(Box.IsVisible);

        // Gives the box time to come back; Watch then waits until it is visible.
        game.Wait(60);
        Watch();
        game.WaitFor(() => Road.Top == ScreenType.Reward, FilmSeconds);
        Assert.Equal(before + 3, Road.Model.Ressources.LuckyCoins);

        void Watch()
        {
            game.WaitFor(() => Box.IsVisible);
            game.Wait(1);
            game.Click(Box);
            game.Wait(1);
        }
    }

    /// <summary>
    /// Each row has just one cause for the missing box: the device in the first, the setting in the
    /// second.
    /// </summary>
    [Theory]
    [InlineData("desktop", false)]
    [InlineData("tablet", true)]
    public void There_is_no_box_on_a_desktop_or_for_those_who_want_none(string device, bool isSwitchedOff)
    {
        using var game = Road.WithHero(HeroStart.New, PlainDay, device);
        Road.Model.Settings.TVOff = isSwitchedOff;
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        // Absence cannot be waited for, so the box gets a second in which it could appear.
        game.Stage.Advance(1);
        Assert.False(Box.IsVisible);
    }

    [Fact]
    public void The_second_button_turns_the_box_into_a_monster_and_asks_nothing()
    {
        using var game = Road.WithHero(HeroStart.New, PlainDay, "web");
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.WaitFor(() => Box.IsVisible);
        game.Stage.Click(Box, PointerButton.Right);
        game.Stage.Settle();
        // The tavern still being on top shows that no question about consent has opened.
        Assert.Equal(("monster216", ScreenType.Tavern), (Box.Node.GetBelow<Engine.Drawing.Image>()!.Sprite!.Texture.Name, Road.Top));
    }

    [Fact]
    public void A_film_ends_a_quest_and_the_clients_word_alone_does_not()
    {
        using var game = Road.WithHero(HeroStart.Grown, PlainDay, "phone");
        game.Run(new PlayerAdventureStartRequest(1, true));
        game.Run(new OpenAdventureCommand());
        // Claims a finished film although none was played.
        Road.Model.TV.RewardedPlacementID = AdNetworkConfig.GetPlacementID(PlacementType.SkipAdventure);
        game.Stage.Advance(2.5);
        Assert.Equal(ScreenType.Adventure, Road.Top);
        // Within 2.5 seconds the claim must be refused and repeated, but not in a flood: two or
        // three lines pass, one or four fail.
        Assert.InRange(game.Stage.LogLines.Count(line => line.Contains("video skip error")), 2, 3);

        game.Run(new OpenAdventureCommand());
        game.Click("Skip");
        game.Wait(1);
        game.Click("OK");
        game.WaitFor(() => Road.Screen == ScreenType.Fight, 2 * FilmSeconds);
    }

    [Fact]
    public void A_film_pays_for_a_fight_in_the_arena_also_when_consent_comes_first()
    {
        using var game = Road.WithHero(HeroStart.Grown, PlainDay, "tablet");
        // Puts the next free fight 600 seconds after the start, so that a fight now has to be paid
        // for.
        game.Arrange(hero => hero.PvpNextFreeFight = PlainDay.ToUnixTimeSeconds() + 600);
        long before = Road.Model.Ressources.Mushrooms;
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        game.Wait(1);
        game.Click(Button("arena_fight"));
        game.Wait(1);
        game.Click(Button("video_fight"));
        game.Wait(1);
        game.Click("OK");
        game.WaitFor(() => Road.Screen == ScreenType.Fight, 2 * FilmSeconds);
        // Arrange only reads here: the hero's own balance must equal the one the model showed
        // before, so the film and not mushrooms paid.
        game.Arrange(hero => Assert.Equal(before, hero[World.Players.Resource.Mushrooms]));

        WordButton Button(string textID) => game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().First(button => button.TextID == textID);
    }

    [Fact]
    public void The_offer_wall_pays_for_a_film_that_is_seen_to_its_end()
    {
        using var game = Road.WithHero(HeroStart.New, PlainDay);
        game.Run(new OpenDealerCommand());
        long before = Road.Model.Ressources.Mushrooms;
        // Three ways through a film: skipped, left with Escape, and played to its end. The check
        // at the head of the loop proves in the second and third rounds that the round before paid
        // nothing.
        foreach (Action choose in (Action[])[() => game.Click("Skip"), () => game.Press(Key.Escape), () => game.Click("Play")])
        {
            Assert.Equal(before, Road.Model.Ressources.Mushrooms);
            game.Click("Earn mushrooms");
            game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().First(button => button.TextID == "offer_wall_watch"));
            game.WaitFor(() => Road.Screen == ScreenType.VideoPlayer);
            choose();
            game.WaitFor(() => Road.Screen == ScreenType.InAppPurchase, FilmSeconds);
            // Leaves a late payment time to arrive before the next round checks the balance.
            game.Stage.Advance(1);
        }
        // Only one of three films counts, so a balance of 10 ends at 12.
        Assert.Equal(before + 2, Road.Model.Ressources.Mushrooms);
    }

    [Fact]
    public void A_film_does_not_begin_for_somebody_who_has_been_logged_out_while_it_appeared()
    {
        using var game = Road.WithHero(HeroStart.New, PlainDay);
        game.Run(new OpenDealerCommand());
        game.Click("Earn mushrooms");
        game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<WordButton>().First(button => button.TextID == "offer_wall_watch"));
        // The logout has to fall just when the player has appeared, and its active skip button
        // marks that moment.
        game.WaitFor(() => ScreenManager.Instance!.VideoPlayerUI!.SkipButton.Node.ActiveInTree);
        game.Run(new LogoutCommand("test"));
        game.Run(new OpenPlayerSelectAction(openAsDialog: false, userTriggered: false));
        // Long enough for a film to have begun and ended if the logout had not stopped it.
        game.Stage.Advance(2 * FilmSeconds);
        Assert.Equal((ScreenType.PlayerSelect, false), (Road.Top, ScreenManager.Instance!.VideoPlayerUI!.SkipButton.Node.ActiveInTree));
    }
}
