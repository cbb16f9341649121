/*
 * Plays sign-ins through a headless game: the tests click the texts on the screen, then compare
 * the saved hero, the open screen and the server's state with what should have come of it. Each
 * test builds its own Road and disposes of it at its end, while the hero, the model and the
 * sign-on methods are read through static members. Restart stands for closing and reopening the
 * program, and files deleted in its callback stand for a device that has lost them. Connect,
 * OpenAccount, Click and Empty carry the steps that several tests share; they expect a hero who is
 * already in the game.
 */
using VantorGames.App.Tour;
using VantorGames.Core.Tools;
using VantorGames.Engine.Widgets;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Sso;
using VantorGames.World;

namespace VantorGames.Road.Tests;

/// <summary>The ways in that need no password: a provider, a reminder, and the browser's storage.</summary>
public sealed class SignOnTests
{
    private const string Name = TourHero.Name;

    /// <summary>
    /// Looked up anew at each read, so that after a restart it shows what the new start has loaded.
    /// It is null once the preferences are gone, which the first test checks before it goes on.
    /// </summary>
    private static PlayerData? Stored => PlayerPrefHandling.FindPlayer(Name);

    /// <summary>
    /// Goes through the whole life of a tie: made, found again from a device without files, refused
    /// to be cut while there is no password, and cut once there is one. The order matters, as each
    /// part starts from what the last one left.
    /// </summary>
    [Theory]
    [InlineData("phone", "Facebook")]
    [InlineData("desktop", "Google Play Games")]
    public void A_tied_hero_is_found_from_an_emptied_device_and_can_be_untied(string device, string provider)
    {
        using var game = Road.WithHero(device: device);
        Connect(game, provider);
        game.Restart(() => Empty(game, "preferences", "secrets", "services"));
        Assert.Null(Stored);

        Click(game, "Log in", "Add existing hero", provider, "Sign in", "Add hero", Name);
        game.WaitFor(() => Road.Screen == ScreenType.Town);
        // The device had lost its files and no password was typed, so the empty password shows
        // that the provider alone let her in, and the face must have come with the answer.
        Assert.Equal(("", true), (Stored!.Password, Stored.HasFace));
        // The log is joined into one text because, on a list, DoesNotContain would compare whole
        // lines and miss a token in the middle of one.
        Assert.DoesNotContain(SsoManager.GetMethod(provider)!.Token, string.Join('\n', game.Stage.LogLines));

        // Without a password, the provider also lets her back in after a lost reply.
        string session = Road.Model.Server.SessionID;
        // The reply to this poll gets lost. A connected server with a different session afterwards
        // proves a new login, not just a repeated request.
        Road.Model.Server.UnheardRequests.Add("Poll:");
        game.Run(new PollAction());
        Assert.True(Road.Model.Server.IsConnected && Road.Model.Server.SessionID != session);

        OpenAccount(game);
        Click(game, $"{provider}: connected", "Disconnect");
        // She has no password yet, so cutting the tie would leave her no way in. The game must
        // refuse and lead to the form for e-mail and password.
        Assert.Contains("Account Disconnect Error", game.Stage.Texts);
        Click(game, "OK", "Set e-mail and password");
        var fields = ScreenManager.Instance!.CurrentDialog!.Node.GetAllBelow<TextInput>();
        // Zip pairs by position: the e-mail goes into the first field and the password into the
        // next two. It stops at the shorter list, so a form with fewer fields would drop texts
        // without an error here.
        foreach (var (field, text) in fields.Zip(["hilde@kettle.test", "kettle", "kettle"])) field.Value = text;
        Click(game, "Save", "OK");
        game.Stage.Advance(0.6);
        Click(game, "Continue", $"{provider}: connected", "Disconnect");
        Assert.Equal(("", "kettle"), (Stored.SSO, Stored.Password));

        // The "services" files stay this time, and the clicks reach the answer without "Sign in".
        // The provider still knows the player but no longer leads to a hero, since the tie was cut
        // above.
        game.Restart(() => Empty(game, "preferences"));
        Click(game, "Log in", "Add existing hero", provider);
        Assert.Contains("No other heroes of yours were found.", game.Stage.Texts);
    }

    /// <summary>
    /// A page in place of the server's answer must count as no answer. The first half loses the
    /// reply to a connect and expects no tie; the second makes a real tie, loses the reply to the
    /// disconnect and expects the tie to remain.
    /// </summary>
    [Fact]
    public void A_proxys_page_neither_ties_nor_unties_anybody()
    {
        using var game = Road.WithHero();
        (game.Outage.Loses, game.Outage.Page) = ("/account/connect", "We are busy.");
        OpenAccount(game);
        Click(game, "Google Play Games", "Connect", "Sign in");
        Assert.Equal("", Stored!.SSO);
        game.Outage.Mend();
        game.Restart();
        Click(game, Name);
        OpenAccount(game);
        // No "Sign in" here, unlike the first attempt: that sign-in went through and only the
        // reply about the tie was lost.
        Click(game, "Google Play Games", "Connect", "OK");
        (game.Outage.Loses, game.Outage.Page) = ("/account/disconnect", "We are busy.");
        OpenAccount(game);
        Click(game, "Google Play Games: connected", "Disconnect");
        Assert.Equal(SsoManager.MethodNameGooglePlayGames, Stored.SSO);
    }

