/*
 * Plays through the pastimes beside the quests: the album, the calendar, the band of the idle game
 * with its merchant, and the achievements that come of them. A test starts a game in town or in
 * the arena, sets the hero's state on the server side through Arrange, then acts by key, click or
 * drag and reads the model or the texts on the stage. Time passes only when a test asks for it, so
 * the order of waits and presses is part of what is checked. InTown and WithBand hand the running
 * game to the test, which disposes of it.
 */
using System.Numerics;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.AlbumModel;
using VantorGames.HarnockAndZindle.ArenaModel;
using VantorGames.HarnockAndZindle.CalendarModel;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.TutorialModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.View.Panels;

namespace VantorGames.Road.Tests;

public sealed class PastimeTests
{
    /// <summary>
    /// Seconds in a day, 24 * 60 * 60, the unit that Wait takes.
    /// </summary>
    private const int Day = 86_400;

    private static ArenaManager Band => Road.Model.ArenaManager;

    /// <summary>
    /// Searches the whole scene from its root and takes the first match. First throws when nothing
    /// fits, so a missing component fails the test right here.
    /// </summary>
    private static T Find<T>(Road game, Func<T, bool>? fits = null) where T : Component =>
        game.Stage.Loop.Scene.Root.GetAllBelow<T>().First(fits ?? (_ => true));

    private static void Drawer(Road game, NavigationSection section) =>
        game.Click(Find<NavigationButton>(game, drawer => drawer.NavigationSection == section));

    private static void ClickFace(Road game) => game.Click(Find<StatsPanel>(game).Node.GetBelow<PortraitComponent>()!);

    /// <summary>
    /// The caller owns the returned game and has to dispose of it.
    /// </summary>
    private static Road InTown(int level)
    {
        var game = Road.WithHero(level);
        game.Run(new OpenTownCommand());
        return game;
    }

    /// <summary>
    /// The hero is arranged before the arena opens, so the screen is built from the arranged
    /// numbers and not from the starting ones.
    /// </summary>
    private static Road WithBand(Action<World.Players.Hero> arrange)
    {
        var game = InTown(HeroStart.Grown);
        game.Arrange(arrange);
        game.Run(new OpenArenaCommand(ScreenType.IdleGame));
        return game;
    }

    /// <summary>
    /// Compares only the beginning, so whatever follows on the label may change without breaking
    /// the test.
    /// </summary>
    private static void Click(Road game, string beginning) =>
        game.Click(game.Stage.Texts.First(text => text.StartsWith(beginning, StringComparison.Ordinal)));

    [Fact]
    public void The_album_is_leafed_through_by_key_click_and_drag_and_opens_again_where_it_was_closed()
    {
        using var game = InTown(HeroStart.Grown);
        // The first click leads to the character screen and the second from there into the album,
        // which is why Escape further down lands on Character.
        ClickFace(game);
        ClickFace(game);
        var book = Find<Book>(game);
        // Gives a point in the book's own coordinates: a positive x lies on the right half, where
        // a click turns forwards, and a negative one on the left.
        Vector2 OnBook(float x) => book.Rect.LocalToWorld(new(x, -300));
        // Lets a second pass after the turn before the paper is read, so that a turn which takes
        // time has ended.
        int After(Action turn)
        {
            turn();
            game.Stage.Advance(seconds: 1);
            return book.CurrentPaper;
        }

        game.Click("Monsters");
        Assert.Contains("Nibs Candlewax", game.Stage.Texts);
        Assert.Equal(2, After(() => game.Press(Key.Right)));
        Assert.DoesNotContain("Nibs Candlewax", game.Stage.Texts);
        Assert.Equal(3, After(() => game.Click(OnBook(700))));
        Assert.Equal(2, After(() => game.Stage.Drag(OnBook(-700), OnBook(300))));
        Assert.Equal(1, After(() => game.Press(Key.Left)));
        // Turning back from the first paper wraps round to the last, here 156.
        Assert.Equal(156, After(() => game.Press(Key.Left)));

        game.Press(Key.Escape);
        Assert.Equal(ScreenType.Character, Road.Top);
        ClickFace(game);
        // Both the collection and the paper have survived the closing. The book found at the start
        // is still the one in use.
        Assert.Equal((AlbumType.Monster, 156), (Find<AlbumScreen>(game).CurrentAlbumType, book.CurrentPaper));
        // Moving to another collection begins at paper 1, although the monsters were left at 156.
        game.Press(Key.Up);
        game.Press(Key.Up);
        Assert.Equal((AlbumType.Legendary, 1), (Find<AlbumScreen>(game).CurrentAlbumType, book.CurrentPaper));
    }

