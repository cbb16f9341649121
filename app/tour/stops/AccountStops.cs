/*
 * Describes the visits that a guided tour pays to the screens for registering, logging in,
 * choosing among remembered heroes and changing options. Each entry of All pairs a screen with the
 * route to it, and a Then goes on from there and takes further pictures. The routes are chains of
 * extension methods on Visitor: ToHeroes opens the list of heroes, ToLogin goes on from it, and
 * GuessPassword goes on from that. Other methods prepare what a route needs, in the preferences of
 * the device or in TourGame.Model, and so have to run before the clicks that show it.
 */
using VantorGames.Core.Tools;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Sso;

namespace VantorGames.App.Tour;

/// <summary>Logging in, making a hero, and the options.</summary>
internal static class AccountStops
{
    public const string Registered = "A hero is registered once.";
    private const string LoggedOut = "The hero has left the game.", OwnWayBack = "No key leads back.";

    /// <summary>
    /// Other picks a name by number % 9, so a long list repeats itself: hero 9 is called Borin like
    /// hero 0, and the two differ by PlayerID, 10 against 1.
    /// </summary>
    private static readonly string[] Names =
        ["Borin", "Hildegard Kettlefist", "Wump", "Sir Norbert", "Oona", "Grizelda", "Tock", "Anselm the Late", "Pim"];

