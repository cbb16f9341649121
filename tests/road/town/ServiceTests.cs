/*
 * Checks what passes between the game and its device: links, push topics, the support chat,
 * reminders, and the storage and address of a web page. Each test makes its own game for a phone
 * or the web and disposes of it at its end. What the device was told is read from the
 * HeadlessWindow, from the log lines, or with Read from services.json and reports.log in the
 * settings folder.
 */
using VantorGames.Core.Tools;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.Road.Tests;

/// <summary>What the game tells the services of its device.</summary>
public sealed class ServiceTests
{
    [Fact]
    public void A_link_that_brings_the_running_app_to_the_front_is_followed()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenTownCommand());
        var window = (HeadlessWindow)game.Stage.Loop.Window;
        // The link arrives while the app is in the background, and the focus comes after it. The
        // stable must then open without a click.
        window.HasFocus = false;
        window.HandOver("https://links.test/stable");
        window.HasFocus = true;
        game.WaitFor(() => Road.Screen == ScreenType.Stable);
    }

    [Fact]
    public void The_news_topic_follows_the_language_and_the_switch()
    {
        using var game = new Road(device: "phone");
        var preferences = game.Stage.Loop.Preferences;
        // The rows build on each other in one game: the topic changes with the language, goes with
        // the switch and comes back with it. The whole entry is compared, so a topic left over
        // from the language before would fail.
        foreach (var (language, isOn, topics) in new[] { ("de", 1, "news_de"), ("fr", 1, "news_fr"), ("fr", 0, ""), ("fr", 1, "news_fr") })
        {
            preferences.Set("language", language);
            preferences.Set("pushNotifications", isOn);
            PushServiceManager.UpdateSubscriptions();
            Assert.Contains($"\"push.topics\": \"{topics}\"", Read(game, "services.json"));
        }
        // The switch is still on here; the command alone has to empty the topics.
        game.Run(new HandleChatInputCommand("/unsubscribe"));
        Assert.Contains("\"push.topics\": \"\"", Read(game, "services.json"));
    }

    [Fact]
    public void The_support_knows_a_hero_until_he_leaves_and_his_tokens_are_in_no_log()
    {
        using var game = Road.WithHero(device: "phone");
        Assert.Equal("100001/1", SupportChatManager.UserId);
        foreach (string secret in (string[])[SupportChatManager.UserAuthToken, PushServiceManager.RegistrationToken])
        {
            Assert.NotEmpty(secret);
            Assert.DoesNotContain(secret, string.Join('\n', game.Stage.LogLines) + Read(game, "reports.log"));
        }
        Support.Contact();
        game.Stage.Settle();
        // Seen here first, so that its absence after the logout means something.
        Assert.Contains("100001", game.Stage.Texts);
        game.Run(new LogoutCommand("test"));
        Assert.DoesNotContain("100001", game.Stage.Texts);
        Assert.Equal(("", "", false), (SupportChatManager.UserId, SupportChatManager.UserAuthToken, SupportChatManager.IsLoggedIn));
    }

    [Fact]
    public void Testers_get_the_state_of_the_videos_and_a_reminder_on_their_own_worlds_only()
    {
        using var game = Road.WithHero(device: "phone");
        var (window, server) = ((HeadlessWindow)game.Stage.Loop.Window, Road.Model.Server);
        string home = server.CurrentServerDomain;
        // The home world goes first: its count of zero would fail on what the test world leaves
        // behind.
        foreach (var (world, count) in new[] { (home, 0), ("test1.harnock.localhost", 1) })
        {
            window.HasFocus = true;
            server.CurrentServerDomain = world;
            new HandleChatInputCommand("/testads").Execute();
            new HandleChatInputCommand("/testpush 1").Execute();
            // The other world is set just for the two commands, and the home world is back before
            // time passes.
            server.CurrentServerDomain = home;
            window.HasFocus = false;
            game.Wait(31);
            Assert.Equal((count, count), (game.Stage.Texts.Count(text => text == "SkipArena"), window.Reminders.Count));
        }
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(15, false)]
    public void A_link_is_followed_when_it_comes_soon_after_the_focus(double seconds, bool isFollowed)
    {
        using var game = Road.WithHero(device: "phone");
        // Losing and regaining the focus starts the time within which a link counts. Two seconds
        // are soon enough and fifteen are too late, so the limit lies somewhere between.
        foreach (bool hasFocus in (bool[])[false, true]) ((HeadlessWindow)game.Stage.Loop.Window).HasFocus = hasFocus;
        game.Stage.Advance(seconds);
        PushServiceManager.DynamicLink = new Uri("https://links.test/?link=deal");
        game.Stage.Advance(1);
        game.Stage.Settle();
        Assert.Equal(isFollowed, Road.Screen == ScreenType.InAppPurchase);
    }

    [Fact]
    public void The_page_keeps_its_storage_and_without_its_cookie_nothing_is_reported()
    {
        using var game = new Road(device: "web");
        Assert.Contains("NewDesignEvent appstart:start ", Read(game, "reports.log"));
        JavaScriptCalls.SetLocalStorage("key", "value");
        LinkHandler.HandleLinkClick("cookie", "");
        game.Wait(1);
        game.Click("OK");
        // The log is emptied between the two runs, so what is read below was written by the
        // second, while the stored value comes from the first.
        game.Restart(() => File.WriteAllText(Path.Combine(game.SettingsFolder, "reports.log"), ""));

        string? loaded = null;
        // The value comes through the event and not as a result, so the handler has to be there
        // before the call.
        Road.Model.Services.Page!.LocalStorageLoaded += value => loaded = value;
        JavaScriptCalls.LoadFromLocalStorage("key");
        game.Stage.Settle();
        Assert.Equal("value", loaded);
        Assert.DoesNotContain("analytics", Read(game, "reports.log"));
    }

    [Fact]
    public void A_page_that_stays_open_asks_for_the_version_and_tells_of_a_newer_one()
    {
        using var game = new Road(device: "web");
        game.Stage.Frame(590);
        game.Press(Engine.Input.Key.F7);
        game.Wait(20);
        // Single fails on none as well as on two. That answer names no newer version, so 99.1
        // shows up only after it is handed in below.
        Assert.Single(game.Stage.LogLines, line => line.Contains("webgl version check response"));
        Assert.DoesNotContain(game.Stage.Texts, text => text.Contains("99.1"));
        game.Stage.Loop.Scene.Root.GetBelow<WebGLVersionChecker>()!.OnWebGLVersionResult("""{"productVersion":"99.1"}""");
        game.Wait(1);
        Assert.Contains(game.Stage.Texts, text => text.Contains("99.1"));
    }

    [Fact]
    public void A_campaign_from_the_address_is_kept_with_the_hero_and_adds_nothing_to_a_tracking_address()
    {
        using var game = Road.WithHero(device: "web");
        // The address has a name without a value, an empty piece and an encoded ampersand.
        // Decoded, cid is the one value spring&admin=1.
        AppParameters.ParseUrlParameters("https://page.test/?nopoll&&cid=spring%26admin=1");
        // The value is encoded again when it is filled in: & becomes %26 and = becomes %3D. So
        // admin stays a part of c and does not become a parameter of its own.
        Assert.Equal("?c=spring%26admin%3D1&p=7_1&w=1", new TrackingCommand().Replace("?c=%cid%&p=%player_id%&w=%server_id%", "7_1", 1));
        game.Restart();
        // The address is not parsed again after the restart, so the campaign must come back with
        // the hero.
        game.Click("Brunhilde");
        Assert.Equal("spring&admin=1", Road.Model.Tracking.CID);
    }

    private static string Read(Road game, string file) => File.ReadAllText(Path.Combine(game.SettingsFolder, file));
}
