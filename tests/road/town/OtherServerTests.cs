/*
 * Lets the game play against a world behind a real local socket instead of its built-in one.
 * Connect restarts the game with an installation.json that names the server; from then on each
 * request arrives in Answer, which passes it to _world and sends back either the true reply or the
 * next page from _instead. Begin makes a hero and logs him in on whichever world the game uses at
 * that moment, so without Connect he lives at home. Tests queue spoiled pages just before the
 * request they are meant for, since the first request to arrive takes the first page.
 */
using System.IO.Compression;
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.Engine.Web;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.World;

namespace VantorGames.Road.Tests;

/// <summary>A server with keys of its own, entered as the README says, and reached over a real socket through the real transport.</summary>
public sealed class OtherServerTests : IDisposable
{
    private const string Password = "pineapple7", Again = "Try again";

    private readonly LoopbackServer _server;
    private readonly LocalWorld _world;
    /// <summary>
    /// The path of each request that has reached the server, in order of arrival; shows what was
    /// sent and what was not.
    /// </summary>
    private readonly List<string> _paths = [];
    /// <summary>Go out in place of the next replies, after the world has done what was asked.</summary>
    private readonly Queue<Page> _instead = [];
    /// <summary>
    /// Not readonly, because the test for the phone puts another Road in its place.
    /// </summary>
    private Road _road = new();

    public OtherServerTests()
    {
        // The server comes first, because the world needs its host as domain. Answer uses _world,
        // which is safe to set later: nobody knows the address before Connect.
        _server = new LoopbackServer(Answer);
        // Key, vector and salt must agree with what Connect writes for the game, or the two do not
        // understand each other.
        _world = new LocalWorld(new WorldSettings
        {
            Domain = _server.Host, ConfigDomain = "config", ContentDomain = "content",
            Key = "0123456789abcdef"u8.ToArray(), IV = "fedcba9876543210"u8.ToArray(), PasswordSalt = "pepper",
        });
        _road.Trust = _server.Trust;
    }

    /// <summary>
    /// One string for all texts, so that a part of a message can be looked for.
    /// </summary>
    private string Shown => string.Join(" | ", _road.Stage.Texts);

    /// <summary>
    /// The server goes first, so that no request can reach a world that is already disposed.
    /// </summary>
    public void Dispose()
    {
        _server.Dispose();
        _world.Dispose();
        _road.Dispose();
    }

    [Fact]
    public void A_hero_plays_there_and_those_at_home_stay_apart()
    {
        // Otto is made before Connect and so belongs to the world at home; Anna, made after it,
        // belongs to the server.
        Begin("Otto");
        Connect();
        Begin("Anna");
        _road.Run(new PlayerAdventureStartRequest(1, false));
        // Looks into the file of the world at home while the game is down: a hero of the server
        // must not be in it.
        _road.Restart(() => Assert.DoesNotContain("Anna", File.ReadAllText(Path.Combine(_road.SettingsFolder, "world.json"))));
        _road.Click("Anna");
        Assert.Equal(ActionStatus.Questing, Road.Model.GameStateMachine.ActionStatus);
        _road.Restart();
        _road.Click("Otto");
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
    }

    [Fact]
    public void The_stand_ins_of_a_phone_promise_nothing_there_and_send_it_no_token()
    {
        // Road.Screen and Road.Model are static, so the old Road has to end before the next one
        // starts. The new one must be told again whom to trust.
        _road.Dispose();
        _road = new Road(device: "phone") { Trust = _server.Trust };
        Connect();
        Begin("Anna");
        // The token does exist on the device, so the empty one below means that it is held back,
        // not that it is missing.
        Assert.Contains("push.token", File.ReadAllText(Path.Combine(_road.SettingsFolder, "services.json")));
        Assert.Empty(PushServiceManager.RegistrationToken);

        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        _road.Wait(1);
        Assert.Equal((true, false, false), (Road.Model.Server.SkipAllowVideo, VideoSkip.IsOffered, PanelManager.Instance!.TVPanel.IsVisible));
        _road.Run(new OpenDealerCommand());
        Assert.Contains("(no payment info found)", Shown);
        Assert.False(Road.Model.Services.Store!.CanMakePayments);
        Assert.Null(Road.Model.TV.OfferwallAd);
    }

