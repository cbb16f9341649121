using VantorGames.Core.Tools;
using VantorGames.HarnockAndZindle.Common.Messaging;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tour;

/// <summary>The hero who is shown around.</summary>
internal static class TourHero
{
    private const string Name = "Brunhilde";

    public static void Enter()
    {
        string password = PasswordTools.GeneratePassword(12);
        var face = new FaceData { Mouth = 2, Hair = 3, HairColor = 4, Brows = 2, Eyes = 3, Nose = 2, Ears = 1 };
        new AccountCreateRequest(Name, password, "", Gender.Female, Race.Human, Class.Warrior, face, 0, "", "en")
        {
            ResponseAction = created =>
            {
                if (created.Success) LogIn(password);
            }
        }.Execute();
    }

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
