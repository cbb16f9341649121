using VantorGames.Core.Loca;
using VantorGames.Core.Tools;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.App.Tour;

/// <summary>The hero who is shown around.</summary>
internal static class TourHero
{
    private const string Name = "Brunhilde";

    private static readonly string[] Names =
    [
        "Borin", "Hildegard Kettlefist", "Wump", "Sir Norbert", "Oona", "Grizelda", "Tock", "Anselm the Late", "Pim"
    ];

    public static void Enter()
    {
        string password = PasswordTools.GeneratePassword(12);
        var face = new FaceData { Mouth = 2, Hair = 3, HairColor = 4, Brows = 2, Eyes = 3, Nose = 2, Ears = 1 };
        new AccountCreateRequest(Name, password, "", Gender.Female, Race.Human, Class.Warrior, face, 0, "", LocaProvider.CurrentLanguage)
        {
            ResponseAction = created =>
            {
                if (created.Success) LogIn(password);
            }
        }.Execute();
    }

    /// <summary>As soon as the game has come to rest on its first screen.</summary>
    public static void EnterAtFirstScreen(GameLoop loop) => loop.Post(() =>
    {
        if (ScreenManager.Instance is { CurrentScreen: not null, IsLoading: false }) Enter();
        else EnterAtFirstScreen(loop);
    });

    /// <summary>Beside the town, as beside any list of players.</summary>
    public static void ShowAsOthersSeeHim()
    {
        new OpenTownCommand().Execute();
        new ShowPlayerCommand(Name, ScreenPosition.Right, CharacterScreenMode.Other).Execute();
    }

    public static void PourPotionAway()
    {
        const int oneDay = 86_400;
        var potion = new Potion(rawType: 1, (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime + oneDay, power: 10);
        new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new RemovePotionDialogProperties(0, potion)).Execute();
    }

    public static void ChooseAmongThree() => ChooseAmong(3);
    public static void ChooseAmongMany() => ChooseAmong(14);

    private static void ChooseAmong(int count)
    {
        MeetOthers(count - PlayerPrefHandling.GetPlayers().Count);
        new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }

    /// <summary>Heroes who have played on this device before.</summary>
    private static void MeetOthers(int count)
    {
        for (int i = 0; i < count; i++) PlayerPrefHandling.AddPlayer(Other(PlayerPrefHandling.GetPlayers().Count));
        var (first, now) = (PlayerPrefHandling.GetPlayers()[0], UnixTimestamp.UtcSeconds);
        (PlayerPrefHandling.LastSessionPlayer, PlayerPrefHandling.LastSessionServer) = (first.Name, first.Server);
        foreach (var (key, value) in new[]
        {
            ("actionType", (int)PlayerAction.Adventure), ("actionTS", now + 754), ("lastLoginTS", now - 900), ("unsaved2", 1)
        })
            GameLoop.Current.Preferences.Set(key.EndsWith('2') ? key : $"{key}1", value);
    }

    public static PlayerData Other(int number) => new()
    {
        PlayerID = 1 + number, Name = Names[number % Names.Length], Server = GameModelManager.CurrentGameModel.Server.CurrentServerDomain,
        Level = 3 + 17 * number,
        Class = (Class)(1 + number % 9), Race = (Race)(1 + number * 3 % 8), Gender = (Gender)(1 + number % 2),
        Portrait = new()
        {
            Mouth = 1 + number % 5, Hair = 1 + number % 7, HairColor = 1 + number * 3 % 9, Brows = 1 + number % 4, Eyes = 1 + number % 6,
            Nose = 1 + number % 4, Ears = 1 + number % 3
        }
    };

    private static void LogIn(string password) => new AccountLoginRequest(Name, RequestHelper.HashPassword(password, 1), 1, "tour", "", 0)
    {
        ResponseAction = entered =>
        {
            if (!entered.Success) return;
            var model = GameModelManager.CurrentGameModel;
            model.Server.IsConnected = true;
            EventBus.Instance?.OnPlayerSwitched(model.Players.Own);
            // Nobody has to be told what he is shown.
            new SetTutorialStatusAction(TutorialAction.Disable).Execute();
        }
    }.Execute();
}
