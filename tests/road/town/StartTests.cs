/*
 * Starts the game again and again on a device that already knows a hero, under a cut line, a slow
 * one, a world that is gone or another language. xUnit builds a new instance for each test case,
 * so the constructor gives each one a fresh Road with Anna logged in, and Dispose ends it. Most
 * tests then call Restart to reach the choice of heroes, and Enter to prove that Anna can still
 * get from there to the town. Whatever disturbs the start has to be set before Restart, and
 * whatever disturbs only the login after it.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Panels;

namespace VantorGames.Road.Tests;

/// <summary>The start of the game for a player who has a hero already.</summary>
public sealed class StartTests : IDisposable
{
    private const string Password = "pineapple7", Again = "Try again";

    private readonly Road _road = new();

    public StartTests() => Create("Anna");

    [Fact]
    public void Whoever_has_played_before_is_asked_who_he_is_and_plays_on()
    {
        _road.Restart();
        Assert.Equal(ScreenType.PlayerSelect, Road.Screen);
        Enter();
        Assert.Equal("Anna", Road.Model.Players.Own.Name);
    }

    [Fact]
    public void The_door_leads_from_all_heroes_out_of_the_game()
    {
        _road.Restart();
        ClickTool(Sign.Leave);
        _road.Stage.Settle();
        Assert.Contains("Leaving already?", _road.Stage.Texts);
        // Escape answers the question with no: the game goes on and the choice of heroes is on top
        // again.
        _road.Press(Key.Escape);
        Assert.Equal(ScreenType.PlayerSelect, Road.Top);
    }

    [Fact]
    public void A_start_without_a_connection_says_so_and_goes_on_when_there_is_one()
    {
        _road.Outage.IsCut = true;
        _road.Restart();
        // The first click falls while the line is still cut and must bring the same offer back;
        // the second, after it is mended, must lead on.
        _road.Stage.Click(Again);
        _road.Stage.Settle();
        Assert.Contains(Again, _road.Stage.Texts);
        _road.Outage.IsCut = false;
        _road.Stage.Click(Again);
        _road.WaitFor(() => Road.Top == ScreenType.PlayerSelect);
        Assert.DoesNotContain(Again, _road.Stage.Texts);
    }

    /// <summary>
    /// French has no translation here and falls back to English, while the region behind the
    /// language, as in "de-AT", makes no difference.
    /// </summary>
    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("en-GB", "en")]
    [InlineData("fr-FR", "en")]
    public void The_first_start_speaks_the_language_of_the_computer_even_when_it_finds_nobody(string computer, string language)
    {
        _road.Outage.IsCut = true;
        _road.Language = new(computer);
        // The constructor's login has left preferences behind. They are deleted so that the
        // language has to come from the computer.
        _road.Restart(() => File.Delete(Path.Combine(_road.SettingsFolder, "preferences.json")));
        // The game is still cut off at this point, so the language was chosen without any answer
        // from the server. It must not change when the connection comes.
        Assert.Equal((true, language), (_road.IsCutOff, LocaProvider.CurrentLanguage));
        _road.Outage.IsCut = false;
        _road.WaitFor(() => Road.Screen != ScreenType.None);
        Assert.Equal(language, LocaProvider.CurrentLanguage);
    }

    [Fact]
    public void A_lost_connection_comes_back_by_itself()
    {
        _road.Restart();
        _road.Outage.IsCut = true;
        _road.Stage.Click("Anna");
        _road.WaitFor(() => _road.IsCutOff);
        _road.Outage.IsCut = false;
        // Nobody clicks "Try again" here; the game has to find the connection by itself before
        // Enter chooses the hero.
        _road.WaitFor(() => !_road.IsCutOff);
        Enter();
    }

    [Fact]
    public void While_a_login_takes_long_the_options_can_be_used_and_the_hero_still_comes_in()
    {
        _road.Restart();
        // Put in after the restart, so that the choice of heroes loads at full speed and just the
        // login hangs.
        var line = new SlowLine(_road);
        new AutoLoginAction(PlayerPrefHandling.FindPlayer("Anna")!).Execute();
        _road.Stage.Advance(3);
        ClickTool(Sign.Options);
        _road.Stage.Advance(1);
        Assert.Equal(ScreenType.Options, Road.Top);
        line.Open();
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
    }

    /// <summary>
    /// A login started by a click shows a loading screen with a cross, while one that runs by
    /// itself leaves the tools in reach. Escape must work for both.
    /// </summary>
    [Theory]
    [InlineData("by itself", "Escape")]
    [InlineData("by itself", "choice of heroes")]
    [InlineData("by a click", "Escape")]
    [InlineData("by a click", "cross")]
    public void Whoever_does_not_wait_for_a_login_chooses_another_hero_at_once(string login, string wayOut)
    {
        Create("Berta");
        _road.Restart();
        var line = new SlowLine(_road);
        if (login == "by a click") _road.Stage.Click("Anna");
        else new AutoLoginAction(PlayerPrefHandling.FindPlayer("Anna")!).Execute();
        _road.Stage.Advance(3);
        if (wayOut == "Escape") _road.Press(Key.Escape);
        else if (wayOut == "cross") _road.Click(LoadingScreen.Instance!.Node.GetBelow<Tool>()!);
        else ClickTool(Sign.Leave);
        _road.Stage.Advance(1);
        Assert.Equal(ScreenType.PlayerSelect, Road.Top);

        // New requests go past the slow line, so Berta gets in at once while the answer for Anna
        // is still held back. line.Open() then delivers it late, and it must not push Berta out of
        // the town.
        ARequest.Transport = _road.Outage;
        _road.Stage.Click("Berta");
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
        line.Open();
        _road.Stage.Advance(1);
        Assert.Equal((ScreenType.Town, "Berta"), (Road.Screen, Road.Model.Players.Own.Name));
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void A_world_that_is_gone_keeps_nobody_from_the_heroes_of_another(string device)
    {
        using var game = Road.WithHero(device: device);
        const string gone = "gone.test";
        game.Outage.SilentHost = gone;
        // Wanda lives in the world that does not answer. As the last player, with automatic login
        // switched on, she is the one the next start tries first.
        PlayerPrefHandling.AddPlayer(new PlayerData { Name = "Wanda", Password = Password, Server = gone, PlayerID = 7 });
        (PlayerPrefHandling.LastSessionPlayer, PlayerPrefHandling.LastSessionServer) = ("Wanda", gone);
        Road.Model.Settings.AutoLogin = true;
        Road.Model.Settings.SaveInPreferences();

        game.Restart();
        Assert.Equal((ScreenType.PlayerSelect, true), (Road.Top, game.IsCutOff));
        game.Click("Wanda");
        game.Stage.Advance(12);
        Assert.Equal((ScreenType.PlayerSelect, true), (Road.Top, game.IsCutOff));
        // The first Escape brings up a dialog and the second closes it, which leaves the choice of
        // heroes free for a click.
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Dialog, Road.Top);
        game.Press(Key.Escape);
        game.Click("Brunhilde");
        game.WaitFor(() => Road.Top == ScreenType.Town);
        // Reaching a world that answers must also clear the sign of the lost connection that
        // Wanda's world caused.
        Assert.False(game.IsCutOff);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_restart_keeps_the_heroes(bool unloadAssets)
    {
        _road.Restart();
        Enter();
        new RestartGameCommand(unloadAssets).Execute();
        _road.WaitFor(() => Road.Top == ScreenType.PlayerSelect);
        _road.Stage.Advance(2);
        Enter();
    }

    [Fact]
    public void A_start_in_a_language_without_a_file_speaks_English()
    {
        // Saved before the restart, as the new start takes its language from the preferences. Ask
        // then opens a dialog whose "OK" shows that English stepped in.
        Road.Model.Settings.Language = "ko";
        Road.Model.Settings.SaveInPreferences();
        _road.Restart();
        Ask();
        Assert.Contains("OK", _road.Stage.Texts);
    }

    [Fact]
    public void Another_language_is_spoken_at_once_and_also_the_next_time()
    {
        Ask();
        Assert.Contains("Leaving already?", _road.Stage.Texts);
        // The dialog is already open, so its text has to change on the spot. The second half
        // repeats the question after a restart, for which the choice must be saved first.
        Road.Model.Settings.SetLanguage("de");
        _road.Stage.Settle();
        Assert.Contains("Du gehst schon?", _road.Stage.Texts);
        Road.Model.Settings.SaveInPreferences();
        _road.Restart();
        Ask();
        Assert.Contains("Du gehst schon?", _road.Stage.Texts);
    }

    public void Dispose() => _road.Dispose();

    /// <summary>
    /// Logging in after the account is made puts the hero among those that the device remembers,
    /// and leaves her in the game until the next restart.
    /// </summary>
    private void Create(string name)
    {
        _road.Run(new AccountCreateRequest(name, Password, "", Gender.Female, Race.Elf, Class.Warrior, new FaceData(), 0, "", "en"));
        _road.Run(new LoginCommand(name, Password));
    }

    /// <summary>
    /// The tools carry no text to click, so the right one is found by its picture. First throws if
    /// no tool shows the sign.
    /// </summary>
    private void ClickTool(Sign sign) => _road.Stage.Click(PanelManager.Instance!.Node.GetAllBelow<LoginStateComponent>()[0].Node
        .GetAllBelow<Tool>().First(tool => tool.Node.GetBelow<Icon>()!.Sprite == Artwork.Of(sign)));

    /// <summary>
    /// Needs the choice of heroes on the screen, and enters as Anna whoever else is listed.
    /// </summary>
    private void Enter()
    {
        _road.Stage.Click("Anna");
        _road.WaitFor(() => Road.Screen == ScreenType.Town);
    }

    private void Ask()
    {
        new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute();
        _road.Stage.Settle();
    }
}
