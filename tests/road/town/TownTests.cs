/*
 * Walks through the town in a running game: its door, the mail drawer, nightfall, the question for
 * a rating and videos that cannot be shown. Every test makes its own Road, turns its clock with
 * Wait or Stage.Advance, and judges by the top screen, the texts shown or the pixels of a picture.
 */
using System.Numerics;
using VantorGames.App.Tour;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.TutorialModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.ShopsModel;

namespace VantorGames.Road.Tests;

public sealed class TownTests
{
    // The door of the tavern and a piece of sky, from the middle of the window.
    private static readonly Vector2 Door = new(-212, -106), Sky = new(1000, 620);

    [Fact]
    public void Behind_the_door_of_the_tavern_is_the_tavern()
    {
        using var game = Road.WithHero();
        game.Run(new OpenTownCommand());
        game.Click(Door);
        Assert.Equal(ScreenType.Tavern, Road.Top);
    }

    [Fact]
    public void The_mail_drawer_and_its_key_lead_on_from_the_to_do_list_to_the_letters()
    {
        using var game = Road.WithHero();
        game.Run(new OpenTownCommand());
        var drawer = PanelManager.Instance!.ButtonPanel.GetButtonForSection(NavigationSection.Mail)!;
        // The button and the key must behave alike. Each goes from letters to list and back twice,
        // and as the first round ends on the list, the second starts with the letters again.
        foreach (var press in (Action[])[() => game.Click(drawer), () => game.Press(Key.I)])
            foreach (var next in (ScreenType[])[ScreenType.Inbox, ScreenType.ToDo, ScreenType.Inbox, ScreenType.ToDo])
            {
                game.Stage.Advance(0.5);
                press();
                Assert.Equal(next, Road.Top);
            }
    }

    [Fact]
    public void At_six_it_gets_dark_also_while_one_looks()
    {
        // Begins thirty seconds before six. The first look is at about 17:59:31, the second some
        // forty seconds later, without the town being opened again in between.
        using var game = Road.WithHero(begin: new(2026, 6, 1, 17, 59, 30, TimeSpan.Zero));
        game.Run(new OpenTownCommand());
        game.Stage.Advance(1);
        float day = LightAt(game, Sky);
        game.Stage.Advance(40);
        game.Stage.Settle();
        Assert.InRange(LightAt(game, Sky), 0, day / 2);
    }

    // The median of a row of pixels: a star or a passing cloud may lie on any one of them.
    private static float LightAt(Road game, Vector2 point)
    {
        using var picture = game.Stage.Picture();
        using var pixels = picture.PeekPixels();
        // A pixel covers two layout units, and rows count downwards while layout units go up: the
        // sky at (1000, 620) lies 500 pixels right of the middle and 310 above it.
        int x = (int)(picture.Width / 2f + point.X / 2), y = (int)(picture.Height / 2f - point.Y / 2);
        // Takes 201 pixels, 100 to either side; in sorted order the one at index 100 is the
        // median.
        return Enumerable.Range(x - 100, 201).Select(column => pixels.GetPixelColor(column, y).Red).Order().ElementAt(100);
    }

    [Theory]
    [InlineData("desktop", "https://store.test", "Rate the game")]
    [InlineData("desktop", "https://store.test", "Never ask again")]
    [InlineData("desktop", "https://store.test", "Escape")]
    [InlineData("desktop", "https://content.harnock.localhost/store.html", null)]
    [InlineData("phone", "https://store.test", null)]       // its page is that of the local world
    [InlineData("web", "https://store.test", null)]
    public void After_two_weeks_the_town_asks_once_for_a_rating_where_there_is_a_store(string device, string store, string? answer)
    {
        const int day = 86_400;
        using var game = Road.WithHero(device: device);
        WebConstants.StorePage = store;
        // The calls run from left to right and their times add up: day 0, day 13, day 15. Only the
        // last is beyond two weeks, and it asks only where the case has an answer to give.
        Assert.Equal((false, false, answer != null), (AsksAfter(0), AsksAfter(13 * day), AsksAfter(2 * day)));
        if (answer == "Escape") game.Press(Key.Escape);
        else if (answer != null) game.Click(answer);
        Assert.False(AsksAfter(15 * day));

        // Goes to a shop first, so that the town is really entered anew after the wait. Logging in
        // again brings the state after so many days, and the calendar is left out so that it
        // cannot come before the question.
        bool AsksAfter(int seconds)
        {
            game.Run(new OpenShopCommand(ShopType.Weapon));
            game.Wait(seconds);
            game.Run(new LoginCommand(TourHero.Name, PlayerPrefHandling.FindPlayer(TourHero.Name)!.Password,
                new OpenTownCommand(checkCalendar: false)));
            return game.Stage.Texts.Contains("How do you like it?");
        }
    }

    [Fact]
    public void The_way_goes_on_behind_videos_that_cannot_be_shown()
    {
        using var game = Road.WithHero();
        // The second round shows that a failed video leaves nothing behind that blocks the next
        // one.
        foreach (int _ in new[] { 1, 2 })
        {
            game.Run(new OpenTownCommand());
            game.Run(new PlayVideoAction("nowhere", new OpenTavernCommand(forceOpenTavern: true)));
            Assert.Equal(ScreenType.Tavern, Road.Top);
        }
    }
}