    /// <summary>
    /// Building this array runs none of the routes. The lambdas read the layout and the model when
    /// a stop is visited, so they see what earlier steps have prepared. Where a screen has several
    /// stops, Variant tells them apart, and a further one needs a word of its own.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.RegisterSelectClassScreen, tour => tour.Wait(0), Needs.NoHero),
        new(ScreenType.RegisterSelectLookScreen, tour => tour.Click("register_next"), Needs.NoHero)
        {
            OnlyOnce = OwnWayBack, Then = ChooseLook
        },
        new(ScreenType.Login, tour => tour.ToLogin()) { OnlyOnce = LoggedOut },
        new(ScreenType.Login, tour =>
            tour.Run(ForgetHero).ToLogin().Click("register_name_hint").Type(TourHero.Name).Wait(2)) { Variant = "password", OnlyOnce = LoggedOut },
        new(ScreenType.Options, tour => tour.ToAccount()) { Variant = "sign-on", Then = SignOn },
        new(ScreenType.WorldSelectDialog, tour => tour.ToLogin().Click(WorldButton)) { OnlyOnce = LoggedOut },
        new(ScreenType.WorldSelectDialog, tour => tour.Run(OpenMoreWorlds).Click("register_next")
            .Upright(look => look.Click("register_look_done")).Click(WorldButton).Click("worlds_eu"), Needs.NoHero)
        {
            // The route has already chosen the European worlds, where OpenMoreWorlds has put one
            // that starts in fifty hours.
            Variant = "many", OnlyOnce = OwnWayBack, Then = tour => tour.Click("world_select_ok").Picture("not-open")
        },
        new(ScreenType.WrongPasswordDialog, tour => tour.GuessPassword()) { OnlyOnce = LoggedOut },
        new(ScreenType.ForgotPasswordDialog, tour => tour.Run(PlayFarFromHome).GuessPassword().Click(Forgotten)) { OnlyOnce = LoggedOut },
        new(ScreenType.PlayerSelect, tour => tour.RememberOthers(2).ToHeroes()) { Then = tour => tour.Click("arrange_accounts").Picture("arrange") },
        new(ScreenType.PlayerSelect, tour => tour.RememberOthers(1).ToHeroes()) { Variant = "two" },
        new(ScreenType.PlayerSelect, tour => tour.ToHeroes())
        {
            Variant = "alone", Then = tour => tour.Click("player_select_logout", inBar: Sign.Leave).Wait(1).Picture("start")
        },
        new(ScreenType.PlayerSelect, tour => tour.RememberOthers(13).ToHeroes())
        {
            Variant = "many", Then = tour => tour.Click(ScreenManager.IsPortrait ? Sign.Close : ((Target)Sign.Close).In<PlayerSelectScreen>())
                .WaitFor(ScreenType.Town)
        },
        new(ScreenType.RemoveLoginDialog, tour => tour.ToHeroes().Click("arrange_accounts").Click(Sign.Bin)) { OnlyOnce = LoggedOut },
        new(ScreenType.AutoLogin, tour => tour.Wait(0), Needs.NoHero)
        {
            Before = RememberLastSession, OnlyOnce = "The game waits for the server."
        },
        new(ScreenType.Options, tour => tour.Menu("nav_options"))
        {
            Then = tour => tour.Click("options_tab_account").Picture("account").Click("options_tab_help").Picture("help")
                .Click("options_heading_config").Click("options_device_settings").Picture("device")
        },
        new(ScreenType.Options, tour => tour.Menu("nav_options").Click(Target.Of<FlagButton>().Number(1)))
        {
            // The second choice undoes the first, so the stop ends in English and back in the
            // town, and the stops after it do not inherit German.
            Variant = "language", Then = tour => tour.Click(Language(2)).Wait(1).Picture("german")
                .Click(Target.Of<FlagButton>().Number(1)).Click(Language(1)).Wait(1).Picture("english")
                .Press(Key.Escape).WaitFor(ScreenType.Town)
        },
        new(ScreenType.Options, tour => tour.Run(JoinNetworks).Menu("nav_help")) { Variant = "networks" },
        new(ScreenType.SaveAccount, tour => tour.RegisterGuest().ToAccount().Click("options_save_account"),
            Needs.NoHero)
        {
            OnlyOnce = Registered,
            Then = tour => tour.Click(Provider).Picture("sign-on")
        },
        new(ScreenType.ChangeAccount, tour => tour.ToAccount().Click("change_email")),
        new(ScreenType.ChangeAccount, tour => tour.ToAccount().Click("change_password"), Needs.HeroWithPast) { Variant = "password" }
    ];

    /// <summary>
    /// Known by the flag inside it and not by its words, so the target holds whichever world is
    /// chosen.
    /// </summary>
    private static Target WorldButton => Target.Of<WoodButton>(button => button.Node.GetBelow<WorldFlag>() != null);
    private static Target Provider => "social_network_popup_google_play_games";
    /// <summary>
    /// The cast is needed because In belongs to Target and not to string. It keeps the click to
    /// this one screen, should the same words stand elsewhere.
    /// </summary>
    private static Target Forgotten => ((Target)"wrong_password_forgotten").In<WrongPasswordScreen>();

    private static Target Language(int number) => Target.Of<PictureRow>().Number(number);

    /// <summary>Makes a hero as a new player does, as far as the first tip in the town.</summary>
    public static Visitor Register(this Visitor tour) => tour.Click("register_next").Upright(look => look.Click("register_look_done"))
        .Click("register_any_name").Wait(2).Click("register_create").WaitFor(ScreenType.Tutorial);

    /// <summary>
    /// Goes on from the look screen to the choice of a name, without creating the hero.
    /// </summary>
    private static void ChooseLook(Visitor tour)
    {
        // Clicked only when another gender is set, so the pictures that follow show a male face
        // either way.
        if (TourGame.Model.Players.Own.Character.Gender != Gender.Male) tour.Click("face_male");
        // The two layouts reach the features of the face by different buttons, and both end in the
        // same picture.
        tour.Click("folk_name_3").Click(ScreenManager.IsPortrait ? "face_next_feature" : "face_edit").Picture("edit");
        tour.Upright(look => look.Click("register_look_done")).Click("register_any_name").Wait(2).Picture("name");
    }

    /// <summary>
    /// Register stops at the first tip. Escape puts it away, so that the menu can be used next.
    /// </summary>
    private static Visitor RegisterGuest(this Visitor tour) => tour.Register().Press(Key.Escape);

    private static Visitor ToHeroes(this Visitor tour) => tour.Menu(Sign.Leave);

    private static Visitor ToAccount(this Visitor tour) => tour.Menu("nav_options").Click("options_tab_account");

    /// <summary>Ties the hero to a provider, and finds her again from a device that has forgotten her.</summary>
    private static void SignOn(Visitor tour) => tour.Click("sso_button_text_google_play_games").Picture("question")
        .Click("sso_connect").Picture("stand-in").Click("signon_agree").Click("ok").Picture("connected")
        .Run(ForgetHero).ToHeroes().Picture("nobody").Click("player_select_login").Click(Provider).Picture("import")
        .Click("import_account_ok").Picture("imported");

    private static Visitor ToLogin(this Visitor tour) => tour.ToHeroes().Click("player_select_login");

    /// <summary>
    /// The profile has to be forgotten before the login page opens, because the device would
    /// otherwise still know the hero. The fields are found by their hints, name first, and the
    /// password typed has to differ from the real one for the dialog to appear.
    /// </summary>
    private static Visitor GuessPassword(this Visitor tour) => tour.Run(ForgetHero).ToLogin()
        .Click("register_name_hint").Type(TourHero.Name).Wait(2).Click("login_password_hint").Type("saucepan")
        .Click("next_step_login");

    /// <summary>Heroes who have played on this device before. The first of them is on a quest.</summary>
    private static Visitor RememberOthers(this Visitor tour, int count) => tour.Run(() =>
    {
        for (int i = 0; i < count; i++) PlayerPrefHandling.AddPlayer(Other(i));
        var preferences = GameLoop.Current.Preferences;
        // These keys are fixed and do not follow count, so they are written even when a single
        // hero is added. The quest ends 754 seconds from now, a little over twelve and a half
        // minutes.
        preferences.Set("actionType2", (int)PlayerAction.Adventure);
        preferences.Set("actionTS2", UnixTimestamp.UtcSeconds + 754);
        preferences.Set("unsaved3", 1);
    });

    /// <summary>Somebody has played here who goes in by himself, and the server takes its time over him.</summary>
    private static void RememberLastSession(GameLoop loop)
    {
        var player = Other(1);
        PlayerPrefHandling.Init();
        PlayerPrefHandling.AddPlayer(player);
        (PlayerPrefHandling.LastSessionPlayer, PlayerPrefHandling.LastSessionServer) = (player.Name, player.Server);
        // Written before the settings are loaded again below, since they would otherwise keep the
        // value they read earlier.
        loop.Preferences.Set("autologin", 1);
        TourGame.Model.Settings.LoadFromPreferences();
        // The argument is evaluated before either assignment, so Silence wraps the former
        // transport and not itself. Both places get the same object. Its condition holds as soon
        // as one AutoLoginScreen is in the tree, even a hidden one.
        loop.Web = ARequest.Transport = new Silence(loop.Web, () => loop.Scene.Root.GetAllBelow<AutoLoginScreen>(hidden: true).Count > 0);
    }

    /// <summary>As on a server with worlds in several countries. The first one opens in two days.</summary>
    private static void OpenMoreWorlds()
    {
        var (config, now) = (TourGame.Model.Config!, GameLoop.Current.Clock.UtcNow);
        // Registration began a day ago and play begins in fifty hours. SecondsToServerstart is
        // given a moment and not a span: the present Unix time plus 180,000 seconds.
        var coming = new GameWorld(99, "s9.hzgame.eu", "eu", p: now.AddDays(-1), r: now.AddHours(50))
        {
            SecondsToServerstart = UnixTimestamp.UtcSeconds + 50 * 3600
        };
        config.AddWorld(coming);
        // The same object goes into both lists, so a later change to it shows in both.
        config.GameWorldsPreRegister.Add(coming);
        // Seven worlds come of this: ids 100 to 106, with names counting down from s8 to s2.
        // Neither the ids nor the names meet those of the world above, which has 99 and s9.
        foreach (var (i, country) in "eu eu de de fr pl us".Split().Index()) config.AddWorld(new(100 + i, $"s{8 - i}.hzgame.{country}", country));
    }

    /// <summary>
    /// Replaces the whole table and does not add to it, so it has to run before the help page is
    /// opened.
    /// </summary>
    private static void JoinNetworks() => WebConstants.SocialPages =
        "facebook instagram twitter youtube discord twitch".Split().ToDictionary(network => network, network => $"https://example.com/{network}");

    /// <summary>Only a world elsewhere sends letters.</summary>
    private static void PlayFarFromHome() => TourGame.Model.Server.HomeWorld = null;

    /// <summary>As on another device, which does not have her password.</summary>
    private static void ForgetHero() =>
        PlayerPrefHandling.DeleteProfile(PlayerPrefHandling.FindPlayer(TourHero.Name)!.PlayerID, TourGame.Model.Server.CurrentServerDomain);

    /// <summary>
    /// Everything follows from number, so the same number gives the same hero on each run. Number 3
    /// gets id 4, level 54, class 4 and race 1 + 9 % 8 = 2; the remainders keep classes within 1 to
    /// 9 and races within 1 to 8. Numbers 0, 5 and 10 carry a sign-on method. HomeWorld must be
    /// set, so this cannot follow PlayFarFromHome.
    /// </summary>
    private static PlayerData Other(int number) => new()
    {
        PlayerID = 1 + number, Name = Names[number % Names.Length], Server = TourGame.Model.Server.HomeWorld!.Domain, Level = 3 + 17 * number,
        SSO = number % 5 == 0 ? SsoManager.MethodNameFacebook : "",
        Class = (Class)(1 + number % 9), Race = (Race)(1 + number * 3 % 8), Gender = (Gender)(1 + number % 2),
        Portrait = new()
        {
            Mouth = 1 + number % 5, Hair = 1 + number % 7, HairColor = 1 + number * 3 % 9, Brows = 1 + number % 4, Eyes = 1 + number % 6,
            Nose = 1 + number % 4, Ears = 1 + number % 3
        }
    };
}