    [Fact]
    public void What_is_found_and_done_turns_up_in_the_album()
    {
        using var game = InTown(HeroStart.New);
        game.Arrange(hero => World.Features.AlbumRules.Open(hero));
        game.Run(new OpenAlbumCommand(AlbumType.Monster));
        // With the album open but no monster noted, the name must be missing, or the later
        // assertion would prove nothing.
        Assert.DoesNotContain("Nibs Candlewax", game.Stage.Texts);
        game.Press(Key.Escape);

        game.Arrange(hero => World.Features.AlbumRules.NoteMonster(hero, 1));
        game.Arrange(hero => hero.Gain(World.Players.Resource.LuckyCoins, 1000));
        // The feat has to be among the new ones before the album is opened, since the last line
        // checks that looking at the feats takes it off that list.
        Assert.Contains((int)AchievementType.LUCKYLORD, Road.Model.Achievements.NewAchievements);
        game.Run(new OpenAlbumCommand());
        Assert.Contains("Nibs Candlewax", game.Stage.Texts);
        game.Click("Feats");
        Assert.Contains("1,000 of 1,000", game.Stage.Texts);
        Assert.Empty(Road.Model.Achievements.NewAchievements);
    }

    [Fact]
    public void A_door_that_is_due_comes_before_the_tavern_and_opens_once_a_day()
    {
        using var game = InTown(HeroStart.New);
        // With 22 doors open and a next date far in the past, door 23 is due at once.
        game.Arrange(hero => (hero.CalendarDoors, hero.NextCalendarDate) = (22, 1));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        Drawer(game, NavigationSection.Tavern);
        game.Click("Open door 23");
        Assert.Equal(mushrooms + 9, Road.Model.Ressources.Mushrooms);
        // Counts the opened doors in both of their states, since the one opened last has a state
        // of its own: 22 before and this one make 23.
        Assert.Equal(23, game.Stage.Loop.Scene.Root.GetAllBelow<CalendarDoor>()
            .Count(door => door.State is CalendarDoorState.Claimed or CalendarDoorState.LastClaimed));
        // Return carries on to the tavern that was asked for in the first place.
        game.Press(Key.Return);
        Assert.Equal(ScreenType.Tavern, Road.Top);

        // The last door is open too, and the next day brings a new calendar.
        game.Arrange(hero => hero.CalendarDoors = 24);
        // The day has to pass before another door is due, whatever the number of doors.
        game.Wait(Day);
        Drawer(game, NavigationSection.Wheel);
        game.Click(Find<CalendarDoor>(game, door => door.State == CalendarDoorState.Claimable));
        Assert.Equal(1, Road.Model.Calendar.Bonus);
        // The same button was answered with the calendar a moment ago. Now that the door of the
        // day is open, it leads to the wheel.
        Drawer(game, NavigationSection.Wheel);
        Assert.Equal(ScreenType.Wheel, Road.Top);
    }

