using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.Road.Tests;

public sealed class ControlTests
{
    [Fact]
    public void A_web_page_shows_painted_pointers_while_the_player_wants_them()
    {
        using var game = Road.WithHero(device: "web");
        game.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        var wish = game.Stage.Find("Painted mouse pointer").Parent!.GetBelow<Switch>()!;
        for (int i = 0; i < 2; i++)
        {
            game.Click(wish);
            game.Stage.PointAt("Account");
            var cursor = game.Stage.Loop.Window.Cursor;
            Assert.Equal((CursorShape.Hand, wish.IsOn), (cursor.Shape, cursor.Picture != null));
        }
    }

    [Fact]
    public void The_second_of_two_quick_Returns_pays_for_nothing_that_the_first_has_brought()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var own = Road.Model.Ressources;
        var (mushrooms, hourglasses) = (own.Mushrooms, own.HourGlassCount);
        game.Run(new OpenQuestGiverCommand());
        game.Wait(1);
        PressTwice();
        Assert.Equal((ScreenType.Adventure, hourglasses), (Road.Top, own.HourGlassCount));
        game.Wait(0.5);
        PressTwice();
        Assert.NotEqual(ScreenType.Adventure, Road.Top);

        game.Arrange((hero, realm) => hero.PvpNextFreeFight = realm.Now + 3600);
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        game.Wait(1);
        game.Press(Key.Right);
        PressTwice();
        Assert.Equal((ScreenType.PvPPrefightDialog, mushrooms), (Road.Top, own.Mushrooms));
        game.Pay();
        Assert.Equal(ScreenType.Fight, Road.Top);

        void PressTwice()
        {
            for (int press = 0; press < 2; press++) game.Press(Key.Return);
        }
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void The_speed_of_a_fight_goes_round_with_each_press(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new OpenArenaCommand(ScreenType.Arena));
        game.Click(game.Stage.Loop.Scene.Root.GetAllBelow<OpponentComponent>()[1].Node.GetBelow<MainButton>()!);
        if (ScreenManager.Instance!.CurrentDialog is { } question) game.Click(question.Node.GetBelow<MainButton>()!);
        foreach (var (shown, speed) in (ReadOnlySpan<(string, float)>)[("x1", 3), ("x2", 6), ("x4", 1.5f)])
        {
            game.Stage.Click(game.Stage.Find(shown));
            Assert.Equal(speed, Road.Model.Settings.FightSpeed);
        }
    }
}
