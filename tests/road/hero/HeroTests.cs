/*
 * Tests the page of the own hero, from attribute points, sales and potions to the mirror and the
 * album. Many tests call Open, which starts a hero, opens his page and hands back the stage, while
 * the game stays in _road until Dispose. The others start a game of their own with a using
 * declaration. Where answers are delayed or reordered, the test holds them back, lets them in, and
 * then compares the client's model with a reckoned value or with the hero in the realm.
 */
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.ShopsModel;

namespace VantorGames.Road.Tests;

/// <summary>The page of the own hero.</summary>
public sealed class HeroTests : IDisposable
{
    /// <summary>
    /// A click here leaves the text field, which ends the writing and lets the description reach
    /// the model.
    /// </summary>
    private static readonly System.Numerics.Vector2 BetweenPanes = new(280, 0);

    /// <summary>
    /// Stays null in tests that start their own game, hence the null check in Dispose.
    /// </summary>
    private Road? _road;

    private static OwnPlayer Own => Road.Model.Players.Own;

    [Theory]
    [InlineData("desktop", 0)]
    [InlineData("tablet", -70)] // a finger may press on the number beside the small tool
    public void A_point_of_an_attribute_costs_silver_and_counts_at_once(string device, float beside)
    {
        var stage = Open(HeroStart.New, device);
        var (strength, silver) = (Own.Stats.Strength, Road.Model.Ressources.Coins);
        var plus = stage.Find("Strength").Parent!.GetAllBelow<VantorGames.HarnockAndZindle.View.Tool>()[0];
        // On the tablet the click lands 70 units to the left of the tool's centre and must still
        // count; on the desktop it hits the centre.
        stage.Click(plus.Rect.WorldCenter + new System.Numerics.Vector2(beside, 0));
        stage.Settle();
        Assert.Equal((strength + 1, silver - 25), (Own.Stats.Strength, Road.Model.Ressources.Coins));
    }

    [Theory]
    [InlineData("points")]
    [InlineData("sales")]
    public void Quick_clicks_are_reckoned_rightly_though_the_answers_overtake_one_another(string clicks)
    {
        var stage = Open(HeroStart.Grown);
        // Holds the answers back until Open is called, so all three requests can be sent before
        // the first answer is read.
        var line = new SlowLine(_road!);
        var things = Road.Model.Players.Own.OwnInventory.BaseBackpack;
        for (int i = 0; i < 3; i++)
        {
            // The action counts places from 1 and the list from 0, hence i + 1 beside things[i].
            if (clicks == "points") stage.Click(stage.Find("Strength").Parent!.GetAllBelow<VantorGames.HarnockAndZindle.View.Tool>()[0]);
            else new MoveItemAction(DragDropArea.Backpack, i + 1, things[i], DragDropArea.MagicShop).Execute();
        }
        stage.Settle();
        // All three must still be unanswered here, or there would be nothing left to overtake.
        Assert.Equal(3, ARequest.RequestCount);
        line.Open(lastFirst: true);
        // The silver of the hero in the realm is the measure, so no price has to be known here.
        Assert.Equal(_road!.Realm.Find(Own.Name)![World.Players.Resource.Silver], Road.Model.Ressources.Coins);
    }

    /// <summary>The purse looks as if one of them had cost nothing, and yet the same click once more is no repetition.</summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 3)]
    public void After_two_purchases_whose_answers_overtake_one_another_the_purse_comes_right_and_the_next_click_counts(bool buysOn, int price)
    {
        Open(HeroStart.Grown);
        long before = Road.Model.Ressources.Mushrooms;
        var line = new SlowLine(_road!);
        new PlayerNewWaresRequest(ShopType.Weapon).Execute();
        _road!.Run(new PlayerNewWaresRequest(ShopType.Magic));
        line.Open(lastFirst: true);
        // Each purchase costs one mushroom. Starting from 10, the answers say 9 and 8; read in
        // reverse, the older 9 comes last and stays in the purse.
        Assert.Equal(before - 1, Road.Model.Ressources.Mushrooms);
        // Either request brings the purse up to date: 10 mushrooms end as 8 after the poll and as
        // 7 after a third purchase, in the realm as in the client.
        _road.Run(buysOn ? new PlayerNewWaresRequest(ShopType.Magic) : new PollRequest());
        long left = _road.Realm.Find(Own.Name)![World.Players.Resource.Mushrooms];
        Assert.Equal((before - price, before - price), (left, Road.Model.Ressources.Mushrooms));
    }