    [Fact]
    public void However_much_a_door_hides_only_a_handful_of_it_flies()
    {
        using var game = InTown(HeroStart.New);
        game.Arrange(hero => (hero.CalendarDoors, hero.NextCalendarDate) = (22, 1));
        // Appends a calendar of 24 doors to each reply, each pair reading 2/1000, so that the door
        // holds a large amount.
        game.Outage.Rewrites = reply => $"{reply}&calenderinfo:{string.Join('/', Enumerable.Repeat("2/1000", 24))}";
        // A poll is needed so that a rewritten reply reaches the model before the calendar is
        // opened.
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        Drawer(game, NavigationSection.Tavern);
        game.Stage.Click("Open door 23");
        // Only a fifth of a second passes, so the images are still in the air when they are
        // counted.
        game.Stage.Advance(0.2);
        // At least two show that something flies at all; the upper bound holds although the door
        // hides 1000.
        Assert.InRange(game.Stage.Loop.Scene.Root.GetAllBelow<FlyingImage>().Count, 2, 100);
    }

    [Fact]
    public void Every_collection_can_be_leafed_through_and_no_page_is_left_for_the_next_hero()
    {
        using var game = InTown(HeroStart.Grown);
        game.Run(new OpenAlbumCommand(AlbumType.Achievement));
        var album = Find<AlbumScreen>(game);
        // One round for each collection. Left and Right go back and return, the second Right goes
        // on by one paper, and Up changes the collection.
        foreach (var _ in Enum.GetValues<AlbumType>())
            foreach (var key in (Key[])[Key.Left, Key.Right, Key.Right, Key.Up])
            {
                game.Press(key);
                game.Stage.Advance(seconds: 1);
            }
        // Proves that pages were really built, without which the check after the logout would pass
        // on an empty album.
        Assert.NotNull(album.Node.GetBelow<LegendaryItemPage>());

        game.Run(new HarnockAndZindle.Models.GameActions.LogoutCommand("test"));
        // The search takes in hidden pages too, so a page that was merely put out of sight would
        // still fail the test.
        Assert.Null(album.Node.GetBelow<AlbumPage>(hidden: true));
    }

    [Fact]
    public void A_new_band_earns_its_first_notes_and_is_trained_with_them()
    {
        using var game = InTown(HeroStart.New);
        game.Arrange(hero => (hero.Level, hero.GetProgress(isShadow: false)[0]) = (105, 0));
        // The level, the band and the nest are celebrated one after the other.
        while (Road.Top != ScreenType.Town) game.Press(Key.Escape);
        // Two clicks on the same button have to end in the idle game.
        Drawer(game, NavigationSection.Arena);
        Drawer(game, NavigationSection.Arena);
        Assert.Equal(ScreenType.IdleGame, Road.Top);

        // The band starts without enough notes, so the test waits until one level at index 0 can
        // be paid, and gives up after 200 seconds.
        game.WaitFor(() => Band.CanIncrease(0, 1), seconds: 200);
        Click(game, "Train");
        Assert.Equal(2, Band.Level[0]);
    }

    [Fact]
    public void Levels_are_bought_by_the_chosen_number_which_is_remembered()
    {
        using var game = WithBand(hero => hero.Idle.Money = 1e9);
        long level = Band.Level[5];
        game.Click("Levels: x1");
        game.Press(Key.Right);
        game.Press(Key.Return);
        // Ten levels at index 5 show two things: the click moved the number from x1 to x10, and
        // Right and Return bought at that index.
        Assert.Equal(level + 10, Band.Level[5]);

        // The right button goes through the numbers backwards, from x10 to x1 and from there round
        // to max.
        game.Stage.Click("Levels: x10", PointerButton.Right);
        game.Stage.Click("Levels: x1", PointerButton.Right);
        game.Press(Key.Escape);
        game.Run(new OpenArenaCommand(ScreenType.IdleGame));
        Assert.Contains("Levels: max", game.Stage.Texts);
        // Buying the maximum must leave too little for even one more level at the same index.
        game.Press(Key.Return);
        Assert.False(Band.CanIncrease(5, 1));
    }

