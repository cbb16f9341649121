/*
 * Checks that nothing of one hero shows up for another who plays on the same computer or in the
 * same world. One test walks through all Ways with Look, once after a fresh start and once after
 * another hero has left traces everywhere, and compares the two lists of texts. The other removes
 * a hero who had a guild and a friend, and looks at what his successor and those left behind find.
 * Make creates an account by request and Enter logs in, so a new hero needs both in that order.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.RegularExpressions;
using VantorGames.Core.Commands;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.MessageModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.RankingModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.World;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>Two who share a computer.</summary>
public sealed partial class NextHeroTests
{
    /// <summary>
    /// First is the hero that Road.WithHero brings along, which is why he is found without a call
    /// of Make.
    /// </summary>
    private const string First = "Brunhilde", Next = "Cunibert", Password = "correct horse";

    /// <summary>
    /// Functions instead of commands, so that each walk runs new ones. The order is part of the
    /// result, since the texts of two walks are compared place by place.
    /// </summary>
    private static readonly Func<ACommand>[] Ways =
    [
        () => new OpenTownCommand(checkCalendar: false), () => new OpenTavernCommand(forceOpenTavern: true), () => new OpenArenaCommand(),
        () => new OpenShopCommand(ShopType.Weapon), () => new OpenShopCommand(ShopType.Magic), () => new OpenBlacksmithCommand(),
        () => new OpenWitchCommand(), () => new OpenStableCommand(forceStable: true), () => new OpenDungeonsOverviewCommand(),
        () => new OpenFortressCommand(), () => new OpenUnderworldCommand(forceUnderworld: true), () => new OpenInboxCommand(),
        () => new OpenMailCommand(MailScreenMode.Create), () => new OpenOwnGuildCommand(),
        () => new OpenRankingCommand(RankingType.ToggleServerGlobal), () => new OpenWheelCommand(), () => new OpenDealerCommand(),
        () => new OpenCharacterCommand { ForceCharacter = true }, () => new OpenAlbumCommand(), () => new OpenPetsCommand(),
        () => new OpenOptionsCommand(OptionScreenTab.Settings), () => new OpenTavernCommand(forceOpenTavern: true),
        () => new OpenQuestGiverCommand(), () => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false)),
        () => new OpenCityGuardCommand(), () => new OpenShellGameCommand(forceShellGamer: true), () => new OpenDiceGameCommand(),
        () => new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties),
        () => new OpenSaveAccountCommand(PopupType.UserTriggered), () => new OpenPlayerSelectAction(openAsDialog: true, userTriggered: true)
    ];

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_next_hero_finds_everything_as_after_a_fresh_start(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Level = HeroStart.New;
        game.Restart();
        Make(game, Next);
        Enter(game, Next);
        game.Run(new PlayerTutorialStatusRequest((int)Tutorial.AllTutorialsCompletetd));
        // The result is dropped: this walk uses up what only a first visit shows, so that the two
        // that are compared start alike.
        Look(game);

        game.Restart();
        Enter(game, Next);
        // The measure: what Next sees when nobody else has played since the start.
        var fresh = Look(game);
        game.Run(new LogoutCommand("test"));
        Enter(game, First);
        // LeaveTraces runs at every stop of this walk, so pages are turned and fields filled
        // wherever First has been.
        Look(game, LeaveTraces);
        game.Run(new LogoutCommand("test"));
        Enter(game, Next);
        Assert.Equal(fresh, Look(game));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]      // he has gone from an older world, which forgot nothing of him
    [InlineData(true, true)]       // and gave his number to the next one at once
    public void Nothing_of_a_hero_who_is_gone_falls_to_the_next_one(bool isOldWorld, bool hasHeir)
    {
        using var game = Road.WithHero();
        Make(game, Next);
        // Both numbers are taken now, because Next can no longer be found by name once he is gone.
        long first = game.Realm.Find(First)!.PlayerID, gone = game.Realm.Find(Next)!.PlayerID;
        Enter(game, Next);
        game.Run(new GroupFoundRequest("Turnip Friends"));
        // First can only join after the invitation, so the founder acts before the heroes change
        // places.
        game.Run(new GroupInviteMemberRequest(first));
        Enter(game, First);
        game.Run(new GroupJoinRequest("Turnip Friends", "en"));
        game.Run(new PlayerFriendSetRequest(gone, FriendStatus.Friend));
        if (!isOldWorld)
        {
            // The hash depends on the number of the login, so the next one is used for the hash
            // and sent along: after 4 logins both carry 5.
            int login = (int)game.Realm.Find(Next)!.LoginCount + 1;
            game.Run(new AccountDeleteRequest(Next, RequestHelper.HashPassword(Password, login), login, ""));
        }
        string file = Path.Combine(game.SettingsFolder, "world.json");
        // The action runs between the end of the old game and the start of the new one, so the
        // changed file is what the new one loads.
        game.Restart(() =>
        {
            if (!isOldWorld) return;
            var world = JsonSerializer.Deserialize<StoredWorld>(File.ReadAllText(file))!;
            // The new Hero is dropped because its setters write into the stored one: that keeps
            // its number but is now called Siegfried and has no guild. The removal below then
            // finds nobody called Next.
            if (hasHeir) _ = new Hero(world.Heroes.Single(hero => hero.Texts["name"] == Next)) { Name = "Siegfried", GroupID = 0 };
            world.Heroes.RemoveAll(hero => hero.Texts["name"] == Next);
            // Without the last number the world has to work out from the heroes that are left
            // which one comes next.
            File.WriteAllText(file, JsonSerializer.Serialize(world with { LastHero = 0 }));
        });
        if (!hasHeir) Make(game, "Siegfried");
        var guild = game.Realm.Guilds.Find("Turnip Friends")!;
        // Next had founded the guild, so the lead must have passed to First, who is now its only
        // member.
        Assert.Equal((first, 1), (guild.Leader, guild.MemberCount));
        // Nobody can tell whether the heir is a friend by now.
        if (!hasHeir) Assert.Equal(0, FriendRules.CountFriends(game.Realm.Find(First)!));
        // After a proper deletion the number is not given out again: if the hero who left had 2,
        // Siegfried gets 3.
        if (!isOldWorld) Assert.Equal(gone + 1, game.Realm.Find("Siegfried")!.PlayerID);
    }

    private static void Make(Road game, string name) =>
        game.Run(new AccountCreateRequest(name, Password, "", Gender.Male, Race.Human, Class.Mage, new FaceData(), 0, "", "en"));

    /// <summary>
    /// Prefers the password stored on this computer, as First has one of his own; a hero from Make
    /// has none stored before he first enters, and gets the constant. The check at the end stops
    /// the test if the login has failed.
    /// </summary>
    private static void Enter(Road game, string name)
    {
        string password = PlayerPrefHandling.FindPlayer(name)?.Password ?? Password;
        game.Run(new LoginCommand(name, password, new OpenTownCommand(checkCalendar: false)));
        Assert.Equal(name, Road.Model.Players.Own.Name);
    }

    /// <summary>Goes everywhere, reads all that is written there but for the times, and talks in the chat.</summary>
    private static List<string> Look(Road game, Action<Road>? then = null)
    {
        var chat = PanelManager.Instance!.ChatPanel;
        // Read before anything else, because the previous walk ended by making the chat blink.
        var read = new List<string> { $"Chat blinks: {chat.IsBlinking}" };
        // The pointer is parked at a fixed spot, so that what it hovers over does not differ
        // between walks.
        game.Stage.PointAt(Vector2.Zero);
        foreach (var way in Ways)
        {
            // The same seed before each stop, so that lines chosen by chance are the same in every
            // walk, whatever was drawn before.
            game.Stage.Loop.Chance = new Random(7);
            game.Run(way());
            game.Stage.Advance(0.5);
            game.Stage.Settle();
            read.AddRange(game.Stage.Texts.Select(text => $"{Road.Top}: {Time().Replace(text, "…")}"));
            // Comes after the reading, so traces do not get into the list of the same stop, and
            // before the dialogs are closed, so that their fields are reached too.
            then?.Invoke(game);
            while (ScreenManager.Instance!.CurrentDialog != null) ScreenManager.Instance.CloseCurrentDialog();
        }
        chat.IsVisible = true;
        game.Stage.Advance(0.5);
        game.Click(chat.Node.GetBelow<Field>()!);
        // Up fetches an earlier line into the field, which would show what another hero has sent.
        game.Press(Key.Up);
        read.AddRange(game.Stage.Texts);
        game.Stage.Type("@nobody Hello");
        game.Press(Key.Return);
        // This line is left unfinished, the chat hidden and blinking, as traces for whoever enters
        // next.
        game.Stage.Type("And another th");
        chat.IsVisible = false;
        chat.Console.StartBlinking();
        return read;
    }

    /// <summary>Turns every page that there is and writes into every field.</summary>
    private static void LeaveTraces(Road game)
    {
        var root = ScreenManager.ScreenContainer;
        // The character screen is turned with a key; the pages of other screens hang on their
        // Tabs.
        if (Road.Top == ScreenType.Character) game.Press(Key.Right);
        foreach (var tabs in root.GetAllBelow<Tabs>()) tabs.Tab++;
        foreach (var field in root.GetAllBelow<Field>()) field.Value = "Left behind";
        game.Stage.Settle();
    }

    /// <summary>
    /// Matches “12:34”, “1:02:03” and “5 min”, which change between two walks. “3 silver” stays,
    /// because the unit must end after its letter, and so does a plain number such as a level.
    /// </summary>
    [GeneratedRegex(@"[\d:]+:\d\d|\d+ (s|min|h)\b")]
    private static partial Regex Time();
}
