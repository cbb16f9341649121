using VantorGames.Core.Commands;
using VantorGames.Core.Loca;
using VantorGames.Core.Tools;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tour;

/// <summary>The ready-made hero. The world decides whether she is new or grown.</summary>
internal static class TourHero
{
    public const string Name = "Brunhilde";

    private const int PasswordLength = 12;

    /// <summary>Makes her and logs her in, with the tips switched off.</summary>
    public static void Enter(ACommand? then = null, Class calling = Class.Warrior)
    {
        string password = PasswordTools.GeneratePassword(PasswordLength);
        var face = new FaceData { Mouth = 3, Hair = 3, HairColor = 4, Brows = 7, Nose = 2, Special = 6 };
        var withoutTips = new PlayerTutorialStatusRequest((int)Tutorial.AllTutorialsCompletetd) { ResponseAction = _ => then?.Execute() };
        new AccountCreateRequest(Name, password, "", Gender.Female, Race.Human, calling, face, 0, "", LocaProvider.CurrentLanguage)
        {
            ResponseAction = _ => new LoginCommand(Name, password, new ExecuteActionAction(withoutTips.Execute)).Execute()
        }.Execute();
    }

    /// <summary>Neither the calendar nor an achievement comes between her and what she has set out to do.</summary>
    public static void KeepUndisturbed(World.Realm realm)
    {
        var model = GameModelManager.CurrentGameModel;
        realm.Find(Name)!.NextCalendarDate = model.Calendar.NextDate = int.MaxValue;
        model.Achievements.DisplayedUnlock.UnionWith(Enumerable.Range(1, model.Achievements.AmountOfAchievements));
    }

    /// <summary>From now on they have their pop-up again.</summary>
    public static void CelebrateAchievements()
    {
        var achievements = GameModelManager.CurrentGameModel.Achievements;
        achievements.DisplayedUnlock.IntersectWith(achievements.NewAchievements);
    }

    /// <summary>Into the town, as soon as the game shows its first screen.</summary>
    public static void EnterAtFirstScreen(GameLoop loop) => loop.Post(() =>
    {
        if (ScreenManager.Instance is { CurrentScreen: not null, IsLoading: false }) Enter(new OpenTownCommand(checkCalendar: false));
        else EnterAtFirstScreen(loop);
    });
}