    [Fact]
    public void Upright_a_finger_pulls_the_lower_floors_into_sight()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenArenaCommand(ScreenType.IdleGame));
        // The y axis points up, so each pull goes from the lower part of the screen to the upper
        // one and brings the rows further down into sight.
        for (int pull = 0; pull < 3; pull++) game.Stage.Drag(new Vector2(0, -400), new Vector2(0, 400));
        game.Stage.Advance(seconds: 2);
        Assert.True(Find<Scroller>(game).Rect.Contains(Find<IdleGameItem>(game, row => row.Index == 9).Rect.WorldCenter));
    }

    [Fact]
    public void All_the_notes_there_are_buy_the_last_level()
    {
        // The level starts at 5400, close enough to the last one to be reached in a few purchases
        // of the largest number.
        using var game = WithBand(hero => (hero.Idle.Money, hero.Idle.Level[0]) = (1e160, 5400));
        game.Stage.Click("Levels: x1", PointerButton.Right);
        // Ends when no next price is left. The limit of 12 turns a last level that is never
        // reached into a failed assertion instead of an endless loop. The notes are refilled after
        // each purchase.
        for (int purchase = 0; purchase < 12 && Band.PriceNext1[0] > 0; purchase++)
        {
            game.Press(Key.Return);
            game.Arrange(hero => hero.Idle.Money = 1e160);
        }
        Assert.Contains("Highest level", game.Stage.Texts);
    }

    [Fact]
    public void Days_in_a_row_count_from_the_start_after_a_day_away()
    {
        const int week = (int)AchievementType.SEVENDAYONLINEINAROW;
        using var game = InTown(HeroStart.New);
        // The wait of two days breaks the row. The day of the return counts as 1 and the five
        // single days after it bring it to 6, one short of the goal.
        foreach (int days in (int[])[1, 1, 2, 1, 1, 1, 1, 1]) game.Wait(days * Day);
        Assert.Equal((6, false), (Road.Model.Achievements.GetStatus(week), Road.Model.Achievements.IsFinished(week)));
        game.Wait(Day);
        Assert.True(Road.Model.Achievements.IsFinished(week));
    }

    [Fact]
    public void Two_quick_presses_of_Return_do_not_start_again()
    {
        using var game = WithBand(_ => { });
        game.Press(Key.Tab);
        // Focus is put straight on the button that holds the text, so the test does not depend on
        // how many presses of an arrow key lead there.
        game.Stage.Loop.Focus.Select(
            game.Stage.Find(game.Stage.Texts.First(text => text.StartsWith("Start again", StringComparison.Ordinal))).GetAbove<WoodButton>());
        for (int press = 0; press < 3; press++) game.Press(Key.Return);
        // Three presses of Return have not started again; the runes come only with the payment
        // below.
        Assert.Equal(0, Band.RunesTotal);
        game.Pay();
        Assert.True(Band.RunesTotal > 0);
    }

    [Fact]
    public void Starting_again_takes_two_clicks_within_three_seconds()
    {
        using var game = WithBand(_ => { });
        Click(game, "Start again");
        // Four seconds outlast the three in which a second click counts, so the label is back at
        // its first wording and the next click only begins anew.
        game.Wait(4);
        Click(game, "Start again");
        Assert.Equal(0, Band.RunesTotal);
        game.Wait(0.5);
        Click(game, "Confirm");
        // The pattern also checks the new beginning: level 1 at the first place, 0 at the second,
        // and at least 20 runes for what was given up.
        Assert.True(Band is { RunesTotal: >= 20, Level: [1, 0, ..] });
    }

    [Fact]
    public void The_list_of_tasks_leads_to_the_merchant_who_sells_a_jacket_also_after_a_no()
    {
        // Keeps the merchant there for 600 seconds after the hero was last seen and sets the
        // second of his offers.
        using var game = WithBand(hero => (hero.Idle.MerchantUntil, hero.Idle.MerchantItem[1]) = (hero.LastSeen + 600, 11));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        game.Run(new OpenTownCommand(openTodo: true));
        game.Click(game.Stage.Texts.Last(text => text.Contains("merchant", StringComparison.OrdinalIgnoreCase)));
        // The merchant is a dialog, so he is on top while the screen beneath is still the idle
        // game.
        Assert.Equal((ScreenType.IdleGame, ScreenType.Merchant), (Road.Screen, Road.Top));
        // The first offer is chosen by key and declined. The purchase that follows shows that the
        // refusal has not blocked the other one.
        game.Press(Key.Left);
        game.Press(Key.Return);
        game.Click("Cancel");
        game.Click("More income");
        game.Click("Buy");
        game.Pay();
        Assert.Equal((ScreenType.IdleGame, 1L, mushrooms - 10), (Road.Top, Band.MoneyUpgrade[0], Road.Model.Ressources.Mushrooms));
    }

    [Fact]
    public void The_merchant_sells_no_speed_to_a_player_who_has_no_time_to_save()
    {
        // Clears the levels from index 1 on and sets two speed upgrades at index 0, which leaves a
        // duration of 1 there. A next appearance at 0 makes the merchant due.
        using var game = WithBand(hero =>
        {
            hero.Idle.Level[1..].Clear();
            (hero.Idle.SpeedUpgrade[0], hero.Idle.MerchantNextAppear) = (2, 0);
        });
        Assert.Equal((1L, MerchantItemType.None), (Band.Durations[0], Band.MerchantItems[0]));
        // Only the first offer may be missing; the second shows that the merchant has come at all.
        Assert.NotEqual(MerchantItemType.None, Band.MerchantItems[1]);
    }

    [Fact]
    public void The_banner_of_the_end_rolls_up_and_down_and_stays_as_it_was_left()
    {
        using var game = WithBand(hero => hero.Idle.RunesTotal = 1e152);
        // Whatever the end of the game opens gets six seconds to appear, then the loop closes it
        // until the screen itself is on top.
        game.Stage.Advance(seconds: 6);
        while (Road.Top != Road.Screen) game.Press(Key.Escape);
        var banner = Find<TransformingBanner>(game);
        var roll = banner.Node.GetBelow<Hotspot>()!;
        game.Click(roll);
        game.Stage.Advance(seconds: 2);
        Assert.False(banner.IsOpening);

        game.Run(new OpenTownCommand());
        game.Run(new OpenArenaCommand(ScreenType.IdleGame));
        // The same banner object is asked before and after the visit to the town, so its state has
        // to outlive the change of screens.
        Assert.False(banner.IsOpening);
        game.Click(roll);
        game.Stage.Advance(seconds: 2);
        Assert.True(banner.BackgroundGlow.Shown);
    }

    /// <summary>
    /// The two cases are the two ways in which the postponed answer is let go: the player stays
    /// until the end has been shown, or leaves early.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_sacrifice_ends_the_game_and_its_achievement_waits_for_the_end_or_for_the_player_to_leave(bool leaves)
    {
        using var game = WithBand(hero => hero.Idle.MoneyGainedThisSession = 1e158);
        Click(game, "Start again");
        game.Wait(0.5);
        game.Stage.Click(game.Stage.Texts.First(text => text.StartsWith("Confirm", StringComparison.Ordinal)));
        game.Stage.Advance(seconds: 1);
        // The achievement must still be held back at this moment, or the check after the branch
        // would pass without anything being released.
        Assert.True(Band.IsCompleted && Road.Model.PostponedResponses.IsPostponed("achievement"));

        if (leaves) game.Press(Key.Escape);
        else game.Stage.Advance(seconds: 5);
        Assert.False(Road.Model.PostponedResponses.IsPostponed("achievement"));
        Assert.Equal(!leaves, game.Stage.Texts.Contains("The last note"));
        // Releasing the answer is not enough: the achievement also has to be finished in the
        // model, within 200 seconds.
        game.WaitFor(() => Road.Model.Achievements.IsFinished((int)AchievementType.IDLECOMPLETED), seconds: 200);
    }
}
