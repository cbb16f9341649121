/*
 * Tests where links lead, and how long waits end. A link goes in through
 * DeepLinkHandler.OnDynamicLink, which keeps it, and GetDeepLinkCommand turns it into a command
 * that the test runs itself; only at the choice of a hero does the game pick it up on its own.
 * xUnit makes a new instance for each case, so every case has a fresh Road, and Dispose clears the
 * link that the static handler may still hold.
 */
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.Road.Tests;

public sealed class WaitAndLinkTests : IDisposable
{
    private readonly Road _road = Road.WithHero();

    public void Dispose()
    {
        // The handler outlives the test, and a link left pending, as in the case of the speed
        // world, would otherwise turn up in the next one.
        DeepLinkHandler.ResetDeepLink();
        _road.Dispose();
    }

    [Theory]
    [InlineData("https://example.org/Tavern", true, true, false)]
    [InlineData("https://example.org/?a=1&link=guildhall&b=2", true, true, false)]
    [InlineData("harnock://guild", true, true, false)]
    [InlineData("https://example.org/", false, true, false)]
    [InlineData("https://example.org/nowhere", false, true, false)]
    [InlineData("https://example.org/town?a=1", false, false, false)]
    [InlineData("https://example.org/speed", false, true, true)] // there is no speed world
    public void A_link_is_followed_reported_or_kept(string link, bool leadsSomewhere, bool isReported, bool staysPending)
    {
        DeepLinkHandler.OnDynamicLink(link);
        // The argument is the command that would come next without a link. With null, a command in
        // return can only stem from the link.
        var command = DeepLinkHandler.GetDeepLinkCommand(null);
        Assert.Equal((leadsSomewhere, isReported, staysPending),
            (command != null, ARequest.IsRequestInProgress("AccountDeeplink"), DeepLinkHandler.HasDeepLink));
    }

    [Fact]
    public void A_link_to_the_mail_never_means_the_list_of_things_to_do()
    {
        var button = new OpenInboxCommand();
        _road.Run(button);
        // Run a second time, the same command switches from the letters to the list. A link must
        // not share this switching, which is what the last check is for.
        _road.Run(button);
        Assert.Equal(ScreenType.ToDo, Road.Top);
        _road.Press(Key.Escape);

        DeepLinkHandler.OnDynamicLink("https://example.org/mail");
        _road.Run(DeepLinkHandler.GetDeepLinkCommand(null)!);
        Assert.Equal(ScreenType.Inbox, Road.Top);
    }

    [Theory]
    [InlineData("weaponshop", "Shop")]
    [InlineData("magicshop", "Shop")]
    [InlineData("wheel", "Wheel")]
    public void A_link_that_is_followed_twice_leads_to_the_same_place(string link, string place)
    {
        _road.Arrange(hero => hero.Level = HeroStart.Grown);
        // The new level brings up a dialog of its own, which has to be closed before a link can
        // show where it leads.
        _road.WaitFor(() => Road.Top == ScreenType.LevelUp);
        _road.CloseDialogs();
        // The second time he is already there, and the link must neither lead away nor switch to
        // something else.
        for (int time = 0; time < 2; time++)
        {
            DeepLinkHandler.OnDynamicLink($"https://example.org/{link}");
            _road.Run(DeepLinkHandler.GetDeepLinkCommand(null)!);
            Assert.Equal(place, Road.Screen.ToString());
        }
    }

    [Fact]
    public void A_link_to_the_arena_brings_a_busy_hero_into_the_game_and_later_not_away_from_his_quest()
    {
        _road.Run(new OpenTavernCommand());
        // Starts the quest by the bare request, so that the hero is busy when the game begins
        // again.
        _road.Run(new PlayerAdventureStartRequest(1, false));
        _road.Restart();
        // This link arrives before a hero is chosen. Entering the game leads to the quest, not to
        // the arena; the second link finds him in the game and is answered with a refusal.
        DeepLinkHandler.OnDynamicLink("https://example.org/arena");
        _road.Click("Brunhilde");
        Assert.Equal((ScreenType.Adventure, ScreenType.Adventure), (Road.Screen, Road.Top));

        DeepLinkHandler.OnDynamicLink("https://example.org/arena");
        _road.Run(DeepLinkHandler.GetDeepLinkCommand(null)!);
        Assert.Equal(ScreenType.Adventure, Road.Screen);
        Assert.Contains("Not right now", _road.Stage.Texts);
    }

    [Fact]
    public void A_link_waits_at_the_gate_of_a_world_that_has_not_opened_yet()
    {
        var server = Road.Model.Server;
        // Puts the present between the two times: registration opened 100 seconds ago, the world
        // itself opens in 5. Until then the gate is shown instead of the guild, and the 8 seconds
        // below leave room for the opening.
        long now = (long)server.EstimatedServerTime;
        (server.PreRegistrationTime, server.ServerStartTime) = (now - 100, now + 5);
        DeepLinkHandler.OnDynamicLink("https://example.org/guild");
        _road.Run(DeepLinkHandler.GetDeepLinkCommand(new OpenTownCommand())!);
        Assert.Equal(ScreenType.ServerStartIngame, Road.Screen);
        _road.WaitFor(() => Road.Screen == ScreenType.GuildFound, seconds: 8);
    }

    [Fact]
    public void A_link_to_the_world_that_one_is_in_keeps_the_session()
    {
        string domain = Road.Model.Server.CurrentServerDomain;
        LinkHandler.HandleLinkClick("server", $"https://{domain}");
        _road.Stage.Settle();
        _road.Click("Tavern");
        // Succeeds only with a session that is still valid. The bare request changes no screen, so
        // the tavern stays while the hero is already questing.
        _road.Run(new PlayerAdventureStartRequest(1, false));
        Assert.Equal((ScreenType.Tavern, true), (Road.Screen, Road.Model.GameStateMachine.ActionStatus == ActionStatus.Questing));
    }

    [Theory]
    [InlineData("Open in browser")]
    [InlineData("Open as PDF")]
    public void A_page_of_the_local_world_opens_no_browser_and_can_be_read_on(string button)
    {
        LinkHandler.HandleLinkClick("tos", "Terms");
        _road.Stage.Settle();
        _road.Click(button);
        Assert.Contains(_road.Stage.Texts, text => text.Contains("exists only inside the game"));
        // The window without a display notes the address it is asked to open; null means that no
        // browser was called.
        Assert.Null(((HeadlessWindow)_road.Stage.Loop.Window).OpenedAddress);
        _road.Press(Key.Escape);
        Assert.Contains("Terms of use", _road.Stage.Texts);
    }

    [Fact]
    public void A_player_can_dismiss_a_long_wait()
    {
        _road.Run(new OpenTownCommand());
        // No matching false ever follows, so only the click can end the waiting.
        EventBus.Instance!.OnIsLoading(true);
        _road.Stage.Advance(1);
        _road.Click(LoadingScreen.Instance!.Node.GetBelow<Tool>()!);
        Assert.False(LoadingScreen.Instance.ForceShow);
    }
}