    /// <summary>Such as the next blow of the smith, who improves a thing several times.</summary>
    [Fact]
    public void What_follows_from_an_answer_goes_out_after_what_was_clicked_meanwhile()
    {
        Open(HeroStart.Grown);
        _road!.Outage.DelaySeconds = 1;
        // The third sale begins only when the first has been answered, a second later. By then the
        // second has been clicked and goes first.
        Sell(1, () => Sell(3));
        Sell(2);
        _road.Stage.Advance(5);
        Assert.Equal((ScreenType.Character, 3), (Road.Screen, Own.OwnInventory.BaseBackpack.Take(3).Count(thing => thing.Type == ItemType.None)));

        // The item is read when Sell is called, so the thing in place 3 is looked up only after
        // the first answer has changed the backpack.
        static void Sell(int place, Action? then = null) =>
            new MoveItemAction(DragDropArea.Backpack, place, Own.OwnInventory.BaseBackpack[place - 1], DragDropArea.MagicShop)
            {
                MoveAction = then
            }.Execute();
    }

    [Fact]
    public void Who_has_written_about_himself_is_read_tomorrow()
    {
        var stage = Open(HeroStart.New);
        stage.Click("Write who you are.");
        stage.Type("Retired cook.");
        stage.Click(BetweenPanes);
        stage.Settle();
        Assert.Equal("Retired cook.", Own.Description);
    }

    [Fact]
    public void A_potion_is_poured_away_only_after_a_question()
    {
        var stage = Open(HeroStart.Grown);
        // The first of them lasts a day, less what it took to get here.
        stage.Click(stage.Texts.First(text => text.EndsWith(" h", StringComparison.Ordinal)));
        stage.Settle();
        // The click on the remaining time has only raised the question; the potion must outlast
        // it.
        Assert.NotNull(Own.Potions[0]);
        stage.Click("Pour away");
        stage.Settle();
        Assert.Null(Own.Potions[0]);
    }

    [Fact]
    public void The_second_of_two_quick_Returns_pours_no_potion_away()
    {
        var stage = Open(HeroStart.Grown);
        stage.Press(Key.Tab);
        var potion = stage.Find(stage.Texts.First(text => text.EndsWith(" h", StringComparison.Ordinal)));
        // The text that was found is only a part of the button, so GetAbove climbs to the button,
        // which can take the focus.
        stage.Loop.Focus.Select(potion.GetAbove<Engine.Widgets.Button>());
        // The first Return raises the question, and those that follow at once must not answer it.
        for (int press = 0; press < 3; press++) _road!.Press(Key.Return);
        Assert.NotNull(Own.Potions[0]);
        // That the potion goes only now also shows that the quick presses had not dismissed the
        // question.
        _road!.Pay();
        Assert.Null(Own.Potions[0]);
    }

    [Fact]
    public void Tab_leads_past_what_a_hero_says_about_himself_and_writes_there_only_after_a_letter()
    {
        var stage = Open(HeroStart.Grown);
        string words = Own.Description;
        var strength = stage.Find("Strength").Parent!.GetAllBelow<VantorGames.HarnockAndZindle.View.Tool>()[0];
        // The limit of 100 presses lets the assertion below fail instead of looping forever if Tab
        // never gets there.
        for (int press = 0; press < 100 && stage.Loop.Focus.Selected != strength; press++) stage.Press(Key.Tab);
        Assert.Equal(strength, stage.Loop.Focus.Selected);
        stage.Settle();
        Assert.Equal(words, Own.Description);

        while (stage.Loop.Focus.Selected is not Field) stage.Press(Key.Tab, KeyModifiers.Shift);
        // Once a letter is typed, Tab belongs to the text and goes in as a character, while Shift
        // and Tab still lead out of the field and end the writing. So "Also:", Tab and "brave"
        // become "Also:\tbrave" behind the old words.
        stage.Type("Also:");
        stage.Press(Key.Tab);
        stage.Type("brave");
        stage.Press(Key.Tab, KeyModifiers.Shift);
        stage.Settle();
        Assert.EndsWith("Also:\tbrave", Own.Description, StringComparison.Ordinal);
    }

