/*
 * Clicks on links are sent through LinkHandler.HandleLinkClick, and the tests check what comes of
 * them: an address opened in the headless window, a question in a dialog, or a change of the game
 * world. TestPlaces supplies the model, the server and the screens, and xUnit builds a new one for
 * each case. The opened address is read from GameLoop.Current, so the game has to be running when
 * a test looks at it.
 */
using VantorGames.Engine.Window;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class LinkHandlerTests : IDisposable
{
    private readonly TestPlaces _game = new();

    private static string? OpenedAddress => ((HeadlessWindow)GameLoop.Current.Window).OpenedAddress;

    [Theory]
    [InlineData("url:https://game.test:8443/a:b", "https://game.test:8443/a:b")]
    [InlineData("url:https://content.harnock.localhost/legal/html/terms_en.html", null)]
    [InlineData("urlc:https://content.harnock.localhost/store.html", null)]
    [InlineData("url:", null)]
    [InlineData("id:99", null)]
    [InlineData("manual", "https://game.test/manual_en")]
    [InlineData("Manual", null)]
    [InlineData("support", "https://game.test/help?world=s1.game.net&player=7")]
    public void Links_of_the_game_open_pages(string link, string? address)
    {
        LocaProvider.CurrentLanguage = "en";
        // The placeholders are filled from the game's state: %language% from the language set
        // above, %domain% with s1.game.net and %playerid% with 7, the ID that TestPlaces gives the
        // player.
        _game.Model.Config = new Config
        {
            link_manual = "https://game.test/manual_%language%", link_support = "https://game.test/help?world=%domain%&player=%playerid%"
        };
        LinkHandler.HandleLinkClick(link, "");
        Assert.Equal(address, OpenedAddress);
    }

    [Theory]
    [InlineData("https://paypal.test:443/a", "https://PAYPAL.TEST/a")]
    [InlineData("mailto:anna@game.test", "mailto:anna@game.test")]
    [InlineData("https://\u0440\u0430ypal.test/a", "https://XN--YPAL-43D9G.TEST/a")]
    [InlineData("mailto:anna@\u0440\u0430ypal.test", "mailto:anna@xn--ypal-43d9g.test")]
    public void An_address_of_a_stranger_is_shown_before_it_opens(string address, string shown)
    {
        LinkHandler.HandleLinkClick($"urlc:{address}", "Click me!");
        // The null shows that asking opens nothing yet. The text in question is the normalised
        // address, without the default port 443 and with foreign letters of the host in their xn--
        // form, so a lookalike name can be told apart.
        Assert.Equal((shown, null), (_game.Dialog.ContentTextValues!.Single(), OpenedAddress));
        _game.Dialog.OKPointerDownAction!();
        Assert.Equal(shown, OpenedAddress);
    }

    [Fact]
    public void A_link_to_a_host_that_cannot_exist_asks_nothing()
    {
        LinkHandler.HandleLinkClick("urlc:https://pay\u2024pal.test", "Click me!");
        Assert.Equal(ScreenType.None, _game.Top);
    }

    [Fact]
    public void A_link_to_a_world_that_nobody_knows_leads_nowhere()
    {
        // Only s2.game.net is known here, so the first link must send no request and leave the
        // current domain alone.
        _game.Model.Config = new Config { GameWorldIDs = { ["s2.game.net"] = 2 } };
        LinkHandler.HandleLinkClick("server", "https://thief.test");
        Assert.Equal((0, "s1.game.net"), (_game.Server.Waiting, _game.Model.Server.CurrentServerDomain));
        LinkHandler.HandleLinkClick("server", "https://s2.game.net");
        _game.Server.Answer("serverversion:2016");
        Assert.Equal(ScreenType.PlayerSelect, _game.Top);
    }

    [Fact]
    public void A_double_click_on_the_link_to_a_silent_world_leads_back_home()
    {
        _game.Model.Config = new Config { GameWorldIDs = { ["s2.game.net"] = 2 } };
        // The second click comes while the first is still unanswered. It must neither send a
        // second request nor take s2 for the world to return to.
        for (int click = 0; click < 2; click++) LinkHandler.HandleLinkClick("server", "https://s2.game.net");
        Assert.Equal(1, _game.Server.Waiting);
        _game.Server.Answer("error:closed");
        Assert.Equal("s1.game.net", _game.Model.Server.CurrentServerDomain);
    }

    public void Dispose() => _game.Dispose();
}