    [Fact]
    public void Who_declines_the_provider_may_come_in_with_his_password_and_stays_tied()
    {
        using var game = Road.WithHero();
        Connect(game, "Google Play Games");
        // Without these files the provider has to ask again when the hero is chosen, which gives
        // the test something to cancel.
        game.Restart(() => Empty(game, "services"));
        Click(game, Name, "Cancel", "OK");
        Assert.Equal((ScreenType.Town, SsoManager.MethodNameGooglePlayGames), (Road.Screen, Stored!.SSO));
    }

    /// <summary>
    /// Both modes must clear the pending flag, but they differ in the tie. ResetTryConnect leaves
    /// the saved provider as it was; TryDisconnect asks first, and after "Disconnect" the saved
    /// provider is empty.
    /// </summary>
    [Theory]
    [InlineData(SsoConnectMode.ResetTryConnect, SsoManager.MethodNameGooglePlayGames)]
    [InlineData(SsoConnectMode.TryDisconnect, "")]
    public void A_login_can_give_up_a_tie_that_is_pending_or_cut_one(SsoConnectMode mode, string tie)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        Connect(game, "Google Play Games");
        // Set by hand on a hero whose tie is complete, so that the login below meets a flag and a
        // tie at the same time.
        PlayerPrefHandling.SetCurrentPlayerBool("ssoTryConnect", Road.Model, true);
        game.Restart();
        game.Run(new LoginCommand(Name, Stored!.Password, new OpenTownCommand()) { Sso = Stored.SSO, ConnectMode = mode });
        game.Wait(1);
        if (mode == SsoConnectMode.TryDisconnect) game.Click("Disconnect");
        Assert.Equal((tie, false), (Stored.SSO, PlayerPrefHandling.GetCurrentPlayerBool("ssoTryConnect", Road.Model)));
    }

    [Fact]
    public void The_warning_on_an_unsaved_hero_leads_to_the_form_that_saves_her()
    {
        // Her town opens only when the server has told of her pets.
        using var game = Road.WithHero(HeroStart.Grown);
        PlayerPrefHandling.SetCurrentPlayerBool("unsaved", Road.Model, true);
        game.Restart();
        // Clicks the small tool inside the hero's button, not the button itself, which would be
        // the plain way to log in.
        game.Click(game.Stage.Loop.Scene.Root.GetBelow<PlayerSelectButton>()!.Node.GetBelow<Tool>()!);
        game.Wait(1);
        // Screen is what lies beneath and Top what lies over it, so this pair means the form has
        // opened on top of the town.
        Assert.Equal((ScreenType.Town, ScreenType.SaveAccount), (Road.Screen, Road.Top));
    }

    [Fact]
    public void A_hero_who_is_made_from_a_sign_in_is_tied_to_it()
    {
        // Starts without a hero, unlike the tests that use WithHero, because the account itself is
        // to come from the sign-in.
        using var game = new Road(device: "phone");
        var hero = new PlayerData { Name = Name, Race = Race.Human, Gender = Gender.Female, Class = Class.Warrior };
        hero.SetFaceDataFromFlashArray([1, 101, 101, 1, 100, 1, 1]);
        game.Run(new SsoCreateAccountAction(hero, SsoManager.GetMethod<SsoFacebook>()));
        game.Click("Sign in");
        Assert.Equal(("facebook", false, 0), (Stored!.SSO, Stored.Unsaved, PlayerPrefHandling.GetCurrentPlayerInt("ssoTryConnect", Road.Model)));
    }

    [Fact]
    public void No_made_up_token_goes_to_another_world_or_another_sign_on_server()
    {
        using var game = Road.WithHero(device: "phone");
        Connect(game, "Facebook");
        // Kept so that the address can be put back before the second half. Otherwise the methods
        // would still be unavailable because of the foreign sign-on server, and the check of the
        // foreign world would prove nothing.
        string home = SsoRequest.Url;
        SsoRequest.Init("https://account.elsewhere.test");
        Assert.All(SsoManager.Methods, method => Assert.Equal((false, ""), (method.IsAvailable, method.Token)));
        SsoRequest.Init(home);
        Road.Model.Server.SetCurrentServerDomain("s1.elsewhere.test");
        Assert.All(SsoManager.Methods, method => Assert.Equal((false, ""), (method.IsAvailable, method.Token)));
    }

    [Fact]
    public void A_reminder_outlives_the_program_and_logs_its_hero_in()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var (window, state) = ((HeadlessWindow)game.Stage.Loop.Window, Road.Model.GameStateMachine);
        (state.ActionStatus, state.ActionEndTime) = (ActionStatus.Working, (long)Road.Model.Server.EstimatedServerTime + 60);
        // Leaving, coming back and leaving again must not pile up reminders; Assert.Single below
        // would fail on a second one.
        foreach (bool hasFocus in (bool[])[false, true, false]) window.HasFocus = hasFocus;
        // The shift ends after 60 seconds: at 58 nothing may have been shown, and at 58 + 3 = 61
        // the reminder must be there.
        game.Stage.Frame(58);
        Assert.Empty(window.Reminders);
        game.Stage.Frame(3);
        Assert.StartsWith($"{Name}@Kettlebrook: Shift over", Assert.Single(window.Reminders));

        game.Restart();
        // A plain start stops at the choice of heroes. That makes the login further down the work
        // of the "reminder" parameter, which has to be parsed before the game starts again.
        Assert.Equal(ScreenType.PlayerSelect, Road.Screen);
        AppParameters.ParseParameter("reminder");
        game.Run(new HarnockAndZindle.Startup.RestartGameCommand(unloadAssets: false));
        game.WaitFor(() => Road.Model.Server.IsConnected);
        Assert.Equal(Name, Road.Model.Players.Own.Name);
    }

    [Fact]
    public void The_browser_gives_back_the_heroes_that_a_device_has_lost_but_not_one_who_was_removed()
    {
        using var game = Road.WithHero(device: "web");
        // With the preferences gone, the name that "Add hero" offers can only come from what the
        // browser has kept.
        game.Restart(() => Empty(game, "preferences"));
        Click(game, "Add hero", Name);
        Assert.Equal(ScreenType.Town, Road.Screen);

        game.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(Stored!)));
        game.Click("Remove");
        game.Restart();
        // The form for a new hero comes up when nobody is left, so removing her must have reached
        // the browser's copy too.
        Assert.Equal(ScreenType.RegisterSelectClassScreen, Road.Top);
    }

    [Theory]
    [InlineData("Brunhilde@world.harnock.localhost", "This hero exists. If it is you, you know the password.")]
    [InlineData("a_b", "Nobody could call that across a battlefield. Try another name.")]
    public void The_world_judges_every_name_that_is_typed(string typed, string hint)
    {
        using var game = Road.WithHero();
        game.Restart(() => Empty(game, "preferences"));
        Click(game, "Log in", "Add existing hero", "Hero's name");
        game.Stage.Type(typed);
        // Nothing is submitted: the hint has to appear from the typing alone, once the game has
        // had two seconds to judge the name.
        game.Stage.Advance(2);
        Assert.Contains(hint, game.Stage.Texts);
    }

    [Fact]
    public void A_tie_that_is_answered_after_the_logout_holds_and_nobody_else_is_told()
    {
        using var game = Road.WithHero();
        OpenAccount(game);
        Click(game, "Google Play Games", "Connect");
        // Put in after the dialog is open and before the sign-in, so that just the answer to the
        // tie is held back. It arrives at line.Open(), when the hero is logged out and the choice
        // of heroes is showing.
        var line = new SlowLine(game);
        game.Click("Sign in");
        game.Run(new LogoutCommand("test"));
        game.Run(new OpenPlayerSelectAction(openAsDialog: false, userTriggered: false));
        line.Open();
        // The tie must land in the saved record of the hero who asked for it, and no message may
        // cover the choice of heroes.
        Assert.Equal((ScreenType.PlayerSelect, SsoManager.MethodNameGooglePlayGames), (Road.Top, Stored!.SSO));
    }

    /// <summary>
    /// Ties the hero who is logged in and checks that it was saved. The provider is stored in lower
    /// case, so "Facebook" on the button becomes "facebook" in the record.
    /// </summary>
    private static void Connect(Road game, string provider)
    {
        OpenAccount(game);
        Click(game, provider, "Connect", "Sign in", "OK");
        Assert.Equal(provider.ToLowerInvariant(), Stored!.SSO);
    }

    private static void OpenAccount(Road game)
    {
        game.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        game.Click("Account");
    }

    private static void Click(Road game, params string[] texts)
    {
        foreach (string text in texts) game.Click(text);
    }

    /// <summary>With their spare copies.</summary>
    private static void Empty(Road game, params string[] files)
    {
        // The pattern takes any ending, so "preferences" covers preferences.json and its
        // neighbours of the same name. GetFiles returns a finished array, which makes deleting
        // during the loop harmless.
        foreach (string file in files.SelectMany(name => Directory.GetFiles(game.SettingsFolder, $"{name}.*"))) File.Delete(file);
    }
}