    [Fact]
    public void The_companions_come_after_the_hero_and_show_their_own_numbers()
    {
        var stage = Open(HeroStart.Grown);
        stage.Press(Key.Right);
        stage.Settle();
        Assert.Contains("Vida", stage.Texts);
        // The first press leads from the companion back to the hero, the second one page further
        // to the left of him.
        stage.Press(Key.Left);
        stage.Press(Key.Left);
        stage.Settle();
        Assert.Contains("The doll", stage.Texts);
    }

    public void Dispose() => _road?.Dispose();

    /// <summary>
    /// Has to run before anything uses _road, and once per test, as Dispose ends only the game that
    /// is held last. The page is given time to come to rest before the stage is handed back.
    /// </summary>
    private TestStage Open(int level, string device = "desktop")
    {
        _road = Road.WithHero(level, device: device);
        new OpenCharacterCommand { ForceCharacter = true }.Execute();
        _road.Stage.Settle();
        _road.Stage.Advance(0.5);
        return _road.Stage;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_shard_flies_into_the_mirror_and_the_mirror_is_celebrated(bool hasBeenHere)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The celebration has to work on a page that is built for the first time as well as on one
        // that was opened before.
        if (hasBeenHere)
        {
            game.Run(new OpenCharacterCommand());
            game.Run(new OpenTownCommand(checkCalendar: false));
        }
        Road.Model.Players.Own.IncompleteSessionUnlocks.Add(new Unlock(UnlockType.MirrorShards, 13));
        game.Run(new OpenCharacterCommand());
        Assert.Equal(ScreenType.ElementUnlock, Road.Top);
        // Shards count from 1 and tiles from 0, so shard 13 belongs to Tiles[12].
        var tile = game.Stage.Loop.Scene.Root.GetBelow<MirrorPanel>()!.Tiles[12];
        Assert.False(tile.Shown);

        game.Click("Continue");
        game.WaitFor(() => Road.Top == ScreenType.FeatureUnlock, seconds: 5);
        Assert.True(tile.Shown);
        game.Wait(1);
        game.Click("Continue");
        Assert.Equal(ScreenType.Character, Road.Top);
    }

    [Fact]
    public void The_first_shard_that_is_celebrated_on_his_own_page_is_reported_once()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenTavernCommand());
        // Mirror and pieces are taken away before shard 1 is added, so that Tile1 alone can be
        // expected at the end.
        game.Arrange(hero =>
        {
            (hero.Mirror, hero.MirrorPiece) = (false, 0);
            hero.AddUnlock(UnlockType.MirrorShards, 1);
            hero.AddUnlock(UnlockType.HolyGrail, 0);
        });
        for (int i = 0; i < 2; i++)
        {
            // Pressed between the two celebrations, this key leads from the tavern to the hero's
            // page, where the shard is celebrated after them.
            if (i == 1) game.Press(Key.C);
            Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
            game.Wait(1);
            game.Click("Continue");
        }
        Assert.Equal(ScreenType.ElementUnlock, Road.Top);
        game.Click("Continue");
        game.Stage.Advance(5);
        Assert.Equal((ScreenType.Character, MirrorTiles.Tile1), (Road.Top, Road.Model.Players.Own.MirrorPieces));
        // The pieces in the model do not tell how often the shard was reported, so the sent
        // requests are counted in the log.
        Assert.Equal(1, game.Stage.LogLines.Count(line => line.Contains("Send Request: UnlockFeature:1/1", StringComparison.Ordinal)));
    }

    [Fact]
    public void Each_new_thing_rises_from_the_album_a_moment_after_it_was_found()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        List<string> asked = [];
        // Serves as a listener here: it notes the polls of the album and returns false, so no
        // request is lost.
        game.Outage.LosesIf = line =>
        {
            if (line.Contains("PlayerPollScrapbook", StringComparison.Ordinal)) asked.Add(line);
            return false;
        };
        game.Run(new OpenCharacterCommand { ForceCharacter = true });
        // The second one comes while the first answer is still young.
        for (int known = 401; known < 403; known++)
        {
            game.Arrange(hero => World.Features.AlbumRules.Discover(hero, known, 0));
            game.Stage.Advance(2);
            Assert.Contains("+1", game.Stage.Texts);
            game.Stage.Advance(5);
            Assert.DoesNotContain("+1", game.Stage.Texts);
        }
        // The answer changes the hero as well, and must not lead to the next question. A poll may.
        game.Stage.Advance(60);
        // About 74 seconds have passed, twice 7 and then 60. If each answer led to the next
        // question, there would be far more than five.
        Assert.InRange(asked.Count, 3, 5);
    }
}