    [Fact]
    public void An_unknown_certificate_is_refused()
    {
        _road.Trust = null;
        Connect();
        Assert.Contains("cannot prove who it is", Shown);
        // The connection breaks off before a request is sent, so the server has not seen a single
        // path.
        Assert.Empty(_paths);
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"servers":null,"server_domain":null}""")]
    [InlineData("""{"servers":[null]}""")]
    [InlineData("""{"server_domain":"https://two words"}""")]
    [InlineData("""{"\ud800":1}""")]
    [InlineData("""{"server_domain":"\ud800"}""")]
    [InlineData("<html>Hotel login</html>")]
    public void An_unusable_configuration_can_be_asked_for_again(string document)
    {
        // Only the first reply is spoiled; the second attempt gets the true configuration from
        // Answer.
        _instead.Enqueue(Page.Of(document));
        Connect();
        Assert.Contains("it makes no sense", Shown);
        _road.Click(Again);
        _road.WaitFor(() => Road.Screen == ScreenType.RegisterSelectClassScreen);
    }

    /// <summary>
    /// Escape puts the dialog off when the version is recommended, and one request then goes to the
    /// game server. With a required version the dialog stays and nothing is sent there.
    /// </summary>
    [Theory]
    [InlineData("recommended_app_version", ScreenType.RegisterSelectClassScreen, 1)]
    [InlineData("required_app_version", ScreenType.Dialog, 0)]
    public void Only_a_recommended_update_can_be_put_off(string floor, ScreenType then, int versionRequests)
    {
        _road.ExpectError("client version is lower");
        _instead.Enqueue(Page.Of($$"""{ "server_domain": "{{_server.Host}}", "{{floor}}": "999.0.0" }"""));
        Connect();
        _road.Press(Key.Escape);
        _road.Wait(1);
        Assert.Equal((then, versionRequests), (Road.Top, _paths.Count(path => path == "/req.php")));
    }

    [Theory]
    [InlineData("<html><body>Hotel login</body></html>")]
    [InlineData("sessionid:0123456789abcdef0123456789abcdef")]
    public void A_login_without_session_and_hero_has_failed(string page)
    {
        Connect();
        // Queued after Connect, or the request for the configuration would have taken the page.
        _instead.Enqueue(Page.Of(page));
        _road.Run(new LoginCommand("Anna", Password));
        Assert.Contains("it makes no sense", Shown);
        Assert.False(Road.Model.Server.IsConnected);
        Assert.False(PlayerPrefHandling.HasStoredPlayers());
    }

    [Theory]
    [InlineData("bad gateway", 1)]
    [InlineData("bad gateway", 3)]      // the logins that are to make up for it get lost too
    [InlineData("too large", 1)]
    [InlineData("elsewhere", 1)]
    [InlineData("cut short", 1)]
    public void After_a_lost_reply_the_game_comes_back_to_the_truth(string loss, int times)
    {
        Connect();
        Begin("Anna");
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        // With three pages the reply to the quest is lost and so are the next two, which the game
        // needs to recover.
        for (int i = 0; i < times; i++) _instead.Enqueue(Spoil(loss));
        _road.Run(new PlayerAdventureStartRequest(1, false));
        Assert.True(_road.IsCutOff);
        // The world has already started the quest, but the game must not claim so before it has
        // heard of it.
        Assert.NotEqual(ActionStatus.Questing, Road.Model.GameStateMachine.ActionStatus);

        _road.WaitFor(() => !_road.IsCutOff, seconds: 60);
        Assert.Equal(ActionStatus.Questing, Road.Model.GameStateMachine.ActionStatus);
        Assert.Equal(ScreenType.Adventure, Road.Screen);
        Assert.DoesNotContain("/stolen", _paths);
        // One more request with a visible result proves that the session works again, not only
        // that the state was fetched.
        _road.Run(new PlayerSetDescriptionRequest("Back"));
        Assert.Equal("Back", Road.Model.Players.Own.Description);
    }

    [Theory]
    [InlineData("<html><body>Hotel login: please pay at https://hotel.test</body></html>")]
    [InlineData("We are busy.")]
    public void After_a_page_that_no_world_has_written_the_game_comes_back_to_the_truth(string page)
    {
        Connect();
        Begin("Anna");
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        foreach (var (request, state) in new (ARequest, ActionStatus)[]
            { (new PlayerAdventureStartRequest(1, false), ActionStatus.Questing), (new PlayerAdventureStopRequest(), ActionStatus.None) })
        {
            _instead.Enqueue(Page.Of(page));
            _road.Run(request);
            // The poll gets a true reply, and with it the state that the foreign page has hidden:
            // the quest runs after the first pass and is over after the second.
            _road.Run(new PollRequest());
            Assert.Equal(state, Road.Model.GameStateMachine.ActionStatus);
        }
        Assert.False(Road.Model.Server.HasMissedReply);
    }

    [Fact]
    public void Whoever_is_not_let_in_again_after_a_lost_reply_is_logged_out()
    {
        Connect();
        Begin("Anna");
        _instead.Enqueue(Spoil("bad gateway"));
        _road.Run(new PollRequest());
        // Changed after the reply was lost, so the login by which the game tries to recover is
        // refused.
        _world.ResetPassword("Anna", "changed elsewhere");
        _road.WaitFor(() => Road.Screen == ScreenType.PlayerSelect);
        Assert.Contains("Wrong password", Shown);
        Assert.Equal((false, 0), (Road.Model.Server.IsConnected, ARequest.RequestCount));
    }

    /// <summary>
    /// Builds the reply for each kind of loss; whatever is not named above the last lines becomes
    /// the one that is too large.
    /// </summary>
    private Page Spoil(string loss)
    {
        if (loss == "bad gateway") return new([], 502);
        // Points to the same server under its other name, so a game that followed would leave
        // “/stolen” in _paths.
        if (loss == "elsewhere") return new([], 302, $"Location: https://{_server.Host.Replace("127.0.0.1", "localhost")}/stolen");
        // The chunk announces hexadecimal 40, that is 64 bytes, but only 20 follow.
        if (loss == "cut short") return new([.. "40\r\nsuccess:&timestamp:1"u8], Header: "Transfer-Encoding: chunked");
        using var packed = new MemoryStream();
        // 20 << 20 are 20,971,520 zero bytes, which pack into very little. The packer is closed
        // before the array is taken, because the end of the gzip data is written only then.
        using (var packer = new GZipStream(packed, CompressionLevel.Fastest)) packer.Write(new byte[20 << 20]);
        return new(packed.ToArray(), Header: "Content-Encoding: gzip");
    }

    private Page Answer(Uri address)
    {
        _paths.Add(address.AbsolutePath);
        // The world is asked even if its reply is then replaced: the request takes effect and only
        // the answer is lost. Every path but “/req.php” goes to the host of the configuration.
        var reply = _world.Hosts[address.AbsolutePath == "/req.php" ? _server.Host : "config"](new WebRequest(address));
        return _instead.TryDequeue(out var page) ? page : new Page(reply.Body, reply.Status);
    }

    /// <summary>
    /// Written while the game is down, so that it is there at the next start. Only the host of the
    /// configuration is named; the address of the game server comes with the configuration itself.
    /// </summary>
    private void Connect() => _road.Restart(() => File.WriteAllText(Path.Combine(_road.SettingsFolder, "installation.json"), $$"""
        {
          "ConfigHost": "{{_server.Host}}",
          "StorePage": "https://store.test/game",
          "RequestKey": "MDEyMzQ1Njc4OWFiY2RlZg==",
          "RequestVector": "ZmVkY2JhOTg3NjU0MzIxMA==",
          "PasswordSalt": "pepper"
        }
        """));

    private void Begin(string name)
    {
        _road.Run(new AccountCreateRequest(name, Password, "", Gender.Female, Race.Elf, Class.Warrior, new FaceData(), 0, "", "en"));
        _road.Run(new LoginCommand(name, Password));
        Assert.Equal(name, Road.Model.Players.Own.Name);
    }
}
